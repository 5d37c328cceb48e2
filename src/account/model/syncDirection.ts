/**
 * Translates between the direction names used in the code and the stored texts. One table feeds
 * the type, the list and both lookups; an unknown text gives undefined.
 */
const storedTexts = {
  bidirectional: 'bidirectional',
  sendOnly: 'send_only',
  receiveOnly: 'receive_only',
} as const

export type SyncDirection = keyof typeof storedTexts

export const syncDirections = Object.keys(storedTexts) as readonly SyncDirection[]

export const storedSyncDirection = (direction: SyncDirection) => storedTexts[direction]

export const syncDirectionOf = (stored: unknown): SyncDirection | undefined =>
  syncDirections.find((direction) => storedTexts[direction] === stored)
