/*
 * Supplies the Dutch wording for the pedal, MIDI and OSC controls, from field labels and event
 * names to empty-list hints, help texts and port errors. The module holds no logic: its default
 * export is one flat object whose keys are the English texts and whose values are what a Dutch
 * reader sees. A lookup succeeds only if the key matches character for character, so punctuation,
 * dashes and double spaces inside a key count. The import is type-only and vanishes when compiled,
 * so loading this table does not load the messages module.
 */
import type { Translations } from '../../messages.ts'

/**
 * `satisfies` checks the object against Translations yet keeps its own inferred type with these
 * exact keys. A part after a bar, as in 'Stop|footswitch' and 'Stop|general', separates two uses
 * of one English word; it stays out of the Dutch, even where both read 'Stoppen'. Names in braces
 * must survive unchanged: with {input} = C4, 'Laatste invoer: {input}' can become 'Laatste invoer:
 * C4'. Typed syntax stays too: 's:text' becomes 's:tekst', but the prefix s: remains. Hints quote
 * other entries, so rewording 'Leren' or 'Toevoegen' means changing the empty-list hints and '—
 * druk op Leren —' as well.
 */
export default {
  Action: 'Actie',
  Add: 'Toevoegen',
  'Add target': 'Doel toevoegen',
  Address: 'Adres',
  Any: 'Elke',
  any: 'alles',
  'Any device': 'Elk apparaat',
  'Argument match': 'Verwacht argument',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumenten om te sturen, met komma’s ertussen: i:1, f:0.5, s:tekst, of T, F, N, I.',
  'Arguments (t:value, …)': 'Argumenten (t:waarde, …)',
  Channel: 'Kanaal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dubbel',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Bedien Versaloom met OSC-controllers (TouchOSC, Reaper, QLab, lichttafels) en stuur OSC als er iets gebeurt. Optioneel.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Zet MIDI aan in de zijbalk om koppelingen te bewerken en berichten te ontvangen.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Zet OSC aan in de zijbalk om koppelingen te bewerken en berichten te ontvangen.',
  Event: 'Gebeurtenis',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Eerste argument dat deze rij start. Tik om te wisselen tussen elk argument en 1.',
  'First setlist entry': 'Setlist: eerste',
  'Footswitch / pedals': 'Voetpedalen',
  'Footswitch mappings': 'Acties van het voetpedaal',
  host: 'host',
  Inbound: 'In',
  'Inbound — MIDI triggers app actions': 'In: MIDI voert acties uit',
  'Inbound — OSC triggers app actions': 'In: OSC voert acties uit',
  Inputs: 'Ingangen',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Soort MIDI-bericht: noot, controller (CC), program change (PC) of transport.',
  'Last inbound:': 'Laatst ontvangen:',
  'Last input: —': 'Laatste invoer: —',
  'Last input: {input}': 'Laatste invoer: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Laatste invoer: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Setlist: laatste',
  'Learn from next keypress': 'Leren van de volgende toets',
  'Learn from next MIDI message': 'Leren van het volgende MIDI-bericht',
  'Learn from next OSC message': 'Leren van het volgende OSC-bericht',
  'Long hold': 'Lang',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Koppelt acties aan voetpedalen die als toetsenbord werken, zodat je je handen vrij hebt. Optioneel: niet iedereen heeft een pedaal.',
  'Metronome off': 'Metronoom uit',
  'Metronome on': 'Metronoom aan',
  'Metronome on / off': 'Metronoom aan / uit',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-kanaal, 1–16. Start, Continue en Stop letten er niet op.',
  'MIDI control': 'MIDI-bediening',
  'New target': 'Nieuw doel',
  'Next setlist entry': 'Setlist: volgende',
  'Next song': 'Volgend nummer',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Nog geen acties. Druk op +Toevoegen en dan op Leren in de rij om een toets vast te leggen.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Nog geen koppelingen. Druk op +Toevoegen en dan op Leren in de rij om een bericht vast te leggen.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Nog geen koppelingen. Druk op +Toevoegen en dan op Leren in de rij om een OSC-bericht vast te leggen.',
  'No match found.': 'Niets gevonden.',
  'No outbound mappings yet.': 'Er wordt nog niets verstuurd.',
  'No ports configured': 'Geen poorten ingesteld',
  'No ports detected': 'Geen poorten gevonden',
  'Note / CC': 'Noot / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Nummer van noot, controller of programma (0–127), naar het type.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Opent de OSC-poorten en -doelen. Staat dit uit, dan wordt er niets ontvangen of verstuurd.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Opent MIDI van het systeem, zodat de aangevinkte poorten kunnen ontvangen en sturen. Staat dit uit, dan wordt er niets gezocht, ontvangen of verstuurd.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-adres waarop deze rij reageert, bijv. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'OSC-adres om te sturen, bijv. /song/select.',
  'OSC control': 'OSC-bediening',
  'OSC Settings': 'OSC-instellingen',
  Outbound: 'Uit',
  'Outbound — app events emit MIDI': 'Uit: de app stuurt MIDI',
  'Outbound — app events emit OSC': 'Uit: de app stuurt OSC',
  'Output enabled': 'Uitgang aan',
  Outputs: 'Uitgangen',
  Owner: 'Eigenaar',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Koppel je voetpedaal als Bluetooth-toetsenbord (of via USB). AirTurn: gebruik HID Keyboard. MIDI-pedalen stel je in op het tabblad MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Afspelen / pauze',
  'Playback started': 'Afspelen begonnen',
  'Playback stopped': 'Afspelen gestopt',
  port: 'poort',
  '— press Learn —': '— druk op Leren —',
  'Previous setlist entry': 'Setlist: vorige',
  'Previous song': 'Vorig nummer',
  'Rescan available MIDI input and output ports': 'Opnieuw zoeken naar MIDI-in- en uitgangen',
  'Reset to defaults': 'Standaard terugzetten',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Stuurt een bericht /vellario/panic naar elk actief doel; veel programma’s koppelen daar “alles stoppen” aan.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Stuurt All Notes Off en All Sound Off op alle kanalen naar elke actieve uitgang, voor als een toon blijft hangen',
  'Setlist entry changed': 'Ander nummer in de setlist',
  Single: 'Enkel',
  'Song selected': 'Nummer gekozen',
  Start: 'Begin',
  'Stop|footswitch': 'Stoppen',
  'Stop|general': 'Stoppen',
  'TCP listen port': 'TCP-poort',
  'TCP/SLIP listener': 'TCP/SLIP ontvangen',
  'The listen port this row reacts to. Any matches every enabled port.':
    'De poort waarop deze rij reageert. Elke: alle actieve poorten.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'De MIDI-ingang waar deze rij naar luistert. Elk apparaat: alle actieve ingangen.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'De MIDI-uitgang waar deze rij naartoe stuurt. Elk apparaat: alle actieve uitgangen.',
  'The target this row sends to. Any sends to every enabled target.':
    'Het doel waar deze rij naartoe stuurt. Elk: alle actieve doelen.',
  'Theater mode off': 'Podiummodus uit',
  'Theater mode on': 'Podiummodus aan',
  'Theater: next page': 'Podium: volgende pagina',
  'Theater: previous page': 'Podium: vorige pagina',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Berichten gaan alleen naar uitgangen die in de zijbalk aanstaan.',
  'Toggle Theater mode': 'Podiummodus aan / uit',
  Trigger: 'Druk',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Voert acties uit bij MIDI-berichten en stuurt MIDI als er iets gebeurt. Optioneel: weinig mensen sluiten een MIDI-controller aan.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Maakt van een druk op het voetpedaal de actie die je eraan koppelde. Staat dit uit, dan doet het pedaal niets.',
  Type: 'Type',
  'UDP listen port': 'UDP-poort',
  Value: 'Waarde',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Aanslag of controllerwaarde die deze rij start. Tik om te wisselen tussen elke waarde en 127.',
  'Velocity or controller value to send, 0–127.': 'Aanslag of controllerwaarde om te sturen, 0–127.',
  'Waiting for key…': 'Wacht op een toets…',
  'Waiting for MIDI…': 'Wacht op MIDI…',
  'Waiting for OSC…': 'Wacht op OSC…',
  'Turn on': 'Aanzetten',
  Learn: 'Leren',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'De browser laat Versaloom geen MIDI-apparaten gebruiken. Sta ze toe in de instellingen voor deze pagina, naast het adres, en probeer het opnieuw.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Op deze computer is geen MIDI gevonden, of deze browser kent het niet.',
  'Another program uses this port. Close it, or choose another port below.':
    'Een ander programma gebruikt deze poort. Sluit het, of kies hieronder een andere poort.',
  'This port could not be opened.': 'Deze poort kon niet worden geopend.',
  Mappings: 'Koppelingen',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Je browser vraagt nu of Versaloom je MIDI-apparaten mag bedienen. Sta dat toe, anders bereikt geen pedaal, keyboard of pad de app. Versaloom wijzigt geen instellingen van je apparaten.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI-bediening staat aan, maar de browser moet het opnieuw toestaan.',
  'Allow MIDI': 'MIDI toestaan',
} satisfies Translations
