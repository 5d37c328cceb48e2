import type { Settings } from '../settings.ts'

/** Where a link of a mail may lead: a foreign page must not get its code. */
export function allowedRedirect(wanted: string | null, { siteUrl, redirectUrls }: Settings): string {
  return wanted && isAllowed(wanted, siteUrl, redirectUrls) ? wanted : siteUrl
}

function isAllowed(wanted: string, siteUrl: string, redirectUrls: readonly string[]): boolean {
  if (!URL.canParse(wanted)) return false
  const [asked, site] = [new URL(wanted), new URL(siteUrl)]
  if (asked.protocol === site.protocol && asked.host === site.host) return true
  const address = wanted.split('#')[0]!
  return redirectUrls.some((pattern) => toExpression(pattern).test(address))
}

/** "*" stands for anything between dots and slashes, "**" for anything, "?" for one character. */
function toExpression(pattern: string): RegExp {
  const parts = pattern.split(/(\*\*|\*|\?)/).map((part) => {
    if (part === '**') return '.*'
    if (part === '*') return '[^./]*'
    return part === '?' ? '[^./]' : part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
  })
  return new RegExp(`^${parts.join('')}$`)
}
