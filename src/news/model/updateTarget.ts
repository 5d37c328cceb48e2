import type { DistributionChannel } from '../../log/model/buildFacts.ts'
import { externalAddress } from '../../ui/model/externalAddress.ts'

/** Where a musician finds the newest version. */
export interface UpdateTarget {
  readonly kind: 'storePage' | 'download' | 'website'
  readonly url: string
}

/** A build from a shop is updated there; others are downloaded, or found on the web site of the makers. */
export function resolveUpdateTarget(
  channel: DistributionChannel,
  downloadUrl: string | undefined,
  siteAddress: string,
): UpdateTarget {
  if (channel === 'store') return { kind: 'storePage', url: `${siteAddress}/store` }
  const address = downloadUrl && externalAddress(withUpdateSourceParam(downloadUrl))
  return address ? { kind: 'download', url: address } : { kind: 'website', url: `${siteAddress}/download` }
}

/** The makers see by it who comes from the app. Files are named after builds: some servers take their "+" for a space. */
export function withUpdateSourceParam(link: string): string {
  const path = link.split('?', 1)[0]!
  const address = URL.parse(path.replaceAll('+', '%2B') + link.slice(path.length))
  address?.searchParams.set('src', 'app_update')
  return address?.href ?? ''
}
