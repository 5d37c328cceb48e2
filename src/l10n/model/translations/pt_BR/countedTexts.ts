import type { Translations } from '../../messages.ts'

export default {
  '{count} duplicates deleted.|maintenance': {
    one: '{count} duplicado excluído.',
    other: '{count} duplicados excluídos.',
  },
  '{count} files': { one: '{count} arquivo', other: '{count} arquivos' },
  '{count} files could not be imported': {
    one: '{count} arquivo não pôde ser importado',
    other: '{count} arquivos não puderam ser importados',
  },
  '{count} files skipped ({reason})': {
    one: '{count} arquivo ignorado ({reason})',
    other: '{count} arquivos ignorados ({reason})',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} fonte usada por esta música ainda não foi baixada.',
    other: '{count} fontes usadas por esta música ainda não foram baixadas.',
  },
  '{failed} files failed.': { one: '{failed} arquivo falhou.', other: '{failed} arquivos falharam.' },
  'Import {count} files': { one: 'Importar {count} arquivo', other: 'Importar {count} arquivos' },
  'Include {count} deleted songs': {
    one: 'Incluir {count} música excluída',
    other: 'Incluir {count} músicas excluídas',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir {count} música excluída do backup',
    other: 'Incluir {count} músicas excluídas do backup',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout “{name}” aplicado a {count} música',
    other: 'Layout “{name}” aplicado a {count} músicas',
  },
} satisfies Translations
