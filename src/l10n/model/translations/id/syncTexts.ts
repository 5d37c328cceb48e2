/*
 * Provides the Indonesian wording for cloud and Wi-Fi sync: direction and schedule choices,
 * progress, failures, library comparison and repair. Many entries tell the user what a decision
 * does to data, namely what stays on this device, what reaches the others and what is gone for
 * good, so a loose translation here can lead to a wrong choice. Status lines carry brace
 * placeholders for counts, sizes, times, device names and song titles. The data has no order of
 * its own; related messages can stand far apart, so search by key before adding or rewording one.
 */
import type { Translations } from '../../messages.ts'

/**
 * Messages quote option labels that are entries here: “Hanya terima” is 'Receive only', “Dua arah”
 * is Bidirectional and “Sinkronkan sekarang” is 'Sync now', so these must change together. The
 * name “synced_audio” stays in English because the user has to find that exact name on disk. Some
 * keys put straight quotes around {title} and others curly ones; the values use curly ones, but a
 * key's quotes must not be normalised or it becomes another key. Ages need no plural form: {hours}
 * as 1 or 5 gives "1 jam lalu" or "5 jam lalu". Suffixes keep both 'Discard' entries separately
 * adjustable, though both now read 'Buang'.
 */
export default {
  'Always sync': 'Selalu sinkronkan',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Perangkatmu yang lain memperbaiki pustaka bersama. Perangkat ini menunggu sampai selesai mengambilnya.',
  'Ask when files are waiting': 'Tanya kalau ada berkas menunggu',
  'Auto-sync|full': 'Sinkron otomatis',
  Bidirectional: 'Dua arah',
  'Broadcasting on this network': 'Terlihat di jaringan ini',
  Check: 'Bandingkan',
  'Check library against server': 'Bandingkan pustaka dengan server',
  'Checking…': 'Membandingkan…',
  'Cloud sync needed': 'Perlu sinkron cloud',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} dari {total} berkas: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Perangkat lain tidak terjangkau. Pastikan kedua perangkat di Wi-Fi yang sama dan Versaloom terbuka di perangkat satunya.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Server tidak terjangkau untuk membuang perubahan. Perangkat tetap “Hanya terima”. Coba lagi saat online.',
  'Counting synced audio…': 'Menghitung audio tersinkron…',
  'Custom chords': 'Akor buatanmu',
  'Data from another account': 'Data dari akun lain',
  'Delete on this device': 'Hapus di perangkat ini',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Hapus permanen di perangkatmu yang mengirim. Perangkat ini mencerminkan server dan lagunya akan muncul lagi. Atau ubah perangkat ini ke “Dua arah”.',
  'Delete synced audio?': 'Hapus audio tersinkron?',
  Details: 'Detail',
  Device: 'Perangkat',
  'Discard failed sync?': 'Buang yang gagal sinkron?',
  'Discard|failed items': 'Buang',
  'Discard|temporary changes': 'Buang',
  'Display layouts': 'Tata letak tampilan',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Selesai: {copied} disalin, {upToDate} sudah mutakhir, {failed} gagal',
  'Every 5 min': 'Tiap 5 menit',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Semua berkas audio yang disalin dari komputermu akan dihapus dari perangkat ini. Jalankan “Sinkronkan sekarang” lagi untuk mengembalikannya.',
  'Every hour': 'Tiap jam',
  'Everything on this device is on the server.': 'Semua yang ada di perangkat ini ada di server.',
  'From {deviceName}': 'Dari {deviceName}',
  '{hours}h ago': '{hours} jam lalu',
  Idle: 'Diam',
  'Items not on the server': 'Yang tidak ada di server',
  'just now': 'baru saja',
  'Keep and send': 'Simpan dan kirim',
  'Keep mine': 'Simpan punyaku',
  'Last sync: {time}': 'Sinkron terakhir: {time}',
  'Library from a device backup': 'Pustaka dari cadangan perangkat',
  'Manual — ask for sync': 'Manual, tanya sebelum sinkron',
  'Manual — never ask': 'Manual, jangan tanya',
  '{minutes}m ago': '{minutes} mnt lalu',
  'Never ask': 'Jangan tanya lagi',
  'No devices reported yet.': 'Belum ada perangkat yang tercatat.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Tidak ada koneksi. Sinkron menyusul begitu kamu online lagi.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Tidak ada perangkat lain yang menjawab di Wi-Fi ini. Buka Versaloom di perangkat yang punya berkasnya, dan pastikan kedua perangkat di jaringan yang sama.',
  'Not now|sync': 'Nanti saja',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Belum tersinkron ke perangkat ini. Ketuk tombol sinkron, atau minta teman band membuka aplikasinya.',
  'Not synced yet': 'Belum disinkronkan',
  'Nothing to review.': 'Tidak ada yang perlu ditinjau.',
  'Once a day': 'Sekali sehari',
  'Once a month': 'Sekali sebulan',
  'Once a week': 'Sekali seminggu',
  'Other data': 'Data lain',
  'Preparing…': 'Menyiapkan…',
  'Receive only': 'Hanya terima',
  'Receive only — a mirror of your library': 'Hanya terima: cermin pustakamu',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“Hanya terima” dijeda: tidak ada perangkat lain di akun ini yang mengirim perubahan. Sampai ada, perangkat ini mengirim dan menerima.',
  'Remove & sync now': 'Keluarkan dan sinkronkan',
  Retry: 'Coba lagi',
  'Retry all': 'Coba semua lagi',
  'Review differences': 'Tinjau perbedaan',
  'Review|differing files': 'Tinjau',
  'Review|library check': 'Tinjau',
  'Searching for a paired desktop on this Wi-Fi…': 'Mencari komputer yang terhubung di Wi-Fi ini…',
  '{seconds}s ago': '{seconds} dtk lalu',
  'Send only': 'Hanya kirim',
  'Setlist entries|kind of data': 'Lagu di setlist',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Tampilkan pemberitahuan kalau perangkat di Wi-Fi ini punya berkas yang tidak ada di sini. Kalau dimatikan, sinkron Wi-Fi tetap manual dan kamu tidak pernah ditanya.',
  'Song tags': 'Tag lagu',
  'Starting local server…': 'Menyalakan server lokal…',
  'Switch to bidirectional': 'Ubah ke dua arah',
  Sync: 'Sinkron',
  'Sync automatically': 'Sinkronkan otomatis',
  'Sync direction|full': 'Arah sinkron',
  'Sync is disabled — please update the app.': 'Sinkron dimatikan. Perbarui aplikasinya.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Sinkron disetel manual. Aplikasi perlu sinkron dengan cloud. Sinkronkan sekarang?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Sinkron disetel manual. Tindakan ini butuh sinkron dengan cloud dulu. Sinkronkan sekarang?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Sinkron disetel manual. Membuka enkripsi butuh sinkron dengan cloud. Sinkronkan sekarang?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Sinkron disetel manual. Kamu online lagi dan ada perubahan yang menunggu. Sinkronkan sekarang?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Sinkron disetel manual. Ada perubahan lokal yang siap diunggah. Sinkronkan sekarang?',
  'Sync now': 'Sinkronkan sekarang',
  'Sync over Wi-Fi now': 'Sinkronkan lewat Wi-Fi sekarang',
  'Sync service is currently unavailable. Please try again later.':
    'Layanan sinkron sedang tidak tersedia. Coba lagi nanti.',
  'Sync settings': 'Pengaturan sinkron',
  'Syncing… {done} of {total}': 'Menyinkronkan… {done} dari {total}',
  'Syncing…|general': 'Menyinkronkan…',
  'Take theirs': 'Ambil yang itu',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Perubahan sementara: perangkat ini disetel “Hanya terima” dan mengikuti server. Sinkron berikutnya mengembalikannya seperti di server.',
  'Temporary changes on this device': 'Perubahan sementara di perangkat ini',
  'The last sync came to a halt. The next one goes on from there.':
    'Sinkron terakhir macet. Yang berikutnya melanjutkan dari sana.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Sinkron terakhir gagal. Tidak ada yang hilang, yang berikutnya melanjutkan dari sana.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Tidak bisa dipastikan bahwa perangkat lain itu milikmu. Pastikan tanggal dan jam di kedua perangkat benar, lalu coba lagi.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Perangkat lain masuk dengan akun berbeda. Masuk dengan akun yang sama di keduanya, lalu coba lagi.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Perangkat lain memakai Versaloom versi berbeda. Perbarui keduanya ke versi yang sama, lalu coba lagi.',
  'The server did not take some changes. They are kept and sent again.':
    'Server tidak menerima beberapa perubahan. Semuanya disimpan dan dikirim lagi.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Berkas ini berbeda antarperangkatmu. Pilih salinan yang disimpan, yang lain dibuang dari perangkat ini.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Semuanya dienkripsi dengan kunci yang tidak ada di perangkat ini, jadi tidak muncul di sini, baik di pustaka maupun di tempat sampah. Tidak ada yang dihapus: semuanya tetap di server seperti semula. Kalau perangkatmu yang lain masih menampilkannya, buka Versaloom di sana dan sinkronkan. Perangkat yang bisa membacanya mengunggahnya lagi, lalu semuanya muncul di sini juga.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Perangkat ini disetel “Hanya terima” dan mencerminkan server. Ubah ke “Dua arah” untuk membuat perubahan ini.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Perangkat ini disetel “Hanya terima”: pustakamu diunduh tapi perubahan tidak diunggah, jadi perangkatmu yang lain tidak bisa tertimpa. Ini bisa diubah di “Pengaturan sinkron”.',
  '"{title}" is back: another device had changed it.':
    '“{title}” kembali lagi: perangkat lain sudah mengubahnya.',
  'Upload to server': 'Unggah ke server',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom tidak bisa memakai folder audio tersinkron karena ada berkas dengan nama itu di tempatnya. Ganti nama atau hapus “synced_audio” di folder dokumen aplikasi, lalu buka ulang Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Kalau perangkat dengan pustakamu ditemukan di Wi-Fi ini, salin berkas baru otomatis tanpa bertanya.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Kalau nyala, komputermu menawarkan berkas audio lagu ke perangkat lain di Wi-Fi yang sama. Kedua perangkat harus di jaringan yang sama dan sama-sama menyalakan opsi ini. Berkas disalin langsung, tidak ada yang keluar dari jaringan lokalmu.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Sinkron Wi-Fi dijeda sampai folder audio tersinkronnya bisa dipakai lagi (lihat di atas). Versaloom memeriksa lagi tiap beberapa menit.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Sinkron Wi-Fi sedang tidak tersedia di perangkat ini. Kalau terus terjadi, kirim laporan dari “Pengaturan → Tentang”.',
  'Wi-Fi sync settings': 'Pengaturan sinkron Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Sinkron Wi-Fi tetap manual. Tawarannya bisa dinyalakan lagi di “Pengaturan → Perawatan → Sinkron Wi-Fi”.',
  'WLAN sync': 'Sinkron Wi-Fi',
  'Your copy': 'Salinanmu',
  'Your session has ended. Sign in again to go on syncing.':
    'Sesimu sudah berakhir. Masuk lagi untuk melanjutkan sinkron.',
  'Your songs are not synced yet: this device cannot open them.':
    'Lagumu belum disinkronkan: perangkat ini tidak bisa membukanya.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Sinkronmu disetel manual, jadi teman band baru melihat perubahan ini setelah kamu sinkron.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Salinan pengaman pustaka yang sekarang tetap di perangkat ini. Kamu bisa kembali ke sana.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Kalau mau menyimpannya, batalkan dan sinkronkan perangkat ini dulu. Kalau lanjut, salinan pengamannya tetap disimpan.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Perangkatmu yang lain lebih cepat: pustakanya sudah diperbaiki di sana. Tidak ada yang berubah dari sini.',
  'Fetching your library from the server…': 'Mengambil pustakamu dari server…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Mencari yang ada di perangkat ini tapi tidak ada di server, jadi juga tidak ada di perangkatmu yang lain. Tidak ada yang berubah sebelum kamu memutuskan.',
  'It belongs to another account that was signed in here.': 'Ini milik akun lain yang pernah masuk di sini.',
  'Keep them…': 'Pertahankan…',
  'Leave them here': 'Biarkan di sini',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Salinan pengaman tidak bisa dibuat, jadi tidak ada yang berubah. Apakah ruangnya cukup?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Tidak ada yang hilang. Sementara itu kamu bisa terus main.',
  'Once you are signed in, the devices of your account stand here.':
    'Setelah kamu masuk, perangkat akunmu ada di sini.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“Hanya terima” mulai pada sinkron berikutnya, setelah perubahan di sini terkirim.',
  'Repairing your library': 'Memperbaiki pustakamu',
  'Safety copies': 'Salinan pengaman',
  'Take back now': 'Batalkan sekarang',
  'The server did not take it.': 'Server tidak menerimanya.',
  'They are gone from this device for good.': 'Hilang selamanya dari perangkat ini.',
  'They are safe on this device, and missing on your other ones.':
    'Aman di perangkat ini, tapi tidak ada di perangkatmu yang lain.',
  'They come to all your devices.': 'Semuanya datang ke semua perangkatmu.',
  'They reach your other devices.': 'Sampai ke perangkatmu yang lain.',
  'They stay on this device only.': 'Hanya tetap di perangkat ini.',
  'This device cannot read it.': 'Perangkat ini tidak bisa membacanya.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Perangkat ini mengikuti perangkatmu yang lain dan tidak pernah mengubahnya. Yang kamu ubah di sini dibatalkan saat sinkron berikutnya.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Perangkat ini mendapat pustaka dari perangkatmu yang lain. Teks yang kamu ubah tetap di sini sebagai lagu sendiri.',
  'Update now': 'Perbarui sekarang',
  'What this device cannot read stays here: nobody could ever open it.':
    'Yang tidak bisa dibaca perangkat ini tetap di sini: di tempat lain tidak akan ada yang bisa membukanya.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Yang kamu ubah di sini sampai ke perangkatmu yang lain. Yang kamu ubah di sana tidak datang ke sini.',
  'What you change on one of your devices reaches all of them.':
    'Yang kamu ubah di satu perangkat sampai ke semuanya.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Yang belum dikirim perangkatmu yang lain juga akan hilang: sinkronkan dulu semuanya.',
  'You find them under “Maintenance”, “Devices”.': 'Kamu bisa melihatnya di “Perawatan → Perangkat”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Kamu memperbaiki pustakamu di perangkat lain. Perangkat ini sinkron lagi begitu selesai mengambil pustaka itu.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Akunmu mendapat salinan di semua perangkatmu. Milik akun yang lain tetap di sana.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Perangkatmu yang lain akan bertanya untuk mengambilnya saat sinkron berikutnya. Salinan pengaman ada di “Cadangkan / pulihkan”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” tetap di perangkat ini apa adanya. Perangkatmu yang lain tidak mendapat perubahan ini.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Tidak ada perangkatmu di Wi-Fi ini yang punya berkas ini. Buka Versaloom di perangkat yang punya, lalu coba lagi.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Lagu ini tidak menyebut tempat partiturnya, jadi salinannya disisihkan. Impor lagi partiturnya ke lagu, lalu putuskan.',
  'Your devices know each other by your account: sign in on each of them.':
    'Perangkatmu saling mengenal lewat akunmu: masuk di setiap perangkat.',
  'Your devices on this Wi-Fi': 'Perangkatmu di Wi-Fi ini',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Perangkat ini tidak sinkron sampai kamu memperbarui pustakanya. “Sinkronkan sekarang” akan bertanya lagi.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” kembali sama dengan perangkatmu yang lain. Versimu disimpan sebagai lagu baru, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Salinan pengaman sudah kembali. Saat sinkron berikutnya kamu menentukan apa yang didapat perangkatmu yang lain.',
  'They leave this device. What the other account has on the server stays there.':
    'Hilang dari perangkat ini. Milik akun yang lain di server tetap di sana.',
  'They stay on this device. Your account does not get them.':
    'Tetap di perangkat ini. Akunmu tidak mendapatkannya.',
  'You are asked before your changes go to your other devices.':
    'Kamu ditanya sebelum perubahanmu dikirim ke perangkatmu yang lain.',
  'Your other devices get your changes when you press “Sync now”.':
    'Perangkatmu yang lain mendapat perubahanmu saat kamu menekan “Sinkronkan sekarang”.',
  'Your other devices get your changes within this time.':
    'Perangkatmu yang lain mendapat perubahanmu dalam waktu ini.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Perangkatmu yang lain memperbaiki pustakamu. Perangkat ini hanya mengirim dan tidak bisa mengambilnya: pilih “Dua arah”, atau perbaiki pustakanya dari sini.',
} satisfies Translations
