/*
 * Gives the Chinese wording of the texts about syncing: cloud sync, copying audio over Wi-Fi, sync
 * directions, repairing the library and the items that are missing on the server. It is plain
 * data, with the English text as the key and its translation as the value. Each value is a single
 * string, because Chinese has no plural forms that a number would have to choose between. Names in
 * braces are placeholders, which `fillPlaceholders` replaces by name, so a translation may put
 * them where Chinese wants them. The part of a key after a bar keeps apart entries with the same
 * English words, such as `Review|differing files` and `Review|library check`.
 */
import type { Translations } from '../../messages.ts'

/**
 * A placeholder must keep its exact name in the translation: with done 3 and total 12, `Syncing…
 * {done} of {total}` becomes `正在同步… 3 / 12`, while a misspelled name would stay on the screen with
 * its braces. Some texts quote others, so they change together: 立即同步 is the value of `Sync now`
 * and also stands inside longer texts, as do 双向, 同步设置 and Wi-Fi 同步. The folder name `synced_audio`
 * stays untranslated, since the musician has to find it under that name. `satisfies` checks the
 * entries against the type and still lets the export keep its own keys.
 */
export default {
  'Always sync': '始终同步',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    '你的另一台设备修复了共享曲库。此设备会等到接收完毕。',
  'Ask when files are waiting': '有文件时询问',
  'Auto-sync|full': '自动同步',
  Bidirectional: '双向',
  'Broadcasting on this network': '正在此网络上广播',
  Check: '核对',
  'Check library against server': '核对曲库与服务器',
  'Checking…': '正在核对…',
  'Cloud sync needed': '需要与云端同步',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} / {total} 个文件 — {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    '无法连接另一台设备。请确认两台设备在同一 Wi-Fi，并且另一台已打开 Versaloom。',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    '无法连接服务器来丢弃更改，此设备保持仅接收。请联网后重试。',
  'Counting synced audio…': '正在统计同步的音频…',
  'Custom chords': '自定义和弦',
  'Data from another account': '另一个账号的数据',
  'Delete on this device': '从此设备删除',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    '请在负责发送的设备上永久删除。此设备与服务器保持一致，歌曲会再次回来。或将此设备切换为双向。',
  'Delete synced audio?': '删除同步的音频？',
  Details: '详情',
  Device: '设备',
  'Discard failed sync?': '丢弃同步失败的更改？',
  'Discard|failed items': '丢弃',
  'Discard|temporary changes': '丢弃',
  'Display layouts': '显示布局',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    '完成：复制 {copied}，已是最新 {upToDate}，失败 {failed}',
  'Every 5 min': '每 5 分钟',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    '从电脑复制来的所有音频文件会从此设备移除。再次点按“立即同步”即可取回。',
  'Every hour': '每小时',
  'Everything on this device is on the server.': '此设备上的所有内容都已在服务器上。',
  'From {deviceName}': '来自{deviceName}',
  '{hours}h ago': '{hours} 小时前',
  Idle: '空闲',
  'Items not on the server': '不在服务器上的内容',
  'just now': '刚刚',
  'Keep and send': '保留并发送',
  'Keep mine': '保留我的',
  'Last sync: {time}': '上次同步：{time}',
  'Library from a device backup': '来自设备备份的曲库',
  'Manual — ask for sync': '手动（询问是否同步）',
  'Manual — never ask': '手动（不询问）',
  '{minutes}m ago': '{minutes} 分钟前',
  'Never ask': '不再询问',
  'No devices reported yet.': '还没有设备报到。',
  "No network connection — sync will catch up as soon as you're back online.":
    '没有网络连接。一恢复联网就会继续同步。',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    '此 Wi-Fi 上没有其他设备响应。请在存有文件的设备上打开 Versaloom，并确认两台设备在同一网络。',
  'Not now|sync': '以后再说',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    '还没有同步到此设备。请点按同步按钮，或请乐队成员打开应用。',
  'Not synced yet': '还没有同步',
  'Nothing to review.': '没有需要查看的。',
  'Once a day': '每天一次',
  'Once a month': '每月一次',
  'Once a week': '每周一次',
  'Other data': '其他数据',
  'Preparing…': '正在准备…',
  'Receive only': '仅接收',
  'Receive only — a mirror of your library': '仅接收：与你的曲库保持一致',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '仅接收已暂停：此账号没有其他设备发送更改。在有之前，此设备既发送也接收。',
  'Remove & sync now': '移除并立即同步',
  Retry: '重试',
  'Retry all': '全部重试',
  'Review differences': '查看差异',
  'Review|differing files': '查看',
  'Review|library check': '查看',
  'Searching for a paired desktop on this Wi-Fi…': '正在此 Wi-Fi 上查找配对的电脑…',
  '{seconds}s ago': '{seconds} 秒前',
  'Send only': '仅发送',
  'Setlist entries|kind of data': '歌单中的歌曲',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    '当此 Wi-Fi 上的设备有本机缺少的文件时，显示提示。关闭后 Wi-Fi 同步改为手动，不再询问。',
  'Song tags': '歌曲标签',
  'Starting local server…': '正在启动本地服务器…',
  'Switch to bidirectional': '切换为双向',
  Sync: '同步',
  'Sync automatically': '自动同步',
  'Sync direction|full': '同步方向',
  'Sync is disabled — please update the app.': '同步已停用。请更新应用。',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    '同步设为手动。应用需要与云端同步。现在同步吗？',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    '同步设为手动。此操作需要先与云端同步。现在同步吗？',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    '同步设为手动。解锁加密需要与云端同步。现在同步吗？',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    '同步设为手动。已恢复联网，有待处理的更改。现在同步吗？',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    '同步设为手动。有本地更改等待上传。现在同步吗？',
  'Sync now': '立即同步',
  'Sync over Wi-Fi now': '立即通过 Wi-Fi 同步',
  'Sync service is currently unavailable. Please try again later.': '同步服务目前不可用。请稍后再试。',
  'Sync settings': '同步设置',
  'Syncing… {done} of {total}': '正在同步… {done} / {total}',
  'Syncing…|general': '正在同步…',
  'Take theirs': '用对方的',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    '临时更改：此设备设为仅接收，以服务器为准。下次同步会恢复服务器的状态。',
  'Temporary changes on this device': '此设备上的临时更改',
  'The last sync came to a halt. The next one goes on from there.': '上次同步中途停了。下次会从那里继续。',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    '上次同步失败。没有丢失任何内容，下次会从那里继续。',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    '无法确认另一台设备属于你。请检查两台设备的日期和时间是否正确，然后重试。',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    '另一台设备登录的是其他账号。请让两台设备登录同一账号后重试。',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    '另一台设备的 Versaloom 版本不同。请将两台设备更新到同一版本后重试。',
  'The server did not take some changes. They are kept and sent again.':
    '服务器没有接受部分更改。它们会保留并重新发送。',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    '这些文件在你的设备上不一致。请选择保留哪一份，另一份会从此设备丢弃。',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    '它们用此设备没有的密钥加密，所以不会出现在这里，曲库和回收站里都没有。没有删除任何内容，它们原样留在服务器上。如果你的另一台设备还能看到它们，请在那台设备上打开 Versaloom 并同步。能读取的设备会重新上传，之后这里也会出现。',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    '此设备设为仅接收，与服务器保持一致。要做此更改，请切换为双向。',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    '此设备已设为仅接收：会下载曲库，但不上传更改，因此不会覆盖其他设备。可在“同步设置”中更改。',
  '"{title}" is back: another device had changed it.': '“{title}”回来了：另一台设备改过它。',
  'Upload to server': '上传到服务器',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom 无法使用存放同步音频的文件夹：有个同名文件占了位置。请在应用的文稿文件夹中重命名或移除“synced_audio”，然后重启 Versaloom。',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    '在此 Wi-Fi 上发现有你曲库的设备时，自动复制新文件，不再每次询问。',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    '开启后，你的电脑会把歌曲的音频文件提供给同一 Wi-Fi 上的其他设备。两台设备必须在同一网络，并都开启此项。文件直接复制，不会离开你的本地网络。',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'Wi-Fi 同步已暂停，等同步音频文件夹恢复可用（见上）。Versaloom 每隔几分钟会再检查一次。',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    '此设备目前无法使用 Wi-Fi 同步。如果一直这样，请从“设置 → 关于”发送报告。',
  'Wi-Fi sync settings': 'Wi-Fi 同步设置',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi 同步保持手动。可在“设置 → 维护 → Wi-Fi 同步”中重新开启提示。',
  'WLAN sync': 'Wi-Fi 同步',
  'Your copy': '你的副本',
  'Your session has ended. Sign in again to go on syncing.': '登录已失效。请重新登录以继续同步。',
  'Your songs are not synced yet: this device cannot open them.': '歌曲还没有同步：此设备打不开它们。',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    '你的同步设为手动，同步之后乐队成员才会看到这次移除。',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    '当前曲库的安全副本会留在此设备上，可以随时换回。',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    '想保留它们，请取消并先同步此设备。如果继续，此设备会保留一份安全副本。',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    '你的另一台设备抢先修复了曲库。这里没有做任何更改。',
  'Fetching your library from the server…': '正在从服务器获取曲库…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    '找出此设备上有、服务器上却没有的内容，其他设备上也就没有。在你决定之前不做任何更改。',
  'It belongs to another account that was signed in here.': '它属于另一个曾在这里登录的账号。',
  'Keep them…': '保留…',
  'Leave them here': '留在这里',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    '无法创建安全副本，因此没有任何更改。空间够吗？',
  'Nothing is lost. You can go on playing meanwhile.': '不会丢失任何内容。期间可以继续演奏。',
  'Once you are signed in, the devices of your account stand here.': '登录后，你账号的设备会列在这里。',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '这里的更改发送完后，从下次同步开始仅接收。',
  'Repairing your library': '正在修复曲库',
  'Safety copies': '安全副本',
  'Take back now': '立即撤回',
  'The server did not take it.': '服务器没有接受。',
  'They are gone from this device for good.': '从此设备彻底删除。',
  'They are safe on this device, and missing on your other ones.':
    '它们在此设备上是安全的，但其他设备上没有。',
  'They come to all your devices.': '它们会出现在你的所有设备上。',
  'They reach your other devices.': '它们会传到你的其他设备。',
  'They stay on this device only.': '只留在此设备上。',
  'This device cannot read it.': '此设备无法读取。',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    '此设备跟随其他设备，从不更改它们。这里的更改会在下次同步时撤回。',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    '此设备会得到其他设备的曲库。你改过的歌词会作为单独的歌曲留在这里。',
  'Update now': '立即更新',
  'What this device cannot read stays here: nobody could ever open it.':
    '此设备无法读取的内容会留在这里，因为谁都打不开。',
  'What you change here reaches your other devices. What you change there does not come here.':
    '这里的更改会传到其他设备。其他设备的更改不会传到这里。',
  'What you change on one of your devices reaches all of them.': '在任一设备上的更改会传到所有设备。',
  'What your other devices have not sent yet will be missing too: sync them first.':
    '其他设备尚未发送的内容也会丢失，请先同步它们。',
  'You find them under “Maintenance”, “Devices”.': '在“维护 → 设备”中可以找到它们。',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    '你在另一台设备上修复了曲库。此设备接收该曲库后，就会恢复同步。',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    '你的账号会得到一份副本，并出现在所有设备上。另一个账号保持原样。',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    '其他设备下次同步时会询问是否接收。安全副本在“备份 / 恢复”中。',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}”在此设备上保持原样。其他设备不会收到这项更改。',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    '此 Wi-Fi 上你的设备都没有这个文件。请在存有它的设备上打开 Versaloom，然后重试。',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    '这首歌没有说明乐谱属于哪里，因此副本先放在一边。请把乐谱重新导入这首歌，然后再决定。',
  'Your devices know each other by your account: sign in on each of them.':
    '你的设备通过账号识别彼此：请在每台设备上登录。',
  'Your devices on this Wi-Fi': '此 Wi-Fi 上你的设备',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    '在你更新曲库之前，此设备不会同步。按“立即同步”会再次询问。',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}”已恢复为与其他设备一致。你的版本存为新歌曲“{copy}”。',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    '已换回安全副本。下次同步时，由你决定其他设备得到什么。',
  'They leave this device. What the other account has on the server stays there.':
    '从此设备移除。另一个账号在服务器上的内容会保留。',
  'They stay on this device. Your account does not get them.': '留在此设备上，不会进入你的账号。',
  'You are asked before your changes go to your other devices.': '更改传到其他设备之前会先问你。',
  'Your other devices get your changes when you press “Sync now”.':
    '按“立即同步”时，其他设备才会收到你的更改。',
  'Your other devices get your changes within this time.': '其他设备会在这段时间内收到你的更改。',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    '你的另一台设备修复了曲库。此设备仅发送，无法接收它。请选择“双向”，或从这里修复曲库。',
} satisfies Translations
