/*
 * Holds the Swedish texts for controlling the app on stage through foot pedals, MIDI and OSC,
 * keyed by their English wording. They cover labels for mappings, ports and targets, explanations
 * of what a field accepts, and messages for when a port or permission is not available. Much of
 * the wording is interlinked, since hints tell the user to press a button or pick a choice by its
 * translated label. Protocol terms and sample input are mixed into the sentences and follow the
 * protocol rather than Swedish. The object is pure data, exported as the default.
 */
import type { Translations } from '../../messages.ts'

/**
 * Hints quote other entries, so they change together: 'Lär in' (Learn) recurs in the texts for
 * empty mapping lists and in '(tryck på Lär in)', and 'Alla' and 'Alla enheter' recur where the
 * choice is explained. Keys are case-sensitive, which is why 'Any' and 'any' both exist, giving
 * 'Alla' and 'alla'. Text the user types or a device receives stays untranslated: the argument
 * forms i:1, f:0.5 and s:text, the address /vellario/panic, and the MIDI message names Start,
 * Continue and Stop, even though the separate label 'Start' becomes 'Början'. The ranges 1–16 and
 * 0–127 must also match the key.
 */
export default {
  Action: 'Åtgärd',
  Add: 'Lägg till',
  'Add target': 'Lägg till mål',
  Address: 'Adress',
  Any: 'Alla',
  any: 'alla',
  'Any device': 'Alla enheter',
  'Argument match': 'Argument',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argument att skicka, åtskilda med komma: i:1, f:0.5, s:text, eller T, F, N, I.',
  'Arguments (t:value, …)': 'Argument (t:värde, …)',
  Channel: 'Kanal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Dubbeltryck',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Styr Versaloom från OSC-kontroller (TouchOSC, Reaper, QLab, ljusbord), och skicka OSC när något händer i appen.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Slå på MIDI i sidofältet för att redigera kopplingar och ta emot meddelanden.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Slå på OSC i sidofältet för att redigera kopplingar och ta emot meddelanden.',
  Event: 'Händelse',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Första argumentet som utlöser raden. Tryck för att växla mellan alla argument och 1.',
  'First setlist entry': 'Första i setlistan',
  'Footswitch / pedals': 'Fotpedaler',
  'Footswitch mappings': 'Fotpedalens åtgärder',
  host: 'värd',
  Inbound: 'In',
  'Inbound — MIDI triggers app actions': 'In: MIDI styr appen',
  'Inbound — OSC triggers app actions': 'In: OSC styr appen',
  Inputs: 'Ingångar',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Typ av MIDI-meddelande: ton, kontroll (CC), programbyte (PC) eller transport.',
  'Last inbound:': 'Senast mottaget:',
  'Last input: —': 'Senaste signal: —',
  'Last input: {input}': 'Senaste signal: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Senaste signal: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Sista i setlistan',
  'Learn from next keypress': 'Lär in nästa tangenttryckning',
  'Learn from next MIDI message': 'Lär in nästa MIDI-meddelande',
  'Learn from next OSC message': 'Lär in nästa OSC-meddelande',
  'Long hold': 'Håll ned',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Ge fotpedaler som fungerar som ett tangentbord egna uppgifter, så att du har händerna fria. Behövs bara om du använder en pedal.',
  'Metronome off': 'Metronom av',
  'Metronome on': 'Metronom på',
  'Metronome on / off': 'Metronom på/av',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-kanal, 1–16. Gäller inte Start, Continue och Stop.',
  'MIDI control': 'MIDI-styrning',
  'New target': 'Nytt mål',
  'Next setlist entry': 'Nästa i setlistan',
  'Next song': 'Nästa låt',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Inga åtgärder ännu. Tryck på + Lägg till, och sedan på Lär in på raden för att fånga en tangent.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Inga inkommande kopplingar ännu. Tryck på + Lägg till, och sedan på Lär in på raden för att fånga ett meddelande.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Inga inkommande kopplingar ännu. Tryck på + Lägg till, och sedan på Lär in på raden för att fånga ett OSC-meddelande.',
  'No match found.': 'Inga träffar.',
  'No outbound mappings yet.': 'Inga utgående kopplingar ännu.',
  'No ports configured': 'Inga portar inställda',
  'No ports detected': 'Inga portar hittades',
  'Note / CC': 'Ton / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Tonens, kontrollens eller programmets nummer (0–127), beroende på typen.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Öppnar portarna och målen för OSC. När det är av varken tar appen emot eller skickar OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Öppnar systemets MIDI, så att portarna du markerar kan ta emot och skicka. När det är av söks, tas emot och skickas inget.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-adressen som raden reagerar på, t.ex. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'OSC-adressen som skickas, t.ex. /song/select.',
  'OSC control': 'OSC-styrning',
  'OSC Settings': 'OSC-inställningar',
  Outbound: 'Ut',
  'Outbound — app events emit MIDI': 'Ut: appen skickar MIDI',
  'Outbound — app events emit OSC': 'Ut: appen skickar OSC',
  'Output enabled': 'Utgången är på',
  Outputs: 'Utgångar',
  Owner: 'Ägare',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Parkoppla fotpedalen som ett Bluetooth-tangentbord (eller anslut den med USB). AirTurn: använd läget HID Keyboard. MIDI-pedaler hör till fliken MIDI.',
  Panic: 'Panik',
  'Play / Pause': 'Spela / pausa',
  'Playback started': 'Uppspelning startad',
  'Playback stopped': 'Uppspelning stoppad',
  port: 'port',
  '— press Learn —': '(tryck på Lär in)',
  'Previous setlist entry': 'Föregående i setlistan',
  'Previous song': 'Föregående låt',
  'Rescan available MIDI input and output ports': 'Sök efter MIDI-ingångar och MIDI-utgångar igen',
  'Reset to defaults': 'Återställ standard',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Skickar meddelandet /vellario/panic till alla aktiva mål. Många program tolkar det som “stoppa allt”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Skickar All Notes Off och All Sound Off på alla kanaler till alla aktiva utgångar, när en ton har hängt sig.',
  'Setlist entry changed': 'Ny plats i setlistan',
  Single: 'Ett tryck',
  'Song selected': 'Låt vald',
  Start: 'Början',
  'Stop|footswitch': 'Stopp',
  'Stop|general': 'Stopp',
  'TCP listen port': 'TCP-port att lyssna på',
  'TCP/SLIP listener': 'Lyssna med TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Porten som raden lyssnar på. Alla betyder alla aktiva portar.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'MIDI-ingången som raden lyssnar på. Alla enheter betyder alla aktiva ingångar.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'MIDI-utgången som raden skickar till. Alla enheter betyder alla aktiva utgångar.',
  'The target this row sends to. Any sends to every enabled target.':
    'Målet som raden skickar till. Alla betyder alla aktiva mål.',
  'Theater mode off': 'Scenläge av',
  'Theater mode on': 'Scenläge på',
  'Theater: next page': 'Scenläge: nästa sida',
  'Theater: previous page': 'Scenläge: föregående sida',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Tips: meddelanden skickas bara till utgångar som är på i sidofältet.',
  'Toggle Theater mode': 'Scenläge på/av',
  Trigger: 'Utlösare',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Styr appen med MIDI, och skicka MIDI när något händer i appen. Behövs bara om du ansluter en MIDI-kontroll.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Gör tryck på pedalen till åtgärderna du har valt för dem. När det är av gör pedalen inget.',
  Type: 'Typ',
  'UDP listen port': 'UDP-port att lyssna på',
  Value: 'Värde',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Anslagsstyrkan eller kontrollvärdet som utlöser raden. Tryck för att växla mellan alla värden och 127.',
  'Velocity or controller value to send, 0–127.': 'Anslagsstyrkan eller kontrollvärdet som skickas, 0–127.',
  'Waiting for key…': 'Väntar på tangent…',
  'Waiting for MIDI…': 'Väntar på MIDI…',
  'Waiting for OSC…': 'Väntar på OSC…',
  'Turn on': 'Slå på',
  Learn: 'Lär in',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Webbläsaren låter inte Versaloom använda MIDI-enheter. Tillåt dem i webbläsarens inställningar för sidan, bredvid adressen, och försök igen.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Ingen MIDI hittades på datorn, eller så stöder webbläsaren det inte.',
  'Another program uses this port. Close it, or choose another port below.':
    'Porten används av ett annat program. Stäng det, eller välj en annan port nedan.',
  'This port could not be opened.': 'Porten kunde inte öppnas.',
  Mappings: 'Kopplingar',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Nu frågar webbläsaren om Versaloom får styra dina MIDI-enheter. Tillåt det: annars når ingen pedal, inget keyboard och ingen pad appen. Versaloom ändrar inga inställningar på dina enheter.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI-styrningen är på, men webbläsaren måste tillåta den igen.',
  'Allow MIDI': 'Tillåt MIDI',
} satisfies Translations
