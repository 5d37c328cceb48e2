/*
 * Plays recordings, listens at the monitor of a sound card and turns what it hears into figures
 * with limits. `measurePlayer` drives the player directly, for loops and jumps that it hears and
 * tempos that it estimates from samples. `measureSong` drives a whole song page through
 * `measures`. They run one after the other, since both are heard on the same card. Recorded onsets
 * are in steady time, and a beat is taken to come every 500 ms.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { estimateTempo, tempoSampleRate, tempoWindow } from '../src/audio/model/estimateTempo.ts'
import { createNodePlayer } from '../src/platform/node/player.ts'
import type { Player, Playhead } from '../src/platform/player.ts'
import { makeBeats, makeRecording } from '../tests/fixtures/makeRecording.ts'
import { encodeRecording } from './encodeRecording.ts'
import { type Figure, median } from './figure.ts'
import { openSongPage } from './openSongPage.ts'
import { findOnsets, recordSound } from './recordSound.ts'
import type { Measures } from './songViewPage/main.tsx'
import { openSoundCard } from './soundCard.ts'

/**
 * This global exists only inside the song page, so it may be used only in functions that are
 * passed to `window.evaluate`.
 */
declare const measures: Measures

const plain = { volume: 1, speed: 1, semitones: 0 }

/** What musicians hear when a recording plays along with a song, as a sound card puts it out. */
export async function playAlong(): Promise<Figure[]> {
  const card = await openSoundCard()
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-bench-'))
  try {
    return [...(await measurePlayer(folder)), ...(await measureSong())]
  } finally {
    await card.close()
    rmSync(folder, { recursive: true })
  }
}

async function measurePlayer(folder: string): Promise<Figure[]> {
  const player = createNodePlayer()
  try {
    const loops = [
      ['as recorded', plain],
      ['at 80 % and three semitones up', { ...plain, speed: 0.8, semitones: 3 }],
    ] as const
    const file = join(folder, 'beats.wav')
    writeFileSync(file, makeBeats(60))
    const figures: Figure[] = []
    for (const [name, sound] of loops) {
      const { beat, gap } = await measureLoop(player, file, sound)
      figures.push(
        {
          name: `loop of two seconds ${name}, beats off by`,
          value: beat,
          unit: 'ms',
          comparedTo: 'the beat before',
          limit: 5,
        },
        { name: `loop ${name}, longest silence`, value: gap, unit: 'ms', comparedTo: 'none', limit: 5 },
      )
    }
    for (const [format, content] of await encodeRecording(makeBeats(60))) {
      const encoded = join(folder, `beats.${format}`)
      writeFileSync(encoded, content)
      const value = await measureSeeks(player, encoded)
      figures.push({
        name: `jumps in .${format}`,
        value,
        unit: 'ms off',
        comparedTo: 'the same file without',
        limit: 30,
      })
    }
    figures.push(await measureTempos(player, folder))
    return figures
  } finally {
    player.close()
  }
}

/** How uneven the beats of a loop are, and how long it is silent at its turns. */
async function measureLoop(player: Player, file: string, sound: typeof plain) {
  await player.load(file, sound)
  // Two seconds hold four beats of 500 ms, so a turn without a flaw keeps the rhythm. At speed 0.8
  // a beat lasts 500 / 0.8 = 625 ms and a round 2.5 s, which leaves about six turns in the 16 s
  // recorded.
  await player.changePart({ start: 2000, end: 4000, isLoop: true })
  await player.play({ from: 2000 })
  await setTimeout(1500)
  const recorder = await recordSound(process.env.PULSE_SERVER!)
  await setTimeout(16_000)
  const recorded = recorder.stop()
  await player.pause()
  // The recording can begin in the middle of a beat, so its first onset is left out. Onsets at
  // 700, 1200 and 1703 then give steps of 500 and 503, which is 3 ms off at normal speed.
  const onsets = findOnsets(recorded).slice(1)
  const steps = onsets.slice(1).map((onset, index) => onset - onsets[index]!)
  const beat = 500 / sound.speed
  let gap = 0
  let quiet = 0
  // The first second is skipped. `quiet` counts samples in a row below 0.002 and starts again at a
  // louder one, so `gap` is the longest run: 240 samples at 48,000 a second are 5 ms.
  for (const sample of recorded.samples.subarray(recorded.rate)) {
    quiet = Math.abs(sample) < 0.002 ? quiet + 1 : 0
    gap = Math.max(gap, quiet)
  }
  return {
    beat: Math.max(...steps.map((step) => Math.abs(step - beat))),
    gap: (1000 * gap) / recorded.rate,
  }
}

/** How far from its place a recording is heard after jumps, by what the player says of itself. */
async function measureSeeks(player: Player, file: string): Promise<number> {
  const heads: Playhead[] = []
  const release = player.listen((event) => event.type === 'moved' && heads.push(event.playhead))
  /** A machine that is busy may lose a beat, but not most of them. */
  const errorAfter = async (work: () => Promise<void>): Promise<number> => {
    const recorder = await recordSound(process.env.PULSE_SERVER!)
    // Emptied in place, because the listener keeps pushing into this same array. Heads from before
    // a jump could otherwise be used to place onsets after it.
    heads.length = 0
    await work()
    await setTimeout(2500)
    const errors = findOnsets(recorder.stop()).flatMap((onset) => {
      // The latest head before the onset is carried on to the onset's time. From position 31,230
      // at speed 1, an onset 280 ms later lies at 31,510, which is 10 ms behind the beat at
      // 31,500. An onset without a head, or with one at speed 0, is left out.
      const head = heads.findLast(({ time }) => time < onset)
      return head?.speed ? [offBeat(head.position + (onset - head.time) * head.speed)] : []
    })
    return median(errors)
  }
  await player.load(file, plain)
  // Plain playing has an offset of its own, and only the difference from it counts: 12 ms here and
  // 15 ms after a jump make 3 ms.
  const usual = await errorAfter(() => player.play({ from: 0 }))
  const jumps: number[] = []
  // The jumps go forward and back in turn, to places between two beats, and each one starts while
  // the recording is still playing.
  for (const place of [31_230, 7110, 48_870, 20_050]) jumps.push(await errorAfter(() => player.seek(place)))
  await player.pause()
  release()
  return Math.max(...jumps.map((error) => Math.abs(error - usual)))
}

/** How far a place is from the nearest beat, in milliseconds. */
const offBeat = (place: number): number => place - 500 * Math.round(place / 500)

/** Drums at many tempos; half and double ones are right as well. */
async function measureTempos(player: Player, folder: string): Promise<Figure> {
  const errors: number[] = []
  for (const tempo of [62, 74, 88, 96, 104, 117, 126, 138, 152, 174, 190]) {
    // In seconds, two to a beat: 0.25 s at a tempo of 120. Kick and snare take turns on the beats,
    // while the hat sounds on every eighth.
    const eighth = 30 / tempo
    const drum = (time: number, tone: number, length: number) =>
      time < 0 ? 0 : Math.sin(2 * Math.PI * tone * time) * Math.exp(-time / length)
    const file = join(folder, 'drums.wav')
    writeFileSync(
      file,
      makeRecording(40, (time) => {
        const [step, since] = [Math.floor(time / eighth), time % eighth]
        const kick = step % 4 === 0 ? drum(since, 60, 0.08) : 0
        const snare = step % 4 === 2 ? (Math.random() - 0.5) * Math.exp(-since / 0.05) : 0
        const hat = (Math.random() - 0.5) * 0.2 * Math.exp(-since / 0.01)
        const chord = 0.1 * Math.sin(2 * Math.PI * 196 * time) + 0.1 * Math.sin(2 * Math.PI * 247 * time)
        return 0.5 * (kick + snare + hat + chord)
      }),
    )
    const part = tempoWindow(40)!
    const { samples } = await player.readSamples(file, { ...part, rate: tempoSampleRate })
    // Without an estimate the tempo counts as 0, which is 100 % wrong against each factor.
    const { bpm } = estimateTempo(samples) ?? { bpm: 0 }
    // The nearest of half, true and double tempo counts. At 96, an estimate of 48.5 is held
    // against 48 and is about 1 % off.
    errors.push(Math.min(...[0.5, 1, 2].map((factor) => Math.abs(bpm / (tempo * factor) - 1))))
  }
  return {
    name: 'tempo of drums, most wrong',
    value: 100 * Math.max(...errors),
    unit: '%',
    comparedTo: `${errors.length} known tempos`,
    limit: 2,
  }
}

async function measureSong(): Promise<Figure[]> {
  // The identifier has to name the folder that `openSongPage` writes to and the file given under
  // `recordings`. Duration and tempo have to fit that file: 240 s, with 120 beats a minute.
  const mediaLink = {
    identifier: 'audio_imports/bench/beats.wav',
    sourceDurationMs: 240_000,
    detectedBpm: 120,
  }
  const chordproText = Array.from({ length: 200 }, (_, line) => `[G]Line ${line} of a [C]long song`).join(
    '\n',
  )
  const region = { id: 'chorus', startMs: 30_000, endMs: 34_000 }
  const { window, ids, close } = await openSongPage(
    [{}, { countInEnabled: true }, { regions: [region] }].map((more, index) => ({
      title: `Song ${index}`,
      chordproText,
      playbackSettings: JSON.stringify({ playbackDuration: 240, mediaLink: { ...mediaLink, ...more } }),
    })),
    { recordings: { 'beats.wav': makeBeats(240) } },
  )
  try {
    const open = async (id: string) => {
      await window.evaluate((id) => measures.open(id), id)
      await setTimeout(1500)
    }
    // Browsers are silent until they are touched.
    await window.mouse.click(5, 5)
    // Added to a time of the page, this gives steady time. Only then can a press in the page be
    // compared with a recorded onset.
    const offset = await window.evaluate(() => measures.clockOffset())
    const command = async (type: 'playPause' | 'stop') =>
      offset + (await window.evaluate((type) => measures.command(type), type))

    await open(ids[0]!)
    const starts: number[] = []
    for (let time = 0; time < 10; time++) {
      // Recording starts before the press, so the first sound cannot be missed. Onsets from before
      // the press are passed over below.
      const recorder = await recordSound(process.env.PULSE_SERVER!)
      await setTimeout(200)
      const pressed = await command('playPause')
      await setTimeout(700)
      starts.push(findOnsets(recorder.stop()).find((onset) => onset > pressed)! - pressed)
      await command('stop')
      await setTimeout(300)
    }

    await open(ids[1]!)
    const firstBeats: number[] = []
    for (let time = 0; time < 8; time++) {
      const recorder = await recordSound(process.env.PULSE_SERVER!)
      await command('playPause')
      await setTimeout(3500)
      const onsets = findOnsets(recorder.stop())
      // Onsets 0 to 3 are the clicks and onset 4 is the first beat, due four beats of 500 ms after
      // the first click. At 2012 ms it is 12 ms late; a negative result means early.
      firstBeats.push(onsets[4]! - onsets[0]! - 2000)
      await command('stop')
      await setTimeout(300)
    }

    await open(ids[2]!)
    await command('playPause')
    // `playPause` toggles, so the song has to be playing when this begins, and it is playing again
    // when this ends.
    const rest = async () => {
      await command('playPause')
      await setTimeout(2500)
      await command('playPause')
    }
    for (const seconds of [40, 40, 30]) {
      await setTimeout(1000 * seconds)
      await rest()
    }
    // The region lasts 4 s, so half a minute takes the song round about seven times before `null`
    // lets it go on.
    await window.evaluate(() => measures.loop('chorus'))
    await setTimeout(30_000)
    await window.evaluate(() => measures.loop(null))
    await setTimeout(20_000)
    const recorder = await recordSound(process.env.PULSE_SERVER!)
    await setTimeout(2500)
    const text = await window.evaluate(() => measures.songTime())
    // The place that the page shows is carried to the time of the onset. A song at 10,000 when the
    // page's clock says 5000, with an offset of 200 and an onset at 5710, gives 10,510 and so 10
    // ms. This holds only at normal speed.
    const apart = findOnsets(recorder.stop()).map((onset) =>
      Math.abs(offBeat(text.song + onset - text.now - offset)),
    )
    await command('stop')

    // No recorder runs here: the drift is a number that the page returns.
    const drifts: number[] = []
    for (const bar of [
      { tempo: 274, beats: 2, accentsFirst: true },
      { tempo: 113, beats: 7, accentsFirst: true },
    ])
      drifts.push(await window.evaluate((bar) => measures.metronomeDrift(bar), bar))
    return [
      {
        name: 'from play to the first sound',
        value: Math.max(...starts),
        unit: 'ms',
        comparedTo: `the key, slowest of ${starts.length}`,
        limit: 60,
      },
      {
        name: 'first beat after a count-in',
        value: Math.max(...firstBeats.map(Math.abs)),
        unit: 'ms off',
        comparedTo: `the clicks, worst of ${firstBeats.length}`,
        limit: 20,
      },
      {
        name: 'text and recording after three minutes with pauses and a loop',
        value: median(apart),
        unit: 'ms apart',
        comparedTo: 'the beats that are heard',
        limit: 50,
      },
      {
        name: 'metronome after an hour',
        value: Math.max(...drifts),
        unit: 'ms off',
        comparedTo: '274 in 2/4 and 113 in 7/8',
        limit: 1,
      },
    ]
  } finally {
    await close()
  }
}
