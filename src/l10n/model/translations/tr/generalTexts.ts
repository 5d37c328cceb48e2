/*
 * Supplies the Turkish wording for general interface labels and app-wide status messages, as one
 * plain object keyed by the English text. Every entry is a plain string without placeholders, so
 * nothing has to be filled in before display. Texts that address the user use the polite plural
 * ("deneyin"), while button labels use the short imperative ("Kaydet").
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must match the English text character for character, including "…" and any suffix such as
 * "|general". That suffix tells apart uses of one English word and stays out of the Turkish value.
 * "satisfies" checks the entries against Translations while keeping the literal's own type.
 */
export default {
  Apply: 'Uygula',
  Assign: 'Ata',
  Cancel: 'Vazgeç',
  Close: 'Kapat',
  Continue: 'Devam et',
  Copied: 'Kopyalandı',
  Custom: 'Özel',
  Customised: 'Özelleştirildi',
  'Decide later': 'Sonra karar ver',
  'Default (100%)': 'Varsayılan (%100)',
  'Delete|general': 'Sil',
  'Dismiss|general': 'Kapat',
  'General|heading': 'Genel',
  Layouts: 'Düzenler',
  'Loading chord library…': 'Akor kitaplığı yükleniyor…',
  Name: 'Ad',
  'None|general': 'Yok',
  Notifications: 'Bildirimler',
  'Pin to sidebar': 'Kenar çubuğuna sabitle',
  'Reconnecting…': 'Yeniden bağlanılıyor…',
  'Reset|general': 'Sıfırla',
  Save: 'Kaydet',
  Show: 'Göster',
  Skip: 'Atla',
  'Something went wrong. Please try again.': 'Bir şeyler ters gitti. Yeniden deneyin.',
  'System default|general': 'Sistem varsayılanı',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Bu pencere artık Versaloom’a ulaşamıyor. Devam etmek için Versaloom’u yeniden açın.',
  '(unnamed)': '(adsız)',
  'Unpin sidebar': 'Kenar çubuğundan çıkar',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom geçen sefer düzgün kapanmadı. Şarkılarınız kontrol ediliyor…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom yarıda kesildi. İşlemin yapılıp yapılmadığına bakın, yapılmadıysa yeniden deneyin.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom kapatıldı. Yeniden açınca bu pencere devam eder.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Kitaplığınızı başka bir program kullanıyor, bu yüzden hiçbir şey değişmedi. Biraz sonra yeniden deneyin.',
} satisfies Translations
