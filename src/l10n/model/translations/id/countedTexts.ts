/*
 * Supplies the Indonesian wording for texts that vary with a value, mostly a number of songs,
 * files, items or changes, and in one entry a status colour. The keys are English texts in their
 * plural form, and nearly all values are small objects that map a case name to a sentence; two
 * entries are plain strings because one wording serves every count. Each of those objects has an
 * `other` case, which is the general wording beside the more specific ones. The object is pure
 * data: picking a case and filling the braces is left to the code that reads it.
 */
import type { Translations } from '../../messages.ts'

/**
 * Indonesian nouns keep their form after a number, so `other` alone often suffices: '{count} lagu
 * dihapus' gives '1 lagu dihapus' and '5 lagu dihapus'. Some `one` texts contain a literal 1, so
 * they fit exactly one item and nothing else. A `zero` text replaces a sentence that would read
 * badly with 0: 'Belum dinilai' instead of '0 dari 5 bintang'. It may drop the count yet must keep
 * other details, as {size} does for synced audio. The varying value is not always {count};
 * {seconds}, {failed}, {upToDate} and {status} occur too, and their names must match the key.
 */
export default {
  'Added {count} songs from {sender}.': { other: '{count} lagu dari {sender} ditambahkan.' },
  'Added {count} songs to {title}': { other: '{count} lagu ditambahkan ke {title}' },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    other: 'Setlist “{setlistName}” berisi {count} lagu dari {sender} ditambahkan.',
  },
  'At least {count} stars': { other: 'Minimal {count} bintang' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      other:
        '{count} lagu band belum tersinkron ke perangkat ini dan tidak akan tercetak. Sinkronkan, atau minta teman band membuka aplikasinya.',
    },
  '{count} beats': { other: '{count} ketuk' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    other:
      '{count} perubahan menunggu disinkronkan. Sampai kamu sinkron, perubahan itu hanya ada di perangkat ini.',
  },
  '{count} changes could not be uploaded.': { other: '{count} perubahan gagal diunggah.' },
  '{count} more came from a backup made on {backupDate}.': {
    other: '{count} lagu lagi datang dari cadangan tanggal {backupDate}.',
  },
  '{count} of {total} songs were saved.': { other: '{count} dari {total} lagu terselamatkan.' },
  '{count} songs were saved.': { other: '{count} lagu terselamatkan.' },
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
  '{count} files differ between your devices': { other: '{count} berkas berbeda antarperangkatmu' },
  '{count} files skipped ({reason})': {
    one: '{count} berkas dilewati ({reason})',
    other: '{count} berkas dilewati ({reason})',
  },
  '{count} fingerings': { one: '{count} penjarian', other: '{count} penjarian' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 font yang digunakan lagu ini belum diunduh.',
    other: '{count} font yang digunakan lagu ini belum diunduh.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      other:
        '{count} item sekarang milik akunmu, tapi perangkat ini disetel “Hanya terima”, jadi tidak ada yang diunggah. Ubah arah sinkron di “Pengaturan sinkron”.',
    },
  "{count} items on this device aren't on the server.": {
    other: '{count} item di perangkat ini tidak ada di server.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      other:
        '{count} item di perangkat ini milik akun lain, bukan akun yang baru saja kamu masuki. Mau diapakan?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      other:
        '{count} item di perangkat ini kembali dari cadangan perangkat dan belum pernah disinkronkan. Unggah ke akun yang baru saja kamu masuki?',
    },
  '{count} items re-queued for the next sync.': {
    other: '{count} item diantrekan lagi untuk sinkron berikutnya.',
  },
  '{count} library items cannot be opened on this device': {
    other: '{count} item pustaka tidak bisa dibuka di perangkat ini',
  },
  '{count} deleted songs are back: another device had changed them.': {
    other: '{count} lagu yang dihapus kembali lagi: perangkat lain sudah mengubahnya.',
  },
  '{count} of 5 stars': { zero: 'Belum dinilai', other: '{count} dari 5 bintang' },
  '{count} sheets are not on this device and stayed behind.': {
    other: '{count} partitur tidak ada di perangkat ini dan tidak ikut terkirim.',
  },
  '{count} songs archived': { other: '{count} lagu diarsipkan' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    other: '{count} lagu ada di tempat sampah dan tidak akan tercetak. Pulihkan kalau mau disertakan.',
  },
  '{count} songs deleted': { other: '{count} lagu dihapus' },
  '{count} songs have unsaved changes. What would you like to do?': {
    other: '{count} lagu punya perubahan yang belum disimpan. Mau diapakan?',
  },
  '{count} songs cannot be played here and were passed over.': {
    other: '{count} lagu tidak bisa dimainkan di sini dan dilewati.',
  },
  '{count} songs rated': { other: '{count} lagu diberi peringkat' },
  '{count} songs restored': { other: '{count} lagu dipulihkan' },
  '{count} songs unarchived': { other: '{count} lagu dikeluarkan dari arsip' },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      other:
        '{count} lagu sementara itu diubah di tempat lain. Versi itu tetap dipakai, versimu disimpan sebagai lagu baru bertanda salinan konflik.',
    },
  '{count} songs will be affected': { zero: 'Tidak ada lagu yang cocok', other: '{count} lagu akan berubah' },
  'Status of {count} songs changed': { other: 'Status {count} lagu diubah' },
  '“{name}” added to {count} songs': { other: '“{name}” ditambahkan ke {count} lagu' },
  '“{name}” removed from {count} songs': { other: '“{name}” dihapus dari {count} lagu' },
  '{count} songs|incoming shares': { other: '{count} lagu' },
  '{count} songs|layout': { one: '1 lagu', other: '{count} lagu' },
  "{count} temporary changes were reset to the server's state.": {
    other: '{count} perubahan sementara dikembalikan seperti di server.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    other: 'Hapus {count} item di perangkat ini? Tidak bisa dibatalkan.',
  },
  'Deleted {count} items on this device.': { other: '{count} item di perangkat ini dihapus.' },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    other: '{deviceName} ada di Wi-Fi ini dan punya {count} berkas untuk perangkat ini. Salin?',
  },
  '{failed} files failed.': { one: '1 berkas gagal.', other: '{failed} berkas gagal.' },
  'Import {count} files': { one: 'Impor 1 berkas', other: 'Impor {count} berkas' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 posisi jari kord berhasil diimpor.',
    other: '{count} posisi jari kord berhasil diimpor.',
  },
  'Imported {count} songs.': { one: '1 lagu diimpor.', other: '{count} lagu diimpor.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Setlist “{name}” diimpor.',
    other: 'Setlist “{name}” berisi {count} lagu diimpor.',
  },
  'Include {count} deleted songs': { other: 'Sertakan {count} lagu yang dihapus' },
  'Include {count} deleted songs from the backup': {
    other: 'Sertakan {count} lagu yang dihapus dari cadangan',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumen diterapkan ke 1 lagu.',
    other: 'Instrumen diterapkan ke {count} lagu.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      other:
        'Sudah lama kamu tidak sinkron. {count} perubahan masih hanya ada di perangkat ini. Sinkronkan supaya aman.',
    },
  'Layout “{name}” applied to {count} songs': { other: 'Tata letak “{name}” diterapkan ke {count} lagu' },
  'Please wait {count} more seconds before asking for another email.': {
    other: 'Tunggu {count} detik lagi sebelum meminta email baru.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    other: 'Laporan terkirim, tapi {count} lampiran gagal diunggah.',
  },
  '{seconds} seconds': { other: '{seconds} detik' },
  'Sent to {count} musicians.': { other: 'Dikirim ke {count} musisi.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Audio tersinkron: tidak ada berkas ({size})',
    other: 'Audio tersinkron: {count} berkas ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    other: '{count} item ada di perangkat ini tapi tidak ada di server. Mau diapakan?',
  },
  'Tag {count} songs': { other: 'Beri tag {count} lagu' },
  'Uploaded {count} items to the server.': { other: '{count} item diunggah ke server.' },
  '{upToDate} of {total} devices up to date': { other: '{upToDate} dari {total} perangkat sudah mutakhir' },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      other:
        'Sinkron Wi-Fi tidak bisa menyimpan {count} berkas di perangkat ini. Pastikan ruangnya cukup dan Versaloom boleh menulis ke folder dokumennya.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      other:
        'Sinkron Wi-Fi terputus dari perangkat lain saat menyalin {count} berkas. Biarkan kedua perangkat di Wi-Fi yang sama dengan Versaloom terbuka di perangkat satunya, lalu coba lagi.',
    },
  'Workflow status: {status}': {
    red: 'Status kesiapan: merah',
    yellow: 'Status kesiapan: kuning',
    green: 'Status kesiapan: hijau',
    other: 'Status kesiapan: tidak ada',
  },
  'All your devices get the library of this one, with {count} songs.': {
    other: 'Semua perangkatmu mendapat pustaka perangkat ini, berisi {count} lagu.',
  },
  'and {count} more': 'dan {count} lagi',
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      other:
        '{count} perubahan hanya ada di perangkat ini. Sinkron berikutnya membatalkannya. Lagu baru dan teks yang diubah tetap di sini.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    other: '{count} lagu kembali sama dengan perangkatmu yang lain. Versimu disimpan sebagai lagu baru.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    other: '{count} perubahan yang belum dikirim perangkat ini akan dibatalkan.',
  },
  '{count} changes were made here while this device only received.': {
    other: 'Ada {count} perubahan di sini saat perangkat ini hanya menerima.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    other: '{count} lagu tidak ada di sini dan akan hilang juga dari perangkatmu yang lain:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    other: '{count} lagu hanya ada di perangkat ini dan akan hilang dari sini:',
  },
  '{count} without a name': '{count} tanpa nama',
  '{count} files were skipped: {reasons}': { other: '{count} berkas dilewati: {reasons}' },
} satisfies Translations
