/*
 * Holds the Turkish texts for onboarding, guided tours, the help guide, problem reports, update
 * checks and demo songs. Keys are the English texts, and a suffix after "|" lets one English
 * phrase have several translations. Values are strings, except where the wording depends on a
 * number and an object with plural forms takes their place. Names in braces are slots for runtime
 * values and must be spelled in the Turkish text exactly as in the key. Several sentences send the
 * reader to “Ayarlar → Genel → Yardım”, which has to agree with the labels for those places, among
 * them "Genel" in the general texts.
 */
import type { Translations } from '../../messages.ts'

/**
 * The "one" form contains a literal 1 instead of {count}, so it fits only a count of exactly 1;
 * with 5, "other" gives "Kitaplığınıza 5 örnek şarkı eklendi.", the noun staying singular as
 * Turkish requires after a number. The percent sign goes first in Turkish: a percent of 40 reads
 * "%40". "Download demo songs" shows why suffixes matter, with polite "indirin" for the checklist
 * and short "indir" for help. Case endings sit on a fixed noun after a slot, as in "{supportEmail}
 * adresine", because the right ending would otherwise depend on the inserted text.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Sahne için sade, dikkat dağıtmayan tam ekran: şarkı kendi kayar, akorlar büyük ve okunaklıdır.',
  'Add file…': 'Dosya ekle…',
  'Add your first song': 'İlk şarkınızı ekleyin',
  'Add your first songs to get started.': 'Başlamak için ilk şarkılarınızı ekleyin.',
  'Added {count} demo songs to your library.': {
    one: 'Kitaplığınıza 1 örnek şarkı eklendi.',
    other: 'Kitaplığınıza {count} örnek şarkı eklendi.',
  },
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Beklenmedik bir hatadan sonra sormak yerine sessizce küçük bir tanılama raporu gönderir. Her seferinde sorulsun istiyorsanız kapatın.',
  'All demo songs are already in your library.': 'Örnek şarkıların hepsi zaten kitaplığınızda.',
  Announcements: 'Duyurular',
  Attachments: 'Ekler',
  Back: 'Geri',
  'Bands & people': 'Gruplar ve kişiler',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'ChordPro, metin ya da PDF dosyalarından şarkı alın. Bütün bir klasörü bir kerede alabilirsiniz.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Akor diyagramlarına burada göz atın. Parmak yerleşimini görmek için bir akora dokunun.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Sıradaki konser için setlist hazırlayın: şarkıları sürükleyip sıralayın.',
  'Build setlists': 'Setlist hazırla',
  Category: 'Kategori',
  'Check for updates on start': 'Açılışta güncellemeleri denetle',
  'Check now': 'Şimdi denetle',
  'Checking for updates…': 'Güncellemeler denetleniyor…',
  'Chord diagrams|tour': 'Akor diyagramları',
  'Clear downloaded help media': 'İndirilen yardım dosyalarını sil',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Elinizi enstrümandan çekmeden sayfa çevirmek için MIDI kumandası ve pedal bağlayın, sahne ışıklarını DMX ve OSC ile yönetin.',
  'Copy diagnostics to clipboard': 'Tanılamayı panoya kopyala',
  'Could not open the PDF manual.': 'PDF kılavuz açılamadı.',
  'Could not reach update server.': 'Güncelleme sunucusuna ulaşılamadı.',
  'Crash / freeze': 'Çökme / donma',
  'Create a setlist': 'Setlist oluşturun',
  'Create a song|tour': 'Şarkı oluştur',
  'Data loss / library': 'Veri kaybı / kitaplık',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Ayrıntılar: {details}\n\nDüzeltmemize yardım için tanılama raporu gönderin. (İşletim sistemi çökmeleri dahil değildir.)',
  'Diagnostics copied to clipboard.': 'Tanılama panoya kopyalandı.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'Tanılama; uygulama sürümünü, cihaz bilgisini, dosya yollarını ve son günlük satırlarını içerebilir. Şarkı sözleri kendiliğinden eklenmez.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Bu güncelleme bildirimini kapat. Yeni sürüm çıkınca yine görünür',
  'Dismiss|checklist': 'Kapat',
  'Done|tour': 'Bitti',
  'Download demo songs|checklist': 'Örnek şarkıları indirin',
  'Download demo songs|help': 'Örnek şarkıları indir',
  'Download free demo songs': 'Ücretsiz örnek şarkıları indir',
  'Downloading demo songs…': 'Örnek şarkılar indiriliyor…',
  'Downloading help images… {percent}%': 'Yardım görselleri indiriliyor… %{percent}',
  'Downloading the user manual…': 'Kullanım kılavuzu indiriliyor…',
  'Edit the song': 'Şarkıyı düzenle',
  'Explore the help guide': 'Kılavuza göz atın',
  'Find your way around': 'Ne nerede',
  'For videos, email {supportEmail}.': 'Videoları {supportEmail} adresine gönderin.',
  'Getting started': 'Başlarken',
  'Got it': 'Anladım',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Konser ya da prova için şarkıları setlistte toplayın, sıralayın ve sahnede elinizi enstrümandan çekmeden şarkıdan şarkıya geçin.',
  'Guided tours': 'Rehberli turlar',
  Help: 'Yardım',
  'Help images & manuals': 'Yardım görselleri ve kılavuzlar',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Anonim sayılar paylaşarak uygulamanın gelişmesine yardım edin (açılışlar, kullanılan günler, eklenen/açılan şarkılar, kullandığınız özellikler). Yalnızca rastgele bir kimliğe bağlıdır. Hesap gerekmez, şarkı içeriği, sözler, dosya adları ya da kişisel veri gönderilmez. Başta kapalıdır, her an değiştirebilirsiniz.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Anonim kullanım istatistikleri paylaşarak Versaloom’un gelişmesine yardım eder misiniz? Kişisel veri ya da şarkı içeriği asla gönderilmez.',
  'Import songs|tour': 'Şarkıları içe aktar',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Şarkıdan çıkmadan metronomla tempoyu tutun, kromatik akort aletiyle akort yapın.',
  'Key and transpose': 'Ton ve transpoze',
  'larger than {size} each': '{size} sınırını aşanlar',
  Later: 'Sonra',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Temel şeylere hızlıca bakalım. Bir dakika sürer, istediğiniz an bırakabilirsiniz. Sonra “Ayarlar → Genel → Yardım” altından devam edersiniz.',
  'Live sessions are disabled — please update the app.': 'Canlı oturumlar kapalı. Uygulamayı güncelleyin.',
  'Make it yours': 'Kendinize göre ayarlayın',
  'Maybe later': 'Belki sonra',
  'Metronome & tuner': 'Metronom ve akort aleti',
  'Next|tour': 'İleri',
  'No announcements right now.': 'Şu an duyuru yok.',
  'No release available in this channel yet.': 'Bu kanalda henüz sürüm yok.',
  'No signed-in account with an email address.': 'E-posta adresi olan açık bir hesap yok.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'desteklenmeyen türler (PNG, JPEG, GIF, WebP, HEIC ya da PDF olmalı)',
  'Not now|diagnostics': 'Şimdi değil',
  'Open email…': 'E-posta aç…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Yazı tiplerini, renkleri, davranışı ve daha fazlasını ayarlardan değiştirin. Kullanım kılavuzu da orada, “Genel → Yardım” altında.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Sahnede sade, tam ekran bir görünüm için sahne modunu açın.',
  'Open user guide': 'Kılavuzu aç',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'İsteğe bağlı: ekran görüntüsü, fotoğraf ya da PDF ekleyin (her biri en fazla {size}). Videoları {supportEmail} adresine gönderin.',
  'Optional — steps to reproduce, what you expected, etc.':
    'İsteğe bağlı: nasıl ortaya çıkıyor, ne bekliyordunuz vb.',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Kitaplığınızı renkli etiketlerle düzenleyin: tür, konser, akort ya da istediğiniz her şey. Sonra burada onlara göre süzün.',
  Other: 'Diğer',
  'Paste the report here: it is on the clipboard.': 'Raporu buraya yapıştırın: panoda duruyor.',
  'PDF manual': 'PDF kılavuz',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Şarkıya hatırlatma yapıştırın: kaponun yeri, girişteki sayım, zor bir köprü. Sahnede de şarkıyla kalır.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Konseri planlayın: şarkıları setlistte toplayın, sıralayın ve sahnede elinizi enstrümandan çekmeden şarkıdan şarkıya geçin.',
  'Play and perform': 'Çal ve sahneye çık',
  'Preview diagnostics': 'Tanılamayı önizle',
  'Previous session did not exit normally.': 'Önceki oturum düzgün kapanmadı.',
  'Report a bug': 'Hata bildir',
  'Report a problem…': 'Sorun bildir…',
  'Report sent': 'Rapor gönderildi',
  'Report upload failed. You can use the email fallback instead.':
    'Rapor yüklenemedi. Onun yerine e-postayla gönderebilirsiniz.',
  'Reset checklist': 'Listeyi sıfırla',
  'Restart app tour': 'Uygulama turunu baştan başlat',
  'Resume app tour': 'Uygulama turunu sürdür',
  'Resume Pro features tour': 'Pro özellikler turunu sürdür',
  'Search and filter': 'Ara ve süz',
  'Search topics…': 'Konu ara…',
  'Send error reports automatically': 'Hata raporlarını otomatik gönder',
  'Send report|diagnostics': 'Rapor gönder',
  'Sending…': 'Gönderiliyor…',
  'Sending diagnostics is disabled — please update the app.':
    'Tanılama gönderme kapalı. Uygulamayı güncelleyin.',
  'Send|support': 'Gönder',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Şarkının tonunu burada belirleyin. Transpoze ile tüm akorları sesinize ya da enstrümanınıza göre yukarı ya da aşağı kaydırın.',
  'Setlists|tour': 'Setlistler',
  'Settings and help': 'Ayarlar ve yardım',
  'Share anonymous usage statistics': 'Anonim kullanım istatistikleri paylaş',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Grup arkadaşlarınızla şarkı ve setlist paylaşın, herkesin anında izlediği canlı oturumlar açın.',
  'Share|diagnostics': 'Paylaş',
  'Show getting-started checklist': 'Başlangıç listesini göster',
  'Show me': 'Göster',
  '{size} downloaded': '{size} indirildi',
  'So we can reply': 'Yanıt verebilmemiz için',
  'Something went wrong': 'Bir şeyler ters gitti',
  'Stage control': 'Sahne kontrolü',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Sıfırdan yeni şarkı yazın. Versaloom basit ChordPro biçimini kullanır: sözler ve [köşeli parantez] içinde akorlar.',
  'Start app tour': 'Uygulama turunu başlat',
  'Start Pro features tour': 'Pro özellikler turunu başlat',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Şarkının kendi kendine kaymasını buradan başlatın, sahnede sade, tam ekran görünüm için sahne modunu açın.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Yapışkan notlar',
  'Stop tour': 'Turu bitir',
  Support: 'Destek',
  'Sync / cloud': 'Eşitleme / bulut',
  'Tags|tour': 'Etiketler',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'Rapor kopyalandı. E-posta uygulamanızın açtığı iletiye yapıştırın ya da kendiniz {supportEmail} adresine yazın.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Buradan kendiliğinden hiçbir şey gönderilmez: raporu {supportEmail} adresine e-postayla gönderin.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Kötü biten önceki çalışmaların günlükleri de gider. Aşağıda okuyabilirsiniz.',
  'Remove {name}': 'Kaldır: {name}',
  'Tap to switch between reading and editing this song.':
    'Şarkıyı okumak ile düzenlemek arasında geçmek için dokunun.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Teşekkürler, raporunuz yüklendi. Sorunu araştırmak için kullanacağız.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Hızlı tur bu kadar. Birkaç ücretsiz geleneksel şarkıyla başlamak iyi fikirdir: başlangıç paketini istediğiniz zaman “Ayarlar → Genel → Yardım” altından indirebilirsiniz.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'Akorlar sekmesi gitar, ukulele, piyano ve daha fazlası için parmak yerleşimlerini gösterir, kendinizinkini de ekleyebilirsiniz.',
  'Theater mode|tour': 'Sahne modu',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Bu sekmelerle şarkılarınız, akor kitaplığı ve diğer araçlar arasında geçersiniz. En çok “Şarkılar”da olacaksınız.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Okuma ile düzenleme arasında geçin. Düzenlerken akorları, sözleri ve bölüm işaretlerini doğrudan değiştirebilirsiniz.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Her şarkının durumunu izleyin: öğrenilecek, çalışılıyor, hazır. Nelerin eksik kaldığını süzerek bulun.',
  'Transpose a song': 'Bir şarkıyı transpoze edin',
  'Turn features on or off any time in Preferences → Features.':
    'Özellikleri istediğiniz zaman “Ayarlar → Özellikler” altından açıp kapatın.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Kitaplığınızı ada ya da sanatçıya göre süzmek için buraya yazın. Etiket oluşturduktan sonra onlarla da süzebilirsiniz.',
  Update: 'Güncelle',
  'Update check failed: {error}': 'Güncelleme denetlenemedi: {error}',
  'Update check is disabled — please update the app.': 'Güncelleme denetimi kapalı. Uygulamayı güncelleyin.',
  Updates: 'Güncellemeler',
  'User guide': 'Kullanım kılavuzu',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': 'Sürüm {version}',
  'Version {version} is available': 'Sürüm {version} çıktı',
  'Version {version} is available in the store.': 'Sürüm {version} mağazada.',
  'Welcome to Versaloom': 'Versaloom’a hoş geldiniz',
  'What happened?': 'Ne oldu?',
  'Workflow status|tour': 'Hazırlık durumu',
  'You are up to date.': 'Uygulamanız güncel.',
  'Your email (optional)': 'E-postanız (isteğe bağlı)',
  'Your library is empty': 'Kitaplığınız boş',
  "You're all set!": 'Her şey hazır!',
  'App store': 'Uygulama mağazası',
  Beta: 'Beta',
  'Direct download': 'Doğrudan indirme',
} satisfies Translations
