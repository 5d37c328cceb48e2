/*
 * Supplies the Indonesian wording for signing up, signing in, changing or resetting a password,
 * unlocking encrypted cloud data, and deleting or restoring an account. The default export is a
 * plain object whose property names are the English texts and whose values are their Indonesian
 * counterparts. It holds no logic or state: a text is found by its exact English key, and names in
 * braces stay in the value for details that are not known here. The type import serves only the
 * compile-time check at the end of the object and is erased from the emitted JavaScript.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are identifiers as well as English text, so changing even a dash or full stop creates a
 * different property. Braced names must survive translation unchanged: 'Password of {email}'
 * becomes 'Kata sandi {email}', and the long deletion notice needs both {supportEmail} and {date},
 * while its 30 days are fixed text. A tail such as '|sign-in' belongs to the key only and is left
 * out of the value. Values address the user informally with kamu and -mu. Using satisfies checks
 * the object against Translations while keeping its own inferred type, which a type annotation
 * would replace.
 */
export default {
  'A reset will not unlock your cloud library': 'Atur ulang tidak membuka pustaka cloud-mu',
  Account: 'Akun',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Akun sudah dibuat! Kami mengirim tautan konfirmasi ke {email}. Buka kotak masukmu, konfirmasi emailmu, lalu masuk.',
  'Account restored. Welcome back!': 'Akun dipulihkan. Selamat datang kembali!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Akun akan dihapus pada {date}. Masuk kapan saja sebelum itu untuk memulihkannya.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Alamat dikonfirmasi. Lanjutkan di perangkat tempat kamu meminta konfirmasi.',
  'Address confirmed. Please sign in.': 'Alamat dikonfirmasi. Silakan masuk.',
  'Already have an account? Sign in': 'Sudah punya akun? Masuk',
  'An account with this email address already exists. Sign in with it instead.':
    'Sudah ada akun dengan email ini. Masuk dengan akun itu.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Minimal 6 karakter, dengan huruf kecil, huruf besar, angka, dan karakter khusus seperti !@#$%.',
  'Back to Sign In': 'Kembali ke halaman masuk',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Sekalian memblokir akunnya: ia tidak bisa lagi terhubung denganmu, mengirimimu sesuatu, atau menambahkanmu ke band',
  'Change password': 'Ubah kata sandi',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Kalau kata sandi diubah, kamu keluar dari perangkat lain. Pustakanya tetap ada di sana, dan kamu diminta masuk lagi dengan kata sandi baru.',
  'Check Your Email': 'Periksa emailmu',
  'Choose a new password for your Sync account.': 'Pilih kata sandi baru untuk akun sinkronmu.',
  'Confirm new password': 'Ulangi kata sandi baru',
  'Connection timed out. Please try again.': 'Waktu koneksi habis. Coba lagi.',
  'Could not reach the server. Check your internet connection.':
    'Server tidak terjangkau. Periksa koneksi internetmu.',
  'Create Account': 'Buat akun',
  'Current password': 'Kata sandi sekarang',
  'Delete account': 'Hapus akun',
  'Delete my account': 'Hapus akunku',
  'Delete this account?': 'Hapus akun ini?',
  Email: 'Email',
  'Enter your email first.': 'Isi emailmu dulu.',
  'Enter your password to unlock your encrypted cloud data.':
    'Masukkan kata sandi untuk membuka data cloud-mu yang terenkripsi.',
  'Forgot password?': 'Lupa kata sandi?',
  'Hide password': 'Sembunyikan kata sandi',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Penyimpanan aman di perangkat ini sedang tidak tersedia. Tutup dan buka lagi aplikasinya.',
  'New password': 'Kata sandi baru',
  'No account? Sign up': 'Belum punya akun? Daftar',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Belum ada email? Cek folder spam dulu. Lalu kirim lagi, atau perbaiki alamatnya kalau salah ketik.',
  Password: 'Kata sandi',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Kata sandi diubah. Pustakamu tidak perlu dienkripsi ulang, jadi selesai dalam hitungan detik. Masuk lagi dengan kata sandi baru di perangkatmu yang lain.',
  'Password is too short (minimum 6 characters).': 'Kata sandi terlalu pendek (minimal 6 karakter).',
  'Password reset email sent. Check your inbox.': 'Email atur ulang kata sandi terkirim. Cek kotak masukmu.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Kata sandi terlalu lemah: pakai minimal 6 karakter, dengan huruf kecil, huruf besar, angka, dan karakter khusus.',
  'Password updated. You can now sign in with the new password.':
    'Kata sandi diperbarui. Sekarang kamu bisa masuk dengan kata sandi baru.',
  'Please confirm your email address first.': 'Konfirmasi alamat emailmu dulu.',
  'Please enter your password to unlock encrypted cloud data.':
    'Masukkan kata sandi untuk membuka data cloud yang terenkripsi.',
  'Please sign in to your Versaloom account first.': 'Masuk dulu ke akun Versaloom-mu.',
  'Recovery link is missing a valid code.': 'Tautan pemulihan tidak punya kode yang berlaku.',
  'Restore my account': 'Pulihkan akunku',
  'Restore your account?': 'Pulihkan akunmu?',
  'Save password': 'Simpan kata sandi',
  'Schedule your account for permanent deletion': 'Jadwalkan akunmu untuk dihapus permanen',
  'Secure connection failed (SSL error). Check your network.':
    'Koneksi aman gagal (kesalahan SSL). Periksa jaringanmu.',
  'Send email again': 'Kirim email lagi',
  'Send reset email': 'Kirim email atur ulang',
  'Set a new password': 'Buat kata sandi baru',
  'Show password': 'Tampilkan kata sandi',
  'Sign In': 'Masuk',
  'Sign out': 'Keluar',
  'Sign out?': 'Keluar?',
  'Sign out and let it proceed': 'Keluar dan biarkan terhapus',
  'Sign-in link confirmed.': 'Tautan masuk dikonfirmasi.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Kalau keluar, sesi dan kunci enkripsimu di perangkat ini dihapus. Kamu perlu masuk lagi untuk menyinkronkan pustaka antarperangkat.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Gagal mendaftar: server pendaftaran tidak terjangkau. Coba sebentar lagi, atau hubungi {supportEmail}',
  'The current password is incorrect.': 'Kata sandi sekarang salah.',
  'The new password does not meet these requirements yet.': 'Kata sandi baru belum memenuhi syarat ini.',
  'The new password must be different from the current one.':
    'Kata sandi baru harus berbeda dari yang sekarang.',
  'The passwords do not match.': 'Kata sandinya tidak sama.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Server minta kamu masuk ulang sebelum menerima kata sandi baru, jadi tidak ada yang berubah. Hubungi {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Akun ini dibuat dengan Versaloom versi lebih baru. Perbarui aplikasinya.',
  'This link has expired. Request a new confirmation email.':
    'Tautan ini sudah kedaluwarsa. Minta email konfirmasi baru.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Kata sandi ini tidak bisa membuka data cloud-mu yang terenkripsi. Tidak ada yang berubah. Coba kata sandi yang dipakai saat lagunya terakhir disinkronkan.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Tautan atur ulang ini tidak berlaku atau sudah dipakai. Minta email baru dan buka tautan terbaru satu kali.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Tautan atur ulang ini diminta di perangkat lain. Buka di sana, atau minta yang baru di sini.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Akunmu akan dihapus permanen dalam 30 hari. Selama itu kamu bisa masuk untuk memulihkannya, atau kirim email ke {supportEmail}. Setelah {date}, lagu, setlist, band, akor buatanmu, dan catatan paketmu dihapus permanen dari server kami.',
  'Too many attempts. Please wait a moment.|sign-in': 'Terlalu banyak percobaan. Tunggu sebentar.',
  'Type your email ({email}) to confirm deletion.':
    'Ketik emailmu ({email}) untuk mengonfirmasi penghapusan.',
  'We sent the confirmation link to {email} again.': 'Tautan konfirmasi sudah dikirim lagi ke {email}.',
  'Wrong email or password.': 'Email atau kata sandi salah.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Kamu memiliki band ini dan masih ada anggota lain. Pilih pemilik baru untuk tiap band sebelum lanjut. Band yang hanya berisi kamu ikut terhapus bersama akunmu.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Kamu keluar di perangkat ini. Ini terjadi otomatis kalau kata sandi diubah di tempat lain. Masuk lagi dengan kata sandimu sekarang.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Akunmu akan dihapus pada {date}. Pulihkan sekarang untuk menyimpan semua datamu, atau keluar supaya penghapusan berjalan.',
  'Your email is already confirmed — you are all set.': 'Emailmu sudah dikonfirmasi, semuanya siap.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Data cloud-mu yang terenkripsi terbuka untuk sesi ini, tapi kuncinya tidak bisa disimpan di perangkat ini. Setelah aplikasi dibuka ulang, kamu diminta kata sandi lagi.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Lagumu dienkripsi dengan kata sandimu sebelum keluar dari perangkat, jadi tanpa kata sandi itu tidak ada yang bisa membukanya, kami pun tidak. Atur ulang mengembalikan akunmu, tapi semua yang sudah di cloud tetap terkunci, kecuali kamu masuk lagi di perangkat yang masih punya kuncinya. Kirim email atur ulang?',
  "You've been signed out": 'Kamu sudah keluar',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Dengan akun kamu bisa berbagi lagu dan main di band. Akunnya ada di komputer ini: komputer dan HP lain tidak bisa menjangkaunya.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Dengan akun, pustakamu ada di semua perangkatmu dan kamu bisa berbagi lagu dengan orang lain.',
  'Mails of this computer': 'Email di komputer ini',
  'Link from an email': 'Tautan dari email',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Kalau tautan di email tidak membuka Versaloom, salin dan tempel di sini.',
  'Open link': 'Buka tautan',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Akun ini ada di komputer ini: komputer dan HP lain tidak bisa menjangkaunya.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Lagu, tag, dan tata letakmu dienkripsi sebelum keluar dari perangkat ini. Server bisa membaca setlist, catatan, dan yang kamu bagikan.',
  'How bandmates and friends see you.': 'Begini teman band dan temanmu melihatmu.',
  'Enter password': 'Masukkan kata sandi',
  'Go on without them': 'Lanjut tanpa lagu itu',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Kata sandi barumu belum bisa membuka lagu di server. Masuk dengan kata sandi itu di perangkat yang punya lagunya, lalu lagunya terbuka sendiri di sini.',
  'Add this device again': 'Tambahkan perangkat ini lagi',
  'Look again': 'Cek lagi',
  'This device was removed from your account on another one.':
    'Perangkat ini dikeluarkan dari akunmu lewat perangkat lain.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Ini bukan tautan dari email Versaloom. Salin seluruh tautannya dan tempel lagi.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Lagunya belum bisa dibuka. Masuk dulu di perangkat yang punya lagunya.',
  'Go on without the songs on the server?': 'Lanjut tanpa lagu di server?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Yang tidak bisa dibuka lagi oleh perangkatmu mana pun akan tertutup selamanya. Lagu di perangkat ini tetap ada.',
  'Go on': 'Lanjut',
  'Your password closes the new key, so that your other devices can use it.':
    'Kata sandimu mengunci kunci baru, supaya perangkatmu yang lain bisa memakainya.',
  'Password of {email}': 'Kata sandi {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Server di komputer ini tidak mengirim email. Ketuk salah satu untuk membuka tautannya.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Belum ada email. Tautan untuk memilih kata sandi baru muncul di sini setelah kamu memintanya.',
  'Last seen {time}': 'Terakhir terlihat {time}',
} satisfies Translations
