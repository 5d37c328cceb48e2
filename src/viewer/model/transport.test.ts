/*
 * Drives the transport with short command strings and checks the state that comes out.
 * `playThrough` turns each word into a command and folds them all through `reduceTransport`,
 * beginning with a stopped song of 100 seconds, so 25 seconds of play mean a position of 0.25.
 * Commands from a recording, a held slider or a leader go straight to the reducer in the later
 * tests.
 */
import { expect, test } from 'vitest'
import { copyPlaybackSettingsWith, defaultPlaybackSettings } from '../../song/model/playbackSettings.ts'
import { type PlayTimerState, reduceTransport, stoppedTransport, type TransportCommand } from './transport.ts'

/** A song of 100 seconds; the names stand for commands, numbers for seconds that pass. */
function playThrough(steps: string, start: Partial<PlayTimerState> = {}, leadTimeSeconds = 0) {
  const settings = copyPlaybackSettingsWith(defaultPlaybackSettings, {
    playbackDuration: 100_000,
    leadTimeSeconds,
  })
  const commands = steps.split(' ').map((step): TransportCommand => {
    // A number becomes a single `passTime`: 2.5 passes 2500 ms in one step.
    if (/^\d/.test(step)) return { type: 'passTime', milliseconds: 1000 * Number(step) }
    const [type, position] = step.split('@')
    // Without an @ the position is NaN, which does no harm as long as the command does not read
    // it, as with `play` or `pause`.
    return { type, position: Number(position) } as TransportCommand
  })
  // `start` is spread last, so settings given there replace the 100 seconds and the lead time as
  // well.
  return commands.reduce(reduceTransport, { ...stoppedTransport, settings, ...start })
}

/**
 * With beats to count, the lead-in ignores `leadTimeSeconds` and the time that passes. Counting
 * alone does not end it either: that takes a command such as `finishLeadIn`.
 */
const clicks = { countInBeats: 4 }

test.each<
  [steps: string, expected: Partial<PlayTimerState>, start?: Partial<PlayTimerState>, leadIn?: number]
>([
  ['play 25 pause 10 play 25', { phase: 'playing', position: 0.5 }],
  ['playPause 25 playPause playPause', { phase: 'playing', position: 0.25 }],
  ['pause', { phase: 'stopped' }],
  ['play 25 stop', { phase: 'stopped', position: 0, reachedEnd: false }],

  ['play 2.5', { phase: 'leadIn', leadInMillisecondsLeft: 1500, position: 0 }, {}, 4],
  ['play 4', { phase: 'playing', leadInMillisecondsLeft: 0 }, {}, 4],
  ['play 1 play', { phase: 'playing', position: 0 }, {}, 4],
  ['play 2 pause 9 play 1', { phase: 'leadIn', leadInMillisecondsLeft: 1000 }, {}, 4],
  ['play 5 pause play', { phase: 'playing' }, {}, 4],
  ['play 5 stop play', { phase: 'leadIn', leadInMillisecondsLeft: 4000 }, {}, 4],

  ['play countBeat countBeat 9', { phase: 'leadIn', countInBeatsPlayed: 2 }, clicks, 4],
  ['play countBeat playPause playPause', { phase: 'leadIn', countInBeatsPlayed: 0 }, clicks],
  ['play countBeat finishLeadIn', { phase: 'playing', countInBeatsPlayed: 0 }, clicks],

  ['play 100', { phase: 'stopped', position: 1, reachedEnd: true }],
  ['play 100 play', { phase: 'playing', position: 0, pendingSeek: 0 }],
  ['seek@1 seekDone play', { phase: 'playing', position: 0, pendingSeek: 0 }],
  ['play 100 stop', { phase: 'stopped', position: 0, pendingSeek: 0, reachedEnd: false }],
  ['play 100 seek@0.5 play', { phase: 'playing', position: 0.5 }],
  ['scroll@0.4', { position: 0.4, pendingSeek: undefined, jumpCount: 0 }],
  ['seek@1.5', { position: 1, pendingSeek: 1 }],
  ['seek@-0.2 seekDone', { position: 0, pendingSeek: undefined }],
])('%s leads to %j', (steps, expected, start, leadIn) => {
  // In 'play 2 pause 9 play 1' with a lead of 4 seconds, 2 run off, the 9 of the pause do not
  // count, and 1 more leaves 1000 ms.
  expect(playThrough(steps, start, leadIn)).toMatchObject(expected)
})

test('a recording moves the song, and its end is not that of the text', () => {
  const hear = (milliseconds: number) => ({ type: 'followSound', milliseconds }) as const
  const playing = playThrough('play 30')
  // The recording sets the position and does not add to it: 25 of 100 seconds take the song back
  // from 0.3 to 0.25.
  expect(reduceTransport(playing, hear(25_000)).position).toBe(0.25)
  // 130 seconds are clamped to 1 and the song plays on, where `passTime` would have stopped it.
  expect(reduceTransport(playing, hear(130_000))).toMatchObject({ phase: 'playing', position: 1 })
  const held = reduceTransport(playing, { type: 'scrub', position: 0.8, held: true })
  // While the slider is held, the recording cannot pull the position away from 0.8, and no jump is
  // counted until the hand lets go.
  expect([held.jumpCount, reduceTransport(held, hear(25_000)).position]).toEqual([0, 0.8])
  expect(reduceTransport(held, { type: 'scrub', position: 0.8, held: false }).jumpCount).toBe(1)
})

test('a song that scrolls back stops at its start', () => {
  // The default play time applies here, and the 200 seconds below must outlast it for the song to
  // reach its end.
  const settings = copyPlaybackSettingsWith(defaultPlaybackSettings, { autoScrollback: true })
  expect(playThrough('play 200', { settings })).toMatchObject({
    phase: 'stopped',
    position: 0,
    reachedEnd: false,
  })
})

test('a device that follows a leader does what the leader does', () => {
  const follow = (state: Partial<PlayTimerState>, phase: 'running' | 'paused' | 'ended') =>
    reduceTransport({ ...stoppedTransport, ...clicks, ...state }, { type: 'followPhase', phase }).phase
  expect(follow({ phase: 'leadIn' }, 'running')).toBe('leadIn')
  // `play` would begin a count-in here, because clicks are set. Following the leader skips it.
  expect(follow({ phase: 'stopped' }, 'running')).toBe('playing')
  expect(follow({ phase: 'playing' }, 'paused')).toBe('paused')
  expect(follow({ phase: 'paused' }, 'ended')).toBe('stopped')

  const playing = { ...stoppedTransport, phase: 'paused', position: 0.5 } as const
  const place = (position: number, leadInMilliseconds = 0) =>
    reduceTransport(playing, { type: 'followLeader', position, leadInMilliseconds })
  // A difference of 0.0004 is below the threshold of 0.001, so the position stays and the text is
  // not asked to jump.
  expect(place(0.5004)).toMatchObject({ phase: 'playing', position: 0.5, pendingSeek: undefined })
  expect(place(0.7, 1500)).toMatchObject({ phase: 'leadIn', leadInMillisecondsLeft: 1500, pendingSeek: 0.7 })
})
