/*
 * Supplies the Ukrainian wording for bands, invites, live sessions, sharing between musicians,
 * blocking and reports, as a single object keyed by the English text. It holds data only: values
 * with names in braces are templates, and nothing here fills them in. Since keys are compared as
 * exact strings, 'New Band' and 'New band' are two entries although their values are equal, and
 * straight and curly apostrophes in keys are not interchangeable. Repeating a key inside the
 * object is a compile error, so an entry can be changed only where it already stands.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names often follow a colon or sit in brackets, as in “Заблоковано: {name}.”, because Ukrainian
 * would otherwise need a case ending that an inserted name lacks. Some values name a kind of item
 * the English leaves open: 'Share "{name}"' says “піснею”, a song, while 'Share “{title}” with
 * {bandName}?' says “сет-листом”, a setlist, so using either key for the other kind would give a
 * wrong sentence. Labels quoted in longer texts, such as “Хочу вести”, “Іти за ведучим” and
 * “З’єднатися”, must change together with their own entries. Curly apostrophes in the values need
 * no escaping inside single quotes.
 */
export default {
  '1 hour': '1 година',
  '24 hours': '24 години',
  '30 days': '30 днів',
  '6-char code (e.g. AB23YZ)': 'Код, 6 символів (напр. AB23YZ)',
  '7 days': '7 днів',
  'A live session is already active for {band}. Join it now?':
    'У гурті {band} уже триває спільна гра. Приєднатися?',
  Accept: 'Прийняти',
  'Accept and continue': 'Приймаю, далі',
  'Active Live sessions': 'Спільна гра триває',
  'Add member': 'Додати учасника',
  Admin: 'Адмін',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Усі пісні та сет-листи гурту буде позначено видаленими разом із ним. Відновлення гурту поверне і їх.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Усі пісні та сет-листи гурту одразу зникнуть із цього пристрою. Скасувати не можна.',
  'All bands': 'Усі гурти',
  'Also block this account': 'Заблокувати й акаунт',
  'Also remove from band?': 'Прибрати й з гурту?',
  Approve: 'Погодитися',
  'Ask the current leader to hand leadership over to you': 'Попросити ведучого передати вам цю роль',
  Band: 'Гурт',
  "Band '{bandName}' deleted": 'Гурт “{bandName}” видалено',
  'Band filter: {name}': 'Фільтр гурту: {name}',
  'Band list': 'Список гуртів',
  'Band members|general': 'Учасники гуртів',
  'Band name|band': 'Назва гурту',
  'Band real-time sync is disabled — please update the app.':
    'Миттєву синхронізацію гурту вимкнено. Оновіть застосунок.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Сет-листами й налаштуваннями гурту керують на пристрої, який надсилає. Або перемкніть цей пристрій на двобічну синхронізацію.',
  'Band songs': 'Пісні гурту',
  'Bands|general': 'Гурти',
  'Before you share': 'Перш ніж ділитися',
  Block: 'Заблокувати',
  'Block {name}?': 'Заблокувати? ({name})',
  'Blocked accounts': 'Заблоковані акаунти',
  'Blocked accounts…': 'Заблоковані акаунти…',
  'Blocking failed. Check your connection and try again.':
    'Не вдалося заблокувати. Перевірте з’єднання та спробуйте ще раз.',
  'Cancel request': 'Скасувати запит',
  'Change role': 'Змінити роль',
  Connect: 'З’єднатися',
  'Connect with a musician': 'З’єднатися з музикантом',
  'Connected with {name}.': 'З’єднано: {name}.',
  'Connection (optional)': 'Контакт (необов’язково)',
  'Contact email': 'Контактна ел. пошта',
  'Copied to your library': 'Скопійовано до бібліотеки',
  'Copy code': 'Копіювати код',
  'Could not end the live session.': 'Не вдалося завершити спільну гру.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Не вдалося завершити: ви більше не ведете. Завершити може той, хто веде зараз.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Не вдалося прив’язати. Перевірте з’єднання та свої права в гурті, потім спробуйте ще раз.',
  'Could not send the request. You may already have a pending request.':
    'Не вдалося надіслати запит. Можливо, попередній ще чекає.',
  'Could not send the share. Check your connection and try again.':
    'Не вдалося надіслати. Перевірте з’єднання та спробуйте ще раз.',
  'Could not start the live session.': 'Не вдалося почати спільну гру.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Вибрані пісні, спільні з {bandNames}: {count}. Видалення прибере їх лише з вашої бібліотеки. У гуртах вони залишаться в останній опублікованій версії.',
  'Create new live session': 'Нова спільна гра',
  'Create new live session for {band}': 'Нова спільна гра гурту {band}',
  Decline: 'Відхилити',
  'Decline and block': 'Відхилити й заблокувати',
  'Delete band…': 'Видалити гурт…',
  "Delete band '{bandName}'?": 'Видалити гурт “{bandName}”?',
  'Delete band content': 'Видалити пісні гурту',
  'Delete band content with the band': 'Видалити пісні разом із гуртом',
  Disconnect: 'Роз’єднатися',
  'Disconnect and block': 'Роз’єднатися й заблокувати',
  'Disconnect from {name}?': 'Роз’єднатися? ({name})',
  'Disconnecting failed. Check your connection and try again.':
    'Не вдалося роз’єднатися. Перевірте з’єднання та спробуйте ще раз.',
  'Display name': 'Ім’я для інших',
  'Don’t remind me again': 'Більше не нагадувати',
  'Edit member': 'Змінити учасника',
  'e.g. Vocals, Bass, Keys': 'напр. вокал, бас, клавіші',
  'End session': 'Завершити гру',
  'End the live session for everyone': 'Завершити спільну гру для всіх',
  "Enter someone's code": 'Ввести чужий код',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Кожна пісня гурту, яку ви ще можете читати, потрапить у вашу бібліотеку як окрема. Сет-листи гурту не залишаються.',
  'Expires {when}': 'Діє до {when}',
  'Filter bands …': 'Фільтр гуртів…',
  'Filter by band': 'Фільтр за гуртом',
  'Follow leader': 'Іти за ведучим',
  'Following the leader': 'Іде за ведучим',
  'From {senderName}': 'Від: {senderName}',
  'Generate a code to share': 'Створити код, щоб передати',
  'Harassment or hate': 'Цькування або ненависть',
  'Illegal content or copyright infringement': 'Незаконний вміст або порушення авторських прав',
  'Incoming shares': 'Отримане',
  'Invite code': 'Код запрошення',
  'Invite code has expired.': 'Термін дії запрошення минув.',
  'Invite code is invalid or already used.': 'Код запрошення неправильний або вже використаний.',
  'Invite service is unavailable in this environment.': 'Запрошення тут недоступні.',
  'Invite to band': 'Запросити до гурту',
  'Join a band': 'Приєднатися до гурту',
  'Join a band with an invite code': 'Приєднатися до гурту за кодом запрошення',
  'Join session': 'Приєднатися',
  "Join the leader's live session — your app follows their song and transport":
    'Приєднатися до спільної гри: застосунок іде за піснею та відтворенням ведучого',
  'Jump back to the song the leader is currently on': 'Повернутися до пісні, на якій зараз ведучий',
  'Keep as personal copies': 'Залишити собі копії',
  'Keep in band': 'Залишити в гурті',
  'Known musicians': 'Знайомі музиканти',
  Leader: 'Ведучий',
  'Leader appears offline': 'Ведучий, схоже, офлайн',
  'Leader: {name}': 'Веде: {name}',
  'Leave band …': 'Вийти з гурту…',
  "Leave band '{bandName}'?": 'Вийти з гурту “{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Щоб приєднатися до іншої спільної гри, вийдіть із поточної або завершіть її.',
  'Leave session': 'Вийти з гри',
  'Leave the live session — you stop following the leader, the session continues':
    'Вийти зі спільної гри. Ви більше не йдете за ведучим, гра триває',
  'Live: {name} is leading': 'Наживо: веде {name}',
  'Live session': 'Спільна гра',
  Member: 'Учасник',
  "Member '{name}' added": 'Додано до гурту: {name}',
  "Member '{name}' removed": 'Вилучено: {name}',
  Members: 'Учасники',
  'More actions': 'Інші дії',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} більше не зможе з’єднатися з вами, щось надіслати чи додати вас до гурту, і ви теж. Ваше з’єднання зникне, а неприйняте буде відкликано. {name} про це не дізнається. Спільні гурти не зміняться; ви можете з них вийти.',
  '{name} is blocked.': 'Заблоковано: {name}.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} більше не має з вами з’єднання. Нічого не надіслано.',
  '{name} wants to lead the session': '{name} хоче вести гру',
  'New Band': 'Новий гурт',
  'New band': 'Новий гурт',
  'No active session': 'Спільної гри немає',
  'No band': 'Без гурту',
  'No bands': 'Немає гуртів',
  '(no connection)': '(без контакту)',
  'No connections yet.': 'Контактів ще немає.',
  'No connections yet. Tap Connect to add a musician.':
    'Контактів ще немає. Натисніть “З’єднатися”, щоб додати музиканта.',
  'No new shares.': 'Нічого нового.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'У цього гурту ще немає пісень. Додайте їх до одного з його сет-листів, щоб поділитися.',
  'Not following': 'Не йде за ведучим',
  'Observer only — viewers cannot start a session.': 'Лише перегляд: глядачі не можуть почати спільну гру.',
  ' - offline': ' - офлайн',
  'offline · no live connectivity': 'офлайн · немає живого з’єднання',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Один із вибраних контактів більше не з’єднаний із вами. Нічого не надіслано.',
  'online · no peers visible': 'онлайн · інших не видно',
  'online · peers visible': 'онлайн · інших видно',
  "Only the band's owner can do this.": 'Це може зробити лише власник гурту.',
  "Only the band's owner or admin can do this.": 'Це може зробити лише власник або адмін гурту.',
  Paused: 'Пауза',
  Playing: 'Грає',
  'Read the full terms': 'Прочитати умови повністю',
  'Read-only band song': 'Пісня гурту, лише для читання',
  'Refresh connections': 'Оновити контакти',
  'Refresh incoming shares': 'Оновити отримане',
  Reject: 'Відмовити',
  'Relink to a library song': 'Прив’язати до пісні з бібліотеки',
  'Remove from band?': 'Прибрати з гурту?',
  'Remove from band|band songs': 'Прибрати з гурту',
  'Remove from band|library': 'Прибрати з гурту',
  'Remove member': 'Вилучити учасника',
  'Remove member?': 'Вилучити учасника?',
  'Remove {name} from the band? They will lose access immediately.':
    'Вилучити з гурту: {name}? Доступ зникне одразу.',
  'Remove session member': 'Вилучити зі спільної гри',
  'Remove|song': 'Прибрати',
  'Report…': 'Поскаржитися…',
  'Report {name}': 'Поскаржитися: {name}',
  'Request session lead': 'Хочу вести',
  'Required — the name shown in this band': 'Обов’язково: ім’я, яке видно в цьому гурті',
  'Restore this archived band to the active list': 'Повернути цей архівний гурт до списку',
  'Role / instrument': 'Роль / інструмент',
  'Role for the invitee': 'Роль запрошеної людини',
  'Search connections…': 'Пошук контактів…',
  'Select a band from the sidebar, or create one.': 'Виберіть гурт зі списку або створіть новий.',
  'Send report|member': 'Надіслати скаргу',
  'Send|share': 'Надіслати',
  'Sexual or violent content': 'Сексуальний або насильницький вміст',
  'Share "{name}"': 'Поділитися піснею “{name}”',
  'Share setlist': 'Поділитися сет-листом',
  'Share setlist "{name}"': 'Поділитися сет-листом “{name}”',
  'Share song': 'Поділитися піснею',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Передайте код будь-яким шляхом, якому довіряєте. Скористатися ним може кожен, хто його має.',
  'Share|general': 'Поділитися',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Спільний доступ, з’єднання та гурти дають змогу обмінюватися піснями, сет-листами й нотатками з іншими. Продовжуючи, ви приймаєте умови користування Versaloom. Коротко: діліться лише тим, чим маєте право, нічого незаконного, сексуального, ненависницького чи насильницького, і не пишіть тим, хто цього не хоче. Будь-коли можна поскаржитися на вміст або заблокувати акаунт; скарги ми розглядаємо протягом 24 годин.',
  'Sharing is suspended for your account. Please contact support.':
    'Для вашого акаунта спільний доступ призупинено. Напишіть у підтримку.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Показує вкладку “Гурти” з учасниками та спільною грою. Якщо вимкнути, вкладка називатиметься “Люди” й матиме лише знайомих музикантів, з якими ви ділитеся.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Шість символів, великі чи малі літери. Риски не важливі.',
  'Snap to leader': 'До ведучого',
  'Something else': 'Щось інше',
  'Song no longer available': 'Пісня більше недоступна',
  'Source in trash': 'Джерело в кошику',
  'Spam or unwanted contact': 'Спам або небажані повідомлення',
  'Start a live session — you become the leader and other members follow you':
    'Почати спільну гру: ви ведете, інші йдуть за вами',
  'Start live session': 'Почати спільну гру',
  'Syncing band song…': 'Синхронізація пісні гурту…',
  'Take over': 'Вести далі',
  'Take over leadership — only available when the leader looks offline':
    'Стати ведучим. Можливо, лише коли ведучий, схоже, офлайн',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Розкажіть, що не так. Ми розглядаємо кожну скаргу протягом 24 годин. {name} не дізнається, від кого вона.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Дякуємо, скаргу надіслано. Ми розглянемо її протягом 24 годин.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Ключ шифрування гурту ще не дійшов до цього пристрою. Він надійде, щойно хтось із гурту відкриє свіжу версію Versaloom.',
  "The item you're looking for is no longer available.": 'Цього тут більше немає.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Пісню вмикає та зупиняє ведучий. Щоб грати самостійно, вимкніть “Іти за ведучим”.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Пісня з бібліотеки, з якої взято цю, у кошику. Гурт і далі бачить останню опубліковану версію. Нові зміни дійдуть до нього, коли ви відновите пісню, прив’яжете до іншої або приберете з гурту.',
  'The report could not be sent. Check your connection and try again.':
    'Не вдалося надіслати скаргу. Перевірте з’єднання та спробуйте ще раз.',
  'The report includes the shared content, so we can see what you saw.':
    'До скарги додається надісланий вміст, щоб ми бачили те саме, що й ви.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Сервер спільного доступу зараз недоступний. Якщо це збірка для розробки, розгорніть Edge-функцію direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Цей сет-лист гурту ви можете лише читати. Змінювати його може власник або адмін гурту.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Цей контакт більше не з’єднаний із вами, тож додати його до гурту не можна.',
  '“{title}” is now the source for this band song': 'Джерело цієї пісні гурту тепер “{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    'Пісня “{title}” спільна з гуртом {bandName}. Видалення прибере її лише з вашої бібліотеки. У гурті вона залишиться в останній опублікованій версії.',
  '“{title}” removed from {bandName}': 'Пісню “{title}” прибрано з гурту {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    'Пісня “{title}” зникне із сет-листів гурту {bandName} і більше не буде спільною. Учасники її вже не побачать. Ваш примірник залишиться в бібліотеці.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Цієї пісні немає в жодному сет-листі гурту. Інші учасники гри її не бачать.',
  'Too many attempts. Please wait a moment.|invite': 'Забагато спроб. Зачекайте трохи.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Забагато запрошень поспіль. Зачекайте хвилину та спробуйте ще раз.',
  'Transfer band ownership': 'Передати гурт',
  Unblock: 'Розблокувати',
  'Unblocking failed. Check your connection and try again.':
    'Не вдалося розблокувати. Перевірте з’єднання та спробуйте ще раз.',
  'Unknown account': 'Невідомий акаунт',
  Validity: 'Термін дії',
  Viewer: 'Глядач',
  'Waiting for the current leader to respond…': 'Очікування відповіді ведучого…',
  'What happened? (optional)': 'Що сталося? (необов’язково)',
  'What should happen to the songs and setlists this band contains?':
    'Що зробити з піснями й сет-листами цього гурту?',
  '(you)': '(ви)',
  'You are leading.': 'Ви ведете.',
  'You are now a member of this band.': 'Тепер ви учасник цього гурту.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Хто у спільній грі йде за ведучим, не може створювати, імпортувати чи змінювати пісні. Натисніть “Хочу вести” або вийдіть із гри.',
  "You can't redeem your own invite.": 'Не можна скористатися власним запрошенням.',
  'You do not have permission for this action.': 'У вас немає на це дозволу.',
  "You don't have permission to redeem invites.": 'У вас немає дозволу користуватися запрошеннями.',
  'You have not blocked anyone.': 'Ви нікого не заблокували.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Ви зникнете одне в одного зі списку “Люди” й не зможете ділитися, доки не з’єднаєтеся новим кодом.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Не вдалося зберегти вашу згоду. Перевірте з’єднання та спробуйте ще раз.',
  'Your connect code': 'Ваш код з’єднання',
  "Your role in this band doesn't allow this action.": 'Ваша роль у цьому гурті цього не дозволяє.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'З акаунтом можна надсилати пісні та сет-листи іншим музикантам і отримувати їхні.',
  'This is your own code. The other musician enters it.': 'Це ваш власний код. Його вводить інша людина.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Це пошкоджено, тож нічого не додано. Попросіть надіслати ще раз.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Це завелике для надсилання. Ноти можуть мати до 25 МБ, а сет-лист до 200 пісень із нотами.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Не вдалося завантажити те, що вам надіслали. Оновіть або спробуйте пізніше.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'З’єднайтеся з музикантом за кодом. Тоді ви зможете надсилати одне одному пісні та сет-листи.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Ваш акаунт існує лише на цьому комп’ютері: скористатися кодом можуть лише інші акаунти цього комп’ютера.',
  'The code connects you with one musician. For the next one, make another.':
    'Код з’єднує вас з одним музикантом. Для наступного створіть новий.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Те, що ви надсилаєте, не зашифровано на сервері, щоб можна було розглядати скарги. Воно лежить там до 30 днів.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Ваш акаунт існує лише на цьому комп’ютері, і ця скарга теж: її ніхто не розгляне. Нам можна написати на {supportEmail}.',
  'Terms of use': 'Умови користування',
  'Songs and setlists that other musicians send you appear here.':
    'Тут з’являються пісні та сет-листи від інших музикантів.',
  'The report was stored on this computer.': 'Скаргу збережено на цьому комп’ютері.',
  'Add a band': 'Додати гурт',
  'Deleted bands': 'Видалені гурти',
  'Description|band': 'Опис',
  'Leave band': 'Вийти з гурту',
  'Delete band': 'Видалити гурт',
  'Create invite': 'Створити запрошення',
  'Another code': 'Ще один код',
  'No members yet.': 'Учасників ще немає.',
  'Each member is asked the same, and you can restore the band later.':
    'Кожен учасник побачить те саме запитання, а гурт можна буде відновити.',
  "Band '{bandName}' was deleted by its owner": 'Власник видалив гурт “{bandName}”',
  'An invite code has six characters. Please check it.': 'Код запрошення має шість символів. Перевірте його.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Ваш акаунт існує лише на цьому комп’ютері: приєднатися можна лише до гуртів інших його акаунтів.',
  '{role}: one musician can join with this code.': '{role}: за цим кодом може приєднатися одна людина.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Змінює всі пісні та сет-листи гурту, запрошує й вилучає учасників.',
  'For those who play in the band: reads all songs and setlists.':
    'Для тих, хто грає в гурті: читає всі пісні та сет-листи.',
  'For guests and technicians: reads the same, and never leads.':
    'Для гостей і техніків: читає те саме, але ніколи не веде.',
  '{name} joins the band with her account at once.': '{name} одразу приєднується до гурту зі своїм акаунтом.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Нот ще немає на цьому пристрої. Спробуйте ще раз, коли вони тут відкриються.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ і ♯ діють лише для вас. Тональність і каподастр змінюють пісню для всього гурту.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ і ♯ діють лише для вас. Тональність і каподастр визначає той, хто керує гуртом.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Гурт не прийняв вашу зміну пісні “{title}”: ваша роль цього не дозволяє. Написане збережено у вашій бібліотеці.',
  'You have left {bandName}.': 'Ви більше не в гурті {bandName}.',
  'Share “{title}” with {bandName}?': 'Поділитися сет-листом “{title}” з гуртом {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Гурт отримає сет-лист із піснями, але без цих:',
  'The other members cannot read {titles}.': 'Інші учасники не можуть прочитати: {titles}.',
  'It is a song of another band': 'Це пісня іншого гурту',
  'The pages of the sheet stay with you': 'Сторінки нот залишаються у вас',
  'Take “{title}” out of {bandName}?': 'Забрати сет-лист “{title}” з гурту {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Сет-лист повернеться до того, хто його склав, а інші учасники його втратять. Пісні залишаться в гурті.',
  'Take out|setlist': 'Забрати',
  '“{title}” is now a setlist of {bandName}.': '“{title}” тепер сет-лист гурту {bandName}.',
} satisfies Translations
