/*
 * Holds the Turkish wording for backups, restores, library repair, the device list and a few
 * layout and sidebar labels, keyed by the English text. Like the account texts, it is a static
 * object with no functions or state, checked against the shared type at compile time. The longer
 * messages spell out how far an action reaches: a restore changes this device and leaves the cloud
 * alone, whereas a repair makes this device's library replace those on the others. A translation
 * that blurs the two would mislead someone about which data is about to be overwritten.
 */
import type { Translations } from '../../messages.ts'

/**
 * Messages that send the reader to a control quote its Turkish label, so the two must change
 * together: “Kitaplığı tüm cihazlarda onar” repeats the value of "Repair library across devices",
 * and “Geri yükle” that of "Restore". Headings such as "OTOMATİK YEDEKLER" are typed in capitals
 * with the dotted İ, because a plain toUpperCase() turns "i" into "I", which is a different
 * Turkish letter. Dates are followed by "tarihli", which spares the inserted value an ending:
 * "{date} tarihli kopyası". The entry beginning "So is one before" keeps "de" (also) in Turkish,
 * since it continues a preceding sentence about automatic backups.
 */
export default {
  'Before a repair': 'Onarımdan önce',
  'So is one before the library of another device takes the place of this one.':
    'Başka bir cihazın kitaplığı bunun yerini almadan önce de yedek alınır.',
  'Removed by a repair': 'Onarımda çıkarılanlar',
  'A backup or restore is running already. Please wait until it is done.':
    'Zaten bir yedekleme ya da geri yükleme sürüyor. Bitmesini bekleyin.',
  'BEFORE A RESTORE': 'GERİ YÜKLEMEDEN ÖNCE',
  'Copying audio files…': 'Ses dosyaları kopyalanıyor…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Geri kalan her şey geri yüklendi. Bunların notaları ya da kayıtları eksik. Daha eski bir yedekte olabilirler:',
  'Go back': 'Geri dön',
  'Go back to the library from before the restore?': 'Geri yüklemeden önceki kitaplığa dönülsün mü?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Notalarıyla birlikte eski yerine geçer. Şimdiki kitaplık da saklanır, ona dönebilirsiniz.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Yer açmak için {date} tarihli geri yüklemeden önceki kitaplık silinecek.',
  'Parts of the backup were damaged': 'Yedeğin bazı bölümleri bozuktu',
  'The library from before the restore is back.': 'Geri yüklemeden önceki kitaplık geri geldi.',
  'The restore could not be finished. Your library is as it was.':
    'Geri yükleme tamamlanamadı. Kitaplığınız eskisi gibi.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Bu yedek bozuk. Şarkılardan {saved} tanesi okunabildi.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Bu cihaz, kitaplık olarak yedeği kullanacak. Sonradan şimdikine dönebilirsiniz.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Geri yüklemenin yerini aldığı kitaplık, notalarıyla birlikte burada durur. Ona dönebilirsiniz.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Kitaplığınızın yerini {date} tarihli kopyası alacak. Sonradan şimdikine dönebilirsiniz.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Dosya bozuk ya da eksik, bu yüzden hiçbir şey değişmedi. Kaynağından yeniden kopyalayın ya da daha eskisini alın.',
  'A backup is created automatically each time you update to a new version.':
    'Her yeni sürüme geçişte otomatik olarak yedek alınır.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Versaloom’un daha yeni bir sürümü, bu sürümün tanımadığı veriler yazmış. Uygulamayı güncelleyin.',
  'All archived songs have been deleted.': 'Arşivdeki tüm şarkılar silindi.',
  'All your devices are up to date.': 'Tüm cihazlarınız güncel.',
  'Also restore app preferences': 'Uygulama ayarlarını da geri yükle',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Bu yedekteki görünüm ve davranış ayarlarını uygular (örneğin akor yazımı, renkler ve düzen). Bu cihazın ayarları kalsın istiyorsanız işareti kaldırın.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Şarkılara bağlı ses kayıtları veritabanının dışında durur, bu yüzden yedeğe ancak burada seçerseniz girer. Yedek dosyası çok büyür. Yalnızca şarkılar gerekiyorsa işareti kaldırın, ses kayıtları bu cihazda kalır.',
  'AUTOMATIC BACKUPS': 'OTOMATİK YEDEKLER',
  Backup: 'Yedekle',
  'Backup / restore': 'Yedekle / geri yükle',
  'Backup contains': 'Yedekte olanlar',
  'Backup exported.': 'Yedek dışa aktarıldı.',
  'Copy DB path': 'Veritabanı yolunu kopyala',
  'Create backup': 'Yedek oluştur',
  'Create backup?': 'Yedek oluşturulsun mu?',
  'Creating backup': 'Yedek oluşturuluyor',
  'Database restored to v{version}.': 'Veritabanı v{version} sürümüne geri yüklendi.',
  'Default layout reset to factory settings.': 'Varsayılan düzen fabrika ayarlarına döndü.',
  'Deleted songs (tombstones)': 'Silinen şarkılar (izleri)',
  'Deletes ALL local data. Cannot be undone.': 'TÜM yerel veriler silinir. Geri alınamaz.',
  'Library repaired': 'Kitaplık onarıldı',
  'The damaged file is kept here:': 'Bozuk dosya burada duruyor:',
  'The file of your library ({size})': 'Kitaplığınızın dosyası ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'Kitaplığınızın dosyası bozulmuştu. Okunabilenler şimdi yeni bir dosyada.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” cihaz listenizden kaldırılacak. Uygulama orada hâlâ yüklü ve oturum açıksa bir sonraki eşitlemede yeniden görünür.',
  Devices: 'Cihazlar',
  'Display settings have been reset to default for all songs.':
    'Tüm şarkıların görünüm ayarları varsayılana döndü.',
  'Drag to resize the sidebar': 'Kenar çubuğunu boyutlandırmak için sürükleyin',
  'Duplicate|general': 'Çoğalt',
  Favorites: 'Favoriler',
  'Hide sidebar': 'Kenar çubuğunu gizle',
  ID: 'Kimlik',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Yedekte kaynak cihazda zaten silinmiş şarkılar varsa izleri de gelir. İstemiyorsanız işareti kaldırın.',
  'Include audio files ({size})': 'Ses dosyalarını dahil et ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Son görülme: {lastSeen}. Çevrimiçi olunca güncellenecek',
  'Layout applied to all songs.': 'Düzen tüm şarkılara uygulandı.',
  'Leave the live session first, then try again.': 'Önce canlı oturumdan ayrılın, sonra yeniden deneyin.',
  'Library contents': 'Kitaplıkta olanlar',
  'Library restored from backup': 'Kitaplık yedekten geri yüklendi',
  'Library was reset': 'Kitaplık sıfırlandı',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Kitaplığınızı bir yedek dosyasından geri getirin. İçindeki uygulama ayarlarını da alabilirsiniz.',
  'Local database has been wiped.': 'Yerel veritabanı silindi.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Bu cihazın veritabanı yedekten geri yüklendi. Buluta dokunulmadı. Sunucu da bu kitaplıkla aynı olsun istiyorsanız Bakım altında “Kitaplığı tüm cihazlarda onar”ı kullanın.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Bu cihazı esas alır. Diğer cihazlarınız bir sonraki eşitlemede kendi kitaplıklarının yerine bunu alır.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Geçerli bir Versaloom yedeği değil. Başka bir cihazda “Yedekle” ile kaydettiğiniz .vlbk dosyasını seçin.',
  'Not now|library repair': 'Şimdi değil',
  'Remove this device?': 'Bu cihaz kaldırılsın mı?',
  'Remove|device': 'Kaldır',
  'Repair…': 'Onar…',
  'Repair complete': 'Onarım tamamlandı',
  'Repair failed': 'Onarılamadı',
  'Repair library across devices': 'Kitaplığı tüm cihazlarda onar',
  'Repair library across devices?': 'Kitaplık tüm cihazlarda onarılsın mı?',
  Restore: 'Geri yükle',
  'Restore from auto-backup?': 'Otomatik yedekten geri yüklensin mi?',
  'Restore from backup': 'Yedekten geri yükle',
  'Restore the font, size and style to the values from when the popup was opened':
    'Yazı tipini, boyutunu ve stilini pencere açıldığı andaki değerlere döndürür',
  'Restore this backup?': 'Bu yedek geri yüklensin mi?',
  'Restoring backup': 'Yedek geri yükleniyor',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Bütün kitaplığınızı, şarkıları ve uygulama ayarlarını, saklayabileceğiniz ya da başka cihaza taşıyabileceğiniz tek bir dosyaya kaydedin.',
  'Saving database…': 'Veritabanı kaydediliyor…',
  'Saving safety backup…': 'Güvenlik yedeği kaydediliyor…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Şarkılar” ve “Notalı şarkılar” arşivdekileri de sayar. Kitaplık listesi yalnızca etkin olanları gösterir.',
  'Start repair': 'Onarımı başlat',
  'This device': 'Bu cihaz',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Bu cihaz, kitaplık olarak yedeği kullanacak. Yalnızca bu cihaz değişir: buluttaki şarkı ve setlistleriniz olduğu gibi kalır, diğer cihazlarınız buluttakini kullanmayı sürdürür. Sonra bulutu ve diğer cihazları da bu yedeğe uydurmak isterseniz Bakım altında “Kitaplığı tüm cihazlarda onar”ı kullanın. Diğer grup üyelerinin paylaştıkları etkilenmez. Devam edilsin mi?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'Bu cihazın kitaplığı ana cihazınızdan yeniden kuruldu. Önceki verilerin bir kurtarma kopyası bu cihaza kaydedildi.',
  "Update this device's library?": 'Bu cihazın kitaplığı güncellensin mi?',
  'Updating your library': 'Kitaplığınız güncelleniyor',
  'Uploading your library to the cloud…': 'Kitaplığınız buluta yükleniyor…',
  'Verifying server state…': 'Sunucunun durumu kontrol ediliyor…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom kitaplığınızı açamadı: veritabanı dosyası bozulmuştu ve işe yarar bir yedek bulunamadı, bu yüzden sıfırlanması gerekti. Yedek dosyanız varsa “Ayarlar → Bakım” altında “Geri yükle”yi kullanın.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom kitaplığınızı açamadı, veritabanı dosyası bozulmuştu. {backupDate} tarihli yedekten geri yüklendi. O yedekten sonraki değişiklikler eksik olabilir.',
  'Waiting — last seen {lastSeen}': 'Bekleniyor. Son görülme: {lastSeen}',
  'Wipe local database': 'Yerel veritabanını sil',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Kitaplığınızda silinmiş şarkılar var. Oturum açık diğer cihazlar da silsin diye izleri tutulur. Bu yedekte olmasınlar istiyorsanız işareti kaldırın.',
} satisfies Translations
