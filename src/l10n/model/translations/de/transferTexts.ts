/*
 * Supplies the German wording for bringing songs in and taking them out: import from file, folder,
 * text or web, PDF and image sheets, ChordPro export, and the messages for skipped or unreadable
 * files. Like a dictionary, the default export pairs English source text with German and holds
 * neither logic nor state. The imported type serves only the compile-time check at the end of the
 * object. Some distinct English messages share one German sentence, for example the two about text
 * that could not be extracted from a PDF, so the German cannot be mapped back to a single key.
 */
import type { Translations } from '../../messages.ts'

/**
 * The satisfies check tests the object against Translations while the export keeps its own
 * inferred type with exactly these keys; an annotation would replace that type with Translations.
 * It does not compare placeholders inside the strings, so a misspelt {error} or {path} in a value
 * compiles and has to be caught by eye. With title "Hallo" and source "example", '„{title}“ von
 * {source} importiert.' reads "„Hallo“ von example importiert." Some values state the effect
 * instead of translating literally: 'Import defaults reset.' tells the user that the next import
 * asks again. The folder name „archived“ stays English because it names the folder inside the zip.
 */
export default {
  'Chords were found, but the song title could not be determined.': 'Akkorde waren da, aber kein Titel.',
  'Paste or drop some song text first.': 'Füge zuerst einen Songtext ein.',
  'A song with this title and artist is already in your library.':
    'Ein Song mit diesem Titel und Interpreten ist schon in deiner Bibliothek.',
  'Add to library': 'In die Bibliothek',
  Album: 'Album',
  'Ask each time': 'Jedes Mal fragen',
  'Autodetect ChordPro': 'ChordPro erkennen',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Wenn du diese Funktion nutzt, bist allein du dafür verantwortlich, dass alles, was du importierst oder abrufst, rechtmäßig und mit der nötigen Erlaubnis verwendet wird. Unerlaubter Zugriff auf urheberrechtlich geschützte Werke oder Inhalte anderer kann gegen Gesetze und Nutzungsbedingungen verstoßen.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Wähle einen Ordner, um alle Songs darin zu importieren, auch aus Unterordnern.',
  ChordPro: 'ChordPro',
  Convert: 'Umwandeln',
  'Could not extract any text from this PDF.': 'Aus diesem PDF war kein Text zu lesen.',
  'Could not extract text from this PDF.': 'Aus diesem PDF war kein Text zu lesen.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Diese Seite ließ sich nicht laden. Prüfe deine Verbindung und die Adresse und versuche es noch einmal.',
  'Could not read file: {error}': 'Datei war nicht zu lesen: {error}',
  'Could not read folder: {error}': 'Ordner war nicht zu lesen: {error}',
  'Could not read or parse this file.': 'Diese Datei war nicht zu lesen.',
  'This file takes too long to read. It may be damaged.':
    'Diese Datei braucht zu lange zum Lesen. Vielleicht ist sie beschädigt.',
  'Could not read this file.': 'Diese Datei war nicht zu lesen.',
  'Could not render a preview of this PDF.': 'Dieses PDF ließ sich nicht zeigen.',
  'Could not save log: {error}': 'Protokoll ließ sich nicht speichern: {error}',
  'Could not store sheet file: {error}': 'Noten ließen sich nicht speichern: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Lege Songs auf dem Gerät an, das sendet, und importiere sie dort. Oder stelle dieses hier auf „In beide Richtungen“.',
  'Drop to import': 'Zum Importieren loslassen',
  'Error log saved.': 'Protokoll gespeichert.',
  'Export…': 'Exportieren …',
  'Export archived songs': 'Archivierte Songs exportieren',
  'Export as ChordPro…': 'Als ChordPro exportieren …',
  'Export library as ChordPro (.zip)': 'Bibliothek als ChordPro exportieren (.zip)',
  'Exporting library…': 'Bibliothek wird exportiert …',
  'Extract text': 'Text herausholen',
  'Extracted text': 'Text daraus',
  Fetch: 'Holen',
  'Fetch a link or paste text to see a preview here.':
    'Hole eine Seite oder füge Text ein, dann siehst du hier den Song.',
  'Fetching song page…': 'Seite wird geholt …',
  'File contains no text.': 'In der Datei steht kein Text.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Die Datei war nicht zu lesen (vielleicht kein Text oder eine unbekannte Kodierung).',
  'File is empty.': 'Die Datei ist leer.',
  'Folder on this computer': 'Ordner auf diesem Computer',
  'From file': 'Aus Datei',
  'From folder': 'Aus Ordner',
  'From text': 'Aus Text',
  'From web': 'Aus dem Web',
  'https://…': 'https://…',
  Images: 'Bilder',
  Import: 'Importieren',
  'Import & export': 'Importieren & Exportieren',
  'Import as sheet': 'Als Noten importieren',
  'Import as text': 'Als Text importieren',
  'Import defaults reset.': 'Beim nächsten Import wirst du wieder gefragt.',
  'Import failed: {error}|result': 'Import fehlgeschlagen: {error}',
  'Import songs|general': 'Songs importieren',
  'Import songs|sources': 'Songs importieren',
  'Imported “{title}”.': '„{title}“ importiert.',
  'Imported “{title}” from {source}.': '„{title}“ von {source} importiert.',
  'Importing...': 'Wird importiert …',
  'No importable files found.': 'Keine Dateien, die sich importieren lassen.',
  'No songs to export.': 'Keine Songs zum Exportieren.',
  'No supported song files found in the selected folder.':
    'In diesem Ordner sind keine Dateien, aus denen Songs werden können.',
  'Nothing will be imported with these settings.': 'Mit diesen Einstellungen wird nichts importiert.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Aus (Standard): Beim Exportieren als ChordPro kommen nur Songs mit, die in deiner Bibliothek zu sehen sind. An: Auch archivierte kommen mit, in einem eigenen Ordner „archived“ in der Zip-Datei. Gelöschte Songs kommen nie mit.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} von {total}',
  'Plain text': 'Text',
  'Remember my choice and import the rest the same way': 'Merken und den Rest ebenso importieren',
  'Reset import defaults': 'Wieder nach dem Import fragen',
  'Reset|import defaults': 'Zurücksetzen',
  'Save defaults': 'Als Standard speichern',
  'Save log…': 'Protokoll speichern …',
  'Save these choices as my defaults': 'Immer so importieren',
  'Saved to {path}|export': 'Gespeichert unter {path}',
  'Saved to {path}|print': 'Gespeichert unter {path}',
  'Sheet preview': 'So sehen die Noten aus',
  'Show the import options dialog again the next time you import files.':
    'Fragt beim nächsten Import wieder, was mit den Dateien geschehen soll.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Übersprungen: „{title}“ von „{artist}“ ist schon in deiner Bibliothek.',
  'Skipped — "{title}" is already in your library.':
    'Übersprungen: „{title}“ ist schon in deiner Bibliothek.',
  'Song page URL': 'Adresse der Seite mit dem Song',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Dieser Code ging nicht. Vielleicht ist er falsch, schon benutzt oder abgelaufen.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Das sieht nicht nach einer Webadresse aus. Füge den ganzen Link zu einer Seite mit einem Song ein (http oder https).',
  'The following files were skipped. You can save a log to review them later.':
    'Diese Dateien wurden übersprungen. Speichere ein Protokoll, um sie dir später anzusehen.',
  'This file is not a PDF — only named like one.': 'Diese Datei heißt nur wie ein PDF und ist keines.',
  'This folder may not be read.': 'Dieser Ordner darf nicht gelesen werden.',
  'This PDF is damaged and cannot be displayed.': 'Dieses PDF ist beschädigt und lässt sich nicht zeigen.',
  'This PDF is password-protected and cannot be displayed.':
    'Dieses PDF hat ein Passwort und lässt sich nicht zeigen.',
  'This image is damaged and cannot be displayed.': 'Dieses Bild ist beschädigt und lässt sich nicht zeigen.',
  'This text is too long for one song. Split it into songs first.':
    'Dieser Text ist zu lang für einen Song. Teile ihn zuerst in Songs auf.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Diese Zip-Datei hat ein Passwort. Packe sie aus und wähle dann den Ordner.',
  'This zip file is damaged. Songs in it may be missing.':
    'Diese Zip-Datei ist beschädigt. Vielleicht fehlen Songs daraus.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Diese Zip-Datei ist zu groß. Packe sie aus und wähle dann den Ordner.',
  Unsupported: 'Nicht möglich',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Schreibt alle Songs deiner Bibliothek als ChordPro-Dateien in eine Zip-Datei. Noten als PDF oder Bild bleiben weg; dafür nimm eine Sicherung.',
} satisfies Translations
