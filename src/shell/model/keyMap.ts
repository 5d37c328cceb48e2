import type { Shortcut } from '../../ui/model/shortcutLabel.ts'

export interface Command {
  /** As the log names it. */
  readonly name: string
  /** Control also stands for the command key of a Mac; `meta` is that key alone. */
  readonly keys: readonly Shortcut[]
  /** The key means this only then; otherwise the next command with the same key has its turn. */
  readonly when?: () => boolean
  /** The key belongs to a text field that has the focus. */
  readonly notWhileTyping?: boolean
  /** Also acts on what is open over the screens; every other command waits until that is closed. */
  readonly overPopups?: boolean
  /** Runs again and again while the key is held. */
  readonly repeats?: boolean
  /** Takes its place when the key comes a second time at once. */
  readonly twice?: Pick<Command, 'name' | 'run'>
  readonly run: () => void
}

/** What a keyboard event tells. */
export interface KeyPress {
  readonly key: string
  readonly code: string
  readonly ctrlKey: boolean
  readonly metaKey: boolean
  readonly altKey: boolean
  readonly shiftKey: boolean
  readonly repeat: boolean
  readonly timeStamp: number
}

/** What has the focus: a field to type in, a control that a key presses, something open over the screens, or none. */
export type FocusKind = 'text' | 'control' | 'popup' | 'none'

const secondPressWithin = 400

/**
 * Finds what a key runs. The control in focus goes first, and a key that is bound to a command never does what the
 * browser would do with it: Ctrl+W must not close the window in the middle of a song.
 */
export function createKeyMap(commands: readonly Command[]) {
  // One moment for all commands: a page turned by the first Space and a song stopped by the second would be two gestures.
  let firstPress = Number.NEGATIVE_INFINITY

  return (press: KeyPress, focus: FocusKind): 'free' | 'nothing' | Pick<Command, 'name' | 'run'> => {
    if (belongsToFocus(press, focus)) return 'free'
    const bound = commands.filter(
      ({ keys, notWhileTyping }) =>
        keys.some((shortcut) => isPressed(shortcut, press)) && !(notWhileTyping && focus === 'text'),
    )
    if (bound.length === 0) return 'free'
    const command = bound.find(({ when }) => when?.() ?? true)
    if (!command) return hasControl(press) ? 'nothing' : 'free'
    if ((press.repeat && !command.repeats) || (focus === 'popup' && !command.overPopups)) return 'nothing'
    if (!command.twice) return command
    const isSecond = press.timeStamp - firstPress < secondPressWithin
    firstPress = isSecond ? Number.NEGATIVE_INFINITY : press.timeStamp
    return isSecond ? command.twice : command
  }
}

const hasControl = ({ ctrlKey, metaKey }: KeyPress) => ctrlKey || metaKey

function belongsToFocus(press: KeyPress, focus: FocusKind): boolean {
  if (hasControl(press) || /^F\d/.test(press.key)) return false
  if (focus === 'text') return press.key !== 'Escape'
  return focus === 'popup' || (focus === 'control' && [' ', 'Enter'].includes(press.key))
}

function isPressed(shortcut: Shortcut, press: KeyPress): boolean {
  const { key, control = false, alt = false, shift = false, meta = false } = shortcut
  const pressed = latinKey(press)
  // Many keyboards need Shift for "+" or "/", others don't. A page is turned whatever else a foot rests on.
  const shiftCounts = control && (pressed.length > 1 || /[a-z ]/.test(pressed))
  return (
    pressed === key &&
    (meta ? press.metaKey && !press.ctrlKey : hasControl(press) === control) &&
    press.altKey === alt &&
    (!shiftCounts || press.shiftKey === shift)
  )
}

/** On a Russian or Greek keyboard, the letter that stands at the same place on a Latin one; on a French one, the zero. */
function latinKey({ key, code }: KeyPress): string {
  if (key.length > 1) return key
  const place = /^(?:Key|Digit)(.)$/.exec(code)?.[1]
  return (place && !/[ -~]/.test(key) ? place : key).toLowerCase()
}
