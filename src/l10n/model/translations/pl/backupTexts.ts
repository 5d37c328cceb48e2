/*
 * Gives the Polish wording for backups, restores, library repair across devices and the list of
 * devices, together with a few texts on layout and the sidebar. Like the other translation tables
 * it is a constant object from English text to Polish text, checked against a shared type that
 * leaves no trace at runtime. The messages depend on each other through their words: some tell the
 * user to press a button or open a section whose label is translated elsewhere in the same object,
 * so a label and the sentences quoting it have to be changed together.
 */
import type { Translations } from '../../messages.ts'

/**
 * 'Repair library across devices' becomes 'Napraw bibliotekę na urządzeniach', and two longer
 * restore messages quote exactly that label; rewording it alone would send users looking for a
 * button that does not exist. The same holds for 'Przywróć', quoted in the message about a reset
 * library. Slots often follow a colon because Polish nouns change with the number: 1 utwór, 2
 * utwory, 5 utworów. With {saved} as 5, 'Utwory, które dało się odczytać: {saved}.' ends in “: 5.”
 * and stays correct for other counts too. Endings such as “|device” separate contexts and are not
 * translated. TypeScript rejects a key written twice in this literal.
 */
export default {
  'Before a repair': 'Sprzed naprawy',
  'So is one before the library of another device takes the place of this one.':
    'Także zanim biblioteka innego urządzenia zajmie miejsce tej tutaj.',
  'Removed by a repair': 'Usunięte przy naprawie',
  'A backup or restore is running already. Please wait until it is done.':
    'Tworzenie kopii zapasowej lub przywracanie już trwa. Poczekaj, aż się skończy.',
  'BEFORE A RESTORE': 'SPRZED PRZYWRACANIA',
  'Copying audio files…': 'Kopiowanie nagrań…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Cała reszta jest przywrócona. Tym utworom brakuje nut lub nagrań. Starsza kopia zapasowa może je jeszcze mieć:',
  'Go back': 'Wróć',
  'Go back to the library from before the restore?': 'Wrócić do biblioteki sprzed przywracania?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Wróci na swoje miejsce, razem z nutami. Obecna biblioteka zostanie zachowana, więc można do niej wrócić.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Żeby zrobić miejsce, usunięto bibliotekę sprzed przywracania z {date}.',
  'Parts of the backup were damaged': 'Część kopii zapasowej była uszkodzona',
  'The library from before the restore is back.': 'Biblioteka sprzed przywracania wróciła.',
  'The restore could not be finished. Your library is as it was.':
    'Nie udało się dokończyć przywracania. Biblioteka jest taka jak przedtem.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Ta kopia zapasowa jest uszkodzona. Utwory, które dało się odczytać: {saved}.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'To urządzenie przyjmie kopię zapasową jako swoją bibliotekę. Do obecnej możesz potem wrócić.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Tu leży to, co zastąpiło przywracanie, razem z nutami. Możesz do tego wrócić.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Bibliotekę zastąpi jej kopia z {date}. Do obecnej możesz potem wrócić.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Ten plik jest uszkodzony lub niepełny, więc nic nie zmieniono. Skopiuj go jeszcze raz ze źródła albo weź starszy.',
  'A backup is created automatically each time you update to a new version.':
    'Kopia zapasowa powstaje sama przy każdej aktualizacji do nowej wersji.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Nowsza wersja Versaloom zapisała dane, których ta wersja jeszcze nie zna. Zaktualizuj aplikację.',
  'All archived songs have been deleted.': 'Wszystkie zarchiwizowane utwory usunięte.',
  'All your devices are up to date.': 'Wszystkie urządzenia są aktualne.',
  'Also restore app preferences': 'Przywróć też ustawienia aplikacji',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Przejmuje ustawienia wyglądu i działania z tej kopii zapasowej (np. zapis akordów, kolory i układ). Odznacz, żeby zostawić obecne ustawienia tego urządzenia.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Nagrania dołączone do utworów leżą poza bazą danych i trafiają do kopii zapasowej tylko wtedy, gdy je tu dołączysz. Plik kopii jest wtedy dużo większy. Jeśli potrzebujesz tylko utworów, odznacz: nagrania zostaną na tym urządzeniu.',
  'AUTOMATIC BACKUPS': 'AUTOMATYCZNE KOPIE ZAPASOWE',
  Backup: 'Kopia zapasowa',
  'Backup / restore': 'Kopia i przywracanie',
  'Backup contains': 'Zawartość kopii zapasowej',
  'Backup exported.': 'Kopia zapasowa zapisana.',
  'Copy DB path': 'Kopiuj ścieżkę bazy danych',
  'Create backup': 'Utwórz kopię zapasową',
  'Create backup?': 'Utworzyć kopię zapasową?',
  'Creating backup': 'Tworzenie kopii zapasowej',
  'Database restored to v{version}.': 'Przywrócono bazę danych z wersji {version}.',
  'Default layout reset to factory settings.': 'Domyślny układ ma znów ustawienia fabryczne.',
  'Deleted songs (tombstones)': 'Usunięte utwory (ślady)',
  'Deletes ALL local data. Cannot be undone.': 'Usuwa WSZYSTKIE lokalne dane. Nie można tego cofnąć.',
  'Library repaired': 'Biblioteka naprawiona',
  'The damaged file is kept here:': 'Uszkodzony plik leży tutaj:',
  'The file of your library ({size})': 'Plik twojej biblioteki ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Plik biblioteki był uszkodzony. Wszystko, co dało się odczytać, jest teraz w nowym pliku.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    'Urządzenie „{deviceName}” zniknie z twojej listy. Jeśli aplikacja nadal jest na nim zainstalowana i zalogowana, pojawi się znowu przy następnej synchronizacji.',
  Devices: 'Urządzenia',
  'Display settings have been reset to default for all songs.':
    'Wygląd wszystkich utworów jest znów domyślny.',
  'Drag to resize the sidebar': 'Przeciągnij, żeby zmienić szerokość panelu bocznego',
  'Duplicate|general': 'Duplikuj',
  Favorites: 'Ulubione',
  'Hide sidebar': 'Ukryj panel boczny',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Jeśli w kopii zapasowej są utwory usunięte na urządzeniu źródłowym, ślady po nich też zostaną przywrócone. Odznacz, żeby je pominąć.',
  'Include audio files ({size})': 'Dołącz nagrania ({size})',
  'Last seen {lastSeen} — will catch up when next online': 'Ostatnio: {lastSeen}, nadrobi, gdy będzie online',
  'Layout applied to all songs.': 'Układ zastosowany do wszystkich utworów.',
  'Leave the live session first, then try again.': 'Najpierw wyjdź z sesji na żywo, potem spróbuj ponownie.',
  'Library contents': 'Zawartość biblioteki',
  'Library restored from backup': 'Biblioteka przywrócona z kopii zapasowej',
  'Library was reset': 'Biblioteka zaczyna od zera',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Wczytaj bibliotekę z pliku kopii zapasowej. Możesz też przywrócić zapisane w nim ustawienia aplikacji.',
  'Local database has been wiped.': 'Lokalna baza danych wyczyszczona.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Lokalna baza danych przywrócona z kopii zapasowej. Chmura pozostała nietknięta. Jeśli serwer ma dostać tę bibliotekę, użyj „Napraw bibliotekę na urządzeniach” (Konserwacja).',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'To urządzenie staje się wzorcem. Inne urządzenia przy następnej synchronizacji zastąpią swoją bibliotekę tą.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'To nie jest kopia zapasowa Versaloom. Wybierz plik .vlbk zapisany jako kopia zapasowa na innym urządzeniu.',
  'Not now|library repair': 'Nie teraz',
  'Remove this device?': 'Usunąć to urządzenie?',
  'Remove|device': 'Usuń',
  'Repair…': 'Napraw…',
  'Repair complete': 'Naprawa zakończona',
  'Repair failed': 'Naprawa się nie udała',
  'Repair library across devices': 'Napraw bibliotekę na urządzeniach',
  'Repair library across devices?': 'Naprawić bibliotekę na urządzeniach?',
  Restore: 'Przywróć',
  'Restore from auto-backup?': 'Przywrócić z automatycznej kopii zapasowej?',
  'Restore from backup': 'Przywróć z kopii zapasowej',
  'Restore the font, size and style to the values from when the popup was opened':
    'Przywraca czcionkę, rozmiar i styl sprzed otwarcia tego okienka',
  'Restore this backup?': 'Przywrócić z tej kopii zapasowej?',
  'Restoring backup': 'Przywracanie z kopii zapasowej',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Zapisz całą bibliotekę, utwory i ustawienia aplikacji, w jednym pliku, który możesz schować w bezpieczne miejsce albo przenieść na inne urządzenie.',
  'Saving database…': 'Zapisywanie bazy danych…',
  'Saving safety backup…': 'Zapisywanie kopii bezpieczeństwa…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '„Utwory” i „Utwory z nutami” obejmują też zarchiwizowane. Lista w bibliotece pokazuje tylko aktywne.',
  'Start repair': 'Zacznij naprawę',
  'This device': 'To urządzenie',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'To urządzenie przyjmie kopię zapasową jako swoją bibliotekę. Zmieni się tylko ono: utwory i setlisty w chmurze zostają takie, jakie są, a inne zalogowane urządzenia trzymają się wersji z chmury. Żeby chmura i inne urządzenia dostały tę samą bibliotekę, użyj potem „Napraw bibliotekę na urządzeniach” w sekcji Konserwacja. Nie dotyczy to treści udostępnionych przez innych członków kapeli. Kontynuować?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Biblioteka tego urządzenia została odtworzona z głównego urządzenia. Kopia poprzednich danych jest zapisana tutaj.',
  "Update this device's library?": 'Zaktualizować bibliotekę na tym urządzeniu?',
  'Updating your library': 'Aktualizowanie biblioteki',
  'Uploading your library to the cloud…': 'Wysyłanie biblioteki do chmury…',
  'Verifying server state…': 'Sprawdzanie serwera…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom nie może otworzyć biblioteki: plik bazy danych jest uszkodzony, a nadającej się kopii zapasowej nie znaleziono, więc biblioteka zaczyna od zera. Jeśli masz plik kopii, użyj „Przywróć” w „Ustawienia → Konserwacja”.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom nie może otworzyć biblioteki, bo plik bazy danych jest uszkodzony. Przywrócono ją z kopii zapasowej z {backupDate}. Późniejszych zmian może brakować.',
  'Waiting — last seen {lastSeen}': 'Czeka, ostatnio: {lastSeen}',
  'Wipe local database': 'Wyczyść lokalną bazę danych',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'W bibliotece są usunięte utwory. Pamiętamy o nich, żeby zniknęły także z innych zalogowanych urządzeń. Odznacz, żeby nie trafiły do tej kopii zapasowej.',
} satisfies Translations
