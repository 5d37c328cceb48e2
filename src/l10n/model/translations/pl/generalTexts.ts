/*
 * Supplies Polish wording for short labels and messages used across the app, as a plain map from
 * English source text to one fixed string. None of these entries varies with a number, so a lookup
 * ends at the value itself.
 */
import type { Translations } from '../../messages.ts'

/**
 * A suffix after the bar, as in 'Delete|general', belongs to the key alone and does not appear in
 * the Polish value. Different keys may share a value: Close and 'Dismiss|general' both give
 * "Zamknij". The satisfies check tests the object against Translations while keeping its own
 * inferred type.
 */
export default {
  Apply: 'Zastosuj',
  Assign: 'Przypisz',
  Cancel: 'Anuluj',
  Close: 'Zamknij',
  Continue: 'Dalej',
  Copied: 'Skopiowano',
  Custom: 'Własne',
  Customised: 'Dostosowane',
  'Decide later': 'Zdecyduję później',
  'Default (100%)': 'Domyślnie (100%)',
  'Delete|general': 'Usuń',
  'Dismiss|general': 'Zamknij',
  'General|heading': 'Ogólne',
  Layouts: 'Układy',
  'Loading chord library…': 'Wczytywanie akordów…',
  Name: 'Nazwa',
  'None|general': 'Brak',
  Notifications: 'Powiadomienia',
  'Pin to sidebar': 'Przypnij do panelu bocznego',
  'Reconnecting…': 'Ponowne łączenie…',
  'Reset|general': 'Resetuj',
  Save: 'Zapisz',
  Show: 'Pokaż',
  Skip: 'Pomiń',
  'Something went wrong. Please try again.': 'Coś poszło nie tak. Spróbuj ponownie.',
  'System default|general': 'Domyślne systemu',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'To okno straciło łączność z Versaloom. Otwórz Versaloom ponownie, żeby kontynuować.',
  '(unnamed)': '(bez nazwy)',
  'Unpin sidebar': 'Odepnij panel boczny',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom nie został ostatnio poprawnie zamknięty. Sprawdzanie utworów…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Praca Versaloom została przerwana. Sprawdź, czy to się udało, a jeśli nie, spróbuj ponownie.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom jest zamknięty. To okno ruszy dalej, gdy go znów otworzysz.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Z biblioteki korzysta inny program, więc nic nie zmieniono. Spróbuj za chwilę.',
} satisfies Translations
