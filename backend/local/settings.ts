import { readFileSync } from 'node:fs'
import { parse } from 'smol-toml'

/** What `config.toml` says to the hosted server, as far as the local one does the same. */
export interface Settings {
  /** The most rows that one answer has. */
  readonly rowLimit: number
  readonly siteUrl: string
  readonly redirectUrls: readonly string[]
  /** In seconds, as all times here. */
  readonly tokenLifetime: number
  readonly tokenReuseInterval: number
  readonly minimumPasswordLength: number
  readonly asksForConfirmation: boolean
  /** Whoever signed in more than a day ago proves herself with a mailed code before she changes her password. */
  readonly asksForReauthentication: boolean
  readonly asksForCurrentPassword: boolean
  readonly mailInterval: number
  readonly mailLifetime: number
  readonly mailsPerHour: number
  /** These three for each address, in five minutes. */
  readonly refreshes: number
  readonly signIns: number
  readonly verifications: number
  readonly fileSizeLimit: number
}

type Table = Record<string, unknown>

export function readSettings(path: string): Settings {
  const config = parse(readFileSync(path, 'utf8')) as Table
  const at = (names: string): unknown =>
    names.split('.').reduce<unknown>((table, name) => (table as Table | undefined)?.[name], config)
  const number = (names: string, usual: number) => Number(at(names) ?? usual)
  return {
    rowLimit: number('api.max_rows', 1000),
    siteUrl: String(at('auth.site_url') ?? ''),
    redirectUrls: (at('auth.additional_redirect_urls') ?? []) as string[],
    tokenLifetime: number('auth.jwt_expiry', 3600),
    tokenReuseInterval: number('auth.refresh_token_reuse_interval', 10),
    minimumPasswordLength: number('auth.minimum_password_length', 6),
    asksForConfirmation: at('auth.email.enable_confirmations') === true,
    asksForReauthentication: at('auth.email.secure_password_change') === true,
    asksForCurrentPassword: at('auth.email.require_current_password') === true,
    mailInterval: readSeconds(String(at('auth.email.max_frequency') ?? '1s')),
    mailLifetime: number('auth.email.otp_expiry', 3600),
    mailsPerHour: number('auth.rate_limit.email_sent', 2),
    refreshes: number('auth.rate_limit.token_refresh', 150),
    signIns: number('auth.rate_limit.sign_in_sign_ups', 30),
    verifications: number('auth.rate_limit.token_verifications', 30),
    fileSizeLimit: readBytes(String(at('storage.file_size_limit') ?? '50MiB')),
  }
}

const secondsOf: Record<string, number> = { h: 3600, m: 60, s: 1, ms: 0.001 }

/** "1m30s" */
function readSeconds(text: string): number {
  const parts = [...text.matchAll(/([\d.]+)(ms|h|m|s)/g)]
  if (!parts.length || parts.map(([part]) => part).join('') !== text)
    throw new Error(`Not a duration: ${text}`)
  return parts.reduce((total, [, count, unit]) => total + Number(count) * secondsOf[unit!]!, 0)
}

const units = ['B', 'KB', 'MB', 'GB']

/** "26MiB"; the platform counts "MB" like "MiB". */
function readBytes(text: string): number {
  const [, count, unit] = /^(\d+)\s*([KMG]?i?B)?$/i.exec(text) ?? []
  if (!count) throw new Error(`Not a size: ${text}`)
  return Number(count) * 1024 ** units.indexOf((unit ?? 'B').toUpperCase().replace('I', ''))
}
