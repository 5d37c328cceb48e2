/*
 * Supplies the Ukrainian wording for importing songs from files, folders, pasted text and web
 * pages, and for exporting the library, as one plain object. Each property name is the English
 * text and its value is the Ukrainian text, so a consumer gets a translation by looking up the
 * exact English string. There are no functions and no state here: the object is built once when
 * the module loads and is handed out as the default export. The type-only import vanishes on
 * compilation, so loading this module doesn't load the messages module at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Property lookup is exact, so the typography of a key counts: 'Export…' ends in one ellipsis
 * character, while 'Importing...' ends in three dots. A tail such as "|export" or "|print" belongs
 * to the key and is left out of the value; it lets the same English text hold separate
 * translations, even where both now read the same. Names in braces must stay spelled as in the
 * key, but may move: the skipped-song message turns "{title}" by "{artist}" into “{title}”
 * ({artist}). With 2 and 5 filled in, 'PDF {number} of {total}' reads "PDF 2 з 5".
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Акорди знайдено, але назву пісні визначити не вдалося.',
  'Paste or drop some song text first.': 'Спершу вставте або перетягніть текст пісні.',
  'A song with this title and artist is already in your library.':
    'Пісня з такою назвою й виконавцем уже є в бібліотеці.',
  'Add to library': 'Додати до бібліотеки',
  Album: 'Альбом',
  'Ask each time': 'Щоразу питати',
  'Autodetect ChordPro': 'Розпізнати ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Користуючись цією функцією, ви визнаєте, що несете повну відповідальність за законне й належно дозволене використання імпортованого чи відкритого вмісту. Несанкціонований доступ до захищених авторським правом матеріалів чи вмісту третіх сторін або їх використання може порушувати закони та умови надання послуг.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Виберіть папку, щоб імпортувати з неї всі пісні, також із вкладених папок.',
  ChordPro: 'ChordPro',
  Convert: 'Перетворити',
  'Could not extract any text from this PDF.': 'Не вдалося дістати з цього PDF жодного тексту.',
  'Could not extract text from this PDF.': 'Не вдалося дістати текст із цього PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Не вдалося завантажити сторінку. Перевірте з’єднання й адресу та спробуйте ще раз.',
  'Could not read file: {error}': 'Не вдалося прочитати файл: {error}',
  'Could not read folder: {error}': 'Не вдалося прочитати папку: {error}',
  'Could not read or parse this file.': 'Не вдалося прочитати чи зрозуміти цей файл.',
  'This file takes too long to read. It may be damaged.':
    'Цей файл читається задовго. Можливо, він пошкоджений.',
  'Could not read this file.': 'Не вдалося прочитати цей файл.',
  'Could not render a preview of this PDF.': 'Не вдалося показати цей PDF.',
  'Could not save log: {error}': 'Не вдалося зберегти журнал: {error}',
  'Could not store sheet file: {error}': 'Не вдалося зберегти файл нот: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Створюйте та імпортуйте пісні на пристрої, який надсилає. Або перемкніть цей на двобічну синхронізацію.',
  'Drop to import': 'Відпустіть, щоб імпортувати',
  'Error log saved.': 'Журнал помилок збережено.',
  'Export…': 'Експортувати…',
  'Export archived songs': 'Експортувати архівні пісні',
  'Export as ChordPro…': 'Експортувати як ChordPro…',
  'Export library as ChordPro (.zip)': 'Експортувати бібліотеку як ChordPro (.zip)',
  'Exporting library…': 'Експорт бібліотеки…',
  'Extract text': 'Дістати текст',
  'Extracted text': 'Отриманий текст',
  Fetch: 'Отримати',
  'Fetch a link or paste text to see a preview here.':
    'Отримайте посилання або вставте текст, щоб побачити його тут.',
  'Fetching song page…': 'Отримання сторінки з піснею…',
  'File contains no text.': 'У файлі немає тексту.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Не вдалося прочитати файл (можливо, він двійковий або має непідтримуване кодування).',
  'File is empty.': 'Файл порожній.',
  'Folder on this computer': 'Папка на цьому комп’ютері',
  'From file': 'З файлу',
  'From folder': 'З папки',
  'From text': 'З тексту',
  'From web': 'З інтернету',
  'https://…': 'https://…',
  Images: 'Зображення',
  Import: 'Імпортувати',
  'Import & export': 'Імпорт та експорт',
  'Import as sheet': 'Імпорт як ноти',
  'Import as text': 'Імпорт як текст',
  'Import defaults reset.': 'Параметри імпорту скинуто.',
  'Import failed: {error}|result': 'Не вдалося імпортувати: {error}',
  'Import songs|general': 'Імпортувати пісні',
  'Import songs|sources': 'Імпортувати пісні',
  'Imported “{title}”.': 'Імпортовано “{title}”.',
  'Imported “{title}” from {source}.': 'Імпортовано “{title}” з {source}.',
  'Importing...': 'Імпорт…',
  'No importable files found.': 'Немає файлів, які можна імпортувати.',
  'No songs to export.': 'Немає пісень для експорту.',
  'No supported song files found in the selected folder.':
    'У вибраній папці немає підтримуваних файлів із піснями.',
  'Nothing will be imported with these settings.': 'З цими налаштуваннями нічого не буде імпортовано.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Вимкнено (стандартно): експорт ChordPro містить лише пісні, видимі в бібліотеці. Увімкнено: також архівні, в окремій папці “archived” усередині .zip. Видалені пісні не експортуються ніколи.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} з {total}',
  'Plain text': 'Звичайний текст',
  'Remember my choice and import the rest the same way': 'Запам’ятати вибір і решту імпортувати так само',
  'Reset import defaults': 'Скинути параметри імпорту',
  'Reset|import defaults': 'Скинути',
  'Save defaults': 'Зробити стандартним',
  'Save log…': 'Зберегти журнал…',
  'Save these choices as my defaults': 'Запам’ятати цей вибір як стандартний',
  'Saved to {path}|export': 'Збережено в {path}',
  'Saved to {path}|print': 'Збережено в {path}',
  'Sheet preview': 'Перегляд нот',
  'Show the import options dialog again the next time you import files.':
    'Під час наступного імпорту файлів знову з’явиться вікно з параметрами.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Пропущено: “{title}” ({artist}) вже є в бібліотеці.',
  'Skipped — "{title}" is already in your library.': 'Пропущено: “{title}” вже є в бібліотеці.',
  'Song page URL': 'Адреса сторінки з піснею',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Код не спрацював. Можливо, він неправильний, уже використаний або застарілий.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Це не схоже на адресу сторінки. Вставте повне посилання http(s):// на сторінку з піснею.',
  'The following files were skipped. You can save a log to review them later.':
    'Ці файли пропущено. Можна зберегти журнал, щоб переглянути їх пізніше.',
  'This file is not a PDF — only named like one.': 'Цей файл не PDF, лише так називається.',
  'This folder may not be read.': 'Цю папку не дозволено читати.',
  'This PDF is damaged and cannot be displayed.': 'Цей PDF пошкоджений, показати його не можна.',
  'This PDF is password-protected and cannot be displayed.':
    'Цей PDF захищено паролем, показати його не можна.',
  'This image is damaged and cannot be displayed.': 'Це зображення пошкоджене, показати його не можна.',
  'This text is too long for one song. Split it into songs first.':
    'Цей текст задовгий для однієї пісні. Спершу поділіть його на пісні.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Цей zip-файл має пароль. Розпакуйте його та виберіть папку.',
  'This zip file is damaged. Songs in it may be missing.':
    'Цей zip-файл пошкоджено. Частини пісень може бракувати.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Цей zip-файл завеликий. Розпакуйте його та виберіть папку.',
  Unsupported: 'Не підтримуються',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Записує всі пісні бібліотеки в один .zip із файлами ChordPro. Пісні з нотами в PDF чи зображенні пропускаються; для них зробіть резервну копію.',
} satisfies Translations
