/*
 * Supplies Russian wording for cloud and Wi-Fi syncing: progress, direction choices, conflicts,
 * library repair, safety copies and failure messages. It is a static object from English text to
 * Russian text, so a change to the English wording in a key makes it a different key, and the old
 * entry no longer answers for it. Several messages refer to buttons and settings by their Russian
 * labels, which ties those entries to one another. Braced names carry counts, sizes, times, titles
 * and device names into the sentence, and the Russian may move them but has to keep their
 * spelling.
 */
import type { Translations } from '../../messages.ts'

/**
 * Russian inflects words by number and gender, so sentences are built to fit whatever fills a
 * slot. With copied 3 and total 21, the progress line begins «Файлов: 3 из 21», which needs no
 * plural choice; «мин» and «ч» are abbreviated to the same effect. «Песня» before {title} lets
 * «вернулась» agree with it whatever the title is, and «С устройства» leaves {deviceName}
 * undeclined. Messages quoting «Синхронизировать» or «В обе стороны» must follow the values of
 * Sync now and Bidirectional. The folder name synced_audio stays as is, since the user has to find
 * it on disk.
 */
export default {
  'Always sync': 'Всегда',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Другое ваше устройство починило общую библиотеку. Это устройство ещё ждёт её.',
  'Ask when files are waiting': 'Спрашивать, когда ждут файлы',
  'Auto-sync|full': 'Автосинхронизация',
  Bidirectional: 'В обе стороны',
  'Broadcasting on this network': 'Видно в этой сети',
  Check: 'Сверить',
  'Check library against server': 'Сверить библиотеку с сервером',
  'Checking…': 'Проверка…',
  'Cloud sync needed': 'Нужна синхронизация с облаком',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    'Файлов: {copied} из {total}, {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Другое устройство недоступно. Проверьте, что оба в одной сети Wi-Fi и на другом открыт Versaloom.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Сервер недоступен, поэтому изменения не отброшены. Устройство по-прежнему только получает. Попробуйте ещё раз, когда будете онлайн.',
  'Counting synced audio…': 'Подсчёт синхронизированных записей…',
  'Custom chords': 'Свои аккорды',
  'Data from another account': 'Данные другого аккаунта',
  'Delete on this device': 'Удалить на этом устройстве',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Удаляйте навсегда на устройстве, которое отправляет. Это устройство отражает сервер и получило бы песню обратно. Или переключите его на двустороннюю синхронизацию.',
  'Delete synced audio?': 'Удалить синхронизированные записи?',
  Details: 'Подробнее',
  Device: 'Устройство',
  'Discard failed sync?': 'Отбросить неудачную синхронизацию?',
  'Discard|failed items': 'Отбросить',
  'Discard|temporary changes': 'Отбросить',
  'Display layouts': 'Макеты вида',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Готово: скопировано {copied}, без изменений {upToDate}, не удалось {failed}',
  'Every 5 min': 'Каждые 5 мин',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Все записи, скопированные с компьютера, исчезнут с этого устройства. «Синхронизировать» вернёт их.',
  'Every hour': 'Каждый час',
  'Everything on this device is on the server.': 'Всё с этого устройства есть на сервере.',
  'From {deviceName}': 'С устройства {deviceName}',
  '{hours}h ago': '{hours} ч назад',
  Idle: 'Ожидание',
  'Items not on the server': 'Чего нет на сервере',
  'just now': 'только что',
  'Keep and send': 'Сохранить и отправить',
  'Keep mine': 'Оставить мой',
  'Last sync: {time}': 'Последняя синхронизация: {time}',
  'Library from a device backup': 'Библиотека из резервной копии устройства',
  'Manual — ask for sync': 'Вручную, спрашивать',
  'Manual — never ask': 'Вручную, не спрашивать',
  '{minutes}m ago': '{minutes} мин назад',
  'Never ask': 'Никогда не спрашивать',
  'No devices reported yet.': 'Ни одно устройство ещё не отозвалось.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Нет сети. Синхронизация догонит, как только вы снова будете онлайн.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'В этой сети Wi-Fi не ответило ни одно другое устройство. Откройте Versaloom на устройстве, где есть этот файл, и проверьте, что оба в одной сети.',
  'Not now|sync': 'Не сейчас',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ещё не дошло до этого устройства. Нажмите кнопку синхронизации или попросите кого-нибудь из группы открыть приложение.',
  'Not synced yet': 'Ещё не синхронизировано',
  'Nothing to review.': 'Просматривать нечего.',
  'Once a day': 'Раз в день',
  'Once a month': 'Раз в месяц',
  'Once a week': 'Раз в неделю',
  'Other data': 'Другие данные',
  'Preparing…': 'Подготовка…',
  'Receive only': 'Только получать',
  'Receive only — a mirror of your library': 'Только получение: зеркало вашей библиотеки',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Только получение приостановлено: ни одно другое устройство этого аккаунта не отправляет изменений. До тех пор это устройство отправляет и получает.',
  'Remove & sync now': 'Убрать и синхронизировать',
  Retry: 'Повторить',
  'Retry all': 'Повторить все',
  'Review differences': 'Посмотреть различия',
  'Review|differing files': 'Посмотреть',
  'Review|library check': 'Посмотреть',
  'Searching for a paired desktop on this Wi-Fi…': 'Поиск связанного компьютера в этой сети Wi-Fi…',
  '{seconds}s ago': '{seconds} с назад',
  'Send only': 'Только отправлять',
  'Setlist entries|kind of data': 'Позиции сет-листов',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Показывает полоску, когда у устройства в этой сети Wi-Fi есть файлы, которых нет здесь. Выключите, чтобы синхронизировать через Wi-Fi только вручную и без вопросов.',
  'Song tags': 'Теги песен',
  'Starting local server…': 'Запуск локального сервера…',
  'Switch to bidirectional': 'Переключить на двустороннюю',
  Sync: 'Синхронизация',
  'Sync automatically': 'Синхронизировать автоматически',
  'Sync direction|full': 'Направление синхронизации',
  'Sync is disabled — please update the app.': 'Синхронизация выключена. Обновите приложение.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Синхронизация только ручная, а приложению нужно облако. Синхронизировать сейчас?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Синхронизация только ручная. Для этого действия сначала нужна синхронизация с облаком. Синхронизировать сейчас?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Синхронизация только ручная. Чтобы открыть зашифрованное, нужна синхронизация с облаком. Синхронизировать сейчас?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Синхронизация только ручная. Вы снова онлайн, и изменения ждут. Синхронизировать сейчас?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Синхронизация только ручная. Здесь есть изменения, готовые к отправке. Синхронизировать сейчас?',
  'Sync now': 'Синхронизировать',
  'Sync over Wi-Fi now': 'Синхронизировать через Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'Синхронизация сейчас недоступна. Попробуйте позже.',
  'Sync settings': 'Настройки синхронизации',
  'Syncing… {done} of {total}': 'Синхронизация… {done} из {total}',
  'Syncing…|general': 'Синхронизация…',
  'Take theirs': 'Взять тот',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Временное изменение: это устройство только получает и держится сервера. Следующая синхронизация вернёт состояние с сервера.',
  'Temporary changes on this device': 'Временные изменения на этом устройстве',
  'The last sync came to a halt. The next one goes on from there.':
    'Последняя синхронизация остановилась. Следующая продолжит оттуда.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Последняя синхронизация не удалась. Ничего не потеряно: следующая продолжит оттуда.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Не удалось проверить, что другое устройство ваше. Проверьте на обоих дату и время и попробуйте ещё раз.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'На другом устройстве открыт другой аккаунт. Войдите на обоих в один и попробуйте ещё раз.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'На другом устройстве другая версия Versaloom. Обновите оба до одной и попробуйте ещё раз.',
  'The server did not take some changes. They are kept and sent again.':
    'Сервер не принял некоторые изменения. Они сохранены и будут отправлены снова.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Эти файлы различаются на ваших устройствах. Выберите, какой оставить. Другой исчезнет с этого устройства.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Они зашифрованы ключом шифрования, которого у этого устройства нет, поэтому их не видно здесь ни в библиотеке, ни в корзине. Ничего не удалено: они лежат на сервере, как и были. Если другое ваше устройство их ещё показывает, откройте там Versaloom и синхронизируйте. Устройство, которое может их прочитать, отправит их снова, и тогда они появятся и здесь.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Это устройство только получает и отражает сервер. Чтобы это изменить, переключите его на двустороннюю синхронизацию.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Это устройство только получает: скачивает библиотеку, но не отправляет изменений, поэтому не перезапишет другие устройства. Изменить это можно в настройках синхронизации.',
  '"{title}" is back: another device had changed it.':
    'Песня «{title}» вернулась: её изменили на другом устройстве.',
  'Upload to server': 'Отправить на сервер',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom не может использовать папку для синхронизированных записей: на её месте лежит файл с таким названием. Переименуйте или уберите «synced_audio» в папке документов приложения и перезапустите Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Когда в этой сети Wi-Fi появится устройство с вашей библиотекой, новые файлы скопируются сами, без вопросов.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Если включить, этот компьютер предлагает добавленные записи другим устройствам в той же сети Wi-Fi. Оба должны быть в одной сети, и эта функция должна быть включена на обоих. Файлы копируются напрямую и не покидают вашей сети.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Синхронизация Wi-Fi ждёт, пока её папка с записями снова будет доступна (см. выше). Versaloom проверяет это каждые несколько минут.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Синхронизация Wi-Fi сейчас не работает на этом устройстве. Если это повторяется, отправьте отчёт через «Настройки → Инфо».',
  'Wi-Fi sync settings': 'Настройки синхронизации Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Синхронизация Wi-Fi остаётся ручной. Предложения можно снова включить в разделе «Настройки → Обслуживание → Синхронизация Wi-Fi».',
  'WLAN sync': 'Синхронизация Wi-Fi',
  'Your copy': 'Ваш экземпляр',
  'Your session has ended. Sign in again to go on syncing.':
    'Сеанс закончился. Войдите снова, чтобы синхронизировать дальше.',
  'Your songs are not synced yet: this device cannot open them.':
    'Песни ещё не синхронизированы: это устройство не может их открыть.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Синхронизация у вас ручная, поэтому остальная группа увидит это, только когда вы синхронизируете.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Страховочная копия нынешней библиотеки останется на этом устройстве. К ней можно вернуться.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Чтобы их сохранить, отмените и сначала синхронизируйте это устройство. Если продолжите, оно сохранит их страховочную копию.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Другое ваше устройство было быстрее и уже починило библиотеку. Отсюда ничего не изменено.',
  'Fetching your library from the server…': 'Получение библиотеки с сервера…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Находит то, что есть на этом устройстве, но чего нет на сервере, а значит, и на других устройствах. Ничего не меняется, пока вы не решите.',
  'It belongs to another account that was signed in here.':
    'Принадлежит другому аккаунту, в который здесь входили.',
  'Keep them…': 'Сохранить их…',
  'Leave them here': 'Оставить здесь',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Не удалось сделать страховочную копию, поэтому ничего не изменено. Хватает ли места?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Ничего не потеряно. Тем временем можно играть дальше.',
  'Once you are signed in, the devices of your account stand here.':
    'Когда вы войдёте, здесь появятся устройства вашего аккаунта.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Только получение начнётся со следующей синхронизации, когда будет отправлено изменённое здесь.',
  'Repairing your library': 'Починка библиотеки',
  'Safety copies': 'Страховочные копии',
  'Take back now': 'Отменить сейчас',
  'The server did not take it.': 'Сервер этого не принял.',
  'They are gone from this device for good.': 'Они исчезнут с этого устройства навсегда.',
  'They are safe on this device, and missing on your other ones.':
    'На этом устройстве они в безопасности, на других их нет.',
  'They come to all your devices.': 'Они появятся на всех ваших устройствах.',
  'They reach your other devices.': 'Они попадут на другие устройства.',
  'They stay on this device only.': 'Они останутся только на этом устройстве.',
  'This device cannot read it.': 'Это устройство не может это прочитать.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Это устройство идёт за другими и никогда их не меняет. То, что вы меняете здесь, отменит следующая синхронизация.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Это устройство получит библиотеку других. Изменённые вами тексты останутся здесь отдельными песнями.',
  'Update now': 'Обновить сейчас',
  'What this device cannot read stays here: nobody could ever open it.':
    'То, что это устройство не может прочитать, останется здесь: иначе его уже никто не открыл бы.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'То, что вы меняете здесь, попадает на другие устройства. То, что вы меняете там, сюда не приходит.',
  'What you change on one of your devices reaches all of them.':
    'То, что вы меняете на одном устройстве, попадает на все.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Не будет и того, чего ещё не отправили другие устройства: сначала синхронизируйте их.',
  'You find them under “Maintenance”, “Devices”.': 'Они в разделе «Обслуживание → Устройства».',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Вы починили библиотеку на другом устройстве. Это устройство снова начнёт синхронизироваться, как только её получит.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Ваш аккаунт получит копию, на всех устройствах. Другой аккаунт сохранит своё.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'При следующей синхронизации другие устройства спросят, взять ли её. Страховочная копия лежит в разделе «Копии и восстановление».',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '«{title}» остаётся на этом устройстве без изменений. Другие устройства этого изменения не получат.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Ни у одного из ваших устройств в этой сети Wi-Fi нет этого файла. Откройте Versaloom на том, где он есть, и попробуйте ещё раз.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'У этой песни не указано, где её ноты, поэтому копия остаётся в стороне. Импортируйте ноты в песню ещё раз, а потом решите.',
  'Your devices know each other by your account: sign in on each of them.':
    'Ваши устройства узнают друг друга по аккаунту: войдите на каждом.',
  'Your devices on this Wi-Fi': 'Ваши устройства в этой сети Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Это устройство не синхронизирует, пока вы не обновите его библиотеку. «Синхронизировать» спросит снова.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    'Песня «{title}» снова такая, как на других устройствах. Ваша версия сохранена как новая песня «{copy}».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Страховочная копия вернулась. При следующей синхронизации вы решите, что из неё получат другие устройства.',
  'They leave this device. What the other account has on the server stays there.':
    'Они исчезнут с этого устройства. То, что у другого аккаунта на сервере, там и останется.',
  'They stay on this device. Your account does not get them.':
    'Они останутся на этом устройстве. Ваш аккаунт их не получит.',
  'You are asked before your changes go to your other devices.':
    'Прежде чем изменения уйдут на другие устройства, приложение спросит.',
  'Your other devices get your changes when you press “Sync now”.':
    'Другие устройства получат изменения, когда вы нажмёте «Синхронизировать».',
  'Your other devices get your changes within this time.':
    'Другие устройства получат изменения за это время.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Другое ваше устройство починило библиотеку. Это устройство только отправляет и не может её получить: выберите «В обе стороны» или почините библиотеку отсюда.',
} satisfies Translations
