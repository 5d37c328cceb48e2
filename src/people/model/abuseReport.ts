export const abuseReasons = ['spam', 'harassment', 'sexualOrViolent', 'illegalOrInfringing', 'other'] as const
export type AbuseReason = (typeof abuseReasons)[number]

/** The words of the report, whatever language the musician speaks. */
export const reasonWords: Readonly<Record<AbuseReason, string>> = {
  spam: 'spam',
  harassment: 'harassment',
  sexualOrViolent: 'sexual_or_violent',
  illegalOrInfringing: 'illegal_or_infringing',
  other: 'other',
}

/** Whom a report or a block is about, and where they were met. */
export interface SafetyTarget {
  readonly context: 'share' | 'connection' | 'band_member'
  readonly userId: string
  /** The name that the musician sees. */
  readonly label: string
  readonly shareId?: string
  readonly shareKind?: string
  readonly bandId?: string
}

export interface AbuseReport {
  /** Stays the same when it is sent again, so that it is filed once. */
  readonly id: string
  readonly target: SafetyTarget
  readonly reason: AbuseReason
  readonly description: string
  readonly alsoBlocks: boolean
}

interface Circumstances {
  readonly reporterId: string | undefined
  readonly appVersion: string
  readonly platform: string
  /** What the reporter received. */
  readonly content: string | undefined
}

const mostContent = 100_000

/** What those read who look into reports. */
export function buildAbuseReportText(
  { target, reason, alsoBlocks }: AbuseReport,
  { reporterId, appVersion, platform, content }: Circumstances,
): string {
  const facts: Readonly<Record<string, string | undefined>> = {
    reason: reasonWords[reason],
    context: target.context,
    reported_user: target.userId,
    reported_label: target.label,
    reporter_user: reporterId ?? '(not signed in)',
    share_id: target.shareId,
    share_kind: target.shareKind,
    band_id: target.bandId,
    also_blocked: String(alsoBlocks),
    app_version: appVersion,
    platform,
  }
  const lines = Object.entries(facts).flatMap(([name, value]) =>
    value === undefined ? [] : `${`${name}:`.padEnd(17)}${value.replace(/\s+/g, ' ')}`,
  )
  return [
    '=== Versaloom abuse report ===',
    ...lines,
    '',
    '--- reported content (as the reporter received it) ---',
    ...shorten(content?.trim() ?? ''),
    '',
  ].join('\n')
}

function shorten(content: string): readonly string[] {
  if (!content) return ['(none — this report is about the account)']
  const rest = content.length - mostContent
  return rest > 0 ? [content.slice(0, mostContent), `… (${rest} more characters cut)`] : [content]
}
