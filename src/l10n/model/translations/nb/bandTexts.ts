/*
 * Gives the Norwegian Bokmål texts for playing and sharing with others: bands and their roles,
 * invite codes, live sessions with a leader, connections between musicians, shares sent to one
 * another, blocking and reporting. Many entries explain what an action does to other people's
 * copies, for example that a band keeps a song as last published when its library copy is deleted,
 * so a shortened translation can change what the user agrees to. Some texts apply to accounts that
 * live on this computer, where reports are stored locally and nobody reviews them, in contrast to
 * those that promise a look within 24 hours.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys have to be copied character for character, since a property name matches only exactly. Here
 * "You can’t create…" has a curly apostrophe and "You can't redeem…" a straight one, "Leave band
 * …" has a space before the ellipsis and "Delete band…" has none, and "New Band" and "New band"
 * are two entries. Endings let equal English words differ by place: "Remove from band|library" and
 * "Remove from band|band songs" can be translated apart, though both read "Fjern fra bandet" now.
 * The leading space in " - offline" is part of both key and value. Repeating a key within the
 * literal is a compile error.
 */
export default {
  '1 hour': '1 time',
  '24 hours': '24 timer',
  '30 days': '30 dager',
  '6-char code (e.g. AB23YZ)': 'Kode på 6 tegn (f.eks. AB23YZ)',
  '7 days': '7 dager',
  'A live session is already active for {band}. Join it now?':
    'En liveøkt er allerede i gang for {band}. Vil du bli med?',
  Accept: 'Ta imot',
  'Accept and continue': 'Godta og fortsett',
  'Active Live sessions': 'Aktive liveøkter',
  'Add member': 'Legg til medlem',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Alle sangene og settlistene i bandet slettes sammen med bandet. Gjenoppretter du bandet, kommer de tilbake.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Alle sangene og settlistene i bandet fjernes straks fra enheten. Det kan ikke angres.',
  'All bands': 'Alle band',
  'Also block this account': 'Blokker kontoen også',
  'Also remove from band?': 'Fjerne fra bandet også?',
  Approve: 'Godkjenn',
  'Ask the current leader to hand leadership over to you': 'Be lederen om å gi ledelsen videre til deg',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Bandet «{bandName}» er slettet',
  'Band filter: {name}': 'Bandfilter: {name}',
  'Band list': 'Bandliste',
  'Band members|general': 'Bandmedlemmer',
  'Band name|band': 'Bandnavn',
  'Band real-time sync is disabled — please update the app.':
    'Bandets synkronisering i sanntid er slått av. Oppdater appen.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Bandets settlister og innstillinger styres på enheten som sender. Eller la denne enheten synkronisere begge veier.',
  'Band songs': 'Bandsanger',
  'Bands|general': 'Band',
  'Before you share': 'Før du deler',
  Block: 'Blokker',
  'Block {name}?': 'Blokkere {name}?',
  'Blocked accounts': 'Blokkerte kontoer',
  'Blocked accounts…': 'Blokkerte kontoer…',
  'Blocking failed. Check your connection and try again.':
    'Blokkeringen mislyktes. Sjekk tilkoblingen og prøv igjen.',
  'Cancel request': 'Trekk spørsmålet tilbake',
  'Change role': 'Bytt rolle',
  Connect: 'Koble til',
  'Connect with a musician': 'Koble deg til en musiker',
  'Connected with {name}.': 'Koblet til {name}.',
  'Connection (optional)': 'Kontakt (valgfritt)',
  'Contact email': 'E-postadresse',
  'Copied to your library': 'Kopiert til biblioteket ditt',
  'Copy code': 'Kopier kode',
  'Could not end the live session.': 'Liveøkten kunne ikke avsluttes.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Økten kunne ikke avsluttes: du leder den ikke lenger. Den som leder nå, kan avslutte den.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Sangen kunne ikke kobles til. Sjekk tilkoblingen og rettighetene dine i bandet, og prøv igjen.',
  'Could not send the request. You may already have a pending request.':
    'Spørsmålet kunne ikke sendes. Kanskje du allerede venter på svar.',
  'Could not send the share. Check your connection and try again.':
    'Det kunne ikke sendes. Sjekk tilkoblingen og prøv igjen.',
  'Could not start the live session.': 'Liveøkten kunne ikke startes.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} av de valgte sangene er delt med {bandNames}. Sletter du dem her, forsvinner bare dine egne kopier fra biblioteket. Bandene beholder sangene slik de sist ble delt.',
  'Create new live session': 'Ny liveøkt',
  'Create new live session for {band}': 'Ny liveøkt for {band}',
  Decline: 'Avslå',
  'Decline and block': 'Avslå og blokker',
  'Delete band…': 'Slett bandet…',
  "Delete band '{bandName}'?": 'Slette bandet «{bandName}»?',
  'Delete band content': 'Slett bandets innhold',
  'Delete band content with the band': 'Slett innholdet med bandet',
  Disconnect: 'Koble fra',
  'Disconnect and block': 'Koble fra og blokker',
  'Disconnect from {name}?': 'Koble fra {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Frakoblingen mislyktes. Sjekk tilkoblingen og prøv igjen.',
  'Display name': 'Visningsnavn',
  'Don’t remind me again': 'Ikke minn meg på det igjen',
  'Edit member': 'Rediger medlem',
  'e.g. Vocals, Bass, Keys': 'f.eks. vokal, bass, keyboard',
  'End session': 'Avslutt økt',
  'End the live session for everyone': 'Avslutt liveøkten for alle',
  "Enter someone's code": 'Skriv inn koden til en annen',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Hver bandsang du fortsatt kan lese, kopieres til ditt eget bibliotek. Bandets settlister følger ikke med.',
  'Expires {when}': 'Utløper {when}',
  'Filter bands …': 'Filtrer band…',
  'Filter by band': 'Filtrer etter band',
  'Follow leader': 'Følg lederen',
  'Following the leader': 'Følger lederen',
  'From {senderName}': 'Fra {senderName}',
  'Generate a code to share': 'Lag en kode å dele',
  'Harassment or hate': 'Trakassering eller hat',
  'Illegal content or copyright infringement': 'Ulovlig innhold eller brudd på opphavsretten',
  'Incoming shares': 'Sendt til deg',
  'Invite code': 'Invitasjonskode',
  'Invite code has expired.': 'Invitasjonskoden er utløpt.',
  'Invite code is invalid or already used.': 'Invitasjonskoden er ugyldig eller allerede brukt.',
  'Invite service is unavailable in this environment.': 'Invitasjoner er ikke tilgjengelige her.',
  'Invite to band': 'Inviter til bandet',
  'Join a band': 'Bli med i et band',
  'Join a band with an invite code': 'Bli med i et band med en invitasjonskode',
  'Join session': 'Bli med',
  "Join the leader's live session — your app follows their song and transport":
    'Bli med i lederens liveøkt. Appen følger lederens sang og avspilling',
  'Jump back to the song the leader is currently on': 'Hopp tilbake til sangen lederen er på',
  'Keep as personal copies': 'Behold som egne kopier',
  'Keep in band': 'Behold i bandet',
  'Known musicians': 'Musikere du kjenner',
  Leader: 'Leder',
  'Leader appears offline': 'Lederen ser ut til å være offline',
  'Leader: {name}': 'Leder: {name}',
  'Leave band …': 'Forlat bandet…',
  "Leave band '{bandName}'?": 'Forlate bandet «{bandName}»?',
  'Leave or end your current live session before joining another.':
    'Forlat eller avslutt den nåværende liveøkten før du blir med i en annen.',
  'Leave session': 'Forlat økten',
  'Leave the live session — you stop following the leader, the session continues':
    'Forlat liveøkten. Du følger ikke lederen lenger, økten fortsetter',
  'Live: {name} is leading': 'Live: {name} leder',
  'Live session': 'Liveøkt',
  Member: 'Medlem',
  "Member '{name}' added": 'Medlemmet «{name}» er lagt til',
  "Member '{name}' removed": 'Medlemmet «{name}» er fjernet',
  Members: 'Medlemmer',
  'More actions': 'Flere handlinger',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} kan ikke lenger koble seg til deg, sende deg noe eller legge deg til i et band, og det kan ikke du heller. Kontakten mellom dere opphører, og det som er på vei mellom dere, trekkes tilbake. {name} får ikke vite det. Band dere begge er med i, blir som de er. Du kan forlate dem.',
  '{name} is blocked.': '{name} er blokkert.',
  '{name} is no longer connected with you. The share was not sent.':
    'Du har ikke lenger kontakt med {name}. Ingenting ble sendt.',
  '{name} wants to lead the session': '{name} vil lede økten',
  'New Band': 'Nytt band',
  'New band': 'Nytt band',
  'No active session': 'Ingen aktiv økt',
  'No band': 'Ikke noe band',
  'No bands': 'Ingen band',
  '(no connection)': '(ingen kontakt)',
  'No connections yet.': 'Ingen kontakter ennå.',
  'No connections yet. Tap Connect to add a musician.':
    'Ingen kontakter ennå. Trykk på Koble til for å legge til en musiker.',
  'No new shares.': 'Ingenting nytt.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Ingen sanger er delt med bandet ennå. Legg sanger i en av bandets settlister for å dele dem.',
  'Not following': 'Følger ikke',
  'Observer only — viewers cannot start a session.': 'Bare tilskuer: lesere kan ikke starte en økt.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · ingen livetilkobling',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Du har ikke lenger kontakt med en av de valgte. Ingenting ble sendt.',
  'online · no peers visible': 'online · ser ingen andre',
  'online · peers visible': 'online · ser andre',
  "Only the band's owner can do this.": 'Bare bandets eier kan gjøre dette.',
  "Only the band's owner or admin can do this.": 'Bare bandets eier eller en admin kan gjøre dette.',
  Paused: 'Pause',
  Playing: 'Spiller',
  'Read the full terms': 'Les alle vilkårene',
  'Read-only band song': 'Bandsang, skrivebeskyttet',
  'Refresh connections': 'Oppdater kontakter',
  'Refresh incoming shares': 'Oppdater det som er sendt',
  Reject: 'Avslå',
  'Relink to a library song': 'Koble til en sang i biblioteket',
  'Remove from band?': 'Fjerne fra bandet?',
  'Remove from band|band songs': 'Fjern fra bandet',
  'Remove from band|library': 'Fjern fra bandet',
  'Remove member': 'Fjern medlem',
  'Remove member?': 'Fjerne medlem?',
  'Remove {name} from the band? They will lose access immediately.':
    'Fjerne {name} fra bandet? Tilgangen forsvinner straks.',
  'Remove session member': 'Fjern fra økten',
  'Remove|song': 'Fjern',
  'Report…': 'Rapporter…',
  'Report {name}': 'Rapporter {name}',
  'Request session lead': 'Be om å lede',
  'Required — the name shown in this band': 'Kreves. Navnet som vises i dette bandet',
  'Restore this archived band to the active list': 'Hent bandet tilbake fra arkivet',
  'Role / instrument': 'Rolle / instrument',
  'Role for the invitee': 'Rollen til den inviterte',
  'Search connections…': 'Søk i kontakter…',
  'Select a band from the sidebar, or create one.': 'Velg et band i sidepanelet, eller opprett et.',
  'Send report|member': 'Send rapport',
  'Send|share': 'Send',
  'Sexual or violent content': 'Seksuelt eller voldelig innhold',
  'Share "{name}"': 'Del «{name}»',
  'Share setlist': 'Del settliste',
  'Share setlist "{name}"': 'Del settlisten «{name}»',
  'Share song': 'Del sang',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Send koden på en måte du stoler på. Alle som har den, kan bruke den.',
  'Share|general': 'Del',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Med deling, kontakter og band kan du utveksle sanger, settlister og notater med andre. Når du fortsetter, godtar du bruksvilkårene for Versaloom. Kort sagt: del bare det du har lov til å dele, ingenting ulovlig, seksuelt, hatefullt eller voldelig, og ikke kontakt folk som ikke vil. Du kan når som helst rapportere innhold og blokkere kontoer. Vi ser på rapporter innen 24 timer.',
  'Sharing is suspended for your account. Please contact support.':
    'Deling er sperret for kontoen din. Kontakt brukerstøtte.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Viser fanen Band med medlemskap og liveøkter. Når den er av, heter fanen «Folk» og viser bare musikere du kjenner og kan dele med.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Seks tegn, store eller små. Bindestreker spiller ingen rolle.',
  'Snap to leader': 'Hopp til lederen',
  'Something else': 'Noe annet',
  'Song no longer available': 'Sangen finnes ikke lenger',
  'Source in trash': 'Sangen er i papirkurven',
  'Spam or unwanted contact': 'Søppel eller uønsket kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Start en liveøkt. Du blir leder, og de andre følger deg',
  'Start live session': 'Start liveøkt',
  'Syncing band song…': 'Synkroniserer bandsangen…',
  'Take over': 'Ta over',
  'Take over leadership — only available when the leader looks offline':
    'Ta over ledelsen. Bare mulig når lederen ser ut til å være offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Fortell hva som er galt. Vi ser på alle rapporter innen 24 timer. {name} får ikke vite hvem som rapporterte.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Takk, rapporten er sendt. Vi ser på den innen 24 timer.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Bandets nøkkel har ikke nådd enheten ennå. Den kommer så snart et bandmedlem åpner en nyere versjon av Versaloom.',
  "The item you're looking for is no longer available.": 'Det du leter etter, finnes ikke lenger.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Lederen starter og stopper sangen. Slå av «Følg lederen» for å spille på egen hånd.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Sangen i biblioteket ditt ligger i papirkurven. Bandet ser fortsatt den sist delte versjonen. Nye endringer når bandet først når du gjenoppretter sangen, kobler til en annen eller fjerner den.',
  'The report could not be sent. Check your connection and try again.':
    'Rapporten kunne ikke sendes. Sjekk tilkoblingen og prøv igjen.',
  'The report includes the shared content, so we can see what you saw.':
    'Det delte innholdet følger med rapporten, så vi kan se det du så.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Delingstjenesten svarer ikke akkurat nå. Hvis dette er en utviklingsversjon, må Edge Function direct-connect installeres.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Du kan bare lese denne bandsettlisten. Bare bandets eier eller en admin kan endre den.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Du har ikke lenger kontakt med denne musikeren, som derfor ikke kan legges til i bandet.',
  '“{title}” is now the source for this band song': 'Bandsangen kommer nå fra «{title}»',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '«{title}» er delt med {bandName}. Sletter du den her, forsvinner bare din egen kopi fra biblioteket. Bandet beholder sangen slik den sist ble delt.',
  '“{title}” removed from {bandName}': '«{title}» er fjernet fra bandet {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '«{title}» fjernes fra settlistene i bandet {bandName} og deles ikke lenger. Bandmedlemmene ser den ikke mer. Din egen kopi blir i biblioteket.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Sangen er ikke i noen av bandets settlister. De andre i økten ser den ikke.',
  'Too many attempts. Please wait a moment.|invite': 'For mange forsøk. Vent litt.',
  'Too many invite redemptions. Wait a minute and try again.':
    'For mange invitasjoner på kort tid. Vent et minutt og prøv igjen.',
  'Transfer band ownership': 'Overdra bandet',
  Unblock: 'Opphev blokkering',
  'Unblocking failed. Check your connection and try again.':
    'Blokkeringen kunne ikke oppheves. Sjekk tilkoblingen og prøv igjen.',
  'Unknown account': 'Ukjent konto',
  Validity: 'Gyldighet',
  Viewer: 'Leser',
  'Waiting for the current leader to respond…': 'Venter på svar fra lederen…',
  'What happened? (optional)': 'Hva skjedde? (valgfritt)',
  'What should happen to the songs and setlists this band contains?':
    'Hva skal skje med sangene og settlistene i bandet?',
  '(you)': '(deg)',
  'You are leading.': 'Du leder.',
  'You are now a member of this band.': 'Nå er du med i bandet.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Du kan ikke opprette, importere eller redigere sanger mens du følger en liveøkt uten å lede. Be om å lede, eller forlat økten.',
  "You can't redeem your own invite.": 'Du kan ikke bruke din egen invitasjon.',
  'You do not have permission for this action.': 'Du har ikke tillatelse til dette.',
  "You don't have permission to redeem invites.": 'Du har ikke lov til å bruke invitasjoner.',
  'You have not blocked anyone.': 'Du har ikke blokkert noen.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Dere ser ikke lenger hverandre under Folk og kan ikke dele noe før dere kobler dere til igjen med en ny kode.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Godkjenningen din kunne ikke lagres. Sjekk tilkoblingen og prøv igjen.',
  'Your connect code': 'Koden din',
  "Your role in this band doesn't allow this action.": 'Rollen din i bandet tillater ikke dette.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Med en konto kan du sende sanger og settlister til andre musikere, og få deres.',
  'This is your own code. The other musician enters it.':
    'Dette er din egen kode. Det er den andre musikeren som skal skrive den inn.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Innholdet er skadet, så ingenting ble lagt til. Be om å få det sendt en gang til.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Dette er for stort til å sendes. Et noteark kan ha opptil 25 MB, og en settliste opptil 200 noteark.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Det som er sendt til deg, kunne ikke hentes. Oppdater, eller prøv igjen senere.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Koble deg til en musiker med en kode. Så kan dere sende sanger og settlister til hverandre.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Kontoen din ligger på denne datamaskinen: bare andre kontoer på maskinen kan bruke koden.',
  'The code connects you with one musician. For the next one, make another.':
    'Koden kobler deg til én musiker. Lag en ny til den neste.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Det du sender, er ikke kryptert på serveren, så rapporter kan undersøkes. Det ligger der i opptil 30 dager.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Kontoen din ligger på denne datamaskinen, og det gjør rapporten også: ingen ser på den. Skriv til {supportEmail} for å nå oss.',
  'Terms of use': 'Bruksvilkår',
  'Songs and setlists that other musicians send you appear here.':
    'Sanger og settlister som andre musikere sender deg, dukker opp her.',
  'The report was stored on this computer.': 'Rapporten er lagret på denne datamaskinen.',
  'Add a band': 'Legg til et band',
  'Deleted bands': 'Slettede band',
  'Description|band': 'Beskrivelse',
  'Leave band': 'Forlat bandet',
  'Delete band': 'Slett bandet',
  'Create invite': 'Lag invitasjon',
  'Another code': 'En kode til',
  'No members yet.': 'Ingen medlemmer ennå.',
  'Each member is asked the same, and you can restore the band later.':
    'Hvert medlem får det samme spørsmålet, og du kan gjenopprette bandet senere.',
  "Band '{bandName}' was deleted by its owner": 'Bandet «{bandName}» er slettet av eieren',
  'An invite code has six characters. Please check it.': 'En invitasjonskode har seks tegn. Sjekk den.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Kontoen din ligger på denne datamaskinen: du kan bare bli med i band som tilhører de andre kontoene på maskinen.',
  '{role}: one musician can join with this code.': '{role}: én musiker kan bli med med denne koden.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Endrer alle sangene og settlistene i bandet, inviterer og fjerner medlemmer.',
  'For those who play in the band: reads all songs and setlists.':
    'For dem som spiller i bandet: leser alle sanger og settlister.',
  'For guests and technicians: reads the same, and never leads.':
    'For gjester og teknikere: leser det samme, men leder aldri.',
  '{name} joins the band with her account at once.': '{name} blir straks med i bandet med sin konto.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Notene er ikke på denne enheten ennå. Prøv igjen når de kan åpnes her.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ og ♯ gjelder bare deg. Toneart og capo endrer sangen for hele bandet.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ og ♯ gjelder bare deg. Den som styrer bandet, bestemmer toneart og capo.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Bandet kunne ikke ta imot endringen din av «{title}»: rollen din tillater det ikke. Det du skrev, ligger i biblioteket ditt.',
  'You have left {bandName}.': 'Du har forlatt bandet {bandName}.',
  'Share “{title}” with {bandName}?': 'Dele «{title}» med bandet {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Bandet får settlisten med sangene, men ikke disse:',
  'The other members cannot read {titles}.': 'De andre medlemmene kan ikke lese {titles}.',
  'It is a song of another band': 'Sangen tilhører et annet band',
  'The pages of the sheet stay with you': 'Sidene i notearket blir hos deg',
  'Take “{title}” out of {bandName}?': 'Ta «{title}» ut av bandet {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Den går tilbake til den som lagde den, og de andre mister den. Sangene blir i bandet.',
  'Take out|setlist': 'Ta ut',
  '“{title}” is now a setlist of {bandName}.': '«{title}» er nå en settliste i bandet {bandName}.',
} satisfies Translations
