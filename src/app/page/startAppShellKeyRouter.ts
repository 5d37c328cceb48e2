import type { RemoteCore } from '../../bridge/page/core.ts'
import { type Command, createKeyMap, type FocusKind } from '../../shell/model/keyMap.ts'
import type { PageFeature } from '../../shell/page/pageFeature.ts'
import { shortcutLabel } from '../../ui/model/shortcutLabel.ts'
import { focusSong } from '../../viewer/page/focusSong.ts'
import { isInPopup } from './popups.ts'

type Log = Pick<RemoteCore['app'], 'logAdvanced'>

const textFields =
  'textarea, [contenteditable="true"], input:not([type="checkbox"], [type="radio"], [type="range"])'
const controls = 'button, a, input, select, summary, [role="button"], [role="option"]'

const scrollKeys = new Set(['ArrowUp', 'ArrowDown', 'PageUp', 'PageDown', 'Home', 'End'])

type KeyTaker = NonNullable<PageFeature['takeKey']>

/** From now on the keys of this window run these commands; the returned function ends it. */
export function startAppShellKeyRouter(
  commands: readonly Command[],
  keyTakers: readonly KeyTaker[],
  log: Log,
): () => void {
  const listening = new AbortController()
  const { signal } = listening
  const commandFor = createKeyMap(commands)
  let clicked: Element | null = null

  // A button that was clicked keeps the focus, but the musician's next Space is not meant for it.
  const onClick = ({ detail }: MouseEvent) => {
    if (detail > 0) clicked = document.activeElement
  }

  const routeShellKeyEvent = (event: KeyboardEvent) => {
    if (event.key === 'Tab') clicked = null
    const target = event.target as Element
    // A disabled button that still has the focus refuses every key, and would leave the app deaf.
    const isTaken = event.defaultPrevented && !target.closest('button[aria-disabled="true"]')
    if (isTaken || event.isComposing) return
    const focus = focusKind(target, clicked)
    const command = commandFor(event, focus)
    if (command === 'free') {
      // Also a pedal sends these keys, and its musician has just touched a button.
      if (focus === 'none' && scrollKeys.has(event.key)) focusSong()
      return
    }
    event.preventDefault()
    if (command === 'nothing') return
    logShortcutCommand(log, command.name, event)
    command.run()
  }

  const offerKey = (event: KeyboardEvent) => {
    const isTyping = (event.target as Element).closest?.(textFields) != null
    if (event.isComposing || !keyTakers.some((takeKey) => takeKey(event, isTyping))) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }

  addEventListener('keydown', offerKey, { signal, capture: true })
  addEventListener('keyup', offerKey, { signal, capture: true })
  addEventListener('click', onClick, { signal })
  addEventListener('keydown', routeShellKeyEvent, { signal })
  return () => listening.abort()
}

function focusKind(target: Element, clicked: Element | null): FocusKind {
  if (isInPopup(target)) return 'popup'
  if (target.closest(textFields)) return 'text'
  return target !== clicked && target.closest(controls) ? 'control' : 'none'
}

function logShortcutCommand(log: Log, name: string, event: KeyboardEvent): void {
  const { key, ctrlKey: control, altKey: alt, shiftKey: shift, metaKey: meta } = event
  // A log takes no "+": it could be part of something typed.
  const pressed = shortcutLabel({ key, control, alt, shift, meta }).replaceAll('+', '-')
  log.logAdvanced('keyboard', name, { pressed }).catch(() => {})
}
