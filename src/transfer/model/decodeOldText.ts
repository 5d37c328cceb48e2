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
const latinEncodings = [
  ...['Windows-1252', 'Windows-1250', 'Windows-1254', 'Windows-1257', 'ISO-8859-2', 'CP1258'],
  ...dosLetters.keys(),
]
const otherEncodings = [
  ...['Windows-1251', 'Windows-1253', 'Windows-1255', 'Windows-1256', 'ISO-8859-5', 'KOI8-R', 'KOI8-U'],
  ...['IBM866', 'GB18030', 'Big5', 'EUC-JP', 'SHIFT_JIS', 'EUC-KR', 'TIS-620'],
]

/** The text of a file that is no UTF-8, or only in part. Nothing for what is no text. */
export function decodeOldText(bytes: Uint8Array): string | undefined {
  // DOS marks the end of a text.
  const written = bytes.subarray(0, bytes.findLastIndex((byte) => byte !== 0x1a) + 1)
  if (written.some((byte) => (byte < 32 && (byte < 9 || byte > 13)) || byte === 127)) return undefined
  // Nobody reads it: it will be refused for its length.
  if (bytes.length > 4 * longestSongText) return new TextDecoder('windows-1252').decode(written)
  return decodeMixedText(written) ?? decodeOldLetters(written)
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

function decodeOldLetters(bytes: Uint8Array): string | undefined {
  const fromWindows = decodeAs('Windows-1252', bytes)
  if (/^\p{ASCII}*$/u.test(fromWindows.replace(placedSigns, ''))) return fromWindows
  const text = detectLetters(bytes, [...latinEncodings, ...otherEncodings, ...macEncodings.keys()])
  // The Latin letters of Linux differ from those of Windows in eight places: "c½ur" is "cœur".
  return text && /\p{L}½\p{L}/u.test(text) ? decodeAs('ISO-8859-15', bytes) : text
}

/** Names in a zip, of which most come from DOS. Read together, they are long enough to tell their language. */
export function decodeOldNames(names: readonly Uint8Array[]): string[] {
  const bytes = Uint8Array.from(names.flatMap((name) => [...name.filter((byte) => byte !== 10), 10]))
  // Three letters in a row that are not English are not Latin either.
  const isLatin = !/\P{ASCII}{3}/u.test(decodeAs('Windows-1252', bytes))
  const fitting = latinEncodings.filter(
    (encoding) => !/[^\p{ASCII}\p{Ll}\p{Lu}]/u.test(decodeAs(encoding, bytes)),
  )
  const encodings = isLatin && fitting.length > 0 ? fitting : [...latinEncodings, ...otherEncodings]
  return (detectLetters(bytes, encodings) ?? decodeAs('cp850', bytes)).split('\n').slice(0, -1)
}

function detectLetters(bytes: Uint8Array, detectEncodings: string[]): string | undefined {
  const { encoding } = detect(bytes, { detectEncodings })
  if (encoding === null) return undefined
  const text = decodeAs(encoding, bytes)
  // Frame signs in a song are letters of the other DOS: "╖ bientôt".
  return encoding === 'cp437' && /[─-▟]/.test(text) ? decodeAs('cp850', bytes) : text
}

function decodeAs(encoding: string, bytes: Uint8Array): string {
  const letters = dosLetters.get(encoding)
  if (!letters) return new TextDecoder(macEncodings.get(encoding) ?? encoding).decode(bytes)
  return Array.from(bytes, (byte) => letters[byte - 128] ?? String.fromCharCode(byte)).join('')
}
