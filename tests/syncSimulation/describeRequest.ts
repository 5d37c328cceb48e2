/*
 * Puts a request into one line for the story of a simulation, opening strings, joining lists and
 * flattening objects down to their values.
 */
import type { Loss } from './network.ts'
import { open } from './plainKeyring.ts'

/** What a request says, as short as a story needs it. */
export function describeRequest(name: string, given: readonly unknown[], loss: Loss): string {
  const words = [name, ...given.map(describe)].join(' ')
  return loss === 'nothing' ? words : `${words} (the ${loss} is lost)`
}

function describe(value: unknown): string {
  // What open gives no text for is told as it stands.
  if (typeof value === 'string') return open(value) ?? value
  if (Array.isArray(value)) return value.map(describe).join('; ')
  if (typeof value !== 'object' || value === null) return String(value)
  // Empty and unimportant fields are left out: { id: 'a', version: 3, note: '' } becomes "id: a".
  return Object.entries(value)
    .filter(([name, each]) => !unimportant.test(name) && each !== null && each !== 0 && each !== '')
    .map(([name, each]) => `${name}: ${describe(each).slice(0, 50)}`)
    .join(', ')
}

const unimportant =
  /^(created|updated|content_modified)_at$|^(owner_id|sync_status|version|changedAt|type|transpose_steps|song_content_kind)$/
