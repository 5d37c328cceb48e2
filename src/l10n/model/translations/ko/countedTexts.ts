/*
 * Supplies the Korean wording for messages that carry a number or another value filled in at run
 * time. The English message is the lookup key, and the value is either one Korean template or an
 * object holding several forms of it. Names in braces are slots that the finished text fills, so
 * key and value are tied together by those names. Nothing runs here: the module exports one
 * constant object, and the closing `satisfies` checks it against `Translations` at compile time
 * while the object keeps its own inferred type. The type import leaves no trace at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Korean nouns keep their form after a number, so one template often suffices: with count 3, 'Tag
 * {count} songs' reads '곡 3개에 태그 달기'. Several `one` forms write 1 instead of {count}, so they are
 * right for exactly 1 and no other number. `zero` replaces the sentence where a 0 would read
 * badly, as in '별점 없음'. The status entry is keyed by red, yellow and green instead. Each object
 * has `other` for the remaining values. Slots may change order, as {total} before {count}, but
 * must keep their spelling. 을(를) follows names whose last sound is unknown; the counter 개 fixes
 * its own particle.
 */
export default {
  'Added {count} songs from {sender}.': '{sender} 님이 보낸 곡 {count}개를 추가했습니다.',
  'Added {count} songs to {title}': '곡 {count}개를 “{title}”에 추가했습니다',
  'Added setlist "{setlistName}" with {count} songs from {sender}.':
    '{sender} 님이 보낸 셋리스트 “{setlistName}”(곡 {count}개)을 추가했습니다.',
  'At least {count} stars': '별 {count}개 이상',
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    '밴드 곡 {count}개가 아직 이 기기에 동기화되지 않아 인쇄되지 않습니다. 동기화하거나 밴드 멤버에게 앱을 열어 달라고 하세요.',
  '{count} beats': '{count}박',
  '{count} changes are waiting to be synced. They stay on this device only until you sync.':
    '변경 {count}개가 동기화를 기다립니다. 동기화할 때까지는 이 기기에만 있습니다.',
  '{count} changes could not be uploaded.': '변경 {count}개를 올리지 못했습니다.',
  '{count} more came from a backup made on {backupDate}.':
    '{backupDate}에 만든 백업에서 {count}개를 더 가져왔습니다.',
  '{count} of {total} songs were saved.': '곡 {total}개 중 {count}개를 살렸습니다.',
  '{count} songs were saved.': '곡 {count}개를 살렸습니다.',
  '{count} chords': { one: '코드 {count}개', other: '코드 {count}개' },
  '{count} duplicates deleted.|maintenance': { other: '중복 {count}개를 삭제했습니다.' },
  '{count} files': { one: '파일 1개', other: '파일 {count}개' },
  '{count} files could not be imported': {
    one: '파일 1개를 가져올 수 없습니다',
    other: '파일 {count}개를 가져올 수 없습니다',
  },
  '{count} files differ between your devices': '기기마다 다른 파일이 {count}개 있습니다',
  '{count} files skipped ({reason})': {
    one: '파일 {count}개 건너뜀 ({reason})',
    other: '파일 {count}개 건너뜀 ({reason})',
  },
  '{count} fingerings': { one: '운지 {count}개', other: '운지 {count}개' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '이 곡에서 사용하는 글꼴 1개가 아직 다운로드되지 않았습니다.',
    other: '이 곡에서 사용하는 글꼴 {count}개가 아직 다운로드되지 않았습니다.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    '항목 {count}개가 이제 이 계정에 속하지만, 이 기기는 받기 전용이라 아무것도 올리지 않았습니다. 동기화 설정에서 방향을 바꾸세요.',
  "{count} items on this device aren't on the server.": '이 기기의 항목 {count}개가 서버에 없습니다.',
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    '이 기기의 항목 {count}개는 방금 로그인한 계정이 아닌 다른 계정의 것입니다. 어떻게 할까요?',
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    '이 기기의 항목 {count}개는 기기 백업에서 돌아온 것이고 한 번도 동기화되지 않았습니다. 방금 로그인한 계정에 올릴까요?',
  '{count} items re-queued for the next sync.': '항목 {count}개를 다음 동기화 때 다시 보냅니다.',
  '{count} library items cannot be opened on this device':
    '보관함 항목 {count}개를 이 기기에서 열 수 없습니다',
  '{count} deleted songs are back: another device had changed them.':
    '삭제한 곡 {count}개가 돌아왔습니다. 다른 기기에서 바꾼 곡입니다.',
  '{count} of 5 stars': { zero: '별점 없음', other: '별 5개 중 {count}개' },
  '{count} sheets are not on this device and stayed behind.':
    '악보 {count}개는 이 기기에 없어 함께 가지 않았습니다.',
  '{count} songs archived': '곡 {count}개를 아카이브했습니다',
  "{count} songs are in the trash and won't be printed — restore them to include them.":
    '곡 {count}개가 휴지통에 있어 인쇄되지 않습니다. 함께 인쇄하려면 복원하세요.',
  '{count} songs deleted': '곡 {count}개를 삭제했습니다',
  '{count} songs have unsaved changes. What would you like to do?':
    '곡 {count}개에 저장하지 않은 변경이 있습니다. 어떻게 할까요?',
  '{count} songs cannot be played here and were passed over.':
    '곡 {count}개는 여기서 연주할 수 없어 건너뛰었습니다.',
  '{count} songs rated': { one: '곡 1개에 별점 매김', other: '곡 {count}개에 별점 매김' },
  '{count} songs restored': '곡 {count}개를 복원했습니다',
  '{count} songs unarchived': '곡 {count}개의 아카이브를 해제했습니다',
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    '그동안 곡 {count}개가 다른 곳에서 바뀌었습니다. 그 내용은 그대로 두고, 여기서 고친 내용은 충돌 사본으로 새 곡에 남겼습니다.',
  '{count} songs will be affected': { zero: '맞는 곡 없음', other: '곡 {count}개에 적용' },
  'Status of {count} songs changed': '곡 {count}개의 상태를 바꿨습니다',
  '“{name}” added to {count} songs': '“{name}”을(를) 곡 {count}개에 달았습니다',
  '“{name}” removed from {count} songs': '“{name}”을(를) 곡 {count}개에서 뗐습니다',
  '{count} songs|incoming shares': { other: '곡 {count}개' },
  '{count} songs|layout': { one: '곡 1개', other: '곡 {count}개' },
  "{count} temporary changes were reset to the server's state.":
    '임시 변경 {count}개를 서버 상태로 되돌렸습니다.',
  'Delete {count} items on this device? This cannot be undone.':
    '이 기기에서 항목 {count}개를 삭제할까요? 되돌릴 수 없습니다.',
  'Deleted {count} items on this device.': '이 기기에서 항목 {count}개를 삭제했습니다.',
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?':
    '같은 Wi-Fi의 {deviceName}에 이 기기용 파일이 {count}개 있습니다. 복사할까요?',
  '{failed} files failed.': { one: '파일 1개 실패.', other: '파일 {failed}개 실패.' },
  'Import {count} files': { one: '파일 1개 가져오기', other: '파일 {count}개 가져오기' },
  'Imported {count} chord fingerings successfully.': {
    one: '코드 핑거링 1개를 가져왔습니다.',
    other: '코드 핑거링 {count}개를 가져왔습니다.',
  },
  'Imported {count} songs.': { one: '곡 1개를 가져왔습니다.', other: '곡 {count}개를 가져왔습니다.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: '셋리스트 “{name}”을(를) 가져왔습니다.',
    other: '셋리스트 “{name}”(곡 {count}개)을 가져왔습니다.',
  },
  'Include {count} deleted songs': { other: '삭제된 곡 {count}개 포함' },
  'Include {count} deleted songs from the backup': { other: '백업에서 삭제된 곡 {count}개 포함' },
  'Instrument applied to {count} songs.|backup': { other: '{count}곡에 악기를 적용했습니다.' },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    '동기화한 지 한참 되었습니다. 변경 {count}개가 아직 이 기기에만 있습니다. 동기화하면 안전합니다.',
  'Layout “{name}” applied to {count} songs': {
    one: '레이아웃 “{name}”을(를) 곡 1개에 적용함',
    other: '레이아웃 “{name}”을(를) 곡 {count}개에 적용함',
  },
  'Please wait {count} more seconds before asking for another email.':
    '이메일을 다시 요청하려면 {count}초 더 기다리세요.',
  'Report sent — {count} attachments could not be uploaded.':
    '신고를 보냈지만 첨부 파일 {count}개를 올리지 못했습니다.',
  '{seconds} seconds': '{seconds}초',
  'Sent to {count} musicians.': '연주자 {count}명에게 보냈습니다.',
  'Synced audio: {count} files ({size})': {
    zero: '동기화한 오디오: 없음({size})',
    other: '동기화한 오디오: 파일 {count}개({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?':
    '이 항목 {count}개는 이 기기에 있지만 서버에는 없습니다. 어떻게 할까요?',
  'Tag {count} songs': '곡 {count}개에 태그 달기',
  'Uploaded {count} items to the server.': '항목 {count}개를 서버에 올렸습니다.',
  '{upToDate} of {total} devices up to date': '기기 {total}대 중 {upToDate}대가 최신입니다',
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    'Wi-Fi 동기화로 파일 {count}개를 이 기기에 저장하지 못했습니다. 빈 공간이 충분한지, Versaloom이 문서 폴더에 쓸 수 있는지 확인하세요.',
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    'Wi-Fi 동기화로 파일 {count}개를 복사하는 중에 다른 기기와 연결이 끊겼습니다. 두 기기를 같은 Wi-Fi에 두고, 다른 기기에서 Versaloom을 연 채로 다시 시도하세요.',
  'Workflow status: {status}': {
    red: '준비 상태: 빨강',
    yellow: '준비 상태: 노랑',
    green: '준비 상태: 초록',
    other: '준비 상태: 없음',
  },
  'All your devices get the library of this one, with {count} songs.':
    '모든 기기가 이 기기의 보관함(곡 {count}개)을 받습니다.',
  'and {count} more': '외 {count}개',
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    '변경 {count}개가 이 기기에만 있습니다. 다음 동기화 때 취소되며, 새 곡과 바뀐 가사는 여기에 남습니다.',
  '{count} songs are as on your other devices again. Your versions are kept as new songs.':
    '곡 {count}개가 다시 다른 기기와 같아졌습니다. 여기서 고친 내용은 새 곡으로 남겼습니다.',
  '{count} changes that this device has not sent yet are taken back.':
    '이 기기가 아직 보내지 않은 변경 {count}개가 취소됩니다.',
  '{count} changes were made here while this device only received.':
    '이 기기가 받기만 하는 동안 여기서 변경 {count}개가 있었습니다.',
  '{count} songs are missing here and will be gone from your other devices too:':
    '곡 {count}개가 여기에 없어, 다른 기기에서도 사라집니다:',
  '{count} songs are only on this device and will be gone from it:':
    '곡 {count}개는 이 기기에만 있고, 여기서 사라집니다:',
  '{count} without a name': '이름 없는 항목 {count}개',
  '{count} files were skipped: {reasons}': '파일 {count}개를 건너뛰었습니다: {reasons}',
} satisfies Translations
