/*
 * Gives the Italian texts for playing and sharing with others: bands and their roles, invites,
 * contacts, live sessions, items sent between musicians, blocking and reporting. As a constant
 * table from English message to Italian text, it takes no decisions; which message fits a role, a
 * failure or a session state is settled by whoever looks it up. Rules told to the user, such as 25
 * MB for a sheet, 200 sheets for a setlist or six characters for a code, are plain words here and
 * not derived from any setting, so they have to be kept in step with the real limits by hand.
 */
import type { Translations } from '../../messages.ts'

/**
 * Different keys may share one Italian text: 'Accept' and 'Approve' both give 'Accetta', and 'New
 * Band' and 'New band' are separate entries because keys are case-sensitive. The leading space in
 * ' - offline' is part of both key and value, so the text can follow a name directly. Sentences
 * are built so that nothing has to agree with the gender of {name}: '{name} is blocked.' becomes
 * 'L’account di {name} è bloccato.', where "bloccato" agrees with "account" for Anna as for Marco.
 * Some texts quote labels, such as «Segui il leader» and Collegati, and must change with them. The
 * satisfies check reports mismatches with Translations without widening the object's own type.
 */
export default {
  '1 hour': '1 ora',
  '24 hours': '24 ore',
  '30 days': '30 giorni',
  '6-char code (e.g. AB23YZ)': 'Codice di 6 caratteri (ad es. AB23YZ)',
  '7 days': '7 giorni',
  'A live session is already active for {band}. Join it now?':
    'C’è già una sessione live per {band}. Entrare ora?',
  Accept: 'Accetta',
  'Accept and continue': 'Accetta e continua',
  'Active Live sessions': 'Sessioni live attive',
  'Add member': 'Aggiungi membro',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Brani e scalette vengono eliminati con il gruppo. Ripristinando il gruppo tornano anche loro.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Tutti i brani e le scalette del gruppo lasciano subito questo dispositivo. Non si può annullare.',
  'All bands': 'Tutti i gruppi',
  'Also block this account': 'Blocca anche questo account',
  'Also remove from band?': 'Togliere anche dal gruppo?',
  Approve: 'Accetta',
  'Ask the current leader to hand leadership over to you': 'Chiedi al leader di passarti la guida',
  Band: 'Gruppo',
  "Band '{bandName}' deleted": 'Gruppo «{bandName}» eliminato',
  'Band filter: {name}': 'Gruppo: {name}',
  'Band list': 'Elenco dei gruppi',
  'Band members|general': 'Membri dei gruppi',
  'Band name|band': 'Nome del gruppo',
  'Band real-time sync is disabled — please update the app.':
    'La sincronizzazione del gruppo in tempo reale è disattivata: aggiorna l’app.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Scalette e impostazioni del gruppo si cambiano dal dispositivo che invia. Oppure imposta questo su «Invia e ricevi».',
  'Band songs': 'Brani del gruppo',
  'Bands|general': 'Gruppi',
  'Before you share': 'Prima di condividere',
  Block: 'Blocca',
  'Block {name}?': 'Bloccare {name}?',
  'Blocked accounts': 'Account bloccati',
  'Blocked accounts…': 'Account bloccati…',
  'Blocking failed. Check your connection and try again.':
    'Blocco non riuscito. Controlla la connessione e riprova.',
  'Cancel request': 'Annulla richiesta',
  'Change role': 'Cambia ruolo',
  Connect: 'Collegati',
  'Connect with a musician': 'Collegati con un musicista',
  'Connected with {name}.': '{name} è tra i tuoi contatti.',
  'Connection (optional)': 'Contatto (facoltativo)',
  'Contact email': 'E-mail di contatto',
  'Copied to your library': 'Copiato nella tua libreria',
  'Copy code': 'Copia codice',
  'Could not end the live session.': 'Impossibile terminare la sessione live.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Impossibile terminare la sessione: non la guidi più. Può terminarla chi la guida ora.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Collegamento non riuscito. Controlla la connessione e i tuoi permessi nel gruppo, poi riprova.',
  'Could not send the request. You may already have a pending request.':
    'Impossibile inviare la richiesta. Forse ne hai già una in attesa.',
  'Could not send the share. Check your connection and try again.':
    'Invio non riuscito. Controlla la connessione e riprova.',
  'Could not start the live session.': 'Impossibile avviare la sessione live.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} dei brani scelti sono condivisi con {bandNames}. Eliminandoli qui perdi solo le tue copie: i gruppi tengono l’ultima versione pubblicata.',
  'Create new live session': 'Crea una sessione live',
  'Create new live session for {band}': 'Crea una sessione live per {band}',
  Decline: 'Rifiuta',
  'Decline and block': 'Rifiuta e blocca',
  'Delete band…': 'Elimina gruppo…',
  "Delete band '{bandName}'?": 'Eliminare il gruppo «{bandName}»?',
  'Delete band content': 'Elimina il contenuto del gruppo',
  'Delete band content with the band': 'Elimina il contenuto con il gruppo',
  Disconnect: 'Scollega',
  'Disconnect and block': 'Scollega e blocca',
  'Disconnect from {name}?': 'Scollegarsi da {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Scollegamento non riuscito. Controlla la connessione e riprova.',
  'Display name': 'Nome visibile',
  'Don’t remind me again': 'Non ricordarmelo più',
  'Edit member': 'Modifica membro',
  'e.g. Vocals, Bass, Keys': 'ad es. voce, basso, tastiere',
  'End session': 'Termina sessione',
  'End the live session for everyone': 'Termina la sessione live per tutti',
  "Enter someone's code": 'Inserisci il codice di un altro',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Ogni brano del gruppo che puoi ancora leggere viene copiato nella tua libreria. Le scalette del gruppo non restano.',
  'Expires {when}': 'Scade {when}',
  'Filter bands …': 'Filtra gruppi…',
  'Filter by band': 'Filtra per gruppo',
  'Follow leader': 'Segui il leader',
  'Following the leader': 'Segue il leader',
  'From {senderName}': 'Da {senderName}',
  'Generate a code to share': 'Crea un codice da condividere',
  'Harassment or hate': 'Molestie o odio',
  'Illegal content or copyright infringement': 'Contenuti illegali o violazione del diritto d’autore',
  'Incoming shares': 'Ricevuti',
  'Invite code': 'Codice d’invito',
  'Invite code has expired.': 'Il codice d’invito è scaduto.',
  'Invite code is invalid or already used.': 'Il codice d’invito non è valido o è già stato usato.',
  'Invite service is unavailable in this environment.': 'Il servizio inviti qui non esiste.',
  'Invite to band': 'Invita nel gruppo',
  'Join a band': 'Entra in un gruppo',
  'Join a band with an invite code': 'Entra con un codice d’invito',
  'Join session': 'Entra nella sessione',
  "Join the leader's live session — your app follows their song and transport":
    'Entra nella sessione live: la tua app segue il brano e lo scorrimento del leader',
  'Jump back to the song the leader is currently on': 'Torna al brano su cui è il leader',
  'Keep as personal copies': 'Tieni come copie personali',
  'Keep in band': 'Lascia al gruppo',
  'Known musicians': 'Musicisti conosciuti',
  Leader: 'Leader',
  'Leader appears offline': 'Il leader sembra offline',
  'Leader: {name}': 'Leader: {name}',
  'Leave band …': 'Lascia gruppo…',
  "Leave band '{bandName}'?": 'Lasciare il gruppo «{bandName}»?',
  'Leave or end your current live session before joining another.':
    'Lascia o termina la tua sessione live prima di entrare in un’altra.',
  'Leave session': 'Lascia sessione',
  'Leave the live session — you stop following the leader, the session continues':
    'Lascia la sessione live: smetti di seguire il leader, la sessione continua',
  'Live: {name} is leading': 'Live: guida {name}',
  'Live session': 'Sessione live',
  Member: 'Membro',
  "Member '{name}' added": '{name} fa parte del gruppo',
  "Member '{name}' removed": '{name} non fa più parte del gruppo',
  Members: 'Membri',
  'More actions': 'Altre azioni',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} non potrà più contattarti, inviarti nulla né aggiungerti a un gruppo, e nemmeno tu. Il contatto finisce e ciò che è in sospeso tra voi viene ritirato. {name} non lo viene a sapere. I gruppi che avete in comune restano come sono; puoi lasciarli.',
  '{name} is blocked.': 'L’account di {name} è bloccato.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} non è più tra i tuoi contatti. Non è stato inviato nulla.',
  '{name} wants to lead the session': '{name} vuole guidare la sessione',
  'New Band': 'Nuovo gruppo',
  'New band': 'Nuovo gruppo',
  'No active session': 'Nessuna sessione attiva',
  'No band': 'Nessun gruppo',
  'No bands': 'Nessun gruppo',
  '(no connection)': '(nessun contatto)',
  'No connections yet.': 'Ancora nessun contatto.',
  'No connections yet. Tap Connect to add a musician.':
    'Ancora nessun contatto. Tocca Collegati per aggiungere un musicista.',
  'No new shares.': 'Niente di nuovo.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Nessun brano è ancora condiviso con questo gruppo. Aggiungine a una delle sue scalette per condividerli.',
  'Not following': 'Non segue',
  'Observer only — viewers cannot start a session.': 'Chi legge soltanto non può avviare una sessione.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · nessun collegamento live',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Uno dei contatti scelti non è più tra i tuoi. Non è stato inviato nulla.',
  'online · no peers visible': 'online · nessun altro in vista',
  'online · peers visible': 'online · altri in vista',
  "Only the band's owner can do this.": 'Può farlo solo il proprietario del gruppo.',
  "Only the band's owner or admin can do this.": 'Possono farlo solo il proprietario e gli admin del gruppo.',
  Paused: 'In pausa',
  Playing: 'In riproduzione',
  'Read the full terms': 'Leggi le condizioni complete',
  'Read-only band song': 'Brano del gruppo, sola lettura',
  'Refresh connections': 'Aggiorna i contatti',
  'Refresh incoming shares': 'Aggiorna i ricevuti',
  Reject: 'Rifiuta',
  'Relink to a library song': 'Collega a un altro brano',
  'Remove from band?': 'Togliere dal gruppo?',
  'Remove from band|band songs': 'Togli dal gruppo',
  'Remove from band|library': 'Togli dal gruppo',
  'Remove member': 'Togli dal gruppo',
  'Remove member?': 'Togliere dal gruppo?',
  'Remove {name} from the band? They will lose access immediately.':
    'Togliere {name} dal gruppo? L’accesso finisce subito.',
  'Remove session member': 'Togli dalla sessione',
  'Remove|song': 'Togli',
  'Report…': 'Segnala…',
  'Report {name}': 'Segnala {name}',
  'Request session lead': 'Chiedi la guida',
  'Required — the name shown in this band': 'Obbligatorio: il nome mostrato in questo gruppo',
  'Restore this archived band to the active list': 'Riporta questo gruppo archiviato nell’elenco attivo',
  'Role / instrument': 'Ruolo / strumento',
  'Role for the invitee': 'Ruolo della persona invitata',
  'Search connections…': 'Cerca contatti…',
  'Select a band from the sidebar, or create one.': 'Scegli un gruppo nella barra laterale, o creane uno.',
  'Send report|member': 'Invia segnalazione',
  'Send|share': 'Invia',
  'Sexual or violent content': 'Contenuti sessuali o violenti',
  'Share "{name}"': 'Condividi «{name}»',
  'Share setlist': 'Condividi scaletta',
  'Share setlist "{name}"': 'Condividi la scaletta «{name}»',
  'Share song': 'Condividi brano',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Passa il codice come preferisci. Chiunque lo abbia può usarlo.',
  'Share|general': 'Condividi',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Con condivisione, contatti e gruppi scambi brani, scalette e note con altre persone. Continuando accetti le condizioni d’uso di Versaloom. In breve: condividi solo ciò che puoi condividere, niente di illegale, sessuale, violento o carico d’odio, e non contattare chi non lo desidera. Puoi segnalare contenuti e bloccare account in ogni momento; esaminiamo le segnalazioni entro 24 ore.',
  'Sharing is suspended for your account. Please contact support.':
    'La condivisione è sospesa per il tuo account. Scrivi all’assistenza.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Mostra la scheda Gruppi con i tuoi gruppi e le sessioni live. Se è disattivata, la scheda si chiama «Contatti» e tiene solo i musicisti con cui condividi.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Sei caratteri, maiuscoli o minuscoli. I trattini non contano.',
  'Snap to leader': 'Torna dal leader',
  'Something else': 'Altro',
  'Song no longer available': 'Il brano non è più disponibile',
  'Source in trash': 'Originale nel cestino',
  'Spam or unwanted contact': 'Spam o contatto non voluto',
  'Start a live session — you become the leader and other members follow you':
    'Avvia una sessione live: diventi leader e gli altri ti seguono',
  'Start live session': 'Avvia sessione live',
  'Syncing band song…': 'Sincronizzazione del brano del gruppo…',
  'Take over': 'Prendi la guida',
  'Take over leadership — only available when the leader looks offline':
    'Prendi la guida, solo quando il leader sembra offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Dicci che cosa non va. Esaminiamo ogni segnalazione entro 24 ore. {name} non saprà da chi viene.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Grazie, la segnalazione è partita. La esaminiamo entro 24 ore.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'La chiave del gruppo non è ancora arrivata su questo dispositivo. Arriva appena un altro membro apre una versione aggiornata di Versaloom.',
  "The item you're looking for is no longer available.": 'Ciò che cerchi non è più disponibile.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'È il leader ad avviare e fermare il brano. Disattiva «Segui il leader» per suonare per conto tuo.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Il brano originale è nel cestino. Il gruppo vede ancora l’ultima versione pubblicata; le tue modifiche non gli arrivano finché non ripristini il brano, ne colleghi un altro o lo togli.',
  'The report could not be sent. Check your connection and try again.':
    'La segnalazione non è partita. Controlla la connessione e riprova.',
  'The report includes the shared content, so we can see what you saw.':
    'La segnalazione include il contenuto condiviso, così vediamo ciò che hai visto tu.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Il servizio di condivisione non è raggiungibile ora. In una versione di sviluppo, pubblica la funzione «direct-connect».',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Questa scaletta del gruppo per te è di sola lettura. Possono cambiarla solo il proprietario e gli admin.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Questa persona non è più tra i tuoi contatti, quindi non si può aggiungere al gruppo.',
  '“{title}” is now the source for this band song': '«{title}» è ora l’originale di questo brano del gruppo',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '«{title}» è condiviso con il gruppo {bandName}. Eliminandolo qui perdi solo la tua copia: il gruppo tiene l’ultima versione pubblicata.',
  '“{title}” removed from {bandName}': '«{title}» tolto dal gruppo {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '«{title}» lascerà le scalette del gruppo {bandName} e non sarà più condiviso. I membri non lo vedranno più. La tua copia resta nella libreria.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Questo brano non è in nessuna scaletta del gruppo. Gli altri nella sessione non lo vedono.',
  'Too many attempts. Please wait a moment.|invite': 'Troppi tentativi. Aspetta un momento.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Troppi inviti provati. Aspetta un minuto e riprova.',
  'Transfer band ownership': 'Affida il gruppo',
  Unblock: 'Sblocca',
  'Unblocking failed. Check your connection and try again.':
    'Sblocco non riuscito. Controlla la connessione e riprova.',
  'Unknown account': 'Account sconosciuto',
  Validity: 'Validità',
  Viewer: 'Lettore',
  'Waiting for the current leader to respond…': 'In attesa della risposta del leader…',
  'What happened? (optional)': 'Che cosa è successo? (facoltativo)',
  'What should happen to the songs and setlists this band contains?':
    'Che cosa fare dei brani e delle scalette di questo gruppo?',
  '(you)': '(tu)',
  'You are leading.': 'Guidi la sessione.',
  'You are now a member of this band.': 'Ora fai parte di questo gruppo.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Mentre segui una sessione live senza guidarla non puoi creare, importare né modificare brani. Chiedi la guida o lascia la sessione.',
  "You can't redeem your own invite.": 'Non puoi usare il tuo stesso invito.',
  'You do not have permission for this action.': 'Non hai il permesso per farlo.',
  "You don't have permission to redeem invites.": 'Non hai il permesso di usare inviti.',
  'You have not blocked anyone.': 'Non hai bloccato nessuno.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Non vi vedrete più tra i contatti e non potrete condividere nulla finché non vi collegate con un nuovo codice.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Impossibile salvare il tuo consenso. Controlla la connessione e riprova.',
  'Your connect code': 'Il tuo codice di contatto',
  "Your role in this band doesn't allow this action.": 'Il tuo ruolo in questo gruppo non lo permette.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Con un account puoi inviare brani e scalette ad altri musicisti e ricevere i loro.',
  'This is your own code. The other musician enters it.':
    'Questo è il tuo codice. Deve inserirlo l’altra persona.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'È danneggiato, quindi non è stato aggiunto nulla. Chiedi che ti venga inviato di nuovo.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'È troppo grande da inviare. Uno spartito può avere fino a 25 MB, una scaletta fino a 200 spartiti.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Impossibile caricare ciò che hai ricevuto. Aggiorna o riprova più tardi.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Collegati con un musicista tramite un codice. Poi potrete scambiarvi brani e scalette.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Il tuo account vive su questo computer: solo gli altri account di questo computer possono usare il codice.',
  'The code connects you with one musician. For the next one, make another.':
    'Il codice ti collega con una sola persona. Per la prossima creane un altro.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Ciò che invii non è cifrato sul server, così le segnalazioni si possono esaminare. Resta lì fino a 30 giorni.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Il tuo account vive su questo computer, e anche questa segnalazione: nessuno la esamina. Per raggiungerci scrivi a {supportEmail}.',
  'Terms of use': 'Condizioni d’uso',
  'Songs and setlists that other musicians send you appear here.':
    'Qui arrivano i brani e le scalette che ti inviano altri musicisti.',
  'The report was stored on this computer.': 'La segnalazione è salvata su questo computer.',
  'Add a band': 'Aggiungi un gruppo',
  'Deleted bands': 'Gruppi eliminati',
  'Description|band': 'Descrizione',
  'Leave band': 'Lascia gruppo',
  'Delete band': 'Elimina gruppo',
  'Create invite': 'Crea invito',
  'Another code': 'Un altro codice',
  'No members yet.': 'Ancora nessun membro.',
  'Each member is asked the same, and you can restore the band later.':
    'A ogni membro viene chiesta la stessa cosa, e il gruppo si può ripristinare in seguito.',
  "Band '{bandName}' was deleted by its owner":
    'Il gruppo «{bandName}» è stato eliminato dal suo proprietario',
  'An invite code has six characters. Please check it.': 'Un codice d’invito ha sei caratteri. Controllalo.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Il tuo account vive su questo computer: puoi entrare solo nei gruppi dei suoi altri account.',
  '{role}: one musician can join with this code.': '{role}: con questo codice può entrare una persona.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Cambia tutti i brani e le scalette del gruppo, invita e toglie membri.',
  'For those who play in the band: reads all songs and setlists.':
    'Per chi suona nel gruppo: legge tutti i brani e le scalette.',
  'For guests and technicians: reads the same, and never leads.':
    'Per ospiti e tecnici: legge le stesse cose e non guida mai.',
  '{name} joins the band with her account at once.': '{name} entra subito nel gruppo con il suo account.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Lo spartito non è ancora su questo dispositivo. Riprova quando si apre qui.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ e ♯ valgono solo per te. Tonalità e capotasto cambiano il brano per tutto il gruppo.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ e ♯ valgono solo per te. Tonalità e capotasto del gruppo li decide chi lo gestisce.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Il gruppo non ha potuto prendere la tua modifica a «{title}»: il tuo ruolo non lo permette. Ciò che hai scritto è nella tua libreria.',
  'You have left {bandName}.': 'Hai lasciato il gruppo {bandName}.',
  'Share “{title}” with {bandName}?': 'Condividere «{title}» con il gruppo {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Il gruppo riceve la scaletta con i suoi brani, tranne questi:',
  'The other members cannot read {titles}.': 'Gli altri membri non possono leggere {titles}.',
  'It is a song of another band': 'È un brano di un altro gruppo',
  'The pages of the sheet stay with you': 'Le pagine dello spartito restano da te',
  'Take “{title}” out of {bandName}?': 'Togliere «{title}» dal gruppo {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Torna a chi l’ha fatta, e gli altri membri la perdono. I suoi brani restano al gruppo.',
  'Take out|setlist': 'Togli',
  '“{title}” is now a setlist of {bandName}.': '«{title}» è ora una scaletta del gruppo {bandName}.',
} satisfies Translations
