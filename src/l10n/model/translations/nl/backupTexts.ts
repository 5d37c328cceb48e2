/*
 * Supplies the Dutch wording for backing up, restoring, repairing and wiping the library, along
 * with the device list and a few sidebar and layout labels. It is one constant object whose
 * property names are the English texts and whose values are the Dutch ones, so it has no state and
 * no order of calls. The import is type-only and vanishes when compiled; it serves just the
 * satisfies check at the end, which tests the object against Translations without widening its own
 * type. Entry order carries no meaning, but a repeated key within the literal is a type error.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key is matched as an exact string, so changing one character, even a curly quote or the
 * ellipsis, makes a different entry. Names in braces must stay untranslated: 'Include audio files
 * ({size})' becomes 'Audiobestanden opnemen ({size})', and only the words around {size} change.
 * The part after a bar separates uses of one English word and stays out of the Dutch, as
 * 'Remove|device' gives 'Weghalen'. Two long messages quote the label “Bibliotheek op alle
 * apparaten repareren”; reword that label and both quotations must follow, or they send users to a
 * name no longer on screen.
 */
export default {
  'Before a repair': 'Voor een reparatie',
  'So is one before the library of another device takes the place of this one.':
    'Ook voor de bibliotheek van een ander apparaat de plaats van deze inneemt.',
  'Removed by a repair': 'Weggehaald bij een reparatie',
  'A backup or restore is running already. Please wait until it is done.':
    'Er wordt al een back-up gemaakt of teruggezet. Wacht tot dat klaar is.',
  'BEFORE A RESTORE': 'VOOR EEN TERUGZETTING',
  'Copying audio files…': 'Audiobestanden kopiëren…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Al het andere is terug. Van deze nummers ontbreken de bladmuziek of de opnamen. Een oudere back-up heeft ze misschien nog:',
  'Go back': 'Teruggaan',
  'Go back to the library from before the restore?': 'Terug naar de bibliotheek van voor het terugzetten?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Ze neemt haar oude plaats weer in, met de bladmuziek. De bibliotheek van nu wordt bewaard, zodat je terug kunt.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Om plaats te maken wordt de bibliotheek van voor het terugzetten van {date} verwijderd.',
  'Parts of the backup were damaged': 'Delen van de back-up waren beschadigd',
  'The library from before the restore is back.': 'De bibliotheek van voor het terugzetten is er weer.',
  'The restore could not be finished. Your library is as it was.':
    'Het terugzetten is niet gelukt. Je bibliotheek is zoals ze was.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Deze back-up is beschadigd. {saved} van de nummers konden worden gelezen.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Dit apparaat neemt de back-up als bibliotheek. Je kunt daarna terug naar de huidige.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Wat is vervangen, wordt hier bewaard, met de bladmuziek. Je kunt ernaar terug.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Je bibliotheek wordt vervangen door de kopie van {date}. Je kunt daarna terug naar de huidige.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Dit bestand is beschadigd of onvolledig, dus er is niets gewijzigd. Kopieer het nog eens van de bron, of neem een ouder bestand.',
  'A backup is created automatically each time you update to a new version.':
    'Bij elke nieuwe versie wordt vanzelf een back-up gemaakt.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Een nieuwere versie van Versaloom heeft gegevens geschreven die deze nog niet kent. Werk de app bij.',
  'All archived songs have been deleted.': 'Alle gearchiveerde nummers zijn verwijderd.',
  'All your devices are up to date.': 'Al je apparaten zijn bijgewerkt.',
  'Also restore app preferences': 'Ook de voorkeuren terugzetten',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Gebruikt de instellingen voor weergave en gedrag uit deze back-up (akkoordnotatie, kleuren, lay-out…). Zet het vinkje uit om die van dit apparaat te houden.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'De audio van je nummers staat buiten de bibliotheek en gaat alleen mee als je hem hier opneemt. Het bestand wordt dan veel groter. Zet het vinkje uit als je alleen de nummers nodig hebt; de audio blijft op dit apparaat.',
  'AUTOMATIC BACKUPS': 'AUTOMATISCHE BACK-UPS',
  Backup: 'Back-up',
  'Backup / restore': 'Back-up / terugzetten',
  'Backup contains': 'De back-up bevat',
  'Backup exported.': 'Back-up opgeslagen.',
  'Copy DB path': 'Pad kopiëren',
  'Create backup': 'Back-up maken',
  'Create backup?': 'Back-up maken?',
  'Creating backup': 'Back-up maken',
  'Database restored to v{version}.': 'Bibliotheek teruggezet naar v{version}.',
  'Default layout reset to factory settings.': 'De standaardlay-out is weer die van Versaloom zelf.',
  'Deleted songs (tombstones)': 'Verwijderde nummers (sporen)',
  'Deletes ALL local data. Cannot be undone.':
    'Verwijdert ALLES op dit apparaat. Dit kan niet ongedaan worden gemaakt.',
  'Library repaired': 'Bibliotheek gerepareerd',
  'The damaged file is kept here:': 'Het beschadigde bestand staat hier:',
  'The file of your library ({size})': 'Het bestand van je bibliotheek ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Het bestand van je bibliotheek was beschadigd. Wat nog leesbaar was, staat nu in een nieuw bestand.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” verdwijnt uit je lijst. Is het nog geïnstalleerd en ingelogd, dan komt het bij de volgende synchronisatie terug.',
  Devices: 'Apparaten',
  'Display settings have been reset to default for all songs.':
    'De weergave van alle nummers is weer standaard.',
  'Drag to resize the sidebar': 'Sleep om de zijbalk breder of smaller te maken',
  'Duplicate|general': 'Dupliceren',
  Favorites: 'Favorieten',
  'Hide sidebar': 'Zijbalk verbergen',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Bevat de back-up sporen van nummers die al waren verwijderd, dan komen die mee. Zet het vinkje uit om ze weg te laten.',
  'Include audio files ({size})': 'Audiobestanden opnemen ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Gezien {lastSeen}; werkt zich bij zodra het online is',
  'Layout applied to all songs.': 'Lay-out toegepast op alle nummers.',
  'Leave the live session first, then try again.': 'Verlaat eerst de livesessie en probeer het dan opnieuw.',
  'Library contents': 'Inhoud van de bibliotheek',
  'Library restored from backup': 'Bibliotheek teruggezet uit een back-up',
  'Library was reset': 'Bibliotheek opnieuw begonnen',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Haal je bibliotheek terug uit een back-upbestand. Ook de instellingen die erin staan kun je terughalen.',
  'Local database has been wiped.': 'De lokale bibliotheek is gewist.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'De bibliotheek van dit apparaat is teruggezet. De cloud is niet aangeraakt: kies “Bibliotheek op alle apparaten repareren” (Onderhoud) als de server haar moet overnemen.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Dit apparaat wordt het voorbeeld: je andere apparaten vervangen hun bibliotheek bij de volgende synchronisatie door deze.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Dit is geen back-up van Versaloom. Kies het .vlbk-bestand dat je op een ander apparaat hebt opgeslagen.',
  'Not now|library repair': 'Niet nu',
  'Remove this device?': 'Dit apparaat weghalen?',
  'Remove|device': 'Weghalen',
  'Repair…': 'Repareren…',
  'Repair complete': 'Reparatie klaar',
  'Repair failed': 'Reparatie mislukt',
  'Repair library across devices': 'Bibliotheek op alle apparaten repareren',
  'Repair library across devices?': 'Bibliotheek op alle apparaten repareren?',
  Restore: 'Terugzetten',
  'Restore from auto-backup?': 'Automatische back-up terugzetten?',
  'Restore from backup': 'Back-up terugzetten',
  'Restore the font, size and style to the values from when the popup was opened':
    'Lettertype, grootte en stijl terugzetten naar hoe ze bij het openen waren',
  'Restore this backup?': 'Deze back-up terugzetten?',
  'Restoring backup': 'Back-up terugzetten',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Bewaar je hele bibliotheek, nummers en instellingen, in één bestand dat je veilig kunt opbergen of meenemen naar een ander apparaat.',
  'Saving database…': 'Bibliotheek opslaan…',
  'Saving safety backup…': 'Veiligheidskopie maken…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Nummers” en “Bladmuziek” tellen ook de gearchiveerde mee; de lijst in de bibliotheek toont alleen de actieve.',
  'Start repair': 'Reparatie starten',
  'This device': 'Dit apparaat',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Dit apparaat neemt de back-up als bibliotheek. Alleen dit apparaat verandert: je nummers en setlists in de cloud blijven zoals ze zijn, en je andere apparaten houden de versie van de cloud. Wil je daarna ook de cloud en de andere gelijkmaken, kies dan “Bibliotheek op alle apparaten repareren” bij Onderhoud. Wat andere bandleden delen, verandert niet. Doorgaan?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'De bibliotheek van dit apparaat is opnieuw opgebouwd vanaf je hoofdapparaat. Een kopie van de vorige staat op dit apparaat.',
  "Update this device's library?": 'De bibliotheek van dit apparaat bijwerken?',
  'Updating your library': 'Je bibliotheek bijwerken',
  'Uploading your library to the cloud…': 'Bibliotheek naar de cloud sturen…',
  'Verifying server state…': 'Server controleren…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom kon je bibliotheek niet openen: het bestand was beschadigd en er was geen bruikbare back-up, dus ze begint opnieuw. Heb je een back-upbestand, zet het dan terug via Voorkeuren → Onderhoud.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom kon je bibliotheek niet openen: het bestand was beschadigd. Ze is teruggezet uit een back-up van {backupDate}. Wat je daarna wijzigde, kan ontbreken.',
  'Waiting — last seen {lastSeen}': 'Wacht, gezien {lastSeen}',
  'Wipe local database': 'Lokale bibliotheek wissen',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Je bibliotheek bevat nummers die je hebt verwijderd. Hun spoor blijft, zodat je andere apparaten ze ook verwijderen. Zet het vinkje uit om ze uit deze back-up te laten.',
} satisfies Translations
