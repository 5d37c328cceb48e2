/*
 * Holds the Simplified Chinese texts for the account side of the app: signing up and in,
 * confirming an email address, changing or resetting a password, deleting or restoring an account,
 * and unlocking encrypted cloud data. English sentences act as keys and the Chinese sentences as
 * values, in a single constant object exported as the default. Nothing is computed here, so the
 * braces in a value are still plain text when it is read, and whoever reads the entry has to fill
 * them in. The order of the entries makes no difference to a lookup.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some facts are written into both key and value, so changing one means editing both sides and the
 * code that asks for the key. The six-character password minimum appears in several entries, and
 * the 30-day deletion period is fixed text, while the end date comes in through {date}. Brace
 * names stay in Latin letters inside the Chinese sentence, though their place can change:
 * 'Password of {email}' puts {email} first. The "|sign-in" tail is part of its key but never shown
 * in the value. Keys containing a straight apostrophe are in double quotes, which saves escaping
 * it.
 */
export default {
  'A reset will not unlock your cloud library': '重置不会解锁你的云端曲库',
  Account: '账号',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    '账号已创建。确认链接已发送到 {email}。请在收件箱中确认邮箱，然后登录。',
  'Account restored. Welcome back!': '账号已恢复。欢迎回来！',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    '账号将于 {date} 删除。在此之前登录即可恢复。',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    '地址已确认。请在申请确认的那台设备上继续。',
  'Address confirmed. Please sign in.': '地址已确认。请登录。',
  'Already have an account? Sign in': '已有账号？登录',
  'An account with this email address already exists. Sign in with it instead.':
    '此邮箱已有账号。请直接登录。',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    '至少 6 个字符，包含小写字母、大写字母、数字和特殊字符（如 !@#$%）。',
  'Back to Sign In': '返回登录',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    '同时屏蔽此账号：对方将无法再与你建立联系、向你分享或把你加入乐队',
  'Change password': '修改密码',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    '修改密码后，其他设备会退出登录。曲库会保留，用新密码重新登录即可。',
  'Check Your Email': '请查看邮箱',
  'Choose a new password for your Sync account.': '为你的同步账号设置新密码。',
  'Confirm new password': '确认新密码',
  'Connection timed out. Please try again.': '连接超时。请重试。',
  'Could not reach the server. Check your internet connection.': '无法连接服务器。请检查网络连接。',
  'Create Account': '创建账号',
  'Current password': '当前密码',
  'Delete account': '删除账号',
  'Delete my account': '删除我的账号',
  'Delete this account?': '删除此账号？',
  Email: '邮箱',
  'Enter your email first.': '请先输入邮箱。',
  'Enter your password to unlock your encrypted cloud data.': '输入密码，解锁加密的云端数据。',
  'Forgot password?': '忘记密码？',
  'Hide password': '隐藏密码',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    '此设备的安全存储暂时不可用。请重启应用后再试。',
  'New password': '新密码',
  'No account? Sign up': '没有账号？注册',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    '没收到邮件？先看看垃圾邮件文件夹，再重新发送，或改正写错的地址。',
  Password: '密码',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    '密码已修改。曲库不用重新加密，所以几秒就完成了。请在其他设备上用新密码重新登录。',
  'Password is too short (minimum 6 characters).': '密码太短（至少 6 个字符）。',
  'Password reset email sent. Check your inbox.': '密码重置邮件已发送。请查看收件箱。',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    '密码太弱：至少 6 个字符，包含小写字母、大写字母、数字和特殊字符。',
  'Password updated. You can now sign in with the new password.': '密码已更新。现在可以用新密码登录。',
  'Please confirm your email address first.': '请先确认你的邮箱地址。',
  'Please enter your password to unlock encrypted cloud data.': '请输入密码，解锁加密的云端数据。',
  'Please sign in to your Versaloom account first.': '请先登录你的 Versaloom 账号。',
  'Recovery link is missing a valid code.': '恢复链接缺少有效代码。',
  'Restore my account': '恢复账号',
  'Restore your account?': '恢复你的账号？',
  'Save password': '保存密码',
  'Schedule your account for permanent deletion': '预约永久删除你的账号',
  'Secure connection failed (SSL error). Check your network.': '安全连接失败（SSL 错误）。请检查网络。',
  'Send email again': '重新发送邮件',
  'Send reset email': '发送重置邮件',
  'Set a new password': '设置新密码',
  'Show password': '显示密码',
  'Sign In': '登录',
  'Sign out': '退出登录',
  'Sign out?': '退出登录？',
  'Sign out and let it proceed': '退出登录，继续删除',
  'Sign-in link confirmed.': '登录链接已确认。',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    '退出登录会清除此设备上的登录信息和加密密钥。要在设备间同步曲库，需要重新登录。',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    '注册失败：无法连接注册服务器。请稍后再试，或联系 {supportEmail}',
  'The current password is incorrect.': '当前密码不正确。',
  'The new password does not meet these requirements yet.': '新密码还不符合要求。',
  'The new password must be different from the current one.': '新密码不能与当前密码相同。',
  'The passwords do not match.': '两次输入的密码不一致。',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    '服务器要求重新登录后才接受新密码，因此没有任何更改。请联系 {supportEmail}。',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    '此账号由更新版本的 Versaloom 创建。请更新应用。',
  'This link has expired. Request a new confirmation email.': '此链接已过期。请重新申请确认邮件。',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    '此密码无法解锁加密的云端数据。没有任何更改。请试试上次同步歌曲时用的密码。',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    '此重置链接无效或已使用。请重新申请密码重置邮件，并只打开一次最新的链接。',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    '此重置链接是在另一台设备上申请的。请在那台设备上打开，或在这里重新申请。',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    '账号将在 30 天后永久删除。在此期间，你可以登录恢复，或发邮件到 {supportEmail}。{date} 之后，你的歌曲、歌单、乐队、自定义和弦和套餐记录将从我们的服务器永久删除。',
  'Too many attempts. Please wait a moment.|sign-in': '尝试次数过多，请稍等。',
  'Type your email ({email}) to confirm deletion.': '输入你的邮箱（{email}）以确认删除。',
  'We sent the confirmation link to {email} again.': '已再次将确认链接发送到 {email}。',
  'Wrong email or password.': '邮箱或密码错误。',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    '这些乐队由你和其他成员共同拥有。继续之前，请为每支乐队选一位新的拥有者。只属于你的乐队会随账号一起删除。',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    '此设备已退出登录。在别处修改密码后会自动退出。请用当前密码重新登录。',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    '你的账号将于 {date} 删除。现在恢复可保留全部数据；若要继续删除，请退出登录。',
  'Your email is already confirmed — you are all set.': '你的邮箱已确认，一切就绪。',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    '加密的云端数据这次已解锁，但密钥未能保存到此设备。下次启动后会再次要求输入密码。',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    '歌曲在离开设备前会用你的密码加密，没有密码谁都打不开，我们也不行。重置能找回账号，但云端已有的内容会一直锁着，除非你在仍存有密钥的设备上重新登录。要发送重置邮件吗？',
  "You've been signed out": '你已退出登录',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    '有了账号，就能分享歌曲、加入乐队。账号只在这台电脑上，其他电脑和手机用不了。',
  'With an account your library is on all of your devices, and you can share songs with others.':
    '有了账号，所有设备都能使用你的曲库，还能与别人分享歌曲。',
  'Mails of this computer': '本机邮件',
  'Link from an email': '邮件中的链接',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    '如果邮件中的链接打不开 Versaloom，请复制后粘贴到这里。',
  'Open link': '打开链接',
  'This account lives on this computer: other computers and phones cannot reach it.':
    '此账号只在这台电脑上，其他电脑和手机用不了。',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    '歌曲、标签和布局在离开此设备前会加密。服务器可以读取歌单、备注和你分享的内容。',
  'How bandmates and friends see you.': '乐队成员和朋友看到的名字。',
  'Enter password': '输入密码',
  'Go on without them': '不带这些继续',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    '新密码还打不开服务器上的歌曲。请在存有这些歌曲的设备上用新密码登录，之后这里会自动打开。',
  'Add this device again': '重新添加此设备',
  'Look again': '再看一次',
  'This device was removed from your account on another one.': '此设备已在另一台设备上从你的账号中移除。',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    '这不是 Versaloom 邮件中的链接。请复制完整链接后重新粘贴。',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    '歌曲还打不开。请先在存有这些歌曲的设备上登录。',
  'Go on without the songs on the server?': '不带服务器上的歌曲继续？',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    '你的设备都打不开的内容将永远无法打开。此设备上的歌曲会保留。',
  'Go on': '继续',
  'Your password closes the new key, so that your other devices can use it.':
    '用你的密码保护新密钥，让其他设备也能使用。',
  'Password of {email}': '{email} 的密码',
  'The server of this computer sends no mails. Press one to open its link.':
    '本机的服务器不发送邮件。点按邮件即可打开其中的链接。',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    '还没有邮件。申请设置新密码后，链接会出现在这里。',
  'Last seen {time}': '上次在线：{time}',
} satisfies Translations
