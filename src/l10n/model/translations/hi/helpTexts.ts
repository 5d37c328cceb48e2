/*
 * Hindi texts for getting help with the app: guided tours and the starting checklist, demo songs,
 * the user guide, update checks, and problem reports with their privacy notes. Entries are looked
 * up by their English text and are mostly plain strings, some with placeholders to be filled in.
 * The demo song message is the exception, with one and other variants, because "गाना जोड़ा"
 * becomes "गाने जोड़े" for more than one song. Several sentences guide the reader to other screens
 * by name, so their wording depends on the Hindi labels used elsewhere.
 */
import type { Translations } from '../../messages.ts'

/**
 * Screen names quoted inside sentences have to agree with the labels themselves: the path
 * “सेटिंग्स → सामान्य → मदद” uses the words given for 'General|heading' and Help, so renaming one
 * means searching the sentences too. Likewise 'Theater mode|tour' and the sentences that mention
 * that mode share "स्टेज मोड". Names in braces are placeholders and stay untranslated, so 'Version
 * {version}' with 2.0 reads "वर्शन 2.0". The square brackets around "चौकोर कोष्ठक" are ordinary
 * text that shows how ChordPro marks chords, so the words inside are translated and the brackets
 * stay. The \n\n in the details message keeps the request apart from the error details.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'स्टेज के लिए साफ़, पूरी स्क्रीन: गाना अपने आप स्क्रॉल होता है और कॉर्ड बड़े दिखते हैं।',
  'Add file…': 'फ़ाइल जोड़ें…',
  'Add your first song': 'अपना पहला गाना जोड़ें',
  'Add your first songs to get started.': 'शुरू करने के लिए अपने पहले गाने जोड़ें।',
  'Added {count} demo songs to your library.': {
    one: 'आपकी लाइब्रेरी में {count} डेमो गाना जोड़ा।',
    other: 'आपकी लाइब्रेरी में {count} डेमो गाने जोड़े।',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'कोई अनजानी गड़बड़ी होने पर पूछने की जगह चुपचाप एक छोटी रिपोर्ट भेजें। बंद करने पर हर बार पूछा जाएगा।',
  'All demo songs are already in your library.': 'सभी डेमो गाने पहले से आपकी लाइब्रेरी में हैं।',
  Announcements: 'सूचनाएँ',
  Attachments: 'अटैचमेंट',
  Back: 'वापस',
  'Bands & people': 'बैंड और लोग',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'ChordPro, टेक्स्ट या PDF फ़ाइलों से गाने लाएँ। पूरा फ़ोल्डर एक साथ भी ला सकते हैं।',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'यहाँ कॉर्ड डायग्राम देखें। किसी कॉर्ड पर टैप करने से उसकी फ़िंगरिंग दिखती है।',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'अगले शो की सेटलिस्ट बनाएँ: गाने खींचकर लाएँ और क्रम बदलें।',
  'Build setlists': 'सेटलिस्ट बनाएँ',
  Category: 'श्रेणी',
  'Check for updates on start': 'शुरू होने पर अपडेट देखें',
  'Check now': 'अभी देखें',
  'Checking for updates…': 'अपडेट देखा जा रहा है…',
  'Chord diagrams|tour': 'कॉर्ड डायग्राम',
  'Clear downloaded help media': 'मदद की डाउनलोड फ़ाइलें हटाएँ',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'MIDI कंट्रोलर और फ़ुटस्विच जोड़कर बिना हाथ लगाए पन्ने पलटें, और DMX व OSC से स्टेज की लाइटें चलाएँ।',
  'Copy diagnostics to clipboard': 'रिपोर्ट क्लिपबोर्ड पर कॉपी करें',
  'Could not open the PDF manual.': 'PDF मैनुअल नहीं खुला।',
  'Could not reach update server.': 'अपडेट सर्वर तक नहीं पहुँच सके।',
  'Crash / freeze': 'क्रैश / अटकना',
  'Create a setlist': 'सेटलिस्ट बनाएँ',
  'Create a song|tour': 'गाना बनाएँ',
  'Data loss / library': 'डेटा खोना / लाइब्रेरी',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'विवरण: {details}\n\nइसे ठीक करने में मदद के लिए रिपोर्ट भेजें। (सिस्टम के क्रैश इसमें नहीं हैं।)',
  'Diagnostics copied to clipboard.': 'रिपोर्ट क्लिपबोर्ड पर कॉपी हो गई।',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'रिपोर्ट में ऐप का वर्शन, डिवाइस की जानकारी, फ़ाइलों के पाथ और हाल का लॉग हो सकता है। गानों के बोल अपने आप नहीं जाते।',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'अपडेट की यह सूचना हटाएँ। नया वर्शन आने पर यह फिर दिखेगी',
  'Dismiss|checklist': 'बंद करें',
  'Done|tour': 'हो गया',
  'Download demo songs|checklist': 'डेमो गाने डाउनलोड करें',
  'Download demo songs|help': 'डेमो गाने डाउनलोड करें',
  'Download free demo songs': 'मुफ़्त डेमो गाने डाउनलोड करें',
  'Downloading demo songs…': 'डेमो गाने डाउनलोड हो रहे हैं…',
  'Downloading help images… {percent}%': 'मदद की तस्वीरें डाउनलोड हो रही हैं… {percent}%',
  'Downloading the user manual…': 'मैनुअल डाउनलोड हो रहा है…',
  'Edit the song': 'गाना बदलें',
  'Explore the help guide': 'गाइड देखें',
  'Find your way around': 'क्या कहाँ है',
  'For videos, email {supportEmail}.': 'वीडियो {supportEmail} पर ईमेल करें।',
  'Getting started': 'शुरुआत',
  'Got it': 'समझ गए',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'शो या रिहर्सल के लिए गानों की सेटलिस्ट बनाएँ, क्रम बदलें और शो में बिना हाथ लगाए एक से दूसरे गाने पर जाएँ।',
  'Guided tours': 'गाइडेड टूर',
  Help: 'मदद',
  'Help images & manuals': 'मदद की तस्वीरें और मैनुअल',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'ऐप को बेहतर बनाने के लिए बिना नाम की गिनतियाँ भेजें (कितनी बार खोला, कितने दिन इस्तेमाल किया, कितने गाने जोड़े/खोले, कौन से फ़ीचर इस्तेमाल किए), जो सिर्फ़ एक रैंडम ID से जुड़ी हैं। अकाउंट की ज़रूरत नहीं। गाने, बोल, फ़ाइलों के नाम या निजी डेटा नहीं जाते। शुरू में बंद है, कभी भी बदल सकते हैं।',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'बिना नाम के आँकड़े भेजकर Versaloom को बेहतर बनाने में मदद करेंगे? निजी डेटा या गाने कभी नहीं भेजे जाते।',
  'Import songs|tour': 'गाने आयात करें',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'गाने से बाहर गए बिना मेट्रोनोम से ताल रखें और क्रोमैटिक ट्यूनर से सुर मिलाएँ।',
  'Key and transpose': 'स्केल और ट्रांसपोज़',
  'larger than {size} each': 'हर एक {size} से बड़ी',
  Later: 'बाद में',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'आइए ज़रूरी चीज़ें जल्दी से देख लें। एक मिनट लगेगा और आप कभी भी रुक सकते हैं। बाद में “सेटिंग्स → सामान्य → मदद” से आगे बढ़ सकते हैं।',
  'Live sessions are disabled — please update the app.': 'लाइव सेशन बंद हैं। ऐप को अपडेट करें।',
  'Make it yours': 'अपने हिसाब से बनाएँ',
  'Maybe later': 'शायद बाद में',
  'Metronome & tuner': 'मेट्रोनोम और ट्यूनर',
  'Next|tour': 'आगे',
  'No announcements right now.': 'अभी कोई सूचना नहीं है।',
  'No release available in this channel yet.': 'इस चैनल में अभी कोई वर्शन नहीं है।',
  'No signed-in account with an email address.': 'ईमेल पते वाला कोई अकाउंट साइन इन नहीं है।',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'यह प्रकार नहीं चलता (PNG, JPEG, GIF, WebP, HEIC या PDF)',
  'Not now|diagnostics': 'अभी नहीं',
  'Open email…': 'ईमेल खोलें…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'फ़ॉन्ट, रंग, व्यवहार और बहुत कुछ बदलने के लिए सेटिंग्स खोलें। पूरी गाइड भी वहीं “सामान्य → मदद” में है।',
  'Open theater mode for a clean, full-screen view on stage.': 'स्टेज पर साफ़, पूरी स्क्रीन के लिए स्टेज मोड खोलें।',
  'Open user guide': 'गाइड खोलें',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'चाहें तो स्क्रीनशॉट, फ़ोटो या PDF जोड़ें (हर एक {size} तक)। वीडियो {supportEmail} पर ईमेल करें।',
  'Optional — steps to reproduce, what you expected, etc.':
    'चाहें तो लिखें: गड़बड़ी कैसे होती है, क्या होना चाहिए था, वगैरह।',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'लाइब्रेरी को रंगीन टैग से सजाएँ: शैली, शो, ट्यूनिंग या जो चाहें। फिर यहीं से उन्हें छाँटें।',
  Other: 'कुछ और',
  'Paste the report here: it is on the clipboard.': 'रिपोर्ट यहाँ पेस्ट करें: वह क्लिपबोर्ड पर है।',
  'PDF manual': 'PDF मैनुअल',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'गाने पर याद की बातें लगाएँ: कैपो की जगह, इंट्रो का काउंट-इन, मुश्किल ब्रिज। ये स्टेज पर भी साथ रहती हैं।',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'शो की तैयारी करें: गानों की सेटलिस्ट बनाएँ, क्रम बदलें और शो में बिना हाथ लगाए एक से दूसरे गाने पर जाएँ।',
  'Play and perform': 'बजाएँ और मंच पर जाएँ',
  'Preview diagnostics': 'रिपोर्ट में क्या है',
  'Previous session did not exit normally.': 'पिछली बार ऐप ठीक से बंद नहीं हुआ।',
  'Report a bug': 'गड़बड़ी बताएँ',
  'Report a problem…': 'समस्या बताएँ…',
  'Report sent': 'रिपोर्ट भेज दी',
  'Report upload failed. You can use the email fallback instead.':
    'रिपोर्ट अपलोड नहीं हुई। आप उसे ईमेल से भेज सकते हैं।',
  'Reset checklist': 'सूची रीसेट करें',
  'Restart app tour': 'ऐप का टूर फिर से शुरू करें',
  'Resume app tour': 'ऐप का टूर आगे बढ़ाएँ',
  'Resume Pro features tour': 'Pro फ़ीचर का टूर आगे बढ़ाएँ',
  'Search and filter': 'खोजें और छाँटें',
  'Search topics…': 'विषय खोजें…',
  'Send error reports automatically': 'गड़बड़ी की रिपोर्ट अपने आप भेजें',
  'Send report|diagnostics': 'रिपोर्ट भेजें',
  'Sending…': 'भेजा जा रहा है…',
  'Sending diagnostics is disabled — please update the app.': 'रिपोर्ट भेजना बंद है। ऐप को अपडेट करें।',
  'Send|support': 'भेजें',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'यहाँ गाने का स्केल रखें। ट्रांसपोज़ से सारे कॉर्ड अपनी आवाज़ या वाद्य के हिसाब से ऊपर-नीचे करें।',
  'Setlists|tour': 'सेटलिस्ट',
  'Settings and help': 'सेटिंग्स और मदद',
  'Share anonymous usage statistics': 'बिना नाम के इस्तेमाल के आँकड़े भेजें',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'बैंड के साथियों के साथ गाने और सेटलिस्ट शेयर करें और लाइव सेशन चलाएँ, जिसमें सब साथ-साथ चलते हैं।',
  'Share|diagnostics': 'भेजें',
  'Show getting-started checklist': 'शुरुआत की सूची दिखाएँ',
  'Show me': 'दिखाएँ',
  '{size} downloaded': '{size} डाउनलोड है',
  'So we can reply': 'ताकि हम जवाब दे सकें',
  'Something went wrong': 'कुछ गड़बड़ हो गई',
  'Stage control': 'स्टेज कंट्रोल',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'नया गाना शुरू से लिखें। Versaloom आसान ChordPro फ़ॉर्मैट इस्तेमाल करता है: बोल और [चौकोर कोष्ठक] में कॉर्ड।',
  'Start app tour': 'ऐप का टूर शुरू करें',
  'Start Pro features tour': 'Pro फ़ीचर का टूर शुरू करें',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'यहाँ से गाना अपने आप स्क्रॉल होता है, और स्टेज मोड में साफ़, पूरी स्क्रीन मिलती है।',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'स्टिकी नोट',
  'Stop tour': 'टूर रोकें',
  Support: 'सपोर्ट',
  'Sync / cloud': 'सिंक / क्लाउड',
  'Tags|tour': 'टैग',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'रिपोर्ट कॉपी हो गई। उसे ईमेल ऐप में खुलने वाले ईमेल में पेस्ट करें, या खुद {supportEmail} पर भेजें।',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'यहाँ से अपने आप कुछ नहीं भेजा जाता: रिपोर्ट {supportEmail} पर ईमेल करें।',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'पिछली बार जब ऐप ठीक से बंद नहीं हुआ, उसके लॉग भी साथ जाते हैं। उन्हें नीचे पढ़ सकते हैं।',
  'Remove {name}': '{name} हटाएँ',
  'Tap to switch between reading and editing this song.': 'गाना पढ़ने और बदलने के बीच जाने के लिए टैप करें।',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'धन्यवाद, आपकी रिपोर्ट मिल गई। हम इससे समस्या की जाँच करेंगे।',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'बस इतना ही। शुरुआत के लिए कुछ मुफ़्त पारंपरिक गाने अच्छे रहेंगे। इन्हें “सेटिंग्स → सामान्य → मदद” से कभी भी डाउनलोड कर सकते हैं।',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    '“कॉर्ड” टैब में गिटार, यूकुलेले, पियानो वगैरह के डायग्राम हैं। अपने डायग्राम भी बना सकते हैं।',
  'Theater mode|tour': 'स्टेज मोड',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'इन टैब से अपने गाने, कॉर्ड लाइब्रेरी और बाकी चीज़ें खोलें। सबसे ज़्यादा समय “गाने” में बीतेगा।',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'पढ़ने और बदलने के बीच जाएँ। बदलते समय आप कॉर्ड, बोल और हिस्सों के निशान सीधे ठीक कर सकते हैं।',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'हर गाने की तैयारी देखें: सीखना है, चल रहा है, तैयार। फिर छाँटें कि किस पर काम बाकी है।',
  'Transpose a song': 'गाना ट्रांसपोज़ करें',
  'Turn features on or off any time in Preferences → Features.': '“सेटिंग्स → फ़ीचर” में फ़ीचर कभी भी चालू या बंद करें।',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'यहाँ लिखकर गाने नाम या कलाकार से खोजें। टैग बना लेने पर उनसे भी छाँट सकते हैं।',
  Update: 'अपडेट करें',
  'Update check failed: {error}': 'अपडेट नहीं देखा जा सका: {error}',
  'Update check is disabled — please update the app.': 'अपडेट देखना बंद है। ऐप को अपडेट करें।',
  Updates: 'अपडेट',
  'User guide': 'गाइड',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': 'वर्शन {version}',
  'Version {version} is available': 'वर्शन {version} आ गया है',
  'Version {version} is available in the store.': 'वर्शन {version} स्टोर में आ गया है।',
  'Welcome to Versaloom': 'Versaloom में स्वागत है',
  'What happened?': 'क्या हुआ?',
  'Workflow status|tour': 'तैयारी की स्थिति',
  'You are up to date.': 'आपका ऐप अप टू डेट है।',
  'Your email (optional)': 'आपका ईमेल (ज़रूरी नहीं)',
  'Your library is empty': 'आपकी लाइब्रेरी खाली है',
  "You're all set!": 'सब तैयार है!',
  'App store': 'ऐप स्टोर',
  Beta: 'बीटा',
  'Direct download': 'सीधा डाउनलोड',
} satisfies Translations
