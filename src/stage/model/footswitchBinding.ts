/*
 * Turns stored rows into footswitch bindings, and turns their keys back into stored fields or
 * readable text. Parsing is strict about the id, the key and the action, and lenient about the
 * rest, which falls back to a default. A key is compared by code and modifiers, while its label
 * serves display alone and gives way to the key table when it holds no real name.
 */
import { type AppAction, appActionNames } from './appAction.ts'
import { keyName } from './keyCodes.ts'
import { isObject, memberOf, type StoredRow, textOf, wholeNumber } from './storedRows.ts'

export const footswitchTriggers = ['single', 'doubleTap', 'longHold'] as const

export type FootswitchTrigger = (typeof footswitchTriggers)[number]

export interface PedalKey {
  /** 0 while none is set. */
  readonly physicalKeyId: number
  readonly logicalKeyLabel: string
  readonly ctrl: boolean
  readonly shift: boolean
  readonly alt: boolean
  readonly meta: boolean
}

export interface FootswitchBinding extends PedalKey {
  readonly id: string
  readonly trigger: FootswitchTrigger
  readonly action: AppAction
}

/**
 * Still accepted in stored rows, where parseFootswitchBinding reads each of them as 'longHold'.
 */
const formerTriggers = ['longHold2s', 'longHold4s', 'longHold8s']

/** Undefined for what this build cannot use. */
export function parseFootswitchBinding(row: unknown): FootswitchBinding | undefined {
  if (!isObject(row)) return undefined
  const id = textOf(row.id)
  const physicalKeyId = wholeNumber(row.physicalKeyId)
  const action = memberOf(appActionNames, row.action)
  // Compared with undefined because an empty id and the key code 0 are both valid here; an action
  // name is never empty.
  if (id === undefined || physicalKeyId === undefined || !action) return undefined
  // A row with 'longHold4s' therefore becomes 'longHold', while a missing or unknown trigger
  // becomes 'single'.
  const isFormerHold = memberOf(formerTriggers, row.trigger) !== undefined
  return {
    id,
    physicalKeyId,
    logicalKeyLabel: textOf(row.logicalKeyLabel) ?? '',
    ctrl: row.ctrl === true,
    shift: row.shift === true,
    alt: row.alt === true,
    meta: row.meta === true,
    trigger: isFormerHold ? 'longHold' : (memberOf(footswitchTriggers, row.trigger) ?? 'single'),
    action,
  }
}

/** What a row stores of a key. A modifier that is not held is left out. */
export const storedKey = ({ physicalKeyId, logicalKeyLabel, ...modifiers }: PedalKey): StoredRow => ({
  physicalKeyId,
  logicalKeyLabel,
  ctrl: modifiers.ctrl || undefined,
  shift: modifiers.shift || undefined,
  alt: modifiers.alt || undefined,
  meta: modifiers.meta || undefined,
})

/**
 * Leaves out the label, so 0x7004e counts as the same key whether its label says "Page Down" or
 * "0x0007004e".
 */
export const isSameKey = (one: PedalKey, other: PedalKey): boolean =>
  (['physicalKeyId', 'ctrl', 'shift', 'alt', 'meta'] as const).every((field) => one[field] === other[field])

/** "⌃⇧ Page Down" */
export function pedalKeyText({ physicalKeyId, logicalKeyLabel, ...held }: PedalKey): string {
  // The order here is the order on screen, whichever modifier was pressed first.
  const symbols = [held.meta && '⌘', held.ctrl && '⌃', held.alt && '⌥', held.shift && '⇧']
  // Earlier builds stored the code in place of a name.
  const isNamed = logicalKeyLabel && !/^0x[\da-f]+$/i.test(logicalKeyLabel)
  const name = isNamed ? logicalKeyLabel : keyName(physicalKeyId)
  // Dropping empty parts keeps a key without modifiers from starting with a space.
  return [symbols.filter(Boolean).join(''), name].filter(Boolean).join(' ')
}
