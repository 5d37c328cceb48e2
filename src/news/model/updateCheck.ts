/** What the makers offer in a channel. */
export interface Offer {
  readonly version: string
  /** In Markdown. */
  readonly releaseNotes: string
  readonly downloadUrl: string | undefined
}

/** "unavailable": the makers offer none at present. "closed": this version may not even ask any more. */
export type UpdateOutcome =
  | ({ readonly kind: 'available' } & Offer)
  | { readonly kind: 'upToDate' | 'unavailable' | 'closed' | 'unreachable' }

export interface UpdateCheckState {
  readonly checking: boolean
  /** Of the last check; `null` before the first one. */
  readonly outcome: UpdateOutcome | null
}

const newestSchema = 1

const asObject = (value: unknown): Readonly<Record<string, unknown>> | undefined =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined)

/** Nothing where the channel offers no update; throws when the manifest cannot be read. */
export function readUpdateManifest(json: string, platform: string): Offer | undefined {
  const manifest = asObject(JSON.parse(json))
  const schema = manifest?.schemaVersion
  if (!Number.isInteger(schema) || Number(schema) > newestSchema)
    throw new Error(`Update manifest with the schema ${schema}`)
  const channel = asObject(asObject(manifest?.channels)?.stable)
  if (!channel || channel.available === false) return undefined
  return {
    version: textOf(channel.version) ?? '',
    releaseNotes: textOf(channel.releaseNotes) ?? '',
    downloadUrl: textOf(asObject(channel.downloads)?.[platform]),
  }
}
