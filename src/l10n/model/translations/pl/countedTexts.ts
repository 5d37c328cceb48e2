import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': {
    one: '{count} akord',
    few: '{count} akordy',
    many: '{count} akordów',
    other: '{count} akordu',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Usunięto 1 duplikat.',
    few: 'Usunięto {count} duplikaty.',
    many: 'Usunięto {count} duplikatów.',
    other: 'Usunięto {count} duplikatu.',
  },
  '{count} files': { one: '1 plik', few: '{count} pliki', many: '{count} plików', other: '{count} pliku' },
  '{count} files could not be imported': {
    one: 'Nie można było zaimportować 1 pliku',
    few: 'Nie można było zaimportować {count} plików',
    many: 'Nie można było zaimportować {count} plików',
    other: 'Nie można było zaimportować {count} pliku',
  },
  '{count} files skipped ({reason})': {
    one: 'Pominięto {count} plik ({reason})',
    few: 'Pominięto {count} pliki ({reason})',
    many: 'Pominięto {count} plików ({reason})',
    other: 'Pominięto {count} pliku ({reason})',
  },
  '{count} fingerings': {
    one: '{count} palcowanie',
    few: '{count} palcowania',
    many: '{count} palcowań',
    other: '{count} palcowania',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 czcionka używana w tym utworze nie została jeszcze pobrana.',
    few: '{count} czcionki używane w tym utworze nie zostały jeszcze pobrane.',
    many: '{count} czcionek używanych w tym utworze nie zostało jeszcze pobranych.',
    other: '{count} czcionek używanych w tym utworze nie zostało jeszcze pobranych.',
  },
  '{count} songs rated': {
    one: 'Oceniono 1 utwór',
    few: 'Oceniono {count} utwory',
    many: 'Oceniono {count} utworów',
    other: 'Oceniono {count} utworu',
  },
  '{count} songs|incoming shares': {
    one: '1 utwór',
    few: '{count} utwory',
    many: '{count} utworów',
    other: '{count} utworu',
  },
  '{count} songs|layout': {
    one: '1 utwór',
    few: '{count} utwory',
    many: '{count} utworów',
    other: '{count} utworu',
  },
  '{failed} files failed.': {
    one: '1 plik nie powiódł się.',
    few: '{failed} pliki nie powiodły się.',
    many: '{failed} plików nie powiodło się.',
    other: '{failed} pliku nie powiodło się.',
  },
  'Import {count} files': {
    one: 'Importuj 1 plik',
    few: 'Importuj {count} pliki',
    many: 'Importuj {count} plików',
    other: 'Importuj {count} pliku',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Zaimportowano 1 układ akordów.',
    few: 'Zaimportowano {count} układy akordów.',
    many: 'Zaimportowano {count} układów akordów.',
    other: 'Zaimportowano {count} układu akordów.',
  },
  'Imported {count} songs.': {
    one: 'Zaimportowano 1 utwór.',
    few: 'Zaimportowano {count} utwory.',
    many: 'Zaimportowano {count} utworów.',
    other: 'Zaimportowano {count} utworu.',
  },
  'Include {count} deleted songs': {
    one: 'Dołącz 1 usunięty utwór',
    few: 'Dołącz {count} usunięte utwory',
    many: 'Dołącz {count} usuniętych utworów',
    other: 'Dołącz {count} usuniętego utworu',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Dołącz 1 usunięty utwór z kopii zapasowej',
    few: 'Dołącz {count} usunięte utwory z kopii zapasowej',
    many: 'Dołącz {count} usuniętych utworów z kopii zapasowej',
    other: 'Dołącz {count} usuniętego utworu z kopii zapasowej',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument zastosowano do 1 utworu.',
    few: 'Instrument zastosowano do {count} utworów.',
    many: 'Instrument zastosowano do {count} utworów.',
    other: 'Instrument zastosowano do {count} utworu.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Zastosowano układ „{name}” do 1 utworu',
    few: 'Zastosowano układ „{name}” do {count} utworów',
    many: 'Zastosowano układ „{name}” do {count} utworów',
    other: 'Zastosowano układ „{name}” do {count} utworu',
  },
} satisfies Translations
