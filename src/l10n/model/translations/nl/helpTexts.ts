/*
 * Supplies the Dutch wording for help, the guided tours, the getting-started checklist, problem
 * reports, usage statistics and update checks. Like the general texts it is a flat table from
 * English message to a single Dutch string, but many entries carry names in braces that have to be
 * filled in before display. Because the English message itself is the key, changing that text
 * where it is used without changing it here breaks the match. The object holds no logic and no
 * state.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces must survive unchanged, though they may move to suit Dutch word order: 'Remove
 * {name}' with "Intro" reads "Intro weghalen". The `\n\n` in the crash text keeps the details
 * apart from the request to send a report. Context endings allow different Dutch for equal
 * English: 'Download demo songs' is an invitation under `|checklist` ("Download demonummers") and
 * an action label under `|help` ("Demonummers downloaden"). Sentences that quote a path, such as
 * Voorkeuren → Algemeen → Hulp, repeat words translated under 'General|heading' and `Help`, so a
 * change to those words has to be carried into these sentences too.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Een rustig volledig scherm voor het podium, met automatisch scrollen en grote, leesbare akkoorden.',
  'Add file…': 'Bestand toevoegen…',
  'Add your first song': 'Voeg je eerste nummer toe',
  'Add your first songs to get started.': 'Voeg je eerste nummers toe om te beginnen.',
  'Added {count} demo songs to your library.': '{count} demonummers aan je bibliotheek toegevoegd.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Na een onverwachte fout zonder te vragen een zo klein mogelijke melding sturen. Zet uit om het elke keer te beslissen.',
  'All demo songs are already in your library.': 'Alle demonummers staan al in je bibliotheek.',
  Announcements: 'Aankondigingen',
  Attachments: 'Bijlagen',
  Back: 'Terug',
  'Bands & people': 'Bands en contacten',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Haal nummers binnen als ChordPro, tekst of PDF. Een hele map kan in één keer.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Hier staan akkoorddiagrammen; tik op een akkoord om de greep te zien.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Maak een setlist voor je volgende optreden: sleep er nummers in en zet ze op volgorde.',
  'Build setlists': 'Setlists maken',
  Category: 'Onderwerp',
  'Check for updates on start': 'Bij het starten naar updates zoeken',
  'Check now': 'Nu zoeken',
  'Checking for updates…': 'Naar updates zoeken…',
  'Chord diagrams|tour': 'Akkoorddiagrammen',
  'Clear downloaded help media': 'Gedownloade hulpbestanden verwijderen',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Sluit voetpedalen en MIDI-controllers aan om zonder handen te bladeren, en stuur het licht met DMX en OSC.',
  'Copy diagnostics to clipboard': 'Melding kopiëren',
  'Could not open the PDF manual.': 'De PDF-handleiding kon niet worden geopend.',
  'Could not reach update server.': 'De updateserver is niet bereikbaar.',
  'Crash / freeze': 'Crash / vastgelopen',
  'Create a setlist': 'Maak een setlist',
  'Create a song|tour': 'Nummer maken',
  'Data loss / library': 'Gegevens kwijt / bibliotheek',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Details: {details}\n\nStuur een melding om ons te helpen dit op te lossen. (Crashes van het systeem zelf zitten er niet in.)',
  'Diagnostics copied to clipboard.': 'Melding gekopieerd.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'De melding kan de versie van de app, gegevens van het apparaat, bestandspaden en de laatste regels van het logboek bevatten. Liedteksten gaan niet mee.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Deze melding verbergen; ze komt terug bij een nieuwere versie',
  'Dismiss|checklist': 'Sluiten',
  'Done|tour': 'Klaar',
  'Download demo songs|checklist': 'Download demonummers',
  'Download demo songs|help': 'Demonummers downloaden',
  'Download free demo songs': 'Gratis nummers downloaden',
  'Downloading demo songs…': 'Demonummers downloaden…',
  'Downloading help images… {percent}%': 'Afbeeldingen van de hulp downloaden… {percent}%',
  'Downloading the user manual…': 'Handleiding downloaden…',
  'Edit the song': 'Het nummer bewerken',
  'Explore the help guide': 'Ontdek de hulp',
  'Find your way around': 'De weg vinden',
  'For videos, email {supportEmail}.': 'Mail voor video’s naar {supportEmail}.',
  'Getting started': 'Eerste stappen',
  'Got it': 'Begrepen',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Zet nummers bij elkaar voor een optreden of repetitie, bepaal de volgorde en ga zonder handen van het ene naar het andere.',
  'Guided tours': 'Rondleidingen',
  Help: 'Hulp',
  'Help images & manuals': 'Hulpafbeeldingen en handleidingen',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Help de app beter te maken met anonieme aantallen (starts, dagen, toegevoegde of geopende nummers, gebruikte functies), alleen verbonden met een willekeurig getal. Geen account, geen nummers, teksten, bestandsnamen of persoonlijke gegevens. Staat standaard uit; je wijzigt het wanneer je wilt.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Versaloom helpen verbeteren met anonieme gebruiksstatistieken? Persoonlijke gegevens en nummers worden nooit verstuurd.',
  'Import songs|tour': 'Nummers importeren',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Houd het tempo met de metronoom en stem met het chromatische stemapparaat, zonder het nummer te verlaten.',
  'Key and transpose': 'Toonsoort en transponeren',
  'larger than {size} each': 'groter dan {size} per stuk',
  Later: 'Later',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Eerst een korte rondleiding langs het belangrijkste. Het duurt maar een minuut en je kunt altijd stoppen: ga later verder via Voorkeuren → Algemeen → Hulp.',
  'Live sessions are disabled — please update the app.': 'Livesessies zijn uitgezet: werk de app bij.',
  'Make it yours': 'Zoals jij het wilt',
  'Maybe later': 'Later',
  'Metronome & tuner': 'Metronoom en stemapparaat',
  'Next|tour': 'Volgende',
  'No announcements right now.': 'Nu geen aankondigingen.',
  'No release available in this channel yet.': 'Nog geen versie beschikbaar.',
  'No signed-in account with an email address.': 'Er is geen account met een e-mailadres ingelogd.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'van een soort die niet kan (alleen PNG, JPEG, GIF, WebP, HEIC of PDF)',
  'Not now|diagnostics': 'Niet nu',
  'Open email…': 'Mail openen…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Bij Voorkeuren stel je lettertypen, kleuren, gedrag en meer in. De hele handleiding staat daar ook, bij Algemeen → Hulp.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Open de podiummodus: een rustig volledig scherm om te spelen.',
  'Open user guide': 'Handleiding openen',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Optioneel: voeg een schermafdruk, foto of PDF toe (max. {size} per stuk). Mail voor video’s naar {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Optioneel: hoe het weer gebeurt, wat je verwachtte…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Orden je bibliotheek met gekleurde labels, op genre, optreden, stemming of wat je wilt, en filter er hier op.',
  Other: 'Anders',
  'Paste the report here: it is on the clipboard.': 'Plak hier de melding: ze staat op het klembord.',
  'PDF manual': 'PDF-handleiding',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Plak geheugensteuntjes op een nummer: waar de capo zit, het aftellen van de intro, een lastige bridge. Ze gaan mee het podium op.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Plan een optreden: zet nummers in setlists, bepaal de volgorde en ga zonder handen van het ene naar het andere.',
  'Play and perform': 'Spelen en optreden',
  'Preview diagnostics': 'Melding bekijken',
  'Previous session did not exit normally.': 'De vorige sessie eindigde niet normaal.',
  'Report a bug': 'Fout melden',
  'Report a problem…': 'Probleem melden…',
  'Report sent': 'Melding verstuurd',
  'Report upload failed. You can use the email fallback instead.':
    'De melding kon niet worden verstuurd. Je kunt haar mailen.',
  'Reset checklist': 'Lijst opnieuw beginnen',
  'Restart app tour': 'Rondleiding opnieuw beginnen',
  'Resume app tour': 'Rondleiding hervatten',
  'Resume Pro features tour': 'Uitgebreide rondleiding hervatten',
  'Search and filter': 'Zoeken en filteren',
  'Search topics…': 'Onderwerpen zoeken…',
  'Send error reports automatically': 'Foutmeldingen vanzelf sturen',
  'Send report|diagnostics': 'Melding sturen',
  'Sending…': 'Versturen…',
  'Sending diagnostics is disabled — please update the app.':
    'Meldingen sturen is uitgezet: werk de app bij.',
  'Send|support': 'Sturen',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Kies hier de toonsoort van het nummer, en transponeer om alle akkoorden hoger of lager te zetten voor je stem of instrument.',
  'Setlists|tour': 'Setlists',
  'Settings and help': 'Instellingen en hulp',
  'Share anonymous usage statistics': 'Anonieme gebruiksstatistieken delen',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Deel nummers en setlists met je band, en houd livesessies waarin iedereen meteen meeleest.',
  'Share|diagnostics': 'Delen',
  'Show getting-started checklist': 'Eerste stappen tonen',
  'Show me': 'Laat zien',
  '{size} downloaded': '{size} gedownload',
  'So we can reply': 'Zodat we kunnen antwoorden',
  'Something went wrong': 'Er ging iets mis',
  'Stage control': 'Podiumbediening',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Begin een nieuw nummer. Versaloom gebruikt het eenvoudige ChordPro: de tekst met akkoorden tussen [vierkante haken].',
  'Start app tour': 'Rondleiding beginnen',
  'Start Pro features tour': 'Uitgebreide rondleiding beginnen',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Start hier het automatisch scrollen, en open de podiummodus voor een rustig volledig scherm.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Plakbriefjes',
  'Stop tour': 'Rondleiding stoppen',
  Support: 'Support',
  'Sync / cloud': 'Synchronisatie / cloud',
  'Tags|tour': 'Labels',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'De melding is gekopieerd. Plak haar in de mail die je mailprogramma opent, of in een eigen mail aan {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Hier wordt niets vanzelf verstuurd: mail de melding naar {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'De logboeken van eerdere sessies die slecht afliepen gaan mee. Je kunt ze hieronder lezen.',
  'Remove {name}': '{name} weghalen',
  'Tap to switch between reading and editing this song.': 'Tik om te wisselen tussen lezen en bewerken.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Bedankt, je melding is aangekomen. We gebruiken haar om het probleem te onderzoeken.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Dat was de korte rondleiding. Begin gerust met een paar gratis traditionele nummers: je downloadt ze wanneer je wilt via Voorkeuren → Algemeen → Hulp.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Het tabblad Akkoorden toont grepen voor gitaar, ukelele, piano en meer, en je kunt er eigen maken.',
  'Theater mode|tour': 'Podiummodus',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Met deze tabbladen ga je naar je nummers, de akkoorden en de rest. Meestal ben je bij Nummers.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Wissel tussen lezen en bewerken. In de editor pas je akkoorden, tekst en delen meteen aan.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Volg hoever elk nummer is (nog leren, bezig, klaar) en filter om te zien wat nog aandacht vraagt.',
  'Transpose a song': 'Transponeer een nummer',
  'Turn features on or off any time in Preferences → Features.':
    'Zet functies aan of uit wanneer je wilt bij Voorkeuren → Functies.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Typ hier om je bibliotheek op titel of artiest te filteren. Heb je labels, dan kun je daar ook op filteren.',
  Update: 'Bijwerken',
  'Update check failed: {error}': 'Zoeken naar updates mislukt: {error}',
  'Update check is disabled — please update the app.': 'Zoeken naar updates is uitgezet: werk de app bij.',
  Updates: 'Updates',
  'User guide': 'Handleiding',
  Versa_Loom_User_Manual: 'Versaloom_Handleiding',
  'Version {version}': 'Versie {version}',
  'Version {version} is available': 'Versie {version} is beschikbaar',
  'Version {version} is available in the store.': 'Versie {version} is beschikbaar.',
  'Welcome to Versaloom': 'Welkom bij Versaloom',
  'What happened?': 'Wat is er gebeurd?',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Je hebt de nieuwste versie.',
  'Your email (optional)': 'Je e-mailadres (optioneel)',
  'Your library is empty': 'Je bibliotheek is leeg',
  "You're all set!": 'Alles is klaar!',
  'App store': 'Appwinkel',
  Beta: 'Beta',
  'Direct download': 'Rechtstreekse download',
} satisfies Translations
