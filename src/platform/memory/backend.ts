import type { Backend, BackendAddress } from '../backend.ts'

/** Without an address there is no server, as on a machine that cannot start one. */
export const createMemoryBackend = (address?: Omit<BackendAddress, 'fetch'>): Backend => ({
  isLocal: address?.isLocal ?? true,
  find: async () => {
    if (!address) throw new Error('There is no server')
    return { ...address, fetch }
  },
  readMails: async () => [],
})
