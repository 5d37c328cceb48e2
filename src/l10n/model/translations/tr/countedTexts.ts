import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akor', other: '{count} akor' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 yinelenen şarkı silindi.',
    other: '{count} yinelenen şarkı silindi.',
  },
  '{count} files': { one: '1 dosya', other: '{count} dosya' },
  '{count} files could not be imported': {
    one: '1 dosya içe aktarılamadı',
    other: '{count} dosya içe aktarılamadı',
  },
  '{count} files skipped ({reason})': {
    one: '{count} dosya atlandı ({reason})',
    other: '{count} dosya atlandı ({reason})',
  },
  '{count} fingerings': { one: '{count} parmak pozisyonu', other: '{count} parmak pozisyonu' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'Bu şarkının kullandığı 1 yazı tipi henüz indirilmedi.',
    other: 'Bu şarkının kullandığı {count} yazı tipi henüz indirilmedi.',
  },
  '{count} songs rated': { one: '1 şarkı puanlandı', other: '{count} şarkı puanlandı' },
  '{count} songs|incoming shares': { one: '{count} şarkı', other: '{count} şarkı' },
  '{count} songs|layout': { one: '1 şarkı', other: '{count} şarkı' },
  '{failed} files failed.': { one: '1 dosya başarısız.', other: '{failed} dosya başarısız.' },
  'Import {count} files': { one: '1 dosya içe aktar', other: '{count} dosya içe aktar' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 akor parmak yerleşimi başarıyla içe aktarıldı.',
    other: '{count} akor parmak yerleşimi başarıyla içe aktarıldı.',
  },
  'Imported {count} songs.': { one: '1 şarkı içe aktarıldı.', other: '{count} şarkı içe aktarıldı.' },
  'Include {count} deleted songs': {
    one: '{count} silinmiş şarkıyı dahil et',
    other: '{count} silinmiş şarkıyı dahil et',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Yedekten {count} silinmiş şarkıyı dahil et',
    other: 'Yedekten {count} silinmiş şarkıyı dahil et',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Enstrüman 1 şarkıya uygulandı.',
    other: 'Enstrüman {count} şarkıya uygulandı.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: '“{name}” düzeni 1 şarkıya uygulandı',
    other: '“{name}” düzeni {count} şarkıya uygulandı',
  },
} satisfies Translations
