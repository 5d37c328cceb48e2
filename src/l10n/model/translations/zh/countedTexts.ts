/*
 * Simplified Chinese texts for messages that mostly carry a number, such as songs imported, files
 * skipped or changes waiting for a sync. The English message, placeholders included, is the key,
 * and the value is either one sentence or an object of variants chosen by a number or a status.
 * Placeholders in braces have to keep their exact names in the Chinese text, while their position
 * is free. The object is plain data with no state, so entry order has no effect on a lookup by
 * key.
 */
import type { Translations } from '../../messages.ts'

/**
 * Each variant object has an other entry, which must read well for 1 too: Intl.PluralRules puts 0
 * and 1 under other for Chinese, so zero and one apply only where the number itself is tested.
 * With count 1, 'Import {count} files' gives 导入 1 个文件 from one and from other alike. Zero changes
 * the wording: 0 stars reads 未评分, not 0 星（共 5 星）. The choice need not hang on count: '{failed}
 * files failed.' varies with failed, and the workflow entry is keyed by red, yellow and green,
 * with other for no status. Word order may flip, as in '{count} of {total} songs were saved.',
 * where total comes first.
 */
export default {
  'Added {count} songs from {sender}.': '已添加{sender}发来的 {count} 首歌曲。',
  'Added {count} songs to {title}': '已将 {count} 首歌曲添加到“{title}”',
  'Added setlist "{setlistName}" with {count} songs from {sender}.':
    '已添加{sender}发来的歌单“{setlistName}”，共 {count} 首歌曲。',
  'At least {count} stars': '至少 {count} 星',
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    '{count} 首乐队歌曲还没有同步到此设备，不会打印。请同步，或请乐队成员打开应用。',
  '{count} beats': '{count} 拍',
  '{count} changes are waiting to be synced. They stay on this device only until you sync.':
    '{count} 项更改等待同步。同步之前只在此设备上。',
  '{count} changes could not be uploaded.': '{count} 项更改无法上传。',
  '{count} more came from a backup made on {backupDate}.': '另有 {count} 首来自 {backupDate} 的备份。',
  '{count} of {total} songs were saved.': '{total} 首歌曲中救回了 {count} 首。',
  '{count} songs were saved.': '已救回 {count} 首歌曲。',
  '{count} chords': { one: '{count} 个和弦', other: '{count} 个和弦' },
  '{count} duplicates deleted.|maintenance': { other: '已删除 {count} 个重复项。' },
  '{count} files': { one: '1 个文件', other: '{count} 个文件' },
  '{count} files could not be imported': { one: '1 个文件无法导入', other: '{count} 个文件无法导入' },
  '{count} files differ between your devices': '{count} 个文件在你的设备上不一致',
  '{count} files skipped ({reason})': {
    one: '已跳过 {count} 个文件（{reason}）',
    other: '已跳过 {count} 个文件（{reason}）',
  },
  '{count} fingerings': { one: '{count} 个指法', other: '{count} 个指法' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '此歌曲使用的 1 个字体尚未下载。',
    other: '此歌曲使用的 {count} 个字体尚未下载。',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    '{count} 项现在属于你的账号，但此设备设为仅接收，因此没有上传。请在同步设置中更改同步方向。',
  "{count} items on this device aren't on the server.": '此设备上有 {count} 项不在服务器上。',
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    '此设备上有 {count} 项属于另一个账号，而不是你刚登录的账号。怎么处理？',
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    '此设备上有 {count} 项来自设备备份，从未同步过。要上传到你刚登录的账号吗？',
  '{count} items re-queued for the next sync.': '{count} 项已重新排入下次同步。',
  '{count} library items cannot be opened on this device': '曲库中有 {count} 项在此设备上打不开',
  '{count} deleted songs are back: another device had changed them.':
    '{count} 首已删除的歌曲回来了：另一台设备改过它们。',
  '{count} of 5 stars': { zero: '未评分', other: '{count} 星（共 5 星）' },
  '{count} sheets are not on this device and stayed behind.': '{count} 份乐谱不在此设备上，没有一起发送。',
  '{count} songs archived': '已归档 {count} 首歌曲',
  "{count} songs are in the trash and won't be printed — restore them to include them.":
    '{count} 首歌曲在回收站中，不会打印。要打印请先恢复。',
  '{count} songs deleted': '已删除 {count} 首歌曲',
  '{count} songs have unsaved changes. What would you like to do?':
    '{count} 首歌曲有未保存的更改。怎么处理？',
  '{count} songs cannot be played here and were passed over.': '{count} 首歌曲无法在这里演奏，已跳过。',
  '{count} songs rated': { one: '已为 1 首歌曲评分', other: '已为 {count} 首歌曲评分' },
  '{count} songs restored': '已恢复 {count} 首歌曲',
  '{count} songs unarchived': '已取消归档 {count} 首歌曲',
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    '{count} 首歌曲在此期间在别处改过。那些版本保留不变，你的版本存为标有“冲突副本”的新歌曲。',
  '{count} songs will be affected': { zero: '没有符合的歌曲', other: '将影响 {count} 首歌曲' },
  'Status of {count} songs changed': '已更改 {count} 首歌曲的状态',
  '“{name}” added to {count} songs': '已给 {count} 首歌曲加上“{name}”',
  '“{name}” removed from {count} songs': '已从 {count} 首歌曲移除“{name}”',
  '{count} songs|incoming shares': { other: '{count} 首歌曲' },
  '{count} songs|layout': { one: '1 首歌曲', other: '{count} 首歌曲' },
  "{count} temporary changes were reset to the server's state.": '{count} 项临时更改已恢复为服务器的状态。',
  'Delete {count} items on this device? This cannot be undone.': '删除此设备上的 {count} 项？无法撤销。',
  'Deleted {count} items on this device.': '已删除此设备上的 {count} 项。',
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?':
    '同一 Wi-Fi 上的“{deviceName}”有 {count} 个文件要给此设备。要复制吗？',
  '{failed} files failed.': { one: '1 个文件失败。', other: '{failed} 个文件失败。' },
  'Import {count} files': { one: '导入 1 个文件', other: '导入 {count} 个文件' },
  'Imported {count} chord fingerings successfully.': {
    one: '已成功导入 1 个和弦指法。',
    other: '已成功导入 {count} 个和弦指法。',
  },
  'Imported {count} songs.': { one: '已导入 1 首歌曲。', other: '已导入 {count} 首歌曲。' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: '已导入歌单“{name}”。',
    other: '已导入歌单“{name}”，共 {count} 首歌曲。',
  },
  'Include {count} deleted songs': { other: '包含 {count} 首已删除的歌曲' },
  'Include {count} deleted songs from the backup': { other: '从备份中包含 {count} 首已删除的歌曲' },
  'Instrument applied to {count} songs.|backup': { other: '已将乐器应用于 {count} 首歌曲。' },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    '已经很久没有同步了。还有 {count} 项更改只在此设备上。同步一下更安心。',
  'Layout “{name}” applied to {count} songs': {
    one: '已将布局“{name}”应用到 1 首歌曲',
    other: '已将布局“{name}”应用到 {count} 首歌曲',
  },
  'Please wait {count} more seconds before asking for another email.': '请再等 {count} 秒再申请邮件。',
  'Report sent — {count} attachments could not be uploaded.': '报告已发送，但 {count} 个附件无法上传。',
  '{seconds} seconds': '{seconds} 秒',
  'Sent to {count} musicians.': '已发送给 {count} 位乐手。',
  'Synced audio: {count} files ({size})': {
    zero: '已同步音频：无（{size}）',
    other: '已同步音频：{count} 个文件（{size}）',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?':
    '这 {count} 项在此设备上，但不在服务器上。怎么处理？',
  'Tag {count} songs': '给 {count} 首歌曲加标签',
  'Uploaded {count} items to the server.': '已将 {count} 项上传到服务器。',
  '{upToDate} of {total} devices up to date': '{total} 台设备中有 {upToDate} 台是最新的',
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    'Wi-Fi 同步有 {count} 个文件无法保存到此设备。请检查空间是否足够，以及 Versaloom 能否写入文稿文件夹。',
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    'Wi-Fi 同步在复制 {count} 个文件时与另一台设备断开了连接。请让两台设备保持在同一 Wi-Fi，并在另一台上打开 Versaloom，然后重试。',
  'Workflow status: {status}': {
    red: '准备状态：红',
    yellow: '准备状态：黄',
    green: '准备状态：绿',
    other: '准备状态：无',
  },
  'All your devices get the library of this one, with {count} songs.':
    '你的所有设备都会得到此设备的曲库，共 {count} 首歌曲。',
  'and {count} more': '还有 {count} 项',
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    '{count} 项更改只在此设备上。下次同步会撤回它们，新歌曲和改过的歌词会留在这里。',
  '{count} songs are as on your other devices again. Your versions are kept as new songs.':
    '{count} 首歌曲已恢复为与其他设备一致。你的版本已存为新歌曲。',
  '{count} changes that this device has not sent yet are taken back.':
    '此设备尚未发送的 {count} 项更改将被撤回。',
  '{count} changes were made here while this device only received.':
    '在此设备仅接收期间，这里有 {count} 项更改。',
  '{count} songs are missing here and will be gone from your other devices too:':
    '这里缺少 {count} 首歌曲，它们也会从其他设备上消失：',
  '{count} songs are only on this device and will be gone from it:':
    '{count} 首歌曲只在此设备上，将从这里消失：',
  '{count} without a name': '{count} 项没有名称',
  '{count} files were skipped: {reasons}': '已跳过 {count} 个文件：{reasons}',
} satisfies Translations
