/*
 * Turns a keydown anywhere in the window into at most one command. The key map decides from the
 * event and from the kind of element that has the focus: 'free' leaves the key to the browser,
 * 'nothing' swallows it, and anything else is logged and run. The click listener shares one
 * variable with this decision, the element that held the focus at the last click.
 */
import { core } from '../../bridge/page/core.ts'
import { shortcutLabel } from '../../ui/model/shortcutLabel.ts'
import { createKeyMap, type FocusKind } from '../model/keyMap.ts'
import { commands } from './commands.ts'
import { isInPopup } from './popups.ts'

const textFields =
  'textarea, [contenteditable="true"], input:not([type="checkbox"], [type="radio"], [type="range"])'
const controls = 'button, a, input, select, summary, [role="button"], [role="option"]'

/** From now on the keys of this window run its commands. */
export function followKeyboard(): void {
  const commandFor = createKeyMap(commands)
  let clicked: Element | null = null

  // A button that was clicked keeps the focus, but the musician's next Space is not meant for it.
  addEventListener('click', ({ detail }) => {
    // A click made with Enter or Space has a detail of 0, so a button pressed that way still
    // counts as a control.
    if (detail > 0) clicked = document.activeElement
  })

  addEventListener('keydown', (event) => {
    if (event.key === 'Tab') clicked = null
    if (event.defaultPrevented || event.isComposing) return
    const command = commandFor(event, focusKind(event.target as Element, clicked))
    if (command === 'free') return
    event.preventDefault()
    if (command === 'nothing') return
    const { key, ctrlKey: control, altKey: alt, shiftKey: shift, metaKey: meta } = event
    core.app.logShortcut(command.name, shortcutLabel({ key, control, alt, shift, meta })).catch(() => {})
    command.run()
  })
}

function focusKind(target: Element, clicked: Element | null): FocusKind {
  if (isInPopup(target)) return 'popup'
  if (target.closest(textFields)) return 'text'
  return target !== clicked && target.closest(controls) ? 'control' : 'none'
}
