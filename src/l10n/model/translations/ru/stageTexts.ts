/*
 * Supplies Russian wording for MIDI, OSC, footswitch, setlist and theater-mode screens as one
 * plain object, with no logic of its own. The property name is the English text, in places
 * followed by a bar and a context word, and the value is the Russian text shown in its place.
 * Lookup therefore depends on the exact characters of the key, including capitals, dashes,
 * ellipses and curly quotes. Names in braces are slots for runtime values and read the same in key
 * and value. The import is type-only, so it is erased on compilation and the module loads nothing
 * at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some values quote others, so they must change together: the three empty-mapping hints name
 * «Добавить» and «Научить», the values of Add and Learn, and the port and target hints name
 * «Любой», the value of Any. Capitals separate keys too: Any gives «Любой», any gives «любое».
 * Text after a bar tells uses of one English word apart, so Stop|footswitch and Stop|general can
 * diverge although both now read «Стоп». Protocol text such as /vellario/panic, i:1 or CC stays
 * untranslated because users must type or recognise it literally. The closing satisfies checks the
 * object against Translations while keeping its own inferred keys.
 */
export default {
  Action: 'Действие',
  Add: 'Добавить',
  'Add target': 'Добавить цель',
  Address: 'Адрес',
  Any: 'Любой',
  any: 'любое',
  'Any device': 'Любое устройство',
  'Argument match': 'Значение аргумента',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Аргументы для отправки, через запятую: i:1, f:0.5, s:text или T, F, N, I.',
  'Arguments (t:value, …)': 'Аргументы (t:значение, …)',
  Channel: 'Канал',
  '{deviceName} (offline)': '{deviceName} (офлайн)',
  Double: 'Дважды',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Управляйте Versaloom с OSC-контроллеров (TouchOSC, Reaper, QLab, световые пульты) и отправляйте OSC по событиям приложения. Стандартно выключено.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Включите MIDI на боковой панели, чтобы менять назначения и принимать сообщения.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Включите OSC на боковой панели, чтобы менять назначения и принимать сообщения.',
  Event: 'Событие',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Первый аргумент, на который реагирует эта строка. Коснитесь, чтобы переключить между любым аргументом и 1.',
  'First setlist entry': 'Первая позиция сет-листа',
  'Footswitch / pedals': 'Педали',
  'Footswitch mappings': 'Назначения педали',
  host: 'хост',
  Inbound: 'Приём',
  'Inbound — MIDI triggers app actions': 'Приём: MIDI управляет приложением',
  'Inbound — OSC triggers app actions': 'Приём: OSC управляет приложением',
  Inputs: 'Входы',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Вид сообщения MIDI: нота, контроллер (CC), смена программы (PC) или транспорт.',
  'Last inbound:': 'Последнее принятое:',
  'Last input: —': 'Последний сигнал: —',
  'Last input: {input}': 'Последний сигнал: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Последний сигнал: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Последняя позиция сет-листа',
  'Learn from next keypress': 'Научить по следующей клавише',
  'Learn from next MIDI message': 'Научить по следующему сообщению MIDI',
  'Learn from next OSC message': 'Научить по следующему сообщению OSC',
  'Long hold': 'Долго',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Назначьте педалям, которые работают как клавиатура, действия приложения и управляйте им ногой. Стандартно выключено, потому что педаль есть мало у кого.',
  'Metronome off': 'Выключить метроном',
  'Metronome on': 'Включить метроном',
  'Metronome on / off': 'Метроном вкл. / выкл.',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Канал MIDI, 1–16. Start, Continue и Stop его не учитывают.',
  'MIDI control': 'Управление MIDI',
  'New target': 'Новая цель',
  'Next setlist entry': 'Следующая позиция сет-листа',
  'Next song': 'Следующая песня',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'У педали пока нет назначений. Нажмите «Добавить», а потом в строке «Научить», чтобы поймать клавишу.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Назначений для приёма пока нет. Нажмите «Добавить», а потом в строке «Научить», чтобы поймать сообщение.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Назначений для приёма пока нет. Нажмите «Добавить», а потом в строке «Научить», чтобы поймать входящее сообщение OSC.',
  'No match found.': 'Ничего не найдено.',
  'No outbound mappings yet.': 'Назначений для отправки пока нет.',
  'No ports configured': 'Порты не настроены',
  'No ports detected': 'Порты не найдены',
  'Note / CC': 'Нота / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Номер ноты, контроллера или программы (0–127), в зависимости от типа.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Открывает порты для приёма OSC и цели для отправки. Если выключить, приложение не принимает и не отправляет OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Открывает системное MIDI, чтобы отмеченные порты могли принимать и отправлять. Если выключить, ничего не ищется, не принимается и не отправляется.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Адрес OSC, на который реагирует эта строка, напр. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Адрес OSC для отправки, напр. /song/select.',
  'OSC control': 'Управление OSC',
  'OSC Settings': 'Настройки OSC',
  Outbound: 'Отправка',
  'Outbound — app events emit MIDI': 'Отправка: приложение отправляет MIDI',
  'Outbound — app events emit OSC': 'Отправка: приложение отправляет OSC',
  'Output enabled': 'Выход включён',
  Outputs: 'Выходы',
  Owner: 'Владелец',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Подключите педаль как клавиатуру Bluetooth (или через USB). AirTurn: выберите режим HID Keyboard. MIDI-педали настраиваются на странице MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Играть / пауза',
  'Playback started': 'Воспроизведение началось',
  'Playback stopped': 'Воспроизведение остановлено',
  port: 'порт',
  '— press Learn —': '— нажмите «Научить» —',
  'Previous setlist entry': 'Предыдущая позиция сет-листа',
  'Previous song': 'Предыдущая песня',
  'Rescan available MIDI input and output ports': 'Снова найти входы и выходы MIDI',
  'Reset to defaults': 'Сбросить до стандартных',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Отправляет сообщение /vellario/panic всем включённым целям. Во многих программах оно значит «остановить всё».',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Отправляет «All Notes Off» и «All Sound Off» на всех каналах на все включённые выходы, если какая-то нота зависла.',
  'Setlist entry changed': 'Сменилась позиция сет-листа',
  Single: 'Один раз',
  'Song selected': 'Выбрана песня',
  Start: 'Начало',
  'Stop|footswitch': 'Стоп',
  'Stop|general': 'Стоп',
  'TCP listen port': 'Порт приёма TCP',
  'TCP/SLIP listener': 'Приём TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Порт приёма, на который реагирует эта строка. «Любой» — это все включённые порты.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Вход MIDI, который слушает эта строка. «Любое устройство» — это все включённые входы.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Выход MIDI, на который отправляет эта строка. «Любое устройство» — это все включённые выходы.',
  'The target this row sends to. Any sends to every enabled target.':
    'Цель, которой отправляет эта строка. «Любой» — это все включённые цели.',
  'Theater mode off': 'Выключить режим сцены',
  'Theater mode on': 'Включить режим сцены',
  'Theater: next page': 'Сцена: следующая страница',
  'Theater: previous page': 'Сцена: предыдущая страница',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Сообщения идут только на выходы, включённые на боковой панели.',
  'Toggle Theater mode': 'Режим сцены вкл. / выкл.',
  Trigger: 'Нажатие',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI управляет приложением, а приложение отправляет MIDI по своим событиям. Стандартно выключено, потому что MIDI-контроллер есть мало у кого.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Нажатия педали выполняют назначенные им действия. Если выключить, педаль ничего не запускает.',
  Type: 'Тип',
  'UDP listen port': 'Порт приёма UDP',
  Value: 'Значение',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity или значение контроллера, на которое реагирует эта строка. Коснитесь, чтобы переключить между любым значением и 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity или значение контроллера для отправки, 0–127.',
  'Waiting for key…': 'Ожидание клавиши…',
  'Waiting for MIDI…': 'Ожидание MIDI…',
  'Waiting for OSC…': 'Ожидание OSC…',
  'Turn on': 'Включить',
  Learn: 'Научить',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Браузер не разрешает Versaloom пользоваться MIDI-устройствами. Разрешите их в настройках этой страницы, рядом с адресом, и попробуйте ещё раз.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'На этом компьютере не найдено MIDI, или этот браузер его не знает.',
  'Another program uses this port. Close it, or choose another port below.':
    'Этим портом пользуется другая программа. Закройте её или выберите ниже другой порт.',
  'This port could not be opened.': 'Не удалось открыть этот порт.',
  Mappings: 'Назначения',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Браузер сейчас спросит, может ли Versaloom управлять вашими MIDI-устройствами. Разрешите это: иначе ни педаль, ни клавиатура, ни пэд не дойдут до приложения. Versaloom не меняет настроек ваших устройств.',
  'MIDI control is on, but the browser has to allow it again.':
    'Управление MIDI включено, но браузер должен снова его разрешить.',
  'Allow MIDI': 'Разрешить MIDI',
} satisfies Translations
