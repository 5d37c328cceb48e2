import { SoundBankLoader, SpessaSynthProcessor } from 'spessasynth_core'
import { chordSounds, type PlayedChord } from '../model/chordStrokes.ts'
import type { FromSynth, ToSynth } from './openChordSynth.ts'

// This is a worker: what it renders would hold up the page.

/** In frames. All of a chord takes longer to render than anybody would wait for its first note. */
const pieceLength = 4096

/** In seconds. */
const fading = 0.4

/** Brings the sounds of this bank to the loudness of the metronome's clicks. */
const loudness = 2.2

let synth: Promise<SpessaSynthProcessor> | undefined
/** Only the newest chord is rendered to its end. */
let newest = 0

addEventListener('message', ({ data }: MessageEvent<ToSynth>) => {
  if ('bank' in data) {
    synth = openSynth(data)
    synth.then(
      () => send({ type: 'ready' }),
      (error) => send({ type: 'lost', reason: String(error) }),
    )
    return
  }
  newest = data.id
  render(data.id, data.chord).catch((error) => send({ type: 'failed', id: data.id, reason: String(error) }))
})

const send = (message: FromSynth, transfer: Transferable[] = []) => postMessage(message, { transfer })

async function openSynth({ bank, rate }: Extract<ToSynth, { bank: string }>): Promise<SpessaSynthProcessor> {
  const answer = await fetch(bank)
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`)
  const sounds = SoundBankLoader.fromArrayBuffer(await answer.arrayBuffer())
  const synth = new SpessaSynthProcessor(rate, {
    maxBufferSize: pieceLength,
    effectsEnabled: false,
    eventsEnabled: false,
  })
  await synth.processorInitialized
  synth.setSystemParameter('voiceCap', 96)
  synth.setSystemParameter('gain', loudness)
  synth.soundBankManager.addSoundBank(sounds, 'main')
  void unpack(sounds)
  return synth
}

/** The sounds come packed, and each takes a while: whoever taps a chord later does not wait for them. */
async function unpack({ presets }: ReturnType<typeof SoundBankLoader.fromArrayBuffer>): Promise<void> {
  for (const { program, bank } of chordSounds) {
    const preset = presets.find((each) => each.program === program && each.bankMSB === bank)
    for (let note = 36; preset && note < 90; note++) {
      for (const { sample } of preset.getVoiceParameters(note, 95)) sample.getAudioData()
      await rest()
    }
  }
}

/** Lets a message in. */
const rest = () => new Promise((resolve) => setTimeout(resolve))

async function render(id: number, { sound, strokes, length }: PlayedChord): Promise<void> {
  const player = await synth!
  const { sampleRate } = player
  player.stopAllChannels(true)
  // The bank first: a program is looked up in it.
  player.controllerChange(0, 0, sound.bank)
  player.programChange(0, sound.program)
  const frames = Math.round(length * sampleRate)
  let struck = 0
  for (let start = 0; start < frames && id === newest; start += pieceLength) {
    const left = new Float32Array(pieceLength)
    const right = new Float32Array(pieceLength)
    for (let done = 0; done < pieceLength; ) {
      for (; struck < strokes.length && frameOf(strokes[struck]!.at) <= start + done; struck++)
        player.noteOn(0, strokes[struck]!.note, strokes[struck]!.velocity)
      const next = struck < strokes.length ? frameOf(strokes[struck]!.at) - start : pieceLength
      const count = Math.min(next, pieceLength) - done
      player.process(left, right, done, count)
      done += count
    }
    for (let frame = 0; frame < pieceLength; frame++) {
      const fade = Math.max(0, Math.min(1, (frames - start - frame) / (fading * sampleRate)))
      left[frame]! *= fade
      right[frame]! *= fade
    }
    send({ type: 'piece', id, start, left, right }, [left.buffer, right.buffer])
    await rest()
  }

  function frameOf(seconds: number): number {
    return Math.round(seconds * sampleRate)
  }
}
