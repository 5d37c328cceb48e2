/*
 * Supplies the Indonesian wording for bands, live sessions, invites, connections between
 * musicians, sharing, blocking and reporting. The default export is one flat object whose keys are
 * the English texts and whose values are plain strings, so nothing runs here beyond building that
 * object. A key has to match its English text character for character, including case, punctuation
 * and the ellipsis, because it doubles as the identifier; rewording the English means changing the
 * key too. The type import is erased at compile time and serves only the check at the end of the
 * object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces stay untranslated but may move: with name Ana, 'Live: {name} is leading' reads
 * 'Live: dipimpin Ana'. A tail after a bar, as in 'Share|general', separates uses of the same
 * English and belongs to the key only, so no value repeats it. Texts that quote a control must
 * follow its label: 'Ketuk “Hubungkan”' depends on the entry for Connect, and “Ikuti pemimpin” on
 * Follow leader. The leading space in ' - offline' is part of both key and value. Order carries no
 * meaning, but a repeated key in this literal is a compile error. `satisfies` checks the shape
 * without widening the exported type.
 */
export default {
  '1 hour': '1 jam',
  '24 hours': '24 jam',
  '30 days': '30 hari',
  '6-char code (e.g. AB23YZ)': 'Kode 6 karakter (mis. AB23YZ)',
  '7 days': '7 hari',
  'A live session is already active for {band}. Join it now?':
    'Sesi live band {band} sudah berjalan. Gabung sekarang?',
  Accept: 'Terima',
  'Accept and continue': 'Setujui dan lanjut',
  'Active Live sessions': 'Sesi live yang aktif',
  'Add member': 'Tambah anggota',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Semua lagu dan setlist band dihapus bersama bandnya. Kalau band dipulihkan, semuanya ikut kembali.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Semua lagu dan setlist band langsung dihapus dari perangkat ini. Tidak bisa dibatalkan.',
  'All bands': 'Semua band',
  'Also block this account': 'Blokir juga akun ini',
  'Also remove from band?': 'Keluarkan juga dari band?',
  Approve: 'Setujui',
  'Ask the current leader to hand leadership over to you':
    'Minta pemimpin sekarang menyerahkan pimpinan kepadamu',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Band “{bandName}” dihapus',
  'Band filter: {name}': 'Band: {name}',
  'Band list': 'Daftar band',
  'Band members|general': 'Anggota band',
  'Band name|band': 'Nama band',
  'Band real-time sync is disabled — please update the app.':
    'Sinkron langsung band dimatikan. Perbarui aplikasinya.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Setlist dan pengaturan band diatur di perangkatmu yang mengirim. Atau ubah perangkat ini ke “Dua arah”.',
  'Band songs': 'Lagu band',
  'Bands|general': 'Band',
  'Before you share': 'Sebelum berbagi',
  Block: 'Blokir',
  'Block {name}?': 'Blokir {name}?',
  'Blocked accounts': 'Akun yang diblokir',
  'Blocked accounts…': 'Akun yang diblokir…',
  'Blocking failed. Check your connection and try again.':
    'Gagal memblokir. Periksa koneksimu dan coba lagi.',
  'Cancel request': 'Batalkan permintaan',
  'Change role': 'Ubah peran',
  Connect: 'Hubungkan',
  'Connect with a musician': 'Terhubung dengan musisi',
  'Connected with {name}.': 'Terhubung dengan {name}.',
  'Connection (optional)': 'Kontak (opsional)',
  'Contact email': 'Email kontak',
  'Copied to your library': 'Disalin ke pustakamu',
  'Copy code': 'Salin kode',
  'Could not end the live session.': 'Sesi live tidak bisa diakhiri.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Sesi tidak bisa diakhiri: kamu bukan pemimpinnya lagi. Yang memimpin sekarang bisa mengakhirinya.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Gagal menautkan lagi. Periksa koneksi dan izinmu di band, lalu coba lagi.',
  'Could not send the request. You may already have a pending request.':
    'Permintaan tidak terkirim. Mungkin permintaanmu yang lain masih menunggu.',
  'Could not send the share. Check your connection and try again.':
    'Gagal mengirim. Periksa koneksimu dan coba lagi.',
  'Could not start the live session.': 'Sesi live tidak bisa dimulai.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} dari lagu yang dipilih dibagikan ke band ini: {bandNames}. Kalau dihapus di sini, hanya salinan di pustakamu yang hilang. Di band, lagunya tetap seperti terakhir diterbitkan.',
  'Create new live session': 'Buat sesi live baru',
  'Create new live session for {band}': 'Buat sesi live untuk band {band}',
  Decline: 'Tolak',
  'Decline and block': 'Tolak dan blokir',
  'Delete band…': 'Hapus band…',
  "Delete band '{bandName}'?": 'Hapus band “{bandName}”?',
  'Delete band content': 'Hapus isi band',
  'Delete band content with the band': 'Hapus isi band bersama bandnya',
  Disconnect: 'Putuskan',
  'Disconnect and block': 'Putuskan dan blokir',
  'Disconnect from {name}?': 'Putuskan koneksi dengan {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Gagal memutuskan. Periksa koneksimu dan coba lagi.',
  'Display name': 'Nama tampilan',
  'Don’t remind me again': 'Jangan ingatkan lagi',
  'Edit member': 'Ubah anggota',
  'e.g. Vocals, Bass, Keys': 'mis. vokal, bass, keyboard',
  'End session': 'Akhiri sesi',
  'End the live session for everyone': 'Akhiri sesi live untuk semua orang',
  "Enter someone's code": 'Masukkan kode orang lain',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Setiap lagu band yang masih bisa kamu baca disalin ke pustakamu sebagai lagu sendiri. Setlist band tidak disimpan.',
  'Expires {when}': 'Berlaku sampai {when}',
  'Filter bands …': 'Cari band…',
  'Filter by band': 'Saring menurut band',
  'Follow leader': 'Ikuti pemimpin',
  'Following the leader': 'Mengikuti pemimpin',
  'From {senderName}': 'Dari {senderName}',
  'Generate a code to share': 'Buat kode untuk dibagikan',
  'Harassment or hate': 'Pelecehan atau kebencian',
  'Illegal content or copyright infringement': 'Konten ilegal atau pelanggaran hak cipta',
  'Incoming shares': 'Kiriman masuk',
  'Invite code': 'Kode undangan',
  'Invite code has expired.': 'Kode undangan sudah kedaluwarsa.',
  'Invite code is invalid or already used.': 'Kode undangan salah atau sudah dipakai.',
  'Invite service is unavailable in this environment.': 'Layanan undangan tidak tersedia di sini.',
  'Invite to band': 'Undang ke band',
  'Join a band': 'Gabung band',
  'Join a band with an invite code': 'Gabung band dengan kode undangan',
  'Join session': 'Gabung sesi',
  "Join the leader's live session — your app follows their song and transport":
    'Gabung sesi live pemimpin: aplikasimu mengikuti lagu dan pemutarannya',
  'Jump back to the song the leader is currently on': 'Kembali ke lagu yang sedang dibuka pemimpin',
  'Keep as personal copies': 'Simpan sebagai salinan pribadi',
  'Keep in band': 'Biarkan di band',
  'Known musicians': 'Musisi yang kamu kenal',
  Leader: 'Pemimpin',
  'Leader appears offline': 'Pemimpin tampaknya offline',
  'Leader: {name}': 'Pemimpin: {name}',
  'Leave band …': 'Tinggalkan band…',
  "Leave band '{bandName}'?": 'Tinggalkan band “{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Tinggalkan atau akhiri sesi live-mu dulu sebelum gabung yang lain.',
  'Leave session': 'Tinggalkan sesi',
  'Leave the live session — you stop following the leader, the session continues':
    'Tinggalkan sesi live: kamu berhenti mengikuti pemimpin, sesinya tetap berjalan',
  'Live: {name} is leading': 'Live: dipimpin {name}',
  'Live session': 'Sesi live',
  Member: 'Anggota',
  "Member '{name}' added": 'Anggota “{name}” ditambahkan',
  "Member '{name}' removed": 'Anggota “{name}” dikeluarkan',
  Members: 'Anggota',
  'More actions': 'Tindakan lain',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} tidak bisa lagi terhubung denganmu, mengirimimu sesuatu, atau menambahkanmu ke band, begitu juga kamu. Koneksi kalian berakhir dan kiriman yang belum diterima ditarik. {name} tidak diberi tahu. Band yang kalian ikuti bersama tetap seperti semula, dan kamu bisa keluar dari sana.',
  '{name} is blocked.': '{name} diblokir.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} tidak terhubung lagi denganmu. Tidak ada yang dikirim.',
  '{name} wants to lead the session': '{name} ingin memimpin sesi',
  'New Band': 'Band baru',
  'New band': 'Band baru',
  'No active session': 'Tidak ada sesi aktif',
  'No band': 'Tanpa band',
  'No bands': 'Tidak ada band',
  '(no connection)': '(tanpa kontak)',
  'No connections yet.': 'Belum ada kontak.',
  'No connections yet. Tap Connect to add a musician.':
    'Belum ada kontak. Ketuk “Hubungkan” untuk menambah musisi.',
  'No new shares.': 'Tidak ada kiriman baru.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Belum ada lagu yang dibagikan ke band ini. Tambahkan lagu ke salah satu setlist band untuk membagikannya.',
  'Not following': 'Tidak mengikuti',
  'Observer only — viewers cannot start a session.': 'Hanya menonton. Penonton tidak bisa memulai sesi.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · tidak ada koneksi live',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Salah satu kontak yang dipilih tidak terhubung lagi denganmu. Tidak ada yang dikirim.',
  'online · no peers visible': 'online · tidak ada yang terlihat',
  'online · peers visible': 'online · ada yang terlihat',
  "Only the band's owner can do this.": 'Hanya pemilik band yang bisa melakukan ini.',
  "Only the band's owner or admin can do this.": 'Hanya pemilik atau admin band yang bisa melakukan ini.',
  Paused: 'Dijeda',
  Playing: 'Diputar',
  'Read the full terms': 'Baca ketentuan lengkap',
  'Read-only band song': 'Lagu band, hanya bisa dibaca',
  'Refresh connections': 'Segarkan kontak',
  'Refresh incoming shares': 'Segarkan kiriman masuk',
  Reject: 'Tolak',
  'Relink to a library song': 'Tautkan lagi ke lagu di pustaka',
  'Remove from band?': 'Keluarkan dari band?',
  'Remove from band|band songs': 'Keluarkan dari band',
  'Remove from band|library': 'Keluarkan dari band',
  'Remove member': 'Keluarkan anggota',
  'Remove member?': 'Keluarkan anggota?',
  'Remove {name} from the band? They will lose access immediately.':
    'Keluarkan {name} dari band? Aksesnya langsung hilang.',
  'Remove session member': 'Keluarkan dari sesi',
  'Remove|song': 'Keluarkan',
  'Report…': 'Laporkan…',
  'Report {name}': 'Laporkan {name}',
  'Request session lead': 'Minta memimpin',
  'Required — the name shown in this band': 'Wajib. Nama yang tampil di band ini',
  'Restore this archived band to the active list': 'Kembalikan band dari arsip ke daftar aktif',
  'Role / instrument': 'Peran / instrumen',
  'Role for the invitee': 'Peran untuk yang diundang',
  'Search connections…': 'Cari kontak…',
  'Select a band from the sidebar, or create one.': 'Pilih band dari bilah sisi, atau buat yang baru.',
  'Send report|member': 'Kirim laporan',
  'Send|share': 'Kirim',
  'Sexual or violent content': 'Konten seksual atau kekerasan',
  'Share "{name}"': 'Bagikan “{name}”',
  'Share setlist': 'Bagikan setlist',
  'Share setlist "{name}"': 'Bagikan setlist “{name}”',
  'Share song': 'Bagikan lagu',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Bagikan kode ini lewat jalur yang kamu percaya. Siapa pun yang punya kode ini bisa memakainya.',
  'Share|general': 'Bagikan',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Dengan berbagi, koneksi, dan band, kamu bisa bertukar lagu, setlist, dan catatan dengan orang lain. Dengan melanjutkan, kamu menyetujui ketentuan penggunaan Versaloom. Singkatnya: bagikan hanya yang boleh kamu bagikan, tidak ada yang ilegal, seksual, penuh kebencian, atau kekerasan, dan jangan hubungi orang yang tidak mau. Kamu bisa melaporkan konten dan memblokir akun kapan saja. Kami meninjau laporan dalam 24 jam.',
  'Sharing is suspended for your account. Please contact support.':
    'Berbagi dihentikan untuk akunmu. Hubungi dukungan.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Tampilkan tab Band dengan anggota dan sesi live. Kalau dimatikan, tabnya bernama “Orang” dan hanya berisi musisi yang kamu kenal untuk berbagi.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Enam karakter, huruf besar atau kecil sama saja. Tanda hubung diabaikan.',
  'Snap to leader': 'Ke lagu pemimpin',
  'Something else': 'Hal lain',
  'Song no longer available': 'Lagu sudah tidak ada',
  'Source in trash': 'Lagu asal di tempat sampah',
  'Spam or unwanted contact': 'Spam atau kontak yang tidak diinginkan',
  'Start a live session — you become the leader and other members follow you':
    'Mulai sesi live: kamu jadi pemimpin dan anggota lain mengikutimu',
  'Start live session': 'Mulai sesi live',
  'Syncing band song…': 'Menyinkronkan lagu band…',
  'Take over': 'Ambil alih',
  'Take over leadership — only available when the leader looks offline':
    'Ambil alih pimpinan. Hanya bisa kalau pemimpin tampak offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Ceritakan apa yang salah. Kami meninjau setiap laporan dalam 24 jam. {name} tidak diberi tahu siapa yang melapor.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Terima kasih, laporanmu terkirim. Kami meninjaunya dalam 24 jam.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Kunci band belum sampai ke perangkat ini. Kuncinya datang begitu ada teman band yang membuka Versaloom versi terbaru.',
  "The item you're looking for is no longer available.": 'Yang kamu cari sudah tidak ada.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Pemimpin yang memulai dan menghentikan lagu. Matikan “Ikuti pemimpin” untuk main sendiri.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Lagu asal yang dibagikan ini ada di tempat sampahmu. Band masih melihat versi terakhir yang diterbitkan. Perubahan baru tidak sampai sebelum kamu memulihkan lagunya, menautkannya ke lagu lain, atau mencabutnya.',
  'The report could not be sent. Check your connection and try again.':
    'Laporan gagal dikirim. Periksa koneksimu dan coba lagi.',
  'The report includes the shared content, so we can see what you saw.':
    'Laporan menyertakan konten yang dibagikan, supaya kami melihat yang kamu lihat.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Server berbagi sedang tidak terjangkau. Kalau ini versi pengembangan, deploy Edge Function direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Setlist band ini hanya bisa kamu baca. Hanya pemilik atau admin band yang bisa mengubahnya.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Kontak ini tidak terhubung lagi denganmu, jadi tidak bisa ditambahkan ke band.',
  '“{title}” is now the source for this band song': '“{title}” sekarang jadi sumber lagu band ini',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” dibagikan ke band {bandName}. Kalau dihapus di sini, hanya salinan di pustakamu yang hilang. Di band, lagunya tetap seperti terakhir diterbitkan.',
  '“{title}” removed from {bandName}': '“{title}” dikeluarkan dari band {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” akan dikeluarkan dari setlist band {bandName} dan tidak dibagikan lagi. Anggota band tidak akan melihatnya lagi. Salinanmu sendiri tetap di pustakamu.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Lagu ini tidak ada di setlist band mana pun. Yang lain di sesi ini tidak melihatnya.',
  'Too many attempts. Please wait a moment.|invite': 'Terlalu banyak percobaan. Tunggu sebentar.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Terlalu banyak undangan dicoba. Tunggu semenit dan coba lagi.',
  'Transfer band ownership': 'Alihkan kepemilikan band',
  Unblock: 'Buka blokir',
  'Unblocking failed. Check your connection and try again.':
    'Gagal membuka blokir. Periksa koneksimu dan coba lagi.',
  'Unknown account': 'Akun tidak dikenal',
  Validity: 'Masa berlaku',
  Viewer: 'Penonton',
  'Waiting for the current leader to respond…': 'Menunggu jawaban pemimpin sekarang…',
  'What happened? (optional)': 'Apa yang terjadi? (opsional)',
  'What should happen to the songs and setlists this band contains?':
    'Lagu dan setlist di band ini mau diapakan?',
  '(you)': '(kamu)',
  'You are leading.': 'Kamu yang memimpin.',
  'You are now a member of this band.': 'Sekarang kamu anggota band ini.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Saat mengikuti sesi live tanpa memimpin, kamu tidak bisa membuat, mengimpor, atau mengubah lagu. Minta memimpin atau tinggalkan sesi.',
  "You can't redeem your own invite.": 'Kamu tidak bisa memakai undanganmu sendiri.',
  'You do not have permission for this action.': 'Kamu tidak punya izin untuk ini.',
  "You don't have permission to redeem invites.": 'Kamu tidak punya izin memakai undangan.',
  'You have not blocked anyone.': 'Kamu belum memblokir siapa pun.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Kalian tidak akan saling terlihat di “Orang” dan tidak bisa saling berbagi sampai terhubung lagi dengan kode baru.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Persetujuanmu gagal disimpan. Periksa koneksimu dan coba lagi.',
  'Your connect code': 'Kode koneksimu',
  "Your role in this band doesn't allow this action.": 'Peranmu di band ini tidak mengizinkan itu.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Dengan akun kamu bisa mengirim lagu dan setlist ke musisi lain, dan menerima dari mereka.',
  'This is your own code. The other musician enters it.':
    'Ini kodemu sendiri. Musisi yang lain yang memasukkannya.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Kirimannya rusak, jadi tidak ada yang ditambahkan. Minta dikirim lagi.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Terlalu besar untuk dikirim. Satu partitur maksimal 25 MB, dan satu setlist maksimal 200 partitur.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Kiriman tidak bisa dimuat. Segarkan, atau coba lagi nanti.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Terhubunglah dengan musisi lewat kode. Lalu kalian bisa saling mengirim lagu dan setlist.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Akunmu ada di komputer ini: hanya akun lain di komputer ini yang bisa memakai kodenya.',
  'The code connects you with one musician. For the next one, make another.':
    'Kode ini menghubungkanmu dengan satu musisi. Untuk yang berikutnya, buat kode lagi.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Yang kamu kirim tidak dienkripsi di server, supaya laporan tentangnya bisa diperiksa. Tersimpan di sana paling lama 30 hari.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Akunmu ada di komputer ini, begitu juga laporan ini: tidak ada yang meninjaunya. Untuk menghubungi kami, tulis ke {supportEmail}.',
  'Terms of use': 'Ketentuan penggunaan',
  'Songs and setlists that other musicians send you appear here.':
    'Lagu dan setlist dari musisi lain muncul di sini.',
  'The report was stored on this computer.': 'Laporan disimpan di komputer ini.',
  'Add a band': 'Tambah band',
  'Deleted bands': 'Band yang dihapus',
  'Description|band': 'Deskripsi',
  'Leave band': 'Tinggalkan band',
  'Delete band': 'Hapus band',
  'Create invite': 'Buat undangan',
  'Another code': 'Kode lain',
  'No members yet.': 'Belum ada anggota.',
  'Each member is asked the same, and you can restore the band later.':
    'Setiap anggota ditanya hal yang sama, dan band bisa dipulihkan nanti.',
  "Band '{bandName}' was deleted by its owner": 'Band “{bandName}” dihapus oleh pemiliknya',
  'An invite code has six characters. Please check it.':
    'Kode undangan terdiri dari enam karakter. Periksa lagi.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Akunmu ada di komputer ini: kamu hanya bisa bergabung dengan band dari akun lain di sini.',
  '{role}: one musician can join with this code.': '{role}: satu musisi bisa bergabung dengan kode ini.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Mengubah semua lagu dan setlist band, serta mengundang dan mengeluarkan anggota.',
  'For those who play in the band: reads all songs and setlists.':
    'Untuk yang main di band: membaca semua lagu dan setlist.',
  'For guests and technicians: reads the same, and never leads.':
    'Untuk tamu dan teknisi: membaca hal yang sama, tapi tidak pernah memimpin.',
  '{name} joins the band with her account at once.': 'Akun {name} langsung masuk ke band.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Partiturnya belum ada di perangkat ini. Coba lagi setelah bisa dibuka di sini.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ dan ♯ hanya berlaku untukmu. Nada dasar dan capo mengubah lagu untuk seluruh band.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ dan ♯ hanya berlaku untukmu. Nada dasar dan capo ditentukan pengelola band.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Band tidak menerima perubahanmu pada “{title}”: peranmu di band tidak mengizinkannya. Yang kamu tulis ada di pustakamu.',
  'You have left {bandName}.': 'Kamu sudah keluar dari band {bandName}.',
  'Share “{title}” with {bandName}?': 'Bagikan “{title}” ke band {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Band menerima setlist beserta lagunya, kecuali ini:',
  'The other members cannot read {titles}.': 'Anggota lain tidak bisa membaca {titles}.',
  'It is a song of another band': 'Ini lagu band lain',
  'The pages of the sheet stay with you': 'Halaman partiturnya tetap padamu',
  'Take “{title}” out of {bandName}?': 'Keluarkan “{title}” dari band {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Setlist kembali ke pembuatnya dan anggota lain kehilangannya. Lagunya tetap di band.',
  'Take out|setlist': 'Keluarkan',
  '“{title}” is now a setlist of {bandName}.': '“{title}” sekarang jadi setlist band {bandName}.',
} satisfies Translations
