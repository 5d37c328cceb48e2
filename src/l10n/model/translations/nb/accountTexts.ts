/*
 * Maps the English texts around accounts to Norwegian Bokmål: sign-up, sign-in, confirmation and
 * reset links, password changes, encrypted cloud data and account deletion. The English sentence
 * itself is the key, so there is no separate identifier to keep in step. Some texts speak of an
 * account in the cloud, others of one that lives on this computer and cannot be reached from
 * elsewhere, and the two groups promise different things. The object holds only constant strings
 * and runs no logic. The import brings in a type alone and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces must stay spelled as in the key, though they may move: "Password of {email}"
 * becomes "Passord for {email}". The ending "|sign-in" belongs to the key only, so its value is
 * plain text; it keeps this entry apart from the same sentence with another ending. Two keys may
 * share one translation, as both prompts to unlock cloud data do, so a value does not lead back to
 * a single key. The minimum of 6 characters is written out in three entries, which have to change
 * together. `satisfies` checks the object against `Translations` but keeps its own narrower type.
 */
export default {
  'A reset will not unlock your cloud library': 'Et nytt passord låser ikke opp biblioteket ditt i skyen',
  Account: 'Konto',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Kontoen er opprettet! Vi har sendt en bekreftelseslenke til {email}. Åpne e-posten, bekreft adressen og logg inn.',
  'Account restored. Welcome back!': 'Kontoen er gjenopprettet. Velkommen tilbake!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Kontoen slettes {date}. Logg inn før det hvis du vil beholde den.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adressen er bekreftet. Fortsett på enheten der du ba om bekreftelsen.',
  'Address confirmed. Please sign in.': 'Adressen er bekreftet. Nå kan du logge inn.',
  'Already have an account? Sign in': 'Har du allerede en konto? Logg inn',
  'An account with this email address already exists. Sign in with it instead.':
    'Det finnes allerede en konto med denne e-postadressen. Logg inn med den i stedet.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Minst 6 tegn, med en liten bokstav, en stor bokstav, et tall og et spesialtegn som !@#$%.',
  'Back to Sign In': 'Tilbake til innlogging',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Blokkerer samtidig kontoen: den kan ikke lenger koble seg til deg, sende deg noe eller legge deg til i et band',
  'Change password': 'Bytt passord',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Når du bytter passord, blir du logget ut på de andre enhetene dine. De beholder biblioteket og ber deg logge inn med det nye passordet.',
  'Check Your Email': 'Sjekk e-posten',
  'Choose a new password for your Sync account.': 'Velg et nytt passord for synkroniseringskontoen din.',
  'Confirm new password': 'Gjenta nytt passord',
  'Connection timed out. Please try again.': 'Tilkoblingen tok for lang tid. Prøv igjen.',
  'Could not reach the server. Check your internet connection.':
    'Serveren svarer ikke. Sjekk internettforbindelsen.',
  'Create Account': 'Opprett konto',
  'Current password': 'Nåværende passord',
  'Delete account': 'Slett konto',
  'Delete my account': 'Slett kontoen min',
  'Delete this account?': 'Slette kontoen?',
  Email: 'E-post',
  'Enter your email first.': 'Skriv inn e-postadressen din først.',
  'Enter your password to unlock your encrypted cloud data.':
    'Skriv inn passordet for å låse opp de krypterte dataene dine i skyen.',
  'Forgot password?': 'Glemt passordet?',
  'Hide password': 'Skjul passord',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Enhetens sikre lager kan ikke brukes akkurat nå. Start appen på nytt og prøv igjen.',
  'New password': 'Nytt passord',
  'No account? Sign up': 'Ingen konto? Opprett en',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Ingen e-post? Se i søppelposten først. Send den så på nytt, eller rett adressen hvis du skrev feil.',
  Password: 'Passord',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Passordet er byttet. Biblioteket trengte ikke å krypteres på nytt, så det tok bare noen sekunder. Logg inn igjen med det nye passordet på de andre enhetene dine.',
  'Password is too short (minimum 6 characters).': 'Passordet er for kort (minst 6 tegn).',
  'Password reset email sent. Check your inbox.': 'E-posten er sendt. Se i innboksen.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Passordet er for svakt: bruk minst 6 tegn, med en liten bokstav, en stor bokstav, et tall og et spesialtegn.',
  'Password updated. You can now sign in with the new password.':
    'Passordet er byttet. Nå kan du logge inn med det nye.',
  'Please confirm your email address first.': 'Bekreft e-postadressen din først.',
  'Please enter your password to unlock encrypted cloud data.':
    'Skriv inn passordet for å låse opp de krypterte dataene dine i skyen.',
  'Please sign in to your Versaloom account first.': 'Logg først inn på Versaloom-kontoen din.',
  'Recovery link is missing a valid code.': 'Lenken mangler en gyldig kode.',
  'Restore my account': 'Gjenopprett kontoen min',
  'Restore your account?': 'Gjenopprette kontoen din?',
  'Save password': 'Lagre passord',
  'Schedule your account for permanent deletion': 'Kontoen din slettes for godt etter en frist',
  'Secure connection failed (SSL error). Check your network.':
    'Den sikre tilkoblingen mislyktes (SSL-feil). Sjekk nettverket.',
  'Send email again': 'Send e-posten på nytt',
  'Send reset email': 'Send e-posten',
  'Set a new password': 'Velg et nytt passord',
  'Show password': 'Vis passord',
  'Sign In': 'Logg inn',
  'Sign out': 'Logg ut',
  'Sign out?': 'Logge ut?',
  'Sign out and let it proceed': 'Logg ut og la den bli slettet',
  'Sign-in link confirmed.': 'Innloggingslenken er bekreftet.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Når du logger ut, forsvinner krypteringsnøkkelen fra enheten. Du må logge inn igjen for å synkronisere biblioteket.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Kontoen kunne ikke opprettes: serveren svarer ikke. Prøv litt senere, eller kontakt {supportEmail}',
  'The current password is incorrect.': 'Det nåværende passordet er feil.',
  'The new password does not meet these requirements yet.': 'Det nye passordet oppfyller ikke kravene ennå.',
  'The new password must be different from the current one.':
    'Det nye passordet må være et annet enn det nåværende.',
  'The passwords do not match.': 'Passordene er ikke like.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Serveren krever en ny innlogging før den tar imot et nytt passord, så ingenting er endret. Kontakt {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Kontoen ble opprettet av en nyere versjon av Versaloom. Oppdater appen.',
  'This link has expired. Request a new confirmation email.':
    'Lenken er utløpt. Be om en ny bekreftelses-e-post.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Dette passordet låser ikke opp de krypterte dataene dine i skyen. Ingenting er endret. Prøv passordet du hadde da sangene sist ble synkronisert.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Lenken er ugyldig eller allerede brukt. Be om en ny e-post og åpne den nyeste lenken én gang.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Lenken ble bestilt på en annen enhet. Åpne den der, eller be om en ny her.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Kontoen din slettes for godt om 30 dager. Fram til da kan du logge inn og gjenopprette den, eller skrive til {supportEmail}. Etter {date} slettes sangene, settlistene, bandene, egne akkorder og opplysninger om abonnementet fra serverne våre for alltid.',
  'Too many attempts. Please wait a moment.|sign-in': 'For mange forsøk. Vent litt.',
  'Type your email ({email}) to confirm deletion.': 'Skriv e-postadressen din ({email}) for å bekrefte.',
  'We sent the confirmation link to {email} again.': 'Vi har sendt bekreftelseslenken til {email} på nytt.',
  'Wrong email or password.': 'Feil e-postadresse eller passord.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Du eier disse bandene sammen med andre. Velg en ny eier for hvert av dem før du fortsetter. Band som bare du eier, slettes sammen med kontoen din.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Du er logget ut på denne enheten. Det skjer automatisk når passordet byttes et annet sted. Logg inn igjen med det nåværende passordet.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Kontoen din slettes {date}. Gjenopprett den nå for å beholde alt, eller logg ut og la den bli slettet.',
  'Your email is already confirmed — you are all set.':
    'E-postadressen din er allerede bekreftet, alt er klart.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'De krypterte dataene dine i skyen er låst opp denne gangen, men nøkkelen kunne ikke lagres på enheten. Etter neste omstart blir du spurt om passordet igjen.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Sangene dine krypteres med passordet ditt før de forlater enheten, så ingen, heller ikke vi, kan åpne dem uten det. Med en nullstilling får du kontoen tilbake, men alt som allerede ligger i skyen, forblir låst til du logger inn på en enhet som fortsatt har nøkkelen. Skal vi sende e-posten?',
  "You've been signed out": 'Du er logget ut',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Med en konto kan du dele sanger og spille i band. Den ligger på denne datamaskinen: andre datamaskiner og telefoner når den ikke.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Med en konto er biblioteket ditt på alle enhetene dine, og du kan dele sanger med andre.',
  'Mails of this computer': 'E-poster på denne datamaskinen',
  'Link from an email': 'Lenke fra en e-post',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Hvis lenken i en e-post ikke åpner Versaloom, kan du kopiere den og lime den inn her.',
  'Open link': 'Åpne lenke',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Kontoen ligger på denne datamaskinen: andre datamaskiner og telefoner når den ikke.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Sangene, merkelappene og oppsettene dine krypteres før de forlater enheten. Serveren kan lese settlister, notater og det du deler.',
  'How bandmates and friends see you.': 'Slik ser bandmedlemmer og venner deg.',
  'Enter password': 'Skriv inn passord',
  'Go on without them': 'Fortsett uten dem',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Det nye passordet kan ikke åpne sangene på serveren ennå. Logg inn med det på en enhet som har dem, så åpnes de her av seg selv.',
  'Add this device again': 'Legg til enheten igjen',
  'Look again': 'Se etter igjen',
  'This device was removed from your account on another one.':
    'Denne enheten ble fjernet fra kontoen din på en annen enhet.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Dette er ingen lenke fra en e-post fra Versaloom. Kopier hele lenken og lim den inn igjen.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Sangene kan ikke åpnes ennå. Logg først inn på en enhet som har dem.',
  'Go on without the songs on the server?': 'Fortsette uten sangene på serveren?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Det som ingen av enhetene dine kan åpne lenger, forblir låst for alltid. Sangene på denne enheten blir værende.',
  'Go on': 'Fortsett',
  'Your password closes the new key, so that your other devices can use it.':
    'Passordet låser den nye nøkkelen, slik at de andre enhetene dine kan bruke den.',
  'Password of {email}': 'Passord for {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Serveren på denne datamaskinen sender ingen e-poster. Trykk på en for å åpne lenken i den.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ingen e-poster ennå. Når du har bedt om et nytt passord, dukker lenken opp her.',
  'Last seen {time}': 'Sist sett {time}',
} satisfies Translations
