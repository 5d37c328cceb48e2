/*
 * Holds the French wording for bringing songs in and out: import from files, folders, pasted text
 * and web pages, PDF and image sheets, and ChordPro export. Like a dictionary, the object pairs an
 * English source text with its French form and contains no logic or state. Progress labels,
 * results and failure messages sit side by side, and the ones that report a concrete case carry
 * named slots such as {error}, {path} or {title} for values known only at run time. The closing
 * type check compares the object with the shared translation type during compilation and leaves no
 * trace at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Key punctuation is inconsistent and has to be kept: "Importing..." has three dots while
 * "Exporting library…" has one ellipsis character, and some keys use curly quotes where others use
 * straight ones. Tidying a key would create a new property, whereas the French value may be
 * restyled freely. Different keys may share a value, as the two PDF extraction failures do, so
 * merging them by their French text would drop a key. "Saved to {path}|export" and "Saved to
 * {path}|print" keep separate contexts for the same reason. The folder name "archived" stays
 * English in the export explanation because it names a real folder inside the .zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Il y a des accords, mais pas de titre reconnaissable.',
  'Paste or drop some song text first.': 'Collez ou déposez d’abord le texte d’un morceau.',
  'A song with this title and artist is already in your library.':
    'Un morceau avec ce titre et cet artiste est déjà dans votre bibliothèque.',
  'Add to library': 'Ajouter à la bibliothèque',
  Album: 'Album',
  'Ask each time': 'Demander chaque fois',
  'Autodetect ChordPro': 'Reconnaître le ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'En utilisant cette fonction, vous reconnaissez être seul responsable de l’usage légal et autorisé des contenus importés ou consultés. Accéder sans autorisation à des contenus protégés ou à ceux de tiers, ou les utiliser, peut enfreindre la loi et des conditions d’utilisation.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Choisissez un dossier pour importer tous ses fichiers de morceaux, sous-dossiers compris.',
  ChordPro: 'ChordPro',
  Convert: 'Convertir',
  'Could not extract any text from this PDF.': 'Aucun texte n’a pu être tiré de ce PDF.',
  'Could not extract text from this PDF.': 'Aucun texte n’a pu être tiré de ce PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Cette page n’a pas pu être chargée. Vérifiez votre connexion et l’adresse, puis réessayez.',
  'Could not read file: {error}': 'Fichier illisible : {error}',
  'Could not read folder: {error}': 'Dossier illisible : {error}',
  'Could not read or parse this file.': 'Ce fichier n’a pas pu être lu.',
  'This file takes too long to read. It may be damaged.':
    'Ce fichier est trop long à lire. Il est peut-être endommagé.',
  'Could not read this file.': 'Fichier illisible.',
  'Could not render a preview of this PDF.': 'L’aperçu de ce PDF n’a pas pu être dessiné.',
  'Could not save log: {error}': 'Le journal n’a pas pu être enregistré : {error}',
  'Could not store sheet file: {error}': 'La partition n’a pas pu être enregistrée : {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Créez et importez les morceaux sur votre appareil qui envoie, ou réglez celui-ci pour qu’il envoie et reçoive.',
  'Drop to import': 'Déposez pour importer',
  'Error log saved.': 'Journal des erreurs enregistré.',
  'Export…': 'Exporter…',
  'Export archived songs': 'Exporter les morceaux archivés',
  'Export as ChordPro…': 'Exporter en ChordPro…',
  'Export library as ChordPro (.zip)': 'Exporter la bibliothèque en ChordPro (.zip)',
  'Exporting library…': 'Export de la bibliothèque…',
  'Extract text': 'Extraire le texte',
  'Extracted text': 'Texte extrait',
  Fetch: 'Charger',
  'Fetch a link or paste text to see a preview here.':
    'Chargez un lien ou collez un texte pour voir l’aperçu ici.',
  'Fetching song page…': 'Chargement de la page…',
  'File contains no text.': 'Le fichier ne contient pas de texte.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Fichier illisible (ce n’est peut-être pas du texte, ou son encodage n’est pas reconnu).',
  'File is empty.': 'Le fichier est vide.',
  'Folder on this computer': 'Dossier de cet ordinateur',
  'From file': 'Depuis un fichier',
  'From folder': 'Depuis un dossier',
  'From text': 'Depuis un texte',
  'From web': 'Depuis le Web',
  'https://…': 'https://…',
  Images: 'Images',
  Import: 'Importer',
  'Import & export': 'Import et export',
  'Import as sheet': 'Importer la partition',
  'Import as text': 'Importer le texte',
  'Import defaults reset.': 'Les choix d’import sont oubliés.',
  'Import failed: {error}|result': 'L’import a échoué : {error}',
  'Import songs|general': 'Importer des morceaux',
  'Import songs|sources': 'Importer des morceaux',
  'Imported “{title}”.': '« {title} » importé.',
  'Imported “{title}” from {source}.': '« {title} » importé de {source}.',
  'Importing...': 'Importation…',
  'No importable files found.': 'Aucun fichier à importer.',
  'No songs to export.': 'Aucun morceau à exporter.',
  'No supported song files found in the selected folder.':
    'Aucun fichier de morceau reconnu dans ce dossier.',
  'Nothing will be imported with these settings.': 'Avec ces réglages, rien ne sera importé.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Désactivé (par défaut) : l’export ChordPro ne contient que les morceaux visibles dans la bibliothèque. Activé : les morceaux archivés sont exportés aussi, dans un dossier « archived » du .zip. Les morceaux supprimés ne le sont jamais.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} sur {total}',
  'Plain text': 'Texte brut',
  'Remember my choice and import the rest the same way':
    'Retenir mon choix et importer le reste de la même façon',
  'Reset import defaults': 'Oublier les choix d’import',
  'Reset|import defaults': 'Réinitialiser',
  'Save defaults': 'Enregistrer par défaut',
  'Save log…': 'Enregistrer le journal…',
  'Save these choices as my defaults': 'Garder ces choix pour la prochaine fois',
  'Saved to {path}|export': 'Enregistré dans {path}',
  'Saved to {path}|print': 'Enregistré dans {path}',
  'Sheet preview': 'Aperçu de la partition',
  'Show the import options dialog again the next time you import files.':
    'La fenêtre des options reviendra au prochain import de fichiers.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Ignoré : « {title} » de {artist} est déjà dans votre bibliothèque.',
  'Skipped — "{title}" is already in your library.': 'Ignoré : « {title} » est déjà dans votre bibliothèque.',
  'Song page URL': 'Adresse de la page',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Ce code n’a pas fonctionné. Il est peut-être faux, déjà utilisé ou expiré.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Cela ne ressemble pas à une adresse web. Collez un lien http(s):// complet vers la page d’un morceau.',
  'The following files were skipped. You can save a log to review them later.':
    'Ces fichiers ont été ignorés. Vous pouvez enregistrer un journal pour les revoir plus tard.',
  'This file is not a PDF — only named like one.': 'Ce fichier n’est pas un PDF, il n’en a que le nom.',
  'This folder may not be read.': 'La lecture de ce dossier est interdite.',
  'This PDF is damaged and cannot be displayed.': 'Ce PDF est endommagé et ne peut pas être affiché.',
  'This PDF is password-protected and cannot be displayed.':
    'Ce PDF est protégé par un mot de passe et ne peut pas être affiché.',
  'This image is damaged and cannot be displayed.':
    'Cette image est endommagée et ne peut pas être affichée.',
  'This text is too long for one song. Split it into songs first.':
    'Ce texte est trop long pour un seul morceau. Séparez-le d’abord en plusieurs.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Ce fichier zip a un mot de passe. Décompressez-le et choisissez le dossier.',
  'This zip file is damaged. Songs in it may be missing.':
    'Ce fichier zip est endommagé. Des morceaux peuvent y manquer.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Ce fichier zip est trop gros. Décompressez-le et choisissez le dossier.',
  Unsupported: 'Non pris en charge',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Écrit tous vos morceaux dans un seul .zip de fichiers ChordPro. Les partitions en PDF ou en image n’en font pas partie : faites-en une sauvegarde.',
} satisfies Translations
