/*
 * Holds the Russian wording for signing up, signing in, passwords, account deletion and the
 * encrypted cloud library, keyed by the English text. It is plain data: the default export is a
 * single object, checked against Translations at compile time and without behaviour of its own.
 * Several entries explain consequences the user must grasp before acting, so their meaning matters
 * more than their style. Changing a password keeps the library usable, while resetting a forgotten
 * one brings back the account but leaves what is already in the cloud locked until a device that
 * still holds the key signs in.
 */
import type { Translations } from '../../messages.ts'

/**
 * Limits are written into the sentences as digits, not filled in: the minimum of 6 characters
 * stands in three entries and the 30 days before deletion in one, so a changed limit means editing
 * keys and values together. Braced names such as {email} and {supportEmail} must survive in the
 * value. {date} sits where Russian wants the genitive, as in «После {date}»: «5 мая» fits, «5 май»
 * would not. {time} follows a colon, so its form need not agree with anything. Where the English
 * says just "key", the Russian says «ключ шифрования», which keeps it from reading as a password.
 */
export default {
  'A reset will not unlock your cloud library': 'Новый пароль не откроет библиотеку в облаке',
  Account: 'Аккаунт',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Аккаунт создан! На адрес {email} отправлено письмо со ссылкой. Откройте её, а затем войдите.',
  'Account restored. Welcome back!': 'Аккаунт восстановлен. С возвращением!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Аккаунт будет удалён {date}. Чтобы восстановить его, войдите до этого дня.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Адрес подтверждён. Продолжите на устройстве, где создаёте аккаунт.',
  'Address confirmed. Please sign in.': 'Адрес подтверждён. Войдите.',
  'Already have an account? Sign in': 'Уже есть аккаунт? Войдите',
  'An account with this email address already exists. Sign in with it instead.':
    'Аккаунт с этим адресом уже есть. Войдите в него.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Не меньше 6 символов, среди них строчная буква, заглавная буква, цифра и специальный символ, например !@#$%.',
  'Back to Sign In': 'Назад ко входу',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Сразу блокирует и аккаунт: он больше не сможет связаться с вами, что-то отправить или добавить вас в группу',
  'Change password': 'Сменить пароль',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'После смены пароля на других устройствах придётся войти заново, с новым паролем. Библиотека на них останется.',
  'Check Your Email': 'Проверьте почту',
  'Choose a new password for your Sync account.': 'Придумайте новый пароль для аккаунта синхронизации.',
  'Confirm new password': 'Повторите новый пароль',
  'Connection timed out. Please try again.': 'Сервер не ответил вовремя. Попробуйте ещё раз.',
  'Could not reach the server. Check your internet connection.':
    'Сервер недоступен. Проверьте подключение к интернету.',
  'Create Account': 'Создать аккаунт',
  'Current password': 'Текущий пароль',
  'Delete account': 'Удалить аккаунт',
  'Delete my account': 'Удалить мой аккаунт',
  'Delete this account?': 'Удалить этот аккаунт?',
  Email: 'Эл. почта',
  'Enter your email first.': 'Сначала введите эл. почту.',
  'Enter your password to unlock your encrypted cloud data.':
    'Введите пароль, чтобы открыть зашифрованные данные в облаке.',
  'Forgot password?': 'Забыли пароль?',
  'Hide password': 'Скрыть пароль',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Защищённое хранилище этого устройства временно недоступно. Перезапустите приложение и попробуйте ещё раз.',
  'New password': 'Новый пароль',
  'No account? Sign up': 'Нет аккаунта? Создайте',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Письма нет? Загляните сначала в спам. Потом отправьте его ещё раз или исправьте адрес, если в нём опечатка.',
  Password: 'Пароль',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Пароль изменён. Библиотеку не пришлось шифровать заново, поэтому это заняло несколько секунд. На других устройствах войдите с новым паролем.',
  'Password is too short (minimum 6 characters).': 'Пароль слишком короткий (не меньше 6 символов).',
  'Password reset email sent. Check your inbox.': 'Письмо для сброса пароля отправлено. Проверьте почту.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Пароль слишком слабый: нужно не меньше 6 символов, среди них строчная буква, заглавная буква, цифра и специальный символ.',
  'Password updated. You can now sign in with the new password.': 'Пароль изменён. Теперь можно войти с ним.',
  'Please confirm your email address first.': 'Сначала подтвердите адрес эл. почты.',
  'Please enter your password to unlock encrypted cloud data.':
    'Введите пароль, чтобы открыть зашифрованные данные в облаке.',
  'Please sign in to your Versaloom account first.': 'Сначала войдите в свой аккаунт Versaloom.',
  'Recovery link is missing a valid code.': 'В ссылке для восстановления нет действительного кода.',
  'Restore my account': 'Восстановить аккаунт',
  'Restore your account?': 'Восстановить аккаунт?',
  'Save password': 'Сохранить пароль',
  'Schedule your account for permanent deletion': 'Запланировать полное удаление аккаунта',
  'Secure connection failed (SSL error). Check your network.':
    'Не удалось установить безопасное соединение (ошибка SSL). Проверьте сеть.',
  'Send email again': 'Отправить ещё раз',
  'Send reset email': 'Отправить письмо',
  'Set a new password': 'Новый пароль',
  'Show password': 'Показать пароль',
  'Sign In': 'Войти',
  'Sign out': 'Выйти',
  'Sign out?': 'Выйти?',
  'Sign out and let it proceed': 'Выйти и дать удалить',
  'Sign-in link confirmed.': 'Ссылка для входа подтверждена.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'После выхода с этого устройства исчезнут сеанс и ключ шифрования. Чтобы синхронизировать библиотеку, придётся войти снова.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Не удалось создать аккаунт: сервер не отвечает. Попробуйте чуть позже или напишите на {supportEmail}',
  'The current password is incorrect.': 'Текущий пароль неверный.',
  'The new password does not meet these requirements yet.': 'Новый пароль ещё не отвечает этим требованиям.',
  'The new password must be different from the current one.': 'Новый пароль должен отличаться от текущего.',
  'The passwords do not match.': 'Пароли не совпадают.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Сервер требует войти заново, прежде чем принять новый пароль, поэтому ничего не изменено. Напишите на {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Этот аккаунт создан в более новой версии Versaloom. Обновите приложение.',
  'This link has expired. Request a new confirmation email.':
    'Срок действия ссылки истёк. Запросите новое письмо.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Этот пароль не открывает ваши зашифрованные данные в облаке. Ничего не изменено. Попробуйте пароль, который действовал при последней синхронизации песен.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Эта ссылка недействительна или уже использована. Запросите новое письмо и откройте самую новую ссылку один раз.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Эту ссылку запросили на другом устройстве. Откройте её там или запросите новую здесь.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Аккаунт будет полностью удалён через 30 дней. До этого можно войти и восстановить его или написать на {supportEmail}. После {date} ваши песни, сет-листы, группы, свои аккорды и данные тарифа навсегда исчезнут с наших серверов.',
  'Too many attempts. Please wait a moment.|sign-in': 'Слишком много попыток. Подождите немного.',
  'Type your email ({email}) to confirm deletion.': 'Чтобы подтвердить, введите свою эл. почту ({email}).',
  'We sent the confirmation link to {email} again.': 'Ссылка снова отправлена на {email}.',
  'Wrong email or password.': 'Неверная эл. почта или пароль.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'В этих группах есть и другие участники. Выберите для каждой нового владельца. Группы, которые принадлежат только вам, будут удалены вместе с аккаунтом.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'На этом устройстве выполнен выход. Так бывает, когда пароль сменили в другом месте. Войдите снова с текущим паролем.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Ваш аккаунт будет удалён {date}. Восстановите его сейчас, чтобы сохранить все данные, или выйдите и дайте его удалить.',
  'Your email is already confirmed — you are all set.': 'Ваш адрес уже подтверждён. Всё готово.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Зашифрованные данные в облаке открыты только на этот сеанс: ключ шифрования не удалось сохранить на устройстве. После следующего запуска снова понадобится пароль.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Песни шифруются вашим паролем, прежде чем покинуть устройство, поэтому без него их не откроет никто, даже мы. Сброс вернёт вам аккаунт, но то, что уже в облаке, останется закрытым, пока вы не войдёте на устройстве, где ещё есть ключ шифрования. Отправить письмо для сброса?',
  "You've been signed out": 'Вы вышли из аккаунта',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'С аккаунтом можно делиться песнями и играть в группе. Он существует только на этом компьютере: другие компьютеры и телефоны его не видят.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'С аккаунтом ваша библиотека есть на всех устройствах, и вы можете делиться песнями.',
  'Mails of this computer': 'Письма этого компьютера',
  'Link from an email': 'Ссылка из письма',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Если ссылка из письма не открывает Versaloom, скопируйте её и вставьте сюда.',
  'Open link': 'Открыть ссылку',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Этот аккаунт существует только на этом компьютере: другие компьютеры и телефоны его не видят.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Песни, теги и макеты шифруются, прежде чем покинуть это устройство. Сервер может прочитать сет-листы, заметки и то, чем вы делитесь.',
  'How bandmates and friends see you.': 'Таким вас видят группа и друзья.',
  'Enter password': 'Ввести пароль',
  'Go on without them': 'Продолжить без них',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Ваш новый пароль ещё не открывает песни на сервере. Войдите с ним на устройстве, где они есть, и они откроются здесь сами.',
  'Add this device again': 'Добавить это устройство снова',
  'Look again': 'Проверить ещё раз',
  'This device was removed from your account on another one.':
    'Это устройство убрали из аккаунта на другом устройстве.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Это не ссылка из письма Versaloom. Скопируйте ссылку целиком и вставьте ещё раз.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Песни пока нельзя открыть. Сначала войдите на устройстве, где они есть.',
  'Go on without the songs on the server?': 'Продолжить без песен на сервере?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'То, что уже не может открыть ни одно ваше устройство, останется закрытым навсегда. Песни на этом устройстве сохранятся.',
  'Go on': 'Дальше',
  'Your password closes the new key, so that your other devices can use it.':
    'Ваш пароль закрывает новый ключ шифрования, чтобы им могли пользоваться другие ваши устройства.',
  'Password of {email}': 'Пароль для {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Сервер этого компьютера не отправляет писем. Нажмите на письмо, чтобы открыть его ссылку.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Писем пока нет. Ссылка для нового пароля появится здесь, как только вы её запросите.',
  'Last seen {time}': 'В последний раз: {time}',
} satisfies Translations
