/*
 * Supplies Turkish wording for messages whose text depends on a number or, for the workflow
 * status, on a named value. Each entry is keyed by the English source text and holds an object of
 * alternative forms, with `other` as the general one. The object is plain data with no logic:
 * choosing a form and filling in the `{…}` placeholders is left to whatever reads it. The type
 * import is erased at compile time and serves only the check at the end of the object, so loading
 * this module pulls in nothing from the messages module at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text character for character, including any `|layout`-style suffix,
 * which keeps entries with the same English apart. Placeholder names inside braces stay
 * untranslated, though Turkish word order may move them. Many `one` forms spell out 1, so they are
 * right only for exactly 1. Turkish nouns stay singular after a number, hence pairs with identical
 * forms. `zero` appears only where none needs its own wording: for '{count} of 5 stars', 0 reads
 * “Puanlanmadı”, 1 “5 üzerinden 1 yıldız”, 4 “5 üzerinden 4 yıldız”. `satisfies` checks the shape
 * while keeping the literal's own inferred type.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '1 şarkı eklendi. Gönderen: {sender}.',
    other: '{count} şarkı eklendi. Gönderen: {sender}.',
  },
  'Added {count} songs to {title}': {
    one: '{count} şarkı eklendi: {title}',
    other: '{count} şarkı eklendi: {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: '1 şarkılık “{setlistName}” setlisti eklendi. Gönderen: {sender}.',
    other: '{count} şarkılık “{setlistName}” setlisti eklendi. Gönderen: {sender}.',
  },
  'At least {count} stars': { one: 'En az 1 yıldız', other: 'En az {count} yıldız' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '1 grup şarkısı bu cihaza eşitlenmemiş ve yazdırılmayacak. Eşitleyin ya da grup arkadaşınızdan uygulamayı açmasını isteyin.',
      other:
        '{count} grup şarkısı bu cihaza eşitlenmemiş ve yazdırılmayacak. Eşitleyin ya da grup arkadaşınızdan uygulamayı açmasını isteyin.',
    },
  '{count} beats': { one: '1 vuruş', other: '{count} vuruş' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 değişiklik eşitlenmeyi bekliyor. Eşitleyene kadar yalnızca bu cihazda durur.',
    other: '{count} değişiklik eşitlenmeyi bekliyor. Eşitleyene kadar yalnızca bu cihazda dururlar.',
  },
  '{count} changes could not be uploaded.': {
    one: '1 değişiklik yüklenemedi.',
    other: '{count} değişiklik yüklenemedi.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{backupDate} tarihli yedekten 1 şarkı daha geldi.',
    other: '{backupDate} tarihli yedekten {count} şarkı daha geldi.',
  },
  '{count} of {total} songs were saved.': {
    one: '{total} şarkıdan 1 tanesi kurtarıldı.',
    other: '{total} şarkıdan {count} tanesi kurtarıldı.',
  },
  '{count} songs were saved.': { one: '1 şarkı kurtarıldı.', other: '{count} şarkı kurtarıldı.' },
  '{count} chords': { one: '{count} akor', other: '{count} akor' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 yinelenen şarkı silindi.',
    other: '{count} yinelenen şarkı silindi.',
  },
  '{count} files': { one: '1 dosya', other: '{count} dosya' },
  '{count} files could not be imported': {
    one: '1 dosya içe aktarılamadı',
    other: '{count} dosya içe aktarılamadı',
  },
  '{count} files differ between your devices': {
    one: '1 dosya cihazlarınızda birbirinden farklı',
    other: '{count} dosya cihazlarınızda birbirinden farklı',
  },
  '{count} files skipped ({reason})': {
    one: '{count} dosya atlandı ({reason})',
    other: '{count} dosya atlandı ({reason})',
  },
  '{count} fingerings': { one: '{count} parmak pozisyonu', other: '{count} parmak pozisyonu' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'Bu şarkının kullandığı 1 yazı tipi henüz indirilmedi.',
    other: 'Bu şarkının kullandığı {count} yazı tipi henüz indirilmedi.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 öğe artık hesabınıza ait, ama bu cihaz “Yalnızca al” olarak ayarlı, bu yüzden hiçbir şey yüklenmedi. Eşitleme yönünü “Eşitleme ayarları”ndan değiştirin.',
      other:
        '{count} öğe artık hesabınıza ait, ama bu cihaz “Yalnızca al” olarak ayarlı, bu yüzden hiçbir şey yüklenmedi. Eşitleme yönünü “Eşitleme ayarları”ndan değiştirin.',
    },
  "{count} items on this device aren't on the server.": {
    one: 'Bu cihazdaki 1 öğe sunucuda yok.',
    other: 'Bu cihazdaki {count} öğe sunucuda yok.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: 'Bu cihazdaki 1 öğe, az önce giriş yaptığınızdan başka bir hesaba ait. Ne yapılsın?',
      other: 'Bu cihazdaki {count} öğe, az önce giriş yaptığınızdan başka bir hesaba ait. Ne yapılsın?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: 'Bu cihazdaki 1 öğe cihaz yedeğinden geldi ve hiç eşitlenmedi. Az önce giriş yaptığınız hesaba yüklensin mi?',
      other:
        'Bu cihazdaki {count} öğe cihaz yedeğinden geldi ve hiç eşitlenmedi. Az önce giriş yaptığınız hesaba yüklensin mi?',
    },
  '{count} items re-queued for the next sync.': {
    one: '1 öğe bir sonraki eşitleme için yeniden sıraya alındı.',
    other: '{count} öğe bir sonraki eşitleme için yeniden sıraya alındı.',
  },
  '{count} library items cannot be opened on this device': {
    one: 'Kitaplıktaki {count} öğe bu cihazda açılamıyor',
    other: 'Kitaplıktaki {count} öğe bu cihazda açılamıyor',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: 'Silinen 1 şarkı geri geldi: başka bir cihaz onu değiştirmişti.',
    other: 'Silinen {count} şarkı geri geldi: başka bir cihaz onları değiştirmişti.',
  },
  '{count} of 5 stars': {
    zero: 'Puanlanmadı',
    one: '5 üzerinden 1 yıldız',
    other: '5 üzerinden {count} yıldız',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 nota bu cihazda olmadığı için gönderilmedi.',
    other: '{count} nota bu cihazda olmadığı için gönderilmedi.',
  },
  '{count} songs archived': { one: '1 şarkı arşivlendi', other: '{count} şarkı arşivlendi' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '1 şarkı çöp kutusunda ve yazdırılmayacak. Yazdırmak için geri yükleyin.',
    other: '{count} şarkı çöp kutusunda ve yazdırılmayacak. Yazdırmak için geri yükleyin.',
  },
  '{count} songs deleted': { one: '1 şarkı silindi', other: '{count} şarkı silindi' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 şarkıda kaydedilmemiş değişiklikler var. Ne yapmak istersiniz?',
    other: '{count} şarkıda kaydedilmemiş değişiklikler var. Ne yapmak istersiniz?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 şarkı burada çalınamadığı için atlandı.',
    other: '{count} şarkı burada çalınamadığı için atlandı.',
  },
  '{count} songs rated': { one: '1 şarkı puanlandı', other: '{count} şarkı puanlandı' },
  '{count} songs restored': { one: '1 şarkı geri yüklendi', other: '{count} şarkı geri yüklendi' },
  '{count} songs unarchived': {
    one: '1 şarkı arşivden çıkarıldı',
    other: '{count} şarkı arşivden çıkarıldı',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '1 şarkı bu arada başka yerde değiştirildi. O sürüm kalır, sizinki çakışma kopyası olarak yeni bir şarkıda saklandı.',
      other:
        '{count} şarkı bu arada başka yerde değiştirildi. O sürümler kalır, sizinkiler çakışma kopyası olarak yeni şarkılarda saklandı.',
    },
  '{count} songs will be affected': {
    zero: 'Uyan şarkı yok',
    one: '1 şarkı etkilenecek',
    other: '{count} şarkı etkilenecek',
  },
  'Status of {count} songs changed': {
    one: '1 şarkının durumu değişti',
    other: '{count} şarkının durumu değişti',
  },
  '“{name}” added to {count} songs': {
    one: '“{name}” 1 şarkıya eklendi',
    other: '“{name}” {count} şarkıya eklendi',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” 1 şarkıdan kaldırıldı',
    other: '“{name}” {count} şarkıdan kaldırıldı',
  },
  '{count} songs|incoming shares': { one: '{count} şarkı', other: '{count} şarkı' },
  '{count} songs|layout': { one: '1 şarkı', other: '{count} şarkı' },
  "{count} temporary changes were reset to the server's state.": {
    one: '1 geçici değişiklik sunucudaki haline döndü.',
    other: '{count} geçici değişiklik sunucudaki haline döndü.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Bu cihazdan 1 öğe silinsin mi? Geri alınamaz.',
    other: 'Bu cihazdan {count} öğe silinsin mi? Geri alınamaz.',
  },
  'Deleted {count} items on this device.': {
    one: 'Bu cihazdan 1 öğe silindi.',
    other: 'Bu cihazdan {count} öğe silindi.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} bu Wi-Fi ağında ve bu cihaz için 1 dosyası var. Kopyalansın mı?',
    other: '{deviceName} bu Wi-Fi ağında ve bu cihaz için {count} dosyası var. Kopyalansın mı?',
  },
  '{failed} files failed.': { one: '1 dosya başarısız.', other: '{failed} dosya başarısız.' },
  'Import {count} files': { one: '1 dosya içe aktar', other: '{count} dosya içe aktar' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 akor parmak yerleşimi başarıyla içe aktarıldı.',
    other: '{count} akor parmak yerleşimi başarıyla içe aktarıldı.',
  },
  'Imported {count} songs.': { one: '1 şarkı içe aktarıldı.', other: '{count} şarkı içe aktarıldı.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: '“{name}” setlisti içe aktarıldı.',
    one: '1 şarkılık “{name}” setlisti içe aktarıldı.',
    other: '{count} şarkılık “{name}” setlisti içe aktarıldı.',
  },
  'Include {count} deleted songs': {
    one: '{count} silinmiş şarkıyı dahil et',
    other: '{count} silinmiş şarkıyı dahil et',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Yedekten {count} silinmiş şarkıyı dahil et',
    other: 'Yedekten {count} silinmiş şarkıyı dahil et',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Enstrüman 1 şarkıya uygulandı.',
    other: 'Enstrüman {count} şarkıya uygulandı.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Son eşitlemeden bu yana epey zaman geçti. 1 değişiklik hâlâ yalnızca bu cihazda. Güvene almak için eşitleyin.',
      other:
        'Son eşitlemeden bu yana epey zaman geçti. {count} değişiklik hâlâ yalnızca bu cihazda. Güvene almak için eşitleyin.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: '“{name}” düzeni 1 şarkıya uygulandı',
    other: '“{name}” düzeni {count} şarkıya uygulandı',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Yeni bir e-posta istemeden önce 1 saniye daha bekleyin.',
    other: 'Yeni bir e-posta istemeden önce {count} saniye daha bekleyin.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Rapor gönderildi, ama 1 ek yüklenemedi.',
    other: 'Rapor gönderildi, ama {count} ek yüklenemedi.',
  },
  '{seconds} seconds': { one: '1 saniye', other: '{seconds} saniye' },
  'Sent to {count} musicians.': { one: '1 müzisyene gönderildi.', other: '{count} müzisyene gönderildi.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Eşitlenen ses kayıtları: dosya yok ({size})',
    one: 'Eşitlenen ses kayıtları: 1 dosya ({size})',
    other: 'Eşitlenen ses kayıtları: {count} dosya ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: 'Bu cihazdaki 1 öğe sunucuda yok. Ne yapılsın?',
    other: 'Bu cihazdaki {count} öğe sunucuda yok. Ne yapılsın?',
  },
  'Tag {count} songs': { one: '1 şarkıyı etiketle', other: '{count} şarkıyı etiketle' },
  'Uploaded {count} items to the server.': {
    one: 'Sunucuya 1 öğe yüklendi.',
    other: 'Sunucuya {count} öğe yüklendi.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{total} cihazdan {upToDate} tanesi güncel',
    other: '{total} cihazdan {upToDate} tanesi güncel',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Wi-Fi eşitlemesi 1 dosyayı bu cihaza kaydedemedi. Yeterli boş yer olduğunu ve Versaloom’un belgeler klasörüne yazabildiğini kontrol edin.',
      other:
        'Wi-Fi eşitlemesi {count} dosyayı bu cihaza kaydedemedi. Yeterli boş yer olduğunu ve Versaloom’un belgeler klasörüne yazabildiğini kontrol edin.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Wi-Fi eşitlemesinde 1 dosya kopyalanırken diğer cihazla bağlantı koptu. İki cihaz da aynı Wi-Fi ağında, diğerinde Versaloom açık olsun, sonra yeniden deneyin.',
      other:
        'Wi-Fi eşitlemesinde {count} dosya kopyalanırken diğer cihazla bağlantı koptu. İki cihaz da aynı Wi-Fi ağında, diğerinde Versaloom açık olsun, sonra yeniden deneyin.',
    },
  'Workflow status: {status}': {
    red: 'Hazırlık durumu: kırmızı',
    yellow: 'Hazırlık durumu: sarı',
    green: 'Hazırlık durumu: yeşil',
    other: 'Hazırlık durumu: yok',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Tüm cihazlarınız bu cihazın kitaplığını alır: 1 şarkı.',
    other: 'Tüm cihazlarınız bu cihazın kitaplığını alır: {count} şarkı.',
  },
  'and {count} more': { one: 've {count} tane daha', other: 've {count} tane daha' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 değişiklik yalnızca bu cihazda. Bir sonraki eşitleme onu geri alır. Yeni şarkı ya da değişen metin burada kalır.',
      other:
        '{count} değişiklik yalnızca bu cihazda. Bir sonraki eşitleme onları geri alır. Yeni şarkılar ve değişen metinler burada kalır.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '1 şarkı yine diğer cihazlarınızdaki gibi. Sizin sürümünüz yeni bir şarkı olarak saklandı.',
    other:
      '{count} şarkı yine diğer cihazlarınızdaki gibi. Sizin sürümleriniz yeni şarkılar olarak saklandı.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: 'Bu cihazın henüz göndermediği 1 değişiklik geri alınacak.',
    other: 'Bu cihazın henüz göndermediği {count} değişiklik geri alınacak.',
  },
  '{count} changes were made here while this device only received.': {
    one: 'Bu cihaz yalnızca alırken burada 1 değişiklik yapıldı.',
    other: 'Bu cihaz yalnızca alırken burada {count} değişiklik yapıldı.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 şarkı burada yok ve diğer cihazlarınızdan da silinecek:',
    other: '{count} şarkı burada yok ve diğer cihazlarınızdan da silinecek:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 şarkı yalnızca bu cihazda ve buradan silinecek:',
    other: '{count} şarkı yalnızca bu cihazda ve buradan silinecek:',
  },
  '{count} without a name': { one: '{count} adsız', other: '{count} adsız' },
  '{count} files were skipped: {reasons}': {
    one: '1 dosya atlandı: {reasons}',
    other: '{count} dosya atlandı: {reasons}',
  },
} satisfies Translations
