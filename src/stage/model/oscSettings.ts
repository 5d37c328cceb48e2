/*
 * Reads the stored OSC settings field by field, replacing what is unusable with defaults, and
 * derives from them the inputs and outputs offered for selection. Inputs get their ids from
 * protocol and port, outputs from the stored id of a target.
 */
import { isObject, textOf, wholeNumber } from './storedRows.ts'

export interface OscTarget {
  readonly id: string
  readonly name: string
  readonly host: string
  readonly port: number
  readonly protocol: 'udp' | 'tcp'
}

/** Where the app listens for OSC, and where it sends to. */
export interface OscSettings {
  readonly listenPort: number
  readonly tcpListenPort: number
  readonly tcpListenEnabled: boolean
  readonly targets: readonly OscTarget[]
  readonly outputEnabled: boolean
}

/**
 * Also lends its port to stored targets that have no readable one.
 */
const localTarget: OscTarget = {
  id: 'default',
  name: 'Local UDP',
  host: '127.0.0.1',
  port: 9000,
  protocol: 'udp',
}

export const defaultOscSettings: OscSettings = {
  listenPort: 8000,
  tcpListenPort: 8001,
  tcpListenEnabled: false,
  targets: [localTarget],
  outputEnabled: true,
}

/** What cannot be read takes its default, and nothing else does. */
export function readOscSettings(stored: object): OscSettings {
  const { listenPort, tcpListenPort, tcpListenEnabled, targets, outputEnabled } = stored as Record<
    string,
    unknown
  >
  // One broken target is left out without affecting its neighbours.
  const read = Array.isArray(targets) ? targets.flatMap((target) => readTarget(target) ?? []) : []
  // The flags differ in their default: TCP listening needs a stored true, while output stays on
  // unless false is stored. An empty list of targets, or one with no readable entry, falls back to
  // the local target.
  return {
    listenPort: wholeNumber(listenPort) ?? defaultOscSettings.listenPort,
    tcpListenPort: wholeNumber(tcpListenPort) ?? defaultOscSettings.tcpListenPort,
    tcpListenEnabled: tcpListenEnabled === true,
    targets: read.length > 0 ? read : defaultOscSettings.targets,
    outputEnabled: outputEnabled !== false,
  }
}

function readTarget(target: unknown): OscTarget | undefined {
  if (!isObject(target)) return undefined
  const [id, host] = [textOf(target.id), textOf(target.host)]
  // Id and host have no sensible default, so a target without either is dropped; a missing name is
  // replaced by the host.
  if (id === undefined || host === undefined) return undefined
  const name = textOf(target.name) ?? host
  const port = wholeNumber(target.port) ?? localTarget.port
  return { id, name, host, port, protocol: target.protocol === 'tcp' ? 'tcp' : 'udp' }
}

/** An input or a target that can be ticked. */
export interface ControlPort {
  readonly id: string
  readonly label: string
}

/**
 * The ids have the form of a message's source, such as 'udp:8000', which answersOsc compares with
 * a row's deviceId. Another port therefore means another id, and rows tied to the old one stop
 * answering.
 */
export const oscInputs = ({
  listenPort,
  tcpListenPort,
  tcpListenEnabled,
}: OscSettings): readonly ControlPort[] => [
  { id: `udp:${listenPort}`, label: `UDP ${listenPort}` },
  ...(tcpListenEnabled ? [{ id: `tcp:${tcpListenPort}`, label: `TCP ${tcpListenPort}` }] : []),
]

export const oscOutputs = ({ targets }: OscSettings): readonly ControlPort[] =>
  targets.map(({ id, name, host, port }) => ({ id, label: `${name} (${host}:${port})` }))
