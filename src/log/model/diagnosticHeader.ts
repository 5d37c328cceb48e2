import { maker } from '../../l10n/model/maker.ts'
import { type BuildFacts, distributionChannelLabel } from './buildFacts.ts'

interface DiagnosticFacts {
  readonly build: BuildFacts
  readonly device: string
  readonly started: number
  readonly logLevel: string
}

/** How everything begins that support reads. */
export const reportTitle = '=== Versaloom — diagnostic report ==='
export const recentLogTitle = '--- Recent log (newest last) ---'

/** The first lines of a run's log, so that the log alone is a small report. */
export const buildDiagnosticReportHeader = ({ build, device, started, logLevel }: DiagnosticFacts): string =>
  [
    reportTitle,
    '',
    ...describeBuild(build),
    `Device: ${device}`,
    `Session started: ${new Date(started).toISOString()}`,
    `App debug log level: ${logLevel}`,
    `Support contact: ${maker.supportEmail}`,
    '',
    recentLogTitle,
    '',
  ].join('\n')

export const describeBuild = ({ version, revision, channel, platform }: BuildFacts): readonly string[] => [
  `App version: ${version}`,
  ...(revision ? [`Git: ${revision}`] : []),
  `Platform: ${platform}`,
  `Distribution: ${distributionChannelLabel(channel)}`,
]
