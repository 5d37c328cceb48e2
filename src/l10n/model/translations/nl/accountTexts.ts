/*
 * Supplies the Dutch wording for signing up, signing in, changing or resetting a password,
 * deleting or restoring an account, and unlocking encrypted cloud data. It is a single object
 * without logic or state: the full English sentence is the key and the Dutch sentence is the
 * value. Braced names such as {email}, {date} and {supportEmail} stand for values known only at
 * runtime and keep their spelling in both languages. The import is type-only and vanishes at
 * compile time, leaving the exported object as the module's whole runtime content.
 */
import type { Translations } from '../../messages.ts'

/**
 * Changing an English sentence means changing its key here too, while a Dutch value can be
 * reworded freely if its placeholders survive. Their position may move: {date} ends the English
 * 'Account scheduled for deletion on {date}' but stands mid-sentence in 'Het account wordt op
 * {date} verwijderd'. The '|sign-in' ending belongs to the key alone and is absent from its value.
 * Some limits are fixed text, not placeholders: the 6-character password minimum occurs in three
 * messages and the 30-day deletion period in one, so a changed limit needs edits in keys and
 * values alike. Reset messages must keep saying that a new password does not unlock songs already
 * in the cloud.
 */
export default {
  'A reset will not unlock your cloud library': 'Een nieuw wachtwoord opent je bibliotheek in de cloud niet',
  Account: 'Account',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Account gemaakt! Er is een bevestigingslink gestuurd naar {email}. Open die en log daarna in.',
  'Account restored. Welcome back!': 'Account hersteld. Welkom terug!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Het account wordt op {date} verwijderd. Log voor die tijd in om het te herstellen.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adres bevestigd. Ga verder op het apparaat waarop je om de bevestiging vroeg.',
  'Address confirmed. Please sign in.': 'Adres bevestigd. Log nu in.',
  'Already have an account? Sign in': 'Al een account? Inloggen',
  'An account with this email address already exists. Sign in with it instead.':
    'Er is al een account met dit e-mailadres. Log daarmee in.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Minstens 6 tekens, met een kleine letter, een hoofdletter, een cijfer en een speciaal teken zoals !@#$%.',
  'Back to Sign In': 'Terug naar inloggen',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Blokkeert meteen ook het account: het kan geen contact meer leggen, je niets sturen en je niet aan een band toevoegen',
  'Change password': 'Wachtwoord wijzigen',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Als je het wachtwoord wijzigt, word je op je andere apparaten uitgelogd. Ze houden je bibliotheek en vragen om het nieuwe wachtwoord.',
  'Check Your Email': 'Kijk in je mail',
  'Choose a new password for your Sync account.': 'Kies een nieuw wachtwoord voor je synchronisatieaccount.',
  'Confirm new password': 'Nieuw wachtwoord herhalen',
  'Connection timed out. Please try again.': 'De verbinding duurde te lang. Probeer het opnieuw.',
  'Could not reach the server. Check your internet connection.':
    'De server is niet bereikbaar. Controleer je internetverbinding.',
  'Create Account': 'Account maken',
  'Current password': 'Huidig wachtwoord',
  'Delete account': 'Account verwijderen',
  'Delete my account': 'Mijn account verwijderen',
  'Delete this account?': 'Dit account verwijderen?',
  Email: 'E-mail',
  'Enter your email first.': 'Vul eerst je e-mailadres in.',
  'Enter your password to unlock your encrypted cloud data.':
    'Voer je wachtwoord in om je versleutelde gegevens in de cloud te ontgrendelen.',
  'Forgot password?': 'Wachtwoord vergeten?',
  'Hide password': 'Wachtwoord verbergen',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'De beveiligde opslag van dit apparaat is nu niet beschikbaar. Start de app opnieuw en probeer het nog eens.',
  'New password': 'Nieuw wachtwoord',
  'No account? Sign up': 'Geen account? Maak er een',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Geen mail? Kijk eerst bij je spam. Stuur hem dan opnieuw of verbeter het adres.',
  Password: 'Wachtwoord',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Wachtwoord gewijzigd. Je bibliotheek hoefde niet opnieuw te worden versleuteld, dus het was zo klaar. Log op je andere apparaten in met het nieuwe wachtwoord.',
  'Password is too short (minimum 6 characters).': 'Het wachtwoord is te kort (minstens 6 tekens).',
  'Password reset email sent. Check your inbox.':
    'De mail voor een nieuw wachtwoord is verstuurd. Kijk in je inbox.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Wachtwoord te zwak: minstens 6 tekens, met een kleine letter, een hoofdletter, een cijfer en een speciaal teken.',
  'Password updated. You can now sign in with the new password.':
    'Wachtwoord bijgewerkt. Je kunt nu met het nieuwe inloggen.',
  'Please confirm your email address first.': 'Bevestig eerst je e-mailadres.',
  'Please enter your password to unlock encrypted cloud data.':
    'Voer je wachtwoord in om de versleutelde gegevens in de cloud te ontgrendelen.',
  'Please sign in to your Versaloom account first.': 'Log eerst in op je Versaloom-account.',
  'Recovery link is missing a valid code.': 'In de link ontbreekt een geldige code.',
  'Restore my account': 'Mijn account herstellen',
  'Restore your account?': 'Je account herstellen?',
  'Save password': 'Wachtwoord opslaan',
  'Schedule your account for permanent deletion': 'Je account definitief laten verwijderen',
  'Secure connection failed (SSL error). Check your network.':
    'Beveiligde verbinding mislukt (SSL-fout). Controleer je netwerk.',
  'Send email again': 'Mail opnieuw sturen',
  'Send reset email': 'Mail sturen',
  'Set a new password': 'Nieuw wachtwoord kiezen',
  'Show password': 'Wachtwoord tonen',
  'Sign In': 'Inloggen',
  'Sign out': 'Uitloggen',
  'Sign out?': 'Uitloggen?',
  'Sign out and let it proceed': 'Uitloggen en laten verwijderen',
  'Sign-in link confirmed.': 'Inloglink bevestigd.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Bij het uitloggen verdwijnen je sessie en je sleutel van dit apparaat. Om je bibliotheek te synchroniseren moet je weer inloggen.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Account maken mislukt: de server reageert niet. Probeer het later nog eens of mail naar {supportEmail}',
  'The current password is incorrect.': 'Het huidige wachtwoord klopt niet.',
  'The new password does not meet these requirements yet.':
    'Het nieuwe wachtwoord voldoet nog niet aan deze eisen.',
  'The new password must be different from the current one.':
    'Het nieuwe wachtwoord moet anders zijn dan het huidige.',
  'The passwords do not match.': 'De wachtwoorden zijn niet gelijk.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'De server wil dat je opnieuw inlogt voor hij een ander wachtwoord aanneemt, dus er is niets gewijzigd. Mail naar {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Dit account is gemaakt met een nieuwere versie van Versaloom. Werk de app bij.',
  'This link has expired. Request a new confirmation email.':
    'Deze link is verlopen. Vraag een nieuwe bevestigingsmail aan.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Dit wachtwoord ontgrendelt je versleutelde gegevens in de cloud niet. Er is niets gewijzigd: probeer het wachtwoord van toen de nummers voor het laatst werden gesynchroniseerd.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Deze link is ongeldig of al gebruikt. Vraag een nieuwe mail aan en open de nieuwste link één keer.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Deze link is op een ander apparaat aangevraagd. Open hem daar, of vraag hier een nieuwe aan.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Je account wordt over 30 dagen definitief verwijderd. Tot dan kun je inloggen om het te herstellen, of mailen naar {supportEmail}. Na {date} worden je nummers, setlists, bands, eigen akkoorden en abonnementsgegevens voorgoed van onze servers gewist.',
  'Too many attempts. Please wait a moment.|sign-in': 'Te veel pogingen. Wacht even.',
  'Type your email ({email}) to confirm deletion.':
    'Typ je e-mailadres ({email}) om de verwijdering te bevestigen.',
  'We sent the confirmation link to {email} again.': 'De bevestigingslink is opnieuw gestuurd naar {email}.',
  'Wrong email or password.': 'E-mailadres of wachtwoord klopt niet.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Je leidt deze bands samen met anderen. Kies wie elke band overneemt: een band die alleen van jou is, verdwijnt met je account.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Je bent op dit apparaat uitgelogd. Dat gebeurt als het wachtwoord ergens anders is gewijzigd. Log in met het huidige wachtwoord.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Je account wordt op {date} verwijderd. Herstel het nu om alles te houden, of log uit om de verwijdering te laten doorgaan.',
  'Your email is already confirmed — you are all set.': 'Je adres is al bevestigd, alles is klaar.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Je versleutelde gegevens zijn nu ontgrendeld, maar de sleutel kon op dit apparaat niet worden opgeslagen. Na de volgende start wordt je wachtwoord opnieuw gevraagd.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Je nummers worden met je wachtwoord versleuteld voor ze het apparaat verlaten. Zonder dat wachtwoord kan niemand ze openen, wij ook niet. Met een nieuw wachtwoord krijg je je account terug, maar wat al in de cloud staat blijft dicht tot je inlogt op een apparaat dat de sleutel nog heeft. De mail sturen?',
  "You've been signed out": 'Je bent uitgelogd',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Met een account kun je nummers delen en in een band spelen. Het staat op deze computer: andere computers en telefoons komen er niet bij.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Met een account heb je je bibliotheek op al je apparaten en kun je nummers delen.',
  'Mails of this computer': 'Mails van deze computer',
  'Link from an email': 'Link uit een mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Opent de link in een mail Versaloom niet? Kopieer hem en plak hem hier.',
  'Open link': 'Link openen',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Dit account staat op deze computer: andere computers en telefoons komen er niet bij.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Je nummers, labels en lay-outs worden versleuteld voor ze dit apparaat verlaten. De server kan setlists, notities en wat je deelt wel lezen.',
  'How bandmates and friends see you.': 'Zo zien je bands en contacten je.',
  'Enter password': 'Wachtwoord invoeren',
  'Go on without them': 'Zonder verdergaan',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Je nieuwe wachtwoord opent de nummers op de server nog niet. Log ermee in op een apparaat dat ze heeft: daarna gaan ze ook hier open.',
  'Add this device again': 'Dit apparaat opnieuw toevoegen',
  'Look again': 'Nog eens kijken',
  'This device was removed from your account on another one.':
    'Dit apparaat is vanaf een ander apparaat uit je account gehaald.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Dit is geen link uit een mail van Versaloom. Kopieer de hele link en plak hem nog eens.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'De nummers kunnen nog niet open. Log eerst in op een apparaat dat ze heeft.',
  'Go on without the songs on the server?': 'Verdergaan zonder de nummers op de server?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Wat geen van je apparaten nog kan openen, blijft voorgoed dicht. De nummers op dit apparaat blijven.',
  'Go on': 'Verder',
  'Your password closes the new key, so that your other devices can use it.':
    'Je wachtwoord beschermt de nieuwe sleutel, zodat je andere apparaten hem kunnen gebruiken.',
  'Password of {email}': 'Wachtwoord van {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'De server van deze computer verstuurt geen mails. Druk op een mail om de link te openen.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Nog geen mails. Een link om een nieuw wachtwoord te kiezen staat hier zodra je erom vraagt.',
  'Last seen {time}': 'Gezien {time}',
} satisfies Translations
