/*
 * Gives the Ukrainian wording for cloud sync, copying audio over Wi-Fi, choosing between differing
 * copies and repairing the library. Many messages describe consequences: what stays on this
 * device, what reaches the others and what is removed. A translation must therefore keep the
 * direction and the scope of the English text, or a user may choose the wrong copy. The sync
 * directions appear both as short option labels and inside longer explanations, so their terms
 * have to stay recognisable across the entries. Values that vary, such as {title}, {deviceName} or
 * {time}, are left as slots for the run-time text.
 */
import type { Translations } from '../../messages.ts'

/**
 * Counts are worded to avoid plural forms: with copied 3 and total 12, the progress text begins
 * "Файлів: 3 з 12", which stays grammatical for 1 or 5 too. Abbreviations do the same for elapsed
 * time, so 1 and 5 hours both take "год". Keys mix straight and curly quotes around {title}, and
 * these are different characters for lookup, though the values use curly ones. The folder name
 * "synced_audio" stays untranslated because the user has to find it on disk. Messages quoting
 * "Синхронізувати" or "В обидва боки" rely on the entries for "Sync now" and "Bidirectional"
 * keeping that wording.
 */
export default {
  'Always sync': 'Завжди',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Інший ваш пристрій полагодив спільну бібліотеку. Цей чекає, доки її отримає.',
  'Ask when files are waiting': 'Питати, коли чекають файли',
  'Auto-sync|full': 'Автосинхронізація',
  Bidirectional: 'В обидва боки',
  'Broadcasting on this network': 'Видно в цій мережі',
  Check: 'Звірити',
  'Check library against server': 'Звірити бібліотеку із сервером',
  'Checking…': 'Перевірка…',
  'Cloud sync needed': 'Потрібна синхронізація з хмарою',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    'Файлів: {copied} з {total}, {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Інший пристрій недоступний. Перевірте, чи обидва в одній мережі Wi-Fi та чи відкрито на іншому Versaloom.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Сервер недоступний, тож зміни не відкинуто. Пристрій і далі лише отримує. Спробуйте ще раз, коли будете онлайн.',
  'Counting synced audio…': 'Підрахунок синхронізованих записів…',
  'Custom chords': 'Власні акорди',
  'Data from another account': 'Дані іншого акаунта',
  'Delete on this device': 'Видалити на цьому пристрої',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Видаляйте назавжди на пристрої, який надсилає. Цей віддзеркалює сервер і отримав би пісню знову. Або перемкніть його на двобічну синхронізацію.',
  'Delete synced audio?': 'Видалити синхронізовані записи?',
  Details: 'Докладніше',
  Device: 'Пристрій',
  'Discard failed sync?': 'Відкинути невдалу синхронізацію?',
  'Discard|failed items': 'Відкинути',
  'Discard|temporary changes': 'Відкинути',
  'Display layouts': 'Макети вигляду',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Готово: скопійовано {copied}, без змін {upToDate}, не вдалося {failed}',
  'Every 5 min': 'Кожні 5 хв',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Усі записи, скопійовані з комп’ютера, зникнуть із цього пристрою. “Синхронізувати” поверне їх.',
  'Every hour': 'Щогодини',
  'Everything on this device is on the server.': 'Усе з цього пристрою є на сервері.',
  'From {deviceName}': 'З пристрою {deviceName}',
  '{hours}h ago': '{hours} год тому',
  Idle: 'Очікування',
  'Items not on the server': 'Чого немає на сервері',
  'just now': 'щойно',
  'Keep and send': 'Зберегти й надіслати',
  'Keep mine': 'Залишити мій',
  'Last sync: {time}': 'Остання синхронізація: {time}',
  'Library from a device backup': 'Бібліотека з резервної копії пристрою',
  'Manual — ask for sync': 'Вручну, питати',
  'Manual — never ask': 'Вручну, не питати',
  '{minutes}m ago': '{minutes} хв тому',
  'Never ask': 'Ніколи не питати',
  'No devices reported yet.': 'Жоден пристрій ще не озвався.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Немає мережі. Синхронізація наздожене, щойно ви знову будете онлайн.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'У цій мережі Wi-Fi не відповів жоден інший пристрій. Відкрийте Versaloom на пристрої, де є цей файл, і перевірте, чи обидва в одній мережі.',
  'Not now|sync': 'Не зараз',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ще не дійшло до цього пристрою. Натисніть кнопку синхронізації або попросіть когось із гурту відкрити застосунок.',
  'Not synced yet': 'Ще не синхронізовано',
  'Nothing to review.': 'Нема чого переглядати.',
  'Once a day': 'Раз на день',
  'Once a month': 'Раз на місяць',
  'Once a week': 'Раз на тиждень',
  'Other data': 'Інші дані',
  'Preparing…': 'Підготовка…',
  'Receive only': 'Лише отримувати',
  'Receive only — a mirror of your library': 'Лише отримання: дзеркало вашої бібліотеки',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Лише отримання призупинено: жоден інший пристрій цього акаунта не надсилає змін. Доти цей надсилає й отримує.',
  'Remove & sync now': 'Прибрати й синхронізувати',
  Retry: 'Повторити',
  'Retry all': 'Повторити всі',
  'Review differences': 'Переглянути відмінності',
  'Review|differing files': 'Переглянути',
  'Review|library check': 'Переглянути',
  'Searching for a paired desktop on this Wi-Fi…': 'Пошук з’єднаного комп’ютера в цій мережі Wi-Fi…',
  '{seconds}s ago': '{seconds} с тому',
  'Send only': 'Лише надсилати',
  'Setlist entries|kind of data': 'Позиції сет-листів',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Показує смужку, коли пристрій у цій мережі Wi-Fi має файли, яких бракує тут. Вимкніть, щоб синхронізувати через Wi-Fi лише вручну й без запитань.',
  'Song tags': 'Теги пісень',
  'Starting local server…': 'Запуск локального сервера…',
  'Switch to bidirectional': 'Перемкнути на двобічну',
  Sync: 'Синхронізація',
  'Sync automatically': 'Синхронізувати автоматично',
  'Sync direction|full': 'Напрямок синхронізації',
  'Sync is disabled — please update the app.': 'Синхронізацію вимкнено. Оновіть застосунок.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Синхронізація лише ручна, а застосунку потрібна хмара. Синхронізувати зараз?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Синхронізація лише ручна. Для цієї дії спершу потрібна синхронізація з хмарою. Синхронізувати зараз?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Синхронізація лише ручна. Щоб відкрити зашифроване, потрібна синхронізація з хмарою. Синхронізувати зараз?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Синхронізація лише ручна. Ви знову онлайн, і зміни чекають. Синхронізувати зараз?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Синхронізація лише ручна. Тут є зміни, готові до надсилання. Синхронізувати зараз?',
  'Sync now': 'Синхронізувати',
  'Sync over Wi-Fi now': 'Синхронізувати через Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'Синхронізація зараз недоступна. Спробуйте пізніше.',
  'Sync settings': 'Налаштування синхронізації',
  'Syncing… {done} of {total}': 'Синхронізація… {done} з {total}',
  'Syncing…|general': 'Синхронізація…',
  'Take theirs': 'Узяти той',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Тимчасова зміна: цей пристрій лише отримує й тримається сервера. Наступна синхронізація поверне стан із сервера.',
  'Temporary changes on this device': 'Тимчасові зміни на цьому пристрої',
  'The last sync came to a halt. The next one goes on from there.':
    'Остання синхронізація зупинилася. Наступна продовжить звідти.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Остання синхронізація не вдалася. Нічого не втрачено: наступна продовжить звідти.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Не вдалося перевірити, чи інший пристрій ваш. Перевірте на обох дату й час і спробуйте ще раз.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'На іншому пристрої відкрито інший акаунт. Увійдіть на обох в один і спробуйте ще раз.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Інший пристрій має іншу версію Versaloom. Оновіть обидва до однієї й спробуйте ще раз.',
  'The server did not take some changes. They are kept and sent again.':
    'Сервер не прийняв деяких змін. Їх збережено й буде надіслано знову.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Ці файли різняться на ваших пристроях. Виберіть, який залишити. Інший зникне з цього пристрою.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Їх зашифровано ключем шифрування, якого цей пристрій не має, тож їх не видно тут ні в бібліотеці, ні в кошику. Нічого не видалено: вони лежать на сервері, як і були. Якщо інший ваш пристрій їх ще показує, відкрийте там Versaloom і синхронізуйте. Пристрій, який може їх прочитати, надішле їх знову, і тоді вони з’являться й тут.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Цей пристрій лише отримує й віддзеркалює сервер. Щоб це змінити, перемкніть його на двобічну синхронізацію.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Цей пристрій лише отримує: завантажує бібліотеку, але не надсилає змін, тож не перезапише інші пристрої. Змінити це можна в налаштуваннях синхронізації.',
  '"{title}" is back: another device had changed it.':
    '“{title}” повернулася: пісню змінено на іншому пристрої.',
  'Upload to server': 'Надіслати на сервер',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom не може скористатися папкою для синхронізованих записів: на її місці лежить файл із такою назвою. Перейменуйте або приберіть “synced_audio” в папці документів застосунку та перезапустіть Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Коли в цій мережі Wi-Fi з’явиться пристрій із вашою бібліотекою, нові файли скопіюються самі, без запитань.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Якщо ввімкнути, цей комп’ютер пропонує додані записи іншим пристроям у тій самій мережі Wi-Fi. Обидва мають бути в одній мережі й мати цю функцію ввімкненою. Файли копіюються напряму й не залишають вашої мережі.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Синхронізація Wi-Fi чекає, доки її папка із записами знову буде доступна (див. вище). Versaloom перевіряє це кожні кілька хвилин.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Синхронізація Wi-Fi зараз не працює на цьому пристрої. Якщо це повторюється, надішліть звіт через “Налаштування → Інфо”.',
  'Wi-Fi sync settings': 'Налаштування синхронізації Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Синхронізація Wi-Fi залишається ручною. Пропозиції можна знову ввімкнути в розділі “Налаштування → Обслуговування → Синхронізація Wi-Fi”.',
  'WLAN sync': 'Синхронізація Wi-Fi',
  'Your copy': 'Ваш примірник',
  'Your session has ended. Sign in again to go on syncing.':
    'Сеанс завершився. Увійдіть знову, щоб синхронізувати далі.',
  'Your songs are not synced yet: this device cannot open them.':
    'Пісні ще не синхронізовано: цей пристрій не може їх відкрити.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Синхронізація у вас ручна, тож решта гурту побачить це, лише коли ви синхронізуєте.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Страхувальна копія теперішньої бібліотеки залишиться на цьому пристрої. До неї можна повернутися.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Щоб їх зберегти, скасуйте й спершу синхронізуйте цей пристрій. Якщо продовжите, він збереже їхню страхувальну копію.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Інший ваш пристрій був швидший і вже полагодив бібліотеку. Звідси нічого не змінено.',
  'Fetching your library from the server…': 'Отримання бібліотеки із сервера…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Знаходить те, що є на цьому пристрої, але бракує на сервері, а отже, і на інших пристроях. Нічого не змінюється, доки ви не вирішите.',
  'It belongs to another account that was signed in here.': 'Належить іншому акаунту, у який тут входили.',
  'Keep them…': 'Зберегти їх…',
  'Leave them here': 'Залишити тут',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Не вдалося зробити страхувальну копію, тож нічого не змінено. Чи вистачає місця?',
  'Nothing is lost. You can go on playing meanwhile.': 'Нічого не втрачено. Тим часом можна грати далі.',
  'Once you are signed in, the devices of your account stand here.':
    'Коли ви ввійдете, тут з’являться пристрої вашого акаунта.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Лише отримання почнеться з наступної синхронізації, коли буде надіслано змінене тут.',
  'Repairing your library': 'Лагодження бібліотеки',
  'Safety copies': 'Страхувальні копії',
  'Take back now': 'Скасувати зараз',
  'The server did not take it.': 'Сервер цього не прийняв.',
  'They are gone from this device for good.': 'Вони зникнуть із цього пристрою назавжди.',
  'They are safe on this device, and missing on your other ones.':
    'На цьому пристрої вони в безпеці, на інших їх немає.',
  'They come to all your devices.': 'Вони з’являться на всіх ваших пристроях.',
  'They reach your other devices.': 'Вони потраплять на інші пристрої.',
  'They stay on this device only.': 'Вони залишаться лише на цьому пристрої.',
  'This device cannot read it.': 'Цей пристрій не може це прочитати.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Цей пристрій іде за іншими й ніколи їх не змінює. Те, що ви змінюєте тут, скасує наступна синхронізація.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Цей пристрій отримає бібліотеку інших. Змінені вами тексти залишаться тут окремими піснями.',
  'Update now': 'Оновити зараз',
  'What this device cannot read stays here: nobody could ever open it.':
    'Те, чого цей пристрій не може прочитати, залишиться тут: інакше його вже ніхто не відкрив би.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Те, що ви змінюєте тут, потрапляє на інші пристрої. Те, що ви змінюєте там, сюди не приходить.',
  'What you change on one of your devices reaches all of them.':
    'Те, що ви змінюєте на одному пристрої, потрапляє на всі.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Бракуватиме й того, чого ще не надіслали інші пристрої: спершу синхронізуйте їх.',
  'You find them under “Maintenance”, “Devices”.': 'Вони в розділі “Обслуговування → Пристрої”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Ви полагодили бібліотеку на іншому пристрої. Цей знову синхронізуватиме, щойно її отримає.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Ваш акаунт отримає копію, на всіх пристроях. Інший акаунт збереже своє.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Під час наступної синхронізації інші пристрої запитають, чи її взяти. Страхувальна копія лежить у розділі “Копії та відновлення”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” залишається на цьому пристрої без змін. Інші пристрої цієї зміни не отримають.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Жоден із ваших пристроїв у цій мережі Wi-Fi не має цього файлу. Відкрийте Versaloom на тому, де він є, і спробуйте ще раз.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'У цій пісні не вказано, де її ноти, тож копія залишається осторонь. Імпортуйте ноти в пісню ще раз, а потім вирішіть.',
  'Your devices know each other by your account: sign in on each of them.':
    'Ваші пристрої впізнають один одного за акаунтом: увійдіть на кожному.',
  'Your devices on this Wi-Fi': 'Ваші пристрої в цій мережі Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Цей пристрій не синхронізує, доки ви не оновите його бібліотеку. “Синхронізувати” запитає знову.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” знову така, як на інших пристроях. Вашу версію збережено як нову пісню “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Страхувальна копія повернулася. Під час наступної синхронізації ви вирішите, що з неї отримають інші пристрої.',
  'They leave this device. What the other account has on the server stays there.':
    'Вони зникнуть із цього пристрою. Те, що інший акаунт має на сервері, там і залишиться.',
  'They stay on this device. Your account does not get them.':
    'Вони залишаться на цьому пристрої. Ваш акаунт їх не отримає.',
  'You are asked before your changes go to your other devices.':
    'Перш ніж зміни підуть на інші пристрої, застосунок запитає.',
  'Your other devices get your changes when you press “Sync now”.':
    'Інші пристрої отримають зміни, коли ви натиснете “Синхронізувати”.',
  'Your other devices get your changes within this time.': 'Інші пристрої отримають зміни за цей час.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Інший ваш пристрій полагодив бібліотеку. Цей лише надсилає й не може її отримати: виберіть “В обидва боки” або полагодьте бібліотеку звідси.',
} satisfies Translations
