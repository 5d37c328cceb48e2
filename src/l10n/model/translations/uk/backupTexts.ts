/*
 * Maps English interface texts about backups, restores, library repair and device sync to their
 * Ukrainian wording, as one plain object without logic. The English sentence itself is the key, so
 * a changed letter, quote mark or ellipsis in a key makes a different entry and leaves the old one
 * behind. Names in braces, such as {date} or {saved}, stand for values known only at run time and
 * appear unchanged in both languages. The import is type-only: it vanishes when compiled and
 * serves just the check at the end of the object.
 */
import type { Translations } from '../../messages.ts'

/**
 * A part after "|" in a key tells apart uses of one English text: 'Remove|device' becomes
 * “Вилучити”, and the suffix stays out of the value. Placeholders may move but must keep their
 * spelling. {saved} stands after a colon, so with 3 the text ends in “прочитати: 3” and no noun
 * has to agree with the number. Some values quote other labels: the value of 'Repair library
 * across devices' recurs inside two longer messages, so rewording it means changing those too, or
 * they name a button the user cannot find. `satisfies` checks the object against Translations
 * while keeping its own exact keys.
 */
export default {
  'Before a repair': 'До ремонту',
  'So is one before the library of another device takes the place of this one.':
    'І перед тим, як бібліотека іншого пристрою займе місце цієї.',
  'Removed by a repair': 'Прибрано під час ремонту',
  'A backup or restore is running already. Please wait until it is done.':
    'Створення копії або відновлення вже триває. Зачекайте, доки завершиться.',
  'BEFORE A RESTORE': 'ДО ВІДНОВЛЕННЯ',
  'Copying audio files…': 'Копіювання записів…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Усе інше відновлено. Цим пісням бракує нот або записів. Можливо, вони є у старішій резервній копії:',
  'Go back': 'Повернутися',
  'Go back to the library from before the restore?': 'Повернутися до бібліотеки, що була до відновлення?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Вона займе своє місце, разом із нотами. Теперішня бібліотека збережеться, тож до неї можна повернутися.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Щоб звільнити місце, видалено бібліотеку, що була до відновлення {date}.',
  'Parts of the backup were damaged': 'Частини резервної копії пошкоджено',
  'The library from before the restore is back.': 'Бібліотека, що була до відновлення, повернулася.',
  'The restore could not be finished. Your library is as it was.':
    'Не вдалося завершити відновлення. Бібліотека така, як була.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Ця резервна копія пошкоджена. Пісень, які вдалося прочитати: {saved}.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Цей пристрій візьме резервну копію за свою бібліотеку. До поточної потім можна повернутися.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Тут лежить те, що замінило відновлення, разом із нотами. До нього можна повернутися.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Бібліотеку замінить її копія від {date}. До поточної потім можна повернутися.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Файл пошкоджений або неповний, тож нічого не змінено. Скопіюйте його ще раз або візьміть старіший.',
  'A backup is created automatically each time you update to a new version.':
    'Резервна копія створюється сама під час кожного оновлення до нової версії.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Новіша версія Versaloom записала дані, яких ця ще не знає. Оновіть застосунок.',
  'All archived songs have been deleted.': 'Усі архівні пісні видалено.',
  'All your devices are up to date.': 'Усі пристрої оновлено.',
  'Also restore app preferences': 'Відновити й налаштування застосунку',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Бере з цієї резервної копії налаштування вигляду й поведінки (наприклад, запис акордів, кольори, макет). Зніміть позначку, щоб залишити поточні налаштування пристрою.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Записи, додані до пісень, лежать поза базою даних і потрапляють у резервну копію, лише якщо додати їх тут. Файл копії тоді значно більший. Якщо потрібні лише пісні, зніміть позначку: записи залишаться на цьому пристрої.',
  'AUTOMATIC BACKUPS': 'АВТОМАТИЧНІ РЕЗЕРВНІ КОПІЇ',
  Backup: 'Резервна копія',
  'Backup / restore': 'Копії та відновлення',
  'Backup contains': 'Вміст резервної копії',
  'Backup exported.': 'Резервну копію збережено.',
  'Copy DB path': 'Копіювати шлях до бази',
  'Create backup': 'Створити резервну копію',
  'Create backup?': 'Створити резервну копію?',
  'Creating backup': 'Створення резервної копії',
  'Database restored to v{version}.': 'Відновлено базу даних версії {version}.',
  'Default layout reset to factory settings.': 'Стандартний макет знову заводський.',
  'Deleted songs (tombstones)': 'Видалені пісні (сліди)',
  'Deletes ALL local data. Cannot be undone.': 'Видаляє ВСІ локальні дані. Скасувати не можна.',
  'Library repaired': 'Бібліотеку полагоджено',
  'The damaged file is kept here:': 'Пошкоджений файл лежить тут:',
  'The file of your library ({size})': 'Файл вашої бібліотеки ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Файл бібліотеки був пошкоджений. Усе, що вдалося прочитати, тепер у новому файлі.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    'Пристрій “{deviceName}” зникне з вашого списку. Якщо застосунок на ньому ще встановлено й вхід виконано, він з’явиться знову під час наступної синхронізації.',
  Devices: 'Пристрої',
  'Display settings have been reset to default for all songs.': 'Усі пісні знову мають стандартний вигляд.',
  'Drag to resize the sidebar': 'Перетягніть, щоб змінити ширину бічної панелі',
  'Duplicate|general': 'Дублювати',
  Favorites: 'Улюблені',
  'Hide sidebar': 'Сховати бічну панель',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Якщо в резервній копії є пісні, видалені ще на тому пристрої, повернуться і їхні сліди. Зніміть позначку, щоб їх пропустити.',
  'Include audio files ({size})': 'Додати записи ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Востаннє: {lastSeen}, наздожене, коли буде онлайн',
  'Layout applied to all songs.': 'Макет застосовано до всіх пісень.',
  'Leave the live session first, then try again.': 'Спершу вийдіть зі спільної гри, потім спробуйте ще раз.',
  'Library contents': 'Вміст бібліотеки',
  'Library restored from backup': 'Бібліотеку відновлено з резервної копії',
  'Library was reset': 'Бібліотека починається заново',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Завантажте бібліотеку з файлу резервної копії. Можна повернути й збережені в ньому налаштування.',
  'Local database has been wiped.': 'Локальну базу даних стерто.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Локальну базу даних відновлено з резервної копії. Хмару не змінено. Щоб сервер отримав цю бібліотеку, скористайтеся “Полагодити бібліотеку на пристроях” (Обслуговування).',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Цей пристрій стане взірцем. Інші під час наступної синхронізації замінять свою бібліотеку цією.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Це не резервна копія Versaloom. Виберіть файл .vlbk, збережений як резервна копія на іншому пристрої.',
  'Not now|library repair': 'Не зараз',
  'Remove this device?': 'Вилучити цей пристрій?',
  'Remove|device': 'Вилучити',
  'Repair…': 'Полагодити…',
  'Repair complete': 'Полагоджено',
  'Repair failed': 'Не вдалося полагодити',
  'Repair library across devices': 'Полагодити бібліотеку на пристроях',
  'Repair library across devices?': 'Полагодити бібліотеку на пристроях?',
  Restore: 'Відновити',
  'Restore from auto-backup?': 'Відновити з автоматичної копії?',
  'Restore from backup': 'Відновити з резервної копії',
  'Restore the font, size and style to the values from when the popup was opened':
    'Повертає шрифт, розмір і стиль, що були, коли вікно відкрилося',
  'Restore this backup?': 'Відновити з цієї резервної копії?',
  'Restoring backup': 'Відновлення з резервної копії',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Збережіть усю бібліотеку, пісні та налаштування застосунку, в одному файлі, який можна сховати в надійне місце або перенести на інший пристрій.',
  'Saving database…': 'Збереження бази даних…',
  'Saving safety backup…': 'Збереження страхувальної копії…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Пісні” та “Пісні з нотами” враховують і архівні. Список у бібліотеці показує лише активні.',
  'Start repair': 'Почати',
  'This device': 'Цей пристрій',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Цей пристрій візьме резервну копію за свою бібліотеку. Зміниться лише він: пісні й сет-листи у хмарі залишаться, як є, а інші пристрої триматимуться хмари. Щоб і вони отримали цю бібліотеку, скористайтеся потім “Полагодити бібліотеку на пристроях” у розділі “Обслуговування”. Спільного від інших учасників гуртів це не стосується. Продовжити?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Бібліотеку цього пристрою відтворено з головного пристрою. Копію попередніх даних збережено тут.',
  "Update this device's library?": 'Оновити бібліотеку на цьому пристрої?',
  'Updating your library': 'Оновлення бібліотеки',
  'Uploading your library to the cloud…': 'Надсилання бібліотеки у хмару…',
  'Verifying server state…': 'Перевірка сервера…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom не зміг відкрити бібліотеку: файл бази даних пошкоджено, а придатної резервної копії не знайдено, тож бібліотека починається заново. Якщо маєте файл копії, скористайтеся “Відновити” в розділі “Налаштування → Обслуговування”.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom не зміг відкрити бібліотеку: файл бази даних пошкоджено. Її відновлено з резервної копії від {backupDate}. Пізніших змін може бракувати.',
  'Waiting — last seen {lastSeen}': 'Чекає, востаннє: {lastSeen}',
  'Wipe local database': 'Стерти локальну базу даних',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'У бібліотеці є видалені пісні. Ми пам’ятаємо про них, щоб вони зникли й з інших пристроїв. Зніміть позначку, щоб не брати їх у цю резервну копію.',
} satisfies Translations
