/*
 * Supplies Polish wording for help, guided tours, the getting-started checklist, update checks and
 * problem reports. Most values are plain strings found by their English source text, while the
 * message about added demo songs holds plural variants, so code reading a value has to cope with
 * both shapes. Placeholders such as {supportEmail}, {size} and {percent} are carried through
 * unchanged for later filling. Several texts direct the user to other parts of the interface by
 * their Polish names, which ties this wording to labels translated elsewhere in the same language.
 */
import type { Translations } from '../../messages.ts'

/**
 * Menu paths inside the texts, such as „Ustawienia → Ogólne → Pomoc”, repeat visible labels, so
 * renaming "Ogólne" or "Pomoc" means changing these sentences too. The key starting with 'Details:
 * {details}' contains two line breaks that are part of the lookup text. Square brackets in the
 * ChordPro sentence are literal text, unlike braces, which mark placeholders. Suffixes keep equal
 * English apart: 'Download demo songs|checklist' and 'Download demo songs|help' can be reworded
 * separately. Versa_Loom_User_Manual maps to a value that likewise has underscores for spaces and
 * drops the Polish accent. For the demo songs, 2 gives "2 utwory demo" and 5 gives "5 utworów
 * demo".
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Czysty pełny ekran na scenę, z automatycznym przewijaniem i dużymi, czytelnymi akordami.',
  'Add file…': 'Dodaj plik…',
  'Add your first song': 'Dodaj pierwszy utwór',
  'Add your first songs to get started.': 'Dodaj pierwsze utwory i zaczynaj.',
  'Added {count} demo songs to your library.': {
    one: 'Dodano do biblioteki {count} utwór demo.',
    few: 'Dodano do biblioteki {count} utwory demo.',
    many: 'Dodano do biblioteki {count} utworów demo.',
    other: 'Dodano do biblioteki {count} utworu demo.',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Po nieoczekiwanym błędzie wyślij w tle krótki raport diagnostyczny zamiast pytać. Wyłącz, żeby pytać za każdym razem.',
  'All demo songs are already in your library.': 'Wszystkie utwory demo są już w bibliotece.',
  Announcements: 'Ogłoszenia',
  Attachments: 'Załączniki',
  Back: 'Wstecz',
  'Bands & people': 'Kapele i ludzie',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Dodaj utwory z plików ChordPro, tekstowych lub PDF. Możesz zaimportować cały folder naraz.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Tu są diagramy akordów. Dotknij akordu, żeby zobaczyć chwyt.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Ułóż setlistę na następny koncert: przeciągaj utwory i zmieniaj ich kolejność.',
  'Build setlists': 'Układaj setlisty',
  Category: 'Kategoria',
  'Check for updates on start': 'Sprawdzaj aktualizacje przy starcie',
  'Check now': 'Sprawdź teraz',
  'Checking for updates…': 'Sprawdzanie aktualizacji…',
  'Chord diagrams|tour': 'Diagramy akordów',
  'Clear downloaded help media': 'Usuń pobrane materiały pomocy',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Podłącz kontrolery MIDI i przełączniki nożne, żeby przewracać strony, nie odrywając rąk od instrumentu, i steruj światłami przez DMX i OSC.',
  'Copy diagnostics to clipboard': 'Kopiuj dane diagnostyczne',
  'Could not open the PDF manual.': 'Nie udało się otworzyć podręcznika PDF.',
  'Could not reach update server.': 'Serwer aktualizacji jest nieosiągalny.',
  'Crash / freeze': 'Awaria / zawieszenie',
  'Create a setlist': 'Ułóż setlistę',
  'Create a song|tour': 'Napisz utwór',
  'Data loss / library': 'Utrata danych / biblioteka',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Szczegóły: {details}\n\nWyślij raport diagnostyczny, żeby pomóc to naprawić. (Nie obejmuje awarii samego systemu.)',
  'Diagnostics copied to clipboard.': 'Dane diagnostyczne są w schowku.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Dane diagnostyczne mogą zawierać wersję aplikacji, informacje o urządzeniu, ścieżki plików i ostatnie wiersze dziennika. Teksty utworów nie są dołączane automatycznie.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Zamknij tę wiadomość. Wróci, gdy pojawi się nowsza wersja',
  'Dismiss|checklist': 'Zamknij',
  'Done|tour': 'Gotowe',
  'Download demo songs|checklist': 'Pobierz utwory demo',
  'Download demo songs|help': 'Pobierz utwory demo',
  'Download free demo songs': 'Pobierz darmowe utwory demo',
  'Downloading demo songs…': 'Pobieranie utworów demo…',
  'Downloading help images… {percent}%': 'Pobieranie obrazków pomocy… {percent}%',
  'Downloading the user manual…': 'Pobieranie podręcznika…',
  'Edit the song': 'Edytuj utwór',
  'Explore the help guide': 'Zajrzyj do pomocy',
  'Find your way around': 'Gdzie co jest',
  'For videos, email {supportEmail}.': 'Filmy wyślij na {supportEmail}.',
  'Getting started': 'Pierwsze kroki',
  'Got it': 'Jasne',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Zbierz utwory w setlistę na koncert lub próbę, ustaw kolejność i przechodź między nimi na scenie, nie odrywając rąk od instrumentu.',
  'Guided tours': 'Wycieczki po aplikacji',
  Help: 'Pomoc',
  'Help images & manuals': 'Obrazki i podręczniki pomocy',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Pomóż ulepszać aplikację, udostępniając anonimowe liczby (uruchomienia, dni używania, dodane i otwarte utwory, używane funkcje) powiązane tylko z losowym numerem. Bez konta, bez treści i tekstów utworów, nazw plików i danych osobowych. Domyślnie wyłączone; możesz to zmienić w każdej chwili.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Pomożesz ulepszać Versaloom, udostępniając anonimowe statystyki użycia? Dane osobowe ani treść utworów nigdy nie są wysyłane.',
  'Import songs|tour': 'Import utworów',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Trzymaj tempo z wbudowanym metronomem i nastrój się chromatycznym tunerem, nie wychodząc z utworu.',
  'Key and transpose': 'Tonacja i transpozycja',
  'larger than {size} each': 'większe niż {size} każdy',
  Later: 'Później',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Krótka wycieczka po najważniejszych miejscach. Trwa minutę i w każdej chwili można ją przerwać, a potem dokończyć w „Ustawienia → Ogólne → Pomoc”.',
  'Live sessions are disabled — please update the app.': 'Sesje na żywo są wyłączone. Zaktualizuj aplikację.',
  'Make it yours': 'Urządź się po swojemu',
  'Maybe later': 'Może później',
  'Metronome & tuner': 'Metronom i tuner',
  'Next|tour': 'Dalej',
  'No announcements right now.': 'Nie ma teraz ogłoszeń.',
  'No release available in this channel yet.': 'W tym kanale nie ma jeszcze wydania.',
  'No signed-in account with an email address.': 'Brak zalogowanego konta z adresem e-mail.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'nieobsługiwany typ (możliwe: PNG, JPEG, GIF, WebP, HEIC lub PDF)',
  'Not now|diagnostics': 'Nie teraz',
  'Open email…': 'Otwórz pocztę…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'W ustawieniach dopasujesz czcionki, kolory, działanie aplikacji i wiele więcej. Jest tam też cały podręcznik: „Ogólne → Pomoc”.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Włącz tryb sceniczny: czysty pełny ekran na występ.',
  'Open user guide': 'Otwórz podręcznik',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opcjonalnie: dołącz zrzut ekranu, zdjęcie lub PDF (do {size} każdy). Filmy wyślij na {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Opcjonalnie: jak to powtórzyć, czego należało się spodziewać itp.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Porządkuj bibliotekę kolorowymi etykietami: według gatunku, koncertu, stroju albo jak chcesz, i filtruj po nich właśnie tutaj.',
  Other: 'Inne',
  'Paste the report here: it is on the clipboard.': 'Wklej tu zgłoszenie: jest w schowku.',
  'PDF manual': 'Podręcznik PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Przyklej do utworu przypomnienia: pozycję kapodastra, odliczanie przed intrem, trudny bridge. Zobaczysz je też na scenie.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Zaplanuj koncert: zbierz utwory w setlistę, ustaw kolejność i przechodź między nimi na scenie, nie odrywając rąk od instrumentu.',
  'Play and perform': 'Granie i występ',
  'Preview diagnostics': 'Podgląd danych diagnostycznych',
  'Previous session did not exit normally.': 'Poprzednia sesja nie zakończyła się normalnie.',
  'Report a bug': 'Zgłoś błąd',
  'Report a problem…': 'Zgłoś problem…',
  'Report sent': 'Zgłoszenie wysłane',
  'Report upload failed. You can use the email fallback instead.':
    'Nie udało się wysłać zgłoszenia. Możesz wysłać je mailem.',
  'Reset checklist': 'Resetuj listę zadań',
  'Restart app tour': 'Zacznij wycieczkę od nowa',
  'Resume app tour': 'Wznów wycieczkę',
  'Resume Pro features tour': 'Wznów wycieczkę po funkcjach Pro',
  'Search and filter': 'Szukaj i filtruj',
  'Search topics…': 'Szukaj tematów…',
  'Send error reports automatically': 'Wysyłaj raporty o błędach automatycznie',
  'Send report|diagnostics': 'Wyślij raport',
  'Sending…': 'Wysyłanie…',
  'Sending diagnostics is disabled — please update the app.':
    'Wysyłanie danych diagnostycznych jest wyłączone. Zaktualizuj aplikację.',
  'Send|support': 'Wyślij',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Ustaw tu tonację utworu, a transpozycją przesuń wszystkie akordy w górę lub w dół, pod swój głos lub instrument.',
  'Setlists|tour': 'Setlisty',
  'Settings and help': 'Ustawienia i pomoc',
  'Share anonymous usage statistics': 'Udostępniaj anonimowe statystyki użycia',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Dziel się utworami i setlistami z resztą kapeli i graj w sesjach na żywo, w których wszyscy widzą to samo.',
  'Share|diagnostics': 'Udostępnij',
  'Show getting-started checklist': 'Pokaż pierwsze kroki',
  'Show me': 'Pokaż',
  '{size} downloaded': 'pobrano {size}',
  'So we can reply': 'Żebyśmy mogli odpowiedzieć',
  'Something went wrong': 'Coś poszło nie tak',
  'Stage control': 'Sterowanie sceną',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Zacznij utwór od zera. Versaloom używa prostego formatu ChordPro: tekst z akordami w [nawiasach kwadratowych].',
  'Start app tour': 'Zacznij wycieczkę',
  'Start Pro features tour': 'Zacznij wycieczkę po funkcjach Pro',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Tu włączysz automatyczne przewijanie i tryb sceniczny: czysty pełny ekran na występ.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Karteczki',
  'Stop tour': 'Przerwij wycieczkę',
  Support: 'Pomoc techniczna',
  'Sync / cloud': 'Synchronizacja / chmura',
  'Tags|tour': 'Etykiety',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Zgłoszenie jest skopiowane. Wklej je do wiadomości, którą otworzy poczta, albo do własnej na {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Nic nie wysyła się stąd samo: wyślij zgłoszenie mailem na {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Dołączone są dzienniki wcześniejszych uruchomień, które źle się skończyły. Możesz je przeczytać poniżej.',
  'Remove {name}': 'Usuń: {name}',
  'Tap to switch between reading and editing this song.':
    'Dotknij, żeby przełączyć między czytaniem a edycją utworu.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Dziękujemy, zgłoszenie wysłane. Pomoże nam zbadać problem.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'To już cała wycieczka. Na początek warto wziąć kilka darmowych tradycyjnych utworów: pobierzesz je w „Ustawienia → Ogólne → Pomoc”.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Karta „Akordy” pokazuje chwyty na gitarę, ukulele, pianino i inne instrumenty. Możesz też dodać własne.',
  'Theater mode|tour': 'Tryb sceniczny',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Te karty prowadzą do utworów, akordów i innych narzędzi. Najwięcej czasu spędzisz w „Utworach”.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Przełączaj między czytaniem a edycją. W edycji zmieniasz akordy, tekst i znaczniki części.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Śledź postępy przy każdym utworze: do nauczenia, w trakcie, gotowy. Filtr pokaże, nad czym jeszcze popracować.',
  'Transpose a song': 'Transponuj utwór',
  'Turn features on or off any time in Preferences → Features.':
    'Funkcje włączysz i wyłączysz w każdej chwili w „Ustawienia → Funkcje”.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Pisz tutaj, żeby filtrować bibliotekę według tytułu lub wykonawcy. Gdy masz już etykiety, możesz filtrować też po nich.',
  Update: 'Aktualizuj',
  'Update check failed: {error}': 'Nie udało się sprawdzić aktualizacji: {error}',
  'Update check is disabled — please update the app.':
    'Sprawdzanie aktualizacji jest wyłączone. Zaktualizuj aplikację.',
  Updates: 'Aktualizacje',
  'User guide': 'Podręcznik',
  Versa_Loom_User_Manual: 'Versa_Loom_Podrecznik',
  'Version {version}': 'Wersja {version}',
  'Version {version} is available': 'Dostępna jest wersja {version}',
  'Version {version} is available in the store.': 'Wersja {version} jest dostępna w sklepie.',
  'Welcome to Versaloom': 'Witaj w Versaloom',
  'What happened?': 'Co się stało?',
  'Workflow status|tour': 'Status pracy',
  'You are up to date.': 'Masz najnowszą wersję.',
  'Your email (optional)': 'Twój e-mail (opcjonalnie)',
  'Your library is empty': 'Twoja biblioteka jest pusta',
  "You're all set!": 'Wszystko gotowe!',
  'App store': 'Sklep z aplikacjami',
  Beta: 'Beta',
  'Direct download': 'Pobrane bezpośrednio',
} satisfies Translations
