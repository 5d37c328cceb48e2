/*
 * Supplies the Norwegian Bokmål wording for saving, restoring, repairing and wiping the library,
 * plus a few general labels such as those of the sidebar. The messages separate two effects that a
 * translation must not blur: a restore changes only this device, while a repair across devices
 * makes the others replace their library with this one. Several long texts send the reader on to a
 * button or page by its translated name, so entries depend on each other's wording even though no
 * code links them. Like any constant table, it has no order of calls and no state that changes.
 */
import type { Translations } from '../../messages.ts'

/**
 * Labels quoted inside longer messages must match their own entries. "Repair library across
 * devices" is "Reparer biblioteket på alle enheter", and the messages about a restored database
 * and about using a backup as the library repeat exactly those words; renaming the label alone
 * would send users looking for a button that does not exist. The same holds for "Backup", named in
 * the message about the .vlbk file, and for "Restore". Deleted songs that are kept as tombstones
 * are called "spor" throughout, so the checkbox texts and the count label speak of the same thing.
 * Endings such as "|device" stay out of the values.
 */
export default {
  'Before a repair': 'Før en reparasjon',
  'So is one before the library of another device takes the place of this one.':
    'Det skjer også før biblioteket fra en annen enhet erstatter dette.',
  'Removed by a repair': 'Fjernet ved en reparasjon',
  'A backup or restore is running already. Please wait until it is done.':
    'En sikkerhetskopiering eller gjenoppretting er allerede i gang. Vent til den er ferdig.',
  'BEFORE A RESTORE': 'FØR EN GJENOPPRETTING',
  'Copying audio files…': 'Kopierer lydfiler…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Alt annet er gjenopprettet. Noter eller opptak mangler for disse sangene. En eldre sikkerhetskopi har dem kanskje:',
  'Go back': 'Gå tilbake',
  'Go back to the library from before the restore?': 'Gå tilbake til biblioteket fra før gjenopprettingen?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Det får sin gamle plass tilbake, med notene. Det nåværende biblioteket lagres i stedet, så du kan vende tilbake til det.',
  'To make room, the library from before the restore of {date} is deleted.':
    'For å få plass slettes biblioteket fra før gjenopprettingen {date}.',
  'Parts of the backup were damaged': 'Deler av sikkerhetskopien var skadet',
  'The library from before the restore is back.': 'Biblioteket fra før gjenopprettingen er tilbake.',
  'The restore could not be finished. Your library is as it was.':
    'Gjenopprettingen kunne ikke fullføres. Biblioteket er som det var.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Sikkerhetskopien er skadet. {saved} av sangene kunne leses.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Denne enheten bruker sikkerhetskopien som bibliotek. Du kan gå tilbake til det nåværende etterpå.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Det en gjenoppretting har erstattet, lagres her, med notene. Du kan gå tilbake til det.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Biblioteket erstattes med kopien fra {date}. Du kan gå tilbake til det nåværende etterpå.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Filen er skadet eller ufullstendig, så ingenting er endret. Kopier den en gang til fra kilden, eller ta en eldre.',
  'A backup is created automatically each time you update to a new version.':
    'Det lages en sikkerhetskopi hver gang du oppdaterer til en ny versjon.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'En nyere versjon av Versaloom har lagret data som denne versjonen ikke kjenner. Oppdater appen.',
  'All archived songs have been deleted.': 'Alle arkiverte sanger er slettet.',
  'All your devices are up to date.': 'Alle enhetene dine er oppdatert.',
  'Also restore app preferences': 'Gjenopprett også appens innstillinger',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Bruk innstillingene for utseende og oppførsel fra sikkerhetskopien (for eksempel akkordnavn, farger og oppsett). Fjern haken for å beholde enhetens nåværende innstillinger.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Lyden til sangene ligger utenfor databasen og følger bare med hvis du velger det her. Sikkerhetskopien blir da mye større. Fjern haken hvis du bare trenger sangene. Lyden blir på enheten.',
  'AUTOMATIC BACKUPS': 'AUTOMATISKE SIKKERHETSKOPIER',
  Backup: 'Sikkerhetskopier',
  'Backup / restore': 'Sikkerhetskopier',
  'Backup contains': 'Sikkerhetskopien inneholder',
  'Backup exported.': 'Sikkerhetskopien er eksportert.',
  'Copy DB path': 'Kopier banen til databasen',
  'Create backup': 'Lag sikkerhetskopi',
  'Create backup?': 'Lage sikkerhetskopi?',
  'Creating backup': 'Lager sikkerhetskopi',
  'Database restored to v{version}.': 'Databasen er gjenopprettet til v{version}.',
  'Default layout reset to factory settings.':
    'Standardoppsettet har fått tilbake de opprinnelige innstillingene.',
  'Deleted songs (tombstones)': 'Slettede sanger (spor)',
  'Deletes ALL local data. Cannot be undone.': 'Sletter ALLE data på enheten. Kan ikke angres.',
  'Library repaired': 'Biblioteket er reparert',
  'The damaged file is kept here:': 'Den skadede filen ligger fortsatt her:',
  'The file of your library ({size})': 'Filen med biblioteket ditt ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Filen med biblioteket ditt var skadet. Det som kunne leses, ligger nå i en ny.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '«{deviceName}» fjernes fra enhetslisten din. Hvis appen fortsatt er installert og logget inn der, dukker enheten opp igjen neste gang den synkroniserer.',
  Devices: 'Enheter',
  'Display settings have been reset to default for all songs.': 'Alle sanger har standardutseendet igjen.',
  'Drag to resize the sidebar': 'Dra for å endre bredden på sidepanelet',
  'Duplicate|general': 'Dupliser',
  Favorites: 'Favoritter',
  'Hide sidebar': 'Skjul sidepanelet',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Hvis sikkerhetskopien inneholder sanger som allerede var slettet på den andre enheten, følger sporene av dem med. Fjern haken for å utelate dem.',
  'Include audio files ({size})': 'Ta med lydfiler ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Sist sett {lastSeen}, tar det igjen når den er online',
  'Layout applied to all songs.': 'Oppsettet brukes nå for alle sanger.',
  'Leave the live session first, then try again.': 'Forlat liveøkten først, og prøv igjen.',
  'Library contents': 'Bibliotekets innhold',
  'Library restored from backup': 'Biblioteket er gjenopprettet fra en sikkerhetskopi',
  'Library was reset': 'Biblioteket er nullstilt',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Hent biblioteket tilbake fra en sikkerhetskopi. Du kan også ta med innstillingene i den.',
  'Local database has been wiped.': 'Databasen på enheten er tømt.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Enhetens database er gjenopprettet fra sikkerhetskopien. Skyen er urørt. Bruk Reparer biblioteket på alle enheter (Vedlikehold) hvis serveren skal få det gjenopprettede biblioteket.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'La biblioteket på denne enheten gjelde. De andre enhetene dine erstatter biblioteket sitt med dette neste gang de synkroniserer.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Dette er ingen sikkerhetskopi fra Versaloom. Velg .vlbk-filen du lagret med Sikkerhetskopier på en annen enhet.',
  'Not now|library repair': 'Ikke nå',
  'Remove this device?': 'Fjerne enheten?',
  'Remove|device': 'Fjern',
  'Repair…': 'Reparer…',
  'Repair complete': 'Reparasjonen er ferdig',
  'Repair failed': 'Reparasjonen mislyktes',
  'Repair library across devices': 'Reparer biblioteket på alle enheter',
  'Repair library across devices?': 'Reparere biblioteket på alle enheter?',
  Restore: 'Gjenopprett',
  'Restore from auto-backup?': 'Gjenopprette fra automatisk sikkerhetskopi?',
  'Restore from backup': 'Gjenopprett fra sikkerhetskopi',
  'Restore the font, size and style to the values from when the popup was opened':
    'Hent tilbake skrift, størrelse og stil slik de var da vinduet ble åpnet',
  'Restore this backup?': 'Gjenopprette denne sikkerhetskopien?',
  'Restoring backup': 'Gjenoppretter sikkerhetskopi',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Lagre hele biblioteket, sanger og innstillinger, i én fil som du kan oppbevare trygt eller flytte til en annen enhet.',
  'Saving database…': 'Lagrer databasen…',
  'Saving safety backup…': 'Lagrer en sikkerhetskopi…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '«Sanger» og «Noteark» omfatter de arkiverte sangene dine. Sanglisten viser bare de aktive.',
  'Start repair': 'Reparer',
  'This device': 'Denne enheten',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Denne enheten bruker sikkerhetskopien som bibliotek. Bare denne enheten endres: sangene og settlistene dine i skyen blir som de er, og de andre enhetene dine beholder skyens versjon. Skal skyen og de andre enhetene bli like etterpå, bruker du Reparer biblioteket på alle enheter under Vedlikehold. Det andre bandmedlemmer har delt, påvirkes ikke. Fortsette?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Enhetens bibliotek er bygd opp på nytt fra hovedenheten din. En kopi av det tidligere innholdet ligger på enheten.',
  "Update this device's library?": 'Oppdatere enhetens bibliotek?',
  'Updating your library': 'Oppdaterer biblioteket',
  'Uploading your library to the cloud…': 'Laster opp biblioteket til skyen…',
  'Verifying server state…': 'Sjekker serveren…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom kunne ikke åpne biblioteket ditt: databasefilen var skadet, og det fantes ingen brukbar sikkerhetskopi, så det måtte nullstilles. Har du en sikkerhetskopi som fil? Bruk Gjenopprett under Innstillinger → Vedlikehold.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom kunne ikke åpne biblioteket ditt: databasefilen var skadet. Det er gjenopprettet fra en sikkerhetskopi fra {backupDate}. Endringer etter den kan mangle.',
  'Waiting — last seen {lastSeen}': 'Venter, sist sett {lastSeen}',
  'Wipe local database': 'Tøm databasen på enheten',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Biblioteket inneholder sanger du har slettet. De ligger igjen som spor, slik at andre enheter som er logget inn, også fjerner dem. Fjern haken hvis de ikke skal med i sikkerhetskopien.',
} satisfies Translations
