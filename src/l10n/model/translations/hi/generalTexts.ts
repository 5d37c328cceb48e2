/*
 * Short Hindi labels and notices of general use, such as buttons, status lines and start-up
 * messages, looked up by their English text. The values are plain strings without placeholders or
 * plural forms, so one entry gives one finished text.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after | in a key, as in 'Delete|general', tells apart uses of the same English word and
 * must not appear in the Hindi. Changing any character of a key, even … to three dots, makes it a
 * different key. Two keys may share one Hindi text: Close and 'Dismiss|general' both read "बंद
 * करें". The satisfies check tests the entries against Translations without widening the type of
 * the exported object.
 */
export default {
  Apply: 'लागू करें',
  Assign: 'चुनें',
  Cancel: 'रद्द करें',
  Close: 'बंद करें',
  Continue: 'आगे बढ़ें',
  Copied: 'कॉपी हो गया',
  Custom: 'अपना',
  Customised: 'बदला हुआ',
  'Decide later': 'बाद में तय करें',
  'Default (100%)': 'सामान्य (100%)',
  'Delete|general': 'हटाएँ',
  'Dismiss|general': 'बंद करें',
  'General|heading': 'सामान्य',
  Layouts: 'लेआउट',
  'Loading chord library…': 'कॉर्ड लाइब्रेरी लोड हो रही है…',
  Name: 'नाम',
  'None|general': 'कोई नहीं',
  Notifications: 'सूचनाएँ',
  'Pin to sidebar': 'साइडबार में लगाएँ',
  'Reconnecting…': 'फिर से जुड़ रहा है…',
  'Reset|general': 'रीसेट करें',
  Save: 'सहेजें',
  Show: 'दिखाएँ',
  Skip: 'छोड़ें',
  'Something went wrong. Please try again.': 'कुछ गड़बड़ हो गई। फिर कोशिश करें।',
  'System default|general': 'सिस्टम के हिसाब से',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'यह विंडो Versaloom तक नहीं पहुँच पा रही। आगे बढ़ने के लिए Versaloom फिर खोलें।',
  '(unnamed)': '(बिना नाम)',
  'Unpin sidebar': 'साइडबार से हटाएँ',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'पिछली बार Versaloom ठीक से बंद नहीं हुआ था। आपके गाने जाँचे जा रहे हैं…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom बीच में रुक गया था। देखें कि काम हुआ या नहीं, और न हुआ हो तो फिर करें।',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom बंद हो गया था। उसे फिर खोलने पर यह विंडो चलने लगेगी।',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'आपकी लाइब्रेरी कोई दूसरा प्रोग्राम इस्तेमाल कर रहा है, इसलिए कुछ नहीं बदला। थोड़ी देर में फिर कोशिश करें।',
} satisfies Translations
