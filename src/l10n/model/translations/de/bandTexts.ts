/*
 * Supplies German interface wording for bands, live sessions, sharing between musicians, contacts,
 * blocking and reporting. The table is plain data: the English sentence is the key and the German
 * sentence is the value, so no separate message ids exist and a change to the English wording
 * means renaming the key here too. Names in braces are slots for runtime values, and they carry
 * the same name on both sides even where German word order moves them. The import is type-only and
 * vanishes at build time, which leaves a module without runtime dependencies. Wording that has to
 * change with a number sits in countedTexts.ts as objects with several forms.
 */
import type { Translations } from '../../messages.ts'

/**
 * A part after "|" in a key tells apart uses of the same English text and stays out of the German:
 * "Remove from band|library" and "Remove from band|band songs" may diverge later though both now
 * read alike. Keys differ by case and quote style, so "New Band" and "New band" are two entries.
 * Labels quoted inside sentences, such as „Der Leitung folgen“ and „Verbinden“, must change
 * together with their own entries. Putting "der Band" before a name keeps the grammar independent
 * of it: title Intro and bandName Nord give „Intro“ mit der Band „Nord“ teilen? The closing
 * satisfies checks the shape yet keeps the literal keys in the type.
 */
export default {
  '1 hour': '1 Stunde',
  '24 hours': '24 Stunden',
  '30 days': '30 Tage',
  '6-char code (e.g. AB23YZ)': 'Code mit 6 Zeichen (z. B. AB23YZ)',
  '7 days': '7 Tage',
  'A live session is already active for {band}. Join it now?':
    'In der Band „{band}“ läuft schon eine Live-Session. Mitspielen?',
  Accept: 'Annehmen',
  'Accept and continue': 'Zustimmen und weiter',
  'Active Live sessions': 'Laufende Live-Sessions',
  'Add member': 'Mitglied hinzufügen',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Alle Songs und Setlisten der Band werden mit ihr gelöscht. Holst du die Band zurück, sind auch sie wieder da.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Alle Songs und Setlisten der Band verschwinden sofort von diesem Gerät. Das lässt sich nicht rückgängig machen.',
  'All bands': 'Alle Bands',
  'Also block this account': 'Dieses Konto auch blockieren',
  'Also remove from band?': 'Auch aus der Band entfernen?',
  Approve: 'Abgeben',
  'Ask the current leader to hand leadership over to you': 'Bittet darum, dass du die Leitung bekommst',
  Band: 'Band',
  "Band '{bandName}' deleted": 'Die Band „{bandName}“ ist gelöscht',
  'Band filter: {name}': 'Band: {name}',
  'Band list': 'Liste der Bands',
  'Band members|general': 'Bandmitglieder',
  'Band name|band': 'Name der Band',
  'Band real-time sync is disabled — please update the app.':
    'Der Abgleich mit Bands ist abgeschaltet. Bitte aktualisiere die App.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Setlisten und Einstellungen der Band änderst du auf dem Gerät, das sendet. Oder du stellst dieses hier auf „In beide Richtungen“.',
  'Band songs': 'Songs der Band',
  'Bands|general': 'Bands',
  'Before you share': 'Bevor du teilst',
  Block: 'Blockieren',
  'Block {name}?': '{name} blockieren?',
  'Blocked accounts': 'Blockierte Konten',
  'Blocked accounts…': 'Blockierte Konten …',
  'Blocking failed. Check your connection and try again.':
    'Blockieren fehlgeschlagen. Prüfe deine Verbindung und versuche es noch einmal.',
  'Cancel request': 'Anfrage zurückziehen',
  'Change role': 'Rolle ändern',
  Connect: 'Verbinden',
  'Connect with a musician': 'Mit jemandem verbinden',
  'Connected with {name}.': 'Du bist jetzt mit {name} verbunden.',
  'Connection (optional)': 'Kontakt (freiwillig)',
  'Contact email': 'E-Mail',
  'Copied to your library': 'In deine Bibliothek kopiert',
  'Copy code': 'Code kopieren',
  'Could not end the live session.': 'Die Live-Session ließ sich nicht beenden.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Die Session ließ sich nicht beenden: Du leitest sie nicht mehr. Wer sie jetzt leitet, kann es.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Verbinden fehlgeschlagen. Prüfe deine Verbindung und deine Rolle in der Band und versuche es noch einmal.',
  'Could not send the request. You may already have a pending request.':
    'Die Anfrage ließ sich nicht senden. Vielleicht läuft schon eine von dir.',
  'Could not send the share. Check your connection and try again.':
    'Senden fehlgeschlagen. Prüfe deine Verbindung und versuche es noch einmal.',
  'Could not start the live session.': 'Die Live-Session ließ sich nicht starten.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} der gewählten Songs sind mit anderen geteilt ({bandNames}). Wenn du sie hier löschst, verschwinden nur die aus deiner Bibliothek. Die Bands behalten die letzte geteilte Fassung.',
  'Create new live session': 'Neue Live-Session starten',
  'Create new live session for {band}': 'Live-Session mit der Band {band} starten',
  Decline: 'Ablehnen',
  'Decline and block': 'Ablehnen und blockieren',
  'Delete band…': 'Band löschen …',
  "Delete band '{bandName}'?": 'Die Band „{bandName}“ löschen?',
  'Delete band content': 'Songs und Setlisten löschen',
  'Delete band content with the band': 'Songs und Setlisten mit der Band löschen',
  Disconnect: 'Trennen',
  'Disconnect and block': 'Trennen und blockieren',
  'Disconnect from {name}?': 'Die Verbindung zu {name} trennen?',
  'Disconnecting failed. Check your connection and try again.':
    'Trennen fehlgeschlagen. Prüfe deine Verbindung und versuche es noch einmal.',
  'Display name': 'Name',
  'Don’t remind me again': 'Nicht mehr daran erinnern',
  'Edit member': 'Mitglied bearbeiten',
  'e.g. Vocals, Bass, Keys': 'z. B. Gesang, Bass, Keyboard',
  'End session': 'Session beenden',
  'End the live session for everyone': 'Beendet die Live-Session für alle',
  "Enter someone's code": 'Code von jemandem eingeben',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Jeder Song der Band, den du noch lesen kannst, kommt als eigener Song in deine Bibliothek. Ihre Setlisten bleiben nicht.',
  'Expires {when}': 'Gilt bis {when}',
  'Filter bands …': 'Bands filtern …',
  'Filter by band': 'Nach Band filtern',
  'Follow leader': 'Der Leitung folgen',
  'Following the leader': 'Folgt der Leitung',
  'From {senderName}': 'Von {senderName}',
  'Generate a code to share': 'Code erstellen und weitergeben',
  'Harassment or hate': 'Belästigung oder Hass',
  'Illegal content or copyright infringement': 'Verbotenes oder Verletzung von Urheberrechten',
  'Incoming shares': 'Für dich',
  'Invite code': 'Einladungscode',
  'Invite code has expired.': 'Der Einladungscode ist abgelaufen.',
  'Invite code is invalid or already used.': 'Der Einladungscode ist ungültig oder wurde schon benutzt.',
  'Invite service is unavailable in this environment.': 'Einladungen gibt es auf diesem Server nicht.',
  'Invite to band': 'In die Band einladen',
  'Join a band': 'Band beitreten',
  'Join a band with an invite code': 'Mit einem Code einer Band beitreten',
  'Join session': 'Mitspielen',
  "Join the leader's live session — your app follows their song and transport":
    'Mitspielen: Deine App zeigt den Song der Leitung und läuft mit',
  'Jump back to the song the leader is currently on': 'Zurück zu dem Song, bei dem die Leitung gerade ist',
  'Keep as personal copies': 'Als eigene Kopien behalten',
  'Keep in band': 'In der Band lassen',
  'Known musicians': 'Bekannte',
  Leader: 'Leitung',
  'Leader appears offline': 'Die Leitung scheint offline zu sein',
  'Leader: {name}': 'Leitung: {name}',
  'Leave band …': 'Band verlassen …',
  "Leave band '{bandName}'?": 'Die Band „{bandName}“ verlassen?',
  'Leave or end your current live session before joining another.':
    'Verlasse oder beende zuerst deine jetzige Live-Session.',
  'Leave session': 'Session verlassen',
  'Leave the live session — you stop following the leader, the session continues':
    'Verlässt die Live-Session: Du folgst nicht mehr, die anderen spielen weiter',
  'Live: {name} is leading': 'Live: {name} leitet',
  'Live session': 'Live-Session',
  Member: 'Mitglied',
  "Member '{name}' added": '{name} ist jetzt in der Band',
  "Member '{name}' removed": '{name} ist nicht mehr dabei',
  Members: 'Mitglieder',
  'More actions': 'Mehr',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} kann sich nicht mehr mit dir verbinden, dir nichts senden und dich in keine Band aufnehmen, und umgekehrt. Eure Verbindung endet, und was noch nicht angenommen ist, wird zurückgezogen. {name} erfährt davon nichts. Gemeinsame Bands bleiben, wie sie sind; du kannst sie verlassen.',
  '{name} is blocked.': '{name} ist blockiert.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} ist nicht mehr mit dir verbunden. Es wurde nichts gesendet.',
  '{name} wants to lead the session': '{name} möchte die Session leiten',
  'New Band': 'Neue Band',
  'New band': 'Neue Band',
  'No active session': 'Keine Session',
  'No band': 'Keine Band',
  'No bands': 'Keine Bands',
  '(no connection)': '(keine Verbindung)',
  'No connections yet.': 'Noch keine Kontakte.',
  'No connections yet. Tap Connect to add a musician.':
    'Noch keine Kontakte. Tippe auf „Verbinden“, um jemanden hinzuzufügen.',
  'No new shares.': 'Nichts Neues für dich.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Mit dieser Band sind noch keine Songs geteilt. Nimm welche in eine ihrer Setlisten auf, dann haben sie alle.',
  'Not following': 'Folgt nicht',
  'Observer only — viewers cannot start a session.': 'Als Gast kannst du keine Session starten.',
  ' - offline': ' – offline',
  'offline · no live connectivity': 'Offline, keine Verbindung zur Session',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Einer der gewählten Kontakte ist nicht mehr mit dir verbunden. Es wurde nichts gesendet.',
  'online · no peers visible': 'Online, niemand sonst zu sehen',
  'online · peers visible': 'Online, andere sind zu sehen',
  "Only the band's owner can do this.": 'Das kann nur, wem die Band gehört.',
  "Only the band's owner or admin can do this.": 'Das kann nur, wem die Band gehört oder wer sie verwaltet.',
  Paused: 'Angehalten',
  Playing: 'Läuft',
  'Read the full terms': 'Nutzungsbedingungen lesen',
  'Read-only band song': 'Song der Band, nur zum Lesen',
  'Refresh connections': 'Kontakte neu laden',
  'Refresh incoming shares': 'Neu nachsehen, was für dich da ist',
  Reject: 'Ablehnen',
  'Relink to a library song': 'Mit anderem Song verbinden',
  'Remove from band?': 'Aus der Band entfernen?',
  'Remove from band|band songs': 'Aus der Band entfernen',
  'Remove from band|library': 'Aus der Band entfernen',
  'Remove member': 'Mitglied entfernen',
  'Remove member?': 'Mitglied entfernen?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} aus der Band entfernen? Der Zugriff endet sofort.',
  'Remove session member': 'Aus der Session entfernen',
  'Remove|song': 'Entfernen',
  'Report…': 'Melden …',
  'Report {name}': '{name} melden',
  'Request session lead': 'Um die Leitung bitten',
  'Required — the name shown in this band': 'Nötig. So heißt das Mitglied in dieser Band',
  'Restore this archived band to the active list': 'Band aus dem Archiv holen',
  'Role / instrument': 'Rolle / Instrument',
  'Role for the invitee': 'Rolle in der Band',
  'Search connections…': 'Kontakte suchen …',
  'Select a band from the sidebar, or create one.': 'Wähle links eine Band oder lege eine an.',
  'Send report|member': 'Meldung senden',
  'Send|share': 'Senden',
  'Sexual or violent content': 'Sex oder Gewalt',
  'Share "{name}"': '„{name}“ teilen',
  'Share setlist': 'Setliste teilen',
  'Share setlist "{name}"': 'Setliste „{name}“ teilen',
  'Share song': 'Song teilen',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Gib diesen Code nur Leuten, denen du vertraust. Wer ihn hat, kann ihn einlösen.',
  'Share|general': 'Teilen',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Über Kontakte und Bands tauschst du Songs, Setlisten und Notizen mit anderen aus. Wenn du weitermachst, stimmst du den Nutzungsbedingungen von Versaloom zu. Kurz gesagt: Teile nur, was du teilen darfst, nichts Verbotenes, nichts Sexuelles, keinen Hass und keine Gewalt. Schreibe niemandem, der das nicht möchte. Du kannst jederzeit Inhalte melden und Konten blockieren; wir prüfen Meldungen innerhalb von 24 Stunden.',
  'Sharing is suspended for your account. Please contact support.':
    'Mit deinem Konto kannst du gerade nichts teilen. Schreibe bitte an den Support.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Zeigt Bands mit ihren Mitgliedern und Live-Sessions. Ausgeschaltet heißt der Bereich „Kontakte“ und dient nur zum Teilen mit Bekannten.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Sechs Zeichen, groß oder klein. Striche zählen nicht.',
  'Snap to leader': 'Zurück zur Leitung',
  'Something else': 'Etwas anderes',
  'Song no longer available': 'Diesen Song gibt es nicht mehr',
  'Source in trash': 'Song im Papierkorb',
  'Spam or unwanted contact': 'Spam oder unerwünschter Kontakt',
  'Start a live session — you become the leader and other members follow you':
    'Startet eine Live-Session: Du leitest, die anderen folgen dir',
  'Start live session': 'Live-Session starten',
  'Syncing band song…': 'Song der Band wird geholt …',
  'Take over': 'Übernehmen',
  'Take over leadership — only available when the leader looks offline':
    'Übernimmt die Leitung. Das geht nur, wenn sie offline zu sein scheint',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Sag uns, was nicht in Ordnung ist. Wir prüfen jede Meldung innerhalb von 24 Stunden. {name} erfährt nicht, von wem sie kommt.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Danke, deine Meldung ist unterwegs. Wir prüfen sie innerhalb von 24 Stunden.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Der Schlüssel der Band ist noch nicht auf diesem Gerät. Er kommt, sobald jemand aus der Band eine aktuelle Version von Versaloom öffnet.',
  "The item you're looking for is no longer available.": 'Das gibt es nicht mehr.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Die Leitung startet und hält den Song an. Schalte „Der Leitung folgen“ aus, um allein zu spielen.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Der Song dahinter liegt in deinem Papierkorb. Die Band sieht noch die letzte geteilte Fassung. Neues erreicht sie erst, wenn du den Song zurückholst, ihr einen anderen gibst oder ihn entfernst.',
  'The report could not be sent. Check your connection and try again.':
    'Die Meldung ließ sich nicht senden. Prüfe deine Verbindung und versuche es noch einmal.',
  'The report includes the shared content, so we can see what you saw.':
    'Das Geteilte geht mit der Meldung an uns, damit wir sehen, was du gesehen hast.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Teilen ist gerade nicht möglich. In einer Entwicklungsversion fehlt auf dem Server die Funktion direct-connect.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Diese Setliste der Band kannst du nur lesen. Ändern kann sie, wem die Band gehört oder wer sie verwaltet.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Dieser Kontakt ist nicht mehr mit dir verbunden und kann deshalb nicht in die Band.',
  '“{title}” is now the source for this band song': 'Die Band spielt jetzt „{title}“ aus deiner Bibliothek',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '„{title}“ ist mit der Band „{bandName}“ geteilt. Wenn du den Song hier löschst, verschwindet er nur aus deiner Bibliothek. Die Band behält die letzte geteilte Fassung.',
  '“{title}” removed from {bandName}': '„{title}“ aus der Band „{bandName}“ entfernt',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '„{title}“ verschwindet aus den Setlisten der Band „{bandName}“ und wird nicht mehr geteilt. Die anderen sehen den Song dann nicht mehr. Deine eigene Fassung bleibt in deiner Bibliothek.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Dieser Song steht in keiner Setliste der Band. Die anderen in der Session sehen ihn nicht.',
  'Too many attempts. Please wait a moment.|invite': 'Zu viele Versuche. Warte einen Moment.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Zu viele Codes in kurzer Zeit. Warte eine Minute und versuche es noch einmal.',
  'Transfer band ownership': 'Bands übergeben',
  Unblock: 'Nicht mehr blockieren',
  'Unblocking failed. Check your connection and try again.':
    'Freigeben fehlgeschlagen. Prüfe deine Verbindung und versuche es noch einmal.',
  'Unknown account': 'Unbekanntes Konto',
  Validity: 'Gültig',
  Viewer: 'Gast',
  'Waiting for the current leader to respond…': 'Warte auf eine Antwort der Leitung …',
  'What happened? (optional)': 'Was ist passiert? (freiwillig)',
  'What should happen to the songs and setlists this band contains?':
    'Was soll mit den Songs und Setlisten dieser Band geschehen?',
  '(you)': '(du)',
  'You are leading.': 'Du leitest.',
  'You are now a member of this band.': 'Du bist jetzt in dieser Band.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Solange du einer Live-Session folgst, kannst du keine Songs anlegen, importieren oder ändern. Bitte um die Leitung oder verlasse die Session.',
  "You can't redeem your own invite.": 'Deine eigene Einladung kannst du nicht einlösen.',
  'You do not have permission for this action.': 'Das darfst du hier nicht.',
  "You don't have permission to redeem invites.": 'Du darfst keine Einladungen einlösen.',
  'You have not blocked anyone.': 'Du hast niemanden blockiert.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Ihr seht euch dann nicht mehr unter Kontakte und könnt euch nichts mehr senden, bis ihr euch mit einem neuen Code verbindet.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Deine Zustimmung ließ sich nicht speichern. Prüfe deine Verbindung und versuche es noch einmal.',
  'Your connect code': 'Dein Code',
  "Your role in this band doesn't allow this action.": 'Mit deiner Rolle in dieser Band geht das nicht.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Mit einem Konto kannst du anderen Songs und Setlisten senden und welche von ihnen bekommen.',
  'This is your own code. The other musician enters it.':
    'Das ist dein eigener Code. Ihn gibt die andere Person ein.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Das ist beschädigt, deshalb wurde nichts hinzugefügt. Lass es dir noch einmal senden.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Das ist zu groß zum Senden. Noten dürfen bis zu 25 MB haben, eine Setliste bis zu 200 davon.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Was dir andere gesendet haben, ließ sich nicht laden. Sieh noch einmal nach oder versuche es später.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Verbinde dich mit jemandem über einen Code. Dann könnt ihr euch Songs und Setlisten senden.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Dein Konto liegt auf diesem Computer: Nur andere Konten dieses Computers können den Code nutzen.',
  'The code connects you with one musician. For the next one, make another.':
    'Der Code verbindet dich mit einer Person. Für die nächste erstelle einen neuen.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Was du sendest, ist auf dem Server nicht verschlüsselt, damit Meldungen geprüft werden können. Es bleibt dort bis zu 30 Tage.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Dein Konto liegt auf diesem Computer, und diese Meldung auch: Niemand prüft sie. Uns erreichst du unter {supportEmail}.',
  'Terms of use': 'Nutzungsbedingungen',
  'Songs and setlists that other musicians send you appear here.':
    'Hier erscheinen Songs und Setlisten, die dir andere senden.',
  'The report was stored on this computer.': 'Die Meldung wurde auf diesem Computer gespeichert.',
  'Add a band': 'Band hinzufügen',
  'Deleted bands': 'Gelöschte Bands',
  'Description|band': 'Beschreibung',
  'Leave band': 'Band verlassen',
  'Delete band': 'Band löschen',
  'Create invite': 'Code erstellen',
  'Another code': 'Weiterer Code',
  'No members yet.': 'Noch keine Mitglieder.',
  'Each member is asked the same, and you can restore the band later.':
    'Die anderen Mitglieder werden dasselbe gefragt, und du kannst die Band später zurückholen.',
  "Band '{bandName}' was deleted by its owner": 'Die Band „{bandName}“ gibt es nicht mehr',
  'An invite code has six characters. Please check it.':
    'Ein Einladungscode hat sechs Zeichen. Sieh noch einmal nach.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Dein Konto liegt auf diesem Computer: Du kannst nur Bands seiner anderen Konten beitreten.',
  '{role}: one musician can join with this code.': '{role}: Eine Person kann mit diesem Code beitreten.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Ändert alle Songs und Setlisten der Band, lädt ein und entfernt Mitglieder.',
  'For those who play in the band: reads all songs and setlists.':
    'Für alle, die mitspielen: liest alle Songs und Setlisten.',
  'For guests and technicians: reads the same, and never leads.':
    'Für Gäste und Technik: liest dasselbe und leitet nie.',
  '{name} joins the band with her account at once.': '{name} ist mit dem eigenen Konto sofort in der Band.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Die Noten sind noch nicht auf diesem Gerät. Versuche es noch einmal, sobald sie sich hier öffnen lassen.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ und ♯ gelten nur für dich. Tonart und Kapo ändern den Song für die ganze Band.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ und ♯ gelten nur für dich. Tonart und Kapo bestimmt, wer die Band verwaltet.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Die Band konnte deine Änderung an „{title}“ nicht übernehmen: Deine Rolle erlaubt das nicht. Was du geschrieben hast, steht in deiner Bibliothek.',
  'You have left {bandName}.': 'Du hast die Band „{bandName}“ verlassen.',
  'Share “{title}” with {bandName}?': '„{title}“ mit der Band „{bandName}“ teilen?',
  'The band gets the setlist with its songs, but not these:':
    'Die Band bekommt die Setliste mit ihren Songs, aber diese nicht:',
  'The other members cannot read {titles}.': 'Die anderen können das nicht lesen: {titles}.',
  'It is a song of another band': 'Der Song gehört einer anderen Band',
  'The pages of the sheet stay with you': 'Die Seiten der Noten bleiben bei dir',
  'Take “{title}” out of {bandName}?': '„{title}“ aus der Band „{bandName}“ nehmen?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Sie geht an die Person zurück, die sie angelegt hat, und die anderen verlieren sie. Ihre Songs bleiben bei der Band.',
  'Take out|setlist': 'Herausnehmen',
  '“{title}” is now a setlist of {bandName}.': '„{title}“ ist jetzt eine Setliste der Band „{bandName}“.',
} satisfies Translations
