import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'

/** The day of an evening as the musician's language writes it. */
export const eventDay = ({ locale }: Messages, seconds: number): string =>
  new Date(seconds * 1000).toLocaleDateString(languageTag(locale), { dateStyle: 'medium' })

/** "2026-12-31", as a field for dates has it; "" for none. */
export function dayOfField(seconds: number | null): string {
  if (seconds === null) return ''
  const date = new Date(seconds * 1000)
  const digits = (value: number, count = 2) => String(value).padStart(count, '0')
  return `${digits(date.getFullYear(), 4)}-${digits(date.getMonth() + 1)}-${digits(date.getDate())}`
}

/** At noon, so that it is the same day wherever the band travels. */
export const secondsOfDay = (day: string): number | null =>
  day === '' ? null : Math.floor(new Date(`${day}T12:00`).getTime() / 1000)
