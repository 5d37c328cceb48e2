/*
 * Runs the core against a test server and cuts the network at one support request after another.
 * `openDevice` gives a core in its own temporary home, whose fetch can lose a request or an
 * answer, and which can be closed and opened anew on the same files and secrets. `forEachCut`
 * repeats a scenario until its cut is no longer reached. After a cut the tests try again with the
 * network whole and look at the rows on the server, where a report must stand once.
 */
import { randomUUID } from 'node:crypto'
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { openCoreIn } from '../../../tests/fixtures/openCoreIn.ts'
import type { Backend } from '../../platform/backend.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemorySecrets } from '../../platform/memory/secrets.ts'
import type { WrittenReport } from './support.ts'

/**
 * Shared by the tests here, so rows are looked up by report id or user id, never counted as a
 * whole.
 */
let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => server.close())

/** The network goes once: before the request has arrived, or before its answer has. */
interface Cut {
  /**
   * Counted from 0 over the support requests made since `cutNetwork`.
   */
  readonly request: number
  readonly loses: 'request' | 'answer'
}

/** A device whose reports somebody reads. It can be closed and opened anew. */
function openDevice() {
  const home = mkdtempSync(join(tmpdir(), 'support-'))
  const { url, publicKey } = server
  let [requests, cut, isCut] = [0, undefined as Cut | undefined, false]
  const memory = createMemoryBackend({ url, publicKey, isLocal: false })
  const backend: Backend = {
    ...memory,
    find: async () => ({
      ...(await memory.find()),
      fetch: async (input, init) => {
        // What else the account does at its start is not in question here.
        const isTheOne = /support[-_]/.test(String(input)) && requests++ === cut?.request
        // Stays true after the cut, while the counter moves on: later requests get through.
        isCut ||= isTheOne
        if (isTheOne && cut?.loses === 'request') throw new TypeError('fetch failed')
        // Where the answer is to be lost, the server has done its work by now, so another try
        // meets a row or a file that exists already.
        const answer = await fetch(input, init)
        if (isTheOne) throw new TypeError('fetch failed')
        return answer
      },
    }),
  }
  // Kept outside the core, so that the secrets outlast `reopen`.
  const machine = { backend, secrets: createMemorySecrets() }
  let core = openCoreIn(home, machine)
  // Closes whichever core is open by then, and does so before its folder is removed.
  onTestFinished(async () => {
    await core.close()
    rmSync(home, { recursive: true })
  })
  return {
    // A function, because `reopen` replaces the core: what was taken from it earlier belongs to
    // one that is closed.
    core: () => core.offered,
    signUp: () => core.offered.account.signUp(`${randomUUID()}@example.org`, 'First-1'),
    reopen: async () => {
      await core.close()
      core = openCoreIn(home, machine)
    },
    /** From now on. */
    cutNetwork: (next?: Cut) => {
      ;[requests, cut, isCut] = [0, next, false]
    },
    isCut: () => isCut,
    /** All small files that the app keeps for itself. */
    readSupport: () =>
      readdirSync(join(home, 'support'), { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && /json|log$/.test(entry.name))
        .map((entry) => readFileSync(join(entry.parentPath, entry.name), 'utf8'))
        .join(),
    picture: () => {
      const file = join(home, 'picture.png')
      writeFileSync(file, 'dots')
      return core.send(file)
    },
  }
}

const readRows = async (column: string, value: string) => {
  const { data } = await server
    .newClient(server.serviceKey)
    .from('support_reports')
    .select()
    .eq(column, value)
    .throwOnError()
  return data
}

/** Cuts the network at each request in turn, until there is none left to cut. */
async function forEachCut(run: (cut: Cut) => Promise<boolean>): Promise<number> {
  // A run tells whether its cut was reached. If requests 0 and 1 are made, request 2 is the first
  // that is not reached, and the returned 2 is also their number.
  for (let request = 0; ; request++)
    for (const loses of ['request', 'answer'] as const) if (!(await run({ request, loses }))) return request
}

test('wherever the network goes, a report arrives once, and is never called sent before', async () => {
  const device = openDevice()
  const requests = await forEachCut(async (cut) => {
    const { support } = device.core()
    const { id, position } = await support.draftReport('', false)
    const written = (content: { path: string } | { body: string }): WrittenReport => ({
      draft: { id, position },
      isAboutIncident: false,
      category: 'other',
      payload: `${'x'.repeat(130_000)}🎸`,
      locale: 'en',
      comment: 'It went away',
      reporterEmail: '',
      attachments: [{ number: 0, name: '../My picture.png', type: 'image/png', content }],
    })
    device.cutNetwork(cut)
    const first = await support.sendReport(written({ body: device.picture() }))
    const isCut = device.isCut()
    device.cutNetwork()
    // Even with a cut, 'sent' may be claimed only when the row is there.
    if (first.result === 'sent') expect(await readRows('id', id)).toHaveLength(1)
    // A path means that the picture has arrived and need not go again. Without one it is uploaded
    // anew, to the same place, since report id, number and name stay the same.
    const [path] = first.paths
    const second = await support.sendReport(written(path ? { path } : { body: device.picture() }))
    expect(second).toEqual({ result: 'sent', paths: [`anon/${id}_0_My_picture.png`] })
    const rows = await readRows('id', id)
    expect(rows).toHaveLength(1)
    // 130,000 letters and a guitar of two UTF-16 units make 130,002; the last 120,000 are kept,
    // the guitar included.
    expect(rows[0].payload).toHaveLength(120_000)
    return isCut
  })
  // If no cut were ever reached, the loop would end at 0 and the test would have proved nothing.
  expect(requests).toBeGreaterThan(1)
})

test('wherever the network goes, an incident is reported once and not forgotten before', async () => {
  const requests = await forEachCut(async (cut) => {
    // A new device and account for each cut, so that the rows of this user start from none.
    const device = openDevice()
    await device.signUp()
    const userId = device.core().account.state.peek().user!.id
    // Sorted, so that the order in which the two reports arrive does not matter.
    const comments = async () => (await readRows('user_id', userId)).map(({ comment }) => comment).sort()
    device.core().app.reportError({ source: 'platform', name: 'TypeError', message: 'x is not a function' })
    // Opening anew turns the run with the error into an earlier one, whose log and incident are
    // now due.
    await device.reopen()
    device.cutNetwork(cut)
    device.core().support.windowStands('')
    // Two rows are due: the recovered log and the error. The wait also ends at the cut, because
    // what it lost may not come before the next start.
    await vi.waitFor(async () => expect(device.isCut() || (await comments()).length === 2).toBe(true), 20_000)
    const isCut = device.isCut()
    device.cutNetwork()
    // The first start has to bring what the cut lost; the second must add nothing.
    for (let start = 0; start < 2; start++) {
      await device.reopen()
      device.core().support.windowStands('')
      await vi.waitFor(
        async () =>
          expect(await comments()).toEqual([
            expect.stringMatching(/^Recovered prior-session log \(\w+\)$/),
            'Uncaught page error: TypeError: x is not a function',
          ]),
        20_000,
      )
    }
    return isCut
  })
  expect(requests).toBeGreaterThan(1)
})

test('who clears the log has nothing of it left to report', async () => {
  const device = openDevice()
  const { app } = device.core()
  app.reportError({ source: 'platform', name: 'TypeError', message: 'x is not a function' })
  const isKept = () => device.readSupport().includes('x is not a function')
  // Without this wait the last check could pass merely because the error had not been written yet.
  await vi.waitFor(() => expect(isKept()).toBe(true))
  await app.clearLog()
  expect(isKept()).toBe(false)
})
