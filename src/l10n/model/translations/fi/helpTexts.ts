/*
 * Supplies the Finnish wording for getting started, guided tours, the checklist, diagnostics and
 * bug reports, update checks and the user guide. It is one constant object with no logic: the
 * English text is the key, and the Finnish sentence is the value. Names in braces, such as
 * {supportEmail} or {version}, are gaps for values known at run time, so they stand untranslated
 * on both sides. Several sentences send the reader to a place in the settings, which ties their
 * wording to labels translated elsewhere, partly in generalTexts.ts.
 */
import type { Translations } from '../../messages.ts'

/**
 * Braced names must survive translation letter for letter, though they may move within the
 * sentence: with percent 40, '{percent} %' reads "40 %", with the space Finnish puts before the
 * sign. The path "Asetukset → Yleiset → Ohje" repeats the labels for 'General|heading' and Help,
 * so renaming either label means changing these sentences too; "Alkuun pääsy" is quoted in the
 * same way. The \n\n in the details message is two real line breaks, in key and value alike.
 * Entries starting in lower case, such as 'larger than {size} each', are fragments and stay lower
 * case in Finnish.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Selkeä, häiriötön koko näytön näkymä lavalle: automaattinen vieritys ja isot, hyvin luettavat soinnut.',
  'Add file…': 'Lisää tiedosto…',
  'Add your first song': 'Lisää ensimmäinen kappaleesi',
  'Add your first songs to get started.': 'Aloita lisäämällä ensimmäiset kappaleesi.',
  'Added {count} demo songs to your library.': '{count} esimerkkikappaletta lisätty kirjastoosi.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Lähetä odottamattoman virheen jälkeen lyhyt vikaraportti hiljaa, kysymättä. Ota pois päältä, jos haluat, että joka kerta kysytään.',
  'All demo songs are already in your library.': 'Kaikki esimerkkikappaleet ovat jo kirjastossasi.',
  Announcements: 'Tiedotteet',
  Attachments: 'Liitteet',
  Back: 'Takaisin',
  'Bands & people': 'Bändit ja muusikot',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Tuo kappaleita ChordPro-, teksti- tai PDF-tiedostoista. Voit tuoda kerralla koko kansion.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Selaa täällä sointukuvia ja napauta sointua, niin näet sen otteen.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Tee settilista seuraavalle keikalle: vedä kappaleet mukaan ja järjestä ne.',
  'Build setlists': 'Tee settilistoja',
  Category: 'Aihe',
  'Check for updates on start': 'Hae päivitykset käynnistyksessä',
  'Check now': 'Hae nyt',
  'Checking for updates…': 'Haetaan päivityksiä…',
  'Chord diagrams|tour': 'Sointukuvat',
  'Clear downloaded help media': 'Poista ladatut ohjeet',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Liitä MIDI-ohjaimia ja jalkakytkimiä, niin käännät sivuja kädet vapaina, ja ohjaa lavan valoja DMX:llä ja OSC:llä.',
  'Copy diagnostics to clipboard': 'Kopioi vikatiedot leikepöydälle',
  'Could not open the PDF manual.': 'PDF-ohjekirjaa ei voitu avata.',
  'Could not reach update server.': 'Päivityspalvelin ei vastaa.',
  'Crash / freeze': 'Kaatuminen / jumiutuminen',
  'Create a setlist': 'Luo settilista',
  'Create a song|tour': 'Luo kappale',
  'Data loss / library': 'Tietojen katoaminen / kirjasto',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Tiedot: {details}\n\nLähetä vikaraportti, niin autat korjaamaan tämän. (Käyttöjärjestelmän omat kaatumiset eivät ole mukana.)',
  'Diagnostics copied to clipboard.': 'Vikatiedot kopioitu leikepöydälle.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Vikatiedoissa voi olla sovelluksen versio, laitteen tiedot, tiedostopolkuja ja viimeisimmät lokirivit. Kappaleiden sanat eivät tule mukaan itsestään.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Sulje ilmoitus. Se palaa, kun saatavilla on uudempi versio',
  'Dismiss|checklist': 'Sulje',
  'Done|tour': 'Valmis',
  'Download demo songs|checklist': 'Lataa esimerkkikappaleita',
  'Download demo songs|help': 'Lataa esimerkkikappaleita',
  'Download free demo songs': 'Lataa ilmaisia esimerkkikappaleita',
  'Downloading demo songs…': 'Ladataan esimerkkikappaleita…',
  'Downloading help images… {percent}%': 'Ladataan ohjeen kuvia… {percent} %',
  'Downloading the user manual…': 'Ladataan ohjekirjaa…',
  'Edit the song': 'Muokkaa kappaletta',
  'Explore the help guide': 'Tutustu oppaaseen',
  'Find your way around': 'Löydä perille',
  'For videos, email {supportEmail}.': 'Lähetä videot osoitteeseen {supportEmail}.',
  'Getting started': 'Alkuun pääsy',
  'Got it': 'Selvä',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Kokoa kappaleet settilistoiksi keikkaa tai treenejä varten, järjestä ne ja etene lavalla kädet vapaina.',
  'Guided tours': 'Opastetut kierrokset',
  Help: 'Ohje',
  'Help images & manuals': 'Ohjeen kuvat ja ohjekirjat',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Auta parantamaan sovellusta jakamalla nimettömiä lukuja (käynnistykset, käyttöpäivät, lisätyt ja avatut kappaleet, käyttämäsi ominaisuudet), jotka liittyvät vain satunnaiseen tunnukseen. Tiliä ei tarvita, eikä kappaleita, sanoja, tiedostonimiä tai henkilötietoja lähetetä. Oletuksena pois päältä, ja voit vaihtaa sen milloin vain.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Haluatko auttaa parantamaan Versaloomia jakamalla nimettömiä käyttötilastoja? Henkilötietoja tai kappaleita ei koskaan lähetetä.',
  'Import songs|tour': 'Tuo kappaleita',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Pidä tempo metronomilla ja viritä kromaattisella viritysmittarilla poistumatta kappaleesta.',
  'Key and transpose': 'Sävellaji ja transponointi',
  'larger than {size} each': 'suurempi kuin {size} kappaleelta',
  Later: 'Myöhemmin',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Käydään pikaisesti läpi tärkeimmät. Siihen menee vain minuutti, ja voit lopettaa milloin vain. Jatka myöhemmin kohdasta Asetukset → Yleiset → Ohje.',
  'Live sessions are disabled — please update the app.':
    'Livesessiot ovat poissa käytöstä. Päivitä sovellus.',
  'Make it yours': 'Tee siitä omasi',
  'Maybe later': 'Ehkä myöhemmin',
  'Metronome & tuner': 'Metronomi ja viritysmittari',
  'Next|tour': 'Seuraava',
  'No announcements right now.': 'Ei tiedotteita juuri nyt.',
  'No release available in this channel yet.': 'Tässä kanavassa ei ole vielä versioita.',
  'No signed-in account with an email address.': 'Kirjautuneena ei ole tiliä, jolla on sähköpostiosoite.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'väärä tiedostotyyppi (PNG, JPEG, GIF, WebP, HEIC tai PDF)',
  'Not now|diagnostics': 'Ei nyt',
  'Open email…': 'Avaa sähköposti…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Avaa Asetukset, kun haluat säätää fontteja, värejä, toimintaa ja muuta. Sielläkin on koko käyttöopas, kohdassa Yleiset → Ohje.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Avaa esiintymistila: selkeä koko näytön näkymä lavalle.',
  'Open user guide': 'Avaa käyttöopas',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Valinnainen: liitä kuvakaappaus, valokuva tai PDF (enintään {size} kukin). Lähetä videot osoitteeseen {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Valinnainen: miten virhe syntyy, mitä odotit ja niin edelleen.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Järjestä kirjastosi värillisillä tunnisteilla: tyylin, keikan, virityksen tai minkä vain mukaan. Suodata sitten niillä tästä.',
  Other: 'Muu',
  'Paste the report here: it is on the clipboard.': 'Liitä raportti tähän: se on leikepöydällä.',
  'PDF manual': 'PDF-ohjekirja',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Kiinnitä kappaleeseen muistutuksia: capon paikka, sisäänlasku, hankala c-osa. Ne kulkevat mukana lavalle.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Suunnittele keikka: kokoa kappaleet settilistoiksi, järjestä ne ja etene lavalla kädet vapaina.',
  'Play and perform': 'Soita ja esiinny',
  'Preview diagnostics': 'Näytä vikatiedot',
  'Previous session did not exit normally.': 'Sovellus ei viimeksi sulkeutunut normaalisti.',
  'Report a bug': 'Ilmoita virheestä',
  'Report a problem…': 'Ilmoita ongelmasta…',
  'Report sent': 'Raportti lähetetty',
  'Report upload failed. You can use the email fallback instead.':
    'Raporttia ei voitu lähettää. Voit lähettää sen sähköpostilla.',
  'Reset checklist': 'Nollaa lista',
  'Restart app tour': 'Aloita kierros alusta',
  'Resume app tour': 'Jatka kierrosta',
  'Resume Pro features tour': 'Jatka kierrosta osaajille',
  'Search and filter': 'Etsi ja suodata',
  'Search topics…': 'Etsi aiheista…',
  'Send error reports automatically': 'Lähetä virheraportit itsestään',
  'Send report|diagnostics': 'Lähetä raportti',
  'Sending…': 'Lähetetään…',
  'Sending diagnostics is disabled — please update the app.':
    'Vikatietoja ei voi lähettää. Päivitä sovellus.',
  'Send|support': 'Lähetä',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Aseta kappaleen sävellaji tästä ja transponoi kaikki soinnut ylös tai alas äänellesi tai soittimellesi sopiviksi.',
  'Setlists|tour': 'Settilistat',
  'Settings and help': 'Asetukset ja ohje',
  'Share anonymous usage statistics': 'Jaa nimettömiä käyttötilastoja',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Jaa kappaleita ja settilistoja bändisi kanssa ja pidä livesessioita, joissa kaikki seuraavat samaan aikaan.',
  'Share|diagnostics': 'Jaa',
  'Show getting-started checklist': 'Näytä Alkuun pääsy -lista',
  'Show me': 'Näytä',
  '{size} downloaded': '{size} ladattu',
  'So we can reply': 'Jotta voimme vastata',
  'Something went wrong': 'Jokin meni vikaan',
  'Stage control': 'Lavan ohjaus',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Aloita uusi kappale tyhjästä. Versaloom käyttää yksinkertaista ChordPro-muotoa: sanat ja soinnut [hakasulkeissa].',
  'Start app tour': 'Aloita kierros',
  'Start Pro features tour': 'Aloita kierros osaajille',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Käynnistä automaattinen vieritys tästä ja avaa esiintymistila: selkeä koko näytön näkymä lavalle.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Muistilaput',
  'Stop tour': 'Lopeta kierros',
  Support: 'Tuki',
  'Sync / cloud': 'Synkronointi / pilvi',
  'Tags|tour': 'Tunnisteet',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Raportti on kopioitu. Liitä se viestiin, jonka sähköpostisovelluksesi avaa, tai omaan viestiisi osoitteeseen {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Täältä ei lähetetä mitään itsestään: lähetä raportti sähköpostilla osoitteeseen {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Mukaan tulevat huonosti päättyneiden aiempien käynnistysten lokit. Voit lukea ne alta.',
  'Remove {name}': 'Poista {name}',
  'Tap to switch between reading and editing this song.':
    'Vaihda kappaleen lukemisen ja muokkaamisen välillä napauttamalla tästä.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Kiitos! Raporttisi on perillä. Se auttaa meitä selvittämään ongelman.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Siinä pikakierros. Hyvä alku on muutama ilmainen perinnekappale. Voit ladata ne milloin vain kohdasta Asetukset → Yleiset → Ohje.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Soinnut-välilehdellä on otteita kitaralle, ukulelelle, pianolle ja muille soittimille, ja voit tehdä omia.',
  'Theater mode|tour': 'Esiintymistila',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Näillä välilehdillä vaihdat kappaleiden, sointujen ja muiden työkalujen välillä. Suurimman osan ajasta olet Kappaleissa.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Vaihda lukemisen ja muokkaamisen välillä. Muokatessa voit muuttaa sointuja, sanoja ja osia suoraan.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Seuraa jokaisen kappaleen edistymistä: opeteltava, työn alla, valmis. Suodata, niin näet, mitä on vielä tehtävä.',
  'Transpose a song': 'Transponoi kappale',
  'Turn features on or off any time in Preferences → Features.':
    'Ota ominaisuuksia käyttöön tai pois milloin vain kohdasta Asetukset → Ominaisuudet.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Kirjoita tähän, kun haluat etsiä kirjastosta nimen tai esittäjän mukaan. Kun sinulla on tunnisteita, voit suodattaa niidenkin mukaan.',
  Update: 'Päivitä',
  'Update check failed: {error}': 'Päivitysten haku epäonnistui: {error}',
  'Update check is disabled — please update the app.':
    'Päivitysten haku on poissa käytöstä. Päivitä sovellus.',
  Updates: 'Päivitykset',
  'User guide': 'Käyttöopas',
  Versa_Loom_User_Manual: 'Versa_Loom_ohjekirja',
  'Version {version}': 'Versio {version}',
  'Version {version} is available': 'Versio {version} on saatavilla',
  'Version {version} is available in the store.': 'Versio {version} on saatavilla kaupassa.',
  'Welcome to Versaloom': 'Tervetuloa Versaloomiin',
  'What happened?': 'Mitä tapahtui?',
  'Workflow status|tour': 'Tila',
  'You are up to date.': 'Sinulla on uusin versio.',
  'Your email (optional)': 'Sähköpostisi (valinnainen)',
  'Your library is empty': 'Kirjastosi on tyhjä',
  "You're all set!": 'Valmista tuli!',
  'App store': 'Sovelluskauppa',
  Beta: 'Beta',
  'Direct download': 'Suora lataus',
} satisfies Translations
