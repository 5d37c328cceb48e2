/*
 * Gives the Czech wording for signing up, signing in, passwords, encryption keys and the deletion
 * of an account. It is plain data: a `Messages` function for Czech looks up the English text, with
 * its role if there is one, and fills the placeholders of the string that it finds. A key that is
 * absent shows in English, so a gap breaks nothing but is seen by the musician. `loadTranslations`
 * merges the topics of a language into one object, so a key that stood in two of them would take
 * the wording of the later one.
 */
import type { Translations } from '../../messages.ts'

/**
 * The keys are the English texts to the letter, dashes and apostrophes included; when an English
 * text changes, its key has to change with it. Names in braces are no words to translate: `t('Last
 * seen {time}', { time: '14:05' })` gives "Naposledy: 14:05", and a renamed placeholder would find
 * no value. They may move within the sentence, though. What follows `|`, as in `|sign-in`, is the
 * role and never shows. `satisfies` lets the compiler refuse a key that the catalogue lacks, but
 * it does not compare placeholders. Figures such as the 6 characters or the 30 days are written
 * out in key and translation alike.
 */
export default {
  'A reset will not unlock your cloud library': 'Nové heslo neodemkne knihovnu v cloudu',
  Account: 'Účet',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Účet je založený! Na adresu {email} jsme poslali potvrzovací odkaz. Otevřete ho a pak se přihlaste.',
  'Account restored. Welcome back!': 'Účet je obnovený. Vítejte zpátky!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Účet se smaže {date}. Když se do té doby přihlásíte, můžete ho obnovit.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adresa potvrzena. Pokračujte na zařízení, kde účet zakládáte.',
  'Address confirmed. Please sign in.': 'Adresa potvrzena. Přihlaste se.',
  'Already have an account? Sign in': 'Už máte účet? Přihlaste se',
  'An account with this email address already exists. Sign in with it instead.':
    'Účet s touto adresou už existuje. Přihlaste se k němu.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Aspoň 6 znaků, z toho malé písmeno, velké písmeno, číslice a zvláštní znak, třeba !@#$%.',
  'Back to Sign In': 'Zpět na přihlášení',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Zároveň účet zablokuje: už se s vámi nespojí, nic vám nepošle a nepřidá vás do kapely',
  'Change password': 'Změnit heslo',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Změna hesla vás odhlásí na ostatních zařízeních. Knihovna na nich zůstane, jen se znovu přihlásíte novým heslem.',
  'Check Your Email': 'Podívejte se do pošty',
  'Choose a new password for your Sync account.': 'Zvolte nové heslo k účtu pro synchronizaci.',
  'Confirm new password': 'Nové heslo znovu',
  'Connection timed out. Please try again.': 'Server neodpověděl včas. Zkuste to znovu.',
  'Could not reach the server. Check your internet connection.':
    'Server není dostupný. Zkontrolujte připojení k internetu.',
  'Create Account': 'Založit účet',
  'Current password': 'Současné heslo',
  'Delete account': 'Smazat účet',
  'Delete my account': 'Smazat můj účet',
  'Delete this account?': 'Smazat tento účet?',
  Email: 'E-mail',
  'Enter your email first.': 'Nejdřív zadejte e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Zadejte heslo, ať se odemknou vaše zašifrovaná data v cloudu.',
  'Forgot password?': 'Zapomenuté heslo?',
  'Hide password': 'Skrýt heslo',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Zabezpečené úložiště tohoto zařízení je teď nedostupné. Spusťte aplikaci znovu a zkuste to ještě jednou.',
  'New password': 'Nové heslo',
  'No account? Sign up': 'Nemáte účet? Založte si ho',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Nepřišel žádný e-mail? Podívejte se nejdřív do spamu. Pak ho pošlete znovu, nebo opravte adresu, pokud je v ní překlep.',
  Password: 'Heslo',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Heslo je změněné. Knihovnu nebylo třeba šifrovat znovu, takže to trvalo jen pár sekund. Na ostatních zařízeních se přihlaste novým heslem.',
  'Password is too short (minimum 6 characters).': 'Heslo je moc krátké (nejméně 6 znaků).',
  'Password reset email sent. Check your inbox.': 'E-mail pro nové heslo odeslán. Podívejte se do pošty.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Heslo je moc slabé: potřebuje aspoň 6 znaků, z toho malé písmeno, velké písmeno, číslici a zvláštní znak.',
  'Password updated. You can now sign in with the new password.':
    'Heslo je změněné. Teď se jím můžete přihlásit.',
  'Please confirm your email address first.': 'Nejdřív potvrďte svou e-mailovou adresu.',
  'Please enter your password to unlock encrypted cloud data.':
    'Zadejte heslo, ať se odemknou zašifrovaná data v cloudu.',
  'Please sign in to your Versaloom account first.': 'Nejdřív se přihlaste ke svému účtu Versaloom.',
  'Recovery link is missing a valid code.': 'V odkazu pro obnovení hesla chybí platný kód.',
  'Restore my account': 'Obnovit můj účet',
  'Restore your account?': 'Obnovit účet?',
  'Save password': 'Uložit heslo',
  'Schedule your account for permanent deletion': 'Naplánovat trvalé smazání účtu',
  'Secure connection failed (SSL error). Check your network.':
    'Zabezpečené připojení selhalo (chyba SSL). Zkontrolujte síť.',
  'Send email again': 'Poslat znovu',
  'Send reset email': 'Poslat e-mail',
  'Set a new password': 'Nastavit nové heslo',
  'Show password': 'Zobrazit heslo',
  'Sign In': 'Přihlásit se',
  'Sign out': 'Odhlásit se',
  'Sign out?': 'Odhlásit se?',
  'Sign out and let it proceed': 'Odhlásit a nechat smazat',
  'Sign-in link confirmed.': 'Přihlašovací odkaz potvrzen.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Odhlášení smaže z tohoto zařízení relaci i šifrovací klíč. Pro další synchronizaci knihovny se budete muset znovu přihlásit.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Účet se nepodařilo založit: server neodpovídá. Zkuste to o něco později, nebo napište na {supportEmail}',
  'The current password is incorrect.': 'Současné heslo není správné.',
  'The new password does not meet these requirements yet.': 'Nové heslo ještě nesplňuje tyto požadavky.',
  'The new password must be different from the current one.': 'Nové heslo se musí lišit od současného.',
  'The passwords do not match.': 'Hesla se neshodují.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Server chce před přijetím nového hesla čerstvé přihlášení, takže se nic nezměnilo. Napište na {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Tento účet založila novější verze Versaloom. Aktualizujte aplikaci.',
  'This link has expired. Request a new confirmation email.':
    'Platnost odkazu vypršela. Požádejte o nový potvrzovací e-mail.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Toto heslo vaše zašifrovaná data v cloudu neodemkne. Nic se nezměnilo. Zkuste heslo, které platilo při poslední synchronizaci písní.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Tento odkaz je neplatný nebo už použitý. Požádejte o nový e-mail a otevřete nejnovější odkaz jen jednou.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'O tento odkaz se žádalo na jiném zařízení. Otevřete ho tam, nebo tady požádejte o nový.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Účet se trvale smaže za 30 dní. Do té doby se můžete přihlásit a obnovit ho, nebo napsat na {supportEmail}. Po {date} se vaše písně, setlisty, kapely, vlastní akordy a údaje o tarifu navždy smažou z našich serverů.',
  'Too many attempts. Please wait a moment.|sign-in': 'Příliš mnoho pokusů. Chvilku počkejte.',
  'Type your email ({email}) to confirm deletion.': 'Smazání potvrďte napsáním svého e-mailu ({email}).',
  'We sent the confirmation link to {email} again.': 'Potvrzovací odkaz jsme znovu poslali na {email}.',
  'Wrong email or password.': 'Špatný e-mail nebo heslo.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Tyto kapely mají i další členy. Vyberte pro každou nového vlastníka. Kapely, které patří jen vám, se smažou spolu s účtem.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Toto zařízení bylo odhlášeno. Stane se to, když se heslo k účtu změní jinde. Přihlaste se znovu současným heslem.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Váš účet se smaže {date}. Obnovte ho teď, abyste o nic nepřišli, nebo se odhlaste a nechte ho smazat.',
  'Your email is already confirmed — you are all set.': 'Vaše adresa už je potvrzená. Všechno je hotovo.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Zašifrovaná data v cloudu jsou odemčená jen teď: šifrovací klíč se na tomto zařízení nepodařilo uložit. Po příštím spuštění se aplikace znovu zeptá na heslo.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Písně se šifrují vaším heslem, ještě než opustí zařízení, takže bez něj je nikdo neotevře, ani my. Obnovením hesla získáte zpět účet, ale co už je v cloudu, zůstane zamčené, dokud se nepřihlásíte na zařízení, které šifrovací klíč ještě má. Poslat e-mail pro nové heslo?',
  "You've been signed out": 'Jste odhlášeni',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'S účtem můžete sdílet písně a hrát v kapele. Účet existuje jen na tomto počítači: jiné počítače a telefony ho nevidí.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'S účtem máte knihovnu na všech zařízeních a můžete písně sdílet s ostatními.',
  'Mails of this computer': 'Pošta tohoto počítače',
  'Link from an email': 'Odkaz z e-mailu',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Pokud odkaz z e-mailu neotevře Versaloom, zkopírujte ho a vložte sem.',
  'Open link': 'Otevřít odkaz',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Tento účet existuje jen na tomto počítači: jiné počítače a telefony ho nevidí.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Písně, štítky a rozvržení se zašifrují, než opustí toto zařízení. Server může číst setlisty, poznámky a to, co sdílíte.',
  'How bandmates and friends see you.': 'Takhle vás vidí kapela a přátelé.',
  'Enter password': 'Zadat heslo',
  'Go on without them': 'Pokračovat bez nich',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Vaše nové heslo zatím písně na serveru neotevře. Přihlaste se jím na zařízení, které je má, a pak se tu otevřou samy.',
  'Add this device again': 'Přidat toto zařízení znovu',
  'Look again': 'Zkusit znovu',
  'This device was removed from your account on another one.':
    'Toto zařízení bylo z účtu odebráno na jiném zařízení.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'To není odkaz z e-mailu od Versaloom. Zkopírujte celý odkaz a vložte ho znovu.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Písně zatím nejdou otevřít. Přihlaste se nejdřív na zařízení, které je má.',
  'Go on without the songs on the server?': 'Pokračovat bez písní na serveru?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Co už žádné vaše zařízení neotevře, zůstane zavřené navždy. Písně na tomto zařízení zůstávají.',
  'Go on': 'Pokračovat',
  'Your password closes the new key, so that your other devices can use it.':
    'Vaše heslo zamkne nový šifrovací klíč, aby ho mohla používat i ostatní vaše zařízení.',
  'Password of {email}': 'Heslo k {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Server tohoto počítače žádné e-maily neposílá. Stisknutím některého z nich otevřete jeho odkaz.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Zatím žádné e-maily. Odkaz pro nové heslo se tu objeví, až o něj požádáte.',
  'Last seen {time}': 'Naposledy: {time}',
} satisfies Translations
