/*
 * Supplies the Norwegian Bokmål wording for the app's import, export and file-reading messages, as
 * one plain object with no logic. Each key is the complete English text and each value is what a
 * Norwegian reader sees in its place, so the English sentence itself serves as the identifier.
 * Names in braces, such as {error} or {title}, mark spots for runtime values and appear unchanged
 * on both sides. The type import is erased at compile time, so the module loads nothing when it
 * runs and only exports its data.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text character for character, including the ellipsis, dashes and
 * curly or straight quotes: 'Importing...' has three dots in the key while its value uses a single
 * ellipsis character. A part after a bar separates uses of the same English text, so 'Saved to
 * {path}|export' and 'Saved to {path}|print' can be worded independently; the values leave that
 * part out. Placeholders go by name, so quotes and word order around them may change, as in
 * «{title}» av {artist}. The word «archived» stays English because it names the folder inside the
 * .zip. satisfies checks the object against Translations without widening its inferred type.
 */
export default {
  'Chords were found, but the song title could not be determined.': 'Fant akkorder, men ikke sangens tittel.',
  'Paste or drop some song text first.': 'Lim inn eller slipp en sangtekst først.',
  'A song with this title and artist is already in your library.':
    'En sang med samme tittel og artist er allerede i biblioteket ditt.',
  'Add to library': 'Legg til i biblioteket',
  Album: 'Album',
  'Ask each time': 'Spør hver gang',
  'Autodetect ChordPro': 'Gjenkjenn ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Når du bruker denne funksjonen, er du selv ansvarlig for at importert eller hentet innhold brukes lovlig og med tillatelse. Å hente eller bruke opphavsrettslig beskyttet materiale eller andres innhold uten lov kan være i strid med loven og med bruksvilkår.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Velg en mappe for å importere alle sanger i den og i undermappene.',
  ChordPro: 'ChordPro',
  Convert: 'Konverter',
  'Could not extract any text from this PDF.': 'Det kunne ikke hentes tekst ut av PDF-filen.',
  'Could not extract text from this PDF.': 'Teksten kunne ikke hentes ut av PDF-filen.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Siden kunne ikke hentes. Sjekk tilkoblingen og adressen, og prøv igjen.',
  'Could not read file: {error}': 'Filen kunne ikke leses: {error}',
  'Could not read folder: {error}': 'Mappen kunne ikke leses: {error}',
  'Could not read or parse this file.': 'Filen kunne ikke leses eller tolkes.',
  'This file takes too long to read. It may be damaged.':
    'Filen tar for lang tid å lese. Den er kanskje skadet.',
  'Could not read this file.': 'Filen kunne ikke leses.',
  'Could not render a preview of this PDF.': 'PDF-filen kunne ikke forhåndsvises.',
  'Could not save log: {error}': 'Listen kunne ikke lagres: {error}',
  'Could not store sheet file: {error}': 'Notefilen kunne ikke lagres: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Lag og importer sanger på enheten som sender, eller sett denne til begge veier.',
  'Drop to import': 'Slipp for å importere',
  'Error log saved.': 'Feillisten er lagret.',
  'Export…': 'Eksporter…',
  'Export archived songs': 'Eksporter arkiverte sanger',
  'Export as ChordPro…': 'Eksporter som ChordPro…',
  'Export library as ChordPro (.zip)': 'Eksporter biblioteket som ChordPro (.zip)',
  'Exporting library…': 'Eksporterer biblioteket…',
  'Extract text': 'Hent teksten',
  'Extracted text': 'Hentet tekst',
  Fetch: 'Hent',
  'Fetch a link or paste text to see a preview here.':
    'Hent en lenke eller lim inn tekst, så ser du sangen her.',
  'Fetching song page…': 'Henter sangsiden…',
  'File contains no text.': 'Filen inneholder ingen tekst.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Filen kunne ikke leses (kanskje er den binær eller har en tegnkoding som ikke støttes).',
  'File is empty.': 'Filen er tom.',
  'Folder on this computer': 'Mappe på denne datamaskinen',
  'From file': 'Fra fil',
  'From folder': 'Fra mappe',
  'From text': 'Fra tekst',
  'From web': 'Fra nettet',
  'https://…': 'https://…',
  Images: 'Bilder',
  Import: 'Importer',
  'Import & export': 'Import og eksport',
  'Import as sheet': 'Importer som noter',
  'Import as text': 'Importer som tekst',
  'Import defaults reset.': 'Importvalgene er nullstilt.',
  'Import failed: {error}|result': 'Importen mislyktes: {error}',
  'Import songs|general': 'Importer sanger',
  'Import songs|sources': 'Importer sanger',
  'Imported “{title}”.': '«{title}» er importert.',
  'Imported “{title}” from {source}.': '«{title}» er importert fra {source}.',
  'Importing...': 'Importerer…',
  'No importable files found.': 'Ingen filer å importere.',
  'No songs to export.': 'Ingen sanger å eksportere.',
  'No supported song files found in the selected folder.': 'Fant ingen sanger i mappen som kan leses.',
  'Nothing will be imported with these settings.': 'Med disse innstillingene importeres ingenting.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Av (standard): ChordPro-eksporten inneholder bare sangene som vises i biblioteket ditt. På: arkiverte sanger blir med i en egen mappe, «archived», i .zip-filen. Slettede sanger eksporteres aldri.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} av {total}',
  'Plain text': 'Ren tekst',
  'Remember my choice and import the rest the same way': 'Husk valget mitt, og importer resten på samme måte',
  'Reset import defaults': 'Nullstill importvalg',
  'Reset|import defaults': 'Nullstill',
  'Save defaults': 'Lagre standard',
  'Save log…': 'Lagre liste…',
  'Save these choices as my defaults': 'Lagre valgene som min standard',
  'Saved to {path}|export': 'Lagret i {path}',
  'Saved to {path}|print': 'Lagret i {path}',
  'Sheet preview': 'Forhåndsvisning av notene',
  'Show the import options dialog again the next time you import files.':
    'Vis spørsmålet om import igjen neste gang du importerer filer.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Hoppet over: «{title}» av {artist} er allerede i biblioteket ditt.',
  'Skipped — "{title}" is already in your library.': 'Hoppet over: «{title}» er allerede i biblioteket ditt.',
  'Song page URL': 'Sangsidens adresse',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Koden virket ikke. Den kan være feil, allerede brukt eller utløpt.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Det ser ikke ut som en nettadresse. Lim inn en hel lenke (http(s)://) til en sangside.',
  'The following files were skipped. You can save a log to review them later.':
    'Disse filene ble hoppet over. Du kan lagre en liste og se på dem senere.',
  'This file is not a PDF — only named like one.': 'Filen er ingen PDF, den heter bare det.',
  'This folder may not be read.': 'Mappen kan ikke leses: tilgang mangler.',
  'This PDF is damaged and cannot be displayed.': 'PDF-filen er skadet og kan ikke vises.',
  'This PDF is password-protected and cannot be displayed.':
    'PDF-filen er passordbeskyttet og kan ikke vises.',
  'This image is damaged and cannot be displayed.': 'Bildet er skadet og kan ikke vises.',
  'This text is too long for one song. Split it into songs first.':
    'Teksten er for lang for én sang. Del den først opp i sanger.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Zip-filen har et passord. Pakk den ut og velg mappen i stedet.',
  'This zip file is damaged. Songs in it may be missing.': 'Zip-filen er skadet. Sanger i den kan mangle.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Zip-filen er for stor. Pakk den ut og velg mappen i stedet.',
  Unsupported: 'Støttes ikke',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Lagrer alle sangene i biblioteket som ChordPro-filer i én .zip-fil. Noteark som er PDF eller bilde, blir ikke med. Bruk en sikkerhetskopi til dem.',
} satisfies Translations
