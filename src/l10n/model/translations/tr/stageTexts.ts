/*
 * Gives the Turkish wording for controlling the app from outside: footswitch, MIDI and OSC
 * mappings, their ports and targets, learn mode, and the browser's MIDI permission. Inbound texts
 * describe messages that trigger app actions, and outbound texts describe app events that send
 * messages. All values are plain strings, some with slots such as {input} that must keep their
 * names. Hints quote other labels from the same object, so a renamed label has to be changed in
 * each hint that mentions it. Protocol words and sample syntax, such as "i:1", "/transport/play"
 * or "All Notes Off", stay untranslated because users have to type or recognise them literally.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive: "Any" gives “Herhangi” for ports and targets, while "any" gives
 * “herhangi” for the value that a tap switches to 1 or 127, and the hints quote each in its own
 * case. Quoted labels carry Turkish endings after the closing mark, as in “Ekle”ye and “Öğren”e,
 * so a new label may need a different ending too. "Start" is translated as the noun "Başlangıç",
 * whereas the channel hint keeps Start, Continue and Stop in English as names of MIDI messages.
 * The double spaces around "→" in the "Last input" key are part of that key.
 */
export default {
  Action: 'İşlem',
  Add: 'Ekle',
  'Add target': 'Hedef ekle',
  Address: 'Adres',
  Any: 'Herhangi',
  any: 'herhangi',
  'Any device': 'Herhangi bir cihaz',
  'Argument match': 'Argüman',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Gönderilecek argümanlar, virgülle ayrılmış: i:1, f:0.5, s:text ya da T, F, N, I.',
  'Arguments (t:value, …)': 'Argümanlar (t:value, …)',
  Channel: 'Kanal',
  '{deviceName} (offline)': '{deviceName} (çevrimdışı)',
  Double: 'Çift',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Versaloom’u OSC kumandalarıyla (TouchOSC, Reaper, QLab, ışık masaları) yönetir, uygulama olaylarında OSC gönderir. İsteğe bağlı.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Atamaları düzenlemek ve mesaj almak için kenar çubuğundan MIDI’yi açın.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Atamaları düzenlemek ve mesaj almak için kenar çubuğundan OSC’yi açın.',
  Event: 'Olay',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Bu satırı tetikleyen ilk argüman. “herhangi” ile 1 arasında geçmek için dokunun.',
  'First setlist entry': 'Setlistin ilk şarkısı',
  'Footswitch / pedals': 'Pedal',
  'Footswitch mappings': 'Pedal atamaları',
  host: 'sunucu',
  Inbound: 'Gelen',
  'Inbound — MIDI triggers app actions': 'Gelen: MIDI uygulamayı yönetir',
  'Inbound — OSC triggers app actions': 'Gelen: OSC uygulamayı yönetir',
  Inputs: 'Girişler',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDI mesajının türü: nota, kontrolör (CC), program değişimi (PC) ya da transport.',
  'Last inbound:': 'Son gelen:',
  'Last input: —': 'Son giriş: —',
  'Last input: {input}': 'Son giriş: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Son giriş: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Setlistin son şarkısı',
  'Learn from next keypress': 'Sıradaki tuştan öğren',
  'Learn from next MIDI message': 'Sıradaki MIDI mesajından öğren',
  'Learn from next OSC message': 'Sıradaki OSC mesajından öğren',
  'Long hold': 'Uzun basış',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Klavye gibi çalışan ayak pedallarına işlem atar, elleriniz boş kalır. Pedal kullanıyorsanız açın.',
  'Metronome off': 'Metronomu kapat',
  'Metronome on': 'Metronomu aç',
  'Metronome on / off': 'Metronom açık / kapalı',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI kanalı, 1–16. Start, Continue ve Stop bunu dikkate almaz.',
  'MIDI control': 'MIDI kontrolü',
  'New target': 'Yeni hedef',
  'Next setlist entry': 'Setlistte sonraki',
  'Next song': 'Sonraki şarkı',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Henüz pedal ataması yok. “Ekle”ye basın, sonra satırdaki “Öğren” ile tuşu yakalayın.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Henüz gelen atama yok. “Ekle”ye basın, sonra satırdaki “Öğren” ile mesajı yakalayın.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Henüz gelen atama yok. “Ekle”ye basın, sonra satırdaki “Öğren” ile gelen OSC mesajını yakalayın.',
  'No match found.': 'Sonuç yok.',
  'No outbound mappings yet.': 'Henüz giden atama yok.',
  'No ports configured': 'Ayarlı port yok',
  'No ports detected': 'Port bulunamadı',
  'Note / CC': 'Nota / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Türüne göre nota, kontrolör ya da program numarası (0–127).',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'OSC dinleme portlarını ve gönderim hedeflerini açar. Kapalıyken uygulama OSC almaz ve göndermez.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'İşaretlediğiniz portlar alıp gönderebilsin diye sistemin MIDI oturumunu açar. Kapalıyken hiçbir şey taranmaz, alınmaz, gönderilmez.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Bu satırın tepki verdiği OSC adresi, örn. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Gönderilecek OSC adresi, örn. /song/select.',
  'OSC control': 'OSC kontrolü',
  'OSC Settings': 'OSC ayarları',
  Outbound: 'Giden',
  'Outbound — app events emit MIDI': 'Giden: uygulama MIDI gönderir',
  'Outbound — app events emit OSC': 'Giden: uygulama OSC gönderir',
  'Output enabled': 'Çıkış açık',
  Outputs: 'Çıkışlar',
  Owner: 'Sahip',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Pedalınızı Bluetooth klavye olarak eşleyin (ya da USB takın). AirTurn: HID Keyboard modunu kullanın. MIDI pedalları MIDI sekmesinden atanır.',
  Panic: 'Panik',
  'Play / Pause': 'Çal / Duraklat',
  'Playback started': 'Çalma başladı',
  'Playback stopped': 'Çalma durdu',
  port: 'port',
  '— press Learn —': '— “Öğren”e basın —',
  'Previous setlist entry': 'Setlistte önceki',
  'Previous song': 'Önceki şarkı',
  'Rescan available MIDI input and output ports': 'MIDI giriş ve çıkış portlarını yeniden tara',
  'Reset to defaults': 'Varsayılana dön',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Açık olan her hedefe /vellario/panic mesajı gönderir. Birçok program bunu “her şeyi durdur”a bağlar.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Açık olan her çıkışın her kanalına All Notes Off ve All Sound Off gönderir. Bir ses takılı kaldığında işe yarar.',
  'Setlist entry changed': 'Setlistte şarkı değişti',
  Single: 'Tek',
  'Song selected': 'Şarkı seçildi',
  Start: 'Başlangıç',
  'Stop|footswitch': 'Durdur',
  'Stop|general': 'Durdur',
  'TCP listen port': 'TCP dinleme portu',
  'TCP/SLIP listener': 'TCP/SLIP dinleme',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Bu satırın tepki verdiği dinleme portu. “Herhangi” açık olan tüm portlardır.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Bu satırın dinlediği MIDI girişi. “Herhangi bir cihaz” açık olan tüm girişlerdir.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Bu satırın gönderdiği MIDI çıkışı. “Herhangi bir cihaz” açık olan tüm çıkışlardır.',
  'The target this row sends to. Any sends to every enabled target.':
    'Bu satırın gönderdiği hedef. “Herhangi” açık olan tüm hedeflerdir.',
  'Theater mode off': 'Sahne modunu kapat',
  'Theater mode on': 'Sahne modunu aç',
  'Theater: next page': 'Sahne modu: sonraki sayfa',
  'Theater: previous page': 'Sahne modu: önceki sayfa',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'İpucu: mesajlar yalnızca kenar çubuğunda açık olan çıkışlara gider.',
  'Toggle Theater mode': 'Sahne modunu aç / kapat',
  Trigger: 'Basış',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Uygulamayı gelen MIDI ile yönetir, uygulama olaylarında MIDI gönderir. MIDI kumandanız varsa açın.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Pedala basınca, atadığınız işlem yapılır. Kapalıyken pedal hiçbir işlem yapmaz.',
  Type: 'Tür',
  'UDP listen port': 'UDP dinleme portu',
  Value: 'Değer',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Bu satırı tetikleyen vuruş gücü ya da kontrolör değeri. “herhangi” ile 127 arasında geçmek için dokunun.',
  'Velocity or controller value to send, 0–127.': 'Gönderilecek vuruş gücü ya da kontrolör değeri, 0–127.',
  'Waiting for key…': 'Tuş bekleniyor…',
  'Waiting for MIDI…': 'MIDI bekleniyor…',
  'Waiting for OSC…': 'OSC bekleniyor…',
  'Turn on': 'Aç',
  Learn: 'Öğren',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Tarayıcı Versaloom’un MIDI cihazlarını kullanmasına izin vermiyor. Adresin yanındaki sayfa ayarlarından izin verip yeniden deneyin.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Bu bilgisayarda MIDI bulunamadı ya da bu tarayıcı onu tanımıyor.',
  'Another program uses this port. Close it, or choose another port below.':
    'Bu portu başka bir program kullanıyor. Onu kapatın ya da aşağıdan başka port seçin.',
  'This port could not be opened.': 'Bu port açılamadı.',
  Mappings: 'Atamalar',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Tarayıcı şimdi Versaloom’un MIDI cihazlarınızı yönetip yönetemeyeceğini soracak. İzin verin, yoksa hiçbir pedal, klavye ya da pad uygulamaya ulaşmaz. Versaloom cihazlarınızda ayar değiştirmez.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI kontrolü açık, ama tarayıcının yeniden izin vermesi gerekiyor.',
  'Allow MIDI': 'MIDI’ye izin ver',
} satisfies Translations
