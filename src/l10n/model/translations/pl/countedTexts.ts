/*
 * Supplies the Polish wording for messages whose text changes with a number or a state. Each key
 * is the English source message, and its value is a set of variants keyed by category, so a reader
 * first finds the message and then picks one variant. Placeholders in braces, such as {count} or
 * {sender}, stay in the chosen text to be filled in. The object holds data only and has no state
 * or order of calls. The import is type-only, so it leaves nothing behind at run time and serves
 * just the check at the end of the object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Polish plural categories follow the last digits: 1 is one; 2 to 4, 22 and 104 are few; 0, 5, 12
 * and 25 are many; fractions are other. So 3 gives "3 utwory", 12 gives "12 utworów", 1.5 gives
 * "1.5 utworu". Forms that read alike, as in "{count} z 5 gwiazdek", still need their own
 * category. Polish rules put 0 under many, so the zero form of the synced audio text depends on 0
 * being handled apart. Workflow status is chosen by colour, with other as "brak". Keep placeholder
 * names and key suffixes such as "|layout" exactly, since the key is the lookup identity.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: 'Dodano {count} utwór od: {sender}.',
    few: 'Dodano {count} utwory od: {sender}.',
    many: 'Dodano {count} utworów od: {sender}.',
    other: 'Dodano {count} utworu od: {sender}.',
  },
  'Added {count} songs to {title}': {
    one: 'Dodano {count} utwór do: {title}',
    few: 'Dodano {count} utwory do: {title}',
    many: 'Dodano {count} utworów do: {title}',
    other: 'Dodano {count} utworu do: {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Dodano setlistę „{setlistName}” z {count} utworem od: {sender}.',
    few: 'Dodano setlistę „{setlistName}” z {count} utworami od: {sender}.',
    many: 'Dodano setlistę „{setlistName}” z {count} utworami od: {sender}.',
    other: 'Dodano setlistę „{setlistName}” z {count} utworu od: {sender}.',
  },
  'At least {count} stars': {
    one: 'Co najmniej {count} gwiazdka',
    few: 'Co najmniej {count} gwiazdki',
    many: 'Co najmniej {count} gwiazdek',
    other: 'Co najmniej {count} gwiazdki',
  },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} utwór kapeli nie dotarł jeszcze na to urządzenie i nie zostanie wydrukowany. Zsynchronizuj albo poproś kogoś z kapeli o otwarcie aplikacji.',
      few: '{count} utwory kapeli nie dotarły jeszcze na to urządzenie i nie zostaną wydrukowane. Zsynchronizuj albo poproś kogoś z kapeli o otwarcie aplikacji.',
      many: '{count} utworów kapeli nie dotarło jeszcze na to urządzenie i nie zostanie wydrukowanych. Zsynchronizuj albo poproś kogoś z kapeli o otwarcie aplikacji.',
      other:
        '{count} utworu kapeli nie dotarło jeszcze na to urządzenie i nie zostanie wydrukowane. Zsynchronizuj albo poproś kogoś z kapeli o otwarcie aplikacji.',
    },
  '{count} beats': {
    one: '{count} miara',
    few: '{count} miary',
    many: '{count} miar',
    other: '{count} miary',
  },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} zmiana czeka na synchronizację. Do tego czasu jest tylko na tym urządzeniu.',
    few: '{count} zmiany czekają na synchronizację. Do tego czasu są tylko na tym urządzeniu.',
    many: '{count} zmian czeka na synchronizację. Do tego czasu są tylko na tym urządzeniu.',
    other: '{count} zmiany czeka na synchronizację. Do tego czasu są tylko na tym urządzeniu.',
  },
  '{count} changes could not be uploaded.': {
    one: 'Nie udało się wysłać {count} zmiany.',
    few: 'Nie udało się wysłać {count} zmian.',
    many: 'Nie udało się wysłać {count} zmian.',
    other: 'Nie udało się wysłać {count} zmiany.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Jeszcze {count} pochodzi z kopii zapasowej z {backupDate}.',
    few: 'Jeszcze {count} pochodzą z kopii zapasowej z {backupDate}.',
    many: 'Jeszcze {count} pochodzi z kopii zapasowej z {backupDate}.',
    other: 'Jeszcze {count} pochodzi z kopii zapasowej z {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: 'Uratowano {count} z {total} utworów.',
    few: 'Uratowano {count} z {total} utworów.',
    many: 'Uratowano {count} z {total} utworów.',
    other: 'Uratowano {count} z {total} utworów.',
  },
  '{count} songs were saved.': {
    one: 'Uratowano {count} utwór.',
    few: 'Uratowano {count} utwory.',
    many: 'Uratowano {count} utworów.',
    other: 'Uratowano {count} utworu.',
  },
  '{count} chords': {
    one: '{count} akord',
    few: '{count} akordy',
    many: '{count} akordów',
    other: '{count} akordu',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Usunięto {count} duplikat.',
    few: 'Usunięto {count} duplikaty.',
    many: 'Usunięto {count} duplikatów.',
    other: 'Usunięto {count} duplikatu.',
  },
  '{count} files': {
    one: '{count} plik',
    few: '{count} pliki',
    many: '{count} plików',
    other: '{count} pliku',
  },
  '{count} files could not be imported': {
    one: 'Nie udało się zaimportować {count} pliku',
    few: 'Nie udało się zaimportować {count} plików',
    many: 'Nie udało się zaimportować {count} plików',
    other: 'Nie udało się zaimportować {count} pliku',
  },
  '{count} files differ between your devices': {
    one: '{count} plik różni się między twoimi urządzeniami',
    few: '{count} pliki różnią się między twoimi urządzeniami',
    many: '{count} plików różni się między twoimi urządzeniami',
    other: '{count} pliku różni się między twoimi urządzeniami',
  },
  '{count} files skipped ({reason})': {
    one: 'Pominięto {count} plik ({reason})',
    few: 'Pominięto {count} pliki ({reason})',
    many: 'Pominięto {count} plików ({reason})',
    other: 'Pominięto {count} pliku ({reason})',
  },
  '{count} fingerings': {
    one: '{count} chwyt',
    few: '{count} chwyty',
    many: '{count} chwytów',
    other: '{count} chwytu',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} czcionka z tego utworu nie jest jeszcze pobrana.',
    few: '{count} czcionki z tego utworu nie są jeszcze pobrane.',
    many: '{count} czcionek z tego utworu nie jest jeszcze pobranych.',
    other: '{count} czcionki z tego utworu nie jest jeszcze pobrane.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} element należy teraz do twojego konta, ale to urządzenie tylko odbiera, więc nic nie wysłano. Kierunek zmienisz w ustawieniach synchronizacji.',
      few: '{count} elementy należą teraz do twojego konta, ale to urządzenie tylko odbiera, więc nic nie wysłano. Kierunek zmienisz w ustawieniach synchronizacji.',
      many: '{count} elementów należy teraz do twojego konta, ale to urządzenie tylko odbiera, więc nic nie wysłano. Kierunek zmienisz w ustawieniach synchronizacji.',
      other:
        '{count} elementu należy teraz do twojego konta, ale to urządzenie tylko odbiera, więc nic nie wysłano. Kierunek zmienisz w ustawieniach synchronizacji.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} elementu z tego urządzenia nie ma na serwerze.',
    few: '{count} elementów z tego urządzenia nie ma na serwerze.',
    many: '{count} elementów z tego urządzenia nie ma na serwerze.',
    other: '{count} elementu z tego urządzenia nie ma na serwerze.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} element na tym urządzeniu należy do innego konta niż to, na które właśnie się logujesz. Co z nim zrobić?',
      few: '{count} elementy na tym urządzeniu należą do innego konta niż to, na które właśnie się logujesz. Co z nimi zrobić?',
      many: '{count} elementów na tym urządzeniu należy do innego konta niż to, na które właśnie się logujesz. Co z nimi zrobić?',
      other:
        '{count} elementu na tym urządzeniu należy do innego konta niż to, na które właśnie się logujesz. Co z tym zrobić?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} element na tym urządzeniu wrócił z kopii zapasowej urządzenia i nigdy nie był zsynchronizowany. Wysłać go na konto, na które właśnie się logujesz?',
      few: '{count} elementy na tym urządzeniu wróciły z kopii zapasowej urządzenia i nigdy nie były zsynchronizowane. Wysłać je na konto, na które właśnie się logujesz?',
      many: '{count} elementów na tym urządzeniu wróciło z kopii zapasowej urządzenia i nigdy nie było zsynchronizowanych. Wysłać je na konto, na które właśnie się logujesz?',
      other:
        '{count} elementu na tym urządzeniu wróciło z kopii zapasowej urządzenia i nigdy nie było zsynchronizowane. Wysłać na konto, na które właśnie się logujesz?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} element czeka znów na następną synchronizację.',
    few: '{count} elementy czekają znów na następną synchronizację.',
    many: '{count} elementów czeka znów na następną synchronizację.',
    other: '{count} elementu czeka znów na następną synchronizację.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} elementu biblioteki nie da się otworzyć na tym urządzeniu',
    few: '{count} elementów biblioteki nie da się otworzyć na tym urządzeniu',
    many: '{count} elementów biblioteki nie da się otworzyć na tym urządzeniu',
    other: '{count} elementu biblioteki nie da się otworzyć na tym urządzeniu',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} usunięty utwór wrócił: zmieniono go na innym urządzeniu.',
    few: '{count} usunięte utwory wróciły: zmieniono je na innym urządzeniu.',
    many: '{count} usuniętych utworów wróciło: zmieniono je na innym urządzeniu.',
    other: '{count} usuniętego utworu wróciło: zmieniono je na innym urządzeniu.',
  },
  '{count} of 5 stars': {
    one: '{count} z 5 gwiazdek',
    few: '{count} z 5 gwiazdek',
    many: '{count} z 5 gwiazdek',
    other: '{count} z 5 gwiazdek',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} plik z nutami nie jest na tym urządzeniu i nie został wysłany.',
    few: '{count} pliki z nutami nie są na tym urządzeniu i nie zostały wysłane.',
    many: '{count} plików z nutami nie ma na tym urządzeniu i nie zostało wysłanych.',
    other: '{count} pliku z nutami nie ma na tym urządzeniu i nie zostało wysłane.',
  },
  '{count} songs archived': {
    one: 'Zarchiwizowano {count} utwór',
    few: 'Zarchiwizowano {count} utwory',
    many: 'Zarchiwizowano {count} utworów',
    other: 'Zarchiwizowano {count} utworu',
  },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} utwór jest w koszu i nie zostanie wydrukowany. Przywróć go, żeby go dołączyć.',
    few: '{count} utwory są w koszu i nie zostaną wydrukowane. Przywróć je, żeby je dołączyć.',
    many: '{count} utworów jest w koszu i nie zostanie wydrukowanych. Przywróć je, żeby je dołączyć.',
    other: '{count} utworu jest w koszu i nie zostanie wydrukowane. Przywróć je, żeby je dołączyć.',
  },
  '{count} songs deleted': {
    one: 'Usunięto {count} utwór',
    few: 'Usunięto {count} utwory',
    many: 'Usunięto {count} utworów',
    other: 'Usunięto {count} utworu',
  },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} utwór ma niezapisane zmiany. Co zrobić?',
    few: '{count} utwory mają niezapisane zmiany. Co zrobić?',
    many: '{count} utworów ma niezapisane zmiany. Co zrobić?',
    other: '{count} utworu ma niezapisane zmiany. Co zrobić?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} utworu nie da się tu odtworzyć, więc został pominięty.',
    few: '{count} utworów nie da się tu odtworzyć, więc zostały pominięte.',
    many: '{count} utworów nie da się tu odtworzyć, więc zostały pominięte.',
    other: '{count} utworu nie da się tu odtworzyć, więc pominięto.',
  },
  '{count} songs rated': {
    one: 'Oceniono {count} utwór',
    few: 'Oceniono {count} utwory',
    many: 'Oceniono {count} utworów',
    other: 'Oceniono {count} utworu',
  },
  '{count} songs restored': {
    one: 'Przywrócono {count} utwór',
    few: 'Przywrócono {count} utwory',
    many: 'Przywrócono {count} utworów',
    other: 'Przywrócono {count} utworu',
  },
  '{count} songs unarchived': {
    one: 'Przywrócono z archiwum {count} utwór',
    few: 'Przywrócono z archiwum {count} utwory',
    many: 'Przywrócono z archiwum {count} utworów',
    other: 'Przywrócono z archiwum {count} utworu',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} utwór został w międzyczasie zmieniony gdzie indziej. Tamta wersja zostaje, twoja jest zachowana jako nowy utwór z dopiskiem o konflikcie.',
      few: '{count} utwory zostały w międzyczasie zmienione gdzie indziej. Tamte wersje zostają, twoje są zachowane jako nowe utwory z dopiskiem o konflikcie.',
      many: '{count} utworów zostało w międzyczasie zmienionych gdzie indziej. Tamte wersje zostają, twoje są zachowane jako nowe utwory z dopiskiem o konflikcie.',
      other:
        '{count} utworu zostało w międzyczasie zmienione gdzie indziej. Tamte wersje zostają, twoje są zachowane jako nowe utwory z dopiskiem o konflikcie.',
    },
  '{count} songs will be affected': {
    one: 'Dotyczy {count} utworu',
    few: 'Dotyczy {count} utworów',
    many: 'Dotyczy {count} utworów',
    other: 'Dotyczy {count} utworu',
  },
  'Status of {count} songs changed': {
    one: 'Zmieniono status {count} utworu',
    few: 'Zmieniono status {count} utworów',
    many: 'Zmieniono status {count} utworów',
    other: 'Zmieniono status {count} utworu',
  },
  '“{name}” added to {count} songs': {
    one: 'Etykieta „{name}” dodana do {count} utworu',
    few: 'Etykieta „{name}” dodana do {count} utworów',
    many: 'Etykieta „{name}” dodana do {count} utworów',
    other: 'Etykieta „{name}” dodana do {count} utworu',
  },
  '“{name}” removed from {count} songs': {
    one: 'Etykieta „{name}” usunięta z {count} utworu',
    few: 'Etykieta „{name}” usunięta z {count} utworów',
    many: 'Etykieta „{name}” usunięta z {count} utworów',
    other: 'Etykieta „{name}” usunięta z {count} utworu',
  },
  '{count} songs|incoming shares': {
    one: '{count} utwór',
    few: '{count} utwory',
    many: '{count} utworów',
    other: '{count} utworu',
  },
  '{count} songs|layout': {
    one: '{count} utwór',
    few: '{count} utwory',
    many: '{count} utworów',
    other: '{count} utworu',
  },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} tymczasowa zmiana została cofnięta do stanu z serwera.',
    few: '{count} tymczasowe zmiany zostały cofnięte do stanu z serwera.',
    many: '{count} tymczasowych zmian zostało cofniętych do stanu z serwera.',
    other: '{count} tymczasowej zmiany zostało cofnięte do stanu z serwera.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Usunąć z tego urządzenia {count} element? Nie można tego cofnąć.',
    few: 'Usunąć z tego urządzenia {count} elementy? Nie można tego cofnąć.',
    many: 'Usunąć z tego urządzenia {count} elementów? Nie można tego cofnąć.',
    other: 'Usunąć z tego urządzenia {count} elementu? Nie można tego cofnąć.',
  },
  'Deleted {count} items on this device.': {
    one: 'Usunięto z tego urządzenia {count} element.',
    few: 'Usunięto z tego urządzenia {count} elementy.',
    many: 'Usunięto z tego urządzenia {count} elementów.',
    other: 'Usunięto z tego urządzenia {count} elementu.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'Urządzenie {deviceName} jest w tej sieci Wi-Fi i ma {count} plik dla tego tutaj. Skopiować?',
    few: 'Urządzenie {deviceName} jest w tej sieci Wi-Fi i ma {count} pliki dla tego tutaj. Skopiować?',
    many: 'Urządzenie {deviceName} jest w tej sieci Wi-Fi i ma {count} plików dla tego tutaj. Skopiować?',
    other: 'Urządzenie {deviceName} jest w tej sieci Wi-Fi i ma {count} pliku dla tego tutaj. Skopiować?',
  },
  '{failed} files failed.': {
    one: 'Nie udało się z {failed} plikiem.',
    few: 'Nie udało się z {failed} plikami.',
    many: 'Nie udało się z {failed} plikami.',
    other: 'Nie udało się z {failed} pliku.',
  },
  'Import {count} files': {
    one: 'Importuj {count} plik',
    few: 'Importuj {count} pliki',
    many: 'Importuj {count} plików',
    other: 'Importuj {count} pliku',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Zaimportowano {count} chwyt.',
    few: 'Zaimportowano {count} chwyty.',
    many: 'Zaimportowano {count} chwytów.',
    other: 'Zaimportowano {count} chwytu.',
  },
  'Imported {count} songs.': {
    one: 'Zaimportowano {count} utwór.',
    few: 'Zaimportowano {count} utwory.',
    many: 'Zaimportowano {count} utworów.',
    other: 'Zaimportowano {count} utworu.',
  },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Zaimportowano setlistę „{name}” z {count} utworem.',
    few: 'Zaimportowano setlistę „{name}” z {count} utworami.',
    many: 'Zaimportowano setlistę „{name}” z {count} utworami.',
    other: 'Zaimportowano setlistę „{name}” z {count} utworu.',
  },
  'Include {count} deleted songs': {
    one: 'Dołącz {count} usunięty utwór',
    few: 'Dołącz {count} usunięte utwory',
    many: 'Dołącz {count} usuniętych utworów',
    other: 'Dołącz {count} usuniętego utworu',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Dołącz {count} usunięty utwór z kopii zapasowej',
    few: 'Dołącz {count} usunięte utwory z kopii zapasowej',
    many: 'Dołącz {count} usuniętych utworów z kopii zapasowej',
    other: 'Dołącz {count} usuniętego utworu z kopii zapasowej',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument zmieniony w {count} utworze.',
    few: 'Instrument zmieniony w {count} utworach.',
    many: 'Instrument zmieniony w {count} utworach.',
    other: 'Instrument zmieniony w {count} utworu.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Ostatnia synchronizacja była dawno, a {count} zmiana jest nadal tylko na tym urządzeniu. Zsynchronizuj, żeby była bezpieczna.',
      few: 'Ostatnia synchronizacja była dawno, a {count} zmiany są nadal tylko na tym urządzeniu. Zsynchronizuj, żeby były bezpieczne.',
      many: 'Ostatnia synchronizacja była dawno, a {count} zmian jest nadal tylko na tym urządzeniu. Zsynchronizuj, żeby były bezpieczne.',
      other:
        'Ostatnia synchronizacja była dawno, a {count} zmiany jest nadal tylko na tym urządzeniu. Zsynchronizuj, żeby były bezpieczne.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Układ „{name}” zastosowany do {count} utworu',
    few: 'Układ „{name}” zastosowany do {count} utworów',
    many: 'Układ „{name}” zastosowany do {count} utworów',
    other: 'Układ „{name}” zastosowany do {count} utworu',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Odczekaj jeszcze {count} sekundę, zanim poprosisz o kolejny mail.',
    few: 'Odczekaj jeszcze {count} sekundy, zanim poprosisz o kolejny mail.',
    many: 'Odczekaj jeszcze {count} sekund, zanim poprosisz o kolejny mail.',
    other: 'Odczekaj jeszcze {count} sekundy, zanim poprosisz o kolejny mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Zgłoszenie wysłane, ale bez {count} załącznika.',
    few: 'Zgłoszenie wysłane, ale bez {count} załączników.',
    many: 'Zgłoszenie wysłane, ale bez {count} załączników.',
    other: 'Zgłoszenie wysłane, ale bez {count} załącznika.',
  },
  '{seconds} seconds': {
    one: '{seconds} sekunda',
    few: '{seconds} sekundy',
    many: '{seconds} sekund',
    other: '{seconds} sekundy',
  },
  'Sent to {count} musicians.': {
    one: 'Wysłano do {count} osoby.',
    few: 'Wysłano do {count} osób.',
    many: 'Wysłano do {count} osób.',
    other: 'Wysłano do {count} osoby.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Zsynchronizowane nagrania: brak ({size})',
    one: 'Zsynchronizowane nagrania: {count} plik ({size})',
    few: 'Zsynchronizowane nagrania: {count} pliki ({size})',
    many: 'Zsynchronizowane nagrania: {count} plików ({size})',
    other: 'Zsynchronizowane nagrania: {count} pliku ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} element jest na tym urządzeniu, ale nie na serwerze. Co z nim zrobić?',
    few: '{count} elementy są na tym urządzeniu, ale nie na serwerze. Co z nimi zrobić?',
    many: '{count} elementów jest na tym urządzeniu, ale nie na serwerze. Co z nimi zrobić?',
    other: '{count} elementu jest na tym urządzeniu, ale nie na serwerze. Co z tym zrobić?',
  },
  'Tag {count} songs': {
    one: 'Etykiety dla {count} utworu',
    few: 'Etykiety dla {count} utworów',
    many: 'Etykiety dla {count} utworów',
    other: 'Etykiety dla {count} utworu',
  },
  'Uploaded {count} items to the server.': {
    one: 'Wysłano na serwer {count} element.',
    few: 'Wysłano na serwer {count} elementy.',
    many: 'Wysłano na serwer {count} elementów.',
    other: 'Wysłano na serwer {count} elementu.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Aktualne urządzenia: {upToDate} z {total}',
    few: 'Aktualne urządzenia: {upToDate} z {total}',
    many: 'Aktualne urządzenia: {upToDate} z {total}',
    other: 'Aktualne urządzenia: {upToDate} z {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Synchronizacja Wi-Fi nie mogła zapisać {count} pliku na tym urządzeniu. Sprawdź, czy jest dość wolnego miejsca i czy Versaloom może zapisywać w swoim folderze dokumentów.',
      few: 'Synchronizacja Wi-Fi nie mogła zapisać {count} plików na tym urządzeniu. Sprawdź, czy jest dość wolnego miejsca i czy Versaloom może zapisywać w swoim folderze dokumentów.',
      many: 'Synchronizacja Wi-Fi nie mogła zapisać {count} plików na tym urządzeniu. Sprawdź, czy jest dość wolnego miejsca i czy Versaloom może zapisywać w swoim folderze dokumentów.',
      other:
        'Synchronizacja Wi-Fi nie mogła zapisać {count} pliku na tym urządzeniu. Sprawdź, czy jest dość wolnego miejsca i czy Versaloom może zapisywać w swoim folderze dokumentów.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Synchronizacja Wi-Fi straciła połączenie z drugim urządzeniem podczas kopiowania {count} pliku. Trzymaj oba urządzenia w tej samej sieci Wi-Fi, z otwartym Versaloom na drugim, i spróbuj ponownie.',
      few: 'Synchronizacja Wi-Fi straciła połączenie z drugim urządzeniem podczas kopiowania {count} plików. Trzymaj oba urządzenia w tej samej sieci Wi-Fi, z otwartym Versaloom na drugim, i spróbuj ponownie.',
      many: 'Synchronizacja Wi-Fi straciła połączenie z drugim urządzeniem podczas kopiowania {count} plików. Trzymaj oba urządzenia w tej samej sieci Wi-Fi, z otwartym Versaloom na drugim, i spróbuj ponownie.',
      other:
        'Synchronizacja Wi-Fi straciła połączenie z drugim urządzeniem podczas kopiowania {count} pliku. Trzymaj oba urządzenia w tej samej sieci Wi-Fi, z otwartym Versaloom na drugim, i spróbuj ponownie.',
    },
  'Workflow status: {status}': {
    red: 'Status: czerwony',
    yellow: 'Status: żółty',
    green: 'Status: zielony',
    other: 'Status: brak',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Wszystkie twoje urządzenia dostaną bibliotekę z tego tutaj, z {count} utworem.',
    few: 'Wszystkie twoje urządzenia dostaną bibliotekę z tego tutaj, z {count} utworami.',
    many: 'Wszystkie twoje urządzenia dostaną bibliotekę z tego tutaj, z {count} utworami.',
    other: 'Wszystkie twoje urządzenia dostaną bibliotekę z tego tutaj, z {count} utworu.',
  },
  'and {count} more': {
    one: 'i jeszcze {count}',
    few: 'i jeszcze {count}',
    many: 'i jeszcze {count}',
    other: 'i jeszcze {count}',
  },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} zmiana jest tylko na tym urządzeniu. Następna synchronizacja ją cofnie; nowe utwory i zmienione teksty zostają tutaj.',
      few: '{count} zmiany są tylko na tym urządzeniu. Następna synchronizacja je cofnie; nowe utwory i zmienione teksty zostają tutaj.',
      many: '{count} zmian jest tylko na tym urządzeniu. Następna synchronizacja je cofnie; nowe utwory i zmienione teksty zostają tutaj.',
      other:
        '{count} zmiany jest tylko na tym urządzeniu. Następna synchronizacja je cofnie; nowe utwory i zmienione teksty zostają tutaj.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} utwór jest znów taki jak na innych twoich urządzeniach. Twoja wersja została jako nowy utwór.',
    few: '{count} utwory są znów takie jak na innych twoich urządzeniach. Twoje wersje zostały jako nowe utwory.',
    many: '{count} utworów jest znów takich jak na innych twoich urządzeniach. Twoje wersje zostały jako nowe utwory.',
    other:
      '{count} utworu jest znów takie jak na innych twoich urządzeniach. Twoje wersje zostały jako nowe utwory.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} zmiana, której to urządzenie jeszcze nie wysłało, zostanie cofnięta.',
    few: '{count} zmiany, których to urządzenie jeszcze nie wysłało, zostaną cofnięte.',
    many: '{count} zmian, których to urządzenie jeszcze nie wysłało, zostanie cofniętych.',
    other: '{count} zmiany, której to urządzenie jeszcze nie wysłało, zostanie cofnięte.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} zmiana powstała tu, gdy urządzenie tylko odbierało.',
    few: '{count} zmiany powstały tu, gdy urządzenie tylko odbierało.',
    many: '{count} zmian powstało tu, gdy urządzenie tylko odbierało.',
    other: '{count} zmiany powstało tu, gdy urządzenie tylko odbierało.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} utworu tu brakuje, więc zniknie też z innych twoich urządzeń:',
    few: '{count} utworów tu brakuje, więc znikną też z innych twoich urządzeń:',
    many: '{count} utworów tu brakuje, więc znikną też z innych twoich urządzeń:',
    other: '{count} utworu tu brakuje, więc zniknie też z innych twoich urządzeń:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} utwór jest tylko na tym urządzeniu i zniknie z niego:',
    few: '{count} utwory są tylko na tym urządzeniu i znikną z niego:',
    many: '{count} utworów jest tylko na tym urządzeniu i zniknie z niego:',
    other: '{count} utworu jest tylko na tym urządzeniu i zniknie z niego:',
  },
  '{count} without a name': {
    one: '{count} bez nazwy',
    few: '{count} bez nazwy',
    many: '{count} bez nazwy',
    other: '{count} bez nazwy',
  },
  '{count} files were skipped: {reasons}': {
    one: 'Pominięto {count} plik: {reasons}',
    few: 'Pominięto {count} pliki: {reasons}',
    many: 'Pominięto {count} plików: {reasons}',
    other: 'Pominięto {count} pliku: {reasons}',
  },
} satisfies Translations
