import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} accord', other: '{count} accords' },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} doublon supprimé.',
    other: '{count} doublons supprimés.',
  },
  '{count} files': { one: '{count} fichier', other: '{count} fichiers' },
  '{count} files could not be imported': {
    one: "{count} fichier n'a pas pu être importé",
    other: "{count} fichiers n'ont pas pu être importés",
  },
  '{count} files skipped ({reason})': {
    one: '{count} fichier ignoré ({reason})',
    other: '{count} fichiers ignorés ({reason})',
  },
  '{count} fingerings': { one: '{count} doigté', other: '{count} doigtés' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: "{count} police utilisée par ce titre n'est pas encore téléchargée.",
    other: '{count} polices utilisées par ce titre ne sont pas encore téléchargées.',
  },
  '{count} songs rated': { one: '{count} morceau noté', other: '{count} morceaux notés' },
  '{count} songs|incoming shares': { one: '{count} morceau', other: '{count} morceaux' },
  '{count} songs|layout': { one: '{count} morceau', other: '{count} morceaux' },
  '{failed} files failed.': { one: '{failed} fichier a échoué.', other: '{failed} fichiers ont échoué.' },
  'Import {count} files': { one: 'Importer {count} fichier', other: 'Importer {count} fichiers' },
  'Imported {count} chord fingerings successfully.': {
    one: "{count} doigté d'accord importé avec succès.",
    other: "{count} doigtés d'accords importés avec succès.",
  },
  'Imported {count} songs.': { one: '{count} morceau importé.', other: '{count} morceaux importés.' },
  'Include {count} deleted songs': {
    one: 'Inclure {count} morceau supprimé',
    other: 'Inclure {count} morceaux supprimés',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inclure {count} morceau supprimé de la sauvegarde',
    other: 'Inclure {count} morceaux supprimés de la sauvegarde',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument appliqué à {count} morceau.',
    other: 'Instrument appliqué à {count} morceaux.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Mise en page « {name} » appliquée à {count} morceau',
    other: 'Mise en page « {name} » appliquée à {count} morceaux',
  },
} satisfies Translations
