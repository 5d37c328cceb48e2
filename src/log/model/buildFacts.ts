/** How a build reaches its musicians: through a shop for apps, as a try-out, or straight from its maker. */
export type DistributionChannel = 'store' | 'beta' | 'sideload'

/** Which build this is, for reports, notices and updates. */
export interface BuildFacts {
  readonly version: string
  /** Of the source, where that is known. */
  readonly revision: string | undefined
  readonly channel: DistributionChannel
  /** "linux", "darwin", "win32" or "android": the server knows this device by the same name. */
  readonly platform: string
}

/** There is no other way yet. */
export const distributionChannel: DistributionChannel = 'sideload'

const labels = {
  store: 'App store',
  beta: 'Beta',
  sideload: 'Direct download',
} as const satisfies Record<DistributionChannel, string>

/** In English, as reports have it; each is a text of the catalogue too. */
export const distributionChannelLabel = (channel: DistributionChannel) => labels[channel]

/** "1.4 (0f3a9c21d)" */
export const buildLabel = ({ version, revision }: Pick<BuildFacts, 'version' | 'revision'>): string =>
  revision ? `${version} (${revision})` : version
