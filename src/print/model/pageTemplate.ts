/** What the header and the footer of a page can say. */
export interface PageValues {
  readonly title?: string | null
  readonly artist?: string | null
  readonly key?: string | null
  readonly setlist?: string | null
}

export interface PageNumbers {
  readonly page: number
  readonly total: PageNumber
}

/** Stands in the first pages of a book while the others are still laid out. */
export const notYetKnown = '…'
export type PageNumber = number | typeof notYetKnown

const placeholder = /\{([A-Za-z_][A-Za-z0-9_]*)\}/g

/** Fills the placeholders of a template; a name that is none stays as it is written. */
export function expandPageTemplate(
  template: string,
  values: PageValues,
  numbers: PageNumbers,
  now: Date,
): string {
  const twoDigits = (number: number) => String(number).padStart(2, '0')
  const month = twoDigits(now.getMonth() + 1)
  const day = twoDigits(now.getDate())
  const date = `${now.getFullYear()}-${month}-${day}`
  const time = `${twoDigits(now.getHours())}:${twoDigits(now.getMinutes())}`
  const known = new Map<string, string | number>([
    ['title', values.title ?? ''],
    ['artist', values.artist ?? ''],
    ['key', values.key ?? ''],
    ['setlist', values.setlist ?? ''],
    ['page', numbers.page],
    ['total', numbers.total],
    ['date', date],
    ['time', time],
    ['datetime', `${date} ${time}`],
    ['year', now.getFullYear()],
    ['month', month],
    ['day', day],
  ])
  return template.replace(placeholder, (written, name: string) =>
    String(known.get(name.toLowerCase()) ?? written),
  )
}

export const templateMentionsPageNumbers = (template: string): boolean =>
  template.matchAll(placeholder).some(([, name]) => /^(page|total)$/i.test(name!))
