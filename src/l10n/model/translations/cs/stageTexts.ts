/*
 * Supplies the Czech wording for controlling the app on stage: MIDI, OSC and footswitch mappings,
 * their inputs, outputs and targets, and the actions and events they can be tied to. Like a
 * dictionary, it pairs each English source text with one Czech string, and no entry here needs
 * plural forms. Short labels and the longer hints that explain them sit in the same flat object.
 * Several hints quote a label by its Czech name, so the entries depend on each other's wording
 * even though no code links them.
 */
import type { Translations } from '../../messages.ts'

/**
 * Hints quote labels in „…“, so a renamed label needs its hints changed too: "Add" is „Přidat“ and
 * "Learn" is „Učit“ in the texts for empty mapping lists, and "Any device" is „Libovolné zařízení“
 * in the MIDI port hints. Keys are case-sensitive: "Any" gives "Libovolný", while "any" gives
 * "cokoli". Tokens a user types or a device receives stay untranslated, such as "i:1", "f:0.5",
 * "T, F, N, I" and "/vellario/panic", because a translated one would no longer describe the real
 * message. The "Last input" key with the arrow has two spaces on both sides of it, which count for
 * the match.
 */
export default {
  Action: 'Akce',
  Add: 'Přidat',
  'Add target': 'Přidat cíl',
  Address: 'Adresa',
  Any: 'Libovolný',
  any: 'cokoli',
  'Any device': 'Libovolné zařízení',
  'Argument match': 'Hodnota argumentu',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumenty k odeslání, oddělené čárkami: i:1, f:0.5, s:text, nebo T, F, N, I.',
  'Arguments (t:value, …)': 'Argumenty (t:hodnota, …)',
  Channel: 'Kanál',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dvakrát',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Ovládejte Versaloom z ovladačů OSC (TouchOSC, Reaper, QLab, světelné pulty) a posílejte OSC při událostech aplikace. Ve výchozím stavu vypnuto.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Zapněte MIDI v postranním panelu, ať můžete upravovat přiřazení a přijímat zprávy.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Zapněte OSC v postranním panelu, ať můžete upravovat přiřazení a přijímat zprávy.',
  Event: 'Událost',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'První argument, na který řádek reaguje. Klepnutím přepnete mezi libovolným argumentem a 1.',
  'First setlist entry': 'První položka setlistu',
  'Footswitch / pedals': 'Nožní spínač / pedály',
  'Footswitch mappings': 'Přiřazení nožního spínače',
  host: 'host',
  Inbound: 'Příjem',
  'Inbound — MIDI triggers app actions': 'Příjem: MIDI ovládá aplikaci',
  'Inbound — OSC triggers app actions': 'Příjem: OSC ovládá aplikaci',
  Inputs: 'Vstupy',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Druh zprávy MIDI: nota, ovladač (CC), změna programu (PC) nebo transport.',
  'Last inbound:': 'Naposledy přijato:',
  'Last input: —': 'Poslední vstup: —',
  'Last input: {input}': 'Poslední vstup: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Poslední vstup: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Poslední položka setlistu',
  'Learn from next keypress': 'Učit z další klávesy',
  'Learn from next MIDI message': 'Učit z další zprávy MIDI',
  'Learn from next OSC message': 'Učit z další zprávy OSC',
  'Long hold': 'Dlouze',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Přiřaďte pedálům, které fungují jako klávesnice, akce aplikace a ovládejte ji nohou. Ve výchozím stavu vypnuto, protože pedál má málokdo.',
  'Metronome off': 'Vypnout metronom',
  'Metronome on': 'Zapnout metronom',
  'Metronome on / off': 'Metronom zap. / vyp.',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Kanál MIDI, 1–16. Start, Continue a Stop ho ignorují.',
  'MIDI control': 'Ovládání přes MIDI',
  'New target': 'Nový cíl',
  'Next setlist entry': 'Další položka setlistu',
  'Next song': 'Další píseň',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Nožní spínač zatím nemá přiřazení. Stiskněte „Přidat“ a pak u řádku „Učit“, ať se zachytí klávesa.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Zatím se nic nepřijímá. Stiskněte „Přidat“ a pak u řádku „Učit“, ať se zachytí zpráva.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Zatím se nic nepřijímá. Stiskněte „Přidat“ a pak u řádku „Učit“, ať se zachytí příchozí zpráva OSC.',
  'No match found.': 'Nic se nenašlo.',
  'No outbound mappings yet.': 'Zatím se nic neposílá.',
  'No ports configured': 'Žádné nastavené porty',
  'No ports detected': 'Žádné porty',
  'Note / CC': 'Nota / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Číslo noty, ovladače nebo programu (0–127), podle typu.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Otevře porty, kde se přijímá OSC, a cíle, kam se posílá. Po vypnutí aplikace OSC nepřijímá ani neposílá.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Otevře systémové MIDI, aby vybrané porty mohly přijímat a posílat. Po vypnutí se nic nehledá, nepřijímá ani neposílá.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Adresa OSC, na kterou řádek reaguje, např. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Adresa OSC, která se pošle, např. /song/select.',
  'OSC control': 'Ovládání přes OSC',
  'OSC Settings': 'Nastavení OSC',
  Outbound: 'Odesílání',
  'Outbound — app events emit MIDI': 'Odesílání: aplikace posílá MIDI',
  'Outbound — app events emit OSC': 'Odesílání: aplikace posílá OSC',
  'Output enabled': 'Výstup zapnutý',
  Outputs: 'Výstupy',
  Owner: 'Vlastník',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Spárujte nožní spínač jako klávesnici Bluetooth (nebo ho připojte přes USB). AirTurn: použijte režim HID Keyboard. Nožní spínače s MIDI mají vlastní stránku MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Hrát / pauza',
  'Playback started': 'Přehrávání začalo',
  'Playback stopped': 'Přehrávání se zastavilo',
  port: 'port',
  '— press Learn —': '— stiskněte „Učit“ —',
  'Previous setlist entry': 'Předchozí položka setlistu',
  'Previous song': 'Předchozí píseň',
  'Rescan available MIDI input and output ports': 'Znovu vyhledat vstupy a výstupy MIDI',
  'Reset to defaults': 'Vrátit výchozí',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Pošle do všech zapnutých cílů zprávu /vellario/panic. V mnoha programech znamená „všechno zastavit“.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Pošle na všech kanálech do všech zapnutých výstupů „All Notes Off“ a „All Sound Off“, když některý tón zůstane viset.',
  'Setlist entry changed': 'Změněna položka setlistu',
  Single: 'Jednou',
  'Song selected': 'Vybrána píseň',
  Start: 'Začátek',
  'Stop|footswitch': 'Stop',
  'Stop|general': 'Stop',
  'TCP listen port': 'Port TCP pro příjem',
  'TCP/SLIP listener': 'Příjem přes TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Port, na kterém řádek poslouchá. „Libovolný“ jsou všechny zapnuté porty.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Vstup MIDI, který tento řádek poslouchá. „Libovolné zařízení“ jsou všechny zapnuté vstupy.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Výstup MIDI, do kterého tento řádek posílá. „Libovolné zařízení“ jsou všechny zapnuté výstupy.',
  'The target this row sends to. Any sends to every enabled target.':
    'Cíl, do kterého řádek posílá. „Libovolný“ jsou všechny zapnuté cíle.',
  'Theater mode off': 'Vypnout režim pódia',
  'Theater mode on': 'Zapnout režim pódia',
  'Theater: next page': 'Pódium: další strana',
  'Theater: previous page': 'Pódium: předchozí strana',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Zprávy jdou jen do výstupů zapnutých v postranním panelu.',
  'Toggle Theater mode': 'Režim pódia zap. / vyp.',
  Trigger: 'Stisk',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI ovládá aplikaci a aplikace při svých událostech MIDI posílá. Ve výchozím stavu vypnuto, protože MIDI ovladač má málokdo.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Sešlápnutí pedálu provede akci, kterou jste mu přiřadili. Po vypnutí pedál nic nespouští.',
  Type: 'Typ',
  'UDP listen port': 'Port UDP pro příjem',
  Value: 'Hodnota',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity nebo hodnota ovladače, na kterou řádek reaguje. Klepnutím přepnete mezi libovolnou hodnotou a 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity nebo hodnota ovladače, která se pošle, 0–127.',
  'Waiting for key…': 'Čeká se na klávesu…',
  'Waiting for MIDI…': 'Čeká se na MIDI…',
  'Waiting for OSC…': 'Čeká se na OSC…',
  'Turn on': 'Zapnout',
  Learn: 'Učit',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Prohlížeč nedovolí Versaloom používat zařízení MIDI. Povolte je v nastavení této stránky vedle adresy a zkuste to znovu.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Na tomto počítači se MIDI nenašlo, nebo ho tento prohlížeč nezná.',
  'Another program uses this port. Close it, or choose another port below.':
    'Tento port používá jiný program. Zavřete ho, nebo níže vyberte jiný port.',
  'This port could not be opened.': 'Tento port se nepodařilo otevřít.',
  Mappings: 'Přiřazení',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Prohlížeč se teď zeptá, jestli smí Versaloom ovládat zařízení MIDI. Povolte to: jinak se k aplikaci žádný pedál, klávesy ani pad nedostanou. Versaloom na vašich zařízeních žádné nastavení nemění.',
  'MIDI control is on, but the browser has to allow it again.':
    'Ovládání přes MIDI je zapnuté, ale prohlížeč ho musí znovu povolit.',
  'Allow MIDI': 'Povolit MIDI',
} satisfies Translations
