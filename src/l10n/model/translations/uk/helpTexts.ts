/*
 * Supplies the Ukrainian side of the help guide, guided tours, getting-started checklist, problem
 * reports and update notices. It is plain data: an English key leads to a finished string, or to a
 * set of plural forms where the noun has to follow a number. Names in braces, such as
 * {supportEmail} or {percent}, are slots for run-time values and stand unchanged in the
 * translation, since a renamed slot would no longer match the value meant for it. Several texts
 * send the reader to a settings page by its Ukrainian name, so they depend on labels translated
 * elsewhere, for instance "Загальні" and "Довідка".
 */
import type { Translations } from '../../messages.ts'

/**
 * The demo song count needs four forms because Ukrainian nouns change with the number. Under the
 * Unicode plural rules 1 and 21 take one, 2 and 24 take few, 0, 5 and 11 take many, and a fraction
 * such as 1.5 takes other. So 21 gives "21 демопісню" and 11 gives "11 демопісень". The few and
 * other texts are equal because two different grammatical forms share a spelling; keep both
 * entries. In the error prompt, the two \n escapes make a blank line between the details and the
 * request, and belong to the key as well as the value.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Чистий повний екран для сцени, з автопрокруткою та великими, добре видними акордами.',
  'Add file…': 'Додати файл…',
  'Add your first song': 'Додати першу пісню',
  'Add your first songs to get started.': 'Додайте перші пісні, щоб почати.',
  'Added {count} demo songs to your library.': {
    one: 'До бібліотеки додано {count} демопісню.',
    few: 'До бібліотеки додано {count} демопісні.',
    many: 'До бібліотеки додано {count} демопісень.',
    other: 'До бібліотеки додано {count} демопісні.',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Після несподіваної помилки надсилає у фоні стислий звіт замість запитання. Вимкніть, щоб застосунок щоразу питав.',
  'All demo songs are already in your library.': 'Усі демопісні вже у вашій бібліотеці.',
  Announcements: 'Оголошення',
  Attachments: 'Вкладення',
  Back: 'Назад',
  'Bands & people': 'Гурти та люди',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Додайте пісні з файлів ChordPro, тексту чи PDF. Можна імпортувати цілу папку одразу.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Тут схеми акордів. Торкніться акорду, щоб побачити аплікатуру.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Складіть сет-лист для наступного концерту: перетягніть пісні й розставте їх за порядком.',
  'Build setlists': 'Складайте сет-листи',
  Category: 'Категорія',
  'Check for updates on start': 'Перевіряти оновлення під час запуску',
  'Check now': 'Перевірити зараз',
  'Checking for updates…': 'Пошук оновлень…',
  'Chord diagrams|tour': 'Схеми акордів',
  'Clear downloaded help media': 'Видалити завантажені матеріали довідки',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Під’єднайте MIDI-контролери й педалі, щоб гортати сторінки, не відриваючи рук від інструмента, і керуйте світлом через DMX та OSC.',
  'Copy diagnostics to clipboard': 'Копіювати діагностику',
  'Could not open the PDF manual.': 'Не вдалося відкрити посібник PDF.',
  'Could not reach update server.': 'Сервер оновлень недоступний.',
  'Crash / freeze': 'Збій / зависання',
  'Create a setlist': 'Скласти сет-лист',
  'Create a song|tour': 'Створіть пісню',
  'Data loss / library': 'Втрата даних / бібліотека',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Подробиці: {details}\n\nНадішліть звіт, щоб допомогти це виправити. (Збої самої системи до нього не входять.)',
  'Diagnostics copied to clipboard.': 'Діагностика в буфері обміну.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Діагностика може містити версію застосунку, дані про пристрій, шляхи до файлів та останні рядки журналу. Тексти пісень автоматично не додаються.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Закрити це повідомлення. Воно повернеться з новішою версією',
  'Dismiss|checklist': 'Закрити',
  'Done|tour': 'Готово',
  'Download demo songs|checklist': 'Завантажити демопісні',
  'Download demo songs|help': 'Завантажити демопісні',
  'Download free demo songs': 'Завантажити безкоштовні демопісні',
  'Downloading demo songs…': 'Завантаження демопісень…',
  'Downloading help images… {percent}%': 'Завантаження зображень довідки… {percent}%',
  'Downloading the user manual…': 'Завантаження посібника…',
  'Edit the song': 'Редагування пісні',
  'Explore the help guide': 'Переглянути довідку',
  'Find your way around': 'Де що шукати',
  'For videos, email {supportEmail}.': 'Відео надсилайте на {supportEmail}.',
  'Getting started': 'Перші кроки',
  'Got it': 'Зрозуміло',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Зберіть пісні в сет-лист для концерту чи репетиції, розставте їх і на сцені переходьте від однієї до іншої, не відриваючи рук від інструмента.',
  'Guided tours': 'Екскурсії застосунком',
  Help: 'Довідка',
  'Help images & manuals': 'Малюнки й посібники',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Допоможіть поліпшити застосунок, ділячись анонімними лічильниками (запуски, дні користування, додані й відкриті пісні, використані функції), прив’язаними лише до випадкового номера. Без акаунта, без вмісту й текстів пісень, назв файлів та особистих даних. Стандартно вимкнено, змінити можна будь-коли.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Допоможете поліпшити Versaloom анонімною статистикою користування? Особисті дані та вміст пісень ніколи не надсилаються.',
  'Import songs|tour': 'Імпорт пісень',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Тримайте темп із вбудованим метрономом і налаштовуйтеся з хроматичним тюнером, не виходячи з пісні.',
  'Key and transpose': 'Тональність і транспонування',
  'larger than {size} each': 'більші за {size}',
  Later: 'Пізніше',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Коротка екскурсія найголовнішим. Вона триває хвилину, її можна будь-коли перервати й продовжити згодом у розділі “Налаштування → Загальні → Довідка”.',
  'Live sessions are disabled — please update the app.': 'Спільну гру вимкнено. Оновіть застосунок.',
  'Make it yours': 'Налаштуйте під себе',
  'Maybe later': 'Може, пізніше',
  'Metronome & tuner': 'Метроном і тюнер',
  'Next|tour': 'Далі',
  'No announcements right now.': 'Зараз оголошень немає.',
  'No release available in this channel yet.': 'У цьому каналі ще немає випуску.',
  'No signed-in account with an email address.': 'Немає акаунта з адресою ел. пошти, у який виконано вхід.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'цей тип не підтримується (можна PNG, JPEG, GIF, WebP, HEIC або PDF)',
  'Not now|diagnostics': 'Не зараз',
  'Open email…': 'Відкрити пошту…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'У налаштуваннях можна підібрати шрифти, кольори, поведінку та інше. Там само й повний посібник: “Загальні → Довідка”.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Для виступу ввімкніть режим сцени: чистий повний екран.',
  'Open user guide': 'Відкрити посібник',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Необов’язково: додайте знімок екрана, фото або PDF (до {size} кожен). Відео надсилайте на {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Необов’язково: як це повторити, чого ви очікували тощо.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Упорядкуйте бібліотеку кольоровими тегами, за жанром, концертом, строєм чи чим завгодно, і фільтруйте за ними просто тут.',
  Other: 'Інше',
  'Paste the report here: it is on the clipboard.': 'Вставте сюди звіт: він у буфері обміну.',
  'PDF manual': 'Посібник PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Приклейте до пісні нагадування: позицію каподастра, відлік перед інтро, складний бридж. Їх буде видно й на сцені.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Сплануйте концерт: зберіть пісні в сет-лист, розставте їх і на сцені переходьте від однієї до іншої, не відриваючи рук від інструмента.',
  'Play and perform': 'Гра та виступ',
  'Preview diagnostics': 'Переглянути діагностику',
  'Previous session did not exit normally.': 'Попередній сеанс завершився неправильно.',
  'Report a bug': 'Повідомити про помилку',
  'Report a problem…': 'Повідомити про проблему…',
  'Report sent': 'Звіт надіслано',
  'Report upload failed. You can use the email fallback instead.':
    'Не вдалося надіслати звіт. Можна надіслати його ел. поштою.',
  'Reset checklist': 'Почати список заново',
  'Restart app tour': 'Почати екскурсію заново',
  'Resume app tour': 'Продовжити екскурсію',
  'Resume Pro features tour': 'Продовжити екскурсію функціями Pro',
  'Search and filter': 'Пошук і фільтри',
  'Search topics…': 'Пошук тем…',
  'Send error reports automatically': 'Надсилати звіти про помилки автоматично',
  'Send report|diagnostics': 'Надіслати звіт',
  'Sending…': 'Надсилання…',
  'Sending diagnostics is disabled — please update the app.':
    'Надсилання діагностики вимкнено. Оновіть застосунок.',
  'Send|support': 'Надіслати',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Тут задають тональність пісні, а транспонуванням зсувають усі акорди вище чи нижче, під ваш голос або інструмент.',
  'Setlists|tour': 'Сет-листи',
  'Settings and help': 'Налаштування та довідка',
  'Share anonymous usage statistics': 'Ділитися анонімною статистикою',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Діліться з гуртом піснями та сет-листами й заводьте спільну гру, де всі бачать те саме.',
  'Share|diagnostics': 'Ділитися',
  'Show getting-started checklist': 'Показати перші кроки',
  'Show me': 'Показати',
  '{size} downloaded': 'завантажено {size}',
  'So we can reply': 'Щоб ми могли відповісти',
  'Something went wrong': 'Щось пішло не так',
  'Stage control': 'Керування сценою',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Почніть пісню з нуля. Versaloom користується простим форматом ChordPro: текст з акордами у [квадратних дужках].',
  'Start app tour': 'Почати екскурсію',
  'Start Pro features tour': 'Почати екскурсію функціями Pro',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Тут вмикають автопрокрутку та режим сцени: чистий повний екран для виступу.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Стікери',
  'Stop tour': 'Зупинити екскурсію',
  Support: 'Підтримка',
  'Sync / cloud': 'Синхронізація / хмара',
  'Tags|tour': 'Теги',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Звіт скопійовано. Вставте його в лист, який відкриє пошта, або у власний на {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Звідси ніщо не надсилається саме: надішліть звіт на {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Додаються журнали попередніх запусків, які завершилися збоєм. Їх можна прочитати нижче.',
  'Remove {name}': 'Прибрати: {name}',
  'Tap to switch between reading and editing this song.':
    'Торкніться, щоб перемкнути між читанням і редагуванням пісні.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Дякуємо, звіт надійшов. Він допоможе нам розібратися.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Ось і вся екскурсія. Для початку стануть у пригоді безкоштовні народні пісні: їх можна завантажити будь-коли в розділі “Налаштування → Загальні → Довідка”.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Вкладка “Акорди” показує аплікатури для гітари, укулеле, фортепіано та інших інструментів. Можна додати й власні.',
  'Theater mode|tour': 'Режим сцени',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Ці вкладки ведуть до пісень, акордів та інших інструментів. Найбільше часу ви проведете в “Піснях”.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Перемикайтеся між читанням і редагуванням. Під час редагування можна змінювати акорди, текст і мітки частин.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Стежте, як просувається кожна пісня: вивчити, у роботі, готова. Фільтр покаже, над чим ще працювати.',
  'Transpose a song': 'Транспонувати пісню',
  'Turn features on or off any time in Preferences → Features.':
    'Функції можна вмикати й вимикати будь-коли в розділі “Налаштування → Функції”.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Пишіть тут, щоб фільтрувати бібліотеку за назвою чи виконавцем. Коли з’являться теги, можна фільтрувати й за ними.',
  Update: 'Оновити',
  'Update check failed: {error}': 'Не вдалося перевірити оновлення: {error}',
  'Update check is disabled — please update the app.': 'Перевірку оновлень вимкнено. Оновіть застосунок.',
  Updates: 'Оновлення',
  'User guide': 'Посібник',
  Versa_Loom_User_Manual: 'Versa_Loom_Posibnyk',
  'Version {version}': 'Версія {version}',
  'Version {version} is available': 'Доступна версія {version}',
  'Version {version} is available in the store.': 'Версія {version} доступна в крамниці.',
  'Welcome to Versaloom': 'Вітаємо у Versaloom',
  'What happened?': 'Що сталося?',
  'Workflow status|tour': 'Стан роботи',
  'You are up to date.': 'У вас найновіша версія.',
  'Your email (optional)': 'Ваша ел. пошта (необов’язково)',
  'Your library is empty': 'Ваша бібліотека порожня',
  "You're all set!": 'Усе готово!',
  'App store': 'Магазин застосунків',
  Beta: 'Бета',
  'Direct download': 'Пряме завантаження',
} satisfies Translations
