/*
 * Holds the Ukrainian texts for controlling the app by foot pedal, MIDI and OSC. The wording
 * follows the direction of a message: "Прийом" marks what comes in and triggers an action,
 * "Надсилання" what goes out on an app event. Actions are mostly phrased as commands, such as
 * "Увімкнути метроном", while events report something that has happened, such as "Відтворення
 * почалося"; keeping the two apart lets a user tell a trigger from its result. Hints quote button
 * and option names, so a renamed label has to be changed in those hints too.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so "Any" and "any" are two entries: the first is masculine,
 * "Будь-який", the second neuter, "будь-яке", and merging them would break agreement with the noun
 * meant. Hints quote "Будь-який", "Будь-який пристрій", "Додати" and "Навчити" exactly as their
 * own entries spell them. Protocol notation must survive translation: in "i:1, f:0.5, s:text" the
 * letter before the colon gives the argument type, and example addresses such as /song/select stay
 * in Latin script. The "Last input" key with an arrow has two spaces on each side of it;
 * collapsing them in the key would make it a different key.
 */
export default {
  Action: 'Дія',
  Add: 'Додати',
  'Add target': 'Додати ціль',
  Address: 'Адреса',
  Any: 'Будь-який',
  any: 'будь-яке',
  'Any device': 'Будь-який пристрій',
  'Argument match': 'Значення аргументу',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Аргументи для надсилання, через кому: i:1, f:0.5, s:text або T, F, N, I.',
  'Arguments (t:value, …)': 'Аргументи (t:значення, …)',
  Channel: 'Канал',
  '{deviceName} (offline)': '{deviceName} (офлайн)',
  Double: 'Двічі',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Керуйте Versaloom з OSC-контролерів (TouchOSC, Reaper, QLab, світлові пульти) та надсилайте OSC за подіями застосунку. Стандартно вимкнено.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Увімкніть MIDI на бічній панелі, щоб змінювати призначення та приймати повідомлення.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Увімкніть OSC на бічній панелі, щоб змінювати призначення та приймати повідомлення.',
  Event: 'Подія',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Перший аргумент, на який реагує цей рядок. Торкніться, щоб перемкнути між будь-яким аргументом і 1.',
  'First setlist entry': 'Перша позиція сет-листа',
  'Footswitch / pedals': 'Педалі',
  'Footswitch mappings': 'Призначення педалі',
  host: 'хост',
  Inbound: 'Прийом',
  'Inbound — MIDI triggers app actions': 'Прийом: MIDI керує застосунком',
  'Inbound — OSC triggers app actions': 'Прийом: OSC керує застосунком',
  Inputs: 'Входи',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Вид повідомлення MIDI: нота, контролер (CC), зміна програми (PC) або транспорт.',
  'Last inbound:': 'Останнє отримане:',
  'Last input: —': 'Останній сигнал: —',
  'Last input: {input}': 'Останній сигнал: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Останній сигнал: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Остання позиція сет-листа',
  'Learn from next keypress': 'Навчити з наступної клавіші',
  'Learn from next MIDI message': 'Навчити з наступного повідомлення MIDI',
  'Learn from next OSC message': 'Навчити з наступного повідомлення OSC',
  'Long hold': 'Довго',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Призначте педалям, що працюють як клавіатура, дії застосунку та керуйте ним ногою. Стандартно вимкнено, бо педаль є мало в кого.',
  'Metronome off': 'Вимкнути метроном',
  'Metronome on': 'Увімкнути метроном',
  'Metronome on / off': 'Метроном увімк. / вимк.',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Канал MIDI, 1–16. Start, Continue і Stop на нього не зважають.',
  'MIDI control': 'Керування MIDI',
  'New target': 'Нова ціль',
  'Next setlist entry': 'Наступна позиція сет-листа',
  'Next song': 'Наступна пісня',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Педаль ще не має призначень. Натисніть “Додати”, а потім у рядку “Навчити”, щоб упіймати клавішу.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Призначень для прийому ще немає. Натисніть “Додати”, а потім у рядку “Навчити”, щоб упіймати повідомлення.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Призначень для прийому ще немає. Натисніть “Додати”, а потім у рядку “Навчити”, щоб упіймати вхідне повідомлення OSC.',
  'No match found.': 'Нічого не знайдено.',
  'No outbound mappings yet.': 'Призначень для надсилання ще немає.',
  'No ports configured': 'Порти не налаштовано',
  'No ports detected': 'Портів не знайдено',
  'Note / CC': 'Нота / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Номер ноти, контролера або програми (0–127), залежно від типу.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Відкриває порти для прийому OSC і цілі для надсилання. Якщо вимкнути, застосунок не приймає й не надсилає OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Відкриває системне MIDI, щоб позначені порти могли приймати й надсилати. Якщо вимкнути, ніщо не шукається, не приймається й не надсилається.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Адреса OSC, на яку реагує цей рядок, напр. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Адреса OSC для надсилання, напр. /song/select.',
  'OSC control': 'Керування OSC',
  'OSC Settings': 'Налаштування OSC',
  Outbound: 'Надсилання',
  'Outbound — app events emit MIDI': 'Надсилання: застосунок надсилає MIDI',
  'Outbound — app events emit OSC': 'Надсилання: застосунок надсилає OSC',
  'Output enabled': 'Вихід увімкнено',
  Outputs: 'Виходи',
  Owner: 'Власник',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'З’єднайте педаль як клавіатуру Bluetooth (або через USB). AirTurn: виберіть режим HID Keyboard. MIDI-педалі налаштовуються на сторінці MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Грати / пауза',
  'Playback started': 'Відтворення почалося',
  'Playback stopped': 'Відтворення зупинено',
  port: 'порт',
  '— press Learn —': '— натисніть “Навчити” —',
  'Previous setlist entry': 'Попередня позиція сет-листа',
  'Previous song': 'Попередня пісня',
  'Rescan available MIDI input and output ports': 'Знову знайти входи й виходи MIDI',
  'Reset to defaults': 'Повернути стандартні',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Надсилає повідомлення /vellario/panic до всіх увімкнених цілей. У багатьох програмах воно означає “зупинити все”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Надсилає “All Notes Off” і “All Sound Off” на всіх каналах до всіх увімкнених виходів, якщо якась нота зависла.',
  'Setlist entry changed': 'Змінено позицію сет-листа',
  Single: 'Один раз',
  'Song selected': 'Вибрано пісню',
  Start: 'Початок',
  'Stop|footswitch': 'Стоп',
  'Stop|general': 'Стоп',
  'TCP listen port': 'Порт прийому TCP',
  'TCP/SLIP listener': 'Прийом TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Порт прийому, на який реагує цей рядок. “Будь-який” — це всі ввімкнені порти.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Вхід MIDI, який слухає цей рядок. “Будь-який пристрій” — це всі ввімкнені входи.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Вихід MIDI, на який надсилає цей рядок. “Будь-який пристрій” — це всі ввімкнені виходи.',
  'The target this row sends to. Any sends to every enabled target.':
    'Ціль, до якої надсилає цей рядок. “Будь-який” — це всі ввімкнені цілі.',
  'Theater mode off': 'Вимкнути режим сцени',
  'Theater mode on': 'Увімкнути режим сцени',
  'Theater: next page': 'Сцена: наступна сторінка',
  'Theater: previous page': 'Сцена: попередня сторінка',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Повідомлення йдуть лише до виходів, увімкнених на бічній панелі.',
  'Toggle Theater mode': 'Режим сцени увімк. / вимк.',
  Trigger: 'Натискання',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI керує застосунком, а застосунок надсилає MIDI за своїми подіями. Стандартно вимкнено, бо MIDI-контролер є мало в кого.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Натискання педалі виконують призначені їм дії. Якщо вимкнути, педаль нічого не запускає.',
  Type: 'Тип',
  'UDP listen port': 'Порт прийому UDP',
  Value: 'Значення',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity або значення контролера, на яке реагує цей рядок. Торкніться, щоб перемкнути між будь-яким значенням і 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity або значення контролера для надсилання, 0–127.',
  'Waiting for key…': 'Очікування клавіші…',
  'Waiting for MIDI…': 'Очікування MIDI…',
  'Waiting for OSC…': 'Очікування OSC…',
  'Turn on': 'Увімкнути',
  Learn: 'Навчити',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Браузер не дозволяє Versaloom користуватися MIDI-пристроями. Дозвольте їх у налаштуваннях цієї сторінки, біля адреси, і спробуйте ще раз.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'На цьому комп’ютері не знайдено MIDI або цей браузер його не знає.',
  'Another program uses this port. Close it, or choose another port below.':
    'Цим портом користується інша програма. Закрийте її або виберіть нижче інший порт.',
  'This port could not be opened.': 'Не вдалося відкрити цей порт.',
  Mappings: 'Призначення',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Браузер зараз запитає, чи може Versaloom керувати вашими MIDI-пристроями. Дозвольте це: інакше застосунок не почує ані педалі, ані клавіатури, ані пада. Versaloom не змінює налаштувань ваших пристроїв.',
  'MIDI control is on, but the browser has to allow it again.':
    'Керування MIDI увімкнено, але браузер має знову його дозволити.',
  'Allow MIDI': 'Дозволити MIDI',
} satisfies Translations
