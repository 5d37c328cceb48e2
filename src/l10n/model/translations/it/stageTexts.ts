/*
 * Supplies the Italian wording for the app's live-control screens: MIDI and OSC mappings,
 * footswitch pedals, the setlist, the metronome and theater mode. It is one plain object with no
 * logic, in which the English text itself is the key and the Italian text is the value. A caller
 * reaches a string only by its exact key, so case, punctuation and spacing count as part of it.
 * Values lean on each other, because longer hints quote the Italian labels of buttons and choices
 * defined in other entries. The import is type-only and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keep names in braces unchanged, since they mark where values go: input "A", trigger "Singola"
 * and action "Brano successivo" give "Ultimo segnale: A  →  Singola · Brano successivo". A suffix
 * after "|" separates uses of one English word, as with the two "Stop" keys, and stays out of the
 * Italian. "Any" and "any" are separate keys; "Tutte" is feminine to suit "porta" and
 * "destinazione", just as "Singola", "Doppia" and "Lunga" agree with "Pressione". Rewording
 * "Aggiungi", "Impara" or "Tutte" means changing the hints that quote them. Argument prefixes such
 * as i:, f: and s: are typed input, so they stay untranslated.
 */
export default {
  Action: 'Azione',
  Add: 'Aggiungi',
  'Add target': 'Aggiungi destinazione',
  Address: 'Indirizzo',
  Any: 'Tutte',
  any: 'qualsiasi',
  'Any device': 'Tutti i dispositivi',
  'Argument match': 'Argomento atteso',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argomenti da inviare, separati da virgole: i:1, f:0.5, s:testo, oppure T, F, N, I.',
  'Arguments (t:value, …)': 'Argomenti (t:valore, …)',
  Channel: 'Canale',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Doppia',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Guida Versaloom da controller OSC (TouchOSC, Reaper, QLab, mixer luci) e invia OSC quando succede qualcosa. Facoltativo.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Attiva il MIDI nella barra laterale per modificare le assegnazioni e ricevere messaggi.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Attiva l’OSC nella barra laterale per modificare le assegnazioni e ricevere messaggi.',
  Event: 'Evento',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Primo argomento che avvia questa riga. Tocca per alternare tra qualsiasi argomento e 1.',
  'First setlist entry': 'Scaletta: primo',
  'Footswitch / pedals': 'Pedali',
  'Footswitch mappings': 'Azioni dei pedali',
  host: 'host',
  Inbound: 'In arrivo',
  'Inbound — MIDI triggers app actions': 'In arrivo: il MIDI avvia azioni',
  'Inbound — OSC triggers app actions': 'In arrivo: l’OSC avvia azioni',
  Inputs: 'Ingressi',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Tipo di messaggio MIDI: nota, controller (CC), program change (PC) o trasporto.',
  'Last inbound:': 'Ultimo ricevuto:',
  'Last input: —': 'Ultimo segnale: —',
  'Last input: {input}': 'Ultimo segnale: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Ultimo segnale: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Scaletta: ultimo',
  'Learn from next keypress': 'Impara dal prossimo tasto',
  'Learn from next MIDI message': 'Impara dal prossimo messaggio MIDI',
  'Learn from next OSC message': 'Impara dal prossimo messaggio OSC',
  'Long hold': 'Lunga',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Assegna azioni a pedali che funzionano come tastiera, per avere le mani libere. Facoltativo: non tutti usano un pedale.',
  'Metronome off': 'Ferma il metronomo',
  'Metronome on': 'Avvia il metronomo',
  'Metronome on / off': 'Metronomo sì / no',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Canale MIDI, 1–16. Start, Continue e Stop lo ignorano.',
  'MIDI control': 'Controllo MIDI',
  'New target': 'Nuova destinazione',
  'Next setlist entry': 'Scaletta: successivo',
  'Next song': 'Brano successivo',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Ancora nessuna azione. Premi +Aggiungi, poi Impara sulla riga per catturare un tasto.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Ancora nessuna assegnazione. Premi +Aggiungi, poi Impara sulla riga per catturare un messaggio.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Ancora nessuna assegnazione. Premi +Aggiungi, poi Impara sulla riga per catturare un messaggio OSC.',
  'No match found.': 'Nessun risultato.',
  'No outbound mappings yet.': 'Ancora nessun invio impostato.',
  'No ports configured': 'Nessuna porta impostata',
  'No ports detected': 'Nessuna porta trovata',
  'Note / CC': 'Nota / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Numero di nota, controller o programma (0–127), secondo il tipo.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Apre le porte di ascolto e le destinazioni OSC. Disattivato, non riceve e non invia nulla.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Apre il MIDI del sistema, così le porte spuntate possono ricevere e inviare. Disattivato, non cerca, non riceve e non invia nulla.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'L’indirizzo OSC a cui risponde questa riga, ad es. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'L’indirizzo OSC da inviare, ad es. /song/select.',
  'OSC control': 'Controllo OSC',
  'OSC Settings': 'Impostazioni OSC',
  Outbound: 'In uscita',
  'Outbound — app events emit MIDI': 'In uscita: l’app invia MIDI',
  'Outbound — app events emit OSC': 'In uscita: l’app invia OSC',
  'Output enabled': 'Uscita attiva',
  Outputs: 'Uscite',
  Owner: 'Proprietario',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Abbina il pedale come tastiera Bluetooth (o collegalo via USB). AirTurn: modalità HID Keyboard. I pedali MIDI si regolano nella scheda MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Play / Pausa',
  'Playback started': 'Riproduzione avviata',
  'Playback stopped': 'Riproduzione fermata',
  port: 'porta',
  '— press Learn —': '— premi Impara —',
  'Previous setlist entry': 'Scaletta: precedente',
  'Previous song': 'Brano precedente',
  'Rescan available MIDI input and output ports': 'Cerca di nuovo ingressi e uscite MIDI',
  'Reset to defaults': 'Valori predefiniti',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Invia un messaggio /vellario/panic a tutte le destinazioni attive; molti programmi lo usano per «ferma tutto».',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Invia All Notes Off e All Sound Off su tutti i canali alle uscite attive, per quando una nota resta bloccata',
  'Setlist entry changed': 'Brano della scaletta cambiato',
  Single: 'Singola',
  'Song selected': 'Brano scelto',
  Start: 'Inizio',
  'Stop|footswitch': 'Stop',
  'Stop|general': 'Stop',
  'TCP listen port': 'Porta di ascolto TCP',
  'TCP/SLIP listener': 'Ascolto TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'La porta di ascolto a cui risponde questa riga. Tutte: ogni porta attiva.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'L’ingresso MIDI che questa riga ascolta. Tutti i dispositivi: ogni ingresso attivo.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'L’uscita MIDI a cui questa riga invia. Tutti i dispositivi: ogni uscita attiva.',
  'The target this row sends to. Any sends to every enabled target.':
    'La destinazione a cui invia questa riga. Tutte: ogni destinazione attiva.',
  'Theater mode off': 'Chiudi la modalità palco',
  'Theater mode on': 'Apri la modalità palco',
  'Theater: next page': 'Palco: pagina successiva',
  'Theater: previous page': 'Palco: pagina precedente',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'I messaggi vanno solo alle uscite attive nella barra laterale.',
  'Toggle Theater mode': 'Modalità palco sì / no',
  Trigger: 'Pressione',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Avvia azioni con messaggi MIDI e invia MIDI quando succede qualcosa. Facoltativo: pochi collegano un controller MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Trasforma le pressioni del pedale nelle azioni assegnate. Disattivato, il pedale non fa nulla.',
  Type: 'Tipo',
  'UDP listen port': 'Porta di ascolto UDP',
  Value: 'Valore',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity o valore del controller che avvia questa riga. Tocca per alternare tra qualsiasi valore e 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity o valore del controller da inviare, 0–127.',
  'Waiting for key…': 'In attesa di un tasto…',
  'Waiting for MIDI…': 'In attesa di MIDI…',
  'Waiting for OSC…': 'In attesa di OSC…',
  'Turn on': 'Attiva',
  Learn: 'Impara',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Il browser non lascia usare a Versaloom i dispositivi MIDI. Permettili nelle sue impostazioni per questa pagina, accanto all’indirizzo, e riprova.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Su questo computer non c’è MIDI, o questo browser non lo conosce.',
  'Another program uses this port. Close it, or choose another port below.':
    'Un altro programma usa questa porta. Chiudilo, o scegli un’altra porta sotto.',
  'This port could not be opened.': 'Questa porta non si è potuta aprire.',
  Mappings: 'Assegnazioni',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Il browser ora chiederà se Versaloom può usare i tuoi dispositivi MIDI. Permettilo: altrimenti nessun pedale, tastiera o pad raggiunge l’app. Versaloom non cambia nessuna impostazione dei tuoi dispositivi.',
  'MIDI control is on, but the browser has to allow it again.':
    'Il controllo MIDI è attivo, ma il browser deve permetterlo di nuovo.',
  'Allow MIDI': 'Permetti MIDI',
} satisfies Translations
