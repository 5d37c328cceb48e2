/*
 * Supplies the Finnish wording for playing with others: bands and their roles, invite and connect
 * codes, live sessions, sharing songs and setlists, and reporting or blocking accounts. The
 * default export is a plain object from English text to Finnish text, with names, titles and
 * counts as placeholders. The same few words run through it, such as "vetäjä" for the leader and
 * "livesessio" for the live session, so a change to one of them has to be made in every entry that
 * uses it. The object is only data, and its import is erased when compiling.
 */
import type { Translations } from '../../messages.ts'

/**
 * Inserted names cannot be inflected, so sentences are built around them: "bändistä {bandName}"
 * puts the ending on "bändi", and the passive "Estetäänkö {name}?" takes its object in the basic
 * form. Lists follow a colon, as in "on jaettu: {bandNames}", which suits one band or three. Keys
 * differ by case, spaces and tag: "New Band" and "New band" are two entries, and " - offline"
 * keeps its leading space so it can follow a name. "Seuraa vetäjää", "Yhdisty" and "Muusikot"
 * recur inside longer texts and must match there. Limits such as 25 MB, 200 sheets and 24 hours
 * are plain text, not placeholders.
 */
export default {
  '1 hour': '1 tunti',
  '24 hours': '24 tuntia',
  '30 days': '30 päivää',
  '6-char code (e.g. AB23YZ)': '6-merkkinen koodi (esim. AB23YZ)',
  '7 days': '7 päivää',
  'A live session is already active for {band}. Join it now?':
    'Livesessio on jo käynnissä: {band}. Liitytäänkö siihen?',
  Accept: 'Ota vastaan',
  'Accept and continue': 'Hyväksy ja jatka',
  'Active Live sessions': 'Käynnissä olevat livesessiot',
  'Add member': 'Lisää jäsen',
  Admin: 'Ylläpitäjä',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Kaikki bändin kappaleet ja settilistat poistetaan bändin mukana. Jos palautat bändin, nekin palaavat.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Kaikki bändin kappaleet ja settilistat poistetaan laitteelta heti. Tätä ei voi kumota.',
  'All bands': 'Kaikki bändit',
  'Also block this account': 'Estä myös tämä tili',
  'Also remove from band?': 'Poistetaanko myös bändistä?',
  Approve: 'Hyväksy',
  'Ask the current leader to hand leadership over to you':
    'Pyydä nykyistä vetäjää antamaan vetovastuu sinulle',
  Band: 'Bändi',
  "Band '{bandName}' deleted": 'Bändi ”{bandName}” poistettu',
  'Band filter: {name}': 'Bändisuodatin: {name}',
  'Band list': 'Bändilista',
  'Band members|general': 'Bändin jäsenet',
  'Band name|band': 'Bändin nimi',
  'Band real-time sync is disabled — please update the app.':
    'Bändin reaaliaikainen synkronointi on poissa käytöstä. Päivitä sovellus.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Bändin settilistoja ja asetuksia hoidetaan lähettävällä laitteella. Voit myös vaihtaa tämän laitteen kaksisuuntaiseksi.',
  'Band songs': 'Bändin kappaleet',
  'Bands|general': 'Bändit',
  'Before you share': 'Ennen kuin jaat',
  Block: 'Estä',
  'Block {name}?': 'Estetäänkö {name}?',
  'Blocked accounts': 'Estetyt tilit',
  'Blocked accounts…': 'Estetyt tilit…',
  'Blocking failed. Check your connection and try again.':
    'Esto epäonnistui. Tarkista yhteys ja yritä uudelleen.',
  'Cancel request': 'Peru pyyntö',
  'Change role': 'Vaihda roolia',
  Connect: 'Yhdisty',
  'Connect with a musician': 'Yhdisty muusikkoon',
  'Connected with {name}.': 'Yhteys luotu: {name}.',
  'Connection (optional)': 'Yhteys (valinnainen)',
  'Contact email': 'Sähköpostiosoite',
  'Copied to your library': 'Kopioitu kirjastoosi',
  'Copy code': 'Kopioi koodi',
  'Could not end the live session.': 'Livesessiota ei voitu päättää.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Sessiota ei voitu päättää: et ole enää sen vetäjä. Nykyinen vetäjä voi päättää sen.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Yhdistäminen epäonnistui. Tarkista yhteys ja oikeutesi bändissä ja yritä uudelleen.',
  'Could not send the request. You may already have a pending request.':
    'Pyyntöä ei voitu lähettää. Ehkä edellinen odottaa vielä vastausta.',
  'Could not send the share. Check your connection and try again.':
    'Lähetys epäonnistui. Tarkista yhteys ja yritä uudelleen.',
  'Could not start the live session.': 'Livesessiota ei voitu aloittaa.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Valituista kappaleista {count} on jaettu: {bandNames}. Poisto täällä poistaa vain kopiot omasta kirjastostasi. Bändeille kappaleet jäävät sellaisina kuin ne viimeksi jaettiin.',
  'Create new live session': 'Uusi livesessio',
  'Create new live session for {band}': 'Uusi livesessio: {band}',
  Decline: 'Kieltäydy',
  'Decline and block': 'Kieltäydy ja estä',
  'Delete band…': 'Poista bändi…',
  "Delete band '{bandName}'?": 'Poistetaanko bändi ”{bandName}”?',
  'Delete band content': 'Poista bändin sisältö',
  'Delete band content with the band': 'Poista sisältö bändin mukana',
  Disconnect: 'Katkaise yhteys',
  'Disconnect and block': 'Katkaise yhteys ja estä',
  'Disconnect from {name}?': 'Katkaistaanko yhteys: {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'Yhteyden katkaisu epäonnistui. Tarkista yhteys ja yritä uudelleen.',
  'Display name': 'Näkyvä nimi',
  'Don’t remind me again': 'Älä muistuta enää',
  'Edit member': 'Muokkaa jäsentä',
  'e.g. Vocals, Bass, Keys': 'esim. laulu, basso, koskettimet',
  'End session': 'Päätä sessio',
  'End the live session for everyone': 'Päätä livesessio kaikilta',
  "Enter someone's code": 'Anna toisen koodi',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Jokainen bändin kappale, jonka voit yhä lukea, kopioidaan omaan kirjastoosi. Bändin settilistat eivät säily.',
  'Expires {when}': 'Vanhenee {when}',
  'Filter bands …': 'Suodata bändejä…',
  'Filter by band': 'Suodata bändin mukaan',
  'Follow leader': 'Seuraa vetäjää',
  'Following the leader': 'Seuraa vetäjää',
  'From {senderName}': 'Lähettäjä: {senderName}',
  'Generate a code to share': 'Luo koodi jaettavaksi',
  'Harassment or hate': 'Häirintä tai viha',
  'Illegal content or copyright infringement': 'Laiton sisältö tai tekijänoikeusrikkomus',
  'Incoming shares': 'Sinulle lähetetyt',
  'Invite code': 'Kutsukoodi',
  'Invite code has expired.': 'Kutsukoodi on vanhentunut.',
  'Invite code is invalid or already used.': 'Kutsukoodi ei kelpaa tai se on jo käytetty.',
  'Invite service is unavailable in this environment.': 'Kutsut eivät ole käytettävissä täällä.',
  'Invite to band': 'Kutsu bändiin',
  'Join a band': 'Liity bändiin',
  'Join a band with an invite code': 'Liity bändiin kutsukoodilla',
  'Join session': 'Liity sessioon',
  "Join the leader's live session — your app follows their song and transport":
    'Liity vetäjän livesessioon. Sovelluksesi seuraa vetäjän kappaletta ja toistoa',
  'Jump back to the song the leader is currently on': 'Palaa kappaleeseen, jota vetäjä soittaa',
  'Keep as personal copies': 'Pidä omina kopioina',
  'Keep in band': 'Pidä bändissä',
  'Known musicians': 'Tutut muusikot',
  Leader: 'Vetäjä',
  'Leader appears offline': 'Vetäjä näyttää olevan poissa verkosta',
  'Leader: {name}': 'Vetäjä: {name}',
  'Leave band …': 'Poistu bändistä…',
  "Leave band '{bandName}'?": 'Poistutaanko bändistä ”{bandName}”?',
  'Leave or end your current live session before joining another.':
    'Poistu nykyisestä livesessiosta tai päätä se ennen kuin liityt toiseen.',
  'Leave session': 'Poistu sessiosta',
  'Leave the live session — you stop following the leader, the session continues':
    'Poistu livesessiosta. Et enää seuraa vetäjää, sessio jatkuu',
  'Live: {name} is leading': 'Live: vetäjänä {name}',
  'Live session': 'Livesessio',
  Member: 'Jäsen',
  "Member '{name}' added": 'Jäsen ”{name}” lisätty',
  "Member '{name}' removed": 'Jäsen ”{name}” poistettu',
  Members: 'Jäsenet',
  'More actions': 'Lisää toimintoja',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} ei voi enää yhdistyä sinuun, lähettää sinulle mitään eikä lisätä sinua bändiin, etkä sinäkään. Yhteytenne päättyy, ja matkalla olevat lähetykset perutaan. {name} ei saa tietää tästä. Yhteiset bändinne pysyvät ennallaan. Voit poistua niistä.',
  '{name} is blocked.': '{name} on estetty.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} ei ole enää yhteydessä sinuun. Mitään ei lähetetty.',
  '{name} wants to lead the session': '{name} haluaa vetää sessiota',
  'New Band': 'Uusi bändi',
  'New band': 'Uusi bändi',
  'No active session': 'Ei sessiota käynnissä',
  'No band': 'Ei bändiä',
  'No bands': 'Ei bändejä',
  '(no connection)': '(ei yhteyttä)',
  'No connections yet.': 'Ei vielä yhteyksiä.',
  'No connections yet. Tap Connect to add a musician.':
    'Ei vielä yhteyksiä. Lisää muusikko napauttamalla Yhdisty.',
  'No new shares.': 'Ei mitään uutta.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Bändille ei ole vielä jaettu kappaleita. Jaa niitä lisäämällä kappaleita johonkin bändin settilistaan.',
  'Not following': 'Ei seuraa',
  'Observer only — viewers cannot start a session.': 'Vain katselu: katselija ei voi aloittaa sessiota.',
  ' - offline': ' - poissa',
  'offline · no live connectivity': 'ei verkossa · ei liveyhteyttä',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Yksi valituista ei ole enää yhteydessä sinuun. Mitään ei lähetetty.',
  'online · no peers visible': 'verkossa · muita ei näy',
  'online · peers visible': 'verkossa · muita näkyy',
  "Only the band's owner can do this.": 'Vain bändin omistaja voi tehdä tämän.',
  "Only the band's owner or admin can do this.": 'Vain bändin omistaja tai ylläpitäjä voi tehdä tämän.',
  Paused: 'Tauolla',
  Playing: 'Soi',
  'Read the full terms': 'Lue ehdot kokonaan',
  'Read-only band song': 'Bändin kappale, vain luku',
  'Refresh connections': 'Päivitä yhteydet',
  'Refresh incoming shares': 'Päivitä sinulle lähetetyt',
  Reject: 'Hylkää',
  'Relink to a library song': 'Yhdistä kirjaston kappaleeseen',
  'Remove from band?': 'Poistetaanko bändistä?',
  'Remove from band|band songs': 'Poista bändistä',
  'Remove from band|library': 'Poista bändistä',
  'Remove member': 'Poista jäsen',
  'Remove member?': 'Poistetaanko jäsen?',
  'Remove {name} from the band? They will lose access immediately.':
    'Poistetaanko {name} bändistä? Pääsy päättyy heti.',
  'Remove session member': 'Poista sessiosta',
  'Remove|song': 'Poista',
  'Report…': 'Ilmianna…',
  'Report {name}': 'Ilmianna {name}',
  'Request session lead': 'Pyydä vetovuoroa',
  'Required — the name shown in this band': 'Pakollinen. Nimi, joka näkyy tässä bändissä',
  'Restore this archived band to the active list': 'Palauta bändi arkistosta',
  'Role / instrument': 'Rooli / soitin',
  'Role for the invitee': 'Kutsutun rooli',
  'Search connections…': 'Etsi yhteyksistä…',
  'Select a band from the sidebar, or create one.': 'Valitse bändi sivupalkista tai luo uusi.',
  'Send report|member': 'Lähetä ilmoitus',
  'Send|share': 'Lähetä',
  'Sexual or violent content': 'Seksuaalinen tai väkivaltainen sisältö',
  'Share "{name}"': 'Jaa ”{name}”',
  'Share setlist': 'Jaa settilista',
  'Share setlist "{name}"': 'Jaa settilista ”{name}”',
  'Share song': 'Jaa kappale',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Lähetä koodi tavalla, johon luotat. Kuka tahansa, jolla se on, voi käyttää sen.',
  'Share|general': 'Jaa',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Jakamalla, yhdistymällä ja bändeissä voit vaihtaa kappaleita, settilistoja ja muistiinpanoja muiden kanssa. Jatkamalla hyväksyt Versaloomin käyttöehdot. Lyhyesti: jaa vain se, minkä saat jakaa, ei mitään laitonta, seksuaalista, vihamielistä tai väkivaltaista, äläkä ota yhteyttä niihin, jotka eivät sitä halua. Voit milloin tahansa ilmoittaa sisällöstä ja estää tilejä. Käsittelemme ilmoitukset 24 tunnin sisällä.',
  'Sharing is suspended for your account. Please contact support.':
    'Jakaminen on estetty tililtäsi. Ota yhteyttä tukeen.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Näytä Bändit-välilehti jäsenyyksineen ja livesessioineen. Kun tämä on pois päältä, välilehden nimi on ”Muusikot” ja siinä ovat vain tutut muusikot jakamista varten.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Kuusi merkkiä, isoina tai pieninä. Viivoilla ei ole väliä.',
  'Snap to leader': 'Siirry vetäjän luo',
  'Something else': 'Jotain muuta',
  'Song no longer available': 'Kappaletta ei ole enää',
  'Source in trash': 'Alkuperäinen roskakorissa',
  'Spam or unwanted contact': 'Roskaposti tai ei-toivottu yhteydenotto',
  'Start a live session — you become the leader and other members follow you':
    'Aloita livesessio. Sinusta tulee vetäjä, ja muut seuraavat sinua',
  'Start live session': 'Aloita livesessio',
  'Syncing band song…': 'Synkronoidaan bändin kappaletta…',
  'Take over': 'Ota vetovastuu',
  'Take over leadership — only available when the leader looks offline':
    'Ota vetovastuu. Mahdollista vain, kun vetäjä näyttää olevan poissa verkosta',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Kerro, mikä on vialla. Käsittelemme jokaisen ilmoituksen 24 tunnin sisällä. {name} ei saa tietää, kuka ilmoitti.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Kiitos, ilmoituksesi on lähetetty. Käsittelemme sen 24 tunnin sisällä.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Bändin avain ei ole vielä tällä laitteella. Se tulee, kun joku bändistä avaa Versaloomin ajantasaisen version.',
  "The item you're looking for is no longer available.": 'Etsimääsi ei ole enää saatavilla.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Vetäjä käynnistää ja pysäyttää kappaleen. Jos haluat soittaa itseksesi, ota ”Seuraa vetäjää” pois päältä.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Jaettu kappale on kirjastossasi roskakorissa. Bändi näkee yhä viimeksi jaetun version. Uudet muutokset menevät perille vasta, kun palautat kappaleen, yhdistät jaon toiseen kappaleeseen tai poistat sen.',
  'The report could not be sent. Check your connection and try again.':
    'Ilmoitusta ei voitu lähettää. Tarkista yhteys ja yritä uudelleen.',
  'The report includes the shared content, so we can see what you saw.':
    'Ilmoitus sisältää jaetun sisällön, jotta näemme saman kuin sinä.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Jakopalvelu ei vastaa juuri nyt. Jos tämä on kehitysversio, asenna Edge Function direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Voit vain lukea tätä bändin settilistaa. Vain bändin omistaja tai ylläpitäjä voi muuttaa sitä.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Sinulla ei ole enää yhteyttä tähän muusikkoon, joten häntä ei voi lisätä bändiin.',
  '“{title}” is now the source for this band song': 'Bändin kappaleen lähde on nyt ”{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '”{title}” on jaettu: {bandName}. Poisto täällä poistaa vain kopion omasta kirjastostasi. Bändille kappale jää sellaisena kuin se viimeksi jaettiin.',
  '“{title}” removed from {bandName}': '”{title}” poistettu bändistä {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '”{title}” poistuu settilistoista bändissä {bandName} eikä ole enää jaettu. Bändin jäsenet eivät enää näe sitä. Oma kopiosi pysyy kirjastossasi.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Kappale ei ole missään bändin settilistassa. Muut session jäsenet eivät näe sitä.',
  'Too many attempts. Please wait a moment.|invite': 'Liian monta yritystä. Odota hetki.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Liian monta kutsua lyhyessä ajassa. Odota minuutti ja yritä uudelleen.',
  'Transfer band ownership': 'Luovuta bändi',
  Unblock: 'Poista esto',
  'Unblocking failed. Check your connection and try again.':
    'Eston poisto epäonnistui. Tarkista yhteys ja yritä uudelleen.',
  'Unknown account': 'Tuntematon tili',
  Validity: 'Voimassaolo',
  Viewer: 'Katselija',
  'Waiting for the current leader to respond…': 'Odotetaan vetäjän vastausta…',
  'What happened? (optional)': 'Mitä tapahtui? (valinnainen)',
  'What should happen to the songs and setlists this band contains?':
    'Mitä tehdään bändin kappaleille ja settilistoille?',
  '(you)': '(sinä)',
  'You are leading.': 'Sinä vedät.',
  'You are now a member of this band.': 'Olet nyt bändin jäsen.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Et voi luoda, tuoda tai muokata kappaleita, kun seuraat livesessiota etkä ole sen vetäjä. Pyydä vetovuoroa tai poistu sessiosta.',
  "You can't redeem your own invite.": 'Et voi käyttää omaa kutsuasi.',
  'You do not have permission for this action.': 'Sinulla ei ole oikeutta tähän.',
  "You don't have permission to redeem invites.": 'Sinulla ei ole oikeutta käyttää kutsuja.',
  'You have not blocked anyone.': 'Et ole estänyt ketään.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Ette enää näe toisianne Muusikot-välilehdellä ettekä voi jakaa mitään ennen kuin yhdistytte uudella koodilla.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Hyväksyntääsi ei voitu tallentaa. Tarkista yhteys ja yritä uudelleen.',
  'Your connect code': 'Oma koodisi',
  "Your role in this band doesn't allow this action.": 'Roolisi tässä bändissä ei salli tätä.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Tilin avulla voit lähettää kappaleita ja settilistoja muille muusikoille ja saada heidän omiaan.',
  'This is your own code. The other musician enters it.':
    'Tämä on oma koodisi. Toinen muusikko antaa sen omalla laitteellaan.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Tämä on vioittunut, joten mitään ei lisätty. Pyydä lähettämään se uudelleen.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Tämä on liian suuri lähetettäväksi. Nuottitiedosto saa olla 25 Mt, ja settilistassa saa olla 200 nuottitiedostoa.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Sinulle lähetettyjä ei voitu ladata. Päivitä ne tai yritä myöhemmin uudelleen.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Yhdisty muusikkoon koodilla. Sitten voitte lähettää toisillenne kappaleita ja settilistoja.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Tilisi on tällä tietokoneella: vain tämän tietokoneen muut tilit voivat käyttää koodia.',
  'The code connects you with one musician. For the next one, make another.':
    'Koodi yhdistää sinut yhteen muusikkoon. Tee seuraavalle uusi.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Lähettämäsi ei ole palvelimella salattuna, jotta siitä tehdyt ilmoitukset voidaan tutkia. Se on siellä enintään 30 päivää.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Tilisi on tällä tietokoneella, ja niin on tämä ilmoituskin: kukaan ei käsittele sitä. Meidät tavoittaa osoitteesta {supportEmail}.',
  'Terms of use': 'Käyttöehdot',
  'Songs and setlists that other musicians send you appear here.':
    'Muiden muusikoiden sinulle lähettämät kappaleet ja settilistat tulevat tähän.',
  'The report was stored on this computer.': 'Ilmoitus tallennettiin tälle tietokoneelle.',
  'Add a band': 'Lisää bändi',
  'Deleted bands': 'Poistetut bändit',
  'Description|band': 'Kuvaus',
  'Leave band': 'Poistu bändistä',
  'Delete band': 'Poista bändi',
  'Create invite': 'Luo kutsu',
  'Another code': 'Toinen koodi',
  'No members yet.': 'Ei vielä jäseniä.',
  'Each member is asked the same, and you can restore the band later.':
    'Jokaiselta jäseneltä kysytään samaa, ja voit palauttaa bändin myöhemmin.',
  "Band '{bandName}' was deleted by its owner": 'Omistaja poisti bändin ”{bandName}”',
  'An invite code has six characters. Please check it.': 'Kutsukoodissa on kuusi merkkiä. Tarkista se.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Tilisi on tällä tietokoneella: voit liittyä vain sen muiden tilien bändeihin.',
  '{role}: one musician can join with this code.': '{role}: yksi muusikko voi liittyä tällä koodilla.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Muuttaa bändin kaikkia kappaleita ja settilistoja, kutsuu ja poistaa jäseniä.',
  'For those who play in the band: reads all songs and setlists.':
    'Bändissä soittaville: lukee kaikki kappaleet ja settilistat.',
  'For guests and technicians: reads the same, and never leads.':
    'Vieraille ja teknikoille: lukee samat, mutta ei koskaan vedä.',
  '{name} joins the band with her account at once.': '{name} tulee bändiin heti omalla tilillään.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Nuotit eivät ole vielä tällä laitteella. Yritä uudelleen, kun ne avautuvat täällä.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ ja ♯ koskevat vain sinua. Sävellaji ja capo muuttavat kappaleen koko bändiltä.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ ja ♯ koskevat vain sinua. Bändin hoitaja päättää sävellajin ja capon.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Bändi ei voinut ottaa vastaan muutostasi kappaleeseen ”{title}”: roolisi ei salli sitä. Kirjoittamasi on kirjastossasi.',
  'You have left {bandName}.': 'Olet poistunut bändistä {bandName}.',
  'Share “{title}” with {bandName}?': 'Jaetaanko ”{title}” bändille {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Bändi saa settilistan kappaleineen, mutta ei näitä:',
  'The other members cannot read {titles}.': 'Muut jäsenet eivät voi lukea näitä: {titles}.',
  'It is a song of another band': 'Kappale kuuluu toiselle bändille',
  'The pages of the sheet stay with you': 'Nuottisivut jäävät sinulle',
  'Take “{title}” out of {bandName}?': 'Otetaanko ”{title}” pois bändistä {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Se palaa tekijälleen, ja muut jäsenet menettävät sen. Kappaleet jäävät bändille.',
  'Take out|setlist': 'Ota pois',
  '“{title}” is now a setlist of {bandName}.': '”{title}” on nyt settilista bändissä {bandName}.',
} satisfies Translations
