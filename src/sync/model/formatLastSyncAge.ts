/*
 * Says how long ago a sync was, in the largest unit that fits, and from one day on as date and
 * time in the language of `t`. Both times are in milliseconds.
 */
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'

const [minute, hour, day] = [60, 3600, 86_400]

export function formatLastSyncAge(t: Messages, time: number, now: number): string {
  // Parts of a unit are dropped: 3599 seconds are "59m". A time ahead of `now` gives a negative
  // number and so "just now".
  const seconds = Math.trunc((now - time) / 1000)
  if (seconds < 15) return t('just now')
  if (seconds < minute) return t('{seconds}s ago', { seconds })
  if (seconds < hour) return t('{minutes}m ago', { minutes: Math.trunc(seconds / minute) })
  if (seconds < day) return t('{hours}h ago', { hours: Math.trunc(seconds / hour) })
  return new Date(time).toLocaleString(languageTag(t.locale), { dateStyle: 'medium', timeStyle: 'short' })
}
