import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import { isObject } from './fields.ts'

/** A song or a setlist that another musician has sent, and that waits for an answer. */
export interface IncomingShare {
  readonly id: string
  readonly senderId: string
  readonly senderName: string
  readonly senderEmail: string | null
  readonly kind: string
  readonly title: string | null
  readonly songCount: number
}

export interface Inbox {
  readonly shares: readonly IncomingShare[]
  /**
   * Why they may not be the newest: `unreached` mends itself with the network. The shares are those of the last answer.
   */
  readonly problem: 'unreached' | 'failed' | null
}

const isText = (value: unknown): value is string => typeof value === 'string'
const isTextOrMissing = (value: unknown) => value === undefined || value === null || isText(value)
const isNumberOrMissing = (value: unknown) => value === undefined || value === null || Number.isFinite(value)
const isTime = (value: unknown) => isText(value) && tryParseDateTime(value) !== undefined

/** Reads one line of the server's list; nothing for one that breaks its form. */
export function parseShareInboxItem(item: unknown): IncomingShare | undefined {
  if (!isObject(item)) return undefined
  const { id, sender_id: senderId, sender_name: senderName, sender_email: senderEmail, kind } = item
  const preview = item.preview ?? {}
  const isWhole =
    isTextOrMissing(senderName) &&
    isTextOrMissing(senderEmail) &&
    isObject(preview) &&
    [item.attachment_count, item.total_bytes].every(isNumberOrMissing) &&
    [item.created_at, item.expires_at].every(isTime)
  if (!isWhole || !isText(id) || !isText(senderId) || !isText(kind)) return undefined
  const { title, song_count: songCount } = preview
  return {
    id,
    senderId,
    senderName: isText(senderName) ? senderName : '',
    senderEmail: isText(senderEmail) ? senderEmail : null,
    kind,
    title: isText(title) ? title : null,
    songCount: Number.isFinite(songCount) ? Math.trunc(songCount as number) : 1,
  }
}
