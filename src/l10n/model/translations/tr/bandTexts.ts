/*
 * Provides the Turkish wording for bands and their roles, invites, live sessions, connections
 * between musicians, sharing, blocking and reporting. Each entry pairs an English text, used as
 * the property name, with its translation, and "satisfies" checks the object against the shared
 * type without replacing its own inferred type. Many entries state a consequence, such as who
 * loses access, which copies remain and whether the other person is told, so their conditions have
 * to survive translation intact. Limits such as 24 hours, 25 MB and 200 sheets are part of the
 * sentences and are not filled in through placeholders.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys differ by single characters: "New Band" and "New band" are two entries, as are "Blocked
 * accounts" with and without "…", and some keys use ’ where others use '. The leading space in " -
 * offline" is kept in the value, so that it can follow a name. Lists go after a colon, as in
 * "okuyamaz: {titles}", because a list cannot take a case ending. "Remove from band|library" and
 * "Remove from band|band songs" share one translation yet stay separate, so either can change
 * alone. A musician connection is often "kişi", and "Disconnecting failed" says "İnternetinizi",
 * which keeps the network apart from "bağlantı" between people.
 */
export default {
  '1 hour': '1 saat',
  '24 hours': '24 saat',
  '30 days': '30 gün',
  '6-char code (e.g. AB23YZ)': '6 karakterli kod (örn. AB23YZ)',
  '7 days': '7 gün',
  'A live session is already active for {band}. Join it now?':
    '{band} grubunun canlı oturumu zaten sürüyor. Katılmak ister misiniz?',
  Accept: 'Kabul et',
  'Accept and continue': 'Kabul et ve devam et',
  'Active Live sessions': 'Süren canlı oturumlar',
  'Add member': 'Üye ekle',
  Admin: 'Yönetici',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Grubun tüm şarkıları ve setlistleri grupla birlikte silinir. Grubu geri yükleyince onlar da gelir.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Grubun tüm şarkıları ve setlistleri bu cihazdan hemen kaldırılır. Geri alınamaz.',
  'All bands': 'Tüm gruplar',
  'Also block this account': 'Bu hesabı da engelle',
  'Also remove from band?': 'Gruptan da kaldırılsın mı?',
  Approve: 'Onayla',
  'Ask the current leader to hand leadership over to you':
    'Şimdiki liderden liderliği size vermesini isteyin',
  Band: 'Grup',
  "Band '{bandName}' deleted": '“{bandName}” grubu silindi',
  'Band filter: {name}': 'Grup: {name}',
  'Band list': 'Grup listesi',
  'Band members|general': 'Grup üyeleri',
  'Band name|band': 'Grup adı',
  'Band real-time sync is disabled — please update the app.':
    'Grubun anlık eşitlemesi kapalı. Uygulamayı güncelleyin.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Grup setlistleri ve ayarları, gönderen cihazınızda değiştirilir. Ya da bu cihazı “Çift yönlü” yapın.',
  'Band songs': 'Grup şarkıları',
  'Bands|general': 'Gruplar',
  'Before you share': 'Paylaşmadan önce',
  Block: 'Engelle',
  'Block {name}?': '{name} engellensin mi?',
  'Blocked accounts': 'Engellenen hesaplar',
  'Blocked accounts…': 'Engellenen hesaplar…',
  'Blocking failed. Check your connection and try again.':
    'Engellenemedi. Bağlantınızı kontrol edip yeniden deneyin.',
  'Cancel request': 'İsteği geri çek',
  'Change role': 'Rolünü değiştir',
  Connect: 'Bağlan',
  'Connect with a musician': 'Bir müzisyenle bağlantı kur',
  'Connected with {name}.': '{name} ile bağlantı kuruldu.',
  'Connection (optional)': 'Kişi (isteğe bağlı)',
  'Contact email': 'İletişim e-postası',
  'Copied to your library': 'Kitaplığınıza kopyalandı',
  'Copy code': 'Kodu kopyala',
  'Could not end the live session.': 'Canlı oturum bitirilemedi.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'Oturum bitirilemedi: artık lider değilsiniz. Şimdi yöneten kişi bitirebilir.',
  'Could not relink — check your connection and band permissions, then try again.':
    'Yeniden bağlanamadı. Bağlantınızı ve gruptaki izninizi kontrol edip yeniden deneyin.',
  'Could not send the request. You may already have a pending request.':
    'İstek gönderilemedi. Bekleyen bir isteğiniz olabilir.',
  'Could not send the share. Check your connection and try again.':
    'Paylaşım gönderilemedi. Bağlantınızı kontrol edip yeniden deneyin.',
  'Could not start the live session.': 'Canlı oturum başlatılamadı.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    'Seçilen şarkılardan {count} tanesi şu gruplarla paylaşılıyor: {bandNames}. Burada silince yalnızca kitaplığınızdaki kopyalar gider. Gruplarda şarkılar son yayımlanan halleriyle kalır.',
  'Create new live session': 'Yeni canlı oturum',
  'Create new live session for {band}': '{band} grubu için yeni canlı oturum',
  Decline: 'Reddet',
  'Decline and block': 'Reddet ve engelle',
  'Delete band…': 'Grubu sil…',
  "Delete band '{bandName}'?": '“{bandName}” grubu silinsin mi?',
  'Delete band content': 'Grup içeriğini sil',
  'Delete band content with the band': 'Grup içeriğini grupla birlikte sil',
  Disconnect: 'Bağlantıyı kes',
  'Disconnect and block': 'Bağlantıyı kes ve engelle',
  'Disconnect from {name}?': '{name} ile bağlantı kesilsin mi?',
  'Disconnecting failed. Check your connection and try again.':
    'Bağlantı kesilemedi. İnternetinizi kontrol edip yeniden deneyin.',
  'Display name': 'Görünen ad',
  'Don’t remind me again': 'Bir daha hatırlatma',
  'Edit member': 'Üyeyi düzenle',
  'e.g. Vocals, Bass, Keys': 'örn. vokal, bas, klavye',
  'End session': 'Oturumu bitir',
  'End the live session for everyone': 'Canlı oturumu herkes için bitir',
  "Enter someone's code": 'Birinin kodunu gir',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Hâlâ okuyabildiğiniz grup şarkıları, ayrı şarkılar olarak kitaplığınıza kopyalanır. Grubun setlistleri kalmaz.',
  'Expires {when}': 'Geçerlilik sonu: {when}',
  'Filter bands …': 'Grup ara…',
  'Filter by band': 'Gruba göre süz',
  'Follow leader': 'Lideri izle',
  'Following the leader': 'Lideri izliyor',
  'From {senderName}': 'Gönderen: {senderName}',
  'Generate a code to share': 'Paylaşmak için kod oluştur',
  'Harassment or hate': 'Taciz ya da nefret',
  'Illegal content or copyright infringement': 'Yasa dışı içerik ya da telif ihlali',
  'Incoming shares': 'Gelen paylaşımlar',
  'Invite code': 'Davet kodu',
  'Invite code has expired.': 'Davet kodunun süresi dolmuş.',
  'Invite code is invalid or already used.': 'Davet kodu geçersiz ya da kullanılmış.',
  'Invite service is unavailable in this environment.': 'Davet hizmeti bu ortamda yok.',
  'Invite to band': 'Gruba davet et',
  'Join a band': 'Gruba katıl',
  'Join a band with an invite code': 'Davet koduyla gruba katıl',
  'Join session': 'Oturuma katıl',
  "Join the leader's live session — your app follows their song and transport":
    'Liderin canlı oturumuna katılın: uygulamanız onun şarkısını ve çalmasını izler',
  'Jump back to the song the leader is currently on': 'Liderin şu anda bulunduğu şarkıya dön',
  'Keep as personal copies': 'Kendime kopya sakla',
  'Keep in band': 'Grupta kalsın',
  'Known musicians': 'Tanıdık müzisyenler',
  Leader: 'Lider',
  'Leader appears offline': 'Lider çevrimdışı görünüyor',
  'Leader: {name}': 'Lider: {name}',
  'Leave band …': 'Gruptan ayrıl…',
  "Leave band '{bandName}'?": '“{bandName}” grubundan ayrılsın mı?',
  'Leave or end your current live session before joining another.':
    'Başka birine katılmadan önce şimdiki canlı oturumdan ayrılın ya da onu bitirin.',
  'Leave session': 'Oturumdan ayrıl',
  'Leave the live session — you stop following the leader, the session continues':
    'Canlı oturumdan ayrılın: lideri izlemeyi bırakırsınız, oturum sürer',
  'Live: {name} is leading': 'Canlı: lider {name}',
  'Live session': 'Canlı oturum',
  Member: 'Üye',
  "Member '{name}' added": '“{name}” üye olarak eklendi',
  "Member '{name}' removed": '“{name}” üyelikten çıkarıldı',
  Members: 'Üyeler',
  'More actions': 'Diğer işlemler',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} artık sizinle bağlantı kuramaz, size paylaşım gönderemez, sizi gruba ekleyemez. Siz de aynı şekilde. Bağlantınız biter, bekleyen paylaşımlar geri çekilir. Karşı tarafa haber verilmez. Birlikte olduğunuz gruplar olduğu gibi kalır, onlardan ayrılabilirsiniz.',
  '{name} is blocked.': '{name} engellendi.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} artık bağlantınız değil. Paylaşım gönderilmedi.',
  '{name} wants to lead the session': '{name} oturumun lideri olmak istiyor',
  'New Band': 'Yeni grup',
  'New band': 'Yeni grup',
  'No active session': 'Süren oturum yok',
  'No band': 'Grup yok',
  'No bands': 'Grup yok',
  '(no connection)': '(kişi yok)',
  'No connections yet.': 'Henüz kişi yok.',
  'No connections yet. Tap Connect to add a musician.':
    'Henüz kişi yok. Müzisyen eklemek için “Bağlan”a dokunun.',
  'No new shares.': 'Yeni paylaşım yok.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Bu grupla henüz şarkı paylaşılmamış. Paylaşmak için grubun setlistlerinden birine şarkı ekleyin.',
  'Not following': 'İzlemiyor',
  'Observer only — viewers cannot start a session.':
    'Yalnızca izleyebilirsiniz. İzleyiciler oturum başlatamaz.',
  ' - offline': ' - çevrimdışı',
  'offline · no live connectivity': 'çevrimdışı · canlı bağlantı yok',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Seçilen kişilerden biri artık bağlantınız değil. Paylaşım gönderilmedi.',
  'online · no peers visible': 'çevrimiçi · kimse görünmüyor',
  'online · peers visible': 'çevrimiçi · diğerleri görünüyor',
  "Only the band's owner can do this.": 'Bunu yalnızca grubun sahibi yapabilir.',
  "Only the band's owner or admin can do this.": 'Bunu yalnızca grubun sahibi ya da yöneticisi yapabilir.',
  Paused: 'Duraklatıldı',
  Playing: 'Çalıyor',
  'Read the full terms': 'Koşulların tamamını oku',
  'Read-only band song': 'Salt okunur grup şarkısı',
  'Refresh connections': 'Kişileri yenile',
  'Refresh incoming shares': 'Gelen paylaşımları yenile',
  Reject: 'Reddet',
  'Relink to a library song': 'Kitaplıktaki şarkıya yeniden bağla',
  'Remove from band?': 'Gruptan kaldırılsın mı?',
  'Remove from band|band songs': 'Gruptan kaldır',
  'Remove from band|library': 'Gruptan kaldır',
  'Remove member': 'Üyeyi çıkar',
  'Remove member?': 'Üye çıkarılsın mı?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} gruptan çıkarılsın mı? Erişimi hemen sona erer.',
  'Remove session member': 'Oturumdan çıkar',
  'Remove|song': 'Kaldır',
  'Report…': 'Şikayet et…',
  'Report {name}': 'Şikayet et: {name}',
  'Request session lead': 'Liderliği iste',
  'Required — the name shown in this band': 'Gerekli. Bu grupta görünen ad',
  'Restore this archived band to the active list': 'Arşivdeki bu grubu etkin listeye geri al',
  'Role / instrument': 'Rol / enstrüman',
  'Role for the invitee': 'Davet edilenin rolü',
  'Search connections…': 'Kişilerde ara…',
  'Select a band from the sidebar, or create one.':
    'Kenar çubuğundan bir grup seçin ya da yeni grup oluşturun.',
  'Send report|member': 'Şikayeti gönder',
  'Send|share': 'Gönder',
  'Sexual or violent content': 'Cinsel ya da şiddet içeren içerik',
  'Share "{name}"': 'Paylaş: “{name}”',
  'Share setlist': 'Setlisti paylaş',
  'Share setlist "{name}"': 'Setlisti paylaş: “{name}”',
  'Share song': 'Şarkıyı paylaş',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Bu kodu güvendiğiniz bir yoldan iletin. Kodu alan herkes kullanabilir.',
  'Share|general': 'Paylaş',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Paylaşım, bağlantılar ve gruplar sayesinde başkalarıyla şarkı, setlist ve not alışverişi yaparsınız. Devam ederek Versaloom kullanım koşullarını kabul edersiniz. Kısaca: yalnızca paylaşma hakkınız olanı paylaşın, yasa dışı, cinsel, nefret ya da şiddet içeren hiçbir şey göndermeyin ve istemeyen kişilerle iletişime geçmeyin. İçeriği her an şikayet edebilir, hesapları engelleyebilirsiniz. Şikayetleri 24 saat içinde inceleriz.',
  'Sharing is suspended for your account. Please contact support.':
    'Hesabınız için paylaşım durduruldu. Destekle iletişime geçin.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Grup üyeliği ve canlı oturumlarla “Gruplar” sekmesini gösterir. Kapalıyken sekmenin adı “Kişiler” olur ve yalnızca paylaşım için tanıdık müzisyenleriniz kalır.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Altı karakter, büyük küçük harf fark etmez. Tireler sayılmaz.',
  'Snap to leader': 'Liderin şarkısına git',
  'Something else': 'Başka bir şey',
  'Song no longer available': 'Şarkı artık yok',
  'Source in trash': 'Kaynağı çöp kutusunda',
  'Spam or unwanted contact': 'Spam ya da istenmeyen iletişim',
  'Start a live session — you become the leader and other members follow you':
    'Canlı oturum başlatın: lider siz olursunuz, diğer üyeler sizi izler',
  'Start live session': 'Canlı oturum başlat',
  'Syncing band song…': 'Grup şarkısı eşitleniyor…',
  'Take over': 'Devral',
  'Take over leadership — only available when the leader looks offline':
    'Liderliği devral. Yalnızca lider çevrimdışı görünüyorsa olur',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Sorunu anlatın. Her şikayeti 24 saat içinde inceleriz. Kimin şikayet ettiği {name} adlı kişiye söylenmez.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Teşekkürler, şikayetiniz gönderildi. 24 saat içinde inceleriz.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'Grubun anahtarı henüz bu cihaza ulaşmadı. Grup arkadaşlarınızdan biri Versaloom’un güncel sürümünü açınca gelir.',
  "The item you're looking for is no longer available.": 'Aradığınız öğe artık yok.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'Şarkıyı lider başlatır ve durdurur. Kendi başınıza çalmak için “Lideri izle”yi kapatın.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'Bu paylaşımın kaynağı olan şarkı çöp kutunuzda. Grup hâlâ son yayımlanan halini görüyor. Şarkıyı geri yükleyene, paylaşımı başka şarkıya bağlayana ya da kaldırana kadar yeni değişiklikler gruba ulaşmaz.',
  'The report could not be sent. Check your connection and try again.':
    'Şikayet gönderilemedi. Bağlantınızı kontrol edip yeniden deneyin.',
  'The report includes the shared content, so we can see what you saw.':
    'Şikayete paylaşılan içerik de eklenir, böylece sizin gördüğünüzü görürüz.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'Paylaşım sunucusuna şu an ulaşılamıyor. Bu bir geliştirici sürümüyse direct-connect Edge Function’ını yayına alın.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Bu grup setlisti sizin için salt okunur. Yalnızca grubun sahibi ya da yöneticisi değiştirebilir.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Bu kişi artık bağlantınız değil, bu yüzden gruba eklenemez.',
  '“{title}” is now the source for this band song': 'Bu grup şarkısının kaynağı artık “{title}”',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}”, {bandName} grubuyla paylaşılıyor. Burada silince yalnızca kitaplığınızdaki kopya gider. Grupta şarkı son yayımlanan haliyle kalır.',
  '“{title}” removed from {bandName}': '“{title}”, {bandName} grubundan kaldırıldı',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}”, {bandName} grubunun setlistlerinden kaldırılacak ve artık paylaşılmayacak. Grup üyeleri onu görmeyecek. Sizin kopyanız kitaplığınızda kalır.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Bu şarkı grubun hiçbir setlistinde yok. Oturumdaki diğerleri onu görmez.',
  'Too many attempts. Please wait a moment.|invite': 'Çok fazla deneme. Biraz bekleyin.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Çok fazla davet denendi. Bir dakika bekleyip yeniden deneyin.',
  'Transfer band ownership': 'Grubun sahibini değiştir',
  Unblock: 'Engeli kaldır',
  'Unblocking failed. Check your connection and try again.':
    'Engel kaldırılamadı. Bağlantınızı kontrol edip yeniden deneyin.',
  'Unknown account': 'Bilinmeyen hesap',
  Validity: 'Geçerlilik',
  Viewer: 'İzleyici',
  'Waiting for the current leader to respond…': 'Şimdiki liderin yanıtı bekleniyor…',
  'What happened? (optional)': 'Ne oldu? (isteğe bağlı)',
  'What should happen to the songs and setlists this band contains?':
    'Bu gruptaki şarkılar ve setlistler ne olsun?',
  '(you)': '(siz)',
  'You are leading.': 'Lider sizsiniz.',
  'You are now a member of this band.': 'Artık bu grubun üyesisiniz.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Canlı oturumda lideri izlerken şarkı oluşturamaz, içe aktaramaz ya da düzenleyemezsiniz. Liderliği isteyin ya da oturumdan ayrılın.',
  "You can't redeem your own invite.": 'Kendi davetinizi kullanamazsınız.',
  'You do not have permission for this action.': 'Bu işlem için izniniz yok.',
  "You don't have permission to redeem invites.": 'Davet kullanma izniniz yok.',
  'You have not blocked anyone.': 'Kimseyi engellemediniz.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Yeni bir kodla yeniden bağlanana kadar “Kişiler” altında birbirinizi görmez, birbirinizle paylaşım yapamazsınız.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'Onayınız kaydedilemedi. Bağlantınızı kontrol edip yeniden deneyin.',
  'Your connect code': 'Bağlantı kodunuz',
  "Your role in this band doesn't allow this action.": 'Bu gruptaki rolünüz buna izin vermiyor.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Hesapla diğer müzisyenlere şarkı ve setlist gönderebilir, onlarınkini alabilirsiniz.',
  'This is your own code. The other musician enters it.': 'Bu sizin kodunuz. Diğer müzisyen girecek.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Gelen bozuk, bu yüzden hiçbir şey eklenmedi. Yeniden gönderilmesini isteyin.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Göndermek için çok büyük. Bir nota en fazla 25 MB, bir setlist en fazla 200 nota olabilir.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'Paylaşımlar yüklenemedi. Yenileyin ya da sonra deneyin.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Kodla bir müzisyenle bağlantı kurun. Sonra birbirinize şarkı ve setlist gönderebilirsiniz.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Hesabınız bu bilgisayarda durur: kodu yalnızca bu bilgisayarın diğer hesapları kullanabilir.',
  'The code connects you with one musician. For the next one, make another.':
    'Kod sizi bir müzisyenle bağlar. Sıradaki için yenisini oluşturun.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Gönderdikleriniz sunucuda şifrelenmez, böylece şikayetler incelenebilir. En fazla 30 gün orada kalır.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Hesabınız bu bilgisayarda durur, bu şikayet de: kimse incelemez. Bize ulaşmak için {supportEmail} adresine yazın.',
  'Terms of use': 'Kullanım koşulları',
  'Songs and setlists that other musicians send you appear here.':
    'Diğer müzisyenlerin gönderdiği şarkılar ve setlistler burada görünür.',
  'The report was stored on this computer.': 'Şikayet bu bilgisayara kaydedildi.',
  'Add a band': 'Grup ekle',
  'Deleted bands': 'Silinen gruplar',
  'Description|band': 'Açıklama',
  'Leave band': 'Gruptan ayrıl',
  'Delete band': 'Grubu sil',
  'Create invite': 'Davet oluştur',
  'Another code': 'Başka kod',
  'No members yet.': 'Henüz üye yok.',
  'Each member is asked the same, and you can restore the band later.':
    'Her üyeye aynısı sorulur, grubu sonradan geri yükleyebilirsiniz.',
  "Band '{bandName}' was deleted by its owner": '“{bandName}” grubu sahibi tarafından silindi',
  'An invite code has six characters. Please check it.': 'Davet kodu altı karakterdir. Yeniden bakın.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Hesabınız bu bilgisayarda durur: yalnızca buradaki diğer hesapların gruplarına katılabilirsiniz.',
  '{role}: one musician can join with this code.': '{role}: bu kodla bir müzisyen katılabilir.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Grubun tüm şarkılarını ve setlistlerini değiştirir, üye davet eder ve çıkarır.',
  'For those who play in the band: reads all songs and setlists.':
    'Grupta çalanlar için: tüm şarkıları ve setlistleri okur.',
  'For guests and technicians: reads the same, and never leads.':
    'Konuklar ve teknisyenler için: aynılarını okur, ama hiç yönetmez.',
  '{name} joins the band with her account at once.': '{name} hesabıyla gruba hemen katılır.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'Nota henüz bu cihazda değil. Burada açılınca yeniden deneyin.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ ve ♯ yalnızca size aittir. Ton ve kapo şarkıyı bütün grup için değiştirir.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ ve ♯ yalnızca size aittir. Tonu ve kapoyu grubu yöneten belirler.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'Grup “{title}” şarkısındaki değişikliğinizi alamadı: gruptaki rolünüz buna izin vermiyor. Yazdıklarınız kitaplığınızda.',
  'You have left {bandName}.': '{bandName} grubundan ayrıldınız.',
  'Share “{title}” with {bandName}?': '“{title}”, {bandName} grubuyla paylaşılsın mı?',
  'The band gets the setlist with its songs, but not these:':
    'Grup setlisti şarkılarıyla birlikte alır, şunlar dışında:',
  'The other members cannot read {titles}.': 'Diğer üyeler bunları okuyamaz: {titles}.',
  'It is a song of another band': 'Başka bir grubun şarkısı',
  'The pages of the sheet stay with you': 'Nota sayfaları sizde kalır',
  'Take “{title}” out of {bandName}?': '“{title}”, {bandName} grubundan çıkarılsın mı?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Setlist oluşturana geri döner, diğer üyeler onu görmez. Şarkıları grupta kalır.',
  'Take out|setlist': 'Çıkar',
  '“{title}” is now a setlist of {bandName}.': '“{title}” artık {bandName} grubunun setlisti.',
} satisfies Translations
