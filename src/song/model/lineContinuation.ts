// A backslash at the end of a line joins the next one to it, without that line's indentation.

/**
 * The value of a directive, as the source of a pattern. It ends with its line, unless the line is continued: with an
 * unclosed brace it would reach into the lyrics.
 */
export const directiveValueSource = String.raw`(?:\\\r?\n|[^{}\n])*`

export const joinContinuedLines = (text: string) =>
  text.includes('\\') ? text.replace(/\\\r?\n[ \t]*/g, '') : text

/** Whether the backslash at this offset joins two lines. */
export const isContinuation = (text: string, backslash: number) =>
  text[backslash + 1] === '\n' || (text[backslash + 1] === '\r' && text[backslash + 2] === '\n')

/** Where the joined line goes on. */
export function continuationEnd(text: string, backslash: number): number {
  let end = text.indexOf('\n', backslash) + 1
  while (text[end] === ' ' || text[end] === '\t') end++
  return end
}

/** Whether a line break ends its line, rather than standing behind a backslash. */
export const isLineEnd = (text: string, lineBreak: number) =>
  text[text[lineBreak - 1] === '\r' ? lineBreak - 2 : lineBreak - 1] !== '\\'
