/*
 * Supplies the French wording for the song library: sorting, filtering, tags, ratings, archive and
 * trash, duplicate removal, and the messages shown when the library folder can't be read or
 * written. It is one plain object that maps each English text to its French counterpart, with no
 * logic and no state of its own. The imported type is used purely for checking and leaves nothing
 * behind at runtime. Because the English text itself is the key, rewording it, even by one
 * character, makes a different key, so the wording in use elsewhere and the entry here have to
 * change together.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match to the character: some hold a straight apostrophe ("can't be read"), others a
 * curly one (“This can’t be undone”), and 'Scanning library …' has a space before its ellipsis. A
 * suffix after “|” separates uses of one English text, so 'Artist|field' and 'Artist|sorting' can
 * diverge; it belongs to the key and stays out of the French. Names in braces keep their spelling
 * but may move: '{count} selected' becomes 'Sélection : {count}'. '{name} archived' adds the noun
 * “Setlist” so that the feminine “archivée” agrees, whatever the name is. The closing satisfies
 * checks the object against Translations while keeping its own inferred type.
 */
export default {
  'A newer version of Versaloom made this library':
    'Cette bibliothèque vient d’une version plus récente de Versaloom',
  'Add songs': 'Ajouter des morceaux',
  'Add tag…': 'Ajouter une étiquette…',
  'Add to "{title}"': 'Ajouter à « {title} »',
  'Alphabetical (artist)': 'Alphabétique (artiste)',
  'Alphabetical (title)': 'Alphabétique (titre)',
  'Apply layout': 'Appliquer la mise en page',
  Archive: 'Archiver',
  'Archived songs|heading': 'Morceaux archivés',
  'Artist|field': 'Artiste',
  'Artist|sorting': 'Artiste',
  'Ascending — tap for descending': 'Croissant, touchez pour décroissant',
  'Assign Tags': 'Attribuer des étiquettes',
  'Basic|layout': 'Simple',
  'Choose folder…': 'Choisir un dossier…',
  'Clear search': 'Effacer la recherche',
  'Clear selection': 'Tout désélectionner',
  'Clear status': 'Effacer le statut',
  'Click to cycle the status colour': 'Cliquez pour changer la couleur du statut',
  Controls: 'Commandes',
  'Copy to new song': 'Copier dans un nouveau morceau',
  'Could not create the song.': 'Le morceau n’a pas pu être créé.',
  'Install that version here to open it. Nothing in it was changed.':
    'Installez ici cette version pour l’ouvrir. Rien n’y a été changé.',
  '{count} selected': 'Sélection : {count}',
  'Delete all archived songs': 'Supprimer tous les morceaux archivés',
  'Delete all|library': 'Tout supprimer',
  'Delete duplicate songs': 'Supprimer les doublons',
  'Delete permanently': 'Supprimer définitivement',
  'Delete permanently?': 'Supprimer définitivement ?',
  'Delete song': 'Supprimer le morceau',
  'Delete tag “{name}”': 'Supprimer l’étiquette « {name} »',
  'Deleted songs': 'Morceaux supprimés',
  'Delete|library': 'Supprimer',
  'Deleting duplicates …': 'Suppression des doublons…',
  'Descending — tap for ascending': 'Décroissant, touchez pour croissant',
  'Duplicate songs': 'Morceaux en double',
  'Edit saved layouts — rename, delete, or reorder them':
    'Renommer, supprimer ou réordonner les mises en page enregistrées',
  'Edit tags': 'Modifier les étiquettes',
  "Edit this song's title and artist": 'Modifier le titre et l’artiste de ce morceau',
  'Event date|sorting': 'Date',
  'Exit multi-select': 'Quitter la sélection',
  'Every song looks as your default says. Capo, instrument and chosen chord shapes stay.':
    'Tous les morceaux prennent l’aspect de vos réglages par défaut. Capodastre, instrument et doigtés choisis restent.',
  'Filter Tags': 'Filtrer par étiquette',
  'Filters cleared to keep the edited song visible':
    'Filtres effacés pour que le morceau modifié reste visible',
  'Find duplicates': 'Chercher les doublons',
  'Find and remove songs that exist more than once. The most recently edited version is kept. Deletions are then synced to the cloud — on large libraries the footer sync indicator may keep working for a while.':
    'Trouve les morceaux qui existent plusieurs fois et les supprime. La version modifiée en dernier est gardée. Les suppressions sont ensuite synchronisées ; avec une grande bibliothèque, cela peut durer un moment.',
  'Hide row actions (stars, archive, delete)':
    'Masquer les actions des lignes (étoiles, archiver, supprimer)',
  'It goes from every song. The songs stay.': 'Elle disparaît de tous les morceaux. Les morceaux restent.',
  Lock: 'Verrouiller',
  'Marker after the song title': 'Point après le titre',
  Modified: 'Modifié',
  'More actions for this song': 'Plus d’actions pour ce morceau',
  'Moves all songs in the archive to the trash.': 'Met tous les morceaux archivés dans la corbeille.',
  '{name} archived': 'Setlist « {name} » archivée',
  '{name} (copy)': '{name} (copie)',
  '{name} deleted': '{name} supprimé',
  '{name} duplicated': '{name} dupliqué',
  '{name} restored': 'Setlist « {name} » restaurée',
  'New Song': 'Nouveau morceau',
  'No archived songs': 'Aucun morceau archivé',
  'No deleted songs': 'Aucun morceau supprimé',
  'No duplicates found.': 'Aucun doublon.',
  'No matching songs.': 'Aucun morceau trouvé.',
  'No permission to write here — choose a different location.':
    'Pas le droit d’écrire ici : choisissez un autre emplacement.',
  'No rating': 'Sans étoile',
  'No songs': 'Aucun morceau',
  'Not enough free space on this drive — free some space or choose a different location.':
    'Il n’y a plus assez de place sur ce disque : libérez-en ou choisissez un autre emplacement.',
  'Paper color': 'Couleur du papier',
  Paste: 'Coller',
  'Place the status marker after the title so titles line up with the artist line below.':
    'Place le point après le titre, pour que titres et artistes soient alignés.',
  Rating: 'Étoiles',
  'Reset all per-song customisations': 'Oublier les réglages de chaque morceau',
  'Reset all per-song settings?': 'Réinitialiser les réglages de chaque morceau ?',
  Resize: 'Redimensionner',
  'Restore this song to your library': 'Remettre ce morceau dans la bibliothèque',
  'Same song, different song settings': 'Même morceau, réglages différents',
  'Same song, same song settings': 'Même morceau, mêmes réglages',
  'Scanning library …': 'Examen de la bibliothèque…',
  'Search songs …': 'Chercher…',
  'Select all': 'Tout sélectionner',
  'Select multiple songs': 'Choisir plusieurs morceaux',
  'Set rating': 'Donner des étoiles',
  'Set workflow status': 'Choisir le statut',
  'Setlist Order': 'Ordre de la setlist',
  'Sheet songs': 'Partitions',
  'Show a red/yellow/green status dot on each song to track readiness or cleanup progress. Opt-in.':
    'Affiche sur chaque morceau un point rouge, jaune ou vert pour suivre où vous en êtes. Facultatif.',
  'Show row actions (stars, archive, delete)':
    'Afficher les actions des lignes (étoiles, archiver, supprimer)',
  'Show song preview': 'Afficher l’aperçu du morceau',
  'Song list': 'Liste des morceaux',
  'Song order': 'Ordre des morceaux',
  'Songs|library': 'Morceaux',
  'Sort by': 'Trier par',
  'Still not reachable.': 'Toujours inaccessible.',
  'Tags|filter': 'Étiquettes',
  'Tags|song': 'Étiquettes',
  'Tap a tag to add it to all selected songs; tap again to remove it from all.':
    'Touchez une étiquette pour l’ajouter à tous les morceaux choisis, encore une fois pour la retirer de tous.',
  'Tap a tag to assign it to this song. The × icon deletes the tag from every song.':
    'Touchez une étiquette pour l’attribuer à ce morceau. La croix × la supprime de tous les morceaux.',
  'Tap a tag to cycle through three states: green “+” keeps only songs with that tag, red “−” hides songs with that tag, and a third tap clears it. The × icon deletes the tag from every song.':
    'Touchez une étiquette pour passer d’un état à l’autre : « + » vert ne garde que ses morceaux, « − » rouge les masque, et la troisième fois l’efface. La croix × la supprime de tous les morceaux.',
  'That folder no longer exists — choose a different location.':
    'Ce dossier n’existe plus : choisissez un autre emplacement.',
  'The file could not be written — try a different location.':
    'Le fichier n’a pas pu être écrit : essayez un autre emplacement.',
  "The folder that holds your library isn't reachable, perhaps because its drive isn't connected. Connect it, then try again.":
    'Le dossier de votre bibliothèque est inaccessible ; son disque n’est peut-être pas branché. Branchez-le, puis réessayez.',
  'This deletes every duplicate that shares title, artist and content but has different song settings (key, capo, transpose, layout, …). The most recently edited version is kept. Continue?':
    'Supprime chaque doublon qui a le même titre, le même artiste et le même texte, mais d’autres réglages (tonalité, capo, transposition, mise en page…). La version modifiée en dernier est gardée. Continuer ?',
  'This deletes every duplicate that shares title, artist, content AND song settings with another song. The most recently edited version is kept. Continue?':
    'Supprime chaque doublon qui a le même titre, le même artiste, le même texte ET les mêmes réglages qu’un autre morceau. La version modifiée en dernier est gardée. Continuer ?',
  'This song': 'Ce morceau',
  '{title} deleted': '{title} supprimé',
  'Title (optional)': 'Titre (facultatif)',
  '“{title}” permanently deleted': '« {title} » supprimé définitivement',
  '“{title}” restored': '« {title} » restauré',
  '“{title}” will be permanently removed from all your devices. This can’t be undone.':
    '« {title} » disparaîtra pour de bon de tous vos appareils. Impossible d’annuler.',
  'Title|field': 'Titre',
  'Title|general': 'Titre',
  'Title|sorting': 'Titre',
  'Try again|start-up': 'Réessayer',
  Unarchive: 'Sortir des archives',
  Unlock: 'Déverrouiller',
  'Untitled song': 'Morceau sans titre',
  "Versaloom hasn't changed anything in it.": 'Versaloom n’y a rien changé.',
  'Workflow status|general': 'Statut',
  "Part of your library can't be read right now.":
    'Une partie de votre bibliothèque ne peut pas être lue pour l’instant.',
  "Your library can't be read right now. Check that you can open the folder below, then try again.":
    'Votre bibliothèque ne peut pas être lue pour l’instant. Vérifiez que vous pouvez ouvrir le dossier ci-dessous, puis réessayez.',
  "Your library is in a cloud-synced folder whose sync app can't deliver it right now. Start that app, or keep the folder available offline, then try again.":
    'Votre bibliothèque est dans un dossier synchronisé que son application ne peut pas fournir pour l’instant. Démarrez cette application, ou rendez le dossier disponible hors connexion, puis réessayez.',
  "Your library is in a OneDrive folder that isn't reachable right now. Start OneDrive, or set the folder “Versaloom” to “Always keep on this device”, then try again.":
    'Votre bibliothèque est dans un dossier OneDrive inaccessible pour l’instant. Démarrez OneDrive, ou réglez le dossier « Versaloom » sur « Toujours conserver sur cet appareil », puis réessayez.',
  "Your library isn't reachable": 'Votre bibliothèque est inaccessible',
  'Attach tags to this song so you can group and find it later. Tags are shared across your library — create one once and reuse it on any song.':
    'Donnez des étiquettes à ce morceau pour le retrouver plus tard. Elles valent pour toute la bibliothèque : créez-les une fois, servez-vous-en partout.',
  'This song has linked audio. Remove the audio link to clear this tag.':
    'Un enregistrement est lié à ce morceau. Retirez-le pour enlever cette étiquette.',
  "This is a sheet-music song. This tag is automatic and can't be removed.":
    'Ce morceau est une partition. Cette étiquette se met toute seule et ne s’enlève pas.',
} satisfies Translations
