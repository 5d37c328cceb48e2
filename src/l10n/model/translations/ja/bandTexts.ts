/*
 * Supplies Japanese wording for the band, live-session, connection, sharing, reporting and invite
 * texts of the interface, as one default-exported object with no logic of its own. Each key is the
 * English message itself, sometimes followed by a bar and a context word, and its value is the
 * Japanese string to show. Names in braces, such as {band} or {name}, are slots that both sides
 * spell the same way so a caller's value can be put in either language. The import is type-only,
 * so it vanishes at compile time and serves just to check the object's shape.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English source character for character: 'New Band' and 'New band' are
 * separate entries, curly and straight apostrophes differ, and the leading space in ' - offline'
 * counts. The part after a bar stays out of the Japanese; it lets one English text have several
 * entries, as with 'Remove from band|band songs' and 'Remove from band|library'. Slots may move
 * but must keep their names. Some sentences quote other labels, so change them together: the
 * 'Follow leader' wording reappears in the text about the leader starting and stopping the song,
 * and the 'Connect' wording in the hint for an empty connection list.
 */
export default {
  '1 hour': '1時間',
  '24 hours': '24時間',
  '30 days': '30日間',
  '6-char code (e.g. AB23YZ)': '6文字のコード（例：AB23YZ）',
  '7 days': '7日間',
  'A live session is already active for {band}. Join it now?':
    '{band} のライブセッションが進行中です。参加しますか？',
  Accept: '受け取る',
  'Accept and continue': '同意して続ける',
  'Active Live sessions': '進行中のライブセッション',
  'Add member': 'メンバーを追加',
  Admin: '管理者',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'バンドの曲とセットリストも、バンドと一緒に削除されます。バンドを復元すれば、それらも戻ります。',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'バンドの曲とセットリストを、このデバイスからすぐに削除します。元に戻せません。',
  'All bands': 'すべてのバンド',
  'Also block this account': 'このアカウントをブロックもする',
  'Also remove from band?': 'バンドからも外しますか？',
  Approve: '許可',
  'Ask the current leader to hand leadership over to you': '今のリーダーに交代を頼みます',
  Band: 'バンド',
  "Band '{bandName}' deleted": 'バンド「{bandName}」を削除しました',
  'Band filter: {name}': 'バンド：{name}',
  'Band list': 'バンドの一覧',
  'Band members|general': 'バンドメンバー',
  'Band name|band': 'バンド名',
  'Band real-time sync is disabled — please update the app.':
    'バンドのリアルタイム同期は無効です。アプリを更新してください。',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'バンドのセットリストと設定は、送信側のデバイスで変更してください。または、このデバイスを双方向に切り替えてください。',
  'Band songs': 'バンドの曲',
  'Bands|general': 'バンド',
  'Before you share': '共有する前に',
  Block: 'ブロック',
  'Block {name}?': '{name} をブロックしますか？',
  'Blocked accounts': 'ブロックしたアカウント',
  'Blocked accounts…': 'ブロックしたアカウント…',
  'Blocking failed. Check your connection and try again.':
    'ブロックできませんでした。接続を確認して、もう一度お試しください。',
  'Cancel request': '依頼を取り消す',
  'Change role': '役割を変更',
  Connect: 'つながる',
  'Connect with a musician': 'ミュージシャンとつながる',
  'Connected with {name}.': '{name} とつながりました。',
  'Connection (optional)': 'つながり（任意）',
  'Contact email': '連絡先メール',
  'Copied to your library': 'ライブラリにコピーしました',
  'Copy code': 'コードをコピー',
  'Could not end the live session.': 'ライブセッションを終了できませんでした。',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'もうリーダーではないため、セッションを終了できませんでした。今のリーダーなら終了できます。',
  'Could not relink — check your connection and band permissions, then try again.':
    'つなぎ直せませんでした。接続とバンドでの権限を確認して、もう一度お試しください。',
  'Could not send the request. You may already have a pending request.':
    '依頼を送れませんでした。返事待ちの依頼がすでにあるかもしれません。',
  'Could not send the share. Check your connection and try again.':
    '共有を送れませんでした。接続を確認して、もう一度お試しください。',
  'Could not start the live session.': 'ライブセッションを始められませんでした。',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '選んだ曲のうち {count} 曲は {bandNames} と共有しています。ここで削除しても、消えるのは自分のライブラリの曲だけです。バンドには最後に公開した状態のまま残ります。',
  'Create new live session': 'ライブセッションを新しく始める',
  'Create new live session for {band}': '{band} のライブセッションを新しく始める',
  Decline: '断る',
  'Decline and block': '断ってブロック',
  'Delete band…': 'バンドを削除…',
  "Delete band '{bandName}'?": 'バンド「{bandName}」を削除しますか？',
  'Delete band content': 'バンドの内容を削除',
  'Delete band content with the band': 'バンドと一緒に内容も削除',
  Disconnect: 'つながりを切る',
  'Disconnect and block': 'つながりを切ってブロック',
  'Disconnect from {name}?': '{name} とのつながりを切りますか？',
  'Disconnecting failed. Check your connection and try again.':
    'つながりを切れませんでした。接続を確認して、もう一度お試しください。',
  'Display name': '表示名',
  'Don’t remind me again': '次から確認しない',
  'Edit member': 'メンバーを編集',
  'e.g. Vocals, Bass, Keys': '例：ボーカル、ベース、キーボード',
  'End session': 'セッションを終了',
  'End the live session for everyone': '全員のライブセッションを終了します',
  "Enter someone's code": '相手のコードを入力',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    '今読めるバンドの曲を、独立した曲として自分のライブラリにコピーします。このバンドのセットリストは残りません。',
  'Expires {when}': '有効期限：{when}',
  'Filter bands …': 'バンドを絞り込み…',
  'Filter by band': 'バンドで絞り込み',
  'Follow leader': 'リーダーについていく',
  'Following the leader': 'リーダーに合わせています',
  'From {senderName}': '{senderName} から',
  'Generate a code to share': '相手に渡すコードを作る',
  'Harassment or hate': '嫌がらせ、または憎悪表現',
  'Illegal content or copyright infringement': '違法な内容、または著作権の侵害',
  'Incoming shares': '届いた共有',
  'Invite code': '招待コード',
  'Invite code has expired.': '招待コードの期限が切れています。',
  'Invite code is invalid or already used.': '招待コードが無効か、使用済みです。',
  'Invite service is unavailable in this environment.': 'この環境では招待を使えません。',
  'Invite to band': 'バンドに招待',
  'Join a band': 'バンドに参加',
  'Join a band with an invite code': '招待コードでバンドに参加',
  'Join session': 'セッションに参加',
  "Join the leader's live session — your app follows their song and transport":
    'リーダーのライブセッションに参加します。曲と再生がリーダーに合わせて動きます',
  'Jump back to the song the leader is currently on': 'リーダーが今いる曲へ戻ります',
  'Keep as personal copies': '自分用にコピーを残す',
  'Keep in band': 'バンドに残す',
  'Known musicians': '知り合いのミュージシャン',
  Leader: 'リーダー',
  'Leader appears offline': 'リーダーがオフラインのようです',
  'Leader: {name}': 'リーダー：{name}',
  'Leave band …': 'バンドを脱退…',
  "Leave band '{bandName}'?": 'バンド「{bandName}」を脱退しますか？',
  'Leave or end your current live session before joining another.':
    '別のセッションに参加するには、今のライブセッションから退出するか、終了してください。',
  'Leave session': 'セッションを退出',
  'Leave the live session — you stop following the leader, the session continues':
    'ライブセッションから退出します。リーダーに合わせるのをやめ、セッションは続きます',
  'Live: {name} is leading': 'ライブ：リーダーは {name}',
  'Live session': 'ライブセッション',
  Member: 'メンバー',
  "Member '{name}' added": 'メンバー「{name}」を追加しました',
  "Member '{name}' removed": 'メンバー「{name}」を外しました',
  Members: 'メンバー',
  'More actions': 'その他の操作',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} とは、つながりの申し込み、共有の送信、バンドへの追加がお互いにできなくなります。つながりは切れ、受け取り前の共有は取り消されます。相手には伝わりません。一緒に入っているバンドはそのままですが、脱退できます。',
  '{name} is blocked.': '{name} をブロックしました。',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} とはもうつながっていません。共有は送られませんでした。',
  '{name} wants to lead the session': '{name} がリーダーを希望しています',
  'New Band': '新しいバンド',
  'New band': '新しいバンド',
  'No active session': '進行中のセッションはありません',
  'No band': 'バンドなし',
  'No bands': 'バンドはありません',
  '(no connection)': '（つながりなし）',
  'No connections yet.': 'つながりはまだありません。',
  'No connections yet. Tap Connect to add a musician.':
    'つながりはまだありません。「つながる」をタップして、ミュージシャンを追加してください。',
  'No new shares.': '新しい共有はありません。',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'このバンドと共有している曲はまだありません。バンドのセットリストに曲を追加すると共有されます。',
  'Not following': '合わせていません',
  'Observer only — viewers cannot start a session.': '見るだけです。閲覧者はセッションを始められません。',
  ' - offline': ' - オフライン',
  'offline · no live connectivity': 'オフライン · ライブ接続なし',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    '選んだ人のうち1人と、もうつながっていません。共有は送られませんでした。',
  'online · no peers visible': 'オンライン · ほかの人は見えません',
  'online · peers visible': 'オンライン · ほかの人が見えます',
  "Only the band's owner can do this.": 'これができるのは、バンドのオーナーだけです。',
  "Only the band's owner or admin can do this.": 'これができるのは、バンドのオーナーか管理者だけです。',
  Paused: '一時停止中',
  Playing: '再生中',
  'Read the full terms': '規約の全文を読む',
  'Read-only band song': '読み取り専用のバンドの曲',
  'Refresh connections': 'つながりを更新',
  'Refresh incoming shares': '届いた共有を更新',
  Reject: '断る',
  'Relink to a library song': 'ライブラリの曲につなぎ直す',
  'Remove from band?': 'バンドから外しますか？',
  'Remove from band|band songs': 'バンドから外す',
  'Remove from band|library': 'バンドから外す',
  'Remove member': 'メンバーを外す',
  'Remove member?': 'メンバーを外しますか？',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} をバンドから外しますか？すぐにバンドの内容を見られなくなります。',
  'Remove session member': 'セッションから外す',
  'Remove|song': '外す',
  'Report…': '報告…',
  'Report {name}': '{name} を報告',
  'Request session lead': 'リーダー交代を依頼',
  'Required — the name shown in this band': '必須。このバンドで表示される名前です',
  'Restore this archived band to the active list': 'このバンドを通常の一覧に戻す',
  'Role / instrument': '担当・楽器',
  'Role for the invitee': '招待する人の役割',
  'Search connections…': 'つながりを検索…',
  'Select a band from the sidebar, or create one.': 'サイドバーからバンドを選ぶか、新しく作ってください。',
  'Send report|member': '報告を送信',
  'Send|share': '送信',
  'Sexual or violent content': '性的または暴力的な内容',
  'Share "{name}"': '「{name}」を共有',
  'Share setlist': 'セットリストを共有',
  'Share setlist "{name}"': 'セットリスト「{name}」を共有',
  'Share song': '曲を共有',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    '信頼できる方法でこのコードを渡してください。コードを知っている人は誰でも使えます。',
  'Share|general': '共有',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    '共有、つながり、バンドでは、曲、セットリスト、メモをほかの人とやり取りできます。続けると、Versaloomの利用規約に同意したことになります。要点：共有してよいものだけを共有してください。違法なもの、性的なもの、憎悪や暴力を含むものは禁止です。望まない人に連絡しないでください。内容の報告とアカウントのブロックはいつでもできます。報告は24時間以内に確認します。',
  'Sharing is suspended for your account. Please contact support.':
    'このアカウントでは共有が停止されています。サポートにご連絡ください。',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'メンバーとライブセッションがある「バンド」タブを表示します。オフにするとタブは「仲間」になり、共有相手のミュージシャンだけが残ります。',
  'Six characters, case-insensitive. Dashes are ignored.':
    '6文字。大文字と小文字は区別せず、ハイフンは無視します。',
  'Snap to leader': 'リーダーに合わせる',
  'Something else': 'その他',
  'Song no longer available': 'もうない曲',
  'Source in trash': '元の曲はゴミ箱',
  'Spam or unwanted contact': 'スパム、または迷惑な連絡',
  'Start a live session — you become the leader and other members follow you':
    'ライブセッションを始めます。自分がリーダーになり、ほかのメンバーがついてきます',
  'Start live session': 'ライブセッションを開始',
  'Syncing band song…': 'バンドの曲を同期中…',
  'Take over': '引き継ぐ',
  'Take over leadership — only available when the leader looks offline':
    'リーダーを引き継ぎます。リーダーがオフラインのときだけ使えます',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    '何が問題か教えてください。すべての報告を24時間以内に確認します。報告した人のことは {name} には伝わりません。',
  'Thanks — your report was sent. We review it within 24 hours.':
    'ありがとうございます。報告を送りました。24時間以内に確認します。',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'バンドの鍵がまだこのデバイスに届いていません。バンドの誰かが最新のVersaloomを開くと届きます。',
  "The item you're looking for is no longer available.": 'お探しのものは、もうありません。',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    '曲の再生と停止はリーダーが行います。自分だけで演奏するには、「リーダーについていく」をオフにしてください。',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    '共有元の曲がゴミ箱に入っています。バンドには最後に公開した状態が見えています。曲を復元するか、別の曲につなぎ直すか、共有をやめるまで、新しい変更は届きません。',
  'The report could not be sent. Check your connection and try again.':
    '報告を送れませんでした。接続を確認して、もう一度お試しください。',
  'The report includes the shared content, so we can see what you saw.':
    '同じものを確認できるように、共有された内容も報告に含まれます。',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    '共有サーバーに今つながりません。開発版の場合は、Edge Functionの direct-connect をデプロイしてください。',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'このバンドのセットリストは読み取り専用です。変更できるのは、バンドのオーナーか管理者だけです。',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'この人とはもうつながっていないため、バンドに追加できません。',
  '“{title}” is now the source for this band song': '「{title}」がこのバンドの曲の元になりました',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '「{title}」は {bandName} と共有しています。ここで削除しても、消えるのは自分のライブラリの曲だけです。バンドには最後に公開した状態のまま残ります。',
  '“{title}” removed from {bandName}': '「{title}」を {bandName} から外しました',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '「{title}」を {bandName} のセットリストから外し、共有をやめます。バンドのメンバーには見えなくなります。自分の曲はライブラリに残ります。',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'この曲はバンドのどのセットリストにも入っていません。セッションのほかの人には見えません。',
  'Too many attempts. Please wait a moment.|invite': '試行回数が多すぎます。しばらくお待ちください。',
  'Too many invite redemptions. Wait a minute and try again.':
    '招待コードの入力が多すぎます。1分ほど待ってから、もう一度お試しください。',
  'Transfer band ownership': 'バンドのオーナーを変更',
  Unblock: 'ブロックを解除',
  'Unblocking failed. Check your connection and try again.':
    'ブロックを解除できませんでした。接続を確認して、もう一度お試しください。',
  'Unknown account': '不明なアカウント',
  Validity: '有効期間',
  Viewer: '閲覧者',
  'Waiting for the current leader to respond…': '今のリーダーの返事を待っています…',
  'What happened? (optional)': '何がありましたか？（任意）',
  'What should happen to the songs and setlists this band contains?':
    'このバンドの曲とセットリストをどうしますか？',
  '(you)': '（自分）',
  'You are leading.': '自分がリーダーです。',
  'You are now a member of this band.': 'このバンドのメンバーになりました。',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'リーダーでないライブセッション中は、曲の作成、インポート、編集ができません。リーダー交代を依頼するか、セッションを退出してください。',
  "You can't redeem your own invite.": '自分の招待コードは使えません。',
  'You do not have permission for this action.': 'この操作をする権限がありません。',
  "You don't have permission to redeem invites.": '招待コードを使う権限がありません。',
  'You have not blocked anyone.': 'ブロックしている人はいません。',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    '「仲間」にお互いが表示されなくなり、新しいコードでつながり直すまで共有もできません。',
  'Your acceptance could not be saved. Check your connection and try again.':
    '同意を保存できませんでした。接続を確認して、もう一度お試しください。',
  'Your connect code': '自分の接続コード',
  "Your role in this band doesn't allow this action.": 'このバンドでの役割では、この操作はできません。',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'アカウントがあれば、ほかのミュージシャンと曲やセットリストを送り合えます。',
  'This is your own code. The other musician enters it.':
    'これは自分のコードです。相手のミュージシャンに入力してもらってください。',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    '壊れているため、何も追加しませんでした。もう一度送ってもらってください。',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    '大きすぎて送れません。楽譜は25 MBまで、セットリストは楽譜200点までです。',
  "Couldn't load your shares. Refresh them, or try again later.":
    '共有を読み込めませんでした。更新するか、あとでもう一度お試しください。',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'コードでミュージシャンとつながると、曲やセットリストを送り合えます。',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'このアカウントはこのパソコンの中だけにあります。コードを使えるのは、このパソコンのほかのアカウントだけです。',
  'The code connects you with one musician. For the next one, make another.':
    'このコードでつながれるのは1人です。次の人には新しいコードを作ってください。',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    '送るものはサーバー上では暗号化されません。報告があったときに確認するためです。最長30日間サーバーに残ります。',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'このアカウントはこのパソコンの中だけにあり、この報告も同じです。誰も確認しません。私たちへの連絡は {supportEmail} へどうぞ。',
  'Terms of use': '利用規約',
  'Songs and setlists that other musicians send you appear here.':
    'ほかのミュージシャンから届いた曲とセットリストが、ここに表示されます。',
  'The report was stored on this computer.': '報告をこのパソコンに保存しました。',
  'Add a band': 'バンドを追加',
  'Deleted bands': '削除したバンド',
  'Description|band': '説明',
  'Leave band': 'バンドを脱退',
  'Delete band': 'バンドを削除',
  'Create invite': '招待を作成',
  'Another code': '別のコード',
  'No members yet.': 'メンバーはまだいません。',
  'Each member is asked the same, and you can restore the band later.':
    'ほかのメンバーにも同じことを聞きます。バンドはあとで復元できます。',
  "Band '{bandName}' was deleted by its owner": 'バンド「{bandName}」はオーナーが削除しました',
  'An invite code has six characters. Please check it.': '招待コードは6文字です。確認してください。',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'このアカウントはこのパソコンの中だけにあります。参加できるのは、このパソコンのほかのアカウントのバンドだけです。',
  '{role}: one musician can join with this code.': '{role}：このコードで1人が参加できます。',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'バンドの曲とセットリストをすべて変更でき、メンバーの招待と除外もできます。',
  'For those who play in the band: reads all songs and setlists.':
    'バンドで演奏する人向け。すべての曲とセットリストを読めます。',
  'For guests and technicians: reads the same, and never leads.':
    'ゲストやスタッフ向け。同じものを読めますが、リーダーにはなれません。',
  '{name} joins the band with her account at once.': '{name} のアカウントがすぐにバンドに加わります。',
  'The sheet is not on this device yet. Try again once it opens here.':
    'この楽譜はまだこのデバイスにありません。ここで開けるようになってから、もう一度お試しください。',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭と♯は自分だけの設定です。キーとカポは、バンド全員の曲を変えます。',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭と♯は自分だけの設定です。キーとカポは、バンドの管理者が決めます。',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'バンドでの役割では「{title}」を変更できないため、変更は反映されませんでした。書いた内容はライブラリにあります。',
  'You have left {bandName}.': '{bandName} を脱退しました。',
  'Share “{title}” with {bandName}?': '「{title}」を {bandName} と共有しますか？',
  'The band gets the setlist with its songs, but not these:':
    'バンドにはセットリストと曲が届きますが、次の曲は届きません：',
  'The other members cannot read {titles}.': 'ほかのメンバーは {titles} を読めません。',
  'It is a song of another band': '別のバンドの曲です',
  'The pages of the sheet stay with you': '楽譜のページは手元に残ります',
  'Take “{title}” out of {bandName}?': '「{title}」を {bandName} から外しますか？',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    '作った人のもとに戻り、ほかのメンバーには見えなくなります。曲はバンドに残ります。',
  'Take out|setlist': '外す',
  '“{title}” is now a setlist of {bandName}.': '「{title}」が {bandName} のセットリストになりました。',
} satisfies Translations
