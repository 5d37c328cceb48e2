/*
 * Supplies the Hindi wording for bands, invites, roles, live sessions, connections between
 * musicians, sharing, blocking and reporting. The default export is a flat object that pairs each
 * English text, used as the key, with its Hindi value. It holds no logic, and related messages
 * such as a question, its button and its failure notice are separate entries tied together by
 * wording alone. Buttons and tabs quoted inside longer sentences therefore need the same Hindi as
 * their own entries. The type import serves the check at the closing brace and is erased when
 * compiled.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so 'New Band' and 'New band' are two entries with one Hindi value, and
 * dropping either loses a key. The pipe suffix likewise separates 'Remove from band|library' from
 * 'Remove from band|band songs', letting their wording differ later. Keep the leading space in ' -
 * offline', which separates it from text placed before it. With 3 for {count}, the sentence begins
 * "चुने हुए गानों में से 3"; {bandNames} follows a colon, so a list of any length fits. Limits
 * such as 25 MB, 200 sheets and 24 hours are literal text in key and value, so changing one means
 * editing both. The satisfies check keeps the exact keys in the exported type.
 */
export default {
  '1 hour': '1 घंटा',
  '24 hours': '24 घंटे',
  '30 days': '30 दिन',
  '6-char code (e.g. AB23YZ)': '6 अक्षर का कोड (जैसे AB23YZ)',
  '7 days': '7 दिन',
  'A live session is already active for {band}. Join it now?':
    'बैंड {band} का लाइव सेशन पहले से चल रहा है। अभी जुड़ें?',
  Accept: 'स्वीकार करें',
  'Accept and continue': 'मानें और आगे बढ़ें',
  'Active Live sessions': 'चालू लाइव सेशन',
  'Add member': 'सदस्य जोड़ें',
  Admin: 'एडमिन',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'बैंड के सभी गाने और सेटलिस्ट बैंड के साथ हट जाते हैं। बैंड वापस लाने पर वे भी लौट आते हैं।',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'बैंड के सभी गाने और सेटलिस्ट इस डिवाइस से तुरंत हट जाते हैं। यह वापस नहीं हो सकता।',
  'All bands': 'सभी बैंड',
  'Also block this account': 'इस अकाउंट को ब्लॉक भी करें',
  'Also remove from band?': 'बैंड से भी निकालें?',
  Approve: 'मंज़ूर',
  'Ask the current leader to hand leadership over to you': 'मौजूदा लीडर से लीड माँगें',
  Band: 'बैंड',
  "Band '{bandName}' deleted": 'बैंड “{bandName}” हटा दिया',
  'Band filter: {name}': 'बैंड: {name}',
  'Band list': 'बैंडों की सूची',
  'Band members|general': 'बैंड के सदस्य',
  'Band name|band': 'बैंड का नाम',
  'Band real-time sync is disabled — please update the app.': 'बैंड का लाइव सिंक बंद है। ऐप को अपडेट करें।',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'बैंड की सेटलिस्ट और सेटिंग्स आपके भेजने वाले डिवाइस पर बदलती हैं। या इस डिवाइस को “दोनों तरफ़” पर रखें।',
  'Band songs': 'बैंड के गाने',
  'Bands|general': 'बैंड',
  'Before you share': 'शेयर करने से पहले',
  Block: 'ब्लॉक करें',
  'Block {name}?': '{name} को ब्लॉक करें?',
  'Blocked accounts': 'ब्लॉक किए गए अकाउंट',
  'Blocked accounts…': 'ब्लॉक किए गए अकाउंट…',
  'Blocking failed. Check your connection and try again.': 'ब्लॉक नहीं हुआ। कनेक्शन देखकर फिर कोशिश करें।',
  'Cancel request': 'अनुरोध वापस लें',
  'Change role': 'भूमिका बदलें',
  Connect: 'जुड़ें',
  'Connect with a musician': 'किसी संगीतकार से जुड़ें',
  'Connected with {name}.': '{name} से जुड़ गए।',
  'Connection (optional)': 'संपर्क (ज़रूरी नहीं)',
  'Contact email': 'संपर्क का ईमेल',
  'Copied to your library': 'आपकी लाइब्रेरी में कॉपी हो गया',
  'Copy code': 'कोड कॉपी करें',
  'Could not end the live session.': 'लाइव सेशन खत्म नहीं हो सका।',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'सेशन खत्म नहीं हुआ: अब आप लीडर नहीं हैं। जो अभी लीड कर रहा है, वही इसे खत्म कर सकता है।',
  'Could not relink — check your connection and band permissions, then try again.':
    'फिर से जोड़ा नहीं जा सका। कनेक्शन और बैंड की अनुमति देखकर फिर कोशिश करें।',
  'Could not send the request. You may already have a pending request.':
    'अनुरोध नहीं भेजा जा सका। शायद आपका एक अनुरोध पहले से बाकी है।',
  'Could not send the share. Check your connection and try again.':
    'भेजा नहीं जा सका। कनेक्शन देखकर फिर कोशिश करें।',
  'Could not start the live session.': 'लाइव सेशन शुरू नहीं हो सका।',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'चुने हुए गानों में से {count} इन बैंडों के साथ शेयर हैं: {bandNames}। यहाँ हटाने से सिर्फ़ आपकी लाइब्रेरी की कॉपी हटती है। बैंडों के पास गाने आखिरी भेजे हुए रूप में रहते हैं।',
  'Create new live session': 'नया लाइव सेशन बनाएँ',
  'Create new live session for {band}': 'बैंड {band} का नया लाइव सेशन',
  Decline: 'मना करें',
  'Decline and block': 'मना करें और ब्लॉक करें',
  'Delete band…': 'बैंड हटाएँ…',
  "Delete band '{bandName}'?": 'बैंड “{bandName}” हटाएँ?',
  'Delete band content': 'बैंड की चीज़ें हटाएँ',
  'Delete band content with the band': 'बैंड के साथ उसकी चीज़ें भी हटाएँ',
  Disconnect: 'संपर्क तोड़ें',
  'Disconnect and block': 'संपर्क तोड़ें और ब्लॉक करें',
  'Disconnect from {name}?': '{name} से संपर्क तोड़ें?',
  'Disconnecting failed. Check your connection and try again.': 'संपर्क नहीं टूटा। कनेक्शन देखकर फिर कोशिश करें।',
  'Display name': 'दिखने वाला नाम',
  'Don’t remind me again': 'यह फिर न पूछें',
  'Edit member': 'सदस्य की जानकारी बदलें',
  'e.g. Vocals, Bass, Keys': 'जैसे गायन, बेस, कीबोर्ड',
  'End session': 'सेशन खत्म करें',
  'End the live session for everyone': 'सबके लिए लाइव सेशन खत्म करें',
  "Enter someone's code": 'किसी का कोड डालें',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'बैंड के जो गाने आप पढ़ सकते हैं, वे आपकी लाइब्रेरी में अलग गानों की तरह कॉपी हो जाते हैं। बैंड की सेटलिस्ट नहीं रहतीं।',
  'Expires {when}': '{when} तक चलेगा',
  'Filter bands …': 'बैंड खोजें…',
  'Filter by band': 'बैंड से छाँटें',
  'Follow leader': 'लीडर के साथ चलें',
  'Following the leader': 'लीडर के साथ',
  'From {senderName}': '{senderName} से',
  'Generate a code to share': 'देने के लिए कोड बनाएँ',
  'Harassment or hate': 'परेशान करना या नफ़रत',
  'Illegal content or copyright infringement': 'गैरकानूनी सामग्री या कॉपीराइट का उल्लंघन',
  'Incoming shares': 'आपको भेजा गया',
  'Invite code': 'न्योते का कोड',
  'Invite code has expired.': 'न्योते के कोड का समय निकल गया।',
  'Invite code is invalid or already used.': 'न्योते का कोड गलत है या इस्तेमाल हो चुका है।',
  'Invite service is unavailable in this environment.': 'यहाँ न्योते की सेवा नहीं है।',
  'Invite to band': 'बैंड में बुलाएँ',
  'Join a band': 'बैंड से जुड़ें',
  'Join a band with an invite code': 'न्योते के कोड से बैंड में आएँ',
  'Join session': 'सेशन से जुड़ें',
  "Join the leader's live session — your app follows their song and transport":
    'लीडर के लाइव सेशन से जुड़ें: आपका ऐप उनके गाने और प्लेबैक के साथ चलता है',
  'Jump back to the song the leader is currently on': 'उस गाने पर जाएँ जहाँ लीडर अभी है',
  'Keep as personal copies': 'अपनी कॉपी रखें',
  'Keep in band': 'बैंड में रहने दें',
  'Known musicians': 'जाने-पहचाने संगीतकार',
  Leader: 'लीडर',
  'Leader appears offline': 'लीडर शायद ऑफ़लाइन है',
  'Leader: {name}': 'लीडर: {name}',
  'Leave band …': 'बैंड छोड़ें…',
  "Leave band '{bandName}'?": 'बैंड “{bandName}” छोड़ें?',
  'Leave or end your current live session before joining another.':
    'दूसरे सेशन में जाने से पहले मौजूदा लाइव सेशन छोड़ें या खत्म करें।',
  'Leave session': 'सेशन छोड़ें',
  'Leave the live session — you stop following the leader, the session continues':
    'लाइव सेशन छोड़ें: आप लीडर के साथ नहीं चलेंगे, सेशन चलता रहेगा',
  'Live: {name} is leading': 'लाइव: लीडर {name}',
  'Live session': 'लाइव सेशन',
  Member: 'सदस्य',
  "Member '{name}' added": 'सदस्य “{name}” को जोड़ा',
  "Member '{name}' removed": 'सदस्य “{name}” को निकाल दिया',
  Members: 'सदस्य',
  'More actions': 'और विकल्प',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    'इसके बाद {name} और आप न एक-दूसरे से जुड़ सकते हैं, न कुछ भेज सकते हैं, न बैंड में जोड़ सकते हैं। आपका संपर्क खत्म हो जाता है और जो चीज़ें अभी ली नहीं गईं, वे वापस हो जाती हैं। {name} को बताया नहीं जाता। जिन बैंडों में आप दोनों हैं, वे वैसे ही रहते हैं। आप उन्हें छोड़ सकते हैं।',
  '{name} is blocked.': '{name} को ब्लॉक कर दिया।',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} से अब आपका संपर्क नहीं है। कुछ नहीं भेजा गया।',
  '{name} wants to lead the session': '{name} को सेशन की लीड चाहिए',
  'New Band': 'नया बैंड',
  'New band': 'नया बैंड',
  'No active session': 'कोई सेशन चालू नहीं',
  'No band': 'कोई बैंड नहीं',
  'No bands': 'कोई बैंड नहीं',
  '(no connection)': '(जुड़े नहीं)',
  'No connections yet.': 'अभी कोई संपर्क नहीं।',
  'No connections yet. Tap Connect to add a musician.': 'अभी कोई संपर्क नहीं। संगीतकार जोड़ने के लिए “जुड़ें” पर टैप करें।',
  'No new shares.': 'कुछ नया नहीं आया।',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'इस बैंड के साथ अभी कोई गाना शेयर नहीं है। शेयर करने के लिए गाने बैंड की किसी सेटलिस्ट में जोड़ें।',
  'Not following': 'अलग चल रहे हैं',
  'Observer only — viewers cannot start a session.': 'आप सिर्फ़ देख सकते हैं। दर्शक सेशन शुरू नहीं कर सकते।',
  ' - offline': ' - ऑफ़लाइन',
  'offline · no live connectivity': 'ऑफ़लाइन · लाइव कनेक्शन नहीं',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'चुने हुए संपर्कों में से एक अब आपसे जुड़ा नहीं है। कुछ नहीं भेजा गया।',
  'online · no peers visible': 'ऑनलाइन · कोई साथी नहीं दिखता',
  'online · peers visible': 'ऑनलाइन · साथी दिख रहे हैं',
  "Only the band's owner can do this.": 'यह सिर्फ़ बैंड का मालिक कर सकता है।',
  "Only the band's owner or admin can do this.": 'यह सिर्फ़ बैंड का मालिक या एडमिन कर सकता है।',
  Paused: 'रुका हुआ',
  Playing: 'चल रहा है',
  'Read the full terms': 'पूरी शर्तें पढ़ें',
  'Read-only band song': 'बैंड का गाना, सिर्फ़ पढ़ने के लिए',
  'Refresh connections': 'संपर्क फिर से लोड करें',
  'Refresh incoming shares': 'आपको भेजी चीज़ें फिर लोड करें',
  Reject: 'मना करें',
  'Relink to a library song': 'लाइब्रेरी के गाने से फिर जोड़ें',
  'Remove from band?': 'बैंड से निकालें?',
  'Remove from band|band songs': 'बैंड से निकालें',
  'Remove from band|library': 'बैंड से निकालें',
  'Remove member': 'सदस्य को निकालें',
  'Remove member?': 'सदस्य को निकालें?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} को बैंड से निकालें? उनके लिए बैंड तुरंत बंद हो जाएगा।',
  'Remove session member': 'सेशन से निकालें',
  'Remove|song': 'निकालें',
  'Report…': 'शिकायत करें…',
  'Report {name}': '{name} की शिकायत करें',
  'Request session lead': 'सेशन की लीड माँगें',
  'Required — the name shown in this band': 'ज़रूरी है। इस बैंड में यही नाम दिखता है',
  'Restore this archived band to the active list': 'आर्काइव किया गया यह बैंड सूची में वापस लाएँ',
  'Role / instrument': 'भूमिका / वाद्य',
  'Role for the invitee': 'नए सदस्य की भूमिका',
  'Search connections…': 'संपर्क खोजें…',
  'Select a band from the sidebar, or create one.': 'साइडबार से बैंड चुनें या नया बनाएँ।',
  'Send report|member': 'शिकायत भेजें',
  'Send|share': 'भेजें',
  'Sexual or violent content': 'अश्लील या हिंसक सामग्री',
  'Share "{name}"': '“{name}” शेयर करें',
  'Share setlist': 'सेटलिस्ट शेयर करें',
  'Share setlist "{name}"': 'सेटलिस्ट “{name}” शेयर करें',
  'Share song': 'गाना शेयर करें',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'यह कोड किसी भी भरोसेमंद तरीके से भेजें। जिसके पास यह हो, वही इसे इस्तेमाल कर सकता है।',
  'Share|general': 'शेयर करें',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'शेयर करने, जुड़ने और बैंड से आप दूसरे लोगों के साथ गाने, सेटलिस्ट और नोट बाँट सकते हैं। आगे बढ़कर आप Versaloom के इस्तेमाल की शर्तें मानते हैं। संक्षेप में: वही शेयर करें जिसकी आपको अनुमति है, कुछ भी गैरकानूनी, अश्लील, नफ़रत भरा या हिंसक नहीं, और जो न चाहे उससे संपर्क न करें। आप कभी भी शिकायत कर सकते हैं और अकाउंट ब्लॉक कर सकते हैं। हम शिकायतें 24 घंटे में देखते हैं।',
  'Sharing is suspended for your account. Please contact support.':
    'आपके अकाउंट के लिए शेयर करना बंद है। सपोर्ट से बात करें।',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'बैंड के सदस्यों और लाइव सेशन वाला “बैंड” टैब दिखाएँ। बंद होने पर टैब का नाम “लोग” हो जाता है और उसमें शेयर करने के लिए सिर्फ़ आपके जाने-पहचाने संगीतकार रहते हैं।',
  'Six characters, case-insensitive. Dashes are ignored.': 'छह अक्षर, छोटे या बड़े। डैश से फ़र्क नहीं पड़ता।',
  'Snap to leader': 'लीडर के गाने पर जाएँ',
  'Something else': 'कुछ और',
  'Song no longer available': 'गाना अब नहीं है',
  'Source in trash': 'असली गाना ट्रैश में',
  'Spam or unwanted contact': 'स्पैम या अनचाहा संपर्क',
  'Start a live session — you become the leader and other members follow you':
    'लाइव सेशन शुरू करें: आप लीडर होंगे और बाकी सदस्य आपके साथ चलेंगे',
  'Start live session': 'लाइव सेशन शुरू करें',
  'Syncing band song…': 'बैंड का गाना सिंक हो रहा है…',
  'Take over': 'लीड लें',
  'Take over leadership — only available when the leader looks offline':
    'लीड अपने हाथ में लें। तभी होता है जब लीडर ऑफ़लाइन लगे',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'बताएँ क्या गलत है। हम हर शिकायत 24 घंटे में देखते हैं। {name} को नहीं बताया जाता कि शिकायत किसने की।',
  'Thanks — your report was sent. We review it within 24 hours.':
    'धन्यवाद, आपकी शिकायत मिल गई। हम इसे 24 घंटे में देखेंगे।',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'बैंड की चाबी अभी इस डिवाइस तक नहीं पहुँची। जैसे ही बैंड का कोई साथी Versaloom का नया वर्शन खोलेगा, वह आ जाएगी।',
  "The item you're looking for is no longer available.": 'आप जिसे ढूँढ रहे हैं, वह अब नहीं है।',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'गाना लीडर शुरू करता और रोकता है। अपने आप बजाना हो तो “लीडर के साथ चलें” बंद करें।',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'जिस गाने से यह शेयर हुआ है, वह आपकी लाइब्रेरी के ट्रैश में है। बैंड को आखिरी भेजा हुआ रूप ही दिखता है। नए बदलाव तभी पहुँचेंगे जब आप गाना वापस लाएँ, शेयर को दूसरे गाने से जोड़ें या उसे निकाल दें।',
  'The report could not be sent. Check your connection and try again.':
    'शिकायत नहीं भेजी जा सकी। कनेक्शन देखकर फिर कोशिश करें।',
  'The report includes the shared content, so we can see what you saw.':
    'शिकायत के साथ शेयर की गई चीज़ भी जाती है, ताकि हम वही देखें जो आपने देखा।',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'शेयर करने का सर्वर अभी नहीं मिल रहा। यह डेवलपर बिल्ड हो तो Edge Function “direct-connect” डिप्लॉय करें।',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'बैंड की यह सेटलिस्ट आप सिर्फ़ पढ़ सकते हैं। इसे सिर्फ़ बैंड का मालिक या एडमिन बदल सकता है।',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'यह संपर्क अब आपसे जुड़ा नहीं है, इसलिए बैंड में नहीं जोड़ा जा सकता।',
  '“{title}” is now the source for this band song': 'बैंड का यह गाना अब “{title}” से आता है',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” बैंड {bandName} के साथ शेयर है। यहाँ हटाने से सिर्फ़ आपकी लाइब्रेरी की कॉपी हटती है। बैंड के पास गाना आखिरी भेजे हुए रूप में रहता है।',
  '“{title}” removed from {bandName}': '“{title}” बैंड {bandName} से निकाल दिया',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” बैंड {bandName} की सेटलिस्ट से निकल जाएगा और शेयर नहीं रहेगा। बैंड के सदस्यों को यह फिर नहीं दिखेगा। आपकी अपनी कॉपी लाइब्रेरी में रहेगी।',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'यह गाना बैंड की किसी सेटलिस्ट में नहीं है। सेशन के बाकी लोगों को यह नहीं दिखता।',
  'Too many attempts. Please wait a moment.|invite': 'बहुत बार कोशिश हुई। थोड़ा रुकें।',
  'Too many invite redemptions. Wait a minute and try again.':
    'बहुत सारे न्योते आज़माए गए। एक मिनट रुककर फिर कोशिश करें।',
  'Transfer band ownership': 'बैंड का मालिक बदलें',
  Unblock: 'ब्लॉक हटाएँ',
  'Unblocking failed. Check your connection and try again.': 'ब्लॉक नहीं हटा। कनेक्शन देखकर फिर कोशिश करें।',
  'Unknown account': 'अनजान अकाउंट',
  Validity: 'कब तक चले',
  Viewer: 'दर्शक',
  'Waiting for the current leader to respond…': 'मौजूदा लीडर के जवाब का इंतज़ार…',
  'What happened? (optional)': 'क्या हुआ? (ज़रूरी नहीं)',
  'What should happen to the songs and setlists this band contains?': 'इस बैंड के गानों और सेटलिस्ट का क्या करें?',
  '(you)': '(आप)',
  'You are leading.': 'लीड आपके पास है।',
  'You are now a member of this band.': 'अब आप इस बैंड के सदस्य हैं।',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'लाइव सेशन में लीडर के साथ चलते समय आप गाने बना, आयात या बदल नहीं सकते। सेशन की लीड माँगें या सेशन छोड़ें।',
  "You can't redeem your own invite.": 'आप अपना ही न्योता इस्तेमाल नहीं कर सकते।',
  'You do not have permission for this action.': 'आपको इसकी अनुमति नहीं है।',
  "You don't have permission to redeem invites.": 'आपको न्योते इस्तेमाल करने की अनुमति नहीं है।',
  'You have not blocked anyone.': 'आपने किसी को ब्लॉक नहीं किया है।',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'आप दोनों एक-दूसरे को “लोग” में नहीं देखेंगे और कुछ शेयर नहीं कर सकेंगे, जब तक नए कोड से फिर न जुड़ें।',
  'Your acceptance could not be saved. Check your connection and try again.':
    'आपकी सहमति सहेजी नहीं जा सकी। कनेक्शन देखकर फिर कोशिश करें।',
  'Your connect code': 'आपका जुड़ने का कोड',
  "Your role in this band doesn't allow this action.": 'इस बैंड में आपकी भूमिका से यह नहीं हो सकता।',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'अकाउंट से आप दूसरे संगीतकारों को गाने और सेटलिस्ट भेज सकते हैं और उनसे ले सकते हैं।',
  'This is your own code. The other musician enters it.': 'यह आपका अपना कोड है। इसे दूसरा संगीतकार डालता है।',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'यह खराब है, इसलिए कुछ नहीं जोड़ा गया। दोबारा भेजने को कहें।',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'यह भेजने के लिए बहुत बड़ा है। एक शीट 25 MB तक और एक सेटलिस्ट 200 शीट तक हो सकती है।',
  "Couldn't load your shares. Refresh them, or try again later.":
    'आपको भेजी चीज़ें लोड नहीं हुईं। फिर से लोड करें या बाद में कोशिश करें।',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'कोड से किसी संगीतकार से जुड़ें। फिर आप एक-दूसरे को गाने और सेटलिस्ट भेज सकते हैं।',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'आपका अकाउंट इसी कंप्यूटर पर रहता है: यह कोड सिर्फ़ इसी कंप्यूटर के दूसरे अकाउंट इस्तेमाल कर सकते हैं।',
  'The code connects you with one musician. For the next one, make another.':
    'इस कोड से एक संगीतकार आपसे जुड़ता है। अगले के लिए नया कोड बनाएँ।',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'आप जो भेजते हैं, वह सर्वर पर एन्क्रिप्ट नहीं होता, ताकि शिकायत होने पर उसे देखा जा सके। वह वहाँ 30 दिन तक रहता है।',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'आपका अकाउंट इसी कंप्यूटर पर रहता है, यह शिकायत भी: इसे कोई नहीं देखता। हम तक पहुँचने के लिए {supportEmail} पर लिखें।',
  'Terms of use': 'इस्तेमाल की शर्तें',
  'Songs and setlists that other musicians send you appear here.':
    'दूसरे संगीतकार जो गाने और सेटलिस्ट भेजते हैं, वे यहाँ आते हैं।',
  'The report was stored on this computer.': 'शिकायत इस कंप्यूटर पर रख ली गई।',
  'Add a band': 'बैंड जोड़ें',
  'Deleted bands': 'हटाए गए बैंड',
  'Description|band': 'जानकारी',
  'Leave band': 'बैंड छोड़ें',
  'Delete band': 'बैंड हटाएँ',
  'Create invite': 'न्योता बनाएँ',
  'Another code': 'दूसरा कोड',
  'No members yet.': 'अभी कोई सदस्य नहीं है।',
  'Each member is asked the same, and you can restore the band later.':
    'हर सदस्य से यही पूछा जाएगा, और बैंड बाद में वापस लाया जा सकता है।',
  "Band '{bandName}' was deleted by its owner": 'बैंड “{bandName}” उसके मालिक ने हटा दिया',
  'An invite code has six characters. Please check it.': 'न्योते के कोड में छह अक्षर होते हैं। फिर देख लें।',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'आपका अकाउंट इसी कंप्यूटर पर रहता है: आप सिर्फ़ इसके दूसरे अकाउंट के बैंड में आ सकते हैं।',
  '{role}: one musician can join with this code.': '{role}: इस कोड से एक संगीतकार जुड़ सकता है।',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'बैंड के सभी गाने और सेटलिस्ट बदल सकते हैं, सदस्यों को बुला और निकाल सकते हैं।',
  'For those who play in the band: reads all songs and setlists.':
    'बैंड में बजाने वालों के लिए: सभी गाने और सेटलिस्ट पढ़ सकते हैं।',
  'For guests and technicians: reads the same, and never leads.':
    'मेहमानों और तकनीशियनों के लिए: वही पढ़ सकते हैं, पर लीड कभी नहीं करते।',
  '{name} joins the band with her account at once.': '{name} का अकाउंट तुरंत बैंड से जुड़ जाता है।',
  'The sheet is not on this device yet. Try again once it opens here.':
    'शीट अभी इस डिवाइस पर नहीं है। जब यहाँ खुलने लगे, तब फिर कोशिश करें।',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ और ♯ सिर्फ़ आपके लिए हैं। स्केल और कैपो पूरे बैंड के लिए गाना बदलते हैं।',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ और ♯ सिर्फ़ आपके लिए हैं। गाने का स्केल और कैपो वही तय करता है जो बैंड सँभालता है।',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'बैंड ने “{title}” में आपका बदलाव नहीं लिया: बैंड में आपकी भूमिका से यह नहीं हो सकता। आपका लिखा आपकी लाइब्रेरी में है।',
  'You have left {bandName}.': 'आपने बैंड {bandName} छोड़ दिया।',
  'Share “{title}” with {bandName}?': '“{title}” को बैंड {bandName} के साथ शेयर करें?',
  'The band gets the setlist with its songs, but not these:': 'बैंड को सेटलिस्ट और उसके गाने मिलेंगे, पर ये नहीं:',
  'The other members cannot read {titles}.': 'बाकी सदस्य इन्हें नहीं पढ़ सकते: {titles}।',
  'It is a song of another band': 'यह दूसरे बैंड का गाना है',
  'The pages of the sheet stay with you': 'शीट के पन्ने आपके पास ही रहेंगे',
  'Take “{title}” out of {bandName}?': '“{title}” को बैंड {bandName} से निकालें?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'यह अपने बनाने वाले के पास लौट जाएगी और बाकी सदस्यों को नहीं दिखेगी। इसके गाने बैंड के पास रहेंगे।',
  'Take out|setlist': 'निकालें',
  '“{title}” is now a setlist of {bandName}.': '“{title}” अब बैंड {bandName} की सेटलिस्ट है।',
} satisfies Translations
