import { detect } from 'jschardet'
import { longestSongText } from '../../song/model/longestSongText.ts'

/** The letters of DOS, from its code 128 on. Browsers do not know them. */
const dosLetters = new Map([
  [
    'cp437',
    'ÇüéâäàåçêëèïîìÄÅÉæÆôöòûùÿÖÜ¢£¥₧ƒáíóúñÑªº¿⌐¬½¼¡«»░▒▓│┤╡╢╖╕╣║╗╝╜╛┐└┴┬├─┼╞╟╚╔╩╦╠═╬╧╨╤╥╙╘╒╓╫╪┘┌█▄▌▐▀αßΓπΣσµτΦΘΩδ∞φε∩≡±≥≤⌠⌡÷≈°∙·√ⁿ²■ ',
  ],
  [
    'cp850',
    'ÇüéâäàåçêëèïîìÄÅÉæÆôöòûùÿÖÜø£Ø×ƒáíóúñÑªº¿®¬½¼¡«»░▒▓│┤ÁÂÀ©╣║╗╝¢¥┐└┴┬├─┼ãÃ╚╔╩╦╠═╬¤ðÐÊËÈıÍÎÏ┘┌█▄¦Ì▀ÓßÔÒõÕµþÞÚÛÙýÝ¯´\u00ad±‗¾¶§÷¸°¨·¹³²■ ',
  ],
  [
    'cp852',
    'ÇüéâäůćçłëŐőîŹÄĆÉĹĺôöĽľŚśÖÜŤťŁ×čáíóúĄąŽžĘę¬źČş«»░▒▓│┤ÁÂĚŞ╣║╗╝Żż┐└┴┬├─┼Ăă╚╔╩╦╠═╬¤đĐĎËďŇÍÎě┘┌█▄ŢŮ▀ÓßÔŃńňŠšŔÚŕŰýÝţ´\u00ad˝˛ˇ˘§÷¸°¨˙űŘř■ ',
  ],
])

/** As the detector calls them. */
const macEncodings = new Map([
  ['MacRoman', 'macintosh'],
  ['MacCyrillic', 'x-mac-cyrillic'],
])

/** Those that can be read here. ISO-8859-1 and its like are parts of those from Windows. */
const encodings = [
  ...['Windows-1252', 'Windows-1250', 'Windows-1251', 'Windows-1253', 'Windows-1254', 'Windows-1255'],
  ...['Windows-1256', 'Windows-1257', 'CP1258', 'ISO-8859-2', 'ISO-8859-5', 'KOI8-R', 'KOI8-U', 'IBM866'],
  ...['GB18030', 'Big5', 'EUC-JP', 'SHIFT_JIS', 'EUC-KR', 'TIS-620', ...dosLetters.keys()],
]

/** The text of a file that is no UTF-8, or only in part. Nothing for what is no text. */
export function decodeOldText(bytes: Uint8Array): string | undefined {
  // DOS marks the end of a text.
  const written = bytes.subarray(0, bytes.findLastIndex((byte) => byte !== 0x1a) + 1)
  if (written.some((byte) => (byte < 32 && (byte < 9 || byte > 13)) || byte === 127)) return undefined
  // Nobody reads it: it will be refused for its length.
  if (bytes.length > 4 * longestSongText) return new TextDecoder('windows-1252').decode(written)
  return decodeMixedText(written) ?? decodeOldLetters(written, [...encodings, ...macEncodings.keys()])
}

const utf8Letters = /((?:[\xc2-\xdf][\x80-\xbf]|[\xe0-\xef][\x80-\xbf]{2}|[\xf0-\xf4][\x80-\xbf]{3})+)/

/** UTF-8 with a line from elsewhere, or cut off inside a letter. A detector would take all of it for Latin. */
function decodeMixedText(bytes: Uint8Array): string | undefined {
  const oneCharacterForEach = new Uint8Array(Uint16Array.from(bytes).buffer)
  // Every second part is UTF-8.
  const parts = new TextDecoder('utf-16le').decode(oneCharacterForEach).split(utf8Letters)
  const count = (start: 0 | 1, counted: RegExp) =>
    parts.reduce((sum, part, at) => sum + (at % 2 === start ? part.split(counted).length - 1 : 0), 0)
  if (count(1, /[\xc2-\xf4]/) < count(0, /[\x80-\xff]/)) return undefined
  return parts
    .map((part, at) =>
      new TextDecoder(at % 2 ? 'utf-8' : 'windows-1252').decode(
        Uint8Array.from(part, (byte) => byte.charCodeAt(0)),
      ),
    )
    .join('')
}

/** Quotes, dashes and dots as they stand in an English text. Nothing in them tells a language, so a detector guesses. */
const placedSigns =
  /(?<=\w)[’´…](?!\w)|(?<=\w)[’´](?=\w)|(?<!\w)[„“‘’](?=\w)|(?<=[\w.,!?])[“”‘](?!\w)|(?<=\s)[–—](?=\s)|[•©®°]/g

function decodeOldLetters(bytes: Uint8Array, detectEncodings: string[]): string | undefined {
  const fromWindows = new TextDecoder('windows-1252').decode(bytes)
  if (/^\p{ASCII}*$/u.test(fromWindows.replace(placedSigns, ''))) return fromWindows
  const { encoding } = detect(bytes, { detectEncodings })
  if (encoding === null) return undefined
  const text =
    decodeDos(bytes, encoding) ?? new TextDecoder(macEncodings.get(encoding) ?? encoding).decode(bytes)
  // Frame signs in a song are letters of the other DOS: "╖ bientôt".
  if (encoding === 'cp437' && /[─-▟]/.test(text)) return decodeDos(bytes, 'cp850')
  // The Latin letters of Linux differ from those of Windows in eight places: "c½ur" is "cœur".
  return /\p{L}½\p{L}/u.test(text) ? new TextDecoder('iso-8859-15').decode(bytes) : text
}

function decodeDos(bytes: Uint8Array, encoding: string): string | undefined {
  const letters = dosLetters.get(encoding)
  return letters && Array.from(bytes, (byte) => letters[byte - 128] ?? String.fromCharCode(byte)).join('')
}
