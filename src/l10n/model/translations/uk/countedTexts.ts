import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': {
    one: '{count} акорд',
    few: '{count} акорди',
    many: '{count} акордів',
    other: '{count} акорду',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Видалено {count} дублікат.',
    few: 'Видалено {count} дублікати.',
    many: 'Видалено {count} дублікатів.',
    other: 'Видалено {count} дубліката.',
  },
  '{count} files': {
    one: '{count} файл',
    few: '{count} файли',
    many: '{count} файлів',
    other: '{count} файлів',
  },
  '{count} files could not be imported': {
    one: 'Не вдалося імпортувати {count} файл',
    few: 'Не вдалося імпортувати {count} файли',
    many: 'Не вдалося імпортувати {count} файлів',
    other: 'Не вдалося імпортувати {count} файлів',
  },
  '{count} files skipped ({reason})': {
    one: '{count} файл пропущено ({reason})',
    few: '{count} файли пропущено ({reason})',
    many: '{count} файлів пропущено ({reason})',
    other: '{count} файлу пропущено ({reason})',
  },
  '{count} fingerings': {
    one: '{count} аплікатура',
    few: '{count} аплікатури',
    many: '{count} аплікатур',
    other: '{count} аплікатури',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} шрифт, який використовує ця пісня, ще не завантажено.',
    few: '{count} шрифти, які використовує ця пісня, ще не завантажено.',
    many: '{count} шрифтів, які використовує ця пісня, ще не завантажено.',
    other: '{count} шрифтів, які використовує ця пісня, ще не завантажено.',
  },
  '{count} songs rated': {
    one: 'Оцінено {count} пісню',
    few: 'Оцінено {count} пісні',
    many: 'Оцінено {count} пісень',
    other: 'Оцінено {count} пісень',
  },
  '{count} songs|incoming shares': {
    one: '{count} пісня',
    few: '{count} пісні',
    many: '{count} пісень',
    other: '{count} пісні',
  },
  '{count} songs|layout': {
    one: '{count} пісня',
    few: '{count} пісні',
    many: '{count} пісень',
    other: '{count} пісні',
  },
  '{failed} files failed.': {
    one: '{failed} файл не вдалося.',
    few: '{failed} файли не вдалося.',
    many: '{failed} файлів не вдалося.',
    other: '{failed} файлів не вдалося.',
  },
  'Import {count} files': {
    one: 'Імпорт {count} файлу',
    few: 'Імпорт {count} файлів',
    many: 'Імпорт {count} файлів',
    other: 'Імпорт {count} файлів',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Успішно імпортовано {count} аплікатуру акорду.',
    few: 'Успішно імпортовано {count} аплікатури акордів.',
    many: 'Успішно імпортовано {count} аплікатур акордів.',
    other: 'Успішно імпортовано {count} аплікатури акордів.',
  },
  'Imported {count} songs.': {
    one: 'Імпортовано {count} пісню.',
    few: 'Імпортовано {count} пісні.',
    many: 'Імпортовано {count} пісень.',
    other: 'Імпортовано {count} пісні.',
  },
  'Include {count} deleted songs': {
    one: 'Включити {count} видалену пісню',
    few: 'Включити {count} видалені пісні',
    many: 'Включити {count} видалених пісень',
    other: 'Включити {count} видаленої пісні',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Включити {count} видалену пісню з резервної копії',
    few: 'Включити {count} видалені пісні з резервної копії',
    many: 'Включити {count} видалених пісень з резервної копії',
    other: 'Включити {count} видаленої пісні з резервної копії',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Інструмент застосовано до {count} пісні.',
    few: 'Інструмент застосовано до {count} пісень.',
    many: 'Інструмент застосовано до {count} пісень.',
    other: 'Інструмент застосовано до {count} пісні.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Макет “{name}” застосовано до {count} пісні',
    few: 'Макет “{name}” застосовано до {count} пісень',
    many: 'Макет “{name}” застосовано до {count} пісень',
    other: 'Макет “{name}” застосовано до {count} пісень',
  },
} satisfies Translations
