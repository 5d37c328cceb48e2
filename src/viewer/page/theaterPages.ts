import { signal } from '@preact/signals-core'

type TheaterPageCommand = 'next' | 'previous' | 'rewind'

/** The latest wish of keys, pedals and remote controls. The count tells two equal wishes apart. */
export const theaterPageRequest = signal<{ readonly count: number; readonly command?: TheaterPageCommand }>({
  count: 0,
})

/** Where the chart is, as it tells itself. */
export const theaterPagePosition = signal({ page: 0, pageCount: 1 })

export function requestTheaterPage(command: TheaterPageCommand): void {
  theaterPageRequest.value = { count: theaterPageRequest.peek().count + 1, command }
}
