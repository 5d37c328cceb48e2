/*
 * Gives the Spanish texts for controlling the app with pedals, MIDI and OSC: mapping tables, port
 * and device choices, learn prompts, status lines and permission messages. Ordinary words are
 * translated, while anything a device or another program has to recognise keeps its exact
 * spelling, such as OSC addresses, argument type letters and the names of MIDI messages. Help
 * sentences quote the labels of buttons and choices found among the same entries, so the two have
 * to change together. As with any plain constant object, the strings are ready once the module
 * loads, and no call order matters.
 */
import type { Translations } from '../../messages.ts'

/**
 * '+Añadir' and 'Aprender' in the empty-table hints repeat the values of Add and Learn; renaming
 * only one side would send users to a button they cannot find. Any and any are separate keys, as
 * property names are case-sensitive. In the argument help, 's:text' becomes 's:texto' because only
 * the part after the colon is free text. Start, Continue and Stop stay English in the channel
 * hint, where they name MIDI messages that carry no channel, although the Start label is 'Inicio'.
 * The last-input line keeps its double spaces: F5, Doble and Panic give 'Última tecla: F5  →
 * Doble · Panic'.
 */
export default {
  Action: 'Acción',
  Add: 'Añadir',
  'Add target': 'Añadir destino',
  Address: 'Dirección',
  Any: 'Cualquiera',
  any: 'cualquiera',
  'Any device': 'Cualquier dispositivo',
  'Argument match': 'Argumento esperado',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumentos que se envían, separados por comas: i:1, f:0.5, s:texto, o T, F, N, I.',
  'Arguments (t:value, …)': 'Argumentos (t:valor, …)',
  Channel: 'Canal',
  '{deviceName} (offline)': '{deviceName} (desconectado)',
  Double: 'Doble',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Maneja Versaloom desde controladores OSC (TouchOSC, Reaper, QLab, mesas de luces) y envía OSC cuando pasa algo. Opcional.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Activa MIDI en la barra lateral para editar las asignaciones y recibir mensajes.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Activa OSC en la barra lateral para editar las asignaciones y recibir mensajes.',
  Event: 'Evento',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Primer argumento que lanza esta fila. Toca para alternar entre cualquier argumento y 1.',
  'First setlist entry': 'Setlist: primera',
  'Footswitch / pedals': 'Pedales',
  'Footswitch mappings': 'Acciones de los pedales',
  host: 'host',
  Inbound: 'Entrada',
  'Inbound — MIDI triggers app actions': 'Entrada: el MIDI lanza acciones',
  'Inbound — OSC triggers app actions': 'Entrada: el OSC lanza acciones',
  Inputs: 'Entradas',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Tipo de mensaje MIDI: nota, controlador (CC), programa (PC) o transporte.',
  'Last inbound:': 'Último recibido:',
  'Last input: —': 'Última tecla: —',
  'Last input: {input}': 'Última tecla: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Última tecla: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Setlist: última',
  'Learn from next keypress': 'Aprender de la próxima tecla',
  'Learn from next MIDI message': 'Aprender del próximo mensaje MIDI',
  'Learn from next OSC message': 'Aprender del próximo mensaje OSC',
  'Long hold': 'Larga',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Asigna acciones a pedales que funcionan como teclado, para tener las manos libres. Opcional: no todo el mundo usa pedal.',
  'Metronome off': 'Parar metrónomo',
  'Metronome on': 'Encender metrónomo',
  'Metronome on / off': 'Metrónomo sí / no',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Canal MIDI, 1–16. Start, Continue y Stop no lo usan.',
  'MIDI control': 'Control MIDI',
  'New target': 'Nuevo destino',
  'Next setlist entry': 'Setlist: siguiente',
  'Next song': 'Canción siguiente',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Aún no hay acciones de pedal. Pulsa +Añadir y luego Aprender en la fila para captar una tecla.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Aún no hay asignaciones. Pulsa +Añadir y luego Aprender en la fila para captar un mensaje.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Aún no hay asignaciones. Pulsa +Añadir y luego Aprender en la fila para captar un mensaje OSC.',
  'No match found.': 'Sin resultados.',
  'No outbound mappings yet.': 'Aún no se envía nada.',
  'No ports configured': 'No hay puertos configurados',
  'No ports detected': 'No se detectan puertos',
  'Note / CC': 'Nota / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Número de nota, controlador o programa (0–127), según el tipo.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Abre los puertos de escucha y los destinos OSC. Desactivado, no se recibe ni se envía nada.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Abre el MIDI del sistema para que los puertos marcados puedan recibir y enviar. Desactivado, no se busca, recibe ni envía nada.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Dirección OSC a la que responde esta fila, p. ej. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Dirección OSC que se envía, p. ej. /song/select.',
  'OSC control': 'Control OSC',
  'OSC Settings': 'Ajustes de OSC',
  Outbound: 'Salida',
  'Outbound — app events emit MIDI': 'Salida: la aplicación envía MIDI',
  'Outbound — app events emit OSC': 'Salida: la aplicación envía OSC',
  'Output enabled': 'Salida activada',
  Outputs: 'Salidas',
  Owner: 'Propietario',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Empareja el pedal como teclado Bluetooth (o conéctalo por USB). AirTurn: modo HID Keyboard. Los pedales MIDI van en la pestaña MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Reproducir / Pausa',
  'Playback started': 'Reproducción iniciada',
  'Playback stopped': 'Reproducción parada',
  port: 'puerto',
  '— press Learn —': '— pulsa Aprender —',
  'Previous setlist entry': 'Setlist: anterior',
  'Previous song': 'Canción anterior',
  'Rescan available MIDI input and output ports': 'Volver a buscar entradas y salidas MIDI',
  'Reset to defaults': 'Valores iniciales',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Envía un mensaje /vellario/panic a todos los destinos activados; muchos programas lo usan para «parar todo».',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Envía All Notes Off y All Sound Off por todos los canales a las salidas activadas, por si una nota se queda colgada',
  'Setlist entry changed': 'Cambio de canción en el setlist',
  Single: 'Simple',
  'Song selected': 'Canción elegida',
  Start: 'Inicio',
  'Stop|footswitch': 'Parar',
  'Stop|general': 'Parar',
  'TCP listen port': 'Puerto de escucha TCP',
  'TCP/SLIP listener': 'Escucha TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'El puerto de escucha al que responde esta fila. Cualquiera: todos los puertos activados.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'La entrada MIDI que escucha esta fila. Cualquier dispositivo: todas las entradas activadas.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'La salida MIDI a la que envía esta fila. Cualquier dispositivo: todas las salidas activadas.',
  'The target this row sends to. Any sends to every enabled target.':
    'El destino al que envía esta fila. Cualquiera: todos los destinos activados.',
  'Theater mode off': 'Salir del modo escenario',
  'Theater mode on': 'Entrar en modo escenario',
  'Theater: next page': 'Escenario: página siguiente',
  'Theater: previous page': 'Escenario: página anterior',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Los mensajes solo van a las salidas activadas en la barra lateral.',
  'Toggle Theater mode': 'Modo escenario sí / no',
  Trigger: 'Pisada',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Lanza acciones con mensajes MIDI y envía MIDI cuando pasa algo. Opcional: casi nadie conecta un controlador MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Convierte las pisadas en las acciones que asignaste. Desactivado, el pedal no hace nada.',
  Type: 'Tipo',
  'UDP listen port': 'Puerto de escucha UDP',
  Value: 'Valor',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocidad o valor del controlador que lanza esta fila. Toca para alternar entre cualquier valor y 127.',
  'Velocity or controller value to send, 0–127.': 'Velocidad o valor del controlador que se envía, 0–127.',
  'Waiting for key…': 'Esperando una tecla…',
  'Waiting for MIDI…': 'Esperando MIDI…',
  'Waiting for OSC…': 'Esperando OSC…',
  'Turn on': 'Activar',
  Learn: 'Aprender',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'El navegador no deja a Versaloom usar dispositivos MIDI. Permítelos en sus ajustes para esta página, junto a la dirección, e inténtalo de nuevo.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'No hay MIDI en este ordenador, o este navegador no lo conoce.',
  'Another program uses this port. Close it, or choose another port below.':
    'Otro programa usa este puerto. Ciérralo o elige otro puerto abajo.',
  'This port could not be opened.': 'Este puerto no se pudo abrir.',
  Mappings: 'Asignaciones',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Tu navegador preguntará ahora si Versaloom puede controlar tus dispositivos MIDI. Acéptalo: si no, ningún pedal, teclado ni pad llega a la aplicación. Versaloom no cambia ningún ajuste de tus dispositivos.',
  'MIDI control is on, but the browser has to allow it again.':
    'El control MIDI está activado, pero el navegador tiene que permitirlo otra vez.',
  'Allow MIDI': 'Permitir MIDI',
} satisfies Translations
