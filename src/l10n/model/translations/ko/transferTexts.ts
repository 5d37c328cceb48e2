/*
 * Provides the Korean wording for bringing songs in and taking them out: import from files,
 * folders, pasted text or a web page, the PDF and image preview errors, and ChordPro export. The
 * English text serves as key in a flat object, and the Korean value carries the same brace tokens
 * as its key. Nothing runs here beyond building that object. The error entries keep apart cases
 * that call for different steps by the user, for example a zip with a password, a damaged one and
 * one that is too large, so similar sentences should not be merged.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key has to match its English text character for character: 'Importing...' has three full stops
 * though its value ends in a single “…”, and 'That doesn’t look…' has a curly apostrophe while
 * "That code didn't work…" has a straight one. Tidying a key therefore makes it a different key.
 * Token order follows Korean grammar: for title “A” and source “B”, the import message reads “B에서
 * “A”을(를) 가져왔습니다.” The folder name “archived” stays in English, as the text refers to a folder
 * inside the .zip. `satisfies` checks the object against Translations at compile time while
 * keeping its own specific key types for importers.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    '코드는 찾았지만 곡 제목을 알 수 없었습니다.',
  'Paste or drop some song text first.': '먼저 곡 텍스트를 붙여 넣거나 끌어다 놓으세요.',
  'A song with this title and artist is already in your library.':
    '같은 제목과 아티스트의 곡이 이미 보관함에 있습니다.',
  'Add to library': '보관함에 추가',
  Album: '앨범',
  'Ask each time': '매번 묻기',
  'Autodetect ChordPro': 'ChordPro 자동 감지',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    '이 기능을 사용하면, 가져오거나 접근한 내용을 적법하게 그리고 정당한 허락을 받아 사용할 책임이 전적으로 본인에게 있음을 인정하게 됩니다. 저작권이 있는 자료나 제3자의 내용에 무단으로 접근하거나 이를 사용하면 관련 법률과 서비스 약관을 위반할 수 있습니다.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    '폴더를 고르면 하위 폴더까지 그 안의 모든 곡 파일을 가져옵니다.',
  ChordPro: 'ChordPro',
  Convert: '변환',
  'Could not extract any text from this PDF.': '이 PDF에서 글자를 꺼내지 못했습니다.',
  'Could not extract text from this PDF.': '이 PDF에서 글자를 꺼내지 못했습니다.',
  'Could not load that page. Check your connection and the URL, then try again.':
    '페이지를 불러오지 못했습니다. 연결과 URL을 확인하고 다시 시도하세요.',
  'Could not read file: {error}': '파일을 읽지 못했습니다: {error}',
  'Could not read folder: {error}': '폴더를 읽지 못했습니다: {error}',
  'Could not read or parse this file.': '이 파일을 읽거나 해석하지 못했습니다.',
  'This file takes too long to read. It may be damaged.':
    '이 파일은 읽는 데 너무 오래 걸립니다. 손상되었을 수 있습니다.',
  'Could not read this file.': '이 파일을 읽지 못했습니다.',
  'Could not render a preview of this PDF.': '이 PDF의 미리보기를 만들지 못했습니다.',
  'Could not save log: {error}': '로그를 저장하지 못했습니다: {error}',
  'Could not store sheet file: {error}': '악보 파일을 저장하지 못했습니다: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    '곡은 보내는 기기에서 만들고 가져오세요. 또는 이 기기를 양방향으로 바꾸세요.',
  'Drop to import': '놓아서 가져오기',
  'Error log saved.': '오류 로그를 저장했습니다.',
  'Export…': '내보내기…',
  'Export archived songs': '아카이브한 곡도 내보내기',
  'Export as ChordPro…': 'ChordPro로 내보내기…',
  'Export library as ChordPro (.zip)': '보관함을 ChordPro로 내보내기(.zip)',
  'Exporting library…': '보관함 내보내는 중…',
  'Extract text': '글자 추출',
  'Extracted text': '추출한 글자',
  Fetch: '불러오기',
  'Fetch a link or paste text to see a preview here.':
    '링크를 불러오거나 글을 붙여 넣으면 여기에 미리보기가 나옵니다.',
  'Fetching song page…': '곡 페이지 불러오는 중…',
  'File contains no text.': '파일에 글자가 없습니다.',
  'File could not be read (may be binary or use an unsupported encoding).':
    '파일을 읽지 못했습니다(텍스트가 아니거나 지원하지 않는 인코딩일 수 있습니다).',
  'File is empty.': '파일이 비어 있습니다.',
  'Folder on this computer': '이 컴퓨터의 폴더',
  'From file': '파일에서',
  'From folder': '폴더에서',
  'From text': '텍스트에서',
  'From web': '웹에서',
  'https://…': 'https://…',
  Images: '이미지',
  Import: '가져오기',
  'Import & export': '가져오기와 내보내기',
  'Import as sheet': '악보로 가져오기',
  'Import as text': '텍스트로 가져오기',
  'Import defaults reset.': '가져오기 기본값을 초기화했습니다.',
  'Import failed: {error}|result': '가져오지 못했습니다: {error}',
  'Import songs|general': '곡 가져오기',
  'Import songs|sources': '곡 가져오기',
  'Imported “{title}”.': '“{title}”을(를) 가져왔습니다.',
  'Imported “{title}” from {source}.': '{source}에서 “{title}”을(를) 가져왔습니다.',
  'Importing...': '가져오는 중…',
  'No importable files found.': '가져올 수 있는 파일이 없습니다.',
  'No songs to export.': '내보낼 곡이 없습니다.',
  'No supported song files found in the selected folder.': '고른 폴더에 지원하는 곡 파일이 없습니다.',
  'Nothing will be imported with these settings.': '이 설정으로는 아무것도 가져오지 않습니다.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    '끔(기본): ChordPro 내보내기에 보관함에 보이는 곡만 들어갑니다. 켬: 아카이브한 곡도 .zip 안의 “archived” 폴더에 들어갑니다. 삭제한 곡은 내보내지 않습니다.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} / {total}',
  'Plain text': '일반 텍스트',
  'Remember my choice and import the rest the same way': '이 선택을 기억하고 나머지도 똑같이 가져오기',
  'Reset import defaults': '가져오기 기본값 초기화',
  'Reset|import defaults': '초기화',
  'Save defaults': '기본값으로 저장',
  'Save log…': '로그 저장…',
  'Save these choices as my defaults': '이 선택을 기본값으로 저장',
  'Saved to {path}|export': '{path}에 저장했습니다',
  'Saved to {path}|print': '{path}에 저장했습니다',
  'Sheet preview': '악보 미리보기',
  'Show the import options dialog again the next time you import files.':
    '다음에 파일을 가져올 때 가져오기 옵션 창을 다시 표시합니다.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    '건너뜀: “{artist}”의 “{title}”은(는) 이미 보관함에 있습니다.',
  'Skipped — "{title}" is already in your library.': '건너뜀: “{title}”은(는) 이미 보관함에 있습니다.',
  'Song page URL': '곡 페이지 URL',
  "That code didn't work. It may be wrong, already used, or expired.":
    '코드를 쓸 수 없습니다. 틀렸거나, 이미 사용했거나, 만료되었을 수 있습니다.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    '올바른 웹 주소가 아닌 것 같습니다. 곡 페이지의 http(s):// 링크 전체를 붙여 넣으세요.',
  'The following files were skipped. You can save a log to review them later.':
    '다음 파일을 건너뛰었습니다. 로그를 저장하면 나중에 살펴볼 수 있습니다.',
  'This file is not a PDF — only named like one.': '이 파일은 이름만 PDF이고 실제로는 아닙니다.',
  'This folder may not be read.': '이 폴더는 읽을 수 없게 되어 있습니다.',
  'This PDF is damaged and cannot be displayed.': '이 PDF는 손상되어 표시할 수 없습니다.',
  'This PDF is password-protected and cannot be displayed.':
    '이 PDF는 비밀번호로 보호되어 표시할 수 없습니다.',
  'This image is damaged and cannot be displayed.': '이 이미지는 손상되어 표시할 수 없습니다.',
  'This text is too long for one song. Split it into songs first.':
    '한 곡으로는 너무 깁니다. 먼저 곡별로 나누세요.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    '이 zip 파일에는 비밀번호가 있습니다. 압축을 풀고 폴더를 고르세요.',
  'This zip file is damaged. Songs in it may be missing.':
    '이 zip 파일은 손상되었습니다. 안의 곡이 빠졌을 수 있습니다.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    '이 zip 파일은 너무 큽니다. 압축을 풀고 폴더를 고르세요.',
  Unsupported: '지원 안 함',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    '보관함의 모든 곡을 ChordPro 파일로 .zip 하나에 담습니다. PDF나 이미지 악보 곡은 빠지므로, 그런 곡은 백업을 이용하세요.',
} satisfies Translations
