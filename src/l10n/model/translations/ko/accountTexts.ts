/*
 * Holds the Korean wording for accounts: signing up and in, changing or resetting a password,
 * deleting and restoring an account, and unlocking encrypted cloud data. It is a constant object
 * from English source text to Korean text, checked against the shared Translations type at compile
 * time. Nothing is computed here, so placeholders such as {email}, {date} and {supportEmail} stay
 * in the values as literal text to be filled in later. Entry order carries no meaning for finding
 * a text by its key, so related messages may stand far apart.
 */
import type { Translations } from '../../messages.ts'

/**
 * Korean particles change with the final sound of the word before them, which is unknown for a
 * placeholder. That is why '{email}(으)로' and '{supportEmail}(으)로' spell out both forms, while
 * '{date}에' needs only one. Limits are written into the sentences: the 6-character minimum stands
 * in several entries and the 30-day deletion period in another, so a changed limit means editing
 * each key and its value together. Separate keys may share a value, as 'Delete account' and
 * 'Delete my account' do. `satisfies` checks the object's shape yet keeps its own inferred type,
 * with the exact keys, for importers.
 */
export default {
  'A reset will not unlock your cloud library': '재설정해도 클라우드 보관함은 열리지 않습니다',
  Account: '계정',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    '계정을 만들었습니다. {email}(으)로 확인 링크를 보냈습니다. 받은편지함에서 이메일을 확인한 뒤 로그인하세요.',
  'Account restored. Welcome back!': '계정을 복원했습니다. 다시 만나 반가워요!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    '계정이 {date}에 삭제됩니다. 그 전에 로그인하면 복원할 수 있습니다.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    '주소를 확인했습니다. 확인을 요청한 기기에서 계속하세요.',
  'Address confirmed. Please sign in.': '주소를 확인했습니다. 로그인하세요.',
  'Already have an account? Sign in': '이미 계정이 있나요? 로그인',
  'An account with this email address already exists. Sign in with it instead.':
    '이 이메일 주소의 계정이 이미 있습니다. 그 계정으로 로그인하세요.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    '6자 이상이고 소문자, 대문자, 숫자, 특수문자(!@#$% 등)가 하나씩은 있어야 합니다.',
  'Back to Sign In': '로그인으로 돌아가기',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    '같은 단계에서 계정도 차단합니다. 상대는 더 이상 연결하거나, 무언가를 보내거나, 밴드에 추가할 수 없습니다',
  'Change password': '비밀번호 변경',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    '비밀번호를 바꾸면 다른 기기에서는 로그아웃됩니다. 보관함은 그대로 남고, 새 비밀번호로 다시 로그인하면 됩니다.',
  'Check Your Email': '이메일을 확인하세요',
  'Choose a new password for your Sync account.': '동기화 계정의 새 비밀번호를 정하세요.',
  'Confirm new password': '새 비밀번호 확인',
  'Connection timed out. Please try again.': '연결 시간이 초과되었습니다. 다시 시도하세요.',
  'Could not reach the server. Check your internet connection.':
    '서버에 연결할 수 없습니다. 인터넷 연결을 확인하세요.',
  'Create Account': '계정 만들기',
  'Current password': '현재 비밀번호',
  'Delete account': '계정 삭제',
  'Delete my account': '계정 삭제',
  'Delete this account?': '이 계정을 삭제할까요?',
  Email: '이메일',
  'Enter your email first.': '먼저 이메일을 입력하세요.',
  'Enter your password to unlock your encrypted cloud data.':
    '암호화된 클라우드 데이터를 열려면 비밀번호를 입력하세요.',
  'Forgot password?': '비밀번호를 잊으셨나요?',
  'Hide password': '비밀번호 숨기기',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    '이 기기의 보안 저장소를 잠시 쓸 수 없습니다. 앱을 다시 시작한 뒤 시도하세요.',
  'New password': '새 비밀번호',
  'No account? Sign up': '계정이 없나요? 가입',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    '이메일이 안 왔나요? 먼저 스팸함을 확인하고, 다시 보내거나 잘못 입력한 주소를 고치세요.',
  Password: '비밀번호',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    '비밀번호를 바꿨습니다. 보관함을 다시 암호화할 필요가 없어 금방 끝났습니다. 다른 기기에서는 새 비밀번호로 다시 로그인하세요.',
  'Password is too short (minimum 6 characters).': '비밀번호가 너무 짧습니다(6자 이상).',
  'Password reset email sent. Check your inbox.':
    '비밀번호 재설정 이메일을 보냈습니다. 받은편지함을 확인하세요.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    '비밀번호가 너무 약합니다. 6자 이상이고 소문자, 대문자, 숫자, 특수문자가 하나씩은 있어야 합니다.',
  'Password updated. You can now sign in with the new password.':
    '비밀번호를 바꿨습니다. 이제 새 비밀번호로 로그인할 수 있습니다.',
  'Please confirm your email address first.': '먼저 이메일 주소를 확인하세요.',
  'Please enter your password to unlock encrypted cloud data.':
    '암호화된 클라우드 데이터를 열려면 비밀번호를 입력하세요.',
  'Please sign in to your Versaloom account first.': '먼저 Versaloom 계정에 로그인하세요.',
  'Recovery link is missing a valid code.': '복구 링크에 올바른 코드가 없습니다.',
  'Restore my account': '계정 복원',
  'Restore your account?': '계정을 복원할까요?',
  'Save password': '비밀번호 저장',
  'Schedule your account for permanent deletion': '계정의 영구 삭제를 예약합니다',
  'Secure connection failed (SSL error). Check your network.':
    '보안 연결에 실패했습니다(SSL 오류). 네트워크를 확인하세요.',
  'Send email again': '이메일 다시 보내기',
  'Send reset email': '재설정 이메일 보내기',
  'Set a new password': '새 비밀번호 설정',
  'Show password': '비밀번호 보기',
  'Sign In': '로그인',
  'Sign out': '로그아웃',
  'Sign out?': '로그아웃할까요?',
  'Sign out and let it proceed': '로그아웃하고 삭제 진행',
  'Sign-in link confirmed.': '로그인 링크를 확인했습니다.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    '로그아웃하면 이 기기의 로그인 정보와 암호화 키가 지워집니다. 기기 사이에 보관함을 동기화하려면 다시 로그인해야 합니다.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    '가입하지 못했습니다. 가입 서버에 연결할 수 없습니다. 잠시 뒤 다시 시도하거나 {supportEmail}(으)로 연락하세요.',
  'The current password is incorrect.': '현재 비밀번호가 틀립니다.',
  'The new password does not meet these requirements yet.': '새 비밀번호가 아직 조건에 맞지 않습니다.',
  'The new password must be different from the current one.': '새 비밀번호는 지금 것과 달라야 합니다.',
  'The passwords do not match.': '비밀번호가 서로 다릅니다.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    '서버가 새 비밀번호를 받으려면 다시 로그인해야 한다고 합니다. 아무것도 바뀌지 않았습니다. {supportEmail}(으)로 연락하세요.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    '이 계정은 더 새로운 Versaloom에서 만들어졌습니다. 앱을 업데이트하세요.',
  'This link has expired. Request a new confirmation email.':
    '만료된 링크입니다. 확인 이메일을 다시 요청하세요.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    '이 비밀번호로는 암호화된 클라우드 데이터를 열 수 없습니다. 아무것도 바뀌지 않았습니다. 곡을 마지막으로 동기화할 때 쓰던 비밀번호를 입력해 보세요.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    '이 재설정 링크는 잘못되었거나 이미 사용되었습니다. 재설정 이메일을 새로 요청하고 가장 최근 링크를 한 번만 여세요.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    '이 재설정 링크는 다른 기기에서 요청한 것입니다. 그 기기에서 열거나 여기서 새로 요청하세요.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    '계정이 30일 뒤에 영구 삭제되도록 예약됩니다. 그 전에는 로그인하거나 {supportEmail}(으)로 메일을 보내 복원할 수 있습니다. {date} 이후에는 곡, 셋리스트, 밴드, 직접 만든 코드, 요금제 기록이 서버에서 영구 삭제됩니다.',
  'Too many attempts. Please wait a moment.|sign-in': '시도가 너무 많습니다. 잠시 기다리세요.',
  'Type your email ({email}) to confirm deletion.': '삭제하려면 이메일({email})을 입력하세요.',
  'We sent the confirmation link to {email} again.': '{email}(으)로 확인 링크를 다시 보냈습니다.',
  'Wrong email or password.': '이메일이나 비밀번호가 틀립니다.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    '이 밴드는 다른 멤버와 함께 소유하고 있습니다. 계속하기 전에 밴드마다 새 소유자를 고르세요. 혼자 소유한 밴드는 계정과 함께 삭제됩니다.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    '이 기기에서 로그아웃되었습니다. 다른 곳에서 비밀번호를 바꾸면 자동으로 로그아웃됩니다. 현재 비밀번호로 다시 로그인하세요.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    '이 계정은 {date}에 삭제될 예정입니다. 지금 복원하면 모든 데이터가 그대로 남습니다. 삭제를 진행하려면 로그아웃하세요.',
  'Your email is already confirmed — you are all set.': '이메일은 이미 확인되었습니다. 준비가 끝났습니다.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    '암호화된 클라우드 데이터를 이번에는 열었지만, 키를 이 기기에 저장하지 못했습니다. 다음에 앱을 켜면 비밀번호를 다시 묻습니다.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    '곡은 기기를 떠나기 전에 비밀번호로 암호화되므로 비밀번호가 없으면 누구도, 저희도 열 수 없습니다. 재설정하면 계정은 되찾지만, 클라우드에 있는 내용은 키가 남아 있는 기기에서 다시 로그인하기 전까지 잠겨 있습니다. 재설정 이메일을 보낼까요?',
  "You've been signed out": '로그아웃되었습니다',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    '계정이 있으면 곡을 공유하고 밴드에서 함께 연주할 수 있습니다. 계정은 이 컴퓨터에만 있어서 다른 컴퓨터나 휴대폰에서는 쓸 수 없습니다.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    '계정이 있으면 모든 기기에서 같은 보관함을 쓰고, 다른 사람과 곡을 공유할 수 있습니다.',
  'Mails of this computer': '이 컴퓨터의 메일',
  'Link from an email': '이메일 링크',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    '이메일의 링크로 Versaloom이 열리지 않으면 링크를 복사해 여기에 붙여 넣으세요.',
  'Open link': '링크 열기',
  'This account lives on this computer: other computers and phones cannot reach it.':
    '이 계정은 이 컴퓨터에만 있어서 다른 컴퓨터나 휴대폰에서는 쓸 수 없습니다.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    '곡, 태그, 레이아웃은 기기를 떠나기 전에 암호화됩니다. 셋리스트, 메모, 공유한 내용은 서버가 읽을 수 있습니다.',
  'How bandmates and friends see you.': '밴드 멤버와 친구에게 보이는 이름입니다.',
  'Enter password': '비밀번호 입력',
  'Go on without them': '없이 계속',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    '새 비밀번호로는 아직 서버의 곡을 열 수 없습니다. 곡이 있는 기기에서 새 비밀번호로 로그인하면 여기서도 저절로 열립니다.',
  'Add this device again': '이 기기 다시 추가',
  'Look again': '다시 확인',
  'This device was removed from your account on another one.':
    '다른 기기에서 이 기기를 계정에서 제거했습니다.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Versaloom 이메일의 링크가 아닙니다. 링크 전체를 복사해 다시 붙여 넣으세요.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    '아직 곡을 열 수 없습니다. 먼저 곡이 있는 기기에서 로그인하세요.',
  'Go on without the songs on the server?': '서버의 곡 없이 계속할까요?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    '어느 기기로도 열 수 없게 된 것은 영영 열리지 않습니다. 이 기기의 곡은 그대로 남습니다.',
  'Go on': '계속',
  'Your password closes the new key, so that your other devices can use it.':
    '비밀번호로 새 키를 잠가, 다른 기기에서도 쓸 수 있게 합니다.',
  'Password of {email}': '{email}의 비밀번호',
  'The server of this computer sends no mails. Press one to open its link.':
    '이 컴퓨터의 서버는 메일을 보내지 않습니다. 메일을 누르면 링크가 열립니다.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    '아직 메일이 없습니다. 새 비밀번호를 요청하면 여기에 링크가 나타납니다.',
  'Last seen {time}': '마지막 접속: {time}',
} satisfies Translations
