/*
 * Holds the Bokmål texts for the help area: guided tours, the getting-started checklist, demo
 * songs, the manual, update checks, announcements and problem reports. An English message goes in
 * as the key and the Norwegian sentence comes out as the value, with names in braces left for the
 * caller to fill. Texts from different screens refer to one another, so a tour step, a menu label
 * and a settings path have to use the same Norwegian term. A renamed label therefore means
 * searching the other values here and in the neighbouring tables too.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholder names stay in English and must match the key exactly, though their position may
 * move: with count 5, 'Added {count} demo songs to your library.' reads '5 demosanger er lagt til
 * i biblioteket ditt.' The two \n escapes in the details message are real line breaks in both key
 * and value. Paths such as 'Innstillinger → Generelt → Hjelp' repeat the labels given for
 * 'General|heading' and Help, so they must change together. The diagnostics and statistics texts
 * tell users what is sent and what is not; a translation must not promise more or less than the
 * English.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'En ren fullskjerm for scenen uten forstyrrelser, med automatisk rulling og store, lettleste akkorder.',
  'Add file…': 'Legg til fil…',
  'Add your first song': 'Legg til den første sangen',
  'Add your first songs to get started.': 'Legg til de første sangene for å komme i gang.',
  'Added {count} demo songs to your library.': '{count} demosanger er lagt til i biblioteket ditt.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Send en kort diagnoserapport i stillhet etter en uventet feil, i stedet for å spørre. Slå av for å bli spurt hver gang.',
  'All demo songs are already in your library.': 'Alle demosanger er allerede i biblioteket ditt.',
  Announcements: 'Kunngjøringer',
  Attachments: 'Vedlegg',
  Back: 'Tilbake',
  'Bands & people': 'Band og folk',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Hent inn sanger fra ChordPro-, tekst- eller PDF-filer. Du kan importere en hel mappe på én gang.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Bla i akkorddiagrammer her, og trykk på en akkord for å se grepet.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Lag en settliste til neste spillejobb: dra inn sanger og sett dem i rekkefølge.',
  'Build setlists': 'Lag settlister',
  Category: 'Kategori',
  'Check for updates on start': 'Se etter oppdateringer ved start',
  'Check now': 'Søk nå',
  'Checking for updates…': 'Søker etter oppdateringer…',
  'Chord diagrams|tour': 'Akkorddiagrammer',
  'Clear downloaded help media': 'Fjern nedlastet hjelp',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Koble til MIDI-kontrollere og fotpedaler for å bla med hendene fri, og styr scenelyset med DMX og OSC.',
  'Copy diagnostics to clipboard': 'Kopier diagnosen til utklippstavlen',
  'Could not open the PDF manual.': 'PDF-håndboken kunne ikke åpnes.',
  'Could not reach update server.': 'Oppdateringsserveren svarer ikke.',
  'Crash / freeze': 'Krasjer / henger',
  'Create a setlist': 'Lag en settliste',
  'Create a song|tour': 'Lag en sang',
  'Data loss / library': 'Tapte data / bibliotek',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detaljer: {details}\n\nSend en diagnoserapport, så hjelper du oss å rette feilen. (Krasj i selve operativsystemet er ikke med.)',
  'Diagnostics copied to clipboard.': 'Diagnosen er kopiert til utklippstavlen.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Diagnosen kan inneholde appens versjon, opplysninger om enheten, filbaner og de siste logglinjene. Sangtekster tas ikke med automatisk.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Lukk meldingen. Den kommer igjen når det finnes en nyere versjon',
  'Dismiss|checklist': 'Lukk',
  'Done|tour': 'Ferdig',
  'Download demo songs|checklist': 'Last ned demosanger',
  'Download demo songs|help': 'Last ned demosanger',
  'Download free demo songs': 'Last ned gratis demosanger',
  'Downloading demo songs…': 'Laster ned demosanger…',
  'Downloading help images… {percent}%': 'Laster ned hjelpebilder… {percent} %',
  'Downloading the user manual…': 'Laster ned brukerhåndboken…',
  'Edit the song': 'Rediger sangen',
  'Explore the help guide': 'Se i veiledningen',
  'Find your way around': 'Finn fram',
  'For videos, email {supportEmail}.': 'Videoer sender du til {supportEmail}.',
  'Getting started': 'Kom i gang',
  'Got it': 'Skjønner',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Samle sanger i settlister til en spillejobb eller øving, sett dem i rekkefølge, og gå gjennom dem på scenen med hendene fri.',
  'Guided tours': 'Guidede turer',
  Help: 'Hjelp',
  'Help images & manuals': 'Hjelpebilder og håndbøker',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Hjelp til med å gjøre appen bedre ved å dele anonyme tall (starter, dager, sanger lagt til og åpnet, funksjoner du bruker) som bare hører til en tilfeldig id. Ingen konto trengs, og ingen sanger, tekster, filnavn eller personopplysninger sendes. Av som standard, og kan alltid endres.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Vil du hjelpe til med å gjøre Versaloom bedre ved å dele anonym statistikk? Personopplysninger og sanger sendes aldri.',
  'Import songs|tour': 'Importer sanger',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Hold takten med den innebygde metronomen, og stem med det kromatiske stemmeapparatet uten å forlate sangen.',
  'Key and transpose': 'Toneart og transponering',
  'larger than {size} each': 'større enn {size} per stykk',
  Later: 'Senere',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Vi tar en rask tur gjennom det viktigste. Det tar bare et minutt, og du kan stoppe når du vil. Fortsett senere under Innstillinger → Generelt → Hjelp.',
  'Live sessions are disabled — please update the app.': 'Liveøkter er slått av. Oppdater appen.',
  'Make it yours': 'Gjør den til din',
  'Maybe later': 'Kanskje senere',
  'Metronome & tuner': 'Metronom og stemmeapparat',
  'Next|tour': 'Neste',
  'No announcements right now.': 'Ingen kunngjøringer akkurat nå.',
  'No release available in this channel yet.': 'Ingen versjon i denne kanalen ennå.',
  'No signed-in account with an email address.': 'Ingen konto med e-postadresse er logget inn.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'feil filtype (PNG, JPEG, GIF, WebP, HEIC eller PDF)',
  'Not now|diagnostics': 'Ikke nå',
  'Open email…': 'Åpne e-post…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Åpne Innstillinger for å finjustere skrifter, farger, oppførsel og mer. Hele brukerveiledningen er også der, under Generelt → Hjelp.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Åpne scenemodus for en ren fullskjerm på scenen.',
  'Open user guide': 'Åpne brukerveiledningen',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Valgfritt: legg ved et skjermbilde, foto eller en PDF (opptil {size} per stykk). Videoer sender du til {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Valgfritt: hvordan feilen oppstår, hva du ventet med mer.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Hold orden i biblioteket med fargede merkelapper etter sjanger, spillejobb, stemming eller hva du vil. Filtrer så etter dem her.',
  Other: 'Annet',
  'Paste the report here: it is on the clipboard.': 'Lim inn rapporten her: den ligger på utklippstavlen.',
  'PDF manual': 'PDF-håndbok',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Fest påminnelser på en sang: hvor capoen sitter, inntellingen, en vrien bro. De blir med på scenen.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Planlegg en spillejobb: samle sanger i settlister, sett dem i rekkefølge, og gå gjennom dem på scenen med hendene fri.',
  'Play and perform': 'Spill og opptre',
  'Preview diagnostics': 'Vis diagnosen',
  'Previous session did not exit normally.': 'Appen ble ikke avsluttet normalt sist.',
  'Report a bug': 'Meld fra om en feil',
  'Report a problem…': 'Meld fra om et problem…',
  'Report sent': 'Rapporten er sendt',
  'Report upload failed. You can use the email fallback instead.':
    'Rapporten kunne ikke lastes opp. Du kan sende den med e-post i stedet.',
  'Reset checklist': 'Nullstill listen',
  'Restart app tour': 'Start turen på nytt',
  'Resume app tour': 'Fortsett turen',
  'Resume Pro features tour': 'Fortsett turen for øvede',
  'Search and filter': 'Søk og filtrer',
  'Search topics…': 'Søk i emner…',
  'Send error reports automatically': 'Send feilrapporter automatisk',
  'Send report|diagnostics': 'Send rapport',
  'Sending…': 'Sender…',
  'Sending diagnostics is disabled — please update the app.': 'Diagnoser kan ikke sendes. Oppdater appen.',
  'Send|support': 'Send',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Angi sangens toneart her, og transponer alle akkorder opp eller ned så de passer stemmen eller instrumentet ditt.',
  'Setlists|tour': 'Settlister',
  'Settings and help': 'Innstillinger og hjelp',
  'Share anonymous usage statistics': 'Del anonym statistikk',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Del sanger og settlister med bandet ditt, og hold liveøkter der alle følger med samtidig.',
  'Share|diagnostics': 'Del',
  'Show getting-started checklist': 'Vis listen Kom i gang',
  'Show me': 'Vis meg',
  '{size} downloaded': '{size} lastet ned',
  'So we can reply': 'Så vi kan svare',
  'Something went wrong': 'Noe gikk galt',
  'Stage control': 'Styring på scenen',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Begynn på en ny sang fra bunnen av. Versaloom bruker det enkle ChordPro-formatet: tekst med akkorder i [hakeparenteser].',
  'Start app tour': 'Start turen',
  'Start Pro features tour': 'Start turen for øvede',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Start automatisk rulling her, og åpne scenemodus for en ren fullskjerm på scenen.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Gule lapper',
  'Stop tour': 'Avslutt turen',
  Support: 'Brukerstøtte',
  'Sync / cloud': 'Synkronisering / sky',
  'Tags|tour': 'Merkelapper',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Rapporten er kopiert. Lim den inn i e-posten som e-postappen åpner, eller i din egen til {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Ingenting sendes herfra av seg selv: send rapporten på e-post til {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Loggene fra tidligere oppstarter som endte dårlig, blir med. Du kan lese dem nedenfor.',
  'Remove {name}': 'Fjern {name}',
  'Tap to switch between reading and editing this song.':
    'Trykk for å bytte mellom å lese og redigere sangen.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Takk! Rapporten er lastet opp. Den hjelper oss å finne feilen.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Det var den raske turen. En god start er noen gratis, tradisjonelle sanger. Du kan laste dem ned når som helst under Innstillinger → Generelt → Hjelp.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Fanen Akkorder viser grep for gitar, ukulele, piano og mer, og du kan lage dine egne.',
  'Theater mode|tour': 'Scenemodus',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Fanene bytter mellom sangene, akkordene og de andre verktøyene dine. Under Sanger er du det meste av tiden.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Bytt mellom å lese og redigere. Når du redigerer, kan du endre akkorder, tekst og deler direkte.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Følg hvor langt du er kommet med hver sang: skal læres, i gang, klar. Filtrer for å se hva som gjenstår.',
  'Transpose a song': 'Transponer en sang',
  'Turn features on or off any time in Preferences → Features.':
    'Slå funksjoner på og av når som helst under Innstillinger → Funksjoner.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Skriv her for å søke i biblioteket etter tittel eller artist. Når du har merkelapper, kan du filtrere etter dem også.',
  Update: 'Oppdater',
  'Update check failed: {error}': 'Søket etter oppdateringer mislyktes: {error}',
  'Update check is disabled — please update the app.': 'Søk etter oppdateringer er slått av. Oppdater appen.',
  Updates: 'Oppdateringer',
  'User guide': 'Brukerveiledning',
  Versa_Loom_User_Manual: 'Versa_Loom_brukerhandbok',
  'Version {version}': 'Versjon {version}',
  'Version {version} is available': 'Versjon {version} er klar',
  'Version {version} is available in the store.': 'Versjon {version} er i butikken.',
  'Welcome to Versaloom': 'Velkommen til Versaloom',
  'What happened?': 'Hva skjedde?',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Du har den nyeste versjonen.',
  'Your email (optional)': 'E-postadressen din (valgfritt)',
  'Your library is empty': 'Biblioteket ditt er tomt',
  "You're all set!": 'Nå er du klar!',
  'App store': 'Appbutikk',
  Beta: 'Beta',
  'Direct download': 'Direkte nedlasting',
} satisfies Translations
