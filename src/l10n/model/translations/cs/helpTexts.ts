/*
 * Supplies the Czech wording for the help, onboarding and support side of the app: guided tours,
 * the getting-started checklist, the user guide, diagnostic reports, announcements and update
 * checks. It is plain data with no functions or state. The English source text acts as the lookup
 * key, and the value beside it is the Czech text. Most values are strings; a text that depends on
 * a number holds one string for each plural form instead. The type import serves only the check at
 * the end of the object and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text character for character, including "…", "—" and the "\n\n" in
 * the crash details; an edited key is a different key. A suffix such as "|tour" or "|checklist"
 * belongs to the key alone and separates uses of one English word, so it stays out of the Czech.
 * Names in braces stay unchanged, though they may move. Czech plurals take "one" for 1, "few" for
 * 2 to 4 and "other" for 0 or 5 and up: count 3 gives "přidány 3 ukázkové písně", count 5 "přidáno
 * 5 ukázkových písní". Czech also puts a space before the percent sign.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Čistá celá obrazovka na pódium, s automatickým posunem a velkými, čitelnými akordy.',
  'Add file…': 'Přidat soubor…',
  'Add your first song': 'Přidat první píseň',
  'Add your first songs to get started.': 'Začněte tím, že přidáte první písně.',
  'Added {count} demo songs to your library.': {
    one: 'Do knihovny přidána {count} ukázková píseň.',
    few: 'Do knihovny přidány {count} ukázkové písně.',
    other: 'Do knihovny přidáno {count} ukázkových písní.',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Po nečekané chybě odešle na pozadí stručné diagnostické hlášení, místo aby se ptala. Po vypnutí se aplikace pokaždé zeptá.',
  'All demo songs are already in your library.': 'Všechny ukázkové písně už v knihovně máte.',
  Announcements: 'Oznámení',
  Attachments: 'Přílohy',
  Back: 'Zpět',
  'Bands & people': 'Kapely a lidé',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Přineste si písně ze souborů ChordPro, textů nebo PDF. Importovat můžete celou složku najednou.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Tady najdete akordové hmaty. Klepněte na akord a uvidíte, jak se chytá.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Sestavte setlist na příští koncert: přetáhněte do něj písně a seřaďte je.',
  'Build setlists': 'Sestavte setlisty',
  Category: 'Kategorie',
  'Check for updates on start': 'Hledat aktualizace při spuštění',
  'Check now': 'Zkontrolovat teď',
  'Checking for updates…': 'Hledání aktualizací…',
  'Chord diagrams|tour': 'Akordové hmaty',
  'Clear downloaded help media': 'Smazat stažená média nápovědy',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Připojte MIDI ovladače a nožní spínače, otáčejte stránky nohou a ovládejte světla přes DMX a OSC.',
  'Copy diagnostics to clipboard': 'Kopírovat diagnostiku',
  'Could not open the PDF manual.': 'Příručku v PDF se nepodařilo otevřít.',
  'Could not reach update server.': 'Server s aktualizacemi není dostupný.',
  'Crash / freeze': 'Pád / zamrznutí',
  'Create a setlist': 'Sestavit setlist',
  'Create a song|tour': 'Vytvořte píseň',
  'Data loss / library': 'Ztráta dat / knihovna',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Podrobnosti: {details}\n\nOdešlete diagnostické hlášení, pomůže to s opravou. (Pády samotného systému v něm nejsou.)',
  'Diagnostics copied to clipboard.': 'Diagnostika je ve schránce.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Diagnostika může obsahovat verzi aplikace, údaje o zařízení, cesty k souborům a poslední řádky protokolu. Texty písní se nepřikládají automaticky.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Zavřít toto upozornění. Vrátí se s další novou verzí',
  'Dismiss|checklist': 'Zavřít',
  'Done|tour': 'Hotovo',
  'Download demo songs|checklist': 'Stáhnout ukázkové písně',
  'Download demo songs|help': 'Stáhnout ukázkové písně',
  'Download free demo songs': 'Stáhnout ukázkové písně zdarma',
  'Downloading demo songs…': 'Stahování ukázkových písní…',
  'Downloading help images… {percent}%': 'Stahování obrázků nápovědy… {percent} %',
  'Downloading the user manual…': 'Stahování příručky…',
  'Edit the song': 'Upravte píseň',
  'Explore the help guide': 'Projít nápovědu',
  'Find your way around': 'Kde co najdete',
  'For videos, email {supportEmail}.': 'Videa pošlete na {supportEmail}.',
  'Getting started': 'První kroky',
  'Got it': 'Rozumím',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Spojte písně do setlistu na koncert nebo zkoušku, seřaďte je a při hraní mezi nimi přecházejte, aniž byste pustili nástroj.',
  'Guided tours': 'Prohlídky aplikace',
  Help: 'Nápověda',
  'Help images & manuals': 'Obrázky a příručky nápovědy',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Pomozte aplikaci zlepšit sdílením anonymních počtů (spuštění, dny používání, přidané a otevřené písně, používané funkce), spojených jen s náhodným číslem. Bez účtu, bez obsahu a textů písní, názvů souborů a osobních údajů. Ve výchozím stavu vypnuto, kdykoli to změníte.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Pomůžete zlepšit Versaloom sdílením anonymních statistik? Osobní údaje ani obsah písní se nikdy neposílají.',
  'Import songs|tour': 'Import písní',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Držte tempo s vestavěným metronomem a nalaďte se chromatickou ladičkou, aniž byste píseň opustili.',
  'Key and transpose': 'Tónina a transpozice',
  'larger than {size} each': 'větší než {size}',
  Later: 'Později',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Krátká prohlídka toho hlavního. Trvá minutu, kdykoli ji můžete přerušit a později dokončit v Nastavení → Obecné → Nápověda.',
  'Live sessions are disabled — please update the app.': 'Živé hraní je vypnuté. Aktualizujte aplikaci.',
  'Make it yours': 'Zařiďte si to po svém',
  'Maybe later': 'Možná později',
  'Metronome & tuner': 'Metronom a ladička',
  'Next|tour': 'Další',
  'No announcements right now.': 'Teď žádná oznámení.',
  'No release available in this channel yet.': 'V tomto kanálu zatím žádné vydání není.',
  'No signed-in account with an email address.': 'Není přihlášený žádný účet s e-mailovou adresou.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'nepodporovaný typ (jde PNG, JPEG, GIF, WebP, HEIC nebo PDF)',
  'Not now|diagnostics': 'Teď ne',
  'Open email…': 'Otevřít poštu…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'V nastavení doladíte písma, barvy, chování a další. Je tam i celá příručka: Obecné → Nápověda.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Na pódiu zapněte režim pódia: čistou celou obrazovku.',
  'Open user guide': 'Otevřít příručku',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Nepovinné: přiložte snímek obrazovky, fotku nebo PDF (nejvýš {size} každý soubor). Videa pošlete na {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Nepovinné: jak chybu zopakovat, co jste čekali apod.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Uspořádejte si knihovnu barevnými štítky, podle žánru, koncertu, ladění nebo čehokoli, a pak podle nich rovnou tady filtrujte.',
  Other: 'Ostatní',
  'Paste the report here: it is on the clipboard.': 'Sem vložte hlášení: je ve schránce.',
  'PDF manual': 'Příručka v PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Přilepte si k písni připomínky: pozici kapodastru, odpočítání intra, záludný bridge. Uvidíte je i na pódiu.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Naplánujte koncert: spojte písně do setlistu, seřaďte je a při hraní mezi nimi přecházejte, aniž byste pustili nástroj.',
  'Play and perform': 'Hraní a vystupování',
  'Preview diagnostics': 'Náhled diagnostiky',
  'Previous session did not exit normally.': 'Aplikace minule neskončila normálně.',
  'Report a bug': 'Nahlásit chybu',
  'Report a problem…': 'Nahlásit problém…',
  'Report sent': 'Hlášení odesláno',
  'Report upload failed. You can use the email fallback instead.':
    'Hlášení se nepodařilo odeslat. Můžete ho poslat e-mailem.',
  'Reset checklist': 'Začít seznam znovu',
  'Restart app tour': 'Začít prohlídku znovu',
  'Resume app tour': 'Pokračovat v prohlídce',
  'Resume Pro features tour': 'Pokračovat v prohlídce funkcí Pro',
  'Search and filter': 'Hledání a filtry',
  'Search topics…': 'Hledat témata…',
  'Send error reports automatically': 'Odesílat hlášení chyb automaticky',
  'Send report|diagnostics': 'Odeslat hlášení',
  'Sending…': 'Odesílání…',
  'Sending diagnostics is disabled — please update the app.':
    'Odesílání diagnostiky je vypnuté. Aktualizujte aplikaci.',
  'Send|support': 'Odeslat',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Tady písni nastavíte tóninu. Transpozicí posunete všechny akordy nahoru nebo dolů, ať sednou hlasu nebo nástroji.',
  'Setlists|tour': 'Setlisty',
  'Settings and help': 'Nastavení a nápověda',
  'Share anonymous usage statistics': 'Sdílet anonymní statistiky',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Sdílejte s kapelou písně a setlisty a hrajte živě tak, že všichni vidí totéž.',
  'Share|diagnostics': 'Sdílet',
  'Show getting-started checklist': 'Zobrazit první kroky',
  'Show me': 'Ukázat',
  '{size} downloaded': 'staženo {size}',
  'So we can reply': 'Abychom mohli odpovědět',
  'Something went wrong': 'Něco se nepovedlo',
  'Stage control': 'Ovládání pódia',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Začněte píseň od nuly. Versaloom používá jednoduchý formát ChordPro: text s akordy v [hranatých závorkách].',
  'Start app tour': 'Začít prohlídku',
  'Start Pro features tour': 'Začít prohlídku funkcí Pro',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Tady spustíte automatický posun a režim pódia: čistou celou obrazovku na vystoupení.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Lístečky',
  'Stop tour': 'Ukončit prohlídku',
  Support: 'Podpora',
  'Sync / cloud': 'Synchronizace / cloud',
  'Tags|tour': 'Štítky',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Hlášení je zkopírované. Vložte ho do zprávy, kterou otevře pošta, nebo do své vlastní na {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Odsud se samo nic neodesílá: pošlete hlášení e-mailem na {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Přikládají se i protokoly dřívějších spuštění, která skončila špatně. Níže si je můžete přečíst.',
  'Remove {name}': 'Odebrat: {name}',
  'Tap to switch between reading and editing this song.': 'Klepnutím přepnete mezi čtením a úpravou písně.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Děkujeme, hlášení dorazilo. Pomůže nám problém prozkoumat.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'To je z rychlé prohlídky všechno. Na začátek se hodí pár tradičních písní zdarma; stáhnete je kdykoli v Nastavení → Obecné → Nápověda.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Karta „Akordy“ ukazuje hmaty pro kytaru, ukulele, klavír a další nástroje. Můžete si přidat i vlastní.',
  'Theater mode|tour': 'Režim pódia',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Těmito kartami přepínáte mezi písněmi, akordy a dalšími nástroji. Nejvíc času strávíte v „Písních“.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Přepínejte mezi čtením a úpravami. Při úpravách měníte akordy, text i značky částí.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Sledujte, jak na tom která píseň je: naučit, rozdělaná, hotová. Filtr ukáže, na čem ještě zapracovat.',
  'Transpose a song': 'Transponovat píseň',
  'Turn features on or off any time in Preferences → Features.':
    'Funkce zapnete a vypnete kdykoli v Nastavení → Funkce.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Pište sem a filtrujte knihovnu podle názvu nebo interpreta. Až budete mít štítky, můžete filtrovat i podle nich.',
  Update: 'Aktualizovat',
  'Update check failed: {error}': 'Aktualizace se nepodařilo zjistit: {error}',
  'Update check is disabled — please update the app.':
    'Hledání aktualizací je vypnuté. Aktualizujte aplikaci.',
  Updates: 'Aktualizace',
  'User guide': 'Příručka',
  Versa_Loom_User_Manual: 'Versa_Loom_Prirucka',
  'Version {version}': 'Verze {version}',
  'Version {version} is available': 'K dispozici je verze {version}',
  'Version {version} is available in the store.': 'Verze {version} je k dispozici v obchodě.',
  'Welcome to Versaloom': 'Vítejte ve Versaloom',
  'What happened?': 'Co se stalo?',
  'Workflow status|tour': 'Stav písně',
  'You are up to date.': 'Máte nejnovější verzi.',
  'Your email (optional)': 'Váš e-mail (nepovinné)',
  'Your library is empty': 'Vaše knihovna je prázdná',
  "You're all set!": 'Všechno je připravené!',
  'App store': 'Obchod s aplikacemi',
  Beta: 'Beta',
  'Direct download': 'Přímé stažení',
} satisfies Translations
