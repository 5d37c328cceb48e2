/*
 * Holds the Swedish texts for help, the guided tours, update checks, diagnostic reports and
 * support, keyed by their English wording. Entries are independent of each other at run time, but
 * the sentences refer to one another: longer texts name menus, tabs and lists whose labels are
 * translated in entries of their own. Values that vary, such as a count or a version, appear as
 * names in braces on both the English and the Swedish side. Nothing is computed here, and the
 * default export is the whole interface.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces must stay spelled as in the key, because they mark where a value goes, but they
 * may move within the sentence: with 12 for {count}, the Swedish reads '12 demolåtar är tillagda i
 * ditt bibliotek.' Swedish puts a space before the percent sign, so 40 gives '40 %'. The \n\n in
 * the 'Details:' entry belongs to the key as well as the value. Menu paths repeat other labels,
 * such as 'Inställningar → Allmänt → Hjälp', so renaming 'Hjälp' means changing those sentences
 * too. Suffixes such as |checklist and |help let equal English texts be translated apart.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'En ren helskärm för scenen utan något som stör, med automatisk rullning och stora, läsliga ackord.',
  'Add file…': 'Lägg till fil…',
  'Add your first song': 'Lägg till din första låt',
  'Add your first songs to get started.': 'Lägg till dina första låtar för att komma igång.',
  'Added {count} demo songs to your library.': '{count} demolåtar är tillagda i ditt bibliotek.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Skicka en kortfattad diagnosrapport i det tysta efter ett oväntat fel, i stället för att fråga. Stäng av för att få frågan varje gång.',
  'All demo songs are already in your library.': 'Alla demolåtar finns redan i ditt bibliotek.',
  Announcements: 'Meddelanden',
  Attachments: 'Bilagor',
  Back: 'Tillbaka',
  'Bands & people': 'Band och personer',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Hämta in låtar från ChordPro-, text- eller PDF-filer. Du kan importera en hel mapp på en gång.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Bläddra bland ackorddiagram här, och tryck på ett ackord för att se greppet.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Bygg en setlista för nästa spelning: dra in låtar och ordna dem.',
  'Build setlists': 'Bygg setlistor',
  Category: 'Kategori',
  'Check for updates on start': 'Sök efter uppdateringar vid start',
  'Check now': 'Sök nu',
  'Checking for updates…': 'Söker efter uppdateringar…',
  'Chord diagrams|tour': 'Ackorddiagram',
  'Clear downloaded help media': 'Rensa nedladdad hjälp',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Anslut MIDI-kontroller och fotpedaler för att bläddra med händerna fria, och styr scenljuset med DMX och OSC.',
  'Copy diagnostics to clipboard': 'Kopiera diagnosen till urklipp',
  'Could not open the PDF manual.': 'PDF-handboken kunde inte öppnas.',
  'Could not reach update server.': 'Uppdateringsservern svarar inte.',
  'Crash / freeze': 'Krasch / hänger sig',
  'Create a setlist': 'Skapa en setlista',
  'Create a song|tour': 'Skapa en låt',
  'Data loss / library': 'Förlorade data / bibliotek',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detaljer: {details}\n\nSkicka en diagnosrapport så hjälper du oss att rätta felet. (Krascher i själva operativsystemet ingår inte.)',
  'Diagnostics copied to clipboard.': 'Diagnosen är kopierad till urklipp.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Diagnosen kan innehålla appens version, uppgifter om enheten, sökvägar och de senaste loggraderna. Låttexter tas inte med automatiskt.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Stäng meddelandet. Det kommer tillbaka när det finns en nyare version',
  'Dismiss|checklist': 'Stäng',
  'Done|tour': 'Klar',
  'Download demo songs|checklist': 'Ladda ned demolåtar',
  'Download demo songs|help': 'Ladda ned demolåtar',
  'Download free demo songs': 'Ladda ned gratis demolåtar',
  'Downloading demo songs…': 'Laddar ned demolåtar…',
  'Downloading help images… {percent}%': 'Laddar ned hjälpbilder… {percent} %',
  'Downloading the user manual…': 'Laddar ned användarhandboken…',
  'Edit the song': 'Redigera låten',
  'Explore the help guide': 'Titta i guiden',
  'Find your way around': 'Hitta rätt',
  'For videos, email {supportEmail}.': 'Videor skickar du till {supportEmail}.',
  'Getting started': 'Kom igång',
  'Got it': 'Jag förstår',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Samla låtar i setlistor för en spelning eller ett rep, ordna dem och gå igenom dem på scen med händerna fria.',
  'Guided tours': 'Guidade turer',
  Help: 'Hjälp',
  'Help images & manuals': 'Hjälpbilder och handböcker',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Hjälp till att förbättra appen genom att dela anonyma siffror (starter, dagar, tillagda och öppnade låtar, funktioner du använder) som bara hör till ett slumpat id. Inget konto behövs, och inga låtar, texter, filnamn eller personuppgifter skickas. Av från början, och kan ändras när som helst.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Vill du hjälpa till att förbättra Versaloom genom att dela anonym statistik? Personuppgifter och låtar skickas aldrig.',
  'Import songs|tour': 'Importera låtar',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Håll takten med den inbyggda metronomen och stäm med den kromatiska stämapparaten, utan att lämna låten.',
  'Key and transpose': 'Tonart och transponering',
  'larger than {size} each': 'större än {size} styck',
  Later: 'Senare',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Vi tar en snabb tur genom det viktigaste. Den tar bara en minut, och du kan avbryta när du vill. Fortsätt senare under Inställningar → Allmänt → Hjälp.',
  'Live sessions are disabled — please update the app.': 'Livesessioner är avstängda. Uppdatera appen.',
  'Make it yours': 'Gör den till din',
  'Maybe later': 'Kanske senare',
  'Metronome & tuner': 'Metronom och stämapparat',
  'Next|tour': 'Nästa',
  'No announcements right now.': 'Inga meddelanden just nu.',
  'No release available in this channel yet.': 'Ingen version i den här kanalen ännu.',
  'No signed-in account with an email address.': 'Inget inloggat konto med e-postadress.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'fel filtyp (PNG, JPEG, GIF, WebP, HEIC eller PDF)',
  'Not now|diagnostics': 'Inte nu',
  'Open email…': 'Öppna e-post…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Öppna Inställningar för att finjustera teckensnitt, färger, beteende och mer. Hela användarguiden finns också där, under Allmänt → Hjälp.',
  'Open theater mode for a clean, full-screen view on stage.': 'Öppna scenläget för en ren helskärm på scen.',
  'Open user guide': 'Öppna användarguiden',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Valfritt: bifoga en skärmbild, ett foto eller en PDF (högst {size} styck). Videor skickar du till {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Valfritt: hur felet uppstår, vad du väntade dig med mera.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Ordna biblioteket med färgade taggar efter genre, spelning, stämning eller vad du vill. Filtrera sedan på dem här.',
  Other: 'Annat',
  'Paste the report here: it is on the clipboard.': 'Klistra in rapporten här: den ligger i urklipp.',
  'PDF manual': 'PDF-handbok',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Fäst påminnelser på en låt: var capot sitter, inräkningen, ett knepigt stick. De följer med på scen.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Planera en spelning: samla låtar i setlistor, ordna dem och gå igenom dem på scen med händerna fria.',
  'Play and perform': 'Spela och uppträd',
  'Preview diagnostics': 'Visa diagnosen',
  'Previous session did not exit normally.': 'Appen avslutades inte normalt förra gången.',
  'Report a bug': 'Rapportera ett fel',
  'Report a problem…': 'Rapportera ett problem…',
  'Report sent': 'Rapporten är skickad',
  'Report upload failed. You can use the email fallback instead.':
    'Rapporten kunde inte laddas upp. Du kan skicka den med e-post i stället.',
  'Reset checklist': 'Nollställ listan',
  'Restart app tour': 'Börja om turen',
  'Resume app tour': 'Fortsätt turen',
  'Resume Pro features tour': 'Fortsätt turen för proffs',
  'Search and filter': 'Sök och filtrera',
  'Search topics…': 'Sök ämnen…',
  'Send error reports automatically': 'Skicka felrapporter automatiskt',
  'Send report|diagnostics': 'Skicka rapport',
  'Sending…': 'Skickar…',
  'Sending diagnostics is disabled — please update the app.':
    'Det går inte att skicka diagnoser. Uppdatera appen.',
  'Send|support': 'Skicka',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Ange låtens tonart här, och transponera alla ackord upp eller ned så att de passar din röst eller ditt instrument.',
  'Setlists|tour': 'Setlistor',
  'Settings and help': 'Inställningar och hjälp',
  'Share anonymous usage statistics': 'Dela anonym statistik',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Dela låtar och setlistor med ditt band, och starta livesessioner där alla följer med samtidigt.',
  'Share|diagnostics': 'Dela',
  'Show getting-started checklist': 'Visa listan Kom igång',
  'Show me': 'Visa mig',
  '{size} downloaded': '{size} nedladdat',
  'So we can reply': 'Så att vi kan svara',
  'Something went wrong': 'Något gick fel',
  'Stage control': 'Styrning på scen',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Börja på en ny låt från noll. Versaloom använder det enkla formatet ChordPro: text med ackorden inom [hakparenteser].',
  'Start app tour': 'Starta turen',
  'Start Pro features tour': 'Starta turen för proffs',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Starta den automatiska rullningen här, och öppna scenläget för en ren helskärm på scen.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Klisterlappar',
  'Stop tour': 'Avsluta turen',
  Support: 'Support',
  'Sync / cloud': 'Synk / moln',
  'Tags|tour': 'Taggar',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Rapporten är kopierad. Klistra in den i mejlet som din e-postapp öppnar, eller i ett eget till {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Inget skickas härifrån av sig självt: mejla rapporten till {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Loggarna från tidigare starter som slutade illa följer med. Du kan läsa dem nedan.',
  'Remove {name}': 'Ta bort {name}',
  'Tap to switch between reading and editing this song.':
    'Tryck för att växla mellan att läsa och redigera låten.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Tack! Din rapport är uppladdad. Den hjälper oss att hitta felet.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Det var den snabba turen. Ett bra sätt att börja är med några gratis, traditionella låtar. Du kan ladda ned dem när som helst under Inställningar → Allmänt → Hjälp.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Fliken Ackord visar grepp för gitarr, ukulele, piano och mer, och du kan skapa egna.',
  'Theater mode|tour': 'Scenläge',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Flikarna växlar mellan dina låtar, ackorden och dina andra verktyg. Under Låtar är du för det mesta.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Växla mellan att läsa och redigera. När du redigerar kan du ändra ackord, text och avsnitt direkt.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Följ hur långt du har kommit med varje låt: att lära, på gång, klar. Filtrera för att se vad som återstår.',
  'Transpose a song': 'Transponera en låt',
  'Turn features on or off any time in Preferences → Features.':
    'Slå på och av funktioner när som helst under Inställningar → Funktioner.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Skriv här för att söka i biblioteket efter titel eller artist. När du har taggar kan du filtrera på dem också.',
  Update: 'Uppdatera',
  'Update check failed: {error}': 'Sökningen efter uppdateringar misslyckades: {error}',
  'Update check is disabled — please update the app.':
    'Sökning efter uppdateringar är avstängd. Uppdatera appen.',
  Updates: 'Uppdateringar',
  'User guide': 'Användarguide',
  Versa_Loom_User_Manual: 'Versa_Loom_handbok',
  'Version {version}': 'Version {version}',
  'Version {version} is available': 'Version {version} finns',
  'Version {version} is available in the store.': 'Version {version} finns i butiken.',
  'Welcome to Versaloom': 'Välkommen till Versaloom',
  'What happened?': 'Vad hände?',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Du har den senaste versionen.',
  'Your email (optional)': 'Din e-postadress (valfritt)',
  'Your library is empty': 'Ditt bibliotek är tomt',
  "You're all set!": 'Nu är du igång!',
  'App store': 'Appbutik',
  Beta: 'Beta',
  'Direct download': 'Direktnedladdning',
} satisfies Translations
