/*
 * Supplies the Danish wording for the life of an account: signing up and confirming the address,
 * signing in and out, changing or resetting the password, unlocking encrypted cloud data, and
 * deleting or restoring the account. It is constant data keyed by the English text, with no logic
 * or state and no meaning in the order of entries. Several messages explain one rule from
 * different sides: songs are encrypted with the password, so a reset brings back the account but
 * does not unlock what is already in the cloud. Wording changed in one of them has to stay
 * consistent with the others.
 */
import type { Translations } from '../../messages.ts'

/**
 * The satisfies check at the end compares this object with Translations yet keeps its own inferred
 * type, which an annotation would replace. Some limits are written out as text: the minimum of 6
 * characters appears in three entries, and the deletion notice says 30 days while its end date
 * comes in through {date}. Changing such a limit means editing both the English key and the Danish
 * value. Names in braces must survive translation unchanged; with time 14:30 filled in, 'Sidst set
 * {time}' reads 'Sidst set 14:30'. The suffix '|sign-in' is part of its key and is left out of the
 * Danish text.
 */
export default {
  'A reset will not unlock your cloud library': 'En ny adgangskode låser ikke dit bibliotek i skyen op',
  Account: 'Konto',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Kontoen er oprettet! Vi har sendt et bekræftelseslink til {email}. Åbn mailen, bekræft adressen, og log så ind.',
  'Account restored. Welcome back!': 'Kontoen er gendannet. Velkommen tilbage!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Kontoen slettes {date}. Log ind inden da, hvis du vil beholde den.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Adressen er bekræftet. Fortsæt på den enhed, hvor du bad om bekræftelsen.',
  'Address confirmed. Please sign in.': 'Adressen er bekræftet. Nu kan du logge ind.',
  'Already have an account? Sign in': 'Har du allerede en konto? Log ind',
  'An account with this email address already exists. Sign in with it instead.':
    'Der findes allerede en konto med denne e-mailadresse. Log ind med den i stedet.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Mindst 6 tegn med et lille bogstav, et stort bogstav, et tal og et specialtegn som !@#$%.',
  'Back to Sign In': 'Tilbage til login',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Blokerer samtidig kontoen: den kan ikke længere få forbindelse til dig, sende dig noget eller føje dig til et band',
  'Change password': 'Skift adgangskode',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Når du skifter adgangskode, bliver du logget ud på dine andre enheder. De beholder dit bibliotek og beder dig logge ind med den nye adgangskode.',
  'Check Your Email': 'Tjek din e-mail',
  'Choose a new password for your Sync account.': 'Vælg en ny adgangskode til din synkroniseringskonto.',
  'Confirm new password': 'Gentag ny adgangskode',
  'Connection timed out. Please try again.': 'Forbindelsen tog for lang tid. Prøv igen.',
  'Could not reach the server. Check your internet connection.':
    'Serveren svarer ikke. Tjek din internetforbindelse.',
  'Create Account': 'Opret konto',
  'Current password': 'Nuværende adgangskode',
  'Delete account': 'Slet konto',
  'Delete my account': 'Slet min konto',
  'Delete this account?': 'Slet kontoen?',
  Email: 'E-mail',
  'Enter your email first.': 'Indtast din e-mailadresse først.',
  'Enter your password to unlock your encrypted cloud data.':
    'Indtast din adgangskode for at låse dine krypterede data i skyen op.',
  'Forgot password?': 'Glemt adgangskoden?',
  'Hide password': 'Skjul adgangskode',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Enhedens sikre lager kan ikke bruges lige nu. Genstart appen, og prøv igen.',
  'New password': 'Ny adgangskode',
  'No account? Sign up': 'Ingen konto? Opret en',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Ingen mail? Kig i spammappen først. Send den så igen, eller ret adressen, hvis du skrev forkert.',
  Password: 'Adgangskode',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Adgangskoden er skiftet. Dit bibliotek skulle ikke krypteres på ny, så det tog kun få sekunder. Log ind igen med den nye adgangskode på dine andre enheder.',
  'Password is too short (minimum 6 characters).': 'Adgangskoden er for kort (mindst 6 tegn).',
  'Password reset email sent. Check your inbox.': 'Mailen er sendt. Kig i din indbakke.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Adgangskoden er for svag: brug mindst 6 tegn med et lille bogstav, et stort bogstav, et tal og et specialtegn.',
  'Password updated. You can now sign in with the new password.':
    'Adgangskoden er skiftet. Nu kan du logge ind med den nye.',
  'Please confirm your email address first.': 'Bekræft din e-mailadresse først.',
  'Please enter your password to unlock encrypted cloud data.':
    'Indtast din adgangskode for at låse dine krypterede data i skyen op.',
  'Please sign in to your Versaloom account first.': 'Log først ind på din Versaloom-konto.',
  'Recovery link is missing a valid code.': 'Linket mangler en gyldig kode.',
  'Restore my account': 'Gendan min konto',
  'Restore your account?': 'Gendan din konto?',
  'Save password': 'Gem adgangskode',
  'Schedule your account for permanent deletion': 'Din konto slettes for altid efter en frist',
  'Secure connection failed (SSL error). Check your network.':
    'Den sikre forbindelse mislykkedes (SSL-fejl). Tjek dit netværk.',
  'Send email again': 'Send mailen igen',
  'Send reset email': 'Send mailen',
  'Set a new password': 'Vælg en ny adgangskode',
  'Show password': 'Vis adgangskode',
  'Sign In': 'Log ind',
  'Sign out': 'Log ud',
  'Sign out?': 'Log ud?',
  'Sign out and let it proceed': 'Log ud, og lad den blive slettet',
  'Sign-in link confirmed.': 'Loginlinket er bekræftet.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Når du logger ud, forsvinder din krypteringsnøgle fra enheden. Du skal logge ind igen for at synkronisere dit bibliotek.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Kontoen kunne ikke oprettes: serveren svarer ikke. Prøv lidt senere, eller kontakt {supportEmail}',
  'The current password is incorrect.': 'Den nuværende adgangskode er forkert.',
  'The new password does not meet these requirements yet.':
    'Den nye adgangskode opfylder ikke kravene endnu.',
  'The new password must be different from the current one.':
    'Den nye adgangskode skal være en anden end den nuværende.',
  'The passwords do not match.': 'Adgangskoderne er ikke ens.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Serveren kræver et nyt login, før den tager imod en ny adgangskode, så intet er ændret. Kontakt {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Kontoen er oprettet af en nyere version af Versaloom. Opdater appen.',
  'This link has expired. Request a new confirmation email.':
    'Linket er udløbet. Bed om en ny bekræftelsesmail.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Denne adgangskode låser ikke dine krypterede data i skyen op. Intet er ændret. Prøv den adgangskode, du havde, da sangene sidst blev synkroniseret.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Linket er ugyldigt eller allerede brugt. Bed om en ny mail, og åbn det nyeste link én gang.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Linket blev bestilt på en anden enhed. Åbn det der, eller bed om et nyt her.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Din konto slettes for altid om 30 dage. Indtil da kan du logge ind og gendanne den eller skrive til {supportEmail}. Efter {date} slettes dine sange, sætlister, bands, egne akkorder og oplysninger om dit abonnement fra vores servere for altid.',
  'Too many attempts. Please wait a moment.|sign-in': 'For mange forsøg. Vent et øjeblik.',
  'Type your email ({email}) to confirm deletion.': 'Skriv din e-mailadresse ({email}) for at bekræfte.',
  'We sent the confirmation link to {email} again.': 'Vi har sendt bekræftelseslinket til {email} igen.',
  'Wrong email or password.': 'Forkert e-mailadresse eller adgangskode.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Du ejer disse bands sammen med andre. Vælg en ny ejer til hvert af dem, før du fortsætter. Bands, som kun du ejer, slettes sammen med din konto.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Du er blevet logget ud på denne enhed. Det sker automatisk, når adgangskoden skiftes et andet sted. Log ind igen med din nuværende adgangskode.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Din konto slettes {date}. Gendan den nu for at beholde det hele, eller log ud, og lad den blive slettet.',
  'Your email is already confirmed — you are all set.':
    'Din e-mailadresse er allerede bekræftet, alt er klar.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Dine krypterede data i skyen er låst op denne gang, men nøglen kunne ikke gemmes på enheden. Efter næste genstart bliver du bedt om adgangskoden igen.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Dine sange krypteres med din adgangskode, før de forlader enheden, så ingen, heller ikke vi, kan åbne dem uden den. Med en nulstilling får du kontoen tilbage, men alt, der allerede ligger i skyen, forbliver låst, til du logger ind på en enhed, der stadig har nøglen. Skal vi sende mailen?',
  "You've been signed out": 'Du er blevet logget ud',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Med en konto kan du dele sange og spille i et band. Den ligger på denne computer: andre computere og telefoner kan ikke nå den.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Med en konto er dit bibliotek på alle dine enheder, og du kan dele sange med andre.',
  'Mails of this computer': 'Mails på denne computer',
  'Link from an email': 'Link fra en mail',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Hvis linket i en mail ikke åbner Versaloom, kan du kopiere det og indsætte det her.',
  'Open link': 'Åbn link',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Kontoen ligger på denne computer: andre computere og telefoner kan ikke nå den.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Dine sange, mærker og layouts krypteres, før de forlader enheden. Serveren kan læse sætlister, notater og det, du deler.',
  'How bandmates and friends see you.': 'Sådan ser bandmedlemmer og venner dig.',
  'Enter password': 'Indtast adgangskode',
  'Go on without them': 'Fortsæt uden dem',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Din nye adgangskode kan ikke åbne sangene på serveren endnu. Log ind med den på en enhed, der har dem, så åbner de her af sig selv.',
  'Add this device again': 'Tilføj enheden igen',
  'Look again': 'Kig igen',
  'This device was removed from your account on another one.':
    'Denne enhed blev fjernet fra din konto på en anden enhed.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Det er ikke et link fra en mail fra Versaloom. Kopiér hele linket, og indsæt det igen.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Sangene kan ikke åbnes endnu. Log først ind på en enhed, der har dem.',
  'Go on without the songs on the server?': 'Fortsæt uden sangene på serveren?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Det, ingen af dine enheder kan åbne længere, forbliver låst for altid. Sangene på denne enhed bliver.',
  'Go on': 'Fortsæt',
  'Your password closes the new key, so that your other devices can use it.':
    'Din adgangskode låser den nye nøgle, så dine andre enheder kan bruge den.',
  'Password of {email}': 'Adgangskode til {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Serveren på denne computer sender ingen mails. Tryk på en for at åbne dens link.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ingen mails endnu. Når du har bedt om en ny adgangskode, dukker linket op her.',
  'Last seen {time}': 'Sidst set {time}',
} satisfies Translations
