import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akor', other: '{count} akor' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplikat dihapus.',
    other: '{count} duplikat dihapus.',
  },
  '{count} files': { one: '1 berkas', other: '{count} berkas' },
  '{count} files could not be imported': {
    one: '1 berkas tidak dapat diimpor',
    other: '{count} berkas tidak dapat diimpor',
  },
  '{count} files skipped ({reason})': {
    one: '{count} berkas dilewati ({reason})',
    other: '{count} berkas dilewati ({reason})',
  },
  '{count} fingerings': { one: '{count} penjarian', other: '{count} penjarian' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 font yang digunakan lagu ini belum diunduh.',
    other: '{count} font yang digunakan lagu ini belum diunduh.',
  },
  '{count} songs rated': { other: '{count} lagu diberi peringkat' },
  '{count} songs|incoming shares': { other: '{count} lagu' },
  '{count} songs|layout': { one: '1 lagu', other: '{count} lagu' },
  '{failed} files failed.': { one: '1 berkas gagal.', other: '{failed} berkas gagal.' },
  'Import {count} files': { one: 'Impor 1 berkas', other: 'Impor {count} berkas' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 posisi jari kord berhasil diimpor.',
    other: '{count} posisi jari kord berhasil diimpor.',
  },
  'Imported {count} songs.': { one: '1 lagu diimpor.', other: '{count} lagu diimpor.' },
  'Include {count} deleted songs': { other: 'Sertakan {count} lagu yang dihapus' },
  'Include {count} deleted songs from the backup': {
    other: 'Sertakan {count} lagu yang dihapus dari cadangan',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumen diterapkan ke 1 lagu.',
    other: 'Instrumen diterapkan ke {count} lagu.',
  },
  'Layout “{name}” applied to {count} songs': { other: 'Tata letak “{name}” diterapkan ke {count} lagu' },
} satisfies Translations
