/*
 * Supplies Japanese wording for messages that mostly carry a number, such as counts of songs,
 * files, changes or seconds, again keyed by the English text. A value is either one string used
 * whatever the number is, or an object holding several wordings under names such as zero, one and
 * other. The string form suffices for many entries because Japanese nouns don't change between
 * singular and plural. The object form gives particular values a sentence of their own, and one
 * entry uses it to choose by a status word instead of a number. The type-only import checks both
 * shapes at compile time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Every object value has an other form, which is the general wording. The one forms write the
 * digit 1 directly instead of {count}, so they are right for exactly 1: '{count} files' gives
 * 1ファイル for 1 and 3ファイル for 3. The zero forms drop the count, yet the synced-audio one still needs
 * {size}. Word order can flip: with count 2 and total 10, the saved-songs text reads 10 曲中 2 曲,
 * total first, so slots must be filled by name and not by position. The workflow entry is keyed by
 * red, yellow and green, with other covering any remaining status.
 */
export default {
  'Added {count} songs from {sender}.': '{sender} からの {count} 曲を追加しました。',
  'Added {count} songs to {title}': '{count} 曲を「{title}」に追加しました',
  'Added setlist "{setlistName}" with {count} songs from {sender}.':
    '{sender} からのセットリスト「{setlistName}」（{count} 曲）を追加しました。',
  'At least {count} stars': '星 {count} つ以上',
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    'バンドの {count} 曲がまだこのデバイスに同期されていないため、印刷されません。同期するか、バンドの誰かにアプリを開いてもらってください。',
  '{count} beats': '{count} 拍',
  '{count} changes are waiting to be synced. They stay on this device only until you sync.':
    '{count} 件の変更が同期を待っています。同期するまでは、このデバイスにしかありません。',
  '{count} changes could not be uploaded.': '{count} 件の変更をアップロードできませんでした。',
  '{count} more came from a backup made on {backupDate}.':
    'さらに {count} 曲を、{backupDate} のバックアップから取り戻しました。',
  '{count} of {total} songs were saved.': '{total} 曲中 {count} 曲を救出しました。',
  '{count} songs were saved.': '{count} 曲を救出しました。',
  '{count} chords': { other: '{count} コード' },
  '{count} duplicates deleted.|maintenance': { other: '{count} 件の重複を削除しました。' },
  '{count} files': { one: '1ファイル', other: '{count}ファイル' },
  '{count} files could not be imported': {
    one: '1 件のファイルをインポートできませんでした',
    other: '{count} 件のファイルをインポートできませんでした',
  },
  '{count} files differ between your devices': '{count} 件のファイルがデバイス間で違っています',
  '{count} files skipped ({reason})': { other: '{count} 件のファイルをスキップしました（{reason}）' },
  '{count} fingerings': { other: '{count} 個の押さえ方' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'この曲で使用されているフォントが 1 つまだダウンロードされていません。',
    other: 'この曲で使用されているフォントが {count} つまだダウンロードされていません。',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    '{count} 件がこのアカウントのものになりましたが、このデバイスは受信のみなので、アップロードされていません。同期の設定で方向を変更してください。',
  "{count} items on this device aren't on the server.": 'このデバイスの {count} 件がサーバーにありません。',
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    'このデバイスの {count} 件は、今サインインしたものとは別のアカウントのものです。どうしますか？',
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    'このデバイスの {count} 件はデバイスのバックアップから戻ったもので、一度も同期されていません。今サインインしたアカウントにアップロードしますか？',
  '{count} items re-queued for the next sync.': '{count} 件を次の同期でもう一度送ります。',
  '{count} library items cannot be opened on this device':
    'ライブラリの {count} 件をこのデバイスで開けません',
  '{count} deleted songs are back: another device had changed them.':
    '削除した {count} 曲が戻りました。別のデバイスで変更されていたためです。',
  '{count} of 5 stars': { zero: '評価なし', other: '星5つ中 {count} つ' },
  '{count} sheets are not on this device and stayed behind.':
    '{count} 件の楽譜はこのデバイスにないため、送られませんでした。',
  '{count} songs archived': '{count} 曲をアーカイブしました',
  "{count} songs are in the trash and won't be printed — restore them to include them.":
    '{count} 曲がゴミ箱にあるため、印刷されません。印刷するには復元してください。',
  '{count} songs deleted': '{count} 曲を削除しました',
  '{count} songs have unsaved changes. What would you like to do?':
    '{count} 曲に保存していない変更があります。どうしますか？',
  '{count} songs cannot be played here and were passed over.':
    '{count} 曲はここでは演奏できないため、飛ばしました。',
  '{count} songs rated': { one: '1 曲を評価しました', other: '{count} 曲を評価しました' },
  '{count} songs restored': '{count} 曲を復元しました',
  '{count} songs unarchived': '{count} 曲をアーカイブから戻しました',
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    'その間に {count} 曲がほかで変更されていました。その内容を残し、ここでの内容は競合コピーとして新しい曲にしました。',
  '{count} songs will be affected': { zero: '該当する曲はありません', other: '対象は {count} 曲です' },
  'Status of {count} songs changed': '{count} 曲の進み具合を変更しました',
  '“{name}” added to {count} songs': '「{name}」を {count} 曲に付けました',
  '“{name}” removed from {count} songs': '「{name}」を {count} 曲から外しました',
  '{count} songs|incoming shares': { other: '{count} 曲' },
  '{count} songs|layout': { one: '曲 1 件', other: '曲 {count} 件' },
  "{count} temporary changes were reset to the server's state.":
    '{count} 件の一時的な変更を、サーバーの状態に戻しました。',
  'Delete {count} items on this device? This cannot be undone.':
    'このデバイスの {count} 件を削除しますか？元に戻せません。',
  'Deleted {count} items on this device.': 'このデバイスの {count} 件を削除しました。',
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?':
    'このWi-Fiにある {deviceName} に、このデバイス用のファイルが {count} 件あります。コピーしますか？',
  '{failed} files failed.': {
    one: '1 件のファイルが失敗しました。',
    other: '{failed} 件のファイルが失敗しました。',
  },
  'Import {count} files': { one: '1ファイルをインポート', other: '{count}ファイルをインポート' },
  'Imported {count} chord fingerings successfully.': {
    one: 'コードフィンガリング 1 件を正常にインポートしました。',
    other: 'コードフィンガリング {count} 件を正常にインポートしました。',
  },
  'Imported {count} songs.': {
    one: '曲 1 件をインポートしました。',
    other: '曲 {count} 件をインポートしました。',
  },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'セットリスト「{name}」をインポートしました。',
    other: 'セットリスト「{name}」（{count} 曲）をインポートしました。',
  },
  'Include {count} deleted songs': { other: '削除した曲 {count} 件を含める' },
  'Include {count} deleted songs from the backup': { other: 'バックアップから削除した曲 {count} 件を含める' },
  'Instrument applied to {count} songs.|backup': { other: '{count} 曲に楽器を適用しました。' },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    'しばらく同期していません。{count} 件の変更がまだこのデバイスにしかありません。同期すると安心です。',
  'Layout “{name}” applied to {count} songs': {
    one: 'レイアウト「{name}」を 1 曲に適用しました',
    other: 'レイアウト「{name}」を {count} 曲に適用しました',
  },
  'Please wait {count} more seconds before asking for another email.':
    '次のメールを申し込むまで、あと {count} 秒お待ちください。',
  'Report sent — {count} attachments could not be uploaded.':
    '報告を送りましたが、{count} 件の添付ファイルをアップロードできませんでした。',
  '{seconds} seconds': '{seconds} 秒',
  'Sent to {count} musicians.': '{count} 人に送りました。',
  'Synced audio: {count} files ({size})': {
    zero: '同期した音源：なし（{size}）',
    other: '同期した音源：{count} 件（{size}）',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?':
    'この {count} 件はこのデバイスにありますが、サーバーにはありません。どうしますか？',
  'Tag {count} songs': '{count} 曲にタグを付ける',
  'Uploaded {count} items to the server.': '{count} 件をサーバーにアップロードしました。',
  '{upToDate} of {total} devices up to date': '{total} 台中 {upToDate} 台が最新です',
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    'Wi-Fi同期で {count} 件のファイルをこのデバイスに保存できませんでした。空き容量があるか、Versaloomが書類フォルダに書き込めるかを確認してください。',
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    'Wi-Fi同期で {count} 件のファイルをコピー中に、相手のデバイスとの接続が切れました。両方を同じWi-Fiにつなぎ、相手でもVersaloomを開いたまま、もう一度お試しください。',
  'Workflow status: {status}': {
    red: '進み具合：赤',
    yellow: '進み具合：黄',
    green: '進み具合：緑',
    other: '進み具合：なし',
  },
  'All your devices get the library of this one, with {count} songs.':
    'すべてのデバイスが、このデバイスのライブラリ（{count} 曲）になります。',
  'and {count} more': 'ほか {count} 件',
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    '{count} 件の変更はこのデバイスにしかありません。次の同期で取り消されます。新しい曲と変更した歌詞はここに残ります。',
  '{count} songs are as on your other devices again. Your versions are kept as new songs.':
    '{count} 曲が、ほかのデバイスと同じ内容に戻りました。ここでの内容は新しい曲として残しました。',
  '{count} changes that this device has not sent yet are taken back.':
    'このデバイスからまだ送っていない {count} 件の変更は取り消されます。',
  '{count} changes were made here while this device only received.':
    'このデバイスが受信のみの間に、{count} 件の変更がありました。',
  '{count} songs are missing here and will be gone from your other devices too:':
    '次の {count} 曲はここになく、ほかのデバイスからも消えます：',
  '{count} songs are only on this device and will be gone from it:':
    '{count} 曲はこのデバイスにしかなく、ここから消えます：',
  '{count} without a name': '名前のないもの {count} 件',
  '{count} files were skipped: {reasons}': '{count} 件のファイルをスキップしました：{reasons}',
} satisfies Translations
