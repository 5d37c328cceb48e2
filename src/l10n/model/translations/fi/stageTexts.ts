/*
 * Gives the Finnish texts for controlling the app on stage through footswitches, MIDI and OSC:
 * labels for actions and events, explanations of mapping fields, empty-list hints, and messages
 * about ports and browser permission. The object holds data alone, with English source text as
 * keys. Its entries lean on one another, because longer hints name buttons and choices whose
 * labels are separate entries here. Protocol terms and typed syntax stay as they are, while the
 * prose around them is translated.
 */
import type { Translations } from '../../messages.ts'

export default {
  Action: 'Toiminto',
  Add: 'Lisää',
  'Add target': 'Lisää kohde',
  Address: 'Osoite',
  Any: 'Kaikki',
  any: 'kaikki',
  'Any device': 'Kaikki laitteet',
  'Argument match': 'Argumentti',
  'Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.':
    'Lähetettävät argumentit pilkuilla erotettuina: i:1, f:0.5, s:teksti, tai T, F, N, I.',
  'Arguments (t:value, …)': 'Argumentit (t:arvo, …)',
  Channel: 'Kanava',
  '{deviceName} (offline)': '{deviceName} (ei yhteydessä)',
  Double: 'Kaksi painallusta',
  'Drive Versaloom from OSC controllers (TouchOSC, Reaper, QLab, lighting desks) and emit OSC on app events. Opt-in.':
    'Ohjaa Versaloomia OSC-ohjaimilla (TouchOSC, Reaper, QLab, valopöydät) ja lähetä OSC:tä, kun sovelluksessa tapahtuu jotain.',
  'Enable MIDI in the sidebar to edit mappings and receive messages.':
    'Ota MIDI käyttöön sivupalkissa, niin voit muokata kytkentöjä ja vastaanottaa viestejä.',
  'Enable OSC in the sidebar to edit mappings and receive messages.':
    'Ota OSC käyttöön sivupalkissa, niin voit muokata kytkentöjä ja vastaanottaa viestejä.',
  Event: 'Tapahtuma',
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Ensimmäinen argumentti, joka laukaisee rivin. Vaihda kaikkien argumenttien ja 1:n välillä napauttamalla.',
  'First setlist entry': 'Settilistan ensimmäinen',
  'Footswitch / pedals': 'Jalkakytkimet',
  'Footswitch mappings': 'Jalkakytkimen toiminnot',
  host: 'isäntä',
  Inbound: 'Sisään',
  'Inbound — MIDI triggers app actions': 'Sisään: MIDI ohjaa sovellusta',
  'Inbound — OSC triggers app actions': 'Sisään: OSC ohjaa sovellusta',
  Inputs: 'Tulot',
  'Kind of MIDI message: note, controller (CC), program change (PC) or transport.':
    'MIDI-viestin tyyppi: sävel, ohjain (CC), ohjelmanvaihto (PC) tai transport.',
  'Last inbound:': 'Viimeksi vastaanotettu:',
  'Last input: —': 'Viimeisin signaali: —',
  'Last input: {input}': 'Viimeisin signaali: {input}',
  'Last input: {input}  →  {trigger} · {action}': 'Viimeisin signaali: {input}  →  {trigger} · {action}',
  'Last setlist entry': 'Settilistan viimeinen',
  'Learn from next keypress': 'Opeta seuraavasta näppäimestä',
  'Learn from next MIDI message': 'Opeta seuraavasta MIDI-viestistä',
  'Learn from next OSC message': 'Opeta seuraavasta OSC-viestistä',
  'Long hold': 'Pitkä painallus',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Anna näppäimistönä toimiville jalkakytkimille tehtäviä, niin kädet pysyvät vapaina. Vain jos käytät jalkakytkintä.',
  'Metronome off': 'Metronomi pois',
  'Metronome on': 'Metronomi päälle',
  'Metronome on / off': 'Metronomi päälle / pois',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'MIDI-kanava, 1–16. Ei koske viestejä Start, Continue ja Stop.',
  'MIDI control': 'MIDI-ohjaus',
  'New target': 'Uusi kohde',
  'Next setlist entry': 'Settilistan seuraava',
  'Next song': 'Seuraava kappale',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Jalkakytkimellä ei ole vielä toimintoja. Paina + Lisää ja sitten rivin Opeta-painiketta, niin näppäin tallentuu.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Ei vielä saapuvia kytkentöjä. Paina + Lisää ja sitten rivin Opeta-painiketta, niin viesti tallentuu.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Ei vielä saapuvia kytkentöjä. Paina + Lisää ja sitten rivin Opeta-painiketta, niin OSC-viesti tallentuu.',
  'No match found.': 'Ei osumia.',
  'No outbound mappings yet.': 'Ei vielä lähteviä kytkentöjä.',
  'No ports configured': 'Portteja ei ole asetettu',
  'No ports detected': 'Portteja ei löytynyt',
  'Note / CC': 'Sävel / CC',
  'Note, controller or program number (0–127), depending on the type.':
    'Sävelen, ohjaimen tai ohjelman numero (0–127) tyypin mukaan.',
  'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.':
    'Avaa OSC:n kuunteluportit ja kohteet. Kun tämä on pois päältä, sovellus ei vastaanota eikä lähetä OSC:tä.',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Avaa järjestelmän MIDIn, jolloin valitsemasi portit voivat vastaanottaa ja lähettää. Kun tämä on pois päältä, mitään ei etsitä, vastaanoteta eikä lähetetä.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'OSC-osoite, johon tämä rivi reagoi, esim. /transport/play.',
  'OSC address to send, e.g. /song/select.': 'Lähetettävä OSC-osoite, esim. /song/select.',
  'OSC control': 'OSC-ohjaus',
  'OSC Settings': 'OSC-asetukset',
  Outbound: 'Ulos',
  'Outbound — app events emit MIDI': 'Ulos: sovellus lähettää MIDIä',
  'Outbound — app events emit OSC': 'Ulos: sovellus lähettää OSC:tä',
  'Output enabled': 'Lähtö päällä',
  Outputs: 'Lähdöt',
  Owner: 'Omistaja',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Yhdistä jalkakytkin Bluetooth-näppäimistönä (tai USB:llä). AirTurn: käytä tilaa HID Keyboard. MIDI-jalkakytkimet löytyvät MIDI-välilehdeltä.',
  Panic: 'Paniikki',
  'Play / Pause': 'Toista / tauko',
  'Playback started': 'Toisto alkoi',
  'Playback stopped': 'Toisto päättyi',
  port: 'portti',
  '— press Learn —': '(paina Opeta)',
  'Previous setlist entry': 'Settilistan edellinen',
  'Previous song': 'Edellinen kappale',
  'Rescan available MIDI input and output ports': 'Etsi MIDI-tulot ja -lähdöt uudelleen',
  'Reset to defaults': 'Palauta oletukset',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Lähettää viestin /vellario/panic kaikkiin käytössä oleviin kohteisiin. Monet ohjelmat ymmärtävät sen ”pysäytä kaikki”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Lähettää All Notes Off- ja All Sound Off -viestit kaikilla kanavilla kaikkiin käytössä oleviin lähtöihin, kun jokin sävel jää soimaan.',
  'Setlist entry changed': 'Settilistan kohta vaihtui',
  Single: 'Yksi painallus',
  'Song selected': 'Kappale valittu',
  Start: 'Alku',
  'Stop|footswitch': 'Pysäytä',
  'Stop|general': 'Pysäytä',
  'TCP listen port': 'TCP-kuunteluportti',
  'TCP/SLIP listener': 'TCP/SLIP-kuuntelu',
  'The listen port this row reacts to. Any matches every enabled port.':
    'Portti, jota tämä rivi kuuntelee. Kaikki tarkoittaa kaikkia käytössä olevia portteja.',
  'The MIDI input this row listens to. Any device matches every enabled input.':
    'MIDI-tulo, jota tämä rivi kuuntelee. Kaikki laitteet tarkoittaa kaikkia käytössä olevia tuloja.',
  'The MIDI output this row sends to. Any device sends to every enabled output.':
    'MIDI-lähtö, johon tämä rivi lähettää. Kaikki laitteet tarkoittaa kaikkia käytössä olevia lähtöjä.',
  'The target this row sends to. Any sends to every enabled target.':
    'Kohde, johon tämä rivi lähettää. Kaikki tarkoittaa kaikkia käytössä olevia kohteita.',
  'Theater mode off': 'Esiintymistila pois',
  'Theater mode on': 'Esiintymistila päälle',
  'Theater: next page': 'Esiintymistila: seuraava sivu',
  'Theater: previous page': 'Esiintymistila: edellinen sivu',
  'Tip: messages sent only to outputs enabled in the sidebar.':
    'Vinkki: viestit lähtevät vain lähtöihin, jotka ovat sivupalkissa päällä.',
  'Toggle Theater mode': 'Esiintymistila päälle/pois',
  Trigger: 'Laukaisu',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Ohjaa sovellusta MIDIllä ja lähetä MIDIä, kun sovelluksessa tapahtuu jotain. Vain jos käytät MIDI-ohjainta.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Tekee jalkakytkimen painalluksista niille valitsemasi toiminnot. Kun tämä on pois päältä, jalkakytkin ei tee mitään.',
  Type: 'Tyyppi',
  'UDP listen port': 'UDP-kuunteluportti',
  Value: 'Arvo',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Iskun voimakkuus tai ohjaimen arvo, joka laukaisee rivin. Vaihda kaikkien arvojen ja 127:n välillä napauttamalla.',
  'Velocity or controller value to send, 0–127.': 'Lähetettävä iskun voimakkuus tai ohjaimen arvo, 0–127.',
  'Waiting for key…': 'Odotetaan näppäintä…',
  'Waiting for MIDI…': 'Odotetaan MIDIä…',
  'Waiting for OSC…': 'Odotetaan OSC:tä…',
  'Turn on': 'Ota käyttöön',
  Learn: 'Opeta',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'Selain ei anna Versaloomin käyttää MIDI-laitteita. Salli ne selaimen sivukohtaisissa asetuksissa osoitteen vieressä ja yritä uudelleen.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Tietokoneesta ei löytynyt MIDIä, tai selain ei tunne sitä.',
  'Another program uses this port. Close it, or choose another port below.':
    'Portti on toisen ohjelman käytössä. Sulje se tai valitse alta toinen portti.',
  'This port could not be opened.': 'Porttia ei voitu avata.',
  Mappings: 'Kytkennät',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'Selain kysyy nyt, saako Versaloom ohjata MIDI-laitteitasi. Salli se: muuten mikään jalkakytkin, kosketinsoitin tai padi ei saa yhteyttä sovellukseen. Versaloom ei muuta laitteidesi asetuksia.',
  'MIDI control is on, but the browser has to allow it again.':
    'MIDI-ohjaus on päällä, mutta selaimen pitää sallia se uudelleen.',
  'Allow MIDI': 'Salli MIDI',
} satisfies Translations
