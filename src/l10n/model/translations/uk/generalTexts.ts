/*
 * Ukrainian wording for labels and messages that are not tied to one feature, keyed by the English
 * text. A part after a bar in a key, as in "Delete|general", tells apart uses of the same English
 * word and has no counterpart in the value.
 */
import type { Translations } from '../../messages.ts'

/**
 * satisfies checks the object against Translations but keeps its own literal type. A key has to
 * match the English source character for character, including the single ellipsis character in
 * "Reconnecting…"; editing the Ukrainian side alone is harmless to lookup. Values use the
 * typographic apostrophe, as in "зв’язку", so it doesn't end the single-quoted string.
 */
export default {
  Apply: 'Застосувати',
  Assign: 'Призначити',
  Cancel: 'Скасувати',
  Close: 'Закрити',
  Continue: 'Далі',
  Copied: 'Скопійовано',
  Custom: 'Власні',
  Customised: 'Змінено',
  'Decide later': 'Вирішити пізніше',
  'Default (100%)': 'Стандартно (100%)',
  'Delete|general': 'Видалити',
  'Dismiss|general': 'Закрити',
  'General|heading': 'Загальні',
  Layouts: 'Макети',
  'Loading chord library…': 'Завантаження бібліотеки акордів…',
  Name: 'Назва',
  'None|general': 'Немає',
  Notifications: 'Сповіщення',
  'Pin to sidebar': 'Закріпити збоку',
  'Reconnecting…': 'Відновлення зв’язку…',
  'Reset|general': 'Скинути',
  Save: 'Зберегти',
  Show: 'Показати',
  Skip: 'Пропустити',
  'Something went wrong. Please try again.': 'Щось пішло не так. Спробуйте ще раз.',
  'System default|general': 'Як у системі',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Це вікно втратило зв’язок із Versaloom. Відкрийте Versaloom знову, щоб продовжити.',
  '(unnamed)': '(без назви)',
  'Unpin sidebar': 'Відкріпити бічну панель',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Минулого разу Versaloom завершився неправильно. Перевірка пісень…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Роботу Versaloom перервано. Перевірте, чи це вдалося, а якщо ні, спробуйте ще раз.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom закрито. Це вікно продовжить, коли ви знову його відкриєте.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Бібліотекою користується інша програма, тож нічого не змінено. Спробуйте за мить.',
} satisfies Translations
