/*
 * Supplies the Korean wording for common buttons, labels and app-wide status or failure messages.
 * Each value is a plain string without slots or number forms, found by its exact English key.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after the bar belongs to the key, not the wording: 'Delete|general' gives '삭제'.
 * Changing a letter, the suffix or the … character in a key makes it a different entry. '일반' is
 * also quoted in the help texts' menu paths, so both must change together.
 */
export default {
  Apply: '적용',
  Assign: '지정',
  Cancel: '취소',
  Close: '닫기',
  Continue: '계속',
  Copied: '복사함',
  Custom: '사용자 지정',
  Customised: '따로 설정함',
  'Decide later': '나중에 결정',
  'Default (100%)': '기본(100%)',
  'Delete|general': '삭제',
  'Dismiss|general': '닫기',
  'General|heading': '일반',
  Layouts: '레이아웃',
  'Loading chord library…': '코드 보관함 불러오는 중…',
  Name: '이름',
  'None|general': '없음',
  Notifications: '알림',
  'Pin to sidebar': '사이드바에 고정',
  'Reconnecting…': '다시 연결 중…',
  'Reset|general': '초기화',
  Save: '저장',
  Show: '보기',
  Skip: '건너뛰기',
  'Something went wrong. Please try again.': '문제가 생겼습니다. 다시 시도하세요.',
  'System default|general': '시스템 기본값',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    '이 창이 Versaloom에 연결할 수 없습니다. 계속하려면 Versaloom을 다시 여세요.',
  '(unnamed)': '(이름 없음)',
  'Unpin sidebar': '사이드바 고정 해제',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    '지난번에 Versaloom이 제대로 끝나지 않았습니다. 곡을 확인하는 중…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom이 중단되었습니다. 작업이 끝났는지 확인하고, 안 되었으면 다시 시도하세요.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom이 닫혔습니다. 다시 열면 이 창이 이어집니다.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    '다른 프로그램이 보관함을 쓰고 있어서 아무것도 바꾸지 않았습니다. 잠시 뒤 다시 시도하세요.',
} satisfies Translations
