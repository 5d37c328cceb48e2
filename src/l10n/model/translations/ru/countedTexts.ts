import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': {
    one: '{count} аккорд',
    few: '{count} аккорда',
    many: '{count} аккордов',
    other: '{count} аккорда',
  },
  '{count} duplicates deleted.|maintenance': {
    one: 'Удалён {count} дубликат.',
    few: 'Удалено {count} дубликата.',
    many: 'Удалено {count} дубликатов.',
    other: 'Удалено {count} дубликата.',
  },
  '{count} files': {
    one: '{count} файл',
    few: '{count} файла',
    many: '{count} файлов',
    other: '{count} файлов',
  },
  '{count} files could not be imported': {
    one: '{count} файл не удалось импортировать',
    few: '{count} файла не удалось импортировать',
    many: '{count} файлов не удалось импортировать',
    other: '{count} файла не удалось импортировать',
  },
  '{count} files skipped ({reason})': {
    one: 'Пропущен {count} файл ({reason})',
    few: 'Пропущено {count} файла ({reason})',
    many: 'Пропущено {count} файлов ({reason})',
    other: 'Пропущено {count} файла ({reason})',
  },
  '{count} fingerings': {
    one: '{count} аппликатура',
    few: '{count} аппликатуры',
    many: '{count} аппликатур',
    other: '{count} аппликатуры',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} шрифт, используемый этой песней, ещё не загружен.',
    few: '{count} шрифта, используемых этой песней, ещё не загружены.',
    many: '{count} шрифтов, используемых этой песней, ещё не загружены.',
    other: '{count} шрифтов, используемых этой песней, ещё не загружены.',
  },
  '{count} songs rated': {
    one: 'Оценена {count} песня',
    few: 'Оценено песен: {count}',
    many: 'Оценено песен: {count}',
    other: 'Оценено песен: {count}',
  },
  '{count} songs|incoming shares': {
    one: '{count} песня',
    few: '{count} песни',
    many: '{count} песен',
    other: '{count} песни',
  },
  '{count} songs|layout': {
    one: '{count} песня',
    few: '{count} песни',
    many: '{count} песен',
    other: '{count} песни',
  },
  '{failed} files failed.': {
    one: '{failed} файл не удался.',
    few: '{failed} файла не удалось.',
    many: '{failed} файлов не удалось.',
    other: '{failed} файла не удалось.',
  },
  'Import {count} files': {
    one: 'Импорт {count} файла',
    few: 'Импорт {count} файлов',
    many: 'Импорт {count} файлов',
    other: 'Импорт {count} файлов',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Импортирована {count} аппликатура аккорда.',
    few: 'Импортировано {count} аппликатуры аккордов.',
    many: 'Импортировано {count} аппликатур аккордов.',
    other: 'Импортировано {count} аппликатуры аккордов.',
  },
  'Imported {count} songs.': {
    one: 'Импортирована {count} песня.',
    few: 'Импортировано {count} песни.',
    many: 'Импортировано {count} песен.',
    other: 'Импортировано {count} песни.',
  },
  'Include {count} deleted songs': {
    one: 'Включить {count} удалённую песню',
    few: 'Включить {count} удалённые песни',
    many: 'Включить {count} удалённых песен',
    other: 'Включить {count} удалённой песни',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Включить {count} удалённую песню из резервной копии',
    few: 'Включить {count} удалённые песни из резервной копии',
    many: 'Включить {count} удалённых песен из резервной копии',
    other: 'Включить {count} удалённой песни из резервной копии',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Инструмент применён к {count} песне.',
    few: 'Инструмент применён к {count} песням.',
    many: 'Инструмент применён к {count} песням.',
    other: 'Инструмент применён к {count} песни.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Макет «{name}» применён к {count} песне',
    few: 'Макет «{name}» применён к {count} песням',
    many: 'Макет «{name}» применён к {count} песням',
    other: 'Макет «{name}» применён к {count} песням',
  },
} satisfies Translations
