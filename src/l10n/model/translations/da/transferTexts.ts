/*
 * Supplies the Danish wording for bringing songs in from files, folders, pasted text and web
 * pages, and for exporting them again. The English sentence itself is the key and the Danish
 * sentence is the value, so the table needs no separate identifiers. Nothing runs here beyond
 * building one object, which leaves the module as its default export. The imported type is used
 * only for a compile-time check at the closing satisfies clause and is erased from the running
 * program, so loading this module does not load messages.ts.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must stay identical to the English text character for character: 'Importing...' has three
 * dots although its value has a single ellipsis character, and some keys have curly apostrophes
 * while others have straight ones. A bar sets apart equal English texts by use, as in 'Saved to
 * {path}|export' and 'Saved to {path}|print'; the part after it never appears in the Danish. Names
 * in braces are kept unchanged, so with 2 and 5 filled in, 'PDF {number} af {total}' reads 'PDF 2
 * af 5'. The folder name “archived” stays English because it names a real folder inside the .zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Der blev fundet akkorder, men ikke sangens titel.',
  'Paste or drop some song text first.': 'Indsæt eller slip en sangtekst først.',
  'A song with this title and artist is already in your library.':
    'En sang med samme titel og kunstner er allerede i dit bibliotek.',
  'Add to library': 'Føj til biblioteket',
  Album: 'Album',
  'Ask each time': 'Spørg hver gang',
  'Autodetect ChordPro': 'Genkend ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Når du bruger funktionen, er du selv ansvarlig for, at importeret eller hentet indhold bruges lovligt og med tilladelse. At hente eller bruge ophavsretligt beskyttet materiale eller andres indhold uden lov kan være i strid med loven og med vilkår for brug.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Vælg en mappe for at importere alle sange i den og i dens undermapper.',
  ChordPro: 'ChordPro',
  Convert: 'Konvertér',
  'Could not extract any text from this PDF.': 'Der kunne ikke hentes tekst ud af PDF-filen.',
  'Could not extract text from this PDF.': 'Teksten kunne ikke hentes ud af PDF-filen.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Siden kunne ikke hentes. Tjek forbindelsen og adressen, og prøv igen.',
  'Could not read file: {error}': 'Filen kunne ikke læses: {error}',
  'Could not read folder: {error}': 'Mappen kunne ikke læses: {error}',
  'Could not read or parse this file.': 'Filen kunne ikke læses eller forstås.',
  'This file takes too long to read. It may be damaged.':
    'Filen tager for lang tid at læse. Den er måske beskadiget.',
  'Could not read this file.': 'Filen kunne ikke læses.',
  'Could not render a preview of this PDF.': 'PDF-filen kunne ikke forhåndsvises.',
  'Could not save log: {error}': 'Listen kunne ikke gemmes: {error}',
  'Could not store sheet file: {error}': 'Nodefilen kunne ikke gemmes: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Opret og importér sange på den enhed, der sender, eller sæt denne til begge veje.',
  'Drop to import': 'Slip for at importere',
  'Error log saved.': 'Fejllisten er gemt.',
  'Export…': 'Eksportér…',
  'Export archived songs': 'Eksportér arkiverede sange',
  'Export as ChordPro…': 'Eksportér som ChordPro…',
  'Export library as ChordPro (.zip)': 'Eksportér biblioteket som ChordPro (.zip)',
  'Exporting library…': 'Eksporterer biblioteket…',
  'Extract text': 'Hent teksten',
  'Extracted text': 'Hentet tekst',
  Fetch: 'Hent',
  'Fetch a link or paste text to see a preview here.':
    'Hent et link, eller indsæt tekst, så ser du sangen her.',
  'Fetching song page…': 'Henter sangsiden…',
  'File contains no text.': 'Filen indeholder ingen tekst.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Filen kunne ikke læses (måske er den binær eller har en tegnkodning, der ikke understøttes).',
  'File is empty.': 'Filen er tom.',
  'Folder on this computer': 'Mappe på denne computer',
  'From file': 'Fra fil',
  'From folder': 'Fra mappe',
  'From text': 'Fra tekst',
  'From web': 'Fra nettet',
  'https://…': 'https://…',
  Images: 'Billeder',
  Import: 'Importér',
  'Import & export': 'Import og eksport',
  'Import as sheet': 'Importér som noder',
  'Import as text': 'Importér som tekst',
  'Import defaults reset.': 'Importvalgene er nulstillet.',
  'Import failed: {error}|result': 'Importen mislykkedes: {error}',
  'Import songs|general': 'Importér sange',
  'Import songs|sources': 'Importér sange',
  'Imported “{title}”.': '“{title}” er importeret.',
  'Imported “{title}” from {source}.': '“{title}” er importeret fra {source}.',
  'Importing...': 'Importerer…',
  'No importable files found.': 'Ingen filer at importere.',
  'No songs to export.': 'Ingen sange at eksportere.',
  'No supported song files found in the selected folder.':
    'Der blev ikke fundet sange i mappen, som kan læses.',
  'Nothing will be imported with these settings.': 'Med disse indstillinger importeres intet.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Fra (standard): ChordPro-eksporten indeholder kun de sange, der ses i dit bibliotek. Til: arkiverede sange kommer med i en egen mappe, “archived”, i .zip-filen. Slettede sange eksporteres aldrig.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} af {total}',
  'Plain text': 'Ren tekst',
  'Remember my choice and import the rest the same way': 'Husk mit valg, og importér resten på samme måde',
  'Reset import defaults': 'Nulstil importvalg',
  'Reset|import defaults': 'Nulstil',
  'Save defaults': 'Gem standard',
  'Save log…': 'Gem liste…',
  'Save these choices as my defaults': 'Gem valgene som min standard',
  'Saved to {path}|export': 'Gemt i {path}',
  'Saved to {path}|print': 'Gemt i {path}',
  'Sheet preview': 'Forhåndsvisning af noderne',
  'Show the import options dialog again the next time you import files.':
    'Vis spørgsmålet om import igen, næste gang du importerer filer.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Sprunget over: “{title}” af {artist} er allerede i dit bibliotek.',
  'Skipped — "{title}" is already in your library.': 'Sprunget over: “{title}” er allerede i dit bibliotek.',
  'Song page URL': 'Sangsidens adresse',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Koden virkede ikke. Den kan være forkert, allerede brugt eller udløbet.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Det ligner ikke en webadresse. Indsæt et helt link (http(s)://) til en sangside.',
  'The following files were skipped. You can save a log to review them later.':
    'Disse filer blev sprunget over. Du kan gemme en liste og se på dem senere.',
  'This file is not a PDF — only named like one.': 'Filen er ikke en PDF, den hedder bare sådan.',
  'This folder may not be read.': 'Mappen må ikke læses.',
  'This PDF is damaged and cannot be displayed.': 'PDF-filen er beskadiget og kan ikke vises.',
  'This PDF is password-protected and cannot be displayed.':
    'PDF-filen er beskyttet med adgangskode og kan ikke vises.',
  'This image is damaged and cannot be displayed.': 'Billedet er beskadiget og kan ikke vises.',
  'This text is too long for one song. Split it into songs first.':
    'Teksten er for lang til én sang. Del den først op i sange.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Zip-filen har en adgangskode. Pak den ud, og vælg mappen i stedet.',
  'This zip file is damaged. Songs in it may be missing.': 'Zip-filen er beskadiget. Sange i den kan mangle.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Zip-filen er for stor. Pak den ud, og vælg mappen i stedet.',
  Unsupported: 'Understøttes ikke',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Gemmer alle sange i dit bibliotek som ChordPro-filer i én .zip-fil. Nodeark, der er PDF eller billede, kommer ikke med. Brug en sikkerhedskopi til dem.',
} satisfies Translations
