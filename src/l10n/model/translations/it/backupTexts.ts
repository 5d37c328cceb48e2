/*
 * Holds the Italian wording for backups, restores, library repair, resets and the device list,
 * along with a few general labels for layout and the sidebar. It is one constant object with no
 * logic: the English message is the key and the Italian text is the value, so a text is found by
 * its exact English wording. Some keys carry a context after a bar, and some texts carry named
 * slots in braces for values known only at run time. The object is the default export, and its
 * shape is checked against the Translations type, which is imported for types alone and leaves
 * nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must stay identical to the English message, down to the "…", the dashes and the straight or
 * curly quotes; a retyped character makes a different key. A tail such as "|device" in
 * 'Remove|device' belongs to the key alone, so the value is plain 'Togli'. Slots keep their
 * English names while the words around them may move: with version 12, 'Libreria ripristinata alla
 * v{version}.' is meant to read "Libreria ripristinata alla v12." Two long messages quote the
 * label «Ripara la libreria su tutti i dispositivi», so rewording the entry 'Repair library across
 * devices' means changing both. Values use ’ because a straight apostrophe would end the
 * single-quoted string.
 */
export default {
  'Before a repair': 'Prima di una riparazione',
  'So is one before the library of another device takes the place of this one.':
    'Anche prima che la libreria di un altro dispositivo prenda il posto di questa.',
  'Removed by a repair': 'Tolto da una riparazione',
  'A backup or restore is running already. Please wait until it is done.':
    'Un backup o un ripristino è già in corso. Aspetta che finisca.',
  'BEFORE A RESTORE': 'PRIMA DI UN RIPRISTINO',
  'Copying audio files…': 'Copia dei file audio…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Tutto il resto è ripristinato. Di questi brani mancano gli spartiti o le registrazioni. Un backup più vecchio potrebbe averli ancora:',
  'Go back': 'Torna indietro',
  'Go back to the library from before the restore?': 'Tornare alla libreria di prima del ripristino?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Riprende il suo posto, con gli spartiti. In cambio si conserva quella di adesso, così puoi tornarci.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Per fare spazio, la libreria di prima del ripristino del {date} viene eliminata.',
  'Parts of the backup were damaged': 'Parti del backup erano danneggiate',
  'The library from before the restore is back.': 'La libreria di prima del ripristino è tornata.',
  'The restore could not be finished. Your library is as it was.':
    'Il ripristino non è stato completato. La tua libreria è com’era.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Questo backup è danneggiato. Si sono potuti leggere {saved} dei suoi brani.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Questo dispositivo userà il backup come libreria. Poi potrai tornare a quella attuale.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Ciò che un ripristino ha sostituito è conservato qui, con gli spartiti. Puoi tornarci.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'La libreria sarà sostituita dalla sua copia del {date}. Poi potrai tornare a quella attuale.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Questo file è danneggiato o incompleto, quindi non è cambiato nulla. Copialo di nuovo dalla sua origine, o prendine uno più vecchio.',
  'A backup is created automatically each time you update to a new version.':
    'A ogni passaggio a una nuova versione viene creato un backup.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Una versione più recente di Versaloom ha scritto dati che questa non conosce ancora. Aggiorna l’app.',
  'All archived songs have been deleted.': 'Tutti i brani archiviati sono stati eliminati.',
  'All your devices are up to date.': 'Tutti i tuoi dispositivi sono aggiornati.',
  'Also restore app preferences': 'Ripristina anche le preferenze',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Applica le impostazioni di aspetto e comportamento di questo backup (notazione degli accordi, colori, layout…). Togli la spunta per tenere quelle di questo dispositivo.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'L’audio dei brani sta fuori dalla libreria e viaggia con un backup solo se lo includi qui. Il file diventa molto più grande. Togli la spunta se ti servono solo i brani: l’audio resta su questo dispositivo.',
  'AUTOMATIC BACKUPS': 'BACKUP AUTOMATICI',
  Backup: 'Backup',
  'Backup / restore': 'Backup / ripristino',
  'Backup contains': 'Il backup contiene',
  'Backup exported.': 'Backup salvato.',
  'Copy DB path': 'Copia il percorso del file',
  'Create backup': 'Crea backup',
  'Create backup?': 'Creare un backup?',
  'Creating backup': 'Creazione del backup',
  'Database restored to v{version}.': 'Libreria ripristinata alla v{version}.',
  'Default layout reset to factory settings.': 'Layout predefinito riportato alle impostazioni di fabbrica.',
  'Deleted songs (tombstones)': 'Brani eliminati (tracce)',
  'Deletes ALL local data. Cannot be undone.': 'Elimina TUTTO da questo dispositivo. Non si può annullare.',
  'Library repaired': 'Libreria riparata',
  'The damaged file is kept here:': 'Il file danneggiato è conservato qui:',
  'The file of your library ({size})': 'Il file della tua libreria ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Il file della tua libreria era danneggiato. Quello che si è potuto leggere è ora in uno nuovo.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '«{deviceName}» sparirà dall’elenco dei dispositivi. Se è ancora installato e connesso, ricompare alla prossima sincronizzazione.',
  Devices: 'Dispositivi',
  'Display settings have been reset to default for all songs.':
    'L’aspetto di tutti i brani è tornato a quello predefinito.',
  'Drag to resize the sidebar': 'Trascina per allargare la barra laterale',
  'Duplicate|general': 'Duplica',
  Favorites: 'Preferiti',
  'Hide sidebar': 'Nascondi la barra laterale',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Se il backup contiene tracce di brani già eliminati sul dispositivo di origine, il ripristino porta anche quelle. Togli la spunta per scartarle.',
  'Include audio files ({size})': 'Includi i file audio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Visto {lastSeen}; si aggiorna appena torna online',
  'Layout applied to all songs.': 'Layout applicato a tutti i brani.',
  'Leave the live session first, then try again.': 'Lascia prima la sessione live, poi riprova.',
  'Library contents': 'Contenuto della libreria',
  'Library restored from backup': 'Libreria ripristinata da un backup',
  'Library was reset': 'Libreria azzerata',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Riprendi la tua libreria da un file di backup. Puoi riprendere anche le impostazioni che contiene.',
  'Local database has been wiped.': 'La libreria locale è stata cancellata.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'La libreria di questo dispositivo è ripristinata. Il cloud non è stato toccato: usa «Ripara la libreria su tutti i dispositivi» (Manutenzione) se vuoi che il server la prenda.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Questo dispositivo fa da riferimento: alla prossima sincronizzazione gli altri sostituiranno la loro libreria con questa.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Non è un backup di Versaloom. Scegli il file .vlbk salvato con Backup su un altro dispositivo.',
  'Not now|library repair': 'Non ora',
  'Remove this device?': 'Togliere questo dispositivo?',
  'Remove|device': 'Togli',
  'Repair…': 'Ripara…',
  'Repair complete': 'Riparazione completata',
  'Repair failed': 'Riparazione non riuscita',
  'Repair library across devices': 'Ripara la libreria su tutti i dispositivi',
  'Repair library across devices?': 'Riparare la libreria su tutti i dispositivi?',
  Restore: 'Ripristina',
  'Restore from auto-backup?': 'Ripristinare il backup automatico?',
  'Restore from backup': 'Ripristina un backup',
  'Restore the font, size and style to the values from when the popup was opened':
    'Riporta font, dimensione e stile a com’erano all’apertura di questa finestra',
  'Restore this backup?': 'Ripristinare questo backup?',
  'Restoring backup': 'Ripristino del backup',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Salva tutta la libreria, brani e impostazioni, in un solo file da mettere al sicuro o portare su un altro dispositivo.',
  'Saving database…': 'Salvataggio della libreria…',
  'Saving safety backup…': 'Salvataggio del backup di sicurezza…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '«Brani» e «Spartiti» contano anche quelli archiviati; l’elenco della libreria mostra solo quelli attivi.',
  'Start repair': 'Avvia riparazione',
  'This device': 'Questo dispositivo',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Questo dispositivo userà il backup come libreria. Cambia solo lui: brani e scalette nel cloud restano come sono, e gli altri tuoi dispositivi tengono la versione del cloud. Per allineare poi il cloud e gli altri a questo backup, usa «Ripara la libreria su tutti i dispositivi» in Manutenzione. Ciò che condividono gli altri membri dei gruppi non cambia. Continuare?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'La libreria di questo dispositivo è stata rifatta dal tuo dispositivo principale. Una copia della precedente è conservata qui.',
  "Update this device's library?": 'Aggiornare la libreria di questo dispositivo?',
  'Updating your library': 'Aggiornamento della libreria',
  'Uploading your library to the cloud…': 'Invio della libreria al cloud…',
  'Verifying server state…': 'Controllo del server…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom non ha potuto aprire la tua libreria: il file era danneggiato e non c’era un backup utilizzabile, quindi si riparte da zero. Se hai un file di backup, ripristinalo da Preferenze → Manutenzione.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom non ha potuto aprire la tua libreria: il file era danneggiato. È stata ripristinata da un backup del {backupDate}. Le modifiche successive possono mancare.',
  'Waiting — last seen {lastSeen}': 'In attesa, visto {lastSeen}',
  'Wipe local database': 'Cancella la libreria locale',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'La tua libreria contiene brani che hai eliminato. Ne resta traccia perché anche gli altri dispositivi li eliminino. Togli la spunta per lasciarli fuori da questo backup.',
} satisfies Translations
