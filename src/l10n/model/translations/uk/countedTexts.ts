/*
 * Supplies the Ukrainian wording for messages whose grammar depends on a number, plus one chosen
 * by a status word. Each entry maps an English source sentence, used as the key, to a set of forms
 * named by plural category, and the forms carry the same curly-brace placeholders as the key for
 * values to be filled in. The module holds data only: nothing here picks a form or substitutes a
 * value. The type-only import vanishes at runtime and serves the closing satisfies check, which
 * tests the object against Translations while keeping its own inferred type for importers.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text exactly, including any suffix after "|", which keeps equal
 * texts such as the two "{count} songs" entries apart. Under Ukrainian plural rules 1 and 21 are
 * one, 2 to 4 and 22 are few, 0, 5 to 20 and 25 are many, and fractions such as 1.5 are other. So
 * one still needs its placeholder: 21 gives "21 пісня", 3 "3 пісні", 11 "11 пісень", 1.5 "1.5
 * пісні". Case matters too: after "до", few takes the genitive plural "пісень", like many.
 * Workflow status is keyed by colour words, with other as fallback.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: 'Додано {count} пісню від: {sender}.',
    few: 'Додано {count} пісні від: {sender}.',
    many: 'Додано {count} пісень від: {sender}.',
    other: 'Додано {count} пісні від: {sender}.',
  },
  'Added {count} songs to {title}': {
    one: 'Додано {count} пісню в: {title}',
    few: 'Додано {count} пісні в: {title}',
    many: 'Додано {count} пісень у: {title}',
    other: 'Додано {count} пісні в: {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Додано сет-лист “{setlistName}”, {count} пісня, від: {sender}.',
    few: 'Додано сет-лист “{setlistName}”, {count} пісні, від: {sender}.',
    many: 'Додано сет-лист “{setlistName}”, {count} пісень, від: {sender}.',
    other: 'Додано сет-лист “{setlistName}”, {count} пісні, від: {sender}.',
  },
  'At least {count} stars': {
    one: 'Щонайменше {count} зірка',
    few: 'Щонайменше {count} зірки',
    many: 'Щонайменше {count} зірок',
    other: 'Щонайменше {count} зірки',
  },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} пісня гурту ще не дійшла до цього пристрою, тож не надрукується. Синхронізуйте або попросіть когось із гурту відкрити застосунок.',
      few: '{count} пісні гурту ще не дійшли до цього пристрою, тож не надрукуються. Синхронізуйте або попросіть когось із гурту відкрити застосунок.',
      many: '{count} пісень гурту ще не дійшли до цього пристрою, тож не надрукуються. Синхронізуйте або попросіть когось із гурту відкрити застосунок.',
      other:
        '{count} пісні гурту ще не дійшло до цього пристрою, тож не надрукується. Синхронізуйте або попросіть когось із гурту відкрити застосунок.',
    },
  '{count} beats': { one: '{count} доля', few: '{count} долі', many: '{count} долей', other: '{count} долі' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} зміна чекає на синхронізацію. Доти вона є лише на цьому пристрої.',
    few: '{count} зміни чекають на синхронізацію. Доти вони є лише на цьому пристрої.',
    many: '{count} змін чекають на синхронізацію. Доти вони є лише на цьому пристрої.',
    other: '{count} зміни чекає на синхронізацію. Доти вони є лише на цьому пристрої.',
  },
  '{count} changes could not be uploaded.': {
    one: 'Не вдалося надіслати {count} зміну.',
    few: 'Не вдалося надіслати {count} зміни.',
    many: 'Не вдалося надіслати {count} змін.',
    other: 'Не вдалося надіслати {count} зміни.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Ще {count} взято з резервної копії від {backupDate}.',
    few: 'Ще {count} взято з резервної копії від {backupDate}.',
    many: 'Ще {count} взято з резервної копії від {backupDate}.',
    other: 'Ще {count} взято з резервної копії від {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: 'Врятовано пісень: {count} з {total}.',
    few: 'Врятовано пісень: {count} з {total}.',
    many: 'Врятовано пісень: {count} з {total}.',
    other: 'Врятовано пісень: {count} з {total}.',
  },
  '{count} songs were saved.': {
    one: 'Врятовано {count} пісню.',
    few: 'Врятовано {count} пісні.',
    many: 'Врятовано {count} пісень.',
    other: 'Врятовано {count} пісні.',
  },
  '{count} chords': {
    one: '{count} акорд',
    few: '{count} акорди',
    many: '{count} акордів',
    other: '{count} акорду',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Видалено {count} дублікат.',
    few: 'Видалено {count} дублікати.',
    many: 'Видалено {count} дублікатів.',
    other: 'Видалено {count} дубліката.',
  },
  '{count} files': {
    one: '{count} файл',
    few: '{count} файли',
    many: '{count} файлів',
    other: '{count} файлу',
  },
  '{count} files could not be imported': {
    one: 'Не вдалося імпортувати {count} файл',
    few: 'Не вдалося імпортувати {count} файли',
    many: 'Не вдалося імпортувати {count} файлів',
    other: 'Не вдалося імпортувати {count} файлу',
  },
  '{count} files differ between your devices': {
    one: '{count} файл різниться на ваших пристроях',
    few: '{count} файли різняться на ваших пристроях',
    many: '{count} файлів різняться на ваших пристроях',
    other: '{count} файлу різниться на ваших пристроях',
  },
  '{count} files skipped ({reason})': {
    one: 'Пропущено {count} файл ({reason})',
    few: 'Пропущено {count} файли ({reason})',
    many: 'Пропущено {count} файлів ({reason})',
    other: 'Пропущено {count} файлу ({reason})',
  },
  '{count} fingerings': {
    one: '{count} аплікатура',
    few: '{count} аплікатури',
    many: '{count} аплікатур',
    other: '{count} аплікатури',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} шрифт цієї пісні ще не завантажено.',
    few: '{count} шрифти цієї пісні ще не завантажено.',
    many: '{count} шрифтів цієї пісні ще не завантажено.',
    other: '{count} шрифту цієї пісні ще не завантажено.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} елемент тепер належить вашому акаунту, але цей пристрій лише отримує, тож нічого не надіслано. Напрямок можна змінити в налаштуваннях синхронізації.',
      few: '{count} елементи тепер належать вашому акаунту, але цей пристрій лише отримує, тож нічого не надіслано. Напрямок можна змінити в налаштуваннях синхронізації.',
      many: '{count} елементів тепер належать вашому акаунту, але цей пристрій лише отримує, тож нічого не надіслано. Напрямок можна змінити в налаштуваннях синхронізації.',
      other:
        '{count} елемента тепер належить вашому акаунту, але цей пристрій лише отримує, тож нічого не надіслано. Напрямок можна змінити в налаштуваннях синхронізації.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} елемента з цього пристрою немає на сервері.',
    few: '{count} елементів із цього пристрою немає на сервері.',
    many: '{count} елементів із цього пристрою немає на сервері.',
    other: '{count} елемента з цього пристрою немає на сервері.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} елемент на цьому пристрої належить іншому акаунту, а не тому, в який ви щойно ввійшли. Що з ним зробити?',
      few: '{count} елементи на цьому пристрої належать іншому акаунту, а не тому, в який ви щойно ввійшли. Що з ними зробити?',
      many: '{count} елементів на цьому пристрої належать іншому акаунту, а не тому, в який ви щойно ввійшли. Що з ними зробити?',
      other:
        '{count} елемента на цьому пристрої належить іншому акаунту, а не тому, в який ви щойно ввійшли. Що з ними зробити?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} елемент на цьому пристрої повернувся з резервної копії пристрою й ніколи не синхронізувався. Надіслати його в акаунт, у який ви щойно ввійшли?',
      few: '{count} елементи на цьому пристрої повернулися з резервної копії пристрою й ніколи не синхронізувалися. Надіслати їх в акаунт, у який ви щойно ввійшли?',
      many: '{count} елементів на цьому пристрої повернулися з резервної копії пристрою й ніколи не синхронізувалися. Надіслати їх в акаунт, у який ви щойно ввійшли?',
      other:
        '{count} елемента на цьому пристрої повернулося з резервної копії пристрою й ніколи не синхронізувалося. Надіслати їх в акаунт, у який ви щойно ввійшли?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} елемент знову чекає на наступну синхронізацію.',
    few: '{count} елементи знову чекають на наступну синхронізацію.',
    many: '{count} елементів знову чекають на наступну синхронізацію.',
    other: '{count} елемента знову чекає на наступну синхронізацію.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} елемент бібліотеки не можна відкрити на цьому пристрої',
    few: '{count} елементи бібліотеки не можна відкрити на цьому пристрої',
    many: '{count} елементів бібліотеки не можна відкрити на цьому пристрої',
    other: '{count} елемента бібліотеки не можна відкрити на цьому пристрої',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} видалена пісня повернулася: її змінено на іншому пристрої.',
    few: '{count} видалені пісні повернулися: їх змінено на іншому пристрої.',
    many: '{count} видалених пісень повернулися: їх змінено на іншому пристрої.',
    other: '{count} видаленої пісні повернулося: їх змінено на іншому пристрої.',
  },
  '{count} of 5 stars': {
    one: '{count} з 5 зірок',
    few: '{count} з 5 зірок',
    many: '{count} з 5 зірок',
    other: '{count} з 5 зірок',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: 'Нот, яких немає на цьому пристрої і які не надіслано: {count}.',
    few: 'Нот, яких немає на цьому пристрої і які не надіслано: {count}.',
    many: 'Нот, яких немає на цьому пристрої і які не надіслано: {count}.',
    other: 'Нот, яких немає на цьому пристрої і які не надіслано: {count}.',
  },
  '{count} songs archived': {
    one: '{count} пісню перенесено в архів',
    few: '{count} пісні перенесено в архів',
    many: '{count} пісень перенесено в архів',
    other: '{count} пісні перенесено в архів',
  },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} пісня в кошику, тож не надрукується. Відновіть її, щоб додати.',
    few: '{count} пісні в кошику, тож не надрукуються. Відновіть їх, щоб додати.',
    many: '{count} пісень у кошику, тож не надрукуються. Відновіть їх, щоб додати.',
    other: '{count} пісні в кошику, тож не надрукується. Відновіть їх, щоб додати.',
  },
  '{count} songs deleted': {
    one: 'Видалено {count} пісню',
    few: 'Видалено {count} пісні',
    many: 'Видалено {count} пісень',
    other: 'Видалено {count} пісні',
  },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} пісня має незбережені зміни. Що зробити?',
    few: '{count} пісні мають незбережені зміни. Що зробити?',
    many: '{count} пісень мають незбережені зміни. Що зробити?',
    other: '{count} пісні має незбережені зміни. Що зробити?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} пісню не можна тут відтворити, тож її пропущено.',
    few: '{count} пісні не можна тут відтворити, тож їх пропущено.',
    many: '{count} пісень не можна тут відтворити, тож їх пропущено.',
    other: '{count} пісні не можна тут відтворити, тож їх пропущено.',
  },
  '{count} songs rated': {
    one: 'Оцінено {count} пісню',
    few: 'Оцінено {count} пісні',
    many: 'Оцінено {count} пісень',
    other: 'Оцінено {count} пісні',
  },
  '{count} songs restored': {
    one: 'Відновлено {count} пісню',
    few: 'Відновлено {count} пісні',
    many: 'Відновлено {count} пісень',
    other: 'Відновлено {count} пісні',
  },
  '{count} songs unarchived': {
    one: '{count} пісню повернуто з архіву',
    few: '{count} пісні повернуто з архіву',
    many: '{count} пісень повернуто з архіву',
    other: '{count} пісні повернуто з архіву',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} пісню тим часом змінено деінде. Та версія залишається, вашу збережено як нову пісню з позначкою про конфлікт.',
      few: '{count} пісні тим часом змінено деінде. Ті версії залишаються, ваші збережено як нові пісні з позначкою про конфлікт.',
      many: '{count} пісень тим часом змінено деінде. Ті версії залишаються, ваші збережено як нові пісні з позначкою про конфлікт.',
      other:
        '{count} пісні тим часом змінено деінде. Ті версії залишаються, ваші збережено як нові пісні з позначкою про конфлікт.',
    },
  '{count} songs will be affected': {
    one: 'Стосується {count} пісні',
    few: 'Стосується {count} пісень',
    many: 'Стосується {count} пісень',
    other: 'Стосується {count} пісні',
  },
  'Status of {count} songs changed': {
    one: 'Змінено стан {count} пісні',
    few: 'Змінено стан {count} пісень',
    many: 'Змінено стан {count} пісень',
    other: 'Змінено стан {count} пісні',
  },
  '“{name}” added to {count} songs': {
    one: 'Тег “{name}” додано до {count} пісні',
    few: 'Тег “{name}” додано до {count} пісень',
    many: 'Тег “{name}” додано до {count} пісень',
    other: 'Тег “{name}” додано до {count} пісні',
  },
  '“{name}” removed from {count} songs': {
    one: 'Тег “{name}” прибрано з {count} пісні',
    few: 'Тег “{name}” прибрано з {count} пісень',
    many: 'Тег “{name}” прибрано з {count} пісень',
    other: 'Тег “{name}” прибрано з {count} пісні',
  },
  '{count} songs|incoming shares': {
    one: '{count} пісня',
    few: '{count} пісні',
    many: '{count} пісень',
    other: '{count} пісні',
  },
  '{count} songs|layout': {
    one: '{count} пісня',
    few: '{count} пісні',
    many: '{count} пісень',
    other: '{count} пісні',
  },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} тимчасову зміну скинуто до стану на сервері.',
    few: '{count} тимчасові зміни скинуто до стану на сервері.',
    many: '{count} тимчасових змін скинуто до стану на сервері.',
    other: '{count} тимчасової зміни скинуто до стану на сервері.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Видалити з цього пристрою {count} елемент? Скасувати не можна.',
    few: 'Видалити з цього пристрою {count} елементи? Скасувати не можна.',
    many: 'Видалити з цього пристрою {count} елементів? Скасувати не можна.',
    other: 'Видалити з цього пристрою {count} елемента? Скасувати не можна.',
  },
  'Deleted {count} items on this device.': {
    one: 'З цього пристрою видалено {count} елемент.',
    few: 'З цього пристрою видалено {count} елементи.',
    many: 'З цього пристрою видалено {count} елементів.',
    other: 'З цього пристрою видалено {count} елемента.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'Пристрій {deviceName} у цій мережі Wi-Fi має для вас {count} файл. Скопіювати?',
    few: 'Пристрій {deviceName} у цій мережі Wi-Fi має для вас {count} файли. Скопіювати?',
    many: 'Пристрій {deviceName} у цій мережі Wi-Fi має для вас {count} файлів. Скопіювати?',
    other: 'Пристрій {deviceName} у цій мережі Wi-Fi має для вас {count} файлу. Скопіювати?',
  },
  '{failed} files failed.': {
    one: 'Не вдалося: {failed} файл.',
    few: 'Не вдалося: {failed} файли.',
    many: 'Не вдалося: {failed} файлів.',
    other: 'Не вдалося: {failed} файлу.',
  },
  'Import {count} files': {
    one: 'Імпортувати {count} файл',
    few: 'Імпортувати {count} файли',
    many: 'Імпортувати {count} файлів',
    other: 'Імпортувати {count} файлу',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Імпортовано {count} аплікатуру.',
    few: 'Імпортовано {count} аплікатури.',
    many: 'Імпортовано {count} аплікатур.',
    other: 'Імпортовано {count} аплікатури.',
  },
  'Imported {count} songs.': {
    one: 'Імпортовано {count} пісню.',
    few: 'Імпортовано {count} пісні.',
    many: 'Імпортовано {count} пісень.',
    other: 'Імпортовано {count} пісні.',
  },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Імпортовано сет-лист “{name}”: {count} пісня.',
    few: 'Імпортовано сет-лист “{name}”: {count} пісні.',
    many: 'Імпортовано сет-лист “{name}”: {count} пісень.',
    other: 'Імпортовано сет-лист “{name}”: {count} пісні.',
  },
  'Include {count} deleted songs': {
    one: 'Додати {count} видалену пісню',
    few: 'Додати {count} видалені пісні',
    many: 'Додати {count} видалених пісень',
    other: 'Додати {count} видаленої пісні',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Додати {count} видалену пісню з резервної копії',
    few: 'Додати {count} видалені пісні з резервної копії',
    many: 'Додати {count} видалених пісень з резервної копії',
    other: 'Додати {count} видаленої пісні з резервної копії',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Інструмент змінено для {count} пісні.',
    few: 'Інструмент змінено для {count} пісень.',
    many: 'Інструмент змінено для {count} пісень.',
    other: 'Інструмент змінено для {count} пісні.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Синхронізації давно не було, і {count} зміна досі лише на цьому пристрої. Синхронізуйте, щоб її не втратити.',
      few: 'Синхронізації давно не було, і {count} зміни досі лише на цьому пристрої. Синхронізуйте, щоб їх не втратити.',
      many: 'Синхронізації давно не було, і {count} змін досі лише на цьому пристрої. Синхронізуйте, щоб їх не втратити.',
      other:
        'Синхронізації давно не було, і {count} зміни досі лише на цьому пристрої. Синхронізуйте, щоб їх не втратити.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Макет “{name}” застосовано до {count} пісні',
    few: 'Макет “{name}” застосовано до {count} пісень',
    many: 'Макет “{name}” застосовано до {count} пісень',
    other: 'Макет “{name}” застосовано до {count} пісні',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Наступний лист можна попросити через {count} секунду.',
    few: 'Наступний лист можна попросити через {count} секунди.',
    many: 'Наступний лист можна попросити через {count} секунд.',
    other: 'Наступний лист можна попросити через {count} секунди.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Звіт надіслано, але без {count} вкладення.',
    few: 'Звіт надіслано, але без {count} вкладень.',
    many: 'Звіт надіслано, але без {count} вкладень.',
    other: 'Звіт надіслано, але без {count} вкладення.',
  },
  '{seconds} seconds': {
    one: '{seconds} секунда',
    few: '{seconds} секунди',
    many: '{seconds} секунд',
    other: '{seconds} секунди',
  },
  'Sent to {count} musicians.': {
    one: 'Надіслано {count} музиканту.',
    few: 'Надіслано {count} музикантам.',
    many: 'Надіслано {count} музикантам.',
    other: 'Надіслано {count} музиканта.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Синхронізовані записи: немає ({size})',
    one: 'Синхронізовані записи: {count} файл ({size})',
    few: 'Синхронізовані записи: {count} файли ({size})',
    many: 'Синхронізовані записи: {count} файлів ({size})',
    other: 'Синхронізовані записи: {count} файлу ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} елемент є на цьому пристрої, але не на сервері. Що з ним зробити?',
    few: '{count} елементи є на цьому пристрої, але не на сервері. Що з ними зробити?',
    many: '{count} елементів є на цьому пристрої, але не на сервері. Що з ними зробити?',
    other: '{count} елемента є на цьому пристрої, але не на сервері. Що з ними зробити?',
  },
  'Tag {count} songs': {
    one: 'Теги для {count} пісні',
    few: 'Теги для {count} пісень',
    many: 'Теги для {count} пісень',
    other: 'Теги для {count} пісні',
  },
  'Uploaded {count} items to the server.': {
    one: 'На сервер надіслано {count} елемент.',
    few: 'На сервер надіслано {count} елементи.',
    many: 'На сервер надіслано {count} елементів.',
    other: 'На сервер надіслано {count} елемента.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Оновлено пристроїв: {upToDate} з {total}',
    few: 'Оновлено пристроїв: {upToDate} з {total}',
    many: 'Оновлено пристроїв: {upToDate} з {total}',
    other: 'Оновлено пристроїв: {upToDate} з {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Синхронізація Wi-Fi не змогла зберегти {count} файл на цьому пристрої. Перевірте, чи вистачає місця і чи може Versaloom писати у свою папку документів.',
      few: 'Синхронізація Wi-Fi не змогла зберегти {count} файли на цьому пристрої. Перевірте, чи вистачає місця і чи може Versaloom писати у свою папку документів.',
      many: 'Синхронізація Wi-Fi не змогла зберегти {count} файлів на цьому пристрої. Перевірте, чи вистачає місця і чи може Versaloom писати у свою папку документів.',
      other:
        'Синхронізація Wi-Fi не змогла зберегти {count} файлу на цьому пристрої. Перевірте, чи вистачає місця і чи може Versaloom писати у свою папку документів.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Синхронізація Wi-Fi втратила з’єднання з іншим пристроєм під час копіювання {count} файлу. Тримайте обидва в одній мережі Wi-Fi, з відкритим Versaloom на іншому, і спробуйте ще раз.',
      few: 'Синхронізація Wi-Fi втратила з’єднання з іншим пристроєм під час копіювання {count} файлів. Тримайте обидва в одній мережі Wi-Fi, з відкритим Versaloom на іншому, і спробуйте ще раз.',
      many: 'Синхронізація Wi-Fi втратила з’єднання з іншим пристроєм під час копіювання {count} файлів. Тримайте обидва в одній мережі Wi-Fi, з відкритим Versaloom на іншому, і спробуйте ще раз.',
      other:
        'Синхронізація Wi-Fi втратила з’єднання з іншим пристроєм під час копіювання {count} файлу. Тримайте обидва в одній мережі Wi-Fi, з відкритим Versaloom на іншому, і спробуйте ще раз.',
    },
  'Workflow status: {status}': {
    red: 'Стан: червоний',
    yellow: 'Стан: жовтий',
    green: 'Стан: зелений',
    other: 'Стану немає',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Усі ваші пристрої отримають бібліотеку цього, {count} пісню.',
    few: 'Усі ваші пристрої отримають бібліотеку цього, {count} пісні.',
    many: 'Усі ваші пристрої отримають бібліотеку цього, {count} пісень.',
    other: 'Усі ваші пристрої отримають бібліотеку цього, {count} пісні.',
  },
  'and {count} more': {
    one: 'і ще {count}',
    few: 'і ще {count}',
    many: 'і ще {count}',
    other: 'і ще {count}',
  },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} зміна є лише на цьому пристрої. Наступна синхронізація її скасує; нові пісні та змінені тексти залишаться тут.',
      few: '{count} зміни є лише на цьому пристрої. Наступна синхронізація їх скасує; нові пісні та змінені тексти залишаться тут.',
      many: '{count} змін є лише на цьому пристрої. Наступна синхронізація їх скасує; нові пісні та змінені тексти залишаться тут.',
      other:
        '{count} зміни є лише на цьому пристрої. Наступна синхронізація їх скасує; нові пісні та змінені тексти залишаться тут.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} пісня знову така, як на інших ваших пристроях. Вашу версію збережено як нову пісню.',
    few: '{count} пісні знову такі, як на інших ваших пристроях. Ваші версії збережено як нові пісні.',
    many: '{count} пісень знову такі, як на інших ваших пристроях. Ваші версії збережено як нові пісні.',
    other: '{count} пісні знову такі, як на інших ваших пристроях. Ваші версії збережено як нові пісні.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} зміну, яку цей пристрій ще не надіслав, буде скасовано.',
    few: '{count} зміни, які цей пристрій ще не надіслав, буде скасовано.',
    many: '{count} змін, які цей пристрій ще не надіслав, буде скасовано.',
    other: '{count} зміни, яку цей пристрій ще не надіслав, буде скасовано.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} зміну зроблено тут, поки пристрій лише отримував.',
    few: '{count} зміни зроблено тут, поки пристрій лише отримував.',
    many: '{count} змін зроблено тут, поки пристрій лише отримував.',
    other: '{count} зміни зроблено тут, поки пристрій лише отримував.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} пісні тут немає, тож вона зникне й з інших ваших пристроїв:',
    few: '{count} пісень тут немає, тож вони зникнуть і з інших ваших пристроїв:',
    many: '{count} пісень тут немає, тож вони зникнуть і з інших ваших пристроїв:',
    other: '{count} пісні тут немає, тож вони зникнуть і з інших ваших пристроїв:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} пісня є лише на цьому пристрої й зникне з нього:',
    few: '{count} пісні є лише на цьому пристрої й зникнуть із нього:',
    many: '{count} пісень є лише на цьому пристрої й зникнуть із нього:',
    other: '{count} пісні є лише на цьому пристрої й зникне з нього:',
  },
  '{count} without a name': {
    one: '{count} без назви',
    few: '{count} без назви',
    many: '{count} без назви',
    other: '{count} без назви',
  },
  '{count} files were skipped: {reasons}': {
    one: 'Пропущено {count} файл: {reasons}',
    few: 'Пропущено {count} файли: {reasons}',
    many: 'Пропущено {count} файлів: {reasons}',
    other: 'Пропущено {count} файлу: {reasons}',
  },
} satisfies Translations
