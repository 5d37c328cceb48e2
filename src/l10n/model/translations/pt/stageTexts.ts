/*
 * Supplies the European Portuguese wording for the MIDI, OSC, footswitch and theater-mode parts of
 * the app as one plain object. Each property name is the English text and its value is the
 * Portuguese text, so the English wording doubles as the lookup key and has to match it character
 * for character, punctuation and dashes included. The object holds data alone: no state, no
 * functions, and nothing that depends on the order of entries. The type import serves the check at
 * the end of the object and is erased at compile time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so `Any` and `any` are two entries. A part after `|` tells apart equal
 * English texts, as in `Stop|footswitch` and `Stop|general`, and stays out of the value. Names in
 * braces must survive untranslated: `{input}`, `{trigger}` and `{action}` may move within the
 * sentence but not change spelling. Literal syntax such as `i:1`, `f:0.5` or `/song/select` stays
 * as typed. Some hints quote other labels: "Prima +Adicionar e depois Aprender" repeats the values
 * of `Add` and `Learn`, so rewording either one means updating those hints too.
 */
export default {
  Action: 'Ação',
  Add: 'Adicionar',
  'Add target': 'Adicionar destino',
  Address: 'Endereço',
  Any: 'Qualquer',
  any: 'qualquer',
  'Any device': 'Qualquer dispositivo',
  'Argument match': 'Argumento esperado',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumentos a enviar, separados por vírgulas: i:1, f:0.5, s:texto, ou T, F, N, I.',
  'Arguments (t:value, …)': 'Argumentos (t:valor, …)',
  Channel: 'Canal',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Duplo',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Comande o Versaloom com controladores OSC (TouchOSC, Reaper, QLab, mesas de luz) e envie OSC quando algo acontece. Opcional.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Ligue o MIDI na barra lateral para editar as atribuições e receber mensagens.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Ligue o OSC na barra lateral para editar as atribuições e receber mensagens.',
  Event: 'Evento',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Primeiro argumento que lança esta linha. Toque para alternar entre qualquer argumento e 1.',
  'First setlist entry': 'Setlist: primeira',
  'Footswitch / pedals': 'Pedais',
  'Footswitch mappings': 'Ações dos pedais',
  host: 'host',
  Inbound: 'Entrada',
  'Inbound — MIDI triggers app actions': 'Entrada: o MIDI lança ações',
  'Inbound — OSC triggers app actions': 'Entrada: o OSC lança ações',
  Inputs: 'Entradas',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Tipo de mensagem MIDI: nota, controlador (CC), programa (PC) ou transporte.',
  'Last inbound:': 'Último recebido:',
  'Last input: —': 'Último sinal: —',
  'Last input: {input}': 'Último sinal: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Último sinal: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Setlist: última',
  'Learn from next keypress': 'Aprender com a próxima tecla',
  'Learn from next MIDI message': 'Aprender com a próxima mensagem MIDI',
  'Learn from next OSC message': 'Aprender com a próxima mensagem OSC',
  'Long hold': 'Longo',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Atribui ações a pedais que funcionam como teclado, para ter as mãos livres. Opcional: nem toda a gente usa pedal.',
  'Metronome off': 'Parar metrónomo',
  'Metronome on': 'Ligar metrónomo',
  'Metronome on / off': 'Metrónomo sim / não',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Canal MIDI, 1–16. Start, Continue e Stop não o usam.',
  'MIDI control': 'Controlo MIDI',
  'New target': 'Novo destino',
  'Next setlist entry': 'Setlist: seguinte',
  'Next song': 'Música seguinte',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Ainda não há ações de pedal. Prima +Adicionar e depois Aprender na linha para captar uma tecla.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Ainda não há atribuições. Prima +Adicionar e depois Aprender na linha para captar uma mensagem.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Ainda não há atribuições. Prima +Adicionar e depois Aprender na linha para captar uma mensagem OSC.',
  'No match found.': 'Sem resultados.',
  'No outbound mappings yet.': 'Ainda nada é enviado.',
  'No ports configured': 'Nenhuma porta configurada',
  'No ports detected': 'Nenhuma porta detetada',
  'Note / CC': 'Nota / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Número da nota, do controlador ou do programa (0–127), conforme o tipo.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Abre as portas de escuta e os destinos OSC. Desativado, nada é recebido nem enviado.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Abre o MIDI do sistema para que as portas marcadas possam receber e enviar. Desativado, nada é procurado, recebido nem enviado.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'O endereço OSC a que esta linha reage, p. ex. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'O endereço OSC a enviar, p. ex. /song/select.',
  'OSC control': 'Controlo OSC',
  'OSC Settings': 'Definições de OSC',
  Outbound: 'Saída',
  'Outbound — app events emit MIDI': 'Saída: a aplicação envia MIDI',
  'Outbound — app events emit OSC': 'Saída: a aplicação envia OSC',
  'Output enabled': 'Saída ativa',
  Outputs: 'Saídas',
  Owner: 'Proprietário',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Emparelhe o pedal como teclado Bluetooth (ou ligue-o por USB). AirTurn: modo HID Keyboard. Os pedais MIDI ficam no separador MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Reproduzir / Pausa',
  'Playback started': 'Reprodução iniciada',
  'Playback stopped': 'Reprodução parada',
  port: 'porta',
  '— press Learn —': '— prima Aprender —',
  'Previous setlist entry': 'Setlist: anterior',
  'Previous song': 'Música anterior',
  'Rescan available MIDI input and output ports': 'Procurar de novo entradas e saídas MIDI',
  'Reset to defaults': 'Valores iniciais',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Envia uma mensagem /vellario/panic para todos os destinos ativos; muitos programas usam-na para “parar tudo”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Envia All Notes Off e All Sound Off em todos os canais para as saídas ativas, para quando uma nota fica presa',
  'Setlist entry changed': 'Mudou a música da setlist',
  Single: 'Simples',
  'Song selected': 'Música escolhida',
  Start: 'Início',
  'Stop|footswitch': 'Parar',
  'Stop|general': 'Parar',
  'TCP listen port': 'Porta de escuta TCP',
  'TCP/SLIP listener': 'Escuta TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'A porta de escuta a que esta linha reage. Qualquer: todas as portas ativas.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'A entrada MIDI que esta linha escuta. Qualquer dispositivo: todas as entradas ativas.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'A saída MIDI para onde esta linha envia. Qualquer dispositivo: todas as saídas ativas.',
  'The target this row sends to. Any sends to every enabled target.':
    'O destino para onde esta linha envia. Qualquer: todos os destinos ativos.',
  'Theater mode off': 'Sair do modo palco',
  'Theater mode on': 'Entrar no modo palco',
  'Theater: next page': 'Palco: página seguinte',
  'Theater: previous page': 'Palco: página anterior',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'As mensagens só vão para as saídas ativas na barra lateral.',
  'Toggle Theater mode': 'Modo palco sim / não',
  Trigger: 'Toque',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Lança ações com mensagens MIDI e envia MIDI quando algo acontece. Opcional: pouca gente liga um controlador MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Transforma os toques no pedal nas ações atribuídas. Desativado, o pedal não faz nada.',
  Type: 'Tipo',
  'UDP listen port': 'Porta de escuta UDP',
  Value: 'Valor',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocidade ou valor do controlador que lança esta linha. Toque para alternar entre qualquer valor e 127.',
  'Velocity or controller value to send, 0–127.': 'Velocidade ou valor do controlador a enviar, 0–127.',
  'Waiting for key…': 'À espera de uma tecla…',
  'Waiting for MIDI…': 'À espera de MIDI…',
  'Waiting for OSC…': 'À espera de OSC…',
  'Turn on': 'Ligar',
  Learn: 'Aprender',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'O navegador não deixa o Versaloom usar dispositivos MIDI. Permita-os nas definições dele para esta página, ao lado do endereço, e tente de novo.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Não há MIDI neste computador, ou este navegador não o conhece.',
  'Another program uses this port. Close it, or choose another port below.':
    'Outro programa usa esta porta. Feche-o ou escolha outra porta em baixo.',
  'This port could not be opened.': 'Não foi possível abrir esta porta.',
  Mappings: 'Atribuições',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'O navegador vai agora perguntar se o Versaloom pode controlar os seus dispositivos MIDI. Permita: senão nenhum pedal, teclado ou pad chega à aplicação. O Versaloom não muda nenhuma definição dos dispositivos.',
  'MIDI control is on, but the browser has to allow it again.':
    'O controlo MIDI está ligado, mas o navegador tem de o permitir outra vez.',
  'Allow MIDI': 'Permitir MIDI',
} satisfies Translations
