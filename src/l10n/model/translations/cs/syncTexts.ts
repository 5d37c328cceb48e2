/*
 * Supplies the Czech wording for synchronisation: direction and timing settings, progress, copying
 * audio over Wi-Fi, differing copies, library repair and safety copies. It holds only pairs of
 * English source text and Czech string, without logic or plural objects. Many entries spell out
 * what happens to the user's data, such as which copy is discarded, what stays on the device and
 * what reaches the others. Their meaning therefore has to stay exact when the wording is changed,
 * since users decide by these sentences.
 */
import type { Translations } from '../../messages.ts'

/**
 * Counts are worded so that no noun has to agree with the number: 3 of 12 files starts "Soubory: 3
 * z 12", and times use "h", "min" and "s". Short choices agree with an unspoken feminine noun:
 * "Nechat moji" and "Vzít tu druhou" refer to "kopie", "Přepnout na obousměrnou" to
 * "synchronizace". Sentences quote „Synchronizovat teď“ and „Obousměrně“ and must follow those
 * labels. The folder name "synced_audio" stays as it is, since the user has to find it on disk.
 * Some keys use straight quotes around {title}, others curly ones, and the two are not
 * interchangeable. The closing "satisfies" checks the object's shape without widening its type.
 */
export default {
  'Always sync': 'Vždy',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Jiné vaše zařízení opravilo společnou knihovnu. Toto čeká, až ji převezme.',
  'Ask when files are waiting': 'Ptát se, když čekají soubory',
  'Auto-sync|full': 'Automatická synchronizace',
  Bidirectional: 'Obousměrně',
  'Broadcasting on this network': 'Viditelné v této síti',
  Check: 'Zkontrolovat',
  'Check library against server': 'Porovnat knihovnu se serverem',
  'Checking…': 'Kontrola…',
  'Cloud sync needed': 'Je potřeba synchronizace s cloudem',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    'Soubory: {copied} z {total}, {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Druhé zařízení není dostupné. Zkontrolujte, že jsou obě na stejné Wi-Fi a že je na druhém otevřený Versaloom.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Server není dostupný, takže změny nešlo zahodit. Zařízení dál jen přijímá. Zkuste to znovu, až budete online.',
  'Counting synced audio…': 'Počítají se synchronizované nahrávky…',
  'Custom chords': 'Vlastní akordy',
  'Data from another account': 'Data z jiného účtu',
  'Delete on this device': 'Smazat z tohoto zařízení',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Trvale mazat se dá na zařízení, které odesílá. Toto zrcadlí server a píseň by dostalo zpátky. Nebo ho přepněte na obousměrnou synchronizaci.',
  'Delete synced audio?': 'Smazat synchronizované nahrávky?',
  Details: 'Podrobnosti',
  Device: 'Zařízení',
  'Discard failed sync?': 'Zahodit nepovedenou synchronizaci?',
  'Discard|failed items': 'Zahodit',
  'Discard|temporary changes': 'Zahodit',
  'Display layouts': 'Rozvržení zobrazení',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Hotovo: zkopírováno {copied}, aktuální {upToDate}, nepovedlo se {failed}',
  'Every 5 min': 'Každých 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Všechny nahrávky zkopírované z počítače zmizí z tohoto zařízení. „Synchronizovat teď“ je přinese zpět.',
  'Every hour': 'Každou hodinu',
  'Everything on this device is on the server.': 'Všechno z tohoto zařízení je na serveru.',
  'From {deviceName}': 'Ze zařízení {deviceName}',
  '{hours}h ago': 'před {hours} h',
  Idle: 'Nečinné',
  'Items not on the server': 'Položky mimo server',
  'just now': 'právě teď',
  'Keep and send': 'Nechat a odeslat',
  'Keep mine': 'Nechat moji',
  'Last sync: {time}': 'Poslední synchronizace: {time}',
  'Library from a device backup': 'Knihovna ze zálohy zařízení',
  'Manual — ask for sync': 'Ručně, s dotazem',
  'Manual — never ask': 'Ručně, bez ptaní',
  '{minutes}m ago': 'před {minutes} min',
  'Never ask': 'Nikdy se neptat',
  'No devices reported yet.': 'Zatím se neohlásilo žádné zařízení.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Bez připojení k síti. Synchronizace to dožene, jakmile budete zase online.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Na této Wi-Fi se neozvalo žádné jiné zařízení. Otevřete Versaloom na tom, které soubor má, a zkontrolujte, že jsou obě na stejné síti.',
  'Not now|sync': 'Teď ne',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Na toto zařízení ještě nedorazilo. Klepněte na tlačítko synchronizace, nebo požádejte někoho z kapely, ať otevře aplikaci.',
  'Not synced yet': 'Ještě nesynchronizováno',
  'Nothing to review.': 'Není co porovnávat.',
  'Once a day': 'Jednou denně',
  'Once a month': 'Jednou měsíčně',
  'Once a week': 'Jednou týdně',
  'Other data': 'Další data',
  'Preparing…': 'Příprava…',
  'Receive only': 'Jen přijímat',
  'Receive only — a mirror of your library': 'Jen příjem: zrcadlo vaší knihovny',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    'Jen přijímat je pozastaveno: žádné jiné zařízení tohoto účtu neodesílá změny. Než některé začne, toto odesílá i přijímá.',
  'Remove & sync now': 'Odebrat a synchronizovat',
  Retry: 'Zkusit znovu',
  'Retry all': 'Zkusit vše znovu',
  'Review differences': 'Projít rozdíly',
  'Review|differing files': 'Projít',
  'Review|library check': 'Projít',
  'Searching for a paired desktop on this Wi-Fi…': 'Hledá se spárovaný počítač na této Wi-Fi…',
  '{seconds}s ago': 'před {seconds} s',
  'Send only': 'Jen odesílat',
  'Setlist entries|kind of data': 'Položky setlistů',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Ukáže lištu, když má zařízení na této Wi-Fi soubory, které tu chybí. Po vypnutí synchronizujete přes Wi-Fi jen ručně a nikdo se neptá.',
  'Song tags': 'Štítky písní',
  'Starting local server…': 'Spouští se místní server…',
  'Switch to bidirectional': 'Přepnout na obousměrnou',
  Sync: 'Synchronizace',
  'Sync automatically': 'Synchronizovat automaticky',
  'Sync direction|full': 'Směr synchronizace',
  'Sync is disabled — please update the app.': 'Synchronizace je vypnutá. Aktualizujte aplikaci.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Synchronizace je jen ruční a aplikace se potřebuje spojit s cloudem. Synchronizovat teď?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Synchronizace je jen ruční. Tohle vyžaduje nejdřív synchronizaci s cloudem. Synchronizovat teď?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Synchronizace je jen ruční. Odemknutí šifrování vyžaduje synchronizaci s cloudem. Synchronizovat teď?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Synchronizace je jen ruční. Jste zase online a změny čekají. Synchronizovat teď?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Synchronizace je jen ruční. Máte tu změny připravené k odeslání. Synchronizovat teď?',
  'Sync now': 'Synchronizovat teď',
  'Sync over Wi-Fi now': 'Synchronizovat přes Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'Synchronizace teď není dostupná. Zkuste to později.',
  'Sync settings': 'Nastavení synchronizace',
  'Syncing… {done} of {total}': 'Synchronizace… {done} z {total}',
  'Syncing…|general': 'Synchronizace…',
  'Take theirs': 'Vzít tu druhou',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Dočasná změna: toto zařízení jen přijímá a drží se serveru. Příští synchronizace vrátí stav ze serveru.',
  'Temporary changes on this device': 'Dočasné změny na tomto zařízení',
  'The last sync came to a halt. The next one goes on from there.':
    'Poslední synchronizace se zastavila. Příští bude pokračovat odtud.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Poslední synchronizace se nepodařila. Nic se neztratilo: příští bude pokračovat odtud.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Nepodařilo se ověřit, že druhé zařízení je vaše. Zkontrolujte na obou datum a čas a zkuste to znovu.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Druhé zařízení je přihlášené k jinému účtu. Přihlaste obě ke stejnému a zkuste to znovu.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Druhé zařízení má jinou verzi Versaloom. Aktualizujte obě na stejnou a zkuste to znovu.',
  'The server did not take some changes. They are kept and sent again.':
    'Server některé změny nepřijal. Jsou uchované a pošlou se znovu.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Tyto soubory se na vašich zařízeních liší. Vyberte, která kopie zůstane. Druhá z tohoto zařízení zmizí.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Jsou zašifrované šifrovacím klíčem, který toto zařízení nemá, takže se tu neukážou ani v knihovně, ani v koši. Nic se nesmazalo: na serveru zůstávají beze změny. Pokud je jiné zařízení ještě ukazuje, otevřete na něm Versaloom a synchronizujte. Zařízení, které je přečte, je odešle znovu, a pak se objeví i tady.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Toto zařízení jen přijímá a zrcadlí server. Chcete-li to změnit, přepněte ho na obousměrnou synchronizaci.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Toto zařízení jen přijímá: stahuje knihovnu, ale neodesílá změny, takže nepřepíše ostatní zařízení. Změníte to v nastavení synchronizace.',
  '"{title}" is back: another device had changed it.':
    '„{title}“ je zpátky: píseň se změnila na jiném zařízení.',
  'Upload to server': 'Odeslat na server',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom nemůže použít složku pro synchronizované nahrávky, protože na jejím místě je soubor stejného jména. Přejmenujte nebo odstraňte „synced_audio“ ve složce s dokumenty aplikace a spusťte Versaloom znovu.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Když se na této Wi-Fi objeví zařízení s vaší knihovnou, nové soubory se zkopírují samy, bez ptaní.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Po zapnutí nabízí tento počítač připojené nahrávky dalším zařízením na stejné Wi-Fi. Obě musí být na stejné síti a mít tuto volbu zapnutou. Soubory se kopírují přímo a neopustí vaši síť.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Synchronizace přes Wi-Fi čeká, až půjde její složka s nahrávkami zase použít (viz výše). Versaloom to každých pár minut zkouší.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Synchronizace přes Wi-Fi teď na tomto zařízení nejde. Pokud se to opakuje, pošlete hlášení přes Nastavení → O aplikaci.',
  'Wi-Fi sync settings': 'Nastavení synchronizace přes Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Synchronizace přes Wi-Fi zůstává ruční. Nabídky zase zapnete v Nastavení → Údržba → Synchronizace přes Wi-Fi.',
  'WLAN sync': 'Synchronizace přes Wi-Fi',
  'Your copy': 'Vaše kopie',
  'Your session has ended. Sign in again to go on syncing.':
    'Přihlášení vypršelo. Přihlaste se znovu a synchronizace poběží dál.',
  'Your songs are not synced yet: this device cannot open them.':
    'Písně ještě nejsou synchronizované: toto zařízení je nemůže otevřít.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Synchronizujete ručně, takže ostatní v kapele to uvidí, až synchronizaci spustíte.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Bezpečnostní záloha současné knihovny zůstane na tomto zařízení. Můžete se k ní vrátit.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Chcete-li je zachovat, zrušte to a nejdřív synchronizujte toto zařízení. Když budete pokračovat, nechá si jejich bezpečnostní zálohu.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Jiné vaše zařízení bylo rychlejší a knihovnu opravilo. Odsud se nic nezměnilo.',
  'Fetching your library from the server…': 'Stahuje se knihovna ze serveru…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Najde, co je na tomto zařízení a chybí na serveru, a tím i na ostatních zařízeních. Dokud nerozhodnete, nic se nezmění.',
  'It belongs to another account that was signed in here.': 'Patří jinému účtu, který tu byl přihlášený.',
  'Keep them…': 'Nechat si je…',
  'Leave them here': 'Nechat tady',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Bezpečnostní záloha se nepodařila, takže se nic nezměnilo. Je dost volného místa?',
  'Nothing is lost. You can go on playing meanwhile.': 'Nic se neztratí. Můžete mezitím hrát dál.',
  'Once you are signed in, the devices of your account stand here.':
    'Až se přihlásíte, uvidíte tu zařízení svého účtu.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    'Jen přijímat začne s příští synchronizací, jakmile se odešle, co se tu změnilo.',
  'Repairing your library': 'Oprava knihovny',
  'Safety copies': 'Bezpečnostní zálohy',
  'Take back now': 'Vrátit hned',
  'The server did not take it.': 'Server to nepřijal.',
  'They are gone from this device for good.': 'Zmizí z tohoto zařízení navždy.',
  'They are safe on this device, and missing on your other ones.':
    'Na tomto zařízení jsou v bezpečí, na ostatních chybí.',
  'They come to all your devices.': 'Dostanou se na všechna vaše zařízení.',
  'They reach your other devices.': 'Dostanou se na ostatní zařízení.',
  'They stay on this device only.': 'Zůstanou jen na tomto zařízení.',
  'This device cannot read it.': 'Toto zařízení to nedokáže přečíst.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Toto zařízení sleduje ostatní a nikdy je nemění. Co změníte tady, příští synchronizace vrátí zpět.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Toto zařízení dostane knihovnu ostatních. Texty, které jste změnili, tu zůstanou jako samostatné písně.',
  'Update now': 'Aktualizovat',
  'What this device cannot read stays here: nobody could ever open it.':
    'Co toto zařízení nedokáže přečíst, zůstane tady: nikdo by to už neotevřel.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Co změníte tady, dostane se na ostatní zařízení. Co změníte tam, sem nepřijde.',
  'What you change on one of your devices reaches all of them.':
    'Co změníte na jednom zařízení, dostane se na všechna.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Bude chybět i to, co ostatní zařízení ještě neodeslala: synchronizujte je nejdřív.',
  'You find them under “Maintenance”, “Devices”.': 'Najdete je v Údržba → Zařízení.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Knihovnu jste opravili na jiném zařízení. Toto bude zase synchronizovat, jakmile ji převezme.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Váš účet dostane kopii na všechna zařízení. Druhému účtu zůstane, co má.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Ostatní zařízení se při příští synchronizaci zeptají, jestli ji převzít. Bezpečnostní záloha je v „Záloha a obnovení“.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '„{title}“ zůstane na tomto zařízení beze změny. Ostatní zařízení tuto změnu nedostanou.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Žádné z vašich zařízení na této Wi-Fi tento soubor nemá. Otevřete Versaloom na tom, které ho má, a zkuste to znovu.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'U této písně není uvedeno, kam její noty patří, takže kopie zůstává stranou. Importujte noty do písně znovu a pak se rozhodněte.',
  'Your devices know each other by your account: sign in on each of them.':
    'Vaše zařízení se poznají podle účtu: přihlaste se na každém z nich.',
  'Your devices on this Wi-Fi': 'Vaše zařízení na této Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Toto zařízení nesynchronizuje, dokud neaktualizujete jeho knihovnu. „Synchronizovat teď“ se zeptá znovu.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '„{title}“ je zase jako na ostatních zařízeních. Vaše verze zůstala jako nová píseň „{copy}“.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Bezpečnostní záloha je zpátky. Při příští synchronizaci rozhodnete, co z ní dostanou ostatní zařízení.',
  'They leave this device. What the other account has on the server stays there.':
    'Zmizí z tohoto zařízení. Co má druhý účet na serveru, tam zůstane.',
  'They stay on this device. Your account does not get them.':
    'Zůstanou na tomto zařízení. Váš účet je nedostane.',
  'You are asked before your changes go to your other devices.':
    'Než změny odejdou na ostatní zařízení, aplikace se zeptá.',
  'Your other devices get your changes when you press “Sync now”.':
    'Ostatní zařízení dostanou změny, když stisknete „Synchronizovat teď“.',
  'Your other devices get your changes within this time.': 'Ostatní zařízení dostanou změny do této doby.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Jiné vaše zařízení opravilo knihovnu. Toto jen odesílá a nemůže ji převzít: vyberte „Obousměrně“, nebo knihovnu opravte odsud.',
} satisfies Translations
