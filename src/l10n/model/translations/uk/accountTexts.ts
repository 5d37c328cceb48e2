/*
 * Supplies the Ukrainian wording for account texts: sign-up, sign-in, password change and reset,
 * account deletion and restoring, and unlocking encrypted cloud data. It is a flat table from
 * English sentence to translation, with no logic or state of its own. Values such as addresses and
 * dates appear as names in braces, which each translation repeats exactly as its key spells them.
 * Related messages are separate entries that repeat the same facts, so a change to one of those
 * facts has to be carried through several of them.
 */
import type { Translations } from '../../messages.ts'

/**
 * Editing an English key creates a different entry, so the key has to change together with the
 * text that refers to it. The password rule is spelled out in several entries, with 6 as the
 * minimum length, and the 30-day deletion period is written into the text as well; neither number
 * is a placeholder. {date} sits where Ukrainian wants the genitive, as in 'Після {date}', so "5
 * травня" reads correctly there. 'Last seen {time}' becomes 'Востаннє: {time}', where the colon
 * spares the inserted value any inflection. Two keys may share one translation, but a repeated key
 * is a TypeScript error.
 */
export default {
  'A reset will not unlock your cloud library': 'Новий пароль не відкриє бібліотеку у хмарі',
  Account: 'Акаунт',
  'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.':
    'Акаунт створено! На адресу {email} надіслано лист із посиланням. Відкрийте його, а потім увійдіть.',
  'Account restored. Welcome back!': 'Акаунт відновлено. Раді бачити вас знову!',
  'Account scheduled for deletion on {date}. Sign in any time before then to restore.':
    'Акаунт буде видалено {date}. Щоб відновити його, увійдіть до цього дня.',
  'Address confirmed. Continue on the device where you requested the confirmation.':
    'Адресу підтверджено. Продовжте на пристрої, де створюєте акаунт.',
  'Address confirmed. Please sign in.': 'Адресу підтверджено. Увійдіть.',
  'Already have an account? Sign in': 'Вже є акаунт? Увійдіть',
  'An account with this email address already exists. Sign in with it instead.':
    'Акаунт із цією адресою вже є. Увійдіть у нього.',
  'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.':
    'Щонайменше 6 символів, серед них мала літера, велика літера, цифра та спеціальний символ, наприклад !@#$%.',
  'Back to Sign In': 'Назад до входу',
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'Одразу блокує й акаунт: він більше не зможе з’єднатися з вами, щось надіслати чи додати вас до гурту',
  'Change password': 'Змінити пароль',
  'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.':
    'Зміна пароля завершить сеанси на інших пристроях. Бібліотека там залишиться, потрібно буде лише увійти з новим паролем.',
  'Check Your Email': 'Перевірте пошту',
  'Choose a new password for your Sync account.': 'Придумайте новий пароль для акаунта синхронізації.',
  'Confirm new password': 'Повторіть новий пароль',
  'Connection timed out. Please try again.': 'Сервер не відповів вчасно. Спробуйте ще раз.',
  'Could not reach the server. Check your internet connection.':
    'Сервер недоступний. Перевірте з’єднання з інтернетом.',
  'Create Account': 'Створити акаунт',
  'Current password': 'Поточний пароль',
  'Delete account': 'Видалити акаунт',
  'Delete my account': 'Видалити мій акаунт',
  'Delete this account?': 'Видалити цей акаунт?',
  Email: 'Ел. пошта',
  'Enter your email first.': 'Спершу введіть ел. пошту.',
  'Enter your password to unlock your encrypted cloud data.':
    'Введіть пароль, щоб відкрити зашифровані дані у хмарі.',
  'Forgot password?': 'Забули пароль?',
  'Hide password': 'Сховати пароль',
  'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.':
    'Захищене сховище цього пристрою тимчасово недоступне. Перезапустіть застосунок і спробуйте ще раз.',
  'New password': 'Новий пароль',
  'No account? Sign up': 'Немає акаунта? Створіть',
  'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.':
    'Листа немає? Спершу загляньте у спам. Потім надішліть ще раз або виправте адресу, якщо в ній помилка.',
  Password: 'Пароль',
  'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.':
    'Пароль змінено. Бібліотеку не довелося шифрувати заново, тож це тривало кілька секунд. На інших пристроях увійдіть із новим паролем.',
  'Password is too short (minimum 6 characters).': 'Пароль закороткий (щонайменше 6 символів).',
  'Password reset email sent. Check your inbox.': 'Лист для скидання пароля надіслано. Перевірте пошту.',
  'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.':
    'Пароль заслабкий: потрібно щонайменше 6 символів, серед них мала літера, велика літера, цифра та спеціальний символ.',
  'Password updated. You can now sign in with the new password.': 'Пароль змінено. Тепер можна увійти з ним.',
  'Please confirm your email address first.': 'Спершу підтвердьте адресу ел. пошти.',
  'Please enter your password to unlock encrypted cloud data.':
    'Введіть пароль, щоб відкрити зашифровані дані у хмарі.',
  'Please sign in to your Versaloom account first.': 'Спершу увійдіть у свій акаунт Versaloom.',
  'Recovery link is missing a valid code.': 'У посиланні для відновлення немає дійсного коду.',
  'Restore my account': 'Відновити акаунт',
  'Restore your account?': 'Відновити акаунт?',
  'Save password': 'Зберегти пароль',
  'Schedule your account for permanent deletion': 'Запланувати остаточне видалення акаунта',
  'Secure connection failed (SSL error). Check your network.':
    'Не вдалося встановити безпечне з’єднання (помилка SSL). Перевірте мережу.',
  'Send email again': 'Надіслати ще раз',
  'Send reset email': 'Надіслати лист',
  'Set a new password': 'Новий пароль',
  'Show password': 'Показати пароль',
  'Sign In': 'Увійти',
  'Sign out': 'Вийти',
  'Sign out?': 'Вийти?',
  'Sign out and let it proceed': 'Вийти й дати видалити',
  'Sign-in link confirmed.': 'Посилання для входу підтверджено.',
  "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.":
    'Після виходу з цього пристрою зникнуть сеанс і ключ шифрування. Щоб синхронізувати бібліотеку, доведеться увійти знову.',
  'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}':
    'Не вдалося створити акаунт: сервер не відповідає. Спробуйте трохи пізніше або напишіть на {supportEmail}',
  'The current password is incorrect.': 'Поточний пароль неправильний.',
  'The new password does not meet these requirements yet.': 'Новий пароль ще не відповідає цим вимогам.',
  'The new password must be different from the current one.': 'Новий пароль має відрізнятися від поточного.',
  'The passwords do not match.': 'Паролі не збігаються.',
  'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.':
    'Сервер вимагає увійти заново, перш ніж прийняти новий пароль, тож нічого не змінено. Напишіть на {supportEmail}.',
  'This account was set up by a newer version of Versaloom. Please update the app.':
    'Цей акаунт створено в новішій версії Versaloom. Оновіть застосунок.',
  'This link has expired. Request a new confirmation email.': 'Посилання застаріло. Попросіть новий лист.',
  'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.':
    'Цей пароль не відкриває ваші зашифровані дані у хмарі. Нічого не змінено. Спробуйте пароль, який діяв під час останньої синхронізації пісень.',
  'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.':
    'Це посилання недійсне або вже використане. Попросіть новий лист і відкрийте найновіше посилання один раз.',
  'This reset link was requested on another device. Open it there, or request a new one here.':
    'Це посилання замовили на іншому пристрої. Відкрийте його там або попросіть нове тут.',
  'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.':
    'Акаунт буде остаточно видалено через 30 днів. До того часу можна увійти й відновити його або написати на {supportEmail}. Після {date} ваші пісні, сет-листи, гурти, власні акорди й дані тарифу назавжди зникнуть із наших серверів.',
  'Too many attempts. Please wait a moment.|sign-in': 'Забагато спроб. Зачекайте трохи.',
  'Type your email ({email}) to confirm deletion.': 'Щоб підтвердити, введіть свою ел. пошту ({email}).',
  'We sent the confirmation link to {email} again.': 'Посилання знову надіслано на {email}.',
  'Wrong email or password.': 'Неправильна ел. пошта або пароль.',
  'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.':
    'У цих гуртах є й інші учасники. Виберіть для кожного нового власника. Гурти, які належать лише вам, буде видалено разом з акаунтом.',
  'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.':
    'На цьому пристрої сеанс завершено. Так буває, коли пароль змінили деінде. Увійдіть знову з поточним паролем.',
  'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.':
    'Ваш акаунт буде видалено {date}. Відновіть його зараз, щоб зберегти всі дані, або вийдіть і дайте його видалити.',
  'Your email is already confirmed — you are all set.': 'Вашу адресу вже підтверджено. Усе готово.',
  'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.':
    'Зашифровані дані у хмарі відкрито лише на цей сеанс: ключ шифрування не вдалося зберегти на пристрої. Після наступного запуску знову потрібен буде пароль.',
  'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?':
    'Пісні шифруються вашим паролем, перш ніж залишити пристрій, тож без нього їх не відкриє ніхто, навіть ми. Скидання поверне вам акаунт, але те, що вже у хмарі, залишиться закритим, доки ви не увійдете на пристрої, де ще є ключ шифрування. Надіслати лист для скидання?',
  "You've been signed out": 'Ви вийшли з акаунта',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'З акаунтом можна ділитися піснями та грати в гурті. Він існує лише на цьому комп’ютері: інші комп’ютери й телефони його не бачать.',
  'With an account your library is on all of your devices, and you can share songs with others.':
    'З акаунтом ваша бібліотека є на всіх пристроях, і ви можете ділитися піснями.',
  'Mails of this computer': 'Листи цього комп’ютера',
  'Link from an email': 'Посилання з листа',
  'If the link in an email does not open Versaloom, copy it and paste it here.':
    'Якщо посилання з листа не відкриває Versaloom, скопіюйте його та вставте сюди.',
  'Open link': 'Відкрити посилання',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Цей акаунт існує лише на цьому комп’ютері: інші комп’ютери й телефони його не бачать.',
  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.':
    'Пісні, теги й макети шифруються, перш ніж залишити цей пристрій. Сервер може прочитати сет-листи, нотатки й те, чим ви ділитеся.',
  'How bandmates and friends see you.': 'Таким вас бачать гурт і друзі.',
  'Enter password': 'Ввести пароль',
  'Go on without them': 'Продовжити без них',
  'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.':
    'Ваш новий пароль ще не відкриває пісні на сервері. Увійдіть із ним на пристрої, де вони є, і тоді вони відкриються тут самі.',
  'Add this device again': 'Додати цей пристрій знову',
  'Look again': 'Перевірити ще раз',
  'This device was removed from your account on another one.':
    'Цей пристрій вилучено з акаунта на іншому пристрої.',
  'This is no link from an email of Versaloom. Copy the whole link and paste it again.':
    'Це не посилання з листа Versaloom. Скопіюйте посилання повністю та вставте ще раз.',
  'The songs cannot be opened yet. Sign in on a device that has them first.':
    'Пісні ще не можна відкрити. Спершу увійдіть на пристрої, де вони є.',
  'Go on without the songs on the server?': 'Продовжити без пісень на сервері?',
  'What no device of yours can open any more stays closed for good. The songs on this device are kept.':
    'Те, чого вже не може відкрити жоден ваш пристрій, залишиться закритим назавжди. Пісні на цьому пристрої залишаються.',
  'Go on': 'Далі',
  'Your password closes the new key, so that your other devices can use it.':
    'Ваш пароль закриває новий ключ шифрування, щоб ним могли користуватися інші ваші пристрої.',
  'Password of {email}': 'Пароль для {email}',
  'The server of this computer sends no mails. Press one to open its link.':
    'Сервер цього комп’ютера не надсилає листів. Натисніть на лист, щоб відкрити його посилання.',
  'No mails yet. A link to choose a new password appears here once you have asked for it.':
    'Листів ще немає. Посилання для нового пароля з’явиться тут, щойно ви його попросите.',
  'Last seen {time}': 'Востаннє: {time}',
} satisfies Translations
