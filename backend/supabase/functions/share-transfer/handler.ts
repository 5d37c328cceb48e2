/*
 * Carries shares from one account to others. The database records them and decides who may do
 * what, while the sheets travel by signed addresses between client and storage. A send checks the
 * body, records the shares and answers with upload addresses for the files still missing; an
 * accept answers with download addresses; confirm, decline and cancel settle the share and try to
 * remove its files. A refusal from the database is handed on as the answer, before an address is
 * signed or a file removed.
 */
import {
  type Action,
  answerActions,
  type Body,
  count,
  InvalidBody,
  isObject,
  type Refusal,
  text,
} from '../_shared/answerActions.ts'
import type { Needs } from '../_shared/needs.ts'

interface Attachment {
  readonly index: number
  readonly sha256: string
  readonly bytes: number
}

const bucket = 'shares'
const mostRecipients = 100
const mostAttachments = 200
/**
 * 25 * 1024 * 1024 bytes. A sheet of exactly this size passes, since the check is a strict
 * "greater than".
 */
const largestAttachment = 26_214_400

/** Songs and setlists on their way from one musician to others. */
export const handle = (request: Request, needs: Needs): Promise<Response> =>
  answerActions(request, needs, {
    send,
    accept,
    list_incoming: ({ caller, needs }) => needs.call('list_incoming_shares', { p_caller: caller }),
    confirm: (action) => settle(action, 'taken'),
    decline: (action) => settle(action, 'declined'),
    cancel: (action) => settle(action, 'cancelled'),
  })

async function send({ caller, body, needs }: Action): Promise<object> {
  // This and the other readers run before the database is called, so a bad field throws
  // InvalidBody while nothing has been recorded.
  const attachments = readAttachments(body)
  const sent = await needs.call<{ shares: { id: string; missing: number[] }[] } | Refusal>('send_shares', {
    p_caller: caller,
    p_recipient_ids: readRecipients(body),
    p_kind: readKind(body),
    p_payload: readPayload(body),
    p_attachments: attachments,
  })
  if ('error' in sent) return sent
  // An address is signed only for the indexes the database calls missing; a share that lacks
  // nothing gets an empty list.
  const addressesOf = (id: string, missing: readonly number[]) =>
    sign(missing, (index) => needs.signUpload(bucket, pathOf(id, index)))
  return {
    shares: await Promise.all(
      sent.shares.map(async ({ id, missing }) => ({ id, upload_urls: await addressesOf(id, missing) })),
    ),
  }
}

async function accept({ caller, body, needs }: Action): Promise<object> {
  const accepted = await needs.call<{ id: string; attachments: Attachment[] } | Refusal>('accept_share', {
    p_caller: caller,
    p_id: readId(body),
  })
  if ('error' in accepted) return accepted
  // Hashes and sizes stay here. The recipient gets the rest of the share, and an address for each
  // index.
  const { attachments, ...share } = accepted
  const files = attachments.map(({ index }) => index)
  const downloads = await sign(files, (index) => needs.signDownload(bucket, pathOf(share.id, index)))
  return { ...share, downloads }
}

async function settle({ caller, body, needs }: Action, state: string): Promise<object> {
  const id = readId(body)
  const settled = await needs.call<{ attachments: Attachment[] } | Refusal>('settle_share', {
    p_caller: caller,
    p_id: id,
    p_state: state,
  })
  if ('error' in settled) return settled
  // What stays behind goes with the next housekeeping.
  await needs
    .removeFiles(
      bucket,
      settled.attachments.map(({ index }) => pathOf(id, index)),
    )
    .catch(() => {})
  return {}
}

/**
 * Upload, download and removal all build the path here. Were one to differ, it would miss the file
 * that another stored.
 */
const pathOf = (share: string, index: number) => `${share}/${index}`

const sign = (files: readonly number[], signIndex: (index: number) => Promise<string>) =>
  Promise.all(files.map(async (index) => ({ index, signed_url: await signIndex(index) })))

function readId(body: Body): string {
  const id = text(body, 'id')
  if (!/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(id)) throw new InvalidBody('"id" names no share.')
  return id
}

function readKind(body: Body): string {
  const kind = text(body, 'kind')
  if (kind !== 'song' && kind !== 'setlist') throw new InvalidBody('"kind" must be "song" or "setlist".')
  return kind
}

function readPayload({ payload_json: payload }: Body): Body {
  if (!isObject(payload)) throw new InvalidBody('"payload_json" must be an object.')
  return payload
}

function readRecipients({ recipient_ids: ids }: Body): readonly string[] {
  // Since isList is a const, TypeScript carries its narrowing to an array into the next line.
  const isList = Array.isArray(ids) && ids.length > 0 && ids.length <= mostRecipients
  if (!isList || !ids.every((id) => typeof id === 'string'))
    throw new InvalidBody('"recipient_ids" must name accounts.')
  return ids
}

/**
 * A list left out counts as empty. Null is refused, because a default replaces undefined only.
 */
function readAttachments({ attachments = [] }: Body): readonly Attachment[] {
  if (!Array.isArray(attachments) || attachments.length > mostAttachments || !attachments.every(isObject))
    throw new InvalidBody('"attachments" must be a list of at most 200.')
  const read = attachments.map((attachment) => ({
    index: count(attachment, 'index'),
    sha256: text(attachment, 'sha256'),
    bytes: count(attachment, 'bytes'),
  }))
  if (read.some(({ bytes }) => bytes > largestAttachment))
    throw new InvalidBody('A sheet has at most 25 MiB.')
  // A Set keeps an index once: 0, 1, 1 gives size 2 against length 3. Two such files would share
  // one path in storage.
  if (new Set(read.map(({ index }) => index)).size < read.length)
    throw new InvalidBody('Two attachments have one index.')
  return read
}
