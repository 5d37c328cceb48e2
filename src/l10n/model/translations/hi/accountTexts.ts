/*
 * Gives the Hindi wording for the account life cycle: signing up and in, confirming an address,
 * changing or resetting a password, unlocking encrypted cloud songs, and deleting or restoring the
 * account. The module only exports a table from English source text to Hindi and does no work of
 * its own. Many entries explain consequences rather than label controls, notably that a password
 * reset restores the account but does not by itself open songs already encrypted in the cloud.
 * That distinction runs through several messages, so a change to one of them should be weighed
 * against the others.
 */
import type { Translations } from '../../messages.ts'

/**
 * Hindi word order often moves a slot, which is fine as long as its name stays intact: "Password
 * of {email}" becomes "{email} का पासवर्ड", with the address first. Limits such as 6 characters
 * and 30 days are plain digits in both key and value, not slots, so a changed limit needs a new
 * key and a new translation, while {date} and {supportEmail} are filled in separately. "satisfies"
 * checks the object against the type yet keeps its own precise property types, which an annotation
 * would widen. A repeated key in such a literal is a compile error; in plain JavaScript the later
 * entry would silently win.
 */
export default {
  'A reset will not unlock your cloud library': 'पासवर्ड रीसेट से क्लाउड लाइब्रेरी नहीं खुलेगी',
  Account: 'अकाउंट',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'अकाउंट बन गया! हमने {email} पर पुष्टि का लिंक भेजा है। इनबॉक्स में जाकर ईमेल की पुष्टि करें, फिर साइन इन करें।',
  'Account restored. Welcome back!': 'अकाउंट वापस आ गया। फिर से स्वागत है!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'अकाउंट {date} को हटेगा। वापस लाना हो तो उससे पहले कभी भी साइन इन करें।',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'पते की पुष्टि हो गई। जिस डिवाइस पर पुष्टि माँगी थी, वहीं आगे बढ़ें।',
  'Address confirmed. Please sign in.': 'पते की पुष्टि हो गई। अब साइन इन करें।',
  'Already have an account? Sign in': 'पहले से अकाउंट है? साइन इन करें',
  'An account with this email address already exists. Sign in with it instead.':
    'इस ईमेल पते का अकाउंट पहले से है। उसी से साइन इन करें।',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'कम से कम 6 अक्षर, जिनमें एक छोटा अक्षर, एक बड़ा अक्षर, एक अंक और !@#$% जैसा एक चिह्न हो।',
  'Back to Sign In': 'साइन इन पर वापस',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'साथ ही अकाउंट ब्लॉक करता है: वह न आपसे जुड़ सकेगा, न कुछ भेज सकेगा, न बैंड में जोड़ सकेगा',
  'Change password': 'पासवर्ड बदलें',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'पासवर्ड बदलने पर आप अपने बाकी डिवाइस से साइन आउट हो जाएँगे। लाइब्रेरी उन पर बनी रहेगी और नए पासवर्ड से फिर साइन इन करना होगा।',
  'Check Your Email': 'अपना ईमेल देखें',
  'Choose a new password for your Sync account.': 'अपने सिंक अकाउंट के लिए नया पासवर्ड चुनें।',
  'Confirm new password': 'नया पासवर्ड दोबारा लिखें',
  'Connection timed out. Please try again.': 'कनेक्शन में बहुत देर लगी। फिर कोशिश करें।',
  'Could not reach the server. Check your internet connection.': 'सर्वर तक नहीं पहुँच सके। इंटरनेट कनेक्शन देखें।',
  'Create Account': 'अकाउंट बनाएँ',
  'Current password': 'मौजूदा पासवर्ड',
  'Delete account': 'अकाउंट हटाएँ',
  'Delete my account': 'मेरा अकाउंट हटाएँ',
  'Delete this account?': 'यह अकाउंट हटाएँ?',
  Email: 'ईमेल',
  'Enter your email first.': 'पहले अपना ईमेल डालें।',
  'Enter your password to unlock your encrypted cloud data.':
    'क्लाउड का एन्क्रिप्टेड डेटा खोलने के लिए अपना पासवर्ड डालें।',
  'Forgot password?': 'पासवर्ड भूल गए?',
  'Hide password': 'पासवर्ड छिपाएँ',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'इस डिवाइस की सुरक्षित मेमोरी अभी काम नहीं कर रही। ऐप बंद करके फिर खोलें।',
  'New password': 'नया पासवर्ड',
  'No account? Sign up': 'अकाउंट नहीं है? साइन अप करें',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'ईमेल नहीं मिला? पहले स्पैम फ़ोल्डर देखें। फिर दोबारा भेजें, या पता गलत लिखा हो तो ठीक करें।',
  Password: 'पासवर्ड',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'पासवर्ड बदल गया। लाइब्रेरी को फिर से एन्क्रिप्ट नहीं करना पड़ा, इसलिए काम कुछ ही सेकंड में हो गया। बाकी डिवाइस पर नए पासवर्ड से फिर साइन इन करें।',
  'Password is too short (minimum 6 characters).': 'पासवर्ड बहुत छोटा है (कम से कम 6 अक्षर)।',
  'Password reset email sent. Check your inbox.': 'पासवर्ड रीसेट का ईमेल भेज दिया। इनबॉक्स देखें।',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'पासवर्ड कमज़ोर है: कम से कम 6 अक्षर रखें, जिनमें एक छोटा अक्षर, एक बड़ा अक्षर, एक अंक और एक चिह्न हो।',
  'Password updated. You can now sign in with the new password.':
    'पासवर्ड बदल गया। अब आप नए पासवर्ड से साइन इन कर सकते हैं।',
  'Please confirm your email address first.': 'पहले अपने ईमेल पते की पुष्टि करें।',
  'Please enter your password to unlock encrypted cloud data.':
    'क्लाउड का एन्क्रिप्टेड डेटा खोलने के लिए पासवर्ड डालें।',
  'Please sign in to your Versaloom account first.': 'पहले अपने Versaloom अकाउंट में साइन इन करें।',
  'Recovery link is missing a valid code.': 'पासवर्ड वापस पाने के लिंक में सही कोड नहीं है।',
  'Restore my account': 'मेरा अकाउंट वापस लाएँ',
  'Restore your account?': 'अपना अकाउंट वापस लाएँ?',
  'Save password': 'पासवर्ड सहेजें',
  'Schedule your account for permanent deletion': 'अपने अकाउंट को हमेशा के लिए हटाने की तारीख तय करें',
  'Secure connection failed (SSL error). Check your network.':
    'सुरक्षित कनेक्शन नहीं बना (SSL गड़बड़ी)। अपना नेटवर्क देखें।',
  'Send email again': 'ईमेल दोबारा भेजें',
  'Send reset email': 'रीसेट ईमेल भेजें',
  'Set a new password': 'नया पासवर्ड रखें',
  'Show password': 'पासवर्ड दिखाएँ',
  'Sign In': 'साइन इन करें',
  'Sign out': 'साइन आउट करें',
  'Sign out?': 'साइन आउट करें?',
  'Sign out and let it proceed': 'साइन आउट करें और हटने दें',
  'Sign-in link confirmed.': 'साइन इन लिंक की पुष्टि हो गई।',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'साइन आउट करने पर इस डिवाइस से आपका सेशन और एन्क्रिप्शन की चाबी हट जाती है। लाइब्रेरी को डिवाइसों के बीच सिंक करने के लिए फिर साइन इन करना होगा।',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'साइन अप नहीं हुआ: साइन अप सर्वर तक नहीं पहुँच सके। थोड़ी देर बाद कोशिश करें या {supportEmail} पर लिखें',
  'The current password is incorrect.': 'मौजूदा पासवर्ड गलत है।',
  'The new password does not meet these requirements yet.': 'नया पासवर्ड अभी इन शर्तों पर खरा नहीं उतरता।',
  'The new password must be different from the current one.': 'नया पासवर्ड मौजूदा पासवर्ड से अलग होना चाहिए।',
  'The passwords do not match.': 'दोनों पासवर्ड एक जैसे नहीं हैं।',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'नया पासवर्ड लेने से पहले सर्वर दोबारा साइन इन चाहता है, इसलिए कुछ नहीं बदला। {supportEmail} पर लिखें।',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'यह अकाउंट Versaloom के नए वर्शन से बना है। ऐप को अपडेट करें।',
  'This link has expired. Request a new confirmation email.': 'इस लिंक का समय निकल गया। पुष्टि का नया ईमेल माँगें।',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'यह पासवर्ड क्लाउड का एन्क्रिप्टेड डेटा नहीं खोल सकता। कुछ नहीं बदला। वह पासवर्ड आज़माएँ जो गानों के पिछले सिंक के समय था।',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'रीसेट का यह लिंक गलत है या इस्तेमाल हो चुका है। पासवर्ड रीसेट का नया ईमेल माँगें और सबसे नया लिंक एक बार खोलें।',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'पासवर्ड बदलने का यह लिंक दूसरे डिवाइस पर माँगा गया था। इसे वहीं खोलें या यहाँ नया लिंक माँगें।',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'आपका अकाउंट 30 दिन में हमेशा के लिए हट जाएगा। तब तक आप साइन इन करके इसे वापस ला सकते हैं, या {supportEmail} पर लिख सकते हैं। {date} के बाद आपके गाने, सेटलिस्ट, बैंड, अपने कॉर्ड और प्लान का रिकॉर्ड हमारे सर्वर से हमेशा के लिए हट जाएँगे।',
  'Too many attempts. Please wait a moment.|sign-in': 'बहुत बार कोशिश हुई। थोड़ा रुकें।',
  'Type your email ({email}) to confirm deletion.': 'हटाने की पुष्टि के लिए अपना ईमेल ({email}) लिखें।',
  'We sent the confirmation link to {email} again.': 'हमने {email} पर पुष्टि का लिंक फिर भेज दिया।',
  'Wrong email or password.': 'ईमेल या पासवर्ड गलत है।',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'इन बैंडों के मालिक आप हैं और इनमें और सदस्य भी हैं। आगे बढ़ने से पहले हर बैंड के लिए नया मालिक चुनें। जिन बैंडों में सिर्फ़ आप हैं, वे अकाउंट के साथ हट जाएँगे।',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'इस डिवाइस पर आप साइन आउट हो गए हैं। कहीं और पासवर्ड बदलने पर ऐसा अपने आप होता है। मौजूदा पासवर्ड से फिर साइन इन करें।',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'आपका अकाउंट {date} को हट जाएगा। सारा डेटा रखना हो तो इसे अभी वापस लाएँ, नहीं तो साइन आउट करें।',
  'Your email is already confirmed — you are all set.': 'आपके ईमेल की पुष्टि पहले ही हो चुकी है। सब तैयार है।',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'क्लाउड का एन्क्रिप्टेड डेटा इस बार के लिए खुल गया है, पर चाबी इस डिवाइस पर सहेजी नहीं जा सकी। ऐप दोबारा खोलने पर फिर पासवर्ड माँगा जाएगा।',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'आपके गाने डिवाइस से निकलने से पहले आपके पासवर्ड से एन्क्रिप्ट होते हैं, इसलिए उसके बिना उन्हें कोई नहीं खोल सकता, हम भी नहीं। रीसेट से अकाउंट वापस मिल जाता है, पर क्लाउड में जो पहले से है वह बंद रहता है, जब तक आप ऐसे डिवाइस पर साइन इन न करें जिसमें चाबी अब भी है। रीसेट का ईमेल भेजें?',
  "You've been signed out": 'आप साइन आउट हो गए हैं',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'अकाउंट से आप गाने शेयर कर सकते हैं और बैंड में बजा सकते हैं। यह अकाउंट इसी कंप्यूटर पर रहता है, दूसरे कंप्यूटर और फ़ोन इस तक नहीं पहुँच सकते।',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'अकाउंट से आपकी लाइब्रेरी सभी डिवाइस पर रहती है और आप दूसरों के साथ गाने शेयर कर सकते हैं।',
  'Mails of this computer': 'इस कंप्यूटर के ईमेल',
  'Link from an email': 'ईमेल का लिंक',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'अगर ईमेल का लिंक Versaloom में नहीं खुलता, तो उसे कॉपी करके यहाँ पेस्ट करें।',
  'Open link': 'लिंक खोलें',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'यह अकाउंट इसी कंप्यूटर पर रहता है। दूसरे कंप्यूटर और फ़ोन इस तक नहीं पहुँच सकते।',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'आपके गाने, टैग और लेआउट इस डिवाइस से निकलने से पहले एन्क्रिप्ट होते हैं। सेटलिस्ट, नोट और जो आप शेयर करते हैं, उन्हें सर्वर पढ़ सकता है।',
  'How bandmates and friends see you.': 'बैंड के साथी और दोस्त आपको इसी नाम से देखते हैं।',
  'Enter password': 'पासवर्ड डालें',
  'Go on without them': 'उनके बिना आगे बढ़ें',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'आपका नया पासवर्ड सर्वर के गाने अभी नहीं खोल सकता। जिस डिवाइस पर ये गाने हैं, वहाँ इस पासवर्ड से साइन इन करें, फिर ये यहाँ अपने आप खुल जाएँगे।',
  'Add this device again': 'यह डिवाइस फिर जोड़ें',
  'Look again': 'फिर देखें',
  'This device was removed from your account on another one.':
    'यह डिवाइस किसी दूसरे डिवाइस से आपके अकाउंट से निकाल दिया गया।',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'यह Versaloom के ईमेल का लिंक नहीं है। पूरा लिंक कॉपी करके फिर पेस्ट करें।',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'गाने अभी नहीं खुल सकते। पहले उस डिवाइस पर साइन इन करें जिस पर ये हैं।',
  'Go on without the songs on the server?': 'सर्वर के गानों के बिना आगे बढ़ें?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'जो अब आपका कोई डिवाइस नहीं खोल सकता, वह हमेशा के लिए बंद रहेगा। इस डिवाइस के गाने बने रहेंगे।',
  'Go on': 'आगे बढ़ें',
  'Your password closes the new key, so that your other devices can use it.':
    'आपका पासवर्ड नई चाबी को सुरक्षित रखता है, ताकि आपके बाकी डिवाइस भी उसे इस्तेमाल कर सकें।',
  'Password of {email}': '{email} का पासवर्ड',
  'The server of this computer sends no mails. Press one to open its link.':
    'इस कंप्यूटर का सर्वर ईमेल नहीं भेजता। लिंक खोलने के लिए किसी एक पर टैप करें।',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'अभी कोई ईमेल नहीं है। नया पासवर्ड माँगने पर उसका लिंक यहाँ आएगा।',
  'Last seen {time}': 'पिछली बार {time} देखा गया',
} satisfies Translations
