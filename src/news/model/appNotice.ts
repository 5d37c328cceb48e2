import { compareAppVersions } from './compareAppVersions.ts'

/** Least severe first. */
export const noticeSeverities = ['info', 'notice', 'warning', 'critical'] as const

export type NoticeSeverity = (typeof noticeSeverities)[number]

/** A text by the tag of its language. */
export type TextByLanguage = Readonly<Record<string, string>>

/** What the makers want to tell those who use the app. */
export interface AppNotice {
  readonly id: string
  readonly severity: NoticeSeverity
  readonly category: string
  readonly title: TextByLanguage
  /** In Markdown. */
  readonly body: TextByLanguage
  readonly ctaLabel: TextByLanguage | null
  readonly ctaUrl: string | null
  /** Milliseconds since 1970, as all times here. */
  readonly validFrom: number
  readonly validUntil: number | null
  readonly targetPlatforms: readonly string[]
  readonly targetMinAppVersion: string | null
  readonly targetMaxAppVersion: string | null
  readonly dismissible: boolean
}

/** With what became of it here. */
export interface ShownNotice extends AppNotice {
  readonly isSeen: boolean
  /** She has not dismissed it. */
  readonly isOpen: boolean
  /** It has interrupted her once. */
  readonly wasShownAlone: boolean
}

export interface Installation {
  readonly appVersion: string
  readonly platform: string
}

export function noticeAppliesTo(
  notice: AppNotice,
  { appVersion, platform }: Installation,
  now: number,
): boolean {
  const { validFrom, validUntil, targetPlatforms, targetMinAppVersion, targetMaxAppVersion } = notice
  return (
    validFrom <= now &&
    (validUntil === null || now < validUntil) &&
    (targetPlatforms.length === 0 || targetPlatforms.includes(platform)) &&
    (!targetMinAppVersion || compareAppVersions(appVersion, targetMinAppVersion) >= 0) &&
    (!targetMaxAppVersion || compareAppVersions(appVersion, targetMaxAppVersion) <= 0)
  )
}
