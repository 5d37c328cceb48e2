/*
 * Supplies the Swedish wording for the app's synchronisation texts: sync direction and timing,
 * progress, failures, library repair, safety copies and copying audio over Wi-Fi. It is plain data
 * with no functions or state: each property name is an English text, and its value is the Swedish
 * text to show in its place. Some names end in a bar and a short qualifier, which keeps apart
 * English texts that read alike but are used in different places. Names in braces are slots for
 * values known only at run time, so they appear unchanged on both sides. The import is type-only
 * and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Property names match character for character, so a changed dash, ellipsis, quote or qualifier
 * makes a different entry. “Discard|failed items” and “Discard|temporary changes” are separate
 * though both give “Släng”; the qualifier never enters the Swedish value. Slot names must stay as
 * they are, but the words around them may change: with 3 for {hours}, “{hours} h sedan” reads “3 h
 * sedan”. Some sentences quote other entries, so reword them together: “Synka nu” is the value of
 * “Sync now”, “Båda hållen” that of “Bidirectional”. The folder name “synced_audio” stays
 * untranslated because the user has to find it on disk.
 */
export default {
  'Always sync': 'Synka alltid',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'En annan av dina enheter har reparerat ditt gemensamma bibliotek. Den här väntar tills den har tagit över det.',
  'Ask when files are waiting': 'Fråga när filer väntar',
  'Auto-sync|full': 'Synka automatiskt',
  Bidirectional: 'Båda hållen',
  'Broadcasting on this network': 'Syns på det här nätverket',
  Check: 'Kontrollera',
  'Check library against server': 'Jämför biblioteket med servern',
  'Checking…': 'Kontrollerar…',
  'Cloud sync needed': 'Appen behöver synka',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} av {total} filer: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Den andra enheten gick inte att nå. Kontrollera att båda är på samma wifi och att Versaloom är öppet på den andra.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Servern svarade inte, så ändringarna kunde inte slängas. Enheten tar fortfarande bara emot. Försök igen när du är online.',
  'Counting synced audio…': 'Räknar synkade ljudfiler…',
  'Custom chords': 'Egna ackord',
  'Data from another account': 'Data från ett annat konto',
  'Delete on this device': 'Radera på den här enheten',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Radera för gott på enheten som skickar. Den här följer servern och skulle få tillbaka låten. Eller ställ in den här enheten på båda hållen.',
  'Delete synced audio?': 'Radera synkat ljud?',
  Details: 'Detaljer',
  Device: 'Enhet',
  'Discard failed sync?': 'Släng ändringen som inte synkades?',
  'Discard|failed items': 'Släng',
  'Discard|temporary changes': 'Släng',
  'Display layouts': 'Layouter',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Klart: {copied} kopierade, {upToDate} redan aktuella, {failed} misslyckades',
  'Every 5 min': 'Var 5:e minut',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Alla ljudfiler som har kopierats från din dator tas bort från den här enheten. Tryck på “Synka nu” för att hämta tillbaka dem.',
  'Every hour': 'Varje timme',
  'Everything on this device is on the server.': 'Allt på den här enheten finns på servern.',
  'From {deviceName}': 'Från {deviceName}',
  '{hours}h ago': '{hours} h sedan',
  Idle: 'Vilar',
  'Items not on the server': 'Saknas på servern',
  'just now': 'nyss',
  'Keep and send': 'Behåll och skicka',
  'Keep mine': 'Behåll min',
  'Last sync: {time}': 'Senast synkat: {time}',
  'Library from a device backup': 'Bibliotek från en säkerhetskopia av enheten',
  'Manual — ask for sync': 'Manuellt, fråga mig',
  'Manual — never ask': 'Manuellt, fråga aldrig',
  '{minutes}m ago': '{minutes} min sedan',
  'Never ask': 'Fråga aldrig',
  'No devices reported yet.': 'Inga enheter har hörts av ännu.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Ingen nätverksanslutning. Synkningen fortsätter när du är online igen.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Ingen annan enhet svarade på det här wifinätet. Öppna Versaloom på enheten som har filen, och kontrollera att båda är på samma nätverk.',
  'Not now|sync': 'Inte nu',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Inte synkad hit ännu. Tryck på synkknappen, eller be en bandmedlem öppna appen.',
  'Not synced yet': 'Inte synkat ännu',
  'Nothing to review.': 'Inget att granska.',
  'Once a day': 'En gång om dagen',
  'Once a month': 'En gång i månaden',
  'Once a week': 'En gång i veckan',
  'Other data': 'Andra data',
  'Preparing…': 'Förbereder…',
  'Receive only': 'Bara ta emot',
  'Receive only — a mirror of your library': 'Tar bara emot: en spegling av ditt bibliotek',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Bara ta emot är pausat: ingen annan enhet på kontot skickar ändringar. Tills dess både skickar och tar enheten emot.',
  'Remove & sync now': 'Ta bort och synka nu',
  Retry: 'Försök igen',
  'Retry all': 'Försök igen med alla',
  'Review differences': 'Granska skillnader',
  'Review|differing files': 'Granska',
  'Review|library check': 'Granska',
  'Searching for a paired desktop on this Wi-Fi…': 'Söker efter din dator på det här wifinätet…',
  '{seconds}s ago': '{seconds} s sedan',
  'Send only': 'Bara skicka',
  'Setlist entries|kind of data': 'Setlistornas låtar',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Visa ett meddelande när en enhet på det här wifinätet har filer som saknas här. Stäng av om du vill synka själv och aldrig bli tillfrågad.',
  'Song tags': 'Låtarnas taggar',
  'Starting local server…': 'Startar lokal server…',
  'Switch to bidirectional': 'Byt till båda hållen',
  Sync: 'Synkning',
  'Sync automatically': 'Synka automatiskt',
  'Sync direction|full': 'Synkriktning',
  'Sync is disabled — please update the app.': 'Synkningen är avstängd. Uppdatera appen.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Du synkar manuellt. Appen behöver synka med molnet. Synka nu?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Du synkar manuellt. Det här kräver att appen först synkar med molnet. Synka nu?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Du synkar manuellt. För att låsa upp krypteringen behöver appen synka med molnet. Synka nu?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Du synkar manuellt. Du är online igen och har ändringar som väntar. Synka nu?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Du synkar manuellt. Det finns ändringar att ladda upp. Synka nu?',
  'Sync now': 'Synka nu',
  'Sync over Wi-Fi now': 'Synka via wifi nu',
  'Sync service is currently unavailable. Please try again later.':
    'Synktjänsten är inte tillgänglig just nu. Försök igen senare.',
  'Sync settings': 'Synkinställningar',
  'Syncing… {done} of {total}': 'Synkar… {done} av {total}',
  'Syncing…|general': 'Synkar…',
  'Take theirs': 'Ta den andra',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Tillfällig ändring: enheten tar bara emot och följer servern. Nästa synkning återställer serverns version.',
  'Temporary changes on this device': 'Tillfälliga ändringar på enheten',
  'The last sync came to a halt. The next one goes on from there.':
    'Den senaste synkningen stannade av. Nästa fortsätter därifrån.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Den senaste synkningen misslyckades. Inget har gått förlorat: nästa fortsätter därifrån.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Det gick inte att bekräfta att den andra enheten är din. Kontrollera att datum och tid stämmer på båda och försök igen.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Den andra enheten är inloggad på ett annat konto. Logga in båda på samma konto och försök igen.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Den andra enheten har en annan version av Versaloom. Uppdatera båda till samma version och försök igen.',
  'The server did not take some changes. They are kept and sent again.':
    'Servern tog inte emot alla ändringar. De är sparade och skickas igen.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Filerna skiljer sig mellan dina enheter. Välj vilken kopia du vill behålla. Den andra försvinner från den här enheten.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'De är krypterade med en nyckel som den här enheten inte har, så de syns inte här, varken i biblioteket eller i papperskorgen. Inget är raderat: de ligger kvar på servern som de är. Om en annan av dina enheter fortfarande visar dem öppnar du Versaloom där och synkar. En enhet som kan läsa dem laddar upp dem igen, och då syns de här också.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Den här enheten tar bara emot och följer servern. Ställ in den på båda hållen för att göra ändringen.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Enheten är inställd på att bara ta emot: den hämtar ditt bibliotek men laddar inte upp ändringar, så den kan inte skriva över dina andra enheter. Du kan ändra det i synkinställningarna.',
  '"{title}" is back: another device had changed it.':
    '“{title}” är tillbaka: en annan enhet hade ändrat den.',
  'Upload to server': 'Ladda upp till servern',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom kan inte använda sin mapp för synkat ljud: en fil med samma namn är i vägen. Byt namn på eller ta bort “synced_audio” i appens dokumentmapp och starta om Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Kopiera nya filer automatiskt när en enhet med ditt bibliotek finns på det här wifinätet, utan att fråga varje gång.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'När det här är på erbjuder datorn sina länkade ljudfiler till andra enheter på samma wifi. Båda måste vara på samma nätverk och ha det här på. Filerna kopieras direkt: inget lämnar ditt lokala nätverk.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wifisynkningen är pausad tills mappen för synkat ljud går att använda igen (se ovan). Versaloom kontrollerar det med ett par minuters mellanrum.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wifisynkning går inte just nu på den här enheten. Om det fortsätter kan du skicka en rapport under Inställningar → Om.',
  'Wi-Fi sync settings': 'Inställningar för wifisynkning',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wifisynkningen förblir manuell. Du kan slå på frågorna igen under Inställningar → Underhåll → Wifisynkning.',
  'WLAN sync': 'Wifisynkning',
  'Your copy': 'Din kopia',
  'Your session has ended. Sign in again to go on syncing.':
    'Du är inte inloggad längre. Logga in igen för att fortsätta synka.',
  'Your songs are not synced yet: this device cannot open them.':
    'Dina låtar synkas inte ännu: den här enheten kan inte öppna dem.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Du synkar manuellt, så dina bandmedlemmar ser ändringen först när du har synkat.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'En säkerhetskopia av det nuvarande biblioteket blir kvar på enheten. Du kan gå tillbaka till den.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Avbryt och synka först om du vill behålla dem. Om du fortsätter sparas en säkerhetskopia av dem på enheten.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'En annan av dina enheter hann före: den har reparerat biblioteket. Inget ändrades härifrån.',
  'Fetching your library from the server…': 'Hämtar ditt bibliotek från servern…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Hittar det som finns på den här enheten men saknas på servern, och därmed på dina andra enheter. Inget ändras innan du har bestämt.',
  'It belongs to another account that was signed in here.': 'Hör till ett annat konto som var inloggat här.',
  'Keep them…': 'Behåll dem…',
  'Leave them here': 'Låt dem ligga kvar här',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Ingen säkerhetskopia kunde göras, så inget har ändrats. Finns det tillräckligt med plats?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Inget går förlorat. Du kan fortsätta spela under tiden.',
  'Once you are signed in, the devices of your account stand here.':
    'När du har loggat in står ditt kontos enheter här.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Bara ta emot börjar med nästa synkning, när det som ändrats här har skickats.',
  'Repairing your library': 'Reparerar ditt bibliotek',
  'Safety copies': 'Säkerhetskopior',
  'Take back now': 'Ta tillbaka nu',
  'The server did not take it.': 'Servern tog inte emot det.',
  'They are gone from this device for good.': 'De försvinner för gott från enheten.',
  'They are safe on this device, and missing on your other ones.':
    'De finns tryggt på den här enheten, men saknas på dina andra.',
  'They come to all your devices.': 'De kommer till alla dina enheter.',
  'They reach your other devices.': 'De når dina andra enheter.',
  'They stay on this device only.': 'De finns bara kvar på den här enheten.',
  'This device cannot read it.': 'Den här enheten kan inte läsa det.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Enheten följer dina andra enheter och ändrar dem aldrig. Det du ändrar här tas tillbaka vid nästa synkning.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Enheten får dina andra enheters bibliotek. Texter som du har ändrat finns kvar här som egna låtar.',
  'Update now': 'Uppdatera nu',
  'What this device cannot read stays here: nobody could ever open it.':
    'Det som enheten inte kan läsa stannar här: ingen skulle någonsin kunna öppna det.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Det du ändrar här når dina andra enheter. Det du ändrar där kommer inte hit.',
  'What you change on one of your devices reaches all of them.':
    'Det du ändrar på en enhet når alla de andra.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Det som dina andra enheter inte har skickat ännu kommer också att saknas: synka dem först.',
  'You find them under “Maintenance”, “Devices”.': 'Du hittar dem under “Underhåll”, “Enheter”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Du har reparerat biblioteket på en annan enhet. Den här synkar igen så snart den har tagit över det.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Ditt konto får en kopia, på alla dina enheter. Det andra kontot behåller sitt.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Dina andra enheter frågar om de ska ta över det nästa gång de synkar. En säkerhetskopia finns under “Säkerhetskopior”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” blir kvar på enheten som den är. Dina andra enheter får inte ändringen.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Ingen av dina enheter på det här wifinätet har filen. Öppna Versaloom på den som har den och försök igen.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Låten säger inte var dess noter hör hemma, så kopian läggs åt sidan. Importera noterna till låten igen och bestäm sedan.',
  'Your devices know each other by your account: sign in on each of them.':
    'Dina enheter känner igen varandra genom ditt konto: logga in på var och en av dem.',
  'Your devices on this Wi-Fi': 'Dina enheter på det här wifinätet',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Den här enheten synkar inte förrän du uppdaterar dess bibliotek. “Synka nu” frågar dig igen.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” är åter som på dina andra enheter. Din version finns kvar som en ny låt, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Säkerhetskopian är tillbaka. Vid nästa synkning bestämmer du vad dina andra enheter får av den.',
  'They leave this device. What the other account has on the server stays there.':
    'De försvinner från enheten. Det som det andra kontot har på servern finns kvar där.',
  'They stay on this device. Your account does not get them.':
    'De stannar på enheten. Ditt konto får dem inte.',
  'You are asked before your changes go to your other devices.':
    'Du får en fråga innan dina ändringar skickas till dina andra enheter.',
  'Your other devices get your changes when you press “Sync now”.':
    'Dina andra enheter får ändringarna när du trycker på “Synka nu”.',
  'Your other devices get your changes within this time.':
    'Dina andra enheter får ändringarna inom den här tiden.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'En annan av dina enheter har reparerat ditt bibliotek. Den här skickar bara och kan inte ta över det: välj “Båda hållen”, eller reparera biblioteket härifrån.',
} satisfies Translations
