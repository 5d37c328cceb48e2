/*
 * Tests OSC through real sockets on this computer: what arrives over UDP and TCP, how reading is
 * limited, and how sending copes with taken ports and dead targets. `openOsc` builds each instance
 * on free ports with its own preferences, and collects the messages heard and the events logged.
 * The reading limits are tested on the decoder alone, without a socket.
 */
import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { connect, createServer } from 'node:net'
import { computed, signal } from '@preact/signals-core'
import { expect, onTestFinished, test, vi } from 'vitest'
import '../../state/model/feature.ts'
import '../model/feature.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import { nodeNetwork } from '../../platform/node/network.ts'
import { defaultUiPreferences, type UiPreferences } from '../../state/model/uiPreferences.ts'
import type { OscMessage } from '../model/oscMessage.ts'
import { createOsc } from './osc.ts'
import { decodeOscPacket, encodeOscMessage } from './oscPacket.ts'
import { slipEncode } from './slip.ts'

/** A port that nobody has. */
async function freePort(): Promise<number> {
  // Port 0 lets the system choose. The server is closed again before the number is returned, or
  // the caller could not bind it.
  const server = createServer().listen(0)
  await once(server, 'listening')
  const { port } = server.address() as { port: number }
  server.close()
  await once(server, 'close')
  return port
}

async function openOsc(
  settings: Partial<UiPreferences['oscSettings']> = {},
  more: Partial<UiPreferences> = {},
) {
  const [listenPort, tcpListenPort] = [await freePort(), await freePort()]
  const preferences = signal<UiPreferences>({
    ...defaultUiPreferences(),
    oscFeatureEnabled: true,
    oscControlEnabled: true,
    ...more,
  })
  const oscSettings = {
    ...preferences.peek().oscSettings,
    listenPort,
    tcpListenPort,
    tcpListenEnabled: true,
    ...settings,
  }
  // The free ports go in before `createOsc` runs, as it opens its inputs right away.
  preferences.value = { ...preferences.peek(), oscSettings }
  const logged: string[] = []
  const log = { logBasic: (_: string, event: string) => void logged.push(event), logAdvanced: () => {} }
  const osc = createOsc({
    clock: nodeClock,
    log,
    network: nodeNetwork,
    uiPreferences: computed(() => preferences.value),
    onClose: onTestFinished,
  })
  const heard: OscMessage[] = []
  osc.received.listen((message) => heard.push(message))
  return { osc, heard, logged, preferences, ...oscSettings }
}

/**
 * The number 0xc0db puts both special bytes of SLIP into the packet, so framing has to escape
 * them.
 */
const next: OscMessage = {
  address: '/next',
  args: [{ type: 'i', value: 0xc0db }, { type: 's', value: 'ÀÛ' }, { type: 'T' }],
}

test('a message arrives over UDP, and over a stream that is cut at every byte', async () => {
  const { heard, logged, listenPort, tcpListenPort } = await openOsc()
  // A datagram sent before the input is bound would be lost, so both inputs are awaited first.
  await vi.waitFor(() => expect(logged).toEqual(['bound', 'bound']))
  const udp = createSocket('udp4')
  onTestFinished(() => void udp.close())
  udp.send(encodeOscMessage(next), listenPort, '127.0.0.1')
  await vi.waitFor(() => expect(heard).toEqual([{ ...next, source: `udp:${listenPort}` }]))

  const stream = connect(tcpListenPort, '127.0.0.1')
  onTestFinished(() => void stream.destroy())
  stream.setNoDelay()
  await once(stream, 'connect')
  const framed = slipEncode(encodeOscMessage(next))
  for (const byte of framed) stream.write(Uint8Array.of(byte))
  // The cut runs from 0 up to and including the length, which gives one copy more than there are
  // bytes. The packet has 28 bytes and 32 when framed: 33 copies here, one written byte by byte
  // and one over UDP make 35, which is 3 + 32.
  for (let cut = 0; cut <= framed.length; cut++) {
    stream.write(framed.subarray(0, cut))
    stream.write(framed.subarray(cut))
  }
  await vi.waitFor(() => expect(heard).toHaveLength(3 + framed.length))
  expect(heard.slice(1)).toEqual(Array(2 + framed.length).fill({ ...next, source: `tcp:${tcpListenPort}` }))
})

test('what strangers send takes little time, and nothing from those who follow', () => {
  const bundle = (...parts: readonly Uint8Array[]) => {
    // OSC wants big-endian lengths; `swap32` turns round the bytes that a little-endian machine
    // has written.
    const lengths = parts.map((part) => Buffer.from(Uint32Array.of(part.length).buffer).swap32())
    return Buffer.concat([
      Buffer.from('#bundle\0'),
      Buffer.alloc(8),
      ...parts.flatMap((part, at) => [lengths[at]!, part]),
    ])
  }
  const packet = encodeOscMessage(next)
  // Returns the addresses read and how much of the budget that took.
  const read = (packet: Uint8Array, left = 500) => {
    const budget = { left }
    return [decodeOscPacket(packet, budget).map(({ address }) => address), left - budget.left]
  }
  expect(read(bundle(packet, bundle(packet), packet))).toEqual([['/next', '/next', '/next'], 3])
  let nested: Buffer = Buffer.from(packet)
  // Each layer adds 20 bytes, so the whole has 28 + 3000 * 20 = 60028 bytes. That is below the
  // longest packet, so it is the depth that stops it, before anything is spent.
  for (let depth = 0; depth < 3000; depth++) nested = bundle(nested)
  expect(read(nested)).toEqual([[], 0])
  // Each of these parts yields no message but still costs one, so reading ends after 500 of the
  // 8000.
  expect(read(bundle(...Array(8000).fill(Buffer.alloc(4))))).toEqual([[], 500])
  // Cut short, it must not turn a page by accident.
  for (let cut = 0; cut < packet.length; cut++)
    expect(read(packet.subarray(0, cut))[0]).toEqual(cut === 8 ? ['/next'] : [])
  // The zero at index 4 puts the types at byte 8, where this packet already ends: a message
  // without arguments.
  expect(decodeOscPacket(Buffer.from('/old\0\0\0\0'), { left: 1 })).toEqual([{ address: '/old', args: [] }])
})

test('it sends while another program has its port, and says so; a dead target delays no other', async () => {
  const taken = createSocket('udp4')
  onTestFinished(() => void taken.close())
  taken.bind(0)
  await once(taken, 'listening')
  const { port } = taken.address()
  // Listens before anything is sent, so the message cannot slip by.
  const heard = once(taken, 'message')
  const target = { name: 'Desk', host: '127.0.0.1' }
  // The two that fail stand first, so sending in turn would hold up the desk. Names under
  // `.invalid` never resolve.
  const targets = [
    { ...target, id: 'dead', port: await freePort(), protocol: 'tcp' },
    { ...target, id: 'unknown', host: 'nowhere.invalid', port, protocol: 'udp' },
    { ...target, id: 'desk', port, protocol: 'udp' },
  ] as const
  const { osc, preferences } = await openOsc(
    { listenPort: port, targets },
    { oscOutputs: ['dead', 'unknown', 'desk'] },
  )
  await vi.waitFor(() => expect(osc.faults.value).toEqual([{ id: `udp:${port}`, isTaken: true }]))
  // Not awaited yet: the desk has to hear the message whether or not the other targets are done.
  const sending = osc.send(next, null)
  expect(decodeOscPacket((await heard)[0], { left: 1 })).toEqual([next])
  // Would throw if a failed target made the whole sending fail.
  await sending
  // Effects run at once when the signal is set, so the fault is gone by the next line.
  preferences.value = { ...preferences.peek(), oscControlEnabled: false }
  expect(osc.faults.value).toEqual([])
})
