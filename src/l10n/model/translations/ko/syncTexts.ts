/*
 * Holds the Korean wording for synchronising a library: cloud sync and its directions, copying
 * audio over Wi-Fi, conflicts between devices, and the repair and safety-copy dialogs. English
 * source text maps to Korean in a flat object without logic, and values that vary arrive through
 * named tokens in braces. Many messages explain consequences such as what is deleted, kept or
 * sent, so a change of wording here can change what a user decides to do with their data. Texts
 * that point to a button or menu depend on the entries which name those controls, and the two have
 * to stay in step.
 */
import type { Translations } from '../../messages.ts'

/**
 * Tokens are matched by name, not position, so Korean may reorder them: with copied 3 and total
 * 12, '{copied} of {total} files' begins “파일 12개 중 3개”. Particles after a token are written in
 * both forms, as in “{title}”이(가), since the right one depends on whether the inserted title ends
 * in a consonant. “지금 동기화”, “양방향” and “동기화 설정” inside sentences repeat the values of 'Sync now',
 * 'Bidirectional' and 'Sync settings'; rename them together. “synced_audio” stays in Latin letters
 * because the user must find that exact name on disk. Equal values such as the two 'Discard|…'
 * entries are separate keys and can diverge.
 */
export default {
  'Always sync': '항상 동기화',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    '다른 기기가 공유 보관함을 복구했습니다. 이 기기는 그것을 받을 때까지 기다립니다.',
  'Ask when files are waiting': '받을 파일이 있으면 묻기',
  'Auto-sync|full': '자동 동기화',
  Bidirectional: '양방향',
  'Broadcasting on this network': '이 네트워크에 알리는 중',
  Check: '확인',
  'Check library against server': '보관함을 서버와 비교',
  'Checking…': '확인 중…',
  'Cloud sync needed': '클라우드 동기화가 필요합니다',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '파일 {total}개 중 {copied}개 — {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    '다른 기기에 연결하지 못했습니다. 두 기기가 같은 Wi-Fi에 있고 다른 기기에서 Versaloom이 열려 있는지 확인하세요.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    '서버에 연결할 수 없어 변경을 버리지 못했습니다. 이 기기는 받기 전용으로 남습니다. 온라인일 때 다시 시도하세요.',
  'Counting synced audio…': '동기화한 오디오 세는 중…',
  'Custom chords': '직접 만든 코드',
  'Data from another account': '다른 계정의 데이터',
  'Delete on this device': '이 기기에서 삭제',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    '영구 삭제는 보내는 기기에서 하세요. 이 기기는 서버를 그대로 비추므로 곡이 다시 돌아옵니다. 또는 이 기기를 양방향으로 바꾸세요.',
  'Delete synced audio?': '동기화한 오디오를 삭제할까요?',
  Details: '자세히',
  Device: '장치',
  'Discard failed sync?': '동기화하지 못한 변경을 버릴까요?',
  'Discard|failed items': '버리기',
  'Discard|temporary changes': '버리기',
  'Display layouts': '표시 레이아웃',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    '끝: 복사 {copied}, 이미 최신 {upToDate}, 실패 {failed}',
  'Every 5 min': '5분마다',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    '컴퓨터에서 복사한 오디오 파일을 이 기기에서 모두 지웁니다. “지금 동기화”를 다시 누르면 되찾을 수 있습니다.',
  'Every hour': '1시간마다',
  'Everything on this device is on the server.': '이 기기의 모든 것이 서버에 있습니다.',
  'From {deviceName}': '{deviceName}에서 온 것',
  '{hours}h ago': '{hours}시간 전',
  Idle: '대기 중',
  'Items not on the server': '서버에 없는 항목',
  'just now': '방금',
  'Keep and send': '남기고 보내기',
  'Keep mine': '내 것 유지',
  'Last sync: {time}': '마지막 동기화: {time}',
  'Library from a device backup': '기기 백업에서 온 보관함',
  'Manual — ask for sync': '수동(동기화할지 물음)',
  'Manual — never ask': '수동(묻지 않음)',
  '{minutes}m ago': '{minutes}분 전',
  'Never ask': '묻지 않기',
  'No devices reported yet.': '아직 알려진 기기가 없습니다.',
  "No network connection — sync will catch up as soon as you're back online.":
    '네트워크에 연결되어 있지 않습니다. 온라인이 되면 바로 동기화합니다.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    '이 Wi-Fi에서 응답하는 기기가 없습니다. 파일이 있는 기기에서 Versaloom을 열고, 두 기기가 같은 네트워크에 있는지 확인하세요.',
  'Not now|sync': '나중에',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    '아직 이 기기에 동기화되지 않았습니다. 동기화 버튼을 탭하거나 밴드 멤버에게 앱을 열어 달라고 하세요.',
  'Not synced yet': '아직 동기화하지 않음',
  'Nothing to review.': '확인할 것이 없습니다.',
  'Once a day': '하루에 한 번',
  'Once a month': '한 달에 한 번',
  'Once a week': '일주일에 한 번',
  'Other data': '기타 데이터',
  'Preparing…': '준비 중…',
  'Receive only': '받기 전용',
  'Receive only — a mirror of your library': '받기 전용: 보관함을 그대로 비춥니다',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '받기 전용이 멈춰 있습니다. 이 계정에 변경을 보내는 다른 기기가 없습니다. 생길 때까지 이 기기가 보내고 받습니다.',
  'Remove & sync now': '빼고 지금 동기화',
  Retry: '다시 시도',
  'Retry all': '모두 다시 시도',
  'Review differences': '다른 점 확인',
  'Review|differing files': '확인',
  'Review|library check': '확인',
  'Searching for a paired desktop on this Wi-Fi…': '이 Wi-Fi에서 페어링한 컴퓨터를 찾는 중…',
  '{seconds}s ago': '{seconds}초 전',
  'Send only': '보내기 전용',
  'Setlist entries|kind of data': '셋리스트의 곡',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    '이 기기에 없는 파일이 같은 Wi-Fi의 기기에 있으면 알려 줍니다. 끄면 Wi-Fi 동기화는 수동이 되고 묻지 않습니다.',
  'Song tags': '곡 태그',
  'Starting local server…': '로컬 서버 시작 중…',
  'Switch to bidirectional': '양방향으로 전환',
  Sync: '동기화',
  'Sync automatically': '자동으로 동기화',
  'Sync direction|full': '동기화 방향',
  'Sync is disabled — please update the app.': '동기화가 꺼져 있습니다. 앱을 업데이트하세요.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    '동기화가 수동으로 되어 있습니다. 앱이 클라우드와 동기화해야 합니다. 지금 동기화할까요?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    '동기화가 수동으로 되어 있습니다. 이 작업은 먼저 클라우드와 동기화해야 합니다. 지금 동기화할까요?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    '동기화가 수동으로 되어 있습니다. 암호화를 풀려면 클라우드와 동기화해야 합니다. 지금 동기화할까요?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    '동기화가 수동으로 되어 있습니다. 다시 온라인이 되었고 보내지 않은 변경이 있습니다. 지금 동기화할까요?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    '동기화가 수동으로 되어 있습니다. 올릴 변경이 있습니다. 지금 동기화할까요?',
  'Sync now': '지금 동기화',
  'Sync over Wi-Fi now': '지금 Wi-Fi로 동기화',
  'Sync service is currently unavailable. Please try again later.':
    '지금은 동기화 서비스를 쓸 수 없습니다. 나중에 다시 시도하세요.',
  'Sync settings': '동기화 설정',
  'Syncing… {done} of {total}': '동기화 중… {done} / {total}',
  'Syncing…|general': '동기화 중…',
  'Take theirs': '상대 것으로',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    '임시 변경입니다. 이 기기는 받기 전용이라 서버를 따릅니다. 다음 동기화 때 서버 상태로 돌아갑니다.',
  'Temporary changes on this device': '이 기기의 임시 변경',
  'The last sync came to a halt. The next one goes on from there.':
    '지난 동기화가 중간에 멈췄습니다. 다음에 이어서 합니다.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    '지난 동기화에 실패했습니다. 잃은 것은 없고, 다음에 이어서 합니다.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    '다른 기기가 내 기기인지 확인하지 못했습니다. 두 기기의 날짜와 시간이 맞는지 확인한 뒤 다시 시도하세요.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    '다른 기기가 다른 계정으로 로그인되어 있습니다. 두 기기를 같은 계정으로 로그인한 뒤 다시 시도하세요.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    '다른 기기의 Versaloom 버전이 다릅니다. 두 기기를 같은 버전으로 업데이트한 뒤 다시 시도하세요.',
  'The server did not take some changes. They are kept and sent again.':
    '서버가 받지 않은 변경이 있습니다. 남겨 두었다가 다시 보냅니다.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    '기기마다 다른 파일입니다. 남길 쪽을 고르세요. 다른 쪽은 이 기기에서 버려집니다.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    '이 기기에 없는 키로 암호화되어 있어 보관함에도 휴지통에도 나타나지 않습니다. 삭제된 것은 없고 서버에 그대로 있습니다. 다른 기기에서 아직 보이면 거기서 Versaloom을 열고 동기화하세요. 읽을 수 있는 기기가 다시 올리면 여기에도 나타납니다.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    '이 기기는 받기 전용이라 서버를 그대로 비춥니다. 바꾸려면 양방향으로 전환하세요.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    '이 기기는 받기 전용이 되었습니다. 보관함을 받기만 하고 변경을 올리지 않아 다른 기기를 덮어쓰지 않습니다. “동기화 설정”에서 바꿀 수 있습니다.',
  '"{title}" is back: another device had changed it.':
    '“{title}”이(가) 돌아왔습니다. 다른 기기에서 바꾼 곡입니다.',
  'Upload to server': '서버에 올리기',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    '같은 이름의 파일이 자리를 차지해 동기화한 오디오 폴더를 쓸 수 없습니다. 앱의 문서 폴더에서 “synced_audio”의 이름을 바꾸거나 지운 뒤 Versaloom을 다시 시작하세요.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    '내 보관함이 있는 기기를 이 Wi-Fi에서 찾으면 매번 묻지 않고 새 파일을 복사합니다.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    '켜면 이 컴퓨터에 연결된 오디오 파일을 같은 Wi-Fi의 다른 기기에도 나눠 줍니다. 두 기기가 같은 네트워크에 있고 둘 다 이 옵션이 켜져 있어야 합니다. 파일은 바로 복사되며 네트워크 밖으로 나가지 않습니다.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    '동기화한 오디오 폴더를 다시 쓸 수 있을 때까지 Wi-Fi 동기화가 멈춰 있습니다(위 참고). Versaloom이 몇 분마다 다시 확인합니다.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    '지금 이 기기에서는 Wi-Fi 동기화를 쓸 수 없습니다. 계속되면 “설정 → 정보”에서 보고서를 보내 주세요.',
  'Wi-Fi sync settings': 'Wi-Fi 동기화 설정',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'Wi-Fi 동기화는 수동으로 유지됩니다. “설정 → 관리 → Wi-Fi 동기화”에서 알림을 다시 켤 수 있습니다.',
  'WLAN sync': 'Wi-Fi 동기화',
  'Your copy': '내 사본',
  'Your session has ended. Sign in again to go on syncing.':
    '로그인이 끝났습니다. 계속 동기화하려면 다시 로그인하세요.',
  'Your songs are not synced yet: this device cannot open them.':
    '이 기기가 곡을 열 수 없어 아직 동기화되지 않았습니다.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    '동기화가 수동이라, 동기화할 때까지 밴드 멤버에게는 반영되지 않습니다.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    '지금 보관함의 안전 사본이 이 기기에 남습니다. 언제든 돌아갈 수 있습니다.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    '남기려면 취소하고 이 기기를 먼저 동기화하세요. 계속하면 이 기기에 안전 사본이 남습니다.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    '다른 기기가 먼저 보관함을 복구했습니다. 여기서는 아무것도 바꾸지 않았습니다.',
  'Fetching your library from the server…': '서버에서 보관함 받는 중…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    '이 기기에는 있는데 서버에, 그래서 다른 기기에도 없는 것을 찾습니다. 정하기 전에는 아무것도 바뀌지 않습니다.',
  'It belongs to another account that was signed in here.': '여기서 로그인했던 다른 계정의 것입니다.',
  'Keep them…': '남기기…',
  'Leave them here': '여기에 두기',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    '안전 사본을 만들 수 없어 아무것도 바꾸지 않았습니다. 빈 공간이 충분한가요?',
  'Nothing is lost. You can go on playing meanwhile.': '잃는 것은 없습니다. 그동안 계속 연주해도 됩니다.',
  'Once you are signed in, the devices of your account stand here.':
    '로그인하면 계정의 기기가 여기에 나옵니다.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '받기 전용은 여기서 바꾼 내용을 보낸 다음, 다음 동기화부터 시작됩니다.',
  'Repairing your library': '보관함 복구 중',
  'Safety copies': '안전 사본',
  'Take back now': '지금 취소',
  'The server did not take it.': '서버가 받지 않았습니다.',
  'They are gone from this device for good.': '이 기기에서 완전히 사라집니다.',
  'They are safe on this device, and missing on your other ones.':
    '이 기기에는 안전하게 있지만 다른 기기에는 없습니다.',
  'They come to all your devices.': '모든 기기에 전달됩니다.',
  'They reach your other devices.': '다른 기기에 전달됩니다.',
  'They stay on this device only.': '이 기기에만 남습니다.',
  'This device cannot read it.': '이 기기에서 읽을 수 없습니다.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    '이 기기는 다른 기기를 따라가기만 하고 바꾸지 않습니다. 여기서 바꾼 내용은 다음 동기화 때 취소됩니다.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    '이 기기가 다른 기기의 보관함을 받습니다. 고친 가사는 별도의 곡으로 여기에 남습니다.',
  'Update now': '지금 업데이트',
  'What this device cannot read stays here: nobody could ever open it.':
    '이 기기가 읽을 수 없는 것은 여기에 남습니다. 아무도 열 수 없기 때문입니다.',
  'What you change here reaches your other devices. What you change there does not come here.':
    '여기서 바꾼 내용은 다른 기기에 전달됩니다. 다른 곳에서 바꾼 내용은 여기로 오지 않습니다.',
  'What you change on one of your devices reaches all of them.':
    '어느 기기에서 바꾸든 모든 기기에 전달됩니다.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    '다른 기기가 아직 보내지 않은 것도 없어집니다. 그 기기를 먼저 동기화하세요.',
  'You find them under “Maintenance”, “Devices”.': '“관리 → 기기”에 있습니다.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    '다른 기기에서 보관함을 복구했습니다. 이 기기는 그 보관함을 받으면 다시 동기화합니다.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    '내 계정이 사본을 받아 모든 기기에 전달합니다. 다른 계정의 내용은 그대로입니다.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    '다른 기기는 다음 동기화 때 받을지 묻습니다. 안전 사본은 “백업 / 복원”에 있습니다.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}”은(는) 이 기기에 그대로 남습니다. 다른 기기는 이 변경을 받지 않습니다.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    '이 Wi-Fi의 내 기기 중에 이 파일을 가진 기기가 없습니다. 파일이 있는 기기에서 Versaloom을 열고 다시 시도하세요.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    '이 곡의 악보가 어디에 속하는지 알 수 없어 사본을 따로 두었습니다. 곡에 악보를 다시 가져온 뒤 정하세요.',
  'Your devices know each other by your account: sign in on each of them.':
    '기기는 계정으로 서로를 알아봅니다. 기기마다 로그인하세요.',
  'Your devices on this Wi-Fi': '이 Wi-Fi에 있는 내 기기',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    '이 기기는 보관함을 업데이트할 때까지 동기화하지 않습니다. “지금 동기화”를 누르면 다시 묻습니다.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}”이(가) 다시 다른 기기와 같아졌습니다. 내 내용은 새 곡 “{copy}”(으)로 남겼습니다.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    '안전 사본으로 돌아왔습니다. 다른 기기에 무엇을 반영할지는 다음 동기화 때 정합니다.',
  'They leave this device. What the other account has on the server stays there.':
    '이 기기에서 사라집니다. 다른 계정이 서버에 둔 것은 남습니다.',
  'They stay on this device. Your account does not get them.':
    '이 기기에 남습니다. 내 계정에는 들어가지 않습니다.',
  'You are asked before your changes go to your other devices.': '변경을 다른 기기에 보내기 전에 묻습니다.',
  'Your other devices get your changes when you press “Sync now”.':
    '“지금 동기화”를 누르면 다른 기기가 변경을 받습니다.',
  'Your other devices get your changes within this time.': '이 시간 안에 다른 기기가 변경을 받습니다.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    '다른 기기가 보관함을 복구했습니다. 이 기기는 보내기 전용이라 받을 수 없습니다. “양방향”을 고르거나 여기서 보관함을 복구하세요.',
} satisfies Translations
