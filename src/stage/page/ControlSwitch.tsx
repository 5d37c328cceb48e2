/*
 * Draws the on/off switch for MIDI, pedals or OSC. Pedals and OSC need no more than a switch bound
 * to a preference. MIDI has a part of its own, because turning it on may fail in the browser: it
 * switches through the stage's `midi` object and shows a banner with a button to try again while a
 * problem lasts.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { MidiProblem } from './createMidiControl.ts'
import { useStage } from './useStage.ts'

/** Whether a kind of control is listened to. It stands beside its devices, and above what they are mapped to. */
export function ControlSwitch({ kind }: { kind: 'midi' | 'controls' | 'osc' }) {
  // This hook stands before the first return, as React needs the same hooks in the same order on
  // each render. Those that only MIDI needs are in `MidiSwitch`, so they do not run for the other
  // kinds.
  const t = useMessages()
  if (kind === 'midi') return <MidiSwitch />
  if (kind === 'controls')
    return (
      <PreferenceSwitch
        name="footswitchControlEnabled"
        label={t('Footswitch / pedals')}
        help={t(
          'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.',
        )}
      />
    )
  return (
    <PreferenceSwitch
      name="oscControlEnabled"
      label={t('OSC control')}
      help={t(
        'Opens the OSC listen ports and outbound targets. While off, the app neither receives nor sends OSC.',
      )}
    />
  )
}

/**
 * The texts are functions because the language is known only when rendering, not when the module
 * loads. As a Record over `MidiProblem`, the table stops compiling when a new problem has no text.
 */
const problems: Readonly<Record<MidiProblem, (t: Messages) => string>> = {
  unanswered: (t) => t('MIDI control is on, but the browser has to allow it again.'),
  refused: (t) =>
    t(
      'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.',
    ),
  missing: (t) => t('No MIDI was found on this computer, or this browser does not know it.'),
}

function MidiSwitch() {
  const t = useMessages()
  const { midi } = useStage()
  const problem = useValue(midi.problem)
  // This is what the user asked for, not whether MIDI works. A problem is shown only while this is
  // on, so the switch can be on with the warning below it.
  const isOn = usePreference('midiControlEnabled')
  return (
    <div>
      <SwitchRow
        label={t('MIDI control')}
        help={t(
          'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.',
        )}
        checked={isOn}
        onChange={midi.switchMidi}
      />
      {isOn && problem && (
        <Banner
          tone="warning"
          actions={
            <Button onClick={midi.lookForDevices}>
              {problem === 'unanswered' ? t('Allow MIDI') : t('Try again', 'start-up')}
            </Button>
          }
        >
          {problems[problem](t)}
        </Banner>
      )}
    </div>
  )
}
