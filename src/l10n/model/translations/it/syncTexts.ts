/*
 * Supplies the Italian wording for synchronisation: cloud and Wi-Fi transfer, sync direction,
 * conflicts between devices, library repair and safety copies. Like any plain lookup object it
 * holds no state and runs no steps; the English sentence is the key and the Italian one the value.
 * Many entries describe stages of one process, for instance a repair on one device, the wait on
 * another and the choice to take the library over, so they need the same terms throughout. Several
 * messages also tell the reader which button or menu to use, and those names have to match the
 * labels translated here.
 */
import type { Translations } from '../../messages.ts'

/**
 * "satisfies" checks the entries against Translations while the exported type keeps its own keys.
 * Keys must match character for character: one "{title}" message uses curly quotes, others
 * straight ones, and \' is simply an apostrophe within the key. Placeholders may move but not
 * change name: copied 3, total 12, sizes "5 MB" and "40 MB" give "3 file su 12 · 5 MB / 40 MB".
 * "Invia e ricevi", "Ricevi soltanto" and "Sincronizza ora" are quoted inside longer messages, and
 * the Preferenze path repeats the "WLAN sync" label, so change them together. "synced_audio" is a
 * folder name the user must find on disk, hence untranslated.
 */
export default {
  'Always sync': 'Sincronizza sempre',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Un altro dei tuoi dispositivi ha riparato la libreria. Questo aspetta di averla ripresa.',
  'Ask when files are waiting': 'Chiedi quando ci sono file',
  'Auto-sync|full': 'Sincronizzazione automatica',
  Bidirectional: 'Invia e ricevi',
  'Broadcasting on this network': 'Visibile su questa rete',
  Check: 'Confronta',
  'Check library against server': 'Confronta la libreria con il server',
  'Checking…': 'Confronto…',
  'Cloud sync needed': 'Serve sincronizzare',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} file su {total} · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'L’altro dispositivo non è raggiungibile. Controlla che entrambi siano sullo stesso Wi-Fi e che Versaloom sia aperto sull’altro.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Server non raggiungibile: le modifiche non si sono potute scartare, il dispositivo riceve ancora soltanto. Riprova quando sei online.',
  'Counting synced audio…': 'Conteggio dell’audio ricevuto…',
  'Custom chords': 'Accordi personali',
  'Data from another account': 'Dati di un altro account',
  'Delete on this device': 'Elimina da questo dispositivo',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Elimina per sempre sul dispositivo che invia: questo segue il server e riavrebbe il brano. Oppure impostalo su «Invia e ricevi».',
  'Delete synced audio?': 'Eliminare l’audio ricevuto?',
  Details: 'Dettagli',
  Device: 'Dispositivo',
  'Discard failed sync?': 'Scartare ciò che non è partito?',
  'Discard|failed items': 'Scarta',
  'Discard|temporary changes': 'Scarta',
  'Display layouts': 'Layout dello schermo',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Fatto: {copied} copiati, {upToDate} già aggiornati, {failed} non riusciti',
  'Every 5 min': 'Ogni 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Tutto l’audio copiato dagli altri tuoi dispositivi lascerà questo. Con «Sincronizza ora» torna.',
  'Every hour': 'Ogni ora',
  'Everything on this device is on the server.': 'Tutto ciò che è su questo dispositivo è sul server.',
  'From {deviceName}': 'Da {deviceName}',
  '{hours}h ago': '{hours} h fa',
  Idle: 'Inattivo',
  'Items not on the server': 'Mancano sul server',
  'just now': 'proprio ora',
  'Keep and send': 'Tieni e invia',
  'Keep mine': 'Tieni il mio',
  'Last sync: {time}': 'Ultima sincronizzazione: {time}',
  'Library from a device backup': 'Libreria da un backup del dispositivo',
  'Manual — ask for sync': 'Manuale, chiedi',
  'Manual — never ask': 'Manuale, non chiedere mai',
  '{minutes}m ago': '{minutes} min fa',
  'Never ask': 'Non chiedere mai',
  'No devices reported yet.': 'Ancora nessun dispositivo.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Nessuna rete: la sincronizzazione riprende appena torni online.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Nessun altro dispositivo ha risposto su questo Wi-Fi. Apri Versaloom su quello che ha il file e controlla che entrambi siano sulla stessa rete.',
  'Not now|sync': 'Non ora',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Non ancora su questo dispositivo: tocca il pulsante di sincronizzazione, o chiedi a un altro membro di aprire l’app.',
  'Not synced yet': 'Mai sincronizzato',
  'Nothing to review.': 'Niente da controllare.',
  'Once a day': 'Una volta al giorno',
  'Once a month': 'Una volta al mese',
  'Once a week': 'Una volta a settimana',
  'Other data': 'Altri dati',
  'Preparing…': 'Preparazione…',
  'Receive only': 'Ricevi soltanto',
  'Receive only — a mirror of your library': 'Ricevi soltanto: uno specchio della tua libreria',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '«Ricevi soltanto» è in pausa: nessun altro dispositivo di questo account invia modifiche. Fino ad allora questo invia e riceve.',
  'Remove & sync now': 'Togli e sincronizza',
  Retry: 'Riprova',
  'Retry all': 'Riprova tutto',
  'Review differences': 'Vedi le differenze',
  'Review|differing files': 'Vedi',
  'Review|library check': 'Vedi',
  'Searching for a paired desktop on this Wi-Fi…': 'Ricerca di un tuo computer su questo Wi-Fi…',
  '{seconds}s ago': '{seconds} s fa',
  'Send only': 'Invia soltanto',
  'Setlist entries|kind of data': 'Brani delle scalette',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Mostra un avviso quando un dispositivo di questo Wi-Fi ha file che qui mancano. Disattiva per fare tutto a mano, senza domande.',
  'Song tags': 'Etichette dei brani',
  'Starting local server…': 'Avvio del server locale…',
  'Switch to bidirectional': 'Invia e ricevi',
  Sync: 'Sincronizzazione',
  'Sync automatically': 'Sincronizza automaticamente',
  'Sync direction|full': 'Direzione',
  'Sync is disabled — please update the app.': 'La sincronizzazione è disattivata: aggiorna l’app.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'La sincronizzazione è manuale. L’app ha bisogno del cloud. Sincronizzare ora?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'La sincronizzazione è manuale. Questa azione ha prima bisogno del cloud. Sincronizzare ora?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'La sincronizzazione è manuale. Per sbloccare i dati cifrati serve sincronizzare. Sincronizzare ora?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'La sincronizzazione è manuale. Sei di nuovo online e ci sono modifiche in attesa. Sincronizzare ora?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'La sincronizzazione è manuale. Ci sono modifiche pronte da caricare. Sincronizzare ora?',
  'Sync now': 'Sincronizza ora',
  'Sync over Wi-Fi now': 'Sincronizza in Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'La sincronizzazione ora non è disponibile. Riprova più tardi.',
  'Sync settings': 'Impostazioni di sincronizzazione',
  'Syncing… {done} of {total}': 'Sincronizzazione… {done} di {total}',
  'Syncing…|general': 'Sincronizzazione…',
  'Take theirs': 'Prendi l’altro',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Modifica temporanea: questo dispositivo riceve soltanto e segue il server. La prossima sincronizzazione riporta lo stato del server.',
  'Temporary changes on this device': 'Modifiche temporanee su questo dispositivo',
  'The last sync came to a halt. The next one goes on from there.':
    'L’ultima sincronizzazione si è fermata a metà. La prossima riprende da lì.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'L’ultima sincronizzazione non è riuscita. Non si è perso nulla: la prossima riprende da lì.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Non si è potuto verificare che l’altro dispositivo sia tuo. Controlla data e ora su entrambi, poi riprova.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'L’altro dispositivo usa un altro account. Accedi con lo stesso su entrambi e riprova.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'L’altro dispositivo ha un’altra versione di Versaloom. Porta entrambi alla stessa versione e riprova.',
  'The server did not take some changes. They are kept and sent again.':
    'Il server non ha preso alcune modifiche. Sono conservate e ripartiranno.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Questi file sono diversi tra i tuoi dispositivi. Scegli quale tenere; l’altro sparisce da questo dispositivo.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Sono cifrati con una chiave che questo dispositivo non ha, quindi qui non appaiono, né nella libreria né nel cestino. Non è stato eliminato nulla: restano sul server come sono. Se un altro tuo dispositivo li mostra ancora, apri lì Versaloom e sincronizza. Un dispositivo che può leggerli li ricarica, e allora appaiono anche qui.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Questo dispositivo riceve soltanto e segue il server. Impostalo su «Invia e ricevi» per fare questa modifica.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Questo dispositivo ora riceve soltanto: scarica la libreria ma non carica modifiche, quindi non può sovrascrivere gli altri. Puoi cambiarlo nelle impostazioni di sincronizzazione.',
  '"{title}" is back: another device had changed it.':
    '«{title}» è tornato: un altro dispositivo l’aveva cambiato.',
  'Upload to server': 'Carica sul server',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom non può usare la sua cartella per l’audio ricevuto: al suo posto c’è un file con quel nome. Rinomina o togli «synced_audio» nella cartella dell’app, poi riavvia Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Quando un dispositivo con la tua libreria è su questo Wi-Fi, copia i file nuovi senza chiedere.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Se è attivo, il computer offre il suo audio agli altri tuoi dispositivi sullo stesso Wi-Fi. Entrambi devono essere sulla stessa rete e avere questa opzione. I file passano direttamente dall’uno all’altro: nulla lascia la tua rete.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'La sincronizzazione Wi-Fi è in pausa finché la sua cartella non è di nuovo utilizzabile (vedi sopra). Versaloom controlla ogni due minuti.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'La sincronizzazione Wi-Fi ora non è disponibile su questo dispositivo. Se continua, invia un rapporto da Preferenze → Info.',
  'Wi-Fi sync settings': 'Sincronizzazione Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'La sincronizzazione Wi-Fi resta manuale. Puoi riattivare le offerte in Preferenze → Manutenzione → Sincronizzazione Wi-Fi.',
  'WLAN sync': 'Sincronizzazione Wi-Fi',
  'Your copy': 'La tua copia',
  'Your session has ended. Sign in again to go on syncing.':
    'La tua sessione è finita. Accedi di nuovo per continuare a sincronizzare.',
  'Your songs are not synced yet: this device cannot open them.':
    'I tuoi brani non sono ancora sincronizzati: questo dispositivo non può aprirli.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'La tua sincronizzazione è manuale: gli altri membri lo vedranno solo dopo che hai sincronizzato.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Una copia di sicurezza della libreria attuale resta su questo dispositivo. Puoi tornarci.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Per tenerli, annulla e sincronizza prima questo dispositivo. Se continui, ne tiene una copia di sicurezza.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Un altro dei tuoi dispositivi è stato più veloce e ha riparato la libreria. Da qui non è cambiato nulla.',
  'Fetching your library from the server…': 'La libreria arriva dal server…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Trova ciò che è su questo dispositivo e manca sul server, quindi sugli altri tuoi dispositivi. Non cambia nulla prima che tu decida.',
  'It belongs to another account that was signed in here.':
    'Appartiene a un altro account che era aperto qui.',
  'Keep them…': 'Tienile…',
  'Leave them here': 'Lasciali qui',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Non si è potuta fare una copia di sicurezza, quindi non è cambiato nulla. C’è abbastanza spazio?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Non si perde nulla. Intanto puoi continuare a suonare.',
  'Once you are signed in, the devices of your account stand here.':
    'Quando accedi, qui appaiono i dispositivi del tuo account.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '«Ricevi soltanto» inizia con la prossima sincronizzazione, quando è partito ciò che è cambiato qui.',
  'Repairing your library': 'Riparazione della libreria',
  'Safety copies': 'Copie di sicurezza',
  'Take back now': 'Annulla ora',
  'The server did not take it.': 'Il server non l’ha preso.',
  'They are gone from this device for good.': 'Spariscono per sempre da questo dispositivo.',
  'They are safe on this device, and missing on your other ones.':
    'Sono al sicuro su questo dispositivo, ma mancano sugli altri.',
  'They come to all your devices.': 'Arrivano su tutti i tuoi dispositivi.',
  'They reach your other devices.': 'Arrivano sugli altri tuoi dispositivi.',
  'They stay on this device only.': 'Restano solo su questo dispositivo.',
  'This device cannot read it.': 'Questo dispositivo non può leggerlo.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Questo dispositivo segue gli altri e non li cambia mai. Ciò che cambi qui viene annullato alla prossima sincronizzazione.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Questo dispositivo riceve la libreria degli altri. I testi che hai cambiato restano qui come brani a parte.',
  'Update now': 'Aggiorna ora',
  'What this device cannot read stays here: nobody could ever open it.':
    'Ciò che questo dispositivo non può leggere resta qui: nessuno potrebbe più aprirlo.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Ciò che cambi qui arriva sugli altri tuoi dispositivi. Ciò che cambi là non viene qui.',
  'What you change on one of your devices reaches all of them.':
    'Ciò che cambi su un dispositivo arriva su tutti.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Mancherà anche ciò che gli altri tuoi dispositivi non hanno ancora inviato: sincronizzali prima.',
  'You find them under “Maintenance”, “Devices”.': 'Li trovi in «Manutenzione», «Dispositivi».',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Hai riparato la libreria su un altro dispositivo. Questo si sincronizza di nuovo appena l’ha ripresa.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Il tuo account ne riceve una copia, su tutti i tuoi dispositivi. L’altro account tiene ciò che ha.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Gli altri tuoi dispositivi chiederanno se riprenderla alla prossima sincronizzazione. Una copia di sicurezza è in «Backup / ripristino».',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '«{title}» resta su questo dispositivo com’è. Gli altri tuoi dispositivi non riceveranno questa modifica.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Nessuno dei tuoi dispositivi su questo Wi-Fi ha questo file. Apri Versaloom su quello che lo ha, poi riprova.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Questo brano non dice dove va il suo spartito, quindi la copia resta da parte. Importa di nuovo lo spartito nel brano, poi decidi.',
  'Your devices know each other by your account: sign in on each of them.':
    'I tuoi dispositivi si riconoscono dal tuo account: accedi su ognuno.',
  'Your devices on this Wi-Fi': 'I tuoi dispositivi su questo Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Questo dispositivo non si sincronizza finché non aggiorni la sua libreria. «Sincronizza ora» te lo chiede di nuovo.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '«{title}» è di nuovo come sugli altri tuoi dispositivi. La tua versione è conservata come nuovo brano, «{copy}».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'La copia di sicurezza è tornata. Alla prossima sincronizzazione decidi che cosa ne ricevono gli altri tuoi dispositivi.',
  'They leave this device. What the other account has on the server stays there.':
    'Lasciano questo dispositivo. Ciò che l’altro account ha sul server resta lì.',
  'They stay on this device. Your account does not get them.':
    'Restano su questo dispositivo. Il tuo account non li riceve.',
  'You are asked before your changes go to your other devices.':
    'Ti viene chiesto prima che le modifiche vadano agli altri tuoi dispositivi.',
  'Your other devices get your changes when you press “Sync now”.':
    'Gli altri tuoi dispositivi ricevono le modifiche quando premi «Sincronizza ora».',
  'Your other devices get your changes within this time.':
    'Gli altri tuoi dispositivi ricevono le modifiche entro questo tempo.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Un altro dei tuoi dispositivi ha riparato la libreria. Questo invia soltanto e non può riprenderla: scegli «Invia e ricevi», o ripara la libreria da qui.',
} satisfies Translations
