/*
 * Provides the Simplified Chinese texts for backing up, restoring and repairing the library, along
 * with device list, sidebar and layout messages. It is a static table from English text to Chinese
 * text, exported as the default and checked against the shared Translations type during
 * compilation. That check uses satisfies, so the object is verified without its own inferred type
 * being widened to Translations, and it leaves no check behind at run time. Several sentences name
 * other controls by their translated labels, which ties those entries to one another.
 */
import type { Translations } from '../../messages.ts'

/**
 * Labels quoted inside longer sentences must match the label's own entry: “修复所有设备的曲库” is the value
 * of 'Repair library across devices' and is repeated in the restore texts that send the user
 * there, so rewording one means rewording the others. Keys are case-sensitive, so 'BEFORE A
 * RESTORE' has to be requested in capitals. Tails such as "|device" and "|library repair" stay in
 * the key only. Counts can move behind a colon to suit Chinese: with {saved} as 12, the
 * damaged-backup message ends in "可读取的歌曲：12". The "v" in 'v{version}' is literal, so a value of 7
 * gives "v7".
 */
export default {
  'Before a repair': '修复之前',
  'So is one before the library of another device takes the place of this one.':
    '其他设备的曲库取代本机曲库之前，也会自动备份。',
  'Removed by a repair': '修复时移除',
  'A backup or restore is running already. Please wait until it is done.': '备份或恢复正在进行。请等它完成。',
  'BEFORE A RESTORE': '恢复之前的曲库',
  'Copying audio files…': '正在复制音频文件…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    '其余内容已全部恢复。以下歌曲缺少乐谱或录音，更早的备份里可能还有：',
  'Go back': '换回',
  'Go back to the library from before the restore?': '换回恢复之前的曲库？',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    '它会连同乐谱一起回到原位。现在的曲库也会保留，可以再换回来。',
  'To make room, the library from before the restore of {date} is deleted.':
    '为了腾出空间，{date} 恢复之前的曲库将被删除。',
  'Parts of the backup were damaged': '备份有部分损坏',
  'The library from before the restore is back.': '已换回恢复之前的曲库。',
  'The restore could not be finished. Your library is as it was.': '恢复未能完成。你的曲库保持原样。',
  'This backup is damaged. {saved} of its songs could be read.': '此备份已损坏。可读取的歌曲：{saved}',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    '此设备将使用备份作为曲库。之后可以换回现在的曲库。',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    '被恢复替换掉的曲库连同乐谱保存在这里，可以随时换回。',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    '曲库将替换为 {date} 的副本。之后可以换回现在的曲库。',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    '此文件已损坏或不完整，因此没有任何更改。请从原处重新复制，或使用更早的文件。',
  'A backup is created automatically each time you update to a new version.':
    '每次更新到新版本时，会自动创建备份。',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    '更新版本的 Versaloom 写入了此版本还不认识的数据。请更新应用。',
  'All archived songs have been deleted.': '已删除所有归档的歌曲。',
  'All your devices are up to date.': '所有设备都是最新的。',
  'Also restore app preferences': '同时恢复应用设置',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    '应用备份中保存的显示和操作设置（如和弦记法、颜色和布局选项）。取消勾选则保留此设备的当前设置。',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    '歌曲的音频存放在数据库之外，只有在这里勾选才会放入备份。包含音频会让备份文件大很多。如果只需要歌曲，可以取消勾选，音频仍会留在此设备上。',
  'AUTOMATIC BACKUPS': '自动备份',
  Backup: '备份',
  'Backup / restore': '备份 / 恢复',
  'Backup contains': '备份包含',
  'Backup exported.': '备份已导出。',
  'Copy DB path': '复制数据库路径',
  'Create backup': '创建备份',
  'Create backup?': '创建备份？',
  'Creating backup': '正在创建备份',
  'Database restored to v{version}.': '数据库已恢复到 v{version}。',
  'Default layout reset to factory settings.': '默认布局已恢复出厂设置。',
  'Deleted songs (tombstones)': '已删除歌曲的记录',
  'Deletes ALL local data. Cannot be undone.': '删除此设备上的全部数据。无法撤销。',
  'Library repaired': '曲库已修复',
  'The damaged file is kept here:': '损坏的文件保存在这里：',
  'The file of your library ({size})': '曲库文件（{size}）',
  'The file of your library was damaged. What could be read is now in a new one.':
    '曲库文件已损坏。能读取的内容已存入新文件。',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}”将从你的设备列表中移除。如果该设备上仍装有应用并已登录，下次同步时会再次出现。',
  Devices: '设备',
  'Display settings have been reset to default for all songs.': '所有歌曲的显示设置已恢复默认。',
  'Drag to resize the sidebar': '拖动调整侧边栏宽度',
  'Duplicate|general': '复制一份',
  Favorites: '收藏',
  'Hide sidebar': '隐藏侧边栏',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    '如果备份中有在原设备上已删除歌曲的记录，也会一并恢复。取消勾选可不恢复。',
  'Include audio files ({size})': '包含音频文件（{size}）',
  'Last seen {lastSeen} — will catch up when next online': '上次在线：{lastSeen}，下次联网时会跟上',
  'Layout applied to all songs.': '布局已应用到所有歌曲。',
  'Leave the live session first, then try again.': '请先退出现场同步，然后重试。',
  'Library contents': '曲库内容',
  'Library restored from backup': '已从备份恢复曲库',
  'Library was reset': '曲库已重置',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    '从备份文件载入曲库，也可以一并恢复其中的应用设置。',
  'Local database has been wiped.': '本机数据已清空。',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    '已从备份恢复曲库。云端没有变化。若想让服务器与恢复后的曲库一致，请使用“维护”中的“修复所有设备的曲库”。',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    '以此设备为准。其他设备下次同步时，会用这里的曲库替换自己的曲库。',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    '不是有效的 Versaloom 备份。请选择在其他设备上用“备份”保存的 .vlbk 文件。',
  'Not now|library repair': '以后再说',
  'Remove this device?': '移除此设备？',
  'Remove|device': '移除',
  'Repair…': '修复…',
  'Repair complete': '修复完成',
  'Repair failed': '修复失败',
  'Repair library across devices': '修复所有设备的曲库',
  'Repair library across devices?': '修复所有设备的曲库？',
  Restore: '恢复',
  'Restore from auto-backup?': '从自动备份恢复？',
  'Restore from backup': '从备份恢复',
  'Restore the font, size and style to the values from when the popup was opened':
    '将字体、字号和样式恢复为打开此窗口时的值',
  'Restore this backup?': '恢复此备份？',
  'Restoring backup': '正在恢复备份',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    '将整个曲库（歌曲和应用设置）保存为一个文件，可以妥善保管或转移到其他设备。',
  'Saving database…': '正在保存数据库…',
  'Saving safety backup…': '正在保存安全备份…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“歌曲”和“乐谱歌曲”包含已归档的歌曲；曲库列表只显示未归档的。',
  'Start repair': '开始修复',
  'This device': '此设备',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    '此设备将使用备份作为曲库。只有此设备会变：云端的歌曲和歌单保持不变，其他已登录的设备也保持云端的版本。之后若想让云端和其他设备与此备份一致，请使用“维护”中的“修复所有设备的曲库”。其他乐队成员分享的内容不受影响。继续吗？',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    '已按你的主设备重建此设备的曲库。原有数据的副本已保存在此设备上。',
  "Update this device's library?": '更新此设备的曲库？',
  'Updating your library': '正在更新曲库',
  'Uploading your library to the cloud…': '正在将曲库上传到云端…',
  'Verifying server state…': '正在核对服务器状态…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    '数据库文件已损坏，又没有可用的备份，因此 Versaloom 只能重置曲库。如果你有备份文件，请使用“设置 → 维护”中的“恢复”。',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    '数据库文件已损坏，Versaloom 无法打开曲库。已用 {backupDate} 的备份恢复。此后的更改可能丢失。',
  'Waiting — last seen {lastSeen}': '等待中，上次在线：{lastSeen}',
  'Wipe local database': '清空本机数据',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    '曲库中有你删除过的歌曲记录，用来通知其他已登录的设备一并删除。取消勾选可不放入此备份。',
} satisfies Translations
