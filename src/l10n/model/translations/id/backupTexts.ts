/*
 * Supplies the Indonesian wording for backing up and restoring the library, repairing it across
 * devices, recovering from a damaged database file and managing the device list, plus a few
 * general labels for layout and the sidebar. It is one default-exported object that maps each
 * English text to its translation, with no code that runs beyond building it. Several messages
 * quote button or menu names that are themselves translated here, so the entries depend on each
 * other in wording although nothing in the code links them. The imported type takes part in
 * checking only and leaves no trace at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keep quoted labels in step with their own entries: 'Repair library across devices' gives
 * “Perbaiki pustaka di semua perangkat”, and that same phrase is repeated inside the two long
 * messages about a restore that leaves the cloud untouched. Renaming the label alone would send
 * users to a name that no longer matches; “Cadangkan” and “Pulihkan” are quoted in the same way.
 * The part after a bar tells uses of a short word apart, so 'Remove|device' yields 'Keluarkan',
 * taking a device off the list, whereas 'Removed by a repair' uses 'Dihapus', deleted. Curly
 * quotes and the single … character are part of the keys.
 */
export default {
  'Before a repair': 'Sebelum perbaikan',
  'So is one before the library of another device takes the place of this one.':
    'Begitu juga sebelum pustaka dari perangkat lain menggantikan yang ini.',
  'Removed by a repair': 'Dihapus saat perbaikan',
  'A backup or restore is running already. Please wait until it is done.':
    'Pencadangan atau pemulihan sedang berjalan. Tunggu sampai selesai.',
  'BEFORE A RESTORE': 'SEBELUM PEMULIHAN',
  'Copying audio files…': 'Menyalin berkas audio…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Yang lain sudah dipulihkan. Partitur atau rekaman lagu berikut tidak ada. Mungkin masih ada di cadangan yang lebih lama:',
  'Go back': 'Kembali',
  'Go back to the library from before the restore?': 'Kembali ke pustaka sebelum pemulihan?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Pustaka itu kembali ke tempatnya, lengkap dengan partiturnya. Pustaka yang sekarang juga disimpan, jadi kamu bisa kembali lagi.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Supaya ada ruang, pustaka sebelum pemulihan tanggal {date} dihapus.',
  'Parts of the backup were damaged': 'Sebagian cadangan rusak',
  'The library from before the restore is back.': 'Pustaka sebelum pemulihan sudah kembali.',
  'The restore could not be finished. Your library is as it was.':
    'Pemulihan tidak selesai. Pustakamu masih seperti semula.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Cadangan ini rusak. {saved} lagunya bisa dibaca.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Perangkat ini akan memakai cadangan sebagai pustakanya. Nanti kamu bisa kembali ke yang sekarang.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Pustaka yang diganti oleh pemulihan disimpan di sini, lengkap dengan partiturnya. Kamu bisa kembali ke sana.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Pustakamu akan diganti dengan salinannya dari {date}. Nanti kamu bisa kembali ke yang sekarang.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Berkas ini rusak atau tidak lengkap, jadi tidak ada yang berubah. Salin lagi dari sumbernya, atau pakai yang lebih lama.',
  'A backup is created automatically each time you update to a new version.':
    'Cadangan dibuat otomatis setiap kali kamu pindah ke versi baru.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Versaloom versi lebih baru menulis data yang belum dikenal versi ini. Perbarui aplikasinya.',
  'All archived songs have been deleted.': 'Semua lagu di arsip sudah dihapus.',
  'All your devices are up to date.': 'Semua perangkatmu sudah mutakhir.',
  'Also restore app preferences': 'Pulihkan juga pengaturan aplikasi',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Terapkan pengaturan tampilan dan perilaku dari cadangan ini (misalnya notasi akor, warna, dan tata letak). Hapus centang untuk mempertahankan pengaturan perangkat ini.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Audio lagumu disimpan di luar basis data, jadi hanya ikut di cadangan kalau kamu menyertakannya di sini. Berkas cadangan jadi jauh lebih besar. Hapus centang kalau cuma butuh lagunya, audionya tetap ada di perangkat ini.',
  'AUTOMATIC BACKUPS': 'CADANGAN OTOMATIS',
  Backup: 'Cadangkan',
  'Backup / restore': 'Cadangkan / pulihkan',
  'Backup contains': 'Isi cadangan',
  'Backup exported.': 'Cadangan diekspor.',
  'Copy DB path': 'Salin lokasi basis data',
  'Create backup': 'Buat cadangan',
  'Create backup?': 'Buat cadangan?',
  'Creating backup': 'Membuat cadangan',
  'Database restored to v{version}.': 'Basis data dipulihkan ke v{version}.',
  'Default layout reset to factory settings.': 'Tata letak bawaan kembali ke setelan pabrik.',
  'Deleted songs (tombstones)': 'Lagu yang dihapus (jejak)',
  'Deletes ALL local data. Cannot be undone.': 'SEMUA data lokal dihapus. Tidak bisa dibatalkan.',
  'Library repaired': 'Pustaka diperbaiki',
  'The damaged file is kept here:': 'Berkas yang rusak disimpan di sini:',
  'The file of your library ({size})': 'Berkas pustakamu ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Berkas pustakamu rusak. Yang masih bisa dibaca sekarang ada di berkas baru.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” akan dikeluarkan dari daftar perangkatmu. Kalau aplikasinya masih terpasang dan masih masuk di sana, perangkat itu muncul lagi saat sinkron berikutnya.',
  Devices: 'Perangkat',
  'Display settings have been reset to default for all songs.':
    'Pengaturan tampilan semua lagu kembali ke bawaan.',
  'Drag to resize the sidebar': 'Seret untuk mengubah lebar bilah sisi',
  'Duplicate|general': 'Duplikatkan',
  Favorites: 'Favorit',
  'Hide sidebar': 'Sembunyikan bilah sisi',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Kalau cadangan ini berisi lagu yang sudah dihapus di perangkat asalnya, jejaknya ikut dipulihkan. Hapus centang untuk membuangnya.',
  'Include audio files ({size})': 'Sertakan berkas audio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Terakhir terlihat {lastSeen}. Menyusul saat online lagi',
  'Layout applied to all songs.': 'Tata letak diterapkan ke semua lagu.',
  'Leave the live session first, then try again.': 'Tinggalkan sesi live dulu, lalu coba lagi.',
  'Library contents': 'Isi pustaka',
  'Library restored from backup': 'Pustaka dipulihkan dari cadangan',
  'Library was reset': 'Pustaka diatur ulang',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Muat kembali pustakamu dari berkas cadangan. Pengaturan aplikasi di dalamnya bisa ikut dikembalikan.',
  'Local database has been wiped.': 'Basis data lokal sudah dihapus.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Basis data lokal dipulihkan dari cadangan. Cloud tidak disentuh. Kalau server mau disamakan dengan pustaka ini, pakai “Perbaiki pustaka di semua perangkat” di “Perawatan”.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Jadikan perangkat ini acuan. Perangkatmu yang lain mengganti pustakanya dengan yang ini saat sinkron berikutnya.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Ini bukan cadangan Versaloom yang benar. Pilih berkas .vlbk yang kamu simpan lewat “Cadangkan” di perangkat lain.',
  'Not now|library repair': 'Nanti saja',
  'Remove this device?': 'Keluarkan perangkat ini?',
  'Remove|device': 'Keluarkan',
  'Repair…': 'Perbaiki…',
  'Repair complete': 'Perbaikan selesai',
  'Repair failed': 'Perbaikan gagal',
  'Repair library across devices': 'Perbaiki pustaka di semua perangkat',
  'Repair library across devices?': 'Perbaiki pustaka di semua perangkat?',
  Restore: 'Pulihkan',
  'Restore from auto-backup?': 'Pulihkan dari cadangan otomatis?',
  'Restore from backup': 'Pulihkan dari cadangan',
  'Restore the font, size and style to the values from when the popup was opened':
    'Kembalikan font, ukuran, dan gaya seperti saat jendela ini dibuka',
  'Restore this backup?': 'Pulihkan cadangan ini?',
  'Restoring backup': 'Memulihkan cadangan',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Simpan seluruh pustakamu, lagu dan pengaturan aplikasi, ke satu berkas yang bisa kamu amankan atau pindahkan ke perangkat lain.',
  'Saving database…': 'Menyimpan basis data…',
  'Saving safety backup…': 'Menyimpan cadangan pengaman…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Lagu” dan “Lagu partitur” termasuk yang diarsipkan. Daftar pustaka hanya menampilkan yang aktif.',
  'Start repair': 'Mulai perbaikan',
  'This device': 'Perangkat ini',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Perangkat ini akan memakai cadangan sebagai pustakanya. Hanya perangkat ini yang berubah: lagu dan setlist di cloud tetap seperti semula, dan perangkatmu yang lain tetap memakai versi cloud. Kalau nanti cloud dan perangkat lain mau disamakan dengan cadangan ini, pakai “Perbaiki pustaka di semua perangkat” di “Perawatan”. Yang dibagikan anggota band lain tidak terpengaruh. Lanjutkan?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Pustaka perangkat ini dibangun ulang dari perangkat utamamu. Salinan data sebelumnya disimpan di perangkat ini.',
  "Update this device's library?": 'Perbarui pustaka perangkat ini?',
  'Updating your library': 'Memperbarui pustakamu',
  'Uploading your library to the cloud…': 'Mengunggah pustakamu ke cloud…',
  'Verifying server state…': 'Memeriksa server…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom tidak bisa membuka pustakamu: berkas basis datanya rusak dan tidak ada cadangan yang bisa dipakai, jadi pustaka harus diatur ulang. Kalau punya berkas cadangan, pakai “Pulihkan” di “Pengaturan → Perawatan”.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom tidak bisa membuka pustakamu karena berkas basis datanya rusak. Pustaka dipulihkan dari cadangan tanggal {backupDate}. Perubahan setelah cadangan itu mungkin hilang.',
  'Waiting — last seen {lastSeen}': 'Menunggu. Terakhir terlihat {lastSeen}',
  'Wipe local database': 'Hapus basis data lokal',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Pustakamu berisi lagu yang sudah dihapus. Jejaknya disimpan supaya perangkat lain juga menghapusnya. Hapus centang kalau tidak mau ikut di cadangan ini.',
} satisfies Translations
