import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '코드 {count}개', other: '코드 {count}개' },
  '{count} duplicates deleted.|maintenance': { other: '중복 {count}개를 삭제했습니다.' },
  '{count} files': { one: '파일 1개', other: '파일 {count}개' },
  '{count} files could not be imported': {
    one: '파일 1개를 가져올 수 없습니다',
    other: '파일 {count}개를 가져올 수 없습니다',
  },
  '{count} files skipped ({reason})': {
    one: '파일 {count}개 건너뜀 ({reason})',
    other: '파일 {count}개 건너뜀 ({reason})',
  },
  '{count} fingerings': { one: '운지 {count}개', other: '운지 {count}개' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '이 곡에서 사용하는 글꼴 1개가 아직 다운로드되지 않았습니다.',
    other: '이 곡에서 사용하는 글꼴 {count}개가 아직 다운로드되지 않았습니다.',
  },
  '{count} songs rated': { one: '곡 1개에 별점 매김', other: '곡 {count}개에 별점 매김' },
  '{count} songs|incoming shares': { other: '곡 {count}개' },
  '{count} songs|layout': { one: '곡 1개', other: '곡 {count}개' },
  '{failed} files failed.': { one: '파일 1개 실패.', other: '파일 {failed}개 실패.' },
  'Import {count} files': { one: '파일 1개 가져오기', other: '파일 {count}개 가져오기' },
  'Imported {count} chord fingerings successfully.': {
    one: '코드 핑거링 1개를 가져왔습니다.',
    other: '코드 핑거링 {count}개를 가져왔습니다.',
  },
  'Imported {count} songs.': { one: '곡 1개를 가져왔습니다.', other: '곡 {count}개를 가져왔습니다.' },
  'Include {count} deleted songs': { other: '삭제된 곡 {count}개 포함' },
  'Include {count} deleted songs from the backup': { other: '백업에서 삭제된 곡 {count}개 포함' },
  'Instrument applied to {count} songs.|backup': { other: '{count}곡에 악기를 적용했습니다.' },
  'Layout “{name}” applied to {count} songs': {
    one: '레이아웃 “{name}”을(를) 곡 1개에 적용함',
    other: '레이아웃 “{name}”을(를) 곡 {count}개에 적용함',
  },
} satisfies Translations
