/*
 * Supplies the Hindi wording for the stage-control screens: MIDI and OSC mappings, footswitch
 * pedals, listen ports, outbound targets, and the actions and events they connect. It is one plain
 * object with no logic or state, in which the English source text is the key and the Hindi text is
 * the value. Entries do not depend on their order, so related messages can sit anywhere in the
 * list. The import is type-only and vanishes at build time; it serves the `satisfies Translations`
 * check at the end, which tests the object against the shared message type without widening its
 * own inferred type.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must stay exactly as they are, down to the “…”, the long dash and the double spaces around
 * “→”, because the English text itself is the identifier. Names in braces stay in Latin script:
 * `{input}`, `{trigger}` and `{action}` appear unchanged in the Hindi. A part after “|” separates
 * uses of one English word, so `Stop|footswitch` gives “बंद करें” while `Stop|general` gives
 * “रोकें”. Hints quote button labels: “सीखें” is the value of `Learn` and “जोड़ें” that of `Add`,
 * so rewording a label means rewording those hints too. Literal input such as `i:1, f:0.5, s:text`
 * and `/vellario/panic` stays untranslated.
 */
export default {
  Action: 'काम',
  Add: 'जोड़ें',
  'Add target': 'भेजने की जगह जोड़ें',
  Address: 'पता',
  Any: 'कोई भी',
  any: 'कोई भी',
  'Any device': 'कोई भी डिवाइस',
  'Argument match': 'आर्ग्युमेंट',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'भेजने के आर्ग्युमेंट, कॉमा से अलग: i:1, f:0.5, s:text, या T, F, N, I।',
  'Arguments (t:value, …)': 'आर्ग्युमेंट (t:value, …)',
  Channel: 'चैनल',
  '{deviceName} (offline)': '{deviceName} (ऑफ़लाइन)',
  Double: 'दो बार',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'OSC कंट्रोलर (TouchOSC, Reaper, QLab, लाइटिंग डेस्क) से Versaloom चलाएँ और ऐप से OSC भेजें। ज़रूरत हो तभी चालू करें।',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'बदलने और संदेश पाने के लिए साइडबार में MIDI चालू करें।',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'बदलने और संदेश पाने के लिए साइडबार में OSC चालू करें।',
  Event: 'कब',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'किस पहले आर्ग्युमेंट पर यह लाइन चले। “कोई भी” और 1 के बीच बदलने के लिए टैप करें।',
  'First setlist entry': 'सेटलिस्ट का पहला गाना',
  'Footswitch / pedals': 'फ़ुटस्विच / पैडल',
  'Footswitch mappings': 'फ़ुटस्विच की मैपिंग',
  host: 'होस्ट',
  Inbound: 'OSC इन',
  'Inbound — MIDI triggers app actions': 'MIDI इन: MIDI से ऐप चलता है',
  'Inbound — OSC triggers app actions': 'OSC इन: OSC से ऐप चलता है',
  Inputs: 'इनपुट',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDI संदेश का प्रकार: नोट, कंट्रोलर (CC), प्रोग्राम चेंज (PC) या ट्रांसपोर्ट।',
  'Last inbound:': 'पिछला संदेश:',
  'Last input: —': 'पिछला इनपुट: —',
  'Last input: {input}': 'पिछला इनपुट: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'पिछला इनपुट: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'सेटलिस्ट का आखिरी गाना',
  'Learn from next keypress': 'अगले बटन से सीखें',
  'Learn from next MIDI message': 'अगले MIDI संदेश से सीखें',
  'Learn from next OSC message': 'अगले OSC संदेश से सीखें',
  'Long hold': 'दबाकर रखना',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'पैर के पैडल से ऐप चलाएँ, बिना हाथ लगाए। पैडल हो तभी चालू करें।',
  'Metronome off': 'मेट्रोनोम बंद',
  'Metronome on': 'मेट्रोनोम चालू',
  'Metronome on / off': 'मेट्रोनोम चालू / बंद',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI चैनल, 1–16। Start, Continue और Stop में इसका असर नहीं होता।',
  'MIDI control': 'MIDI कंट्रोल',
  'New target': 'नई जगह',
  'Next setlist entry': 'सेटलिस्ट में अगला',
  'Next song': 'अगला गाना',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'फ़ुटस्विच की अभी कोई मैपिंग नहीं है। “जोड़ें” दबाएँ, फिर लाइन पर “सीखें” से बटन पकड़ें।',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'आने वाले MIDI की अभी कोई मैपिंग नहीं है। “जोड़ें” दबाएँ, फिर लाइन पर “सीखें” से संदेश पकड़ें।',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'आने वाले OSC की अभी कोई मैपिंग नहीं है। “जोड़ें” दबाएँ, फिर लाइन पर “सीखें” से संदेश पकड़ें।',
  'No match found.': 'कुछ नहीं मिला।',
  'No outbound mappings yet.': 'भेजने की अभी कोई मैपिंग नहीं है।',
  'No ports configured': 'कोई पोर्ट नहीं बनाया गया',
  'No ports detected': 'कोई पोर्ट नहीं मिला',
  'Note / CC': 'नोट / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'नोट, कंट्रोलर या प्रोग्राम का नंबर (0–127), प्रकार के हिसाब से।',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'OSC के सुनने वाले पोर्ट और भेजने की जगहें खोलता है। बंद होने पर ऐप न OSC पाता है, न भेजता है।',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'सिस्टम का MIDI खोलता है, ताकि आपके चुने पोर्ट पा और भेज सकें। बंद होने पर न कुछ खोजा जाता है, न पाया, न भेजा।',
  'OSC address this row reacts to, e.g. /transport/play.': 'यह लाइन किस OSC पते पर चले, जैसे /transport/play।',
  'OSC address to send, e.g. /song/select.': 'किस OSC पते पर भेजें, जैसे /song/select।',
  'OSC control': 'OSC कंट्रोल',
  'OSC Settings': 'OSC सेटिंग्स',
  Outbound: 'OSC आउट',
  'Outbound — app events emit MIDI': 'MIDI आउट: ऐप MIDI भेजता है',
  'Outbound — app events emit OSC': 'OSC आउट: ऐप OSC भेजता है',
  'Output enabled': 'आउटपुट चालू',
  Outputs: 'आउटपुट',
  Owner: 'मालिक',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'फ़ुटस्विच को Bluetooth कीबोर्ड की तरह जोड़ें (या USB लगाएँ)। AirTurn: HID Keyboard मोड चुनें। MIDI वाले फ़ुटस्विच MIDI टैब में जोड़े जाते हैं।',
  Panic: 'पैनिक',
  'Play / Pause': 'चलाएँ / रोकें',
  'Playback started': 'प्लेबैक शुरू हुआ',
  'Playback stopped': 'प्लेबैक रुका',
  port: 'पोर्ट',
  '— press Learn —': '— “सीखें” दबाएँ —',
  'Previous setlist entry': 'सेटलिस्ट में पिछला',
  'Previous song': 'पिछला गाना',
  'Rescan available MIDI input and output ports': 'MIDI के इनपुट और आउटपुट पोर्ट फिर खोजें',
  'Reset to defaults': 'डिफ़ॉल्ट पर लाएँ',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'हर चालू जगह को /vellario/panic संदेश भेजता है। कई प्रोग्राम इसे “सब रोकें” से जोड़ते हैं।',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'हर चालू आउटपुट के हर चैनल पर All Notes Off और All Sound Off भेजता है, जब कोई सुर अटक जाए।',
  'Setlist entry changed': 'सेटलिस्ट में गाना बदला',
  Single: 'एक बार',
  'Song selected': 'गाना चुना गया',
  Start: 'शुरू',
  'Stop|footswitch': 'बंद करें',
  'Stop|general': 'रोकें',
  'TCP listen port': 'TCP पोर्ट (सुनना)',
  'TCP/SLIP listener': 'TCP/SLIP से सुनें',
  'The listen port this row reacts to. Any matches every enabled port.':
    'यह लाइन किस पोर्ट को सुने। “कोई भी” का मतलब हर चालू पोर्ट।',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'यह लाइन किस MIDI इनपुट को सुने। “कोई भी डिवाइस” का मतलब हर चालू इनपुट।',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'यह लाइन किस MIDI आउटपुट पर भेजे। “कोई भी डिवाइस” का मतलब हर चालू आउटपुट।',
  'The target this row sends to. Any sends to every enabled target.':
    'यह लाइन कहाँ भेजे। “कोई भी” का मतलब हर चालू जगह।',
  'Theater mode off': 'स्टेज मोड बंद',
  'Theater mode on': 'स्टेज मोड चालू',
  'Theater: next page': 'स्टेज मोड: अगला पन्ना',
  'Theater: previous page': 'स्टेज मोड: पिछला पन्ना',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'सुझाव: संदेश सिर्फ़ उन आउटपुट पर जाते हैं जो साइडबार में चालू हैं।',
  'Toggle Theater mode': 'स्टेज मोड चालू / बंद',
  Trigger: 'कैसे दबाएँ',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI से ऐप चलाएँ और ऐप से MIDI भेजें। MIDI कंट्रोलर हो तभी चालू करें।',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'पैडल दबाने पर वही काम होता है जो आपने उसके लिए चुना है। बंद होने पर पैडल से कुछ नहीं होता।',
  Type: 'प्रकार',
  'UDP listen port': 'UDP पोर्ट (सुनना)',
  Value: 'मान',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'किस वेलोसिटी या कंट्रोलर मान पर यह लाइन चले। “कोई भी” और 127 के बीच बदलने के लिए टैप करें।',
  'Velocity or controller value to send, 0–127.': 'भेजने की वेलोसिटी या कंट्रोलर मान, 0–127।',
  'Waiting for key…': 'बटन का इंतज़ार…',
  'Waiting for MIDI…': 'MIDI का इंतज़ार…',
  'Waiting for OSC…': 'OSC का इंतज़ार…',
  'Turn on': 'चालू करें',
  Learn: 'सीखें',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'ब्राउज़र Versaloom को MIDI डिवाइस इस्तेमाल नहीं करने देता। पते के पास इस पेज की सेटिंग्स में अनुमति दें, फिर कोशिश करें।',
  'No MIDI was found on this computer, or this browser does not know it.':
    'इस कंप्यूटर पर MIDI नहीं मिला, या यह ब्राउज़र उसे नहीं जानता।',
  'Another program uses this port. Close it, or choose another port below.':
    'यह पोर्ट कोई दूसरा प्रोग्राम इस्तेमाल कर रहा है। उसे बंद करें या नीचे दूसरा पोर्ट चुनें।',
  'This port could not be opened.': 'यह पोर्ट नहीं खुल सका।',
  Mappings: 'मैपिंग',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'अब ब्राउज़र पूछेगा कि Versaloom आपके MIDI डिवाइस चला सकता है या नहीं। अनुमति दें, नहीं तो कोई पैडल, कीबोर्ड या पैड ऐप तक नहीं पहुँचेगा। Versaloom आपके डिवाइस की सेटिंग्स नहीं बदलता।',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI कंट्रोल चालू है, पर ब्राउज़र को फिर अनुमति देनी होगी।',
  'Allow MIDI': 'MIDI की अनुमति दें',
} satisfies Translations
