/*
 * Provides the Japanese wording for syncing a library through the server and for copying audio
 * between devices over Wi-Fi. Short labels name directions, intervals and choices, and longer
 * sentences explain what each choice does to this device, to the user's other devices and to the
 * server. The sentences reuse the labels, so both halves form one vocabulary that must stay
 * consistent. Many of them are read just before data is discarded, replaced or sent, which makes
 * the exact place and direction named in a sentence matter more than its style. The object itself
 * has no logic.
 */
import type { Translations } from '../../messages.ts'

/**
 * Named tokens let the word order change: with copied 3 and total 10, '{copied} of {total} files'
 * starts as "3 / 10 件". Renaming a token in a value would break its match with the key. Straight
 * "{title}" and curly “{title}” begin different keys, though both become 「{title}」 in Japanese.
 * 受信のみ, 双方向 and 今すぐ同期 are labels that longer texts quote, so change them everywhere at once. 'WLAN
 * sync' reads Wi-Fi同期, also inside the settings path. The folder name synced_audio stays
 * untranslated because the user has to find it on disk.
 */
export default {
  'Always sync': 'いつも同期',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    '別のデバイスが共有のライブラリを修復しました。このデバイスは、それを取り込むまで待ちます。',
  'Ask when files are waiting': 'ファイルがあるとき知らせる',
  'Auto-sync|full': '自動同期',
  Bidirectional: '双方向',
  'Broadcasting on this network': 'このネットワークに公開中',
  Check: '確認',
  'Check library against server': 'ライブラリをサーバーと照合',
  'Checking…': '確認中…',
  'Cloud sync needed': 'クラウドとの同期が必要です',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} / {total} 件 — {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    '相手のデバイスにつながりませんでした。両方が同じWi-Fiにあり、相手でVersaloomが開いていることを確認してください。',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'サーバーにつながらず、変更を破棄できませんでした。このデバイスは受信のみのままです。オンラインのときにもう一度お試しください。',
  'Counting synced audio…': '同期した音源を数えています…',
  'Custom chords': '自作コード',
  'Data from another account': '別のアカウントのデータ',
  'Delete on this device': 'このデバイスから削除',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    '完全な削除は、送信側のデバイスで行ってください。このデバイスはサーバーの内容を映しているため、曲が戻ってきます。または、このデバイスを双方向に切り替えてください。',
  'Delete synced audio?': '同期した音源を削除しますか？',
  Details: '詳細',
  Device: '機器',
  'Discard failed sync?': '同期できなかった変更を破棄しますか？',
  'Discard|failed items': '破棄',
  'Discard|temporary changes': '破棄',
  'Display layouts': '表示レイアウト',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    '完了：コピー {copied}、最新 {upToDate}、失敗 {failed}',
  'Every 5 min': '5分ごと',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'パソコンからコピーした音声ファイルをすべてこのデバイスから削除します。もう一度「今すぐ同期」を押せば戻せます。',
  'Every hour': '1時間ごと',
  'Everything on this device is on the server.': 'このデバイスの内容は、すべてサーバーにあります。',
  'From {deviceName}': '{deviceName} から',
  '{hours}h ago': '{hours}時間前',
  Idle: '待機中',
  'Items not on the server': 'サーバーにないもの',
  'just now': 'たった今',
  'Keep and send': '残して送る',
  'Keep mine': 'ここのを残す',
  'Last sync: {time}': '最後の同期：{time}',
  'Library from a device backup': 'デバイスのバックアップからのライブラリ',
  'Manual — ask for sync': '手動（同期するか聞く）',
  'Manual — never ask': '手動（聞かない）',
  '{minutes}m ago': '{minutes}分前',
  'Never ask': '今後聞かない',
  'No devices reported yet.': 'デバイスの情報はまだありません。',
  "No network connection — sync will catch up as soon as you're back online.":
    'ネットワークにつながっていません。オンラインに戻ると、すぐに同期します。',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'このWi-Fiでほかのデバイスから応答がありません。ファイルがあるデバイスでVersaloomを開き、両方が同じネットワークにあることを確認してください。',
  'Not now|sync': 'あとで',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'まだこのデバイスに同期されていません。同期ボタンをタップするか、バンドの誰かにアプリを開いてもらってください。',
  'Not synced yet': 'まだ同期していません',
  'Nothing to review.': '確認するものはありません。',
  'Once a day': '1日1回',
  'Once a month': '月1回',
  'Once a week': '週1回',
  'Other data': 'その他のデータ',
  'Preparing…': '準備中…',
  'Receive only': '受信のみ',
  'Receive only — a mirror of your library': '受信のみ：ライブラリをそのまま映します',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '「受信のみ」は休止中です。変更を送るデバイスがこのアカウントにほかにないため、それまでは送受信の両方を行います。',
  'Remove & sync now': '外して今すぐ同期',
  Retry: '再試行',
  'Retry all': 'すべて再試行',
  'Review differences': '違いを確認',
  'Review|differing files': '確認',
  'Review|library check': '確認',
  'Searching for a paired desktop on this Wi-Fi…': 'このWi-Fiでペアリングしたパソコンを探しています…',
  '{seconds}s ago': '{seconds}秒前',
  'Send only': '送信のみ',
  'Setlist entries|kind of data': 'セットリストの曲',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'このデバイスにないファイルが同じWi-Fiのデバイスにあると、お知らせを出します。オフにすると、Wi-Fi同期は手動になり、お知らせは出ません。',
  'Song tags': '曲のタグ',
  'Starting local server…': 'ローカルサーバーを起動中…',
  'Switch to bidirectional': '双方向に切り替え',
  Sync: '同期',
  'Sync automatically': '自動で同期',
  'Sync direction|full': '同期の方向',
  'Sync is disabled — please update the app.': '同期は無効です。アプリを更新してください。',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    '同期は手動になっています。クラウドとの同期が必要です。今すぐ同期しますか？',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    '同期は手動になっています。この操作には、先にクラウドとの同期が必要です。今すぐ同期しますか？',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    '同期は手動になっています。暗号化を解除するには、クラウドとの同期が必要です。今すぐ同期しますか？',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    '同期は手動になっています。オンラインに戻り、送っていない変更があります。今すぐ同期しますか？',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    '同期は手動になっています。アップロードを待つ変更があります。今すぐ同期しますか？',
  'Sync now': '今すぐ同期',
  'Sync over Wi-Fi now': '今すぐWi-Fiで同期',
  'Sync service is currently unavailable. Please try again later.':
    '同期サービスが今は使えません。あとでもう一度お試しください。',
  'Sync settings': '同期の設定',
  'Syncing… {done} of {total}': '同期中… {done} / {total}',
  'Syncing…|general': '同期中…',
  'Take theirs': '相手のにする',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    '一時的な変更です。このデバイスは受信のみで、サーバーに合わせます。次の同期でサーバーの状態に戻ります。',
  'Temporary changes on this device': 'このデバイスの一時的な変更',
  'The last sync came to a halt. The next one goes on from there.':
    '前回の同期は途中で止まりました。次回はその続きから始まります。',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    '前回の同期に失敗しました。何も失われていません。次回はその続きから始まります。',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    '相手が自分のデバイスだと確認できませんでした。両方の日付と時刻が正しいか確認して、もう一度お試しください。',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    '相手のデバイスは別のアカウントでサインインしています。両方を同じアカウントにして、もう一度お試しください。',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    '相手のデバイスのVersaloomはバージョンが違います。両方を同じバージョンに更新して、もう一度お試しください。',
  'The server did not take some changes. They are kept and sent again.':
    'サーバーが受け付けなかった変更があります。残してあるので、もう一度送ります。',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'デバイス間で違うファイルです。残すほうを選んでください。もう一方は、このデバイスから消えます。',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'このデバイスにない鍵で暗号化されているため、ライブラリにもゴミ箱にも出ません。何も削除されておらず、サーバーにそのまま残っています。ほかのデバイスでまだ見えるなら、そこでVersaloomを開いて同期してください。読めるデバイスがアップロードし直すと、ここにも表示されます。',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'このデバイスは受信のみで、サーバーの内容をそのまま映しています。変更するには、双方向に切り替えてください。',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'このデバイスは受信のみになりました。ライブラリをダウンロードしますが、変更は送らないので、ほかのデバイスを上書きしません。「同期の設定」で変更できます。',
  '"{title}" is back: another device had changed it.':
    '「{title}」が戻りました。別のデバイスで変更されていたためです。',
  'Upload to server': 'サーバーにアップロード',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    '同じ名前のファイルがあるため、同期した音源のフォルダを使えません。アプリの書類フォルダにある「synced_audio」の名前を変えるか削除して、Versaloomを再起動してください。',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    '自分のライブラリがあるデバイスがこのWi-Fiに見つかると、毎回聞かずに新しいファイルをコピーします。',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'オンにすると、このパソコンの曲の音源を、同じWi-Fiにあるほかのデバイスにも渡します。両方が同じネットワークにあり、両方でオンになっている必要があります。ファイルは直接コピーされ、ネットワークの外には出ません。',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    '同期した音源のフォルダがまた使えるようになるまで、Wi-Fi同期は休止中です（上を参照）。数分ごとに確認します。',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'このデバイスでは今、Wi-Fi同期を使えません。続くようなら、「設定 → 情報」から報告を送ってください。',
  'Wi-Fi sync settings': 'Wi-Fi同期の設定',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi同期は手動のままです。お知らせは「設定 → メンテナンス → Wi-Fi同期」で再びオンにできます。',
  'WLAN sync': 'Wi-Fi同期',
  'Your copy': 'ここのコピー',
  'Your session has ended. Sign in again to go on syncing.':
    'サインインの期限が切れました。同期を続けるには、もう一度サインインしてください。',
  'Your songs are not synced yet: this device cannot open them.':
    '曲はまだ同期されていません。このデバイスでは開けないためです。',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    '同期が手動になっているため、同期するまでバンドのメンバーには反映されません。',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    '今のライブラリの安全用コピーは、このデバイスに残ります。いつでも戻せます。',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    '残すには、キャンセルしてこのデバイスを先に同期してください。続けると、安全用のコピーがここに残ります。',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    '別のデバイスが先にライブラリを修復しました。ここからは何も変更していません。',
  'Fetching your library from the server…': 'サーバーからライブラリを取得中…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'このデバイスにあってサーバーに、つまりほかのデバイスにないものを探します。決めるまで何も変更しません。',
  'It belongs to another account that was signed in here.':
    'ここでサインインしていた別のアカウントのものです。',
  'Keep them…': '残す…',
  'Leave them here': 'ここに残す',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    '安全用のコピーを作れなかったため、何も変更しませんでした。空き容量は十分ですか？',
  'Nothing is lost. You can go on playing meanwhile.': '何も失われません。その間も演奏を続けられます。',
  'Once you are signed in, the devices of your account stand here.':
    'サインインすると、アカウントのデバイスがここに並びます。',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '「受信のみ」は、ここでの変更を送ったあと、次の同期から始まります。',
  'Repairing your library': 'ライブラリを修復中',
  'Safety copies': '安全用のコピー',
  'Take back now': '今すぐ取り消す',
  'The server did not take it.': 'サーバーが受け付けませんでした。',
  'They are gone from this device for good.': 'このデバイスから完全に消えます。',
  'They are safe on this device, and missing on your other ones.':
    'このデバイスには安全に残っていますが、ほかのデバイスにはありません。',
  'They come to all your devices.': 'すべてのデバイスに届きます。',
  'They reach your other devices.': 'ほかのデバイスに届きます。',
  'They stay on this device only.': 'このデバイスにだけ残ります。',
  'This device cannot read it.': 'このデバイスでは読めません。',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'このデバイスはほかのデバイスに合わせるだけで、変更を送りません。ここでの変更は、次の同期で取り消されます。',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'このデバイスは、ほかのデバイスのライブラリになります。変更した歌詞は、別の曲としてここに残ります。',
  'Update now': '今すぐ更新',
  'What this device cannot read stays here: nobody could ever open it.':
    'このデバイスで読めないものはここに残ります。誰にも開けないためです。',
  'What you change here reaches your other devices. What you change there does not come here.':
    'ここでの変更はほかのデバイスに届きます。ほかでの変更はここには来ません。',
  'What you change on one of your devices reaches all of them.':
    'どのデバイスでの変更も、すべてのデバイスに届きます。',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'ほかのデバイスがまだ送っていないものもなくなります。先に同期してください。',
  'You find them under “Maintenance”, “Devices”.': '「メンテナンス → デバイス」にあります。',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    '別のデバイスでライブラリを修復しました。このデバイスは、そのライブラリを取り込むとまた同期します。',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    '今のアカウントにコピーが入り、すべてのデバイスに届きます。別のアカウントの内容はそのままです。',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'ほかのデバイスは、次の同期で取り込むかどうかを聞きます。安全用のコピーは「バックアップと復元」にあります。',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '「{title}」はこのデバイスではそのままです。ほかのデバイスには、この変更は届きません。',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'このWi-Fiのデバイスには、このファイルがありません。持っているデバイスでVersaloomを開いて、もう一度お試しください。',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'この曲の楽譜の置き場所がわからないため、コピーは別に取ってあります。楽譜を曲にインポートし直してから、決めてください。',
  'Your devices know each other by your account: sign in on each of them.':
    'デバイス同士はアカウントで見分けます。それぞれのデバイスでサインインしてください。',
  'Your devices on this Wi-Fi': 'このWi-Fiにある自分のデバイス',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'このデバイスは、ライブラリを更新するまで同期しません。「今すぐ同期」を押すと、もう一度お聞きします。',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '「{title}」は、ほかのデバイスと同じ内容に戻りました。ここでの内容は新しい曲「{copy}」にしました。',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    '安全用のコピーに戻しました。ほかのデバイスに何を反映するかは、次の同期で決められます。',
  'They leave this device. What the other account has on the server stays there.':
    'このデバイスから消えます。別のアカウントがサーバーに持つものは残ります。',
  'They stay on this device. Your account does not get them.':
    'このデバイスに残ります。今のアカウントには入りません。',
  'You are asked before your changes go to your other devices.': '変更をほかのデバイスに送る前に確認します。',
  'Your other devices get your changes when you press “Sync now”.':
    '「今すぐ同期」を押すと、変更がほかのデバイスに届きます。',
  'Your other devices get your changes within this time.': 'この間隔で、変更がほかのデバイスに届きます。',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    '別のデバイスがライブラリを修復しました。このデバイスは送信のみなので取り込めません。「双方向」を選ぶか、ここからライブラリを修復してください。',
} satisfies Translations
