/*
 * Provides the Japanese wording for backups, restores, library repair and the device list,
 * including the warnings shown before data is replaced or wiped. The texts keep two scopes apart:
 * a restore changes this device and leaves the cloud as it is, while a repair makes this device
 * the source that other devices copy on their next sync. Translators have to preserve that
 * difference, since users decide on the strength of these sentences. The object is plain data,
 * checked against the shared type while compiling and exported as the default.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some sentences quote labels that are entries here too. 「全デバイスのライブラリを修復」 is the value of "Repair
 * library across devices" and is repeated inside two longer restore texts, and 「復元」 is the value
 * of "Restore"; reword a label and the sentences quoting it must follow, or they send users to a
 * name that is not on screen. In "Database restored to v{version}." the v is outside the marker,
 * so 12 gives v12, while passing v12 would give vv12. The satisfies check keeps the object's own
 * inferred type, where an annotation would replace it with the declared one.
 */
export default {
  'Before a repair': '修復の前',
  'So is one before the library of another device takes the place of this one.':
    '別のデバイスのライブラリで置き換える前にも、自動で作成されます。',
  'Removed by a repair': '修復で外されたもの',
  'A backup or restore is running already. Please wait until it is done.':
    'バックアップか復元がすでに実行中です。終わるまでお待ちください。',
  'BEFORE A RESTORE': '復元前のライブラリ',
  'Copying audio files…': '音声ファイルをコピー中…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'それ以外はすべて復元しました。次の曲の楽譜か音源がありません。もっと古いバックアップに残っているかもしれません：',
  'Go back': '元に戻す',
  'Go back to the library from before the restore?': '復元前のライブラリに戻しますか？',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    '楽譜も含めて元どおりになります。今のライブラリも保管されるので、また戻せます。',
  'To make room, the library from before the restore of {date} is deleted.':
    '空きを作るため、{date} の復元前のライブラリを削除します。',
  'Parts of the backup were damaged': 'バックアップの一部が壊れていました',
  'The library from before the restore is back.': '復元前のライブラリに戻しました。',
  'The restore could not be finished. Your library is as it was.':
    '復元を完了できませんでした。ライブラリは元のままです。',
  'This backup is damaged. {saved} of its songs could be read.':
    'このバックアップは壊れています。読み取れた曲：{saved}',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'このデバイスは、バックアップをライブラリとして使います。あとで今のライブラリに戻せます。',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    '復元で置き換えられたライブラリは、楽譜も含めてここに保管されています。いつでも戻せます。',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'ライブラリを {date} 時点のものに置き換えます。あとで今のライブラリに戻せます。',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'このファイルは壊れているか不完全なため、何も変更しませんでした。元の場所からもう一度コピーするか、古いものを使ってください。',
  'A backup is created automatically each time you update to a new version.':
    '新しいバージョンに更新するたびに、バックアップが自動で作成されます。',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'より新しいVersaloomが、このバージョンではまだ読めないデータを書き込みました。このアプリを更新してください。',
  'All archived songs have been deleted.': 'アーカイブした曲をすべて削除しました。',
  'All your devices are up to date.': 'すべてのデバイスが最新です。',
  'Also restore app preferences': 'アプリの設定も復元',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'バックアップに保存された表示と動作の設定（コード表記、色、レイアウトなど）を使います。このデバイスの今の設定を残すには、チェックを外してください。',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    '曲に付けた音源はデータベースの外にあり、ここで含めたときだけバックアップに入ります。含めるとファイルがかなり大きくなります。曲だけでよければチェックを外してください。音源はこのデバイスに残ります。',
  'AUTOMATIC BACKUPS': '自動バックアップ',
  Backup: 'バックアップ',
  'Backup / restore': 'バックアップと復元',
  'Backup contains': 'バックアップの内容',
  'Backup exported.': 'バックアップを保存しました。',
  'Copy DB path': 'データベースのパスをコピー',
  'Create backup': 'バックアップを作成',
  'Create backup?': 'バックアップを作成しますか？',
  'Creating backup': 'バックアップを作成中',
  'Database restored to v{version}.': 'データベースをv{version}の状態に復元しました。',
  'Default layout reset to factory settings.': '標準レイアウトを出荷時の設定に戻しました。',
  'Deleted songs (tombstones)': '削除した曲の記録',
  'Deletes ALL local data. Cannot be undone.': 'このデバイスのデータをすべて削除します。元に戻せません。',
  'Library repaired': 'ライブラリを修復しました',
  'The damaged file is kept here:': '壊れたファイルはここに保管されています：',
  'The file of your library ({size})': 'ライブラリのファイル（{size}）',
  'The file of your library was damaged. What could be read is now in a new one.':
    'ライブラリのファイルが壊れていました。読み取れたものは、新しいファイルに移しました。',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '「{deviceName}」をデバイスの一覧から外します。アプリが入ったままサインインしていれば、次の同期でまた表示されます。',
  Devices: 'デバイス',
  'Display settings have been reset to default for all songs.': 'すべての曲の表示設定を標準に戻しました。',
  'Drag to resize the sidebar': 'ドラッグしてサイドバーの幅を変更',
  'Duplicate|general': '複製',
  Favorites: 'お気に入り',
  'Hide sidebar': 'サイドバーを隠す',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    '元のデバイスで削除済みの曲がバックアップに含まれている場合、その記録も復元されます。不要ならチェックを外してください。',
  'Include audio files ({size})': '音声ファイルを含める（{size}）',
  'Last seen {lastSeen} — will catch up when next online':
    '最終接続：{lastSeen}。次にオンラインになると追いつきます',
  'Layout applied to all songs.': 'すべての曲にレイアウトを適用しました。',
  'Leave the live session first, then try again.':
    '先にライブセッションから退出して、もう一度お試しください。',
  'Library contents': 'ライブラリの内容',
  'Library restored from backup': 'ライブラリをバックアップから復元しました',
  'Library was reset': 'ライブラリを初期化しました',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'バックアップファイルからライブラリを読み込みます。アプリの設定も一緒に戻せます。',
  'Local database has been wiped.': 'このデバイスのデータを消去しました。',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'ライブラリをバックアップから復元しました。クラウドは変わっていません。サーバーもこのライブラリに合わせるには、メンテナンスの「全デバイスのライブラリを修復」を使ってください。',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'このデバイスの内容を基準にします。ほかのデバイスは、次の同期で自分のライブラリをこのデバイスのものに置き換えます。',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Versaloomのバックアップではありません。別のデバイスの「バックアップ」で保存した .vlbk ファイルを選んでください。',
  'Not now|library repair': 'あとで',
  'Remove this device?': 'このデバイスを外しますか？',
  'Remove|device': '外す',
  'Repair…': '修復…',
  'Repair complete': '修復が完了しました',
  'Repair failed': '修復できませんでした',
  'Repair library across devices': '全デバイスのライブラリを修復',
  'Repair library across devices?': '全デバイスのライブラリを修復しますか？',
  Restore: '復元',
  'Restore from auto-backup?': '自動バックアップから復元しますか？',
  'Restore from backup': 'バックアップから復元',
  'Restore the font, size and style to the values from when the popup was opened':
    'フォント、サイズ、スタイルを、このウィンドウを開いたときの値に戻します',
  'Restore this backup?': 'このバックアップを復元しますか？',
  'Restoring backup': 'バックアップを復元中',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    '曲とアプリの設定を含むライブラリ全体を、1つのファイルに保存します。保管にも、別のデバイスへの引っ越しにも使えます。',
  'Saving database…': 'データベースを保存中…',
  'Saving safety backup…': '安全のためのバックアップを保存中…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '「曲」と「楽譜の曲」の数にはアーカイブした曲も含まれます。ライブラリの一覧に出るのは、アーカイブしていない曲だけです。',
  'Start repair': '修復を開始',
  'This device': 'このデバイス',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'このデバイスは、バックアップをライブラリとして使います。変わるのはこのデバイスだけです。クラウドの曲とセットリスト、サインインしているほかのデバイスはそのままです。あとでクラウドやほかのデバイスもこのバックアップに合わせるには、メンテナンスの「全デバイスのライブラリを修復」を使ってください。バンドのほかのメンバーが共有したものには影響しません。続けますか？',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'このデバイスのライブラリを、基準のデバイスから作り直しました。以前のデータのコピーはこのデバイスに保存されています。',
  "Update this device's library?": 'このデバイスのライブラリを更新しますか？',
  'Updating your library': 'ライブラリを更新中',
  'Uploading your library to the cloud…': 'ライブラリをクラウドにアップロード中…',
  'Verifying server state…': 'サーバーの状態を確認中…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'データベースのファイルが壊れていて、使えるバックアップもなかったため、Versaloomはライブラリを初期化しました。バックアップファイルがあれば、「設定 → メンテナンス」の「復元」を使ってください。',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'データベースのファイルが壊れていたため、Versaloomはライブラリを開けませんでした。{backupDate} のバックアップから復元しました。それより後の変更は失われている可能性があります。',
  'Waiting — last seen {lastSeen}': '待機中。最終接続：{lastSeen}',
  'Wipe local database': 'このデバイスのデータを消去',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'ライブラリには削除した曲の記録があります。サインインしているほかのデバイスでも曲を消すために残してあります。このバックアップに含めない場合は、チェックを外してください。',
} satisfies Translations
