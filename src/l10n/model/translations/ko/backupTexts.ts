/*
 * Provides the Korean wording for backups, restores, library repair, device management and a few
 * layout and sidebar labels. Every entry pairs an English source text with its Korean form, and
 * the object is exported whole as the module's default. Several longer messages send the user to
 * another command by its Korean label, so those sentences depend on the wording of other entries.
 * Placeholders such as {size}, {lastSeen} and {backupDate} pass through as plain text, because the
 * module does no formatting.
 */
import type { Translations } from '../../messages.ts'

/**
 * Change labels together with the sentences that quote them. 'Repair library across devices' is
 * '모든 기기의 보관함 복구', and two restore messages repeat exactly that phrase in quotes; renaming only
 * the label would send users looking for a command that no longer has that name. 'Restore' and
 * 'Backup' are quoted the same way. Placeholders may move to suit Korean word order: '{saved} of
 * its songs could be read' becomes '읽을 수 있는 곡: {saved}', so 12 reads '읽을 수 있는 곡: 12'. Names must
 * keep their exact spelling. Keys are case-sensitive, so 'BEFORE A RESTORE' needs its capitals
 * although Korean has none.
 */
export default {
  'Before a repair': '복구 전',
  'So is one before the library of another device takes the place of this one.':
    '다른 기기의 보관함으로 바뀌기 전에도 백업이 만들어집니다.',
  'Removed by a repair': '복구로 제거됨',
  'A backup or restore is running already. Please wait until it is done.':
    '백업이나 복원이 이미 진행 중입니다. 끝날 때까지 기다리세요.',
  'BEFORE A RESTORE': '복원 전 보관함',
  'Copying audio files…': '오디오 파일 복사 중…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    '나머지는 모두 복원했습니다. 다음 곡은 악보나 녹음이 없습니다. 더 오래된 백업에는 있을 수 있습니다:',
  'Go back': '되돌리기',
  'Go back to the library from before the restore?': '복원 전의 보관함으로 돌아갈까요?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    '악보까지 원래대로 돌아옵니다. 지금 보관함도 남겨 두므로 다시 돌아올 수 있습니다.',
  'To make room, the library from before the restore of {date} is deleted.':
    '공간을 마련하려고 {date} 복원 전의 보관함을 삭제합니다.',
  'Parts of the backup were damaged': '백업의 일부가 손상되어 있었습니다',
  'The library from before the restore is back.': '복원 전의 보관함으로 돌아왔습니다.',
  'The restore could not be finished. Your library is as it was.':
    '복원을 마치지 못했습니다. 보관함은 그대로입니다.',
  'This backup is damaged. {saved} of its songs could be read.':
    '손상된 백업입니다. 읽을 수 있는 곡: {saved}',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    '이 기기는 백업을 보관함으로 씁니다. 나중에 지금 보관함으로 돌아갈 수 있습니다.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    '복원으로 바뀐 보관함이 악보와 함께 여기에 남아 있습니다. 언제든 돌아갈 수 있습니다.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    '보관함을 {date}의 사본으로 바꿉니다. 나중에 지금 보관함으로 돌아갈 수 있습니다.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    '파일이 손상되었거나 불완전해서 아무것도 바꾸지 않았습니다. 원본에서 다시 복사하거나 더 오래된 파일을 쓰세요.',
  'A backup is created automatically each time you update to a new version.':
    '새 버전으로 업데이트할 때마다 백업이 자동으로 만들어집니다.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    '더 새로운 Versaloom이 이 버전에서 아직 읽지 못하는 데이터를 기록했습니다. 앱을 업데이트하세요.',
  'All archived songs have been deleted.': '아카이브한 곡을 모두 삭제했습니다.',
  'All your devices are up to date.': '모든 기기가 최신 상태입니다.',
  'Also restore app preferences': '앱 설정도 복원',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    '백업에 저장된 화면과 동작 설정(코드 표기, 색, 레이아웃 등)을 적용합니다. 이 기기의 지금 설정을 유지하려면 선택을 해제하세요.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    '곡에 연결한 오디오는 데이터베이스 밖에 있어서 여기서 포함해야만 백업에 들어갑니다. 포함하면 백업 파일이 훨씬 커집니다. 곡만 필요하면 선택을 해제하세요. 오디오는 이 기기에 남습니다.',
  'AUTOMATIC BACKUPS': '자동 백업',
  Backup: '백업',
  'Backup / restore': '백업 / 복원',
  'Backup contains': '백업 내용',
  'Backup exported.': '백업을 내보냈습니다.',
  'Copy DB path': '데이터베이스 경로 복사',
  'Create backup': '백업 만들기',
  'Create backup?': '백업을 만들까요?',
  'Creating backup': '백업 만드는 중',
  'Database restored to v{version}.': '데이터베이스를 v{version}(으)로 복원했습니다.',
  'Default layout reset to factory settings.': '기본 레이아웃을 처음 상태로 되돌렸습니다.',
  'Deleted songs (tombstones)': '삭제한 곡 기록',
  'Deletes ALL local data. Cannot be undone.': '이 기기의 데이터를 모두 삭제합니다. 되돌릴 수 없습니다.',
  'Library repaired': '보관함을 복구했습니다',
  'The damaged file is kept here:': '손상된 파일은 여기에 보관됩니다:',
  'The file of your library ({size})': '보관함 파일({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    '보관함 파일이 손상되어 있었습니다. 읽을 수 있는 내용은 새 파일로 옮겼습니다.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '기기 목록에서 “{deviceName}”을(를) 제거합니다. 그 기기에 앱이 남아 있고 로그인되어 있으면 다음 동기화 때 다시 나타납니다.',
  Devices: '기기',
  'Display settings have been reset to default for all songs.':
    '모든 곡의 표시 설정을 기본값으로 되돌렸습니다.',
  'Drag to resize the sidebar': '끌어서 사이드바 크기 조절',
  'Duplicate|general': '복제',
  Favorites: '즐겨찾기',
  'Hide sidebar': '사이드바 숨기기',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    '원래 기기에서 이미 삭제한 곡의 기록이 백업에 있으면 함께 복원됩니다. 빼려면 선택을 해제하세요.',
  'Include audio files ({size})': '오디오 파일 포함({size})',
  'Last seen {lastSeen} — will catch up when next online':
    '마지막 접속: {lastSeen}. 다음에 온라인이 되면 따라잡습니다',
  'Layout applied to all songs.': '모든 곡에 레이아웃을 적용했습니다.',
  'Leave the live session first, then try again.': '먼저 라이브 세션에서 나간 뒤 다시 시도하세요.',
  'Library contents': '보관함 내용',
  'Library restored from backup': '백업에서 보관함을 복원했습니다',
  'Library was reset': '보관함을 초기화했습니다',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    '백업 파일에서 보관함을 불러옵니다. 들어 있는 앱 설정도 함께 되돌릴 수 있습니다.',
  'Local database has been wiped.': '이 기기의 데이터를 지웠습니다.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    '백업에서 보관함을 복원했습니다. 클라우드는 그대로입니다. 서버도 이 보관함에 맞추려면 “관리”의 “모든 기기의 보관함 복구”를 이용하세요.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    '이 기기를 기준으로 삼습니다. 다른 기기는 다음 동기화 때 자기 보관함을 이 기기의 것으로 바꿉니다.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Versaloom 백업이 아닙니다. 다른 기기의 “백업”에서 저장한 .vlbk 파일을 고르세요.',
  'Not now|library repair': '나중에',
  'Remove this device?': '이 기기를 제거할까요?',
  'Remove|device': '제거',
  'Repair…': '복구…',
  'Repair complete': '복구를 마쳤습니다',
  'Repair failed': '복구하지 못했습니다',
  'Repair library across devices': '모든 기기의 보관함 복구',
  'Repair library across devices?': '모든 기기의 보관함을 복구할까요?',
  Restore: '복원',
  'Restore from auto-backup?': '자동 백업에서 복원할까요?',
  'Restore from backup': '백업에서 복원',
  'Restore the font, size and style to the values from when the popup was opened':
    '글꼴, 크기, 스타일을 이 창을 열었을 때의 값으로 되돌립니다',
  'Restore this backup?': '이 백업을 복원할까요?',
  'Restoring backup': '백업 복원 중',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    '곡과 앱 설정까지 보관함 전체를 파일 하나로 저장합니다. 보관하거나 다른 기기로 옮길 수 있습니다.',
  'Saving database…': '데이터베이스 저장 중…',
  'Saving safety backup…': '안전 백업 저장 중…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“곡”과 “악보 곡”에는 아카이브한 곡도 포함됩니다. 보관함 목록에는 사용 중인 곡만 나옵니다.',
  'Start repair': '복구 시작',
  'This device': '이 기기',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    '이 기기는 백업을 보관함으로 씁니다. 바뀌는 것은 이 기기뿐입니다. 클라우드의 곡과 셋리스트, 로그인한 다른 기기는 그대로입니다. 나중에 클라우드와 다른 기기도 이 백업에 맞추려면 “관리”의 “모든 기기의 보관함 복구”를 이용하세요. 다른 밴드 멤버가 공유한 내용에는 영향이 없습니다. 계속할까요?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    '기준 기기에서 이 기기의 보관함을 다시 만들었습니다. 이전 데이터의 사본은 이 기기에 저장되어 있습니다.',
  "Update this device's library?": '이 기기의 보관함을 업데이트할까요?',
  'Updating your library': '보관함 업데이트 중',
  'Uploading your library to the cloud…': '보관함을 클라우드에 올리는 중…',
  'Verifying server state…': '서버 상태 확인 중…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    '데이터베이스 파일이 손상되었고 쓸 만한 백업도 없어 보관함을 초기화해야 했습니다. 백업 파일이 있으면 “설정 → 관리”의 “복원”을 이용하세요.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    '데이터베이스 파일이 손상되어 Versaloom이 보관함을 열지 못했습니다. {backupDate}에 만든 백업에서 복원했습니다. 그 뒤의 변경은 없을 수 있습니다.',
  'Waiting — last seen {lastSeen}': '대기 중, 마지막 접속: {lastSeen}',
  'Wipe local database': '이 기기의 데이터 지우기',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    '보관함에 삭제한 곡의 기록이 있습니다. 로그인한 다른 기기에서도 곡을 지우도록 남겨 둔 것입니다. 이 백업에서 빼려면 선택을 해제하세요.',
} satisfies Translations
