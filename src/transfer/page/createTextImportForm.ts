import { type ReadonlySignal, signal } from '@preact/signals-core'
import { firstPresentDirectiveValue, readHeaderDirectives } from '../../song/model/readHeaderDirectives.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'
import type { TextPreview, TextProblem } from '../model/textPreview.ts'

export type TextSource = 'web' | 'text'

type TextImportState =
  | { readonly kind: 'empty' | 'busy' }
  | { readonly kind: 'preview'; readonly song: TextPreview }
  | ({ readonly kind: 'problem' } & TextProblem)

interface Needs {
  readonly source: TextSource
  readonly fetchSong: (address: string) => Promise<TextPreview | TextProblem | undefined>
  /** `page` is the web page that the text was copied from, if any. */
  readonly convertText: (text: string, page: string) => Promise<TextPreview | TextProblem | undefined>
  /** Returns the id of the new song, and nothing when it could not be stored. */
  readonly addSong: (song: TextPreview) => Promise<string | undefined>
}

/** In milliseconds: long enough to paste a second part. */
const pauseBeforeConverting = 3000

export type TextImportForm = ReturnType<typeof createTextImportForm>

/** A song on its way from a web page or a pasted text into the library. */
export function createTextImportForm({ source: firstSource, fetchSong, convertText, addSong }: Needs) {
  const source = signal(firstSource)
  const urlText = signal('')
  const pastedText = signal('')
  let pastedPage = ''
  const isAcknowledged = signal(false)
  const state = signal<TextImportState>({ kind: 'empty' })
  const isAdding = signal(false)
  let waiting: ReturnType<typeof setTimeout> | undefined
  let latest = 0

  const submit = async (): Promise<void> => {
    clearTimeout(waiting)
    if (!isAcknowledged.peek() || state.peek().kind === 'busy') return
    const attempt = ++latest
    state.value = { kind: 'busy' }
    const isWeb = source.peek() === 'web'
    const found = await (isWeb ? fetchSong(urlText.peek()) : convertText(pastedText.peek(), pastedPage))
    // The musician has turned to something else meanwhile.
    if (attempt !== latest) return
    if (!found) state.value = { kind: 'empty' }
    else state.value = 'problem' in found ? { kind: 'problem', ...found } : { kind: 'preview', song: found }
  }

  const change = (changes: Partial<TextPreview>): void => {
    const before = state.peek()
    if (before.kind === 'preview') state.value = { kind: 'preview', song: { ...before.song, ...changes } }
  }

  return {
    source: source as ReadonlySignal<TextSource>,
    urlText,
    pastedText: pastedText as ReadonlySignal<string>,
    isAcknowledged: isAcknowledged as ReadonlySignal<boolean>,
    state: state as ReadonlySignal<TextImportState>,
    isAdding: isAdding as ReadonlySignal<boolean>,
    submit,

    /** A song that was found stays in view; a failure belongs to its source. */
    chooseSource: (chosen: TextSource): void => {
      clearTimeout(waiting)
      source.value = chosen
      if (state.peek().kind === 'preview') return
      latest++
      state.value = { kind: 'empty' }
    },

    /** A text that was pasted before has only waited for this. */
    acknowledge: (checked: boolean): void => {
      isAcknowledged.value = checked
      const isWaiting = source.peek() === 'text' && pastedText.peek().trim() && state.peek().kind === 'empty'
      if (isWaiting) void submit()
    },

    /** Becomes a song by itself after a moment. */
    paste: (text: string, page = ''): void => {
      pastedText.value = text
      pastedPage = page
      clearTimeout(waiting)
      if (text.trim()) waiting = setTimeout(() => void submit(), pauseBeforeConverting)
    },

    /** The text says the same as the fields. */
    changeFact: (name: 'title' | 'artist' | 'album', value: string): void => {
      const before = state.peek()
      if (before.kind !== 'preview') return
      const song: TextPreview = { ...before.song, [name]: value }
      const { title, artist, album, text } = song
      change({
        title,
        artist,
        album,
        text: text.trim() ? writeSongHeaderDirectives(text, { title, artist, album }) : text,
      })
    },

    /** The fields say the same as the text, as long as it names anything. */
    changeText: (text: string): void => {
      const directives = readHeaderDirectives(text)
      const title = firstPresentDirectiveValue(directives, ['title', 't'])
      const artist = firstPresentDirectiveValue(directives, ['artist', 'a', 'composer', 'author'])
      const album = firstPresentDirectiveValue(directives, ['album', 'al'])
      change({ text, ...(title && { title }), ...(artist && { artist }), ...(album && { album }) })
    },

    /** Returns the id of the new song. Pressed again while it is being stored, it does nothing. */
    add: async (): Promise<string | undefined> => {
      const shown = state.peek()
      if (shown.kind !== 'preview' || isAdding.peek()) return undefined
      isAdding.value = true
      try {
        return await addSong(shown.song)
      } finally {
        isAdding.value = false
      }
    },

    close: (): void => {
      clearTimeout(waiting)
      latest++
    },
  }
}
