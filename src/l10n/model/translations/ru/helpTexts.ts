/*
 * Holds the Russian wording for help, guided tours, diagnostics, update checks, demo songs and
 * usage statistics. The default export is a plain object that maps English source texts to Russian
 * ones, and nothing runs here beyond building it. Nearly all values are single strings; the
 * message about added demo songs is an object of plural forms instead. Names in braces, such as
 * {size} or {supportEmail}, stand in both key and value, so whatever fills them has to find them
 * spelled the same in Russian. Several texts also quote labels of the interface, which ties their
 * wording to other entries.
 */
import type { Translations } from '../../messages.ts'

/**
 * Under the Russian plural rules 1 and 21 take `one`, 2 to 4 and 22 take `few`, 0, 5 to 20 and 25
 * take `many`, and fractions such as 1.5 take `other`. So 21 reads 'добавлена 21 демо-песня', 3
 * reads 'добавлено 3 демо-песни' and 11 reads 'добавлено 11 демо-песен'. Placeholders may move but
 * not be translated: '{size} downloaded' becomes 'скачано {size}', and the colon in 'Убрать:
 * {name}' spares the name a case ending. Paths like «Настройки → Общие → Справка» repeat the
 * wording of 'General|heading' and Help, so a renamed label must be changed in these sentences
 * too.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Чистый полный экран для сцены, с автопрокруткой и крупными, хорошо видными аккордами.',
  'Add file…': 'Добавить файл…',
  'Add your first song': 'Добавить первую песню',
  'Add your first songs to get started.': 'Добавьте первые песни, чтобы начать.',
  'Added {count} demo songs to your library.': {
    one: 'В библиотеку добавлена {count} демо-песня.',
    few: 'В библиотеку добавлено {count} демо-песни.',
    many: 'В библиотеку добавлено {count} демо-песен.',
    other: 'В библиотеку добавлено {count} демо-песни.',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'После неожиданной ошибки отправляет в фоне краткий отчёт вместо вопроса. Выключите, чтобы приложение каждый раз спрашивало.',
  'All demo songs are already in your library.': 'Все демо-песни уже в вашей библиотеке.',
  Announcements: 'Объявления',
  Attachments: 'Вложения',
  Back: 'Назад',
  'Bands & people': 'Группы и люди',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Добавьте песни из файлов ChordPro, текста или PDF. Можно импортировать целую папку сразу.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Здесь схемы аккордов. Коснитесь аккорда, чтобы увидеть аппликатуру.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Составьте сет-лист для следующего концерта: перетащите песни и расставьте их по порядку.',
  'Build setlists': 'Составляйте сет-листы',
  Category: 'Категория',
  'Check for updates on start': 'Проверять обновления при запуске',
  'Check now': 'Проверить сейчас',
  'Checking for updates…': 'Поиск обновлений…',
  'Chord diagrams|tour': 'Схемы аккордов',
  'Clear downloaded help media': 'Удалить скачанные материалы справки',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Подключите MIDI-контроллеры и педали, чтобы листать страницы, не отрывая рук от инструмента, и управляйте светом через DMX и OSC.',
  'Copy diagnostics to clipboard': 'Копировать диагностику',
  'Could not open the PDF manual.': 'Не удалось открыть руководство PDF.',
  'Could not reach update server.': 'Сервер обновлений недоступен.',
  'Crash / freeze': 'Сбой / зависание',
  'Create a setlist': 'Составить сет-лист',
  'Create a song|tour': 'Создайте песню',
  'Data loss / library': 'Потеря данных / библиотека',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Подробности: {details}\n\nОтправьте отчёт, чтобы помочь это исправить. (Сбои самой системы в него не входят.)',
  'Diagnostics copied to clipboard.': 'Диагностика в буфере обмена.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Диагностика может содержать версию приложения, данные об устройстве, пути к файлам и последние строки журнала. Тексты песен автоматически не прилагаются.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Закрыть это сообщение. Оно вернётся с более новой версией',
  'Dismiss|checklist': 'Закрыть',
  'Done|tour': 'Готово',
  'Download demo songs|checklist': 'Скачать демо-песни',
  'Download demo songs|help': 'Скачать демо-песни',
  'Download free demo songs': 'Скачать бесплатные демо-песни',
  'Downloading demo songs…': 'Загрузка демо-песен…',
  'Downloading help images… {percent}%': 'Загрузка изображений справки… {percent}%',
  'Downloading the user manual…': 'Загрузка руководства…',
  'Edit the song': 'Правка песни',
  'Explore the help guide': 'Посмотреть справку',
  'Find your way around': 'Где что искать',
  'For videos, email {supportEmail}.': 'Видео присылайте на {supportEmail}.',
  'Getting started': 'Первые шаги',
  'Got it': 'Понятно',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Соберите песни в сет-лист для концерта или репетиции, расставьте их и на сцене переходите от одной к другой, не отрывая рук от инструмента.',
  'Guided tours': 'Экскурсии по приложению',
  Help: 'Справка',
  'Help images & manuals': 'Изображения и руководства справки',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Помогите улучшить приложение, делясь анонимными счётчиками (запуски, дни использования, добавленные и открытые песни, использованные функции), привязанными только к случайному номеру. Без аккаунта, без содержания и текстов песен, названий файлов и личных данных. Стандартно выключено, изменить можно в любой момент.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Поможете улучшить Versaloom анонимной статистикой использования? Личные данные и содержание песен никогда не отправляются.',
  'Import songs|tour': 'Импорт песен',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Держите темп со встроенным метрономом и настраивайтесь с хроматическим тюнером, не выходя из песни.',
  'Key and transpose': 'Тональность и транспонирование',
  'larger than {size} each': 'больше {size}',
  Later: 'Позже',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Короткая экскурсия по самому главному. Она длится минуту, её можно в любой момент прервать и продолжить потом в разделе «Настройки → Общие → Справка».',
  'Live sessions are disabled — please update the app.': 'Совместная игра выключена. Обновите приложение.',
  'Make it yours': 'Настройте под себя',
  'Maybe later': 'Может, позже',
  'Metronome & tuner': 'Метроном и тюнер',
  'Next|tour': 'Дальше',
  'No announcements right now.': 'Сейчас объявлений нет.',
  'No release available in this channel yet.': 'В этом канале пока нет выпуска.',
  'No signed-in account with an email address.': 'Нет аккаунта с адресом эл. почты, в который выполнен вход.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'этот тип не поддерживается (можно PNG, JPEG, GIF, WebP, HEIC или PDF)',
  'Not now|diagnostics': 'Не сейчас',
  'Open email…': 'Открыть почту…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'В настройках можно подобрать шрифты, цвета, поведение и прочее. Там же и полное руководство: «Общие → Справка».',
  'Open theater mode for a clean, full-screen view on stage.':
    'Для выступления включите режим сцены: чистый полный экран.',
  'Open user guide': 'Открыть руководство',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Необязательно: приложите снимок экрана, фото или PDF (до {size} каждый). Видео присылайте на {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Необязательно: как это повторить, чего вы ожидали и т. п.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Наведите порядок в библиотеке цветными тегами, по жанру, концерту, строю или как угодно, и фильтруйте по ним прямо здесь.',
  Other: 'Другое',
  'Paste the report here: it is on the clipboard.': 'Вставьте сюда отчёт: он в буфере обмена.',
  'PDF manual': 'Руководство PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Приклейте к песне напоминания: позицию каподастра, отсчёт перед интро, сложный бридж. Их будет видно и на сцене.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Спланируйте концерт: соберите песни в сет-лист, расставьте их и на сцене переходите от одной к другой, не отрывая рук от инструмента.',
  'Play and perform': 'Игра и выступление',
  'Preview diagnostics': 'Посмотреть диагностику',
  'Previous session did not exit normally.': 'Предыдущий сеанс завершился неправильно.',
  'Report a bug': 'Сообщить об ошибке',
  'Report a problem…': 'Сообщить о проблеме…',
  'Report sent': 'Отчёт отправлен',
  'Report upload failed. You can use the email fallback instead.':
    'Не удалось отправить отчёт. Можно отправить его по эл. почте.',
  'Reset checklist': 'Начать список заново',
  'Restart app tour': 'Начать экскурсию заново',
  'Resume app tour': 'Продолжить экскурсию',
  'Resume Pro features tour': 'Продолжить экскурсию по функциям Pro',
  'Search and filter': 'Поиск и фильтры',
  'Search topics…': 'Поиск тем…',
  'Send error reports automatically': 'Отправлять отчёты об ошибках автоматически',
  'Send report|diagnostics': 'Отправить отчёт',
  'Sending…': 'Отправка…',
  'Sending diagnostics is disabled — please update the app.':
    'Отправка диагностики выключена. Обновите приложение.',
  'Send|support': 'Отправить',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Здесь задают тональность песни, а транспонированием сдвигают все аккорды выше или ниже, под ваш голос или инструмент.',
  'Setlists|tour': 'Сет-листы',
  'Settings and help': 'Настройки и справка',
  'Share anonymous usage statistics': 'Делиться анонимной статистикой',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Делитесь с группой песнями и сет-листами и заводите совместную игру, где все видят одно и то же.',
  'Share|diagnostics': 'Делиться',
  'Show getting-started checklist': 'Показать первые шаги',
  'Show me': 'Показать',
  '{size} downloaded': 'скачано {size}',
  'So we can reply': 'Чтобы мы могли ответить',
  'Something went wrong': 'Что-то пошло не так',
  'Stage control': 'Управление сценой',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Начните песню с нуля. Versaloom использует простой формат ChordPro: текст с аккордами в [квадратных скобках].',
  'Start app tour': 'Начать экскурсию',
  'Start Pro features tour': 'Начать экскурсию по функциям Pro',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Здесь включают автопрокрутку и режим сцены: чистый полный экран для выступления.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Стикеры',
  'Stop tour': 'Остановить экскурсию',
  Support: 'Поддержка',
  'Sync / cloud': 'Синхронизация / облако',
  'Tags|tour': 'Теги',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Отчёт скопирован. Вставьте его в письмо, которое откроет почта, или в своё на {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Отсюда ничего не отправляется само: отправьте отчёт на {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Прилагаются журналы прошлых запусков, которые завершились сбоем. Их можно прочитать ниже.',
  'Remove {name}': 'Убрать: {name}',
  'Tap to switch between reading and editing this song.':
    'Коснитесь, чтобы переключить между чтением и правкой песни.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Спасибо, отчёт пришёл. Он поможет нам разобраться.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Вот и вся экскурсия. Для начала хороши бесплатные народные песни: их можно скачать в любой момент в разделе «Настройки → Общие → Справка».',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Вкладка «Аккорды» показывает аппликатуры для гитары, укулеле, фортепиано и других инструментов. Можно добавить и свои.',
  'Theater mode|tour': 'Режим сцены',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Эти вкладки ведут к песням, аккордам и другим инструментам. Больше всего времени вы проведёте в «Песнях».',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Переключайтесь между чтением и правкой. При правке можно менять аккорды, текст и метки частей.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Следите, как продвигается каждая песня: выучить, в работе, готова. Фильтр покажет, над чем ещё работать.',
  'Transpose a song': 'Транспонировать песню',
  'Turn features on or off any time in Preferences → Features.':
    'Функции можно включать и выключать в любой момент в разделе «Настройки → Функции».',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Пишите здесь, чтобы фильтровать библиотеку по названию или исполнителю. Когда появятся теги, можно фильтровать и по ним.',
  Update: 'Обновить',
  'Update check failed: {error}': 'Не удалось проверить обновления: {error}',
  'Update check is disabled — please update the app.': 'Проверка обновлений выключена. Обновите приложение.',
  Updates: 'Обновления',
  'User guide': 'Руководство',
  Versa_Loom_User_Manual: 'Versa_Loom_Rukovodstvo',
  'Version {version}': 'Версия {version}',
  'Version {version} is available': 'Доступна версия {version}',
  'Version {version} is available in the store.': 'Версия {version} доступна в магазине.',
  'Welcome to Versaloom': 'Добро пожаловать в Versaloom',
  'What happened?': 'Что случилось?',
  'Workflow status|tour': 'Статус работы',
  'You are up to date.': 'У вас новейшая версия.',
  'Your email (optional)': 'Ваша эл. почта (необязательно)',
  'Your library is empty': 'Ваша библиотека пуста',
  "You're all set!": 'Всё готово!',
  'App store': 'Магазин приложений',
  Beta: 'Бета',
  'Direct download': 'Прямая загрузка',
} satisfies Translations
