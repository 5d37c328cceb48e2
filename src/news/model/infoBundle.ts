import type { ServiceKind } from '../../log/model/closedServiceTexts.ts'
import { type AppNotice, noticeSeverities, type TextByLanguage } from './appNotice.ts'
import { serviceKinds } from './serviceGate.ts'

/** The oldest version that may use a service, and why. */
export interface AppServiceGate {
  readonly service: ServiceKind
  readonly minSupportedVersion: string
  readonly reason: TextByLanguage
}

/** What the makers say at a time: their notices, and their gates by service. */
export interface InfoBundle {
  readonly notices: readonly AppNotice[]
  readonly gates: readonly AppServiceGate[]
  readonly fetchedAt: number
}

type Row = Readonly<Record<string, unknown>>

/** As it is stored: rows of the server's tables, those of the gates by the name of their service. */
export interface StoredBundle {
  readonly notices: readonly unknown[]
  readonly gates: Row
  readonly fetched_at: string
}

const isRow = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Whoever writes more than fits on any screen must not make every window slow. */
const longestLine = 300
const longestText = 10_000

function textOf(value: unknown): string {
  if (typeof value !== 'string') throw new TypeError('A notice or gate lacks a text')
  return value
}
const textOrNull = (value: unknown): string | null => (value == null ? null : textOf(value))

function timeOf(value: unknown): number {
  const time = Date.parse(textOf(value))
  if (Number.isNaN(time)) throw new TypeError('A notice has no valid time')
  return time
}

const isText = (value: unknown) => typeof value === 'string'

const translationsOf = (value: unknown, longest = longestLine): TextByLanguage =>
  Object.fromEntries(
    Object.entries(isRow(value) ? value : {})
      .filter(([, text]) => isText(text))
      .map(([language, text]) => [language, shorten(textOf(text), longest)]),
  )

const shorten = (text: string, longest: number): string =>
  text.length > longest ? `${text.slice(0, longest)}…` : text

function readNotice(row: Row): AppNotice {
  const severity = textOrNull(row.severity)
  return {
    id: textOf(row.id),
    severity: noticeSeverities.find((known) => known === severity) ?? 'info',
    category: textOrNull(row.category) ?? 'announcement',
    title: translationsOf(row.title_translations),
    body: translationsOf(row.body_translations, longestText),
    ctaLabel: row.cta_label_translations == null ? null : translationsOf(row.cta_label_translations),
    ctaUrl: textOrNull(row.cta_url),
    validFrom: timeOf(row.valid_from),
    validUntil: row.valid_until == null ? null : timeOf(row.valid_until),
    targetPlatforms: Array.isArray(row.target_platforms) ? row.target_platforms.filter(isText) : [],
    targetMinAppVersion: textOrNull(row.target_min_app_version),
    targetMaxAppVersion: textOrNull(row.target_max_app_version),
    dismissible: row.dismissible !== false,
  }
}

/** Throws when anything in it cannot be read: half of what the makers say may mean something else. */
export function readInfoBundle({ notices, gates, fetched_at }: StoredBundle): InfoBundle {
  return {
    notices: notices.filter(isRow).map(readNotice),
    gates: Object.entries(serviceKinds).flatMap(([name, service]) => {
      const row = gates[name]
      if (!isRow(row)) return []
      const minSupportedVersion = textOf(row.min_supported_version)
      return [{ service, minSupportedVersion, reason: translationsOf(row.reason_translations) }]
    }),
    fetchedAt: timeOf(fetched_at),
  }
}
