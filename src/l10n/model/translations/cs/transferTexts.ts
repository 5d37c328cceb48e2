/*
 * Supplies the Czech wording for importing and exporting songs, from picking a file, folder, link
 * or pasted text through previews and progress to results and errors. It is a plain object of
 * constant strings that runs no logic and keeps no state. Each property name is the English text,
 * and its value is the Czech text for it. Some names carry a suffix after a vertical bar that
 * tells apart equal English wording used in different places. Values may hold names in braces,
 * which stand for details known only at run time. The imported type is used for checking alone and
 * leaves nothing in the emitted JavaScript.
 */
import type { Translations } from '../../messages.ts'

/**
 * A property name must match the English text character for character: 'Importing...' has three
 * full stops while 'Exporting library…' has one ellipsis character, and swapping them makes a
 * different key. The part after the bar belongs to the key only, so 'Saved to {path}|export' and
 * 'Saved to {path}|print' both give 'Uloženo do {path}' but can be reworded separately. Keep names
 * in braces untranslated; they may move within the sentence. With number 2 and total 5 filled in,
 * 'PDF {number} z {total}' reads 'PDF 2 z 5'. The folder name „archived“ stays English because it
 * names the actual folder inside the .zip.
 */
export default {
  'Chords were found, but the song title could not be determined.': 'Akordy se našly, ale název písně ne.',
  'Paste or drop some song text first.': 'Nejdřív vložte nebo přetáhněte text písně.',
  'A song with this title and artist is already in your library.':
    'Píseň s tímto názvem a interpretem už v knihovně je.',
  'Add to library': 'Přidat do knihovny',
  Album: 'Album',
  'Ask each time': 'Pokaždé se zeptat',
  'Autodetect ChordPro': 'Rozpoznat ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Používáním této funkce berete na vědomí, že nesete výhradní odpovědnost za to, že importovaný nebo otevřený obsah používáte v souladu se zákonem a s patřičným svolením. Neoprávněný přístup k materiálům chráněným autorským právem či obsahu třetích stran nebo jejich neoprávněné užití může porušovat platné zákony a podmínky služeb.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Vyberte složku a importují se z ní všechny písně, i z podsložek.',
  ChordPro: 'ChordPro',
  Convert: 'Převést',
  'Could not extract any text from this PDF.': 'Z tohoto PDF se nepodařilo získat žádný text.',
  'Could not extract text from this PDF.': 'Z tohoto PDF se nepodařilo získat text.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Stránku se nepodařilo načíst. Zkontrolujte připojení i adresu a zkuste to znovu.',
  'Could not read file: {error}': 'Soubor se nepodařilo přečíst: {error}',
  'Could not read folder: {error}': 'Složku se nepodařilo přečíst: {error}',
  'Could not read or parse this file.': 'Tomuto souboru nejde rozumět.',
  'This file takes too long to read. It may be damaged.':
    'Čtení tohoto souboru trvá moc dlouho. Možná je poškozený.',
  'Could not read this file.': 'Tento soubor nejde přečíst.',
  'Could not render a preview of this PDF.': 'Náhled tohoto PDF se nepodařilo vytvořit.',
  'Could not save log: {error}': 'Protokol se nepodařilo uložit: {error}',
  'Could not store sheet file: {error}': 'Soubor s notami se nepodařilo uložit: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Písně vytvářejte a importujte na zařízení, které odesílá. Nebo přepněte toto na obousměrnou synchronizaci.',
  'Drop to import': 'Puštěním importujete',
  'Error log saved.': 'Protokol chyb uložen.',
  'Export…': 'Exportovat…',
  'Export archived songs': 'Exportovat archivované písně',
  'Export as ChordPro…': 'Exportovat jako ChordPro…',
  'Export library as ChordPro (.zip)': 'Exportovat knihovnu jako ChordPro (.zip)',
  'Exporting library…': 'Exportuje se knihovna…',
  'Extract text': 'Vytáhnout text',
  'Extracted text': 'Získaný text',
  Fetch: 'Načíst',
  'Fetch a link or paste text to see a preview here.': 'Načtěte odkaz nebo vložte text a uvidíte tu náhled.',
  'Fetching song page…': 'Načítá se stránka s písní…',
  'File contains no text.': 'V souboru není žádný text.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Soubor nejde přečíst (může být binární nebo mít nepodporované kódování).',
  'File is empty.': 'Soubor je prázdný.',
  'Folder on this computer': 'Složka na tomto počítači',
  'From file': 'Ze souboru',
  'From folder': 'Ze složky',
  'From text': 'Z textu',
  'From web': 'Z webu',
  'https://…': 'https://…',
  Images: 'Obrázky',
  Import: 'Importovat',
  'Import & export': 'Import a export',
  'Import as sheet': 'Importovat jako noty',
  'Import as text': 'Importovat jako text',
  'Import defaults reset.': 'Volby importu jsou zase výchozí.',
  'Import failed: {error}|result': 'Import se nepodařil: {error}',
  'Import songs|general': 'Importovat písně',
  'Import songs|sources': 'Importovat písně',
  'Imported “{title}”.': 'Importováno: „{title}“.',
  'Imported “{title}” from {source}.': 'Importováno: „{title}“ z {source}.',
  'Importing...': 'Importuje se…',
  'No importable files found.': 'Žádné soubory k importu.',
  'No songs to export.': 'Žádné písně k exportu.',
  'No supported song files found in the selected folder.':
    'Ve vybrané složce nejsou žádné podporované soubory s písněmi.',
  'Nothing will be imported with these settings.': 'S tímto nastavením se neimportuje nic.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Vypnuto (výchozí): export ChordPro obsahuje jen písně viditelné v knihovně. Zapnuto: i archivované, ve zvláštní složce „archived“ v souboru .zip. Smazané písně se neexportují nikdy.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} z {total}',
  'Plain text': 'Prostý text',
  'Remember my choice and import the rest the same way': 'Zapamatovat volbu a ostatní importovat stejně',
  'Reset import defaults': 'Vrátit výchozí volby importu',
  'Reset|import defaults': 'Vrátit',
  'Save defaults': 'Uložit jako výchozí',
  'Save log…': 'Uložit protokol…',
  'Save these choices as my defaults': 'Zapamatovat jako výchozí',
  'Saved to {path}|export': 'Uloženo do {path}',
  'Saved to {path}|print': 'Uloženo do {path}',
  'Sheet preview': 'Náhled not',
  'Show the import options dialog again the next time you import files.':
    'Při příštím importu souborů se znovu ukáže okno s možnostmi.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Přeskočeno: „{title}“ ({artist}) už v knihovně je.',
  'Skipped — "{title}" is already in your library.': 'Přeskočeno: „{title}“ už v knihovně je.',
  'Song page URL': 'Adresa stránky s písní',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Ten kód nezabral. Může být špatný, už použitý nebo prošlý.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'To nevypadá jako webová adresa. Vložte celý odkaz http(s):// na stránku s písní.',
  'The following files were skipped. You can save a log to review them later.':
    'Tyto soubory se přeskočily. Protokol si můžete uložit a projít později.',
  'This file is not a PDF — only named like one.': 'Tento soubor není PDF, jen se tak jmenuje.',
  'This folder may not be read.': 'Tuto složku není dovoleno číst.',
  'This PDF is damaged and cannot be displayed.': 'Toto PDF je poškozené a nejde zobrazit.',
  'This PDF is password-protected and cannot be displayed.': 'Toto PDF je chráněné heslem a nejde zobrazit.',
  'This image is damaged and cannot be displayed.': 'Tento obrázek je poškozený a nejde zobrazit.',
  'This text is too long for one song. Split it into songs first.':
    'Tento text je na jednu píseň moc dlouhý. Nejdřív ho rozdělte na písně.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Tento zip má heslo. Rozbalte ho a vyberte složku.',
  'This zip file is damaged. Songs in it may be missing.':
    'Tento zip je poškozený. Některé písně mohou chybět.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Tento zip je moc velký. Rozbalte ho a vyberte složku.',
  Unsupported: 'Nepodporované',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Zapíše všechny písně z knihovny do jednoho .zip se soubory ChordPro. Písně s notami v PDF nebo obrázku se přeskočí; ty si uložte do zálohy.',
} satisfies Translations
