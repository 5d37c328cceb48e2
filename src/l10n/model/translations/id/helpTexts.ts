/*
 * Holds the Indonesian wording for help, guided tours, the getting-started checklist, update
 * checks and problem reports. It is pure data: English text is the key, and the value is a string
 * or, for a counted message, an object of plural forms. Names in braces stand for values that vary
 * at runtime, so they appear unchanged in both languages while the words around them move freely.
 * Several sentences quote menu or tab labels whose translations are separate entries, some of them
 * in the general texts, so wording has to stay in step across entries.
 */
import type { Translations } from '../../messages.ts'

/**
 * The demo-song count has only an `other` form because Indonesian nouns don't change with number:
 * with {count} as 1 or 3 the text reads "1 lagu demo" or "3 lagu demo". Keep brace names
 * untranslated; {percent}% with 40 gives "40%". The quoted path “Umum → Bantuan” repeats the
 * values of 'General|heading' and Help, so renaming either label would send readers to a menu
 * entry that no longer exists. The \n\n in the details message separates two paragraphs, and the
 * square brackets around "kurung siku" demonstrate the ChordPro chord syntax, so both must survive
 * rewording.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Tampilan layar penuh yang bersih untuk panggung, dengan gulir otomatis dan akor yang besar dan jelas.',
  'Add file…': 'Tambah berkas…',
  'Add your first song': 'Tambah lagu pertamamu',
  'Add your first songs to get started.': 'Tambahkan lagu pertamamu untuk mulai.',
  'Added {count} demo songs to your library.': { other: '{count} lagu demo ditambahkan ke pustakamu.' },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Setelah kesalahan tak terduga, laporan diagnostik singkat dikirim diam-diam tanpa bertanya. Matikan kalau mau ditanya setiap kali.',
  'All demo songs are already in your library.': 'Semua lagu demo sudah ada di pustakamu.',
  Announcements: 'Pengumuman',
  Attachments: 'Lampiran',
  Back: 'Kembali',
  'Bands & people': 'Band dan orang',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Ambil lagu dari berkas ChordPro, teks, atau PDF. Satu folder bisa diimpor sekaligus.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Lihat-lihat diagram akor di sini. Ketuk akor untuk melihat posisi jarinya.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Buat setlist untuk manggung berikutnya: seret lagu ke dalam dan atur urutannya.',
  'Build setlists': 'Buat setlist',
  Category: 'Kategori',
  'Check for updates on start': 'Periksa pembaruan saat mulai',
  'Check now': 'Periksa sekarang',
  'Checking for updates…': 'Memeriksa pembaruan…',
  'Chord diagrams|tour': 'Diagram akor',
  'Clear downloaded help media': 'Hapus unduhan bantuan',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Sambungkan kontroler MIDI dan pedal untuk membalik halaman tanpa melepas tangan dari instrumen, dan kendalikan lampu panggung lewat DMX dan OSC.',
  'Copy diagnostics to clipboard': 'Salin diagnostik ke papan klip',
  'Could not open the PDF manual.': 'Manual PDF tidak bisa dibuka.',
  'Could not reach update server.': 'Server pembaruan tidak terjangkau.',
  'Crash / freeze': 'Macet / tertutup sendiri',
  'Create a setlist': 'Buat setlist',
  'Create a song|tour': 'Buat lagu',
  'Data loss / library': 'Data hilang / pustaka',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detail: {details}\n\nKirim laporan diagnostik untuk membantu memperbaikinya. (Kerusakan dari sistem operasi tidak termasuk.)',
  'Diagnostics copied to clipboard.': 'Diagnostik disalin ke papan klip.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Diagnostik bisa berisi versi aplikasi, info perangkat, lokasi berkas, dan baris log terbaru. Lirik lagu tidak ikut otomatis.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Tutup pemberitahuan ini. Muncul lagi kalau ada versi yang lebih baru',
  'Dismiss|checklist': 'Tutup',
  'Done|tour': 'Selesai',
  'Download demo songs|checklist': 'Unduh lagu demo',
  'Download demo songs|help': 'Unduh lagu demo',
  'Download free demo songs': 'Unduh lagu demo gratis',
  'Downloading demo songs…': 'Mengunduh lagu demo…',
  'Downloading help images… {percent}%': 'Mengunduh gambar bantuan… {percent}%',
  'Downloading the user manual…': 'Mengunduh manual…',
  'Edit the song': 'Ubah lagu',
  'Explore the help guide': 'Jelajahi panduan',
  'Find your way around': 'Kenali tempatnya',
  'For videos, email {supportEmail}.': 'Untuk video, kirim email ke {supportEmail}.',
  'Getting started': 'Langkah awal',
  'Got it': 'Mengerti',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Kumpulkan lagu jadi setlist untuk manggung atau latihan, atur urutannya, dan pindah lagu tanpa melepas tangan dari instrumen saat tampil.',
  'Guided tours': 'Tur terpandu',
  Help: 'Bantuan',
  'Help images & manuals': 'Gambar bantuan dan manual',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Bantu aplikasi jadi lebih baik dengan membagikan hitungan anonim (berapa kali dibuka, hari pemakaian, lagu yang ditambah/dibuka, fitur yang dipakai) yang hanya terkait ID acak. Tidak perlu akun, tidak ada isi lagu, lirik, nama berkas, atau data pribadi. Awalnya mati, bisa diubah kapan saja.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Mau bantu Versaloom jadi lebih baik dengan membagikan statistik pemakaian anonim? Data pribadi dan isi lagu tidak pernah dikirim.',
  'Import songs|tour': 'Impor lagu',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Jaga tempo dengan metronom dan setem dengan tuner kromatik, tanpa keluar dari lagu.',
  'Key and transpose': 'Nada dasar dan transpos',
  'larger than {size} each': 'lebih besar dari {size} per berkas',
  Later: 'Nanti',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Yuk, lihat sebentar hal-hal pentingnya. Cuma semenit, dan kamu bisa berhenti kapan saja. Lanjutkan nanti dari “Pengaturan → Umum → Bantuan”.',
  'Live sessions are disabled — please update the app.': 'Sesi live dimatikan. Perbarui aplikasinya.',
  'Make it yours': 'Sesuaikan dengan gayamu',
  'Maybe later': 'Mungkin nanti',
  'Metronome & tuner': 'Metronom dan tuner',
  'Next|tour': 'Lanjut',
  'No announcements right now.': 'Tidak ada pengumuman saat ini.',
  'No release available in this channel yet.': 'Belum ada rilis di saluran ini.',
  'No signed-in account with an email address.': 'Tidak ada akun dengan alamat email yang sedang masuk.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'jenisnya tidak didukung (PNG, JPEG, GIF, WebP, HEIC, atau PDF)',
  'Not now|diagnostics': 'Nanti saja',
  'Open email…': 'Buka email…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Buka pengaturan untuk menyetel font, warna, perilaku, dan lainnya. Panduan lengkap juga ada di sana, di “Umum → Bantuan”.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Buka mode panggung untuk tampilan layar penuh yang bersih di panggung.',
  'Open user guide': 'Buka panduan',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opsional: lampirkan tangkapan layar, foto, atau PDF (masing-masing maks. {size}). Untuk video, kirim email ke {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Opsional: langkah yang memunculkannya, apa yang kamu harapkan, dll.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Rapikan pustakamu dengan tag berwarna: menurut genre, acara, tuning, atau apa saja. Lalu saring di sini.',
  Other: 'Lainnya',
  'Paste the report here: it is on the clipboard.': 'Tempel laporannya di sini: ada di papan klip.',
  'PDF manual': 'Manual PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Tempelkan pengingat pada lagu: posisi capo, aba-aba intro, bridge yang sulit. Catatannya ikut sampai ke panggung.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Rencanakan manggung: kumpulkan lagu jadi setlist, atur urutannya, dan pindah lagu tanpa melepas tangan dari instrumen saat tampil.',
  'Play and perform': 'Main dan tampil',
  'Preview diagnostics': 'Lihat isi diagnostik',
  'Previous session did not exit normally.': 'Sesi sebelumnya tidak ditutup dengan normal.',
  'Report a bug': 'Laporkan bug',
  'Report a problem…': 'Laporkan masalah…',
  'Report sent': 'Laporan terkirim',
  'Report upload failed. You can use the email fallback instead.':
    'Laporan gagal diunggah. Kamu bisa mengirimnya lewat email.',
  'Reset checklist': 'Atur ulang daftar',
  'Restart app tour': 'Ulangi tur aplikasi',
  'Resume app tour': 'Lanjutkan tur aplikasi',
  'Resume Pro features tour': 'Lanjutkan tur fitur Pro',
  'Search and filter': 'Cari dan saring',
  'Search topics…': 'Cari topik…',
  'Send error reports automatically': 'Kirim laporan kesalahan otomatis',
  'Send report|diagnostics': 'Kirim laporan',
  'Sending…': 'Mengirim…',
  'Sending diagnostics is disabled — please update the app.':
    'Pengiriman diagnostik dimatikan. Perbarui aplikasinya.',
  'Send|support': 'Kirim',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Atur nada dasar lagu di sini. Pakai transpos untuk menaikkan atau menurunkan semua akor sesuai suara atau instrumenmu.',
  'Setlists|tour': 'Setlist',
  'Settings and help': 'Pengaturan dan bantuan',
  'Share anonymous usage statistics': 'Bagikan statistik pemakaian anonim',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Bagikan lagu dan setlist ke teman band, dan adakan sesi live yang diikuti semua orang saat itu juga.',
  'Share|diagnostics': 'Bagikan',
  'Show getting-started checklist': 'Tampilkan daftar langkah awal',
  'Show me': 'Tunjukkan',
  '{size} downloaded': '{size} diunduh',
  'So we can reply': 'Supaya kami bisa membalas',
  'Something went wrong': 'Ada yang salah',
  'Stage control': 'Kontrol panggung',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Tulis lagu baru dari awal. Versaloom memakai format ChordPro yang sederhana: lirik dengan akor di dalam [kurung siku].',
  'Start app tour': 'Mulai tur aplikasi',
  'Start Pro features tour': 'Mulai tur fitur Pro',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Mulai gulir otomatis di sini, dan buka mode panggung untuk tampilan layar penuh yang bersih.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Catatan tempel',
  'Stop tour': 'Hentikan tur',
  Support: 'Dukungan',
  'Sync / cloud': 'Sinkron / cloud',
  'Tags|tour': 'Tag',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Laporan disalin. Tempel di pesan yang dibuka aplikasi emailmu, atau kirim sendiri ke {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Dari sini tidak ada yang terkirim sendiri: kirim laporannya lewat email ke {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Log dari pemakaian sebelumnya yang berakhir buruk ikut dikirim. Kamu bisa membacanya di bawah.',
  'Remove {name}': 'Hapus {name}',
  'Tap to switch between reading and editing this song.':
    'Ketuk untuk berganti antara membaca dan mengubah lagu ini.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Terima kasih, laporanmu sudah diunggah. Kami memakainya untuk menyelidiki masalahnya.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Itu tadi tur singkatnya. Enak dimulai dengan beberapa lagu tradisional gratis. Paketnya bisa diunduh kapan saja dari “Pengaturan → Umum → Bantuan”.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Tab Akor menampilkan posisi jari untuk gitar, ukulele, piano, dan lainnya. Kamu juga bisa membuat sendiri.',
  'Theater mode|tour': 'Mode panggung',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Tab ini untuk berpindah antara lagumu, pustaka akor, dan alat lainnya. Kamu akan paling sering ada di “Lagu”.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Berganti antara membaca dan mengubah. Saat mengubah, kamu bisa langsung merapikan akor, lirik, dan penanda bagian.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Pantau kemajuan tiap lagu: akan dipelajari, sedang dilatih, siap. Lalu saring yang masih perlu dilatih.',
  'Transpose a song': 'Transpos sebuah lagu',
  'Turn features on or off any time in Preferences → Features.':
    'Nyalakan atau matikan fitur kapan saja di “Pengaturan → Fitur”.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Ketik di sini untuk menyaring pustakamu menurut judul atau artis. Kalau sudah punya tag, kamu bisa menyaring dengan tag juga.',
  Update: 'Perbarui',
  'Update check failed: {error}': 'Gagal memeriksa pembaruan: {error}',
  'Update check is disabled — please update the app.':
    'Pemeriksaan pembaruan dimatikan. Perbarui aplikasinya.',
  Updates: 'Pembaruan',
  'User guide': 'Panduan',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': 'Versi {version}',
  'Version {version} is available': 'Versi {version} tersedia',
  'Version {version} is available in the store.': 'Versi {version} tersedia di toko aplikasi.',
  'Welcome to Versaloom': 'Selamat datang di Versaloom',
  'What happened?': 'Apa yang terjadi?',
  'Workflow status|tour': 'Status kesiapan',
  'You are up to date.': 'Aplikasimu sudah mutakhir.',
  'Your email (optional)': 'Emailmu (opsional)',
  'Your library is empty': 'Pustakamu masih kosong',
  "You're all set!": 'Semua siap!',
  'App store': 'Toko aplikasi',
  Beta: 'Beta',
  'Direct download': 'Unduhan langsung',
} satisfies Translations
