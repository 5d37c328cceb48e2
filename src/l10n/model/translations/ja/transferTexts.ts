/*
 * Supplies the Japanese wording for importing, exporting and previewing songs, as one plain object
 * with no logic of its own. Each key is the English text itself and each value its Japanese
 * counterpart, so the English wording doubles as the identifier. Names in braces, such as {error}
 * or {title}, mark where run-time values go and are carried into the Japanese unchanged. Some keys
 * end in a bar and a short context word, which keeps apart uses of the same English text; that
 * ending does not appear in the Japanese. The import is type-only, so it leaves nothing behind at
 * run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys match character by character, so punctuation counts: 'Importing...' has three dots while
 * 'Exporting library…' has one ellipsis character, and both straight and curly quotes occur.
 * Rewording the English makes a different key, and the old entry no longer answers to it. 'Import
 * songs|general' and 'Import songs|sources' read the same in Japanese today but can be changed
 * separately. Values are not unique either: two messages about extracting PDF text share one
 * sentence, so a value cannot be traced back to one key. Keep 'archived' in Latin letters in the
 * export hint, since it names a folder inside the .zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'コードは見つかりましたが、曲のタイトルがわかりませんでした。',
  'Paste or drop some song text first.': '先に曲のテキストを貼り付けるか、ドロップしてください。',
  'A song with this title and artist is already in your library.':
    '同じタイトルとアーティストの曲が、すでにライブラリにあります。',
  'Add to library': 'ライブラリに追加',
  Album: 'アルバム',
  'Ask each time': '毎回聞く',
  'Autodetect ChordPro': 'ChordProを自動判別',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'この機能を使うことで、インポートまたは閲覧する内容を、適切な許可を得て合法的に利用する責任はすべて利用者本人にあることを認めるものとします。著作物や第三者の内容への無断アクセスや無断利用は、法律や利用規約に違反する場合があります。',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'フォルダを選ぶと、サブフォルダも含めて、中の曲のファイルをすべてインポートします。',
  ChordPro: 'ChordPro',
  Convert: '変換',
  'Could not extract any text from this PDF.': 'このPDFから文字を取り出せませんでした。',
  'Could not extract text from this PDF.': 'このPDFから文字を取り出せませんでした。',
  'Could not load that page. Check your connection and the URL, then try again.':
    'ページを読み込めませんでした。接続とURLを確認して、もう一度お試しください。',
  'Could not read file: {error}': 'ファイルを読み取れませんでした：{error}',
  'Could not read folder: {error}': 'フォルダを読み取れませんでした：{error}',
  'Could not read or parse this file.': 'このファイルを読み取れないか、内容を理解できませんでした。',
  'This file takes too long to read. It may be damaged.':
    'このファイルは読み取りに時間がかかりすぎます。壊れている可能性があります。',
  'Could not read this file.': 'このファイルを読み取れませんでした。',
  'Could not render a preview of this PDF.': 'このPDFのプレビューを作れませんでした。',
  'Could not save log: {error}': 'ログを保存できませんでした：{error}',
  'Could not store sheet file: {error}': '楽譜のファイルを保存できませんでした：{error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    '曲の作成とインポートは、送信側のデバイスで行ってください。または、このデバイスを双方向に切り替えてください。',
  'Drop to import': 'ドロップしてインポート',
  'Error log saved.': 'エラーログを保存しました。',
  'Export…': 'エクスポート…',
  'Export archived songs': 'アーカイブした曲もエクスポート',
  'Export as ChordPro…': 'ChordProとしてエクスポート…',
  'Export library as ChordPro (.zip)': 'ライブラリをChordProでエクスポート（.zip）',
  'Exporting library…': 'ライブラリをエクスポート中…',
  'Extract text': '文字を取り出す',
  'Extracted text': '取り出した文字',
  Fetch: '取得',
  'Fetch a link or paste text to see a preview here.':
    'リンクを取得するか、文字を貼り付けると、ここにプレビューが出ます。',
  'Fetching song page…': '曲のページを取得中…',
  'File contains no text.': 'ファイルに文字がありません。',
  'File could not be read (may be binary or use an unsupported encoding).':
    'ファイルを読み取れませんでした（テキストではないか、対応していない文字コードの可能性があります）。',
  'File is empty.': 'ファイルが空です。',
  'Folder on this computer': 'このパソコンのフォルダ',
  'From file': 'ファイルから',
  'From folder': 'フォルダから',
  'From text': 'テキストから',
  'From web': 'ウェブから',
  'https://…': 'https://…',
  Images: '画像',
  Import: 'インポート',
  'Import & export': 'インポートとエクスポート',
  'Import as sheet': '楽譜としてインポート',
  'Import as text': 'テキストとしてインポート',
  'Import defaults reset.': 'インポートの標準をリセットしました。',
  'Import failed: {error}|result': 'インポートできませんでした：{error}',
  'Import songs|general': '曲をインポート',
  'Import songs|sources': '曲をインポート',
  'Imported “{title}”.': '「{title}」をインポートしました。',
  'Imported “{title}” from {source}.': '「{title}」を {source} からインポートしました。',
  'Importing...': 'インポート中…',
  'No importable files found.': 'インポートできるファイルがありません。',
  'No songs to export.': 'エクスポートする曲がありません。',
  'No supported song files found in the selected folder.':
    '選んだフォルダに、対応する曲のファイルがありません。',
  'Nothing will be imported with these settings.': 'この設定では、何もインポートされません。',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'オフ（標準）：ChordProのエクスポートには、ライブラリに見えている曲だけが入ります。オン：アーカイブした曲も、.zipの中の「archived」フォルダに入ります。削除した曲はエクスポートされません。',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} / {total}',
  'Plain text': 'テキスト',
  'Remember my choice and import the rest the same way': 'この選択を覚えて、残りも同じようにインポート',
  'Reset import defaults': 'インポートの標準をリセット',
  'Reset|import defaults': 'リセット',
  'Save defaults': '標準として保存',
  'Save log…': 'ログを保存…',
  'Save these choices as my defaults': 'この選択を標準として保存',
  'Saved to {path}|export': '{path} に保存しました',
  'Saved to {path}|print': '{path} に保存しました',
  'Sheet preview': '楽譜のプレビュー',
  'Show the import options dialog again the next time you import files.':
    '次にファイルをインポートするとき、インポートの選択画面をまた表示します。',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'スキップしました：「{title}」（{artist}）はすでにライブラリにあります。',
  'Skipped — "{title}" is already in your library.':
    'スキップしました：「{title}」はすでにライブラリにあります。',
  'Song page URL': '曲のページのURL',
  "That code didn't work. It may be wrong, already used, or expired.":
    'そのコードは使えませんでした。間違っているか、使用済みか、期限切れの可能性があります。',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    '正しいウェブアドレスではないようです。曲のページへの http(s):// リンク全体を貼り付けてください。',
  'The following files were skipped. You can save a log to review them later.':
    '次のファイルはスキップしました。ログを保存すると、あとで確認できます。',
  'This file is not a PDF — only named like one.': 'このファイルは名前だけがPDFで、中身は違います。',
  'This folder may not be read.': 'このフォルダは読み取りが許可されていません。',
  'This PDF is damaged and cannot be displayed.': 'このPDFは壊れていて、表示できません。',
  'This PDF is password-protected and cannot be displayed.':
    'このPDFはパスワードで保護されていて、表示できません。',
  'This image is damaged and cannot be displayed.': 'この画像は壊れていて、表示できません。',
  'This text is too long for one song. Split it into songs first.':
    '1曲には長すぎます。先に曲ごとに分けてください。',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'このzipファイルにはパスワードがあります。展開してから、フォルダを選んでください。',
  'This zip file is damaged. Songs in it may be missing.':
    'このzipファイルは壊れています。中の曲が足りない可能性があります。',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'このzipファイルは大きすぎます。展開してから、フォルダを選んでください。',
  Unsupported: '未対応',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'ライブラリのすべての曲を、ChordProファイルとして1つの .zip にまとめます。PDFや画像の楽譜の曲は含まれません。それにはバックアップを使ってください。',
} satisfies Translations
