/*
 * Simplified Chinese texts for learning the app and getting support: guided tour steps, the
 * starter checklist, demo songs, the manual, update checks and diagnostic reports. English source
 * text is the key and a single string the value, with no plural variants, since a Chinese noun
 * stays the same after any number. Several sentences name other parts of the interface, so their
 * wording depends on labels translated in neighbouring entries and files. Statements about what a
 * report or the usage statistics contain are promises to the user, so their Chinese has to keep
 * the same limits as the English.
 */
import type { Translations } from '../../messages.ts'

/**
 * Fill-ins must survive translation by name: percent 40 turns the help image text into 正在下载帮助图片…
 * 40%, with the percent sign outside the braces. The blank line in the 'Details: {details}' entry
 * is written as two \n escapes in both key and value, and changing them in the key makes it a
 * different key. Paths such as “设置 → 通用 → 帮助” must match the labels on screen; 帮助 is the value of
 * Help here. Square brackets around 方括号 stay ASCII because ChordPro marks chords with them.
 * '{step} / {total}' is the same in both languages, so step 2 of 7 reads 2 / 7.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    '为舞台准备的清爽全屏画面，带自动滚动和又大又清楚的和弦。',
  'Add file…': '添加文件…',
  'Add your first song': '添加第一首歌',
  'Add your first songs to get started.': '添加第一批歌曲，开始使用。',
  'Added {count} demo songs to your library.': '已将 {count} 首示例歌曲添加到曲库。',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    '出现意外错误时，不弹出提示，直接发送精简的诊断报告。关闭后每次都会询问。',
  'All demo songs are already in your library.': '所有示例歌曲都已在你的曲库中。',
  Announcements: '公告',
  Attachments: '附件',
  Back: '返回',
  'Bands & people': '乐队和联系人',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    '从 ChordPro、文本或 PDF 文件导入歌曲。也可以一次导入整个文件夹。',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    '在这里浏览和弦图，点按和弦即可查看指法。',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    '为下一场演出准备歌单：把歌曲拖进来，排好顺序。',
  'Build setlists': '准备歌单',
  Category: '类别',
  'Check for updates on start': '启动时检查更新',
  'Check now': '立即检查',
  'Checking for updates…': '正在检查更新…',
  'Chord diagrams|tour': '和弦图',
  'Clear downloaded help media': '清除已下载的帮助',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    '连接 MIDI 控制器和脚踏开关，不用手就能翻页，还能用 DMX 和 OSC 控制舞台灯光。',
  'Copy diagnostics to clipboard': '将诊断信息复制到剪贴板',
  'Could not open the PDF manual.': '无法打开 PDF 手册。',
  'Could not reach update server.': '无法连接更新服务器。',
  'Crash / freeze': '崩溃 / 卡死',
  'Create a setlist': '创建一份歌单',
  'Create a song|tour': '创建歌曲',
  'Data loss / library': '数据丢失 / 曲库',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    '详情：{details}\n\n发送诊断报告，帮助修复问题。（不包含操作系统层面的崩溃。）',
  'Diagnostics copied to clipboard.': '诊断信息已复制到剪贴板。',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    '诊断信息可能包含应用版本、设备信息、文件路径和最近的日志。不会自动包含歌词。',
  'Dismiss this update notice — it will reappear when a newer build is available':
    '关闭此更新提示（有更新的版本时会再次出现）',
  'Dismiss|checklist': '关闭',
  'Done|tour': '完成',
  'Download demo songs|checklist': '下载示例歌曲',
  'Download demo songs|help': '下载示例歌曲',
  'Download free demo songs': '下载免费示例歌曲',
  'Downloading demo songs…': '正在下载示例歌曲…',
  'Downloading help images… {percent}%': '正在下载帮助图片… {percent}%',
  'Downloading the user manual…': '正在下载用户手册…',
  'Edit the song': '编辑歌曲',
  'Explore the help guide': '看看帮助',
  'Find your way around': '认识界面',
  'For videos, email {supportEmail}.': '视频请发邮件到 {supportEmail}。',
  'Getting started': '新手入门',
  'Got it': '知道了',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    '为演出或排练把歌曲编成歌单，调整顺序，演出时不用手就能一首首往下走。',
  'Guided tours': '功能导览',
  Help: '帮助',
  'Help images & manuals': '帮助图片和手册',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    '分享匿名的计数（启动次数、使用天数、添加和打开的歌曲数、用到的功能），帮助改进应用。这些数据只与一个随机 ID 关联，不需要账号，不含歌曲内容、歌词、文件名或个人数据。默认关闭，可随时更改。',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    '分享匿名使用统计，帮助改进 Versaloom？绝不会发送个人数据或歌曲内容。',
  'Import songs|tour': '导入歌曲',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    '用内置节拍器打拍子，用半音阶调音器调音，不用离开歌曲。',
  'Key and transpose': '调和移调',
  'larger than {size} each': '单个超过 {size}',
  Later: '稍后',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    '快速了解基本功能，只要一分钟，可以随时停止。之后在“设置 → 通用 → 帮助”中继续。',
  'Live sessions are disabled — please update the app.': '现场同步已停用。请更新应用。',
  'Make it yours': '按你的习惯来',
  'Maybe later': '以后再说',
  'Metronome & tuner': '节拍器和调音器',
  'Next|tour': '下一步',
  'No announcements right now.': '目前没有公告。',
  'No release available in this channel yet.': '此频道还没有发布版本。',
  'No signed-in account with an email address.': '没有登录带邮箱地址的账号。',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    '不支持的类型（仅限 PNG、JPEG、GIF、WebP、HEIC 或 PDF）',
  'Not now|diagnostics': '以后再说',
  'Open email…': '打开邮件…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    '打开“设置”，细调字体、颜色、操作方式等。完整的使用指南也在“通用 → 帮助”里。',
  'Open theater mode for a clean, full-screen view on stage.': '打开演出模式，在舞台上获得清爽的全屏画面。',
  'Open user guide': '打开使用指南',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    '可选：附上截图、照片或 PDF（每个不超过 {size}）。视频请发邮件到 {supportEmail}。',
  'Optional — steps to reproduce, what you expected, etc.': '可选：重现步骤、你期望的结果等',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    '用彩色标签整理曲库，按风格、演出、调弦或任何你喜欢的方式，然后就在这里筛选。',
  Other: '其他',
  'Paste the report here: it is on the clipboard.': '请在此粘贴报告：它在剪贴板里。',
  'PDF manual': 'PDF 手册',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    '把提醒贴在歌曲上，比如变调夹位置、前奏的预备拍、难弹的桥段，上台也看得到。',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    '筹备演出：把歌曲编成歌单，调整顺序，演出时不用手就能一首首往下走。',
  'Play and perform': '演奏和演出',
  'Preview diagnostics': '预览诊断信息',
  'Previous session did not exit normally.': '上次没有正常退出。',
  'Report a bug': '报告错误',
  'Report a problem…': '报告问题…',
  'Report sent': '报告已发送',
  'Report upload failed. You can use the email fallback instead.': '报告上传失败。可以改用邮件发送。',
  'Reset checklist': '重置清单',
  'Restart app tour': '重新开始应用导览',
  'Resume app tour': '继续应用导览',
  'Resume Pro features tour': '继续 Pro 功能导览',
  'Search and filter': '搜索和筛选',
  'Search topics…': '搜索主题…',
  'Send error reports automatically': '自动发送错误报告',
  'Send report|diagnostics': '发送报告',
  'Sending…': '正在发送…',
  'Sending diagnostics is disabled — please update the app.': '发送诊断信息已停用。请更新应用。',
  'Send|support': '发送',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    '在这里设定歌曲的调，用移调把所有和弦升高或降低，适合你的嗓音或乐器。',
  'Setlists|tour': '歌单',
  'Settings and help': '设置和帮助',
  'Share anonymous usage statistics': '分享匿名使用统计',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    '与乐队成员分享歌曲和歌单，用现场同步让所有人实时跟上。',
  'Share|diagnostics': '分享',
  'Show getting-started checklist': '显示新手清单',
  'Show me': '带我看看',
  '{size} downloaded': '已下载 {size}',
  'So we can reply': '方便我们回复',
  'Something went wrong': '出了点问题',
  'Stage control': '舞台控制',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    '从零开始写一首新歌。Versaloom 使用简单的 ChordPro 格式：在歌词中用 [方括号] 写和弦。',
  'Start app tour': '开始应用导览',
  'Start Pro features tour': '开始 Pro 功能导览',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    '在这里开始自动滚动；打开演出模式，在舞台上获得清爽的全屏画面。',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': '便利贴',
  'Stop tour': '结束导览',
  Support: '支持',
  'Sync / cloud': '同步 / 云端',
  'Tags|tour': '标签',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    '报告已复制。请粘贴到邮件应用打开的邮件中，或粘贴到你自己发往 {supportEmail} 的邮件中。',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    '这里不会自动发送任何内容：请把报告用邮件发到 {supportEmail}。',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    '之前非正常结束的运行日志会一并附上。可以在下面查看。',
  'Remove {name}': '移除{name}',
  'Tap to switch between reading and editing this song.': '点按可在查看和编辑这首歌之间切换。',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    '谢谢，你的报告已上传。我们会用它来调查问题。',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    '介绍到此结束。不妨从几首免费的传统歌曲开始，随时可以在“设置 → 通用 → 帮助”中下载。',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    '和弦标签页提供吉他、尤克里里、钢琴等乐器的指法图，你也可以自己创建。',
  'Theater mode|tour': '演出模式',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    '这些标签页可切换歌曲、和弦库和其他工具。你最常用的会是“歌曲”。',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    '在查看和编辑之间切换。编辑时可以直接修改和弦、歌词和段落标记。',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    '要学的、在练的、准备好的：跟踪每首歌的进度，筛选出还需要练的。',
  'Transpose a song': '给一首歌移调',
  'Turn features on or off any time in Preferences → Features.': '随时可在“设置 → 功能”中开关各项功能。',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    '在这里输入，按标题或歌手筛选曲库。有了标签后，也可以按标签筛选。',
  Update: '更新',
  'Update check failed: {error}': '检查更新失败：{error}',
  'Update check is disabled — please update the app.': '检查更新已停用。请更新应用。',
  Updates: '更新',
  'User guide': '使用指南',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': '版本 {version}',
  'Version {version} is available': '版本 {version} 可用',
  'Version {version} is available in the store.': '应用商店已有版本 {version}。',
  'Welcome to Versaloom': '欢迎使用 Versaloom',
  'What happened?': '发生了什么？',
  'Workflow status|tour': '准备状态',
  'You are up to date.': '已是最新版本。',
  'Your email (optional)': '你的邮箱（可选）',
  'Your library is empty': '曲库是空的',
  "You're all set!": '一切就绪！',
  'App store': '应用商店',
  Beta: '测试版',
  'Direct download': '直接下载',
} satisfies Translations
