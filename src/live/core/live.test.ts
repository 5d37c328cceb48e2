/*
 * Plays live sessions with several musicians against a server and checks what their screens and
 * statuses show. startSession brings three players into one session of a new band; the tests then
 * pass the lead on, cut the network, add a device or send messages that are not the leader's. News
 * arrives with a delay, so checks on other devices mostly wait through until. Windows are released
 * by onTestFinished, so openWindow has to be called while a test runs.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import {
  newBand,
  type newDevice,
  newDeviceOf,
  newMusician,
  portOfServer,
  startMusicians,
  until,
} from '../../../tests/fixtures/bandMusicians.ts'
import { openLossyRoad } from '../../../tests/fixtures/lossyRoad.ts'
import { judgeVersion } from '../../news/model/serviceGate.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import { emptyScreen, type LeaderScreen } from '../model/leaderScreen.ts'
import { createLive } from './live.ts'

startMusicians()

const nowhere = { setlistId: null, entryId: null }

/** A device with an open window. */
function openWindow<Device extends ReturnType<typeof newDevice>>(device: Device) {
  // Takes the place of the app's lifetime: what createLive hands to onClose is collected here and
  // run when the test ends.
  const releases: (() => void)[] = []
  const live = createLive({
    ...device.needs,
    clock: nodeClock,
    account: device.account,
    sync: {
      status: signal({ waiting: 0 }),
      // Nothing is synced here. With 0 changes waiting, sendChanges does not even call this, and
      // songs come from giveSongs instead.
      syncNow: async () => null,
      refreshBand: async () => null,
    },
    onClose: (release) => void releases.push(release),
  })
  // Subscribing to status is what makes a window: without a subscriber, createLive neither leads
  // nor follows.
  const closeWindow = live.status.subscribe(() => {})
  onTestFinished(() => {
    closeWindow()
    for (const release of releases) release()
  })
  live.leaderScreen.subscribe(() => {})
  return { ...device, live, closeWindow }
}

async function newPlayer(name: string) {
  // Each player has a road of her own, so one can be cut off while the others stay connected.
  const road = await openLossyRoad(portOfServer())
  return { ...openWindow(await newMusician(name, road)), road }
}

type Player = Awaited<ReturnType<typeof newPlayer>>

/** As if the band had the songs: what is in them does not matter here. */
function giveSongs({ db }: Player, bandId: string, ...songIds: string[]) {
  // The leader's session looks for these rows: a song that has one is shared, and any other stays
  // private. The row's id joins band and song, so the same song may be given to several bands.
  for (const id of songIds)
    db.write(
      { band_songs: 'any' },
      `INSERT INTO band_songs (id, band_id, song_id, payload, created_at, updated_at) VALUES (?, ?, ?, '', 0, 0)`,
      `${bandId}-${id}`,
      bandId,
      id,
    )
}

/**
 * Fields that are not given come from emptyScreen, not from the screen before: each call replaces
 * the whole screen.
 */
const show = (player: Player, screen: Partial<LeaderScreen>) =>
  player.live.show({ ...emptyScreen, ...screen }, nowhere)

const sees = (player: Player, screen: Partial<LeaderScreen>) =>
  until(() => expect(player.live.leaderScreen.value).toMatchObject(screen))

/** Ann leads, the others follow. */
async function startSession() {
  const players = await Promise.all(['Ann', 'Ben', 'Cleo'].map(newPlayer))
  const [ann, ben, cleo] = players as [Player, Player, Player]
  const bandId = await newBand(ann, ben, cleo)
  for (const player of players) giveSongs(player, bandId, 'amber', 'blue', 'coal')
  expect(await ann.live.start(bandId)).toBe(true)
  await until(() => expect(ann.live.status.value.leads).toBe(true))
  const sessionId = ann.live.status.value.sessionId!
  for (const player of [ben, cleo]) {
    // join throws for a session that the device does not know yet, so its row has to arrive first.
    await until(() => expect(player.live.status.value.sessions).toHaveLength(1))
    await player.live.join(sessionId)
  }
  expect(show(ann, { songId: 'amber', transposeSteps: 2 })).toBe('shared')
  for (const player of [ben, cleo]) await sees(player, { songId: 'amber', transposeSteps: 2 })
  return { ann, ben, cleo, bandId, sessionId }
}

test('who has a version that the makers have closed out hears so, and begins nothing', async () => {
  const device = await newMusician('Ann')
  // 1.0.29 is below the required 1.0.30, so each call is refused at the gate, before its argument
  // matters.
  const checkServiceGate = () => judgeVersion('1.0.29', '1.0.30')
  const { live } = openWindow({ ...device, needs: { ...device.needs, checkServiceGate } })
  for (const begin of [live.start, live.join, live.takeOver])
    await expect(begin('any')).rejects.toMatchObject({ code: 'liveSession' })
})

test('the lead passes from one to the other and back, and everybody sees the same song', async () => {
  const { ann, ben, cleo, sessionId } = await startSession()
  // The band has no such song, so the others are not shown it. The lead is then passed on while it
  // is still open.
  expect(show(ann, { songId: 'her own diary' })).toBe('private')
  const passTo = async (from: Player, to: Player, songId: string) => {
    const requests = signal<readonly { id: string }[]>([])
    const people = from.live.people.of(sessionId)
    // The requests are fetched only while somebody subscribes to people; until then its value
    // stays null.
    onTestFinished(people.subscribe((people) => (requests.value = people?.requests ?? [])))
    await to.live.requestLead(sessionId)
    await until(() => expect(requests.value).toHaveLength(1))
    await from.live.resolveRequest(requests.value[0]!.id, 'approve')
    await until(() => expect(to.live.status.value.leads).toBe(true))
    // Has to wait until the new leader leads: before that, show reaches nobody and still answers
    // "shared".
    show(to, { songId })
    for (const player of [from, cleo]) await sees(player, { songId })
    expect(from.live.status.value).toMatchObject({ leads: false, follows: true })
  }
  await passTo(ann, ben, 'blue')
  // Ann leads a second time here, so her new epoch has to be above the one she heard from Ben.
  await passTo(ben, ann, 'coal')
})

test('whoever was out of the network for a while is back at the leader’s song', async () => {
  const { ann, ben, cleo } = await startSession()
  const loseNetwork = async (player: Player, meanwhile: () => void) => {
    player.road.isCut = true
    // Without this wait, the message sent meanwhile could still get through, and the test would
    // not show that a device catches up.
    await until(() => expect(player.live.status.value.isOnline).toBe(false))
    meanwhile()
    player.road.isCut = false
  }
  await loseNetwork(ben, () => show(ann, { songId: 'blue' }))
  await sees(ben, { songId: 'blue' })
  // Nobody takes the lead from a leader who is away for a moment.
  await loseNetwork(ann, () => show(ann, { songId: 'coal' }))
  // What Ann showed while she was cut off was dropped, not queued. On joining again, her session
  // sends its whole shared screen.
  for (const player of [ben, cleo]) await sees(player, { songId: 'coal' })
  expect(ann.live.status.value.leads).toBe(true)
})

test('the other devices of who leads follow by themselves, unless she has them leave', async () => {
  const { ann, sessionId } = await startSession()
  const tablet = openWindow(await newDeviceOf(ann))
  // Nobody calls join for the tablet: it follows because its user leads the session from another
  // device.
  await until(() => expect(tablet.live.leaderScreen.value?.songId).toBe('amber'))
  await tablet.live.leave(sessionId)
  show(ann, { songId: 'blue' })
  await until(() => expect(ann.live.status.value.leads).toBe(true))
  // The id in left keeps the tablet from joining again by itself when the session's row changes.
  expect(tablet.live.status.value).toMatchObject({ sessionId: null, left: [sessionId] })
})

test('a member with a changed client moves nobody, and who was removed stays out', async () => {
  const { ann, ben, cleo, bandId, sessionId } = await startSession()
  const client = await cleo.account.ensureBackendClient()
  // Cleo is a member and speaks through the channel she has already joined, so it is up to the
  // listening devices to ignore her messages.
  const channel = client.getChannels().find(({ topic }) => topic.endsWith(`band_live_ui:${sessionId}`))!
  const pose = (payload: object) =>
    channel.send({
      type: 'broadcast',
      event: 'ui_state',
      payload: { tab: 'songs', song_id: 'blue', ...payload },
    })
  await pose({ seq: 1, epoch: 9e15 })
  // 64 bytes is the length of an Ed25519 signature, so this one can be decoded and has to fail at
  // the verification itself.
  await pose({ seq: 1, epoch: 9e15, signature: btoa('x'.repeat(64)) })

  const seized = { leader_user_id: cleo.id, leader_key: 'hers' }
  const { error } = await client.from('band_live_sessions').update(seized).eq('id', sessionId)
  // PostgreSQL reports 42501 when a privilege is lacking or a row policy refuses a new row.
  expect(error?.code).toBe('42501')
  const people = client.from('band_live_session_participants')
  const others = await people.delete().eq('session_id', sessionId).eq('user_id', ben.id).select()
  // Row policies hide rows from a delete without raising an error, so the proof is that no row was
  // deleted.
  expect(others.data).toEqual([])
  const forged = { session_id: sessionId, band_id: bandId, user_id: ben.id }
  expect((await people.insert(forged)).error?.code).toBe('42501')

  await ann.live.removeParticipant(sessionId, cleo.id)
  await until(() => expect(cleo.live.status.value).toMatchObject({ sessionId: null, left: [sessionId] }))
  const { data } = await people.select().eq('session_id', sessionId).eq('user_id', cleo.id)
  expect(data).toEqual([])

  // What came after it arrives, and nothing of hers has.
  const seen: unknown[] = []
  // The subscription runs at once with the present screen: had "blue" been accepted before, it
  // would be the first entry in seen.
  onTestFinished(ben.live.leaderScreen.subscribe((screen) => seen.push(screen?.songId)))
  show(ann, { songId: 'coal' })
  await sees(ben, { songId: 'coal' })
  expect(new Set(seen)).toEqual(new Set(['amber', 'coal']))
})
