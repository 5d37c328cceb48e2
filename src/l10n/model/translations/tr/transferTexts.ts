/*
 * Maps English interface texts about importing, exporting and previewing songs to their Turkish
 * wording. The English sentence itself is the key, so the object holds data only and no logic. A
 * key may end in a bar and a short context word, which lets one English phrase have several
 * Turkish renderings; that suffix never appears in the value. Names in braces are carried over
 * unchanged from key to value, though their place in the sentence may move. The type import is
 * erased at compile time and serves just the check at the end of the object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are exact strings, so punctuation counts: 'Importing...' has three dots while 'Exporting
 * library…' has one ellipsis character, and straight and curly apostrophes differ too. 'Import
 * songs|general' gives 'Şarkıları içe aktar', but 'Import songs|sources' gives 'Şarkı kaynağı'.
 * Turkish endings depend on the word before them, so inserted values stand free of suffixes: with
 * source "X", 'Imported “{title}” from {source}.' ends in 'Kaynak: X.'. The folder name “archived”
 * stays English because it names a real folder inside the .zip. `satisfies` checks the object
 * against Translations yet keeps its own inferred type for importers.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Akorlar bulundu, ama şarkının adı belirlenemedi.',
  'Paste or drop some song text first.': 'Önce biraz şarkı metni yapıştırın ya da bırakın.',
  'A song with this title and artist is already in your library.':
    'Bu ad ve sanatçıyla bir şarkı zaten kitaplığınızda.',
  'Add to library': 'Kitaplığa ekle',
  Album: 'Albüm',
  'Ask each time': 'Her seferinde sor',
  'Autodetect ChordPro': 'ChordPro’yu algıla',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Bu özelliği kullanarak, içe aktarılan ya da erişilen içeriğin yasal ve izinli kullanılmasından yalnızca sizin sorumlu olduğunuzu kabul edersiniz. Telifli ya da üçüncü taraflara ait içeriğe izinsiz erişmek veya onu izinsiz kullanmak, yasaları ve hizmet koşullarını ihlal edebilir.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Bir klasör seçin, alt klasörler dahil içindeki tüm şarkı dosyaları içe aktarılır.',
  ChordPro: 'ChordPro',
  Convert: 'Dönüştür',
  'Could not extract any text from this PDF.': 'Bu PDF’den hiç metin çıkarılamadı.',
  'Could not extract text from this PDF.': 'Bu PDF’den metin çıkarılamadı.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'O sayfa açılamadı. Bağlantınızı ve URL’yi kontrol edip yeniden deneyin.',
  'Could not read file: {error}': 'Dosya okunamadı: {error}',
  'Could not read folder: {error}': 'Klasör okunamadı: {error}',
  'Could not read or parse this file.': 'Bu dosya okunamadı ya da çözümlenemedi.',
  'This file takes too long to read. It may be damaged.':
    'Bu dosyanın okunması çok uzun sürüyor. Bozuk olabilir.',
  'Could not read this file.': 'Bu dosya okunamadı.',
  'Could not render a preview of this PDF.': 'Bu PDF’nin önizlemesi oluşturulamadı.',
  'Could not save log: {error}': 'Günlük kaydedilemedi: {error}',
  'Could not store sheet file: {error}': 'Nota dosyası kaydedilemedi: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Şarkıları gönderen cihazınızda oluşturun ve içe aktarın. Ya da bu cihazı “Çift yönlü” yapın.',
  'Drop to import': 'İçe aktarmak için bırakın',
  'Error log saved.': 'Hata günlüğü kaydedildi.',
  'Export…': 'Dışa aktar…',
  'Export archived songs': 'Arşivdeki şarkıları da aktar',
  'Export as ChordPro…': 'ChordPro olarak dışa aktar…',
  'Export library as ChordPro (.zip)': 'Kitaplığı ChordPro olarak dışa aktar (.zip)',
  'Exporting library…': 'Kitaplık dışa aktarılıyor…',
  'Extract text': 'Metni çıkar',
  'Extracted text': 'Çıkarılan metin',
  Fetch: 'Getir',
  'Fetch a link or paste text to see a preview here.':
    'Burada önizleme görmek için bağlantı getirin ya da metin yapıştırın.',
  'Fetching song page…': 'Şarkı sayfası getiriliyor…',
  'File contains no text.': 'Dosyada metin yok.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Dosya okunamadı (metin olmayabilir ya da kodlaması desteklenmiyor).',
  'File is empty.': 'Dosya boş.',
  'Folder on this computer': 'Bu bilgisayardaki klasör',
  'From file': 'Dosyadan',
  'From folder': 'Klasörden',
  'From text': 'Metinden',
  'From web': 'Web’den',
  'https://…': 'https://…',
  Images: 'Resimler',
  Import: 'İçe aktar',
  'Import & export': 'İçe ve dışa aktarma',
  'Import as sheet': 'Nota olarak aktar',
  'Import as text': 'Metin olarak aktar',
  'Import defaults reset.': 'İçe aktarma seçimleri sıfırlandı.',
  'Import failed: {error}|result': 'İçe aktarılamadı: {error}',
  'Import songs|general': 'Şarkıları içe aktar',
  'Import songs|sources': 'Şarkı kaynağı',
  'Imported “{title}”.': '“{title}” içe aktarıldı.',
  'Imported “{title}” from {source}.': '“{title}” içe aktarıldı. Kaynak: {source}.',
  'Importing...': 'İçe aktarılıyor…',
  'No importable files found.': 'İçe aktarılabilecek dosya yok.',
  'No songs to export.': 'Dışa aktarılacak şarkı yok.',
  'No supported song files found in the selected folder.': 'Seçilen klasörde desteklenen şarkı dosyası yok.',
  'Nothing will be imported with these settings.': 'Bu ayarlarla hiçbir şey içe aktarılmaz.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Kapalı (varsayılan): ChordPro dışa aktarma yalnızca kitaplıkta görünen şarkıları içerir. Açık: arşivdeki şarkılar da .zip içinde ayrı bir “archived” klasörüne girer. Silinen şarkılar hiç aktarılmaz.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} / {total}',
  'Plain text': 'Düz metin',
  'Remember my choice and import the rest the same way': 'Seçimimi hatırla, kalanları da böyle aktar',
  'Reset import defaults': 'İçe aktarma seçimlerini sıfırla',
  'Reset|import defaults': 'Sıfırla',
  'Save defaults': 'Varsayılan yap',
  'Save log…': 'Günlüğü kaydet…',
  'Save these choices as my defaults': 'Bu seçimleri varsayılanım yap',
  'Saved to {path}|export': 'Kaydedildi: {path}',
  'Saved to {path}|print': 'Kaydedildi: {path}',
  'Sheet preview': 'Nota önizlemesi',
  'Show the import options dialog again the next time you import files.':
    'Bir sonraki içe aktarmada seçenekler yeniden sorulur.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Atlandı: “{title}” ({artist}) zaten kitaplığınızda.',
  'Skipped — "{title}" is already in your library.': 'Atlandı: “{title}” zaten kitaplığınızda.',
  'Song page URL': 'Şarkı sayfasının URL’si',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Kod çalışmadı. Yanlış, kullanılmış ya da süresi dolmuş olabilir.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Geçerli bir web adresine benzemiyor. Bir şarkı sayfasının tam http(s):// bağlantısını yapıştırın.',
  'The following files were skipped. You can save a log to review them later.':
    'Şu dosyalar atlandı. Sonra bakmak için günlüğü kaydedebilirsiniz.',
  'This file is not a PDF — only named like one.': 'Bu dosya PDF değil, yalnızca adı öyle.',
  'This folder may not be read.': 'Bu klasörü okuma izni yok.',
  'This PDF is damaged and cannot be displayed.': 'Bu PDF bozuk, gösterilemiyor.',
  'This PDF is password-protected and cannot be displayed.': 'Bu PDF parola korumalı, gösterilemiyor.',
  'This image is damaged and cannot be displayed.': 'Bu resim bozuk, gösterilemiyor.',
  'This text is too long for one song. Split it into songs first.':
    'Bu metin tek şarkı için çok uzun. Önce şarkılara bölün.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Bu zip dosyasının parolası var. Açıp klasörü seçin.',
  'This zip file is damaged. Songs in it may be missing.':
    'Bu zip dosyası bozuk. İçindeki şarkılar eksik olabilir.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Bu zip dosyası çok büyük. Açıp klasörü seçin.',
  Unsupported: 'Desteklenmeyen',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Kitaplığınızdaki tüm şarkıları ChordPro dosyaları olarak tek bir .zip dosyasına yazar. PDF ya da resimli notalar atlanır, onlar için yedek alın.',
} satisfies Translations
