/*
 * Provides the Bokmål texts for controlling the app on stage through MIDI, OSC and foot pedals.
 * The entries cover the mapping rows with their triggers and actions, the inbound and outbound
 * directions, port and permission errors, and the hints shown while the app waits for a key or
 * message to learn. Long hints quote short labels from the same table, so the two kinds depend on
 * each other. Protocol terms and literal input syntax pass through untranslated, because users
 * have to type them or recognise them on their equipment.
 */
import type { Translations } from '../../messages.ts'

export default {
  Action: 'Handling',
  Add: 'Legg til',
  'Add target': 'Legg til mål',
  Address: 'Adresse',
  Any: 'Alle',
  any: 'alle',
  'Any device': 'Alle enheter',
  'Argument match': 'Argument',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumenter som sendes, atskilt med komma: i:1, f:0.5, s:tekst, eller T, F, N, I.',
  'Arguments (t:value, …)': 'Argumenter (t:verdi, …)',
  Channel: 'Kanal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dobbelttrykk',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Styr Versaloom fra OSC-kontrollere (TouchOSC, Reaper, QLab, lysbord), og send OSC når det skjer noe i appen.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Slå på MIDI i sidepanelet for å redigere tilordninger og motta meldinger.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Slå på OSC i sidepanelet for å redigere tilordninger og motta meldinger.',
  Event: 'Hendelse',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Første argument som utløser raden. Trykk for å bytte mellom alle argumenter og 1.',
  'First setlist entry': 'Første i settlisten',
  'Footswitch / pedals': 'Fotpedaler',
  'Footswitch mappings': 'Fotpedalens handlinger',
  host: 'vert',
  Inbound: 'Inn',
  'Inbound — MIDI triggers app actions': 'Inn: MIDI styrer appen',
  'Inbound — OSC triggers app actions': 'Inn: OSC styrer appen',
  Inputs: 'Innganger',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Typen MIDI-melding: tone, kontroller (CC), programbytte (PC) eller transport.',
  'Last inbound:': 'Sist mottatt:',
  'Last input: —': 'Siste signal: —',
  'Last input: {input}': 'Siste signal: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Siste signal: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Siste i settlisten',
  'Learn from next keypress': 'Lær av neste tastetrykk',
  'Learn from next MIDI message': 'Lær av neste MIDI-melding',
  'Learn from next OSC message': 'Lær av neste OSC-melding',
  'Long hold': 'Hold inne',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Gi fotpedaler som virker som et tastatur, oppgaver i appen, så du har hendene fri. Bare for deg som bruker en pedal.',
  'Metronome off': 'Metronom av',
  'Metronome on': 'Metronom på',
  'Metronome on / off': 'Metronom på/av',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-kanal, 1–16. Gjelder ikke Start, Continue og Stop.',
  'MIDI control': 'MIDI-styring',
  'New target': 'Nytt mål',
  'Next setlist entry': 'Neste i settlisten',
  'Next song': 'Neste sang',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Ingen handlinger for fotpedalen ennå. Trykk på + Legg til, og så på Lær i raden for å fange en tast.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Ingen innkommende tilordninger ennå. Trykk på + Legg til, og så på Lær i raden for å fange en melding.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Ingen innkommende tilordninger ennå. Trykk på + Legg til, og så på Lær i raden for å fange en OSC-melding.',
  'No match found.': 'Ingen treff.',
  'No outbound mappings yet.': 'Ingen utgående tilordninger ennå.',
  'No ports configured': 'Ingen porter satt opp',
  'No ports detected': 'Fant ingen porter',
  'Note / CC': 'Tone / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Nummeret på tonen, kontrolleren eller programmet (0–127), avhengig av typen.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Åpner portene og målene for OSC. Når det er av, verken mottar eller sender appen OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Åpner systemets MIDI, så portene du haker av, kan motta og sende. Når det er av, søkes, mottas og sendes ingenting.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-adressen raden reagerer på, f.eks. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'OSC-adressen som sendes, f.eks. /song/select.',
  'OSC control': 'OSC-styring',
  'OSC Settings': 'OSC-innstillinger',
  Outbound: 'Ut',
  'Outbound — app events emit MIDI': 'Ut: appen sender MIDI',
  'Outbound — app events emit OSC': 'Ut: appen sender OSC',
  'Output enabled': 'Utgang på',
  Outputs: 'Utganger',
  Owner: 'Eier',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Koble til fotpedalen som et Bluetooth-tastatur (eller med USB). AirTurn: bruk modusen HID Keyboard. MIDI-pedaler hører til fanen MIDI.',
  Panic: 'Panikk',
  'Play / Pause': 'Spill / pause',
  'Playback started': 'Avspilling startet',
  'Playback stopped': 'Avspilling stoppet',
  port: 'port',
  '— press Learn —': '(trykk på Lær)',
  'Previous setlist entry': 'Forrige i settlisten',
  'Previous song': 'Forrige sang',
  'Rescan available MIDI input and output ports': 'Søk etter MIDI-innganger og MIDI-utganger igjen',
  'Reset to defaults': 'Sett til standard',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Sender meldingen /vellario/panic til alle aktive mål. Mange programmer forstår den som «stopp alt».',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Sender All Notes Off og All Sound Off på alle kanaler til alle aktive utganger, når en tone henger.',
  'Setlist entry changed': 'Ny plass i settlisten',
  Single: 'Ett trykk',
  'Song selected': 'Sang valgt',
  Start: 'Start',
  'Stop|footswitch': 'Stopp',
  'Stop|general': 'Stopp',
  'TCP listen port': 'TCP-port å lytte på',
  'TCP/SLIP listener': 'Lytt med TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Porten raden lytter på. Alle betyr alle aktive porter.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'MIDI-inngangen raden lytter til. Alle enheter betyr alle aktive innganger.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'MIDI-utgangen raden sender til. Alle enheter betyr alle aktive utganger.',
  'The target this row sends to. Any sends to every enabled target.':
    'Målet raden sender til. Alle betyr alle aktive mål.',
  'Theater mode off': 'Scenemodus av',
  'Theater mode on': 'Scenemodus på',
  'Theater: next page': 'Scenemodus: neste side',
  'Theater: previous page': 'Scenemodus: forrige side',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Tips: meldinger sendes bare til utganger som er på i sidepanelet.',
  'Toggle Theater mode': 'Scenemodus på/av',
  Trigger: 'Utløser',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Styr appen med MIDI, og send MIDI når det skjer noe i appen. Bare for deg som kobler til en MIDI-kontroller.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Gjør trykk på fotpedalen til handlingene du har valgt. Når det er av, gjør pedalen ingenting.',
  Type: 'Type',
  'UDP listen port': 'UDP-port å lytte på',
  Value: 'Verdi',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Anslag eller kontrollerverdi som utløser raden. Trykk for å bytte mellom alle verdier og 127.',
  'Velocity or controller value to send, 0–127.': 'Anslag eller kontrollerverdi som sendes, 0–127.',
  'Waiting for key…': 'Venter på tast…',
  'Waiting for MIDI…': 'Venter på MIDI…',
  'Waiting for OSC…': 'Venter på OSC…',
  'Turn on': 'Slå på',
  Learn: 'Lær',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Nettleseren lar ikke Versaloom bruke MIDI-enheter. Tillat dem i nettleserens innstillinger for siden, ved siden av adressen, og prøv igjen.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Fant ingen MIDI på datamaskinen, eller nettleseren støtter det ikke.',
  'Another program uses this port. Close it, or choose another port below.':
    'Porten brukes av et annet program. Lukk det, eller velg en annen port nedenfor.',
  'This port could not be opened.': 'Porten kunne ikke åpnes.',
  Mappings: 'Tilordninger',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Nå spør nettleseren om Versaloom får styre MIDI-enhetene dine. Tillat det: ellers når ingen pedal, keyboard eller pad appen. Versaloom endrer ingen innstillinger på enhetene dine.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI-styring er på, men nettleseren må tillate det igjen.',
  'Allow MIDI': 'Tillat MIDI',
} satisfies Translations
