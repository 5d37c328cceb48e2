/*
 * Supplies the Hindi wording for backup, restore, library repair, automatic backups, device lists
 * and a few layout and sidebar messages. It is plain data: one default-exported object whose keys
 * are the English texts and whose values are their Hindi counterparts. There is no logic or state
 * here, and the entries don't depend on their order. Names in braces mark places for runtime
 * values and stand unchanged in both languages. Some texts quote the label of another entry, so
 * those entries have to be changed together. The imported type is used just for checking and
 * leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must match the English text character for character, including the ellipsis sign, curly
 * quotes and dashes, so rewording the English means changing the key too. A part after a pipe, as
 * in 'Remove|device', belongs to the key and is left out of the Hindi. Placeholders may move but
 * not be renamed: with 12 for {saved}, the damage message reads "इसके 12 गाने पढ़े जा सके", and
 * 'v{version}' with 7 gives v7. The Hindi of 'Repair library across devices' is quoted inside two
 * longer restore messages; rename it in all three, or users are sent to a label that doesn't
 * exist.
 */
export default {
  'Before a repair': 'मरम्मत से पहले',
  'So is one before the library of another device takes the place of this one.':
    'दूसरे डिवाइस की लाइब्रेरी यहाँ आने से पहले भी बैकअप बनता है।',
  'Removed by a repair': 'मरम्मत में हटाया गया',
  'A backup or restore is running already. Please wait until it is done.':
    'एक बैकअप या रीस्टोर पहले से चल रहा है। उसके पूरा होने तक रुकें।',
  'BEFORE A RESTORE': 'रीस्टोर से पहले',
  'Copying audio files…': 'ऑडियो फ़ाइलें कॉपी हो रही हैं…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'बाकी सब रीस्टोर हो गया। इनकी शीट या रिकॉर्डिंग नहीं मिली। शायद किसी पुराने बैकअप में हों:',
  'Go back': 'वापस जाएँ',
  'Go back to the library from before the restore?': 'रीस्टोर से पहले वाली लाइब्रेरी पर लौटें?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'वह अपनी शीट के साथ फिर अपनी जगह आएगी। अभी की लाइब्रेरी भी रखी जाएगी, ताकि आप उस पर लौट सकें।',
  'To make room, the library from before the restore of {date} is deleted.':
    'जगह बनाने के लिए {date} के रीस्टोर से पहले वाली लाइब्रेरी हटाई जाएगी।',
  'Parts of the backup were damaged': 'बैकअप के कुछ हिस्से खराब थे',
  'The library from before the restore is back.': 'रीस्टोर से पहले वाली लाइब्रेरी वापस आ गई।',
  'The restore could not be finished. Your library is as it was.':
    'रीस्टोर पूरा नहीं हो सका। आपकी लाइब्रेरी पहले जैसी है।',
  'This backup is damaged. {saved} of its songs could be read.': 'यह बैकअप खराब है। इसके {saved} गाने पढ़े जा सके।',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'यह डिवाइस अब बैकअप वाली लाइब्रेरी इस्तेमाल करेगा। बाद में आप मौजूदा लाइब्रेरी पर लौट सकते हैं।',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'रीस्टोर ने जिसे बदला, वह अपनी शीट के साथ यहाँ रखा है। आप उस पर लौट सकते हैं।',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'आपकी लाइब्रेरी की जगह {date} वाली कॉपी आएगी। बाद में आप मौजूदा लाइब्रेरी पर लौट सकते हैं।',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'यह फ़ाइल खराब या अधूरी है, इसलिए कुछ नहीं बदला। इसे फिर से कॉपी करें या कोई पुरानी फ़ाइल लें।',
  'A backup is created automatically each time you update to a new version.':
    'हर बार नए वर्शन पर जाने पर बैकअप अपने आप बनता है।',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Versaloom के नए वर्शन ने ऐसा डेटा लिखा है जिसे यह वर्शन नहीं जानता। इस ऐप को अपडेट करें।',
  'All archived songs have been deleted.': 'सभी आर्काइव किए गए गाने हटा दिए।',
  'All your devices are up to date.': 'आपके सभी डिवाइस अप टू डेट हैं।',
  'Also restore app preferences': 'ऐप की सेटिंग्स भी रीस्टोर करें',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'इस बैकअप में रखी सेटिंग्स लागू करें (जैसे कॉर्ड के नाम, रंग और लेआउट)। इस डिवाइस की मौजूदा सेटिंग्स रखनी हों तो निशान हटाएँ।',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'गानों से जुड़ा ऑडियो अलग रखा जाता है, इसलिए वह बैकअप में तभी जाता है जब आप उसे यहाँ चुनें। इससे फ़ाइल काफ़ी बड़ी हो जाती है। सिर्फ़ गाने चाहिए तो निशान हटाएँ, ऑडियो इस डिवाइस पर बना रहेगा।',
  'AUTOMATIC BACKUPS': 'अपने आप बने बैकअप',
  Backup: 'बैकअप',
  'Backup / restore': 'बैकअप / रीस्टोर',
  'Backup contains': 'बैकअप में है',
  'Backup exported.': 'बैकअप निर्यात हो गया।',
  'Copy DB path': 'फ़ाइल का पाथ कॉपी करें',
  'Create backup': 'बैकअप बनाएँ',
  'Create backup?': 'बैकअप बनाएँ?',
  'Creating backup': 'बैकअप बन रहा है',
  'Database restored to v{version}.': 'डेटाबेस v{version} पर रीस्टोर हो गया।',
  'Default layout reset to factory settings.': 'डिफ़ॉल्ट लेआउट शुरुआती सेटिंग्स पर लौट आया।',
  'Deleted songs (tombstones)': 'हटाए गए गाने (निशान)',
  'Deletes ALL local data. Cannot be undone.': 'इस डिवाइस का सारा डेटा हट जाता है। यह वापस नहीं आ सकता।',
  'Library repaired': 'लाइब्रेरी ठीक हो गई',
  'The damaged file is kept here:': 'खराब फ़ाइल यहाँ रखी है:',
  'The file of your library ({size})': 'आपकी लाइब्रेरी की फ़ाइल ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'आपकी लाइब्रेरी की फ़ाइल खराब थी। जो पढ़ा जा सका, वह अब नई फ़ाइल में है।',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” आपके डिवाइसों की सूची से निकल जाएगा। अगर उस पर ऐप अब भी है और साइन इन है, तो अगले सिंक पर वह फिर दिखेगा।',
  Devices: 'डिवाइस',
  'Display settings have been reset to default for all songs.': 'सभी गानों की दिखने की सेटिंग्स डिफ़ॉल्ट पर लौट आईं।',
  'Drag to resize the sidebar': 'साइडबार की चौड़ाई बदलने के लिए खींचें',
  'Duplicate|general': 'डुप्लिकेट बनाएँ',
  Favorites: 'पसंदीदा',
  'Hide sidebar': 'साइडबार छिपाएँ',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'अगर बैकअप में ऐसे गाने हैं जो उस डिवाइस पर पहले ही हटाए जा चुके थे, तो उनके निशान भी आएँगे। नहीं चाहिए तो सही का निशान हटाएँ।',
  'Include audio files ({size})': 'ऑडियो फ़ाइलें भी रखें ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'पिछली बार {lastSeen} देखा गया। अगली बार ऑनलाइन आने पर अपडेट होगा',
  'Layout applied to all songs.': 'लेआउट सभी गानों पर लागू हो गया।',
  'Leave the live session first, then try again.': 'पहले लाइव सेशन छोड़ें, फिर कोशिश करें।',
  'Library contents': 'लाइब्रेरी में क्या है',
  'Library restored from backup': 'लाइब्रेरी बैकअप से रीस्टोर हुई',
  'Library was reset': 'लाइब्रेरी रीसेट हुई',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'बैकअप फ़ाइल से अपनी लाइब्रेरी वापस लाएँ। चाहें तो उसमें रखी ऐप की सेटिंग्स भी ला सकते हैं।',
  'Local database has been wiped.': 'इस डिवाइस का डेटाबेस मिटा दिया।',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'इस डिवाइस की लाइब्रेरी बैकअप से रीस्टोर हो गई। क्लाउड में कुछ नहीं बदला। सर्वर भी ऐसा ही करना हो तो रखरखाव में “सभी डिवाइस की लाइब्रेरी ठीक करें” चुनें।',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'इस डिवाइस की लाइब्रेरी को असली मानें। बाकी डिवाइस अगले सिंक पर अपनी लाइब्रेरी की जगह यही ले लेंगे।',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'यह Versaloom का सही बैकअप नहीं है। वह .vlbk फ़ाइल चुनें जो आपने दूसरे डिवाइस पर “बैकअप” से सहेजी थी।',
  'Not now|library repair': 'अभी नहीं',
  'Remove this device?': 'यह डिवाइस निकालें?',
  'Remove|device': 'निकालें',
  'Repair…': 'ठीक करें…',
  'Repair complete': 'मरम्मत पूरी',
  'Repair failed': 'मरम्मत नहीं हो सकी',
  'Repair library across devices': 'सभी डिवाइस की लाइब्रेरी ठीक करें',
  'Repair library across devices?': 'सभी डिवाइस की लाइब्रेरी ठीक करें?',
  Restore: 'रीस्टोर करें',
  'Restore from auto-backup?': 'अपने आप बने बैकअप से रीस्टोर करें?',
  'Restore from backup': 'बैकअप से रीस्टोर करें',
  'Restore the font, size and style to the values from when the popup was opened':
    'फ़ॉन्ट, आकार और स्टाइल वैसे ही कर दें जैसे यह विंडो खोलते समय थे',
  'Restore this backup?': 'यह बैकअप रीस्टोर करें?',
  'Restoring backup': 'बैकअप रीस्टोर हो रहा है',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'पूरी लाइब्रेरी, यानी गाने और ऐप की सेटिंग्स, एक फ़ाइल में सहेजें, जिसे आप सँभालकर रख सकें या दूसरे डिवाइस पर ले जा सकें।',
  'Saving database…': 'डेटाबेस सहेजा जा रहा है…',
  'Saving safety backup…': 'सुरक्षा बैकअप सहेजा जा रहा है…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“गाने” और “शीट वाले गाने” में आर्काइव किए गए गाने भी गिने हैं। लाइब्रेरी की सूची में सिर्फ़ चालू गाने दिखते हैं।',
  'Start repair': 'मरम्मत शुरू करें',
  'This device': 'यह डिवाइस',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'यह डिवाइस अब बैकअप वाली लाइब्रेरी इस्तेमाल करेगा। सिर्फ़ यही डिवाइस बदलता है: क्लाउड के गाने और सेटलिस्ट वैसे ही रहते हैं, और बाकी डिवाइस क्लाउड वाली लाइब्रेरी रखते हैं। बाद में क्लाउड और बाकी डिवाइस भी ऐसे ही करने हों, तो रखरखाव में “सभी डिवाइस की लाइब्रेरी ठीक करें” चुनें। बैंड के साथियों की शेयर की हुई चीज़ों पर असर नहीं होता। आगे बढ़ें?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'इस डिवाइस की लाइब्रेरी आपके मुख्य डिवाइस से फिर बनाई गई। पुराने डेटा की कॉपी इस डिवाइस पर सहेजी है।',
  "Update this device's library?": 'इस डिवाइस की लाइब्रेरी अपडेट करें?',
  'Updating your library': 'आपकी लाइब्रेरी अपडेट हो रही है',
  'Uploading your library to the cloud…': 'आपकी लाइब्रेरी क्लाउड पर अपलोड हो रही है…',
  'Verifying server state…': 'सर्वर की स्थिति देखी जा रही है…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom आपकी लाइब्रेरी नहीं खोल सका: उसकी फ़ाइल खराब थी और काम का कोई बैकअप नहीं मिला, इसलिए उसे रीसेट करना पड़ा। आपके पास बैकअप फ़ाइल हो तो “सेटिंग्स → रखरखाव” में रीस्टोर करें।',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom आपकी लाइब्रेरी नहीं खोल सका, उसकी फ़ाइल खराब थी। इसे {backupDate} के बैकअप से रीस्टोर किया गया है। उसके बाद के बदलाव शायद न मिलें।',
  'Waiting — last seen {lastSeen}': 'इंतज़ार में। पिछली बार {lastSeen} देखा गया',
  'Wipe local database': 'इस डिवाइस का डेटाबेस मिटाएँ',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'लाइब्रेरी में हटाए गए गाने भी हैं। उनका निशान रखा जाता है ताकि बाकी डिवाइस भी उन्हें हटा दें। इस बैकअप में नहीं चाहिए तो सही का निशान हटाएँ।',
} satisfies Translations
