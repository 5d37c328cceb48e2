/*
 * Supplies the German wording for syncing: cloud and Wi-Fi sync, sync directions, review of
 * differing files, library repair and safety copies. It is one plain object that maps English
 * source text to German, with no functions and no state, so whoever imports the default export
 * gets the finished table. The type import is used only to check that object and is erased on
 * compilation, so this module loads nothing from messages.ts at run time. The English text itself
 * is the key, which ties an entry to the exact spelling of its source sentence.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match character for character: straight and curly quotes, dashes and the ellipsis
 * count, so rewording the English means changing the key here too. A part after "|" separates uses
 * of one English text, as in 'Discard|failed items' and 'Discard|temporary changes', and stays out
 * of the German. Names in braces must survive unchanged, though they may move: with minutes as 5,
 * 'vor {minutes} min' reads "vor 5 min". Several sentences quote other labels, so renaming „Jetzt
 * abgleichen“ or „In beide Richtungen“ means updating those sentences as well. The name
 * synced_audio stays untranslated because users must find it on disk.
 */
export default {
  'Always sync': 'Immer abgleichen',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Ein anderes deiner Geräte hat eure Bibliothek repariert. Dieses wartet, bis es sie übernommen hat.',
  'Ask when files are waiting': 'Fragen, wenn Dateien warten',
  'Auto-sync|full': 'Automatisch abgleichen',
  Bidirectional: 'In beide Richtungen',
  'Broadcasting on this network': 'In diesem Netz zu finden',
  Check: 'Vergleichen',
  'Check library against server': 'Bibliothek mit dem Server vergleichen',
  'Checking…': 'Wird verglichen …',
  'Cloud sync needed': 'Abgleich nötig',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} von {total} Dateien, {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Das andere Gerät ist nicht erreichbar. Prüfe, ob beide im selben WLAN sind und Versaloom auf dem anderen offen ist.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Der Server war nicht erreichbar, um die Änderungen zu verwerfen. Das Gerät empfängt weiter nur. Versuche es noch einmal, wenn du online bist.',
  'Counting synced audio…': 'Empfangene Aufnahmen werden gezählt …',
  'Custom chords': 'Eigene Griffe',
  'Data from another account': 'Daten eines anderen Kontos',
  'Delete on this device': 'Auf diesem Gerät löschen',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Lösche den Song auf dem Gerät, das sendet. Dieses folgt dem Server und bekäme ihn wieder. Oder stelle es auf „In beide Richtungen“.',
  'Delete synced audio?': 'Empfangene Aufnahmen löschen?',
  Details: 'Einzelheiten',
  Device: 'Gerät',
  'Discard failed sync?': 'Änderung verwerfen?',
  'Discard|failed items': 'Verwerfen',
  'Discard|temporary changes': 'Verwerfen',
  'Display layouts': 'Layouts',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Fertig: {copied} kopiert, {upToDate} schon da, {failed} fehlgeschlagen',
  'Every 5 min': 'Alle 5 Minuten',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Alle Aufnahmen, die von deinem Computer kamen, verschwinden von diesem Gerät. Mit „Jetzt abgleichen“ holst du sie wieder.',
  'Every hour': 'Jede Stunde',
  'Everything on this device is on the server.': 'Alles auf diesem Gerät ist auch auf dem Server.',
  'From {deviceName}': 'Von {deviceName}',
  '{hours}h ago': 'vor {hours} h',
  Idle: 'Ruht',
  'Items not on the server': 'Was auf dem Server fehlt',
  'just now': 'gerade eben',
  'Keep and send': 'Behalten und senden',
  'Keep mine': 'Meine behalten',
  'Last sync: {time}': 'Letzter Abgleich: {time}',
  'Library from a device backup': 'Bibliothek aus einer Gerätesicherung',
  'Manual — ask for sync': 'Von Hand, vorher fragen',
  'Manual — never ask': 'Von Hand, nie fragen',
  '{minutes}m ago': 'vor {minutes} min',
  'Never ask': 'Nie fragen',
  'No devices reported yet.': 'Noch keine Geräte.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Keine Verbindung. Sobald du wieder online bist, wird abgeglichen.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Kein anderes Gerät in diesem WLAN hat geantwortet. Öffne Versaloom auf dem Gerät, das die Datei hat. Beide müssen im selben Netz sein.',
  'Not now|sync': 'Nicht jetzt',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Noch nicht auf diesem Gerät. Gleiche ab oder bitte jemanden aus der Band, die App zu öffnen.',
  'Not synced yet': 'Noch nie abgeglichen',
  'Nothing to review.': 'Nichts zu entscheiden.',
  'Once a day': 'Einmal am Tag',
  'Once a month': 'Einmal im Monat',
  'Once a week': 'Einmal in der Woche',
  'Other data': 'Anderes',
  'Preparing…': 'Wird vorbereitet …',
  'Receive only': 'Nur empfangen',
  'Receive only — a mirror of your library': 'Dieses Gerät empfängt nur',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '„Nur empfangen“ ruht: Kein anderes Gerät dieses Kontos sendet etwas. So lange sendet und empfängt dieses hier.',
  'Remove & sync now': 'Entfernen und abgleichen',
  Retry: 'Noch einmal',
  'Retry all': 'Alle noch einmal',
  'Review differences': 'Unterschiede ansehen',
  'Review|differing files': 'Ansehen',
  'Review|library check': 'Ansehen',
  'Searching for a paired desktop on this Wi-Fi…': 'Ein verbundener Computer in diesem WLAN wird gesucht …',
  '{seconds}s ago': 'vor {seconds} s',
  'Send only': 'Nur senden',
  'Setlist entries|kind of data': 'Songs in Setlisten',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Zeigt einen Hinweis, wenn ein Gerät in diesem WLAN Dateien hat, die hier fehlen. Ausgeschaltet gleichst du über WLAN von Hand ab und wirst nie gefragt.',
  'Song tags': 'Schlagwörter an Songs',
  'Starting local server…': 'Wird gestartet …',
  'Switch to bidirectional': 'In beide Richtungen',
  Sync: 'Abgleich',
  'Sync automatically': 'Automatisch abgleichen',
  'Sync direction|full': 'Richtung',
  'Sync is disabled — please update the app.': 'Der Abgleich ist abgeschaltet. Bitte aktualisiere die App.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Du gleichst von Hand ab. Die App braucht jetzt einen Abgleich mit der Cloud. Abgleichen?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Du gleichst von Hand ab. Dafür braucht es zuerst einen Abgleich mit der Cloud. Abgleichen?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Du gleichst von Hand ab. Um deine Daten zu öffnen, braucht es einen Abgleich mit der Cloud. Abgleichen?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Du gleichst von Hand ab. Du bist wieder online, und hier warten Änderungen. Jetzt abgleichen?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Du gleichst von Hand ab. Hier warten Änderungen darauf, gesendet zu werden. Jetzt abgleichen?',
  'Sync now': 'Jetzt abgleichen',
  'Sync over Wi-Fi now': 'Jetzt über WLAN abgleichen',
  'Sync service is currently unavailable. Please try again later.':
    'Die Cloud ist gerade nicht erreichbar. Versuche es später noch einmal.',
  'Sync settings': 'Einstellungen zum Abgleich',
  'Syncing… {done} of {total}': 'Wird abgeglichen … {done} von {total}',
  'Syncing…|general': 'Wird abgeglichen …',
  'Take theirs': 'Die andere nehmen',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Nur vorläufig: Dieses Gerät empfängt nur und folgt dem Server. Der nächste Abgleich nimmt die Änderung zurück.',
  'Temporary changes on this device': 'Vorläufige Änderungen auf diesem Gerät',
  'The last sync came to a halt. The next one goes on from there.':
    'Der letzte Abgleich ist stecken geblieben. Der nächste macht dort weiter.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Der letzte Abgleich ist fehlgeschlagen. Nichts ist verloren: Der nächste macht dort weiter.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Das andere Gerät konnte sich nicht als deines ausweisen. Prüfe auf beiden Datum und Uhrzeit und versuche es noch einmal.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Das andere Gerät ist mit einem anderen Konto angemeldet. Melde beide mit demselben an und versuche es noch einmal.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Auf dem anderen Gerät läuft eine andere Version von Versaloom. Bringe beide auf dieselbe und versuche es noch einmal.',
  'The server did not take some changes. They are kept and sent again.':
    'Der Server hat manche Änderungen nicht angenommen. Sie bleiben hier und werden noch einmal gesendet.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Diese Dateien sind auf deinen Geräten verschieden. Wähle, welche bleibt. Die andere wird auf diesem Gerät gelöscht.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Sie sind mit einem Schlüssel verschlossen, den dieses Gerät nicht hat. Deshalb erscheinen sie hier weder in der Bibliothek noch im Papierkorb. Gelöscht ist nichts: Auf dem Server bleibt alles, wie es ist. Zeigt ein anderes deiner Geräte sie noch, dann öffne dort Versaloom und gleiche ab. Ein Gerät, das sie lesen kann, lädt sie neu hoch, und sie erscheinen auch hier.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Dieses Gerät empfängt nur und folgt dem Server. Stelle es auf „In beide Richtungen“, um das zu ändern.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Dieses Gerät empfängt jetzt nur. Es holt deine Bibliothek, sendet aber nichts und kann auf deinen anderen Geräten nichts überschreiben. Das änderst du in den Einstellungen zum Abgleich.',
  '"{title}" is back: another device had changed it.':
    '„{title}“ ist wieder da: Ein anderes Gerät hatte den Song geändert.',
  'Upload to server': 'Auf den Server laden',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom kann seinen Ordner für empfangene Aufnahmen nicht benutzen, weil dort eine Datei dieses Namens liegt. Benenne „synced_audio“ im Dokumentordner der App um oder lösche es und starte Versaloom neu.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Ist ein Gerät mit deiner Bibliothek in diesem WLAN, werden neue Dateien von selbst kopiert, ohne jedes Mal zu fragen.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Eingeschaltet bietet dein Computer seine Aufnahmen anderen Geräten im selben WLAN an. Beide müssen im selben Netz sein und dies eingeschaltet haben. Die Dateien gehen direkt von Gerät zu Gerät und verlassen dein Netz nicht.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Der WLAN-Abgleich wartet, bis sein Ordner wieder zu benutzen ist (siehe oben). Versaloom sieht alle paar Minuten nach.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Der WLAN-Abgleich ist auf diesem Gerät gerade nicht möglich. Bleibt es dabei, schicke uns unter Einstellungen → Info einen Bericht.',
  'Wi-Fi sync settings': 'WLAN-Abgleich',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Du gleichst über WLAN weiter von Hand ab. Die Hinweise schaltest du unter Einstellungen → Wartung → WLAN-Abgleich wieder ein.',
  'WLAN sync': 'WLAN-Abgleich',
  'Your copy': 'Deine',
  'Your session has ended. Sign in again to go on syncing.':
    'Deine Anmeldung ist abgelaufen. Melde dich neu an, dann geht der Abgleich weiter.',
  'Your songs are not synced yet: this device cannot open them.':
    'Deine Songs werden noch nicht abgeglichen: Dieses Gerät kann sie nicht öffnen.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Du gleichst von Hand ab. Die anderen in der Band merken davon erst etwas, wenn du abgleichst.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Eine Sicherung der jetzigen Bibliothek bleibt auf diesem Gerät. Du kannst zu ihr zurück.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Willst du sie behalten, brich ab und gleiche zuerst dieses Gerät ab. Machst du weiter, behält es eine Sicherung davon.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Ein anderes deiner Geräte war schneller und hat die Bibliothek repariert. Von hier aus wurde nichts geändert.',
  'Fetching your library from the server…': 'Deine Bibliothek wird vom Server geholt …',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Findet, was auf diesem Gerät ist und auf dem Server fehlt, also auch auf deinen anderen Geräten. Geändert wird nichts, bevor du entscheidest.',
  'It belongs to another account that was signed in here.':
    'Er gehört zu einem anderen Konto, das hier angemeldet war.',
  'Keep them…': 'Behalten …',
  'Leave them here': 'Hier lassen',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Es ließ sich keine Sicherung anlegen, deshalb wurde nichts geändert. Ist genug Platz frei?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Nichts ist verloren. Du kannst inzwischen weiterspielen.',
  'Once you are signed in, the devices of your account stand here.':
    'Sobald du angemeldet bist, stehen hier die Geräte deines Kontos.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '„Nur empfangen“ beginnt mit dem nächsten Abgleich, sobald gesendet ist, was hier geändert wurde.',
  'Repairing your library': 'Deine Bibliothek wird repariert',
  'Safety copies': 'Sicherungen',
  'Take back now': 'Jetzt zurücknehmen',
  'The server did not take it.': 'Der Server hat ihn nicht angenommen.',
  'They are gone from this device for good.': 'Sie sind für immer von diesem Gerät verschwunden.',
  'They are safe on this device, and missing on your other ones.':
    'Auf diesem Gerät sind sie sicher, auf deinen anderen fehlen sie.',
  'They come to all your devices.': 'Sie kommen auf alle deine Geräte.',
  'They reach your other devices.': 'Sie kommen auf deine anderen Geräte.',
  'They stay on this device only.': 'Sie bleiben nur auf diesem Gerät.',
  'This device cannot read it.': 'Dieses Gerät kann ihn nicht lesen.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Dieses Gerät folgt deinen anderen und ändert dort nie etwas. Was du hier änderst, nimmt der nächste Abgleich zurück.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Dieses Gerät bekommt die Bibliothek deiner anderen. Texte, die du geändert hast, bleiben hier als eigene Songs.',
  'Update now': 'Jetzt erneuern',
  'What this device cannot read stays here: nobody could ever open it.':
    'Was dieses Gerät nicht lesen kann, bleibt hier: Niemand könnte es je öffnen.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Was du hier änderst, kommt auf deine anderen Geräte. Was du dort änderst, kommt nicht hierher.',
  'What you change on one of your devices reaches all of them.':
    'Was du auf einem Gerät änderst, kommt auf alle.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Was deine anderen Geräte noch nicht gesendet haben, fehlt dann ebenfalls. Gleiche sie zuerst ab.',
  'You find them under “Maintenance”, “Devices”.': 'Du findest sie unter „Wartung“, „Geräte“.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Du hast deine Bibliothek auf einem anderen Gerät repariert. Dieses gleicht wieder ab, sobald es sie übernommen hat.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Dein Konto bekommt eine Kopie, auf allen deinen Geräten. Das andere Konto behält, was es hat.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Deine anderen Geräte fragen beim nächsten Abgleich, ob sie sie übernehmen sollen. Eine Sicherung liegt unter „Sichern / Wiederherstellen“.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '„{title}“ bleibt auf diesem Gerät, wie es ist. Deine anderen Geräte bekommen diese Änderung nicht.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Keines deiner Geräte in diesem WLAN hat diese Datei. Öffne Versaloom auf dem, das sie hat, und versuche es noch einmal.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Dieser Song sagt nicht, wohin seine Noten gehören. Die Kopie bleibt deshalb liegen. Importiere die Noten noch einmal in den Song und entscheide dann.',
  'Your devices know each other by your account: sign in on each of them.':
    'Deine Geräte erkennen einander an deinem Konto. Melde dich auf jedem damit an.',
  'Your devices on this Wi-Fi': 'Deine Geräte in diesem WLAN',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Dieses Gerät gleicht nicht ab, bis du seine Bibliothek erneuerst. „Jetzt abgleichen“ fragt dich noch einmal.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '„{title}“ ist wieder wie auf deinen anderen Geräten. Deine Fassung steht im neuen Song „{copy}“.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Die Sicherung ist zurück. Beim nächsten Abgleich entscheidest du, was deine anderen Geräte davon bekommen.',
  'They leave this device. What the other account has on the server stays there.':
    'Sie verschwinden von diesem Gerät. Was das andere Konto auf dem Server hat, bleibt dort.',
  'They stay on this device. Your account does not get them.':
    'Sie bleiben auf diesem Gerät. Dein Konto bekommt sie nicht.',
  'You are asked before your changes go to your other devices.':
    'Du wirst gefragt, bevor deine Änderungen auf deine anderen Geräte gehen.',
  'Your other devices get your changes when you press “Sync now”.':
    'Deine anderen Geräte bekommen deine Änderungen, wenn du auf „Jetzt abgleichen“ drückst.',
  'Your other devices get your changes within this time.':
    'So bald bekommen deine anderen Geräte deine Änderungen.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Ein anderes deiner Geräte hat deine Bibliothek repariert. Dieses sendet nur und kann sie nicht übernehmen. Wähle „In beide Richtungen“ oder repariere die Bibliothek von hier aus.',
} satisfies Translations
