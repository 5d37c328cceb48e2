/*
 * Supplies the Polish wording for importing and exporting songs, including file, folder, PDF and
 * zip errors, as one plain object with no logic of its own. Each property name is the full English
 * message and its value is the Polish text, so the English wording doubles as the identifier.
 * Names in braces, such as {error} or {title}, stand unfilled in both and have to be replaced by
 * whatever code uses the text. The import is type-only and vanishes when compiled, so the module
 * loads nothing at run time. The object is checked against the shared type without being widened
 * to it.
 */
import type { Translations } from '../../messages.ts'

/**
 * Property names match character for character, so rewording an English message, or swapping "..."
 * in 'Importing...' for the single "…" used in 'Exporting library…', makes a different key. A part
 * after "|" separates uses of the same English: 'Saved to {path}|export' and 'Saved to
 * {path}|print' are two entries that may diverge, though both now read 'Zapisano w {path}'. The
 * suffix stays out of the Polish value. Placeholders keep their exact spelling but may move: 'by
 * "{artist}"' becomes '({artist})'. The folder name “archived” stays English inside the Polish
 * sentence, because the message quotes it as a literal name in the zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Są akordy, ale nie udało się ustalić tytułu utworu.',
  'Paste or drop some song text first.': 'Najpierw wklej albo upuść tekst utworu.',
  'A song with this title and artist is already in your library.':
    'Utwór o tym tytule i wykonawcy jest już w bibliotece.',
  'Add to library': 'Dodaj do biblioteki',
  Album: 'Album',
  'Ask each time': 'Pytaj za każdym razem',
  'Autodetect ChordPro': 'Wykrywaj ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Korzystając z tej funkcji, przyjmujesz do wiadomości, że ponosisz wyłączną odpowiedzialność za to, by importowane lub otwierane treści były używane zgodnie z prawem i za odpowiednią zgodą. Nieuprawniony dostęp do materiałów chronionych prawem autorskim lub treści osób trzecich albo ich wykorzystanie może naruszać przepisy i warunki korzystania z usług.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Wybierz folder, żeby zaimportować z niego wszystkie utwory, także z podfolderów.',
  ChordPro: 'ChordPro',
  Convert: 'Konwertuj',
  'Could not extract any text from this PDF.': 'Z tego PDF nie udało się wyciągnąć tekstu.',
  'Could not extract text from this PDF.': 'Z tego PDF nie udało się wyciągnąć tekstu.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Nie udało się wczytać tej strony. Sprawdź połączenie i adres, potem spróbuj ponownie.',
  'Could not read file: {error}': 'Nie udało się odczytać pliku: {error}',
  'Could not read folder: {error}': 'Nie udało się odczytać folderu: {error}',
  'Could not read or parse this file.': 'Tego pliku nie udało się odczytać ani zrozumieć.',
  'This file takes too long to read. It may be damaged.':
    'Odczyt tego pliku trwa za długo. Plik może być uszkodzony.',
  'Could not read this file.': 'Nie udało się odczytać tego pliku.',
  'Could not render a preview of this PDF.': 'Nie udało się zrobić podglądu tego PDF.',
  'Could not save log: {error}': 'Nie udało się zapisać dziennika: {error}',
  'Could not store sheet file: {error}': 'Nie udało się zapisać pliku z nutami: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Twórz i importuj utwory na urządzeniu, które wysyła. Możesz też przełączyć to urządzenie na synchronizację w obie strony.',
  'Drop to import': 'Upuść, żeby zaimportować',
  'Error log saved.': 'Dziennik błędów zapisany.',
  'Export…': 'Eksportuj…',
  'Export archived songs': 'Eksportuj zarchiwizowane utwory',
  'Export as ChordPro…': 'Eksportuj jako ChordPro…',
  'Export library as ChordPro (.zip)': 'Eksportuj bibliotekę jako ChordPro (.zip)',
  'Exporting library…': 'Eksportowanie biblioteki…',
  'Extract text': 'Wyciągnij tekst',
  'Extracted text': 'Odczytany tekst',
  Fetch: 'Pobierz',
  'Fetch a link or paste text to see a preview here.':
    'Pobierz link albo wklej tekst, żeby zobaczyć tu podgląd.',
  'Fetching song page…': 'Pobieranie strony z utworem…',
  'File contains no text.': 'W pliku nie ma tekstu.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Nie udało się odczytać pliku (może być binarny albo mieć nieobsługiwane kodowanie).',
  'File is empty.': 'Plik jest pusty.',
  'Folder on this computer': 'Folder na tym komputerze',
  'From file': 'Z pliku',
  'From folder': 'Z folderu',
  'From text': 'Z tekstu',
  'From web': 'Z internetu',
  'https://…': 'https://…',
  Images: 'Obrazy',
  Import: 'Importuj',
  'Import & export': 'Import i eksport',
  'Import as sheet': 'Importuj jako nuty',
  'Import as text': 'Importuj jako tekst',
  'Import defaults reset.': 'Domyślne opcje importu zresetowane.',
  'Import failed: {error}|result': 'Import się nie udał: {error}',
  'Import songs|general': 'Importuj utwory',
  'Import songs|sources': 'Importuj utwory',
  'Imported “{title}”.': 'Zaimportowano „{title}”.',
  'Imported “{title}” from {source}.': 'Zaimportowano „{title}” z {source}.',
  'Importing...': 'Importowanie…',
  'No importable files found.': 'Nie ma plików, które da się zaimportować.',
  'No songs to export.': 'Brak utworów do eksportu.',
  'No supported song files found in the selected folder.':
    'W wybranym folderze nie ma obsługiwanych plików z utworami.',
  'Nothing will be imported with these settings.': 'Przy tych ustawieniach nic nie zostanie zaimportowane.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Wyłączone (domyślnie): eksport ChordPro obejmuje tylko utwory widoczne w bibliotece. Włączone: także zarchiwizowane, w osobnym folderze „archived” w pliku .zip. Usunięte utwory nigdy nie są eksportowane.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} z {total}',
  'Plain text': 'Zwykły tekst',
  'Remember my choice and import the rest the same way': 'Zapamiętaj wybór i zaimportuj tak samo resztę',
  'Reset import defaults': 'Resetuj domyślne opcje importu',
  'Reset|import defaults': 'Resetuj',
  'Save defaults': 'Zapisz jako domyślne',
  'Save log…': 'Zapisz dziennik…',
  'Save these choices as my defaults': 'Zapamiętaj ten wybór jako domyślny',
  'Saved to {path}|export': 'Zapisano w {path}',
  'Saved to {path}|print': 'Zapisano w {path}',
  'Sheet preview': 'Podgląd nut',
  'Show the import options dialog again the next time you import files.':
    'Przy następnym imporcie plików znów pojawi się okno z opcjami.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Pominięto: „{title}” ({artist}) jest już w bibliotece.',
  'Skipped — "{title}" is already in your library.': 'Pominięto: „{title}” jest już w bibliotece.',
  'Song page URL': 'Adres strony z utworem',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Ten kod nie zadziałał. Może być błędny, już wykorzystany albo nieważny.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'To nie wygląda na adres strony. Wklej pełny link http(s):// do strony z utworem.',
  'The following files were skipped. You can save a log to review them later.':
    'Te pliki zostały pominięte. Możesz zapisać dziennik i przejrzeć je później.',
  'This file is not a PDF — only named like one.': 'Ten plik nie jest PDF-em, tylko tak się nazywa.',
  'This folder may not be read.': 'Tego folderu nie wolno czytać.',
  'This PDF is damaged and cannot be displayed.': 'Ten PDF jest uszkodzony i nie da się go wyświetlić.',
  'This PDF is password-protected and cannot be displayed.':
    'Ten PDF jest chroniony hasłem i nie da się go wyświetlić.',
  'This image is damaged and cannot be displayed.': 'Ten obraz jest uszkodzony i nie da się go wyświetlić.',
  'This text is too long for one song. Split it into songs first.':
    'Ten tekst jest za długi na jeden utwór. Podziel go najpierw na utwory.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Ten plik zip ma hasło. Rozpakuj go i wybierz folder.',
  'This zip file is damaged. Songs in it may be missing.':
    'Ten plik zip jest uszkodzony. Części utworów może brakować.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Ten plik zip jest za duży. Rozpakuj go i wybierz folder.',
  Unsupported: 'Nieobsługiwane',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Zapisuje wszystkie utwory z biblioteki w jednym pliku .zip z plikami ChordPro. Utwory z nutami w PDF lub obrazie są pomijane; dla nich zrób kopię zapasową.',
} satisfies Translations
