/*
 * Maps English interface texts about bands, live sessions, connections, sharing and reporting to
 * their Swedish wording. The English text itself is the key, so an entry is found by its exact
 * characters and not by a separate identifier. Some keys end in a bar and a context, such as
 * 'Send|share', which lets one English text have a separate entry per place of use; the Swedish
 * value leaves that suffix out. Names in braces stand for values filled in at run time and appear
 * unchanged in the Swedish text. The object holds plain strings only and is checked against the
 * shared Translations type when compiled.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys differ by case, spacing and punctuation: 'Leave band' and 'Leave band …' are two entries,
 * and some keys use ’ while others use '. Changing one character makes another key. Some texts
 * quote other entries and must change with them: “Följ ledaren” repeats the value of 'Follow
 * leader', "Tryck på Anslut" that of Connect, and "Be om att få leda" that of 'Request session
 * lead'. Several sentences put "bandet" before {bandName}, so the name needs no Swedish genitive
 * ending: with bandName "Duo", '“{title}” removed from {bandName}' ends in "bandet Duo".
 * `satisfies` checks the object yet keeps its literal keys in the inferred type.
 */
export default {
  '1 hour': '1 timme',
  '24 hours': '24 timmar',
  '30 days': '30 dagar',
  '6-char code (e.g. AB23YZ)': 'Kod med 6 tecken (t.ex. AB23YZ)',
  '7 days': '7 dagar',
  'A live session is already active for {band}. Join it now?':
    'En livesession pågår redan för {band}. Vill du gå med?',
  Accept: 'Ta emot',
  'Accept and continue': 'Godkänn och fortsätt',
  'Active Live sessions': 'Pågående livesessioner',
  'Add member': 'Lägg till medlem',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Bandets alla låtar och setlistor raderas tillsammans med bandet. Återställer du bandet kommer de tillbaka.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Bandets alla låtar och setlistor tas genast bort från enheten. Det går inte att ångra.',
  'All bands': 'Alla band',
  'Also block this account': 'Blockera kontot också',
  'Also remove from band?': 'Ta bort från bandet också?',
  Approve: 'Godkänn',
  'Ask the current leader to hand leadership over to you': 'Be ledaren att lämna över ledningen till dig',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Bandet “{bandName}” är raderat',
  'Band filter: {name}': 'Bandfilter: {name}',
  'Band list': 'Bandlista',
  'Band members|general': 'Bandmedlemmar',
  'Band name|band': 'Bandnamn',
  'Band real-time sync is disabled — please update the app.':
    'Bandets synkning i realtid är avstängd. Uppdatera appen.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Bandets setlistor och inställningar sköts på enheten som skickar. Eller ställ in den här enheten på att synka åt båda hållen.',
  'Band songs': 'Bandlåtar',
  'Bands|general': 'Band',
  'Before you share': 'Innan du delar',
  Block: 'Blockera',
  'Block {name}?': 'Blockera {name}?',
  'Blocked accounts': 'Blockerade konton',
  'Blocked accounts…': 'Blockerade konton…',
  'Blocking failed. Check your connection and try again.':
    'Blockeringen misslyckades. Kontrollera anslutningen och försök igen.',
  'Cancel request': 'Dra tillbaka frågan',
  'Change role': 'Byt roll',
  Connect: 'Anslut',
  'Connect with a musician': 'Anslut till en musiker',
  'Connected with {name}.': 'Ansluten till {name}.',
  'Connection (optional)': 'Kontakt (valfritt)',
  'Contact email': 'E-postadress',
  'Copied to your library': 'Kopierad till ditt bibliotek',
  'Copy code': 'Kopiera kod',
  'Could not end the live session.': 'Livesessionen kunde inte avslutas.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Sessionen kunde inte avslutas: du leder den inte längre. Den som leder nu kan avsluta den.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Det gick inte att koppla om. Kontrollera anslutningen och din behörighet i bandet och försök igen.',
  'Could not send the request. You may already have a pending request.':
    'Frågan kunde inte skickas. Du kanske redan väntar på svar.',
  'Could not send the share. Check your connection and try again.':
    'Det gick inte att skicka. Kontrollera anslutningen och försök igen.',
  'Could not start the live session.': 'Livesessionen kunde inte startas.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} av de valda låtarna är delade med {bandNames}. Om du raderar dem här försvinner bara dina egna kopior. Banden behåller låtarna så som de senast delades.',
  'Create new live session': 'Ny livesession',
  'Create new live session for {band}': 'Ny livesession för {band}',
  Decline: 'Avböj',
  'Decline and block': 'Avböj och blockera',
  'Delete band…': 'Radera bandet…',
  "Delete band '{bandName}'?": 'Radera bandet “{bandName}”?',
  'Delete band content': 'Radera bandets innehåll',
  'Delete band content with the band': 'Radera innehållet med bandet',
  Disconnect: 'Avsluta kontakten',
  'Disconnect and block': 'Avsluta kontakten och blockera',
  'Disconnect from {name}?': 'Avsluta kontakten med {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Kontakten kunde inte avslutas. Kontrollera anslutningen och försök igen.',
  'Display name': 'Visningsnamn',
  'Don’t remind me again': 'Påminn mig inte igen',
  'Edit member': 'Redigera medlem',
  'e.g. Vocals, Bass, Keys': 't.ex. sång, bas, keyboard',
  'End session': 'Avsluta session',
  'End the live session for everyone': 'Avsluta livesessionen för alla',
  "Enter someone's code": 'Skriv in någons kod',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Varje bandlåt som du fortfarande kan läsa kopieras till ditt eget bibliotek. Bandets setlistor följer inte med.',
  'Expires {when}': 'Går ut {when}',
  'Filter bands …': 'Filtrera band…',
  'Filter by band': 'Filtrera på band',
  'Follow leader': 'Följ ledaren',
  'Following the leader': 'Följer ledaren',
  'From {senderName}': 'Från {senderName}',
  'Generate a code to share': 'Skapa en kod att dela',
  'Harassment or hate': 'Trakasserier eller hat',
  'Illegal content or copyright infringement': 'Olagligt innehåll eller upphovsrättsintrång',
  'Incoming shares': 'Skickat till dig',
  'Invite code': 'Inbjudningskod',
  'Invite code has expired.': 'Inbjudningskoden har gått ut.',
  'Invite code is invalid or already used.': 'Inbjudningskoden är ogiltig eller redan använd.',
  'Invite service is unavailable in this environment.': 'Inbjudningar är inte tillgängliga här.',
  'Invite to band': 'Bjud in till bandet',
  'Join a band': 'Gå med i ett band',
  'Join a band with an invite code': 'Gå med i ett band med en inbjudningskod',
  'Join session': 'Gå med i sessionen',
  "Join the leader's live session — your app follows their song and transport":
    'Gå med i ledarens livesession. Appen följer ledarens låt och uppspelning',
  'Jump back to the song the leader is currently on': 'Hoppa tillbaka till låten som ledaren är på',
  'Keep as personal copies': 'Behåll som egna kopior',
  'Keep in band': 'Behåll i bandet',
  'Known musicians': 'Musiker du känner',
  Leader: 'Ledare',
  'Leader appears offline': 'Ledaren verkar vara offline',
  'Leader: {name}': 'Ledare: {name}',
  'Leave band …': 'Lämna bandet…',
  "Leave band '{bandName}'?": 'Lämna bandet “{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Lämna eller avsluta din nuvarande livesession innan du går med i en annan.',
  'Leave session': 'Lämna session',
  'Leave the live session — you stop following the leader, the session continues':
    'Lämna livesessionen. Du slutar följa ledaren, sessionen fortsätter',
  'Live: {name} is leading': 'Live: {name} leder',
  'Live session': 'Livesession',
  Member: 'Medlem',
  "Member '{name}' added": 'Medlemmen “{name}” är tillagd',
  "Member '{name}' removed": 'Medlemmen “{name}” är borttagen',
  Members: 'Medlemmar',
  'More actions': 'Fler åtgärder',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} kan inte längre ansluta till dig, skicka något till dig eller lägga till dig i ett band, och du inte heller. Er kontakt upphör och det som är på väg mellan er dras tillbaka. {name} får inte veta det. Band där ni båda är med förblir som de är. Du kan lämna dem.',
  '{name} is blocked.': '{name} är blockerad.',
  '{name} is no longer connected with you. The share was not sent.':
    'Du har inte längre kontakt med {name}. Inget skickades.',
  '{name} wants to lead the session': '{name} vill leda sessionen',
  'New Band': 'Nytt band',
  'New band': 'Nytt band',
  'No active session': 'Ingen pågående session',
  'No band': 'Inget band',
  'No bands': 'Inga band',
  '(no connection)': '(ingen kontakt)',
  'No connections yet.': 'Inga kontakter ännu.',
  'No connections yet. Tap Connect to add a musician.':
    'Inga kontakter ännu. Tryck på Anslut för att lägga till en musiker.',
  'No new shares.': 'Inget nytt.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Inga låtar är delade med bandet ännu. Lägg till låtar i någon av bandets setlistor för att dela dem.',
  'Not following': 'Följer inte',
  'Observer only — viewers cannot start a session.':
    'Bara med och tittar: läsare kan inte starta en session.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · ingen liveanslutning',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Du har inte längre kontakt med en av de valda. Inget skickades.',
  'online · no peers visible': 'online · ser inga andra',
  'online · peers visible': 'online · ser andra',
  "Only the band's owner can do this.": 'Det kan bara bandets ägare göra.',
  "Only the band's owner or admin can do this.": 'Det kan bara bandets ägare eller en admin göra.',
  Paused: 'Pausad',
  Playing: 'Spelar',
  'Read the full terms': 'Läs hela villkoren',
  'Read-only band song': 'Bandlåt, skrivskyddad',
  'Refresh connections': 'Uppdatera kontakter',
  'Refresh incoming shares': 'Uppdatera det som skickats',
  Reject: 'Neka',
  'Relink to a library song': 'Koppla till en låt i biblioteket',
  'Remove from band?': 'Ta bort från bandet?',
  'Remove from band|band songs': 'Ta bort från bandet',
  'Remove from band|library': 'Ta bort från bandet',
  'Remove member': 'Ta bort medlem',
  'Remove member?': 'Ta bort medlem?',
  'Remove {name} from the band? They will lose access immediately.':
    'Ta bort {name} från bandet? Åtkomsten försvinner genast.',
  'Remove session member': 'Ta bort från sessionen',
  'Remove|song': 'Ta bort',
  'Report…': 'Anmäl…',
  'Report {name}': 'Anmäl {name}',
  'Request session lead': 'Be om att få leda',
  'Required — the name shown in this band': 'Krävs. Namnet som visas i det här bandet',
  'Restore this archived band to the active list': 'Ta tillbaka bandet från arkivet',
  'Role / instrument': 'Roll / instrument',
  'Role for the invitee': 'Den inbjudnas roll',
  'Search connections…': 'Sök kontakter…',
  'Select a band from the sidebar, or create one.': 'Välj ett band i sidofältet, eller skapa ett.',
  'Send report|member': 'Skicka anmälan',
  'Send|share': 'Skicka',
  'Sexual or violent content': 'Sexuellt eller våldsamt innehåll',
  'Share "{name}"': 'Dela “{name}”',
  'Share setlist': 'Dela setlista',
  'Share setlist "{name}"': 'Dela setlistan “{name}”',
  'Share song': 'Dela låt',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Skicka koden på ett sätt du litar på. Den som har den kan använda den.',
  'Share|general': 'Dela',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Med delning, kontakter och band kan du utbyta låtar, setlistor och anteckningar med andra. Om du fortsätter godkänner du Versalooms användarvillkor. Kort sagt: dela bara det du får dela, inget olagligt, sexuellt, hatiskt eller våldsamt, och kontakta ingen som inte vill. Du kan när som helst anmäla innehåll och blockera konton. Vi granskar anmälningar inom 24 timmar.',
  'Sharing is suspended for your account. Please contact support.':
    'Delning är avstängd för ditt konto. Kontakta supporten.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Visar fliken Band med medlemskap och livesessioner. När det är av heter fliken “Personer” och visar bara musiker som du känner och kan dela med.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Sex tecken, stora eller små. Bindestreck spelar ingen roll.',
  'Snap to leader': 'Hoppa till ledaren',
  'Something else': 'Något annat',
  'Song no longer available': 'Låten finns inte längre',
  'Source in trash': 'Låten ligger i papperskorgen',
  'Spam or unwanted contact': 'Skräp eller oönskad kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Starta en livesession. Du blir ledare och de andra följer dig',
  'Start live session': 'Starta livesession',
  'Syncing band song…': 'Synkar bandlåten…',
  'Take over': 'Ta över',
  'Take over leadership — only available when the leader looks offline':
    'Ta över ledningen. Går bara när ledaren verkar vara offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Berätta vad som är fel. Vi granskar alla anmälningar inom 24 timmar. {name} får inte veta vem som anmälde.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Tack, din anmälan är skickad. Vi granskar den inom 24 timmar.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Bandets nyckel har inte nått enheten ännu. Den kommer så snart en bandmedlem öppnar en aktuell version av Versaloom.',
  "The item you're looking for is no longer available.": 'Det du söker finns inte längre.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Ledaren startar och stoppar låten. Stäng av “Följ ledaren” för att spela på egen hand.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Låten i ditt bibliotek ligger i papperskorgen. Bandet ser fortfarande den senast delade versionen. Nya ändringar når bandet först när du återställer låten, kopplar till en annan eller tar bort den.',
  'The report could not be sent. Check your connection and try again.':
    'Anmälan kunde inte skickas. Kontrollera anslutningen och försök igen.',
  'The report includes the shared content, so we can see what you saw.':
    'Det delade innehållet följer med anmälan, så att vi kan se det du såg.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Delningstjänsten svarar inte just nu. Om det här är en utvecklingsversion behöver Edge Function direct-connect installeras.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Du kan bara läsa den här bandsetlistan. Bara bandets ägare eller en admin kan ändra den.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Du har inte längre kontakt med den här musikern, som därför inte kan läggas till i bandet.',
  '“{title}” is now the source for this band song': 'Bandlåten kommer nu från “{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” är delad med {bandName}. Om du raderar den här försvinner bara din egen kopia. Bandet behåller låten så som den senast delades.',
  '“{title}” removed from {bandName}': '“{title}” är borttagen från bandet {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” tas bort från setlistorna i bandet {bandName} och delas inte längre. Bandmedlemmarna ser den inte mer. Din egen kopia finns kvar i biblioteket.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Låten finns inte i någon av bandets setlistor. De andra i sessionen ser den inte.',
  'Too many attempts. Please wait a moment.|invite': 'För många försök. Vänta en stund.',
  'Too many invite redemptions. Wait a minute and try again.':
    'För många inbjudningar på kort tid. Vänta en minut och försök igen.',
  'Transfer band ownership': 'Överlåt bandet',
  Unblock: 'Häv blockering',
  'Unblocking failed. Check your connection and try again.':
    'Blockeringen kunde inte hävas. Kontrollera anslutningen och försök igen.',
  'Unknown account': 'Okänt konto',
  Validity: 'Giltighetstid',
  Viewer: 'Läsare',
  'Waiting for the current leader to respond…': 'Väntar på svar från ledaren…',
  'What happened? (optional)': 'Vad hände? (valfritt)',
  'What should happen to the songs and setlists this band contains?':
    'Vad ska hända med låtarna och setlistorna i bandet?',
  '(you)': '(du)',
  'You are leading.': 'Du leder.',
  'You are now a member of this band.': 'Nu är du med i bandet.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Du kan inte skapa, importera eller redigera låtar medan du följer en livesession utan att leda. Be om att få leda eller lämna sessionen.',
  "You can't redeem your own invite.": 'Du kan inte använda din egen inbjudan.',
  'You do not have permission for this action.': 'Du har inte behörighet till det här.',
  "You don't have permission to redeem invites.": 'Du får inte använda inbjudningar.',
  'You have not blocked anyone.': 'Du har inte blockerat någon.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Ni ser inte längre varandra under Personer och kan inte dela något förrän ni ansluter igen med en ny kod.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Ditt godkännande kunde inte sparas. Kontrollera anslutningen och försök igen.',
  'Your connect code': 'Din kod',
  "Your role in this band doesn't allow this action.": 'Din roll i bandet tillåter inte det här.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Med ett konto kan du skicka låtar och setlistor till andra musiker, och få deras.',
  'This is your own code. The other musician enters it.':
    'Det här är din egen kod. Det är den andra musikern som ska skriva in den.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Innehållet är skadat, så inget lades till. Be om att få det skickat en gång till.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Det här är för stort att skicka. Ett notblad får ha högst 25 MB och en setlista högst 200 notblad.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Det som skickats till dig kunde inte hämtas. Uppdatera, eller försök igen senare.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Anslut till en musiker med en kod. Sedan kan ni skicka låtar och setlistor till varandra.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Ditt konto finns på den här datorn: bara andra konton på datorn kan använda koden.',
  'The code connects you with one musician. For the next one, make another.':
    'Koden ansluter dig till en enda musiker. Skapa en ny för nästa.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Det du skickar är inte krypterat på servern, så att anmälningar kan utredas. Det ligger kvar där i högst 30 dagar.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Ditt konto finns på den här datorn, och det gör anmälan också: ingen granskar den. Skriv till {supportEmail} för att nå oss.',
  'Terms of use': 'Användarvillkor',
  'Songs and setlists that other musicians send you appear here.':
    'Låtar och setlistor som andra musiker skickar till dig dyker upp här.',
  'The report was stored on this computer.': 'Anmälan sparades på den här datorn.',
  'Add a band': 'Lägg till ett band',
  'Deleted bands': 'Raderade band',
  'Description|band': 'Beskrivning',
  'Leave band': 'Lämna bandet',
  'Delete band': 'Radera bandet',
  'Create invite': 'Skapa inbjudan',
  'Another code': 'En kod till',
  'No members yet.': 'Inga medlemmar ännu.',
  'Each member is asked the same, and you can restore the band later.':
    'Varje medlem får samma fråga, och du kan återställa bandet senare.',
  "Band '{bandName}' was deleted by its owner": 'Bandet “{bandName}” har raderats av ägaren',
  'An invite code has six characters. Please check it.': 'En inbjudningskod har sex tecken. Kontrollera den.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Ditt konto finns på den här datorn: du kan bara gå med i band som tillhör datorns andra konton.',
  '{role}: one musician can join with this code.': '{role}: en musiker kan gå med med den här koden.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Ändrar bandets alla låtar och setlistor, bjuder in och tar bort medlemmar.',
  'For those who play in the band: reads all songs and setlists.':
    'För dem som spelar i bandet: läser alla låtar och setlistor.',
  'For guests and technicians: reads the same, and never leads.':
    'För gäster och tekniker: läser samma sak, men leder aldrig.',
  '{name} joins the band with her account at once.': '{name} går med i bandet direkt med sitt konto.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Noterna finns inte på den här enheten ännu. Försök igen när de går att öppna här.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ och ♯ gäller bara dig. Tonart och capo ändrar låten för hela bandet.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ och ♯ gäller bara dig. Den som sköter bandet bestämmer tonart och capo.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Bandet kunde inte ta emot din ändring av “{title}”: din roll tillåter det inte. Det du skrev finns i ditt bibliotek.',
  'You have left {bandName}.': 'Du har lämnat bandet {bandName}.',
  'Share “{title}” with {bandName}?': 'Dela “{title}” med bandet {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Bandet får setlistan med dess låtar, men inte de här:',
  'The other members cannot read {titles}.': 'De andra medlemmarna kan inte läsa {titles}.',
  'It is a song of another band': 'Låten tillhör ett annat band',
  'The pages of the sheet stay with you': 'Notbladets sidor stannar hos dig',
  'Take “{title}” out of {bandName}?': 'Ta ut “{title}” ur bandet {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Den går tillbaka till den som skapade den, och de andra förlorar den. Låtarna stannar i bandet.',
  'Take out|setlist': 'Ta ut',
  '“{title}” is now a setlist of {bandName}.': '“{title}” är nu en setlista i bandet {bandName}.',
} satisfies Translations
