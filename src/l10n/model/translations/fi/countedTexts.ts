import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} sointu', other: '{count} sointua' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 kaksoiskappale poistettu.',
    other: '{count} kaksoiskappaletta poistettu.',
  },
  '{count} files': { one: '1 tiedosto', other: '{count} tiedostoa' },
  '{count} files could not be imported': {
    one: '1 tiedostoa ei voitu tuoda',
    other: '{count} tiedostoa ei voitu tuoda',
  },
  '{count} files skipped ({reason})': {
    one: '{count} tiedosto ohitettiin ({reason})',
    other: '{count} tiedostoa ohitettiin ({reason})',
  },
  '{count} fingerings': { one: '{count} sointuote', other: '{count} sointuotetta' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 kappaleessa käytetty fontti ei ole vielä latautunut.',
    other: '{count} kappaleessa käytettyä fonttia ei ole vielä latautunut.',
  },
  '{count} songs rated': { one: '1 kappale arvioitu', other: '{count} kappaletta arvioitu' },
  '{count} songs|incoming shares': { one: '1 kappale', other: '{count} kappaletta' },
  '{count} songs|layout': { one: '1 kappale', other: '{count} kappaletta' },
  '{failed} files failed.': { one: '1 tiedosto epäonnistui.', other: '{failed} tiedostoa epäonnistui.' },
  'Import {count} files': { one: 'Tuo 1 tiedosto', other: 'Tuo {count} tiedostoa' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Tuotiin 1 sointuote onnistuneesti.',
    other: 'Tuotiin {count} sointuotetta onnistuneesti.',
  },
  'Imported {count} songs.': { one: 'Tuotiin 1 kappale.', other: 'Tuotiin {count} kappaletta.' },
  'Include {count} deleted songs': {
    one: 'Sisällytä 1 poistettu kappale',
    other: 'Sisällytä {count} poistettua kappaletta',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Sisällytä 1 poistettu kappale varmuuskopiosta',
    other: 'Sisällytä {count} poistettua kappaletta varmuuskopiosta',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Soitin määritetty 1 kappaleeseen.',
    other: 'Soitin määritetty {count} kappaleeseen.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Asettelu ”{name}” käytössä 1 kappaleessa',
    other: 'Asettelu ”{name}” käytössä {count} kappaleessa',
  },
} satisfies Translations
