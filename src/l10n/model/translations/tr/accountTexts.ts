/*
 * Supplies the Turkish wording for signing in and up, password change and reset, email
 * confirmation, account deletion and restore, and the encrypted cloud library. The default export
 * is one plain object whose property names are the English texts and whose values are the Turkish
 * ones. The type import is erased when the code is compiled, so the module carries data and runs
 * no logic of its own. Several texts depend on one distinction that a translation must keep: a
 * password reset gives the account back, while songs already in the cloud stay locked until a
 * device that still holds the key signs in.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key is the exact English text, so rewording it or its punctuation makes a different key. Names
 * in braces stay untranslated, though they may move within the sentence. Turkish puts case endings
 * on nouns, so a following word carries them: "{email} adresine" works for whatever address is
 * inserted. The part after "|" in "Too many attempts. Please wait a moment.|sign-in" tells equal
 * English texts apart and is left out of the value. "Parola" means password, while "şifre" forms
 * are kept for encryption. The six-character minimum is written into three entries, in key and
 * value alike, so a changed limit touches them together.
 */
export default {
  'A reset will not unlock your cloud library': 'Sıfırlama, buluttaki kitaplığı açmaz',
  Account: 'Hesap',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Hesap oluşturuldu! {email} adresine bir onay bağlantısı gönderdik. Gelen kutunuzdan e-postanızı onaylayın, sonra giriş yapın.',
  'Account restored. Welcome back!': 'Hesap geri yüklendi. Yeniden hoş geldiniz!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Hesap {date} tarihinde silinecek. Geri yüklemek için o güne kadar giriş yapmanız yeterli.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adres onaylandı. Onayı istediğiniz cihazda devam edin.',
  'Address confirmed. Please sign in.': 'Adres onaylandı. Şimdi giriş yapın.',
  'Already have an account? Sign in': 'Hesabınız var mı? Giriş yapın',
  'An account with this email address already exists. Sign in with it instead.':
    'Bu e-posta adresiyle bir hesap zaten var. Onunla giriş yapın.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'En az 6 karakter: küçük harf, büyük harf, rakam ve !@#$% gibi özel bir karakter içermeli.',
  'Back to Sign In': 'Girişe dön',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Hesabı aynı anda engeller: artık sizinle bağlantı kuramaz, size paylaşım gönderemez, sizi gruba ekleyemez',
  'Change password': 'Parolayı değiştir',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Parolayı değiştirince diğer cihazlarınızda oturum kapanır. Kitaplığınız orada kalır, yeni parolayla yeniden giriş yapmanız istenir.',
  'Check Your Email': 'E-postanızı kontrol edin',
  'Choose a new password for your Sync account.': 'Eşitleme hesabınız için yeni bir parola seçin.',
  'Confirm new password': 'Yeni parola (tekrar)',
  'Connection timed out. Please try again.': 'Bağlantı zaman aşımına uğradı. Yeniden deneyin.',
  'Could not reach the server. Check your internet connection.':
    'Sunucuya ulaşılamadı. İnternet bağlantınızı kontrol edin.',
  'Create Account': 'Hesap oluştur',
  'Current password': 'Şimdiki parola',
  'Delete account': 'Hesabı sil',
  'Delete my account': 'Hesabımı sil',
  'Delete this account?': 'Bu hesap silinsin mi?',
  Email: 'E-posta',
  'Enter your email first.': 'Önce e-postanızı girin.',
  'Enter your password to unlock your encrypted cloud data.':
    'Buluttaki şifreli verilerinizi açmak için parolanızı girin.',
  'Forgot password?': 'Parolanızı mı unuttunuz?',
  'Hide password': 'Parolayı gizle',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Bu cihazın güvenli belleği şu an kullanılamıyor. Uygulamayı kapatıp yeniden açın.',
  'New password': 'Yeni parola',
  'No account? Sign up': 'Hesabınız yok mu? Kaydolun',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'E-posta gelmedi mi? Önce spam klasörüne bakın. Sonra yeniden gönderin ya da adresi yanlış yazdıysanız düzeltin.',
  Password: 'Parola',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Parola değişti. Kitaplığın yeniden şifrelenmesi gerekmedi, işlem saniyeler sürdü. Diğer cihazlarınızda yeni parolayla yeniden giriş yapın.',
  'Password is too short (minimum 6 characters).': 'Parola çok kısa (en az 6 karakter).',
  'Password reset email sent. Check your inbox.': 'Sıfırlama e-postası gönderildi. Gelen kutunuza bakın.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Parola çok zayıf: küçük harf, büyük harf, rakam ve özel karakter içeren en az 6 karakter kullanın.',
  'Password updated. You can now sign in with the new password.':
    'Parola değişti. Artık yeni parolayla giriş yapabilirsiniz.',
  'Please confirm your email address first.': 'Önce e-posta adresinizi onaylayın.',
  'Please enter your password to unlock encrypted cloud data.':
    'Buluttaki şifreli verileri açmak için parolanızı girin.',
  'Please sign in to your Versaloom account first.': 'Önce Versaloom hesabınıza giriş yapın.',
  'Recovery link is missing a valid code.': 'Kurtarma bağlantısında geçerli bir kod yok.',
  'Restore my account': 'Hesabımı geri yükle',
  'Restore your account?': 'Hesabınız geri yüklensin mi?',
  'Save password': 'Parolayı kaydet',
  'Schedule your account for permanent deletion': 'Hesabınızı kalıcı olarak silinmek üzere işaretleyin',
  'Secure connection failed (SSL error). Check your network.':
    'Güvenli bağlantı kurulamadı (SSL hatası). Ağınızı kontrol edin.',
  'Send email again': 'E-postayı yeniden gönder',
  'Send reset email': 'Sıfırlama e-postası gönder',
  'Set a new password': 'Yeni parola belirle',
  'Show password': 'Parolayı göster',
  'Sign In': 'Giriş yap',
  'Sign out': 'Çıkış yap',
  'Sign out?': 'Çıkış yapılsın mı?',
  'Sign out and let it proceed': 'Çıkış yap, silinsin',
  'Sign-in link confirmed.': 'Giriş bağlantısı onaylandı.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Çıkış yapınca oturumunuz ve şifreleme anahtarı bu cihazdan silinir. Kitaplığınızı cihazlar arasında eşitlemek için yeniden giriş yapmanız gerekir.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Kayıt yapılamadı: kayıt sunucusuna ulaşılamıyor. Biraz sonra deneyin ya da {supportEmail} adresine yazın',
  'The current password is incorrect.': 'Şimdiki parola yanlış.',
  'The new password does not meet these requirements yet.': 'Yeni parola henüz bu koşulları karşılamıyor.',
  'The new password must be different from the current one.': 'Yeni parola şimdikinden farklı olmalı.',
  'The passwords do not match.': 'Parolalar aynı değil.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Sunucu yeni parolayı kabul etmeden önce yeniden giriş istiyor, bu yüzden hiçbir şey değişmedi. {supportEmail} adresine yazın.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Bu hesap Versaloom’un daha yeni bir sürümüyle kuruldu. Uygulamayı güncelleyin.',
  'This link has expired. Request a new confirmation email.':
    'Bu bağlantının süresi dolmuş. Yeni bir onay e-postası isteyin.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Bu parola buluttaki şifreli verilerinizi açmıyor. Hiçbir şey değişmedi. Şarkıların son eşitlendiği sırada kullandığınız parolayı deneyin.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Bu sıfırlama bağlantısı geçersiz ya da kullanılmış. Yeni bir sıfırlama e-postası isteyin ve en yeni bağlantıyı bir kez açın.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Bu sıfırlama bağlantısı başka bir cihazda istenmiş. Orada açın ya da buradan yenisini isteyin.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Hesabınız 30 gün sonra kalıcı olarak silinecek. Bu süre içinde giriş yaparak hesabı geri yükleyebilir ya da {supportEmail} adresine yazabilirsiniz. {date} tarihinden sonra şarkılarınız, setlistleriniz, gruplarınız, kendi akorlarınız ve plan kaydınız sunucularımızdan kalıcı olarak silinir.',
  'Too many attempts. Please wait a moment.|sign-in': 'Çok fazla deneme. Biraz bekleyin.',
  'Type your email ({email}) to confirm deletion.': 'Silmeyi onaylamak için e-postanızı ({email}) yazın.',
  'We sent the confirmation link to {email} again.': 'Onay bağlantısını {email} adresine yeniden gönderdik.',
  'Wrong email or password.': 'E-posta ya da parola yanlış.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Bu grupların sahibi sizsiniz ve başka üyeleri de var. Devam etmeden önce her biri için yeni bir sahip seçin. Yalnızca sizin olduğunuz gruplar hesabınızla birlikte silinir.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Bu cihazda oturumunuz kapandı. Parola başka bir yerde değiştirilince bu kendiliğinden olur. Şimdiki parolanızla yeniden giriş yapın.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Hesabınız {date} tarihinde silinecek. Verilerinizi korumak için hesabı şimdi geri yükleyin ya da silinmesi için çıkış yapın.',
  'Your email is already confirmed — you are all set.': 'E-postanız zaten onaylı, her şey hazır.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Buluttaki şifreli verileriniz bu oturum için açıldı, ama anahtar bu cihaza kaydedilemedi. Uygulamayı yeniden açınca parolanız yine sorulacak.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Şarkılarınız cihazdan çıkmadan parolanızla şifrelenir, yani o parola olmadan kimse açamaz, biz bile. Sıfırlama hesabınızı geri verir, ama buluttaki her şey, anahtarı hâlâ taşıyan bir cihazda giriş yapmadıkça kilitli kalır. Sıfırlama e-postası gönderilsin mi?',
  "You've been signed out": 'Oturumunuz kapatıldı',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Hesapla şarkı paylaşabilir ve bir grupta çalabilirsiniz. Hesap bu bilgisayarda durur: başka bilgisayarlar ve telefonlar ona ulaşamaz.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Hesapla kitaplığınız tüm cihazlarınızda olur ve şarkılarınızı başkalarıyla paylaşabilirsiniz.',
  'Mails of this computer': 'Bu bilgisayarın e-postaları',
  'Link from an email': 'E-postadaki bağlantı',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'E-postadaki bağlantı Versaloom’u açmıyorsa kopyalayıp buraya yapıştırın.',
  'Open link': 'Bağlantıyı aç',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Bu hesap bu bilgisayarda durur: başka bilgisayarlar ve telefonlar ona ulaşamaz.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Şarkılarınız, etiketleriniz ve düzenleriniz bu cihazdan çıkmadan şifrelenir. Sunucu setlistleri, notları ve paylaştıklarınızı okuyabilir.',
  'How bandmates and friends see you.': 'Grup arkadaşlarınız ve dostlarınız sizi böyle görür.',
  'Enter password': 'Parolayı gir',
  'Go on without them': 'Onlarsız devam et',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Yeni parolanız sunucudaki şarkıları henüz açamıyor. Şarkıların bulunduğu bir cihazda bu parolayla giriş yapın: sonra burada da kendiliğinden açılırlar.',
  'Add this device again': 'Bu cihazı yeniden ekle',
  'Look again': 'Yeniden bak',
  'This device was removed from your account on another one.':
    'Bu cihaz, başka bir cihazınızdan hesabınızdan kaldırıldı.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Bu, Versaloom e-postasındaki bir bağlantı değil. Bağlantının tamamını kopyalayıp yeniden yapıştırın.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Şarkılar henüz açılamıyor. Önce şarkıların bulunduğu bir cihazda giriş yapın.',
  'Go on without the songs on the server?': 'Sunucudaki şarkılar olmadan devam edilsin mi?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Artık hiçbir cihazınızın açamadığı şarkılar sonsuza dek kapalı kalır. Bu cihazdaki şarkılar durur.',
  'Go on': 'Devam et',
  'Your password closes the new key, so that your other devices can use it.':
    'Parolanız yeni anahtarı korur, böylece diğer cihazlarınız da onu kullanabilir.',
  'Password of {email}': '{email} hesabının parolası',
  'The server of this computer sends no mails. Press one to open its link.':
    'Bu bilgisayarın sunucusu e-posta göndermez. Bağlantısını açmak için birine dokunun.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Henüz e-posta yok. Yeni parola istediğinizde bağlantısı burada görünür.',
  'Last seen {time}': 'Son görülme: {time}',
} satisfies Translations
