/*
 * Supplies the Russian texts for backups, restoring, repairing the library across devices and the
 * device list, looked up by their English originals. The entries keep two operations apart that
 * are easily confused: a restore replaces the library of this device and leaves the cloud as it
 * is, whereas a repair makes this device the model that the others copy at their next sync. A
 * wording that blurs the two would mislead people about which data gets replaced. Everything sits
 * in one constant object whose shape the compiler checks against Translations.
 */
import type { Translations } from '../../messages.ts'

/**
 * Values are built so that inserted text needs no Russian inflection. The count {saved} comes last
 * after a colon, because 1, 2 and 5 would each need another form: песня, песни, песен.
 * {deviceName} follows the word «Устройство», so the verb agrees with that and not with the name.
 * {date} and {backupDate} stand in genitive places, where «5 мая» fits. Some values quote labels
 * translated in this same object: «Починить библиотеку на устройствах» appears inside two longer
 * texts and «Восстановить» in one, so renaming such a label means changing those sentences too, or
 * they point to a button nobody can find.
 */
export default {
  'Before a repair': 'До починки',
  'So is one before the library of another device takes the place of this one.':
    'И перед тем, как библиотека другого устройства займёт место этой.',
  'Removed by a repair': 'Убрано при починке',
  'A backup or restore is running already. Please wait until it is done.':
    'Создание копии или восстановление уже идёт. Подождите, пока закончится.',
  'BEFORE A RESTORE': 'ДО ВОССТАНОВЛЕНИЯ',
  'Copying audio files…': 'Копирование записей…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Всё остальное восстановлено. У этих песен не хватает нот или записей. Возможно, они есть в более старой резервной копии:',
  'Go back': 'Вернуться',
  'Go back to the library from before the restore?':
    'Вернуться к библиотеке, которая была до восстановления?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Она займёт своё место, вместе с нотами. Нынешняя библиотека сохранится, к ней можно вернуться.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Чтобы освободить место, удалена библиотека, которая была до восстановления {date}.',
  'Parts of the backup were damaged': 'Части резервной копии повреждены',
  'The library from before the restore is back.': 'Библиотека, которая была до восстановления, вернулась.',
  'The restore could not be finished. Your library is as it was.':
    'Не удалось завершить восстановление. Библиотека такая, как была.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Эта резервная копия повреждена. Песен, которые удалось прочитать: {saved}.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Это устройство возьмёт резервную копию как свою библиотеку. К нынешней потом можно вернуться.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Здесь лежит то, что заменило восстановление, вместе с нотами. К этому можно вернуться.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Библиотеку заменит её копия от {date}. К нынешней потом можно вернуться.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Файл повреждён или неполный, поэтому ничего не изменено. Скопируйте его ещё раз или возьмите более старый.',
  'A backup is created automatically each time you update to a new version.':
    'Резервная копия создаётся сама при каждом обновлении до новой версии.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Более новая версия Versaloom записала данные, которых эта ещё не знает. Обновите приложение.',
  'All archived songs have been deleted.': 'Все архивные песни удалены.',
  'All your devices are up to date.': 'Все устройства обновлены.',
  'Also restore app preferences': 'Восстановить и настройки приложения',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Берёт из этой резервной копии настройки вида и поведения (например, запись аккордов, цвета, макет). Снимите отметку, чтобы оставить текущие настройки устройства.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Записи, добавленные к песням, лежат вне базы данных и попадают в резервную копию, только если добавить их здесь. Файл копии тогда намного больше. Если нужны только песни, снимите отметку: записи останутся на этом устройстве.',
  'AUTOMATIC BACKUPS': 'АВТОМАТИЧЕСКИЕ РЕЗЕРВНЫЕ КОПИИ',
  Backup: 'Резервная копия',
  'Backup / restore': 'Копии и восстановление',
  'Backup contains': 'Что в резервной копии',
  'Backup exported.': 'Резервная копия сохранена.',
  'Copy DB path': 'Копировать путь к базе',
  'Create backup': 'Создать резервную копию',
  'Create backup?': 'Создать резервную копию?',
  'Creating backup': 'Создание резервной копии',
  'Database restored to v{version}.': 'Восстановлена база данных версии {version}.',
  'Default layout reset to factory settings.': 'Стандартный макет снова заводской.',
  'Deleted songs (tombstones)': 'Удалённые песни (следы)',
  'Deletes ALL local data. Cannot be undone.': 'Удаляет ВСЕ локальные данные. Отменить нельзя.',
  'Library repaired': 'Библиотека починена',
  'The damaged file is kept here:': 'Повреждённый файл лежит здесь:',
  'The file of your library ({size})': 'Файл вашей библиотеки ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Файл библиотеки был повреждён. Всё, что удалось прочитать, теперь в новом файле.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    'Устройство «{deviceName}» исчезнет из вашего списка. Если приложение на нём ещё установлено и вход выполнен, оно появится снова при следующей синхронизации.',
  Devices: 'Устройства',
  'Display settings have been reset to default for all songs.': 'У всех песен снова стандартный вид.',
  'Drag to resize the sidebar': 'Перетащите, чтобы изменить ширину боковой панели',
  'Duplicate|general': 'Дублировать',
  Favorites: 'Избранное',
  'Hide sidebar': 'Скрыть боковую панель',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Если в резервной копии есть песни, удалённые ещё на том устройстве, вернутся и их следы. Снимите отметку, чтобы их пропустить.',
  'Include audio files ({size})': 'Добавить записи ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'В последний раз: {lastSeen}, догонит, когда будет онлайн',
  'Layout applied to all songs.': 'Макет применён ко всем песням.',
  'Leave the live session first, then try again.':
    'Сначала выйдите из совместной игры, потом попробуйте ещё раз.',
  'Library contents': 'Что в библиотеке',
  'Library restored from backup': 'Библиотека восстановлена из резервной копии',
  'Library was reset': 'Библиотека начинается заново',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Загрузите библиотеку из файла резервной копии. Можно вернуть и сохранённые в нём настройки.',
  'Local database has been wiped.': 'Локальная база данных стёрта.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Локальная база данных восстановлена из резервной копии. Облако не изменено. Чтобы сервер получил эту библиотеку, нажмите «Починить библиотеку на устройствах» (Обслуживание).',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Это устройство станет образцом. Остальные при следующей синхронизации заменят свою библиотеку этой.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Это не резервная копия Versaloom. Выберите файл .vlbk, сохранённый как резервная копия на другом устройстве.',
  'Not now|library repair': 'Не сейчас',
  'Remove this device?': 'Убрать это устройство?',
  'Remove|device': 'Убрать',
  'Repair…': 'Починить…',
  'Repair complete': 'Починено',
  'Repair failed': 'Починить не удалось',
  'Repair library across devices': 'Починить библиотеку на устройствах',
  'Repair library across devices?': 'Починить библиотеку на устройствах?',
  Restore: 'Восстановить',
  'Restore from auto-backup?': 'Восстановить из автоматической копии?',
  'Restore from backup': 'Восстановить из резервной копии',
  'Restore the font, size and style to the values from when the popup was opened':
    'Возвращает шрифт, размер и стиль, которые были, когда окно открылось',
  'Restore this backup?': 'Восстановить из этой резервной копии?',
  'Restoring backup': 'Восстановление из резервной копии',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Сохраните всю библиотеку, песни и настройки приложения, в одном файле, который можно убрать в надёжное место или перенести на другое устройство.',
  'Saving database…': 'Сохранение базы данных…',
  'Saving safety backup…': 'Сохранение страховочной копии…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '«Песни» и «Песни с нотами» учитывают и архивные. Список в библиотеке показывает только активные.',
  'Start repair': 'Начать',
  'This device': 'Это устройство',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Это устройство возьмёт резервную копию как свою библиотеку. Изменится только оно: песни и сет-листы в облаке останутся как есть, а другие устройства будут держаться облака. Чтобы и они получили эту библиотеку, нажмите потом «Починить библиотеку на устройствах» в разделе «Обслуживание». Общего от других участников групп это не касается. Продолжить?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Библиотека этого устройства собрана заново по главному устройству. Копия прежних данных сохранена здесь.',
  "Update this device's library?": 'Обновить библиотеку на этом устройстве?',
  'Updating your library': 'Обновление библиотеки',
  'Uploading your library to the cloud…': 'Отправка библиотеки в облако…',
  'Verifying server state…': 'Проверка сервера…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom не смог открыть библиотеку: файл базы данных повреждён, а пригодной резервной копии не нашлось, поэтому библиотека начинается заново. Если у вас есть файл копии, нажмите «Восстановить» в разделе «Настройки → Обслуживание».',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom не смог открыть библиотеку: файл базы данных повреждён. Она восстановлена из резервной копии от {backupDate}. Более поздних изменений может не быть.',
  'Waiting — last seen {lastSeen}': 'Ждёт, в последний раз: {lastSeen}',
  'Wipe local database': 'Стереть локальную базу данных',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'В библиотеке есть удалённые песни. Мы помним о них, чтобы они исчезли и с других устройств. Снимите отметку, чтобы не брать их в эту резервную копию.',
} satisfies Translations
