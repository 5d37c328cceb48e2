/*
 * Supplies the Finnish wording for signing up, signing in, changing or resetting a password,
 * unlocking encrypted cloud data and deleting or restoring an account. The default export is one
 * plain object that maps an English text to its Finnish one, with placeholders in braces left for
 * the caller to fill. It holds no logic or state, and the order of the entries has no effect on a
 * lookup. The import is type-only, so it checks the table while compiling and is gone at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key is the English text to the letter, with its dashes, quotes and full stop, so rewording the
 * English means changing the key here too. A tag after a bar, as in "|sign-in", belongs to the key
 * alone; the band texts hold the same sentence under "|invite", so each can be worded apart.
 * Placeholder names must survive unchanged, but may move. Finnish nouns take case endings that an
 * inserted value cannot, so a helper noun carries them: "Osoitteen {email} salasana" inflects
 * "osoite" and leaves the address intact. The minimum of 6 characters is written out in several
 * entries, which must agree.
 */
export default {
  'A reset will not unlock your cloud library': 'Uusi salasana ei avaa pilvessä olevaa kirjastoasi',
  Account: 'Tili',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Tili on luotu! Lähetimme vahvistuslinkin osoitteeseen {email}. Avaa viesti, vahvista osoite ja kirjaudu sitten sisään.',
  'Account restored. Welcome back!': 'Tili palautettu. Tervetuloa takaisin!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Tili poistetaan {date}. Kirjaudu sitä ennen, jos haluat pitää sen.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Osoite vahvistettu. Jatka laitteella, jolla pyysit vahvistusta.',
  'Address confirmed. Please sign in.': 'Osoite vahvistettu. Voit nyt kirjautua.',
  'Already have an account? Sign in': 'Onko sinulla jo tili? Kirjaudu',
  'An account with this email address already exists. Sign in with it instead.':
    'Tällä sähköpostiosoitteella on jo tili. Kirjaudu sillä.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Vähintään 6 merkkiä: pieni kirjain, iso kirjain, numero ja erikoismerkki, kuten !@#$%.',
  'Back to Sign In': 'Takaisin kirjautumiseen',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Estää samalla tilin: se ei voi enää ottaa sinuun yhteyttä, lähettää sinulle mitään eikä lisätä sinua bändiin',
  'Change password': 'Vaihda salasana',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Salasanan vaihto kirjaa sinut ulos muilta laitteiltasi. Niiden kirjasto säilyy, ja ne pyytävät uutta salasanaa.',
  'Check Your Email': 'Katso sähköpostisi',
  'Choose a new password for your Sync account.': 'Valitse uusi salasana synkronointitilillesi.',
  'Confirm new password': 'Uusi salasana uudelleen',
  'Connection timed out. Please try again.': 'Yhteys aikakatkaistiin. Yritä uudelleen.',
  'Could not reach the server. Check your internet connection.':
    'Palvelimeen ei saada yhteyttä. Tarkista internetyhteytesi.',
  'Create Account': 'Luo tili',
  'Current password': 'Nykyinen salasana',
  'Delete account': 'Poista tili',
  'Delete my account': 'Poista tilini',
  'Delete this account?': 'Poistetaanko tämä tili?',
  Email: 'Sähköposti',
  'Enter your email first.': 'Anna ensin sähköpostiosoitteesi.',
  'Enter your password to unlock your encrypted cloud data.':
    'Avaa pilvessä olevat salatut tietosi antamalla salasanasi.',
  'Forgot password?': 'Unohditko salasanan?',
  'Hide password': 'Piilota salasana',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Laitteen suojattu tallennustila ei ole nyt käytettävissä. Käynnistä sovellus uudelleen ja yritä sitten.',
  'New password': 'Uusi salasana',
  'No account? Sign up': 'Ei tiliä? Luo sellainen',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Eikö viestiä näy? Katso ensin roskapostista. Lähetä se sitten uudelleen tai korjaa osoite, jos siinä oli virhe.',
  Password: 'Salasana',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Salasana vaihdettu. Kirjastoa ei tarvinnut salata uudelleen, joten se kävi sekunneissa. Kirjaudu muilla laitteillasi uudella salasanalla.',
  'Password is too short (minimum 6 characters).': 'Salasana on liian lyhyt (vähintään 6 merkkiä).',
  'Password reset email sent. Check your inbox.': 'Viesti lähetetty. Katso sähköpostisi.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Salasana on liian heikko: käytä vähintään 6 merkkiä, joissa on pieni kirjain, iso kirjain, numero ja erikoismerkki.',
  'Password updated. You can now sign in with the new password.':
    'Salasana vaihdettu. Voit nyt kirjautua uudella.',
  'Please confirm your email address first.': 'Vahvista ensin sähköpostiosoitteesi.',
  'Please enter your password to unlock encrypted cloud data.':
    'Avaa pilvessä olevat salatut tietosi antamalla salasanasi.',
  'Please sign in to your Versaloom account first.': 'Kirjaudu ensin Versaloom-tilillesi.',
  'Recovery link is missing a valid code.': 'Linkistä puuttuu kelvollinen koodi.',
  'Restore my account': 'Palauta tilini',
  'Restore your account?': 'Palautetaanko tilisi?',
  'Save password': 'Tallenna salasana',
  'Schedule your account for permanent deletion': 'Tilisi poistetaan pysyvästi määräajan päästä',
  'Secure connection failed (SSL error). Check your network.':
    'Suojattu yhteys epäonnistui (SSL-virhe). Tarkista verkkosi.',
  'Send email again': 'Lähetä viesti uudelleen',
  'Send reset email': 'Lähetä viesti',
  'Set a new password': 'Valitse uusi salasana',
  'Show password': 'Näytä salasana',
  'Sign In': 'Kirjaudu sisään',
  'Sign out': 'Kirjaudu ulos',
  'Sign out?': 'Kirjaudutaanko ulos?',
  'Sign out and let it proceed': 'Kirjaudu ulos ja anna poistua',
  'Sign-in link confirmed.': 'Kirjautumislinkki vahvistettu.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Uloskirjautuminen poistaa salausavaimesi tältä laitteelta. Kirjaudu uudelleen, kun haluat taas synkronoida kirjastosi.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Tiliä ei voitu luoda: palvelin ei vastaa. Yritä hetken päästä tai ota yhteyttä: {supportEmail}',
  'The current password is incorrect.': 'Nykyinen salasana on väärä.',
  'The new password does not meet these requirements yet.': 'Uusi salasana ei vielä täytä vaatimuksia.',
  'The new password must be different from the current one.': 'Uuden salasanan pitää olla eri kuin nykyinen.',
  'The passwords do not match.': 'Salasanat eivät täsmää.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Palvelin vaatii uuden kirjautumisen ennen salasanan vaihtoa, joten mitään ei muutettu. Ota yhteyttä: {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Tämän tilin on luonut Versaloomin uudempi versio. Päivitä sovellus.',
  'This link has expired. Request a new confirmation email.':
    'Linkki on vanhentunut. Pyydä uusi vahvistusviesti.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Tämä salasana ei avaa pilvessä olevia salattuja tietojasi. Mitään ei muutettu. Kokeile salasanaa, joka oli käytössä, kun kappaleet viimeksi synkronoitiin.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Linkki ei kelpaa tai se on jo käytetty. Pyydä uusi viesti ja avaa uusin linkki kerran.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Linkki pyydettiin toisella laitteella. Avaa se siellä tai pyydä täällä uusi.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Tilisi poistetaan pysyvästi 30 päivän päästä. Siihen asti voit palauttaa sen kirjautumalla tai kirjoittamalla osoitteeseen {supportEmail}. Tämän päivän jälkeen ({date}) kappaleesi, settilistasi, bändisi, omat sointusi ja tilaustietosi poistetaan palvelimiltamme pysyvästi.',
  'Too many attempts. Please wait a moment.|sign-in': 'Liian monta yritystä. Odota hetki.',
  'Type your email ({email}) to confirm deletion.': 'Vahvista kirjoittamalla sähköpostiosoitteesi ({email}).',
  'We sent the confirmation link to {email} again.':
    'Lähetimme vahvistuslinkin uudelleen osoitteeseen {email}.',
  'Wrong email or password.': 'Väärä sähköpostiosoite tai salasana.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'Omistat nämä bändit yhdessä muiden kanssa. Valitse kullekin uusi omistaja ennen kuin jatkat. Bändit, jotka ovat vain sinun, poistetaan tilisi mukana.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'Sinut kirjattiin ulos tältä laitteelta. Näin käy itsestään, kun salasana vaihdetaan muualla. Kirjaudu uudelleen nykyisellä salasanallasi.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Tilisi poistetaan {date}. Palauta se nyt, jos haluat säilyttää kaiken, tai kirjaudu ulos ja anna sen poistua.',
  'Your email is already confirmed — you are all set.':
    'Sähköpostiosoitteesi on jo vahvistettu, kaikki on valmista.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Pilvessä olevat salatut tietosi ovat auki tällä kertaa, mutta avainta ei voitu tallentaa laitteelle. Seuraavan käynnistyksen jälkeen salasanaa kysytään taas.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Kappaleesi salataan salasanallasi ennen kuin ne lähtevät laitteelta, joten kukaan, emme edes me, voi avata niitä ilman sitä. Nollaus tuo tilisi takaisin, mutta pilvessä jo oleva pysyy lukossa, ellet kirjaudu laitteella, jolla avain on tallella. Lähetetäänkö viesti?',
  "You've been signed out": 'Sinut on kirjattu ulos',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Tilin avulla voit jakaa kappaleita ja soittaa bändissä. Tili on tällä tietokoneella: muut tietokoneet ja puhelimet eivät pääse siihen.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'Tilin avulla kirjastosi on kaikilla laitteillasi ja voit jakaa kappaleita muille.',
  'Mails of this computer': 'Tämän tietokoneen sähköpostit',
  'Link from an email': 'Sähköpostissa tullut linkki',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Jos sähköpostin linkki ei avaa Versaloomia, kopioi linkki ja liitä se tähän.',
  'Open link': 'Avaa linkki',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Tämä tili on tällä tietokoneella: muut tietokoneet ja puhelimet eivät pääse siihen.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Kappaleesi, tunnisteesi ja asettelusi salataan ennen kuin ne lähtevät laitteelta. Palvelin voi lukea settilistat, muistiinpanot ja sen, mitä jaat.',
  'How bandmates and friends see you.': 'Näin bändikaverit ja ystävät näkevät sinut.',
  'Enter password': 'Anna salasana',
  'Go on without them': 'Jatka ilman niitä',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Uusi salasanasi ei vielä avaa palvelimella olevia kappaleita. Kirjaudu sillä laitteelle, jolla kappaleet ovat, niin ne avautuvat täälläkin.',
  'Add this device again': 'Lisää tämä laite uudelleen',
  'Look again': 'Katso uudelleen',
  'This device was removed from your account on another one.':
    'Tämä laite poistettiin tililtäsi toisella laitteella.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Tämä ei ole Versaloomin viestissä ollut linkki. Kopioi koko linkki ja liitä se uudelleen.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Kappaleita ei voi vielä avata. Kirjaudu ensin laitteella, jolla ne ovat.',
  'Go on without the songs on the server?': 'Jatketaanko ilman palvelimen kappaleita?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Se, mitä mikään laitteesi ei enää voi avata, jää lukkoon pysyvästi. Tämän laitteen kappaleet säilyvät.',
  'Go on': 'Jatka',
  'Your password closes the new key, so that your other devices can use it.':
    'Salasanasi lukitsee uuden avaimen, jotta muut laitteesi voivat käyttää sitä.',
  'Password of {email}': 'Osoitteen {email} salasana',
  'The server of this computer sends no mails. Press one to open its link.':
    'Tämän tietokoneen palvelin ei lähetä sähköposteja. Avaa linkki napauttamalla viestiä.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Ei vielä viestejä. Kun olet pyytänyt uutta salasanaa, linkki tulee tähän.',
  'Last seen {time}': 'Nähty viimeksi {time}',
} satisfies Translations
