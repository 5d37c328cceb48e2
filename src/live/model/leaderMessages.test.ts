/*
 * Tests how a leader's screen reaches followers as messages, how far a song has got by a given
 * time, and which messages are taken or passed over. The helper `seenAfter` plays both sides: it
 * turns a screen into messages, sends their payloads through JSON and folds them into what a
 * follower already shows. A message that yields `undefined` leaves that screen as it was.
 */
import { expect, test } from 'vitest'
import { leaderMessages, withLeaderMessage } from './leaderMessages.ts'
import { emptyScreen, type LeaderScreen, playNow } from './leaderScreen.ts'
import { createMessageOrder } from './messageOrder.ts'

const metronome = { startsAt: 1000, tempo: 96, beats: 3, noteValue: 4, accentsFirst: false }
const play = { phase: 'running', position: 0.25, leadInMilliseconds: 0, runs: true, at: 5000 } as const
const song: LeaderScreen = { ...emptyScreen, songId: 'amber', transposeSteps: -3, playSeconds: 200 }

/** As a follower sees it who knew another screen before. */
const seenAfter = (screen: LeaderScreen, before: LeaderScreen | undefined, seen = emptyScreen) =>
  leaderMessages(screen, before, 1).reduce(
    (shown, [event, payload]) =>
      withLeaderMessage(shown, event, JSON.parse(JSON.stringify(payload)), 5000) ?? shown,
    seen,
  )

test('what changes on a leader’s screen arrives on the others, whatever they have seen before', () => {
  const screens: LeaderScreen[] = [
    song,
    { ...song, play },
    { ...song, play, metronome, isOnStage: true, filterId: 'gig' },
    { ...song, play, songId: 'blue', transposeSteps: 2 },
    { ...song, songId: 'blue', transposeSteps: 2, tab: 'chords' },
  ]
  let before: LeaderScreen | undefined
  let seen = emptyScreen
  for (const screen of screens) {
    seen = seenAfter(screen, before, seen)
    expect(seen).toMatchObject({ ...screen, play: { ...screen.play, at: expect.any(Number) } })
    // Outside the songs tab the picture carries no song, so somebody new would not learn of 'blue'
    // and the two screens would differ.
    if (screen.tab === 'songs') expect(seenAfter(screen, undefined)).toEqual(seen)
    before = screen
  }
  expect(leaderMessages(song, song, 1)).toEqual([])
})

test('the new song never stands there in the key of the last one', () => {
  // Only the first message is applied, before any `transpose` arrives: it must already replace the
  // -3 of 'amber'.
  const [[event, payload] = []] = leaderMessages({ ...song, songId: 'blue', transposeSteps: 0 }, song, 0)
  expect(withLeaderMessage(song, event!, payload!, 0)).toMatchObject({ songId: 'blue', transposeSteps: 0 })
})

test('messages without sense change nothing', () => {
  for (const [event, payload] of [
    ['ui_state', { tab: 7 }],
    ['transpose', { steps: '2' }],
    ['phase', { phase: 'running' }],
    ['metronome_transport', { action: 'start', bpm: 0, start_at_server_ms: 1 }],
    ['setlist_start', {}],
  ] as const)
    expect(withLeaderMessage(song, event, payload, 0)).toBeUndefined()
})

test('the song has gone on when the word of it was long on its way', () => {
  // With 200 s to play, 10 s are 0.05 of the song, so 0.25 becomes 0.3. After 14 s with a lead-in
  // of 4 s the same 10 s have been played.
  const leadIn = { ...play, leadInMilliseconds: 4000 }
  for (const [shown, later, expected] of [
    [play, 10_000, { position: 0.3, leadInMilliseconds: 0 }],
    [leadIn, 1000, { position: 0.25, leadInMilliseconds: 3000 }],
    [leadIn, 14_000, { position: 0.3, leadInMilliseconds: 0 }],
    [{ ...play, runs: false }, 10_000, { position: 0.25 }],
    [play, 900_000, { position: 1 }],
  ] as const)
    expect(playNow({ ...song, play: shown }, play.at + later)).toMatchObject(expected)
})

test('what is late is passed over, and a new time of leading begins anew', () => {
  const { isNext, highestEpoch } = createMessageOrder()
  // Once epoch 200 has begun, its count starts at 1 again, and 7 from epoch 100 comes too late.
  const told = [
    [100, 5, true],
    [100, 5, false],
    [100, 4, false],
    [100, 6, true],
    [200, 1, true],
    [100, 7, false],
    [200, 2, true],
  ] as const
  for (const [epoch, seq, isTaken] of told) expect(isNext({ epoch, seq })).toBe(isTaken)
  expect(highestEpoch()).toBe(200)
})
