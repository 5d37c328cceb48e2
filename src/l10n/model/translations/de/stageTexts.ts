/*
 * Holds the German texts for controlling the app on stage through MIDI, OSC and foot pedals:
 * mapping tables, triggers and actions, port settings, and the errors and permission requests that
 * go with them. English source strings serve as keys, and the braces inside them name values to be
 * filled in at runtime. Several hints quote the labels of other entries in the same object, so
 * those translations depend on each other even though nothing in the code links them. The result
 * is a plain object, checked against the shared type at compile time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so 'Any' gives "Jeder" and 'any' gives "egal". Hints quote visible
 * labels: „Hinzufügen“, „Lernen“, „Jeder“ and „Jedes Gerät“ repeat the values of Add, Learn, Any
 * and 'Any device', and must change with them. Protocol text stays literal, because users type or
 * match it: the /vellario/panic address, the type prefixes in "i:1, f:0.5, s:Text", and the
 * letters T, F, N, I. Only the sample word after "s:" is translated. Three different English keys
 * for empty mapping lists share one German sentence, which is allowed since only keys must be
 * unique. The German quotation marks do not end the single-quoted strings.
 */
export default {
  Action: 'Aktion',
  Add: 'Hinzufügen',
  'Add target': 'Ziel hinzufügen',
  Address: 'Adresse',
  Any: 'Jeder',
  any: 'egal',
  'Any device': 'Jedes Gerät',
  'Argument match': 'Passendes Argument',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumente zum Senden, mit Kommas getrennt: i:1, f:0.5, s:Text oder T, F, N, I.',
  'Arguments (t:value, …)': 'Argumente (t:Wert, …)',
  Channel: 'Kanal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Zweimal',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Steuert Versaloom über OSC (TouchOSC, Reaper, QLab, Lichtpulte) und sendet selbst OSC.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Schalte links MIDI ein, um die Belegung zu ändern und etwas zu empfangen.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Schalte links OSC ein, um die Belegung zu ändern und etwas zu empfangen.',
  Event: 'Ereignis',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Erstes Argument, das diese Zeile auslöst. Tippe, um zwischen jedem und 1 zu wechseln.',
  'First setlist entry': 'Erster Song der Setliste',
  'Footswitch / pedals': 'Fußschalter und Pedale',
  'Footswitch mappings': 'Belegung der Fußschalter',
  host: 'Host',
  Inbound: 'Empfangen',
  'Inbound — MIDI triggers app actions': 'Empfangen: MIDI steuert die App',
  'Inbound — OSC triggers app actions': 'Empfangen: OSC steuert die App',
  Inputs: 'Eingänge',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Art der MIDI-Nachricht: Note, Controller (CC), Program Change (PC) oder Transport.',
  'Last inbound:': 'Zuletzt empfangen:',
  'Last input: —': 'Letzte Eingabe: —',
  'Last input: {input}': 'Letzte Eingabe: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Letzte Eingabe: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Letzter Song der Setliste',
  'Learn from next keypress': 'Vom nächsten Tastendruck lernen',
  'Learn from next MIDI message': 'Von der nächsten MIDI-Nachricht lernen',
  'Learn from next OSC message': 'Von der nächsten OSC-Nachricht lernen',
  'Long hold': 'Lang',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Steuert die App mit Pedalen, die wie eine Tastatur arbeiten. So bleiben die Hände frei.',
  'Metronome off': 'Metronom aus',
  'Metronome on': 'Metronom an',
  'Metronome on / off': 'Metronom an / aus',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-Kanal 1 bis 16. Start, Continue und Stop brauchen keinen.',
  'MIDI control': 'MIDI-Steuerung',
  'New target': 'Neues Ziel',
  'Next setlist entry': 'Nächster Song der Setliste',
  'Next song': 'Nächster Song',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Noch keine Belegung. Drücke auf „Hinzufügen“ und dann in der Zeile auf „Lernen“.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Noch keine Belegung. Drücke auf „Hinzufügen“ und dann in der Zeile auf „Lernen“.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Noch keine Belegung. Drücke auf „Hinzufügen“ und dann in der Zeile auf „Lernen“.',
  'No match found.': 'Nichts gefunden.',
  'No outbound mappings yet.': 'Es wird noch nichts gesendet.',
  'No ports configured': 'Keine Anschlüsse eingerichtet',
  'No ports detected': 'Keine Anschlüsse gefunden',
  'Note / CC': 'Note / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Nummer der Note, des Controllers oder des Programms (0–127), je nach Art.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Öffnet die OSC-Eingänge und -Ziele. Ausgeschaltet empfängt und sendet die App kein OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Öffnet MIDI, damit die Anschlüsse mit Haken empfangen und senden. Ausgeschaltet wird nichts gesucht, empfangen oder gesendet.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-Adresse, auf die diese Zeile hört, z. B. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'OSC-Adresse, an die gesendet wird, z. B. /song/select.',
  'OSC control': 'OSC-Steuerung',
  'OSC Settings': 'OSC-Einstellungen',
  Outbound: 'Senden',
  'Outbound — app events emit MIDI': 'Senden: Die App sendet MIDI',
  'Outbound — app events emit OSC': 'Senden: Die App sendet OSC',
  'Output enabled': 'Ausgang an',
  Outputs: 'Ausgänge',
  Owner: 'Inhaber/in',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Verbinde deinen Fußschalter als Bluetooth-Tastatur oder über USB. AirTurn: nimm den Modus „HID Keyboard“. MIDI-Fußschalter gehören unter MIDI.',
  Panic: 'Panik',
  'Play / Pause': 'Abspielen / Pause',
  'Playback started': 'Wiedergabe gestartet',
  'Playback stopped': 'Wiedergabe angehalten',
  port: 'Port',
  '— press Learn —': '— „Lernen“ drücken —',
  'Previous setlist entry': 'Voriger Song der Setliste',
  'Previous song': 'Voriger Song',
  'Rescan available MIDI input and output ports': 'MIDI-Anschlüsse neu suchen',
  'Reset to defaults': 'Auf Standard zurücksetzen',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Sendet /vellario/panic an jedes eingeschaltete Ziel. Viele Programme halten darauf alles an.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Sendet an jeden eingeschalteten Ausgang auf allen Kanälen „All Notes Off“ und „All Sound Off“, falls ein Ton hängt.',
  'Setlist entry changed': 'Song der Setliste gewechselt',
  Single: 'Einmal',
  'Song selected': 'Song gewählt',
  Start: 'Anfang',
  'Stop|footswitch': 'Anhalten',
  'Stop|general': 'Anhalten',
  'TCP listen port': 'TCP-Port zum Empfangen',
  'TCP/SLIP listener': 'Auch über TCP/SLIP empfangen',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Der Eingang für diese Zeile. „Jeder“ steht für alle eingeschalteten.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Der MIDI-Eingang für diese Zeile. „Jedes Gerät“ steht für alle eingeschalteten Eingänge.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Der MIDI-Ausgang für diese Zeile. „Jedes Gerät“ sendet an alle eingeschalteten Ausgänge.',
  'The target this row sends to. Any sends to every enabled target.':
    'Das Ziel für diese Zeile. „Jeder“ sendet an alle eingeschalteten.',
  'Theater mode off': 'Bühnenmodus aus',
  'Theater mode on': 'Bühnenmodus an',
  'Theater: next page': 'Bühne: nächste Seite',
  'Theater: previous page': 'Bühne: vorige Seite',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Tipp: Gesendet wird nur an Ausgänge, die links eingeschaltet sind.',
  'Toggle Theater mode': 'Bühnenmodus an / aus',
  Trigger: 'Auslöser',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Steuert die App mit MIDI-Geräten und sendet selbst MIDI. Nur wer ein MIDI-Gerät anschließt, braucht das.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Macht aus jedem Tritt auf dein Pedal die Aktion, die du ihm gegeben hast. Ausgeschaltet löst es keine aus.',
  Type: 'Art',
  'UDP listen port': 'UDP-Port zum Empfangen',
  Value: 'Wert',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Anschlagstärke oder Controllerwert, der diese Zeile auslöst. Tippe, um zwischen jedem Wert und 127 zu wechseln.',
  'Velocity or controller value to send, 0–127.':
    'Anschlagstärke oder Controllerwert, der gesendet wird, 0 bis 127.',
  'Waiting for key…': 'Warte auf eine Taste …',
  'Waiting for MIDI…': 'Warte auf MIDI …',
  'Waiting for OSC…': 'Warte auf OSC …',
  'Turn on': 'Einschalten',
  Learn: 'Lernen',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Der Browser lässt Versaloom nicht an MIDI-Geräte. Erlaube es in seinen Einstellungen für diese Seite, neben der Adresse, und versuche es noch einmal.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Auf diesem Computer wurde kein MIDI gefunden, oder dieser Browser kennt es nicht.',
  'Another program uses this port. Close it, or choose another port below.':
    'Ein anderes Programm benutzt diesen Anschluss. Beende es oder wähle unten einen anderen.',
  'This port could not be opened.': 'Dieser Anschluss ließ sich nicht öffnen.',
  Mappings: 'Belegung',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Dein Browser fragt jetzt, ob Versaloom deine MIDI-Geräte steuern darf. Erlaube es bitte: Sonst erreicht kein Pedal, Keyboard oder Pad die App. An deinen Geräten ändert Versaloom nichts.',
  'MIDI control is on, but the browser has to allow it again.':
    'Die MIDI-Steuerung ist an, aber der Browser muss sie noch einmal erlauben.',
  'Allow MIDI': 'MIDI erlauben',
} satisfies Translations
