/*
 * Holds the Dutch texts for bands and their members, live sessions, connections between musicians,
 * sharing, invite codes, and blocking or reporting accounts. English text maps straight to Dutch
 * in one flat object, with nothing computed and no plural forms chosen: a text with {count} has a
 * single wording for any number. The mapping runs one way only, because different keys can share a
 * value; 'Decline' and 'Reject' both give 'Afwijzen', so the Dutch text cannot identify its key.
 * The closing satisfies check compares the shape with Translations at compile time, but it does
 * not judge whether a sentence is translated correctly.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive: 'New Band' and 'New band' are two entries that happen to share 'Nieuwe
 * band'. Placeholder names vary between texts, so copy them from the key itself: the live-session
 * question uses {band}, while the deletion texts use {bandName}. The leading space in ' - offline'
 * is kept in the value, since trimming it would alter the text. Limits such as 24 hours, 25 MB,
 * 200 sheets and 30 days are plain words on both sides, so a new limit means editing key and value
 * together. Dutch labels quoted inside sentences, such as “Leider volgen”, must equal their own
 * entries.
 */
export default {
  '1 hour': '1 uur',
  '24 hours': '24 uur',
  '30 days': '30 dagen',
  '6-char code (e.g. AB23YZ)': 'Code van 6 tekens (bijv. AB23YZ)',
  '7 days': '7 dagen',
  'A live session is already active for {band}. Join it now?':
    'Er loopt al een livesessie voor {band}. Nu meedoen?',
  Accept: 'Aannemen',
  'Accept and continue': 'Akkoord en verder',
  'Active Live sessions': 'Actieve livesessies',
  'Add member': 'Lid toevoegen',
  Admin: 'Beheerder',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Nummers en setlists worden samen met de band verwijderd. Haal je de band terug, dan komen ze mee.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Alle nummers en setlists van de band verdwijnen meteen van dit apparaat. Dit kan niet ongedaan worden gemaakt.',
  'All bands': 'Alle bands',
  'Also block this account': 'Dit account ook blokkeren',
  'Also remove from band?': 'Ook uit de band halen?',
  Approve: 'Goedkeuren',
  'Ask the current leader to hand leadership over to you': 'De leider vragen jou de leiding te geven',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Band “{bandName}” verwijderd',
  'Band filter: {name}': 'Band: {name}',
  'Band list': 'Lijst van bands',
  'Band members|general': 'Bandleden',
  'Band name|band': 'Naam van de band',
  'Band real-time sync is disabled — please update the app.':
    'De realtimesynchronisatie van de band staat uit: werk de app bij.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Setlists en instellingen van de band wijzig je op je apparaat dat verstuurt. Of zet dit apparaat op “Sturen en ontvangen”.',
  'Band songs': 'Nummers van de band',
  'Bands|general': 'Bands',
  'Before you share': 'Voor je gaat delen',
  Block: 'Blokkeren',
  'Block {name}?': '{name} blokkeren?',
  'Blocked accounts': 'Geblokkeerde accounts',
  'Blocked accounts…': 'Geblokkeerde accounts…',
  'Blocking failed. Check your connection and try again.':
    'Blokkeren mislukt. Controleer je verbinding en probeer het opnieuw.',
  'Cancel request': 'Verzoek intrekken',
  'Change role': 'Rol wijzigen',
  Connect: 'Contact leggen',
  'Connect with a musician': 'Contact leggen met een muzikant',
  'Connected with {name}.': 'Je hebt nu contact met {name}.',
  'Connection (optional)': 'Contact (optioneel)',
  'Contact email': 'E-mail van het contact',
  'Copied to your library': 'Naar je bibliotheek gekopieerd',
  'Copy code': 'Code kopiëren',
  'Could not end the live session.': 'De livesessie kon niet worden beëindigd.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'De sessie kon niet worden beëindigd: je leidt haar niet meer. Wie nu leidt, kan dat.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Koppelen mislukt. Controleer je verbinding en je rechten in de band en probeer het opnieuw.',
  'Could not send the request. You may already have a pending request.':
    'Het verzoek kon niet worden verstuurd. Misschien loopt er al een.',
  'Could not send the share. Check your connection and try again.':
    'Versturen mislukt. Controleer je verbinding en probeer het opnieuw.',
  'Could not start the live session.': 'De livesessie kon niet worden gestart.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} van de gekozen nummers worden gedeeld met {bandNames}. Verwijder je ze hier, dan ben je alleen je eigen exemplaren kwijt: de bands houden de laatst gedeelde versie.',
  'Create new live session': 'Nieuwe livesessie',
  'Create new live session for {band}': 'Nieuwe livesessie voor {band}',
  Decline: 'Afwijzen',
  'Decline and block': 'Afwijzen en blokkeren',
  'Delete band…': 'Band verwijderen…',
  "Delete band '{bandName}'?": 'De band “{bandName}” verwijderen?',
  'Delete band content': 'Inhoud van de band verwijderen',
  'Delete band content with the band': 'Inhoud samen met de band verwijderen',
  Disconnect: 'Contact verbreken',
  'Disconnect and block': 'Contact verbreken en blokkeren',
  'Disconnect from {name}?': 'Contact met {name} verbreken?',
  'Disconnecting failed. Check your connection and try again.':
    'Verbreken mislukt. Controleer je verbinding en probeer het opnieuw.',
  'Display name': 'Weergavenaam',
  'Don’t remind me again': 'Niet meer aan herinneren',
  'Edit member': 'Lid bewerken',
  'e.g. Vocals, Bass, Keys': 'bijv. zang, bas, toetsen',
  'End session': 'Sessie beëindigen',
  'End the live session for everyone': 'De livesessie voor iedereen beëindigen',
  "Enter someone's code": 'Code van iemand invoeren',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Elk nummer van de band dat je nog kunt lezen, komt in je eigen bibliotheek. Setlists van de band blijven niet.',
  'Expires {when}': 'Verloopt {when}',
  'Filter bands …': 'Bands filteren…',
  'Filter by band': 'Filteren op band',
  'Follow leader': 'Leider volgen',
  'Following the leader': 'Volgt de leider',
  'From {senderName}': 'Van {senderName}',
  'Generate a code to share': 'Code maken om te delen',
  'Harassment or hate': 'Intimidatie of haat',
  'Illegal content or copyright infringement': 'Illegale inhoud of inbreuk op auteursrecht',
  'Incoming shares': 'Ontvangen',
  'Invite code': 'Uitnodigingscode',
  'Invite code has expired.': 'De uitnodigingscode is verlopen.',
  'Invite code is invalid or already used.': 'De uitnodigingscode is ongeldig of al gebruikt.',
  'Invite service is unavailable in this environment.': 'De uitnodigingsdienst bestaat hier niet.',
  'Invite to band': 'Uitnodigen voor de band',
  'Join a band': 'Lid worden van een band',
  'Join a band with an invite code': 'Lid worden met een code',
  'Join session': 'Meedoen',
  "Join the leader's live session — your app follows their song and transport":
    'Meedoen met de livesessie: je app volgt het nummer en het verloop van de leider',
  'Jump back to the song the leader is currently on': 'Terug naar het nummer waar de leider is',
  'Keep as personal copies': 'Als eigen kopieën houden',
  'Keep in band': 'Bij de band laten',
  'Known musicians': 'Bekende muzikanten',
  Leader: 'Leider',
  'Leader appears offline': 'De leider lijkt offline',
  'Leader: {name}': 'Leider: {name}',
  'Leave band …': 'Band verlaten…',
  "Leave band '{bandName}'?": 'De band “{bandName}” verlaten?',
  'Leave or end your current live session before joining another.':
    'Verlaat of beëindig eerst je eigen livesessie.',
  'Leave session': 'Sessie verlaten',
  'Leave the live session — you stop following the leader, the session continues':
    'De livesessie verlaten: je volgt de leider niet meer, de sessie gaat door',
  'Live: {name} is leading': 'Live: {name} leidt',
  'Live session': 'Livesessie',
  Member: 'Lid',
  "Member '{name}' added": '{name} hoort bij de band',
  "Member '{name}' removed": '{name} hoort niet meer bij de band',
  Members: 'Leden',
  'More actions': 'Meer acties',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} kan geen contact meer met je leggen, je niets sturen en je niet aan een band toevoegen, en jij ook niet. Jullie contact stopt en wat nog openstaat wordt ingetrokken. {name} hoort er niets van. Bands waar jullie allebei in zitten blijven zoals ze zijn; je kunt ze verlaten.',
  '{name} is blocked.': '{name} is geblokkeerd.',
  '{name} is no longer connected with you. The share was not sent.':
    'Je hebt geen contact meer met {name}. Er is niets verstuurd.',
  '{name} wants to lead the session': '{name} wil de sessie leiden',
  'New Band': 'Nieuwe band',
  'New band': 'Nieuwe band',
  'No active session': 'Geen actieve sessie',
  'No band': 'Geen band',
  'No bands': 'Geen bands',
  '(no connection)': '(geen contact)',
  'No connections yet.': 'Nog geen contacten.',
  'No connections yet. Tap Connect to add a musician.':
    'Nog geen contacten. Tik op Contact leggen om een muzikant toe te voegen.',
  'No new shares.': 'Niets nieuws.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Er zijn nog geen nummers met deze band gedeeld. Zet ze in een setlist van de band om ze te delen.',
  'Not following': 'Volgt niet',
  'Observer only — viewers cannot start a session.': 'Kijkers kunnen geen sessie starten.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · geen liveverbinding',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Met een van de gekozen contacten heb je geen contact meer. Er is niets verstuurd.',
  'online · no peers visible': 'online · niemand anders te zien',
  'online · peers visible': 'online · anderen te zien',
  "Only the band's owner can do this.": 'Alleen de eigenaar van de band kan dit.',
  "Only the band's owner or admin can do this.": 'Alleen de eigenaar en beheerders van de band kunnen dit.',
  Paused: 'Gepauzeerd',
  Playing: 'Speelt',
  'Read the full terms': 'Hele voorwaarden lezen',
  'Read-only band song': 'Nummer van de band, alleen lezen',
  'Refresh connections': 'Contacten verversen',
  'Refresh incoming shares': 'Ontvangen verversen',
  Reject: 'Afwijzen',
  'Relink to a library song': 'Aan een ander nummer koppelen',
  'Remove from band?': 'Uit de band halen?',
  'Remove from band|band songs': 'Uit de band halen',
  'Remove from band|library': 'Uit de band halen',
  'Remove member': 'Uit de band halen',
  'Remove member?': 'Uit de band halen?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} uit de band halen? De toegang stopt meteen.',
  'Remove session member': 'Uit de sessie halen',
  'Remove|song': 'Weghalen',
  'Report…': 'Melden…',
  'Report {name}': '{name} melden',
  'Request session lead': 'Leiding vragen',
  'Required — the name shown in this band': 'Verplicht: de naam in deze band',
  'Restore this archived band to the active list': 'Deze gearchiveerde band terug in de actieve lijst zetten',
  'Role / instrument': 'Rol / instrument',
  'Role for the invitee': 'Rol van wie je uitnodigt',
  'Search connections…': 'Contacten zoeken…',
  'Select a band from the sidebar, or create one.': 'Kies een band in de zijbalk, of maak er een.',
  'Send report|member': 'Melding sturen',
  'Send|share': 'Sturen',
  'Sexual or violent content': 'Seksuele of gewelddadige inhoud',
  'Share "{name}"': '“{name}” delen',
  'Share setlist': 'Setlist delen',
  'Share setlist "{name}"': 'Setlist “{name}” delen',
  'Share song': 'Nummer delen',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Geef deze code door zoals je wilt. Wie hem heeft, kan hem gebruiken.',
  'Share|general': 'Delen',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Met delen, contacten en bands wissel je nummers, setlists en notities met anderen uit. Als je doorgaat, ga je akkoord met de gebruiksvoorwaarden van Versaloom. In het kort: deel alleen wat je mag delen, niets illegaals, seksueels, haatdragends of gewelddadigs, en benader geen mensen die dat niet willen. Je kunt altijd inhoud melden en accounts blokkeren; we bekijken meldingen binnen 24 uur.',
  'Sharing is suspended for your account. Please contact support.':
    'Delen is voor je account opgeschort. Neem contact op met support.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Toont het tabblad Bands met je bands en livesessies. Staat het uit, dan heet het tabblad “Contacten” en toont het alleen de muzikanten met wie je deelt.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Zes tekens, groot of klein. Streepjes tellen niet.',
  'Snap to leader': 'Naar de leider',
  'Something else': 'Iets anders',
  'Song no longer available': 'Nummer niet meer beschikbaar',
  'Source in trash': 'Origineel in de prullenbak',
  'Spam or unwanted contact': 'Spam of ongewenst contact',
  'Start a live session — you become the leader and other members follow you':
    'Start een livesessie: jij leidt en de anderen volgen',
  'Start live session': 'Livesessie starten',
  'Syncing band song…': 'Nummer van de band synchroniseren…',
  'Take over': 'Overnemen',
  'Take over leadership — only available when the leader looks offline':
    'Leiding overnemen, alleen als de leider offline lijkt',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Vertel wat er mis is. We bekijken elke melding binnen 24 uur. {name} hoort niet van wie ze komt.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Bedankt, je melding is verstuurd. We bekijken haar binnen 24 uur.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'De sleutel van de band is nog niet op dit apparaat. Hij komt zodra een ander lid een actuele versie van Versaloom opent.',
  "The item you're looking for is no longer available.": 'Wat je zoekt is er niet meer.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'De leider start en stopt het nummer. Zet “Leider volgen” uit om zelf te spelen.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Het originele nummer ligt in je prullenbak. De band ziet nog de laatst gedeelde versie; wat je wijzigt komt pas aan als je het nummer terughaalt, een ander koppelt of het weghaalt.',
  'The report could not be sent. Check your connection and try again.':
    'De melding kon niet worden verstuurd. Controleer je verbinding en probeer het opnieuw.',
  'The report includes the shared content, so we can see what you saw.':
    'De gedeelde inhoud gaat mee, zodat we zien wat jij zag.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'De dienst om te delen is nu niet bereikbaar. Publiceer in een ontwikkelversie de functie “direct-connect”.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Deze setlist van de band kun je alleen lezen. Alleen de eigenaar en beheerders kunnen hem wijzigen.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Je hebt geen contact meer met deze persoon, dus toevoegen aan de band kan niet.',
  '“{title}” is now the source for this band song': '“{title}” is nu het origineel van dit bandnummer',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}” wordt gedeeld met de band {bandName}. Verwijder je het hier, dan ben je alleen je eigen exemplaar kwijt: de band houdt de laatst gedeelde versie.',
  '“{title}” removed from {bandName}': '“{title}” uit de band {bandName} gehaald',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}” verdwijnt uit de setlists van de band {bandName} en wordt niet meer gedeeld. De leden zien het niet meer. Je eigen exemplaar blijft in je bibliotheek.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Dit nummer staat in geen setlist van de band. De anderen in de sessie zien het niet.',
  'Too many attempts. Please wait a moment.|invite': 'Te veel pogingen. Wacht even.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Te veel uitnodigingen geprobeerd. Wacht een minuut en probeer het opnieuw.',
  'Transfer band ownership': 'Band overdragen',
  Unblock: 'Deblokkeren',
  'Unblocking failed. Check your connection and try again.':
    'Deblokkeren mislukt. Controleer je verbinding en probeer het opnieuw.',
  'Unknown account': 'Onbekend account',
  Validity: 'Geldigheid',
  Viewer: 'Kijker',
  'Waiting for the current leader to respond…': 'Wachten op antwoord van de leider…',
  'What happened? (optional)': 'Wat is er gebeurd? (optioneel)',
  'What should happen to the songs and setlists this band contains?':
    'Wat moet er met de nummers en setlists van deze band gebeuren?',
  '(you)': '(jij)',
  'You are leading.': 'Je leidt de sessie.',
  'You are now a member of this band.': 'Je hoort nu bij deze band.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Zolang je een livesessie volgt zonder te leiden, kun je geen nummers maken, importeren of bewerken. Vraag de leiding of verlaat de sessie.',
  "You can't redeem your own invite.": 'Je kunt je eigen uitnodiging niet gebruiken.',
  'You do not have permission for this action.': 'Je hebt hier geen rechten voor.',
  "You don't have permission to redeem invites.": 'Je hebt geen rechten om uitnodigingen te gebruiken.',
  'You have not blocked anyone.': 'Je hebt niemand geblokkeerd.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Jullie zien elkaar niet meer bij Contacten en kunnen niets delen tot jullie met een nieuwe code contact leggen.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Je akkoord kon niet worden opgeslagen. Controleer je verbinding en probeer het opnieuw.',
  'Your connect code': 'Jouw contactcode',
  "Your role in this band doesn't allow this action.": 'Je rol in deze band laat dit niet toe.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Met een account kun je andere muzikanten nummers en setlists sturen en die van hen krijgen.',
  'This is your own code. The other musician enters it.': 'Dit is je eigen code. De ander moet hem invoeren.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Dit is beschadigd, dus er is niets toegevoegd. Vraag of het nog eens wordt gestuurd.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Dit is te groot om te sturen. Bladmuziek mag 25 MB zijn, en een setlist mag 200 nummers met bladmuziek bevatten.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Wat je hebt ontvangen kon niet worden geladen. Ververs, of probeer het later.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Leg met een code contact met een muzikant. Daarna kunnen jullie elkaar nummers en setlists sturen.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Je account staat op deze computer: alleen andere accounts van deze computer kunnen de code gebruiken.',
  'The code connects you with one musician. For the next one, make another.':
    'De code verbindt je met één muzikant. Maak voor de volgende een nieuwe.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Wat je stuurt is op de server niet versleuteld, zodat meldingen kunnen worden bekeken. Het staat er hooguit 30 dagen.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Je account staat op deze computer, en deze melding ook: niemand bekijkt haar. Mail ons via {supportEmail}.',
  'Terms of use': 'Gebruiksvoorwaarden',
  'Songs and setlists that other musicians send you appear here.':
    'Nummers en setlists die andere muzikanten je sturen, staan hier.',
  'The report was stored on this computer.': 'De melding staat op deze computer.',
  'Add a band': 'Band toevoegen',
  'Deleted bands': 'Verwijderde bands',
  'Description|band': 'Beschrijving',
  'Leave band': 'Band verlaten',
  'Delete band': 'Band verwijderen',
  'Create invite': 'Uitnodiging maken',
  'Another code': 'Nog een code',
  'No members yet.': 'Nog geen leden.',
  'Each member is asked the same, and you can restore the band later.':
    'Elk lid krijgt dezelfde vraag, en je kunt de band later terughalen.',
  "Band '{bandName}' was deleted by its owner": 'De band “{bandName}” is door de eigenaar verwijderd',
  'An invite code has six characters. Please check it.':
    'Een uitnodigingscode heeft zes tekens. Kijk hem na.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Je account staat op deze computer: je kunt alleen lid worden van bands van de andere accounts op deze computer.',
  '{role}: one musician can join with this code.': '{role}: met deze code kan één persoon lid worden.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Wijzigt alle nummers en setlists van de band, en nodigt leden uit en haalt ze weg.',
  'For those who play in the band: reads all songs and setlists.':
    'Voor wie in de band speelt: leest alle nummers en setlists.',
  'For guests and technicians: reads the same, and never leads.':
    'Voor gasten en techniek: leest hetzelfde en leidt nooit.',
  '{name} joins the band with her account at once.': '{name} komt meteen met het eigen account bij de band.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'De bladmuziek staat nog niet op dit apparaat. Probeer het als ze hier opengaat.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ en ♯ gelden alleen voor jou. Toonsoort en capo wijzigen het nummer voor de hele band.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ en ♯ gelden alleen voor jou. Wie de band beheert, kiest toonsoort en capo.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'De band kon je wijziging van “{title}” niet aannemen: je rol laat dat niet toe. Wat je schreef staat in je bibliotheek.',
  'You have left {bandName}.': 'Je hebt de band {bandName} verlaten.',
  'Share “{title}” with {bandName}?': '“{title}” delen met de band {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'De band krijgt de setlist met de nummers, behalve deze:',
  'The other members cannot read {titles}.': 'De andere leden kunnen {titles} niet lezen.',
  'It is a song of another band': 'Het is een nummer van een andere band',
  'The pages of the sheet stay with you': 'De pagina’s van de bladmuziek blijven bij jou',
  'Take “{title}” out of {bandName}?': '“{title}” uit de band {bandName} halen?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Hij gaat terug naar wie hem maakte, en de andere leden raken hem kwijt. De nummers blijven bij de band.',
  'Take out|setlist': 'Eruit halen',
  '“{title}” is now a setlist of {bandName}.': '“{title}” is nu een setlist van de band {bandName}.',
} satisfies Translations
