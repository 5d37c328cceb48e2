/*
 * Provides the Turkish texts for cloud and Wi-Fi sync: direction and interval choices, progress,
 * errors, differing files, repair of the library and its safety copies. Many messages explain
 * consequences, such as what is deleted, what stays on this device and what reaches the others, so
 * a small change of wording can mislead someone about their data. Direction names are the shared
 * vocabulary: “Yalnızca al” receives only, “Yalnızca gönder” sends only and “Çift yönlü” does
 * both. Longer messages quote these names and “Şimdi eşitle” as they appear on the controls, so
 * label and message must change together. All values are plain strings, with slots in braces where
 * runtime values go.
 */
import type { Translations } from '../../messages.ts'

/**
 * Slots are matched by name, so Turkish may reorder them: with {copied} 3 and {total} 10,
 * "{copied} of {total} files" becomes "10 dosyadan 3". Some English keys use straight quotes
 * around {title} and others curly ones; these are different characters, so neither may be
 * normalised, although the Turkish values all use curly quotes. "synced_audio" is the name of a
 * real folder and stays as it is. "Review" and "Discard" each have two suffixed keys that now
 * share one translation, which leaves room to reword one place without touching the other.
 * "Kaynak: {deviceName}" avoids a case ending that would vary with the device's name.
 */
export default {
  'Always sync': 'Hep eşitle',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Cihazlarınızdan biri ortak kitaplığınızı onardı. Bu cihaz onu alana kadar bekliyor.',
  'Ask when files are waiting': 'Dosya varsa sor',
  'Auto-sync|full': 'Otomatik eşitleme',
  Bidirectional: 'Çift yönlü',
  'Broadcasting on this network': 'Bu ağda görünür',
  Check: 'Karşılaştır',
  'Check library against server': 'Kitaplığı sunucuyla karşılaştır',
  'Checking…': 'Karşılaştırılıyor…',
  'Cloud sync needed': 'Bulutla eşitleme gerekiyor',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{total} dosyadan {copied}: {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Diğer cihaza ulaşılamadı. İki cihazın da aynı Wi-Fi ağında ve diğerinde Versaloom’un açık olduğunu kontrol edin.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Değişiklikleri bırakmak için sunucuya ulaşılamadı. Cihaz “Yalnızca al” olarak kalıyor. Çevrimiçi olunca yeniden deneyin.',
  'Counting synced audio…': 'Eşitlenen sesler sayılıyor…',
  'Custom chords': 'Kendi akorlarınız',
  'Data from another account': 'Başka hesabın verileri',
  'Delete on this device': 'Bu cihazdan sil',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Kalıcı silmeyi gönderen cihazınızda yapın. Bu cihaz sunucuyu aynen izler ve şarkı geri gelirdi. Ya da bu cihazı “Çift yönlü” yapın.',
  'Delete synced audio?': 'Eşitlenen ses kayıtları silinsin mi?',
  Details: 'Ayrıntılar',
  Device: 'Cihaz',
  'Discard failed sync?': 'Eşitlenemeyen bırakılsın mı?',
  'Discard|failed items': 'Bırak',
  'Discard|temporary changes': 'Bırak',
  'Display layouts': 'Görünüm düzenleri',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Bitti: {copied} kopyalandı, {upToDate} zaten günceldi, {failed} başarısız',
  'Every 5 min': '5 dakikada bir',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Bilgisayarınızdan kopyalanan tüm ses dosyaları bu cihazdan kaldırılır. Geri getirmek için yeniden “Şimdi eşitle”ye basın.',
  'Every hour': 'Saatte bir',
  'Everything on this device is on the server.': 'Bu cihazdaki her şey sunucuda.',
  'From {deviceName}': 'Kaynak: {deviceName}',
  '{hours}h ago': '{hours} sa önce',
  Idle: 'Boşta',
  'Items not on the server': 'Sunucuda olmayanlar',
  'just now': 'az önce',
  'Keep and send': 'Sakla ve gönder',
  'Keep mine': 'Benimki kalsın',
  'Last sync: {time}': 'Son eşitleme: {time}',
  'Library from a device backup': 'Cihaz yedeğinden kitaplık',
  'Manual — ask for sync': 'Elle, eşitlemeyi sor',
  'Manual — never ask': 'Elle, hiç sorma',
  '{minutes}m ago': '{minutes} dk önce',
  'Never ask': 'Hiç sorma',
  'No devices reported yet.': 'Henüz bildirilen cihaz yok.',
  "No network connection — sync will catch up as soon as you're back online.":
    'İnternet yok. Çevrimiçi olur olmaz eşitlenecek.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Bu Wi-Fi ağında başka cihaz yanıt vermedi. Dosyanın bulunduğu cihazda Versaloom’u açın ve iki cihazın da aynı ağda olduğunu kontrol edin.',
  'Not now|sync': 'Şimdi değil',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Henüz bu cihaza eşitlenmedi. Eşitleme düğmesine dokunun ya da grup arkadaşınızdan uygulamayı açmasını isteyin.',
  'Not synced yet': 'Henüz eşitlenmedi',
  'Nothing to review.': 'Bakılacak bir şey yok.',
  'Once a day': 'Günde bir',
  'Once a month': 'Ayda bir',
  'Once a week': 'Haftada bir',
  'Other data': 'Diğer veriler',
  'Preparing…': 'Hazırlanıyor…',
  'Receive only': 'Yalnızca al',
  'Receive only — a mirror of your library': 'Yalnızca al: kitaplığınızın aynası',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“Yalnızca al” duraklatıldı: bu hesabın başka hiçbir cihazı değişiklik göndermiyor. Biri gönderene kadar bu cihaz hem gönderir hem alır.',
  'Remove & sync now': 'Kaldır ve eşitle',
  Retry: 'Yeniden dene',
  'Retry all': 'Hepsini yeniden dene',
  'Review differences': 'Farkları gözden geçir',
  'Review|differing files': 'Bak',
  'Review|library check': 'Bak',
  'Searching for a paired desktop on this Wi-Fi…': 'Bu Wi-Fi ağında eşlenmiş bilgisayar aranıyor…',
  '{seconds}s ago': '{seconds} sn önce',
  'Send only': 'Yalnızca gönder',
  'Setlist entries|kind of data': 'Setlistteki şarkılar',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Bu Wi-Fi ağındaki bir cihazda burada olmayan dosyalar varsa bildirim gösterir. Kapatırsanız Wi-Fi eşitlemesi elle yapılır ve hiç sorulmaz.',
  'Song tags': 'Şarkı etiketleri',
  'Starting local server…': 'Yerel sunucu başlatılıyor…',
  'Switch to bidirectional': 'Çift yönlü yap',
  Sync: 'Eşitleme',
  'Sync automatically': 'Otomatik eşitle',
  'Sync direction|full': 'Eşitleme yönü',
  'Sync is disabled — please update the app.': 'Eşitleme kapalı. Uygulamayı güncelleyin.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Eşitleme elle yapılıyor. Uygulamanın bulutla eşitlenmesi gerekiyor. Şimdi eşitlensin mi?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Eşitleme elle yapılıyor. Bu işlem için önce bulutla eşitleme gerekir. Şimdi eşitlensin mi?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Eşitleme elle yapılıyor. Şifreyi açmak için bulutla eşitleme gerekir. Şimdi eşitlensin mi?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Eşitleme elle yapılıyor. Yeniden çevrimiçisiniz ve bekleyen değişiklikleriniz var. Şimdi eşitlensin mi?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Eşitleme elle yapılıyor. Yüklenmeye hazır değişiklikleriniz var. Şimdi eşitlensin mi?',
  'Sync now': 'Şimdi eşitle',
  'Sync over Wi-Fi now': 'Şimdi Wi-Fi ile eşitle',
  'Sync service is currently unavailable. Please try again later.':
    'Eşitleme şu an kullanılamıyor. Daha sonra deneyin.',
  'Sync settings': 'Eşitleme ayarları',
  'Syncing… {done} of {total}': 'Eşitleniyor… {done} / {total}',
  'Syncing…|general': 'Eşitleniyor…',
  'Take theirs': 'Ötekini al',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Geçici değişiklik: bu cihaz “Yalnızca al” olarak ayarlı ve sunucuyu izler. Bir sonraki eşitleme sunucudaki hali geri getirir.',
  'Temporary changes on this device': 'Bu cihazdaki geçici değişiklikler',
  'The last sync came to a halt. The next one goes on from there.':
    'Son eşitleme takıldı. Sıradaki oradan devam eder.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'Son eşitleme başarısız oldu. Hiçbir şey kaybolmadı, sıradaki oradan devam eder.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Diğer cihazın sizin olduğu doğrulanamadı. İki cihazda da tarih ve saatin doğru olduğunu kontrol edip yeniden deneyin.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'Diğer cihazda başka bir hesap açık. İkisinde de aynı hesapla giriş yapıp yeniden deneyin.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'Diğer cihazda Versaloom’un başka bir sürümü var. İkisini de aynı sürüme güncelleyip yeniden deneyin.',
  'The server did not take some changes. They are kept and sent again.':
    'Sunucu bazı değişiklikleri almadı. Saklandılar ve yeniden gönderilecekler.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Bu dosyalar cihazlarınızda farklı. Hangi kopyanın kalacağını seçin, diğeri bu cihazdan silinir.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Bu cihazda olmayan bir anahtarla şifrelenmişler, bu yüzden burada görünmezler: ne kitaplıkta ne çöp kutusunda. Hiçbir şey silinmedi, sunucuda olduğu gibi duruyorlar. Başka bir cihazınız onları hâlâ gösteriyorsa orada Versaloom’u açıp eşitleyin. Onları okuyabilen cihaz yeniden yükler, sonra burada da görünürler.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Bu cihaz “Yalnızca al” olarak ayarlı, sunucuyu aynen izler. Bu değişikliği yapmak için “Çift yönlü” yapın.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Bu cihaz “Yalnızca al” olarak ayarlandı: kitaplığınızı indirir ama değişiklik yüklemez, yani diğer cihazlarınızı bozamaz. Bunu “Eşitleme ayarları”ndan değiştirebilirsiniz.',
  '"{title}" is back: another device had changed it.':
    '“{title}” geri geldi: başka bir cihaz onu değiştirmişti.',
  'Upload to server': 'Sunucuya yükle',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom eşitlenen seslerin klasörünü kullanamıyor, yerinde aynı adda bir dosya var. Uygulamanın belgeler klasöründeki “synced_audio” dosyasını yeniden adlandırın ya da kaldırın, sonra Versaloom’u yeniden başlatın.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Bu Wi-Fi ağında kitaplığınızın bulunduğu bir cihaz görününce yeni dosyaları sormadan kopyalar.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Açıkken bilgisayarınız, bağlı ses dosyalarını aynı Wi-Fi ağındaki diğer cihazlara sunar. İki cihaz da aynı ağda olmalı ve ikisinde de bu ayar açık olmalı. Dosyalar doğrudan kopyalanır, yerel ağınızdan dışarı hiçbir şey çıkmaz.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Eşitlenen seslerin klasörü yeniden kullanılabilir olana kadar Wi-Fi eşitlemesi duraklatıldı (yukarıya bakın). Versaloom birkaç dakikada bir yeniden bakar.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'Wi-Fi eşitlemesi şu an bu cihazda kullanılamıyor. Sürerse “Ayarlar → Hakkında” altından destek raporu gönderin.',
  'Wi-Fi sync settings': 'Wi-Fi eşitleme ayarları',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi eşitlemesi elle yapılacak. Bildirimleri “Ayarlar → Bakım → Wi-Fi eşitlemesi” altından yeniden açabilirsiniz.',
  'WLAN sync': 'Wi-Fi eşitlemesi',
  'Your copy': 'Sizdeki kopya',
  'Your session has ended. Sign in again to go on syncing.':
    'Oturumunuz sona erdi. Eşitlemeyi sürdürmek için yeniden giriş yapın.',
  'Your songs are not synced yet: this device cannot open them.':
    'Şarkılarınız henüz eşitlenmedi: bu cihaz onları açamıyor.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Eşitlemeniz elle yapılıyor, bu yüzden grup arkadaşlarınız bu değişikliği ancak siz eşitleyince görür.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Kitaplığın şimdiki halinin bir güvenlik kopyası bu cihazda kalır. Ona dönebilirsiniz.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Saklamak için vazgeçin ve önce bu cihazı eşitleyin. Devam ederseniz bir güvenlik kopyaları kalır.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Başka bir cihazınız daha hızlı davrandı: kitaplığı o onardı. Buradan hiçbir şey değişmedi.',
  'Fetching your library from the server…': 'Kitaplığınız sunucudan getiriliyor…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Bu cihazda olup sunucuda, yani diğer cihazlarınızda da olmayanları bulur. Siz karar vermeden hiçbir şey değişmez.',
  'It belongs to another account that was signed in here.': 'Burada giriş yapmış başka bir hesaba ait.',
  'Keep them…': 'Sakla…',
  'Leave them here': 'Burada kalsın',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Güvenlik kopyası alınamadı, bu yüzden hiçbir şey değişmedi. Yeterli boş yer var mı?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Hiçbir şey kaybolmaz. Bu sırada çalmayı sürdürebilirsiniz.',
  'Once you are signed in, the devices of your account stand here.':
    'Giriş yapınca hesabınızın cihazları burada görünür.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“Yalnızca al”, burada değişenler gönderildikten sonra, bir sonraki eşitlemeyle başlar.',
  'Repairing your library': 'Kitaplığınız onarılıyor',
  'Safety copies': 'Güvenlik kopyaları',
  'Take back now': 'Şimdi geri al',
  'The server did not take it.': 'Sunucu onu almadı.',
  'They are gone from this device for good.': 'Bu cihazdan kalıcı olarak silinirler.',
  'They are safe on this device, and missing on your other ones.':
    'Bu cihazda güvendeler, diğer cihazlarınızda yoklar.',
  'They come to all your devices.': 'Tüm cihazlarınıza gelirler.',
  'They reach your other devices.': 'Diğer cihazlarınıza ulaşırlar.',
  'They stay on this device only.': 'Yalnızca bu cihazda kalırlar.',
  'This device cannot read it.': 'Bu cihaz onu okuyamıyor.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Bu cihaz diğer cihazlarınızı izler ve onları hiç değiştirmez. Burada değiştirdikleriniz bir sonraki eşitlemede geri alınır.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Bu cihaz diğer cihazlarınızın kitaplığını alır. Değiştirdiğiniz metinler burada ayrı şarkılar olarak kalır.',
  'Update now': 'Şimdi güncelle',
  'What this device cannot read stays here: nobody could ever open it.':
    'Bu cihazın okuyamadıkları burada kalır: başka yerde kimse açamazdı.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Burada değiştirdikleriniz diğer cihazlarınıza gider. Orada değiştirdikleriniz buraya gelmez.',
  'What you change on one of your devices reaches all of them.':
    'Cihazlarınızdan birinde yaptığınız değişiklik hepsine ulaşır.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Diğer cihazlarınızın henüz göndermedikleri de eksik kalır: önce onları eşitleyin.',
  'You find them under “Maintenance”, “Devices”.': '“Bakım → Cihazlar” altında bulursunuz.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Kitaplığınızı başka bir cihazda onardınız. Bu cihaz o kitaplığı alır almaz yeniden eşitler.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Hesabınız, tüm cihazlarınızda bir kopya alır. Diğer hesapta olanlar orada kalır.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Diğer cihazlarınız bir sonraki eşitlemede bunu almak isteyip istemediğinizi sorar. Güvenlik kopyası “Yedekle / geri yükle” altında.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” bu cihazda olduğu gibi kalır. Diğer cihazlarınız bu değişikliği almaz.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Bu Wi-Fi ağındaki cihazlarınızın hiçbirinde bu dosya yok. Dosyanın bulunduğu cihazda Versaloom’u açıp yeniden deneyin.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Bu şarkı, notasının nereye ait olduğunu söylemiyor, bu yüzden kopya kenarda duruyor. Notayı şarkıya yeniden aktarın, sonra karar verin.',
  'Your devices know each other by your account: sign in on each of them.':
    'Cihazlarınız birbirini hesabınızdan tanır: her birinde giriş yapın.',
  'Your devices on this Wi-Fi': 'Bu Wi-Fi ağındaki cihazlarınız',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Kitaplığını güncelleyene kadar bu cihaz eşitlemez. “Şimdi eşitle” size yeniden sorar.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” yine diğer cihazlarınızdaki gibi. Sizin sürümünüz yeni şarkı olarak saklandı: “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'Güvenlik kopyası geri geldi. Bir sonraki eşitlemede diğer cihazlarınızın ondan ne alacağına siz karar verirsiniz.',
  'They leave this device. What the other account has on the server stays there.':
    'Bu cihazdan silinirler. Diğer hesabın sunucuda olanları orada kalır.',
  'They stay on this device. Your account does not get them.': 'Bu cihazda kalırlar. Hesabınıza geçmezler.',
  'You are asked before your changes go to your other devices.':
    'Değişiklikleriniz diğer cihazlarınıza gitmeden önce size sorulur.',
  'Your other devices get your changes when you press “Sync now”.':
    'Diğer cihazlarınız değişikliklerinizi “Şimdi eşitle”ye basınca alır.',
  'Your other devices get your changes within this time.':
    'Diğer cihazlarınız değişikliklerinizi bu süre içinde alır.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Cihazlarınızdan biri kitaplığınızı onardı. Bu cihaz yalnızca gönderdiği için onu alamaz: “Çift yönlü”yü seçin ya da kitaplığı buradan onarın.',
} satisfies Translations
