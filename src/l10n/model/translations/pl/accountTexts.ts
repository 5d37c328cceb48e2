/*
 * Holds the Polish wording for the life of an account: signing up, confirming an address, signing
 * in and out, changing or resetting a password, unlocking encrypted cloud data, and deleting or
 * restoring the account. It is pure data, a default-exported object that maps English source text
 * to Polish, with no state and no order of calls. The type import vanishes on compilation and
 * serves the check at the end of the object. Several messages state consequences, such as what
 * stays locked after a reset, so a shorter translation must still carry the same warning.
 */
import type { Translations } from '../../messages.ts'

/**
 * Limits are written out as text, not passed in: the minimum of 6 characters occurs in three
 * messages and the 30 days of the deletion notice in one, in key and value alike, so a new limit
 * means editing both sides. By contrast {date}, {email}, {time} and {supportEmail} are slots and
 * must keep their spelling. Two keys about entering the password to unlock cloud data differ
 * slightly in English but share one Polish sentence; both are needed, since each is its own key.
 * The “|sign-in” ending marks context and has no place in the Polish. Keys containing an
 * apostrophe use double quotes.
 */
export default {
  'A reset will not unlock your cloud library': 'Reset hasła nie odblokuje biblioteki w chmurze',
  Account: 'Konto',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Konto gotowe! Link potwierdzający poszedł na adres {email}. Otwórz go, a potem się zaloguj.',
  'Account restored. Welcome back!': 'Konto przywrócone. Witaj z powrotem!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Konto zostanie usunięte {date}. Żeby je przywrócić, zaloguj się przed tym dniem.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adres potwierdzony. Kontynuuj na urządzeniu, na którym zakładasz konto.',
  'Address confirmed. Please sign in.': 'Adres potwierdzony. Zaloguj się.',
  'Already have an account? Sign in': 'Masz już konto? Zaloguj się',
  'An account with this email address already exists. Sign in with it instead.':
    'Konto z tym adresem już istnieje. Zaloguj się na nie.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Co najmniej 6 znaków, w tym mała litera, wielka litera, cyfra i znak specjalny, np. !@#$%.',
  'Back to Sign In': 'Wróć do logowania',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Od razu blokuje też konto: nie połączy się z tobą, nic ci nie wyśle i nie doda cię do kapeli',
  'Change password': 'Zmień hasło',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Zmiana hasła wyloguje cię na innych urządzeniach. Biblioteka na nich zostaje, trzeba się tylko zalogować nowym hasłem.',
  'Check Your Email': 'Sprawdź pocztę',
  'Choose a new password for your Sync account.': 'Wybierz nowe hasło do konta synchronizacji.',
  'Confirm new password': 'Powtórz nowe hasło',
  'Connection timed out. Please try again.': 'Serwer nie odpowiedział na czas. Spróbuj ponownie.',
  'Could not reach the server. Check your internet connection.':
    'Serwer jest nieosiągalny. Sprawdź połączenie z internetem.',
  'Create Account': 'Załóż konto',
  'Current password': 'Obecne hasło',
  'Delete account': 'Usuń konto',
  'Delete my account': 'Usuń moje konto',
  'Delete this account?': 'Usunąć to konto?',
  Email: 'E-mail',
  'Enter your email first.': 'Najpierw wpisz e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Wpisz hasło, żeby odblokować zaszyfrowane dane w chmurze.',
  'Forgot password?': 'Nie pamiętasz hasła?',
  'Hide password': 'Ukryj hasło',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Bezpieczny magazyn haseł tego urządzenia jest chwilowo niedostępny. Uruchom aplikację ponownie i spróbuj jeszcze raz.',
  'New password': 'Nowe hasło',
  'No account? Sign up': 'Nie masz konta? Załóż je',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Nie ma maila? Zajrzyj najpierw do spamu. Potem wyślij go jeszcze raz albo popraw adres, jeśli jest w nim literówka.',
  Password: 'Hasło',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Hasło zmienione. Biblioteki nie trzeba było szyfrować od nowa, więc trwało to kilka sekund. Na innych urządzeniach zaloguj się nowym hasłem.',
  'Password is too short (minimum 6 characters).': 'Hasło jest za krótkie (co najmniej 6 znaków).',
  'Password reset email sent. Check your inbox.': 'Mail do resetu hasła wysłany. Sprawdź pocztę.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Hasło jest za słabe: potrzeba co najmniej 6 znaków, w tym małej litery, wielkiej litery, cyfry i znaku specjalnego.',
  'Password updated. You can now sign in with the new password.':
    'Hasło zmienione. Możesz się nim teraz zalogować.',
  'Please confirm your email address first.': 'Najpierw potwierdź swój adres e-mail.',
  'Please enter your password to unlock encrypted cloud data.':
    'Wpisz hasło, żeby odblokować zaszyfrowane dane w chmurze.',
  'Please sign in to your Versaloom account first.': 'Najpierw zaloguj się na swoje konto Versaloom.',
  'Recovery link is missing a valid code.': 'W linku do odzyskania hasła brakuje ważnego kodu.',
  'Restore my account': 'Przywróć moje konto',
  'Restore your account?': 'Przywrócić konto?',
  'Save password': 'Zapisz hasło',
  'Schedule your account for permanent deletion': 'Zaplanuj trwałe usunięcie konta',
  'Secure connection failed (SSL error). Check your network.':
    'Nie udało się nawiązać bezpiecznego połączenia (błąd SSL). Sprawdź sieć.',
  'Send email again': 'Wyślij ponownie',
  'Send reset email': 'Wyślij mail do resetu',
  'Set a new password': 'Ustaw nowe hasło',
  'Show password': 'Pokaż hasło',
  'Sign In': 'Zaloguj się',
  'Sign out': 'Wyloguj się',
  'Sign out?': 'Wylogować się?',
  'Sign out and let it proceed': 'Wyloguj i pozwól usunąć',
  'Sign-in link confirmed.': 'Link do logowania potwierdzony.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Wylogowanie usuwa z tego urządzenia sesję i klucz szyfrowania. Żeby znów synchronizować bibliotekę, trzeba będzie się zalogować.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Nie udało się założyć konta: serwer nie odpowiada. Spróbuj trochę później albo napisz na {supportEmail}',
  'The current password is incorrect.': 'Obecne hasło jest nieprawidłowe.',
  'The new password does not meet these requirements yet.': 'Nowe hasło nie spełnia jeszcze tych wymagań.',
  'The new password must be different from the current one.': 'Nowe hasło musi się różnić od obecnego.',
  'The passwords do not match.': 'Hasła się różnią.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Serwer wymaga świeżego logowania, zanim przyjmie nowe hasło, więc nic nie zmieniono. Napisz na {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'To konto założono w nowszej wersji Versaloom. Zaktualizuj aplikację.',
  'This link has expired. Request a new confirmation email.':
    'Ten link wygasł. Poproś o nowy mail z potwierdzeniem.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'To hasło nie otwiera twoich zaszyfrowanych danych w chmurze. Nic nie zmieniono. Spróbuj hasła, które obowiązywało przy ostatniej synchronizacji utworów.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Ten link jest nieważny lub już wykorzystany. Poproś o nowy mail do resetu hasła i otwórz najnowszy link tylko raz.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'O ten link poproszono na innym urządzeniu. Otwórz go tam albo poproś tutaj o nowy.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Konto zostanie trwale usunięte za 30 dni. Do tego czasu możesz się zalogować i je przywrócić albo napisać na {supportEmail}. Po {date} twoje utwory, setlisty, kapele, własne akordy i dane o planie znikną na zawsze z naszych serwerów.',
  'Too many attempts. Please wait a moment.|sign-in': 'Za dużo prób. Odczekaj chwilę.',
  'Type your email ({email}) to confirm deletion.':
    'Wpisz swój e-mail ({email}), żeby potwierdzić usunięcie.',
  'We sent the confirmation link to {email} again.': 'Link potwierdzający wysłany ponownie na adres {email}.',
  'Wrong email or password.': 'Zły e-mail lub hasło.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Te kapele mają też innych członków. Wybierz dla każdej nowego właściciela. Kapele, które należą tylko do ciebie, zostaną usunięte razem z kontem.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'To urządzenie zostało wylogowane. Dzieje się tak, gdy hasło do konta zmieni się gdzie indziej. Zaloguj się ponownie aktualnym hasłem.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Twoje konto zostanie usunięte {date}. Przywróć je teraz, żeby zachować wszystkie dane, albo wyloguj się i pozwól je usunąć.',
  'Your email is already confirmed — you are all set.': 'Twój adres jest już potwierdzony. Wszystko gotowe.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Zaszyfrowane dane w chmurze są odblokowane do końca tej sesji, ale klucza szyfrowania nie udało się zapisać na tym urządzeniu. Po ponownym uruchomieniu trzeba będzie znów wpisać hasło.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Utwory są szyfrowane twoim hasłem, zanim opuszczą urządzenie, więc bez niego nikt ich nie otworzy, nawet my. Reset przywróci ci konto, ale to, co już jest w chmurze, pozostanie zamknięte, dopóki nie zalogujesz się na urządzeniu, które ma jeszcze klucz szyfrowania. Wysłać mail do resetu?',
  "You've been signed out": 'Wylogowano cię',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Z kontem możesz udostępniać utwory i grać w kapeli. Konto istnieje tylko na tym komputerze: inne komputery i telefony go nie widzą.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Z kontem masz bibliotekę na wszystkich urządzeniach i możesz udostępniać utwory innym.',
  'Mails of this computer': 'Maile tego komputera',
  'Link from an email': 'Link z maila',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Jeśli link z maila nie otwiera Versaloom, skopiuj go i wklej tutaj.',
  'Open link': 'Otwórz link',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'To konto istnieje tylko na tym komputerze: inne komputery i telefony go nie widzą.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Utwory, etykiety i układy są szyfrowane, zanim opuszczą to urządzenie. Serwer może odczytać setlisty, notatki i to, co udostępniasz.',
  'How bandmates and friends see you.': 'Tak widzą cię znajomi i reszta kapeli.',
  'Enter password': 'Wpisz hasło',
  'Go on without them': 'Kontynuuj bez nich',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Twoje nowe hasło nie otwiera jeszcze utworów na serwerze. Zaloguj się nim na urządzeniu, które je ma, a otworzą się tu same.',
  'Add this device again': 'Dodaj to urządzenie ponownie',
  'Look again': 'Sprawdź ponownie',
  'This device was removed from your account on another one.':
    'To urządzenie usunięto z konta na innym urządzeniu.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'To nie jest link z maila od Versaloom. Skopiuj cały link i wklej go jeszcze raz.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Utworów nie da się jeszcze otworzyć. Zaloguj się najpierw na urządzeniu, które je ma.',
  'Go on without the songs on the server?': 'Kontynuować bez utworów z serwera?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'To, czego nie otworzy już żadne twoje urządzenie, pozostanie zamknięte na zawsze. Utwory na tym urządzeniu zostają.',
  'Go on': 'Dalej',
  'Your password closes the new key, so that your other devices can use it.':
    'Twoje hasło zamyka nowy klucz szyfrowania, żeby mogły go używać inne twoje urządzenia.',
  'Password of {email}': 'Hasło do {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Serwer tego komputera nie wysyła maili. Naciśnij jeden z nich, żeby otworzyć jego link.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Nie ma jeszcze maili. Tu pojawi się link do ustawienia nowego hasła, gdy o niego poprosisz.',
  'Last seen {time}': 'Ostatnio: {time}',
} satisfies Translations
