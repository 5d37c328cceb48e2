/*
 * Supplies the Czech wording for backups, restores, library repair and reset, the device list, and
 * some layout and sidebar labels. It is one plain object that maps English source text to Czech
 * text, with no functions and no state. The type import is erased at compile time, so the module
 * has no runtime dependency and evaluating it does nothing but build the object. The Translations
 * type and the closing satisfies clause tie the object to the message definitions, so a mismatch
 * shows up when types are checked, not when a text is displayed.
 */
import type { Translations } from '../../messages.ts'

/**
 * Each key is the English text character for character, including “…”, curly or straight quotes
 * and any suffix after “|”, so rewording a key makes it a different entry. Placeholders such as
 * {date} keep their spelling in the Czech value but may move. Counts stand after a colon so that
 * no noun has to agree with the number: with {saved} = 5 the damaged-backup text ends “přečíst:
 * 5.”, which reads equally well for 1. Texts that quote a button repeat its translation: “Opravit
 * knihovnu na zařízeních” must stay equal to the value of 'Repair library across devices', and
 * “Obnovit” to that of Restore.
 */
export default {
  'Before a repair': 'Před opravou',
  'So is one before the library of another device takes the place of this one.':
    'Také předtím, než místo této knihovny zaujme knihovna z jiného zařízení.',
  'Removed by a repair': 'Odstraněno při opravě',
  'A backup or restore is running already. Please wait until it is done.':
    'Zálohování nebo obnovování už běží. Počkejte, až skončí.',
  'BEFORE A RESTORE': 'PŘED OBNOVENÍM',
  'Copying audio files…': 'Kopírování nahrávek…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Všechno ostatní je obnovené. Těmto písním chybí noty nebo nahrávky. Starší záloha je možná ještě má:',
  'Go back': 'Vrátit se',
  'Go back to the library from before the restore?': 'Vrátit se ke knihovně z doby před obnovením?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Vrátí se na své místo i s notami. Dnešní knihovna se uchová, takže se k ní můžete vrátit.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Aby bylo místo, smazala se knihovna z doby před obnovením z {date}.',
  'Parts of the backup were damaged': 'Části zálohy byly poškozené',
  'The library from before the restore is back.': 'Knihovna z doby před obnovením je zpátky.',
  'The restore could not be finished. Your library is as it was.':
    'Obnovení se nepodařilo dokončit. Knihovna je taková jako předtím.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Tato záloha je poškozená. Písně, které šlo přečíst: {saved}.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Toto zařízení převezme zálohu jako svou knihovnu. K té současné se pak můžete vrátit.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Co obnovení nahradilo, zůstává tady i s notami. Můžete se k tomu vrátit.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Knihovnu nahradí její kopie z {date}. K té současné se pak můžete vrátit.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Soubor je poškozený nebo neúplný, takže se nic nezměnilo. Zkopírujte ho znovu ze zdroje, nebo vezměte starší.',
  'A backup is created automatically each time you update to a new version.':
    'Při každé aktualizaci na novou verzi se sama vytvoří záloha.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Novější verze Versaloom uložila data, která tato verze ještě nezná. Aktualizujte aplikaci.',
  'All archived songs have been deleted.': 'Všechny archivované písně jsou smazané.',
  'All your devices are up to date.': 'Všechna zařízení jsou aktuální.',
  'Also restore app preferences': 'Obnovit i nastavení aplikace',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Převezme nastavení vzhledu a chování z této zálohy (například zápis akordů, barvy a rozvržení). Zrušením zaškrtnutí necháte současné nastavení zařízení.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Nahrávky připojené k písním leží mimo databázi, takže se do zálohy dostanou, jen když je tu přidáte. Soubor se zálohou je pak mnohem větší. Potřebujete-li jen písně, zrušte zaškrtnutí; nahrávky zůstanou na tomto zařízení.',
  'AUTOMATIC BACKUPS': 'AUTOMATICKÉ ZÁLOHY',
  Backup: 'Záloha',
  'Backup / restore': 'Záloha a obnovení',
  'Backup contains': 'Obsah zálohy',
  'Backup exported.': 'Záloha uložena.',
  'Copy DB path': 'Kopírovat cestu k databázi',
  'Create backup': 'Vytvořit zálohu',
  'Create backup?': 'Vytvořit zálohu?',
  'Creating backup': 'Vytváření zálohy',
  'Database restored to v{version}.': 'Obnovena databáze z verze {version}.',
  'Default layout reset to factory settings.': 'Výchozí rozvržení je zase tovární.',
  'Deleted songs (tombstones)': 'Smazané písně (stopy)',
  'Deletes ALL local data. Cannot be undone.': 'Smaže VŠECHNA místní data. Nelze vrátit.',
  'Library repaired': 'Knihovna opravena',
  'The damaged file is kept here:': 'Poškozený soubor zůstal tady:',
  'The file of your library ({size})': 'Soubor vaší knihovny ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Soubor knihovny byl poškozený. Co šlo přečíst, je teď v novém souboru.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    'Zařízení „{deviceName}“ zmizí z vašeho seznamu. Pokud je na něm aplikace stále nainstalovaná a přihlášená, při příští synchronizaci se objeví znovu.',
  Devices: 'Zařízení',
  'Display settings have been reset to default for all songs.': 'Všechny písně mají zase výchozí vzhled.',
  'Drag to resize the sidebar': 'Tažením změníte šířku postranního panelu',
  'Duplicate|general': 'Duplikovat',
  Favorites: 'Oblíbené',
  'Hide sidebar': 'Skrýt postranní panel',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Pokud záloha obsahuje písně smazané už na původním zařízení, obnoví se i stopy po nich. Zrušením zaškrtnutí je vynecháte.',
  'Include audio files ({size})': 'Přidat nahrávky ({size})',
  'Last seen {lastSeen} — will catch up when next online': 'Naposledy {lastSeen}, dožene to, až bude online',
  'Layout applied to all songs.': 'Rozvržení použito na všechny písně.',
  'Leave the live session first, then try again.': 'Nejdřív opusťte živé hraní, pak to zkuste znovu.',
  'Library contents': 'Obsah knihovny',
  'Library restored from backup': 'Knihovna obnovena ze zálohy',
  'Library was reset': 'Knihovna začíná znovu',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Načte knihovnu ze souboru se zálohou. Můžete z něj obnovit i nastavení aplikace.',
  'Local database has been wiped.': 'Místní databáze je vymazaná.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Místní databáze je obnovená ze zálohy. Cloudu se to nedotklo. Má-li server dostat tuto knihovnu, použijte „Opravit knihovnu na zařízeních“ (Údržba).',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Toto zařízení se stane vzorem. Ostatní při příští synchronizaci nahradí svou knihovnu touto.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'To není záloha Versaloom. Vyberte soubor .vlbk, který jste uložili jako zálohu na jiném zařízení.',
  'Not now|library repair': 'Teď ne',
  'Remove this device?': 'Odebrat toto zařízení?',
  'Remove|device': 'Odebrat',
  'Repair…': 'Opravit…',
  'Repair complete': 'Oprava dokončena',
  'Repair failed': 'Oprava se nepodařila',
  'Repair library across devices': 'Opravit knihovnu na zařízeních',
  'Repair library across devices?': 'Opravit knihovnu na zařízeních?',
  Restore: 'Obnovit',
  'Restore from auto-backup?': 'Obnovit z automatické zálohy?',
  'Restore from backup': 'Obnovit ze zálohy',
  'Restore the font, size and style to the values from when the popup was opened':
    'Vrátí písmo, velikost a styl z chvíle, kdy se okénko otevřelo',
  'Restore this backup?': 'Obnovit z této zálohy?',
  'Restoring backup': 'Obnovování ze zálohy',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Uloží celou knihovnu, písně i nastavení aplikace, do jednoho souboru, který si schováte nebo přenesete na jiné zařízení.',
  'Saving database…': 'Ukládání databáze…',
  'Saving safety backup…': 'Ukládání bezpečnostní zálohy…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '„Písně“ a „Písně s notami“ zahrnují i archivované. Seznam v knihovně ukazuje jen aktivní.',
  'Start repair': 'Začít opravu',
  'This device': 'Toto zařízení',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Toto zařízení převezme zálohu jako svou knihovnu. Změní se jen ono: písně a setlisty v cloudu zůstanou, jak jsou, a ostatní přihlášená zařízení se drží cloudu. Má-li záloha platit i pro cloud a ostatní zařízení, použijte pak v Údržbě „Opravit knihovnu na zařízeních“. Obsahu sdíleného ostatními členy kapel se to netýká. Pokračovat?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Knihovna tohoto zařízení je znovu sestavená podle hlavního zařízení. Kopie předchozích dat zůstala uložená tady.',
  "Update this device's library?": 'Aktualizovat knihovnu na tomto zařízení?',
  'Updating your library': 'Aktualizace knihovny',
  'Uploading your library to the cloud…': 'Odesílání knihovny do cloudu…',
  'Verifying server state…': 'Kontrola serveru…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom nemohl otevřít knihovnu: soubor databáze byl poškozený a žádná použitelná záloha se nenašla, takže knihovna začíná znovu. Máte-li soubor se zálohou, použijte „Obnovit“ v Nastavení → Údržba.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom nemohl otevřít knihovnu, protože soubor databáze byl poškozený. Obnovil ji ze zálohy z {backupDate}. Pozdější změny mohou chybět.',
  'Waiting — last seen {lastSeen}': 'Čeká, naposledy {lastSeen}',
  'Wipe local database': 'Vymazat místní databázi',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'V knihovně jsou smazané písně. Vedeme je v patrnosti, aby zmizely i z ostatních přihlášených zařízení. Zrušte zaškrtnutí, pokud je v této záloze nechcete.',
} satisfies Translations
