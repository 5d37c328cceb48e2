/*
 * Supplies the Italian wording for messages whose text depends on a value, in most cases a number.
 * The default export maps an English message, used as the key, to a small set of variants, and the
 * variant key picks the sentence while names in braces mark where values go. Nearly all entries
 * vary by plural form, with "one" for the singular and "other" for the rest; the workflow status
 * entry varies by colour name instead. Nothing here runs or holds state. The import is type-only
 * and is erased on build, so the object depends on messages.ts just for the compile-time check at
 * its end.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English message character for character, dashes, curly quotes and any
 * "|maintenance"-style suffix included; the suffix keeps equal English texts apart and stays out
 * of the Italian. Every entry has "other". With {failed} = 1 the text is "1 file non riuscito.",
 * with 3 it is "3 file non riusciti.": "file" never changes, so the participle carries the plural.
 * Forms with a literal 1 fit just that number. Participles follow their own noun, so "Scaletta …
 * aggiunta" stays singular for 5 songs. Only the synced audio entry has "zero", which says "nessun
 * file" but still needs {size}.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} brano di {sender} aggiunto.',
    other: '{count} brani di {sender} aggiunti.',
  },
  'Added {count} songs to {title}': {
    one: '{count} brano aggiunto a {title}',
    other: '{count} brani aggiunti a {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Scaletta «{setlistName}» con {count} brano di {sender} aggiunta.',
    other: 'Scaletta «{setlistName}» con {count} brani di {sender} aggiunta.',
  },
  'At least {count} stars': { one: 'Almeno {count} stella', other: 'Almeno {count} stelle' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} brano del gruppo non è ancora su questo dispositivo e non sarà stampato. Sincronizza, o chiedi a un altro membro di aprire l’app.',
      other:
        '{count} brani del gruppo non sono ancora su questo dispositivo e non saranno stampati. Sincronizza, o chiedi a un altro membro di aprire l’app.',
    },
  '{count} beats': { one: '{count} battito', other: '{count} battiti' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} modifica attende la sincronizzazione. Fino ad allora è solo su questo dispositivo.',
    other: '{count} modifiche attendono la sincronizzazione. Fino ad allora sono solo su questo dispositivo.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} modifica non è stata caricata.',
    other: '{count} modifiche non sono state caricate.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{count} altro viene da un backup del {backupDate}.',
    other: '{count} altri vengono da un backup del {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '{count} brano su {total} salvato.',
    other: '{count} brani su {total} salvati.',
  },
  '{count} songs were saved.': { one: '{count} brano salvato.', other: '{count} brani salvati.' },
  '{count} chords': { one: '{count} accordo', other: '{count} accordi' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicato eliminato.',
    other: '{count} duplicati eliminati.',
  },
  '{count} files': { one: '1 file', other: '{count} file' },
  '{count} files could not be imported': {
    one: '1 file non ha potuto essere importato',
    other: '{count} file non hanno potuto essere importati',
  },
  '{count} files differ between your devices': {
    one: '{count} file è diverso tra i tuoi dispositivi',
    other: '{count} file sono diversi tra i tuoi dispositivi',
  },
  '{count} files skipped ({reason})': {
    one: '{count} file ignorato ({reason})',
    other: '{count} file ignorati ({reason})',
  },
  '{count} fingerings': { one: '{count} diteggiatura', other: '{count} diteggiature' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 font usato in questo brano non è ancora scaricato.',
    other: '{count} font usati in questo brano non sono ancora scaricati.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} elemento ora appartiene al tuo account, ma questo dispositivo riceve soltanto: non è stato caricato nulla. Cambia la direzione nelle impostazioni di sincronizzazione.',
      other:
        '{count} elementi ora appartengono al tuo account, ma questo dispositivo riceve soltanto: non è stato caricato nulla. Cambia la direzione nelle impostazioni di sincronizzazione.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} elemento di questo dispositivo non è sul server.',
    other: '{count} elementi di questo dispositivo non sono sul server.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} elemento di questo dispositivo appartiene a un account diverso da quello appena aperto. Che cosa farne?',
      other:
        '{count} elementi di questo dispositivo appartengono a un account diverso da quello appena aperto. Che cosa farne?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} elemento è tornato da un backup del dispositivo e non è mai stato sincronizzato. Caricarlo nell’account appena aperto?',
      other:
        '{count} elementi sono tornati da un backup del dispositivo e non sono mai stati sincronizzati. Caricarli nell’account appena aperto?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} elemento riparte alla prossima sincronizzazione.',
    other: '{count} elementi ripartono alla prossima sincronizzazione.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} elemento della libreria non si può aprire su questo dispositivo',
    other: '{count} elementi della libreria non si possono aprire su questo dispositivo',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} brano eliminato è tornato: un altro dispositivo l’aveva cambiato.',
    other: '{count} brani eliminati sono tornati: un altro dispositivo li aveva cambiati.',
  },
  '{count} of 5 stars': { one: '{count} stella su 5', other: '{count} stelle su 5' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} spartito non è su questo dispositivo e non è partito.',
    other: '{count} spartiti non sono su questo dispositivo e non sono partiti.',
  },
  '{count} songs archived': { one: '{count} brano archiviato', other: '{count} brani archiviati' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} brano è nel cestino e non sarà stampato. Ripristinalo per includerlo.',
    other: '{count} brani sono nel cestino e non saranno stampati. Ripristinali per includerli.',
  },
  '{count} songs deleted': { one: '{count} brano eliminato', other: '{count} brani eliminati' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} brano ha modifiche non salvate. Che cosa vuoi fare?',
    other: '{count} brani hanno modifiche non salvate. Che cosa vuoi fare?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} brano qui non si può suonare ed è stato saltato.',
    other: '{count} brani qui non si possono suonare e sono stati saltati.',
  },
  '{count} songs rated': { one: '1 brano valutato', other: '{count} brani valutati' },
  '{count} songs restored': { one: '{count} brano ripristinato', other: '{count} brani ripristinati' },
  '{count} songs unarchived': {
    one: '{count} brano tolto dall’archivio',
    other: '{count} brani tolti dall’archivio',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} brano è stato cambiato altrove nel frattempo. Quella versione resta; la tua è conservata come nuovo brano, segnato come copia in conflitto.',
      other:
        '{count} brani sono stati cambiati altrove nel frattempo. Quelle versioni restano; le tue sono conservate come nuovi brani, segnati come copie in conflitto.',
    },
  '{count} songs will be affected': { one: 'Riguarda {count} brano', other: 'Riguarda {count} brani' },
  'Status of {count} songs changed': {
    one: 'Stato di {count} brano cambiato',
    other: 'Stato di {count} brani cambiato',
  },
  '“{name}” added to {count} songs': {
    one: '«{name}» aggiunta a {count} brano',
    other: '«{name}» aggiunta a {count} brani',
  },
  '“{name}” removed from {count} songs': {
    one: '«{name}» tolta da {count} brano',
    other: '«{name}» tolta da {count} brani',
  },
  '{count} songs|incoming shares': { one: '1 brano', other: '{count} brani' },
  '{count} songs|layout': { one: '1 brano', other: '{count} brani' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} modifica temporanea è tornata allo stato del server.',
    other: '{count} modifiche temporanee sono tornate allo stato del server.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Eliminare {count} elemento da questo dispositivo? Non si può annullare.',
    other: 'Eliminare {count} elementi da questo dispositivo? Non si può annullare.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} elemento eliminato da questo dispositivo.',
    other: '{count} elementi eliminati da questo dispositivo.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'Il dispositivo {deviceName} è su questo Wi-Fi con {count} file per questo. Copiarlo?',
    other: 'Il dispositivo {deviceName} è su questo Wi-Fi con {count} file per questo. Copiarli?',
  },
  '{failed} files failed.': { one: '1 file non riuscito.', other: '{failed} file non riusciti.' },
  'Import {count} files': { one: 'Importa 1 file', other: 'Importa {count} file' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 diteggiatura di accordo importata con successo.',
    other: '{count} diteggiature di accordi importate con successo.',
  },
  'Imported {count} songs.': { one: '1 brano importato.', other: '{count} brani importati.' },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Scaletta «{name}» importata con {count} brano.',
    other: 'Scaletta «{name}» importata con {count} brani.',
  },
  'Include {count} deleted songs': {
    one: 'Includi 1 brano eliminato',
    other: 'Includi {count} brani eliminati',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Includi 1 brano eliminato dal backup',
    other: 'Includi {count} brani eliminati dal backup',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Strumento applicato a 1 brano.',
    other: 'Strumento applicato a {count} brani.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'È passato un po’ dall’ultima sincronizzazione: {count} modifica è ancora solo su questo dispositivo. Sincronizza per metterla al sicuro.',
      other:
        'È passato un po’ dall’ultima sincronizzazione: {count} modifiche sono ancora solo su questo dispositivo. Sincronizza per metterle al sicuro.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout “{name}” applicato a 1 brano',
    other: 'Layout “{name}” applicato a {count} brani',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Aspetta ancora {count} secondo prima di chiedere un’altra e-mail.',
    other: 'Aspetta ancora {count} secondi prima di chiedere un’altra e-mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapporto inviato, ma {count} allegato non è partito.',
    other: 'Rapporto inviato, ma {count} allegati non sono partiti.',
  },
  '{seconds} seconds': { one: '{seconds} secondo', other: '{seconds} secondi' },
  'Sent to {count} musicians.': { one: 'Inviato a {count} persona.', other: 'Inviato a {count} persone.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Audio ricevuto: nessun file ({size})',
    one: 'Audio ricevuto: {count} file ({size})',
    other: 'Audio ricevuto: {count} file ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} elemento è su questo dispositivo, ma non sul server. Che cosa farne?',
    other: '{count} elementi sono su questo dispositivo, ma non sul server. Che cosa farne?',
  },
  'Tag {count} songs': { one: 'Etichetta {count} brano', other: 'Etichetta {count} brani' },
  'Uploaded {count} items to the server.': {
    one: '{count} elemento caricato sul server.',
    other: '{count} elementi caricati sul server.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Dispositivi aggiornati: {upToDate} su {total}',
    other: 'Dispositivi aggiornati: {upToDate} su {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '{count} file ricevuto in Wi-Fi non si è potuto salvare. Controlla che ci sia spazio e che Versaloom possa scrivere nella sua cartella.',
      other:
        '{count} file ricevuti in Wi-Fi non si sono potuti salvare. Controlla che ci sia spazio e che Versaloom possa scrivere nella sua cartella.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Collegamento con l’altro dispositivo perso durante la copia di {count} file. Tieni entrambi sullo stesso Wi-Fi con Versaloom aperto sull’altro, poi riprova.',
      other:
        'Collegamento con l’altro dispositivo perso durante la copia di {count} file. Tieni entrambi sullo stesso Wi-Fi con Versaloom aperto sull’altro, poi riprova.',
    },
  'Workflow status: {status}': {
    red: 'Stato: rosso',
    yellow: 'Stato: giallo',
    green: 'Stato: verde',
    other: 'Stato: nessuno',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Tutti i tuoi dispositivi ricevono la libreria di questo, con {count} brano.',
    other: 'Tutti i tuoi dispositivi ricevono la libreria di questo, con {count} brani.',
  },
  'and {count} more': { one: 'e {count} altro', other: 'e altri {count}' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} modifica è solo su questo dispositivo. La prossima sincronizzazione la annulla; brani nuovi e testi cambiati restano qui.',
      other:
        '{count} modifiche sono solo su questo dispositivo. La prossima sincronizzazione le annulla; brani nuovi e testi cambiati restano qui.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} brano è di nuovo come sugli altri tuoi dispositivi. La tua versione è conservata come nuovo brano.',
    other:
      '{count} brani sono di nuovo come sugli altri tuoi dispositivi. Le tue versioni sono conservate come nuovi brani.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} modifica che questo dispositivo non ha ancora inviato viene annullata.',
    other: '{count} modifiche che questo dispositivo non ha ancora inviato vengono annullate.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} modifica è stata fatta qui mentre questo dispositivo riceveva soltanto.',
    other: '{count} modifiche sono state fatte qui mentre questo dispositivo riceveva soltanto.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} brano qui manca e sparirà anche dagli altri tuoi dispositivi:',
    other: '{count} brani qui mancano e spariranno anche dagli altri tuoi dispositivi:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} brano è solo su questo dispositivo e sparirà:',
    other: '{count} brani sono solo su questo dispositivo e spariranno:',
  },
  '{count} without a name': { one: '{count} senza nome', other: '{count} senza nome' },
  '{count} files were skipped: {reasons}': {
    one: '{count} file è stato saltato: {reasons}',
    other: '{count} file sono stati saltati: {reasons}',
  },
} satisfies Translations
