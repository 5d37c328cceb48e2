import { type ReadonlySignal, signal } from '@preact/signals-core'
import { loadFonts, textFaces } from '../../ui/page/loadFonts.ts'
import { followLastInFront } from './lastInFront.ts'

type Release = () => void

/** What a window asks of the browser that shows it. Tests give it another one. */
export interface Browser {
  readonly languages: readonly string[]
  /** The app was started with it, as by a mail program. */
  readonly handedLink: string | undefined
  /** Somebody can see the window. */
  readonly isVisible: ReadonlySignal<boolean>
  /** The window has the focus. */
  readonly isInFront: ReadonlySignal<boolean>
  /** It was the last of the app's windows that had it. */
  readonly isLastInFront: ReadonlySignal<boolean>
  /** False when there is surely no network. */
  readonly isOnline: ReadonlySignal<boolean>
  /** A field to type in has the focus. */
  isTyping(): boolean
  /** For how many milliseconds nobody has touched the window or pressed a key. */
  restingFor(): number
  /** Whether a media query holds now. */
  matches(query: string): boolean
  /** Of the window, in the pixels of its style sheets, and how many real ones each has to a side. */
  screen(): { readonly width: number; readonly height: number; readonly pixelRatio: number }
  /** The screen stays on until the release. */
  keepAwake(): Release
  /** What she has answered to `openMidi`, or "missing" where a browser knows no MIDI. */
  midiPermission(): Promise<PermissionState | 'missing'>
  /** Asks the musician whether the app may use her MIDI devices, unless she has answered. */
  openMidi(): Promise<MIDIAccess>
  /** In another window or program: the app stays where it is. */
  openExternalUrl(address: string): void
  /** Asks whoever closes the window, while this is so. */
  askBeforeClosing(isNeeded: () => boolean): Release
  /** Knows the face from now on, and fetches it when something is drawn in it. */
  addFont(font: Font): void
  /** Silent, with its clock standing, until the page was touched: browsers want it so. */
  openSound(): AudioContext
  /** Ends when text in this family can be drawn at once: while a face is on its way, its letters are not seen. */
  loadFont(family: string): Promise<void>
}

interface Font {
  readonly family: string
  readonly address: string
  readonly isBold: boolean
  readonly isItalic: boolean
}

export function openBrowser(): Browser {
  const follow = (target: EventTarget, events: readonly string[], read: () => boolean) => {
    const state = signal(read())
    for (const event of events)
      target.addEventListener(event, () => {
        state.value = read()
      })
    return state
  }
  let lastInput = performance.now()
  for (const event of ['pointerdown', 'keydown', 'wheel'])
    addEventListener(event, () => (lastInput = performance.now()), { capture: true, passive: true })
  // What the page brings itself must not be fetched again.
  let ownFamilies: ReadonlySet<string> | undefined
  const isInFront = follow(window, ['focus', 'blur'], () => document.hasFocus())
  return {
    languages: navigator.languages,
    handedLink: readHandedLink(),
    isVisible: follow(document, ['visibilitychange'], () => document.visibilityState === 'visible'),
    isInFront,
    isLastInFront: followLastInFront(isInFront),
    isOnline: follow(window, ['online', 'offline'], () => navigator.onLine),
    isTyping: () => document.activeElement?.matches('input, textarea, [contenteditable]') ?? false,
    restingFor: () => performance.now() - lastInput,
    matches: (query) => matchMedia(query).matches,
    screen: () => ({ width: innerWidth, height: innerHeight, pixelRatio: devicePixelRatio }),

    keepAwake: () => {
      // Missing where the page came over the network without encryption; refused when the battery is low.
      const lock = navigator.wakeLock?.request('screen').catch(() => undefined)
      return () => void lock?.then((held) => held?.release())
    },

    midiPermission: async () => {
      if (!navigator.requestMIDIAccess) return 'missing'
      const permission = await navigator.permissions
        .query({ name: 'midi' as PermissionName })
        .catch(() => undefined)
      return permission?.state ?? 'prompt'
    },
    openMidi: () => navigator.requestMIDIAccess(),

    openExternalUrl: (address) => void open(address, '_blank', 'noopener'),

    askBeforeClosing: (isNeeded) => {
      const listening = new AbortController()
      const ask = (event: BeforeUnloadEvent) => {
        if (isNeeded()) event.preventDefault()
      }
      addEventListener('beforeunload', ask, { signal: listening.signal })
      return () => listening.abort()
    },

    openSound: () => {
      const context = new AudioContext()
      const touches = new AbortController()
      context.addEventListener('statechange', () => touches.abort(), { once: true })
      for (const touch of ['pointerup', 'keydown'])
        addEventListener(touch, () => void context.resume(), { capture: true, signal: touches.signal })
      return context
    },

    addFont: ({ family, address, isBold, isItalic }) => {
      ownFamilies ??= new Set(Array.from(document.fonts, ({ family }) => family.replaceAll('"', '')))
      if (ownFamilies.has(family)) return
      const style = { weight: isBold ? '700' : '400', style: isItalic ? 'italic' : 'normal' }
      document.fonts.add(new FontFace(family, `url(${address})`, style))
    },

    loadFont: (family) => loadFonts(textFaces(family)),
  }
}

/** It follows the ticket in the window's address, which the connection to the core takes out of sight. */
const readHandedLink = () => new URLSearchParams(location.hash.slice(1)).get('link') ?? undefined
