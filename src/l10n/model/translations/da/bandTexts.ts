/*
 * Supplies the Danish wording for bands, their members and invites, live sessions, musician
 * connections, sharing, blocking and reports, as one object keyed by the English text. Like the
 * backup texts it has no logic or state: it is a constant default export, checked against
 * Translations by satisfies, with the type import gone at runtime. Several entries share one
 * Danish string because their keys differ only in context or capitals, so the mapping can't be
 * read backwards from Danish to English. Placeholders stay in the strings, to be filled with
 * names, titles, counts or times.
 */
import type { Translations } from '../../messages.ts'

/**
 * Edit values freely, but keep keys character for character: some use a straight apostrophe ("You
 * can't redeem your own invite."), others a curly one ('You can’t create, import, or edit
 * songs…'), and ' - offline' needs its leading space on both sides. 'Remove from band|band songs'
 * and 'Remove from band|library' read alike in Danish yet remain two entries, so either can change
 * alone. Placeholders keep their English names: with bandName Fjord, 'Bandet “{bandName}” er
 * slettet' gives 'Bandet “Fjord” er slettet'. Labels quoted inside longer texts must match their
 * own entries, such as 'Følg lederen' in the playback hint and 'Forbind' in the empty connections
 * text.
 */
export default {
  '1 hour': '1 time',
  '24 hours': '24 timer',
  '30 days': '30 dage',
  '6-char code (e.g. AB23YZ)': 'Kode på 6 tegn (f.eks. AB23YZ)',
  '7 days': '7 dage',
  'A live session is already active for {band}. Join it now?':
    'En live-session er allerede i gang for {band}. Vil du være med?',
  Accept: 'Tag imod',
  'Accept and continue': 'Acceptér og fortsæt',
  'Active Live sessions': 'Aktive live-sessioner',
  'Add member': 'Tilføj medlem',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Alle bandets sange og sætlister slettes sammen med bandet. Gendanner du bandet, kommer de tilbage.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Alle bandets sange og sætlister fjernes straks fra enheden. Det kan ikke fortrydes.',
  'All bands': 'Alle bands',
  'Also block this account': 'Blokér også kontoen',
  'Also remove from band?': 'Fjern også fra bandet?',
  Approve: 'Godkend',
  'Ask the current leader to hand leadership over to you': 'Bed lederen om at give ledelsen videre til dig',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Bandet “{bandName}” er slettet',
  'Band filter: {name}': 'Bandfilter: {name}',
  'Band list': 'Bandliste',
  'Band members|general': 'Bandmedlemmer',
  'Band name|band': 'Bandnavn',
  'Band real-time sync is disabled — please update the app.':
    'Bandets synkronisering i realtid er slået fra. Opdater appen.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Bandets sætlister og indstillinger styres på den enhed, der sender. Eller lad denne enhed synkronisere begge veje.',
  'Band songs': 'Bandsange',
  'Bands|general': 'Bands',
  'Before you share': 'Før du deler',
  Block: 'Blokér',
  'Block {name}?': 'Blokér {name}?',
  'Blocked accounts': 'Blokerede konti',
  'Blocked accounts…': 'Blokerede konti…',
  'Blocking failed. Check your connection and try again.':
    'Blokeringen mislykkedes. Tjek forbindelsen, og prøv igen.',
  'Cancel request': 'Træk spørgsmålet tilbage',
  'Change role': 'Skift rolle',
  Connect: 'Forbind',
  'Connect with a musician': 'Forbind dig med en musiker',
  'Connected with {name}.': 'Forbundet med {name}.',
  'Connection (optional)': 'Kontakt (valgfri)',
  'Contact email': 'E-mailadresse',
  'Copied to your library': 'Kopieret til dit bibliotek',
  'Copy code': 'Kopiér kode',
  'Could not end the live session.': 'Live-sessionen kunne ikke afsluttes.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Sessionen kunne ikke afsluttes: du leder den ikke længere. Den, der leder nu, kan afslutte den.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Sangen kunne ikke tilknyttes. Tjek forbindelsen og dine rettigheder i bandet, og prøv igen.',
  'Could not send the request. You may already have a pending request.':
    'Spørgsmålet kunne ikke sendes. Måske venter du allerede på svar.',
  'Could not send the share. Check your connection and try again.':
    'Det kunne ikke sendes. Tjek forbindelsen, og prøv igen.',
  'Could not start the live session.': 'Live-sessionen kunne ikke startes.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} af de valgte sange er delt med {bandNames}. Sletter du dem her, forsvinder kun dine egne kopier fra biblioteket. Bandene beholder sangene, som de sidst blev delt.',
  'Create new live session': 'Ny live-session',
  'Create new live session for {band}': 'Ny live-session for {band}',
  Decline: 'Afvis',
  'Decline and block': 'Afvis og blokér',
  'Delete band…': 'Slet bandet…',
  "Delete band '{bandName}'?": 'Slet bandet “{bandName}”?',
  'Delete band content': 'Slet bandets indhold',
  'Delete band content with the band': 'Slet indholdet med bandet',
  Disconnect: 'Afbryd forbindelsen',
  'Disconnect and block': 'Afbryd og blokér',
  'Disconnect from {name}?': 'Afbryd forbindelsen til {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Forbindelsen kunne ikke afbrydes. Tjek forbindelsen, og prøv igen.',
  'Display name': 'Vist navn',
  'Don’t remind me again': 'Påmind mig ikke igen',
  'Edit member': 'Redigér medlem',
  'e.g. Vocals, Bass, Keys': 'f.eks. vokal, bas, keyboard',
  'End session': 'Afslut session',
  'End the live session for everyone': 'Afslut live-sessionen for alle',
  "Enter someone's code": 'Indtast en andens kode',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Hver bandsang, du stadig kan læse, kopieres til dit eget bibliotek. Bandets sætlister kommer ikke med.',
  'Expires {when}': 'Udløber {when}',
  'Filter bands …': 'Filtrér bands…',
  'Filter by band': 'Filtrér efter band',
  'Follow leader': 'Følg lederen',
  'Following the leader': 'Følger lederen',
  'From {senderName}': 'Fra {senderName}',
  'Generate a code to share': 'Lav en kode at dele',
  'Harassment or hate': 'Chikane eller had',
  'Illegal content or copyright infringement': 'Ulovligt indhold eller krænkelse af ophavsret',
  'Incoming shares': 'Sendt til dig',
  'Invite code': 'Invitationskode',
  'Invite code has expired.': 'Invitationskoden er udløbet.',
  'Invite code is invalid or already used.': 'Invitationskoden er ugyldig eller allerede brugt.',
  'Invite service is unavailable in this environment.': 'Invitationer er ikke tilgængelige her.',
  'Invite to band': 'Invitér til bandet',
  'Join a band': 'Kom med i et band',
  'Join a band with an invite code': 'Kom med i et band med en invitationskode',
  'Join session': 'Vær med',
  "Join the leader's live session — your app follows their song and transport":
    'Gå med i lederens live-session. Appen følger lederens sang og afspilning',
  'Jump back to the song the leader is currently on': 'Hop tilbage til den sang, lederen er ved',
  'Keep as personal copies': 'Behold som egne kopier',
  'Keep in band': 'Behold i bandet',
  'Known musicians': 'Musikere, du kender',
  Leader: 'Leder',
  'Leader appears offline': 'Lederen ser ud til at være offline',
  'Leader: {name}': 'Leder: {name}',
  'Leave band …': 'Forlad bandet…',
  "Leave band '{bandName}'?": 'Forlad bandet “{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Forlad eller afslut din nuværende live-session, før du går med i en anden.',
  'Leave session': 'Forlad session',
  'Leave the live session — you stop following the leader, the session continues':
    'Forlad live-sessionen. Du følger ikke lederen længere, sessionen fortsætter',
  'Live: {name} is leading': 'Live: {name} leder',
  'Live session': 'Live-session',
  Member: 'Medlem',
  "Member '{name}' added": 'Medlemmet “{name}” er tilføjet',
  "Member '{name}' removed": 'Medlemmet “{name}” er fjernet',
  Members: 'Medlemmer',
  'More actions': 'Flere handlinger',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} kan ikke længere få forbindelse til dig, sende dig noget eller føje dig til et band, og det kan du heller ikke. Jeres forbindelse ophører, og det, der er på vej mellem jer, trækkes tilbage. {name} får det ikke at vide. Bands, I begge er i, bliver, som de er. Du kan forlade dem.',
  '{name} is blocked.': '{name} er blokeret.',
  '{name} is no longer connected with you. The share was not sent.':
    'Du har ikke længere forbindelse til {name}. Intet blev sendt.',
  '{name} wants to lead the session': '{name} vil gerne lede sessionen',
  'New Band': 'Nyt band',
  'New band': 'Nyt band',
  'No active session': 'Ingen aktiv session',
  'No band': 'Intet band',
  'No bands': 'Ingen bands',
  '(no connection)': '(ingen kontakt)',
  'No connections yet.': 'Ingen kontakter endnu.',
  'No connections yet. Tap Connect to add a musician.':
    'Ingen kontakter endnu. Tryk på Forbind for at tilføje en musiker.',
  'No new shares.': 'Intet nyt.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Der er ikke delt sange med bandet endnu. Føj sange til en af bandets sætlister for at dele dem.',
  'Not following': 'Følger ikke',
  'Observer only — viewers cannot start a session.': 'Kun tilskuer: læsere kan ikke starte en session.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · ingen live-forbindelse',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Du har ikke længere forbindelse til en af de valgte. Intet blev sendt.',
  'online · no peers visible': 'online · ser ingen andre',
  'online · peers visible': 'online · ser andre',
  "Only the band's owner can do this.": 'Det kan kun bandets ejer gøre.',
  "Only the band's owner or admin can do this.": 'Det kan kun bandets ejer eller en admin gøre.',
  Paused: 'På pause',
  Playing: 'Spiller',
  'Read the full terms': 'Læs alle vilkår',
  'Read-only band song': 'Bandsang, skrivebeskyttet',
  'Refresh connections': 'Opdater kontakter',
  'Refresh incoming shares': 'Opdater det, der er sendt',
  Reject: 'Afvis',
  'Relink to a library song': 'Knyt til en sang i biblioteket',
  'Remove from band?': 'Fjern fra bandet?',
  'Remove from band|band songs': 'Fjern fra bandet',
  'Remove from band|library': 'Fjern fra bandet',
  'Remove member': 'Fjern medlem',
  'Remove member?': 'Fjern medlem?',
  'Remove {name} from the band? They will lose access immediately.':
    'Fjern {name} fra bandet? Adgangen forsvinder straks.',
  'Remove session member': 'Fjern fra sessionen',
  'Remove|song': 'Fjern',
  'Report…': 'Anmeld…',
  'Report {name}': 'Anmeld {name}',
  'Request session lead': 'Bed om at lede',
  'Required — the name shown in this band': 'Kræves. Navnet, der vises i dette band',
  'Restore this archived band to the active list': 'Hent bandet tilbage fra arkivet',
  'Role / instrument': 'Rolle / instrument',
  'Role for the invitee': 'Den inviteredes rolle',
  'Search connections…': 'Søg i kontakter…',
  'Select a band from the sidebar, or create one.': 'Vælg et band i sidepanelet, eller opret et.',
  'Send report|member': 'Send anmeldelse',
  'Send|share': 'Send',
  'Sexual or violent content': 'Seksuelt eller voldeligt indhold',
  'Share "{name}"': 'Del “{name}”',
  'Share setlist': 'Del sætliste',
  'Share setlist "{name}"': 'Del sætlisten “{name}”',
  'Share song': 'Del sang',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Send koden på en måde, du stoler på. Alle, der har den, kan bruge den.',
  'Share|general': 'Del',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Med deling, forbindelser og bands kan du udveksle sange, sætlister og notater med andre. Når du fortsætter, accepterer du Versalooms vilkår for brug. Kort sagt: del kun det, du må dele, intet ulovligt, seksuelt, hadefuldt eller voldeligt, og kontakt ingen, der ikke vil. Du kan altid anmelde indhold og blokere konti. Vi gennemgår anmeldelser inden for 24 timer.',
  'Sharing is suspended for your account. Please contact support.':
    'Deling er spærret for din konto. Kontakt supporten.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Viser fanen Bands med medlemskab og live-sessioner. Når den er slået fra, hedder fanen “Personer” og viser kun musikere, du kender og kan dele med.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Seks tegn, store eller små. Bindestreger er ligegyldige.',
  'Snap to leader': 'Hop til lederen',
  'Something else': 'Noget andet',
  'Song no longer available': 'Sangen findes ikke længere',
  'Source in trash': 'Sangen er i papirkurven',
  'Spam or unwanted contact': 'Spam eller uønsket kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Start en live-session. Du bliver leder, og de andre følger dig',
  'Start live session': 'Start live-session',
  'Syncing band song…': 'Synkroniserer bandsangen…',
  'Take over': 'Overtag',
  'Take over leadership — only available when the leader looks offline':
    'Overtag ledelsen. Kun muligt, når lederen ser ud til at være offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Fortæl, hvad der er galt. Vi gennemgår alle anmeldelser inden for 24 timer. {name} får ikke at vide, hvem der anmeldte.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Tak, din anmeldelse er sendt. Vi gennemgår den inden for 24 timer.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Bandets nøgle har ikke nået enheden endnu. Den kommer, så snart et bandmedlem åbner en nyere version af Versaloom.',
  "The item you're looking for is no longer available.": 'Det, du leder efter, findes ikke længere.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Lederen starter og stopper sangen. Slå “Følg lederen” fra for at spille på egen hånd.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Sangen i dit bibliotek ligger i papirkurven. Bandet ser stadig den senest delte version. Nye ændringer når først bandet, når du gendanner sangen, knytter en anden til eller fjerner den.',
  'The report could not be sent. Check your connection and try again.':
    'Anmeldelsen kunne ikke sendes. Tjek forbindelsen, og prøv igen.',
  'The report includes the shared content, so we can see what you saw.':
    'Det delte indhold følger med anmeldelsen, så vi kan se det, du så.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Delingstjenesten svarer ikke lige nu. Er det en udviklingsversion, skal Edge Function direct-connect installeres.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Du kan kun læse denne bandsætliste. Kun bandets ejer eller en admin kan ændre den.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Du har ikke længere forbindelse til denne musiker, som derfor ikke kan føjes til bandet.',
  '“{title}” is now the source for this band song': 'Bandsangen kommer nu fra “{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” er delt med {bandName}. Sletter du den her, forsvinder kun din egen kopi fra biblioteket. Bandet beholder sangen, som den sidst blev delt.',
  '“{title}” removed from {bandName}': '“{title}” er fjernet fra bandet {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” fjernes fra sætlisterne i bandet {bandName} og deles ikke længere. Bandmedlemmerne ser den ikke mere. Din egen kopi bliver i biblioteket.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Sangen er ikke i nogen af bandets sætlister. De andre i sessionen ser den ikke.',
  'Too many attempts. Please wait a moment.|invite': 'For mange forsøg. Vent et øjeblik.',
  'Too many invite redemptions. Wait a minute and try again.':
    'For mange invitationer på kort tid. Vent et minut, og prøv igen.',
  'Transfer band ownership': 'Overdrag bandet',
  Unblock: 'Ophæv blokering',
  'Unblocking failed. Check your connection and try again.':
    'Blokeringen kunne ikke ophæves. Tjek forbindelsen, og prøv igen.',
  'Unknown account': 'Ukendt konto',
  Validity: 'Gyldighed',
  Viewer: 'Læser',
  'Waiting for the current leader to respond…': 'Venter på svar fra lederen…',
  'What happened? (optional)': 'Hvad skete der? (valgfrit)',
  'What should happen to the songs and setlists this band contains?':
    'Hvad skal der ske med bandets sange og sætlister?',
  '(you)': '(dig)',
  'You are leading.': 'Du leder.',
  'You are now a member of this band.': 'Nu er du med i bandet.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Du kan ikke oprette, importere eller redigere sange, mens du følger en live-session uden at lede. Bed om at lede, eller forlad sessionen.',
  "You can't redeem your own invite.": 'Du kan ikke bruge din egen invitation.',
  'You do not have permission for this action.': 'Du har ikke lov til dette.',
  "You don't have permission to redeem invites.": 'Du har ikke lov til at bruge invitationer.',
  'You have not blocked anyone.': 'Du har ikke blokeret nogen.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'I kan ikke længere se hinanden under Personer og kan ikke dele noget, før I forbinder jer igen med en ny kode.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Din accept kunne ikke gemmes. Tjek forbindelsen, og prøv igen.',
  'Your connect code': 'Din kode',
  "Your role in this band doesn't allow this action.": 'Din rolle i bandet tillader ikke dette.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Med en konto kan du sende sange og sætlister til andre musikere og få deres.',
  'This is your own code. The other musician enters it.':
    'Det er din egen kode. Den anden musiker skal indtaste den.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Indholdet er beskadiget, så intet blev tilføjet. Bed om at få det sendt en gang til.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Det er for stort at sende. Et nodeark må fylde 25 MB, og en sætliste må have 200 nodeark.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Det, der er sendt til dig, kunne ikke hentes. Opdater, eller prøv igen senere.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Forbind dig med en musiker med en kode. Så kan I sende sange og sætlister til hinanden.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Din konto ligger på denne computer: kun andre konti på computeren kan bruge koden.',
  'The code connects you with one musician. For the next one, make another.':
    'Koden forbinder dig med én musiker. Lav en ny til den næste.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Det, du sender, er ikke krypteret på serveren, så anmeldelser kan undersøges. Det ligger der i op til 30 dage.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Din konto ligger på denne computer, og det gør anmeldelsen også: ingen gennemgår den. Skriv til {supportEmail} for at få fat i os.',
  'Terms of use': 'Vilkår for brug',
  'Songs and setlists that other musicians send you appear here.':
    'Sange og sætlister, som andre musikere sender dig, dukker op her.',
  'The report was stored on this computer.': 'Anmeldelsen er gemt på denne computer.',
  'Add a band': 'Tilføj et band',
  'Deleted bands': 'Slettede bands',
  'Description|band': 'Beskrivelse',
  'Leave band': 'Forlad bandet',
  'Delete band': 'Slet bandet',
  'Create invite': 'Opret invitation',
  'Another code': 'En kode til',
  'No members yet.': 'Ingen medlemmer endnu.',
  'Each member is asked the same, and you can restore the band later.':
    'Hvert medlem får det samme spørgsmål, og du kan gendanne bandet senere.',
  "Band '{bandName}' was deleted by its owner": 'Bandet “{bandName}” er slettet af ejeren',
  'An invite code has six characters. Please check it.': 'En invitationskode har seks tegn. Tjek den.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Din konto ligger på denne computer: du kan kun komme med i bands, der hører til computerens andre konti.',
  '{role}: one musician can join with this code.': '{role}: én musiker kan komme med med denne kode.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Ændrer alle bandets sange og sætlister, inviterer og fjerner medlemmer.',
  'For those who play in the band: reads all songs and setlists.':
    'For dem, der spiller i bandet: læser alle sange og sætlister.',
  'For guests and technicians: reads the same, and never leads.':
    'For gæster og teknikere: læser det samme, men leder aldrig.',
  '{name} joins the band with her account at once.': '{name} kommer straks med i bandet med sin konto.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Noderne er ikke på denne enhed endnu. Prøv igen, når de kan åbnes her.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ og ♯ gælder kun dig. Toneart og capo ændrer sangen for hele bandet.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ og ♯ gælder kun dig. Den, der styrer bandet, bestemmer toneart og capo.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Bandet kunne ikke tage imod din ændring af “{title}”: din rolle tillader det ikke. Det, du skrev, ligger i dit bibliotek.',
  'You have left {bandName}.': 'Du har forladt bandet {bandName}.',
  'Share “{title}” with {bandName}?': 'Del “{title}” med bandet {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Bandet får sætlisten med dens sange, men ikke disse:',
  'The other members cannot read {titles}.': 'De andre medlemmer kan ikke læse {titles}.',
  'It is a song of another band': 'Sangen hører til et andet band',
  'The pages of the sheet stay with you': 'Nodearkets sider bliver hos dig',
  'Take “{title}” out of {bandName}?': 'Tag “{title}” ud af bandet {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Den går tilbage til den, der lavede den, og de andre mister den. Sangene bliver i bandet.',
  'Take out|setlist': 'Tag ud',
  '“{title}” is now a setlist of {bandName}.': '“{title}” er nu en sætliste i bandet {bandName}.',
} satisfies Translations
