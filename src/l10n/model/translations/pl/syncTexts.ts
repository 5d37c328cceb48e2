/*
 * Supplies the Polish wording for synchronisation: cloud and Wi-Fi status, direction and frequency
 * choices, error explanations, and the dialogs about repairing a library or keeping items the
 * server lacks. Like any plain object of constants it does nothing when imported beyond being
 * created, and callers receive it as the default export. English sentences act as keys and Polish
 * ones as values, with the shape checked at compile time through satisfies, so a mismatch with the
 * message type shows up as a type error and not at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keep the names in braces unchanged, though they may move within the sentence: with done 3 and
 * total 12, “Synchronizowanie… {done} z {total}” is meant to read “Synchronizowanie… 3 z 12”.
 * Abbreviations such as “godz.” and “min” fit every number, whereas the full Polish nouns change
 * form between 1, 2 and 5. Keys mix straight and curly quotes around {title}, and the two kinds
 * are different keys. The folder name synced_audio must stay literal because the user has to find
 * it on disk. Several messages quote „Synchronizuj teraz” or „W obie strony”, so changing either
 * label means changing those sentences too.
 */
export default {
  'Always sync': 'Zawsze',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Inne twoje urządzenie naprawiło wspólną bibliotekę. To urządzenie czeka, aż ją przejmie.',
  'Ask when files are waiting': 'Pytaj, gdy czekają pliki',
  'Auto-sync|full': 'Autosynchronizacja',
  Bidirectional: 'W obie strony',
  'Broadcasting on this network': 'Widoczne w tej sieci',
  Check: 'Sprawdź',
  'Check library against server': 'Porównaj bibliotekę z serwerem',
  'Checking…': 'Sprawdzanie…',
  'Cloud sync needed': 'Potrzebna synchronizacja z chmurą',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} z {total} plików, {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Drugie urządzenie jest nieosiągalne. Sprawdź, czy oba są w tej samej sieci Wi-Fi i czy na drugim otwarty jest Versaloom.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Nie udało się połączyć z serwerem, żeby odrzucić zmiany. Urządzenie nadal tylko odbiera. Spróbuj ponownie, gdy będziesz online.',
  'Counting synced audio…': 'Liczenie zsynchronizowanych nagrań…',
  'Custom chords': 'Własne akordy',
  'Data from another account': 'Dane z innego konta',
  'Delete on this device': 'Usuń z tego urządzenia',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Usuń na zawsze na urządzeniu, które wysyła. To urządzenie jest odbiciem serwera i dostałoby utwór z powrotem. Możesz też przełączyć je na synchronizację w obie strony.',
  'Delete synced audio?': 'Usunąć zsynchronizowane nagrania?',
  Details: 'Szczegóły',
  Device: 'Urządzenie',
  'Discard failed sync?': 'Odrzucić nieudaną synchronizację?',
  'Discard|failed items': 'Odrzuć',
  'Discard|temporary changes': 'Odrzuć',
  'Display layouts': 'Układy wyglądu',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Gotowe: skopiowane {copied}, aktualne {upToDate}, nieudane {failed}',
  'Every 5 min': 'Co 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Wszystkie nagrania skopiowane z komputera znikną z tego urządzenia. „Synchronizuj teraz” sprowadzi je z powrotem.',
  'Every hour': 'Co godzinę',
  'Everything on this device is on the server.': 'Wszystko z tego urządzenia jest na serwerze.',
  'From {deviceName}': 'Z urządzenia {deviceName}',
  '{hours}h ago': '{hours} godz. temu',
  Idle: 'Bezczynny',
  'Items not on the server': 'Elementy spoza serwera',
  'just now': 'przed chwilą',
  'Keep and send': 'Zachowaj i wyślij',
  'Keep mine': 'Zostaw mój',
  'Last sync: {time}': 'Ostatnia synchronizacja: {time}',
  'Library from a device backup': 'Biblioteka z kopii zapasowej urządzenia',
  'Manual — ask for sync': 'Ręcznie, z pytaniem',
  'Manual — never ask': 'Ręcznie, bez pytania',
  '{minutes}m ago': '{minutes} min temu',
  'Never ask': 'Nigdy nie pytaj',
  'No devices reported yet.': 'Żadne urządzenie się jeszcze nie zgłosiło.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Brak sieci. Synchronizacja nadrobi zaległości, gdy wrócisz online.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'W tej sieci Wi-Fi nie odpowiedziało żadne inne urządzenie. Otwórz Versaloom na urządzeniu, które ma ten plik, i sprawdź, czy oba są w tej samej sieci.',
  'Not now|sync': 'Nie teraz',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Nie dotarł jeszcze na to urządzenie. Dotknij przycisku synchronizacji albo poproś kogoś z kapeli o otwarcie aplikacji.',
  'Not synced yet': 'Jeszcze niezsynchronizowane',
  'Nothing to review.': 'Nie ma czego przeglądać.',
  'Once a day': 'Raz dziennie',
  'Once a month': 'Raz w miesiącu',
  'Once a week': 'Raz w tygodniu',
  'Other data': 'Inne dane',
  'Preparing…': 'Przygotowywanie…',
  'Receive only': 'Tylko odbieranie',
  'Receive only — a mirror of your library': 'Tylko odbieranie: odbicie twojej biblioteki',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Samo odbieranie jest wstrzymane: żadne inne urządzenie tego konta nie wysyła zmian. Dopóki tak jest, to urządzenie wysyła i odbiera.',
  'Remove & sync now': 'Usuń i synchronizuj',
  Retry: 'Ponów',
  'Retry all': 'Ponów wszystkie',
  'Review differences': 'Przejrzyj różnice',
  'Review|differing files': 'Przejrzyj',
  'Review|library check': 'Przejrzyj',
  'Searching for a paired desktop on this Wi-Fi…': 'Szukanie sparowanego komputera w tej sieci Wi-Fi…',
  '{seconds}s ago': '{seconds} s temu',
  'Send only': 'Tylko wysyłanie',
  'Setlist entries|kind of data': 'Pozycje setlist',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Pokazuje pasek, gdy urządzenie w tej sieci Wi-Fi ma pliki, których tu brakuje. Wyłącz, żeby synchronizować przez Wi-Fi tylko ręcznie i bez pytań.',
  'Song tags': 'Etykiety utworów',
  'Starting local server…': 'Uruchamianie lokalnego serwera…',
  'Switch to bidirectional': 'Przełącz na obie strony',
  Sync: 'Synchronizacja',
  'Sync automatically': 'Synchronizuj automatycznie',
  'Sync direction|full': 'Kierunek synchronizacji',
  'Sync is disabled — please update the app.': 'Synchronizacja jest wyłączona. Zaktualizuj aplikację.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Synchronizacja jest tylko ręczna, a aplikacja musi połączyć się z chmurą. Synchronizować teraz?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Synchronizacja jest tylko ręczna. To działanie wymaga najpierw synchronizacji z chmurą. Synchronizować teraz?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Synchronizacja jest tylko ręczna. Odblokowanie szyfrowania wymaga synchronizacji z chmurą. Synchronizować teraz?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Synchronizacja jest tylko ręczna. Znów jesteś online, a zmiany czekają. Synchronizować teraz?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Synchronizacja jest tylko ręczna. Masz tu zmiany gotowe do wysłania. Synchronizować teraz?',
  'Sync now': 'Synchronizuj teraz',
  'Sync over Wi-Fi now': 'Synchronizuj przez Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'Synchronizacja jest teraz niedostępna. Spróbuj później.',
  'Sync settings': 'Ustawienia synchronizacji',
  'Syncing… {done} of {total}': 'Synchronizowanie… {done} z {total}',
  'Syncing…|general': 'Synchronizowanie…',
  'Take theirs': 'Weź tamten',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Zmiana tymczasowa: to urządzenie tylko odbiera i trzyma się serwera. Następna synchronizacja przywróci stan z serwera.',
  'Temporary changes on this device': 'Tymczasowe zmiany na tym urządzeniu',
  'The last sync came to a halt. The next one goes on from there.':
    'Ostatnia synchronizacja stanęła. Następna zacznie od tego miejsca.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Ostatnia synchronizacja się nie udała. Nic nie zginęło: następna zacznie od tego miejsca.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Nie udało się sprawdzić, czy drugie urządzenie jest twoje. Zobacz, czy oba mają dobrą datę i godzinę, i spróbuj ponownie.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Drugie urządzenie jest zalogowane na inne konto. Zaloguj oba na to samo i spróbuj ponownie.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Drugie urządzenie ma inną wersję Versaloom. Zaktualizuj oba do tej samej wersji i spróbuj ponownie.',
  'The server did not take some changes. They are kept and sent again.':
    'Serwer nie przyjął części zmian. Są zachowane i zostaną wysłane ponownie.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Te pliki różnią się między urządzeniami. Wybierz, który zostaje. Drugi zniknie z tego urządzenia.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Są zaszyfrowane kluczem szyfrowania, którego to urządzenie nie ma, więc nie widać ich tutaj ani w bibliotece, ani w koszu. Nic nie zostało usunięte: leżą na serwerze bez zmian. Jeśli widać je na innym urządzeniu, otwórz tam Versaloom i zsynchronizuj. Urządzenie, które może je odczytać, wyśle je ponownie i wtedy pojawią się też tutaj.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'To urządzenie tylko odbiera i jest odbiciem serwera. Żeby to zmienić, przełącz je na synchronizację w obie strony.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'To urządzenie tylko odbiera: pobiera bibliotekę, ale nie wysyła zmian, więc nie nadpisze innych urządzeń. Zmienisz to w ustawieniach synchronizacji.',
  '"{title}" is back: another device had changed it.': '„{title}” wrócił: zmieniono go na innym urządzeniu.',
  'Upload to server': 'Wyślij na serwer',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom nie może użyć folderu na zsynchronizowane nagrania, bo w jego miejscu leży plik o tej samej nazwie. Zmień nazwę lub usuń „synced_audio” w folderze dokumentów aplikacji i uruchom Versaloom ponownie.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Gdy w tej sieci Wi-Fi pojawi się urządzenie z twoją biblioteką, nowe pliki kopiują się same, bez pytania.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Po włączeniu ten komputer udostępnia dołączone nagrania innym urządzeniom w tej samej sieci Wi-Fi. Oba muszą być w jednej sieci i mieć włączoną tę opcję. Pliki kopiują się bezpośrednio i nie opuszczają twojej sieci.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Synchronizacja Wi-Fi czeka, aż jej folder na nagrania będzie znów dostępny (patrz wyżej). Versaloom sprawdza to co kilka minut.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Synchronizacja Wi-Fi nie działa teraz na tym urządzeniu. Jeśli to się powtarza, wyślij zgłoszenie przez „Ustawienia → Info”.',
  'Wi-Fi sync settings': 'Ustawienia synchronizacji Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Synchronizacja Wi-Fi pozostaje ręczna. Pytania włączysz z powrotem w „Ustawienia → Konserwacja → Synchronizacja Wi-Fi”.',
  'WLAN sync': 'Synchronizacja Wi-Fi',
  'Your copy': 'Twój egzemplarz',
  'Your session has ended. Sign in again to go on syncing.':
    'Sesja wygasła. Zaloguj się ponownie, żeby dalej synchronizować.',
  'Your songs are not synced yet: this device cannot open them.':
    'Utwory nie są jeszcze zsynchronizowane: to urządzenie nie może ich otworzyć.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Synchronizacja jest ustawiona na ręczną, więc reszta kapeli zobaczy to dopiero, gdy zsynchronizujesz.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Kopia bezpieczeństwa obecnej biblioteki zostaje na tym urządzeniu. Możesz do niej wrócić.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Żeby je zachować, anuluj i najpierw zsynchronizuj to urządzenie. Jeśli kontynuujesz, zachowa ono ich kopię bezpieczeństwa.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Inne twoje urządzenie było szybsze i naprawiło bibliotekę. Stąd nic nie zmieniono.',
  'Fetching your library from the server…': 'Pobieranie biblioteki z serwera…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Znajduje to, co jest na tym urządzeniu, a czego brakuje na serwerze i przez to na innych urządzeniach. Nic się nie zmienia, dopóki nie zdecydujesz.',
  'It belongs to another account that was signed in here.':
    'Należy do innego konta, które było tu zalogowane.',
  'Keep them…': 'Zachowaj je…',
  'Leave them here': 'Zostaw je tutaj',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Nie udało się zrobić kopii bezpieczeństwa, więc nic nie zmieniono. Czy jest dość miejsca?',
  'Nothing is lost. You can go on playing meanwhile.': 'Nic nie ginie. W międzyczasie możesz grać dalej.',
  'Once you are signed in, the devices of your account stand here.':
    'Gdy się zalogujesz, zobaczysz tu urządzenia swojego konta.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Samo odbieranie zacznie się z następną synchronizacją, gdy zostanie wysłane to, co tu zmieniono.',
  'Repairing your library': 'Naprawianie biblioteki',
  'Safety copies': 'Kopie bezpieczeństwa',
  'Take back now': 'Cofnij teraz',
  'The server did not take it.': 'Serwer tego nie przyjął.',
  'They are gone from this device for good.': 'Znikają z tego urządzenia na zawsze.',
  'They are safe on this device, and missing on your other ones.':
    'Na tym urządzeniu są bezpieczne, a na innych ich brakuje.',
  'They come to all your devices.': 'Trafią na wszystkie twoje urządzenia.',
  'They reach your other devices.': 'Trafią na inne twoje urządzenia.',
  'They stay on this device only.': 'Zostają tylko na tym urządzeniu.',
  'This device cannot read it.': 'To urządzenie nie może tego odczytać.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'To urządzenie podąża za innymi i nigdy ich nie zmienia. To, co tu zmienisz, cofnie następna synchronizacja.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'To urządzenie dostaje bibliotekę innych urządzeń. Zmienione teksty zostają tu jako osobne utwory.',
  'Update now': 'Zaktualizuj teraz',
  'What this device cannot read stays here: nobody could ever open it.':
    'To, czego to urządzenie nie może odczytać, zostaje tutaj: nikt nie mógłby tego otworzyć.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'To, co zmienisz tutaj, trafia na inne urządzenia. To, co zmienisz tam, nie przychodzi tutaj.',
  'What you change on one of your devices reaches all of them.':
    'To, co zmienisz na jednym urządzeniu, trafia na wszystkie.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Zabraknie też tego, czego inne urządzenia jeszcze nie wysłały: najpierw je zsynchronizuj.',
  'You find them under “Maintenance”, “Devices”.': 'Znajdziesz je w „Konserwacja → Urządzenia”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Biblioteka została naprawiona na innym twoim urządzeniu. To urządzenie zacznie znów synchronizować, gdy ją przejmie.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Twoje konto dostaje kopię na wszystkich urządzeniach. Tamto konto zachowuje to, co ma.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Inne twoje urządzenia przy następnej synchronizacji zapytają, czy ją przejąć. Kopia bezpieczeństwa jest w „Kopia i przywracanie”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '„{title}” zostaje na tym urządzeniu bez zmian. Inne urządzenia tej zmiany nie dostaną.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Żadne z twoich urządzeń w tej sieci Wi-Fi nie ma tego pliku. Otwórz Versaloom na tym, które go ma, i spróbuj ponownie.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Ten utwór nie mówi, gdzie należą jego nuty, więc kopia zostaje z boku. Zaimportuj nuty do utworu jeszcze raz i wtedy zdecyduj.',
  'Your devices know each other by your account: sign in on each of them.':
    'Twoje urządzenia rozpoznają się po koncie: zaloguj się na każdym z nich.',
  'Your devices on this Wi-Fi': 'Twoje urządzenia w tej sieci Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'To urządzenie nie synchronizuje, dopóki nie zaktualizujesz jego biblioteki. „Synchronizuj teraz” zapyta ponownie.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '„{title}” jest znów taki jak na innych twoich urządzeniach. Twoja wersja została jako nowy utwór „{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Kopia bezpieczeństwa wróciła. Przy następnej synchronizacji zdecydujesz, co z niej dostaną inne urządzenia.',
  'They leave this device. What the other account has on the server stays there.':
    'Znikają z tego urządzenia. To, co tamto konto ma na serwerze, tam zostaje.',
  'They stay on this device. Your account does not get them.':
    'Zostają na tym urządzeniu. Twoje konto ich nie dostaje.',
  'You are asked before your changes go to your other devices.':
    'Zanim zmiany trafią na inne urządzenia, pojawi się pytanie.',
  'Your other devices get your changes when you press “Sync now”.':
    'Inne urządzenia dostają zmiany, gdy naciśniesz „Synchronizuj teraz”.',
  'Your other devices get your changes within this time.': 'Inne urządzenia dostają zmiany w tym czasie.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Inne twoje urządzenie naprawiło bibliotekę. To urządzenie tylko wysyła i nie może jej przejąć: wybierz „W obie strony” albo napraw bibliotekę stąd.',
} satisfies Translations
