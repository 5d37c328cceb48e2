import { fieldDirectiveNames, findFieldDirective } from './fieldDirective.ts'
import { stripStyleDirectivesText } from './parseStyleDirectives.ts'
import { isBelowSongBody } from './songHeader.ts'
import { removeFieldDirectives, writeChordProMetaDirective } from './writeChordProMetaDirective.ts'

// Two devices changed one song since `base`, the text that both started from.

/** Carries the changes of the remote text's field directives into the local text, where that did not change them. */
export function mergeFieldDirectives(base: string, local: string, remote: string): string {
  let merged = local
  for (const name of fieldDirectiveNames) {
    const before = findFieldDirective(base, name)?.value
    const theirs = findFieldDirective(remote, name)
    const ours = findFieldDirective(merged, name)
    if (theirs?.value === before || ours?.value !== before) continue
    if (!theirs?.value) merged = writeChordProMetaDirective(merged, name, null)
    else if (!ours) {
      const atEnd = isBelowSongBody(remote, theirs.start)
      merged = writeChordProMetaDirective(merged, name, theirs.value, { atEnd })
    } else {
      merged = `${merged.slice(0, ours.start)}{${ours.spelling}: ${theirs.value}}${merged.slice(ours.end)}`
    }
  }
  return merged
}

/** A conflict means that both sides changed the song itself; the text then holds the local one. */
export function mergeSongTexts(
  stripRecognized: boolean,
  base: string,
  local: string,
  remote: string,
): { conflict: boolean; text: string } {
  const bodyForComparison = (text: string) =>
    removeFieldDirectives(stripStyleDirectivesText(text, stripRecognized)).trim()
  const baseBody = bodyForComparison(base)
  const localBody = bodyForComparison(local)
  const remoteBody = bodyForComparison(remote)

  // Each text as it was written: a line that is missing from only one of them would look deleted.
  if (remoteBody !== baseBody && remoteBody !== localBody && localBody === baseBody) {
    return { conflict: false, text: mergeFieldDirectives(base, remote, local) }
  }
  return {
    conflict: remoteBody !== baseBody && remoteBody !== localBody,
    text: mergeFieldDirectives(base, local, remote),
  }
}

/** What to send when the server's text moved on: the local text, a merged one, or the local one as a copy. */
type TextMergeDecision =
  { readonly verdict: 'push' | 'conflictCopy' } | { readonly verdict: 'merge'; readonly text: string }

export function decideTextMerge(
  base: string | null,
  local: string | null,
  remote: string | null,
): TextMergeDecision {
  const [before, ours, theirs] = [base ?? '', local ?? '', remote ?? '']
  if (theirs === before || theirs === ours) return { verdict: 'push' }
  const { conflict, text } = mergeSongTexts(false, before, ours, theirs)
  if (conflict) return { verdict: 'conflictCopy' }
  return text === ours ? { verdict: 'push' } : { verdict: 'merge', text }
}
