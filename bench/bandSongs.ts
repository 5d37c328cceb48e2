/*
 * Opens three cores in one temporary folder: ann shares songs through setlists, ben joins her
 * band, and a tablet signs in as ben to see how soon all copies are listed. countRequests replaces
 * the global fetch before the first core opens, and its count is read around one share of a
 * hundred songs. The later shares only fill the band up for the tablet. The cores are closed at
 * the end even when a step fails.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { prepareDatabase } from '../backend/local/preparedDatabase.ts'
import { makeSong } from '../tests/fixtures/makeSong.ts'
import { openCoreIn } from '../tests/fixtures/openCoreIn.ts'
import { countRequests } from './countRequests.ts'
import type { Figure } from './figure.ts'

type Core = ReturnType<typeof openCoreIn>

const password = 'correct horse battery'

/** How many requests it takes to share songs with a band, and how soon a member lists them on a new device. */
export async function bandSongs(): Promise<Figure[]> {
  await prepareDatabase()
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-bands-'))
  process.env.VERSALOOM_SERVER_HOME = join(folder, 'server')
  const requests = countRequests(/band_songs|band_keys/)
  const cores: Core[] = []
  const start = async (home: string, name: string, how: 'signUp' | 'signInWithPassword'): Promise<Core> => {
    const core = openCoreIn(join(folder, home))
    // Noted before signing in, so that a core whose sign-in fails is closed as well.
    cores.push(core)
    await core.offered.account[how](`${name}@example.org`, password)
    await core.offered.sync.syncNow()
    return core
  }
  try {
    const ann = await start('ann', 'ann', 'signUp')
    const ben = await start('ben', 'ben', 'signUp')
    const { bands } = ann.offered
    const bandId = bands.createBand('The Ambers')
    const { code } = await bands.createInvite(bandId, 'member', 24)
    await ben.offered.bands.redeemInvite(code)
    await share(ann, bandId, 1)
    // One song goes all the way to ben first, so requests that only a first share needs stay out
    // of the count.
    await until(() => copiesIn(ben) === 1, ben.offered.sync.syncNow)

    const before = requests.count()
    await share(ann, bandId, 100)
    const perHundred = requests.count() - before
    for (let more = 0; more < 9; more++) await share(ann, bandId, 100)

    const tablet = openCoreIn(join(folder, 'tablet'))
    cores.push(tablet)
    // peek does not subscribe, so this empty listener keeps songRows in use while until looks at
    // it.
    const stop = tablet.offered.library.songRows.subscribe(() => {})
    await tablet.offered.account.signInWithPassword('ben@example.org', password)
    await tablet.offered.sync.syncNow()
    const synced = performance.now()
    // 1 song, then 100, then nine times 100 make 1001; the number must follow the shares above.
    await until(() => copiesIn(tablet) === 1001)
    const wait = performance.now() - synced
    stop()
    return [
      {
        name: 'Sharing 100 songs',
        value: perHundred,
        unit: 'requests',
        comparedTo: 'one for each song',
        limit: 9,
      },
      {
        name: '1,000 songs of a band listed on a new device',
        value: wait,
        unit: 'ms',
        comparedTo: 'the end of its first sync',
        limit: 1000,
      },
    ]
  } finally {
    for (const core of cores) await core.close()
    requests.release()
    rmSync(folder, { recursive: true, force: true })
  }
}

/**
 * Copies from a band are told by their negative number; rows that are not there yet count as none.
 */
const copiesIn = ({ offered }: Core): number =>
  (offered.library.songRows.peek() ?? []).filter(({ number }) => number < 0).length

/** Puts new songs into a setlist of the band, and waits until the band has them. */
async function share({ offered }: Core, bandId: string, count: number): Promise<void> {
  const { library, setlists } = offered
  const ids = Array.from({ length: count }, (_, number) => {
    const { title, artist, chordproText: text } = makeSong(number)
    return library.createSongFromText({ title, artist, text })
  })
  const setlist = setlists.createSetlist('Evening')
  setlists.addSongsToSetlist(setlist, ids)
  setlists.assignSetlistToBand(setlist, bandId)
  await offered.sync.syncNow()
  await setTimeout(3000)
}

async function until(isDone: () => boolean, work: () => unknown = () => {}): Promise<void> {
  // Asks before it works, so a condition that already holds costs nothing. The pause of 5 ms also
  // bounds how finely the tablet's wait is measured.
  while (!isDone()) {
    await work()
    await setTimeout(5)
  }
}
