/*
 * Hindi wordings for messages whose text depends on a value, nearly always a number. Each key is
 * the English message with its placeholders, and each value is a small table of Hindi variants,
 * one of which fits the value at hand. The variants of a message differ because Hindi nouns,
 * adjectives, pronouns and verbs change with number, so whole sentences are stored instead of a
 * sentence plus a swapped noun. With a count of 3, '{count} songs deleted' takes its other text
 * and reads "3 गाने हटाए"; with 1 it reads "1 गाना हटाया". The import is a type only and leaves
 * nothing at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholder names must match the key exactly, though their order may change, as in '{count} of
 * {total} songs were saved.', where Hindi puts {total} first. CLDR plural rules for Hindi place 0
 * as well as 1 in one and have no zero category, so the one texts print {count} rather than a
 * fixed 1, and a zero text needs a test for 0 itself. The form गाने is plural in "3 गाने हटाए" but
 * singular before a postposition, as in "1 गाने की स्थिति", where the plural is गानों. The
 * workflow entry is keyed by colour, with other for the rest. A suffix such as |layout separates
 * equal English texts and stays out of the Hindi.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{sender} से {count} गाना मिला।',
    other: '{sender} से {count} गाने मिले।',
  },
  'Added {count} songs to {title}': {
    one: '{title} में {count} गाना जोड़ा',
    other: '{title} में {count} गाने जोड़े',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: '{sender} से {count} गाने वाली सेटलिस्ट “{setlistName}” मिली।',
    other: '{sender} से {count} गानों वाली सेटलिस्ट “{setlistName}” मिली।',
  },
  'At least {count} stars': { one: 'कम से कम {count} तारा', other: 'कम से कम {count} तारे' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: 'बैंड का {count} गाना इस डिवाइस पर सिंक नहीं हुआ और नहीं छपेगा। सिंक करें या बैंड के किसी साथी से ऐप खोलने को कहें।',
      other: 'बैंड के {count} गाने इस डिवाइस पर सिंक नहीं हुए और नहीं छपेंगे। सिंक करें या बैंड के किसी साथी से ऐप खोलने को कहें।',
    },
  '{count} beats': { one: '{count} बीट', other: '{count} बीट' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} बदलाव सिंक होना बाकी है। तब तक वह सिर्फ़ इस डिवाइस पर है।',
    other: '{count} बदलाव सिंक होने बाकी हैं। तब तक वे सिर्फ़ इस डिवाइस पर हैं।',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} बदलाव अपलोड नहीं हो सका।',
    other: '{count} बदलाव अपलोड नहीं हो सके।',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{count} और गाना {backupDate} के बैकअप से आया।',
    other: '{count} और गाने {backupDate} के बैकअप से आए।',
  },
  '{count} of {total} songs were saved.': {
    one: '{total} में से {count} गाना बचा लिया गया।',
    other: '{total} में से {count} गाने बचा लिए गए।',
  },
  '{count} songs were saved.': { one: '{count} गाना बचा लिया गया।', other: '{count} गाने बचा लिए गए।' },
  '{count} chords': { one: '{count} कॉर्ड', other: '{count} कॉर्ड' },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} डुप्लिकेट हटाया गया।',
    other: '{count} डुप्लिकेट हटाए गए।',
  },
  '{count} files': { one: '{count} फ़ाइल', other: '{count} फ़ाइलें' },
  '{count} files could not be imported': {
    one: '{count} फ़ाइल आयात नहीं हो सकी',
    other: '{count} फ़ाइलें आयात नहीं हो सकीं',
  },
  '{count} files differ between your devices': {
    one: '{count} फ़ाइल आपके डिवाइसों पर अलग-अलग है',
    other: '{count} फ़ाइलें आपके डिवाइसों पर अलग-अलग हैं',
  },
  '{count} files skipped ({reason})': {
    one: '{count} फ़ाइल छोड़ी गई ({reason})',
    other: '{count} फ़ाइलें छोड़ी गईं ({reason})',
  },
  '{count} fingerings': { one: '{count} फ़िंगरिंग', other: '{count} फ़िंगरिंग' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'इस गीत में उपयोग किया गया {count} फ़ॉन्ट अभी डाउनलोड नहीं हुआ है।',
    other: 'इस गीत में उपयोग किए गए {count} फ़ॉन्ट अभी डाउनलोड नहीं हुए हैं।',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} चीज़ अब आपके अकाउंट की है, पर यह डिवाइस “सिर्फ़ पाना” पर है, इसलिए कुछ अपलोड नहीं हुआ। सिंक सेटिंग्स में सिंक की दिशा बदलें।',
      other:
        '{count} चीज़ें अब आपके अकाउंट की हैं, पर यह डिवाइस “सिर्फ़ पाना” पर है, इसलिए कुछ अपलोड नहीं हुआ। सिंक सेटिंग्स में सिंक की दिशा बदलें।',
    },
  "{count} items on this device aren't on the server.": {
    one: 'इस डिवाइस की {count} चीज़ सर्वर पर नहीं है।',
    other: 'इस डिवाइस की {count} चीज़ें सर्वर पर नहीं हैं।',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: 'इस डिवाइस की {count} चीज़ उस अकाउंट की नहीं है जिसमें आपने अभी साइन इन किया। उसका क्या करें?',
      other: 'इस डिवाइस की {count} चीज़ें उस अकाउंट की नहीं हैं जिसमें आपने अभी साइन इन किया। उनका क्या करें?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: 'इस डिवाइस की {count} चीज़ डिवाइस के बैकअप से लौटी है और कभी सिंक नहीं हुई। उसे इस अकाउंट में अपलोड करें?',
      other: 'इस डिवाइस की {count} चीज़ें डिवाइस के बैकअप से लौटी हैं और कभी सिंक नहीं हुईं। उन्हें इस अकाउंट में अपलोड करें?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} चीज़ अगले सिंक में फिर जाएगी।',
    other: '{count} चीज़ें अगले सिंक में फिर जाएँगी।',
  },
  '{count} library items cannot be opened on this device': {
    one: 'लाइब्रेरी की {count} चीज़ इस डिवाइस पर नहीं खुल सकती',
    other: 'लाइब्रेरी की {count} चीज़ें इस डिवाइस पर नहीं खुल सकतीं',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} हटाया गया गाना लौट आया: उसे दूसरे डिवाइस पर बदला गया था।',
    other: '{count} हटाए गए गाने लौट आए: उन्हें दूसरे डिवाइस पर बदला गया था।',
  },
  '{count} of 5 stars': { zero: 'रेटिंग नहीं', one: '5 में से {count} तारा', other: '5 में से {count} तारे' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} शीट इस डिवाइस पर नहीं है, इसलिए साथ नहीं गई।',
    other: '{count} शीट इस डिवाइस पर नहीं हैं, इसलिए साथ नहीं गईं।',
  },
  '{count} songs archived': { one: '{count} गाना आर्काइव किया', other: '{count} गाने आर्काइव किए' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} गाना ट्रैश में है और नहीं छपेगा। छापना हो तो उसे वापस लाएँ।',
    other: '{count} गाने ट्रैश में हैं और नहीं छपेंगे। छापने हों तो उन्हें वापस लाएँ।',
  },
  '{count} songs deleted': { one: '{count} गाना हटाया', other: '{count} गाने हटाए' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} गाने के बदलाव सहेजे नहीं गए हैं। क्या करना है?',
    other: '{count} गानों के बदलाव सहेजे नहीं गए हैं। क्या करना है?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} गाना यहाँ नहीं चल सकता, उसे छोड़ दिया गया।',
    other: '{count} गाने यहाँ नहीं चल सकते, उन्हें छोड़ दिया गया।',
  },
  '{count} songs rated': { one: '{count} गाना रेट किया गया', other: '{count} गाने रेट किए गए' },
  '{count} songs restored': { one: '{count} गाना वापस लाया गया', other: '{count} गाने वापस लाए गए' },
  '{count} songs unarchived': { one: '{count} गाना आर्काइव से निकाला', other: '{count} गाने आर्काइव से निकाले' },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} गाना इस बीच कहीं और बदला गया। वह रूप बना रहेगा, आपका रूप टकराव की कॉपी के निशान के साथ नए गाने की तरह रखा है।',
      other:
        '{count} गाने इस बीच कहीं और बदले गए। वे रूप बने रहेंगे, आपके रूप टकराव की कॉपी के निशान के साथ नए गानों की तरह रखे हैं।',
    },
  '{count} songs will be affected': {
    zero: 'कोई गाना नहीं मिला',
    one: '{count} गाना बदलेगा',
    other: '{count} गाने बदलेंगे',
  },
  'Status of {count} songs changed': {
    one: '{count} गाने की स्थिति बदली',
    other: '{count} गानों की स्थिति बदली',
  },
  '“{name}” added to {count} songs': {
    one: '{count} गाने में “{name}” जोड़ा',
    other: '{count} गानों में “{name}” जोड़ा',
  },
  '“{name}” removed from {count} songs': {
    one: '{count} गाने से “{name}” हटाया',
    other: '{count} गानों से “{name}” हटाया',
  },
  '{count} songs|incoming shares': { one: '{count} गाना', other: '{count} गाने' },
  '{count} songs|layout': { one: '{count} गाना', other: '{count} गाने' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} अस्थायी बदलाव वापस सर्वर जैसा कर दिया गया।',
    other: '{count} अस्थायी बदलाव वापस सर्वर जैसे कर दिए गए।',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'इस डिवाइस से {count} चीज़ हटाएँ? यह वापस नहीं आ सकती।',
    other: 'इस डिवाइस से {count} चीज़ें हटाएँ? ये वापस नहीं आ सकतीं।',
  },
  'Deleted {count} items on this device.': {
    one: 'इस डिवाइस से {count} चीज़ हटाई।',
    other: 'इस डिवाइस से {count} चीज़ें हटाईं।',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} इसी Wi-Fi पर है और उसके पास इस डिवाइस के लिए {count} फ़ाइल है। कॉपी करें?',
    other: '{deviceName} इसी Wi-Fi पर है और उसके पास इस डिवाइस के लिए {count} फ़ाइलें हैं। कॉपी करें?',
  },
  '{failed} files failed.': { one: '{failed} फ़ाइल विफल रही।', other: '{failed} फ़ाइलें विफल रहीं।' },
  'Import {count} files': { one: '{count} फ़ाइल आयात करें', other: '{count} फ़ाइलें आयात करें' },
  'Imported {count} chord fingerings successfully.': {
    one: '{count} कॉर्ड फ़िंगरिंग सफलतापूर्वक आयात की गई।',
    other: '{count} कॉर्ड फ़िंगरिंग सफलतापूर्वक आयात की गईं।',
  },
  'Imported {count} songs.': { one: '{count} गाना आयात किया गया।', other: '{count} गाने आयात किए गए।' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'सेटलिस्ट “{name}” आयात की गई।',
    one: '{count} गाने वाली सेटलिस्ट “{name}” आयात की गई।',
    other: '{count} गानों वाली सेटलिस्ट “{name}” आयात की गई।',
  },
  'Include {count} deleted songs': {
    one: '{count} हटाया गया गाना शामिल करें',
    other: '{count} हटाए गए गाने शामिल करें',
  },
  'Include {count} deleted songs from the backup': {
    one: 'बैकअप से {count} हटाया गया गाना शामिल करें',
    other: 'बैकअप से {count} हटाए गए गाने शामिल करें',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'वाद्य {count} गाने पर लागू किया गया।',
    other: 'वाद्य {count} गानों पर लागू किया गया।',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'सिंक किए काफ़ी समय हो गया। {count} बदलाव अब भी सिर्फ़ इस डिवाइस पर है। उसे सुरक्षित करने के लिए सिंक करें।',
      other: 'सिंक किए काफ़ी समय हो गया। {count} बदलाव अब भी सिर्फ़ इस डिवाइस पर हैं। उन्हें सुरक्षित करने के लिए सिंक करें।',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'लेआउट “{name}” {count} गाने पर लागू किया गया',
    other: 'लेआउट “{name}” {count} गानों पर लागू किया गया',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'दूसरा ईमेल माँगने से पहले {count} सेकंड और रुकें।',
    other: 'दूसरा ईमेल माँगने से पहले {count} सेकंड और रुकें।',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'रिपोर्ट भेज दी, पर {count} अटैचमेंट अपलोड नहीं हुआ।',
    other: 'रिपोर्ट भेज दी, पर {count} अटैचमेंट अपलोड नहीं हुए।',
  },
  '{seconds} seconds': { one: '{seconds} सेकंड', other: '{seconds} सेकंड' },
  'Sent to {count} musicians.': { one: '{count} संगीतकार को भेजा।', other: '{count} संगीतकारों को भेजा।' },
  'Synced audio: {count} files ({size})': {
    zero: 'सिंक किया ऑडियो: कोई फ़ाइल नहीं ({size})',
    one: 'सिंक किया ऑडियो: {count} फ़ाइल ({size})',
    other: 'सिंक किया ऑडियो: {count} फ़ाइलें ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} चीज़ इस डिवाइस पर है पर सर्वर पर नहीं। उसका क्या करें?',
    other: '{count} चीज़ें इस डिवाइस पर हैं पर सर्वर पर नहीं। उनका क्या करें?',
  },
  'Tag {count} songs': { one: '{count} गाने के टैग', other: '{count} गानों के टैग' },
  'Uploaded {count} items to the server.': {
    one: 'सर्वर पर {count} चीज़ अपलोड की।',
    other: 'सर्वर पर {count} चीज़ें अपलोड कीं।',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{total} में से {upToDate} डिवाइस अप टू डेट',
    other: '{total} में से {upToDate} डिवाइस अप टू डेट',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Wi-Fi सिंक इस डिवाइस पर {count} फ़ाइल नहीं सहेज सका। देखें कि जगह खाली है और Versaloom को अपने दस्तावेज़ फ़ोल्डर में लिखने की अनुमति है।',
      other:
        'Wi-Fi सिंक इस डिवाइस पर {count} फ़ाइलें नहीं सहेज सका। देखें कि जगह खाली है और Versaloom को अपने दस्तावेज़ फ़ोल्डर में लिखने की अनुमति है।',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: '{count} फ़ाइल कॉपी करते समय दूसरे डिवाइस से Wi-Fi सिंक टूट गया। दोनों डिवाइस एक ही Wi-Fi पर रखें, दूसरे पर Versaloom खुला रखें, फिर कोशिश करें।',
      other:
        '{count} फ़ाइलें कॉपी करते समय दूसरे डिवाइस से Wi-Fi सिंक टूट गया। दोनों डिवाइस एक ही Wi-Fi पर रखें, दूसरे पर Versaloom खुला रखें, फिर कोशिश करें।',
    },
  'Workflow status: {status}': {
    red: 'तैयारी: लाल',
    yellow: 'तैयारी: पीला',
    green: 'तैयारी: हरा',
    other: 'तैयारी: कुछ नहीं',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'आपके सभी डिवाइस को इसकी लाइब्रेरी मिलेगी, जिसमें {count} गाना है।',
    other: 'आपके सभी डिवाइस को इसकी लाइब्रेरी मिलेगी, जिसमें {count} गाने हैं।',
  },
  'and {count} more': { one: 'और {count}', other: 'और {count}' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} बदलाव सिर्फ़ इस डिवाइस पर है। अगला सिंक उसे वापस ले लेगा। नया गाना या बदला हुआ टेक्स्ट यहीं रहेगा।',
      other: '{count} बदलाव सिर्फ़ इस डिवाइस पर हैं। अगला सिंक उन्हें वापस ले लेगा। नए गाने और बदले हुए टेक्स्ट यहीं रहेंगे।',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} गाना फिर वैसा है जैसा आपके बाकी डिवाइस पर है। आपका रूप नए गाने की तरह रखा है।',
    other: '{count} गाने फिर वैसे हैं जैसे आपके बाकी डिवाइस पर हैं। आपके रूप नए गानों की तरह रखे हैं।',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} बदलाव, जो इस डिवाइस ने अभी नहीं भेजा, वापस ले लिया जाएगा।',
    other: '{count} बदलाव, जो इस डिवाइस ने अभी नहीं भेजे, वापस ले लिए जाएँगे।',
  },
  '{count} changes were made here while this device only received.': {
    one: 'जब यह डिवाइस सिर्फ़ पा रहा था, तब यहाँ {count} बदलाव हुआ।',
    other: 'जब यह डिवाइस सिर्फ़ पा रहा था, तब यहाँ {count} बदलाव हुए।',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} गाना यहाँ नहीं है और आपके बाकी डिवाइस से भी चला जाएगा:',
    other: '{count} गाने यहाँ नहीं हैं और आपके बाकी डिवाइस से भी चले जाएँगे:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} गाना सिर्फ़ इस डिवाइस पर है और यहाँ से चला जाएगा:',
    other: '{count} गाने सिर्फ़ इस डिवाइस पर हैं और यहाँ से चले जाएँगे:',
  },
  '{count} without a name': { one: '{count} बिना नाम', other: '{count} बिना नाम' },
  '{count} files were skipped: {reasons}': {
    one: '{count} फ़ाइल छोड़ी गई: {reasons}',
    other: '{count} फ़ाइलें छोड़ी गईं: {reasons}',
  },
} satisfies Translations
