/*
 * Supplies the German wording for help, guided tours, the getting-started checklist, update
 * checks, problem reports and usage statistics. Entries pair the exact English text with its
 * translation, and some carry a context suffix after a bar to separate uses of the same words.
 * Names in braces mark places for runtime values and appear unchanged on both sides. The object
 * only holds data, and its default export is checked against the imported type while keeping its
 * own precise set of keys.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholders must keep their exact names, though they may move: 'Remove {name}' becomes '{name}
 * entfernen', so with the name "a.png" the German reads "a.png entfernen". Translating the word
 * inside the braces would break the match with the supplied value. The \n\n in the 'Details:
 * {details}' entry is part of both key and value and stands for two real line breaks. The
 * fragments 'larger than {size} each' and 'not a supported type …' start in lower case without a
 * full stop, and so do their translations. Menu paths such as "Einstellungen → Allgemein → Hilfe"
 * are spelled out in several values, so renaming one of those labels means changing them together.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Nur der Song auf dem ganzen Bildschirm, für die Bühne: Er läuft von selbst weiter, und die Akkorde sind groß und gut zu lesen.',
  'Add file…': 'Datei hinzufügen …',
  'Add your first song': 'Füge deinen ersten Song hinzu',
  'Add your first songs to get started.': 'Füge deine ersten Songs hinzu, dann kann es losgehen.',
  'Added {count} demo songs to your library.': '{count} Beispielsongs sind jetzt in deiner Bibliothek.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Sendet nach einem unerwarteten Fehler von selbst einen kurzen Bericht, statt zu fragen. Ausgeschaltet wirst du jedes Mal gefragt.',
  'All demo songs are already in your library.': 'Alle Beispielsongs sind schon in deiner Bibliothek.',
  Announcements: 'Neuigkeiten',
  Attachments: 'Anhänge',
  Back: 'Zurück',
  'Bands & people': 'Bands und Kontakte',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Hol dir Songs aus ChordPro-, Text- oder PDF-Dateien, auch einen ganzen Ordner auf einmal.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Hier findest du Griffbilder. Tippe auf einen Akkord, um seine Griffe zu sehen.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Baue eine Setliste für deinen nächsten Auftritt: Zieh Songs hinein und ordne sie.',
  'Build setlists': 'Setlisten bauen',
  Category: 'Worum geht es?',
  'Check for updates on start': 'Beim Start nach neuen Versionen sehen',
  'Check now': 'Jetzt nachsehen',
  'Checking for updates…': 'Wird nachgesehen …',
  'Chord diagrams|tour': 'Griffbilder',
  'Clear downloaded help media': 'Geladene Bilder der Hilfe löschen',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Blättere freihändig mit MIDI-Geräten und Fußschaltern und steuere das Bühnenlicht mit DMX und OSC.',
  'Copy diagnostics to clipboard': 'Diagnose kopieren',
  'Could not open the PDF manual.': 'Das Handbuch ließ sich nicht öffnen.',
  'Could not reach update server.': 'Der Server für neue Versionen ist nicht erreichbar.',
  'Crash / freeze': 'Absturz / hängt',
  'Create a setlist': 'Lege eine Setliste an',
  'Create a song|tour': 'Einen Song anlegen',
  'Data loss / library': 'Verlorene Daten / Bibliothek',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Einzelheiten: {details}\n\nSende einen Bericht, damit wir es beheben können. (Abstürze des Betriebssystems stehen nicht darin.)',
  'Diagnostics copied to clipboard.': 'Diagnose kopiert.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'In der Diagnose stehen Version, Gerät, Dateipfade und die letzten Zeilen des Protokolls. Liedtexte sind nicht dabei.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Diesen Hinweis schließen. Er kommt wieder, sobald es eine neuere Version gibt',
  'Dismiss|checklist': 'Schließen',
  'Done|tour': 'Fertig',
  'Download demo songs|checklist': 'Beispielsongs laden',
  'Download demo songs|help': 'Beispielsongs laden',
  'Download free demo songs': 'Kostenlose Beispielsongs laden',
  'Downloading demo songs…': 'Beispielsongs werden geladen …',
  'Downloading help images… {percent}%': 'Bilder der Hilfe werden geladen … {percent} %',
  'Downloading the user manual…': 'Das Handbuch wird geladen …',
  'Edit the song': 'Den Song bearbeiten',
  'Explore the help guide': 'Sieh dir die Hilfe an',
  'Find your way around': 'So findest du dich zurecht',
  'For videos, email {supportEmail}.': 'Für Videos schreibe an {supportEmail}.',
  'Getting started': 'Die ersten Schritte',
  'Got it': 'Verstanden',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Fasse Songs für einen Auftritt oder eine Probe zu Setlisten zusammen, ordne sie und spiele sie freihändig nacheinander.',
  'Guided tours': 'Rundgänge',
  Help: 'Hilfe',
  'Help images & manuals': 'Bilder und Handbücher der Hilfe',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Hilf uns mit anonymen Zahlen, die App besser zu machen (wie oft du startest, an wie vielen Tagen, wie viele Songs, welche Funktionen). Sie hängen nur an einer zufälligen Nummer. Ohne Konto, ohne Songs, Liedtexte, Dateinamen oder andere Daten über dich. Zu Beginn aus und jederzeit zu ändern.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Hilfst du uns mit anonymen Nutzungszahlen, Versaloom besser zu machen? Nichts über dich und nichts aus deinen Songs wird gesendet.',
  'Import songs|tour': 'Songs importieren',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Halte mit dem Metronom den Takt und stimme dein Instrument, ohne den Song zu verlassen.',
  'Key and transpose': 'Tonart und Transponieren',
  'larger than {size} each': 'einzeln größer als {size}',
  Later: 'Später',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Ein kurzer Rundgang zeigt dir das Wichtigste. Er dauert nur eine Minute, und du kannst jederzeit aufhören. Weiter geht es unter Einstellungen → Allgemein → Hilfe.',
  'Live sessions are disabled — please update the app.':
    'Live-Sessions sind abgeschaltet. Bitte aktualisiere die App.',
  'Make it yours': 'Richte es dir ein',
  'Maybe later': 'Vielleicht später',
  'Metronome & tuner': 'Metronom und Stimmgerät',
  'Next|tour': 'Weiter',
  'No announcements right now.': 'Gerade keine Neuigkeiten.',
  'No release available in this channel yet.': 'Für diesen Kanal gibt es noch keine Version.',
  'No signed-in account with an email address.': 'Kein angemeldetes Konto mit E-Mail-Adresse.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'eine Art, die nicht geht (nur PNG, JPEG, GIF, WebP, HEIC oder PDF)',
  'Not now|diagnostics': 'Nicht jetzt',
  'Open email…': 'E-Mail öffnen …',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'In den Einstellungen änderst du Schriften, Farben, Verhalten und mehr. Dort steht unter Allgemein → Hilfe auch die ganze Anleitung.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Der Bühnenmodus zeigt nur den Song, auf dem ganzen Bildschirm.',
  'Open user guide': 'Anleitung öffnen',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Freiwillig: ein Bildschirmfoto, Foto oder PDF (jeweils bis {size}). Für Videos schreibe an {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Freiwillig: was du getan und was du erwartet hast',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Ordne deine Bibliothek mit farbigen Schlagwörtern, nach Stil, Auftritt, Stimmung oder was du magst, und filtere hier danach.',
  Other: 'Andere',
  'Paste the report here: it is on the clipboard.':
    'Füge den Bericht hier ein. Er ist in der Zwischenablage.',
  'PDF manual': 'Handbuch (PDF)',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Klebe Erinnerungen an einen Song, etwa für den Kapo, den Einzähler oder eine knifflige Bridge. Sie sind auch auf der Bühne da.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Plane einen Auftritt: Fasse Songs zu Setlisten zusammen, ordne sie und spiele sie freihändig nacheinander.',
  'Play and perform': 'Spielen und auftreten',
  'Preview diagnostics': 'Diagnose ansehen',
  'Previous session did not exit normally.': 'Versaloom wurde letztes Mal nicht richtig beendet.',
  'Report a bug': 'Fehler melden',
  'Report a problem…': 'Problem melden …',
  'Report sent': 'Bericht gesendet',
  'Report upload failed. You can use the email fallback instead.':
    'Der Bericht ließ sich nicht senden. Schicke ihn stattdessen als E-Mail.',
  'Reset checklist': 'Liste neu beginnen',
  'Restart app tour': 'Rundgang neu beginnen',
  'Resume app tour': 'Rundgang fortsetzen',
  'Resume Pro features tour': 'Profi-Rundgang fortsetzen',
  'Search and filter': 'Suchen und filtern',
  'Search topics…': 'Themen suchen …',
  'Send error reports automatically': 'Fehlerberichte von selbst senden',
  'Send report|diagnostics': 'Bericht senden',
  'Sending…': 'Wird gesendet …',
  'Sending diagnostics is disabled — please update the app.':
    'Das Senden von Berichten ist abgeschaltet. Bitte aktualisiere die App.',
  'Send|support': 'Senden',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Hier stellst du die Tonart ein. Mit dem Transponieren verschiebst du alle Akkorde, bis sie zu deiner Stimme oder deinem Instrument passen.',
  'Setlists|tour': 'Setlisten',
  'Settings and help': 'Einstellungen und Hilfe',
  'Share anonymous usage statistics': 'Anonyme Nutzungszahlen senden',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Teile Songs und Setlisten mit deiner Band. In einer Live-Session folgen alle derselben Seite.',
  'Share|diagnostics': 'Teilen',
  'Show getting-started checklist': 'Die ersten Schritte zeigen',
  'Show me': 'Zeig es mir',
  '{size} downloaded': '{size} geladen',
  'So we can reply': 'Damit wir antworten können',
  'Something went wrong': 'Da ist etwas schiefgegangen',
  'Stage control': 'Steuerung auf der Bühne',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Beginne einen neuen Song. Versaloom benutzt das einfache ChordPro-Format: Liedtext mit Akkorden in [eckigen Klammern].',
  'Start app tour': 'Rundgang beginnen',
  'Start Pro features tour': 'Profi-Rundgang beginnen',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Hier startest du den Song, dann läuft er von selbst. Der Bühnenmodus zeigt nur den Song, auf dem ganzen Bildschirm.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Haftnotizen',
  'Stop tour': 'Rundgang beenden',
  Support: 'Support',
  'Sync / cloud': 'Abgleich / Cloud',
  'Tags|tour': 'Schlagwörter',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Der Bericht ist kopiert. Füge ihn in die Nachricht ein, die deine E-Mail-App öffnet, oder in eine eigene an {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Von hier wird nichts von selbst gesendet: Schicke den Bericht als E-Mail an {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Die Protokolle früherer Starts, die schlecht endeten, gehen mit. Du kannst sie unten lesen.',
  'Remove {name}': '{name} entfernen',
  'Tap to switch between reading and editing this song.':
    'Tippe hier, um zwischen Lesen und Bearbeiten zu wechseln.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Danke, dein Bericht ist angekommen. Er hilft uns, der Sache nachzugehen.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Das war der Rundgang. Ein guter Anfang sind ein paar kostenlose, traditionelle Songs. Du bekommst sie jederzeit unter Einstellungen → Allgemein → Hilfe.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Im Bereich Akkorde findest du Griffbilder für Gitarre, Ukulele, Klavier und mehr und legst eigene an.',
  'Theater mode|tour': 'Bühnenmodus',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Hier wechselst du zwischen deinen Songs, den Akkorden und allem anderen. Die meiste Zeit bist du bei den Songs.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Wechsle zwischen Lesen und Bearbeiten. Beim Bearbeiten änderst du Akkorde, Text und Teile direkt.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Behalte im Blick, was du noch lernen willst, woran du arbeitest und was sitzt, und filtere danach.',
  'Transpose a song': 'Transponiere einen Song',
  'Turn features on or off any time in Preferences → Features.':
    'Funktionen schaltest du jederzeit unter Einstellungen → Funktionen ein oder aus.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Tippe hier Titel oder Interpret ein, um deine Bibliothek zu durchsuchen. Hast du Schlagwörter, kannst du auch danach filtern.',
  Update: 'Aktualisieren',
  'Update check failed: {error}': 'Nachsehen nach einer neuen Version fehlgeschlagen: {error}',
  'Update check is disabled — please update the app.':
    'Das Nachsehen nach neuen Versionen ist abgeschaltet. Bitte aktualisiere die App.',
  Updates: 'Neue Versionen',
  'User guide': 'Anleitung',
  Versa_Loom_User_Manual: 'Versaloom_Handbuch',
  'Version {version}': 'Version {version}',
  'Version {version} is available': 'Version {version} ist da',
  'Version {version} is available in the store.': 'Version {version} ist im Store.',
  'Welcome to Versaloom': 'Willkommen bei Versaloom',
  'What happened?': 'Was ist passiert?',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Du hast die neueste Version.',
  'Your email (optional)': 'Deine E-Mail-Adresse (freiwillig)',
  'Your library is empty': 'Deine Bibliothek ist leer',
  "You're all set!": 'Alles bereit!',
  'App store': 'App-Store',
  Beta: 'Beta',
  'Direct download': 'Direkter Download',
} satisfies Translations
