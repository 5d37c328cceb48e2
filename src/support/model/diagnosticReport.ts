import { maker } from '../../l10n/model/maker.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { describeBuild, recentLogTitle, reportTitle } from '../../log/model/diagnosticHeader.ts'

/** What the app knows of itself when somebody reports a problem. */
export interface ReportFacts {
  readonly build: BuildFacts
  readonly device: string
  readonly screen: string
  readonly logLevel: string
  /** Areas that the advanced log leaves out; `null` when it is not on. */
  readonly disabledLogAreas: readonly string[] | null
  readonly sync: SyncFacts
  readonly displayAndPrint: string
  readonly incident: IncidentFacts | null
  /** The newest lines of the log. */
  readonly log: string
}

export interface SyncFacts {
  /** The server's address; `null` without a server of the maker. */
  readonly server: string | null
  readonly isSyncing: boolean
  /** Milliseconds since 1970. */
  readonly lastSync: number | null
  readonly failure: string | null
  readonly waiting: number
  /** Rows on the server that this device cannot read, by their table. */
  readonly unreadable: Readonly<Record<string, { readonly active: number; readonly trash: number }>>
  readonly interval: string
}

export interface IncidentFacts {
  readonly summary: string
  readonly build: string | undefined
  /** The log around it. */
  readonly scene: string | undefined
}

/** What the musician adds. */
export interface ReportWords {
  readonly category: string
  readonly email: string
  readonly comment: string
  readonly locale: string
  /** Nobody was asked. */
  readonly isAutomatic?: boolean
}

/** The whole text that support receives. It is shown before it goes, and nothing else goes. */
export function buildDiagnosticReport(facts: ReportFacts, words: ReportWords): string {
  const { incident, sync } = facts
  return [
    reportTitle,
    '',
    ...describeBuild(facts.build),
    `Device: ${facts.device}`,
    `Locale: ${words.locale}`,
    `Screen: ${facts.screen}`,
    ...(words.isAutomatic ? ['Auto-submitted: yes (no user interaction; minimized log tail)'] : []),
    ...(incident
      ? [`Incident build: ${incident.build ?? 'unknown (the run that armed it did not record one)'}`]
      : []),
    `App debug log level: ${facts.logLevel}`,
    ...(facts.disabledLogAreas
      ? [`Disabled log areas: ${facts.disabledLogAreas.join(', ') || '(none)'}`]
      : []),
    `Support contact: ${maker.supportEmail}`,
    '',
    '--- User ---',
    `Email: ${words.email.trim() || '(not provided)'}`,
    `Category: ${words.category}`,
    'Comment:',
    words.comment.trim() || '(empty)',
    '',
    '--- Sync ---',
    `Supabase configured: ${sync.server !== null}`,
    ...(sync.server ? [`Supabase URL: ${sync.server}`] : []),
    `Syncing: ${sync.isSyncing}`,
    `Last sync: ${sync.lastSync === null ? '—' : new Date(sync.lastSync).toISOString()}`,
    `Pending outbox: ${sync.waiting}`,
    `Unreadable server rows: ${describeUnreadableRows(sync.unreadable)}`,
    `Interval: ${sync.interval}`,
    ...(sync.failure ? [`Last error: ${sync.failure}`] : []),
    '',
    facts.displayAndPrint,
    '',
    ...(incident
      ? [
          '--- Log around the incident (captured when it happened) ---',
          incident.summary,
          ...(incident.scene ? [incident.scene] : []),
          '',
        ]
      : []),
    recentLogTitle,
    facts.log,
    '',
    '=== End of report ===',
    'Crashes of the operating system are not in it. Errors and events of the app are above.',
  ].join('\n')
}

/** "songs=3 (2 active, 1 in trash), tags=1 (1 active, 0 in trash)" */
const describeUnreadableRows = (unreadable: SyncFacts['unreadable']): string =>
  Object.entries(unreadable)
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([table, { active, trash }]) => `${table}=${active + trash} (${active} active, ${trash} in trash)`)
    .join(', ') || 'none'

export interface ScreenSize {
  readonly width: number
  readonly height: number
  readonly pixelRatio: number
}

/** "1080x2400 logical=411x914 dpr=2.63" */
export function describeScreen({ width, height, pixelRatio }: ScreenSize): string {
  const physical = [width, height].map((length) => Math.round(length * pixelRatio)).join('x')
  return `${physical} logical=${Math.round(width)}x${Math.round(height)} dpr=${pixelRatio.toFixed(2)}`
}
