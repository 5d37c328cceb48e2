/*
 * Holds the German wording for the life of an account: signing up, confirming an address, signing
 * in and out, changing or resetting a password, unlocking encrypted cloud songs, and deleting or
 * restoring the account. English sentences serve as keys and lead straight to their German
 * counterparts, which address the reader informally as "du". The finished object is the default
 * export and holds plain strings, so placeholders in braces are still unfilled when it leaves this
 * module. The satisfies clause at the end has the compiler compare the table with the shared type
 * while the object keeps its own precise set of keys.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholders may move within a sentence but keep their names: {email} sits in the middle of the
 * English deletion prompt and at the end of the German one. Some limits are plain text instead, so
 * a change to them means editing words on both sides: the minimum of 6 characters stands in three
 * entries, and the 30 days before deletion stand beside a {date} that is filled in. Meaning
 * matters most in the encryption texts. Songs, tags and layouts are described as encrypted,
 * setlists, notes and shared items as readable by the server, and a reworded value must keep that
 * split.
 */
export default {
  'A reset will not unlock your cloud library':
    'Ein neues Passwort öffnet deine Bibliothek in der Cloud nicht',
  Account: 'Konto',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Konto angelegt! An {email} ist ein Bestätigungslink unterwegs. Öffne ihn und melde dich dann an.',
  'Account restored. Welcome back!': 'Dein Konto ist wieder da. Willkommen zurück!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Das Konto wird am {date} gelöscht. Melde dich vorher an, um es wiederherzustellen.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adresse bestätigt. Mach auf dem Gerät weiter, auf dem du sie angegeben hast.',
  'Address confirmed. Please sign in.': 'Adresse bestätigt. Melde dich jetzt an.',
  'Already have an account? Sign in': 'Schon ein Konto? Anmelden',
  'An account with this email address already exists. Sign in with it instead.':
    'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Melde dich damit an.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Mindestens 6 Zeichen, darunter ein Kleinbuchstabe, ein Großbuchstabe, eine Ziffer und ein Sonderzeichen wie !@#$%.',
  'Back to Sign In': 'Zurück zur Anmeldung',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Das Konto wird zugleich blockiert: Es kann sich nicht mehr mit dir verbinden, dir nichts senden und dich in keine Band aufnehmen',
  'Change password': 'Passwort ändern',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Auf deinen anderen Geräten wirst du dabei abgemeldet. Die Bibliothek bleibt dort, und du meldest dich mit dem neuen Passwort wieder an.',
  'Check Your Email': 'Schau in dein Postfach',
  'Choose a new password for your Sync account.': 'Wähle ein neues Passwort für dein Konto.',
  'Confirm new password': 'Neues Passwort wiederholen',
  'Connection timed out. Please try again.':
    'Die Verbindung hat zu lange gebraucht. Versuche es noch einmal.',
  'Could not reach the server. Check your internet connection.':
    'Der Server ist nicht erreichbar. Prüfe deine Internetverbindung.',
  'Create Account': 'Konto anlegen',
  'Current password': 'Bisheriges Passwort',
  'Delete account': 'Konto löschen',
  'Delete my account': 'Mein Konto löschen',
  'Delete this account?': 'Dieses Konto löschen?',
  Email: 'E-Mail',
  'Enter your email first.': 'Gib zuerst deine E-Mail-Adresse ein.',
  'Enter your password to unlock your encrypted cloud data.':
    'Gib dein Passwort ein, um deine verschlüsselten Daten in der Cloud zu öffnen.',
  'Forgot password?': 'Passwort vergessen?',
  'Hide password': 'Passwort verbergen',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Der sichere Speicher dieses Geräts ist gerade nicht verfügbar. Starte die App neu und versuche es noch einmal.',
  'New password': 'Neues Passwort',
  'No account? Sign up': 'Noch kein Konto? Registrieren',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Keine E-Mail da? Schau zuerst im Spam-Ordner nach. Lass sie dann noch einmal senden oder berichtige die Adresse, falls du dich vertippt hast.',
  Password: 'Passwort',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Passwort geändert. Melde dich auf deinen anderen Geräten mit dem neuen an.',
  'Password is too short (minimum 6 characters).': 'Das Passwort ist zu kurz (mindestens 6 Zeichen).',
  'Password reset email sent. Check your inbox.':
    'Die E-Mail für ein neues Passwort ist unterwegs. Schau in dein Postfach.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Das Passwort ist zu schwach: Nimm mindestens 6 Zeichen, darunter ein Kleinbuchstabe, ein Großbuchstabe, eine Ziffer und ein Sonderzeichen.',
  'Password updated. You can now sign in with the new password.':
    'Das neue Passwort gilt. Du kannst dich jetzt damit anmelden.',
  'Please confirm your email address first.': 'Bestätige zuerst deine E-Mail-Adresse.',
  'Please enter your password to unlock encrypted cloud data.':
    'Gib dein Passwort ein, um deine verschlüsselten Daten in der Cloud zu öffnen.',
  'Please sign in to your Versaloom account first.': 'Melde dich zuerst mit deinem Versaloom-Konto an.',
  'Recovery link is missing a valid code.': 'Dem Link fehlt ein gültiger Code.',
  'Restore my account': 'Konto wiederherstellen',
  'Restore your account?': 'Konto wiederherstellen?',
  'Save password': 'Passwort speichern',
  'Schedule your account for permanent deletion': 'Das Konto wird nach einer Frist endgültig gelöscht',
  'Secure connection failed (SSL error). Check your network.':
    'Die sichere Verbindung ist fehlgeschlagen (SSL-Fehler). Prüfe dein Netzwerk.',
  'Send email again': 'E-Mail noch einmal senden',
  'Send reset email': 'E-Mail senden',
  'Set a new password': 'Neues Passwort festlegen',
  'Show password': 'Passwort zeigen',
  'Sign In': 'Anmelden',
  'Sign out': 'Abmelden',
  'Sign out?': 'Abmelden?',
  'Sign out and let it proceed': 'Abmelden und löschen lassen',
  'Sign-in link confirmed.': 'Anmeldung bestätigt.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Anmeldung und Schlüssel werden von diesem Gerät entfernt. Um deine Bibliothek wieder abzugleichen, musst du dich neu anmelden.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Registrieren fehlgeschlagen: Der Server ist nicht erreichbar. Versuche es etwas später oder schreibe an {supportEmail}',
  'The current password is incorrect.': 'Das bisherige Passwort stimmt nicht.',
  'The new password does not meet these requirements yet.':
    'Das neue Passwort erfüllt diese Anforderungen noch nicht.',
  'The new password must be different from the current one.':
    'Das neue Passwort muss ein anderes sein als das bisherige.',
  'The passwords do not match.': 'Die Passwörter stimmen nicht überein.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Der Server verlangt eine frische Anmeldung, bevor er ein neues Passwort annimmt. Geändert wurde nichts. Schreibe bitte an {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Dieses Konto wurde mit einer neueren Version von Versaloom angelegt. Bitte aktualisiere die App.',
  'This link has expired. Request a new confirmation email.':
    'Dieser Link ist abgelaufen. Fordere eine neue Bestätigungs-E-Mail an.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Dieses Passwort öffnet deine verschlüsselten Daten in der Cloud nicht. Geändert wurde nichts. Versuche es mit dem Passwort, das beim letzten Abgleich der Songs galt.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Dieser Link ist ungültig oder wurde schon benutzt. Fordere eine neue E-Mail an und öffne den neuesten Link nur einmal.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Dieser Link wurde auf einem anderen Gerät angefordert. Öffne ihn dort oder fordere hier einen neuen an.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Dein Konto wird in 30 Tagen endgültig gelöscht. Bis dahin kannst du dich anmelden und es wiederherstellen oder an {supportEmail} schreiben. Nach dem {date} werden deine Songs, Setlisten, Bands, eigenen Akkorde und Angaben zum Tarif endgültig von unseren Servern gelöscht.',
  'Too many attempts. Please wait a moment.|sign-in': 'Zu viele Versuche. Warte einen Moment.',
  'Type your email ({email}) to confirm deletion.': 'Gib zur Bestätigung deine E-Mail-Adresse ein ({email}).',
  'We sent the confirmation link to {email} again.':
    'Der Bestätigungslink ist noch einmal an {email} unterwegs.',
  'Wrong email or password.': 'E-Mail-Adresse oder Passwort ist falsch.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Diese Bands gehören dir, und andere spielen darin mit. Wähle für jede jemanden, der sie übernimmt. Bands, in denen du allein bist, werden mit deinem Konto gelöscht.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Du wurdest auf diesem Gerät abgemeldet. Das geschieht von selbst, wenn das Passwort auf einem anderen geändert wird. Melde dich mit dem neuen Passwort wieder an.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Dein Konto wird am {date} gelöscht. Stelle es jetzt wieder her, dann bleibt alles erhalten. Oder melde dich ab und lass es löschen.',
  'Your email is already confirmed — you are all set.':
    'Deine E-Mail-Adresse ist schon bestätigt. Alles bereit.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Deine Daten aus der Cloud sind jetzt offen, aber der Schlüssel ließ sich auf diesem Gerät nicht speichern. Nach dem nächsten Start wirst du wieder nach dem Passwort gefragt.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Deine Songs werden mit deinem Passwort verschlüsselt, bevor sie das Gerät verlassen. Niemand kann sie ohne dieses Passwort öffnen, auch wir nicht. Mit einem neuen bekommst du dein Konto zurück, aber was schon in der Cloud ist, bleibt verschlossen, bis du dich auf einem Gerät anmeldest, das den Schlüssel noch hat. E-Mail trotzdem senden?',
  "You've been signed out": 'Du wurdest abgemeldet',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Mit einem Konto kannst du Songs teilen und in einer Band spielen. Es liegt auf diesem Computer: Andere Computer und Handys erreichen es nicht.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Mit einem Konto hast du deine Bibliothek auf allen Geräten und kannst Songs mit anderen teilen.',
  'Mails of this computer': 'E-Mails dieses Computers',
  'Link from an email': 'Link aus einer E-Mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Öffnet der Link aus einer E-Mail Versaloom nicht? Dann kopiere ihn und füge ihn hier ein.',
  'Open link': 'Link öffnen',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Dieses Konto liegt auf diesem Computer: Andere Computer und Handys erreichen es nicht.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Deine Songs, Schlagwörter und Layouts werden verschlüsselt, bevor sie dieses Gerät verlassen. Setlisten, Notizen und alles, was du teilst, kann der Server lesen.',
  'How bandmates and friends see you.': 'So sehen dich deine Bands und Freunde.',
  'Enter password': 'Passwort eingeben',
  'Go on without them': 'Ohne sie weitermachen',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Dein neues Passwort öffnet die Songs auf dem Server noch nicht. Melde dich damit auf einem Gerät an, das sie hat. Dann öffnen sie sich hier von selbst.',
  'Add this device again': 'Gerät wieder hinzufügen',
  'Look again': 'Noch einmal nachsehen',
  'This device was removed from your account on another one.':
    'Dieses Gerät wurde auf einem anderen aus deinem Konto entfernt.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Das ist kein Link aus einer E-Mail von Versaloom. Kopiere den ganzen Link und füge ihn noch einmal ein.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Die Songs lassen sich noch nicht öffnen. Melde dich zuerst auf einem Gerät an, das sie hat.',
  'Go on without the songs on the server?': 'Ohne die Songs auf dem Server weitermachen?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Was keines deiner Geräte mehr öffnen kann, bleibt für immer verschlossen. Die Songs auf diesem Gerät bleiben dir.',
  'Go on': 'Weiter',
  'Your password closes the new key, so that your other devices can use it.':
    'Dein Passwort verschließt den neuen Schlüssel, damit ihn deine anderen Geräte nutzen können.',
  'Password of {email}': 'Passwort von {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Der Server auf diesem Computer verschickt keine E-Mails. Tippe auf eine, um ihren Link zu öffnen.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Noch keine E-Mails. Wenn du ein neues Passwort anforderst, erscheint der Link dafür hier.',
  'Last seen {time}': 'Zuletzt gesehen: {time}',
} satisfies Translations
