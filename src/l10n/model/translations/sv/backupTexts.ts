/*
 * Provides the Swedish wording for backing up, restoring, wiping and repairing the library, along
 * with device list, layout reset and sidebar texts. English messages are the keys and Swedish
 * messages the values of a single constant object. The texts keep two scopes apart that are easily
 * blurred in translation: a restore changes the library on one device and leaves the cloud alone,
 * while a repair makes the other devices replace their library with this one. Warnings about what
 * is deleted, kept or reversible depend on that distinction.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some values quote the labels of others, so they must change together. 'Repair library across
 * devices' is 'Reparera biblioteket på alla enheter', and that phrase recurs inside the long
 * restore messages; likewise 'Säkerhetskopiera' in the text about an invalid backup file and
 * 'Återställ' in the one about a library that was reset. Some sentences lean on a neighbour: 'So
 * is one before…' needs a sentence about backups ahead of it, and a 'Det' that stands for
 * 'biblioteket' must follow its gender. The letter v sits outside the braces in 'v{version}', so a
 * version of 12 shows as v12. The .vlbk ending stays untranslated.
 */
export default {
  'Before a repair': 'Före en reparation',
  'So is one before the library of another device takes the place of this one.':
    'Det görs också en innan en annan enhets bibliotek ersätter det här.',
  'Removed by a repair': 'Borttaget vid en reparation',
  'A backup or restore is running already. Please wait until it is done.':
    'En säkerhetskopiering eller återställning pågår redan. Vänta tills den är klar.',
  'BEFORE A RESTORE': 'FÖRE EN ÅTERSTÄLLNING',
  'Copying audio files…': 'Kopierar ljudfiler…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Allt annat är återställt. Noter eller inspelningar saknas för de här låtarna. En äldre säkerhetskopia kanske har dem:',
  'Go back': 'Gå tillbaka',
  'Go back to the library from before the restore?':
    'Gå tillbaka till biblioteket från före återställningen?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Det får sin gamla plats tillbaka, med sina noter. Det nuvarande biblioteket sparas i stället, så att du kan återvända till det.',
  'To make room, the library from before the restore of {date} is deleted.':
    'För att få plats raderas biblioteket från före återställningen den {date}.',
  'Parts of the backup were damaged': 'Delar av säkerhetskopian var skadade',
  'The library from before the restore is back.': 'Biblioteket från före återställningen är tillbaka.',
  'The restore could not be finished. Your library is as it was.':
    'Återställningen kunde inte slutföras. Ditt bibliotek är som det var.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Säkerhetskopian är skadad. {saved} av dess låtar gick att läsa.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Den här enheten använder säkerhetskopian som sitt bibliotek. Du kan gå tillbaka till det nuvarande efteråt.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Det som en återställning har ersatt sparas här, med sina noter. Du kan gå tillbaka till det.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Ditt bibliotek ersätts med kopian från {date}. Du kan gå tillbaka till det nuvarande efteråt.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Filen är skadad eller ofullständig, så inget har ändrats. Kopiera den en gång till från källan, eller ta en äldre.',
  'A backup is created automatically each time you update to a new version.':
    'En säkerhetskopia skapas varje gång du uppdaterar till en ny version.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'En nyare version av Versaloom har sparat data som den här versionen inte känner till. Uppdatera appen.',
  'All archived songs have been deleted.': 'Alla arkiverade låtar är raderade.',
  'All your devices are up to date.': 'Alla dina enheter är uppdaterade.',
  'Also restore app preferences': 'Återställ även appens inställningar',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Använd inställningarna för utseende och beteende som finns i säkerhetskopian (till exempel ackordnamn, färger och layout). Avmarkera för att behålla enhetens nuvarande inställningar.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Ljud som hör till dina låtar ligger utanför databasen och följer bara med om du väljer det här. Säkerhetskopian blir då mycket större. Avmarkera om du bara behöver låtarna, så stannar ljudet på enheten.',
  'AUTOMATIC BACKUPS': 'AUTOMATISKA SÄKERHETSKOPIOR',
  Backup: 'Säkerhetskopiera',
  'Backup / restore': 'Säkerhetskopior',
  'Backup contains': 'Säkerhetskopian innehåller',
  'Backup exported.': 'Säkerhetskopian är exporterad.',
  'Copy DB path': 'Kopiera databasens sökväg',
  'Create backup': 'Skapa säkerhetskopia',
  'Create backup?': 'Skapa säkerhetskopia?',
  'Creating backup': 'Skapar säkerhetskopia',
  'Database restored to v{version}.': 'Databasen är återställd till v{version}.',
  'Default layout reset to factory settings.': 'Standardlayouten har sina ursprungliga inställningar igen.',
  'Deleted songs (tombstones)': 'Raderade låtar (spår)',
  'Deletes ALL local data. Cannot be undone.': 'Raderar ALLA data på enheten. Går inte att ångra.',
  'Library repaired': 'Biblioteket är lagat',
  'The damaged file is kept here:': 'Den skadade filen finns kvar här:',
  'The file of your library ({size})': 'Filen med ditt bibliotek ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Filen med ditt bibliotek var skadad. Det som gick att läsa finns nu i en ny.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” tas bort från din enhetslista. Om appen fortfarande finns där och är inloggad dyker enheten upp igen nästa gång den synkar.',
  Devices: 'Enheter',
  'Display settings have been reset to default for all songs.': 'Alla låtar har standardutseendet igen.',
  'Drag to resize the sidebar': 'Dra för att ändra sidofältets bredd',
  'Duplicate|general': 'Duplicera',
  Favorites: 'Favoriter',
  'Hide sidebar': 'Dölj sidofältet',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Om säkerhetskopian innehåller låtar som redan var raderade på den andra enheten följer spåren av dem med. Avmarkera för att hoppa över dem.',
  'Include audio files ({size})': 'Ta med ljudfiler ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Senast sedd {lastSeen}, hämtar ikapp när den är online',
  'Layout applied to all songs.': 'Layouten används nu för alla låtar.',
  'Leave the live session first, then try again.': 'Lämna livesessionen först och försök igen.',
  'Library contents': 'Bibliotekets innehåll',
  'Library restored from backup': 'Biblioteket är återställt från en säkerhetskopia',
  'Library was reset': 'Biblioteket har nollställts',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Hämta tillbaka ditt bibliotek från en säkerhetskopia. Du kan också ta med inställningarna som finns i den.',
  'Local database has been wiped.': 'Databasen på enheten är tömd.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Enhetens databas är återställd från säkerhetskopian. Molnet är orört. Använd Reparera biblioteket på alla enheter (Underhåll) om servern ska få det återställda biblioteket.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Låt den här enhetens bibliotek gälla. Dina andra enheter ersätter sitt bibliotek med det här vid nästa synkning.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Det här är ingen säkerhetskopia från Versaloom. Välj .vlbk-filen som du sparade med Säkerhetskopiera på en annan enhet.',
  'Not now|library repair': 'Inte nu',
  'Remove this device?': 'Ta bort enheten?',
  'Remove|device': 'Ta bort',
  'Repair…': 'Reparera…',
  'Repair complete': 'Reparationen är klar',
  'Repair failed': 'Reparationen misslyckades',
  'Repair library across devices': 'Reparera biblioteket på alla enheter',
  'Repair library across devices?': 'Reparera biblioteket på alla enheter?',
  Restore: 'Återställ',
  'Restore from auto-backup?': 'Återställa från automatisk säkerhetskopia?',
  'Restore from backup': 'Återställ från säkerhetskopia',
  'Restore the font, size and style to the values from when the popup was opened':
    'Ta tillbaka teckensnitt, storlek och stil som de var när fönstret öppnades',
  'Restore this backup?': 'Återställa den här säkerhetskopian?',
  'Restoring backup': 'Återställer säkerhetskopia',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Spara hela ditt bibliotek, låtar och inställningar, i en enda fil som du kan förvara säkert eller flytta till en annan enhet.',
  'Saving database…': 'Sparar databasen…',
  'Saving safety backup…': 'Sparar en säkerhetskopia…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    'I “Låtar” och “Notblad” ingår dina arkiverade låtar. Låtlistan visar bara de aktiva.',
  'Start repair': 'Reparera',
  'This device': 'Den här enheten',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Den här enheten använder säkerhetskopian som sitt bibliotek. Bara den här enheten ändras: dina låtar och setlistor i molnet är kvar som de är, och dina andra inloggade enheter behåller molnets version. Om molnet och de andra enheterna ska bli likadana efteråt använder du Reparera biblioteket på alla enheter under Underhåll. Det som andra bandmedlemmar har delat påverkas inte. Fortsätta?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Enhetens bibliotek har byggts om från din huvudenhet. En kopia av det tidigare innehållet finns sparad här.',
  "Update this device's library?": 'Uppdatera enhetens bibliotek?',
  'Updating your library': 'Uppdaterar ditt bibliotek',
  'Uploading your library to the cloud…': 'Laddar upp ditt bibliotek till molnet…',
  'Verifying server state…': 'Kontrollerar servern…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom kunde inte öppna ditt bibliotek: databasfilen var skadad och det fanns ingen användbar säkerhetskopia, så det måste nollställas. Har du en säkerhetskopia som fil? Använd Återställ under Inställningar → Underhåll.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom kunde inte öppna ditt bibliotek: databasfilen var skadad. Det är återställt från en säkerhetskopia från {backupDate}. Ändringar efter den kan saknas.',
  'Waiting — last seen {lastSeen}': 'Väntar, senast sedd {lastSeen}',
  'Wipe local database': 'Töm databasen på enheten',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Ditt bibliotek innehåller låtar som du har raderat. De finns kvar som spår, så att andra inloggade enheter också tar bort dem. Avmarkera om de inte ska med i säkerhetskopian.',
} satisfies Translations
