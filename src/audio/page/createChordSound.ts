/*
 * Sends chords to a synth and schedules the pieces of sound that come back. play numbers each
 * chord, silences the one before and waits until the first piece is scheduled or the chord fails;
 * hear drops pieces and failures of older numbers. The synth is loaded once, by the first
 * subscriber to available or the first chord, and shared from then on.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { ChordInstrument } from '../../chords/model/chordTunings.ts'
import type { ChordSound } from '../../chords/page/WithChordSound.tsx'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { strikeChord } from '../model/chordStrokes.ts'
import { createSoundOutput } from './createSoundOutput.ts'
import { type ChordSynth, type FromSynth, openChordSynth } from './openChordSynth.ts'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'asActions' | 'onClose'> & {
  readonly openSynth?: typeof openChordSynth
}

/** The chord that sounds, or is about to. */
interface SoundingChord {
  readonly output: GainNode
  /** On the clock of the sound card, once its first piece is there. */
  begins?: number
  /**
   * Settles the promise that play waits for. Later calls have no effect, so each piece may call
   * it.
   */
  begun(): void
  fail(error: Error): void
}

/** In seconds. A sound that ends at once clicks. */
const fading = 0.03

/** How chords are heard in this window. The sounds take 100 MB of memory: they are loaded for who can play them. */
export function createChordSound(needs: Needs): ChordSound {
  const { core, asActions, onClose, openSynth = openChordSynth } = needs
  const sound = createSoundOutput(needs)
  // The error is dropped here because lose has already dealt with it; play gets the same rejection
  // from load.
  const available = signal(true, { watched: () => void load().catch(() => {}) })
  const isLoaded = signal(false)
  const busy = signal(false)
  let loading: Promise<ChordSynth> | undefined
  let newest = 0
  let sounding: SoundingChord | undefined

  const load = (): Promise<ChordSynth> => {
    loading ??= openBank()
    return loading
  }
  const openBank = async (): Promise<ChordSynth> => {
    try {
      const bank = await core.audio.openSoundBank()
      const synth = openSynth(hear)
      onClose(synth.close)
      // The synth has to render at the rate of this context, as playPiece puts its frames into
      // buffers of that rate.
      const { sampleRate } = sound.wake()
      sound.restSoon()
      synth.send({ bank, rate: sampleRate })
      return synth
    } catch (error) {
      lose(String(error))
      throw error
    }
  }
  /** Another window tries again. */
  const lose = (reason: string): void => {
    available.value = false
    core.app.logBasic('chord_audio', 'no sounds', { reason }).catch(() => {})
    // Without this, a chord still waiting for its first piece would wait forever.
    sounding?.fail(new Error(reason))
  }

  // Calling begun lets an overtaken chord end quietly and not as a failure.
  const silence = (): void => {
    const { output, begun } = sounding ?? {}
    sounding = undefined
    begun?.()
    if (!output) return
    // The time constant is 0.01 s, so about 5 % of the level is left when the output is
    // disconnected after 0.03 s.
    output.gain.setTargetAtTime(0, output.context.currentTime, fading / 3)
    setTimeout(() => output.disconnect(), 1000 * fading)
  }

  // The first two kinds of message concern the whole synth and carry no number, so they are
  // handled before numbers are compared.
  const hear = (message: FromSynth): void => {
    if (message.type === 'ready') isLoaded.value = true
    else if (message.type === 'lost') lose(message.reason)
    else if (message.id !== newest || !sounding) return
    else if (message.type === 'failed') sounding.fail(new Error(message.reason))
    else playPiece(sounding, message)
  }
  const playPiece = (chord: SoundingChord, piece: Extract<FromSynth, { type: 'piece' }>): void => {
    const { context } = chord.output
    const buffer = context.createBuffer(2, piece.left.length, context.sampleRate)
    buffer.copyToChannel(piece.left, 0)
    buffer.copyToChannel(piece.right, 1)
    const source = context.createBufferSource()
    source.buffer = buffer
    source.connect(chord.output)
    // A piece that is late makes a pause; the pieces never overlap.
    const place = piece.start / context.sampleRate
    // The beginning only ever moves later. If a chord began at 5 and the piece for its second 1
    // arrives at 6.2, the beginning becomes 5.2, and all later pieces shift with it.
    chord.begins = Math.max(chord.begins ?? 0, context.currentTime - place)
    source.start(chord.begins + place)
    chord.begun()
  }

  const play = async (notes: readonly number[], instrument: ChordInstrument = 'piano'): Promise<void> => {
    if (notes.length === 0) return
    const chord = strikeChord(notes, instrument)
    newest += 1
    const id = newest
    silence()
    const context = sound.wake()
    sound.restSoon(1000 * chord.length)
    busy.value = !isLoaded.peek()
    try {
      const synth = await load()
      // A newer chord came during loading, so this one ends without being sent.
      if (id !== newest) return
      await new Promise<void>((begun, fail) => {
        const output = context.createGain()
        output.connect(context.destination)
        sounding = { output, begun, fail }
        synth.send({ id, chord })
      })
    } finally {
      // An overtaken chord must not clear the busy state that now belongs to the newer one.
      if (id === newest) busy.value = false
    }
  }

  return {
    available: available as ReadonlySignal<boolean>,
    busy: busy as ReadonlySignal<boolean>,
    ...asActions({ playChordNotes: play }, (t) => t('This chord cannot be heard right now.')),
  }
}
