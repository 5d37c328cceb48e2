import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { other: '{count} コード' },
  '{count} duplicates deleted.|maintenance': { other: '{count} 件の重複を削除しました。' },
  '{count} files': { one: '1ファイル', other: '{count}ファイル' },
  '{count} files could not be imported': {
    one: '1 件のファイルをインポートできませんでした',
    other: '{count} 件のファイルをインポートできませんでした',
  },
  '{count} files skipped ({reason})': { other: '{count} 件のファイルをスキップしました（{reason}）' },
  '{count} fingerings': { other: '{count} 個の押さえ方' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: 'この曲で使用されているフォントが 1 つまだダウンロードされていません。',
    other: 'この曲で使用されているフォントが {count} つまだダウンロードされていません。',
  },
  '{count} songs rated': { one: '1 曲を評価しました', other: '{count} 曲を評価しました' },
  '{count} songs|incoming shares': { other: '{count} 曲' },
  '{count} songs|layout': { one: '曲 1 件', other: '曲 {count} 件' },
  '{failed} files failed.': {
    one: '1 件のファイルが失敗しました。',
    other: '{failed} 件のファイルが失敗しました。',
  },
  'Import {count} files': { one: '1ファイルをインポート', other: '{count}ファイルをインポート' },
  'Imported {count} chord fingerings successfully.': {
    one: 'コードフィンガリング 1 件を正常にインポートしました。',
    other: 'コードフィンガリング {count} 件を正常にインポートしました。',
  },
  'Imported {count} songs.': {
    one: '曲 1 件をインポートしました。',
    other: '曲 {count} 件をインポートしました。',
  },
  'Include {count} deleted songs': { other: '削除した曲 {count} 件を含める' },
  'Include {count} deleted songs from the backup': { other: 'バックアップから削除した曲 {count} 件を含める' },
  'Instrument applied to {count} songs.|backup': { other: '{count} 曲に楽器を適用しました。' },
  'Layout “{name}” applied to {count} songs': {
    one: 'レイアウト「{name}」を 1 曲に適用しました',
    other: 'レイアウト「{name}」を {count} 曲に適用しました',
  },
} satisfies Translations
