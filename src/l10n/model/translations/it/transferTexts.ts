/*
 * Supplies the Italian wording for bringing songs in from files, folders, pasted text and web
 * pages, and for exporting them as ChordPro, together with the messages shown when a file is
 * skipped, damaged or unreadable. It is a single constant object with no logic or state of its
 * own: the English sentence is the property name and the Italian sentence its value. Code that
 * holds an English text can therefore reach the Italian one by a plain property read. The type
 * import is erased at compile time, so loading this module pulls in nothing else at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must match its English text character for character: "Importing..." has three dots while
 * "Exporting library…" has one ellipsis character, and straight and curly apostrophes both occur.
 * The part after a bar, as in "Saved to {path}|export" and "Saved to {path}|print", keeps equal
 * English texts apart as separate properties; it stays out of the Italian value. Names in braces
 * are copied untranslated, so with 2 and 5 filled in, "PDF {number} di {total}" reads "PDF 2 di
 * 5". The folder name «archived» also stays English, because it names a real folder inside the
 * zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Ci sono accordi, ma il titolo del brano non si è potuto riconoscere.',
  'Paste or drop some song text first.': 'Incolla o trascina prima il testo di un brano.',
  'A song with this title and artist is already in your library.':
    'Nella tua libreria c’è già un brano con questo titolo e artista.',
  'Add to library': 'Aggiungi alla libreria',
  Album: 'Album',
  'Ask each time': 'Chiedi ogni volta',
  'Autodetect ChordPro': 'Riconosci ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Usando questa funzione riconosci di essere il solo responsabile dell’uso lecito e autorizzato dei contenuti importati o consultati. Accedere senza permesso a materiale protetto o di terzi, o usarlo, può violare leggi e condizioni d’uso.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Scegli una cartella per importare tutti i suoi file di brani, sottocartelle comprese.',
  ChordPro: 'ChordPro',
  Convert: 'Converti',
  'Could not extract any text from this PDF.': 'Da questo PDF non si è potuto ricavare testo.',
  'Could not extract text from this PDF.': 'Da questo PDF non si è potuto ricavare testo.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Questa pagina non si è potuta caricare. Controlla connessione e indirizzo, poi riprova.',
  'Could not read file: {error}': 'Il file non si può leggere: {error}',
  'Could not read folder: {error}': 'La cartella non si può leggere: {error}',
  'Could not read or parse this file.': 'Questo file non si è potuto leggere o capire.',
  'This file takes too long to read. It may be damaged.':
    'Questo file richiede troppo tempo per essere letto. Forse è danneggiato.',
  'Could not read this file.': 'Questo file non si è potuto leggere.',
  'Could not render a preview of this PDF.': 'L’anteprima di questo PDF non si è potuta disegnare.',
  'Could not save log: {error}': 'Il registro non si è potuto salvare: {error}',
  'Could not store sheet file: {error}': 'Lo spartito non si è potuto salvare: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Crea e importa i brani sul dispositivo che invia, oppure imposta questo su «Invia e ricevi».',
  'Drop to import': 'Rilascia per importare',
  'Error log saved.': 'Registro degli errori salvato.',
  'Export…': 'Esporta…',
  'Export archived songs': 'Esporta i brani archiviati',
  'Export as ChordPro…': 'Esporta come ChordPro…',
  'Export library as ChordPro (.zip)': 'Esporta la libreria come ChordPro (.zip)',
  'Exporting library…': 'Esportazione della libreria…',
  'Extract text': 'Estrai il testo',
  'Extracted text': 'Testo estratto',
  Fetch: 'Carica',
  'Fetch a link or paste text to see a preview here.':
    'Carica un link o incolla un testo per vedere qui l’anteprima.',
  'Fetching song page…': 'Caricamento della pagina…',
  'File contains no text.': 'Il file non contiene testo.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Il file non si può leggere (forse non è testo, o ha una codifica sconosciuta).',
  'File is empty.': 'Il file è vuoto.',
  'Folder on this computer': 'Cartella di questo computer',
  'From file': 'Da un file',
  'From folder': 'Da una cartella',
  'From text': 'Da un testo',
  'From web': 'Dal web',
  'https://…': 'https://…',
  Images: 'Immagini',
  Import: 'Importa',
  'Import & export': 'Importa ed esporta',
  'Import as sheet': 'Importa come spartito',
  'Import as text': 'Importa come testo',
  'Import defaults reset.': 'Scelte d’importazione dimenticate.',
  'Import failed: {error}|result': 'Importazione non riuscita: {error}',
  'Import songs|general': 'Importa brani',
  'Import songs|sources': 'Importa brani',
  'Imported “{title}”.': '«{title}» importato.',
  'Imported “{title}” from {source}.': '«{title}» importato da {source}.',
  'Importing...': 'Importazione…',
  'No importable files found.': 'Nessun file da importare.',
  'No songs to export.': 'Nessun brano da esportare.',
  'No supported song files found in the selected folder.':
    'Nella cartella scelta non ci sono file di brani conosciuti.',
  'Nothing will be imported with these settings.': 'Con queste impostazioni non si importa nulla.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Disattivato (predefinito): l’esportazione ChordPro contiene solo i brani visibili nella libreria. Attivato: anche i brani archiviati, in una cartella «archived» dentro lo .zip. Quelli eliminati non si esportano mai.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} di {total}',
  'Plain text': 'Testo semplice',
  'Remember my choice and import the rest the same way':
    'Ricorda la mia scelta e importa il resto allo stesso modo',
  'Reset import defaults': 'Dimentica le scelte d’importazione',
  'Reset|import defaults': 'Azzera',
  'Save defaults': 'Salva come predefinito',
  'Save log…': 'Salva registro…',
  'Save these choices as my defaults': 'Ricorda queste scelte',
  'Saved to {path}|export': 'Salvato in {path}',
  'Saved to {path}|print': 'Salvato in {path}',
  'Sheet preview': 'Anteprima dello spartito',
  'Show the import options dialog again the next time you import files.':
    'Mostra di nuovo le opzioni alla prossima importazione di file.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Saltato: «{title}» di {artist} è già nella tua libreria.',
  'Skipped — "{title}" is already in your library.': 'Saltato: «{title}» è già nella tua libreria.',
  'Song page URL': 'Indirizzo della pagina',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Questo codice non ha funzionato. Forse è sbagliato, già usato o scaduto.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Questo non sembra un indirizzo web. Incolla un link http(s):// completo alla pagina di un brano.',
  'The following files were skipped. You can save a log to review them later.':
    'Questi file sono stati saltati. Puoi salvare un registro per rivederli dopo.',
  'This file is not a PDF — only named like one.': 'Questo file non è un PDF, ne ha solo il nome.',
  'This folder may not be read.': 'Questa cartella non si può leggere.',
  'This PDF is damaged and cannot be displayed.': 'Questo PDF è danneggiato e non si può mostrare.',
  'This PDF is password-protected and cannot be displayed.':
    'Questo PDF è protetto da password e non si può mostrare.',
  'This image is damaged and cannot be displayed.': 'Questa immagine è danneggiata e non si può mostrare.',
  'This text is too long for one song. Split it into songs first.':
    'Questo testo è troppo lungo per un solo brano. Dividilo prima in brani.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Questo file zip ha una password. Estrailo e scegli la cartella.',
  'This zip file is damaged. Songs in it may be missing.':
    'Questo file zip è danneggiato. Possono mancare dei brani.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Questo file zip è troppo grande. Estrailo e scegli la cartella.',
  Unsupported: 'Non supportati',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Scrive tutti i brani della libreria in un solo .zip di file ChordPro. Gli spartiti in PDF o immagine vengono saltati: per loro fai un backup.',
} satisfies Translations
