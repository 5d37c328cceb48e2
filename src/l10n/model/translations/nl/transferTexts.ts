/*
 * Supplies the Dutch wording for bringing songs in from files, folders, pasted text or web pages,
 * and for exporting the library, as one plain object. The English text is the key and the Dutch
 * text its value, so an entry is found by its exact English wording, punctuation included. The
 * imported type is used just for checking and is erased on compilation, so the module has no
 * runtime dependency and runs no logic. Words in braces, such as {error}, are slots that stand
 * unchanged in both languages, while the Dutch sentence around them is free to change its order.
 */
import type { Translations } from '../../messages.ts'

/**
 * Editing the English in a key, even “...” to “…”, makes a different key, so a lookup by the old
 * text no longer finds it. A part after “|” tells equal English texts apart and is left out of the
 * value: 'Saved to {path}|export' and 'Saved to {path}|print' both give 'Opgeslagen in {path}',
 * yet can be reworded separately. The quoted “archived” stays English because it names a folder
 * inside the .zip. Values equal to their key, such as ChordPro and PDF, are deliberate entries.
 * `satisfies` checks the object against Translations while keeping its own narrower type.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Er staan akkoorden in, maar de titel van het nummer was niet te vinden.',
  'Paste or drop some song text first.': 'Plak eerst de tekst van een nummer, of sleep hem hierheen.',
  'A song with this title and artist is already in your library.':
    'Een nummer met deze titel en artiest staat al in je bibliotheek.',
  'Add to library': 'Aan bibliotheek toevoegen',
  Album: 'Album',
  'Ask each time': 'Steeds vragen',
  'Autodetect ChordPro': 'ChordPro herkennen',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Door deze functie te gebruiken erken je dat jij alleen verantwoordelijk bent voor een wettig en toegestaan gebruik van wat je importeert of opent. Beschermd materiaal of inhoud van anderen zonder toestemming openen of gebruiken kan in strijd zijn met wetten en gebruiksvoorwaarden.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Kies een map om alle nummers erin te importeren, ook uit de submappen.',
  ChordPro: 'ChordPro',
  Convert: 'Omzetten',
  'Could not extract any text from this PDF.': 'Uit deze PDF kon geen tekst worden gehaald.',
  'Could not extract text from this PDF.': 'Uit deze PDF kon geen tekst worden gehaald.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Die pagina kon niet worden geladen. Controleer je verbinding en het adres en probeer het opnieuw.',
  'Could not read file: {error}': 'Het bestand kon niet worden gelezen: {error}',
  'Could not read folder: {error}': 'De map kon niet worden gelezen: {error}',
  'Could not read or parse this file.': 'Dit bestand kon niet worden gelezen of begrepen.',
  'This file takes too long to read. It may be damaged.':
    'Het lezen van dit bestand duurt te lang. Misschien is het beschadigd.',
  'Could not read this file.': 'Dit bestand kon niet worden gelezen.',
  'Could not render a preview of this PDF.': 'Het voorbeeld van deze PDF kon niet worden getekend.',
  'Could not save log: {error}': 'Het logboek kon niet worden opgeslagen: {error}',
  'Could not store sheet file: {error}': 'De bladmuziek kon niet worden opgeslagen: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Maak en importeer nummers op je apparaat dat verstuurt, of zet dit apparaat op “Sturen en ontvangen”.',
  'Drop to import': 'Laat los om te importeren',
  'Error log saved.': 'Foutenlogboek opgeslagen.',
  'Export…': 'Exporteren…',
  'Export archived songs': 'Gearchiveerde nummers exporteren',
  'Export as ChordPro…': 'Exporteren als ChordPro…',
  'Export library as ChordPro (.zip)': 'Bibliotheek exporteren als ChordPro (.zip)',
  'Exporting library…': 'Bibliotheek exporteren…',
  'Extract text': 'Tekst eruit halen',
  'Extracted text': 'Gevonden tekst',
  Fetch: 'Ophalen',
  'Fetch a link or paste text to see a preview here.':
    'Haal een link op of plak tekst om hier een voorbeeld te zien.',
  'Fetching song page…': 'Pagina ophalen…',
  'File contains no text.': 'Het bestand bevat geen tekst.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Het bestand kon niet worden gelezen (misschien is het geen tekst of heeft het een onbekende codering).',
  'File is empty.': 'Het bestand is leeg.',
  'Folder on this computer': 'Map op deze computer',
  'From file': 'Uit een bestand',
  'From folder': 'Uit een map',
  'From text': 'Uit tekst',
  'From web': 'Van het web',
  'https://…': 'https://…',
  Images: 'Afbeeldingen',
  Import: 'Importeren',
  'Import & export': 'Importeren en exporteren',
  'Import as sheet': 'Als bladmuziek importeren',
  'Import as text': 'Als tekst importeren',
  'Import defaults reset.': 'Importkeuzes vergeten.',
  'Import failed: {error}|result': 'Importeren mislukt: {error}',
  'Import songs|general': 'Nummers importeren',
  'Import songs|sources': 'Nummers importeren',
  'Imported “{title}”.': '“{title}” geïmporteerd.',
  'Imported “{title}” from {source}.': '“{title}” geïmporteerd van {source}.',
  'Importing...': 'Importeren…',
  'No importable files found.': 'Geen bestanden om te importeren.',
  'No songs to export.': 'Geen nummers om te exporteren.',
  'No supported song files found in the selected folder.':
    'In de gekozen map staan geen bekende bestanden met nummers.',
  'Nothing will be imported with these settings.': 'Met deze instellingen wordt niets geïmporteerd.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Uit (standaard): de ChordPro-export bevat alleen nummers die in je bibliotheek zichtbaar zijn. Aan: ook gearchiveerde nummers, in een aparte map “archived” in de .zip. Verwijderde nummers gaan nooit mee.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} van {total}',
  'Plain text': 'Gewone tekst',
  'Remember my choice and import the rest the same way': 'Mijn keuze onthouden en de rest net zo importeren',
  'Reset import defaults': 'Importkeuzes vergeten',
  'Reset|import defaults': 'Terugzetten',
  'Save defaults': 'Als standaard opslaan',
  'Save log…': 'Logboek opslaan…',
  'Save these choices as my defaults': 'Deze keuzes onthouden',
  'Saved to {path}|export': 'Opgeslagen in {path}',
  'Saved to {path}|print': 'Opgeslagen in {path}',
  'Sheet preview': 'Voorbeeld van de bladmuziek',
  'Show the import options dialog again the next time you import files.':
    'Toont de keuzes weer als je de volgende keer bestanden importeert.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Overgeslagen: “{title}” van {artist} staat al in je bibliotheek.',
  'Skipped — "{title}" is already in your library.': 'Overgeslagen: “{title}” staat al in je bibliotheek.',
  'Song page URL': 'Adres van de pagina',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Die code werkte niet. Misschien klopt hij niet, is hij al gebruikt of verlopen.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Dat lijkt geen webadres. Plak een volledige http(s)://-link naar de pagina van een nummer.',
  'The following files were skipped. You can save a log to review them later.':
    'Deze bestanden zijn overgeslagen. Je kunt een logboek opslaan om ze later na te kijken.',
  'This file is not a PDF — only named like one.': 'Dit bestand is geen PDF, het heet alleen zo.',
  'This folder may not be read.': 'Deze map mag niet worden gelezen.',
  'This PDF is damaged and cannot be displayed.': 'Deze PDF is beschadigd en kan niet worden getoond.',
  'This PDF is password-protected and cannot be displayed.':
    'Deze PDF heeft een wachtwoord en kan niet worden getoond.',
  'This image is damaged and cannot be displayed.':
    'Deze afbeelding is beschadigd en kan niet worden getoond.',
  'This text is too long for one song. Split it into songs first.':
    'Deze tekst is te lang voor één nummer. Splits hem eerst in nummers.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Dit zipbestand heeft een wachtwoord. Pak het uit en kies de map.',
  'This zip file is damaged. Songs in it may be missing.':
    'Dit zipbestand is beschadigd. Er kunnen nummers ontbreken.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Dit zipbestand is te groot. Pak het uit en kies de map.',
  Unsupported: 'Niet ondersteund',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Schrijft alle nummers in één .zip met ChordPro-bestanden. Bladmuziek als PDF of afbeelding wordt overgeslagen: maak daar een back-up van.',
} satisfies Translations
