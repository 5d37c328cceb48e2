/*
 * Supplies the Indonesian wording for moving songs in and out of the library: importing from
 * files, folders, pasted text and the web, exporting as ChordPro, and the notices and errors that
 * go with it. The default export is one plain object whose property names are the English texts
 * and whose values are the Indonesian ones. It holds data only, with no functions and no state
 * that changes here. The single import is type-only, so it is erased on compilation and adds no
 * runtime dependency. The type is used once, at the closing brace, where the whole object is
 * checked against it.
 */
import type { Translations } from '../../messages.ts'

/**
 * The English text is itself the property name, so changing even one character of it, such as “…”
 * to "...", makes a different key. A suffix after "|" separates uses of the same English: 'Import
 * songs|general' gives 'Impor lagu', while 'Import songs|sources' gives 'Sumber lagu'. The suffix
 * stays out of the value. Names in braces are kept untranslated, though the words around them may
 * move: 'PDF {number} of {total}' filled with 2 and 5 reads 'PDF 2 dari 5'. At the end,
 * `satisfies` checks the object against Translations without replacing its inferred type by that
 * one, as an annotation would.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Akornya ditemukan, tapi judul lagunya tidak bisa ditentukan.',
  'Paste or drop some song text first.': 'Tempel atau taruh teks lagu dulu.',
  'A song with this title and artist is already in your library.':
    'Lagu dengan judul dan artis ini sudah ada di pustakamu.',
  'Add to library': 'Tambahkan ke pustaka',
  Album: 'Album',
  'Ask each time': 'Tanya tiap kali',
  'Autodetect ChordPro': 'Deteksi ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Dengan memakai fitur ini, kamu mengakui bahwa kamu sendiri yang bertanggung jawab memastikan konten yang diimpor atau diakses dipakai secara sah dan dengan izin. Mengakses atau memakai materi berhak cipta atau konten pihak ketiga tanpa izin bisa melanggar hukum dan ketentuan layanan.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Pilih folder untuk mengimpor semua berkas lagu di dalamnya, termasuk subfolder.',
  ChordPro: 'ChordPro',
  Convert: 'Ubah',
  'Could not extract any text from this PDF.': 'Tidak ada teks yang bisa diambil dari PDF ini.',
  'Could not extract text from this PDF.': 'Teks tidak bisa diambil dari PDF ini.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Halaman itu tidak bisa dimuat. Periksa koneksi dan URL-nya, lalu coba lagi.',
  'Could not read file: {error}': 'Berkas tidak bisa dibaca: {error}',
  'Could not read folder: {error}': 'Folder tidak bisa dibaca: {error}',
  'Could not read or parse this file.': 'Berkas ini tidak bisa dibaca atau diuraikan.',
  'This file takes too long to read. It may be damaged.': 'Berkas ini terlalu lama dibaca. Mungkin rusak.',
  'Could not read this file.': 'Berkas ini tidak bisa dibaca.',
  'Could not render a preview of this PDF.': 'Pratinjau PDF ini tidak bisa dibuat.',
  'Could not save log: {error}': 'Log tidak bisa disimpan: {error}',
  'Could not store sheet file: {error}': 'Berkas partitur tidak bisa disimpan: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Buat dan impor lagu di perangkatmu yang mengirim. Atau ubah perangkat ini ke “Dua arah”.',
  'Drop to import': 'Lepaskan untuk mengimpor',
  'Error log saved.': 'Log kesalahan disimpan.',
  'Export…': 'Ekspor…',
  'Export archived songs': 'Ekspor lagu di arsip',
  'Export as ChordPro…': 'Ekspor sebagai ChordPro…',
  'Export library as ChordPro (.zip)': 'Ekspor pustaka sebagai ChordPro (.zip)',
  'Exporting library…': 'Mengekspor pustaka…',
  'Extract text': 'Ambil teksnya',
  'Extracted text': 'Teks yang diambil',
  Fetch: 'Ambil',
  'Fetch a link or paste text to see a preview here.':
    'Ambil tautan atau tempel teks untuk melihat pratinjau di sini.',
  'Fetching song page…': 'Mengambil halaman lagu…',
  'File contains no text.': 'Berkas tidak berisi teks.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Berkas tidak bisa dibaca (mungkin bukan teks atau pengodeannya tidak didukung).',
  'File is empty.': 'Berkas kosong.',
  'Folder on this computer': 'Folder di komputer ini',
  'From file': 'Dari berkas',
  'From folder': 'Dari folder',
  'From text': 'Dari teks',
  'From web': 'Dari web',
  'https://…': 'https://…',
  Images: 'Gambar',
  Import: 'Impor',
  'Import & export': 'Impor dan ekspor',
  'Import as sheet': 'Impor sebagai partitur',
  'Import as text': 'Impor sebagai teks',
  'Import defaults reset.': 'Pilihan impor diatur ulang.',
  'Import failed: {error}|result': 'Gagal mengimpor: {error}',
  'Import songs|general': 'Impor lagu',
  'Import songs|sources': 'Sumber lagu',
  'Imported “{title}”.': '“{title}” diimpor.',
  'Imported “{title}” from {source}.': '“{title}” diimpor dari {source}.',
  'Importing...': 'Mengimpor…',
  'No importable files found.': 'Tidak ada berkas yang bisa diimpor.',
  'No songs to export.': 'Tidak ada lagu untuk diekspor.',
  'No supported song files found in the selected folder.':
    'Tidak ada berkas lagu yang didukung di folder itu.',
  'Nothing will be imported with these settings.': 'Dengan pengaturan ini tidak ada yang akan diimpor.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Mati (bawaan): ekspor ChordPro hanya berisi lagu yang terlihat di pustakamu. Nyala: lagu di arsip juga diekspor, di folder “archived” terpisah di dalam .zip. Lagu yang dihapus tidak pernah diekspor.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} dari {total}',
  'Plain text': 'Teks biasa',
  'Remember my choice and import the rest the same way':
    'Ingat pilihanku dan impor sisanya dengan cara yang sama',
  'Reset import defaults': 'Atur ulang pilihan impor',
  'Reset|import defaults': 'Atur ulang',
  'Save defaults': 'Jadikan bawaan',
  'Save log…': 'Simpan log…',
  'Save these choices as my defaults': 'Simpan pilihan ini sebagai bawaanku',
  'Saved to {path}|export': 'Disimpan di {path}',
  'Saved to {path}|print': 'Disimpan di {path}',
  'Sheet preview': 'Pratinjau partitur',
  'Show the import options dialog again the next time you import files.':
    'Tampilkan lagi opsi impor saat kamu mengimpor berkas berikutnya.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Dilewati: “{title}” dari “{artist}” sudah ada di pustakamu.',
  'Skipped — "{title}" is already in your library.': 'Dilewati: “{title}” sudah ada di pustakamu.',
  'Song page URL': 'URL halaman lagu',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Kodenya tidak berhasil. Mungkin salah, sudah dipakai, atau kedaluwarsa.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Itu tidak terlihat seperti alamat web. Tempel tautan http(s):// lengkap ke halaman lagu.',
  'The following files were skipped. You can save a log to review them later.':
    'Berkas berikut dilewati. Kamu bisa menyimpan log untuk dilihat nanti.',
  'This file is not a PDF — only named like one.': 'Berkas ini bukan PDF, hanya namanya saja.',
  'This folder may not be read.': 'Folder ini tidak boleh dibaca.',
  'This PDF is damaged and cannot be displayed.': 'PDF ini rusak dan tidak bisa ditampilkan.',
  'This PDF is password-protected and cannot be displayed.':
    'PDF ini dilindungi kata sandi dan tidak bisa ditampilkan.',
  'This image is damaged and cannot be displayed.': 'Gambar ini rusak dan tidak bisa ditampilkan.',
  'This text is too long for one song. Split it into songs first.':
    'Teks ini terlalu panjang untuk satu lagu. Bagi dulu jadi beberapa lagu.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Berkas zip ini punya kata sandi. Ekstrak dan pilih foldernya.',
  'This zip file is damaged. Songs in it may be missing.':
    'Berkas zip ini rusak. Mungkin ada lagu yang hilang.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Berkas zip ini terlalu besar. Ekstrak dan pilih foldernya.',
  Unsupported: 'Tidak didukung',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Menulis semua lagu di pustakamu ke satu .zip berisi berkas ChordPro. Lagu partitur dari PDF atau gambar dilewati, pakai cadangan untuk itu.',
} satisfies Translations
