/*
 * Supplies the Danish wording for backup, restore, library repair, device list and some general
 * library messages, as one plain object keyed by the English text. No code runs here beyond
 * building that object, and the type import is erased when the module is compiled. The satisfies
 * check at the end holds the object against Translations while leaving its own, narrower type
 * intact for importers. Data goes one way: an English key, with its context suffix if it has one,
 * leads to a Danish string whose named placeholders are still unfilled.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are exact strings, so a changed dash, ellipsis or apostrophe makes a different key. Text
 * after a bar tells uses apart and stays out of the Danish: 'Remove|device' gives 'Fjern'. Names
 * in braces must survive untranslated, though they may move: with size 12 MB, 'Tag lydfiler med
 * ({size})' reads 'Tag lydfiler med (12 MB)'. Some messages quote labels defined elsewhere in the
 * object, so change both together: 'Reparér biblioteket på alle enheder' recurs in the restore
 * texts, and 'Sikkerhedskopiér' in the one about the .vlbk file. A key entered twice is a compile
 * error in an object literal.
 */
export default {
  'Before a repair': 'Før en reparation',
  'So is one before the library of another device takes the place of this one.':
    'Det sker også, før en anden enheds bibliotek erstatter dette.',
  'Removed by a repair': 'Fjernet ved en reparation',
  'A backup or restore is running already. Please wait until it is done.':
    'En sikkerhedskopiering eller gendannelse er allerede i gang. Vent, til den er færdig.',
  'BEFORE A RESTORE': 'FØR EN GENDANNELSE',
  'Copying audio files…': 'Kopierer lydfiler…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Alt andet er gendannet. Noder eller optagelser mangler til disse sange. En ældre sikkerhedskopi har dem måske:',
  'Go back': 'Gå tilbage',
  'Go back to the library from before the restore?': 'Gå tilbage til biblioteket fra før gendannelsen?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Det får sin gamle plads tilbage sammen med noderne. Det nuværende bibliotek gemmes i stedet, så du kan vende tilbage til det.',
  'To make room, the library from before the restore of {date} is deleted.':
    'For at få plads slettes biblioteket fra før gendannelsen den {date}.',
  'Parts of the backup were damaged': 'Dele af sikkerhedskopien var beskadiget',
  'The library from before the restore is back.': 'Biblioteket fra før gendannelsen er tilbage.',
  'The restore could not be finished. Your library is as it was.':
    'Gendannelsen kunne ikke fuldføres. Dit bibliotek er, som det var.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Sikkerhedskopien er beskadiget. {saved} af dens sange kunne læses.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Denne enhed bruger sikkerhedskopien som sit bibliotek. Du kan gå tilbage til det nuværende bagefter.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Det, en gendannelse har erstattet, gemmes her sammen med noderne. Du kan gå tilbage til det.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Dit bibliotek erstattes af kopien fra {date}. Du kan gå tilbage til det nuværende bagefter.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Filen er beskadiget eller ufuldstændig, så intet er ændret. Kopiér den fra kilden en gang til, eller brug en ældre.',
  'A backup is created automatically each time you update to a new version.':
    'Der oprettes en sikkerhedskopi, hver gang du opdaterer til en ny version.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'En nyere version af Versaloom har gemt data, som denne version ikke kender. Opdater appen.',
  'All archived songs have been deleted.': 'Alle arkiverede sange er slettet.',
  'All your devices are up to date.': 'Alle dine enheder er opdateret.',
  'Also restore app preferences': 'Gendan også appens indstillinger',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Brug indstillingerne for visning og adfærd fra sikkerhedskopien (f.eks. akkordnavne, farver og layout). Fjern fluebenet for at beholde enhedens nuværende indstillinger.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Lyden til dine sange ligger uden for databasen og kommer kun med, hvis du vælger det her. Sikkerhedskopien bliver så meget større. Fjern fluebenet, hvis du kun skal bruge sangene. Lyden bliver på enheden.',
  'AUTOMATIC BACKUPS': 'AUTOMATISKE SIKKERHEDSKOPIER',
  Backup: 'Sikkerhedskopiér',
  'Backup / restore': 'Sikkerhedskopier',
  'Backup contains': 'Sikkerhedskopien indeholder',
  'Backup exported.': 'Sikkerhedskopien er eksporteret.',
  'Copy DB path': 'Kopiér databasens sti',
  'Create backup': 'Opret sikkerhedskopi',
  'Create backup?': 'Opret sikkerhedskopi?',
  'Creating backup': 'Opretter sikkerhedskopi',
  'Database restored to v{version}.': 'Databasen er gendannet til v{version}.',
  'Default layout reset to factory settings.':
    'Standardlayoutet har fået sine oprindelige indstillinger igen.',
  'Deleted songs (tombstones)': 'Slettede sange (spor)',
  'Deletes ALL local data. Cannot be undone.': 'Sletter ALLE data på enheden. Kan ikke fortrydes.',
  'Library repaired': 'Biblioteket er repareret',
  'The damaged file is kept here:': 'Den beskadigede fil ligger stadig her:',
  'The file of your library ({size})': 'Filen med dit bibliotek ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Filen med dit bibliotek var beskadiget. Det, der kunne læses, ligger nu i en ny.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” fjernes fra din enhedsliste. Hvis appen stadig er installeret og logget ind der, dukker enheden op igen, næste gang den synkroniserer.',
  Devices: 'Enheder',
  'Display settings have been reset to default for all songs.': 'Alle sange har standardudseendet igen.',
  'Drag to resize the sidebar': 'Træk for at ændre sidepanelets bredde',
  'Duplicate|general': 'Duplikér',
  Favorites: 'Favoritter',
  'Hide sidebar': 'Skjul sidepanel',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Hvis sikkerhedskopien indeholder sange, der allerede var slettet på den anden enhed, følger sporene af dem med. Fjern fluebenet for at udelade dem.',
  'Include audio files ({size})': 'Tag lydfiler med ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Sidst set {lastSeen}, kommer med, når den er online',
  'Layout applied to all songs.': 'Layoutet bruges nu til alle sange.',
  'Leave the live session first, then try again.': 'Forlad live-sessionen først, og prøv igen.',
  'Library contents': 'Bibliotekets indhold',
  'Library restored from backup': 'Biblioteket er gendannet fra en sikkerhedskopi',
  'Library was reset': 'Biblioteket er nulstillet',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Hent dit bibliotek tilbage fra en sikkerhedskopi. Du kan også tage indstillingerne i den med.',
  'Local database has been wiped.': 'Databasen på enheden er tømt.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Enhedens database er gendannet fra sikkerhedskopien. Skyen er urørt. Brug Reparér biblioteket på alle enheder (Vedligeholdelse), hvis serveren skal have det gendannede bibliotek.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Lad denne enheds bibliotek gælde. Dine andre enheder erstatter deres bibliotek med dette, næste gang de synkroniserer.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Det er ikke en sikkerhedskopi fra Versaloom. Vælg den .vlbk-fil, du gemte med Sikkerhedskopiér på en anden enhed.',
  'Not now|library repair': 'Ikke nu',
  'Remove this device?': 'Fjern enheden?',
  'Remove|device': 'Fjern',
  'Repair…': 'Reparér…',
  'Repair complete': 'Reparationen er færdig',
  'Repair failed': 'Reparationen mislykkedes',
  'Repair library across devices': 'Reparér biblioteket på alle enheder',
  'Repair library across devices?': 'Reparér biblioteket på alle enheder?',
  Restore: 'Gendan',
  'Restore from auto-backup?': 'Gendan fra automatisk sikkerhedskopi?',
  'Restore from backup': 'Gendan fra sikkerhedskopi',
  'Restore the font, size and style to the values from when the popup was opened':
    'Hent skrift, størrelse og stil tilbage, som de var, da vinduet blev åbnet',
  'Restore this backup?': 'Gendan denne sikkerhedskopi?',
  'Restoring backup': 'Gendanner sikkerhedskopi',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Gem hele dit bibliotek, sange og indstillinger, i én fil, som du kan opbevare sikkert eller flytte til en anden enhed.',
  'Saving database…': 'Gemmer databasen…',
  'Saving safety backup…': 'Gemmer en sikkerhedskopi…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Sange” og “Nodeark” omfatter dine arkiverede sange. Sanglisten viser kun de aktive.',
  'Start repair': 'Reparér',
  'This device': 'Denne enhed',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Denne enhed bruger sikkerhedskopien som sit bibliotek. Kun denne enhed ændres: dine sange og sætlister i skyen bliver, som de er, og dine andre enheder beholder skyens version. Skal skyen og de andre enheder blive magen til bagefter, så brug Reparér biblioteket på alle enheder under Vedligeholdelse. Det, andre bandmedlemmer har delt, påvirkes ikke. Fortsæt?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Enhedens bibliotek er bygget op igen fra din hovedenhed. En kopi af det tidligere indhold ligger på enheden.',
  "Update this device's library?": 'Opdater enhedens bibliotek?',
  'Updating your library': 'Opdaterer dit bibliotek',
  'Uploading your library to the cloud…': 'Uploader dit bibliotek til skyen…',
  'Verifying server state…': 'Tjekker serveren…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom kunne ikke åbne dit bibliotek: databasefilen var beskadiget, og der var ingen brugbar sikkerhedskopi, så det måtte nulstilles. Har du en sikkerhedskopi som fil? Brug Gendan under Indstillinger → Vedligeholdelse.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom kunne ikke åbne dit bibliotek: databasefilen var beskadiget. Det er gendannet fra en sikkerhedskopi fra {backupDate}. Ændringer efter den kan mangle.',
  'Waiting — last seen {lastSeen}': 'Venter, sidst set {lastSeen}',
  'Wipe local database': 'Tøm databasen på enheden',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Dit bibliotek indeholder sange, du har slettet. De ligger der stadig som spor, så andre enheder, der er logget ind, også fjerner dem. Fjern fluebenet, hvis de ikke skal med i sikkerhedskopien.',
} satisfies Translations
