import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { newBand, newMusician, startMusicians, until } from '../../../tests/fixtures/bandMusicians.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import { emptyScreen, type LeaderScreen } from '../model/leaderScreen.ts'
import { createLive } from './live.ts'

startMusicians()

const nowhere = { setlistId: null, entryId: null }

/** A musician with an open window. */
async function newPlayer(name: string) {
  const device = await newMusician(name)
  const releases: (() => void)[] = []
  const live = createLive({
    ...device.needs,
    clock: nodeClock,
    account: device.account,
    sync: { refreshBand: async () => null },
    onClose: (release) => void releases.push(release),
  })
  const closeWindow = live.status.subscribe(() => {})
  onTestFinished(() => {
    closeWindow()
    for (const release of releases) release()
  })
  live.leaderScreen.subscribe(() => {})
  return { ...device, live, closeWindow }
}

type Player = Awaited<ReturnType<typeof newPlayer>>

/** As if the band had the songs: what is in them does not matter here. */
function giveSongs({ db }: Player, bandId: string, ...songIds: string[]) {
  for (const id of songIds)
    db.write(
      { band_songs: 'any' },
      `INSERT INTO band_songs (id, band_id, song_id, payload, created_at, updated_at) VALUES (?, ?, ?, '', 0, 0)`,
      `${bandId}-${id}`,
      bandId,
      id,
    )
}

test('the lead passes from one to the other and back, and everybody sees the same song', async () => {
  const [ann, ben, cleo] = (await Promise.all(['Ann', 'Ben', 'Cleo'].map(newPlayer))) as [
    Player,
    Player,
    Player,
  ]
  const bandId = await newBand(ann, ben, cleo)
  for (const player of [ann, ben]) giveSongs(player, bandId, 'amber', 'blue', 'coal', 'dawn')
  const show = (player: Player, screen: Partial<LeaderScreen>) =>
    player.live.show({ ...emptyScreen, ...screen }, nowhere)

  expect(await ann.live.start(bandId)).toBe(true)
  await until(() => expect(ann.live.status.value.leads).toBe(true))
  const sessionId = ann.live.status.value.sessionId!
  for (const player of [ben, cleo]) {
    await until(() => expect(player.live.status.value.sessions).toHaveLength(1))
    await player.live.join(sessionId)
  }
  expect(show(ann, { songId: 'amber', transposeSteps: 2 })).toBe('shared')
  for (const player of [ben, cleo])
    await until(() =>
      expect(player.live.leaderScreen.value).toMatchObject({ songId: 'amber', transposeSteps: 2 }),
    )
  expect(show(ann, { songId: 'her own diary' })).toBe('private')

  const passTo = async (from: Player, to: Player, songId: string) => {
    await to.live.requestLead(sessionId)
    const requests = signal<readonly { id: string }[]>([])
    onTestFinished(
      from.live.people.of(sessionId).subscribe((people) => (requests.value = people?.requests ?? [])),
    )
    await until(() => expect(requests.value).toHaveLength(1))
    await from.live.resolveRequest(requests.value[0]!.id, 'approve')
    await until(() => expect(to.live.status.value.leads).toBe(true)).catch((e) => {
      console.log(to.logged.slice(-10), to.live.status.value, from.live.status.value, from.logged.slice(-5))
      throw e
    })
    show(to, { songId })
    for (const player of [from, cleo])
      await until(() => expect(player.live.leaderScreen.value?.songId).toBe(songId))
    expect(from.live.status.value).toMatchObject({ leads: false, follows: true })
  }
  await passTo(ann, ben, 'blue')
  await passTo(ben, ann, 'coal')
})
