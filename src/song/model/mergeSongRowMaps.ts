import type { ServerRow, ServerValue } from '../../db/model/serverRow.ts'
import { mergeSongTexts } from './mergeSongTexts.ts'

/** Merges column by column. Where both sides changed one, the local value stands and the column is a conflict. */
export function mergeSongRowMaps(
  base: ServerRow,
  local: ServerRow,
  remote: ServerRow,
): { conflicts: string[]; merged: ServerRow } {
  const conflicts: string[] = []
  const merged: Record<string, ServerValue> = {}
  for (const column of Object.keys({ ...local, ...remote, ...base })) {
    const [before = null, ours = null, theirs = null] = [base[column], local[column], remote[column]]
    merged[column] = ours === before ? theirs : ours
    if (ours === before || theirs === before || theirs === ours) continue
    const text = column === 'chordpro_text' ? mergeTexts(before, ours, theirs) : null
    if (text === null) conflicts.push(column)
    else merged[column] = text
  }
  // The fields follow from the text: with another text than the remote one they would not fit.
  return { conflicts, merged: conflicts.includes('chordpro_text') ? { ...remote } : merged }
}

function mergeTexts(base: ServerValue, local: ServerValue, remote: ServerValue): string | null {
  if (typeof base !== 'string' || typeof local !== 'string' || typeof remote !== 'string') return null
  const { conflict, text } = mergeSongTexts(false, base, local, remote)
  return conflict ? null : text
}
