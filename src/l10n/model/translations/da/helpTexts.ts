/*
 * Supplies the Danish wording for help, guided tours, the getting-started checklist, update
 * checks, problem reports and the usage statistics prompt. Each English text maps to a single
 * Danish string, and values such as a size, a version or a support address go in where a name
 * stands in braces. Longer tour texts refer to labels that are translated as entries of their own,
 * here or in the general texts, so the wording has to agree across entries. The object is static
 * data, checked against `Translations` when compiled and exported as the default.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are exact strings: punctuation, the `…` character, `\n\n` and any suffix after `|` are part
 * of them, so changing one character makes a different key. Names in braces stay as in the key
 * while the text around them may move: with percent 40, the help image text reads "Downloader
 * hjælpebilleder… 40 %". The path "Indstillinger → Generelt → Hjælp" repeats the translations of
 * 'General|heading' and `Help`, so renaming either label means updating these sentences too. The
 * same goes for "Kom i gang" and "scenetilstand". The diagnostics and statistics texts tell users
 * what is sent, so their meaning must match the English.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'En ren fuldskærm til scenen uden forstyrrelser, med automatisk rulning og store, tydelige akkorder.',
  'Add file…': 'Tilføj fil…',
  'Add your first song': 'Tilføj din første sang',
  'Add your first songs to get started.': 'Tilføj dine første sange for at komme i gang.',
  'Added {count} demo songs to your library.': '{count} demosange er føjet til dit bibliotek.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Send en kort diagnoserapport i stilhed efter en uventet fejl i stedet for at spørge. Slå fra for at blive spurgt hver gang.',
  'All demo songs are already in your library.': 'Alle demosange er allerede i dit bibliotek.',
  Announcements: 'Meddelelser',
  Attachments: 'Vedhæftede filer',
  Back: 'Tilbage',
  'Bands & people': 'Bands og personer',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Hent sange ind fra ChordPro-, tekst- eller PDF-filer. Du kan importere en hel mappe på én gang.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Find akkorddiagrammer her, og tryk på en akkord for at se grebet.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Lav en sætliste til dit næste job: træk sange ind, og sæt dem i rækkefølge.',
  'Build setlists': 'Lav sætlister',
  Category: 'Kategori',
  'Check for updates on start': 'Søg efter opdateringer ved start',
  'Check now': 'Søg nu',
  'Checking for updates…': 'Søger efter opdateringer…',
  'Chord diagrams|tour': 'Akkorddiagrammer',
  'Clear downloaded help media': 'Ryd downloadet hjælp',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Tilslut MIDI-controllere og fodpedaler for at bladre med frie hænder, og styr scenelyset med DMX og OSC.',
  'Copy diagnostics to clipboard': 'Kopiér diagnosen til udklipsholderen',
  'Could not open the PDF manual.': 'PDF-manualen kunne ikke åbnes.',
  'Could not reach update server.': 'Opdateringsserveren svarer ikke.',
  'Crash / freeze': 'Går ned / fryser',
  'Create a setlist': 'Lav en sætliste',
  'Create a song|tour': 'Opret en sang',
  'Data loss / library': 'Tabte data / bibliotek',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detaljer: {details}\n\nSend en diagnoserapport, så hjælper du os med at rette fejlen. (Nedbrud i selve styresystemet er ikke med.)',
  'Diagnostics copied to clipboard.': 'Diagnosen er kopieret til udklipsholderen.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Diagnosen kan indeholde appens version, oplysninger om enheden, filstier og de seneste loglinjer. Sangtekster tages ikke med automatisk.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Luk beskeden. Den kommer igen, når der er en nyere version',
  'Dismiss|checklist': 'Luk',
  'Done|tour': 'Færdig',
  'Download demo songs|checklist': 'Download demosange',
  'Download demo songs|help': 'Download demosange',
  'Download free demo songs': 'Download gratis demosange',
  'Downloading demo songs…': 'Downloader demosange…',
  'Downloading help images… {percent}%': 'Downloader hjælpebilleder… {percent} %',
  'Downloading the user manual…': 'Downloader brugermanualen…',
  'Edit the song': 'Redigér sangen',
  'Explore the help guide': 'Kig i guiden',
  'Find your way around': 'Find rundt',
  'For videos, email {supportEmail}.': 'Videoer sender du til {supportEmail}.',
  'Getting started': 'Kom i gang',
  'Got it': 'Forstået',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Saml sange i sætlister til et job eller en øver, sæt dem i rækkefølge, og gå gennem dem på scenen med frie hænder.',
  'Guided tours': 'Guidede ture',
  Help: 'Hjælp',
  'Help images & manuals': 'Hjælpebilleder og manualer',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Hjælp med at gøre appen bedre ved at dele anonyme tal (starter, dage, sange tilføjet og åbnet, funktioner du bruger), som kun hører til et tilfældigt id. Ingen konto nødvendig, ingen sange, tekster, filnavne eller persondata. Slået fra som standard og kan altid ændres.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Vil du hjælpe med at gøre Versaloom bedre ved at dele anonym statistik? Persondata og sange sendes aldrig.',
  'Import songs|tour': 'Importér sange',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Hold takten med den indbyggede metronom, og stem med det kromatiske stemmeapparat uden at forlade sangen.',
  'Key and transpose': 'Toneart og transponering',
  'larger than {size} each': 'større end {size} pr. stk.',
  Later: 'Senere',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Vi tager en hurtig tur gennem det vigtigste. Det tager kun et minut, og du kan stoppe når som helst. Fortsæt senere under Indstillinger → Generelt → Hjælp.',
  'Live sessions are disabled — please update the app.': 'Live-sessioner er slået fra. Opdater appen.',
  'Make it yours': 'Gør den til din',
  'Maybe later': 'Måske senere',
  'Metronome & tuner': 'Metronom og stemmeapparat',
  'Next|tour': 'Næste',
  'No announcements right now.': 'Ingen meddelelser lige nu.',
  'No release available in this channel yet.': 'Ingen version i denne kanal endnu.',
  'No signed-in account with an email address.': 'Ingen konto med e-mailadresse er logget ind.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'forkert filtype (PNG, JPEG, GIF, WebP, HEIC eller PDF)',
  'Not now|diagnostics': 'Ikke nu',
  'Open email…': 'Åbn e-mail…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Åbn Indstillinger for at finjustere skrifter, farver, adfærd og mere. Hele brugerguiden er der også, under Generelt → Hjælp.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Åbn scenetilstand for en ren fuldskærm på scenen.',
  'Open user guide': 'Åbn brugerguiden',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Valgfrit: vedhæft et skærmbillede, foto eller PDF (op til {size} pr. stk.). Videoer sender du til {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Valgfrit: hvordan fejlen opstår, hvad du ventede m.m.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Hold orden i biblioteket med farvede mærker efter genre, job, stemning eller hvad du vil. Filtrér så efter dem her.',
  Other: 'Andet',
  'Paste the report here: it is on the clipboard.': 'Indsæt rapporten her: den ligger i udklipsholderen.',
  'PDF manual': 'PDF-manual',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Sæt huskesedler på en sang: capoens plads, indtællingen, et drilsk c-stykke. De følger med på scenen.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Planlæg et job: saml sange i sætlister, sæt dem i rækkefølge, og gå gennem dem på scenen med frie hænder.',
  'Play and perform': 'Spil og optræd',
  'Preview diagnostics': 'Vis diagnosen',
  'Previous session did not exit normally.': 'Appen blev ikke afsluttet normalt sidst.',
  'Report a bug': 'Meld en fejl',
  'Report a problem…': 'Meld et problem…',
  'Report sent': 'Rapporten er sendt',
  'Report upload failed. You can use the email fallback instead.':
    'Rapporten kunne ikke uploades. Du kan sende den med e-mail i stedet.',
  'Reset checklist': 'Nulstil listen',
  'Restart app tour': 'Start turen forfra',
  'Resume app tour': 'Fortsæt turen',
  'Resume Pro features tour': 'Fortsæt turen for øvede',
  'Search and filter': 'Søg og filtrér',
  'Search topics…': 'Søg i emner…',
  'Send error reports automatically': 'Send fejlrapporter automatisk',
  'Send report|diagnostics': 'Send rapport',
  'Sending…': 'Sender…',
  'Sending diagnostics is disabled — please update the app.': 'Diagnoser kan ikke sendes. Opdater appen.',
  'Send|support': 'Send',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Angiv sangens toneart her, og transponér alle akkorder op eller ned, så de passer til din stemme eller dit instrument.',
  'Setlists|tour': 'Sætlister',
  'Settings and help': 'Indstillinger og hjælp',
  'Share anonymous usage statistics': 'Del anonym statistik',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Del sange og sætlister med dit band, og hold live-sessioner, hvor alle følger med samtidig.',
  'Share|diagnostics': 'Del',
  'Show getting-started checklist': 'Vis listen Kom i gang',
  'Show me': 'Vis mig',
  '{size} downloaded': '{size} downloadet',
  'So we can reply': 'Så vi kan svare',
  'Something went wrong': 'Noget gik galt',
  'Stage control': 'Styring på scenen',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Begynd en ny sang forfra. Versaloom bruger det enkle ChordPro-format: tekst med akkorder i [kantede parenteser].',
  'Start app tour': 'Start turen',
  'Start Pro features tour': 'Start turen for øvede',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Start automatisk rulning her, og åbn scenetilstand for en ren fuldskærm på scenen.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Gule sedler',
  'Stop tour': 'Stop turen',
  Support: 'Support',
  'Sync / cloud': 'Synkronisering / sky',
  'Tags|tour': 'Mærker',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Rapporten er kopieret. Indsæt den i den mail, din mailapp åbner, eller i din egen til {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Intet sendes herfra af sig selv: mail rapporten til {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Loggene fra tidligere starter, der endte galt, følger med. Du kan læse dem nedenfor.',
  'Remove {name}': 'Fjern {name}',
  'Tap to switch between reading and editing this song.':
    'Tryk for at skifte mellem at læse og redigere sangen.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Tak! Din rapport er uploadet. Den hjælper os med at finde fejlen.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Det var den hurtige tur. En god start er nogle gratis, traditionelle sange. Du kan downloade dem når som helst under Indstillinger → Generelt → Hjælp.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Fanen Akkorder viser greb for guitar, ukulele, klaver og mere, og du kan lave dine egne.',
  'Theater mode|tour': 'Scenetilstand',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Fanerne skifter mellem dine sange, akkorderne og dine andre værktøjer. Under Sange er du det meste af tiden.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Skift mellem at læse og redigere. Når du redigerer, kan du ændre akkorder, tekst og afsnit direkte.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Følg, hvor langt du er med hver sang: skal læres, i gang, klar. Filtrér for at se, hvad der mangler.',
  'Transpose a song': 'Transponér en sang',
  'Turn features on or off any time in Preferences → Features.':
    'Slå funktioner til og fra når som helst under Indstillinger → Funktioner.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Skriv her for at søge i biblioteket efter titel eller kunstner. Når du har mærker, kan du også filtrere efter dem.',
  Update: 'Opdater',
  'Update check failed: {error}': 'Søgning efter opdateringer mislykkedes: {error}',
  'Update check is disabled — please update the app.':
    'Søgning efter opdateringer er slået fra. Opdater appen.',
  Updates: 'Opdateringer',
  'User guide': 'Brugerguide',
  Versa_Loom_User_Manual: 'Versa_Loom_brugermanual',
  'Version {version}': 'Version {version}',
  'Version {version} is available': 'Version {version} er klar',
  'Version {version} is available in the store.': 'Version {version} er i butikken.',
  'Welcome to Versaloom': 'Velkommen til Versaloom',
  'What happened?': 'Hvad skete der?',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Du har den nyeste version.',
  'Your email (optional)': 'Din e-mailadresse (valgfrit)',
  'Your library is empty': 'Dit bibliotek er tomt',
  "You're all set!": 'Så er du klar!',
  'App store': 'Appbutik',
  Beta: 'Beta',
  'Direct download': 'Direkte download',
} satisfies Translations
