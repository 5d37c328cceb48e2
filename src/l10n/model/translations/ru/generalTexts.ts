/*
 * Supplies the Russian wording for general interface texts as one default-exported object, keyed
 * by the English text, with no logic or state of its own.
 */
import type { Translations } from '../../messages.ts'

/**
 * A property key matches only character for character, so changing the English wording, the single
 * "…" character or a final full stop makes a different key. The part after the bar, as in
 * 'General|heading' or 'Delete|general', belongs to the key and stays out of the Russian value.
 * Different keys may share a translation: Close and 'Dismiss|general' both give 'Закрыть'.
 * `satisfies` checks the object against Translations at compile time while keeping its own
 * inferred type, which an annotation would replace.
 */
export default {
  Apply: 'Применить',
  Assign: 'Назначить',
  Cancel: 'Отмена',
  Close: 'Закрыть',
  Continue: 'Дальше',
  Copied: 'Скопировано',
  Custom: 'Свои',
  Customised: 'Изменено',
  'Decide later': 'Решить позже',
  'Default (100%)': 'Стандартно (100%)',
  'Delete|general': 'Удалить',
  'Dismiss|general': 'Закрыть',
  'General|heading': 'Общие',
  Layouts: 'Макеты',
  'Loading chord library…': 'Загрузка библиотеки аккордов…',
  Name: 'Название',
  'None|general': 'Нет',
  Notifications: 'Уведомления',
  'Pin to sidebar': 'Закрепить сбоку',
  'Reconnecting…': 'Восстановление связи…',
  'Reset|general': 'Сбросить',
  Save: 'Сохранить',
  Show: 'Показать',
  Skip: 'Пропустить',
  'Something went wrong. Please try again.': 'Что-то пошло не так. Попробуйте ещё раз.',
  'System default|general': 'Как в системе',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Это окно потеряло связь с Versaloom. Откройте Versaloom снова, чтобы продолжить.',
  '(unnamed)': '(без названия)',
  'Unpin sidebar': 'Открепить боковую панель',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'В прошлый раз Versaloom завершился неправильно. Проверка песен…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Работа Versaloom прервалась. Проверьте, удалось ли это, и если нет, попробуйте ещё раз.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom закрыт. Это окно продолжит работу, когда вы снова его откроете.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Библиотекой пользуется другая программа, поэтому ничего не изменено. Попробуйте через минуту.',
} satisfies Translations
