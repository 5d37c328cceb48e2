/*
 * Supplies the Swedish wording for bringing songs in from files, folders, pasted text and web
 * pages, and for exporting the library as ChordPro. It has the form of a lookup table, English
 * text to Swedish text, and runs no logic of its own. The entries cover choices and previews,
 * progress, results, and the reasons a file was skipped or could not be read. Where one English
 * text serves two places, a qualifier after a bar gives each its own entry, so one can be reworded
 * without touching the other. Format names such as ChordPro and PDF are the same in both
 * languages.
 */
import type { Translations } from '../../messages.ts'

/**
 * Spelling inside the property names matters, even where it is uneven: “Importing...” has three
 * full stops while “Exporting library…” has a single ellipsis character, and some names use a
 * curly apostrophe, others a straight one. Tidying a name would create a different entry. Slots
 * such as {title}, {source}, {path} and {error} keep their English names in the values; with 2 and
 * 5, “PDF {number} av {total}” reads “PDF 2 av 5”. The folder name “archived” is left in English
 * because it names a real folder inside the .zip. The closing “satisfies” checks the object
 * against Translations at compile time yet keeps its own precise type.
 */
export default {
  'Chords were found, but the song title could not be determined.': 'Ackord hittades, men inte låtens titel.',
  'Paste or drop some song text first.': 'Klistra in eller släpp en låttext först.',
  'A song with this title and artist is already in your library.':
    'En låt med samma titel och artist finns redan i ditt bibliotek.',
  'Add to library': 'Lägg till i biblioteket',
  Album: 'Album',
  'Ask each time': 'Fråga varje gång',
  'Autodetect ChordPro': 'Känn igen ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'När du använder funktionen ansvarar du själv för att importerat eller hämtat innehåll används lagligt och med tillstånd. Att utan lov hämta eller använda upphovsrättsskyddat material eller andras innehåll kan strida mot lagar och användarvillkor.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Välj en mapp för att importera alla låtar i den och i dess undermappar.',
  ChordPro: 'ChordPro',
  Convert: 'Konvertera',
  'Could not extract any text from this PDF.': 'Det gick inte att hämta någon text ur PDF-filen.',
  'Could not extract text from this PDF.': 'Det gick inte att hämta text ur PDF-filen.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Sidan kunde inte hämtas. Kontrollera anslutningen och adressen och försök igen.',
  'Could not read file: {error}': 'Filen kunde inte läsas: {error}',
  'Could not read folder: {error}': 'Mappen kunde inte läsas: {error}',
  'Could not read or parse this file.': 'Filen kunde inte läsas eller tolkas.',
  'This file takes too long to read. It may be damaged.':
    'Filen tar för lång tid att läsa. Den kan vara skadad.',
  'Could not read this file.': 'Filen kunde inte läsas.',
  'Could not render a preview of this PDF.': 'PDF-filen kunde inte förhandsvisas.',
  'Could not save log: {error}': 'Listan kunde inte sparas: {error}',
  'Could not store sheet file: {error}': 'Notfilen kunde inte sparas: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Skapa och importera låtar på enheten som skickar, eller ställ in den här på båda hållen.',
  'Drop to import': 'Släpp för att importera',
  'Error log saved.': 'Fellistan är sparad.',
  'Export…': 'Exportera…',
  'Export archived songs': 'Exportera arkiverade låtar',
  'Export as ChordPro…': 'Exportera som ChordPro…',
  'Export library as ChordPro (.zip)': 'Exportera biblioteket som ChordPro (.zip)',
  'Exporting library…': 'Exporterar biblioteket…',
  'Extract text': 'Hämta texten',
  'Extracted text': 'Hämtad text',
  Fetch: 'Hämta',
  'Fetch a link or paste text to see a preview here.':
    'Hämta en länk eller klistra in text, så syns låten här.',
  'Fetching song page…': 'Hämtar låtsidan…',
  'File contains no text.': 'Filen innehåller ingen text.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Filen kunde inte läsas (den kanske är binär eller har en teckenkodning som inte stöds).',
  'File is empty.': 'Filen är tom.',
  'Folder on this computer': 'Mapp på den här datorn',
  'From file': 'Från fil',
  'From folder': 'Från mapp',
  'From text': 'Från text',
  'From web': 'Från webben',
  'https://…': 'https://…',
  Images: 'Bilder',
  Import: 'Importera',
  'Import & export': 'Import och export',
  'Import as sheet': 'Importera som noter',
  'Import as text': 'Importera som text',
  'Import defaults reset.': 'Importvalen är återställda.',
  'Import failed: {error}|result': 'Importen misslyckades: {error}',
  'Import songs|general': 'Importera låtar',
  'Import songs|sources': 'Importera låtar',
  'Imported “{title}”.': '“{title}” är importerad.',
  'Imported “{title}” from {source}.': '“{title}” är importerad från {source}.',
  'Importing...': 'Importerar…',
  'No importable files found.': 'Inga filer att importera hittades.',
  'No songs to export.': 'Inga låtar att exportera.',
  'No supported song files found in the selected folder.': 'Inga låtar som går att läsa hittades i mappen.',
  'Nothing will be imported with these settings.': 'Inget importeras med de här inställningarna.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Av (standard): ChordPro-exporten innehåller bara låtarna som syns i biblioteket. På: arkiverade låtar följer med i en egen mapp, “archived”, i .zip-filen. Raderade låtar exporteras aldrig.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} av {total}',
  'Plain text': 'Vanlig text',
  'Remember my choice and import the rest the same way': 'Kom ihåg valet och importera resten på samma sätt',
  'Reset import defaults': 'Återställ importvalen',
  'Reset|import defaults': 'Återställ',
  'Save defaults': 'Spara standard',
  'Save log…': 'Spara lista…',
  'Save these choices as my defaults': 'Spara valen som min standard',
  'Saved to {path}|export': 'Sparad i {path}',
  'Saved to {path}|print': 'Sparad i {path}',
  'Sheet preview': 'Förhandsvisning av noterna',
  'Show the import options dialog again the next time you import files.':
    'Visa frågan om import igen nästa gång du importerar filer.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Hoppades över: “{title}” med {artist} finns redan i ditt bibliotek.',
  'Skipped — "{title}" is already in your library.': 'Hoppades över: “{title}” finns redan i ditt bibliotek.',
  'Song page URL': 'Låtsidans adress',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Koden fungerade inte. Den kan vara fel, redan använd eller ha gått ut.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Det där ser inte ut som en webbadress. Klistra in en hel länk (http(s)://) till en låtsida.',
  'The following files were skipped. You can save a log to review them later.':
    'De här filerna hoppades över. Du kan spara en lista och titta på dem senare.',
  'This file is not a PDF — only named like one.': 'Filen är ingen PDF, den heter bara så.',
  'This folder may not be read.': 'Mappen får inte läsas.',
  'This PDF is damaged and cannot be displayed.': 'PDF-filen är skadad och kan inte visas.',
  'This PDF is password-protected and cannot be displayed.':
    'PDF-filen är lösenordsskyddad och kan inte visas.',
  'This image is damaged and cannot be displayed.': 'Bilden är skadad och kan inte visas.',
  'This text is too long for one song. Split it into songs first.':
    'Texten är för lång för en enda låt. Dela upp den i låtar först.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Zip-filen har ett lösenord. Packa upp den och välj mappen i stället.',
  'This zip file is damaged. Songs in it may be missing.': 'Zip-filen är skadad. Låtar i den kan saknas.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Zip-filen är för stor. Packa upp den och välj mappen i stället.',
  Unsupported: 'Stöds inte',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Sparar alla låtar i ditt bibliotek som ChordPro-filer i en .zip-fil. Notblad som är PDF eller bild följer inte med. Använd en säkerhetskopia för dem.',
} satisfies Translations
