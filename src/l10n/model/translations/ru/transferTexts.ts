/*
 * Supplies the Russian wording for bringing songs in from files, folders, pasted text and web
 * pages, and for exporting them, including the error, skip and progress messages on the way. It is
 * one flat object whose property names are the full English messages and whose values are the
 * Russian ones; no logic runs here. The import is type-only, so it vanishes at compile time and
 * serves just the check at the end of the object. An English message and its key here are the same
 * text, so rewording one side alone breaks the pair.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match character for character: 'Importing...' has three dots while its value uses a
 * single ellipsis character, and some keys carry curly apostrophes, others straight ones. A part
 * after a pipe, as in 'Import songs|general' and 'Import songs|sources', keeps equal English texts
 * apart, since an object cannot hold the same key twice; it stays out of the value. Names in
 * braces remain untranslated but may move: 'PDF {number} of {total}' with 2 and 5 reads 'PDF 2 из
 * 5'. The artist stands in brackets in the skip message, so the name needs no Russian case ending.
 * The folder name 'archived' also stays as it is.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Аккорды найдены, но название песни определить не удалось.',
  'Paste or drop some song text first.': 'Сначала вставьте или перетащите текст песни.',
  'A song with this title and artist is already in your library.':
    'Песня с таким названием и исполнителем уже есть в библиотеке.',
  'Add to library': 'Добавить в библиотеку',
  Album: 'Альбом',
  'Ask each time': 'Спрашивать каждый раз',
  'Autodetect ChordPro': 'Распознать ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Пользуясь этой функцией, вы признаёте, что несёте полную ответственность за законное и надлежащим образом разрешённое использование импортированных или открытых материалов. Несанкционированный доступ к материалам, защищённым авторским правом, или к материалам третьих лиц либо их использование может нарушать законы и условия обслуживания.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Выберите папку, чтобы импортировать из неё все песни, в том числе из вложенных папок.',
  ChordPro: 'ChordPro',
  Convert: 'Преобразовать',
  'Could not extract any text from this PDF.': 'Не удалось извлечь из этого PDF никакого текста.',
  'Could not extract text from this PDF.': 'Не удалось извлечь текст из этого PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Не удалось загрузить страницу. Проверьте соединение и адрес и попробуйте ещё раз.',
  'Could not read file: {error}': 'Не удалось прочитать файл: {error}',
  'Could not read folder: {error}': 'Не удалось прочитать папку: {error}',
  'Could not read or parse this file.': 'Не удалось прочитать или понять этот файл.',
  'This file takes too long to read. It may be damaged.':
    'Этот файл читается слишком долго. Возможно, он повреждён.',
  'Could not read this file.': 'Не удалось прочитать этот файл.',
  'Could not render a preview of this PDF.': 'Не удалось показать этот PDF.',
  'Could not save log: {error}': 'Не удалось сохранить журнал: {error}',
  'Could not store sheet file: {error}': 'Не удалось сохранить файл нот: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Создавайте и импортируйте песни на устройстве, которое отправляет. Или переключите это устройство на двустороннюю синхронизацию.',
  'Drop to import': 'Отпустите, чтобы импортировать',
  'Error log saved.': 'Журнал ошибок сохранён.',
  'Export…': 'Экспортировать…',
  'Export archived songs': 'Экспортировать архивные песни',
  'Export as ChordPro…': 'Экспортировать как ChordPro…',
  'Export library as ChordPro (.zip)': 'Экспортировать библиотеку как ChordPro (.zip)',
  'Exporting library…': 'Экспорт библиотеки…',
  'Extract text': 'Извлечь текст',
  'Extracted text': 'Извлечённый текст',
  Fetch: 'Получить',
  'Fetch a link or paste text to see a preview here.':
    'Получите ссылку или вставьте текст, чтобы увидеть его здесь.',
  'Fetching song page…': 'Получение страницы с песней…',
  'File contains no text.': 'В файле нет текста.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Не удалось прочитать файл (возможно, он двоичный или в неподдерживаемой кодировке).',
  'File is empty.': 'Файл пустой.',
  'Folder on this computer': 'Папка на этом компьютере',
  'From file': 'Из файла',
  'From folder': 'Из папки',
  'From text': 'Из текста',
  'From web': 'Из интернета',
  'https://…': 'https://…',
  Images: 'Изображения',
  Import: 'Импортировать',
  'Import & export': 'Импорт и экспорт',
  'Import as sheet': 'Импорт как ноты',
  'Import as text': 'Импорт как текст',
  'Import defaults reset.': 'Параметры импорта сброшены.',
  'Import failed: {error}|result': 'Не удалось импортировать: {error}',
  'Import songs|general': 'Импортировать песни',
  'Import songs|sources': 'Импортировать песни',
  'Imported “{title}”.': 'Импортировано: «{title}».',
  'Imported “{title}” from {source}.': 'Импортировано: «{title}» из {source}.',
  'Importing...': 'Импорт…',
  'No importable files found.': 'Нет файлов, которые можно импортировать.',
  'No songs to export.': 'Нет песен для экспорта.',
  'No supported song files found in the selected folder.':
    'В выбранной папке нет поддерживаемых файлов с песнями.',
  'Nothing will be imported with these settings.': 'С этими настройками ничего не будет импортировано.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Выключено (стандартно): экспорт ChordPro содержит только песни, видимые в библиотеке. Включено: также архивные, в отдельной папке «archived» внутри .zip. Удалённые песни не экспортируются никогда.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} из {total}',
  'Plain text': 'Обычный текст',
  'Remember my choice and import the rest the same way': 'Запомнить выбор и остальные импортировать так же',
  'Reset import defaults': 'Сбросить параметры импорта',
  'Reset|import defaults': 'Сбросить',
  'Save defaults': 'Сделать стандартным',
  'Save log…': 'Сохранить журнал…',
  'Save these choices as my defaults': 'Запомнить этот выбор как стандартный',
  'Saved to {path}|export': 'Сохранено в {path}',
  'Saved to {path}|print': 'Сохранено в {path}',
  'Sheet preview': 'Просмотр нот',
  'Show the import options dialog again the next time you import files.':
    'При следующем импорте файлов снова появится окно с параметрами.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Пропущено: «{title}» ({artist}) уже есть в библиотеке.',
  'Skipped — "{title}" is already in your library.': 'Пропущено: «{title}» уже есть в библиотеке.',
  'Song page URL': 'Адрес страницы с песней',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Код не сработал. Возможно, он неверный, уже использован или устарел.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Это не похоже на адрес страницы. Вставьте полную ссылку http(s):// на страницу с песней.',
  'The following files were skipped. You can save a log to review them later.':
    'Эти файлы пропущены. Можно сохранить журнал, чтобы посмотреть их позже.',
  'This file is not a PDF — only named like one.': 'Этот файл не PDF, только так называется.',
  'This folder may not be read.': 'Эту папку не разрешено читать.',
  'This PDF is damaged and cannot be displayed.': 'Этот PDF повреждён, показать его нельзя.',
  'This PDF is password-protected and cannot be displayed.': 'Этот PDF защищён паролем, показать его нельзя.',
  'This image is damaged and cannot be displayed.': 'Это изображение повреждено, показать его нельзя.',
  'This text is too long for one song. Split it into songs first.':
    'Этот текст слишком длинный для одной песни. Сначала разделите его на песни.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'У этого zip-файла есть пароль. Распакуйте его и выберите папку.',
  'This zip file is damaged. Songs in it may be missing.':
    'Этот zip-файл повреждён. Части песен может не быть.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Этот zip-файл слишком большой. Распакуйте его и выберите папку.',
  Unsupported: 'Не поддерживаются',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Записывает все песни библиотеки в один .zip с файлами ChordPro. Песни с нотами в PDF или изображении пропускаются; для них сделайте резервную копию.',
} satisfies Translations
