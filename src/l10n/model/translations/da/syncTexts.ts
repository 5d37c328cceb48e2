/*
 * Supplies the Danish wording for synchronising a library: direction and frequency choices,
 * progress and error messages, conflicts between devices, copying audio over Wi-Fi, and the
 * dialogs about repair and safety copies. Like a plain dictionary, it maps English text to Danish
 * text and has no functions or changing state. The entries depend on each other through their
 * wording, since messages send the user to buttons and choices whose labels are defined elsewhere
 * in the same object. The imported type serves the compile-time check at the end and leaves no
 * trace in the running program.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholders may move but must keep their names: '{minutes}m ago' becomes 'for {minutes} min
 * siden', so 5 gives "for 5 min siden". Pipe suffixes separate uses that may later need different
 * Danish words, even where both now read the same, as with the two 'Discard|…' keys. Some keys
 * hold straight quotes and others curly ones; altering either makes a different key, while the
 * Danish values use curly quotes throughout. The folder name “synced_audio” stays as it is because
 * the user has to find it on disk. Messages quote “Synkronisér nu” and “Begge veje”, so those
 * labels and sentences must change together. `satisfies` checks the object against the type
 * without widening its own inferred type.
 */
export default {
  'Always sync': 'Synkronisér altid',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'En anden af dine enheder har repareret dit fælles bibliotek. Denne venter, til den har overtaget det.',
  'Ask when files are waiting': 'Spørg, når filer venter',
  'Auto-sync|full': 'Synkronisér automatisk',
  Bidirectional: 'Begge veje',
  'Broadcasting on this network': 'Kan ses på dette netværk',
  Check: 'Tjek',
  'Check library against server': 'Sammenlign biblioteket med serveren',
  'Checking…': 'Tjekker…',
  'Cloud sync needed': 'Appen skal synkronisere',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} af {total} filer: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Den anden enhed kunne ikke nås. Tjek, at begge er på samme wi-fi, og at Versaloom er åben på den anden.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Serveren svarede ikke, så ændringerne kunne ikke kasseres. Enheden modtager stadig kun. Prøv igen, når du er online.',
  'Counting synced audio…': 'Tæller synkroniserede lydfiler…',
  'Custom chords': 'Egne akkorder',
  'Data from another account': 'Data fra en anden konto',
  'Delete on this device': 'Slet på denne enhed',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Slet for altid på den enhed, der sender. Denne følger serveren og ville få sangen tilbage. Eller sæt denne enhed til begge veje.',
  'Delete synced audio?': 'Slet synkroniseret lyd?',
  Details: 'Detaljer',
  Device: 'Enhed',
  'Discard failed sync?': 'Kassér ændringen, der ikke blev synkroniseret?',
  'Discard|failed items': 'Kassér',
  'Discard|temporary changes': 'Kassér',
  'Display layouts': 'Layouts',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Færdig: {copied} kopieret, {upToDate} var der allerede, {failed} mislykkedes',
  'Every 5 min': 'Hvert 5. minut',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Alle lydfiler, der er kopieret fra din computer, fjernes fra denne enhed. Tryk på “Synkronisér nu” for at hente dem tilbage.',
  'Every hour': 'Hver time',
  'Everything on this device is on the server.': 'Alt på denne enhed er på serveren.',
  'From {deviceName}': 'Fra {deviceName}',
  '{hours}h ago': 'for {hours} t siden',
  Idle: 'Venter',
  'Items not on the server': 'Mangler på serveren',
  'just now': 'lige nu',
  'Keep and send': 'Behold og send',
  'Keep mine': 'Behold min',
  'Last sync: {time}': 'Senest synkroniseret: {time}',
  'Library from a device backup': 'Bibliotek fra en sikkerhedskopi af enheden',
  'Manual — ask for sync': 'Manuelt, spørg mig',
  'Manual — never ask': 'Manuelt, spørg aldrig',
  '{minutes}m ago': 'for {minutes} min siden',
  'Never ask': 'Spørg aldrig',
  'No devices reported yet.': 'Ingen enheder har meldt sig endnu.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Ingen netværksforbindelse. Synkroniseringen fortsætter, når du er online igen.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Ingen anden enhed svarede på dette wi-fi. Åbn Versaloom på den enhed, der har filen, og tjek, at begge er på samme netværk.',
  'Not now|sync': 'Ikke nu',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ikke synkroniseret hertil endnu. Tryk på synkroniseringsknappen, eller bed et bandmedlem åbne appen.',
  'Not synced yet': 'Ikke synkroniseret endnu',
  'Nothing to review.': 'Intet at gennemgå.',
  'Once a day': 'En gang om dagen',
  'Once a month': 'En gang om måneden',
  'Once a week': 'En gang om ugen',
  'Other data': 'Andre data',
  'Preparing…': 'Forbereder…',
  'Receive only': 'Kun modtage',
  'Receive only — a mirror of your library': 'Modtager kun: en spejling af dit bibliotek',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Kun modtage er på pause: ingen anden enhed på kontoen sender ændringer. Indtil da både sender og modtager enheden.',
  'Remove & sync now': 'Fjern og synkronisér nu',
  Retry: 'Prøv igen',
  'Retry all': 'Prøv alle igen',
  'Review differences': 'Gennemgå forskelle',
  'Review|differing files': 'Gennemgå',
  'Review|library check': 'Gennemgå',
  'Searching for a paired desktop on this Wi-Fi…': 'Søger efter din computer på dette wi-fi…',
  '{seconds}s ago': 'for {seconds} s siden',
  'Send only': 'Kun sende',
  'Setlist entries|kind of data': 'Sætlisternes sange',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Vis en besked, når en enhed på dette wi-fi har filer, der mangler her. Slå det fra for selv at synkronisere og aldrig blive spurgt.',
  'Song tags': 'Sangenes mærker',
  'Starting local server…': 'Starter lokal server…',
  'Switch to bidirectional': 'Skift til begge veje',
  Sync: 'Synkronisering',
  'Sync automatically': 'Synkronisér automatisk',
  'Sync direction|full': 'Synkroniseringsretning',
  'Sync is disabled — please update the app.': 'Synkronisering er slået fra. Opdater appen.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Du synkroniserer manuelt. Appen skal synkronisere med skyen. Synkronisér nu?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Du synkroniserer manuelt. Dette kræver, at appen først synkroniserer med skyen. Synkronisér nu?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Du synkroniserer manuelt. For at låse krypteringen op skal appen synkronisere med skyen. Synkronisér nu?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Du synkroniserer manuelt. Du er online igen og har ændringer, der venter. Synkronisér nu?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Du synkroniserer manuelt. Der er ændringer at uploade. Synkronisér nu?',
  'Sync now': 'Synkronisér nu',
  'Sync over Wi-Fi now': 'Synkronisér via wi-fi nu',
  'Sync service is currently unavailable. Please try again later.':
    'Synkroniseringen er ikke tilgængelig lige nu. Prøv igen senere.',
  'Sync settings': 'Synkroniseringsindstillinger',
  'Syncing… {done} of {total}': 'Synkroniserer… {done} af {total}',
  'Syncing…|general': 'Synkroniserer…',
  'Take theirs': 'Tag den anden',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Midlertidig ændring: enheden modtager kun og følger serveren. Næste synkronisering sætter serverens version tilbage.',
  'Temporary changes on this device': 'Midlertidige ændringer på enheden',
  'The last sync came to a halt. The next one goes on from there.':
    'Den seneste synkronisering gik i stå. Den næste fortsætter derfra.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Den seneste synkronisering mislykkedes. Intet er tabt: den næste fortsætter derfra.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Det kunne ikke bekræftes, at den anden enhed er din. Tjek, at dato og tid passer på begge, og prøv igen.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Den anden enhed er logget ind på en anden konto. Log begge ind på samme konto, og prøv igen.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Den anden enhed har en anden version af Versaloom. Opdater begge til samme version, og prøv igen.',
  'The server did not take some changes. They are kept and sent again.':
    'Serveren tog ikke imod alle ændringer. De er gemt og sendes igen.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Filerne er forskellige på dine enheder. Vælg, hvilken kopi du vil beholde. Den anden forsvinder fra denne enhed.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'De er krypteret med en nøgle, som denne enhed ikke har, så de vises ikke her, hverken i biblioteket eller i papirkurven. Intet er slettet: de ligger på serveren, som de er. Viser en anden af dine enheder dem stadig, så åbn Versaloom der, og synkronisér. En enhed, der kan læse dem, uploader dem igen, og så vises de også her.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Denne enhed modtager kun og følger serveren. Sæt den til begge veje for at lave ændringen.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Enheden er sat til kun at modtage: den henter dit bibliotek, men uploader ingen ændringer, så den kan ikke overskrive dine andre enheder. Du kan ændre det i synkroniseringens indstillinger.',
  '"{title}" is back: another device had changed it.':
    '“{title}” er tilbage: en anden enhed havde ændret den.',
  'Upload to server': 'Upload til serveren',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom kan ikke bruge sin mappe til synkroniseret lyd: en fil med samme navn ligger i vejen. Omdøb eller fjern “synced_audio” i appens dokumentmappe, og genstart Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Kopiér nye filer automatisk, når en enhed med dit bibliotek er på dette wi-fi, uden at spørge hver gang.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Når det er slået til, tilbyder din computer sine tilknyttede lydfiler til andre enheder på samme wi-fi. Begge skal være på samme netværk og have det slået til. Filerne kopieres direkte: intet forlader dit lokale netværk.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wi-fi-synkronisering er på pause, indtil mappen til synkroniseret lyd kan bruges igen (se ovenfor). Versaloom tjekker det med et par minutters mellemrum.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wi-fi-synkronisering er ikke mulig på denne enhed lige nu. Sker det igen og igen, så send en rapport under Indstillinger → Om.',
  'Wi-Fi sync settings': 'Indstillinger for wi-fi-synkronisering',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-fi-synkronisering forbliver manuel. Du kan slå spørgsmålene til igen under Indstillinger → Vedligeholdelse → Wi-fi-synkronisering.',
  'WLAN sync': 'Wi-fi-synkronisering',
  'Your copy': 'Din kopi',
  'Your session has ended. Sign in again to go on syncing.':
    'Du er ikke længere logget ind. Log ind igen for at blive ved med at synkronisere.',
  'Your songs are not synced yet: this device cannot open them.':
    'Dine sange synkroniseres ikke endnu: denne enhed kan ikke åbne dem.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Du synkroniserer manuelt, så bandet ser først ændringen, når du har synkroniseret.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'En sikkerhedskopi af det nuværende bibliotek bliver på enheden. Du kan gå tilbage til den.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Annullér, og synkronisér først, hvis du vil beholde dem. Fortsætter du, gemmer enheden en sikkerhedskopi af dem.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'En anden af dine enheder var hurtigere: den har repareret biblioteket. Intet blev ændret herfra.',
  'Fetching your library from the server…': 'Henter dit bibliotek fra serveren…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Finder det, der er på denne enhed og mangler på serveren og dermed på dine andre enheder. Intet ændres, før du har bestemt dig.',
  'It belongs to another account that was signed in here.':
    'Det hører til en anden konto, der var logget ind her.',
  'Keep them…': 'Behold dem…',
  'Leave them here': 'Lad dem blive her',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Der kunne ikke laves en sikkerhedskopi, så intet er ændret. Er der plads nok?',
  'Nothing is lost. You can go on playing meanwhile.': 'Intet går tabt. Du kan spille videre imens.',
  'Once you are signed in, the devices of your account stand here.':
    'Når du er logget ind, står din kontos enheder her.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Kun modtage begynder ved næste synkronisering, når det, der er ændret her, er sendt.',
  'Repairing your library': 'Reparerer dit bibliotek',
  'Safety copies': 'Sikkerhedskopier',
  'Take back now': 'Tag tilbage nu',
  'The server did not take it.': 'Serveren tog ikke imod det.',
  'They are gone from this device for good.': 'De er væk fra enheden for altid.',
  'They are safe on this device, and missing on your other ones.':
    'De er i sikkerhed på denne enhed, men mangler på dine andre.',
  'They come to all your devices.': 'De kommer på alle dine enheder.',
  'They reach your other devices.': 'De når dine andre enheder.',
  'They stay on this device only.': 'De bliver kun på denne enhed.',
  'This device cannot read it.': 'Denne enhed kan ikke læse det.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Enheden følger dine andre enheder og ændrer dem aldrig. Det, du ændrer her, tages tilbage ved næste synkronisering.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Enheden får dine andre enheders bibliotek. Tekster, du har ændret, bliver her som egne sange.',
  'Update now': 'Opdater nu',
  'What this device cannot read stays here: nobody could ever open it.':
    'Det, enheden ikke kan læse, bliver her: ingen ville nogensinde kunne åbne det.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Det, du ændrer her, når dine andre enheder. Det, du ændrer der, kommer ikke hertil.',
  'What you change on one of your devices reaches all of them.':
    'Det, du ændrer på en af dine enheder, når alle de andre.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Det, dine andre enheder ikke har sendt endnu, kommer også til at mangle: synkronisér dem først.',
  'You find them under “Maintenance”, “Devices”.': 'Du finder dem under “Vedligeholdelse”, “Enheder”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Du har repareret dit bibliotek på en anden enhed. Denne synkroniserer igen, så snart den har overtaget det.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Din konto får en kopi, på alle dine enheder. Den anden konto beholder sit.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Dine andre enheder spørger, om de skal overtage det, næste gang de synkroniserer. En sikkerhedskopi ligger under “Sikkerhedskopier”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” bliver på enheden, som den er. Dine andre enheder får ikke denne ændring.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Ingen af dine enheder på dette wi-fi har filen. Åbn Versaloom på den, der har den, og prøv igen.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Sangen siger ikke, hvor dens noder hører til, så kopien lægges til side. Importér noderne til sangen igen, og beslut dig så.',
  'Your devices know each other by your account: sign in on each of them.':
    'Dine enheder kender hinanden gennem din konto: log ind på hver af dem.',
  'Your devices on this Wi-Fi': 'Dine enheder på dette wi-fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Denne enhed synkroniserer ikke, før du opdaterer dens bibliotek. “Synkronisér nu” spørger dig igen.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” er igen som på dine andre enheder. Din version er gemt som en ny sang, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Sikkerhedskopien er tilbage. Ved næste synkronisering bestemmer du, hvad dine andre enheder får af den.',
  'They leave this device. What the other account has on the server stays there.':
    'De forsvinder fra enheden. Det, den anden konto har på serveren, bliver der.',
  'They stay on this device. Your account does not get them.':
    'De bliver på denne enhed. Din konto får dem ikke.',
  'You are asked before your changes go to your other devices.':
    'Du bliver spurgt, før dine ændringer sendes til dine andre enheder.',
  'Your other devices get your changes when you press “Sync now”.':
    'Dine andre enheder får ændringerne, når du trykker på “Synkronisér nu”.',
  'Your other devices get your changes within this time.':
    'Dine andre enheder får ændringerne inden for denne tid.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'En anden af dine enheder har repareret dit bibliotek. Denne sender kun og kan ikke overtage det: vælg “Begge veje”, eller reparér biblioteket herfra.',
} satisfies Translations
