/*
 * Holds the French texts for help, guided tours, the getting-started checklist, problem reports,
 * usage statistics and update checks. It is a flat table from English message to a single French
 * string, so the wording never depends on a number, even where a placeholder carries one. Some
 * entries are whole paragraphs and others are fragments starting in lower case, such as the
 * reasons a file is refused, which read as part of a longer line. Several texts point to places in
 * the interface by their French names, which links them to the labels translated here and in the
 * general table.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must equal the English text character for character, including the single-character
 * ellipsis, the straight apostrophes and the two line breaks in the 'Details' message, or a lookup
 * by that text finds nothing. Names in braces must survive translation unchanged, though they may
 * move: 40 in {percent} gives "40 %", with the space French puts before the sign. Square brackets,
 * as in "[entre crochets]", are ordinary text showing ChordPro notation. The path "Préférences →
 * Général → Aide" recurs in several entries and repeats the labels 'Général' and 'Aide', so
 * renaming either label means updating those sentences too. "Mode scène" is likewise the shared
 * term for theater mode.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Un affichage plein écran, net et sans distraction, pour la scène : défilement automatique et accords bien lisibles.',
  'Add file…': 'Ajouter un fichier…',
  'Add your first song': 'Ajouter un premier morceau',
  'Add your first songs to get started.': 'Ajoutez vos premiers morceaux pour commencer.',
  'Added {count} demo songs to your library.':
    '{count} morceaux de démonstration ajoutés à votre bibliothèque.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Après une erreur inattendue, envoyer sans question un rapport réduit au minimum. Désactivez pour qu’on vous demande à chaque fois.',
  'All demo songs are already in your library.':
    'Tous les morceaux de démonstration sont déjà dans votre bibliothèque.',
  Announcements: 'Annonces',
  Attachments: 'Pièces jointes',
  Back: 'Retour',
  'Bands & people': 'Groupes et contacts',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Importez des morceaux en ChordPro, texte ou PDF, même un dossier entier d’un coup.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Parcourez ici les diagrammes d’accords, et touchez un accord pour voir son doigté.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Préparez la setlist de votre prochain concert : glissez-y des morceaux et rangez-les.',
  'Build setlists': 'Préparer des setlists',
  Category: 'Sujet',
  'Check for updates on start': 'Chercher les mises à jour au démarrage',
  'Check now': 'Vérifier',
  'Checking for updates…': 'Recherche de mises à jour…',
  'Chord diagrams|tour': 'Diagrammes d’accords',
  'Clear downloaded help media': 'Supprimer ces fichiers',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Branchez pédales et contrôleurs MIDI pour tourner les pages sans les mains, et pilotez les lumières en DMX et OSC.',
  'Copy diagnostics to clipboard': 'Copier le rapport',
  'Could not open the PDF manual.': 'Le manuel PDF n’a pas pu être ouvert.',
  'Could not reach update server.': 'Serveur de mises à jour injoignable.',
  'Crash / freeze': 'Plantage / blocage',
  'Create a setlist': 'Créer une setlist',
  'Create a song|tour': 'Créer un morceau',
  'Data loss / library': 'Données perdues / bibliothèque',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Détails : {details}\n\nEnvoyez un rapport pour nous aider à corriger le problème. (Les plantages du système n’y sont pas.)',
  'Diagnostics copied to clipboard.': 'Rapport copié.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Le rapport peut contenir la version de l’application, des informations sur l’appareil, des chemins de fichiers et les dernières lignes du journal. Les paroles n’y sont pas ajoutées.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Masquer ce message ; il reviendra à la prochaine version',
  'Dismiss|checklist': 'Fermer',
  'Done|tour': 'Terminé',
  'Download demo songs|checklist': 'Télécharger des morceaux démo',
  'Download demo songs|help': 'Télécharger des morceaux démo',
  'Download free demo songs': 'Télécharger des morceaux gratuits',
  'Downloading demo songs…': 'Téléchargement des morceaux…',
  'Downloading help images… {percent}%': 'Téléchargement des images d’aide… {percent} %',
  'Downloading the user manual…': 'Téléchargement du manuel…',
  'Edit the song': 'Modifier le morceau',
  'Explore the help guide': 'Découvrir l’aide',
  'Find your way around': 'Se repérer',
  'For videos, email {supportEmail}.': 'Pour les vidéos, écrivez à {supportEmail}.',
  'Getting started': 'Premiers pas',
  'Got it': 'Compris',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Rassemblez des morceaux pour un concert ou une répétition, changez leur ordre et passez de l’un à l’autre sans les mains.',
  'Guided tours': 'Visites guidées',
  Help: 'Aide',
  'Help images & manuals': 'Images d’aide et manuels',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Aidez-nous à améliorer l’application avec des comptes anonymes (démarrages, jours d’utilisation, morceaux ajoutés ou ouverts, fonctions utilisées), liés seulement à un numéro au hasard. Ni compte, ni morceaux, ni paroles, ni noms de fichiers, ni données personnelles. Désactivé par défaut, modifiable à tout moment.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Aider à améliorer Versaloom avec des statistiques anonymes ? Aucune donnée personnelle et aucun morceau ne sont jamais envoyés.',
  'Import songs|tour': 'Importer des morceaux',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Gardez le tempo avec le métronome et accordez-vous avec l’accordeur chromatique, sans quitter le morceau.',
  'Key and transpose': 'Tonalité et transposition',
  'larger than {size} each': 'plus de {size} chacun',
  Later: 'Plus tard',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Faisons un tour rapide de l’essentiel. Une minute suffit, et vous pouvez arrêter quand vous voulez : la visite reprend dans Préférences → Général → Aide.',
  'Live sessions are disabled — please update the app.':
    'Les sessions live sont désactivées : mettez l’application à jour.',
  'Make it yours': 'À votre goût',
  'Maybe later': 'Plus tard',
  'Metronome & tuner': 'Métronome et accordeur',
  'Next|tour': 'Suivant',
  'No announcements right now.': 'Aucune annonce pour l’instant.',
  'No release available in this channel yet.': 'Aucune version disponible pour l’instant.',
  'No signed-in account with an email address.': 'Aucun compte avec une adresse e-mail n’est connecté.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'type non pris en charge (PNG, JPEG, GIF, WebP, HEIC ou PDF)',
  'Not now|diagnostics': 'Pas maintenant',
  'Open email…': 'Ouvrir l’e-mail…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Dans les Préférences, réglez polices, couleurs, comportement et plus encore. Le guide complet s’y trouve aussi, sous Général → Aide.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Ouvrez le mode scène : un affichage plein écran, fait pour jouer.',
  'Open user guide': 'Ouvrir le guide',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Facultatif : ajoutez une capture d’écran, une photo ou un PDF ({size} au plus chacun). Pour les vidéos, écrivez à {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Facultatif : comment reproduire le problème, ce que vous attendiez…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Rangez votre bibliothèque avec des étiquettes de couleur, par genre, concert, accordage ou autre, puis filtrez ici.',
  Other: 'Autre',
  'Paste the report here: it is on the clipboard.': 'Collez le rapport ici : il est dans le presse-papiers.',
  'PDF manual': 'Manuel PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Collez un rappel sur un morceau : position du capo, décompte de l’intro, pont délicat. Il vous suit sur scène.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Préparez un concert : rassemblez des morceaux en setlists, changez leur ordre et passez de l’un à l’autre sans les mains.',
  'Play and perform': 'Jouer sur scène',
  'Preview diagnostics': 'Voir le rapport',
  'Previous session did not exit normally.': 'La dernière session ne s’est pas terminée normalement.',
  'Report a bug': 'Signaler un bug',
  'Report a problem…': 'Signaler un problème…',
  'Report sent': 'Rapport envoyé',
  'Report upload failed. You can use the email fallback instead.':
    'Le rapport n’a pas pu être envoyé. Vous pouvez l’envoyer par e-mail.',
  'Reset checklist': 'Recommencer la liste',
  'Restart app tour': 'Recommencer la visite',
  'Resume app tour': 'Reprendre la visite',
  'Resume Pro features tour': 'Reprendre la visite avancée',
  'Search and filter': 'Chercher et filtrer',
  'Search topics…': 'Chercher un sujet…',
  'Send error reports automatically': 'Envoyer les rapports d’erreur automatiquement',
  'Send report|diagnostics': 'Envoyer le rapport',
  'Sending…': 'Envoi…',
  'Sending diagnostics is disabled — please update the app.':
    'L’envoi de rapports est désactivé : mettez l’application à jour.',
  'Send|support': 'Envoyer',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Choisissez ici la tonalité du morceau, et transposez pour monter ou descendre tous les accords selon votre voix ou votre instrument.',
  'Setlists|tour': 'Setlists',
  'Settings and help': 'Réglages et aide',
  'Share anonymous usage statistics': 'Partager des statistiques anonymes',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Partagez morceaux et setlists avec votre groupe, et lancez des sessions live où tout le monde suit en direct.',
  'Share|diagnostics': 'Partager',
  'Show getting-started checklist': 'Afficher les premiers pas',
  'Show me': 'Montrez-moi',
  '{size} downloaded': '{size} téléchargés',
  'So we can reply': 'Pour que nous puissions répondre',
  'Something went wrong': 'Quelque chose s’est mal passé',
  'Stage control': 'Commande de scène',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Commencez un morceau. Versaloom utilise le format ChordPro, tout simple : des paroles avec les accords [entre crochets].',
  'Start app tour': 'Commencer la visite',
  'Start Pro features tour': 'Commencer la visite avancée',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Lancez ici le défilement automatique, et ouvrez le mode scène pour un affichage plein écran fait pour jouer.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Pense-bêtes',
  'Stop tour': 'Arrêter la visite',
  Support: 'Assistance',
  'Sync / cloud': 'Synchronisation / cloud',
  'Tags|tour': 'Étiquettes',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Le rapport est copié. Collez-le dans le message que votre messagerie ouvre, ou dans l’un des vôtres à {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Rien ne part d’ici tout seul : envoyez le rapport par e-mail à {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Les journaux des sessions précédentes qui se sont mal terminées sont joints. Vous pouvez les lire ci-dessous.',
  'Remove {name}': 'Retirer {name}',
  'Tap to switch between reading and editing this song.':
    'Touchez pour passer de la lecture à l’écriture de ce morceau.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Merci, votre rapport est arrivé. Il nous aidera à comprendre le problème.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Voilà pour l’essentiel. Pour commencer, prenez quelques morceaux traditionnels gratuits : ils se téléchargent à tout moment dans Préférences → Général → Aide.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'L’onglet Accords montre les diagrammes pour guitare, ukulélé, piano et d’autres, et vous permet de créer les vôtres.',
  'Theater mode|tour': 'Mode scène',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Ces onglets mènent à vos morceaux, aux accords et à vos autres outils. Vous passerez le plus clair de votre temps dans Morceaux.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Passez de la lecture à l’écriture. L’éditeur vous laisse retoucher accords, paroles et parties directement.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Suivez l’avancement de chaque morceau (à apprendre, en cours, prêt), et filtrez pour voir ce qui reste à travailler.',
  'Transpose a song': 'Transposer un morceau',
  'Turn features on or off any time in Preferences → Features.':
    'Activez ou désactivez des fonctions à tout moment dans Préférences → Fonctions.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Tapez ici pour filtrer votre bibliothèque par titre ou artiste. Vos étiquettes servent aussi de filtres.',
  Update: 'Mettre à jour',
  'Update check failed: {error}': 'La recherche de mises à jour a échoué : {error}',
  'Update check is disabled — please update the app.':
    'La recherche de mises à jour est désactivée : mettez l’application à jour.',
  Updates: 'Mises à jour',
  'User guide': 'Guide',
  Versa_Loom_User_Manual: 'Versaloom_Manuel',
  'Version {version}': 'Version {version}',
  'Version {version} is available': 'La version {version} est disponible',
  'Version {version} is available in the store.': 'La version {version} est disponible.',
  'Welcome to Versaloom': 'Bienvenue dans Versaloom',
  'What happened?': 'Que s’est-il passé ?',
  'Workflow status|tour': 'Statut',
  'You are up to date.': 'Vous êtes à jour.',
  'Your email (optional)': 'Votre e-mail (facultatif)',
  'Your library is empty': 'Votre bibliothèque est vide',
  "You're all set!": 'C’est parti !',
  'App store': 'Boutique d’applis',
  Beta: 'Beta',
  'Direct download': 'Téléchargement direct',
} satisfies Translations
