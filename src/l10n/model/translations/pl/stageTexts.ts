/*
 * Supplies the Polish wording for the stage control screens: MIDI and OSC mappings, footswitch
 * pedals, theater mode and the status lines around them. The default export is one plain object in
 * which the English text itself is the key and the Polish text is the value, so there is no
 * separate identifier to look up. The file holds no logic or state. The import is type-only and
 * vanishes at run time; it serves the satisfies check at the end, which tests the object against
 * the shared message type while keeping its own literal keys.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must match the English text character for character, including case (Any and any are
 * separate entries), the “…” and “—” signs and the double spaces around “→”. A suffix after “|”
 * separates uses of one English word, as in the two Stop entries, so each can be translated on its
 * own. Names in braces stay untranslated: with input “CC 64”, “Ostatni sygnał: {input}” is meant
 * to read “Ostatni sygnał: CC 64”. OSC addresses and type tags such as i:1 stay literal too.
 * Longer hints quote the labels „Dodaj”, „Ucz”, „Dowolny” and „Dowolne urządzenie”, so rename
 * those together.
 */
export default {
  Action: 'Działanie',
  Add: 'Dodaj',
  'Add target': 'Dodaj cel',
  Address: 'Adres',
  Any: 'Dowolny',
  any: 'dowolne',
  'Any device': 'Dowolne urządzenie',
  'Argument match': 'Wartość argumentu',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Argumenty do wysłania, po przecinku: i:1, f:0.5, s:text albo T, F, N, I.',
  'Arguments (t:value, …)': 'Argumenty (t:wartość, …)',
  Channel: 'Kanał',
  '{deviceName} (offline)': '{deviceName} (offline)',
  Double: 'Podwójne',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Steruj Versaloom z kontrolerów OSC (TouchOSC, Reaper, QLab, konsole świateł) i wysyłaj OSC przy zdarzeniach aplikacji. Domyślnie wyłączone.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Włącz MIDI w panelu bocznym, żeby edytować przypisania i odbierać komunikaty.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Włącz OSC w panelu bocznym, żeby edytować przypisania i odbierać komunikaty.',
  Event: 'Zdarzenie',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Pierwszy argument, na który reaguje ten wiersz. Dotknij, żeby przełączyć między dowolnym argumentem a 1.',
  'First setlist entry': 'Pierwsza pozycja setlisty',
  'Footswitch / pedals': 'Przełącznik nożny / pedały',
  'Footswitch mappings': 'Przypisania przełącznika nożnego',
  host: 'host',
  Inbound: 'Odbiór',
  'Inbound — MIDI triggers app actions': 'Odbiór: MIDI steruje aplikacją',
  'Inbound — OSC triggers app actions': 'Odbiór: OSC steruje aplikacją',
  Inputs: 'Wejścia',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'Rodzaj komunikatu MIDI: nuta, kontroler (CC), zmiana programu (PC) lub transport.',
  'Last inbound:': 'Ostatnio odebrane:',
  'Last input: —': 'Ostatni sygnał: —',
  'Last input: {input}': 'Ostatni sygnał: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Ostatni sygnał: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Ostatnia pozycja setlisty',
  'Learn from next keypress': 'Ucz z następnego klawisza',
  'Learn from next MIDI message': 'Ucz z następnego komunikatu MIDI',
  'Learn from next OSC message': 'Ucz z następnego komunikatu OSC',
  'Long hold': 'Długie',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Przypisz pedałom działającym jak klawiatura działania aplikacji i steruj nią stopą. Domyślnie wyłączone, bo mało kto używa pedału.',
  'Metronome off': 'Wyłącz metronom',
  'Metronome on': 'Włącz metronom',
  'Metronome on / off': 'Metronom wł. / wył.',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Kanał MIDI, 1–16. Start, Continue i Stop go pomijają.',
  'MIDI control': 'Sterowanie MIDI',
  'New target': 'Nowy cel',
  'Next setlist entry': 'Następna pozycja setlisty',
  'Next song': 'Następny utwór',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Przełącznik nożny nie ma jeszcze przypisań. Naciśnij „Dodaj”, a potem „Ucz”, żeby przechwycić klawisz.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Nie ma jeszcze przypisań odbioru. Naciśnij „Dodaj”, a potem „Ucz”, żeby przechwycić komunikat.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Nie ma jeszcze przypisań odbioru. Naciśnij „Dodaj”, a potem „Ucz”, żeby przechwycić przychodzący komunikat OSC.',
  'No match found.': 'Nic nie znaleziono.',
  'No outbound mappings yet.': 'Nie ma jeszcze przypisań wysyłania.',
  'No ports configured': 'Nie skonfigurowano portów',
  'No ports detected': 'Nie wykryto portów',
  'Note / CC': 'Nuta / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Numer nuty, kontrolera lub programu (0–127), zależnie od typu.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Otwiera porty nasłuchu OSC i cele wysyłania. Po wyłączeniu aplikacja nie odbiera ani nie wysyła OSC.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Otwiera systemowe MIDI, żeby zaznaczone porty mogły odbierać i wysyłać. Po wyłączeniu nic nie jest szukane, odbierane ani wysyłane.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'Adres OSC, na który reaguje ten wiersz, np. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Adres OSC do wysłania, np. /song/select.',
  'OSC control': 'Sterowanie OSC',
  'OSC Settings': 'Ustawienia OSC',
  Outbound: 'Wysyłanie',
  'Outbound — app events emit MIDI': 'Wysyłanie: aplikacja wysyła MIDI',
  'Outbound — app events emit OSC': 'Wysyłanie: aplikacja wysyła OSC',
  'Output enabled': 'Wyjście włączone',
  Outputs: 'Wyjścia',
  Owner: 'Właściciel',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Sparuj przełącznik nożny jako klawiaturę Bluetooth (albo podłącz przez USB). AirTurn: użyj trybu HID Keyboard. Przełączniki nożne MIDI obsługuje strona MIDI.',
  Panic: 'Panic',
  'Play / Pause': 'Graj / pauza',
  'Playback started': 'Zaczęto odtwarzanie',
  'Playback stopped': 'Zatrzymano odtwarzanie',
  port: 'port',
  '— press Learn —': '— naciśnij „Ucz” —',
  'Previous setlist entry': 'Poprzednia pozycja setlisty',
  'Previous song': 'Poprzedni utwór',
  'Rescan available MIDI input and output ports': 'Szukaj ponownie wejść i wyjść MIDI',
  'Reset to defaults': 'Przywróć domyślne',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Wysyła komunikat /vellario/panic do wszystkich włączonych celów. W wielu programach oznacza on „zatrzymaj wszystko”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Wysyła „All Notes Off” i „All Sound Off” na wszystkich kanałach do wszystkich włączonych wyjść, gdy jakiś dźwięk się zawiesi.',
  'Setlist entry changed': 'Zmieniono pozycję setlisty',
  Single: 'Pojedyncze',
  'Song selected': 'Wybrano utwór',
  Start: 'Start',
  'Stop|footswitch': 'Stop',
  'Stop|general': 'Stop',
  'TCP listen port': 'Port nasłuchu TCP',
  'TCP/SLIP listener': 'Nasłuch TCP/SLIP',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Port nasłuchu, na który reaguje ten wiersz. „Dowolny” to wszystkie włączone porty.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'Wejście MIDI, którego słucha ten wiersz. „Dowolne urządzenie” to wszystkie włączone wejścia.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'Wyjście MIDI, do którego wysyła ten wiersz. „Dowolne urządzenie” to wszystkie włączone wyjścia.',
  'The target this row sends to. Any sends to every enabled target.':
    'Cel, do którego wysyła ten wiersz. „Dowolny” to wszystkie włączone cele.',
  'Theater mode off': 'Wyłącz tryb sceniczny',
  'Theater mode on': 'Włącz tryb sceniczny',
  'Theater: next page': 'Scena: następna strona',
  'Theater: previous page': 'Scena: poprzednia strona',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Komunikaty trafiają tylko do wyjść włączonych w panelu bocznym.',
  'Toggle Theater mode': 'Tryb sceniczny wł. / wył.',
  Trigger: 'Naciśnięcie',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'MIDI steruje aplikacją, a aplikacja wysyła MIDI przy swoich zdarzeniach. Domyślnie wyłączone, bo mało kto podłącza kontroler MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Naciśnięcia pedału wykonują przypisane im działania. Po wyłączeniu pedał nic nie uruchamia.',
  Type: 'Typ',
  'UDP listen port': 'Port nasłuchu UDP',
  Value: 'Wartość',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocity lub wartość kontrolera, na którą reaguje ten wiersz. Dotknij, żeby przełączyć między dowolną wartością a 127.',
  'Velocity or controller value to send, 0–127.': 'Velocity lub wartość kontrolera do wysłania, 0–127.',
  'Waiting for key…': 'Czekanie na klawisz…',
  'Waiting for MIDI…': 'Czekanie na MIDI…',
  'Waiting for OSC…': 'Czekanie na OSC…',
  'Turn on': 'Włącz',
  Learn: 'Ucz',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Przeglądarka nie pozwala Versaloom używać urządzeń MIDI. Zezwól na nie w ustawieniach tej strony, obok adresu, i spróbuj ponownie.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Na tym komputerze nie ma MIDI albo ta przeglądarka go nie zna.',
  'Another program uses this port. Close it, or choose another port below.':
    'Tego portu używa inny program. Zamknij go albo wybierz niżej inny port.',
  'This port could not be opened.': 'Nie udało się otworzyć tego portu.',
  Mappings: 'Przypisania',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Przeglądarka zapyta teraz, czy Versaloom może sterować urządzeniami MIDI. Zezwól na to: inaczej żaden pedał, klawiatura ani pad nie dotrze do aplikacji. Versaloom nie zmienia żadnych ustawień na twoich urządzeniach.',
  'MIDI control is on, but the browser has to allow it again.':
    'Sterowanie MIDI jest włączone, ale przeglądarka musi znów na nie pozwolić.',
  'Allow MIDI': 'Zezwól na MIDI',
} satisfies Translations
