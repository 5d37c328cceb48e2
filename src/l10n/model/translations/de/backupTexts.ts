/*
 * Provides the German wording for saving and restoring the library, going back to the state before
 * a restore, repairing a damaged library file and making other devices follow this one, along with
 * some sidebar, layout and device list labels. A lookup goes from the English sentence to the
 * German one through a single flat object, so the order of entries has no effect on the result.
 * Several texts point to others by quoting their labels, which ties those entries together even
 * though the code has no link between them. The type import serves only the compile-time check at
 * the end.
 */
import type { Translations } from '../../messages.ts'

/**
 * The value 'Bibliothek auf allen Geräten reparieren' is also quoted inside two longer restore
 * messages, so renaming that label means changing all three or users will look for a name that is
 * not on screen. Direction must survive rewording too: a restore changes this device alone,
 * whereas a repair makes the other devices replace their library with this one. Placeholder names
 * stay as in the key, and text around them is literal: with 12 filled in, 'v{version}' reads
 * 'v12'. Capitals in headings such as 'AUTOMATISCHE SICHERUNGEN' are part of the string, and
 * German puts a space before the ellipsis.
 */
export default {
  'Before a repair': 'Vor einer Reparatur',
  'So is one before the library of another device takes the place of this one.':
    'Ebenso, bevor die Bibliothek eines anderen Geräts diese hier ersetzt.',
  'Removed by a repair': 'Bei einer Reparatur entfernt',
  'A backup or restore is running already. Please wait until it is done.':
    'Es läuft schon eine Sicherung oder Wiederherstellung. Warte, bis sie fertig ist.',
  'BEFORE A RESTORE': 'VOR EINER WIEDERHERSTELLUNG',
  'Copying audio files…': 'Aufnahmen werden kopiert …',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Alles andere ist wiederhergestellt. Zu diesen fehlen die Noten oder Aufnahmen. Vielleicht sind sie in einer älteren Sicherung:',
  'Go back': 'Zurückholen',
  'Go back to the library from before the restore?': 'Zurück zur Bibliothek von vor der Wiederherstellung?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Sie kommt an ihren alten Platz, mit ihren Noten. Die jetzige wird aufbewahrt, du kannst also wieder zurück.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Um Platz zu schaffen, wird die Bibliothek von vor der Wiederherstellung am {date} gelöscht.',
  'Parts of the backup were damaged': 'Teile der Sicherung waren beschädigt',
  'The library from before the restore is back.': 'Die Bibliothek von vor der Wiederherstellung ist zurück.',
  'The restore could not be finished. Your library is as it was.':
    'Die Wiederherstellung kam nicht zum Ende. Deine Bibliothek ist, wie sie war.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Diese Sicherung ist beschädigt. {saved} ihrer Songs waren noch zu lesen.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Dieses Gerät nimmt die Sicherung als seine Bibliothek. Zur jetzigen kannst du danach zurück.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Hier liegt, was eine Wiederherstellung ersetzt hat, mit den Noten. Du kannst dahin zurück.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Deine Bibliothek wird durch ihren Stand vom {date} ersetzt. Zur jetzigen kannst du danach zurück.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Diese Datei ist beschädigt oder unvollständig, deshalb wurde nichts geändert. Kopiere sie noch einmal oder nimm eine ältere.',
  'A backup is created automatically each time you update to a new version.':
    'Vor jeder neuen Version wird automatisch eine Sicherung angelegt.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Eine neuere Version von Versaloom hat Daten geschrieben, die diese noch nicht kennt. Bitte aktualisiere die App.',
  'All archived songs have been deleted.': 'Alle archivierten Songs sind gelöscht.',
  'All your devices are up to date.': 'Alle deine Geräte sind auf dem neuesten Stand.',
  'Also restore app preferences': 'Auch die Einstellungen der App wiederherstellen',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Übernimmt Anzeige und Verhalten aus der Sicherung, etwa Akkordschreibweise, Farben und Layout. Ohne Haken bleiben die Einstellungen dieses Geräts.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Aufnahmen liegen neben der Bibliothek und kommen nur mit, wenn du es hier sagst. Die Sicherung wird dadurch viel größer. Brauchst du nur die Songs, nimm den Haken weg: Die Aufnahmen bleiben auf diesem Gerät.',
  'AUTOMATIC BACKUPS': 'AUTOMATISCHE SICHERUNGEN',
  Backup: 'Sichern',
  'Backup / restore': 'Sichern / Wiederherstellen',
  'Backup contains': 'In der Sicherung',
  'Backup exported.': 'Sicherung gespeichert.',
  'Copy DB path': 'Pfad kopieren',
  'Create backup': 'Sicherung anlegen',
  'Create backup?': 'Sicherung anlegen?',
  'Creating backup': 'Sicherung wird angelegt',
  'Database restored to v{version}.': 'Bibliothek auf den Stand von v{version} gebracht.',
  'Default layout reset to factory settings.': 'Das Standardlayout ist wieder wie am Anfang.',
  'Deleted songs (tombstones)': 'Gelöschte Songs (Vermerke)',
  'Deletes ALL local data. Cannot be undone.':
    'Löscht ALLE Daten auf diesem Gerät. Das lässt sich nicht rückgängig machen.',
  'Library repaired': 'Bibliothek repariert',
  'The damaged file is kept here:': 'Die beschädigte Datei liegt hier:',
  'The file of your library ({size})': 'Die Datei deiner Bibliothek ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Die Datei deiner Bibliothek war beschädigt. Was noch zu lesen war, steht jetzt in einer neuen.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '„{deviceName}“ verschwindet aus deiner Geräteliste. Ist Versaloom dort noch installiert und angemeldet, erscheint das Gerät beim nächsten Abgleich wieder.',
  Devices: 'Geräte',
  'Display settings have been reset to default for all songs.': 'Alle Songs sehen wieder aus wie am Anfang.',
  'Drag to resize the sidebar': 'Ziehen, um die Seitenleiste breiter oder schmaler zu machen',
  'Duplicate|general': 'Duplizieren',
  Favorites: 'Favoriten',
  'Hide sidebar': 'Seitenleiste ausblenden',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Enthält die Sicherung Vermerke über gelöschte Songs, kommen sie mit. Ohne Haken bleiben sie weg.',
  'Include audio files ({size})': 'Aufnahmen mitnehmen ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Zuletzt gesehen: {lastSeen}. Holt auf, sobald es wieder online ist',
  'Layout applied to all songs.': 'Alle Songs haben jetzt dieses Layout.',
  'Leave the live session first, then try again.':
    'Verlasse zuerst die Live-Session und versuche es noch einmal.',
  'Library contents': 'Inhalt der Bibliothek',
  'Library restored from backup': 'Bibliothek aus Sicherung wiederhergestellt',
  'Library was reset': 'Bibliothek neu angelegt',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Holt deine Bibliothek aus einer Sicherung zurück, auf Wunsch mit den Einstellungen.',
  'Local database has been wiped.': 'Auf diesem Gerät ist alles gelöscht.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Bibliothek aus der Sicherung wiederhergestellt. Die Cloud blieb unberührt. Soll der Server zu dieser Bibliothek passen, nimm unter Wartung „Bibliothek auf allen Geräten reparieren“.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Dieses Gerät gibt den Stand vor. Deine anderen ersetzen ihre Bibliothek beim nächsten Abgleich durch diese.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Das ist keine Sicherung von Versaloom. Wähle die .vlbk-Datei, die du auf einem anderen Gerät gesichert hast.',
  'Not now|library repair': 'Nicht jetzt',
  'Remove this device?': 'Dieses Gerät entfernen?',
  'Remove|device': 'Entfernen',
  'Repair…': 'Reparieren …',
  'Repair complete': 'Reparatur fertig',
  'Repair failed': 'Reparatur fehlgeschlagen',
  'Repair library across devices': 'Bibliothek auf allen Geräten reparieren',
  'Repair library across devices?': 'Bibliothek auf allen Geräten reparieren?',
  Restore: 'Wiederherstellen',
  'Restore from auto-backup?': 'Automatische Sicherung zurückholen?',
  'Restore from backup': 'Aus Sicherung wiederherstellen',
  'Restore the font, size and style to the values from when the popup was opened':
    'Schrift, Größe und Stil wieder so wie beim Öffnen dieses Fensters',
  'Restore this backup?': 'Diese Sicherung wiederherstellen?',
  'Restoring backup': 'Sicherung wird zurückgeholt',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Speichert deine ganze Bibliothek mit Songs und Einstellungen in einer Datei, die du aufbewahren oder auf ein anderes Gerät mitnehmen kannst.',
  'Saving database…': 'Bibliothek wird gespeichert …',
  'Saving safety backup…': 'Sicherung zur Vorsicht wird angelegt …',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    'In „Songs“ und „Noten“ sind auch archivierte mitgezählt. Die Songliste zeigt nur aktive.',
  'Start repair': 'Reparatur starten',
  'This device': 'Dieses Gerät',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Dieses Gerät nimmt die Sicherung als seine Bibliothek. Nur hier ändert sich etwas: Songs und Setlisten in der Cloud bleiben, wie sie sind, ebenso die auf deinen anderen Geräten. Sollen sie danach zu dieser Sicherung passen, nimm unter Wartung „Bibliothek auf allen Geräten reparieren“. Was andere in deinen Bands teilen, bleibt unberührt. Weiter?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Die Bibliothek dieses Geräts wurde nach deinem Hauptgerät neu aufgebaut. Eine Kopie der bisherigen Daten liegt auf diesem Gerät.',
  "Update this device's library?": 'Bibliothek dieses Geräts erneuern?',
  'Updating your library': 'Deine Bibliothek wird erneuert',
  'Uploading your library to the cloud…': 'Deine Bibliothek wird in die Cloud geladen …',
  'Verifying server state…': 'Stand des Servers wird geprüft …',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom konnte deine Bibliothek nicht öffnen, weil ihre Datei beschädigt war. Eine brauchbare Sicherung gab es nicht, deshalb ist sie jetzt leer. Hast du selbst eine Sicherung, dann hole sie unter Einstellungen → Wartung zurück.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom konnte deine Bibliothek nicht öffnen, weil ihre Datei beschädigt war. Sie wurde aus einer Sicherung vom {backupDate} wiederhergestellt. Was du danach geändert hast, fehlt vielleicht.',
  'Waiting — last seen {lastSeen}': 'Wartet. Zuletzt gesehen: {lastSeen}',
  'Wipe local database': 'Alles auf diesem Gerät löschen',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Deine Bibliothek merkt sich gelöschte Songs, damit sie auch auf deinen anderen Geräten verschwinden. Ohne Haken bleiben sie aus dieser Sicherung weg.',
} satisfies Translations
