/*
 * Supplies the Japanese wording for the guided tours, the getting-started checklist, help
 * downloads, update checks and problem reports. It is static data: the English text acts as the
 * key, the Japanese text is the value, and tokens in braces mark where run-time values such as a
 * version or an address belong. Entries depend on one another through wording, because several
 * sentences send the reader to a menu path or name a mode that has its own label elsewhere. The
 * type is imported for checking and adds nothing at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A "|" suffix lets one English phrase have two translations: 'Download demo songs|checklist' ends
 * in the verb する, while the '|help' entry stops at the noun. Brace tokens keep their exact names
 * but may move, so 'Remove {name}' becomes '{name} を外す', and with name "a.pdf" it reads "a.pdf
 * を外す". The \n\n in the 'Details' entry keeps the error text apart from the request below it.
 * Paths such as 「設定 → 一般 → ヘルプ」 repeat menu labels, so renaming ヘルプ means changing them too. The
 * diagnostics and statistics texts tell users what is sent; keep each limit when rewording.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    '本番用のすっきりした全画面表示です。自動スクロールと、大きくて読みやすいコードが使えます。',
  'Add file…': 'ファイルを追加…',
  'Add your first song': '最初の曲を追加する',
  'Add your first songs to get started.': '最初の曲を追加して始めましょう。',
  'Added {count} demo songs to your library.': 'デモ曲を {count} 曲ライブラリに追加しました。',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    '予期しないエラーのとき、確認を出さずに最小限の診断レポートを送ります。オフにすると、毎回確認します。',
  'All demo songs are already in your library.': 'デモ曲はすべてライブラリにあります。',
  Announcements: 'お知らせ',
  Attachments: '添付ファイル',
  Back: '戻る',
  'Bands & people': 'バンドと仲間',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'ChordPro、テキスト、PDFのファイルから曲を取り込みます。フォルダごとまとめて取り込むこともできます。',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'コードダイアグラムの一覧です。コードをタップすると押さえ方が見られます。',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    '次のライブのセットリストを作りましょう。曲をドラッグして入れ、並べ替えます。',
  'Build setlists': 'セットリストを作る',
  Category: '種類',
  'Check for updates on start': '起動時に更新を確認',
  'Check now': '今すぐ確認',
  'Checking for updates…': '更新を確認中…',
  'Chord diagrams|tour': 'コードダイアグラム',
  'Clear downloaded help media': 'ダウンロードしたヘルプを削除',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'MIDI機器やフットスイッチをつないで手を使わずにページをめくり、DMXやOSCで照明も動かせます。',
  'Copy diagnostics to clipboard': '診断情報をクリップボードにコピー',
  'Could not open the PDF manual.': 'PDFマニュアルを開けませんでした。',
  'Could not reach update server.': '更新サーバーにつながりませんでした。',
  'Crash / freeze': '強制終了・フリーズ',
  'Create a setlist': 'セットリストを作る',
  'Create a song|tour': '曲を作成',
  'Data loss / library': 'データの消失・ライブラリ',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    '詳細：{details}\n\n診断レポートを送ると、修正に役立ちます。（OS側のクラッシュは含まれません。）',
  'Diagnostics copied to clipboard.': '診断情報をクリップボードにコピーしました。',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    '診断情報には、アプリのバージョン、デバイス情報、ファイルのパス、最近のログが含まれることがあります。歌詞が自動で入ることはありません。',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'この更新のお知らせを閉じる（さらに新しい版が出ると、また表示されます）',
  'Dismiss|checklist': '閉じる',
  'Done|tour': '完了',
  'Download demo songs|checklist': 'デモ曲をダウンロードする',
  'Download demo songs|help': 'デモ曲をダウンロード',
  'Download free demo songs': '無料のデモ曲をダウンロード',
  'Downloading demo songs…': 'デモ曲をダウンロード中…',
  'Downloading help images… {percent}%': 'ヘルプの画像をダウンロード中… {percent}%',
  'Downloading the user manual…': 'マニュアルをダウンロード中…',
  'Edit the song': '曲を編集',
  'Explore the help guide': 'ヘルプを見てみる',
  'Find your way around': '画面の見方',
  'For videos, email {supportEmail}.': '動画は {supportEmail} へメールしてください。',
  'Getting started': 'はじめに',
  'Got it': 'わかりました',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'ライブやリハーサルのために曲をセットリストにまとめ、並べ替えて、本番では手を使わずに進められます。',
  'Guided tours': 'ガイドツアー',
  Help: 'ヘルプ',
  'Help images & manuals': 'ヘルプの画像とマニュアル',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    '起動回数、使った日数、追加した曲や開いた曲の数、使った機能を匿名で共有して、アプリの改善に協力できます。ランダムなIDにだけ結び付き、アカウントは不要です。曲の内容、歌詞、ファイル名、個人情報は送られません。最初はオフで、いつでも変えられます。',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    '匿名の利用状況を共有して、Versaloomの改善に協力しますか？個人情報や曲の内容は一切送られません。',
  'Import songs|tour': '曲をインポート',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    '曲を開いたまま、内蔵のメトロノームでテンポを取り、クロマチックチューナーで音を合わせられます。',
  'Key and transpose': 'キーと移調',
  'larger than {size} each': '1つ {size} を超えています',
  Later: 'あとで',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    '基本をさっとご案内します。1分ほどで終わり、いつでも止められます。続きは「設定 → 一般 → ヘルプ」から見られます。',
  'Live sessions are disabled — please update the app.':
    'ライブセッションは無効です。アプリを更新してください。',
  'Make it yours': '自分好みに',
  'Maybe later': 'またあとで',
  'Metronome & tuner': 'メトロノームとチューナー',
  'Next|tour': '次へ',
  'No announcements right now.': '今はお知らせはありません。',
  'No release available in this channel yet.': 'このチャンネルにはまだリリースがありません。',
  'No signed-in account with an email address.': 'メールアドレスのあるアカウントでサインインしていません。',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    '対応していない形式です（PNG、JPEG、GIF、WebP、HEIC、PDFのみ）',
  'Not now|diagnostics': 'あとで',
  'Open email…': 'メールを開く…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    '「設定」では、フォント、色、動作などを細かく決められます。ユーザーガイドも「一般 → ヘルプ」にあります。',
  'Open theater mode for a clean, full-screen view on stage.':
    'ステージモードを開くと、本番用のすっきりした全画面表示になります。',
  'Open user guide': 'ユーザーガイドを開く',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    '任意：スクリーンショット、写真、PDFを添付できます（1つ {size} まで）。動画は {supportEmail} へメールしてください。',
  'Optional — steps to reproduce, what you expected, etc.': '任意：起こる手順、期待した動作など',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'ジャンル、ライブ、チューニングなど、好きな分け方で色付きのタグを付け、ここで絞り込めます。',
  Other: 'その他',
  'Paste the report here: it is on the clipboard.':
    'ここに報告を貼り付けてください。クリップボードに入っています。',
  'PDF manual': 'PDFマニュアル',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'カポの位置、イントロのカウント、難しいCメロなど、忘れたくないことを曲に貼っておけます。ステージでも見えます。',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'ライブの準備に：曲をセットリストにまとめ、並べ替えて、本番では手を使わずに進められます。',
  'Play and perform': '演奏する',
  'Preview diagnostics': '診断内容を見る',
  'Previous session did not exit normally.': '前回は正しく終了しませんでした。',
  'Report a bug': '不具合を報告',
  'Report a problem…': '問題を報告…',
  'Report sent': '報告を送りました',
  'Report upload failed. You can use the email fallback instead.':
    '報告をアップロードできませんでした。代わりにメールで送れます。',
  'Reset checklist': 'チェックリストをリセット',
  'Restart app tour': 'アプリツアーを最初から',
  'Resume app tour': 'アプリツアーの続き',
  'Resume Pro features tour': 'Proツアーの続き',
  'Search and filter': '検索と絞り込み',
  'Search topics…': '項目を検索…',
  'Send error reports automatically': 'エラーを自動で報告',
  'Send report|diagnostics': '報告を送信',
  'Sending…': '送信中…',
  'Sending diagnostics is disabled — please update the app.':
    '診断情報の送信は無効です。アプリを更新してください。',
  'Send|support': '送信',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'ここで曲のキーを決めます。移調すると、声や楽器に合わせてすべてのコードを上げ下げできます。',
  'Setlists|tour': 'セットリスト',
  'Settings and help': '設定とヘルプ',
  'Share anonymous usage statistics': '匿名の利用状況を共有',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    '曲やセットリストをバンドメンバーと共有し、ライブセッションで全員が同じ画面をリアルタイムで追えます。',
  'Share|diagnostics': '共有',
  'Show getting-started checklist': '「はじめに」を表示',
  'Show me': '見てみる',
  '{size} downloaded': '{size} ダウンロード済み',
  'So we can reply': '返信のため',
  'Something went wrong': '問題が発生しました',
  'Stage control': 'ステージ機器の操作',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    '新しい曲を一から書けます。Versaloomは簡単なChordPro形式を使います。歌詞の中にコードを [角かっこ] で書くだけです。',
  'Start app tour': 'アプリツアーを開始',
  'Start Pro features tour': 'Proツアーを開始',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'ここで自動スクロールを始めます。ステージモードを開くと、本番用のすっきりした全画面表示になります。',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': '付箋',
  'Stop tour': 'ツアーを終了',
  Support: 'サポート',
  'Sync / cloud': '同期・クラウド',
  'Tags|tour': 'タグ',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    '報告をコピーしました。開いたメールアプリのメッセージか、{supportEmail} 宛ての自分のメールに貼り付けてください。',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'ここから自動で送られるものはありません。報告を {supportEmail} へメールしてください。',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    '正しく終了しなかった前回までのログも一緒に送られます。下で内容を読めます。',
  'Remove {name}': '{name} を外す',
  'Tap to switch between reading and editing this song.': 'タップすると、曲の表示と編集が切り替わります。',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'ありがとうございます。報告をアップロードしました。問題の調査に使わせていただきます。',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'これで案内は終わりです。まずは無料の伝承曲から始めてみませんか。「設定 → 一般 → ヘルプ」からいつでもダウンロードできます。',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    '「コード」タブには、ギター、ウクレレ、ピアノなどの押さえ方があります。自分で作ることもできます。',
  'Theater mode|tour': 'ステージモード',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'このタブで、曲、コード、そのほかの道具を切り替えます。いちばんよく使うのは「曲」です。',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    '表示と編集を切り替えます。編集では、コード、歌詞、セクションを直接変えられます。',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'これから覚える、練習中、準備完了。曲ごとの進み具合を記録し、まだ練習が必要な曲を絞り込めます。',
  'Transpose a song': '曲を移調する',
  'Turn features on or off any time in Preferences → Features.':
    '機能は「設定 → 機能」でいつでもオン/オフできます。',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'ここに入力すると、タイトルやアーティストでライブラリを絞り込めます。タグを作れば、タグでも絞り込めます。',
  Update: '更新',
  'Update check failed: {error}': '更新を確認できませんでした：{error}',
  'Update check is disabled — please update the app.': '更新の確認は無効です。アプリを更新してください。',
  Updates: 'アップデート',
  'User guide': 'ユーザーガイド',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': 'バージョン {version}',
  'Version {version} is available': 'バージョン {version} があります',
  'Version {version} is available in the store.': 'バージョン {version} がストアにあります。',
  'Welcome to Versaloom': 'Versaloomへようこそ',
  'What happened?': '何がありましたか？',
  'Workflow status|tour': '進み具合',
  'You are up to date.': '最新の状態です。',
  'Your email (optional)': 'メールアドレス（任意）',
  'Your library is empty': 'ライブラリは空です',
  "You're all set!": '準備ができました！',
  'App store': 'アプリストア',
  Beta: 'ベータ版',
  'Direct download': '直接ダウンロード',
} satisfies Translations
