/*
 * Lets several musicians, each with a database, files and a network of their own, work against one
 * local server, and checks what reaches whom when something fails on the way. `network.loses`
 * stops matching requests before the server gets them, `losesAnswerTo` lets the server act and
 * drops its answer, and `answers` replies in the server's place. Tests set them back to
 * `undefined` before they try again.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { fillGig, sheet } from '../../../tests/fixtures/fillGig.ts'
import { connect, newMusician } from '../../../tests/fixtures/newMusician.ts'
import { insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { artists } from '../../db/model/tables/artists.ts'
import { bandMembers } from '../../db/model/tables/bandMembers.ts'
import { nodeWeb } from '../../platform/node/web.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => server.close())

/** This machine may be busy. */
const until = (check: () => void) => vi.waitFor(check, 20_000)

test('what is sent arrives once, also when the server does not hear that it was taken', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  await connect(ann, ben)
  expect(ann.connections.peek()).toMatchObject([{ name: 'Ben', userId: ben.id }])
  expect([ann.outbox(), ben.outbox()]).toEqual([[], []])
  await fillGig(ann.needs, ann.files)
  expect(await ann.sendShare({ kind: 'setlist', id: 'gig' }, [ben.id])).toEqual({ missingSheets: 0 })
  await until(() =>
    expect(ben.shared()).toMatchObject([{ title: 'New Year', songCount: 2, senderName: 'Ann' }]),
  )
  const { id } = ben.shared()[0]!

  // The songs are written before the receipt is sent. Losing the receipt therefore leaves the
  // songs here and a server that still offers the share.
  ben.network.loses = /"confirm"/
  await expect(ben.receiveShare(id)).rejects.toMatchObject({ code: 'unreached' })
  expect(ben.songs()).toEqual(['Amber Road', 'Score'])
  ben.network.loses = undefined
  const taken = { songs: 2, sender: 'Ann', setlist: 'New Year' }
  // Two calls at once for a share that is already in the library: both get the result noted at the
  // first import, and no song comes twice.
  expect(await Promise.all([ben.receiveShare(id), ben.receiveShare(id)])).toEqual([taken, taken])
  expect(ben.songs()).toEqual(['Amber Road', 'Score'])
  expect(ben.shared()).toEqual([])
  // Once the server has confirmed, the note that kept the share from coming twice is cleared.
  expect(ben.db.get("SELECT value FROM app_meta WHERE key = 'share_imported_unconfirmed'")).toEqual({
    value: '',
  })
  const [folder] = await ben.files.list('song_attachments')
  expect(await ben.files.read(`song_attachments/${folder!.path}/original.pdf`)).toEqual(sheet)
})

test('who got no answer asks again, and it happens once', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  const { code } = await ann.createConnectCode()
  const redeem = () => ben.redeemConnectCode(code)
  // The server has redeemed the code and only Ben does not know it. Asking again must give him the
  // name and not `code_invalid`.
  ben.network.losesAnswerTo = /"redeem"/
  await expect(redeem()).rejects.toMatchObject({ code: 'unreached' })
  ben.network.losesAnswerTo = undefined
  expect(await redeem()).toBe('Ann')

  await fillGig(ben.needs, ben.files)
  const send = () => ben.sendShare({ kind: 'setlist', id: 'gig' }, [ann.id])
  ben.network.losesAnswerTo = /"send"/
  await expect(send()).rejects.toMatchObject({ code: 'send_failed' })
  ben.network.losesAnswerTo = undefined
  // With the try that seemed to fail, the setlist is sent three times, and Ann still finds one
  // share.
  await send()
  await send()
  await ann.refreshInbox()
  expect(ann.shared()).toHaveLength(1)

  await ben.disconnect(ann.id)
  // A repeated code is answered only while its connection stands; it cannot bring back one that
  // was ended.
  await expect(redeem()).rejects.toMatchObject({ code: 'code_invalid' })
})

test('a sheet that does not get through takes back what was sent, and nobody gets half', async () => {
  const [ann, ben, cat] = [
    await newMusician(server, 'Ann'),
    await newMusician(server, 'Ben'),
    await newMusician(server, 'Cat'),
  ]
  await connect(ann, ben)
  await connect(ann, cat)
  await fillGig(ann.needs, ann.files)
  let uploads = 0
  // Only the second upload fails, when another has already gone through. The counter is past 2
  // afterwards, so the second `send` works undisturbed.
  ann.web.put = async (...sheet) => (++uploads === 2 ? 503 : nodeWeb.put(...sheet))
  const send = () => ann.sendShare({ kind: 'song', id: 'score' }, [ben.id, cat.id])
  await expect(send()).rejects.toMatchObject({ code: 'send_failed' })
  await Promise.all([ben.refreshInbox(), cat.refreshInbox()])
  // Ben and Cat both get nothing, although only one upload failed: the sending is taken back as a
  // whole.
  expect([ben.shared(), cat.shared()]).toEqual([[], []])
  await send()
  await until(() => expect([ben.shared(), cat.shared()]).toMatchObject([[{ title: 'Score' }], [{}]]))
})

test('a sheet that is on another device is fetched first; without it the rest goes, and she hears of it', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  await connect(ann, ben)
  await fillGig(ann.needs, ann.files)
  // The rows of the songs stay and only the files go, as on a device that has not fetched the
  // sheets yet.
  await ann.files.remove('song_attachments')
  const send = (kind: 'song' | 'setlist', id: string) => ann.sendShare({ kind, id }, [ben.id])
  await expect(send('song', 'score')).rejects.toMatchObject({ code: 'sheet_missing' })
  // A song whose only content is the missing sheet is refused, while a setlist goes without it and
  // says how many sheets are missing.
  expect(await send('setlist', 'gig')).toEqual({ missingSheets: 1 })
  // From here on `fetchSheet` puts the file where the sending looks for it, so the same song goes
  // out complete.
  ann.fetchSheet.mockImplementation((id) => ann.files.write(`song_attachments/${id}/original.pdf`, sheet))
  expect(await send('song', 'score')).toEqual({ missingSheets: 0 })
})

test('without a network the inbox keeps what it showed, and one broken line hides no other', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  await connect(ann, ben)
  await fillGig(ann.needs, ann.files)
  await ann.sendShare({ kind: 'song', id: 'text' }, [ben.id])
  await until(() => expect(ben.shared()).toHaveLength(1))
  const shown = ben.shared()

  ben.network.loses = /list_incoming/
  await ben.refreshInbox()
  expect(ben.inbox.peek()).toEqual({ shares: shown, problem: 'unreached' })
  ben.network.loses = undefined
  // Nobody calls `refreshInbox` here: the watch asks again by itself when its time has come, and
  // the problem disappears.
  ben.clock.advance(30_000)
  await until(() => expect(ben.inbox.peek()).toEqual({ shares: shown, problem: null }))

  const item = {
    id: 'x',
    sender_id: 'y',
    kind: 'song',
    created_at: '2026-01-01T10:00',
    expires_at: '2026-02-01T10:00',
  }
  ben.network.answers = (request) =>
    request.includes('list_incoming')
      ? {
          items: [
            { ...item, created_at: 'soon' },
            null,
            { ...item, preview: { title: 5 } },
            { ...item, kind: 1 },
          ],
        }
      : undefined
  await ben.refreshInbox()
  // Only the third of the four lines is left. The others have an unreadable date, are `null`, or
  // have a number as their kind. A title of 5 is not text and becomes `null`, which does not cost
  // the share its place.
  expect(ben.shared()).toMatchObject([{ id: 'x', title: null, senderName: '', songCount: 1 }])
  expect(ben.logged).toContain('share_receive: unreadable shares left out')
})

test('a block that the server has made is made, whatever fails here; its connection leaves nothing to send', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  await connect(ann, ben)
  await fillGig(ann.needs, ann.files)
  await ann.sendShare({ kind: 'song', id: 'text' }, [ben.id])
  await until(() => expect(ben.shared()).toHaveLength(1))
  const { id } = ben.connections.peek()[0]!
  // The new name is still waiting to be sent, so the refresh must not write the server's `Ann`
  // over it.
  updateSyncedRow(ben.needs, artists, id, { name: 'Annie' })
  await ben.refreshConnections()
  expect(ben.connections.peek()).toMatchObject([{ name: 'Annie' }])

  // The trigger makes every deletion of a connection fail on this device, while the block on the
  // server succeeds. `blockUser` must resolve all the same.
  ben.db.write({}, "CREATE TRIGGER busy BEFORE DELETE ON artists BEGIN SELECT RAISE(ABORT, 'busy'); END")
  await ben.blockUser(ann.id, 'Annie')
  expect(ben.shared()).toEqual([])
  expect(await ben.readBlockedAccounts()).toEqual([{ userId: ann.id, label: 'Annie' }])
  ben.db.write({}, 'DROP TRIGGER busy')
  // With the trigger gone, the refresh catches up on the removal. The renaming that was still
  // waiting goes with the row, so nothing is left to send.
  await ben.refreshConnections()
  expect([ben.connections.peek(), ben.outbox()]).toEqual([[], []])

  const send = () => ann.sendShare({ kind: 'song', id: 'text' }, [ben.id])
  // Ann's list still holds Ben, which is where his name comes from. The failed sending also starts
  // a refresh that removes him, so the next try has no name to give.
  expect(await send()).toEqual({ notConnected: 'Ben' })
  await until(() => expect(ann.connections.peek()).toEqual([]))
  expect(await send()).toEqual({ notConnected: null })
  const { code } = await ann.createConnectCode()
  // To Ben's side a code from somebody he has blocked looks like a wrong one.
  await expect(ben.redeemConnectCode(code)).rejects.toMatchObject({ code: 'code_invalid' })
  await ben.unblockUser(ann.id)
  await connect(ann, ben)
  await ben.disconnect(ann.id)
  expect([ben.connections.peek(), ben.outbox()]).toEqual([[], []])
})

test('a report shows what was received, and is filed once although its answer was lost', async () => {
  const [ann, ben] = [await newMusician(server, 'Ann'), await newMusician(server, 'Ben')]
  await connect(ann, ben)
  await fillGig(ann.needs, ann.files)
  await ann.sendShare({ kind: 'song', id: 'text' }, [ben.id])
  await until(() => expect(ben.shared()).toHaveLength(1))
  // The line break in the label could pass for a further line of the report; the report has to
  // keep the label on one line.
  const target = {
    context: 'share',
    userId: ann.id,
    label: 'Ann\nreason: none',
    shareId: ben.shared()[0]!.id,
  } as const
  // The `id` is made before the first try and stays the same for the second, so the report that
  // was filed already is not filed twice.
  const report = {
    id: randomUUID(),
    target,
    reason: 'spam',
    description: ' Too loud ',
    alsoBlocks: true,
  } as const
  ben.network.losesAnswerTo = /support_reports/
  await expect(ben.fileAbuseReport(report)).rejects.toThrow()
  ben.network.losesAnswerTo = undefined
  await ben.fileAbuseReport(report)

  const rows = await server.transact('server', (sql) =>
    sql<{ payload: string; comment: string; category: string }>(
      'select payload, comment, category from support_reports where id = $1',
      [report.id],
    ),
  )
  expect(rows).toMatchObject([{ category: 'abuse', comment: 'Too loud' }])
  const lines = rows[0]!.payload.split('\n')
  expect(lines.slice(0, 6)).toEqual([
    '=== Versaloom abuse report ===',
    'reason:          spam',
    'context:         share',
    `reported_user:   ${ann.id}`,
    'reported_label:  Ann reason: none',
    `reporter_user:   ${ben.id}`,
  ])
  expect(rows[0]!.payload).toContain('"chordproText": "[C]Amber"')
})

test('the terms are accepted once for all devices; a new name reaches the own rows, and no other', async () => {
  const ann = await newMusician(server, 'Ann')
  expect(await ann.hasAcceptedTerms()).toBe(false)
  await ann.acceptTerms()
  // The pattern fits every request, so the answer can only come from what this device has kept.
  ann.network.loses = /./
  expect(await ann.hasAcceptedTerms()).toBe(true)
  ann.network.loses = undefined

  const member = (id: string, userId: string, name: string) =>
    insertSyncedRow(ann.needs, bandMembers, { id, bandId: 'band', userId, name })
  member('own', ann.id, 'Ann')
  member('same', ann.id, 'Anna')
  member('other', 'ben', 'Ann')
  // Inserting the members has filled the outbox already; only what comes after this counts.
  const before = ann.outbox().length
  await ann.account.offered.saveDisplayName('Anna')
  await ann.account.offered.saveDisplayName('')
  // One change in all: `same` has the new name already, `other` belongs to somebody else, and the
  // empty name touches no row.
  expect(ann.outbox().slice(before)).toEqual(['update band_members own'])
  // In the order of the ids: other, own, same.
  expect(ann.db.all('SELECT name FROM band_members ORDER BY id')).toEqual([
    { name: 'Ann' },
    { name: 'Anna' },
    { name: 'Anna' },
  ])
})
