/*
 * Carries the Korean wording for playing and sharing with others: bands and their roles, invite
 * and connect codes, live sessions, shared songs and setlists, blocking and reporting. The English
 * text is the key and the Korean text the value, with a context word after a bar where one English
 * text serves several places. People, bands and songs appear only as placeholders, and much of the
 * phrasing is shaped by what grammar allows around a name not yet known. The object is static data
 * whose shape is checked when compiling, so a wrong translation or a misspelt placeholder inside a
 * string can still compile.
 */
import type { Translations } from '../../messages.ts'

/**
 * After a bare placeholder both particle forms are written, as in '“{bandName}”을(를)'. After
 * '{name} 님' one form is enough, because 님 fixes the final sound: with Mina, '{name} 님과 연결되었습니다.'
 * reads 'Mina 님과 연결되었습니다.' A value may use a placeholder less often than its key: the long
 * blocking text has {name} twice in English, once in Korean. ' - offline' keeps its leading space
 * in the value, so it can follow a name directly. 'New Band' and 'New band' are two keys,
 * differing only in case. Figures such as 24 hours, 25 MB and 200 sheets are fixed text.
 */
export default {
  '1 hour': '1시간',
  '24 hours': '24시간',
  '30 days': '30일',
  '6-char code (e.g. AB23YZ)': '6자리 코드(예: AB23YZ)',
  '7 days': '7일',
  'A live session is already active for {band}. Join it now?':
    '{band} 밴드의 라이브 세션이 이미 진행 중입니다. 지금 참여할까요?',
  Accept: '받기',
  'Accept and continue': '동의하고 계속',
  'Active Live sessions': '진행 중인 라이브 세션',
  'Add member': '멤버 추가',
  Admin: '관리자',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    '밴드의 곡과 셋리스트도 밴드와 함께 삭제됩니다. 밴드를 복원하면 함께 돌아옵니다.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    '밴드의 곡과 셋리스트가 이 기기에서 바로 제거됩니다. 되돌릴 수 없습니다.',
  'All bands': '모든 밴드',
  'Also block this account': '이 계정 차단도 하기',
  'Also remove from band?': '밴드에서도 제거할까요?',
  Approve: '승인',
  'Ask the current leader to hand leadership over to you': '지금 리더에게 리더 자리를 넘겨 달라고 부탁합니다',
  Band: '밴드',
  "Band '{bandName}' deleted": '밴드 “{bandName}”을(를) 삭제했습니다',
  'Band filter: {name}': '밴드: {name}',
  'Band list': '밴드 목록',
  'Band members|general': '밴드 멤버',
  'Band name|band': '밴드 이름',
  'Band real-time sync is disabled — please update the app.':
    '밴드 실시간 동기화가 꺼져 있습니다. 앱을 업데이트하세요.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    '밴드의 셋리스트와 설정은 보내는 기기에서 관리하세요. 또는 이 기기를 양방향으로 바꾸세요.',
  'Band songs': '밴드 곡',
  'Bands|general': '밴드',
  'Before you share': '공유하기 전에',
  Block: '차단',
  'Block {name}?': '{name} 님을 차단할까요?',
  'Blocked accounts': '차단한 계정',
  'Blocked accounts…': '차단한 계정…',
  'Blocking failed. Check your connection and try again.':
    '차단하지 못했습니다. 연결을 확인하고 다시 시도하세요.',
  'Cancel request': '요청 취소',
  'Change role': '역할 변경',
  Connect: '연결',
  'Connect with a musician': '연주자와 연결',
  'Connected with {name}.': '{name} 님과 연결되었습니다.',
  'Connection (optional)': '연락처 (선택)',
  'Contact email': '연락용 이메일',
  'Copied to your library': '내 보관함에 복사했습니다',
  'Copy code': '코드 복사',
  'Could not end the live session.': '라이브 세션을 끝내지 못했습니다.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    '더 이상 리더가 아니라서 세션을 끝내지 못했습니다. 지금 리더가 끝낼 수 있습니다.',
  'Could not relink — check your connection and band permissions, then try again.':
    '다시 연결하지 못했습니다. 인터넷 연결과 밴드 권한을 확인한 뒤 다시 시도하세요.',
  'Could not send the request. You may already have a pending request.':
    '요청을 보내지 못했습니다. 이미 대기 중인 요청이 있을 수 있습니다.',
  'Could not send the share. Check your connection and try again.':
    '공유를 보내지 못했습니다. 연결을 확인하고 다시 시도하세요.',
  'Could not start the live session.': '라이브 세션을 시작하지 못했습니다.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '고른 곡 중 {count}개가 {bandNames}와(과) 공유되어 있습니다. 여기서 삭제하면 내 보관함에서만 없어지고, 밴드에는 마지막으로 게시한 상태로 남습니다.',
  'Create new live session': '새 라이브 세션 만들기',
  'Create new live session for {band}': '{band} 밴드의 새 라이브 세션 만들기',
  Decline: '거절',
  'Decline and block': '거절하고 차단',
  'Delete band…': '밴드 삭제…',
  "Delete band '{bandName}'?": '밴드 “{bandName}”을(를) 삭제할까요?',
  'Delete band content': '밴드 내용 삭제',
  'Delete band content with the band': '밴드와 함께 내용도 삭제',
  Disconnect: '연결 끊기',
  'Disconnect and block': '연결 끊고 차단',
  'Disconnect from {name}?': '{name} 님과 연결을 끊을까요?',
  'Disconnecting failed. Check your connection and try again.':
    '연결을 끊지 못했습니다. 인터넷 연결을 확인하고 다시 시도하세요.',
  'Display name': '표시 이름',
  'Don’t remind me again': '다시 묻지 않기',
  'Edit member': '멤버 편집',
  'e.g. Vocals, Bass, Keys': '예: 보컬, 베이스, 건반',
  'End session': '세션 끝내기',
  'End the live session for everyone': '모두의 라이브 세션을 끝냅니다',
  "Enter someone's code": '상대의 코드 입력',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    '아직 읽을 수 있는 밴드 곡을 독립된 곡으로 내 보관함에 복사합니다. 이 밴드의 셋리스트는 남지 않습니다.',
  'Expires {when}': '만료: {when}',
  'Filter bands …': '밴드 찾기…',
  'Filter by band': '밴드로 거르기',
  'Follow leader': '리더 따라가기',
  'Following the leader': '리더를 따라가는 중',
  'From {senderName}': '보낸 사람: {senderName}',
  'Generate a code to share': '건네줄 코드 만들기',
  'Harassment or hate': '괴롭힘 또는 혐오',
  'Illegal content or copyright infringement': '불법 내용 또는 저작권 침해',
  'Incoming shares': '받은 공유',
  'Invite code': '초대 코드',
  'Invite code has expired.': '초대 코드가 만료되었습니다.',
  'Invite code is invalid or already used.': '초대 코드가 잘못되었거나 이미 사용되었습니다.',
  'Invite service is unavailable in this environment.': '이 환경에서는 초대를 쓸 수 없습니다.',
  'Invite to band': '밴드에 초대',
  'Join a band': '밴드 참여',
  'Join a band with an invite code': '초대 코드로 밴드 참여',
  'Join session': '세션 참여',
  "Join the leader's live session — your app follows their song and transport":
    '리더의 라이브 세션에 참여합니다. 곡과 재생이 리더를 따라갑니다',
  'Jump back to the song the leader is currently on': '리더가 지금 보고 있는 곡으로 돌아갑니다',
  'Keep as personal copies': '내 사본으로 남기기',
  'Keep in band': '밴드에 남기기',
  'Known musicians': '아는 연주자',
  Leader: '리더',
  'Leader appears offline': '리더가 오프라인인 것 같습니다',
  'Leader: {name}': '리더: {name}',
  'Leave band …': '밴드 나가기…',
  "Leave band '{bandName}'?": '밴드 “{bandName}”에서 나갈까요?',
  'Leave or end your current live session before joining another.':
    '다른 세션에 참여하려면 먼저 지금 라이브 세션에서 나가거나 세션을 끝내세요.',
  'Leave session': '세션 나가기',
  'Leave the live session — you stop following the leader, the session continues':
    '라이브 세션에서 나갑니다. 리더를 더 이상 따라가지 않고, 세션은 계속됩니다',
  'Live: {name} is leading': '라이브: 리더 {name}',
  'Live session': '라이브 세션',
  Member: '멤버',
  "Member '{name}' added": '멤버 “{name}”을(를) 추가했습니다',
  "Member '{name}' removed": '멤버 “{name}”을(를) 제거했습니다',
  Members: '멤버',
  'More actions': '더 보기',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} 님과 서로 연결하거나, 공유를 보내거나, 밴드에 추가할 수 없게 됩니다. 연결이 끊기고 대기 중인 공유는 취소됩니다. 상대에게는 알리지 않습니다. 함께 있는 밴드는 그대로이며, 원하면 나갈 수 있습니다.',
  '{name} is blocked.': '{name} 님을 차단했습니다.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} 님과 더 이상 연결되어 있지 않습니다. 공유를 보내지 않았습니다.',
  '{name} wants to lead the session': '{name} 님이 리더를 맡고 싶어 합니다',
  'New Band': '새 밴드',
  'New band': '새 밴드',
  'No active session': '진행 중인 세션 없음',
  'No band': '밴드 없음',
  'No bands': '밴드 없음',
  '(no connection)': '(연락처 없음)',
  'No connections yet.': '아직 연락처가 없습니다.',
  'No connections yet. Tap Connect to add a musician.':
    '아직 연락처가 없습니다. “연결”을 탭해 연주자를 추가하세요.',
  'No new shares.': '새 공유가 없습니다.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    '아직 이 밴드와 공유한 곡이 없습니다. 밴드의 셋리스트에 곡을 추가하면 공유됩니다.',
  'Not following': '따라가지 않음',
  'Observer only — viewers cannot start a session.':
    '보기만 할 수 있습니다. 보기 전용 멤버는 세션을 시작할 수 없습니다.',
  ' - offline': ' - 오프라인',
  'offline · no live connectivity': '오프라인 · 라이브 연결 없음',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    '고른 연락처 중 한 명과 더 이상 연결되어 있지 않습니다. 공유를 보내지 않았습니다.',
  'online · no peers visible': '온라인 · 다른 사람 안 보임',
  'online · peers visible': '온라인 · 다른 사람 보임',
  "Only the band's owner can do this.": '밴드 소유자만 할 수 있습니다.',
  "Only the band's owner or admin can do this.": '밴드 소유자나 관리자만 할 수 있습니다.',
  Paused: '일시정지됨',
  Playing: '재생 중',
  'Read the full terms': '약관 전체 읽기',
  'Read-only band song': '읽기 전용 밴드 곡',
  'Refresh connections': '연락처 새로 고침',
  'Refresh incoming shares': '받은 공유 새로 고침',
  Reject: '거절',
  'Relink to a library song': '보관함의 곡에 다시 연결',
  'Remove from band?': '밴드에서 제거할까요?',
  'Remove from band|band songs': '밴드에서 제거',
  'Remove from band|library': '밴드에서 제거',
  'Remove member': '멤버 제거',
  'Remove member?': '멤버를 제거할까요?',
  'Remove {name} from the band? They will lose access immediately.':
    '{name} 님을 밴드에서 제거할까요? 바로 밴드 내용을 볼 수 없게 됩니다.',
  'Remove session member': '세션에서 내보내기',
  'Remove|song': '제거',
  'Report…': '신고…',
  'Report {name}': '{name} 신고',
  'Request session lead': '리더 요청',
  'Required — the name shown in this band': '필수. 이 밴드에서 보이는 이름입니다',
  'Restore this archived band to the active list': '이 밴드를 일반 목록으로 되돌리기',
  'Role / instrument': '역할 / 악기',
  'Role for the invitee': '초대할 사람의 역할',
  'Search connections…': '연락처 검색…',
  'Select a band from the sidebar, or create one.': '사이드바에서 밴드를 고르거나 새로 만드세요.',
  'Send report|member': '신고 보내기',
  'Send|share': '보내기',
  'Sexual or violent content': '성적이거나 폭력적인 내용',
  'Share "{name}"': '“{name}” 공유',
  'Share setlist': '셋리스트 공유',
  'Share setlist "{name}"': '셋리스트 “{name}” 공유',
  'Share song': '곡 공유',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    '믿을 수 있는 방법으로 코드를 전하세요. 코드를 가진 사람은 누구나 쓸 수 있습니다.',
  'Share|general': '공유',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    '공유, 연결, 밴드로 다른 사람과 곡, 셋리스트, 메모를 주고받을 수 있습니다. 계속하면 Versaloom 이용 약관에 동의하게 됩니다. 요약: 공유해도 되는 것만 공유하세요. 불법이거나 성적이거나 혐오스럽거나 폭력적인 내용은 안 됩니다. 원하지 않는 사람에게 연락하지 마세요. 언제든 내용을 신고하고 계정을 차단할 수 있으며, 신고는 24시간 안에 검토합니다.',
  'Sharing is suspended for your account. Please contact support.':
    '이 계정은 공유가 정지되었습니다. 고객 지원에 문의하세요.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    '멤버와 라이브 세션이 있는 “밴드” 탭을 표시합니다. 끄면 탭 이름이 “사람”으로 바뀌고, 공유할 수 있는 아는 연주자만 남습니다.',
  'Six characters, case-insensitive. Dashes are ignored.':
    '여섯 글자입니다. 대소문자는 상관없고 붙임표는 무시합니다.',
  'Snap to leader': '리더에게 맞추기',
  'Something else': '기타',
  'Song no longer available': '더 이상 없는 곡',
  'Source in trash': '원본이 휴지통에 있음',
  'Spam or unwanted contact': '스팸 또는 원치 않는 연락',
  'Start a live session — you become the leader and other members follow you':
    '라이브 세션을 시작합니다. 내가 리더가 되고 다른 멤버가 따라옵니다',
  'Start live session': '라이브 세션 시작',
  'Syncing band song…': '밴드 곡 동기화 중…',
  'Take over': '넘겨받기',
  'Take over leadership — only available when the leader looks offline':
    '리더를 넘겨받습니다. 리더가 오프라인으로 보일 때만 할 수 있습니다',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    '무엇이 문제인지 알려 주세요. 모든 신고는 24시간 안에 검토합니다. 누가 신고했는지는 {name} 님에게 알리지 않습니다.',
  'Thanks — your report was sent. We review it within 24 hours.':
    '고맙습니다. 신고를 보냈습니다. 24시간 안에 검토합니다.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    '밴드의 암호화 키가 아직 이 기기에 오지 않았습니다. 밴드 멤버가 최신 Versaloom을 열면 바로 도착합니다.',
  "The item you're looking for is no longer available.": '찾는 항목이 더 이상 없습니다.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    '곡은 리더가 시작하고 멈춥니다. 혼자 연주하려면 “리더 따라가기”를 끄세요.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    '공유한 원본 곡이 휴지통에 있습니다. 밴드에는 마지막으로 게시한 상태가 보입니다. 곡을 복원하거나, 다른 곡에 다시 연결하거나, 공유를 그만두기 전에는 새로 고친 내용이 전달되지 않습니다.',
  'The report could not be sent. Check your connection and try again.':
    '신고를 보내지 못했습니다. 연결을 확인하고 다시 시도하세요.',
  'The report includes the shared content, so we can see what you saw.':
    '같은 내용을 확인할 수 있도록 공유된 내용도 신고에 포함됩니다.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    '지금 공유 서버에 연결할 수 없습니다. 개발용 빌드라면 direct-connect Edge Function을 배포하세요.',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    '이 밴드 셋리스트는 읽기 전용입니다. 밴드 소유자나 관리자만 바꿀 수 있습니다.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    '이 연락처와 더 이상 연결되어 있지 않아 밴드에 추가할 수 없습니다.',
  '“{title}” is now the source for this band song': '이제 “{title}”이(가) 이 밴드 곡의 원본입니다',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '“{title}”은(는) {bandName}와(과) 공유되어 있습니다. 여기서 삭제하면 내 보관함에서만 없어지고, 밴드에는 마지막으로 게시한 상태로 남습니다.',
  '“{title}” removed from {bandName}': '“{title}”을(를) {bandName}에서 제거했습니다',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '“{title}”을(를) {bandName}의 셋리스트에서 빼고 공유를 끝냅니다. 밴드 멤버에게는 더 이상 보이지 않습니다. 내 곡은 보관함에 남습니다.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    '이 곡은 밴드의 어느 셋리스트에도 없습니다. 세션의 다른 사람에게는 보이지 않습니다.',
  'Too many attempts. Please wait a moment.|invite': '시도가 너무 많습니다. 잠시 기다리세요.',
  'Too many invite redemptions. Wait a minute and try again.':
    '초대 코드를 너무 많이 입력했습니다. 1분 뒤에 다시 시도하세요.',
  'Transfer band ownership': '밴드 소유자 변경',
  Unblock: '차단 해제',
  'Unblocking failed. Check your connection and try again.':
    '차단을 풀지 못했습니다. 연결을 확인하고 다시 시도하세요.',
  'Unknown account': '알 수 없는 계정',
  Validity: '유효 기간',
  Viewer: '보기 전용',
  'Waiting for the current leader to respond…': '지금 리더의 대답을 기다리는 중…',
  'What happened? (optional)': '무슨 일이 있었나요? (선택)',
  'What should happen to the songs and setlists this band contains?':
    '이 밴드의 곡과 셋리스트를 어떻게 할까요?',
  '(you)': '(나)',
  'You are leading.': '지금 리더입니다.',
  'You are now a member of this band.': '이제 이 밴드의 멤버입니다.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    '리더가 아닌 채로 라이브 세션을 따라가는 동안에는 곡을 만들거나 가져오거나 편집할 수 없습니다. 리더를 요청하거나 세션에서 나가세요.',
  "You can't redeem your own invite.": '내가 만든 초대 코드는 쓸 수 없습니다.',
  'You do not have permission for this action.': '이 작업을 할 권한이 없습니다.',
  "You don't have permission to redeem invites.": '초대 코드를 쓸 권한이 없습니다.',
  'You have not blocked anyone.': '차단한 사람이 없습니다.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    '“사람”에서 서로 보이지 않게 되고, 새 코드로 다시 연결할 때까지 서로 공유할 수 없습니다.',
  'Your acceptance could not be saved. Check your connection and try again.':
    '동의를 저장하지 못했습니다. 연결을 확인하고 다시 시도하세요.',
  'Your connect code': '내 연결 코드',
  "Your role in this band doesn't allow this action.": '이 밴드에서 맡은 역할로는 할 수 없는 작업입니다.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    '계정이 있으면 다른 연주자와 곡과 셋리스트를 주고받을 수 있습니다.',
  'This is your own code. The other musician enters it.': '내 코드입니다. 상대 연주자가 입력해야 합니다.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    '손상되어 있어서 아무것도 추가하지 않았습니다. 다시 보내 달라고 하세요.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    '너무 커서 보낼 수 없습니다. 악보는 25 MB까지, 셋리스트는 악보 200개까지입니다.',
  "Couldn't load your shares. Refresh them, or try again later.":
    '공유를 불러오지 못했습니다. 새로 고치거나 나중에 다시 시도하세요.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    '코드로 연주자와 연결하면 곡과 셋리스트를 서로 보낼 수 있습니다.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    '계정이 이 컴퓨터에만 있어서, 이 컴퓨터의 다른 계정만 코드를 쓸 수 있습니다.',
  'The code connects you with one musician. For the next one, make another.':
    '이 코드로 연주자 한 명과 연결됩니다. 다음 사람에게는 새 코드를 만드세요.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    '보내는 내용은 서버에서 암호화되지 않습니다. 신고가 들어오면 확인하기 위해서입니다. 최대 30일 동안 서버에 남습니다.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    '계정이 이 컴퓨터에만 있고 이 신고도 마찬가지라서 아무도 검토하지 않습니다. 저희에게 알리려면 {supportEmail}(으)로 메일을 보내세요.',
  'Terms of use': '이용 약관',
  'Songs and setlists that other musicians send you appear here.':
    '다른 연주자가 보낸 곡과 셋리스트가 여기에 나타납니다.',
  'The report was stored on this computer.': '신고를 이 컴퓨터에 저장했습니다.',
  'Add a band': '밴드 추가',
  'Deleted bands': '삭제한 밴드',
  'Description|band': '설명',
  'Leave band': '밴드 나가기',
  'Delete band': '밴드 삭제',
  'Create invite': '초대 만들기',
  'Another code': '다른 코드',
  'No members yet.': '아직 멤버가 없습니다.',
  'Each member is asked the same, and you can restore the band later.':
    '다른 멤버에게도 똑같이 물어봅니다. 밴드는 나중에 복원할 수 있습니다.',
  "Band '{bandName}' was deleted by its owner": '소유자가 밴드 “{bandName}”을(를) 삭제했습니다',
  'An invite code has six characters. Please check it.': '초대 코드는 여섯 글자입니다. 확인하세요.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    '계정이 이 컴퓨터에만 있어서, 이 컴퓨터의 다른 계정이 만든 밴드에만 참여할 수 있습니다.',
  '{role}: one musician can join with this code.': '{role}: 이 코드로 한 명이 참여할 수 있습니다.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    '밴드의 모든 곡과 셋리스트를 바꾸고, 멤버를 초대하거나 제거합니다.',
  'For those who play in the band: reads all songs and setlists.':
    '밴드에서 연주하는 사람용: 모든 곡과 셋리스트를 읽습니다.',
  'For guests and technicians: reads the same, and never leads.':
    '객원과 스태프용: 똑같이 읽지만 리더는 될 수 없습니다.',
  '{name} joins the band with her account at once.': '{name} 님의 계정이 바로 밴드에 참여합니다.',
  'The sheet is not on this device yet. Try again once it opens here.':
    '악보가 아직 이 기기에 없습니다. 여기서 열리면 다시 시도하세요.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭과 ♯은 나에게만 적용됩니다. 키와 카포는 밴드 전체의 곡을 바꿉니다.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭과 ♯은 나에게만 적용됩니다. 키와 카포는 밴드 관리자가 정합니다.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    '밴드에서 맡은 역할로는 “{title}”을(를) 바꿀 수 없어 반영되지 않았습니다. 쓴 내용은 보관함에 있습니다.',
  'You have left {bandName}.': '{bandName}에서 나갔습니다.',
  'Share “{title}” with {bandName}?': '“{title}”을(를) {bandName}와(과) 공유할까요?',
  'The band gets the setlist with its songs, but not these:':
    '밴드에 셋리스트와 곡이 전달되지만, 다음은 빠집니다:',
  'The other members cannot read {titles}.': '다른 멤버는 {titles}을(를) 읽을 수 없습니다.',
  'It is a song of another band': '다른 밴드의 곡입니다',
  'The pages of the sheet stay with you': '악보 페이지는 나에게만 남습니다',
  'Take “{title}” out of {bandName}?': '“{title}”을(를) {bandName}에서 뺄까요?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    '만든 사람에게 돌아가고 다른 멤버에게서는 사라집니다. 곡은 밴드에 남습니다.',
  'Take out|setlist': '빼기',
  '“{title}” is now a setlist of {bandName}.': '이제 “{title}”은(는) {bandName}의 셋리스트입니다.',
} satisfies Translations
