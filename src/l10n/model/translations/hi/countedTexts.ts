import type { Translations } from '../../messages.ts'

export default {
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
  '{count} files skipped ({reason})': {
    one: '{count} फ़ाइल छोड़ी गई ({reason})',
    other: '{count} फ़ाइलें छोड़ी गईं ({reason})',
  },
  '{count} fingerings': { one: '{count} फ़िंगरिंग', other: '{count} फ़िंगरिंग' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'इस गीत में उपयोग किया गया {count} फ़ॉन्ट अभी डाउनलोड नहीं हुआ है।',
    other: 'इस गीत में उपयोग किए गए {count} फ़ॉन्ट अभी डाउनलोड नहीं हुए हैं।',
  },
  '{count} songs rated': { one: '{count} गाना रेट किया गया', other: '{count} गाने रेट किए गए' },
  '{count} songs|incoming shares': { one: '{count} गाना', other: '{count} गाने' },
  '{count} songs|layout': { one: '{count} गाना', other: '{count} गाने' },
  '{failed} files failed.': { one: '{failed} फ़ाइल विफल रही।', other: '{failed} फ़ाइलें विफल रहीं।' },
  'Import {count} files': { one: '{count} फ़ाइल आयात करें', other: '{count} फ़ाइलें आयात करें' },
  'Imported {count} chord fingerings successfully.': {
    one: '{count} कॉर्ड फ़िंगरिंग सफलतापूर्वक आयात की गई।',
    other: '{count} कॉर्ड फ़िंगरिंग सफलतापूर्वक आयात की गईं।',
  },
  'Imported {count} songs.': { one: '{count} गाना आयात किया गया।', other: '{count} गाने आयात किए गए।' },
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
  'Layout “{name}” applied to {count} songs': {
    one: 'लेआउट “{name}” {count} गाने पर लागू किया गया',
    other: 'लेआउट “{name}” {count} गानों पर लागू किया गया',
  },
} satisfies Translations
