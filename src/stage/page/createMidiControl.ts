/*
 * Ties MIDI devices to the app in both directions. A message that arrives passes from the device
 * layer to the inbound control, and an app event passes through the matching outbound rows to the
 * ticked outputs; rows, ticks and both switches come from the preferences. One effect follows isOn
 * and opens or closes the devices, while switchMidi opens them itself before it stores the switch.
 */
import { computed, effect, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { answersMidi, learnedMidi, midiMessageOf, parseMidiMapping } from '../model/midiMapping.ts'
import type { MidiMessage } from '../model/midiMessage.ts'
import { createInboundControl } from './createInboundControl.ts'
import { createMappingRows } from './createMappingRows.ts'
import { createMidiDevices } from './createMidiDevices.ts'
import { createTickedPorts } from './createTickedPorts.ts'
import { type EventNeeds, tellAppEvents } from './tellAppEvents.ts'

type Needs = EventNeeds &
  Pick<
    PageNeeds,
    | 'core'
    | 'actions'
    | 'messages'
    | 'dialogs'
    | 'snackBars'
    | 'preference'
    | 'changePreferences'
    | 'asActions'
    | 'perform'
  >

/** Why the devices cannot be heard although MIDI is on. */
export type MidiProblem = 'unanswered' | 'refused' | 'missing'

export type MidiControl = ReturnType<typeof createMidiControl>

/** MIDI devices run actions, and hear what the app does. */
export function createMidiControl(needs: Needs) {
  const { core, browser, actions, messages, dialogs, snackBars, preference, changePreferences, onClose } =
    needs
  const mapping = createMappingRows(needs, 'midiRows', parseMidiMapping)
  const isOffered = preference('midiFeatureEnabled')
  const isSwitchedOn = preference('midiControlEnabled')
  // Hiding the feature also stops MIDI but leaves the stored switch alone: shown again, it is on
  // as before.
  const isOn = computed(() => isOffered.value && isSwitchedOn.value)
  const problem = signal<MidiProblem | undefined>(undefined)
  /** She has just switched it on. */
  let isOpening = false
  const inputs = createTickedPorts(needs, 'midiInputs')
  const outputs = createTickedPorts(needs, 'midiOutputs')

  const inbound = createInboundControl({
    actions,
    mapping,
    isOn,
    // A row from addInbound keeps the type "other" until it takes over a message.
    isOpen: ({ direction, messageType }) => direction === 'inbound' && messageType === 'other',
    answers: answersMidi,
    learned: learnedMidi,
    isTicked: ({ deviceId }) => inputs.isTicked(deviceId),
    // The device layer puts a deviceId on each message before it calls hear, so the id is there.
    tick: ({ deviceId }) => inputs.tick(deviceId!),
  })
  const midi = createMidiDevices({
    browser,
    hear: (message) => {
      if (browser.isLastInFront.peek()) inbound.hear(message)
    },
  })
  const log = (event: string, fields?: Readonly<Record<string, unknown>>) =>
    void core.app.logBasic('midi', event, fields).catch(() => {})

  // Does not reject when the devices fail to open: the cause goes to problem, and the result is
  // false.
  const open = async (): Promise<boolean> => {
    try {
      await midi.open()
      problem.value = undefined
    } catch (error) {
      const isRefusal =
        error instanceof DOMException && ['NotAllowedError', 'SecurityError'].includes(error.name)
      problem.value = isRefusal ? 'refused' : 'missing'
      log('not opened', { kind: problem.peek() })
    }
    return !problem.peek()
  }

  /** The browser's own question sounds as if the devices were in danger. */
  const askFirst = async (): Promise<boolean> => {
    if ((await browser.midiPermission()) !== 'prompt') return true
    const t = messages.peek()
    return showConfirmDialog(dialogs, {
      title: t('MIDI control'),
      message: t(
        'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.',
      ),
      confirmLabel: t('Continue'),
    })
  }

  /** After a start, nobody has asked for anything: the browser's question would come from nowhere. */
  const openAgain = async (): Promise<void> => {
    // With the permission granted or denied no question appears, so open may run at once.
    // Otherwise the button in the snack bar makes it her own request.
    if ((await browser.midiPermission()) !== 'prompt') return void (await open())
    problem.value = 'unanswered'
    const t = messages.peek()
    snackBars.showAppSnackBar({
      area: 'midi',
      message: t('MIDI control is on, but the browser has to allow it again.'),
      milliseconds: 15_000,
      action: { label: t('Allow MIDI'), run: () => void needs.perform('midi', open) },
    })
  }
  // isOn is read with value, so the effect runs again at each change. It hands back midi.close,
  // which runs before the next run and when onClose releases the effect.
  onClose(
    effect(() => {
      if (!isOn.value) return
      // While switchMidi is at work it has opened the devices itself; openAgain would ask or open
      // a second time.
      if (!isOpening) void needs.perform('midi', openAgain)
      return midi.close
    }),
  )
  // Without a deviceId all ticked outputs are meant; with one, just that output, and only while it
  // is ticked: with A and B ticked, a row for B reaches B, a row for C reaches none.
  const send = (message: MidiMessage, deviceId?: string): void => {
    const ids = outputs.ticked.peek()
    midi.send(message, deviceId === undefined ? ids : ids.filter((id) => id === deviceId))
  }
  tellAppEvents(needs, (event) => {
    if (!isOn.peek()) return
    for (const row of mapping.rows.peek())
      if (row.direction === 'outbound' && row.event === event) send(midiMessageOf(row), row.deviceId)
  })

  return {
    ...mapping,
    ...inbound,
    isOn,
    problem,
    /** It takes over the next message. */
    addInbound: (): void =>
      mapping.add({ direction: 'inbound', messageType: 'other', channel: 1, data1: 0, action: 'playPause' }),
    addOutbound: (): void =>
      mapping.add({
        direction: 'outbound',
        messageType: 'controlChange',
        channel: 1,
        data1: 64,
        data2Value: 127,
        event: 'playbackStarted',
      }),
    devices: midi.devices,
    inputs,
    outputs,

    ...needs.asActions({
      switchMidi: async (on: boolean): Promise<void> => {
        if (on && !(await askFirst())) return
        // Has to be set before the preference changes, as that change wakes the effect.
        isOpening = on
        try {
          if (on) await open()
          await changePreferences({ midiControlEnabled: on })
        } finally {
          // Also after a failed store: left true, it would keep the effect from opening the
          // devices later.
          isOpening = false
        }
      },
      /** Also after she has changed her answer in the browser. */
      lookForDevices: async (): Promise<void> => {
        if (await askFirst()) await open()
      },
    }),

    /** All notes off, and all sound: for a note that hangs. */
    sendMidiPanic: (): void => {
      if (!isOn.peek()) return
      // Sixteen channels with two controllers each make 32 messages for each ticked output.
      for (let channel = 1; channel <= 16; channel++)
        for (const data1 of [123, 120]) send({ type: 'controlChange', channel, data1, data2: 0 })
    },
  }
}
