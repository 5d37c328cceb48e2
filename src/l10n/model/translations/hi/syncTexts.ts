/*
 * Supplies the Hindi wording for synchronisation: cloud sync status and direction, Wi-Fi copying
 * of audio between devices, library check and repair, safety copies, and data left by another
 * account. Like its stage counterpart it holds only data, pairing each English source text with
 * its Hindi value, and the type-only import exists for the closing `satisfies Translations` check.
 * Many messages tell the user what will be kept, sent or removed before a choice is made, so a
 * change in wording can change what the user believes will happen to their songs.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholders are matched by name rather than position, since Hindi puts the total first: with
 * `done` 3 and `total` 10, `Syncing… {done} of {total}` reads “सिंक हो रहा है… 10 में से 3”. Keep
 * the names intact when reordering a sentence. Mode names recur inside longer messages: “सिर्फ़
 * पाना” is the value of `Receive only`, “दोनों तरफ़” of `Bidirectional` and “अभी सिंक करें” of
 * `Sync now`, so change them together or the text will point to a label that no longer exists. The
 * two `Discard|` keys share one Hindi value yet remain separate entries. The name `synced_audio`
 * stays in Latin script because the user must find it on disk.
 */
export default {
  'Always sync': 'हमेशा सिंक करें',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'आपके किसी दूसरे डिवाइस ने लाइब्रेरी ठीक की है। उसे लेने तक यह डिवाइस रुका है।',
  'Ask when files are waiting': 'फ़ाइलें हों तो पूछें',
  'Auto-sync|full': 'अपने आप सिंक',
  Bidirectional: 'दोनों तरफ़',
  'Broadcasting on this network': 'इस नेटवर्क पर दिख रहा है',
  Check: 'जाँचें',
  'Check library against server': 'लाइब्रेरी को सर्वर से मिलाएँ',
  'Checking…': 'जाँच हो रही है…',
  'Cloud sync needed': 'क्लाउड सिंक ज़रूरी है',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{total} में से {copied} फ़ाइलें: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'दूसरे डिवाइस तक नहीं पहुँच सके। देखें कि दोनों एक ही Wi-Fi पर हैं और दूसरे पर Versaloom खुला है।',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'बदलाव छोड़ने के लिए सर्वर तक नहीं पहुँच सके। यह डिवाइस “सिर्फ़ पाना” पर ही रहेगा। ऑनलाइन होने पर फिर कोशिश करें।',
  'Counting synced audio…': 'सिंक किया ऑडियो गिना जा रहा है…',
  'Custom chords': 'अपने कॉर्ड',
  'Data from another account': 'दूसरे अकाउंट का डेटा',
  'Delete on this device': 'इस डिवाइस से हटाएँ',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'हमेशा के लिए हटाना हो तो भेजने वाले डिवाइस पर हटाएँ। यह डिवाइस सर्वर जैसा रहता है और गाना फिर आ जाता। या इसे “दोनों तरफ़” पर रखें।',
  'Delete synced audio?': 'सिंक किया ऑडियो हटाएँ?',
  Details: 'विवरण',
  Device: 'डिवाइस',
  'Discard failed sync?': 'जो सिंक नहीं हुआ उसे छोड़ दें?',
  'Discard|failed items': 'छोड़ दें',
  'Discard|temporary changes': 'छोड़ दें',
  'Display layouts': 'दिखने के लेआउट',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'हो गया: {copied} कॉपी हुईं, {upToDate} पहले से ठीक थीं, {failed} नहीं हो सकीं',
  'Every 5 min': 'हर 5 मिनट में',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'आपके कंप्यूटर से कॉपी की गई सारी ऑडियो फ़ाइलें इस डिवाइस से हट जाएँगी। “अभी सिंक करें” से वे फिर आ सकती हैं।',
  'Every hour': 'हर घंटे',
  'Everything on this device is on the server.': 'इस डिवाइस का सब कुछ सर्वर पर है।',
  'From {deviceName}': '{deviceName} से',
  '{hours}h ago': '{hours} घंटे पहले',
  Idle: 'रुका हुआ',
  'Items not on the server': 'जो सर्वर पर नहीं है',
  'just now': 'अभी-अभी',
  'Keep and send': 'रखें और भेजें',
  'Keep mine': 'मेरी रखें',
  'Last sync: {time}': 'पिछला सिंक: {time}',
  'Library from a device backup': 'डिवाइस के बैकअप की लाइब्रेरी',
  'Manual — ask for sync': 'मैन्युअल, सिंक के लिए पूछें',
  'Manual — never ask': 'मैन्युअल, कभी न पूछें',
  '{minutes}m ago': '{minutes} मिनट पहले',
  'Never ask': 'कभी न पूछें',
  'No devices reported yet.': 'अभी किसी डिवाइस की खबर नहीं है।',
  "No network connection — sync will catch up as soon as you're back online.":
    'इंटरनेट नहीं है। ऑनलाइन आते ही सिंक हो जाएगा।',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'इस Wi-Fi पर किसी दूसरे डिवाइस ने जवाब नहीं दिया। जिस डिवाइस पर फ़ाइल है उस पर Versaloom खोलें और देखें कि दोनों एक ही नेटवर्क पर हैं।',
  'Not now|sync': 'अभी नहीं',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'अभी इस डिवाइस पर सिंक नहीं हुआ। सिंक बटन पर टैप करें या बैंड के किसी साथी से ऐप खोलने को कहें।',
  'Not synced yet': 'अभी सिंक नहीं हुआ',
  'Nothing to review.': 'देखने को कुछ नहीं है।',
  'Once a day': 'दिन में एक बार',
  'Once a month': 'महीने में एक बार',
  'Once a week': 'हफ़्ते में एक बार',
  'Other data': 'बाकी डेटा',
  'Preparing…': 'तैयारी हो रही है…',
  'Receive only': 'सिर्फ़ पाना',
  'Receive only — a mirror of your library': 'सिर्फ़ पाना: आपकी लाइब्रेरी की नकल',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“सिर्फ़ पाना” रुका है: इस अकाउंट का कोई दूसरा डिवाइस बदलाव नहीं भेजता। तब तक यह डिवाइस भेजता भी है और पाता भी है।',
  'Remove & sync now': 'निकालें और सिंक करें',
  Retry: 'फिर कोशिश करें',
  'Retry all': 'सब फिर से भेजें',
  'Review differences': 'अलग फ़ाइलें देखें',
  'Review|differing files': 'देखें',
  'Review|library check': 'देखें',
  'Searching for a paired desktop on this Wi-Fi…': 'इस Wi-Fi पर जुड़ा हुआ कंप्यूटर खोजा जा रहा है…',
  '{seconds}s ago': '{seconds} सेकंड पहले',
  'Send only': 'सिर्फ़ भेजना',
  'Setlist entries|kind of data': 'सेटलिस्ट के गाने',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'जब इस Wi-Fi के किसी डिवाइस पर ऐसी फ़ाइलें हों जो यहाँ नहीं हैं, तो सूचना दिखाएँ। बंद करने पर Wi-Fi सिंक मैन्युअल रहता है और कुछ नहीं पूछा जाता।',
  'Song tags': 'गानों के टैग',
  'Starting local server…': 'लोकल सर्वर शुरू हो रहा है…',
  'Switch to bidirectional': '“दोनों तरफ़” पर रखें',
  Sync: 'सिंक',
  'Sync automatically': 'अपने आप सिंक करें',
  'Sync direction|full': 'सिंक की दिशा',
  'Sync is disabled — please update the app.': 'सिंक बंद है। ऐप को अपडेट करें।',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'सिंक मैन्युअल है। ऐप को क्लाउड से सिंक करना है। अभी सिंक करें?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'सिंक मैन्युअल है। इसके लिए पहले क्लाउड से सिंक करना होगा। अभी सिंक करें?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'सिंक मैन्युअल है। एन्क्रिप्शन खोलने के लिए क्लाउड से सिंक करना होगा। अभी सिंक करें?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'सिंक मैन्युअल है। आप फिर ऑनलाइन हैं और कुछ बदलाव बाकी हैं। अभी सिंक करें?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'सिंक मैन्युअल है। आपके कुछ बदलाव अपलोड होने को तैयार हैं। अभी सिंक करें?',
  'Sync now': 'अभी सिंक करें',
  'Sync over Wi-Fi now': 'अभी Wi-Fi से सिंक करें',
  'Sync service is currently unavailable. Please try again later.': 'सिंक अभी नहीं चल रहा। बाद में कोशिश करें।',
  'Sync settings': 'सिंक सेटिंग्स',
  'Syncing… {done} of {total}': 'सिंक हो रहा है… {total} में से {done}',
  'Syncing…|general': 'सिंक हो रहा है…',
  'Take theirs': 'उनकी लें',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'अस्थायी बदलाव: यह डिवाइस “सिर्फ़ पाना” पर है और सर्वर के हिसाब से चलता है। अगले सिंक पर फिर सर्वर वाला रूप आ जाएगा।',
  'Temporary changes on this device': 'इस डिवाइस पर अस्थायी बदलाव',
  'The last sync came to a halt. The next one goes on from there.':
    'पिछला सिंक अटक गया था। अगला वहीं से आगे बढ़ेगा।',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'पिछला सिंक नहीं हुआ। कुछ नहीं खोया, अगला वहीं से आगे बढ़ेगा।',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'पक्का नहीं हो सका कि दूसरा डिवाइस आपका है। देखें कि दोनों पर तारीख और समय सही हैं, फिर कोशिश करें।',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'दूसरे डिवाइस पर अलग अकाउंट है। दोनों पर एक ही अकाउंट से साइन इन करें, फिर कोशिश करें।',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'दूसरे डिवाइस पर Versaloom का अलग वर्शन है। दोनों पर एक ही वर्शन करें, फिर कोशिश करें।',
  'The server did not take some changes. They are kept and sent again.':
    'सर्वर ने कुछ बदलाव नहीं लिए। वे सुरक्षित हैं और फिर भेजे जाएँगे।',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'ये फ़ाइलें आपके डिवाइसों पर अलग-अलग हैं। चुनें कि कौन सी रखनी है। दूसरी इस डिवाइस से हट जाएगी।',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'ये ऐसी चाबी से एन्क्रिप्ट हैं जो इस डिवाइस के पास नहीं है, इसलिए यहाँ नहीं दिखतीं, न लाइब्रेरी में, न ट्रैश में। कुछ नहीं हटाया गया: सर्वर पर सब वैसा ही है। अगर आपके किसी दूसरे डिवाइस पर ये दिखती हैं, तो वहाँ Versaloom खोलकर सिंक करें। जो डिवाइस इन्हें पढ़ सकता है वह इन्हें फिर अपलोड करता है, और फिर ये यहाँ भी आ जाती हैं।',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'यह डिवाइस “सिर्फ़ पाना” पर है और सर्वर जैसा ही रहता है। यह बदलाव करने के लिए इसे “दोनों तरफ़” पर रखें।',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'यह डिवाइस “सिर्फ़ पाना” पर रखा गया है: यह आपकी लाइब्रेरी डाउनलोड करता है पर बदलाव अपलोड नहीं करता, इसलिए बाकी डिवाइस को नहीं बिगाड़ सकता। इसे सिंक सेटिंग्स में बदल सकते हैं।',
  '"{title}" is back: another device had changed it.': '“{title}” लौट आया: उसे दूसरे डिवाइस पर बदला गया था।',
  'Upload to server': 'सर्वर पर अपलोड करें',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom सिंक किए ऑडियो का फ़ोल्डर इस्तेमाल नहीं कर सकता, उसकी जगह उसी नाम की फ़ाइल है। ऐप के दस्तावेज़ फ़ोल्डर में “synced_audio” का नाम बदलें या उसे हटाएँ, फिर Versaloom दोबारा शुरू करें।',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'इस Wi-Fi पर आपकी लाइब्रेरी वाला डिवाइस मिलने पर नई फ़ाइलें बिना पूछे कॉपी करें।',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'चालू होने पर आपका कंप्यूटर अपनी ऑडियो फ़ाइलें उसी Wi-Fi के दूसरे डिवाइस को देता है। दोनों डिवाइस एक ही नेटवर्क पर हों और दोनों पर यह चालू हो। फ़ाइलें सीधे कॉपी होती हैं, आपके नेटवर्क से बाहर कुछ नहीं जाता।',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'जब तक सिंक किए ऑडियो का फ़ोल्डर ठीक न हो (ऊपर देखें), Wi-Fi सिंक रुका है। Versaloom हर कुछ मिनट में फिर देखता है।',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'इस डिवाइस पर Wi-Fi सिंक अभी नहीं चल रहा। बार-बार ऐसा हो तो “सेटिंग्स → ऐप के बारे में” से रिपोर्ट भेजें।',
  'Wi-Fi sync settings': 'Wi-Fi सिंक की सेटिंग्स',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi सिंक मैन्युअल रहेगा। सूचनाएँ फिर चालू करनी हों तो “सेटिंग्स → रखरखाव → Wi-Fi सिंक” में जाएँ।',
  'WLAN sync': 'Wi-Fi सिंक',
  'Your copy': 'आपकी कॉपी',
  'Your session has ended. Sign in again to go on syncing.':
    'आपका सेशन खत्म हो गया। सिंक जारी रखने के लिए फिर साइन इन करें।',
  'Your songs are not synced yet: this device cannot open them.':
    'आपके गाने अभी सिंक नहीं हुए: यह डिवाइस उन्हें नहीं खोल सकता।',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'आपका सिंक मैन्युअल है, इसलिए बैंड के साथियों तक यह बदलाव सिंक करने के बाद ही पहुँचेगा।',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'लाइब्रेरी जैसी अभी है, उसकी सुरक्षा कॉपी इस डिवाइस पर रहेगी। आप उस पर लौट सकते हैं।',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'इन्हें रखना हो तो रद्द करें और पहले यह डिवाइस सिंक करें। आगे बढ़ने पर यहाँ इनकी सुरक्षा कॉपी रहेगी।',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'आपका दूसरा डिवाइस पहले निकला: उसने लाइब्रेरी ठीक कर दी। यहाँ से कुछ नहीं बदला।',
  'Fetching your library from the server…': 'सर्वर से आपकी लाइब्रेरी आ रही है…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'वह ढूँढता है जो इस डिवाइस पर है पर सर्वर पर नहीं, यानी बाकी डिवाइस पर भी नहीं। आपके तय करने से पहले कुछ नहीं बदलता।',
  'It belongs to another account that was signed in here.': 'यह किसी दूसरे अकाउंट का है जो यहाँ साइन इन था।',
  'Keep them…': 'इन्हें रखें…',
  'Leave them here': 'यहीं रहने दें',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'सुरक्षा कॉपी नहीं बन सकी, इसलिए कुछ नहीं बदला। क्या जगह खाली है?',
  'Nothing is lost. You can go on playing meanwhile.': 'कुछ नहीं खोएगा। इस बीच आप बजाते रह सकते हैं।',
  'Once you are signed in, the devices of your account stand here.':
    'साइन इन करने पर आपके अकाउंट के डिवाइस यहाँ दिखेंगे।',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“सिर्फ़ पाना” अगले सिंक से शुरू होगा, जब यहाँ के बदलाव भेज दिए जाएँगे।',
  'Repairing your library': 'आपकी लाइब्रेरी ठीक हो रही है',
  'Safety copies': 'सुरक्षा कॉपियाँ',
  'Take back now': 'अभी वापस लें',
  'The server did not take it.': 'सर्वर ने इसे नहीं लिया।',
  'They are gone from this device for good.': 'ये इस डिवाइस से हमेशा के लिए हट जाएँगे।',
  'They are safe on this device, and missing on your other ones.':
    'ये इस डिवाइस पर सुरक्षित हैं, पर बाकी डिवाइस पर नहीं हैं।',
  'They come to all your devices.': 'ये आपके सभी डिवाइस पर आएँगे।',
  'They reach your other devices.': 'ये बाकी डिवाइस पर पहुँचेंगे।',
  'They stay on this device only.': 'ये सिर्फ़ इस डिवाइस पर रहेंगे।',
  'This device cannot read it.': 'यह डिवाइस इसे नहीं पढ़ सकता।',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'यह डिवाइस बाकी डिवाइस के हिसाब से चलता है और उन्हें कभी नहीं बदलता। यहाँ के बदलाव अगले सिंक पर वापस हो जाते हैं।',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'इस डिवाइस को बाकी डिवाइस वाली लाइब्रेरी मिलेगी। जो टेक्स्ट आपने बदले, वे यहाँ अलग गानों की तरह रहेंगे।',
  'Update now': 'अभी अपडेट करें',
  'What this device cannot read stays here: nobody could ever open it.':
    'जिसे यह डिवाइस नहीं पढ़ सकता वह यहीं रहेगा: कहीं और उसे कोई नहीं खोल पाता।',
  'What you change here reaches your other devices. What you change there does not come here.':
    'यहाँ के बदलाव बाकी डिवाइस पर पहुँचते हैं। वहाँ के बदलाव यहाँ नहीं आते।',
  'What you change on one of your devices reaches all of them.':
    'किसी भी डिवाइस पर किया बदलाव सब पर पहुँचता है।',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'बाकी डिवाइस ने जो अभी नहीं भेजा वह भी नहीं रहेगा: पहले उन्हें सिंक करें।',
  'You find them under “Maintenance”, “Devices”.': 'ये “रखरखाव → डिवाइस” में हैं।',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'आपने दूसरे डिवाइस पर लाइब्रेरी ठीक की है। वह लाइब्रेरी लेते ही यह डिवाइस फिर सिंक करेगा।',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'आपके अकाउंट को एक कॉपी मिलेगी, सभी डिवाइस पर। दूसरे अकाउंट का जो है वह उसी का रहेगा।',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'बाकी डिवाइस अगले सिंक पर इसे लेने के लिए पूछेंगे। सुरक्षा कॉपी “बैकअप / रीस्टोर” में है।',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” इस डिवाइस पर जैसा है वैसा रहेगा। बाकी डिवाइस को यह बदलाव नहीं मिलेगा।',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'इस Wi-Fi पर आपके किसी डिवाइस के पास यह फ़ाइल नहीं है। जिस पर है उस पर Versaloom खोलें, फिर कोशिश करें।',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'इस गाने में नहीं लिखा कि उसकी शीट कहाँ की है, इसलिए कॉपी अलग रखी है। शीट को गाने में फिर आयात करें, फिर तय करें।',
  'Your devices know each other by your account: sign in on each of them.':
    'आपके डिवाइस एक-दूसरे को आपके अकाउंट से पहचानते हैं: हर एक पर साइन इन करें।',
  'Your devices on this Wi-Fi': 'इस Wi-Fi पर आपके डिवाइस',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'जब तक आप इसकी लाइब्रेरी अपडेट नहीं करते, यह डिवाइस सिंक नहीं करेगा। “अभी सिंक करें” से फिर पूछा जाएगा।',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” फिर वैसा है जैसा आपके बाकी डिवाइस पर है। आपका रूप नए गाने “{copy}” में रखा है।',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'सुरक्षा कॉपी वापस आ गई। अगले सिंक पर आप तय करेंगे कि बाकी डिवाइस को इसमें से क्या मिले।',
  'They leave this device. What the other account has on the server stays there.':
    'ये इस डिवाइस से हट जाएँगे। सर्वर पर दूसरे अकाउंट का जो है वह वहीं रहेगा।',
  'They stay on this device. Your account does not get them.': 'ये इस डिवाइस पर रहेंगे। आपके अकाउंट में नहीं जाएँगे।',
  'You are asked before your changes go to your other devices.':
    'आपके बदलाव बाकी डिवाइस पर जाने से पहले आपसे पूछा जाएगा।',
  'Your other devices get your changes when you press “Sync now”.':
    '“अभी सिंक करें” दबाने पर बाकी डिवाइस को आपके बदलाव मिलेंगे।',
  'Your other devices get your changes within this time.': 'इतने समय में बाकी डिवाइस को आपके बदलाव मिल जाते हैं।',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'आपके किसी दूसरे डिवाइस ने लाइब्रेरी ठीक की है। यह डिवाइस सिर्फ़ भेजता है और उसे नहीं ले सकता: “दोनों तरफ़” चुनें, या लाइब्रेरी यहाँ से ठीक करें।',
} satisfies Translations
