import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Browser } from '../../shell/page/browser.ts'
import { type MidiMessage, parseMidiMessage, serializeMidiMessage } from '../model/midiMessage.ts'
import type { ControlPort } from '../model/oscSettings.ts'

interface Needs {
  readonly browser: Pick<Browser, 'openMidi'>
  readonly hear: (message: MidiMessage) => void
}

export interface MidiDevices {
  readonly inputs: readonly ControlPort[]
  readonly outputs: readonly ControlPort[]
}

export const noDevices: MidiDevices = { inputs: [], outputs: [] }

/** The MIDI devices of this computer, under names that last. */
export function createMidiDevices({ browser, hear }: Needs) {
  const devices = signal<MidiDevices>(noDevices)
  let access: MIDIAccess | undefined

  const follow = (opened: MIDIAccess) => {
    const inputs = named(opened.inputs.values())
    // A device that comes back may have another number, and another place among its equals.
    for (const [id, input] of inputs)
      input.onmidimessage = ({ data }) => {
        const message = data && parseMidiMessage(data)
        // Some devices tell the time 50 times a second.
        if (message && message.type !== 'clock') hear({ ...message, deviceId: id })
      }
    devices.value = { inputs: portsOf(inputs), outputs: portsOf(named(opened.outputs.values())) }
  }

  return {
    devices: devices as ReadonlySignal<MidiDevices>,

    /** Rejects when the musician does not want it, and on a machine without MIDI. */
    open: async (): Promise<void> => {
      const opened = access ?? (await browser.openMidi())
      access = opened
      opened.onstatechange = () => follow(opened)
      follow(opened)
    },

    close: (): void => {
      if (!access) return
      access.onstatechange = null
      for (const port of [...access.inputs.values(), ...access.outputs.values()]) void port.close()
      for (const input of access.inputs.values()) input.onmidimessage = null
      devices.value = noDevices
    },

    send: (message: MidiMessage, deviceIds: readonly string[]): void => {
      const bytes = serializeMidiMessage(message)
      for (const [id, output] of access ? named(access.outputs.values()) : [])
        if (deviceIds.includes(id)) output.send(bytes)
    },
  }
}

/**
 * The browser gives each port a new number whenever it likes, and the input of a device another one than its output.
 * Its maker and name stay; equals are counted.
 */
function named<Port extends MIDIPort>(ports: Iterable<Port>): ReadonlyMap<string, Port> {
  const byId = new Map<string, Port>()
  for (const port of ports) {
    if (port.state === 'disconnected') continue
    const name = [port.manufacturer, port.name].filter(Boolean).join(' ') || 'MIDI'
    let id = name
    for (let count = 2; byId.has(id); count++) id = `${name} ${count}`
    byId.set(id, port)
  }
  return byId
}

const portsOf = (ports: ReadonlyMap<string, MIDIPort>): readonly ControlPort[] =>
  [...ports.keys()].map((id) => ({ id, label: id }))
