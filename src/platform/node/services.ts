import { type EventEmitter, once } from 'node:events'
import type { Bonjour, Service as BonjourService } from 'bonjour-service'
import type { FoundService, Services } from '../services.ts'

/** More than any network has; whoever announces them wants to fill the memory. */
const mostServices = 500

/**
 * `address` names the only network to take part in, such as 127.0.0.1 for a test whose devices are all on this computer.
 */
export function createNodeServices(address: string | undefined): Services & { close(): Promise<void> } {
  let opened: Promise<Bonjour> | undefined
  const open = (): Promise<Bonjour> => {
    opened ??= openBonjour(address)
    opened.catch(() => {
      opened = undefined
    })
    return opened
  }

  return {
    announce: async (type, { name, port, facts }) => {
      const bonjour = await open()
      // Whoever asks first whether the name is free believes a stranger who says that it is not.
      const service = bonjour.publish({ type, name, port, txt: facts, probe: false })
      return () => void service.stop()
    },

    search: async (type, hear) => {
      const bonjour = await open()
      const tell = (service: BonjourService) => hear(describe(service))
      const begin = () => {
        const browser = bonjour.find({ type }, (service) => {
          tell(service)
          if (browser.services.length > mostServices) askAgain()
        })
        browser.on('down', tell)
        browser.on('srv-update', tell)
        browser.on('txt-update', tell)
        return browser
      }
      let browser = begin()
      const askAgain = () => {
        browser.stop()
        browser = begin()
      }
      return { askAgain, close: () => browser.stop() }
    },

    close: async () => {
      const bonjour = await opened?.catch(() => undefined)
      if (!bonjour) return
      await new Promise<void>((resolve) => bonjour.unpublishAll(resolve))
      await new Promise<void>((resolve) => bonjour.destroy(resolve))
    },
  }
}

async function openBonjour(address: string | undefined): Promise<Bonjour> {
  const { Bonjour } = await import('bonjour-service')
  const group = '224.0.0.251'
  // Without a network nothing can be sent; it may come back.
  const bonjour = new Bonjour(address ? ({ interface: address, bind: group } as object) : {}, () => {})
  const { mdns } = (bonjour as unknown as { server: { mdns: EventEmitter } }).server
  mdns.on('error', () => {})
  try {
    await once(mdns, 'ready')
    return bonjour
  } catch (error) {
    bonjour.destroy()
    throw error
  }
}

/** The announced name of a host need not lead anywhere, but something came from the address of the answer. */
function describe({ name, port, txt, referer, addresses = [] }: BonjourService): FoundService {
  const all = new Set([referer?.address, ...addresses])
  return {
    name,
    port,
    facts: txt ?? {},
    addresses: [...all].filter((address) => address !== undefined && !address.includes(':')) as string[],
  }
}
