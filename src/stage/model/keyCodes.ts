/** Keys by their code of the USB standard, which is how they are stored. A run of codes follows its first one. */
const runs: readonly (readonly [first: number, codes: string])[] = [
  [0x70004, 'KeyA KeyB KeyC KeyD KeyE KeyF KeyG KeyH KeyI KeyJ KeyK KeyL KeyM'],
  [0x70011, 'KeyN KeyO KeyP KeyQ KeyR KeyS KeyT KeyU KeyV KeyW KeyX KeyY KeyZ'],
  [0x7001e, 'Digit1 Digit2 Digit3 Digit4 Digit5 Digit6 Digit7 Digit8 Digit9 Digit0'],
  [0x70028, 'Enter Escape Backspace Tab Space Minus Equal BracketLeft BracketRight Backslash'],
  [0x70033, 'Semicolon Quote Backquote Comma Period Slash CapsLock F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12'],
  [0x70046, 'PrintScreen ScrollLock Pause Insert Home PageUp Delete End PageDown'],
  [0x7004f, 'ArrowRight ArrowLeft ArrowDown ArrowUp NumLock NumpadDivide NumpadMultiply NumpadSubtract'],
  [0x70057, 'NumpadAdd NumpadEnter Numpad1 Numpad2 Numpad3 Numpad4 Numpad5 Numpad6 Numpad7 Numpad8 Numpad9'],
  [0x70062, 'Numpad0 NumpadDecimal IntlBackslash ContextMenu Power NumpadEqual'],
  [0x70068, 'F13 F14 F15 F16 F17 F18 F19 F20 F21 F22 F23 F24'],
  [0x70080, 'AudioVolumeUp AudioVolumeDown'],
  [0x70085, 'NumpadComma'],
  [0x70087, 'IntlRo KanaMode IntlYen Convert NonConvert'],
  [0x70090, 'Lang1 Lang2'],
  [0xc00b5, 'MediaTrackNext MediaTrackPrevious MediaStop'],
  [0xc00cd, 'MediaPlayPause'],
  [0xc0224, 'BrowserBack BrowserForward'],
]

const byCode = new Map(
  runs.flatMap(([first, codes]) => codes.split(' ').map((code, index) => [code, first + index] as const)),
)
const byId = new Map([...byCode].map(([code, id]) => [id, code]))

/** Undefined for a key that no pedal sends, such as Shift, and for one that says nothing of itself. */
export const physicalKeyId = (code: string): number | undefined => byCode.get(code)

/** "Page Down", "Numpad 5", "K". */
export function keyName(physicalKeyId: number): string {
  const code = byId.get(physicalKeyId)
  if (!code) return `0x${physicalKeyId.toString(16).padStart(8, '0')}`
  return code.replace(/^(Key|Digit)/, '').replace(/(?<=[a-z])(?=[A-Z\d])/g, ' ')
}
