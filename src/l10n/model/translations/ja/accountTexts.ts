/*
 * Holds the Japanese wording for the life of an account: signing up, confirming an address,
 * signing in and out, changing or resetting a password, and scheduling or undoing a deletion. A
 * good part of it explains encryption to the user, namely that a reset brings back the account but
 * does not open songs already in the cloud. The later entries cover an account that lives on one
 * computer and devices that cannot open the songs yet. Nothing is computed here; each English
 * sentence leads straight to its Japanese counterpart, and the markers in braces are left for
 * whoever displays the text.
 */
import type { Translations } from '../../messages.ts'

/**
 * Limits are typed into the sentences, not passed in: the minimum of 6 characters stands in three
 * entries and the 30 days before deletion in one, in both key and value. Changing such a limit
 * means editing the English key, its Japanese value and the place that uses the key together, or
 * the text and the real rule drift apart. Japanese punctuation is full-width, but braces and the
 * names inside them stay ASCII, as in （{email}）. Two English keys may share one Japanese value, as
 * "Delete account" and "Delete my account" do; they remain separate entries because their English
 * texts differ.
 */
export default {
  'A reset will not unlock your cloud library': 'リセットしてもクラウドのライブラリは開けません',
  Account: 'アカウント',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'アカウントを作成しました。確認用リンクを {email} に送りました。メールを開いてアドレスを確認してから、サインインしてください。',
  'Account restored. Welcome back!': 'アカウントを復元しました。おかえりなさい！',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'アカウントは {date} に削除されます。それまでにサインインすれば復元できます。',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'アドレスを確認しました。確認を申し込んだデバイスで続けてください。',
  'Address confirmed. Please sign in.': 'アドレスを確認しました。サインインしてください。',
  'Already have an account? Sign in': 'アカウントをお持ちの方はサインイン',
  'An account with this email address already exists. Sign in with it instead.':
    'このメールアドレスのアカウントはすでにあります。そのアカウントでサインインしてください。',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    '6文字以上で、小文字、大文字、数字、記号（!@#$% など）をそれぞれ1つ以上含めてください。',
  'Back to Sign In': 'サインインに戻る',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    '同時にこのアカウントをブロックします。相手は、つながりの申し込み、共有の送信、バンドへの追加ができなくなります',
  'Change password': 'パスワードを変更',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'パスワードを変更すると、ほかのデバイスではサインアウトされます。ライブラリはそのまま残り、新しいパスワードでのサインインを求められます。',
  'Check Your Email': 'メールを確認してください',
  'Choose a new password for your Sync account.': '同期アカウントの新しいパスワードを決めてください。',
  'Confirm new password': '新しいパスワード（確認）',
  'Connection timed out. Please try again.': '接続がタイムアウトしました。もう一度お試しください。',
  'Could not reach the server. Check your internet connection.':
    'サーバーにつながりません。インターネット接続を確認してください。',
  'Create Account': 'アカウントを作成',
  'Current password': '現在のパスワード',
  'Delete account': 'アカウントを削除',
  'Delete my account': 'アカウントを削除',
  'Delete this account?': 'このアカウントを削除しますか？',
  Email: 'メールアドレス',
  'Enter your email first.': '先にメールアドレスを入力してください。',
  'Enter your password to unlock your encrypted cloud data.':
    '暗号化されたクラウドのデータを開くには、パスワードを入力してください。',
  'Forgot password?': 'パスワードをお忘れですか？',
  'Hide password': 'パスワードを隠す',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'このデバイスの安全な保管領域が一時的に使えません。アプリを再起動して、もう一度お試しください。',
  'New password': '新しいパスワード',
  'No account? Sign up': 'アカウントがない方は新規登録',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'メールが届きませんか？まず迷惑メールフォルダを確認し、それから再送信するか、アドレスの打ち間違いを直してください。',
  Password: 'パスワード',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'パスワードを変更しました。ライブラリの再暗号化は不要だったので、すぐに終わりました。ほかのデバイスでは、新しいパスワードでサインインし直してください。',
  'Password is too short (minimum 6 characters).': 'パスワードが短すぎます（6文字以上）。',
  'Password reset email sent. Check your inbox.':
    'パスワードのリセット用メールを送りました。受信トレイを確認してください。',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'パスワードが弱すぎます。6文字以上で、小文字、大文字、数字、記号をそれぞれ1つ以上含めてください。',
  'Password updated. You can now sign in with the new password.':
    'パスワードを更新しました。新しいパスワードでサインインできます。',
  'Please confirm your email address first.': '先にメールアドレスを確認してください。',
  'Please enter your password to unlock encrypted cloud data.':
    '暗号化されたクラウドのデータを開くには、パスワードを入力してください。',
  'Please sign in to your Versaloom account first.': '先にVersaloomのアカウントにサインインしてください。',
  'Recovery link is missing a valid code.': '復旧用リンクに有効なコードがありません。',
  'Restore my account': 'アカウントを復元',
  'Restore your account?': 'アカウントを復元しますか？',
  'Save password': 'パスワードを保存',
  'Schedule your account for permanent deletion': 'アカウントの完全な削除を予約します',
  'Secure connection failed (SSL error). Check your network.':
    '安全な接続ができませんでした（SSLエラー）。ネットワークを確認してください。',
  'Send email again': 'メールを再送信',
  'Send reset email': 'リセット用メールを送信',
  'Set a new password': '新しいパスワードの設定',
  'Show password': 'パスワードを表示',
  'Sign In': 'サインイン',
  'Sign out': 'サインアウト',
  'Sign out?': 'サインアウトしますか？',
  'Sign out and let it proceed': 'サインアウトして削除を続ける',
  'Sign-in link confirmed.': 'サインイン用リンクを確認しました。',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'サインアウトすると、このデバイスのサインイン情報と暗号鍵が消えます。ライブラリをデバイス間で同期するには、もう一度サインインが必要です。',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    '登録できませんでした。登録サーバーにつながりません。しばらくしてからもう一度試すか、{supportEmail} にご連絡ください。',
  'The current password is incorrect.': '現在のパスワードが違います。',
  'The new password does not meet these requirements yet.':
    '新しいパスワードは、まだ条件を満たしていません。',
  'The new password must be different from the current one.':
    '新しいパスワードは、現在のものと違うものにしてください。',
  'The passwords do not match.': 'パスワードが一致しません。',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    '新しいパスワードを受け付けるために、サーバーが再サインインを求めています。何も変更されていません。{supportEmail} にご連絡ください。',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'このアカウントは、より新しいVersaloomで作られています。アプリを更新してください。',
  'This link has expired. Request a new confirmation email.':
    'このリンクは期限切れです。確認メールをもう一度申し込んでください。',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'このパスワードでは、暗号化されたクラウドのデータを開けません。何も変更されていません。最後に曲を同期したときのパスワードを試してください。',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'このリセット用リンクは無効か、使用済みです。リセット用メールをもう一度申し込み、最新のリンクを一度だけ開いてください。',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'このリセット用リンクは、別のデバイスで申し込まれたものです。そのデバイスで開くか、ここで新しく申し込んでください。',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'アカウントは30日後に完全に削除されます。それまではサインインするか、{supportEmail} にメールすれば復元できます。{date} を過ぎると、曲、セットリスト、バンド、自作のコード、プランの記録がサーバーから完全に削除されます。',
  'Too many attempts. Please wait a moment.|sign-in': '試行回数が多すぎます。しばらくお待ちください。',
  'Type your email ({email}) to confirm deletion.':
    '削除するには、メールアドレス（{email}）を入力してください。',
  'We sent the confirmation link to {email} again.': '確認用リンクを {email} にもう一度送りました。',
  'Wrong email or password.': 'メールアドレスかパスワードが違います。',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'これらのバンドはほかのメンバーと共同で所有しています。続ける前に、それぞれの新しいオーナーを選んでください。ひとりで所有しているバンドは、アカウントと一緒に削除されます。',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'このデバイスはサインアウトされました。ほかの場所でパスワードを変更すると、自動的にこうなります。現在のパスワードでもう一度サインインしてください。',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'このアカウントは {date} に削除される予定です。今復元すればデータはすべて残ります。削除を進める場合はサインアウトしてください。',
  'Your email is already confirmed — you are all set.': 'メールアドレスは確認済みです。準備ができています。',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    '暗号化されたクラウドのデータを今回は開けましたが、鍵をこのデバイスに保存できませんでした。次に起動したとき、もう一度パスワードをお聞きします。',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    '曲はデバイスから送る前にパスワードで暗号化されるので、パスワードがなければ誰にも、私たちにも開けません。リセットするとアカウントは使えるようになりますが、クラウドにあるものは、まだ鍵を持っているデバイスでもう一度サインインするまで開けません。リセット用のメールを送りますか？',
  "You've been signed out": 'サインアウトされました',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'アカウントがあれば、曲を共有したり、バンドに参加したりできます。アカウントはこのパソコンの中だけにあり、ほかのパソコンやスマートフォンからは使えません。',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'アカウントがあれば、どのデバイスでも同じライブラリを使え、曲をほかの人と共有できます。',
  'Mails of this computer': 'このパソコンのメール',
  'Link from an email': 'メールのリンク',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'メールのリンクでVersaloomが開かないときは、コピーしてここに貼り付けてください。',
  'Open link': 'リンクを開く',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'このアカウントはこのパソコンの中だけにあり、ほかのパソコンやスマートフォンからは使えません。',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    '曲、タグ、レイアウトは、このデバイスから送る前に暗号化されます。セットリスト、メモ、共有したものはサーバーが読み取れます。',
  'How bandmates and friends see you.': 'バンドメンバーや友だちに表示される名前です。',
  'Enter password': 'パスワードを入力',
  'Go on without them': 'なしで続ける',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    '新しいパスワードでは、サーバー上の曲をまだ開けません。曲が入っているデバイスで新しいパスワードを使ってサインインすると、ここでも自動的に開けるようになります。',
  'Add this device again': 'このデバイスを再追加',
  'Look again': 'もう一度確認',
  'This device was removed from your account on another one.':
    'このデバイスは、別のデバイスでアカウントから外されました。',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'これはVersaloomのメールのリンクではありません。リンク全体をコピーして、もう一度貼り付けてください。',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    '曲はまだ開けません。先に、曲が入っているデバイスでサインインしてください。',
  'Go on without the songs on the server?': 'サーバー上の曲なしで続けますか？',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'どのデバイスでも開けなくなったものは、二度と開けません。このデバイスの曲は残ります。',
  'Go on': '続ける',
  'Your password closes the new key, so that your other devices can use it.':
    '新しい鍵をパスワードで保護し、ほかのデバイスでも使えるようにします。',
  'Password of {email}': '{email} のパスワード',
  'The server of this computer sends no mails. Press one to open its link.':
    'このパソコンのサーバーはメールを送信しません。メールを押すとリンクが開きます。',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'メールはまだありません。新しいパスワードの設定を申し込むと、ここにリンクが表示されます。',
  'Last seen {time}': '最終接続：{time}',
} satisfies Translations
