/*
 * Supplies the French wording for hands-free and remote control: footswitch mappings, MIDI and OSC
 * input and output, ports and targets, the learn prompts, and the messages for refused MIDI access
 * or a port already in use. Like any plain lookup object it runs no logic; English text goes in as
 * the key and the French text is the value. Several entries depend on one another, because help
 * sentences quote the labels of buttons and choices that are translated in entries of their own.
 * Changing such a label means changing the sentences that quote it as well.
 */
import type { Translations } from '../../messages.ts'

/**
 * Help texts quote other entries: “Touchez +Ajouter, puis Apprendre” relies on Add being 'Ajouter'
 * and Learn being 'Apprendre', and “Tous :” relies on Any. Keys are case-sensitive, so Any
 * ('Tous') and any ('peu importe') are two entries. Syntax that users type stays as it is: in
 * 'i:1, f:0.5, s:text' just the sample word becomes “texte”. The decimal point must not turn into
 * a French comma, since commas separate arguments and “f:0,5” would read as two. OSC addresses
 * such as /song/select also stay untranslated. Placeholders like {input}, {trigger} and {action}
 * keep their exact names, as a translated name would no longer match the key's.
 */
export default {
  Action: 'Action',
  Add: 'Ajouter',
  'Add target': 'Ajouter une destination',
  Address: 'Adresse',
  Any: 'Tous',
  any: 'peu importe',
  'Any device': 'Tous les appareils',
  'Argument match': 'Argument attendu',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Arguments à envoyer, séparés par des virgules : i:1, f:0.5, s:texte, ou T, F, N, I.',
  'Arguments (t:value, …)': 'Arguments (t:valeur, …)',
  Channel: 'Canal',
  '{deviceName} (offline)': '{deviceName} (hors ligne)',
  Double: 'Double',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Pilotez Versaloom avec des contrôleurs OSC (TouchOSC, Reaper, QLab, consoles lumière), et envoyez de l’OSC quand il se passe quelque chose. Facultatif.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Activez le MIDI dans la barre latérale pour modifier les actions et recevoir des messages.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Activez l’OSC dans la barre latérale pour modifier les actions et recevoir des messages.',
  Event: 'Événement',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Premier argument qui déclenche cette ligne. Touchez pour passer de tout argument à 1.',
  'First setlist entry': 'Setlist : premier',
  'Footswitch / pedals': 'Pédales',
  'Footswitch mappings': 'Actions des pédales',
  host: 'hôte',
  Inbound: 'Réception',
  'Inbound — MIDI triggers app actions': 'Réception : le MIDI déclenche des actions',
  'Inbound — OSC triggers app actions': 'Réception : l’OSC déclenche des actions',
  Inputs: 'Entrées',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Type de message MIDI : note, contrôleur (CC), programme (PC) ou transport.',
  'Last inbound:': 'Dernier message reçu :',
  'Last input: —': 'Dernière touche : —',
  'Last input: {input}': 'Dernière touche : {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Dernière touche : {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Setlist : dernier',
  'Learn from next keypress': 'Apprendre de la prochaine touche',
  'Learn from next MIDI message': 'Apprendre du prochain message MIDI',
  'Learn from next OSC message': 'Apprendre du prochain message OSC',
  'Long hold': 'Long',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Relie des pédales de type clavier à des actions, pour garder les mains libres. Facultatif : tout le monde n’a pas de pédale.',
  'Metronome off': 'Métronome arrêté',
  'Metronome on': 'Métronome lancé',
  'Metronome on / off': 'Métronome oui / non',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Canal MIDI, 1–16. Start, Continue et Stop l’ignorent.',
  'MIDI control': 'Commande MIDI',
  'New target': 'Nouvelle destination',
  'Next setlist entry': 'Setlist : suivant',
  'Next song': 'Morceau suivant',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Aucune action de pédale. Touchez +Ajouter, puis Apprendre sur la ligne pour saisir une touche.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Aucune action pour l’instant. Touchez +Ajouter, puis Apprendre sur la ligne pour saisir un message.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Aucune action pour l’instant. Touchez +Ajouter, puis Apprendre sur la ligne pour saisir un message OSC.',
  'No match found.': 'Aucun résultat.',
  'No outbound mappings yet.': 'Rien n’est encore envoyé.',
  'No ports configured': 'Aucun port réglé',
  'No ports detected': 'Aucun port détecté',
  'Note / CC': 'Note / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Numéro de note, de contrôleur ou de programme (0–127), selon le type.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Ouvre les ports d’écoute et les destinations OSC. Désactivé, rien n’est reçu ni envoyé.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Ouvre le MIDI du système : les ports cochés peuvent recevoir et envoyer. Désactivé, rien n’est cherché, reçu ni envoyé.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'L’adresse OSC à laquelle cette ligne réagit, p. ex. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'L’adresse OSC à envoyer, p. ex. /song/select.',
  'OSC control': 'Commande OSC',
  'OSC Settings': 'Réglages OSC',
  Outbound: 'Envoi',
  'Outbound — app events emit MIDI': 'Envoi : l’application envoie du MIDI',
  'Outbound — app events emit OSC': 'Envoi : l’application envoie de l’OSC',
  'Output enabled': 'Sortie activée',
  Outputs: 'Sorties',
  Owner: 'Propriétaire',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Reliez votre pédale comme un clavier Bluetooth (ou en USB). AirTurn : mode HID Keyboard. Les pédales MIDI se règlent dans l’onglet MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Lecture / Pause',
  'Playback started': 'Lecture lancée',
  'Playback stopped': 'Lecture arrêtée',
  port: 'port',
  '— press Learn —': '— touchez Apprendre —',
  'Previous setlist entry': 'Setlist : précédent',
  'Previous song': 'Morceau précédent',
  'Rescan available MIDI input and output ports': 'Rechercher à nouveau les entrées et sorties MIDI',
  'Reset to defaults': 'Valeurs par défaut',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Envoie un message /vellario/panic à toutes les destinations activées ; beaucoup de logiciels y lient « tout arrêter ».',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Envoie All Notes Off et All Sound Off sur tous les canaux des sorties activées, quand une note reste bloquée',
  'Setlist entry changed': 'Morceau de la setlist changé',
  Single: 'Simple',
  'Song selected': 'Morceau choisi',
  Start: 'Début',
  'Stop|footswitch': 'Stop',
  'Stop|general': 'Stop',
  'TCP listen port': 'Port d’écoute TCP',
  'TCP/SLIP listener': 'Écoute TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Le port d’écoute auquel cette ligne réagit. Tous : tous les ports activés.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'L’entrée MIDI que cette ligne écoute. Tous les appareils : toutes les entrées activées.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'La sortie MIDI à laquelle cette ligne envoie. Tous les appareils : toutes les sorties activées.',
  'The target this row sends to. Any sends to every enabled target.':
    'La destination à laquelle cette ligne envoie. Tous : toutes les destinations activées.',
  'Theater mode off': 'Mode scène quitté',
  'Theater mode on': 'Mode scène activé',
  'Theater: next page': 'Scène : page suivante',
  'Theater: previous page': 'Scène : page précédente',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Les messages ne partent que vers les sorties activées dans la barre latérale.',
  'Toggle Theater mode': 'Mode scène oui / non',
  Trigger: 'Appui',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Déclenche des actions par des messages MIDI, et en envoie quand il se passe quelque chose. Facultatif : peu de gens branchent un contrôleur MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Transforme les appuis sur la pédale en actions choisies. Désactivé, la pédale ne déclenche rien.',
  Type: 'Type',
  'UDP listen port': 'Port d’écoute UDP',
  Value: 'Valeur',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Vélocité ou valeur du contrôleur qui déclenche cette ligne. Touchez pour passer de toute valeur à 127.',
  'Velocity or controller value to send, 0–127.': 'Vélocité ou valeur du contrôleur à envoyer, 0–127.',
  'Waiting for key…': 'En attente d’une touche…',
  'Waiting for MIDI…': 'En attente de MIDI…',
  'Waiting for OSC…': 'En attente d’OSC…',
  'Turn on': 'Activer',
  Learn: 'Apprendre',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Le navigateur refuse à Versaloom les appareils MIDI. Autorisez-les dans ses réglages pour cette page, à côté de l’adresse, et réessayez.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Aucun MIDI sur cet ordinateur, ou ce navigateur ne le connaît pas.',
  'Another program uses this port. Close it, or choose another port below.':
    'Un autre programme utilise ce port. Fermez-le, ou choisissez un autre port ci-dessous.',
  'This port could not be opened.': 'Ce port n’a pas pu être ouvert.',
  Mappings: 'Actions liées',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Votre navigateur va demander si Versaloom peut utiliser vos appareils MIDI. Acceptez, sinon aucune pédale, aucun clavier et aucun pad n’atteint l’application. Versaloom ne change aucun réglage de vos appareils.',
  'MIDI control is on, but the browser has to allow it again.':
    'La commande MIDI est activée, mais le navigateur doit l’autoriser à nouveau.',
  'Allow MIDI': 'Autoriser le MIDI',
} satisfies Translations
