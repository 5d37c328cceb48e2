/*
 * Supplies the Czech wording for general interface texts that need no plural variants, such as
 * button labels, headings and notices about the program's state. Each English text maps directly
 * to one finished Czech string, with no placeholders to fill. Both the keys and the values are
 * plain data, checked against the shared translations type when the code is compiled.
 */
import type { Translations } from '../../messages.ts'

/**
 * The key is the English text itself, so case, full stops and the single "…" character are part of
 * it; three separate dots would make another key. A suffix such as "|general" or "|heading"
 * belongs to the key and must stay out of the Czech value: "Delete|general" gives just "Smazat".
 * Two keys may share a translation, as "Close" and "Dismiss|general" both give "Zavřít", so a
 * Czech value can't be traced back to a single key. Czech puts a space before the percent sign,
 * hence "100 %" against the English "100%". "satisfies" checks the object's shape while keeping
 * its exact keys in the inferred type.
 */
export default {
  Apply: 'Použít',
  Assign: 'Přiřadit',
  Cancel: 'Zrušit',
  Close: 'Zavřít',
  Continue: 'Pokračovat',
  Copied: 'Zkopírováno',
  Custom: 'Vlastní',
  Customised: 'Upraveno',
  'Decide later': 'Rozhodnout později',
  'Default (100%)': 'Výchozí (100 %)',
  'Delete|general': 'Smazat',
  'Dismiss|general': 'Zavřít',
  'General|heading': 'Obecné',
  Layouts: 'Rozvržení',
  'Loading chord library…': 'Načítání knihovny akordů…',
  Name: 'Název',
  'None|general': 'Žádné',
  Notifications: 'Upozornění',
  'Pin to sidebar': 'Připnout na stranu',
  'Reconnecting…': 'Obnovování spojení…',
  'Reset|general': 'Vrátit',
  Save: 'Uložit',
  Show: 'Zobrazit',
  Skip: 'Přeskočit',
  'Something went wrong. Please try again.': 'Něco se nepovedlo. Zkuste to znovu.',
  'System default|general': 'Podle systému',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Toto okno už se k Versaloom nedostane. Pokračujte tím, že Versaloom znovu otevřete.',
  '(unnamed)': '(bez názvu)',
  'Unpin sidebar': 'Odepnout postranní panel',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom minule neskončil správně. Kontrolují se písně…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Práce Versaloom se přerušila. Podívejte se, jestli se to povedlo, a když ne, zkuste to znovu.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom je zavřený. Toto okno bude pokračovat, až ho zase otevřete.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Knihovnu používá jiný program, takže se nic nezměnilo. Zkuste to za chvilku.',
} satisfies Translations
