/*
 * Simplified Chinese texts for hands-free and stage control: footswitch, MIDI and OSC mappings,
 * their ports and targets, and the app actions and events they connect. Inbound is rendered as 接收
 * and outbound as 发送 throughout the mapping texts, which keeps the two directions apart for the
 * reader. Field labels, hints, empty-list messages and browser permission notices sit together
 * because the hints quote the labels. Protocol names and message names such as HID Keyboard, All
 * Notes Off and Start stay in English, so users can match them with their devices.
 */
import type { Translations } from '../../messages.ts'

/**
 * Hints quote other entries word for word: “添加” is the value of Add, “学习” of Learn, “任意” of Any
 * and “任意设备” of 'Any device'. Change a label and the sentences quoting it must follow, or users
 * will look for a button that isn't there. Any and any are separate keys, because property names
 * are case-sensitive. OSC addresses, type tags like i:1 and f:0.5, and the ranges 1–16 and 0–127
 * are literal input rules, so they are copied unchanged. The double spaces around the arrow in
 * 'Last input: {input}  →  {trigger} · {action}' belong to the key; closing them up makes another
 * key.
 */
export default {
  Action: '操作',
  Add: '添加',
  'Add target': '添加目标',
  Address: '地址',
  Any: '任意',
  any: '任意',
  'Any device': '任意设备',
  'Argument match': '参数匹配',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    '要发送的参数，用逗号分隔：i:1, f:0.5, s:text，或 T, F, N, I。',
  'Arguments (t:value, …)': '参数（类型:值, …）',
  Channel: '通道',
  '{deviceName} (offline)': '{deviceName}（离线）',
  Double: '双击',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    '用 OSC 控制器（TouchOSC、Reaper、QLab、灯光控台）操作 Versaloom，并在应用事件发生时发送 OSC。需要时再开启。',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    '请在侧边栏启用 MIDI，才能编辑映射和接收消息。',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    '请在侧边栏启用 OSC，才能编辑映射和接收消息。',
  Event: '事件',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    '触发此行的第一个参数。点按可在“任意”和 1 之间切换。',
  'First setlist entry': '歌单第一首',
  'Footswitch / pedals': '脚踏开关 / 踏板',
  'Footswitch mappings': '脚踏开关映射',
  host: '主机',
  Inbound: '接收',
  'Inbound — MIDI triggers app actions': '接收：用 MIDI 触发应用操作',
  'Inbound — OSC triggers app actions': '接收：用 OSC 触发应用操作',
  Inputs: '输入',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDI 消息的种类：音符、控制器（CC）、音色切换（PC）或走带控制。',
  'Last inbound:': '最近收到：',
  'Last input: —': '最近输入：—',
  'Last input: {input}': '最近输入：{input}',
  'Last input: {input}  →  {trigger} · {action}': '最近输入：{input}  →  {trigger} · {action}',
  'Last setlist entry': '歌单最后一首',
  'Learn from next keypress': '学习下一个按键',
  'Learn from next MIDI message': '学习下一条 MIDI 消息',
  'Learn from next OSC message': '学习下一条 OSC 消息',
  'Long hold': '长按',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    '把键盘式脚踏开关映射到应用操作，免手动控制。有踏板时再开启。',
  'Metronome off': '关闭节拍器',
  'Metronome on': '开启节拍器',
  'Metronome on / off': '开 / 关节拍器',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI 通道，1–16。Start、Continue 和 Stop 会忽略它。',
  'MIDI control': 'MIDI 控制',
  'New target': '新目标',
  'Next setlist entry': '歌单下一首',
  'Next song': '下一首歌',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    '还没有脚踏开关映射。按“添加”，然后在该行按“学习”来捕捉按键。',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    '还没有接收映射。按“添加”，然后在该行按“学习”来捕捉消息。',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    '还没有接收映射。按“添加”，然后在该行按“学习”来捕捉收到的 OSC 消息。',
  'No match found.': '没有找到。',
  'No outbound mappings yet.': '还没有发送映射。',
  'No ports configured': '没有配置端口',
  'No ports detected': '没有检测到端口',
  'Note / CC': '音符 / CC',
  'Note, controller or program number (0–127), depending on the type.':
    '音符、控制器或音色编号（0–127），取决于类型。',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    '打开 OSC 监听端口和发送目标。关闭时，应用既不接收也不发送 OSC。',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    '打开系统的 MIDI，让你勾选的端口可以收发。关闭时，不扫描、不接收也不发送。',
  'OSC address this row reacts to, e.g. /transport/play.': '此行响应的 OSC 地址，如 /transport/play。',
  'OSC address to send, e.g. /song/select.': '要发送的 OSC 地址，如 /song/select。',
  'OSC control': 'OSC 控制',
  'OSC Settings': 'OSC 设置',
  Outbound: '发送',
  'Outbound — app events emit MIDI': '发送：应用事件发出 MIDI',
  'Outbound — app events emit OSC': '发送：应用事件发出 OSC',
  'Output enabled': '启用输出',
  Outputs: '输出',
  Owner: '拥有者',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    '将脚踏开关配对为蓝牙键盘（或插上 USB）。AirTurn：使用 HID Keyboard 模式。MIDI 脚踏开关请用 MIDI 标签页。',
  Panic: '紧急停止',
  'Play / Pause': '播放 / 暂停',
  'Playback started': '开始播放',
  'Playback stopped': '停止播放',
  port: '端口',
  '— press Learn —': '— 按“学习” —',
  'Previous setlist entry': '歌单上一首',
  'Previous song': '上一首歌',
  'Rescan available MIDI input and output ports': '重新扫描可用的 MIDI 输入和输出端口',
  'Reset to defaults': '恢复默认',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    '向所有已启用的目标发送 /vellario/panic，许多软件会把它绑定为“全部停止”。',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    '向所有已启用输出的每个通道发送 All Notes Off 和 All Sound Off，用于有音停不下来时。',
  'Setlist entry changed': '切换歌单歌曲',
  Single: '单击',
  'Song selected': '选中歌曲',
  Start: '开始',
  'Stop|footswitch': '停止',
  'Stop|general': '停止',
  'TCP listen port': 'TCP 监听端口',
  'TCP/SLIP listener': 'TCP/SLIP 监听',
  'The listen port this row reacts to. Any matches every enabled port.':
    '此行响应的监听端口。“任意”对应所有已启用的端口。',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    '此行监听的 MIDI 输入。“任意设备”对应所有已启用的输入。',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    '此行发送到的 MIDI 输出。“任意设备”会发送到所有已启用的输出。',
  'The target this row sends to. Any sends to every enabled target.':
    '此行发送到的目标。“任意”会发送到所有已启用的目标。',
  'Theater mode off': '关闭演出模式',
  'Theater mode on': '开启演出模式',
  'Theater: next page': '演出：下一页',
  'Theater: previous page': '演出：上一页',
  'Tip: messages sent only to outputs enabled in the sidebar.': '提示：消息只发送到侧边栏中启用的输出。',
  'Toggle Theater mode': '开关演出模式',
  Trigger: '触发方式',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    '用收到的 MIDI 触发应用操作，并在应用事件发生时发送 MIDI。有 MIDI 控制器时再开启。',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    '踩下脚踏开关时，执行你映射的操作。关闭时，踩下不会触发任何映射的操作。',
  Type: '类型',
  'UDP listen port': 'UDP 监听端口',
  Value: '值',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    '触发此行的力度或控制器值。点按可在“任意”和 127 之间切换。',
  'Velocity or controller value to send, 0–127.': '要发送的力度或控制器值，0–127。',
  'Waiting for key…': '等待按键…',
  'Waiting for MIDI…': '等待 MIDI…',
  'Waiting for OSC…': '等待 OSC…',
  'Turn on': '开启',
  Learn: '学习',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    '浏览器不让 Versaloom 使用 MIDI 设备。请在地址旁的本页设置中允许，然后重试。',
  'No MIDI was found on this computer, or this browser does not know it.':
    '这台电脑上没有 MIDI，或此浏览器不支持。',
  'Another program uses this port. Close it, or choose another port below.':
    '其他程序正在使用此端口。请关闭它，或在下面选择其他端口。',
  'This port could not be opened.': '无法打开此端口。',
  Mappings: '映射',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    '浏览器接下来会询问是否允许 Versaloom 控制你的 MIDI 设备。请允许，否则踏板、键盘和打击垫都无法操作应用。Versaloom 不会更改你设备上的设置。',
  'MIDI control is on, but the browser has to allow it again.': 'MIDI 控制已开启，但需要浏览器再次允许。',
  'Allow MIDI': '允许 MIDI',
} satisfies Translations
