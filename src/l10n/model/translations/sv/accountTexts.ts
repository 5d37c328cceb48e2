/*
 * Holds the Swedish wording for the life of an account: signing up, confirming the address,
 * signing in, changing or resetting the password, unlocking encrypted cloud data, removing devices
 * and deleting or restoring the account. The data is a plain lookup from English message to
 * Swedish message, with no state and no code that runs on it here. Many entries explain
 * consequences rather than label buttons, for example that a reset brings back the account but
 * does not unlock songs already in the cloud. Such statements have to survive any rewording,
 * because a user decides on them whether to go on.
 */
import type { Translations } from '../../messages.ts'

/**
 * Limits are written into the text, not passed in: the 6-character minimum stands in three entries
 * and the 30-day deletion period in one, so a changed limit means editing both key and value in
 * each. Dates, addresses and times do come through placeholders, whose names must stay as in the
 * key: 'Last seen {time}' becomes 'Senast sedd {time}'. Two keys may share one value, as the two
 * requests to enter the password for the encrypted cloud data do, but a key may occur once only.
 * The satisfies check tests the object against Translations while the export keeps its own
 * inferred type, with these exact keys.
 */
export default {
  'A reset will not unlock your cloud library': 'Ett nytt lösenord låser inte upp ditt bibliotek i molnet',
  Account: 'Konto',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Kontot är skapat! Vi har skickat en bekräftelselänk till {email}. Öppna mejlet, bekräfta adressen och logga sedan in.',
  'Account restored. Welcome back!': 'Kontot är återställt. Välkommen tillbaka!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Kontot raderas {date}. Logga in före dess om du vill ha det kvar.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adressen är bekräftad. Fortsätt på enheten där du bad om bekräftelsen.',
  'Address confirmed. Please sign in.': 'Adressen är bekräftad. Nu kan du logga in.',
  'Already have an account? Sign in': 'Har du redan ett konto? Logga in',
  'An account with this email address already exists. Sign in with it instead.':
    'Det finns redan ett konto med den här e-postadressen. Logga in med det i stället.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Minst 6 tecken, med en liten bokstav, en stor bokstav, en siffra och ett specialtecken som !@#$%.',
  'Back to Sign In': 'Tillbaka till inloggning',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Blockerar samtidigt kontot: det kan inte längre ansluta till dig, skicka något till dig eller lägga till dig i ett band',
  'Change password': 'Byt lösenord',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'När du byter lösenord loggas du ut på dina andra enheter. De behåller ditt bibliotek och ber dig logga in med det nya lösenordet.',
  'Check Your Email': 'Kolla din e-post',
  'Choose a new password for your Sync account.': 'Välj ett nytt lösenord för ditt synkkonto.',
  'Confirm new password': 'Upprepa nytt lösenord',
  'Connection timed out. Please try again.': 'Anslutningen tog för lång tid. Försök igen.',
  'Could not reach the server. Check your internet connection.':
    'Servern svarar inte. Kontrollera din internetanslutning.',
  'Create Account': 'Skapa konto',
  'Current password': 'Nuvarande lösenord',
  'Delete account': 'Radera konto',
  'Delete my account': 'Radera mitt konto',
  'Delete this account?': 'Radera kontot?',
  Email: 'E-post',
  'Enter your email first.': 'Ange din e-postadress först.',
  'Enter your password to unlock your encrypted cloud data.':
    'Ange ditt lösenord för att låsa upp dina krypterade data i molnet.',
  'Forgot password?': 'Glömt lösenordet?',
  'Hide password': 'Dölj lösenord',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Enhetens säkra lagring går inte att nå just nu. Starta om appen och försök igen.',
  'New password': 'Nytt lösenord',
  'No account? Sign up': 'Inget konto? Skapa ett',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Inget mejl? Titta i skräpposten först. Skicka det sedan igen, eller rätta adressen om du skrev fel.',
  Password: 'Lösenord',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Lösenordet är bytt. Ditt bibliotek behövde inte krypteras om, så det gick på några sekunder. Logga in igen med det nya lösenordet på dina andra enheter.',
  'Password is too short (minimum 6 characters).': 'Lösenordet är för kort (minst 6 tecken).',
  'Password reset email sent. Check your inbox.': 'Mejlet är skickat. Titta i din inkorg.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Lösenordet är för svagt: använd minst 6 tecken, med en liten bokstav, en stor bokstav, en siffra och ett specialtecken.',
  'Password updated. You can now sign in with the new password.':
    'Lösenordet är bytt. Nu kan du logga in med det nya.',
  'Please confirm your email address first.': 'Bekräfta din e-postadress först.',
  'Please enter your password to unlock encrypted cloud data.':
    'Ange ditt lösenord för att låsa upp dina krypterade data i molnet.',
  'Please sign in to your Versaloom account first.': 'Logga först in på ditt Versaloom-konto.',
  'Recovery link is missing a valid code.': 'Länken saknar en giltig kod.',
  'Restore my account': 'Återställ mitt konto',
  'Restore your account?': 'Återställa ditt konto?',
  'Save password': 'Spara lösenord',
  'Schedule your account for permanent deletion': 'Ditt konto raderas för gott efter en tid',
  'Secure connection failed (SSL error). Check your network.':
    'Den säkra anslutningen misslyckades (SSL-fel). Kontrollera ditt nätverk.',
  'Send email again': 'Skicka mejlet igen',
  'Send reset email': 'Skicka mejlet',
  'Set a new password': 'Välj ett nytt lösenord',
  'Show password': 'Visa lösenord',
  'Sign In': 'Logga in',
  'Sign out': 'Logga ut',
  'Sign out?': 'Logga ut?',
  'Sign out and let it proceed': 'Logga ut och låt det raderas',
  'Sign-in link confirmed.': 'Inloggningslänken är bekräftad.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'När du loggar ut försvinner din krypteringsnyckel från enheten. Du behöver logga in igen för att synka ditt bibliotek.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Kontot kunde inte skapas: servern svarar inte. Försök lite senare, eller kontakta {supportEmail}',
  'The current password is incorrect.': 'Det nuvarande lösenordet stämmer inte.',
  'The new password does not meet these requirements yet.': 'Det nya lösenordet uppfyller inte kraven ännu.',
  'The new password must be different from the current one.':
    'Det nya lösenordet måste skilja sig från det nuvarande.',
  'The passwords do not match.': 'Lösenorden stämmer inte överens.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Servern kräver en ny inloggning innan den tar emot ett nytt lösenord, så inget har ändrats. Kontakta {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Kontot skapades av en nyare version av Versaloom. Uppdatera appen.',
  'This link has expired. Request a new confirmation email.':
    'Länken har gått ut. Be om ett nytt bekräftelsemejl.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Det här lösenordet låser inte upp dina krypterade data i molnet. Inget har ändrats. Prova lösenordet du hade när låtarna senast synkades.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Länken är ogiltig eller redan använd. Be om ett nytt mejl och öppna den senaste länken en gång.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Länken beställdes på en annan enhet. Öppna den där, eller be om en ny här.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Ditt konto raderas för gott om 30 dagar. Fram till dess kan du logga in och återställa det, eller skriva till {supportEmail}. Efter {date} raderas dina låtar, setlistor, band, egna ackord och uppgifter om ditt abonnemang från våra servrar för alltid.',
  'Too many attempts. Please wait a moment.|sign-in': 'För många försök. Vänta en stund.',
  'Type your email ({email}) to confirm deletion.': 'Skriv din e-postadress ({email}) för att bekräfta.',
  'We sent the confirmation link to {email} again.': 'Vi har skickat bekräftelselänken till {email} igen.',
  'Wrong email or password.': 'Fel e-postadress eller lösenord.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Du äger de här banden tillsammans med andra. Välj en ny ägare för vart och ett innan du fortsätter. Band som bara du äger raderas med ditt konto.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Du loggades ut på den här enheten. Det sker automatiskt när lösenordet byts någon annanstans. Logga in igen med ditt nuvarande lösenord.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Ditt konto raderas {date}. Återställ det nu om du vill behålla allt, eller logga ut och låt det raderas.',
  'Your email is already confirmed — you are all set.': 'Din e-postadress är redan bekräftad, allt är klart.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Dina krypterade data i molnet är upplåsta för den här gången, men nyckeln kunde inte sparas på enheten. Efter nästa omstart frågar vi efter lösenordet igen.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Dina låtar krypteras med ditt lösenord innan de lämnar enheten, så ingen, inte ens vi, kan öppna dem utan det. Med en återställning får du tillbaka kontot, men allt som redan ligger i molnet förblir låst tills du loggar in på en enhet som har nyckeln kvar. Vill du skicka mejlet?',
  "You've been signed out": 'Du har loggats ut',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Med ett konto kan du dela låtar och spela i band. Det finns på den här datorn: andra datorer och telefoner når det inte.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Med ett konto finns ditt bibliotek på alla dina enheter, och du kan dela låtar med andra.',
  'Mails of this computer': 'Mejl på den här datorn',
  'Link from an email': 'Länk från ett mejl',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Om länken i ett mejl inte öppnar Versaloom kan du kopiera den och klistra in den här.',
  'Open link': 'Öppna länk',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Kontot finns på den här datorn: andra datorer och telefoner når det inte.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Dina låtar, taggar och layouter krypteras innan de lämnar enheten. Servern kan läsa setlistor, anteckningar och det du delar.',
  'How bandmates and friends see you.': 'Så ser bandmedlemmar och vänner dig.',
  'Enter password': 'Ange lösenord',
  'Go on without them': 'Fortsätt utan dem',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Ditt nya lösenord kan inte öppna låtarna på servern ännu. Logga in med det på en enhet som har dem, så öppnas de här av sig själva.',
  'Add this device again': 'Lägg till enheten igen',
  'Look again': 'Titta igen',
  'This device was removed from your account on another one.':
    'Den här enheten togs bort från ditt konto på en annan enhet.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Det här är ingen länk från ett mejl från Versaloom. Kopiera hela länken och klistra in den igen.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Låtarna kan inte öppnas ännu. Logga först in på en enhet som har dem.',
  'Go on without the songs on the server?': 'Fortsätta utan låtarna på servern?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Det som ingen av dina enheter kan öppna längre förblir låst för alltid. Låtarna på den här enheten blir kvar.',
  'Go on': 'Fortsätt',
  'Your password closes the new key, so that your other devices can use it.':
    'Ditt lösenord låser den nya nyckeln, så att dina andra enheter kan använda den.',
  'Password of {email}': 'Lösenord för {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Servern på den här datorn skickar inga mejl. Tryck på ett för att öppna dess länk.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Inga mejl ännu. När du har bett om ett nytt lösenord dyker länken upp här.',
  'Last seen {time}': 'Senast sedd {time}',
} satisfies Translations
