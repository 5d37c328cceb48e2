import { isSafeLogToken } from './debugFields.ts'

/** The first pattern that fits decides. */
const kinds: readonly (readonly [kind: string, pattern: RegExp])[] = [
  ['socket', /econnrefused|econnreset|enotfound|eai_again|epipe|ehostunreach|enetunreach/],
  ['timeout', /timeout|etimedout/],
  ['network', /socket|connection|fetch failed/],
  ['ssl', /handshake|certificate|ssl/],
  ['permission', /eacces|eperm|erofs|operation not permitted|permission denied/],
  ['filesystem', /filesystem|file system|enoent|enotdir|no such file or directory/],
  ['state', /invalidstateerror|state error/],
  ['launch', /open failed|could not launch/],
]

/** One word for what failed, so that a log can say it without the words of the error. */
export function classifyErrorKind(error: unknown): string {
  const { code = '' } = (error ?? {}) as { code?: unknown }
  const text = `${error} ${code}`.toLowerCase()
  return kinds.find(([, pattern]) => pattern.test(text))?.[0] ?? 'other'
}

/** What a log may say about an error: never its message, which can hold what a person wrote. */
export function errorLogFields(error: unknown): Readonly<Record<string, string | number>> {
  const { code, errno } = (error ?? {}) as { code?: unknown; errno?: unknown }
  const token = String(code ?? '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_+|_+$/g, '')
    .slice(0, 32)
  return {
    kind: classifyErrorKind(error),
    ...(Number.isInteger(errno) && { os_status: errno as number }),
    ...(token && isSafeLogToken(token) && { code: token }),
  }
}
