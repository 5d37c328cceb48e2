import { expect, onTestFinished, test, vi } from 'vitest'
import type { TextPreview } from '../model/textPreview.ts'
import { createTextImportForm } from './createTextImportForm.ts'

const song: TextPreview = {
  title: 'Amber',
  artist: 'Ada',
  album: '',
  host: '',
  alreadyInLibrary: false,
  text: '{title: Amber}\n{artist: Ada}\nla',
}

function openForm() {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const convertText = vi.fn(async (_text: string, _page: string) => song)
  // Settled by the test itself, so that two presses can fall into the time in which the song is
  // being stored.
  const storing = Promise.withResolvers<string | undefined>()
  const addSong = vi.fn((_: TextPreview) => storing.promise)
  const fetchSong = async () => ({ problem: 'network', detail: 'HTTP 404' }) as const
  const form = createTextImportForm({ source: 'text', fetchSong, convertText, addSong })
  const shown = () => {
    const state = form.state.peek()
    return state.kind === 'preview' ? state.song : state.kind
  }
  return { ...form, convertText, addSong, storing, shown }
}

test('a pasted text becomes a song by itself, once its musician has agreed and pauses', async () => {
  const { paste, acknowledge, convertText, shown, chooseSource, submit } = openForm()
  paste('Menu la', '<a>Menu</a>la')
  // The pause runs out here, but submit returns without converting because nothing is acknowledged
  // yet.
  await vi.advanceTimersByTimeAsync(3000)
  expect(convertText).not.toHaveBeenCalled()
  acknowledge(true)
  expect(convertText).toHaveBeenCalledExactlyOnceWith('Menu la', '<a>Menu</a>la')
  await vi.advanceTimersByTimeAsync(0)
  paste('la')
  await vi.advanceTimersByTimeAsync(2000)
  paste('la la')
  // The second paste starts the pause anew. Had the first timer survived, it would have fired
  // after 1000 of these milliseconds.
  await vi.advanceTimersByTimeAsync(2999)
  expect(convertText).toHaveBeenCalledOnce()
  await vi.advanceTimersByTimeAsync(1)
  // The page is empty again: a paste without one must not keep the page of the paste before.
  expect(convertText).toHaveBeenLastCalledWith('la la', '')
  expect(shown()).toEqual(song)

  chooseSource('web')
  expect(shown()).toEqual(song)
  await submit()
  expect(shown()).toBe('problem')
  chooseSource('text')
  expect(shown()).toBe('empty')
})

test('fields and text say the same', async () => {
  const { acknowledge, submit, changeFact, changeText, shown } = openForm()
  acknowledge(true)
  await submit()
  changeFact('title', 'Amber Road ')
  // The field keeps the trailing blank while typing goes on; the directive is written without it.
  expect(shown()).toMatchObject({ title: 'Amber Road ', text: '{title: Amber Road}\n{artist: Ada}\nla' })
  changeFact('artist', '')
  expect(shown()).toMatchObject({ text: '{title: Amber Road}\nla' })
  changeText('{t: New}\n{composer: Bea}\nla')
  expect(shown()).toMatchObject({ title: 'New', artist: 'Bea' })
  changeText('la')
  // A text without directives leaves the fields as they were.
  expect(shown()).toMatchObject({ title: 'New', text: 'la' })
})

test('a song is added once, however often the button is pressed, and can be added again after a failure', async () => {
  const { acknowledge, submit, add, addSong, storing } = openForm()
  acknowledge(true)
  await submit()
  const adding = [add(), add()]
  storing.resolve(undefined)
  expect(await Promise.all(adding)).toEqual([undefined, undefined])
  expect(addSong).toHaveBeenCalledTimes(1)
  // The first attempt gave no id, yet the form is free again and stores a second time.
  await add()
  expect(addSong).toHaveBeenCalledTimes(2)
})
