import { maker } from '../../l10n/model/maker.ts'

interface DiagnosticFacts {
  readonly version: string
  readonly platform: string
  readonly release: string
  readonly started: number
  readonly logLevel: string
}

/** The first lines of a run's log, so that the log alone is a small report. */
export function buildDiagnosticReportHeader(facts: DiagnosticFacts): string {
  const { version, platform, release, started, logLevel } = facts
  return `=== Versaloom — diagnostic report ===

App version: ${version}
Platform: ${platform}
Device: ${platform} ${release}
Session started: ${new Date(started).toISOString()}
App debug log level: ${logLevel}
Support contact: ${maker.supportEmail}

--- Recent log (newest last) ---
`
}
