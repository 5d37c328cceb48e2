import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} 个和弦', other: '{count} 个和弦' },
  '{count} duplicates deleted.|maintenance': { other: '已删除 {count} 个重复项。' },
  '{count} files': { one: '1 个文件', other: '{count} 个文件' },
  '{count} files could not be imported': { one: '1 个文件无法导入', other: '{count} 个文件无法导入' },
  '{count} files skipped ({reason})': {
    one: '已跳过 {count} 个文件（{reason}）',
    other: '已跳过 {count} 个文件（{reason}）',
  },
  '{count} fingerings': { one: '{count} 个指法', other: '{count} 个指法' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '此歌曲使用的 1 个字体尚未下载。',
    other: '此歌曲使用的 {count} 个字体尚未下载。',
  },
  '{count} songs rated': { one: '已为 1 首歌曲评分', other: '已为 {count} 首歌曲评分' },
  '{count} songs|incoming shares': { other: '{count} 首歌曲' },
  '{count} songs|layout': { one: '1 首歌曲', other: '{count} 首歌曲' },
  '{failed} files failed.': { one: '1 个文件失败。', other: '{failed} 个文件失败。' },
  'Import {count} files': { one: '导入 1 个文件', other: '导入 {count} 个文件' },
  'Imported {count} chord fingerings successfully.': {
    one: '已成功导入 1 个和弦指法。',
    other: '已成功导入 {count} 个和弦指法。',
  },
  'Imported {count} songs.': { one: '已导入 1 首歌曲。', other: '已导入 {count} 首歌曲。' },
  'Include {count} deleted songs': { other: '包含 {count} 首已删除的歌曲' },
  'Include {count} deleted songs from the backup': { other: '从备份中包含 {count} 首已删除的歌曲' },
  'Instrument applied to {count} songs.|backup': { other: '已将乐器应用于 {count} 首歌曲。' },
  'Layout “{name}” applied to {count} songs': {
    one: '已将布局“{name}”应用到 1 首歌曲',
    other: '已将布局“{name}”应用到 {count} 首歌曲',
  },
} satisfies Translations
