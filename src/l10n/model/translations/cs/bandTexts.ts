/*
 * Supplies the Czech wording for playing and sharing with others: bands and their members, invite
 * and connect codes, live sessions, shared songs and setlists, blocking and reporting. Like a
 * dictionary, it pairs English source text with Czech text in a single constant object and runs no
 * logic of its own. Longer messages build on the short labels beside them, since they quote button
 * and tab names that the user has to find on screen. The import serves type checking only, through
 * the satisfies clause at the end, which checks the entries without replacing the object's own
 * inferred type by Translations.
 */
import type { Translations } from '../../messages.ts'

/**
 * Czech inflects names, so many values set the name apart from the grammar: 'Block {name}?'
 * becomes “Zablokovat? ({name})”, and with {name} = Jana it gives “Zablokovat? (Jana)”, with no
 * case ending needed. The part after “|” separates uses of the same English and never appears in
 * the Czech, even where two uses, like 'Remove from band|library' and 'Remove from band|band
 * songs', now share one translation. Keys differing only in case or punctuation, such as 'New
 * Band' and 'New band', are separate entries. ' - offline' starts with a space on both sides.
 * Renaming 'Follow leader' or Connect means updating the messages that quote them.
 */
export default {
  '1 hour': '1 hodina',
  '24 hours': '24 hodin',
  '30 days': '30 dní',
  '6-char code (e.g. AB23YZ)': 'Kód, 6 znaků (např. AB23YZ)',
  '7 days': '7 dní',
  'A live session is already active for {band}. Join it now?': 'V kapele {band} už se hraje živě. Přidat se?',
  Accept: 'Přijmout',
  'Accept and continue': 'Souhlasím, pokračovat',
  'Active Live sessions': 'Právě se hraje živě',
  'Add member': 'Přidat člena',
  Admin: 'Správce',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Všechny písně a setlisty kapely se označí jako smazané spolu s ní. Obnovení kapely obnoví i je.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Všechny písně a setlisty kapely hned zmizí z tohoto zařízení. Nelze vrátit.',
  'All bands': 'Všechny kapely',
  'Also block this account': 'Účet i zablokovat',
  'Also remove from band?': 'Odebrat i z kapely?',
  Approve: 'Souhlasit',
  'Ask the current leader to hand leadership over to you': 'Požádat vedoucího, aby vám předal vedení',
  Band: 'Kapela',
  "Band '{bandName}' deleted": 'Kapela „{bandName}“ smazána',
  'Band filter: {name}': 'Filtr kapely: {name}',
  'Band list': 'Seznam kapel',
  'Band members|general': 'Členové kapel',
  'Band name|band': 'Název kapely',
  'Band real-time sync is disabled — please update the app.':
    'Okamžitá synchronizace kapely je vypnutá. Aktualizujte aplikaci.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Setlisty a nastavení kapely spravujete na zařízení, které odesílá. Nebo přepněte toto zařízení na obousměrnou synchronizaci.',
  'Band songs': 'Písně kapely',
  'Bands|general': 'Kapely',
  'Before you share': 'Než začnete sdílet',
  Block: 'Zablokovat',
  'Block {name}?': 'Zablokovat? ({name})',
  'Blocked accounts': 'Blokované účty',
  'Blocked accounts…': 'Blokované účty…',
  'Blocking failed. Check your connection and try again.':
    'Zablokování se nepodařilo. Zkontrolujte připojení a zkuste to znovu.',
  'Cancel request': 'Zrušit žádost',
  'Change role': 'Změnit roli',
  Connect: 'Spojit',
  'Connect with a musician': 'Spojit se s muzikantem',
  'Connected with {name}.': 'Spojeno: {name}.',
  'Connection (optional)': 'Kontakt (nepovinný)',
  'Contact email': 'Kontaktní e-mail',
  'Copied to your library': 'Zkopírováno do knihovny',
  'Copy code': 'Kopírovat kód',
  'Could not end the live session.': 'Živé hraní se nepodařilo ukončit.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Nešlo ukončit: už nevedete. Ukončit to může ten, kdo vede teď.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Propojení se nepodařilo. Zkontrolujte připojení a oprávnění v kapele a zkuste to znovu.',
  'Could not send the request. You may already have a pending request.':
    'Žádost se nepodařilo odeslat. Možná ještě čeká ta předchozí.',
  'Could not send the share. Check your connection and try again.':
    'Nepodařilo se odeslat. Zkontrolujte připojení a zkuste to znovu.',
  'Could not start the live session.': 'Živé hraní se nepodařilo začít.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Vybrané písně sdílené s {bandNames}: {count}. Smazáním zmizí jen z vaší knihovny. V kapelách zůstanou v poslední sdílené podobě.',
  'Create new live session': 'Nové živé hraní',
  'Create new live session for {band}': 'Nové živé hraní kapely {band}',
  Decline: 'Odmítnout',
  'Decline and block': 'Odmítnout a zablokovat',
  'Delete band…': 'Smazat kapelu…',
  "Delete band '{bandName}'?": 'Smazat kapelu „{bandName}“?',
  'Delete band content': 'Smazat obsah kapely',
  'Delete band content with the band': 'Smazat obsah i s kapelou',
  Disconnect: 'Odpojit',
  'Disconnect and block': 'Odpojit a zablokovat',
  'Disconnect from {name}?': 'Odpojit? ({name})',
  'Disconnecting failed. Check your connection and try again.':
    'Odpojení se nepodařilo. Zkontrolujte připojení a zkuste to znovu.',
  'Display name': 'Zobrazované jméno',
  'Don’t remind me again': 'Už nepřipomínat',
  'Edit member': 'Upravit člena',
  'e.g. Vocals, Bass, Keys': 'např. zpěv, basa, klávesy',
  'End session': 'Ukončit hraní',
  'End the live session for everyone': 'Ukončit živé hraní pro všechny',
  "Enter someone's code": 'Zadat kód od někoho',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Každá píseň kapely, kterou ještě můžete číst, se zkopíruje do vaší knihovny jako samostatná. Setlisty kapely nezůstanou.',
  'Expires {when}': 'Platí do {when}',
  'Filter bands …': 'Filtrovat kapely…',
  'Filter by band': 'Filtr kapely',
  'Follow leader': 'Sledovat vedoucího',
  'Following the leader': 'Sleduje vedoucího',
  'From {senderName}': 'Od: {senderName}',
  'Generate a code to share': 'Vytvořit kód k předání',
  'Harassment or hate': 'Obtěžování nebo nenávist',
  'Illegal content or copyright infringement': 'Nelegální obsah nebo porušení autorských práv',
  'Incoming shares': 'Přijaté',
  'Invite code': 'Kód pozvánky',
  'Invite code has expired.': 'Platnost pozvánky vypršela.',
  'Invite code is invalid or already used.': 'Kód pozvánky je neplatný nebo už použitý.',
  'Invite service is unavailable in this environment.': 'Pozvánky tu nejsou dostupné.',
  'Invite to band': 'Pozvat do kapely',
  'Join a band': 'Přidat se ke kapele',
  'Join a band with an invite code': 'Přidat se ke kapele kódem pozvánky',
  'Join session': 'Přidat se',
  "Join the leader's live session — your app follows their song and transport":
    'Přidat se k živému hraní: aplikace sleduje píseň a přehrávání vedoucího',
  'Jump back to the song the leader is currently on': 'Vrátit se k písni, u které je vedoucí',
  'Keep as personal copies': 'Nechat si kopie',
  'Keep in band': 'Nechat v kapele',
  'Known musicians': 'Známí muzikanti',
  Leader: 'Vedoucí',
  'Leader appears offline': 'Vedoucí je zřejmě offline',
  'Leader: {name}': 'Vede: {name}',
  'Leave band …': 'Opustit kapelu…',
  "Leave band '{bandName}'?": 'Opustit kapelu „{bandName}“?',
  'Leave or end your current live session before joining another.':
    'Než se přidáte jinam, opusťte nebo ukončete současné živé hraní.',
  'Leave session': 'Opustit hraní',
  'Leave the live session — you stop following the leader, the session continues':
    'Opustit živé hraní. Přestanete sledovat vedoucího, ostatní pokračují',
  'Live: {name} is leading': 'Živě: vede {name}',
  'Live session': 'Živé hraní',
  Member: 'Člen',
  "Member '{name}' added": 'Přidáno do kapely: {name}',
  "Member '{name}' removed": 'Odebráno: {name}',
  Members: 'Členové',
  'More actions': 'Další možnosti',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} se s vámi už nemůže spojit, nic vám poslat ani vás přidat do kapely, a vy také ne. Vaše spojení skončí a co ještě čeká na přijetí, se stáhne zpět. {name} se to nedozví. Společné kapely zůstanou, jak jsou; můžete je opustit.',
  '{name} is blocked.': 'Zablokováno: {name}.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} už s vámi nemá spojení. Nic se neodeslalo.',
  '{name} wants to lead the session': '{name} chce vést',
  'New Band': 'Nová kapela',
  'New band': 'Nová kapela',
  'No active session': 'Teď se živě nehraje',
  'No band': 'Bez kapely',
  'No bands': 'Žádné kapely',
  '(no connection)': '(bez kontaktu)',
  'No connections yet.': 'Zatím žádné kontakty.',
  'No connections yet. Tap Connect to add a musician.':
    'Zatím žádné kontakty. Muzikanta přidáte klepnutím na „Spojit“.',
  'No new shares.': 'Nic nového.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Tato kapela ještě nemá písně. Přidejte je do některého z jejích setlistů, tím se sdílejí.',
  'Not following': 'Nesleduje',
  'Observer only — viewers cannot start a session.': 'Jen pro diváky: živé hraní začít nemůžete.',
  ' - offline': ' - offline',
  'offline · no live connectivity': 'offline · bez živého spojení',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Jeden z vybraných kontaktů už s vámi není spojený. Nic se neodeslalo.',
  'online · no peers visible': 'online · nikdo další není vidět',
  'online · peers visible': 'online · ostatní jsou vidět',
  "Only the band's owner can do this.": 'To může jen vlastník kapely.',
  "Only the band's owner or admin can do this.": 'To může jen vlastník nebo správce kapely.',
  Paused: 'Pauza',
  Playing: 'Hraje',
  'Read the full terms': 'Přečíst celé podmínky',
  'Read-only band song': 'Píseň kapely jen pro čtení',
  'Refresh connections': 'Obnovit kontakty',
  'Refresh incoming shares': 'Obnovit přijaté',
  Reject: 'Odmítnout',
  'Relink to a library song': 'Propojit s písní z knihovny',
  'Remove from band?': 'Odebrat z kapely?',
  'Remove from band|band songs': 'Odebrat z kapely',
  'Remove from band|library': 'Odebrat z kapely',
  'Remove member': 'Odebrat člena',
  'Remove member?': 'Odebrat člena?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name}: odebrat z kapely? Přístup skončí okamžitě.',
  'Remove session member': 'Odebrat z živého hraní',
  'Remove|song': 'Odebrat',
  'Report…': 'Nahlásit…',
  'Report {name}': 'Nahlásit: {name}',
  'Request session lead': 'Požádat o vedení',
  'Required — the name shown in this band': 'Povinné: jméno zobrazené v této kapele',
  'Restore this archived band to the active list': 'Vrátit tuto archivovanou kapelu do seznamu',
  'Role / instrument': 'Role / nástroj',
  'Role for the invitee': 'Role pozvaného člena',
  'Search connections…': 'Hledat kontakt…',
  'Select a band from the sidebar, or create one.': 'Vyberte kapelu ze seznamu, nebo založte novou.',
  'Send report|member': 'Odeslat hlášení',
  'Send|share': 'Odeslat',
  'Sexual or violent content': 'Sexuální nebo násilný obsah',
  'Share "{name}"': 'Sdílet „{name}“',
  'Share setlist': 'Sdílet setlist',
  'Share setlist "{name}"': 'Sdílet setlist „{name}“',
  'Share song': 'Sdílet píseň',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Kód předejte jakoukoli cestou, které věříte. Použít ho může každý, kdo ho má.',
  'Share|general': 'Sdílet',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Díky sdílení, spojením a kapelám si můžete s ostatními vyměňovat písně, setlisty a poznámky. Pokračováním přijímáte podmínky používání Versaloom. Ve zkratce: sdílejte jen to, co sdílet smíte, nic nelegálního, sexuálního, nenávistného ani násilného, a nepište lidem, kteří o to nestojí. Kdykoli můžete nahlásit obsah nebo zablokovat účet; hlášení prověřujeme do 24 hodin.',
  'Sharing is suspended for your account. Please contact support.':
    'Sdílení je pro váš účet pozastavené. Napište podpoře.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Zobrazí kartu „Kapely“ s členy a živým hraním. Po vypnutí se karta jmenuje „Lidé“ a má jen známé muzikanty, se kterými sdílíte.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Šest znaků, velká i malá písmena. Na pomlčkách nezáleží.',
  'Snap to leader': 'Zpět k vedoucímu',
  'Something else': 'Něco jiného',
  'Song no longer available': 'Píseň už není dostupná',
  'Source in trash': 'Zdroj v koši',
  'Spam or unwanted contact': 'Spam nebo nechtěný kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Začněte živé hraní: vedete a ostatní vás sledují',
  'Start live session': 'Začít živé hraní',
  'Syncing band song…': 'Synchronizace písně kapely…',
  'Take over': 'Převzít',
  'Take over leadership — only available when the leader looks offline':
    'Převzít vedení. Jde to, jen když je vedoucí zřejmě offline',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Napište nám, co je špatně. Každé hlášení prověříme do 24 hodin. {name} se nedozví, od koho je.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Díky, hlášení je odeslané. Prověříme ho do 24 hodin.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Šifrovací klíč kapely na toto zařízení ještě nedorazil. Přijde, jakmile někdo z kapely otevře aktuální verzi Versaloom.',
  "The item you're looking for is no longer available.": 'Tohle už tu není.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Píseň spouští a zastavuje vedoucí. Chcete-li hrát po svém, vypněte „Sledovat vedoucího“.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Píseň z knihovny, ze které tahle vychází, je v koši. Kapela dál vidí poslední sdílenou verzi. Nové úpravy se k ní dostanou, až píseň obnovíte, propojíte s jinou nebo ji z kapely odeberete.',
  'The report could not be sent. Check your connection and try again.':
    'Hlášení se nepodařilo odeslat. Zkontrolujte připojení a zkuste to znovu.',
  'The report includes the shared content, so we can see what you saw.':
    'K hlášení se přikládá sdílený obsah, abychom viděli totéž co vy.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Server pro sdílení teď není dostupný. Pokud je to vývojářské sestavení, nasaďte Edge funkci direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Tento setlist kapely můžete jen číst. Měnit ho může vlastník nebo správce kapely.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Tento kontakt už s vámi není spojený, takže ho nelze přidat do kapely.',
  '“{title}” is now the source for this band song': 'Zdrojem této písně kapely je teď „{title}“',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    'Píseň „{title}“ je sdílená v kapele {bandName}. Smazáním zmizí jen z vaší knihovny. V kapele zůstane v poslední sdílené podobě.',
  '“{title}” removed from {bandName}': 'Píseň „{title}“ odebrána z kapely {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    'Píseň „{title}“ zmizí ze setlistů kapely {bandName} a přestane se sdílet. Členové kapely ji už neuvidí. Vaše vlastní zůstane v knihovně.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Tato píseň není v žádném setlistu kapely. Ostatní při živém hraní ji nevidí.',
  'Too many attempts. Please wait a moment.|invite': 'Příliš mnoho pokusů. Chvilku počkejte.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Příliš mnoho pozvánek najednou. Počkejte minutu a zkuste to znovu.',
  'Transfer band ownership': 'Předat kapelu',
  Unblock: 'Odblokovat',
  'Unblocking failed. Check your connection and try again.':
    'Odblokování se nepodařilo. Zkontrolujte připojení a zkuste to znovu.',
  'Unknown account': 'Neznámý účet',
  Validity: 'Platnost',
  Viewer: 'Divák',
  'Waiting for the current leader to respond…': 'Čeká se na odpověď vedoucího…',
  'What happened? (optional)': 'Co se stalo? (nepovinné)',
  'What should happen to the songs and setlists this band contains?':
    'Co se má stát s písněmi a setlisty této kapely?',
  '(you)': '(vy)',
  'You are leading.': 'Vedete.',
  'You are now a member of this band.': 'Teď patříte do této kapely.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Kdo při živém hraní sleduje vedoucího, nemůže vytvářet, importovat ani upravovat písně. Požádejte o vedení, nebo živé hraní opusťte.',
  "You can't redeem your own invite.": 'Vlastní pozvánku použít nemůžete.',
  'You do not have permission for this action.': 'K tomu nemáte oprávnění.',
  "You don't have permission to redeem invites.": 'Nemáte oprávnění používat pozvánky.',
  'You have not blocked anyone.': 'Nikoho neblokujete.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Zmizíte si navzájem ze seznamu „Lidé“ a nebudete si moci nic posílat, dokud se znovu nespojíte novým kódem.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Souhlas se nepodařilo uložit. Zkontrolujte připojení a zkuste to znovu.',
  'Your connect code': 'Váš kód pro spojení',
  "Your role in this band doesn't allow this action.": 'Vaše role v této kapele to nedovoluje.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'S účtem můžete posílat písně a setlisty jiným muzikantům a dostávat je od nich.',
  'This is your own code. The other musician enters it.': 'To je váš vlastní kód. Zadává ho ten druhý.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Je to poškozené, takže se nic nepřidalo. Požádejte o nové poslání.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Na poslání je to moc velké. Noty mohou mít nejvýš 25 MB a setlist nejvýš 200 písní s notami.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Co vám kdo poslal, se nepodařilo načíst. Obnovte seznam, nebo to zkuste později.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Spojte se kódem s jiným muzikantem. Pak si můžete posílat písně a setlisty.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Váš účet existuje jen na tomto počítači: kód mohou použít jen jiné účty tohoto počítače.',
  'The code connects you with one musician. For the next one, make another.':
    'Kód vás spojí s jedním člověkem. Pro dalšího vytvořte nový.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Co pošlete, není na serveru šifrované, aby šlo prověřit případná hlášení. Zůstane tam nejvýš 30 dní.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Váš účet existuje jen na tomto počítači, a toto hlášení také: nikdo ho neprověřuje. Nám můžete napsat na {supportEmail}.',
  'Terms of use': 'Podmínky používání',
  'Songs and setlists that other musicians send you appear here.':
    'Tady se objeví písně a setlisty od jiných muzikantů.',
  'The report was stored on this computer.': 'Hlášení se uložilo na tomto počítači.',
  'Add a band': 'Přidat kapelu',
  'Deleted bands': 'Smazané kapely',
  'Description|band': 'Popis',
  'Leave band': 'Opustit kapelu',
  'Delete band': 'Smazat kapelu',
  'Create invite': 'Vytvořit pozvánku',
  'Another code': 'Další kód',
  'No members yet.': 'Zatím žádní členové.',
  'Each member is asked the same, and you can restore the band later.':
    'Každý člen dostane stejnou otázku a kapelu lze později obnovit.',
  "Band '{bandName}' was deleted by its owner": 'Kapelu „{bandName}“ smazal její vlastník',
  'An invite code has six characters. Please check it.': 'Kód pozvánky má šest znaků. Zkontrolujte ho.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Váš účet existuje jen na tomto počítači: přidat se můžete jen ke kapelám jiných účtů tohoto počítače.',
  '{role}: one musician can join with this code.': '{role}: s tímto kódem se může přidat jeden člověk.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Mění všechny písně a setlisty kapely, zve a odebírá členy.',
  'For those who play in the band: reads all songs and setlists.':
    'Pro ty, kdo v kapele hrají: čte všechny písně a setlisty.',
  'For guests and technicians: reads the same, and never leads.':
    'Pro hosty a techniky: čte totéž, ale nikdy nevede.',
  '{name} joins the band with her account at once.': '{name} se do kapely přidá hned i s účtem.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Noty ještě nejsou na tomto zařízení. Zkuste to znovu, až se tu otevřou.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ a ♯ platí jen pro vás. Tónina a kapodastr změní píseň pro celou kapelu.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ a ♯ platí jen pro vás. Tóninu a kapodastr určuje ten, kdo kapelu spravuje.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Kapela nepřijala vaši změnu písně „{title}“: vaše role to nedovoluje. Co jste napsali, máte v knihovně.',
  'You have left {bandName}.': 'Už nejste v kapele {bandName}.',
  'Share “{title}” with {bandName}?': 'Sdílet „{title}“ s kapelou {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'Kapela dostane setlist s písněmi, ale bez těchto:',
  'The other members cannot read {titles}.': 'Ostatní členové nemohou číst: {titles}.',
  'It is a song of another band': 'Je to píseň jiné kapely',
  'The pages of the sheet stay with you': 'Stránky not zůstanou u vás',
  'Take “{title}” out of {bandName}?': 'Vzít setlist „{title}“ z kapely {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Setlist se vrátí tomu, kdo ho sestavil, a ostatní členové o něj přijdou. Písně zůstanou kapele.',
  'Take out|setlist': 'Vzít zpět',
  '“{title}” is now a setlist of {bandName}.': '„{title}“ je teď setlist kapely {bandName}.',
} satisfies Translations
