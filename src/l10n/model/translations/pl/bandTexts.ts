/*
 * Supplies the Polish wording for band, live session, sharing, connection, blocking and reporting
 * texts as one plain object. The English source text is itself the key and the Polish string is
 * the value, so there are no separate message ids to keep in step. Some keys end in a bar and a
 * context word, which keeps apart uses of the same English text; the Polish value leaves that
 * suffix out. The object holds only data and runs no logic, and the import is type-only, so it
 * vanishes at compile time and serves just to check the object's shape.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are exact strings: case, curly quotes, ellipses and spaces count, so 'New Band' and 'New
 * band' are two entries, and ' - offline' keeps its leading space in both languages. Names in
 * braces must stay spelled as in the key, though they may move. Polish inflects nouns after names
 * and numbers, so many values put the placeholder after a colon or in parentheses: with name Ola,
 * 'Block {name}?' reads 'Zablokować? (Ola)', and {count} stands last for the same reason.
 * 'satisfies' checks the object against Translations while keeping its own inferred type, which an
 * annotation would widen.
 */
export default {
  '1 hour': '1 godzina',
  '24 hours': '24 godziny',
  '30 days': '30 dni',
  '6-char code (e.g. AB23YZ)': 'Kod, 6 znaków (np. AB23YZ)',
  '7 days': '7 dni',
  'A live session is already active for {band}. Join it now?':
    'W kapeli {band} trwa już sesja na żywo. Dołączyć?',
  Accept: 'Przyjmij',
  'Accept and continue': 'Akceptuję, dalej',
  'Active Live sessions': 'Trwające sesje na żywo',
  'Add member': 'Dodaj członka',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Wszystkie utwory i setlisty kapeli zostaną oznaczone jako usunięte razem z nią. Przywrócenie kapeli przywraca też je.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Wszystkie utwory i setlisty kapeli od razu znikną z tego urządzenia. Nie można tego cofnąć.',
  'All bands': 'Wszystkie kapele',
  'Also block this account': 'Zablokuj też to konto',
  'Also remove from band?': 'Usunąć też z kapeli?',
  Approve: 'Zgódź się',
  'Ask the current leader to hand leadership over to you': 'Poproś prowadzącego, żeby oddał ci prowadzenie',
  Band: 'Kapela',
  "Band '{bandName}' deleted": 'Kapela „{bandName}” usunięta',
  'Band filter: {name}': 'Filtr kapeli: {name}',
  'Band list': 'Lista kapel',
  'Band members|general': 'Członkowie kapel',
  'Band name|band': 'Nazwa kapeli',
  'Band real-time sync is disabled — please update the app.':
    'Synchronizacja kapeli na żywo jest wyłączona. Zaktualizuj aplikację.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Setlistami i ustawieniami kapeli zarządzasz na urządzeniu, które wysyła. Możesz też przełączyć to urządzenie na synchronizację w obie strony.',
  'Band songs': 'Utwory kapeli',
  'Bands|general': 'Kapele',
  'Before you share': 'Zanim coś udostępnisz',
  Block: 'Zablokuj',
  'Block {name}?': 'Zablokować? ({name})',
  'Blocked accounts': 'Zablokowane konta',
  'Blocked accounts…': 'Zablokowane konta…',
  'Blocking failed. Check your connection and try again.':
    'Nie udało się zablokować. Sprawdź połączenie i spróbuj ponownie.',
  'Cancel request': 'Wycofaj prośbę',
  'Change role': 'Zmień rolę',
  Connect: 'Połącz',
  'Connect with a musician': 'Połącz się z muzykiem',
  'Connected with {name}.': 'Połączono: {name}.',
  'Connection (optional)': 'Kontakt (opcjonalnie)',
  'Contact email': 'E-mail kontaktowy',
  'Copied to your library': 'Skopiowano do biblioteki',
  'Copy code': 'Kopiuj kod',
  'Could not end the live session.': 'Nie udało się zakończyć sesji na żywo.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Nie udało się zakończyć sesji: już jej nie prowadzisz. Może to zrobić ten, kto teraz prowadzi.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Nie udało się połączyć. Sprawdź internet i swoje uprawnienia w kapeli, potem spróbuj ponownie.',
  'Could not send the request. You may already have a pending request.':
    'Nie udało się wysłać prośby. Być może poprzednia jeszcze czeka.',
  'Could not send the share. Check your connection and try again.':
    'Nie udało się wysłać. Sprawdź połączenie i spróbuj ponownie.',
  'Could not start the live session.': 'Nie udało się zacząć sesji na żywo.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Zaznaczone utwory udostępnione w {bandNames}: {count}. Usunięcie tutaj dotyczy tylko twojej biblioteki. W kapelach utwory zostają w ostatniej udostępnionej wersji.',
  'Create new live session': 'Utwórz nową sesję na żywo',
  'Create new live session for {band}': 'Utwórz sesję na żywo dla kapeli {band}',
  Decline: 'Odrzuć',
  'Decline and block': 'Odrzuć i zablokuj',
  'Delete band…': 'Usuń kapelę…',
  "Delete band '{bandName}'?": 'Usunąć kapelę „{bandName}”?',
  'Delete band content': 'Usuń treści kapeli',
  'Delete band content with the band': 'Usuń treści razem z kapelą',
  Disconnect: 'Rozłącz',
  'Disconnect and block': 'Rozłącz i zablokuj',
  'Disconnect from {name}?': 'Rozłączyć się? ({name})',
  'Disconnecting failed. Check your connection and try again.':
    'Nie udało się rozłączyć. Sprawdź połączenie i spróbuj ponownie.',
  'Display name': 'Wyświetlana nazwa',
  'Don’t remind me again': 'Nie przypominaj więcej',
  'Edit member': 'Edytuj członka',
  'e.g. Vocals, Bass, Keys': 'np. wokal, bas, klawisze',
  'End session': 'Zakończ sesję',
  'End the live session for everyone': 'Zakończ sesję na żywo dla wszystkich',
  "Enter someone's code": 'Wpisz czyjś kod',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Każdy utwór kapeli, który możesz jeszcze czytać, trafi do twojej biblioteki jako osobny utwór. Setlisty kapeli nie zostają.',
  'Expires {when}': 'Wygasa {when}',
  'Filter bands …': 'Filtruj kapele…',
  'Filter by band': 'Filtr kapeli',
  'Follow leader': 'Podążaj za prowadzącym',
  'Following the leader': 'Podąża za prowadzącym',
  'From {senderName}': 'Od: {senderName}',
  'Generate a code to share': 'Utwórz kod do przekazania',
  'Harassment or hate': 'Nękanie lub nienawiść',
  'Illegal content or copyright infringement': 'Treści nielegalne lub naruszenie praw autorskich',
  'Incoming shares': 'Otrzymane',
  'Invite code': 'Kod zaproszenia',
  'Invite code has expired.': 'Kod zaproszenia wygasł.',
  'Invite code is invalid or already used.': 'Kod zaproszenia jest nieprawidłowy lub już wykorzystany.',
  'Invite service is unavailable in this environment.': 'Zaproszenia nie są tu dostępne.',
  'Invite to band': 'Zaproś do kapeli',
  'Join a band': 'Dołącz do kapeli',
  'Join a band with an invite code': 'Dołącz do kapeli kodem zaproszenia',
  'Join session': 'Dołącz do sesji',
  "Join the leader's live session — your app follows their song and transport":
    'Dołącz do sesji na żywo: twoja aplikacja podąża za utworem i odtwarzaniem prowadzącego',
  'Jump back to the song the leader is currently on': 'Wróć do utworu, przy którym jest prowadzący',
  'Keep as personal copies': 'Zachowaj kopie dla siebie',
  'Keep in band': 'Zostaw w kapeli',
  'Known musicians': 'Znajomi muzycy',
  Leader: 'Prowadzący',
  'Leader appears offline': 'Prowadzący jest chyba offline',
  'Leader: {name}': 'Prowadzi: {name}',
  'Leave band …': 'Opuść kapelę…',
  "Leave band '{bandName}'?": 'Opuścić kapelę „{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Zanim dołączysz do innej sesji na żywo, opuść lub zakończ obecną.',
  'Leave session': 'Wyjdź z sesji',
  'Leave the live session — you stop following the leader, the session continues':
    'Wyjdź z sesji na żywo. Przestajesz podążać za prowadzącym, a sesja trwa dalej',
  'Live: {name} is leading': 'Na żywo: prowadzi {name}',
  'Live session': 'Sesja na żywo',
  Member: 'Członek',
  "Member '{name}' added": 'Dodano do kapeli: {name}',
  "Member '{name}' removed": 'Usunięto: {name}',
  Members: 'Członkowie',
  'More actions': 'Więcej działań',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} nie może już połączyć się z tobą, nic ci wysłać ani dodać cię do kapeli, i na odwrót. Wasze połączenie się kończy, a to, co jeszcze czeka na przyjęcie, zostaje wycofane. {name} nie dostaje o tym wiadomości. Wspólne kapele zostają bez zmian; możesz je opuścić.',
  '{name} is blocked.': 'Zablokowano: {name}.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} nie ma już z tobą połączenia. Nic nie wysłano.',
  '{name} wants to lead the session': '{name} chce poprowadzić sesję',
  'New Band': 'Nowa kapela',
  'New band': 'Nowa kapela',
  'No active session': 'Brak trwającej sesji',
  'No band': 'Bez kapeli',
  'No bands': 'Brak kapel',
  '(no connection)': '(bez kontaktu)',
  'No connections yet.': 'Nie ma jeszcze kontaktów.',
  'No connections yet. Tap Connect to add a musician.':
    'Nie ma jeszcze kontaktów. Dotknij „Połącz”, żeby dodać muzyka.',
  'No new shares.': 'Nic nowego.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Ta kapela nie ma jeszcze utworów. Dodaj utwory do jednej z jej setlist, żeby je udostępnić.',
  'Not following': 'Nie podąża',
  'Observer only — viewers cannot start a session.': 'Tylko podgląd: widzowie nie mogą zacząć sesji.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · brak połączenia na żywo',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Jedna z wybranych osób nie jest już z tobą połączona. Nic nie wysłano.',
  'online · no peers visible': 'online · nikogo nie widać',
  'online · peers visible': 'online · widać innych',
  "Only the band's owner can do this.": 'To może zrobić tylko właściciel kapeli.',
  "Only the band's owner or admin can do this.": 'To może zrobić tylko właściciel lub admin kapeli.',
  Paused: 'Pauza',
  Playing: 'Gra',
  'Read the full terms': 'Przeczytaj całe warunki',
  'Read-only band song': 'Utwór kapeli tylko do odczytu',
  'Refresh connections': 'Odśwież kontakty',
  'Refresh incoming shares': 'Odśwież otrzymane',
  Reject: 'Odmów',
  'Relink to a library song': 'Połącz z utworem z biblioteki',
  'Remove from band?': 'Usunąć z kapeli?',
  'Remove from band|band songs': 'Usuń z kapeli',
  'Remove from band|library': 'Usuń z kapeli',
  'Remove member': 'Usuń członka',
  'Remove member?': 'Usunąć członka?',
  'Remove {name} from the band? They will lose access immediately.':
    'Usunąć z kapeli: {name}? Ta osoba od razu straci dostęp.',
  'Remove session member': 'Usuń z sesji',
  'Remove|song': 'Usuń',
  'Report…': 'Zgłoś…',
  'Report {name}': 'Zgłoś: {name}',
  'Request session lead': 'Poproś o prowadzenie',
  'Required — the name shown in this band': 'Wymagane: nazwa widoczna w tej kapeli',
  'Restore this archived band to the active list': 'Przywróć tę zarchiwizowaną kapelę na listę',
  'Role / instrument': 'Rola / instrument',
  'Role for the invitee': 'Rola zaproszonej osoby',
  'Search connections…': 'Szukaj kontaktów…',
  'Select a band from the sidebar, or create one.': 'Wybierz kapelę z listy albo załóż nową.',
  'Send report|member': 'Wyślij zgłoszenie',
  'Send|share': 'Wyślij',
  'Sexual or violent content': 'Treści seksualne lub przemoc',
  'Share "{name}"': 'Udostępnij „{name}”',
  'Share setlist': 'Udostępnij setlistę',
  'Share setlist "{name}"': 'Udostępnij setlistę „{name}”',
  'Share song': 'Udostępnij utwór',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Przekaż ten kod dowolną zaufaną drogą. Kto go ma, może z niego skorzystać.',
  'Share|general': 'Udostępnij',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Udostępnianie, połączenia i kapele pozwalają wymieniać się z innymi utworami, setlistami i notatkami. Kontynuując, akceptujesz warunki korzystania z Versaloom. W skrócie: udostępniaj tylko to, co ci wolno, nic nielegalnego, seksualnego, nienawistnego ani brutalnego, i nie pisz do osób, które tego nie chcą. W każdej chwili możesz zgłosić treść lub zablokować konto; zgłoszenia sprawdzamy w ciągu 24 godzin.',
  'Sharing is suspended for your account. Please contact support.':
    'Udostępnianie jest dla twojego konta zawieszone. Napisz do pomocy technicznej.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Pokazuje kartę „Kapele” z członkami i sesjami na żywo. Po wyłączeniu karta nazywa się „Ludzie” i ma tylko znajomych muzyków, z którymi się dzielisz.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Sześć znaków, małe lub wielkie litery. Kreski nie mają znaczenia.',
  'Snap to leader': 'Wróć do prowadzącego',
  'Something else': 'Coś innego',
  'Song no longer available': 'Utwór nie jest już dostępny',
  'Source in trash': 'Źródło w koszu',
  'Spam or unwanted contact': 'Spam lub niechciany kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Zacznij sesję na żywo: ty prowadzisz, a reszta podąża za tobą',
  'Start live session': 'Zacznij sesję na żywo',
  'Syncing band song…': 'Synchronizowanie utworu kapeli…',
  'Take over': 'Przejmij',
  'Take over leadership — only available when the leader looks offline':
    'Przejmij prowadzenie. Możliwe tylko, gdy prowadzący jest chyba offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Napisz, co jest nie tak. Każde zgłoszenie sprawdzamy w ciągu 24 godzin. {name} nie dowie się, od kogo pochodzi.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Dzięki, zgłoszenie wysłane. Sprawdzimy je w ciągu 24 godzin.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Klucz szyfrowania kapeli nie dotarł jeszcze na to urządzenie. Przyjdzie, gdy tylko ktoś z kapeli otworzy aktualną wersję Versaloom.',
  "The item you're looking for is no longer available.": 'Tego już tu nie ma.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Prowadzący włącza i zatrzymuje utwór. Wyłącz „Podążaj za prowadzącym”, żeby grać po swojemu.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Utwór z biblioteki, z którego pochodzi ten tutaj, jest w koszu. Kapela widzi nadal ostatnią udostępnioną wersję. Nowe zmiany dotrą do niej dopiero, gdy przywrócisz utwór, połączysz go z innym albo usuniesz z kapeli.',
  'The report could not be sent. Check your connection and try again.':
    'Nie udało się wysłać zgłoszenia. Sprawdź połączenie i spróbuj ponownie.',
  'The report includes the shared content, so we can see what you saw.':
    'Do zgłoszenia dołączamy udostępnioną treść, żeby zobaczyć to samo co ty.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Serwer udostępniania jest teraz nieosiągalny. Jeśli to wersja deweloperska, wdróż funkcję brzegową direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Tę setlistę kapeli możesz tylko czytać. Zmieniać ją może właściciel lub admin kapeli.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Ta osoba nie jest już z tobą połączona, więc nie można jej dodać do kapeli.',
  '“{title}” is now the source for this band song': 'Źródłem tego utworu kapeli jest teraz „{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    'Utwór „{title}” jest udostępniony w kapeli {bandName}. Usunięcie tutaj dotyczy tylko twojej biblioteki. W kapeli utwór zostaje w ostatniej udostępnionej wersji.',
  '“{title}” removed from {bandName}': 'Utwór „{title}” usunięty z kapeli {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    'Utwór „{title}” zniknie z setlist kapeli {bandName} i nie będzie już udostępniany. Członkowie kapeli przestaną go widzieć. Twój egzemplarz zostaje w bibliotece.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Tego utworu nie ma w żadnej setliście kapeli. Inni w sesji go nie widzą.',
  'Too many attempts. Please wait a moment.|invite': 'Za dużo prób. Odczekaj chwilę.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Za dużo użytych zaproszeń. Odczekaj minutę i spróbuj ponownie.',
  'Transfer band ownership': 'Przekaż kapelę',
  Unblock: 'Odblokuj',
  'Unblocking failed. Check your connection and try again.':
    'Nie udało się odblokować. Sprawdź połączenie i spróbuj ponownie.',
  'Unknown account': 'Nieznane konto',
  Validity: 'Ważność',
  Viewer: 'Widz',
  'Waiting for the current leader to respond…': 'Czekanie na odpowiedź prowadzącego…',
  'What happened? (optional)': 'Co się stało? (opcjonalne)',
  'What should happen to the songs and setlists this band contains?':
    'Co zrobić z utworami i setlistami tej kapeli?',
  '(you)': '(ty)',
  'You are leading.': 'Prowadzisz.',
  'You are now a member of this band.': 'Należysz teraz do tej kapeli.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Kto podąża w sesji na żywo, nie może tworzyć, importować ani edytować utworów. Poproś o prowadzenie albo wyjdź z sesji.',
  "You can't redeem your own invite.": 'Nie możesz skorzystać z własnego zaproszenia.',
  'You do not have permission for this action.': 'Nie masz do tego uprawnień.',
  "You don't have permission to redeem invites.": 'Nie masz uprawnień do korzystania z zaproszeń.',
  'You have not blocked anyone.': 'Nikt nie jest zablokowany.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Znikniecie sobie nawzajem z listy „Ludzie” i nie będziecie mogli nic sobie wysyłać, dopóki nie połączycie się nowym kodem.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Nie udało się zapisać zgody. Sprawdź połączenie i spróbuj ponownie.',
  'Your connect code': 'Twój kod połączenia',
  "Your role in this band doesn't allow this action.": 'Twoja rola w tej kapeli na to nie pozwala.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Z kontem możesz wysyłać utwory i setlisty innym muzykom i dostawać je od nich.',
  'This is your own code. The other musician enters it.': 'To twój własny kod. Wpisuje go druga osoba.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'To jest uszkodzone, więc nic nie dodano. Poproś o ponowne wysłanie.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'To za duże, żeby wysłać. Nuty mogą mieć do 25 MB, a setlista do 200 plików z nutami.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Nie udało się wczytać tego, co ci wysłano. Odśwież albo spróbuj później.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Połącz się kodem z innym muzykiem. Potem możecie wysyłać sobie utwory i setlisty.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Twoje konto istnieje tylko na tym komputerze: kodu mogą użyć tylko inne konta z tego komputera.',
  'The code connects you with one musician. For the next one, make another.':
    'Kod łączy cię z jedną osobą. Dla następnej utwórz nowy.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'To, co wysyłasz, nie jest szyfrowane na serwerze, żeby można było sprawdzać zgłoszenia. Zostaje tam do 30 dni.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Twoje konto istnieje tylko na tym komputerze, tak samo jak to zgłoszenie: nikt go nie sprawdza. Do nas możesz napisać na {supportEmail}.',
  'Terms of use': 'Warunki korzystania',
  'Songs and setlists that other musicians send you appear here.':
    'Tu pojawiają się utwory i setlisty od innych muzyków.',
  'The report was stored on this computer.': 'Zgłoszenie zapisane na tym komputerze.',
  'Add a band': 'Dodaj kapelę',
  'Deleted bands': 'Usunięte kapele',
  'Description|band': 'Opis',
  'Leave band': 'Opuść kapelę',
  'Delete band': 'Usuń kapelę',
  'Create invite': 'Utwórz zaproszenie',
  'Another code': 'Następny kod',
  'No members yet.': 'Nie ma jeszcze członków.',
  'Each member is asked the same, and you can restore the band later.':
    'Każdy członek dostanie to samo pytanie, a kapelę można później przywrócić.',
  "Band '{bandName}' was deleted by its owner": 'Właściciel usunął kapelę „{bandName}”',
  'An invite code has six characters. Please check it.': 'Kod zaproszenia ma sześć znaków. Sprawdź go.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Twoje konto istnieje tylko na tym komputerze: możesz dołączyć tylko do kapel innych kont z tego komputera.',
  '{role}: one musician can join with this code.': '{role}: z tym kodem może dołączyć jedna osoba.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Zmienia wszystkie utwory i setlisty kapeli, zaprasza i usuwa członków.',
  'For those who play in the band: reads all songs and setlists.':
    'Dla tych, którzy grają w kapeli: czyta wszystkie utwory i setlisty.',
  'For guests and technicians: reads the same, and never leads.':
    'Dla gości i techników: czyta to samo, ale nigdy nie prowadzi.',
  '{name} joins the band with her account at once.': '{name} od razu dołącza do kapeli ze swoim kontem.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Nut nie ma jeszcze na tym urządzeniu. Spróbuj ponownie, gdy się tu otworzą.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ i ♯ działają tylko u ciebie. Tonacja i kapodaster zmieniają utwór dla całej kapeli.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ i ♯ działają tylko u ciebie. Tonację i kapodaster ustala ten, kto zarządza kapelą.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Kapela nie przyjęła zmiany w utworze „{title}”: twoja rola na to nie pozwala. Twoja wersja jest w bibliotece.',
  'You have left {bandName}.': 'Nie należysz już do kapeli {bandName}.',
  'Share “{title}” with {bandName}?': 'Udostępnić „{title}” kapeli {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Kapela dostaje setlistę z utworami, ale bez tych:',
  'The other members cannot read {titles}.': 'Inni członkowie nie mogą odczytać: {titles}.',
  'It is a song of another band': 'To utwór innej kapeli',
  'The pages of the sheet stay with you': 'Strony nut zostają u ciebie',
  'Take “{title}” out of {bandName}?': 'Zabrać „{title}” z kapeli {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Setlista wraca do tego, kto ją ułożył, a inni członkowie ją tracą. Utwory zostają w kapeli.',
  'Take out|setlist': 'Zabierz',
  '“{title}” is now a setlist of {bandName}.': '„{title}” jest teraz setlistą kapeli {bandName}.',
} satisfies Translations
