import { nodeArchives } from '../node/archives.ts'
import { nodeJobMachine } from '../node/jobMachine.ts'
import { locatePackageFile } from '../node/packageFiles.ts'
import { nodeSqlite } from '../node/sqlite.ts'
import { nodeUserFolders } from '../node/userFolders.ts'
import type { Platform } from '../platform.ts'
import type { Workers } from '../workers.ts'
import { createMemoryBackend } from './backend.ts'
import { createHandClock, type HandClock } from './clock.ts'
import { createMemoryFolder } from './files.ts'
import { createMemoryNeighbourhood } from './neighbourhood.ts'
import { createMemoryNetwork, type MemoryNetwork } from './network.ts'
import { createMemoryPlayer, type MemoryPlayer } from './player.ts'
import { createMemorySecrets } from './secrets.ts'
import { createMemoryThreads } from './threads.ts'

export interface MemoryPlatform extends Platform {
  readonly clock: HandClock
  readonly network: MemoryNetwork
  readonly player: MemoryPlayer
}

/** A machine for tests: time stands until it is moved, ids count up, files and the database stay in memory. */
export function createMemoryPlatform(): MemoryPlatform {
  let drawn = 0
  const clock = createHandClock()
  const network = createMemoryNetwork()
  return {
    archives: nodeArchives,
    backend: createMemoryBackend(),
    ...createMemoryNeighbourhood(),
    clock,
    files: { documents: createMemoryFolder(), support: createMemoryFolder() },
    locatePackageFile,
    locateSoundBank: () => undefined,
    network,
    player: createMemoryPlayer(clock),
    random: {
      bytes: (count) => Uint8Array.from({ length: count }, () => ++drawn % 256),
      uuid: () => `00000000-0000-4000-8000-${String(++drawn).padStart(12, '0')}`,
    },
    secrets: createMemorySecrets(),
    site: { folder: createMemoryFolder() },
    sqlite: { open: () => nodeSqlite.open(':memory:') },
    system: {
      platform: 'linux',
      release: '6',
      deviceName: 'stage',
      machine: 'stage machine',
      homeFolder: '/home/stage',
      cores: 4,
      memoryBytes: 8e9,
      locales: ['en-US'],
    },
    threads: createMemoryThreads({ clock, network }),
    userFolders: nodeUserFolders,
    web: { open: refuse, get: refuse, put: refuse },
    workers: { run: runHere, runApart: runHere },
  }
}

const refuse = () => Promise.reject(new Error('fetch failed'))

const runHere: Workers['runApart'] = async (module, input) =>
  (await import(/* @vite-ignore */ `../../${module}`)).run(input, nodeJobMachine)
