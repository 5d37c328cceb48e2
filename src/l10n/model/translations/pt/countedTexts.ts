import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} acorde', other: '{count} acordes' },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} duplicado eliminado.',
    other: '{count} duplicados eliminados.',
  },
  '{count} files': { one: '{count} ficheiro', other: '{count} ficheiros' },
  '{count} files could not be imported': {
    one: '{count} ficheiro não pôde ser importado',
    other: '{count} ficheiros não puderam ser importados',
  },
  '{count} files skipped ({reason})': {
    one: '{count} ficheiro ignorado ({reason})',
    other: '{count} ficheiros ignorados ({reason})',
  },
  '{count} fingerings': { one: '{count} digitação', other: '{count} digitações' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} fonte usada por esta música ainda não foi transferida.',
    other: '{count} fontes usadas por esta música ainda não foram transferidas.',
  },
  '{count} songs rated': { one: '{count} música avaliada', other: '{count} músicas avaliadas' },
  '{count} songs|incoming shares': { one: '{count} música', other: '{count} músicas' },
  '{count} songs|layout': { one: '{count} música', other: '{count} músicas' },
  '{failed} files failed.': { one: '{failed} ficheiro falhou.', other: '{failed} ficheiros falharam.' },
  'Import {count} files': { one: 'Importar {count} ficheiro', other: 'Importar {count} ficheiros' },
  'Imported {count} chord fingerings successfully.': {
    one: '{count} digitação de acorde importada com sucesso.',
    other: '{count} digitações de acordes importadas com sucesso.',
  },
  'Imported {count} songs.': { one: '{count} música importada.', other: '{count} músicas importadas.' },
  'Include {count} deleted songs': {
    one: 'Incluir {count} música eliminada',
    other: 'Incluir {count} músicas eliminadas',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir {count} música eliminada da cópia de segurança',
    other: 'Incluir {count} músicas eliminadas da cópia de segurança',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumento aplicado a {count} música.',
    other: 'Instrumento aplicado a {count} músicas.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Esquema “{name}” aplicado a {count} música',
    other: 'Esquema “{name}” aplicado a {count} músicas',
  },
} satisfies Translations
