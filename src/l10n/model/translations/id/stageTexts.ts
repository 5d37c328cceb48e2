/*
 * Gives the Indonesian wording for controlling the app from pedals, MIDI and OSC, and for the
 * messages it sends back out. Short entries label settings, events and actions, while longer ones
 * explain what a row reacts to, what a switch turns off or why a port fails to open. The
 * explanations lean on the short entries by quoting their translated labels. Protocol terms,
 * address examples and number ranges pass through untranslated, since they must match what the
 * user sees or types on other equipment.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so Any and any are separate entries for a capitalised and a lower-case
 * label. Quoted words in the hints must equal the button or option they mean: “Tambah” is Add,
 * “Pelajari” is Learn, “Apa saja” is Any and “Perangkat apa saja” is 'Any device'; change a label
 * and its hints together. Argument samples such as i:1 and f:0.5, and the path /vellario/panic,
 * are literal syntax and stay as written. The two spaces on each side of the arrow in 'Last input:
 * {input}  →  {trigger} · {action}' are part of the key, so collapsing them would make a different
 * key.
 */
export default {
  Action: 'Tindakan',
  Add: 'Tambah',
  'Add target': 'Tambah tujuan',
  Address: 'Alamat',
  Any: 'Apa saja',
  any: 'apa saja',
  'Any device': 'Perangkat apa saja',
  'Argument match': 'Argumen',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumen yang dikirim, dipisah koma: i:1, f:0.5, s:text, atau T, F, N, I.',
  'Arguments (t:value, …)': 'Argumen (t:value, …)',
  Channel: 'Channel',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dua kali',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Kendalikan Versaloom dari kontroler OSC (TouchOSC, Reaper, QLab, mixer lampu) dan kirim OSC saat ada kejadian di aplikasi. Opsional.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Nyalakan MIDI di bilah sisi untuk mengatur dan menerima pesan.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Nyalakan OSC di bilah sisi untuk mengatur dan menerima pesan.',
  Event: 'Kejadian',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Argumen pertama yang memicu baris ini. Ketuk untuk berganti antara apa saja dan 1.',
  'First setlist entry': 'Lagu pertama di setlist',
  'Footswitch / pedals': 'Pedal',
  'Footswitch mappings': 'Pengaturan pedal',
  host: 'host',
  Inbound: 'Masuk',
  'Inbound — MIDI triggers app actions': 'Masuk: MIDI mengendalikan aplikasi',
  'Inbound — OSC triggers app actions': 'Masuk: OSC mengendalikan aplikasi',
  Inputs: 'Input',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Jenis pesan MIDI: not, kontroler (CC), program change (PC), atau transport.',
  'Last inbound:': 'Terakhir masuk:',
  'Last input: —': 'Input terakhir: —',
  'Last input: {input}': 'Input terakhir: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Input terakhir: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Lagu terakhir di setlist',
  'Learn from next keypress': 'Pelajari dari tombol berikutnya',
  'Learn from next MIDI message': 'Pelajari dari pesan MIDI berikutnya',
  'Learn from next OSC message': 'Pelajari dari pesan OSC berikutnya',
  'Long hold': 'Tahan lama',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Atur pedal kaki tipe keyboard untuk mengendalikan aplikasi, jadi tanganmu tetap di instrumen. Nyalakan kalau kamu punya pedal.',
  'Metronome off': 'Metronom mati',
  'Metronome on': 'Metronom nyala',
  'Metronome on / off': 'Metronom nyala / mati',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Channel MIDI, 1–16. Start, Continue, dan Stop mengabaikannya.',
  'MIDI control': 'Kontrol MIDI',
  'New target': 'Tujuan baru',
  'Next setlist entry': 'Berikutnya di setlist',
  'Next song': 'Lagu berikutnya',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Belum ada pengaturan pedal. Tekan “Tambah”, lalu pakai “Pelajari” di barisnya untuk menangkap tombol.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Belum ada pesan masuk. Tekan “Tambah”, lalu pakai “Pelajari” di barisnya untuk menangkap pesan.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Belum ada pesan masuk. Tekan “Tambah”, lalu pakai “Pelajari” di barisnya untuk menangkap pesan OSC.',
  'No match found.': 'Tidak ditemukan.',
  'No outbound mappings yet.': 'Belum ada pesan keluar.',
  'No ports configured': 'Belum ada port yang diatur',
  'No ports detected': 'Tidak ada port',
  'Note / CC': 'Not / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Nomor not, kontroler, atau program (0–127), tergantung jenisnya.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Membuka port OSC untuk menerima dan tujuan untuk mengirim. Kalau mati, aplikasi tidak menerima atau mengirim OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Membuka sesi MIDI sistem supaya port yang kamu centang bisa menerima dan mengirim. Kalau mati, tidak ada yang dipindai, diterima, atau dikirim.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Alamat OSC yang ditanggapi baris ini, mis. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Alamat OSC yang dikirim, mis. /song/select.',
  'OSC control': 'Kontrol OSC',
  'OSC Settings': 'Pengaturan OSC',
  Outbound: 'Keluar',
  'Outbound — app events emit MIDI': 'Keluar: aplikasi mengirim MIDI',
  'Outbound — app events emit OSC': 'Keluar: aplikasi mengirim OSC',
  'Output enabled': 'Output nyala',
  Outputs: 'Output',
  Owner: 'Pemilik',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Sambungkan pedalmu sebagai keyboard Bluetooth (atau lewat USB). AirTurn: pakai mode HID Keyboard. Pedal MIDI diatur di tab MIDI.',
  Panic: 'Panik',
  'Play / Pause': 'Putar / Jeda',
  'Playback started': 'Pemutaran mulai',
  'Playback stopped': 'Pemutaran berhenti',
  port: 'port',
  '— press Learn —': '— tekan “Pelajari” —',
  'Previous setlist entry': 'Sebelumnya di setlist',
  'Previous song': 'Lagu sebelumnya',
  'Rescan available MIDI input and output ports': 'Pindai lagi port input dan output MIDI',
  'Reset to defaults': 'Kembalikan ke bawaan',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Mengirim pesan /vellario/panic ke tiap tujuan yang nyala. Banyak program memakainya untuk “hentikan semua”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Mengirim All Notes Off dan All Sound Off ke semua channel di tiap output yang nyala, kalau ada nada yang nyangkut.',
  'Setlist entry changed': 'Lagu di setlist berganti',
  Single: 'Sekali',
  'Song selected': 'Lagu dipilih',
  Start: 'Awal',
  'Stop|footswitch': 'Berhenti',
  'Stop|general': 'Berhenti',
  'TCP listen port': 'Port TCP masuk',
  'TCP/SLIP listener': 'Terima lewat TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Port yang didengarkan baris ini. “Apa saja” berarti semua port yang nyala.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Input MIDI yang didengarkan baris ini. “Perangkat apa saja” berarti semua input yang nyala.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Output MIDI tujuan baris ini. “Perangkat apa saja” berarti semua output yang nyala.',
  'The target this row sends to. Any sends to every enabled target.':
    'Tujuan kiriman baris ini. “Apa saja” berarti semua tujuan yang nyala.',
  'Theater mode off': 'Mode panggung mati',
  'Theater mode on': 'Mode panggung nyala',
  'Theater: next page': 'Mode panggung: halaman berikutnya',
  'Theater: previous page': 'Mode panggung: halaman sebelumnya',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Tips: pesan hanya dikirim ke output yang nyala di bilah sisi.',
  'Toggle Theater mode': 'Mode panggung nyala / mati',
  Trigger: 'Pemicu',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Kendalikan aplikasi dari MIDI yang masuk dan kirim MIDI saat ada kejadian di aplikasi. Nyalakan kalau kamu punya kontroler MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Mengubah injakan pedal jadi tindakan yang kamu pilih. Kalau mati, pedal tidak melakukan apa-apa.',
  Type: 'Jenis',
  'UDP listen port': 'Port UDP masuk',
  Value: 'Nilai',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity atau nilai kontroler yang memicu baris ini. Ketuk untuk berganti antara apa saja dan 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity atau nilai kontroler yang dikirim, 0–127.',
  'Waiting for key…': 'Menunggu tombol…',
  'Waiting for MIDI…': 'Menunggu MIDI…',
  'Waiting for OSC…': 'Menunggu OSC…',
  'Turn on': 'Nyalakan',
  Learn: 'Pelajari',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Browser tidak mengizinkan Versaloom memakai perangkat MIDI. Izinkan di pengaturan halaman ini, di samping alamat, lalu coba lagi.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'MIDI tidak ditemukan di komputer ini, atau browser ini tidak mengenalnya.',
  'Another program uses this port. Close it, or choose another port below.':
    'Program lain memakai port ini. Tutup program itu, atau pilih port lain di bawah.',
  'This port could not be opened.': 'Port ini tidak bisa dibuka.',
  Mappings: 'Pengaturan tombol dan pesan',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Browser akan bertanya apakah Versaloom boleh mengendalikan perangkat MIDI-mu. Izinkan, kalau tidak, pedal, keyboard, atau pad tidak bisa menjangkau aplikasi. Versaloom tidak mengubah pengaturan perangkatmu.',
  'MIDI control is on, but the browser has to allow it again.':
    'Kontrol MIDI nyala, tapi browser harus mengizinkannya lagi.',
  'Allow MIDI': 'Izinkan MIDI',
} satisfies Translations
