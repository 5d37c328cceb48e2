/*
 * Gives the Italian for onboarding, guided tours, help, update checks and problem reports. It is a
 * static map from English message to a single string, so a text keeps the same wording whatever
 * values go into its placeholders. Several entries lean on one another: tour texts send the reader
 * to places such as Preferenze → Generale → Aiuto, and report texts describe a chain of
 * previewing, copying, sending or mailing the report. A term changed in one entry therefore has to
 * change in the others that mention it, or the directions stop matching the labels.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces stay exactly as in the key, while signs around them are ordinary text: {percent}
 * = 40 reads "… 40%". Square brackets are not placeholders; "[parentesi quadre]" shows how
 * ChordPro marks chords. The {details} text keeps the same \n\n as its key, which leaves a blank
 * line before the request to send a report. 'Download demo songs' appears twice, told apart by
 * "|checklist" and "|help", since an object literal cannot hold the same key twice. The "larger
 * than" and "not a supported type" texts are lower-case fragments without a full stop, like their
 * keys. Italian apostrophes are typographic (’), so they need no escaping inside single quotes.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Una vista pulita a tutto schermo per il palco, con scorrimento automatico e accordi grandi e leggibili.',
  'Add file…': 'Aggiungi file…',
  'Add your first song': 'Aggiungi il tuo primo brano',
  'Add your first songs to get started.': 'Aggiungi i primi brani per iniziare.',
  'Added {count} demo songs to your library.': '{count} brani dimostrativi aggiunti alla tua libreria.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Dopo un errore inatteso, invia senza chiedere un rapporto ridotto al minimo. Disattiva per decidere ogni volta.',
  'All demo songs are already in your library.': 'Tutti i brani dimostrativi sono già nella tua libreria.',
  Announcements: 'Annunci',
  Attachments: 'Allegati',
  Back: 'Indietro',
  'Bands & people': 'Gruppi e contatti',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Porta qui brani in ChordPro, testo o PDF. Puoi importare anche un’intera cartella.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Sfoglia qui i diagrammi degli accordi, e tocca un accordo per vedere la diteggiatura.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Prepara la scaletta del prossimo concerto: trascina i brani e mettili in ordine.',
  'Build setlists': 'Prepara scalette',
  Category: 'Argomento',
  'Check for updates on start': 'Cerca aggiornamenti all’avvio',
  'Check now': 'Cerca ora',
  'Checking for updates…': 'Ricerca di aggiornamenti…',
  'Chord diagrams|tour': 'Diagrammi degli accordi',
  'Clear downloaded help media': 'Elimina questi file',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Collega pedali e controller MIDI per voltare pagina senza mani, e guida le luci con DMX e OSC.',
  'Copy diagnostics to clipboard': 'Copia il rapporto',
  'Could not open the PDF manual.': 'Impossibile aprire il manuale PDF.',
  'Could not reach update server.': 'Server degli aggiornamenti non raggiungibile.',
  'Crash / freeze': 'Arresto / blocco',
  'Create a setlist': 'Crea una scaletta',
  'Create a song|tour': 'Crea un brano',
  'Data loss / library': 'Dati persi / libreria',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Dettagli: {details}\n\nInvia un rapporto per aiutarci a risolvere. (Gli arresti del sistema non sono inclusi.)',
  'Diagnostics copied to clipboard.': 'Rapporto copiato.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Il rapporto può contenere la versione dell’app, dati del dispositivo, percorsi di file e le ultime righe del registro. I testi dei brani non vengono aggiunti.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Nascondi questo avviso; torna quando c’è una versione più recente',
  'Dismiss|checklist': 'Chiudi',
  'Done|tour': 'Fine',
  'Download demo songs|checklist': 'Scarica brani dimostrativi',
  'Download demo songs|help': 'Scarica brani dimostrativi',
  'Download free demo songs': 'Scarica brani gratuiti',
  'Downloading demo songs…': 'Scaricamento dei brani…',
  'Downloading help images… {percent}%': 'Scaricamento delle immagini di aiuto… {percent}%',
  'Downloading the user manual…': 'Scaricamento del manuale…',
  'Edit the song': 'Modifica il brano',
  'Explore the help guide': 'Scopri l’aiuto',
  'Find your way around': 'Orientarsi',
  'For videos, email {supportEmail}.': 'Per i video scrivi a {supportEmail}.',
  'Getting started': 'Primi passi',
  'Got it': 'Ho capito',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Raccogli brani per un concerto o una prova, mettili in ordine e passa dall’uno all’altro senza mani.',
  'Guided tours': 'Visite guidate',
  Help: 'Aiuto',
  'Help images & manuals': 'Immagini di aiuto e manuali',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Aiuta a migliorare l’app con conteggi anonimi (avvii, giorni d’uso, brani aggiunti o aperti, funzioni usate), legati solo a un numero casuale. Nessun account, nessun brano, testo, nome di file o dato personale. Disattivato in partenza; puoi cambiare quando vuoi.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Aiutare a migliorare Versaloom con statistiche d’uso anonime? Non vengono mai inviati dati personali né brani.',
  'Import songs|tour': 'Importa brani',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Tieni il tempo con il metronomo e accorda con l’accordatore cromatico, senza lasciare il brano.',
  'Key and transpose': 'Tonalità e trasposizione',
  'larger than {size} each': 'più grande di {size} l’uno',
  Later: 'Più tardi',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Facciamo un giro veloce dell’essenziale. Basta un minuto e puoi fermarti quando vuoi: riprendi da Preferenze → Generale → Aiuto.',
  'Live sessions are disabled — please update the app.': 'Le sessioni live sono disattivate: aggiorna l’app.',
  'Make it yours': 'Come piace a te',
  'Maybe later': 'Più tardi',
  'Metronome & tuner': 'Metronomo e accordatore',
  'Next|tour': 'Avanti',
  'No announcements right now.': 'Ora non ci sono annunci.',
  'No release available in this channel yet.': 'Ancora nessuna versione disponibile.',
  'No signed-in account with an email address.': 'Nessun account con un indirizzo e-mail è aperto.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'di un tipo non supportato (PNG, JPEG, GIF, WebP, HEIC o PDF)',
  'Not now|diagnostics': 'Non ora',
  'Open email…': 'Apri e-mail…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Nelle Preferenze regoli font, colori, comportamento e altro. Anche la guida completa è lì, in Generale → Aiuto.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Apri la modalità palco: una vista pulita a tutto schermo per suonare.',
  'Open user guide': 'Apri la guida',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Facoltativo: allega uno screenshot, una foto o un PDF (fino a {size} l’uno). Per i video scrivi a {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.':
    'Facoltativo: come riprodurlo, che cosa ti aspettavi…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Ordina la libreria con etichette colorate, per genere, concerto, accordatura o come vuoi, poi filtra proprio qui.',
  Other: 'Altro',
  'Paste the report here: it is on the clipboard.': 'Incolla qui il rapporto: è negli appunti.',
  'PDF manual': 'Manuale PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Attacca promemoria a un brano: la posizione del capotasto, l’attacco dell’intro, un bridge difficile. Ti seguono sul palco.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Prepara un concerto: raccogli brani in scalette, mettili in ordine e passa dall’uno all’altro senza mani.',
  'Play and perform': 'Suona e vai sul palco',
  'Preview diagnostics': 'Vedi il rapporto',
  'Previous session did not exit normally.': 'L’ultima sessione non è finita normalmente.',
  'Report a bug': 'Segnala un errore',
  'Report a problem…': 'Segnala un problema…',
  'Report sent': 'Rapporto inviato',
  'Report upload failed. You can use the email fallback instead.':
    'Il rapporto non è partito. Puoi inviarlo per e-mail.',
  'Reset checklist': 'Ricomincia l’elenco',
  'Restart app tour': 'Ricomincia la visita',
  'Resume app tour': 'Riprendi la visita',
  'Resume Pro features tour': 'Riprendi la visita avanzata',
  'Search and filter': 'Cerca e filtra',
  'Search topics…': 'Cerca argomenti…',
  'Send error reports automatically': 'Invia i rapporti d’errore automaticamente',
  'Send report|diagnostics': 'Invia rapporto',
  'Sending…': 'Invio…',
  'Sending diagnostics is disabled — please update the app.':
    'L’invio di rapporti è disattivato: aggiorna l’app.',
  'Send|support': 'Invia',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Scegli qui la tonalità del brano, e trasponi per alzare o abbassare tutti gli accordi secondo la tua voce o il tuo strumento.',
  'Setlists|tour': 'Scalette',
  'Settings and help': 'Impostazioni e aiuto',
  'Share anonymous usage statistics': 'Condividi statistiche d’uso anonime',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Condividi brani e scalette con il tuo gruppo, e fai sessioni live in cui tutti seguono in tempo reale.',
  'Share|diagnostics': 'Condividi',
  'Show getting-started checklist': 'Mostra i primi passi',
  'Show me': 'Fammi vedere',
  '{size} downloaded': '{size} scaricati',
  'So we can reply': 'Così possiamo risponderti',
  'Something went wrong': 'Qualcosa è andato storto',
  'Stage control': 'Controllo del palco',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Inizia un brano da zero. Versaloom usa il semplice formato ChordPro: il testo con gli accordi tra [parentesi quadre].',
  'Start app tour': 'Inizia la visita',
  'Start Pro features tour': 'Inizia la visita avanzata',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Avvia qui lo scorrimento automatico, e apri la modalità palco per una vista pulita a tutto schermo.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Foglietti',
  'Stop tour': 'Ferma la visita',
  Support: 'Assistenza',
  'Sync / cloud': 'Sincronizzazione / cloud',
  'Tags|tour': 'Etichette',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Il rapporto è copiato. Incollalo nel messaggio che si apre nella posta, o in uno tuo a {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Da qui non parte nulla da solo: invia il rapporto per e-mail a {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Vengono allegati i registri delle sessioni precedenti finite male. Puoi leggerli sotto.',
  'Remove {name}': 'Togli {name}',
  'Tap to switch between reading and editing this song.':
    'Tocca per passare dalla lettura alla modifica di questo brano.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Grazie, il rapporto è arrivato. Ci aiuterà a capire il problema.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Questo è l’essenziale. Per iniziare vanno bene alcuni brani tradizionali gratuiti: li scarichi quando vuoi da Preferenze → Generale → Aiuto.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'La scheda Accordi mostra le diteggiature per chitarra, ukulele, pianoforte e altri, e ti lascia definire le tue.',
  'Theater mode|tour': 'Modalità palco',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Queste schede portano ai tuoi brani, agli accordi e agli altri strumenti. Passerai quasi tutto il tempo in Brani.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Passa dalla lettura alla modifica. Nell’editor cambi direttamente accordi, testo e parti.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Segui a che punto è ogni brano (da imparare, in corso, pronto) e filtra per vedere che cosa resta da provare.',
  'Transpose a song': 'Trasponi un brano',
  'Turn features on or off any time in Preferences → Features.':
    'Attiva o disattiva le funzioni quando vuoi in Preferenze → Funzioni.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Scrivi qui per filtrare la libreria per titolo o artista. Se usi etichette, puoi filtrare anche per quelle.',
  Update: 'Aggiorna',
  'Update check failed: {error}': 'Ricerca di aggiornamenti non riuscita: {error}',
  'Update check is disabled — please update the app.':
    'La ricerca di aggiornamenti è disattivata: aggiorna l’app.',
  Updates: 'Aggiornamenti',
  'User guide': 'Guida',
  Versa_Loom_User_Manual: 'Versaloom_Manuale',
  'Version {version}': 'Versione {version}',
  'Version {version} is available': 'È disponibile la versione {version}',
  'Version {version} is available in the store.': 'È disponibile la versione {version}.',
  'Welcome to Versaloom': 'Ti diamo il benvenuto in Versaloom',
  'What happened?': 'Che cosa è successo?',
  'Workflow status|tour': 'Stato',
  'You are up to date.': 'Hai l’ultima versione.',
  'Your email (optional)': 'La tua e-mail (facoltativa)',
  'Your library is empty': 'La tua libreria è vuota',
  "You're all set!": 'Tutto pronto!',
  'App store': 'Store di app',
  Beta: 'Beta',
  'Direct download': 'Download diretto',
} satisfies Translations
