import { braceGroups } from '../../song/model/braceGroups.ts'
import { isKnownDirectiveBody } from '../../song/model/directives.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'

interface UnrecognisedDirectiveHit {
  /** Of its opening brace. */
  readonly offset: number
  /** From 0. */
  readonly line: number
  readonly label: string
}

/** Directives that are not ours and go when the song is saved. One on the caret's line may still be typed. */
export const findUnrecognisedDirectives = (
  text: string,
  cursorLineIndex: number | undefined,
): UnrecognisedDirectiveHit[] =>
  allUnrecognisedDirectives(text).filter(({ line }) => line !== cursorLineIndex)

/** The text's colours and the notice below it both ask with each key. */
const allUnrecognisedDirectives = boundedMemo(1, (text): readonly UnrecognisedDirectiveHit[] => {
  const found: UnrecognisedDirectiveHit[] = []
  const groups = braceGroups(text)
  let line = 0
  let counted = 0
  for (let at = text.indexOf('{'); at >= 0; ) {
    const end = groups.get(at)?.end
    if (end !== undefined) {
      line += lineBreaks(text.slice(counted, at))
      counted = at
      const body = text.slice(at + 1, end)
      if (!isKnownDirectiveBody(body))
        found.push({ offset: at, line, label: unrecognisedDirectiveLabel(body) })
    }
    at = text.indexOf('{', (end ?? at) + 1)
  }
  return found
})

const lineBreaks = (text: string) => text.split('\n').length - 1

function unrecognisedDirectiveLabel(body: string): string {
  const name = body.replace(/:.*/s, '').trim()
  return name.length > 40 ? `${name.slice(0, 39)}…` : name
}
