/*
 * Lets OSC messages run actions and sends messages when the app does something, while the network
 * itself is left to core.osc. What arrives goes to the inbound control; app events pick outbound
 * rows and go out through send. Ports, targets, ticks and rows are all preferences, so an edit
 * writes a new value built from the current one, and the computed signals follow.
 */
import { computed } from '@preact/signals-core'
import { listenTo, mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { answersOsc, learnedOsc, oscMessageOf, parseOscMapping } from '../model/oscMapping.ts'
import type { OscMessage } from '../model/oscMessage.ts'
import { type OscSettings, type OscTarget, oscInputs, oscOutputs } from '../model/oscSettings.ts'
import { changeRow } from '../model/storedRows.ts'
import { createInboundControl } from './createInboundControl.ts'
import { createMappingRows } from './createMappingRows.ts'
import { createTickedPorts } from './createTickedPorts.ts'
import { type EventNeeds, tellAppEvents } from './tellAppEvents.ts'

type Needs = EventNeeds &
  Pick<PageNeeds, 'core' | 'actions' | 'messages' | 'preference' | 'changePreferences'>

export type OscControl = ReturnType<typeof createOscControl>

/** Surfaces, desks and programs on the network run actions, and hear what the app does. */
export function createOscControl(needs: Needs) {
  const { core, browser, actions, messages, preference, changePreferences, onClose } = needs
  const mapping = createMappingRows(needs, 'oscRows', parseOscMapping)
  const isOffered = preference('oscFeatureEnabled')
  const isSwitchedOn = preference('oscControlEnabled')
  const isOn = computed(() => isOffered.value && isSwitchedOn.value)
  const settings = preference('oscSettings')
  const inputs = createTickedPorts(needs, 'oscInputs')
  const outputs = createTickedPorts(needs, 'oscOutputs')

  const inbound = createInboundControl({
    actions,
    mapping,
    isOn,
    isOpen: ({ direction, address }) => direction === 'inbound' && address === '',
    answers: answersOsc,
    learned: learnedOsc,
    isTicked: ({ source }) => inputs.isTicked(source),
    tick: ({ source }) => inputs.tick(source!),
  })
  onClose(
    listenTo(core.osc.received, (message) => {
      // Of several open windows, just the last one in front acts, or one message could run its
      // action more than once.
      if (browser.isLastInFront.peek()) inbound.hear(message)
    }),
  )

  // A null target leaves the choice to the core; the ticked outputs are not looked at here. A
  // failed send is dropped, so that an app event does not fail over a device.
  const send = (message: OscMessage, targetId: string | null) =>
    void core.osc.send(message, targetId).catch(() => {})
  tellAppEvents(needs, (event) => {
    if (!isOn.peek()) return
    for (const row of mapping.rows.peek())
      if (row.direction === 'outbound' && row.event === event) send(oscMessageOf(row), row.deviceId ?? null)
  })

  // Merges one level deep: a change to the targets must bring the whole list.
  const changeSettings = (change: Partial<OscSettings>): void =>
    void changePreferences({ oscSettings: { ...settings.peek(), ...change } })

  /** What was ticked and learned on the port goes with it. */
  const changePort = (protocol: OscTarget['protocol'], port: number): void => {
    const field = protocol === 'udp' ? 'listenPort' : 'tcpListenPort'
    // A listen port is known by protocol and number: from 8000 to 8001 over UDP, udp:8000 becomes
    // udp:8001. The old id must be read before the settings change.
    const [before, now] = [`${protocol}:${settings.peek()[field]}`, `${protocol}:${port}`]
    // The parsed rows tell which ones to change, but the changes are made on the stored rows, so
    // that rows this build cannot read are kept.
    const rows = mapping.rows
      .peek()
      .filter(({ deviceId }) => deviceId === before)
      .reduce((rows, { id }) => changeRow(rows, id, { deviceId: now }), preference('oscRows').peek())
    // All three go in one change, so that the port and the ids that point to it move together.
    void changePreferences({
      oscSettings: { ...settings.peek(), [field]: port },
      oscRows: rows,
      oscInputs: inputs.ticked.peek().map((id) => (id === before ? now : id)),
    })
  }

  return {
    ...mapping,
    ...inbound,
    isOn,
    /** It takes over the next message. */
    addInbound: (): void => mapping.add({ direction: 'inbound', address: '', action: 'playPause' }),
    addOutbound: (): void =>
      mapping.add({
        direction: 'outbound',
        address: '/vellario/playback',
        outboundArgs: [{ type: 'i', value: '1' }],
        event: 'playbackStarted',
      }),
    settings,
    ports: computed(() => ({ inputs: oscInputs(settings.value), outputs: oscOutputs(settings.value) })),
    faults: mirrorOf(core.osc.faults),
    inputs,
    outputs,
    changeSettings,
    changePort,

    addTarget: (): void => {
      // The name is translated once, here, and then stored as plain text: a later change of
      // language leaves it.
      const target = { id: `osc_${Date.now() * 1000}`, name: messages.peek()('New target') }
      const { targets } = settings.peek()
      changeSettings({ targets: [...targets, { ...target, host: '127.0.0.1', port: 9000, protocol: 'udp' }] })
    },
    changeTarget: (id: string, change: Partial<OscTarget>): void =>
      changeSettings({
        targets: settings
          .peek()
          .targets.map((target) => (target.id === id ? { ...target, ...change } : target)),
      }),
    removeTarget: (id: string): void =>
      changeSettings({ targets: settings.peek().targets.filter((target) => target.id !== id) }),

    // Unlike with MIDI, the page has nothing to open or ask first, so storing the switch is enough
    // for isOn to follow.
    switchOsc: (on: boolean): void => void changePreferences({ oscControlEnabled: on }),
    /** Many programs stop everything when they hear it. */
    sendOscPanic: (): void => {
      if (isOn.peek()) send({ address: '/vellario/panic', args: [] }, null)
    },
  }
}
