/*
 * Carries the Bokmål wording for synchronisation, both with the server and directly between
 * devices over Wi-Fi. Its entries name the sync directions and schedules, report progress and
 * failures, and put questions to the user when copies differ, a library was repaired elsewhere or
 * data belongs to another account. Many values explain the consequence of a choice, namely which
 * device keeps, sends or loses something, so a small shift in meaning can lead a user to discard
 * data. Labels, questions and follow-up sentences are separate entries that share one vocabulary.
 */
import type { Translations } from '../../messages.ts'

/**
 * Mode names recur inside longer sentences: Bidirectional is 'Begge veier', Receive only is 'Bare
 * motta' and Sync now is 'Synkroniser nå', so a renamed mode must be changed in those sentences as
 * well. Ages use abbreviations that need no plural: with hours 1 or 3 the text reads 'for 1 t
 * siden' or 'for 3 t siden'. Keys mix straight and curly quotation marks and must keep them, while
 * the values use «». The folder name synced_audio stays as it is, since the user has to find it on
 * disk. 'De' and 'det' stand for items named elsewhere, so number and gender matter.
 */
export default {
  'Always sync': 'Synkroniser alltid',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'En annen av enhetene dine har reparert det felles biblioteket ditt. Denne venter til den har tatt det over.',
  'Ask when files are waiting': 'Spør når filer venter',
  'Auto-sync|full': 'Synkroniser automatisk',
  Bidirectional: 'Begge veier',
  'Broadcasting on this network': 'Vises på dette nettverket',
  Check: 'Sjekk',
  'Check library against server': 'Sammenlign biblioteket med serveren',
  'Checking…': 'Sjekker…',
  'Cloud sync needed': 'Appen må synkronisere',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} av {total} filer: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Den andre enheten kunne ikke nås. Sjekk at begge er på samme Wi-Fi, og at Versaloom er åpen på den andre.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Serveren svarte ikke, så endringene kunne ikke forkastes. Enheten mottar fortsatt bare. Prøv igjen når du er online.',
  'Counting synced audio…': 'Teller synkroniserte lydfiler…',
  'Custom chords': 'Egne akkorder',
  'Data from another account': 'Data fra en annen konto',
  'Delete on this device': 'Slett på denne enheten',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Slett for godt på enheten som sender. Denne følger serveren og ville fått sangen tilbake. Eller sett denne enheten til begge veier.',
  'Delete synced audio?': 'Slette synkronisert lyd?',
  Details: 'Detaljer',
  Device: 'Enhet',
  'Discard failed sync?': 'Forkaste endringen som ikke ble synkronisert?',
  'Discard|failed items': 'Forkast',
  'Discard|temporary changes': 'Forkast',
  'Display layouts': 'Oppsett',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Ferdig: {copied} kopiert, {upToDate} var der allerede, {failed} mislyktes',
  'Every 5 min': 'Hvert 5. minutt',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Alle lydfiler som er kopiert fra datamaskinen din, fjernes fra denne enheten. Trykk på «Synkroniser nå» for å hente dem tilbake.',
  'Every hour': 'Hver time',
  'Everything on this device is on the server.': 'Alt på denne enheten er på serveren.',
  'From {deviceName}': 'Fra {deviceName}',
  '{hours}h ago': 'for {hours} t siden',
  Idle: 'Venter',
  'Items not on the server': 'Mangler på serveren',
  'just now': 'akkurat nå',
  'Keep and send': 'Behold og send',
  'Keep mine': 'Behold min',
  'Last sync: {time}': 'Sist synkronisert: {time}',
  'Library from a device backup': 'Bibliotek fra en sikkerhetskopi av enheten',
  'Manual — ask for sync': 'Manuelt, spør meg',
  'Manual — never ask': 'Manuelt, aldri spør',
  '{minutes}m ago': 'for {minutes} min siden',
  'Never ask': 'Aldri spør',
  'No devices reported yet.': 'Ingen enheter har meldt seg ennå.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Ingen nettverkstilkobling. Synkroniseringen fortsetter når du er online igjen.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Ingen annen enhet svarte på dette Wi-Fi-nettet. Åpne Versaloom på enheten som har filen, og sjekk at begge er på samme nettverk.',
  'Not now|sync': 'Ikke nå',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ikke synkronisert hit ennå. Trykk på synkroniseringsknappen, eller be et bandmedlem åpne appen.',
  'Not synced yet': 'Ikke synkronisert ennå',
  'Nothing to review.': 'Ingenting å se gjennom.',
  'Once a day': 'Én gang om dagen',
  'Once a month': 'Én gang i måneden',
  'Once a week': 'Én gang i uken',
  'Other data': 'Andre data',
  'Preparing…': 'Forbereder…',
  'Receive only': 'Bare motta',
  'Receive only — a mirror of your library': 'Mottar bare: en speiling av biblioteket ditt',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Bare motta er på pause: ingen annen enhet på kontoen sender endringer. Inntil da både sender og mottar enheten.',
  'Remove & sync now': 'Fjern og synkroniser nå',
  Retry: 'Prøv igjen',
  'Retry all': 'Prøv alle igjen',
  'Review differences': 'Se gjennom forskjeller',
  'Review|differing files': 'Se gjennom',
  'Review|library check': 'Se gjennom',
  'Searching for a paired desktop on this Wi-Fi…': 'Søker etter datamaskinen din på dette Wi-Fi-nettet…',
  '{seconds}s ago': 'for {seconds} s siden',
  'Send only': 'Bare sende',
  'Setlist entries|kind of data': 'Settlistenes sanger',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Vis en melding når en enhet på dette Wi-Fi-nettet har filer som mangler her. Slå av for å synkronisere selv og aldri bli spurt.',
  'Song tags': 'Sangenes merkelapper',
  'Starting local server…': 'Starter lokal server…',
  'Switch to bidirectional': 'Bytt til begge veier',
  Sync: 'Synkronisering',
  'Sync automatically': 'Synkroniser automatisk',
  'Sync direction|full': 'Synkroniseringsretning',
  'Sync is disabled — please update the app.': 'Synkronisering er slått av. Oppdater appen.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Du synkroniserer manuelt. Appen må synkronisere med skyen. Synkronisere nå?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Du synkroniserer manuelt. Dette krever at appen først synkroniserer med skyen. Synkronisere nå?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Du synkroniserer manuelt. For å låse opp krypteringen må appen synkronisere med skyen. Synkronisere nå?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Du synkroniserer manuelt. Du er online igjen og har endringer som venter. Synkronisere nå?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Du synkroniserer manuelt. Det er endringer å laste opp. Synkronisere nå?',
  'Sync now': 'Synkroniser nå',
  'Sync over Wi-Fi now': 'Synkroniser via Wi-Fi nå',
  'Sync service is currently unavailable. Please try again later.':
    'Synkroniseringen er ikke tilgjengelig akkurat nå. Prøv igjen senere.',
  'Sync settings': 'Synkroniseringsinnstillinger',
  'Syncing… {done} of {total}': 'Synkroniserer… {done} av {total}',
  'Syncing…|general': 'Synkroniserer…',
  'Take theirs': 'Ta den andre',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Midlertidig endring: enheten mottar bare og følger serveren. Neste synkronisering setter serverens versjon tilbake.',
  'Temporary changes on this device': 'Midlertidige endringer på enheten',
  'The last sync came to a halt. The next one goes on from there.':
    'Den siste synkroniseringen stanset. Den neste fortsetter derfra.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Den siste synkroniseringen mislyktes. Ingenting er tapt: den neste fortsetter derfra.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Det kunne ikke bekreftes at den andre enheten er din. Sjekk at dato og tid stemmer på begge, og prøv igjen.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Den andre enheten er logget inn på en annen konto. Logg begge inn på samme konto og prøv igjen.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Den andre enheten har en annen versjon av Versaloom. Oppdater begge til samme versjon og prøv igjen.',
  'The server did not take some changes. They are kept and sent again.':
    'Serveren tok ikke imot alle endringer. De er lagret og sendes igjen.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Filene er forskjellige på enhetene dine. Velg hvilken kopi du vil beholde. Den andre forsvinner fra denne enheten.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'De er kryptert med en nøkkel som denne enheten ikke har, så de vises ikke her, verken i biblioteket eller i papirkurven. Ingenting er slettet: de ligger på serveren som de er. Viser en annen av enhetene dine dem fortsatt, åpner du Versaloom der og synkroniserer. En enhet som kan lese dem, laster dem opp igjen, og da vises de også her.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Denne enheten mottar bare og følger serveren. Sett den til begge veier for å gjøre endringen.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Enheten er satt til bare å motta: den henter biblioteket ditt, men laster ikke opp endringer, så den kan ikke skrive over de andre enhetene dine. Du kan endre det i synkroniseringsinnstillingene.',
  '"{title}" is back: another device had changed it.':
    '«{title}» er tilbake: en annen enhet hadde endret den.',
  'Upload to server': 'Last opp til serveren',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom kan ikke bruke mappen for synkronisert lyd: en fil med samme navn er i veien. Gi nytt navn til eller fjern «synced_audio» i appens dokumentmappe, og start Versaloom på nytt.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Kopier nye filer automatisk når en enhet med biblioteket ditt er på dette Wi-Fi-nettet, uten å spørre hver gang.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Når dette er på, tilbyr datamaskinen de tilknyttede lydfilene sine til andre enheter på samme Wi-Fi. Begge må være på samme nettverk og ha dette på. Filene kopieres direkte: ingenting forlater det lokale nettverket ditt.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wi-Fi-synkronisering er satt på pause til mappen for synkronisert lyd kan brukes igjen (se over). Versaloom sjekker det med et par minutters mellomrom.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wi-Fi-synkronisering er ikke mulig på denne enheten akkurat nå. Skjer det igjen og igjen, kan du sende en rapport under Innstillinger → Om.',
  'Wi-Fi sync settings': 'Innstillinger for Wi-Fi-synkronisering',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi-synkronisering forblir manuell. Du kan slå på spørsmålene igjen under Innstillinger → Vedlikehold → Wi-Fi-synkronisering.',
  'WLAN sync': 'Wi-Fi-synkronisering',
  'Your copy': 'Din kopi',
  'Your session has ended. Sign in again to go on syncing.':
    'Du er ikke logget inn lenger. Logg inn igjen for å fortsette å synkronisere.',
  'Your songs are not synced yet: this device cannot open them.':
    'Sangene dine synkroniseres ikke ennå: denne enheten kan ikke åpne dem.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Du synkroniserer manuelt, så bandet ser endringen først når du har synkronisert.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'En sikkerhetskopi av det nåværende biblioteket blir på enheten. Du kan gå tilbake til den.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Avbryt og synkroniser først hvis du vil beholde dem. Fortsetter du, lagrer enheten en sikkerhetskopi av dem.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'En annen av enhetene dine var raskere: den har reparert biblioteket. Ingenting ble endret herfra.',
  'Fetching your library from the server…': 'Henter biblioteket fra serveren…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Finner det som er på denne enheten og mangler på serveren, og dermed på de andre enhetene dine. Ingenting endres før du har bestemt deg.',
  'It belongs to another account that was signed in here.':
    'Det tilhører en annen konto som var logget inn her.',
  'Keep them…': 'Behold dem…',
  'Leave them here': 'La dem bli her',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Det kunne ikke lages en sikkerhetskopi, så ingenting er endret. Er det nok plass?',
  'Nothing is lost. You can go on playing meanwhile.': 'Ingenting går tapt. Du kan spille videre imens.',
  'Once you are signed in, the devices of your account stand here.':
    'Når du er logget inn, står enhetene på kontoen din her.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Bare motta begynner ved neste synkronisering, når det som er endret her, er sendt.',
  'Repairing your library': 'Reparerer biblioteket',
  'Safety copies': 'Sikkerhetskopier',
  'Take back now': 'Ta tilbake nå',
  'The server did not take it.': 'Serveren tok ikke imot det.',
  'They are gone from this device for good.': 'De er borte fra enheten for godt.',
  'They are safe on this device, and missing on your other ones.':
    'De er trygge på denne enheten, men mangler på de andre.',
  'They come to all your devices.': 'De kommer til alle enhetene dine.',
  'They reach your other devices.': 'De når de andre enhetene dine.',
  'They stay on this device only.': 'De blir bare på denne enheten.',
  'This device cannot read it.': 'Denne enheten kan ikke lese det.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Enheten følger de andre enhetene dine og endrer dem aldri. Det du endrer her, tas tilbake ved neste synkronisering.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Enheten får biblioteket fra de andre enhetene dine. Tekster du har endret, blir her som egne sanger.',
  'Update now': 'Oppdater nå',
  'What this device cannot read stays here: nobody could ever open it.':
    'Det enheten ikke kan lese, blir her: ingen ville noen gang kunnet åpne det.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Det du endrer her, når de andre enhetene dine. Det du endrer der, kommer ikke hit.',
  'What you change on one of your devices reaches all of them.':
    'Det du endrer på en av enhetene dine, når alle de andre.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Det de andre enhetene dine ikke har sendt ennå, kommer også til å mangle: synkroniser dem først.',
  'You find them under “Maintenance”, “Devices”.': 'Du finner dem under «Vedlikehold», «Enheter».',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Du har reparert biblioteket på en annen enhet. Denne synkroniserer igjen så snart den har tatt det over.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Kontoen din får en kopi, på alle enhetene dine. Den andre kontoen beholder sitt.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'De andre enhetene dine spør om å ta det over neste gang de synkroniserer. En sikkerhetskopi ligger under «Sikkerhetskopier».',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '«{title}» blir på enheten som den er. De andre enhetene dine får ikke denne endringen.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Ingen av enhetene dine på dette Wi-Fi-nettet har filen. Åpne Versaloom på den som har den, og prøv igjen.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Sangen sier ikke hvor notene hører til, så kopien legges til side. Importer notene til sangen igjen, og bestem deg så.',
  'Your devices know each other by your account: sign in on each of them.':
    'Enhetene dine kjenner hverandre gjennom kontoen din: logg inn på hver av dem.',
  'Your devices on this Wi-Fi': 'Enhetene dine på dette Wi-Fi-nettet',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Denne enheten synkroniserer ikke før du oppdaterer biblioteket på den. «Synkroniser nå» spør deg igjen.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '«{title}» er igjen som på de andre enhetene dine. Din versjon er lagret som en ny sang, «{copy}».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Sikkerhetskopien er tilbake. Ved neste synkronisering bestemmer du hva de andre enhetene dine får av den.',
  'They leave this device. What the other account has on the server stays there.':
    'De forsvinner fra enheten. Det den andre kontoen har på serveren, blir der.',
  'They stay on this device. Your account does not get them.':
    'De blir på denne enheten. Kontoen din får dem ikke.',
  'You are asked before your changes go to your other devices.':
    'Du blir spurt før endringene dine sendes til de andre enhetene.',
  'Your other devices get your changes when you press “Sync now”.':
    'De andre enhetene dine får endringene når du trykker på «Synkroniser nå».',
  'Your other devices get your changes within this time.':
    'De andre enhetene dine får endringene innen denne tiden.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'En annen av enhetene dine har reparert biblioteket. Denne sender bare og kan ikke ta det over: velg «Begge veier», eller reparer biblioteket herfra.',
} satisfies Translations
