/*
 * Supplies the Dutch wording for synchronisation: modes and directions, progress and age labels,
 * errors, and the explanations shown around repairing a library, safety copies and data from
 * another account. As plain data it decides nothing about syncing; it maps each English text to
 * its Dutch counterpart in a single default-exported object. Many entries describe consequences,
 * such as what is deleted, kept or sent, so a rewording has to preserve which device is affected
 * and whether anything is lost. Entries also refer to one another by quoting button and mode
 * labels, which ties their wording together across the table.
 */
import type { Translations } from '../../messages.ts'

/**
 * Labels quoted inside sentences must equal their own entries: “Sturen en ontvangen” is the value
 * of 'Bidirectional', “Nu synchroniseren” that of 'Sync now', and the path ending in
 * 'Wifisynchronisatie' repeats 'WLAN sync'. Change one and the instructions name a button the
 * reader cannot find. Placeholders may move but not be renamed: with copied = 3 and total = 10,
 * '{copied} van {total} bestanden' gives '3 van 10 bestanden'. Straight quotes in a key belong to
 * the lookup text, while the Dutch value uses curly ones. 'synced_audio' stays untranslated
 * because the reader must find that exact name in the folder.
 */
export default {
  'Always sync': 'Altijd synchroniseren',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Een ander apparaat van je heeft je bibliotheek gerepareerd. Dit apparaat wacht tot het die heeft overgenomen.',
  'Ask when files are waiting': 'Vragen als er bestanden zijn',
  'Auto-sync|full': 'Vanzelf synchroniseren',
  Bidirectional: 'Sturen en ontvangen',
  'Broadcasting on this network': 'Zichtbaar op dit netwerk',
  Check: 'Vergelijken',
  'Check library against server': 'Bibliotheek met de server vergelijken',
  'Checking…': 'Vergelijken…',
  'Cloud sync needed': 'Synchroniseren nodig',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} van {total} bestanden · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Het andere apparaat is niet bereikbaar. Kijk of beide op dezelfde wifi zitten en of Versaloom daar open is.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'De server was niet bereikbaar om de wijzigingen weg te gooien; het apparaat blijft alleen ontvangen. Probeer het als je online bent.',
  'Counting synced audio…': 'Ontvangen audio tellen…',
  'Custom chords': 'Eigen akkoorden',
  'Data from another account': 'Gegevens van een ander account',
  'Delete on this device': 'Van dit apparaat verwijderen',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Verwijder het definitief op je apparaat dat verstuurt: dit apparaat volgt de server en zou het nummer terugkrijgen. Of zet het op “Sturen en ontvangen”.',
  'Delete synced audio?': 'Ontvangen audio verwijderen?',
  Details: 'Details',
  Device: 'Apparaat',
  'Discard failed sync?': 'Weggooien wat niet kon worden verstuurd?',
  'Discard|failed items': 'Weggooien',
  'Discard|temporary changes': 'Weggooien',
  'Display layouts': 'Schermlay-outs',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Klaar: {copied} gekopieerd, {upToDate} al actueel, {failed} mislukt',
  'Every 5 min': 'Elke 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Alle audio van je andere apparaten verdwijnt van dit apparaat. Met “Nu synchroniseren” komt die terug.',
  'Every hour': 'Elk uur',
  'Everything on this device is on the server.': 'Alles op dit apparaat staat op de server.',
  'From {deviceName}': 'Van {deviceName}',
  '{hours}h ago': '{hours} u geleden',
  Idle: 'Inactief',
  'Items not on the server': 'Niet op de server',
  'just now': 'zojuist',
  'Keep and send': 'Houden en sturen',
  'Keep mine': 'Het mijne houden',
  'Last sync: {time}': 'Laatste synchronisatie: {time}',
  'Library from a device backup': 'Bibliotheek uit een back-up van het apparaat',
  'Manual — ask for sync': 'Met de hand, wel vragen',
  'Manual — never ask': 'Met de hand, nooit vragen',
  '{minutes}m ago': '{minutes} min geleden',
  'Never ask': 'Nooit vragen',
  'No devices reported yet.': 'Nog geen apparaten.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Geen netwerk: synchroniseren gaat verder zodra je weer online bent.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Geen ander apparaat op deze wifi reageerde. Open Versaloom op het apparaat dat het bestand heeft en kijk of beide op hetzelfde netwerk zitten.',
  'Not now|sync': 'Niet nu',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Nog niet op dit apparaat: tik op de synchronisatieknop of vraag een ander lid de app te openen.',
  'Not synced yet': 'Nog niet gesynchroniseerd',
  'Nothing to review.': 'Niets te bekijken.',
  'Once a day': 'Eén keer per dag',
  'Once a month': 'Eén keer per maand',
  'Once a week': 'Eén keer per week',
  'Other data': 'Andere gegevens',
  'Preparing…': 'Voorbereiden…',
  'Receive only': 'Alleen ontvangen',
  'Receive only — a mirror of your library': 'Alleen ontvangen: een spiegel van je bibliotheek',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“Alleen ontvangen” staat stil: geen ander apparaat van dit account verstuurt wijzigingen. Tot dan stuurt en ontvangt dit apparaat.',
  'Remove & sync now': 'Weghalen en synchroniseren',
  Retry: 'Opnieuw proberen',
  'Retry all': 'Alles opnieuw proberen',
  'Review differences': 'Verschillen bekijken',
  'Review|differing files': 'Bekijken',
  'Review|library check': 'Bekijken',
  'Searching for a paired desktop on this Wi-Fi…': 'Zoeken naar een computer van je op deze wifi…',
  '{seconds}s ago': '{seconds} s geleden',
  'Send only': 'Alleen sturen',
  'Setlist entries|kind of data': 'Nummers in setlists',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Toont een melding als een apparaat op deze wifi bestanden heeft die hier ontbreken. Zet uit om alles met de hand te doen, zonder vragen.',
  'Song tags': 'Labels van nummers',
  'Starting local server…': 'Lokale server starten…',
  'Switch to bidirectional': 'Sturen en ontvangen',
  Sync: 'Synchronisatie',
  'Sync automatically': 'Vanzelf synchroniseren',
  'Sync direction|full': 'Richting',
  'Sync is disabled — please update the app.': 'Synchroniseren is uitgezet: werk de app bij.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Je synchroniseert met de hand. De app heeft de cloud nodig. Nu synchroniseren?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Je synchroniseert met de hand. Hiervoor is eerst de cloud nodig. Nu synchroniseren?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Je synchroniseert met de hand. Om te ontgrendelen moet er worden gesynchroniseerd. Nu synchroniseren?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Je synchroniseert met de hand. Je bent weer online en er wachten wijzigingen. Nu synchroniseren?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Je synchroniseert met de hand. Er staan wijzigingen klaar. Nu synchroniseren?',
  'Sync now': 'Nu synchroniseren',
  'Sync over Wi-Fi now': 'Synchroniseren via wifi',
  'Sync service is currently unavailable. Please try again later.':
    'Synchroniseren kan nu niet. Probeer het later.',
  'Sync settings': 'Synchronisatie-instellingen',
  'Syncing… {done} of {total}': 'Synchroniseren… {done} van {total}',
  'Syncing…|general': 'Synchroniseren…',
  'Take theirs': 'Het andere nemen',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Tijdelijke wijziging: dit apparaat ontvangt alleen en volgt de server. De volgende synchronisatie zet terug wat daar staat.',
  'Temporary changes on this device': 'Tijdelijke wijzigingen op dit apparaat',
  'The last sync came to a halt. The next one goes on from there.':
    'De laatste synchronisatie bleef steken. De volgende gaat vandaar verder.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'De laatste synchronisatie mislukte. Er is niets verloren: de volgende gaat vandaar verder.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Er kon niet worden vastgesteld dat het andere apparaat van jou is. Kijk of datum en tijd op beide kloppen en probeer het opnieuw.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Het andere apparaat gebruikt een ander account. Log op beide met hetzelfde in en probeer het opnieuw.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Het andere apparaat heeft een andere versie van Versaloom. Zet op beide dezelfde versie en probeer het opnieuw.',
  'The server did not take some changes. They are kept and sent again.':
    'De server nam sommige wijzigingen niet aan. Ze zijn bewaard en gaan nog eens mee.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Deze bestanden verschillen tussen je apparaten. Kies welk je houdt; het andere verdwijnt van dit apparaat.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Ze zijn versleuteld met een sleutel die dit apparaat niet heeft, dus ze staan hier niet: niet in de bibliotheek en niet in de prullenbak. Er is niets verwijderd: ze blijven op de server zoals ze zijn. Toont een ander apparaat ze nog, open daar dan Versaloom en synchroniseer. Een apparaat dat ze kan lezen stuurt ze opnieuw, en dan staan ze ook hier.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Dit apparaat ontvangt alleen en volgt de server. Zet het op “Sturen en ontvangen” om dit te wijzigen.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Dit apparaat ontvangt nu alleen: het haalt je bibliotheek op maar verstuurt geen wijzigingen, dus het kan niets op je andere apparaten overschrijven. Je kunt dit wijzigen in de synchronisatie-instellingen.',
  '"{title}" is back: another device had changed it.':
    '“{title}” is terug: een ander apparaat had het gewijzigd.',
  'Upload to server': 'Naar de server sturen',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom kan zijn map voor ontvangen audio niet gebruiken: er staat een bestand met die naam. Hernoem of verwijder “synced_audio” in de map van de app en start Versaloom opnieuw.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Als een apparaat met je bibliotheek op deze wifi is, nieuwe bestanden kopiëren zonder te vragen.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Staat dit aan, dan biedt je computer zijn audio aan je andere apparaten op dezelfde wifi aan. Beide moeten op hetzelfde netwerk zitten en dit aan hebben staan. Bestanden gaan rechtstreeks over: niets verlaat je netwerk.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wifisynchronisatie staat stil tot de map weer bruikbaar is (zie hierboven). Versaloom kijkt om de twee minuten.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wifisynchronisatie kan nu niet op dit apparaat. Blijft dat zo, stuur dan een melding via Voorkeuren → Over.',
  'Wi-Fi sync settings': 'Wifisynchronisatie',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Synchroniseren via wifi blijft met de hand. Je zet de meldingen weer aan bij Voorkeuren → Onderhoud → Wifisynchronisatie.',
  'WLAN sync': 'Wifisynchronisatie',
  'Your copy': 'Jouw exemplaar',
  'Your session has ended. Sign in again to go on syncing.':
    'Je sessie is afgelopen. Log opnieuw in om verder te synchroniseren.',
  'Your songs are not synced yet: this device cannot open them.':
    'Je nummers worden nog niet gesynchroniseerd: dit apparaat kan ze niet openen.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Je synchroniseert met de hand: de andere leden zien dit pas als je synchroniseert.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Een kopie van de huidige bibliotheek blijft op dit apparaat. Je kunt ernaar terug.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Wil je ze houden, annuleer dan en synchroniseer eerst dit apparaat. Ga je door, dan bewaart het er een kopie van.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Een ander apparaat van je was sneller en heeft de bibliotheek gerepareerd. Vanaf hier is niets gewijzigd.',
  'Fetching your library from the server…': 'Bibliotheek van de server halen…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Vindt wat op dit apparaat staat en op de server ontbreekt, en dus op je andere apparaten. Er verandert niets voor jij beslist.',
  'It belongs to another account that was signed in here.':
    'Het hoort bij een ander account dat hier ingelogd was.',
  'Keep them…': 'Houden…',
  'Leave them here': 'Hier laten',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Er kon geen veiligheidskopie worden gemaakt, dus er is niets gewijzigd. Is er genoeg ruimte?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Er gaat niets verloren. Je kunt intussen gewoon spelen.',
  'Once you are signed in, the devices of your account stand here.':
    'Als je bent ingelogd, staan hier de apparaten van je account.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“Alleen ontvangen” begint bij de volgende synchronisatie, als verstuurd is wat hier is gewijzigd.',
  'Repairing your library': 'Je bibliotheek repareren',
  'Safety copies': 'Veiligheidskopieën',
  'Take back now': 'Nu terugdraaien',
  'The server did not take it.': 'De server nam het niet aan.',
  'They are gone from this device for good.': 'Ze zijn voorgoed weg van dit apparaat.',
  'They are safe on this device, and missing on your other ones.':
    'Ze staan veilig op dit apparaat, maar ontbreken op je andere.',
  'They come to all your devices.': 'Ze komen op al je apparaten.',
  'They reach your other devices.': 'Ze komen op je andere apparaten.',
  'They stay on this device only.': 'Ze blijven alleen op dit apparaat.',
  'This device cannot read it.': 'Dit apparaat kan het niet lezen.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Dit apparaat volgt je andere apparaten en wijzigt ze nooit. Wat je hier wijzigt, draait de volgende synchronisatie terug.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Dit apparaat krijgt de bibliotheek van je andere apparaten. Teksten die je wijzigde, blijven hier als aparte nummers.',
  'Update now': 'Nu bijwerken',
  'What this device cannot read stays here: nobody could ever open it.':
    'Wat dit apparaat niet kan lezen, blijft hier: niemand zou het ooit nog kunnen openen.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Wat je hier wijzigt, komt op je andere apparaten. Wat je daar wijzigt, komt niet hierheen.',
  'What you change on one of your devices reaches all of them.':
    'Wat je op het ene apparaat wijzigt, komt op alle andere.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Ook wat je andere apparaten nog niet hebben verstuurd, zal ontbreken: synchroniseer ze eerst.',
  'You find them under “Maintenance”, “Devices”.': 'Je vindt ze bij “Onderhoud”, “Apparaten”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Je hebt je bibliotheek op een ander apparaat gerepareerd. Dit apparaat synchroniseert weer zodra het die heeft overgenomen.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Je account krijgt een kopie, op al je apparaten. Het andere account houdt wat het heeft.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Je andere apparaten vragen bij de volgende synchronisatie of ze haar overnemen. Een veiligheidskopie staat bij “Back-up / terugzetten”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” blijft op dit apparaat zoals het is. Je andere apparaten krijgen deze wijziging niet.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Geen van je apparaten op deze wifi heeft dit bestand. Open Versaloom op het apparaat dat het heeft en probeer het opnieuw.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Dit nummer zegt niet waar zijn bladmuziek hoort, dus de kopie blijft apart. Importeer de bladmuziek opnieuw in het nummer en beslis dan.',
  'Your devices know each other by your account: sign in on each of them.':
    'Je apparaten kennen elkaar door je account: log op elk apparaat in.',
  'Your devices on this Wi-Fi': 'Je apparaten op deze wifi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Dit apparaat synchroniseert pas als je zijn bibliotheek bijwerkt. “Nu synchroniseren” vraagt het je opnieuw.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” is weer zoals op je andere apparaten. Jouw versie is bewaard als nieuw nummer, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'De veiligheidskopie is terug. Bij de volgende synchronisatie beslis je wat je andere apparaten ervan krijgen.',
  'They leave this device. What the other account has on the server stays there.':
    'Ze verdwijnen van dit apparaat. Wat het andere account op de server heeft, blijft daar.',
  'They stay on this device. Your account does not get them.':
    'Ze blijven op dit apparaat. Je account krijgt ze niet.',
  'You are asked before your changes go to your other devices.':
    'Er wordt gevraagd voor je wijzigingen naar je andere apparaten gaan.',
  'Your other devices get your changes when you press “Sync now”.':
    'Je andere apparaten krijgen je wijzigingen als je op “Nu synchroniseren” drukt.',
  'Your other devices get your changes within this time.':
    'Binnen deze tijd krijgen je andere apparaten je wijzigingen.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Een ander apparaat van je heeft je bibliotheek gerepareerd. Dit apparaat verstuurt alleen en kan haar niet overnemen: kies “Sturen en ontvangen”, of repareer de bibliotheek vanaf hier.',
} satisfies Translations
