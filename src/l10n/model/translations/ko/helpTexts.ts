/*
 * Supplies the Korean wording for help, guided tours, the starter checklist, problem reports,
 * usage statistics consent and update notices. Each entry pairs an exact English key with one
 * plain string, so a number such as the count of demo songs goes into the same sentence whatever
 * its value. Some texts name other parts of the interface, which ties them to labels translated
 * here and in the general texts. The object is static data, and `satisfies` makes the compiler
 * reject an entry that does not fit `Translations`, without changing what is exported.
 */
import type { Translations } from '../../messages.ts'

/**
 * Menu paths such as “설정 → 일반 → 도움말” repeat visible labels, so renaming '도움말', '시작하기' or '공연 모드'
 * means updating the sentences that quote them. A suffix lets one English phrase have two
 * wordings: 'Download demo songs' ends in 다운로드하기 for the checklist and 다운로드 for help. {percent}
 * takes a bare number, since the text adds the sign: 40 gives '… 40%'. {size} must bring its own
 * unit. 이(가) after {version} covers both endings, as 1.3 takes 이 and 1.2 takes 가. [대괄호] is literal
 * text showing chord notation, not a slot, and \n\n keeps the error details apart from the
 * request.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    '무대를 위한 깔끔한 전체 화면입니다. 자동 스크롤과 크고 읽기 쉬운 코드가 있습니다.',
  'Add file…': '파일 추가…',
  'Add your first song': '첫 곡 추가하기',
  'Add your first songs to get started.': '첫 곡을 추가해 시작하세요.',
  'Added {count} demo songs to your library.': '데모 곡 {count}개를 보관함에 추가했습니다.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    '예상하지 못한 오류가 나면 묻지 않고 최소한의 진단 보고서를 조용히 보냅니다. 끄면 매번 묻습니다.',
  'All demo songs are already in your library.': '데모 곡이 이미 모두 보관함에 있습니다.',
  Announcements: '공지',
  Attachments: '첨부 파일',
  Back: '뒤로',
  'Bands & people': '밴드와 사람',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'ChordPro, 텍스트, PDF 파일에서 곡을 가져옵니다. 폴더를 통째로 가져올 수도 있습니다.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    '코드 다이어그램을 둘러보고, 코드를 탭해 운지를 확인하세요.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    '다음 공연의 셋리스트를 만들어 보세요. 곡을 끌어다 넣고 순서를 바꾸면 됩니다.',
  'Build setlists': '셋리스트 만들기',
  Category: '분류',
  'Check for updates on start': '시작할 때 업데이트 확인',
  'Check now': '지금 확인',
  'Checking for updates…': '업데이트 확인 중…',
  'Chord diagrams|tour': '코드 다이어그램',
  'Clear downloaded help media': '다운로드한 도움말 지우기',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'MIDI 컨트롤러와 풋스위치를 연결해 손을 쓰지 않고 페이지를 넘기고, DMX와 OSC로 무대 조명도 움직이세요.',
  'Copy diagnostics to clipboard': '진단 내용을 클립보드에 복사',
  'Could not open the PDF manual.': 'PDF 설명서를 열지 못했습니다.',
  'Could not reach update server.': '업데이트 서버에 연결하지 못했습니다.',
  'Crash / freeze': '강제 종료 / 멈춤',
  'Create a setlist': '셋리스트 만들기',
  'Create a song|tour': '곡 만들기',
  'Data loss / library': '데이터 손실 / 보관함',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    '자세한 내용: {details}\n\n진단 보고서를 보내면 고치는 데 도움이 됩니다. (운영체제 자체의 오류는 포함되지 않습니다.)',
  'Diagnostics copied to clipboard.': '진단 내용을 클립보드에 복사했습니다.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    '진단 내용에는 앱 버전, 기기 정보, 파일 경로, 최근 로그가 들어갈 수 있습니다. 가사는 자동으로 포함되지 않습니다.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    '업데이트 알림 닫기(더 새로운 버전이 나오면 다시 나타납니다)',
  'Dismiss|checklist': '닫기',
  'Done|tour': '완료',
  'Download demo songs|checklist': '데모 곡 다운로드하기',
  'Download demo songs|help': '데모 곡 다운로드',
  'Download free demo songs': '무료 데모 곡 다운로드',
  'Downloading demo songs…': '데모 곡 다운로드 중…',
  'Downloading help images… {percent}%': '도움말 그림 다운로드 중… {percent}%',
  'Downloading the user manual…': '사용 설명서 다운로드 중…',
  'Edit the song': '곡 편집',
  'Explore the help guide': '도움말 둘러보기',
  'Find your way around': '화면 둘러보기',
  'For videos, email {supportEmail}.': '동영상은 {supportEmail}(으)로 메일을 보내세요.',
  'Getting started': '시작하기',
  'Got it': '알겠어요',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    '공연이나 합주를 위해 곡을 셋리스트로 묶고 순서를 바꾸세요. 공연 중에는 손을 쓰지 않고 넘길 수 있습니다.',
  'Guided tours': '둘러보기',
  Help: '도움말',
  'Help images & manuals': '도움말 그림과 설명서',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    '익명 숫자(실행 횟수, 사용한 날, 추가하거나 연 곡 수, 쓰는 기능)를 공유해 앱을 개선하는 데 도움을 주세요. 무작위 ID에만 연결되며 계정은 필요 없습니다. 곡 내용, 가사, 파일 이름, 개인 정보는 보내지 않습니다. 처음에는 꺼져 있고 언제든 바꿀 수 있습니다.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    '익명 사용 통계를 공유해 Versaloom을 개선하는 데 도움을 주시겠어요? 개인 정보나 곡 내용은 절대 보내지 않습니다.',
  'Import songs|tour': '곡 가져오기',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    '곡을 떠나지 않고 내장 메트로놈으로 박자를 맞추고 크로매틱 튜너로 음을 맞추세요.',
  'Key and transpose': '키와 조옮김',
  'larger than {size} each': '하나가 {size}보다 큼',
  Later: '나중에',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    '꼭 필요한 기능을 빠르게 둘러봅니다. 1분이면 되고 언제든 그만둘 수 있습니다. 나중에 “설정 → 일반 → 도움말”에서 이어서 볼 수 있습니다.',
  'Live sessions are disabled — please update the app.': '라이브 세션이 꺼져 있습니다. 앱을 업데이트하세요.',
  'Make it yours': '내 취향대로',
  'Maybe later': '다음에',
  'Metronome & tuner': '메트로놈과 튜너',
  'Next|tour': '다음',
  'No announcements right now.': '지금은 공지가 없습니다.',
  'No release available in this channel yet.': '이 채널에는 아직 나온 버전이 없습니다.',
  'No signed-in account with an email address.': '이메일 주소가 있는 계정으로 로그인되어 있지 않습니다.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    '지원하지 않는 형식(PNG, JPEG, GIF, WebP, HEIC, PDF만 가능)',
  'Not now|diagnostics': '나중에',
  'Open email…': '이메일 열기…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    '“설정”에서 글꼴, 색, 동작 등을 세밀하게 맞추세요. 사용 설명서도 “일반 → 도움말”에 있습니다.',
  'Open theater mode for a clean, full-screen view on stage.':
    '공연 모드를 열면 무대에서 깔끔한 전체 화면으로 볼 수 있습니다.',
  'Open user guide': '사용 설명서 열기',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    '선택: 스크린샷, 사진, PDF를 첨부하세요(하나에 {size}까지). 동영상은 {supportEmail}(으)로 메일을 보내세요.',
  'Optional — steps to reproduce, what you expected, etc.': '선택: 재현하는 방법, 기대한 결과 등',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    '장르, 공연, 튜닝 등 원하는 대로 색깔 태그를 달아 보관함을 정리하고, 바로 여기서 거르세요.',
  Other: '기타',
  'Paste the report here: it is on the clipboard.': '여기에 보고서를 붙여 넣으세요. 클립보드에 있습니다.',
  'PDF manual': 'PDF 설명서',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    '카포 위치, 인트로 카운트, 까다로운 브리지처럼 잊지 말아야 할 것을 곡에 붙여 두세요. 무대에서도 보입니다.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    '공연 준비: 곡을 셋리스트로 묶고 순서를 바꾸세요. 공연 중에는 손을 쓰지 않고 넘길 수 있습니다.',
  'Play and perform': '연주하기',
  'Preview diagnostics': '진단 내용 보기',
  'Previous session did not exit normally.': '지난번에 정상적으로 끝나지 않았습니다.',
  'Report a bug': '버그 신고',
  'Report a problem…': '문제 신고…',
  'Report sent': '보고서를 보냈습니다',
  'Report upload failed. You can use the email fallback instead.':
    '보고서를 올리지 못했습니다. 대신 이메일로 보낼 수 있습니다.',
  'Reset checklist': '목록 초기화',
  'Restart app tour': '앱 둘러보기 처음부터',
  'Resume app tour': '앱 둘러보기 이어서',
  'Resume Pro features tour': 'Pro 기능 둘러보기 이어서',
  'Search and filter': '검색과 필터',
  'Search topics…': '주제 검색…',
  'Send error reports automatically': '오류 보고서 자동으로 보내기',
  'Send report|diagnostics': '보고서 보내기',
  'Sending…': '보내는 중…',
  'Sending diagnostics is disabled — please update the app.':
    '진단 보내기가 꺼져 있습니다. 앱을 업데이트하세요.',
  'Send|support': '보내기',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    '여기서 곡의 키를 정하고, 조옮김으로 모든 코드를 올리거나 내려 목소리나 악기에 맞추세요.',
  'Setlists|tour': '셋리스트',
  'Settings and help': '설정과 도움말',
  'Share anonymous usage statistics': '익명 사용 통계 공유',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    '밴드 멤버와 곡과 셋리스트를 공유하고, 라이브 세션에서 모두가 실시간으로 같은 화면을 따라가세요.',
  'Share|diagnostics': '공유',
  'Show getting-started checklist': '“시작하기” 목록 표시',
  'Show me': '보여 주세요',
  '{size} downloaded': '{size} 다운로드함',
  'So we can reply': '답장을 드리기 위해서입니다',
  'Something went wrong': '문제가 생겼습니다',
  'Stage control': '무대 장비 제어',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    '새 곡을 처음부터 써 보세요. Versaloom은 간단한 ChordPro 형식을 씁니다. 가사 사이에 코드를 [대괄호]로 적으면 됩니다.',
  'Start app tour': '앱 둘러보기 시작',
  'Start Pro features tour': 'Pro 기능 둘러보기 시작',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    '여기서 자동 스크롤을 시작하고, 공연 모드를 열어 무대에서 깔끔한 전체 화면으로 보세요.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': '메모지',
  'Stop tour': '둘러보기 끝내기',
  Support: '고객 지원',
  'Sync / cloud': '동기화 / 클라우드',
  'Tags|tour': '태그',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    '보고서를 복사했습니다. 열린 메일 앱의 메시지나 {supportEmail}(으)로 보내는 메일에 붙여 넣으세요.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    '여기서 저절로 보내지는 것은 없습니다. 보고서를 {supportEmail}(으)로 메일로 보내세요.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    '제대로 끝나지 않은 이전 실행의 로그도 함께 갑니다. 아래에서 읽을 수 있습니다.',
  'Remove {name}': '{name} 제거',
  'Tap to switch between reading and editing this song.': '탭하면 이 곡의 보기와 편집이 바뀝니다.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    '고맙습니다. 보고서를 올렸습니다. 문제를 살펴보는 데 쓰겠습니다.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    '둘러보기가 끝났습니다. 무료 전통 곡 몇 개로 시작해 보세요. “설정 → 일반 → 도움말”에서 언제든 다운로드할 수 있습니다.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    '코드 탭에는 기타, 우쿨렐레, 피아노 등의 운지 다이어그램이 있고, 직접 만들 수도 있습니다.',
  'Theater mode|tour': '공연 모드',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    '이 탭으로 곡, 코드 보관함, 다른 도구를 오갑니다. 가장 많이 쓰는 곳은 “곡”입니다.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    '보기와 편집을 오갑니다. 편집에서는 코드, 가사, 부분 표시를 바로 고칠 수 있습니다.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    '배울 곡, 연습 중, 준비됨. 곡마다 진행 상황을 표시하고 더 연습할 곡을 찾으세요.',
  'Transpose a song': '곡 조옮김 해 보기',
  'Turn features on or off any time in Preferences → Features.':
    '“설정 → 기능”에서 언제든 기능을 켜고 끌 수 있습니다.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    '여기에 입력하면 제목이나 아티스트로 보관함을 거릅니다. 태그를 만들면 태그로도 거를 수 있습니다.',
  Update: '업데이트',
  'Update check failed: {error}': '업데이트를 확인하지 못했습니다: {error}',
  'Update check is disabled — please update the app.': '업데이트 확인이 꺼져 있습니다. 앱을 업데이트하세요.',
  Updates: '업데이트',
  'User guide': '사용 설명서',
  Versa_Loom_User_Manual: 'Versa_Loom_User_Manual',
  'Version {version}': '버전 {version}',
  'Version {version} is available': '버전 {version}이(가) 나왔습니다',
  'Version {version} is available in the store.': '스토어에 버전 {version}이(가) 있습니다.',
  'Welcome to Versaloom': 'Versaloom에 오신 것을 환영합니다',
  'What happened?': '무슨 일이 있었나요?',
  'Workflow status|tour': '준비 상태',
  'You are up to date.': '최신 버전입니다.',
  'Your email (optional)': '이메일(선택)',
  'Your library is empty': '보관함이 비어 있습니다',
  "You're all set!": '준비가 끝났습니다!',
  'App store': '앱 스토어',
  Beta: '베타',
  'Direct download': '직접 다운로드',
} satisfies Translations
