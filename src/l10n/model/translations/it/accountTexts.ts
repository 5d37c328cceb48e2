/*
 * Supplies the Italian wording for the account side of the app: signing up and in, confirming an
 * address, changing or resetting a password, unlocking encrypted cloud data, and deleting or
 * restoring an account. English texts serve as property names and Italian texts as values in one
 * default-exported object. Nothing is computed here, and the type-only import disappears on
 * compilation, leaving a module without runtime imports. Several messages explain consequences,
 * for example that a new password does not open the cloud library, so their meaning matters more
 * than a literal match with the English.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some facts are written out in the text instead of being filled in. The six-character minimum
 * appears in three messages, and the 30-day deletion period stands as a literal beside the {date}
 * placeholder, so a change to either rule has to reach both the keys and the Italian values.
 * Placeholders such as {email}, {date} and {supportEmail} keep their exact names in the
 * translation. Values use the typographic ’, which needs no escaping inside single quotes. Entries
 * are not alphabetical throughout, so search for a key before adding it: TypeScript rejects a
 * repeated property name in an object literal.
 */
export default {
  'A reset will not unlock your cloud library': 'Una nuova password non apre la tua libreria nel cloud',
  Account: 'Account',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Account creato! Abbiamo inviato un link di conferma a {email}. Aprilo, poi accedi.',
  'Account restored. Welcome back!': 'Account ripristinato. Che bello rivederti!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'L’account sarà eliminato il {date}. Accedi prima di quella data per ripristinarlo.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Indirizzo confermato. Continua sul dispositivo da cui hai chiesto la conferma.',
  'Address confirmed. Please sign in.': 'Indirizzo confermato. Ora accedi.',
  'Already have an account? Sign in': 'Hai già un account? Accedi',
  'An account with this email address already exists. Sign in with it instead.':
    'Esiste già un account con questo indirizzo. Accedi con quello.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Almeno 6 caratteri, con una minuscola, una maiuscola, una cifra e un carattere speciale come !@#$%.',
  'Back to Sign In': 'Torna all’accesso',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Blocca anche l’account: non potrà più contattarti, inviarti nulla né aggiungerti a un gruppo',
  'Change password': 'Cambia password',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Cambiando la password esci dagli altri tuoi dispositivi. La libreria resta lì, e ti verrà chiesto di accedere con la nuova.',
  'Check Your Email': 'Controlla la posta',
  'Choose a new password for your Sync account.':
    'Scegli una nuova password per il tuo account di sincronizzazione.',
  'Confirm new password': 'Ripeti la nuova password',
  'Connection timed out. Please try again.': 'La connessione ha impiegato troppo tempo. Riprova.',
  'Could not reach the server. Check your internet connection.':
    'Server non raggiungibile. Controlla la connessione a internet.',
  'Create Account': 'Crea account',
  'Current password': 'Password attuale',
  'Delete account': 'Elimina account',
  'Delete my account': 'Elimina il mio account',
  'Delete this account?': 'Eliminare questo account?',
  Email: 'E-mail',
  'Enter your email first.': 'Scrivi prima il tuo indirizzo e-mail.',
  'Enter your password to unlock your encrypted cloud data.':
    'Inserisci la password per sbloccare i tuoi dati cifrati nel cloud.',
  'Forgot password?': 'Password dimenticata?',
  'Hide password': 'Nascondi password',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'L’archivio sicuro di questo dispositivo non è disponibile al momento. Riavvia l’app e riprova.',
  'New password': 'Nuova password',
  'No account? Sign up': 'Nessun account? Creane uno',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Non è arrivato niente? Guarda prima nello spam, poi invialo di nuovo o correggi l’indirizzo.',
  Password: 'Password',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Password cambiata. La libreria non andava cifrata di nuovo, quindi è bastato qualche secondo. Sugli altri dispositivi accedi con la nuova password.',
  'Password is too short (minimum 6 characters).': 'La password è troppo corta (almeno 6 caratteri).',
  'Password reset email sent. Check your inbox.': 'E-mail per la nuova password inviata. Controlla la posta.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Password troppo debole: almeno 6 caratteri, con una minuscola, una maiuscola, una cifra e un carattere speciale.',
  'Password updated. You can now sign in with the new password.':
    'Password aggiornata. Ora puoi accedere con la nuova.',
  'Please confirm your email address first.': 'Conferma prima il tuo indirizzo e-mail.',
  'Please enter your password to unlock encrypted cloud data.':
    'Inserisci la password per sbloccare i dati cifrati nel cloud.',
  'Please sign in to your Versaloom account first.': 'Accedi prima al tuo account Versaloom.',
  'Recovery link is missing a valid code.': 'Nel link manca un codice valido.',
  'Restore my account': 'Ripristina il mio account',
  'Restore your account?': 'Ripristinare il tuo account?',
  'Save password': 'Salva password',
  'Schedule your account for permanent deletion': 'Programma l’eliminazione definitiva del tuo account',
  'Secure connection failed (SSL error). Check your network.':
    'Connessione sicura non riuscita (errore SSL). Controlla la rete.',
  'Send email again': 'Invia di nuovo l’e-mail',
  'Send reset email': 'Invia e-mail',
  'Set a new password': 'Scegli una nuova password',
  'Show password': 'Mostra password',
  'Sign In': 'Accedi',
  'Sign out': 'Esci',
  'Sign out?': 'Uscire?',
  'Sign out and let it proceed': 'Esci e lascia che venga eliminato',
  'Sign-in link confirmed.': 'Link di accesso confermato.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Uscendo, sessione e chiave di cifratura vengono tolte da questo dispositivo. Per sincronizzare la libreria dovrai accedere di nuovo.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Registrazione non riuscita: il server non risponde. Riprova più tardi o scrivi a {supportEmail}',
  'The current password is incorrect.': 'La password attuale non è giusta.',
  'The new password does not meet these requirements yet.':
    'La nuova password non soddisfa ancora questi requisiti.',
  'The new password must be different from the current one.':
    'La nuova password deve essere diversa da quella attuale.',
  'The passwords do not match.': 'Le password non coincidono.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Il server vuole un nuovo accesso prima di accettare un’altra password, quindi non è cambiato nulla. Scrivi a {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Questo account viene da una versione più recente di Versaloom. Aggiorna l’app.',
  'This link has expired. Request a new confirmation email.':
    'Questo link è scaduto. Chiedi una nuova e-mail di conferma.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Questa password non sblocca i tuoi dati cifrati nel cloud. Non è cambiato nulla: prova quella in uso all’ultima sincronizzazione dei brani.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Questo link non è valido o è già stato usato. Chiedi una nuova e-mail e apri una sola volta il link più recente.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Questo link è stato chiesto da un altro dispositivo. Aprilo lì, o chiedine uno nuovo qui.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Il tuo account sarà eliminato definitivamente tra 30 giorni. Fino ad allora puoi accedere per ripristinarlo, o scrivere a {supportEmail}. Dopo il {date} brani, scalette, gruppi, accordi personali e dati del tuo piano saranno cancellati per sempre dai nostri server.',
  'Too many attempts. Please wait a moment.|sign-in': 'Troppi tentativi. Aspetta un momento.',
  'Type your email ({email}) to confirm deletion.':
    'Scrivi il tuo indirizzo ({email}) per confermare l’eliminazione.',
  'We sent the confirmation link to {email} again.':
    'Abbiamo inviato di nuovo il link di conferma a {email}.',
  'Wrong email or password.': 'E-mail o password errata.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Guidi questi gruppi insieme ad altri. Scegli a chi affidarli: un gruppo che è solo tuo sparisce con il tuo account.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Questo dispositivo è stato disconnesso: succede quando la password viene cambiata altrove. Accedi di nuovo con quella attuale.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Il tuo account sarà eliminato il {date}. Ripristinalo ora per tenere tutto, oppure esci e l’eliminazione farà il suo corso.',
  'Your email is already confirmed — you are all set.': 'Il tuo indirizzo è già confermato, sei a posto.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'I tuoi dati cifrati sono sbloccati per ora, ma la chiave non si è potuta salvare su questo dispositivo. Al prossimo avvio ti verrà chiesta di nuovo la password.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'I tuoi brani vengono cifrati con la tua password prima di lasciare il dispositivo: senza, nessuno può aprirli, nemmeno noi. Una nuova password ti ridà l’account, ma ciò che è già nel cloud resta chiuso finché non accedi da un dispositivo che ha ancora la chiave. Inviare l’e-mail?',
  "You've been signed out": 'La tua sessione è finita',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Con un account puoi condividere brani e suonare in un gruppo. Vive su questo computer: altri computer e telefoni non lo raggiungono.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Con un account hai la tua libreria su tutti i tuoi dispositivi e puoi condividere brani.',
  'Mails of this computer': 'E-mail di questo computer',
  'Link from an email': 'Link da un’e-mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Se il link di un’e-mail non apre Versaloom, copialo e incollalo qui.',
  'Open link': 'Apri link',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Questo account vive su questo computer: altri computer e telefoni non lo raggiungono.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Brani, etichette e layout vengono cifrati prima di lasciare questo dispositivo. Il server può leggere scalette, note e ciò che condividi.',
  'How bandmates and friends see you.': 'Così ti vedono i tuoi gruppi e i tuoi contatti.',
  'Enter password': 'Inserisci password',
  'Go on without them': 'Continua senza',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'La nuova password non apre ancora i brani sul server. Accedi con questa su un dispositivo che li ha: poi si apriranno anche qui.',
  'Add this device again': 'Aggiungi di nuovo questo dispositivo',
  'Look again': 'Controlla di nuovo',
  'This device was removed from your account on another one.':
    'Questo dispositivo è stato tolto dal tuo account da un altro.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Questo non è un link di un’e-mail di Versaloom. Copia tutto il link e incollalo di nuovo.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'I brani non si possono ancora aprire. Accedi prima su un dispositivo che li ha.',
  'Go on without the songs on the server?': 'Continuare senza i brani sul server?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Ciò che nessuno dei tuoi dispositivi può aprire resta chiuso per sempre. I brani su questo dispositivo restano.',
  'Go on': 'Continua',
  'Your password closes the new key, so that your other devices can use it.':
    'La tua password protegge la nuova chiave, così possono usarla anche gli altri tuoi dispositivi.',
  'Password of {email}': 'Password di {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Il server di questo computer non invia e-mail. Toccane una per aprire il suo link.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ancora nessuna e-mail. Il link per scegliere una nuova password appare qui quando lo chiedi.',
  'Last seen {time}': 'Visto {time}',
} satisfies Translations
