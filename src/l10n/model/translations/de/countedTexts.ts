/*
 * Supplies German wording for messages whose sentence depends on a value, mostly a number of
 * songs, files, changes or library items. The English sentence is again the key, but the value is
 * an object of alternative sentences from which one is picked and its brace slots filled. Whole
 * sentences are stored for each form because German changes verb, article and adjective along with
 * the noun, as in "1 Song wurde gerettet" against "3 Songs wurden gerettet". The entry for
 * workflow status uses the same structure with colour names instead of number forms, and its
 * "other" text covers a status that is none of them.
 */
import type { Translations } from '../../messages.ts'

/**
 * German uses "one" for exactly 1, so those texts may write the digit instead of {count}. Ordinary
 * German plural rules put 0 under "other"; a "zero" text is therefore an extra form for wording
 * such as "Kein Song passt". The deciding number is not always the first slot: "{count} of {total}
 * songs were saved." varies with count, while "{upToDate} of {total} devices up to date" varies
 * with total, since 1 of 3 needs "1 von 3 Geräten" and only a total of 1 fits "Gerät". Endings can
 * also rely on an unnamed noun: "weiterer" is masculine, which suits Song but not Datei.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 Song von {sender} hinzugefügt.',
    other: '{count} Songs von {sender} hinzugefügt.',
  },
  'Added {count} songs to {title}': {
    one: '{count} Song zu „{title}“ hinzugefügt',
    other: '{count} Songs zu „{title}“ hinzugefügt',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setliste „{setlistName}“ mit 1 Song von {sender} hinzugefügt.',
    other: 'Setliste „{setlistName}“ mit {count} Songs von {sender} hinzugefügt.',
  },
  'At least {count} stars': { one: 'Mindestens 1 Stern', other: 'Mindestens {count} Sterne' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 Song der Band ist noch nicht auf diesem Gerät und wird nicht gedruckt. Gleiche ab oder bitte jemanden aus der Band, die App zu öffnen.',
      other:
        '{count} Songs der Band sind noch nicht auf diesem Gerät und werden nicht gedruckt. Gleiche ab oder bitte jemanden aus der Band, die App zu öffnen.',
    },
  '{count} beats': { one: '1 Schlag', other: '{count} Schläge' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 Änderung wartet auf den Abgleich. Bis dahin ist sie nur auf diesem Gerät.',
    other: '{count} Änderungen warten auf den Abgleich. Bis dahin sind sie nur auf diesem Gerät.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 Änderung ließ sich nicht hochladen.',
    other: '{count} Änderungen ließen sich nicht hochladen.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '1 weiterer kam aus einer Sicherung vom {backupDate}.',
    other: '{count} weitere kamen aus einer Sicherung vom {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '1 von {total} Songs wurde gerettet.',
    other: '{count} von {total} Songs wurden gerettet.',
  },
  '{count} songs were saved.': { one: '1 Song wurde gerettet.', other: '{count} Songs wurden gerettet.' },
  '{count} chords': { one: '{count} Akkord', other: '{count} Akkorde' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 Duplikat gelöscht.',
    other: '{count} Duplikate gelöscht.',
  },
  '{count} files': { one: '1 Datei', other: '{count} Dateien' },
  '{count} files could not be imported': {
    one: '1 Datei konnte nicht importiert werden',
    other: '{count} Dateien konnten nicht importiert werden',
  },
  '{count} files differ between your devices': {
    one: '1 Datei ist auf deinen Geräten verschieden',
    other: '{count} Dateien sind auf deinen Geräten verschieden',
  },
  '{count} files skipped ({reason})': {
    one: '{count} Datei übersprungen ({reason})',
    other: '{count} Dateien übersprungen ({reason})',
  },
  '{count} fingerings': { one: '{count} Griffbild', other: '{count} Griffbilder' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 in diesem Song verwendete Schrift ist noch nicht geladen.',
    other: '{count} in diesem Song verwendete Schriften sind noch nicht geladen.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 Eintrag gehört jetzt zu deinem Konto, wurde aber nicht hochgeladen: Dieses Gerät empfängt nur. Das änderst du in den Einstellungen zum Abgleich unter „Richtung“.',
      other:
        '{count} Einträge gehören jetzt zu deinem Konto, wurden aber nicht hochgeladen: Dieses Gerät empfängt nur. Das änderst du in den Einstellungen zum Abgleich unter „Richtung“.',
    },
  "{count} items on this device aren't on the server.": {
    one: '1 Eintrag auf diesem Gerät ist nicht auf dem Server.',
    other: '{count} Einträge auf diesem Gerät sind nicht auf dem Server.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 Eintrag auf diesem Gerät gehört zu einem anderen Konto als dem, mit dem du dich gerade angemeldet hast. Was soll damit geschehen?',
      other:
        '{count} Einträge auf diesem Gerät gehören zu einem anderen Konto als dem, mit dem du dich gerade angemeldet hast. Was soll damit geschehen?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 Eintrag auf diesem Gerät kam aus einer Gerätesicherung und war noch nie in der Cloud. In das Konto hochladen, mit dem du dich gerade angemeldet hast?',
      other:
        '{count} Einträge auf diesem Gerät kamen aus einer Gerätesicherung und waren noch nie in der Cloud. In das Konto hochladen, mit dem du dich gerade angemeldet hast?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 Eintrag ist beim nächsten Abgleich wieder dabei.',
    other: '{count} Einträge sind beim nächsten Abgleich wieder dabei.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} Eintrag der Bibliothek lässt sich auf diesem Gerät nicht öffnen',
    other: '{count} Einträge der Bibliothek lassen sich auf diesem Gerät nicht öffnen',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} gelöschter Song ist wieder da: Ein anderes Gerät hatte ihn geändert.',
    other: '{count} gelöschte Songs sind wieder da: Ein anderes Gerät hatte sie geändert.',
  },
  '{count} of 5 stars': { zero: 'Nicht bewertet', one: '1 von 5 Sternen', other: '{count} von 5 Sternen' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 Notenblatt ist nicht auf diesem Gerät und ging nicht mit.',
    other: '{count} Notenblätter sind nicht auf diesem Gerät und gingen nicht mit.',
  },
  '{count} songs archived': { one: '1 Song archiviert', other: '{count} Songs archiviert' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 Song liegt im Papierkorb und wird nicht gedruckt. Hole ihn zurück, um ihn mitzudrucken.',
    other:
      '{count} Songs liegen im Papierkorb und werden nicht gedruckt. Hole sie zurück, um sie mitzudrucken.',
  },
  '{count} songs deleted': { one: '1 Song gelöscht', other: '{count} Songs gelöscht' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 Song ist noch nicht gespeichert. Was soll damit geschehen?',
    other: '{count} Songs sind noch nicht gespeichert. Was soll damit geschehen?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 Song lässt sich hier nicht spielen und wurde übersprungen.',
    other: '{count} Songs lassen sich hier nicht spielen und wurden übersprungen.',
  },
  '{count} songs rated': { one: '1 Song bewertet', other: '{count} Songs bewertet' },
  '{count} songs restored': { one: '1 Song wiederhergestellt', other: '{count} Songs wiederhergestellt' },
  '{count} songs unarchived': {
    one: '1 Song aus dem Archiv geholt',
    other: '{count} Songs aus dem Archiv geholt',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} Song wurde inzwischen woanders geändert. Diese Fassung bleibt; deine steht in einem neuen Song, der als Kopie gekennzeichnet ist.',
      other:
        '{count} Songs wurden inzwischen woanders geändert. Diese Fassungen bleiben; deine stehen in neuen Songs, die als Kopien gekennzeichnet sind.',
    },
  '{count} songs will be affected': {
    zero: 'Kein Song passt',
    one: '1 Song ist betroffen',
    other: '{count} Songs sind betroffen',
  },
  'Status of {count} songs changed': {
    one: 'Status von 1 Song geändert',
    other: 'Status von {count} Songs geändert',
  },
  '“{name}” added to {count} songs': {
    one: '1 Song hat jetzt „{name}“',
    other: '{count} Songs haben jetzt „{name}“',
  },
  '“{name}” removed from {count} songs': {
    one: '„{name}“ von 1 Song entfernt',
    other: '„{name}“ von {count} Songs entfernt',
  },
  '{count} songs|incoming shares': { one: '1 Song', other: '{count} Songs' },
  '{count} songs|layout': { one: '1 Song', other: '{count} Songs' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 vorläufige Änderung ist wieder auf dem Stand des Servers.',
    other: '{count} vorläufige Änderungen sind wieder auf dem Stand des Servers.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: '1 Eintrag auf diesem Gerät löschen? Das lässt sich nicht rückgängig machen.',
    other: '{count} Einträge auf diesem Gerät löschen? Das lässt sich nicht rückgängig machen.',
  },
  'Deleted {count} items on this device.': {
    one: '1 Eintrag auf diesem Gerät gelöscht.',
    other: '{count} Einträge auf diesem Gerät gelöscht.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} ist in diesem WLAN und hat 1 Datei für dieses Gerät. Herüberkopieren?',
    other: '{deviceName} ist in diesem WLAN und hat {count} Dateien für dieses Gerät. Herüberkopieren?',
  },
  '{failed} files failed.': { one: '1 Datei fehlgeschlagen.', other: '{failed} Dateien fehlgeschlagen.' },
  'Import {count} files': { one: '1 Datei importieren', other: '{count} Dateien importieren' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 Griff importiert.',
    other: '{count} Griffe importiert.',
  },
  'Imported {count} songs.': { one: '1 Song importiert.', other: '{count} Songs importiert.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Setliste „{name}“ importiert.',
    one: 'Setliste „{name}“ mit 1 Song importiert.',
    other: 'Setliste „{name}“ mit {count} Songs importiert.',
  },
  'Include {count} deleted songs': {
    one: '1 gelöschten Song mitnehmen',
    other: '{count} gelöschte Songs mitnehmen',
  },
  'Include {count} deleted songs from the backup': {
    one: '1 gelöschten Song aus der Sicherung übernehmen',
    other: '{count} gelöschte Songs aus der Sicherung übernehmen',
  },
  'Instrument applied to {count} songs.|backup': {
    one: '1 Song hat jetzt dieses Instrument.',
    other: '{count} Songs haben jetzt dieses Instrument.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Der letzte Abgleich ist eine Weile her: 1 Änderung ist noch immer nur auf diesem Gerät. Gleiche ab, um sie zu sichern.',
      other:
        'Der letzte Abgleich ist eine Weile her: {count} Änderungen sind noch immer nur auf diesem Gerät. Gleiche ab, um sie zu sichern.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout „{name}“ auf 1 Song angewendet',
    other: 'Layout „{name}“ auf {count} Songs angewendet',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Warte noch 1 Sekunde, bevor du eine weitere E-Mail anforderst.',
    other: 'Warte noch {count} Sekunden, bevor du eine weitere E-Mail anforderst.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Bericht gesendet. 1 Anhang ließ sich nicht hochladen.',
    other: 'Bericht gesendet. {count} Anhänge ließen sich nicht hochladen.',
  },
  '{seconds} seconds': { one: '1 Sekunde', other: '{seconds} Sekunden' },
  'Sent to {count} musicians.': { one: 'An 1 Person gesendet.', other: 'An {count} Personen gesendet.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Empfangene Aufnahmen: keine ({size})',
    one: 'Empfangene Aufnahmen: 1 Datei ({size})',
    other: 'Empfangene Aufnahmen: {count} Dateien ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '1 Eintrag ist auf diesem Gerät, aber nicht auf dem Server. Was soll damit geschehen?',
    other: '{count} Einträge sind auf diesem Gerät, aber nicht auf dem Server. Was soll damit geschehen?',
  },
  'Tag {count} songs': { one: 'Schlagwörter für 1 Song', other: 'Schlagwörter für {count} Songs' },
  'Uploaded {count} items to the server.': {
    one: '1 Eintrag auf den Server geladen.',
    other: '{count} Einträge auf den Server geladen.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} von {total} Gerät auf dem neuesten Stand',
    other: '{upToDate} von {total} Geräten auf dem neuesten Stand',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '1 Datei aus dem WLAN ließ sich auf diesem Gerät nicht speichern. Prüfe, ob genug Platz ist und ob Versaloom in seinen Dokumentordner schreiben darf.',
      other:
        '{count} Dateien aus dem WLAN ließen sich auf diesem Gerät nicht speichern. Prüfe, ob genug Platz ist und ob Versaloom in seinen Dokumentordner schreiben darf.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Die Verbindung zum anderen Gerät ist abgerissen, während 1 Datei kopiert wurde. Lass beide Geräte im selben WLAN und Versaloom auf dem anderen offen und versuche es noch einmal.',
      other:
        'Die Verbindung zum anderen Gerät ist abgerissen, während {count} Dateien kopiert wurden. Lass beide Geräte im selben WLAN und Versaloom auf dem anderen offen und versuche es noch einmal.',
    },
  'Workflow status: {status}': {
    red: 'Status: rot',
    yellow: 'Status: gelb',
    green: 'Status: grün',
    other: 'Kein Status',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Alle deine Geräte bekommen die Bibliothek von diesem, mit 1 Song.',
    other: 'Alle deine Geräte bekommen die Bibliothek von diesem, mit {count} Songs.',
  },
  'and {count} more': { one: 'und {count} weiterer', other: 'und {count} weitere' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 Änderung ist nur auf diesem Gerät. Der nächste Abgleich nimmt sie zurück; ein neuer Song oder ein geänderter Text bleibt hier.',
      other:
        '{count} Änderungen sind nur auf diesem Gerät. Der nächste Abgleich nimmt sie zurück; neue Songs und geänderte Texte bleiben hier.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} Song ist wieder wie auf deinen anderen Geräten. Deine Fassung steht in einem neuen Song.',
    other: '{count} Songs sind wieder wie auf deinen anderen Geräten. Deine Fassungen stehen in neuen Songs.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 Änderung, die dieses Gerät noch nicht gesendet hat, wird zurückgenommen.',
    other: '{count} Änderungen, die dieses Gerät noch nicht gesendet hat, werden zurückgenommen.',
  },
  '{count} changes were made here while this device only received.': {
    one: '1 Änderung ist hier entstanden, während dieses Gerät nur empfing.',
    other: '{count} Änderungen sind hier entstanden, während dieses Gerät nur empfing.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 Song fehlt hier und wird auch von deinen anderen Geräten verschwinden:',
    other: '{count} Songs fehlen hier und werden auch von deinen anderen Geräten verschwinden:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 Song ist nur auf diesem Gerät und wird hier verschwinden:',
    other: '{count} Songs sind nur auf diesem Gerät und werden hier verschwinden:',
  },
  '{count} without a name': { one: '{count} ohne Namen', other: '{count} ohne Namen' },
  '{count} files were skipped: {reasons}': {
    one: '1 Datei wurde übersprungen: {reasons}',
    other: '{count} Dateien wurden übersprungen: {reasons}',
  },
} satisfies Translations
