/*
 * Holds the Japanese labels, hints and messages for controlling the app by foot pedal, MIDI and
 * OSC. The texts follow one mapping row from both sides: inbound wording describes a message that
 * triggers an app action, outbound wording an app event that sends a message. Hints explain the
 * fields of a row and quote the labels of its controls, so labels and hints have to change
 * together. Nothing here reads a port or sends a message; the object is constant text, checked
 * against the imported type.
 */
import type { Translations } from '../../messages.ts'

/**
 * Protocol text must survive translation unchanged: argument forms such as i:1 and f:0.5, the
 * letters T, F, N, I, and addresses such as /transport/play are what a user types or matches.
 * Number ranges are facts too, 1～16 for MIDI channels and 0～127 for values. Hints quote labels in
 * 「」: 'Learn' is 学習 and 'Any' is すべて, so changing either label leaves the hints naming a control
 * the user cannot find. 'Any' and 'any' are separate keys because case counts. 'Trigger' is 押し方,
 * "way of pressing", which fits its neighbours 1回, 2回 and 長押し.
 */
export default {
  Action: '操作',
  Add: '追加',
  'Add target': '送信先を追加',
  Address: 'アドレス',
  Any: 'すべて',
  any: 'すべて',
  'Any device': 'すべての機器',
  'Argument match': '引数の条件',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    '送信する引数をカンマで区切ります：i:1, f:0.5, s:text、または T, F, N, I。',
  'Arguments (t:value, …)': '引数（型:値, …）',
  Channel: 'チャンネル',
  '{deviceName} (offline)': '{deviceName}（オフライン）',
  Double: '2回',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'OSC機器やソフト（TouchOSC、Reaper、QLab、照明卓）からVersaloomを操作し、アプリの動きに合わせてOSCを送ります。使う方だけオンにしてください。',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    '割り当ての編集と受信には、サイドバーでMIDIをオンにしてください。',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    '割り当ての編集と受信には、サイドバーでOSCをオンにしてください。',
  Event: 'きっかけ',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'この行が反応する最初の引数です。タップで「すべて」と1が切り替わります。',
  'First setlist entry': 'セットリストの最初の曲',
  'Footswitch / pedals': 'フットスイッチ / ペダル',
  'Footswitch mappings': 'フットスイッチの割り当て',
  host: 'ホスト',
  Inbound: '受信',
  'Inbound — MIDI triggers app actions': '受信：MIDIでアプリを操作',
  'Inbound — OSC triggers app actions': '受信：OSCでアプリを操作',
  Inputs: '入力',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDIメッセージの種類：ノート、コントローラー（CC）、プログラムチェンジ（PC）、トランスポート。',
  'Last inbound:': '最後の受信：',
  'Last input: —': '最後の入力：—',
  'Last input: {input}': '最後の入力：{input}',
  'Last input: {input}  →  {trigger} · {action}': '最後の入力：{input}  →  {trigger} · {action}',
  'Last setlist entry': 'セットリストの最後の曲',
  'Learn from next keypress': '次に押したキーを覚える',
  'Learn from next MIDI message': '次のMIDIメッセージを覚える',
  'Learn from next OSC message': '次のOSCメッセージを覚える',
  'Long hold': '長押し',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'キーボード型のフットペダルにアプリの操作を割り当て、手を使わずに操作します。ペダルを使う方だけオンにしてください。',
  'Metronome off': 'メトロノーム オフ',
  'Metronome on': 'メトロノーム オン',
  'Metronome on / off': 'メトロノームのオン/オフ',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDIチャンネル（1～16）。スタート、コンティニュー、ストップには関係ありません。',
  'MIDI control': 'MIDIコントロール',
  'New target': '新しい送信先',
  'Next setlist entry': 'セットリストの次の曲',
  'Next song': '次の曲',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'フットスイッチの割り当てはまだありません。「追加」を押してから、その行の「学習」でキーを覚えさせてください。',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    '受信の割り当てはまだありません。「追加」を押してから、その行の「学習」でメッセージを覚えさせてください。',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    '受信の割り当てはまだありません。「追加」を押してから、その行の「学習」でOSCメッセージを覚えさせてください。',
  'No match found.': '見つかりません。',
  'No outbound mappings yet.': '送信の割り当てはまだありません。',
  'No ports configured': 'ポートは設定されていません',
  'No ports detected': 'ポートが見つかりません',
  'Note / CC': 'ノート / CC',
  'Note, controller or program number (0–127), depending on the type.':
    '種類に応じた、ノート、コントローラー、プログラムの番号（0～127）です。',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'OSCの受信ポートと送信先を開きます。オフの間は、OSCを受信も送信もしません。',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'システムのMIDIを開き、チェックしたポートで送受信します。オフの間は、検索も受信も送信もしません。',
  'OSC address this row reacts to, e.g. /transport/play.':
    'この行が反応するOSCアドレスです（例：/transport/play）。',
  'OSC address to send, e.g. /song/select.': '送信するOSCアドレスです（例：/song/select）。',
  'OSC control': 'OSCコントロール',
  'OSC Settings': 'OSCの設定',
  Outbound: '送信',
  'Outbound — app events emit MIDI': '送信：アプリの動きに合わせてMIDIを送る',
  'Outbound — app events emit OSC': '送信：アプリの動きに合わせてOSCを送る',
  'Output enabled': '出力をオン',
  Outputs: '出力',
  Owner: 'オーナー',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'フットスイッチは、Bluetoothキーボードとしてペアリングするか、USBでつないでください。AirTurnはHIDキーボードモードにします。MIDIフットスイッチはMIDIタブで設定します。',
  Panic: 'パニック',
  'Play / Pause': '再生 / 一時停止',
  'Playback started': '再生を始めたとき',
  'Playback stopped': '再生を止めたとき',
  port: 'ポート',
  '— press Learn —': '— 「学習」を押してください —',
  'Previous setlist entry': 'セットリストの前の曲',
  'Previous song': '前の曲',
  'Rescan available MIDI input and output ports': '使えるMIDI入出力ポートを探し直す',
  'Reset to defaults': '標準に戻す',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    '有効なすべての送信先に /vellario/panic を送ります。多くのソフトで「すべて停止」に割り当てられます。',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    '有効なすべての出力の全チャンネルに、オールノートオフとオールサウンドオフを送ります。音が鳴りっぱなしのときに使います。',
  'Setlist entry changed': 'セットリストの曲が変わったとき',
  Single: '1回',
  'Song selected': '曲を選んだとき',
  Start: '始まり',
  'Stop|footswitch': '停止',
  'Stop|general': '停止',
  'TCP listen port': 'TCP受信ポート',
  'TCP/SLIP listener': 'TCP/SLIPで受信',
  'The listen port this row reacts to. Any matches every enabled port.':
    'この行が反応する受信ポートです。「すべて」なら、有効なすべてのポートに反応します。',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'この行が受けるMIDI入力です。「すべての機器」なら、有効なすべての入力に反応します。',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'この行が送るMIDI出力です。「すべての機器」なら、有効なすべての出力に送ります。',
  'The target this row sends to. Any sends to every enabled target.':
    'この行の送信先です。「すべて」なら、有効なすべての送信先に送ります。',
  'Theater mode off': 'ステージモード オフ',
  'Theater mode on': 'ステージモード オン',
  'Theater: next page': 'ステージ：次のページ',
  'Theater: previous page': 'ステージ：前のページ',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'ヒント：送信されるのは、サイドバーで有効にした出力だけです。',
  'Toggle Theater mode': 'ステージモードのオン/オフ',
  Trigger: '押し方',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDIを受けてアプリを操作し、アプリの動きに合わせてMIDIを送ります。MIDI機器をつなぐ方だけオンにしてください。',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'ペダルを踏むと、割り当てた操作を実行します。オフの間は、ペダルを踏んでも割り当てた操作は動きません。',
  Type: '種類',
  'UDP listen port': 'UDP受信ポート',
  Value: '値',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'この行が反応するベロシティかコントローラーの値です。タップで「すべて」と127が切り替わります。',
  'Velocity or controller value to send, 0–127.': '送信するベロシティかコントローラーの値（0～127）です。',
  'Waiting for key…': 'キーを待っています…',
  'Waiting for MIDI…': 'MIDIを待っています…',
  'Waiting for OSC…': 'OSCを待っています…',
  'Turn on': 'オンにする',
  Learn: '学習',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'ブラウザが、VersaloomによるMIDI機器の使用を許可していません。アドレスの横にあるこのページの設定で許可し、もう一度お試しください。',
  'No MIDI was found on this computer, or this browser does not know it.':
    'このパソコンにMIDIがないか、このブラウザが対応していません。',
  'Another program uses this port. Close it, or choose another port below.':
    '別のプログラムがこのポートを使用中です。閉じるか、下で別のポートを選んでください。',
  'This port could not be opened.': 'このポートを開けませんでした。',
  Mappings: '割り当て',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'VersaloomがMIDI機器を操作してよいか、これからブラウザが確認します。許可してください。許可しないと、ペダルもキーボードもパッドもアプリに届きません。Versaloomが機器の設定を変えることはありません。',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDIコントロールはオンですが、ブラウザでもう一度許可する必要があります。',
  'Allow MIDI': 'MIDIを許可',
} satisfies Translations
