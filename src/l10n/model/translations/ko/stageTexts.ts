/*
 * Supplies the Korean wording for live control of the app: MIDI, OSC and footswitch mappings,
 * their ports and targets, and the actions and events they connect. It is one flat object of
 * strings, with the English text as key and the Korean as value, so there are no calls and no
 * state to keep in order. Tokens in braces pass through unchanged for other code to fill in. The
 * import is type-only and is erased at build time; its single use is the check at the closing
 * brace, so the module's runtime content is just the exported object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are exact and case-sensitive: 'Any' gives “모두” for ports and targets, while 'any' gives
 * “아무거나” for an argument or value. Text after a bar, as in 'Stop|footswitch' and 'Stop|general',
 * keeps equal English apart and does not appear in the Korean. Several hints quote other labels,
 * so change them together: “학습” is the value of 'Learn', “추가” of 'Add', “모든 장치” of 'Any device'.
 * Literal input such as i:1, f:0.5 or /vellario/panic stays untranslated, because the user types
 * it or the app sends it. In '{deviceName} (offline)' the token must keep its spelling, although
 * the Korean drops the space after it.
 */
export default {
  Action: '동작',
  Add: '추가',
  'Add target': '대상 추가',
  Address: '주소',
  Any: '모두',
  any: '아무거나',
  'Any device': '모든 장치',
  'Argument match': '인수 조건',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    '보낼 인수를 쉼표로 나눠 적으세요: i:1, f:0.5, s:text 또는 T, F, N, I.',
  'Arguments (t:value, …)': '인수(형식:값, …)',
  Channel: '채널',
  '{deviceName} (offline)': '{deviceName}(오프라인)',
  Double: '두 번',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'OSC 컨트롤러(TouchOSC, Reaper, QLab, 조명 콘솔)로 Versaloom을 조작하고, 앱의 동작에 맞춰 OSC를 보냅니다. 필요할 때만 켜세요.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    '매핑을 편집하고 메시지를 받으려면 사이드바에서 MIDI를 켜세요.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    '매핑을 편집하고 메시지를 받으려면 사이드바에서 OSC를 켜세요.',
  Event: '이벤트',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    '이 줄이 반응하는 첫 번째 인수입니다. 탭하면 “아무거나”와 1이 바뀝니다.',
  'First setlist entry': '셋리스트의 첫 곡',
  'Footswitch / pedals': '풋스위치 / 페달',
  'Footswitch mappings': '풋스위치 매핑',
  host: '호스트',
  Inbound: '수신',
  'Inbound — MIDI triggers app actions': '수신: MIDI로 앱 조작',
  'Inbound — OSC triggers app actions': '수신: OSC로 앱 조작',
  Inputs: '입력',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDI 메시지의 종류: 노트, 컨트롤러(CC), 프로그램 체인지(PC), 트랜스포트.',
  'Last inbound:': '마지막 수신:',
  'Last input: —': '마지막 입력: —',
  'Last input: {input}': '마지막 입력: {input}',
  'Last input: {input}  →  {trigger} · {action}': '마지막 입력: {input}  →  {trigger} · {action}',
  'Last setlist entry': '셋리스트의 마지막 곡',
  'Learn from next keypress': '다음에 누르는 키 학습',
  'Learn from next MIDI message': '다음 MIDI 메시지 학습',
  'Learn from next OSC message': '다음 OSC 메시지 학습',
  'Long hold': '길게',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    '키보드 방식 풋스위치에 앱 동작을 연결해 손을 쓰지 않고 조작합니다. 페달을 쓸 때만 켜세요.',
  'Metronome off': '메트로놈 끄기',
  'Metronome on': '메트로놈 켜기',
  'Metronome on / off': '메트로놈 켜기 / 끄기',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI 채널(1~16)입니다. Start, Continue, Stop에는 상관없습니다.',
  'MIDI control': 'MIDI 제어',
  'New target': '새 대상',
  'Next setlist entry': '셋리스트의 다음 곡',
  'Next song': '다음 곡',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    '아직 풋스위치 매핑이 없습니다. “추가”를 누른 뒤 그 줄의 “학습”으로 키를 익히게 하세요.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    '아직 수신 매핑이 없습니다. “추가”를 누른 뒤 그 줄의 “학습”으로 메시지를 익히게 하세요.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    '아직 수신 매핑이 없습니다. “추가”를 누른 뒤 그 줄의 “학습”으로 들어오는 OSC 메시지를 익히게 하세요.',
  'No match found.': '찾지 못했습니다.',
  'No outbound mappings yet.': '아직 송신 매핑이 없습니다.',
  'No ports configured': '설정한 포트가 없습니다',
  'No ports detected': '포트를 찾지 못했습니다',
  'Note / CC': '노트 / CC',
  'Note, controller or program number (0–127), depending on the type.':
    '종류에 따라 노트, 컨트롤러, 프로그램 번호(0~127)입니다.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'OSC 수신 포트와 보낼 대상을 엽니다. 꺼져 있으면 OSC를 받지도 보내지도 않습니다.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    '시스템 MIDI를 열어, 선택한 포트로 주고받습니다. 꺼져 있으면 찾지도 받지도 보내지도 않습니다.',
  'OSC address this row reacts to, e.g. /transport/play.':
    '이 줄이 반응하는 OSC 주소입니다. 예: /transport/play',
  'OSC address to send, e.g. /song/select.': '보낼 OSC 주소입니다. 예: /song/select',
  'OSC control': 'OSC 제어',
  'OSC Settings': 'OSC 설정',
  Outbound: '송신',
  'Outbound — app events emit MIDI': '송신: 앱 동작에 맞춰 MIDI 보내기',
  'Outbound — app events emit OSC': '송신: 앱 동작에 맞춰 OSC 보내기',
  'Output enabled': '출력 켜기',
  Outputs: '출력',
  Owner: '소유자',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    '풋스위치를 블루투스 키보드로 페어링하거나 USB로 꽂으세요. AirTurn은 HID Keyboard 모드를 쓰세요. MIDI 풋스위치는 MIDI 탭에서 설정합니다.',
  Panic: '패닉',
  'Play / Pause': '재생 / 일시정지',
  'Playback started': '재생을 시작했을 때',
  'Playback stopped': '재생을 멈췄을 때',
  port: '포트',
  '— press Learn —': '— “학습”을 누르세요 —',
  'Previous setlist entry': '셋리스트의 이전 곡',
  'Previous song': '이전 곡',
  'Rescan available MIDI input and output ports': '쓸 수 있는 MIDI 입출력 포트 다시 찾기',
  'Reset to defaults': '기본값으로 되돌리기',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    '켜진 모든 대상에 /vellario/panic 메시지를 보냅니다. 많은 프로그램에서 “모두 정지”에 연결합니다.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    '켜진 모든 출력의 모든 채널에 All Notes Off와 All Sound Off를 보냅니다. 소리가 멈추지 않을 때 쓰세요.',
  'Setlist entry changed': '셋리스트의 곡이 바뀌었을 때',
  Single: '한 번',
  'Song selected': '곡을 골랐을 때',
  Start: '시작',
  'Stop|footswitch': '정지',
  'Stop|general': '정지',
  'TCP listen port': 'TCP 수신 포트',
  'TCP/SLIP listener': 'TCP/SLIP 수신',
  'The listen port this row reacts to. Any matches every enabled port.':
    '이 줄이 반응하는 수신 포트입니다. “모두”는 켜진 모든 포트에 반응합니다.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    '이 줄이 듣는 MIDI 입력입니다. “모든 장치”는 켜진 모든 입력에 반응합니다.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    '이 줄이 보내는 MIDI 출력입니다. “모든 장치”는 켜진 모든 출력으로 보냅니다.',
  'The target this row sends to. Any sends to every enabled target.':
    '이 줄이 보내는 대상입니다. “모두”는 켜진 모든 대상으로 보냅니다.',
  'Theater mode off': '공연 모드 끄기',
  'Theater mode on': '공연 모드 켜기',
  'Theater: next page': '공연: 다음 페이지',
  'Theater: previous page': '공연: 이전 페이지',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    '팁: 사이드바에서 켠 출력으로만 메시지를 보냅니다.',
  'Toggle Theater mode': '공연 모드 켜기/끄기',
  Trigger: '누르는 방식',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI를 받아 앱을 조작하고, 앱의 동작에 맞춰 MIDI를 보냅니다. MIDI 컨트롤러를 연결할 때만 켜세요.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    '풋스위치를 밟으면 연결해 둔 동작을 실행합니다. 꺼져 있으면 밟아도 연결한 동작이 실행되지 않습니다.',
  Type: '종류',
  'UDP listen port': 'UDP 수신 포트',
  Value: '값',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    '이 줄이 반응하는 벨로시티나 컨트롤러 값입니다. 탭하면 “아무거나”와 127이 바뀝니다.',
  'Velocity or controller value to send, 0–127.': '보낼 벨로시티나 컨트롤러 값(0~127)입니다.',
  'Waiting for key…': '키를 기다리는 중…',
  'Waiting for MIDI…': 'MIDI를 기다리는 중…',
  'Waiting for OSC…': 'OSC를 기다리는 중…',
  'Turn on': '켜기',
  Learn: '학습',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    '브라우저가 Versaloom의 MIDI 장치 사용을 막고 있습니다. 주소 옆에 있는 이 페이지의 설정에서 허용한 뒤 다시 시도하세요.',
  'No MIDI was found on this computer, or this browser does not know it.':
    '이 컴퓨터에 MIDI가 없거나 이 브라우저가 지원하지 않습니다.',
  'Another program uses this port. Close it, or choose another port below.':
    '다른 프로그램이 이 포트를 쓰고 있습니다. 그 프로그램을 닫거나 아래에서 다른 포트를 고르세요.',
  'This port could not be opened.': '이 포트를 열지 못했습니다.',
  Mappings: '매핑',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    '이제 브라우저가 Versaloom이 MIDI 장치를 제어해도 되는지 묻습니다. 허용하세요. 허용하지 않으면 페달도 건반도 패드도 앱에 닿지 않습니다. Versaloom은 장치의 설정을 바꾸지 않습니다.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI 제어가 켜져 있지만, 브라우저에서 다시 허용해야 합니다.',
  'Allow MIDI': 'MIDI 허용',
} satisfies Translations
