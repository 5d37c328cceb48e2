/** A key with what is held while it is pressed. `key` is named as keyboard events name it. */
export type Shortcut = Readonly<{
  key: string
  control?: boolean
  alt?: boolean
  shift?: boolean
  meta?: boolean
}>

const keyNames: Readonly<Record<string, string>> = {
  ' ': 'Space',
  Escape: 'Esc',
  ArrowUp: 'Up',
  ArrowDown: 'Down',
  ArrowLeft: 'Left',
  ArrowRight: 'Right',
  '': '?',
}

/** "Ctrl+Shift+S", with the same names on every machine. */
export function shortcutLabel({ key, control, alt, shift, meta }: Shortcut): string {
  const held = [control && 'Ctrl', alt && 'Alt', shift && 'Shift', meta && 'Win'].filter(Boolean)
  return [...held, keyNames[key] ?? (key.length === 1 ? key.toUpperCase() : key)].join('+')
}

/** "Find (Ctrl+F)": what a tooltip says. */
export function appendShortcutHint(text: string, shortcut: Shortcut | undefined): string {
  return shortcut ? `${text} (${shortcutLabel(shortcut)})` : text
}
