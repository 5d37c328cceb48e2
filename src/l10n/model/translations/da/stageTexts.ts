/*
 * Holds the Danish wording for the texts about controlling the app from pedals, MIDI and OSC:
 * mapping rows, ports and devices, learn prompts, metronome and theater actions, and the
 * explanations shown with them. It is one constant object without logic, in which the English text
 * is the key and the Danish text the value. Nothing is computed here; placeholders in braces are
 * carried through as plain text, to be filled after an entry has been picked. The type import is
 * used only for the check at the closing line and is erased at compile time, so the module loads
 * nothing at run time.
 */
import type { Translations } from '../../messages.ts'

export default {
  Action: 'Handling',
  Add: 'Tilføj',
  'Add target': 'Tilføj mål',
  Address: 'Adresse',
  Any: 'Alle',
  any: 'alle',
  'Any device': 'Alle enheder',
  'Argument match': 'Argument',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumenter, der sendes, adskilt med komma: i:1, f:0.5, s:tekst, eller T, F, N, I.',
  'Arguments (t:value, …)': 'Argumenter (t:værdi, …)',
  Channel: 'Kanal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dobbelttryk',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Styr Versaloom fra OSC-controllere (TouchOSC, Reaper, QLab, lyspulte), og send OSC, når der sker noget i appen.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Slå MIDI til i sidepanelet for at redigere tilknytninger og modtage beskeder.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Slå OSC til i sidepanelet for at redigere tilknytninger og modtage beskeder.',
  Event: 'Hændelse',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Første argument, der udløser rækken. Tryk for at skifte mellem alle argumenter og 1.',
  'First setlist entry': 'Første i sætlisten',
  'Footswitch / pedals': 'Fodpedaler',
  'Footswitch mappings': 'Fodpedalens handlinger',
  host: 'vært',
  Inbound: 'Ind',
  'Inbound — MIDI triggers app actions': 'Ind: MIDI styrer appen',
  'Inbound — OSC triggers app actions': 'Ind: OSC styrer appen',
  Inputs: 'Indgange',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Typen af MIDI-besked: tone, controller (CC), programskift (PC) eller transport.',
  'Last inbound:': 'Senest modtaget:',
  'Last input: —': 'Seneste signal: —',
  'Last input: {input}': 'Seneste signal: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Seneste signal: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Sidste i sætlisten',
  'Learn from next keypress': 'Lær af næste tastetryk',
  'Learn from next MIDI message': 'Lær af næste MIDI-besked',
  'Learn from next OSC message': 'Lær af næste OSC-besked',
  'Long hold': 'Hold nede',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Giv fodpedaler, der virker som et tastatur, opgaver i appen, så du har hænderne fri. Kun for dig, der bruger en pedal.',
  'Metronome off': 'Metronom fra',
  'Metronome on': 'Metronom til',
  'Metronome on / off': 'Metronom til/fra',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-kanal, 1–16. Gælder ikke Start, Continue og Stop.',
  'MIDI control': 'MIDI-styring',
  'New target': 'Nyt mål',
  'Next setlist entry': 'Næste i sætlisten',
  'Next song': 'Næste sang',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Ingen handlinger til fodpedalen endnu. Tryk på + Tilføj, og så på Lær i rækken for at fange en tast.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Ingen indgående tilknytninger endnu. Tryk på + Tilføj, og så på Lær i rækken for at fange en besked.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Ingen indgående tilknytninger endnu. Tryk på + Tilføj, og så på Lær i rækken for at fange en OSC-besked.',
  'No match found.': 'Intet fundet.',
  'No outbound mappings yet.': 'Ingen udgående tilknytninger endnu.',
  'No ports configured': 'Ingen porte sat op',
  'No ports detected': 'Ingen porte fundet',
  'Note / CC': 'Tone / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Tonens, controllerens eller programmets nummer (0–127), alt efter typen.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Åbner portene og målene til OSC. Når det er slået fra, hverken modtager eller sender appen OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Åbner systemets MIDI, så de porte, du vælger, kan modtage og sende. Når det er slået fra, søges, modtages og sendes intet.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-adressen, rækken reagerer på, f.eks. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'OSC-adressen, der sendes, f.eks. /song/select.',
  'OSC control': 'OSC-styring',
  'OSC Settings': 'OSC-indstillinger',
  Outbound: 'Ud',
  'Outbound — app events emit MIDI': 'Ud: appen sender MIDI',
  'Outbound — app events emit OSC': 'Ud: appen sender OSC',
  'Output enabled': 'Udgang slået til',
  Outputs: 'Udgange',
  Owner: 'Ejer',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Par fodpedalen som et Bluetooth-tastatur (eller tilslut den med USB). AirTurn: brug tilstanden HID Keyboard. MIDI-pedaler hører til fanen MIDI.',
  Panic: 'Panik',
  'Play / Pause': 'Afspil / pause',
  'Playback started': 'Afspilning startet',
  'Playback stopped': 'Afspilning stoppet',
  port: 'port',
  '— press Learn —': '(tryk på Lær)',
  'Previous setlist entry': 'Forrige i sætlisten',
  'Previous song': 'Forrige sang',
  'Rescan available MIDI input and output ports': 'Søg efter MIDI-indgange og MIDI-udgange igen',
  'Reset to defaults': 'Sæt til standard',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Sender beskeden /vellario/panic til alle aktive mål. Mange programmer forstår den som “stop alt”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Sender All Notes Off og All Sound Off på alle kanaler til alle aktive udgange, når en tone hænger.',
  'Setlist entry changed': 'Ny plads i sætlisten',
  Single: 'Ét tryk',
  'Song selected': 'Sang valgt',
  Start: 'Start',
  'Stop|footswitch': 'Stop',
  'Stop|general': 'Stop',
  'TCP listen port': 'TCP-port at lytte på',
  'TCP/SLIP listener': 'Lyt med TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Den port, rækken lytter på. Alle betyder alle aktive porte.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Den MIDI-indgang, rækken lytter til. Alle enheder betyder alle aktive indgange.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Den MIDI-udgang, rækken sender til. Alle enheder betyder alle aktive udgange.',
  'The target this row sends to. Any sends to every enabled target.':
    'Det mål, rækken sender til. Alle betyder alle aktive mål.',
  'Theater mode off': 'Scenetilstand fra',
  'Theater mode on': 'Scenetilstand til',
  'Theater: next page': 'Scenetilstand: næste side',
  'Theater: previous page': 'Scenetilstand: forrige side',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Tip: beskeder sendes kun til udgange, der er slået til i sidepanelet.',
  'Toggle Theater mode': 'Scenetilstand til/fra',
  Trigger: 'Udløser',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Styr appen med MIDI, og send MIDI, når der sker noget i appen. Kun for dig, der tilslutter en MIDI-controller.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Gør tryk på din fodpedal til de handlinger, du har valgt. Når det er slået fra, gør pedalen intet.',
  Type: 'Type',
  'UDP listen port': 'UDP-port at lytte på',
  Value: 'Værdi',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Anslag eller controllerværdi, der udløser rækken. Tryk for at skifte mellem alle værdier og 127.',
  'Velocity or controller value to send, 0–127.': 'Anslag eller controllerværdi, der sendes, 0–127.',
  'Waiting for key…': 'Venter på tast…',
  'Waiting for MIDI…': 'Venter på MIDI…',
  'Waiting for OSC…': 'Venter på OSC…',
  'Turn on': 'Slå til',
  Learn: 'Lær',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Browseren lader ikke Versaloom bruge MIDI-enheder. Tillad dem i browserens indstillinger for siden, ved siden af adressen, og prøv igen.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Der blev ikke fundet MIDI på computeren, eller browseren kender det ikke.',
  'Another program uses this port. Close it, or choose another port below.':
    'Porten bruges af et andet program. Luk det, eller vælg en anden port nedenfor.',
  'This port could not be opened.': 'Porten kunne ikke åbnes.',
  Mappings: 'Tilknytninger',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Nu spørger browseren, om Versaloom må styre dine MIDI-enheder. Tillad det: ellers når ingen pedal, intet keyboard og ingen pad appen. Versaloom ændrer ingen indstillinger på dine enheder.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI-styring er slået til, men browseren skal tillade det igen.',
  'Allow MIDI': 'Tillad MIDI',
} satisfies Translations
