/*
 * Supplies the Russian texts whose wording depends on a value, mostly a number. Each key is the
 * English sentence, and its value is a small table of complete sentences, one for each category,
 * from which a single form is shown. The number's plural category picks the form, and the number
 * then fills its slot in that form. The slot is usually {count}, but {failed}, {seconds} and
 * {upToDate} play the same part in their entries. 'Workflow status: {status}' uses the same shape
 * with colour words in place of plural categories, and its `other` form covers a status that is
 * none of the three.
 */
import type { Translations } from '../../messages.ts'

/**
 * Under the standard Russian plural rules 1, 21 and 101 are `one`, 2 to 4 and 22 are `few`, 0, 5
 * to 20 and 11 are `many`, and fractions are `other`. So 21 gives 'Удалена 21 песня', and a `one`
 * form must print the number, not assume 1. The sentence's case also matters: after 'Не меньше', 3
 * takes 'звёзд', just as 5 does. Entries with identical forms, such as '{count} из 5 звёзд', have
 * no word that depends on the count. The rules never yield `zero`, so that form under 'Synced
 * audio' needs 0 to be matched before them.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: 'Добавлена {count} песня, отправитель: {sender}.',
    few: 'Добавлено {count} песни, отправитель: {sender}.',
    many: 'Добавлено {count} песен, отправитель: {sender}.',
    other: 'Добавлено {count} песни, отправитель: {sender}.',
  },
  'Added {count} songs to {title}': {
    one: 'Добавлена {count} песня в «{title}»',
    few: 'Добавлено {count} песни в «{title}»',
    many: 'Добавлено {count} песен в «{title}»',
    other: 'Добавлено {count} песни в «{title}»',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Добавлен сет-лист «{setlistName}», {count} песня, отправитель: {sender}.',
    few: 'Добавлен сет-лист «{setlistName}», {count} песни, отправитель: {sender}.',
    many: 'Добавлен сет-лист «{setlistName}», {count} песен, отправитель: {sender}.',
    other: 'Добавлен сет-лист «{setlistName}», {count} песни, отправитель: {sender}.',
  },
  'At least {count} stars': {
    one: 'Не меньше {count} звезды',
    few: 'Не меньше {count} звёзд',
    many: 'Не меньше {count} звёзд',
    other: 'Не меньше {count} звезды',
  },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} песня группы ещё не дошла до этого устройства и не напечатается. Синхронизируйте или попросите кого-нибудь из группы открыть приложение.',
      few: '{count} песни группы ещё не дошли до этого устройства и не напечатаются. Синхронизируйте или попросите кого-нибудь из группы открыть приложение.',
      many: '{count} песен группы ещё не дошли до этого устройства и не напечатаются. Синхронизируйте или попросите кого-нибудь из группы открыть приложение.',
      other:
        '{count} песни группы ещё не дошло до этого устройства и не напечатается. Синхронизируйте или попросите кого-нибудь из группы открыть приложение.',
    },
  '{count} beats': { one: '{count} доля', few: '{count} доли', many: '{count} долей', other: '{count} доли' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} изменение ждёт синхронизации. До неё оно есть только на этом устройстве.',
    few: '{count} изменения ждут синхронизации. До неё они есть только на этом устройстве.',
    many: '{count} изменений ждут синхронизации. До неё они есть только на этом устройстве.',
    other: '{count} изменения ждёт синхронизации. До неё они есть только на этом устройстве.',
  },
  '{count} changes could not be uploaded.': {
    one: 'Не удалось отправить {count} изменение.',
    few: 'Не удалось отправить {count} изменения.',
    many: 'Не удалось отправить {count} изменений.',
    other: 'Не удалось отправить {count} изменения.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Ещё {count} взята из резервной копии от {backupDate}.',
    few: 'Ещё {count} взяты из резервной копии от {backupDate}.',
    many: 'Ещё {count} взято из резервной копии от {backupDate}.',
    other: 'Ещё {count} взято из резервной копии от {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: 'Спасено песен: {count} из {total}.',
    few: 'Спасено песен: {count} из {total}.',
    many: 'Спасено песен: {count} из {total}.',
    other: 'Спасено песен: {count} из {total}.',
  },
  '{count} songs were saved.': {
    one: 'Спасена {count} песня.',
    few: 'Спасено {count} песни.',
    many: 'Спасено {count} песен.',
    other: 'Спасено {count} песни.',
  },
  '{count} chords': {
    one: '{count} аккорд',
    few: '{count} аккорда',
    many: '{count} аккордов',
    other: '{count} аккорда',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Удалён {count} дубликат.',
    few: 'Удалено {count} дубликата.',
    many: 'Удалено {count} дубликатов.',
    other: 'Удалено {count} дубликата.',
  },
  '{count} files': {
    one: '{count} файл',
    few: '{count} файла',
    many: '{count} файлов',
    other: '{count} файла',
  },
  '{count} files could not be imported': {
    one: 'Не удалось импортировать {count} файл',
    few: 'Не удалось импортировать {count} файла',
    many: 'Не удалось импортировать {count} файлов',
    other: 'Не удалось импортировать {count} файла',
  },
  '{count} files differ between your devices': {
    one: '{count} файл различается на ваших устройствах',
    few: '{count} файла различаются на ваших устройствах',
    many: '{count} файлов различаются на ваших устройствах',
    other: '{count} файла различается на ваших устройствах',
  },
  '{count} files skipped ({reason})': {
    one: 'Пропущен {count} файл ({reason})',
    few: 'Пропущено {count} файла ({reason})',
    many: 'Пропущено {count} файлов ({reason})',
    other: 'Пропущено {count} файла ({reason})',
  },
  '{count} fingerings': {
    one: '{count} аппликатура',
    few: '{count} аппликатуры',
    many: '{count} аппликатур',
    other: '{count} аппликатуры',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} шрифт этой песни ещё не скачан.',
    few: '{count} шрифта этой песни ещё не скачаны.',
    many: '{count} шрифтов этой песни ещё не скачаны.',
    other: '{count} шрифта этой песни ещё не скачано.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} элемент теперь принадлежит вашему аккаунту, но это устройство только получает, поэтому ничего не отправлено. Направление можно сменить в настройках синхронизации.',
      few: '{count} элемента теперь принадлежат вашему аккаунту, но это устройство только получает, поэтому ничего не отправлено. Направление можно сменить в настройках синхронизации.',
      many: '{count} элементов теперь принадлежат вашему аккаунту, но это устройство только получает, поэтому ничего не отправлено. Направление можно сменить в настройках синхронизации.',
      other:
        '{count} элемента теперь принадлежит вашему аккаунту, но это устройство только получает, поэтому ничего не отправлено. Направление можно сменить в настройках синхронизации.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} элемента с этого устройства нет на сервере.',
    few: '{count} элементов с этого устройства нет на сервере.',
    many: '{count} элементов с этого устройства нет на сервере.',
    other: '{count} элемента с этого устройства нет на сервере.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} элемент на этом устройстве принадлежит другому аккаунту, а не тому, в который вы только что вошли. Что с ним сделать?',
      few: '{count} элемента на этом устройстве принадлежат другому аккаунту, а не тому, в который вы только что вошли. Что с ними сделать?',
      many: '{count} элементов на этом устройстве принадлежат другому аккаунту, а не тому, в который вы только что вошли. Что с ними сделать?',
      other:
        '{count} элемента на этом устройстве принадлежит другому аккаунту, а не тому, в который вы только что вошли. Что с ними сделать?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} элемент на этом устройстве вернулся из резервной копии устройства и никогда не синхронизировался. Отправить его в аккаунт, в который вы только что вошли?',
      few: '{count} элемента на этом устройстве вернулись из резервной копии устройства и никогда не синхронизировались. Отправить их в аккаунт, в который вы только что вошли?',
      many: '{count} элементов на этом устройстве вернулись из резервной копии устройства и никогда не синхронизировались. Отправить их в аккаунт, в который вы только что вошли?',
      other:
        '{count} элемента на этом устройстве вернулось из резервной копии устройства и никогда не синхронизировалось. Отправить их в аккаунт, в который вы только что вошли?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} элемент снова ждёт следующей синхронизации.',
    few: '{count} элемента снова ждут следующей синхронизации.',
    many: '{count} элементов снова ждут следующей синхронизации.',
    other: '{count} элемента снова ждёт следующей синхронизации.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} элемент библиотеки нельзя открыть на этом устройстве',
    few: '{count} элемента библиотеки нельзя открыть на этом устройстве',
    many: '{count} элементов библиотеки нельзя открыть на этом устройстве',
    other: '{count} элемента библиотеки нельзя открыть на этом устройстве',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} удалённая песня вернулась: её изменили на другом устройстве.',
    few: '{count} удалённые песни вернулись: их изменили на другом устройстве.',
    many: '{count} удалённых песен вернулись: их изменили на другом устройстве.',
    other: '{count} удалённой песни вернулось: их изменили на другом устройстве.',
  },
  '{count} of 5 stars': {
    one: '{count} из 5 звёзд',
    few: '{count} из 5 звёзд',
    many: '{count} из 5 звёзд',
    other: '{count} из 5 звёзд',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: 'Нот, которых нет на этом устройстве и которые не отправлены: {count}.',
    few: 'Нот, которых нет на этом устройстве и которые не отправлены: {count}.',
    many: 'Нот, которых нет на этом устройстве и которые не отправлены: {count}.',
    other: 'Нот, которых нет на этом устройстве и которые не отправлены: {count}.',
  },
  '{count} songs archived': {
    one: '{count} песня перенесена в архив',
    few: '{count} песни перенесены в архив',
    many: '{count} песен перенесено в архив',
    other: '{count} песни перенесено в архив',
  },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} песня в корзине и не напечатается. Восстановите её, чтобы добавить.',
    few: '{count} песни в корзине и не напечатаются. Восстановите их, чтобы добавить.',
    many: '{count} песен в корзине и не напечатаются. Восстановите их, чтобы добавить.',
    other: '{count} песни в корзине и не напечатается. Восстановите их, чтобы добавить.',
  },
  '{count} songs deleted': {
    one: 'Удалена {count} песня',
    few: 'Удалено {count} песни',
    many: 'Удалено {count} песен',
    other: 'Удалено {count} песни',
  },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: 'В {count} песне есть несохранённые изменения. Что сделать?',
    few: 'В {count} песнях есть несохранённые изменения. Что сделать?',
    many: 'В {count} песнях есть несохранённые изменения. Что сделать?',
    other: 'В {count} песни есть несохранённые изменения. Что сделать?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} песню нельзя здесь воспроизвести, поэтому она пропущена.',
    few: '{count} песни нельзя здесь воспроизвести, поэтому они пропущены.',
    many: '{count} песен нельзя здесь воспроизвести, поэтому они пропущены.',
    other: '{count} песни нельзя здесь воспроизвести, поэтому они пропущены.',
  },
  '{count} songs rated': {
    one: 'Оценена {count} песня',
    few: 'Оценено {count} песни',
    many: 'Оценено {count} песен',
    other: 'Оценено {count} песни',
  },
  '{count} songs restored': {
    one: 'Восстановлена {count} песня',
    few: 'Восстановлено {count} песни',
    many: 'Восстановлено {count} песен',
    other: 'Восстановлено {count} песни',
  },
  '{count} songs unarchived': {
    one: '{count} песня возвращена из архива',
    few: '{count} песни возвращены из архива',
    many: '{count} песен возвращено из архива',
    other: '{count} песни возвращено из архива',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} песню тем временем изменили в другом месте. Та версия остаётся, ваша сохранена как новая песня с пометкой о конфликте.',
      few: '{count} песни тем временем изменили в другом месте. Те версии остаются, ваши сохранены как новые песни с пометкой о конфликте.',
      many: '{count} песен тем временем изменили в другом месте. Те версии остаются, ваши сохранены как новые песни с пометкой о конфликте.',
      other:
        '{count} песни тем временем изменили в другом месте. Те версии остаются, ваши сохранены как новые песни с пометкой о конфликте.',
    },
  '{count} songs will be affected': {
    one: 'Касается {count} песни',
    few: 'Касается {count} песен',
    many: 'Касается {count} песен',
    other: 'Касается {count} песни',
  },
  'Status of {count} songs changed': {
    one: 'Изменён статус {count} песни',
    few: 'Изменён статус {count} песен',
    many: 'Изменён статус {count} песен',
    other: 'Изменён статус {count} песни',
  },
  '“{name}” added to {count} songs': {
    one: 'Тег «{name}» добавлен к {count} песне',
    few: 'Тег «{name}» добавлен к {count} песням',
    many: 'Тег «{name}» добавлен к {count} песням',
    other: 'Тег «{name}» добавлен к {count} песни',
  },
  '“{name}” removed from {count} songs': {
    one: 'Тег «{name}» убран у {count} песни',
    few: 'Тег «{name}» убран у {count} песен',
    many: 'Тег «{name}» убран у {count} песен',
    other: 'Тег «{name}» убран у {count} песни',
  },
  '{count} songs|incoming shares': {
    one: '{count} песня',
    few: '{count} песни',
    many: '{count} песен',
    other: '{count} песни',
  },
  '{count} songs|layout': {
    one: '{count} песня',
    few: '{count} песни',
    many: '{count} песен',
    other: '{count} песни',
  },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} временное изменение сброшено до состояния на сервере.',
    few: '{count} временных изменения сброшены до состояния на сервере.',
    many: '{count} временных изменений сброшено до состояния на сервере.',
    other: '{count} временного изменения сброшено до состояния на сервере.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Удалить с этого устройства {count} элемент? Отменить нельзя.',
    few: 'Удалить с этого устройства {count} элемента? Отменить нельзя.',
    many: 'Удалить с этого устройства {count} элементов? Отменить нельзя.',
    other: 'Удалить с этого устройства {count} элемента? Отменить нельзя.',
  },
  'Deleted {count} items on this device.': {
    one: 'С этого устройства удалён {count} элемент.',
    few: 'С этого устройства удалено {count} элемента.',
    many: 'С этого устройства удалено {count} элементов.',
    other: 'С этого устройства удалено {count} элемента.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'У устройства {deviceName} в этой сети Wi-Fi есть для вас {count} файл. Скопировать?',
    few: 'У устройства {deviceName} в этой сети Wi-Fi есть для вас {count} файла. Скопировать?',
    many: 'У устройства {deviceName} в этой сети Wi-Fi есть для вас {count} файлов. Скопировать?',
    other: 'У устройства {deviceName} в этой сети Wi-Fi есть для вас {count} файла. Скопировать?',
  },
  '{failed} files failed.': {
    one: 'Не удалось: {failed} файл.',
    few: 'Не удалось: {failed} файла.',
    many: 'Не удалось: {failed} файлов.',
    other: 'Не удалось: {failed} файла.',
  },
  'Import {count} files': {
    one: 'Импортировать {count} файл',
    few: 'Импортировать {count} файла',
    many: 'Импортировать {count} файлов',
    other: 'Импортировать {count} файла',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Импортирована {count} аппликатура.',
    few: 'Импортировано {count} аппликатуры.',
    many: 'Импортировано {count} аппликатур.',
    other: 'Импортировано {count} аппликатуры.',
  },
  'Imported {count} songs.': {
    one: 'Импортирована {count} песня.',
    few: 'Импортировано {count} песни.',
    many: 'Импортировано {count} песен.',
    other: 'Импортировано {count} песни.',
  },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Импортирован сет-лист «{name}»: {count} песня.',
    few: 'Импортирован сет-лист «{name}»: {count} песни.',
    many: 'Импортирован сет-лист «{name}»: {count} песен.',
    other: 'Импортирован сет-лист «{name}»: {count} песни.',
  },
  'Include {count} deleted songs': {
    one: 'Добавить {count} удалённую песню',
    few: 'Добавить {count} удалённые песни',
    many: 'Добавить {count} удалённых песен',
    other: 'Добавить {count} удалённой песни',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Добавить {count} удалённую песню из резервной копии',
    few: 'Добавить {count} удалённые песни из резервной копии',
    many: 'Добавить {count} удалённых песен из резервной копии',
    other: 'Добавить {count} удалённой песни из резервной копии',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Инструмент изменён у {count} песни.',
    few: 'Инструмент изменён у {count} песен.',
    many: 'Инструмент изменён у {count} песен.',
    other: 'Инструмент изменён у {count} песни.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Синхронизации давно не было, и {count} изменение до сих пор только на этом устройстве. Синхронизируйте, чтобы его не потерять.',
      few: 'Синхронизации давно не было, и {count} изменения до сих пор только на этом устройстве. Синхронизируйте, чтобы их не потерять.',
      many: 'Синхронизации давно не было, и {count} изменений до сих пор только на этом устройстве. Синхронизируйте, чтобы их не потерять.',
      other:
        'Синхронизации давно не было, и {count} изменения до сих пор только на этом устройстве. Синхронизируйте, чтобы их не потерять.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Макет «{name}» применён к {count} песне',
    few: 'Макет «{name}» применён к {count} песням',
    many: 'Макет «{name}» применён к {count} песням',
    other: 'Макет «{name}» применён к {count} песни',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Следующее письмо можно запросить через {count} секунду.',
    few: 'Следующее письмо можно запросить через {count} секунды.',
    many: 'Следующее письмо можно запросить через {count} секунд.',
    other: 'Следующее письмо можно запросить через {count} секунды.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Отчёт отправлен, но без {count} вложения.',
    few: 'Отчёт отправлен, но без {count} вложений.',
    many: 'Отчёт отправлен, но без {count} вложений.',
    other: 'Отчёт отправлен, но без {count} вложения.',
  },
  '{seconds} seconds': {
    one: '{seconds} секунда',
    few: '{seconds} секунды',
    many: '{seconds} секунд',
    other: '{seconds} секунды',
  },
  'Sent to {count} musicians.': {
    one: 'Отправлено {count} музыканту.',
    few: 'Отправлено {count} музыкантам.',
    many: 'Отправлено {count} музыкантам.',
    other: 'Отправлено {count} музыканта.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Синхронизированные записи: нет ({size})',
    one: 'Синхронизированные записи: {count} файл ({size})',
    few: 'Синхронизированные записи: {count} файла ({size})',
    many: 'Синхронизированные записи: {count} файлов ({size})',
    other: 'Синхронизированные записи: {count} файла ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} элемент есть на этом устройстве, но не на сервере. Что с ним сделать?',
    few: '{count} элемента есть на этом устройстве, но не на сервере. Что с ними сделать?',
    many: '{count} элементов есть на этом устройстве, но не на сервере. Что с ними сделать?',
    other: '{count} элемента есть на этом устройстве, но не на сервере. Что с ними сделать?',
  },
  'Tag {count} songs': {
    one: 'Теги для {count} песни',
    few: 'Теги для {count} песен',
    many: 'Теги для {count} песен',
    other: 'Теги для {count} песни',
  },
  'Uploaded {count} items to the server.': {
    one: 'На сервер отправлен {count} элемент.',
    few: 'На сервер отправлено {count} элемента.',
    many: 'На сервер отправлено {count} элементов.',
    other: 'На сервер отправлено {count} элемента.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Обновлено устройств: {upToDate} из {total}',
    few: 'Обновлено устройств: {upToDate} из {total}',
    many: 'Обновлено устройств: {upToDate} из {total}',
    other: 'Обновлено устройств: {upToDate} из {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Синхронизация Wi-Fi не смогла сохранить {count} файл на этом устройстве. Проверьте, хватает ли места и может ли Versaloom писать в свою папку документов.',
      few: 'Синхронизация Wi-Fi не смогла сохранить {count} файла на этом устройстве. Проверьте, хватает ли места и может ли Versaloom писать в свою папку документов.',
      many: 'Синхронизация Wi-Fi не смогла сохранить {count} файлов на этом устройстве. Проверьте, хватает ли места и может ли Versaloom писать в свою папку документов.',
      other:
        'Синхронизация Wi-Fi не смогла сохранить {count} файла на этом устройстве. Проверьте, хватает ли места и может ли Versaloom писать в свою папку документов.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Синхронизация Wi-Fi потеряла связь с другим устройством, копируя {count} файл. Держите оба в одной сети Wi-Fi, с открытым Versaloom на другом, и попробуйте ещё раз.',
      few: 'Синхронизация Wi-Fi потеряла связь с другим устройством, копируя {count} файла. Держите оба в одной сети Wi-Fi, с открытым Versaloom на другом, и попробуйте ещё раз.',
      many: 'Синхронизация Wi-Fi потеряла связь с другим устройством, копируя {count} файлов. Держите оба в одной сети Wi-Fi, с открытым Versaloom на другом, и попробуйте ещё раз.',
      other:
        'Синхронизация Wi-Fi потеряла связь с другим устройством, копируя {count} файла. Держите оба в одной сети Wi-Fi, с открытым Versaloom на другом, и попробуйте ещё раз.',
    },
  'Workflow status: {status}': {
    red: 'Статус: красный',
    yellow: 'Статус: жёлтый',
    green: 'Статус: зелёный',
    other: 'Без статуса',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Все ваши устройства получат библиотеку этого: {count} песню.',
    few: 'Все ваши устройства получат библиотеку этого: {count} песни.',
    many: 'Все ваши устройства получат библиотеку этого: {count} песен.',
    other: 'Все ваши устройства получат библиотеку этого: {count} песни.',
  },
  'and {count} more': {
    one: 'и ещё {count}',
    few: 'и ещё {count}',
    many: 'и ещё {count}',
    other: 'и ещё {count}',
  },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} изменение есть только на этом устройстве. Следующая синхронизация его отменит; новые песни и изменённые тексты останутся здесь.',
      few: '{count} изменения есть только на этом устройстве. Следующая синхронизация их отменит; новые песни и изменённые тексты останутся здесь.',
      many: '{count} изменений есть только на этом устройстве. Следующая синхронизация их отменит; новые песни и изменённые тексты останутся здесь.',
      other:
        '{count} изменения есть только на этом устройстве. Следующая синхронизация их отменит; новые песни и изменённые тексты останутся здесь.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} песня снова такая, как на других ваших устройствах. Ваша версия сохранена как новая песня.',
    few: '{count} песни снова такие, как на других ваших устройствах. Ваши версии сохранены как новые песни.',
    many: '{count} песен снова такие, как на других ваших устройствах. Ваши версии сохранены как новые песни.',
    other:
      '{count} песни снова такие, как на других ваших устройствах. Ваши версии сохранены как новые песни.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} изменение, которое это устройство ещё не отправило, будет отменено.',
    few: '{count} изменения, которые это устройство ещё не отправило, будут отменены.',
    many: '{count} изменений, которые это устройство ещё не отправило, будут отменены.',
    other: '{count} изменения, которое это устройство ещё не отправило, будет отменено.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} изменение сделано здесь, пока устройство только получало.',
    few: '{count} изменения сделаны здесь, пока устройство только получало.',
    many: '{count} изменений сделано здесь, пока устройство только получало.',
    other: '{count} изменения сделано здесь, пока устройство только получало.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} песни здесь нет, поэтому она исчезнет и с других ваших устройств:',
    few: '{count} песен здесь нет, поэтому они исчезнут и с других ваших устройств:',
    many: '{count} песен здесь нет, поэтому они исчезнут и с других ваших устройств:',
    other: '{count} песни здесь нет, поэтому они исчезнут и с других ваших устройств:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} песня есть только на этом устройстве и исчезнет с него:',
    few: '{count} песни есть только на этом устройстве и исчезнут с него:',
    many: '{count} песен есть только на этом устройстве и исчезнут с него:',
    other: '{count} песни есть только на этом устройстве и исчезнет с него:',
  },
  '{count} without a name': {
    one: '{count} без названия',
    few: '{count} без названия',
    many: '{count} без названия',
    other: '{count} без названия',
  },
  '{count} files were skipped: {reasons}': {
    one: 'Пропущен {count} файл: {reasons}',
    few: 'Пропущено {count} файла: {reasons}',
    many: 'Пропущено {count} файлов: {reasons}',
    other: 'Пропущено {count} файла: {reasons}',
  },
} satisfies Translations
