/*
 * Supplies the Russian wording for bands, sharing between musicians, blocking and reporting, and
 * live sessions. It is pure data: the English text itself is the key, so a lookup succeeds only
 * when the key matches character for character, including straight or curly apostrophes, ellipses
 * and capitals. A tail after a bar, as in 'Remove from band|library' and 'Remove from band|band
 * songs', keeps apart places that share the same English words, and it does not appear in the
 * Russian value. Names in braces are slots for values and stay in Latin script in the translation,
 * though their place in the sentence may move.
 */
import type { Translations } from '../../messages.ts'

/**
 * Russian nouns change their ending by case, and an inserted name cannot, so many values set it
 * apart: 'Block {name}?' becomes 'Заблокировать? ({name})', and "Member '{name}' added" becomes
 * 'Добавлено в группу: {name}', which also avoids a verb that would show gender. Counts get
 * similar treatment: 'Выбранные песни, общие с {bandNames}: {count}' reads correctly with 1 or 5,
 * so one plain string is enough. Keep the leading space in ' - offline', on both sides. Renaming a
 * slot breaks its link to the key. The closing `satisfies` checks the object against Translations
 * at compile time without widening its own type.
 */
export default {
  '1 hour': '1 час',
  '24 hours': '24 часа',
  '30 days': '30 дней',
  '6-char code (e.g. AB23YZ)': 'Код, 6 символов (напр. AB23YZ)',
  '7 days': '7 дней',
  'A live session is already active for {band}. Join it now?':
    'В группе {band} уже идёт совместная игра. Присоединиться?',
  Accept: 'Принять',
  'Accept and continue': 'Принимаю, дальше',
  'Active Live sessions': 'Совместная игра идёт',
  'Add member': 'Добавить участника',
  Admin: 'Админ',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Все песни и сет-листы группы будут помечены удалёнными вместе с ней. Восстановление группы вернёт и их.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Все песни и сет-листы группы сразу исчезнут с этого устройства. Отменить нельзя.',
  'All bands': 'Все группы',
  'Also block this account': 'Заблокировать и аккаунт',
  'Also remove from band?': 'Убрать и из группы?',
  Approve: 'Согласиться',
  'Ask the current leader to hand leadership over to you': 'Попросить ведущего передать вам эту роль',
  Band: 'Группа',
  "Band '{bandName}' deleted": 'Группа «{bandName}» удалена',
  'Band filter: {name}': 'Фильтр группы: {name}',
  'Band list': 'Список групп',
  'Band members|general': 'Участники групп',
  'Band name|band': 'Название группы',
  'Band real-time sync is disabled — please update the app.':
    'Мгновенная синхронизация группы выключена. Обновите приложение.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Сет-листами и настройками группы управляют на устройстве, которое отправляет. Или переключите это устройство на двустороннюю синхронизацию.',
  'Band songs': 'Песни группы',
  'Bands|general': 'Группы',
  'Before you share': 'Прежде чем делиться',
  Block: 'Заблокировать',
  'Block {name}?': 'Заблокировать? ({name})',
  'Blocked accounts': 'Заблокированные аккаунты',
  'Blocked accounts…': 'Заблокированные аккаунты…',
  'Blocking failed. Check your connection and try again.':
    'Не удалось заблокировать. Проверьте соединение и попробуйте ещё раз.',
  'Cancel request': 'Отменить запрос',
  'Change role': 'Сменить роль',
  Connect: 'Связаться',
  'Connect with a musician': 'Связаться с музыкантом',
  'Connected with {name}.': 'Теперь на связи: {name}.',
  'Connection (optional)': 'Связь (необязательно)',
  'Contact email': 'Контактная эл. почта',
  'Copied to your library': 'Скопировано в библиотеку',
  'Copy code': 'Копировать код',
  'Could not end the live session.': 'Не удалось завершить совместную игру.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Не удалось завершить: вы больше не ведёте. Завершить может тот, кто ведёт сейчас.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Не удалось привязать. Проверьте соединение и свои права в группе, потом попробуйте ещё раз.',
  'Could not send the request. You may already have a pending request.':
    'Не удалось отправить запрос. Возможно, предыдущий ещё ждёт.',
  'Could not send the share. Check your connection and try again.':
    'Не удалось отправить. Проверьте соединение и попробуйте ещё раз.',
  'Could not start the live session.': 'Не удалось начать совместную игру.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Выбранные песни, общие с {bandNames}: {count}. Удаление уберёт их только из вашей библиотеки. В группах они останутся в последней опубликованной версии.',
  'Create new live session': 'Новая совместная игра',
  'Create new live session for {band}': 'Новая совместная игра группы {band}',
  Decline: 'Отклонить',
  'Decline and block': 'Отклонить и заблокировать',
  'Delete band…': 'Удалить группу…',
  "Delete band '{bandName}'?": 'Удалить группу «{bandName}»?',
  'Delete band content': 'Удалить песни группы',
  'Delete band content with the band': 'Удалить песни вместе с группой',
  Disconnect: 'Разорвать связь',
  'Disconnect and block': 'Разорвать связь и заблокировать',
  'Disconnect from {name}?': 'Разорвать связь? ({name})',
  'Disconnecting failed. Check your connection and try again.':
    'Не удалось разорвать связь. Проверьте соединение и попробуйте ещё раз.',
  'Display name': 'Имя для других',
  'Don’t remind me again': 'Больше не напоминать',
  'Edit member': 'Изменить участника',
  'e.g. Vocals, Bass, Keys': 'напр. вокал, бас, клавишные',
  'End session': 'Завершить игру',
  'End the live session for everyone': 'Завершить совместную игру для всех',
  "Enter someone's code": 'Ввести чужой код',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Каждая песня группы, которую вы ещё можете читать, попадёт в вашу библиотеку как отдельная. Сет-листы группы не остаются.',
  'Expires {when}': 'Действует до {when}',
  'Filter bands …': 'Фильтр групп…',
  'Filter by band': 'Фильтр по группе',
  'Follow leader': 'Идти за ведущим',
  'Following the leader': 'Идёт за ведущим',
  'From {senderName}': 'От: {senderName}',
  'Generate a code to share': 'Создать код, чтобы передать',
  'Harassment or hate': 'Травля или ненависть',
  'Illegal content or copyright infringement': 'Незаконное содержание или нарушение авторских прав',
  'Incoming shares': 'Полученное',
  'Invite code': 'Код приглашения',
  'Invite code has expired.': 'Срок действия приглашения истёк.',
  'Invite code is invalid or already used.': 'Код приглашения неверный или уже использован.',
  'Invite service is unavailable in this environment.': 'Приглашения здесь недоступны.',
  'Invite to band': 'Пригласить в группу',
  'Join a band': 'Вступить в группу',
  'Join a band with an invite code': 'Вступить в группу по коду приглашения',
  'Join session': 'Присоединиться',
  "Join the leader's live session — your app follows their song and transport":
    'Присоединиться к совместной игре: приложение идёт за песней и воспроизведением ведущего',
  'Jump back to the song the leader is currently on': 'Вернуться к песне, на которой сейчас ведущий',
  'Keep as personal copies': 'Оставить себе копии',
  'Keep in band': 'Оставить в группе',
  'Known musicians': 'Знакомые музыканты',
  Leader: 'Ведущий',
  'Leader appears offline': 'Ведущий, похоже, офлайн',
  'Leader: {name}': 'Ведёт: {name}',
  'Leave band …': 'Выйти из группы…',
  "Leave band '{bandName}'?": 'Выйти из группы «{bandName}»?',
  'Leave or end your current live session before joining another.':
    'Чтобы присоединиться к другой совместной игре, выйдите из нынешней или завершите её.',
  'Leave session': 'Выйти из игры',
  'Leave the live session — you stop following the leader, the session continues':
    'Выйти из совместной игры. Вы больше не идёте за ведущим, игра продолжается',
  'Live: {name} is leading': 'Вживую: ведёт {name}',
  'Live session': 'Совместная игра',
  Member: 'Участник',
  "Member '{name}' added": 'Добавлено в группу: {name}',
  "Member '{name}' removed": 'Больше не в группе: {name}',
  Members: 'Участники',
  'More actions': 'Другие действия',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} больше не сможет связаться с вами, что-то отправить или добавить вас в группу, и вы тоже. Ваша связь исчезнет, а непринятое будет отозвано. {name} об этом не узнает. Общие группы не изменятся; вы можете из них выйти.',
  '{name} is blocked.': 'Заблокировано: {name}.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} больше не имеет с вами связи. Ничего не отправлено.',
  '{name} wants to lead the session': '{name} хочет вести игру',
  'New Band': 'Новая группа',
  'New band': 'Новая группа',
  'No active session': 'Совместной игры нет',
  'No band': 'Без группы',
  'No bands': 'Нет групп',
  '(no connection)': '(без связи)',
  'No connections yet.': 'Контактов пока нет.',
  'No connections yet. Tap Connect to add a musician.':
    'Контактов пока нет. Нажмите «Связаться», чтобы добавить музыканта.',
  'No new shares.': 'Ничего нового.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'У этой группы пока нет песен. Добавьте их в один из её сет-листов, чтобы поделиться.',
  'Not following': 'Не идёт за ведущим',
  'Observer only — viewers cannot start a session.':
    'Только просмотр: зрители не могут начать совместную игру.',
  ' - offline': ' - офлайн',
  'offline · no live connectivity': 'офлайн · нет живой связи',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Один из выбранных контактов больше не связан с вами. Ничего не отправлено.',
  'online · no peers visible': 'онлайн · других не видно',
  'online · peers visible': 'онлайн · других видно',
  "Only the band's owner can do this.": 'Это может сделать только владелец группы.',
  "Only the band's owner or admin can do this.": 'Это может сделать только владелец или админ группы.',
  Paused: 'Пауза',
  Playing: 'Играет',
  'Read the full terms': 'Прочитать условия полностью',
  'Read-only band song': 'Песня группы, только для чтения',
  'Refresh connections': 'Обновить контакты',
  'Refresh incoming shares': 'Обновить полученное',
  Reject: 'Отказать',
  'Relink to a library song': 'Привязать к песне из библиотеки',
  'Remove from band?': 'Убрать из группы?',
  'Remove from band|band songs': 'Убрать из группы',
  'Remove from band|library': 'Убрать из группы',
  'Remove member': 'Убрать участника',
  'Remove member?': 'Убрать участника?',
  'Remove {name} from the band? They will lose access immediately.':
    'Убрать из группы: {name}? Доступ пропадёт сразу.',
  'Remove session member': 'Убрать из совместной игры',
  'Remove|song': 'Убрать',
  'Report…': 'Пожаловаться…',
  'Report {name}': 'Пожаловаться: {name}',
  'Request session lead': 'Хочу вести',
  'Required — the name shown in this band': 'Обязательно: имя, которое видно в этой группе',
  'Restore this archived band to the active list': 'Вернуть эту архивную группу в список',
  'Role / instrument': 'Роль / инструмент',
  'Role for the invitee': 'Роль приглашённого',
  'Search connections…': 'Поиск контактов…',
  'Select a band from the sidebar, or create one.': 'Выберите группу из списка или создайте новую.',
  'Send report|member': 'Отправить жалобу',
  'Send|share': 'Отправить',
  'Sexual or violent content': 'Сексуальное содержание или насилие',
  'Share "{name}"': 'Поделиться песней «{name}»',
  'Share setlist': 'Поделиться сет-листом',
  'Share setlist "{name}"': 'Поделиться сет-листом «{name}»',
  'Share song': 'Поделиться песней',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Передайте код любым способом, которому доверяете. Воспользоваться им может каждый, у кого он есть.',
  'Share|general': 'Поделиться',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Общий доступ, контакты и группы позволяют обмениваться с другими песнями, сет-листами и заметками. Продолжая, вы принимаете условия использования Versaloom. Коротко: делитесь только тем, чем имеете право, ничем незаконным, сексуальным, разжигающим ненависть или жестоким, и не пишите тем, кто этого не хочет. В любой момент можно пожаловаться на содержание или заблокировать аккаунт; жалобы мы рассматриваем в течение 24 часов.',
  'Sharing is suspended for your account. Please contact support.':
    'Для вашего аккаунта общий доступ приостановлен. Напишите в поддержку.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Показывает вкладку «Группы» с участниками и совместной игрой. Если выключить, вкладка будет называться «Люди» и в ней останутся только знакомые музыканты, с которыми вы делитесь.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Шесть символов, заглавные или строчные буквы. Дефисы не важны.',
  'Snap to leader': 'К ведущему',
  'Something else': 'Другое',
  'Song no longer available': 'Песня больше недоступна',
  'Source in trash': 'Источник в корзине',
  'Spam or unwanted contact': 'Спам или нежелательные сообщения',
  'Start a live session — you become the leader and other members follow you':
    'Начать совместную игру: вы ведёте, остальные идут за вами',
  'Start live session': 'Начать совместную игру',
  'Syncing band song…': 'Синхронизация песни группы…',
  'Take over': 'Вести дальше',
  'Take over leadership — only available when the leader looks offline':
    'Стать ведущим. Можно, только когда ведущий, похоже, офлайн',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Расскажите, что не так. Мы рассматриваем каждую жалобу в течение 24 часов. {name} не узнает, от кого она.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Спасибо, жалоба отправлена. Мы рассмотрим её в течение 24 часов.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Ключ шифрования группы ещё не дошёл до этого устройства. Он придёт, как только кто-нибудь из группы откроет свежую версию Versaloom.',
  "The item you're looking for is no longer available.": 'Этого здесь больше нет.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Песню включает и останавливает ведущий. Чтобы играть самостоятельно, выключите «Идти за ведущим».',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Песня из библиотеки, от которой взята эта, в корзине. Группа по-прежнему видит последнюю опубликованную версию. Новые правки дойдут до неё, когда вы восстановите песню, привяжете к другой или уберёте из группы.',
  'The report could not be sent. Check your connection and try again.':
    'Не удалось отправить жалобу. Проверьте соединение и попробуйте ещё раз.',
  'The report includes the shared content, so we can see what you saw.':
    'К жалобе прилагается присланное, чтобы мы видели то же, что и вы.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Сервер общего доступа сейчас недоступен. Если это сборка для разработки, разверните Edge-функцию direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Этот сет-лист группы вы можете только читать. Менять его может владелец или админ группы.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Этот контакт больше не связан с вами, поэтому добавить его в группу нельзя.',
  '“{title}” is now the source for this band song': 'Источник этой песни группы теперь «{title}»',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    'Песня «{title}» общая с группой {bandName}. Удаление уберёт её только из вашей библиотеки. В группе она останется в последней опубликованной версии.',
  '“{title}” removed from {bandName}': 'Песня «{title}» убрана из группы {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    'Песня «{title}» исчезнет из сет-листов группы {bandName} и перестанет быть общей. Участники её больше не увидят. Ваш экземпляр останется в библиотеке.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Этой песни нет ни в одном сет-листе группы. Остальные участники игры её не видят.',
  'Too many attempts. Please wait a moment.|invite': 'Слишком много попыток. Подождите немного.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Слишком много приглашений подряд. Подождите минуту и попробуйте ещё раз.',
  'Transfer band ownership': 'Передать группу',
  Unblock: 'Разблокировать',
  'Unblocking failed. Check your connection and try again.':
    'Не удалось разблокировать. Проверьте соединение и попробуйте ещё раз.',
  'Unknown account': 'Неизвестный аккаунт',
  Validity: 'Срок действия',
  Viewer: 'Зритель',
  'Waiting for the current leader to respond…': 'Ждём ответа ведущего…',
  'What happened? (optional)': 'Что случилось? (необязательно)',
  'What should happen to the songs and setlists this band contains?':
    'Что сделать с песнями и сет-листами этой группы?',
  '(you)': '(вы)',
  'You are leading.': 'Вы ведёте.',
  'You are now a member of this band.': 'Теперь вы участник этой группы.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Кто в совместной игре идёт за ведущим, не может создавать, импортировать и менять песни. Нажмите «Хочу вести» или выйдите из игры.',
  "You can't redeem your own invite.": 'Нельзя воспользоваться собственным приглашением.',
  'You do not have permission for this action.': 'У вас нет на это разрешения.',
  "You don't have permission to redeem invites.": 'У вас нет разрешения пользоваться приглашениями.',
  'You have not blocked anyone.': 'Вы никого не заблокировали.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Вы исчезнете друг у друга из списка «Люди» и не сможете делиться, пока не свяжетесь по новому коду.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Не удалось сохранить ваше согласие. Проверьте соединение и попробуйте ещё раз.',
  'Your connect code': 'Ваш код для связи',
  "Your role in this band doesn't allow this action.": 'Ваша роль в этой группе этого не позволяет.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'С аккаунтом можно отправлять песни и сет-листы другим музыкантам и получать их.',
  'This is your own code. The other musician enters it.':
    'Это ваш собственный код. Его вводит другой человек.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Это повреждено, поэтому ничего не добавлено. Попросите отправить ещё раз.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Это слишком много для отправки. Ноты могут занимать до 25 МБ, а в сет-листе может быть до 200 песен с нотами.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Не удалось загрузить то, что вам прислали. Обновите или попробуйте позже.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Свяжитесь с музыкантом по коду. Тогда вы сможете отправлять друг другу песни и сет-листы.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Ваш аккаунт существует только на этом компьютере: воспользоваться кодом могут только другие аккаунты этого компьютера.',
  'The code connects you with one musician. For the next one, make another.':
    'Код связывает вас с одним музыкантом. Для следующего создайте новый.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'То, что вы отправляете, не зашифровано на сервере, чтобы можно было рассматривать жалобы. Оно лежит там до 30 дней.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Ваш аккаунт существует только на этом компьютере, и эта жалоба тоже: её никто не рассмотрит. Нам можно написать на {supportEmail}.',
  'Terms of use': 'Условия использования',
  'Songs and setlists that other musicians send you appear here.':
    'Здесь появляются песни и сет-листы от других музыкантов.',
  'The report was stored on this computer.': 'Жалоба сохранена на этом компьютере.',
  'Add a band': 'Добавить группу',
  'Deleted bands': 'Удалённые группы',
  'Description|band': 'Описание',
  'Leave band': 'Выйти из группы',
  'Delete band': 'Удалить группу',
  'Create invite': 'Создать приглашение',
  'Another code': 'Ещё один код',
  'No members yet.': 'Участников пока нет.',
  'Each member is asked the same, and you can restore the band later.':
    'Каждый участник увидит тот же вопрос, а группу потом можно восстановить.',
  "Band '{bandName}' was deleted by its owner": 'Владелец удалил группу «{bandName}»',
  'An invite code has six characters. Please check it.': 'В коде приглашения шесть символов. Проверьте его.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Ваш аккаунт существует только на этом компьютере: вступить можно только в группы других его аккаунтов.',
  '{role}: one musician can join with this code.': '{role}: по этому коду может вступить один человек.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Меняет все песни и сет-листы группы, приглашает и убирает участников.',
  'For those who play in the band: reads all songs and setlists.':
    'Для тех, кто играет в группе: читает все песни и сет-листы.',
  'For guests and technicians: reads the same, and never leads.':
    'Для гостей и техников: читает то же самое, но никогда не ведёт.',
  '{name} joins the band with her account at once.': '{name} сразу вступает в группу со своим аккаунтом.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Нот ещё нет на этом устройстве. Попробуйте ещё раз, когда они здесь откроются.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ и ♯ действуют только для вас. Тональность и каподастр меняют песню для всей группы.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ и ♯ действуют только для вас. Тональность и каподастр определяет тот, кто управляет группой.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Группа не приняла вашу правку песни «{title}»: ваша роль этого не позволяет. Написанное сохранено в вашей библиотеке.',
  'You have left {bandName}.': 'Вы больше не в группе {bandName}.',
  'Share “{title}” with {bandName}?': 'Поделиться сет-листом «{title}» с группой {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Группа получит сет-лист с песнями, но без этих:',
  'The other members cannot read {titles}.': 'Другие участники не могут прочитать: {titles}.',
  'It is a song of another band': 'Это песня другой группы',
  'The pages of the sheet stay with you': 'Страницы нот остаются у вас',
  'Take “{title}” out of {bandName}?': 'Забрать сет-лист «{title}» из группы {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Сет-лист вернётся к тому, кто его составил, а другие участники его лишатся. Песни останутся в группе.',
  'Take out|setlist': 'Забрать',
  '“{title}” is now a setlist of {bandName}.': '«{title}» теперь сет-лист группы {bandName}.',
} satisfies Translations
