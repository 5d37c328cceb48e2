/*
 * Puts the parts of the platform that run on Node.js together into one object and reads what the
 * system says about itself. Parts that hold something open are created first, because folders need
 * the workers and closing needs all of them. The functions at the end turn environment variables
 * and system files into values, and return something usable when these are absent or empty.
 */
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import os from 'node:os'
import { join } from 'node:path'
import type { Platform } from '../platform.ts'
import { nodeArchives } from './archives.ts'
import { createNodeBackend } from './backend.ts'
import { nodeClock } from './clock.ts'
import { openFolder } from './files.ts'
import { nodeNetwork } from './network.ts'
import { locatePackageFile } from './packageFiles.ts'
import { nodePeers } from './peers.ts'
import { createNodePlayer } from './player.ts'
import { nodeRandom } from './random.ts'
import { openSecrets } from './secrets.ts'
import { createNodeServices } from './services.ts'
import { createNodeSite } from './site.ts'
import { locateSoundBank } from './soundBank.ts'
import { nodeSqlite } from './sqlite.ts'
import { createNodeThreads } from './threads.ts'
import { nodeUserFolders } from './userFolders.ts'
import { nodeWeb } from './web.ts'
import { createNodeWorkers } from './workers.ts'

/** The machine, with everything that lasts below `home`. */
export function openPlatform(home: string): Platform & { close(): Promise<void> } {
  const workers = createNodeWorkers()
  const player = createNodePlayer()
  const threads = createNodeThreads()
  const backend = createNodeBackend(process.env)
  const services = createNodeServices(process.env.VERSALOOM_NETWORK)
  // Files are digested in a worker, which gets only their location, so the workers must exist
  // before a folder is opened.
  const open = (name: string) =>
    openFolder(join(home, name), (location) => workers.run('platform/node/digestFileJob.ts', location))
  // Opened once and shared: the secrets are kept in the same folder that is handed out as
  // `files.support`.
  const support = open('support')
  return {
    archives: nodeArchives,
    backend,
    clock: nodeClock,
    files: { documents: open('documents'), support },
    locatePackageFile,
    locateSoundBank,
    network: nodeNetwork,
    peers: nodePeers,
    player,
    random: nodeRandom,
    secrets: openSecrets(support),
    site: createNodeSite(process.env),
    services,
    sqlite: nodeSqlite,
    system: {
      platform: process.platform,
      release: os.release(),
      deviceName: givenName() ?? os.hostname(),
      machine: machineName(),
      homeFolder: os.homedir(),
      cores: os.availableParallelism(),
      memoryBytes: os.totalmem(),
      locales: [systemLocale()],
    },
    threads,
    userFolders: nodeUserFolders,
    web: nodeWeb,
    workers,
    // The backend and the player are closed without waiting. The other three close side by side,
    // and the promise rejects if one of them fails.
    close: () => {
      backend.close()
      player.close()
      return Promise.all([threads.close(), workers.close(), services.close()]).then(() => {})
    },
  }
}

function systemLocale(): string {
  // The order in which POSIX ranks them. `||` rather than `??`, because a variable that is set but
  // empty counts as not set.
  const stated = process.env.LC_ALL || process.env.LC_MESSAGES || process.env.LANG || ''
  // "de_DE.UTF-8" becomes "de-DE". "C.UTF-8" becomes "C", which the next line turns down in favour
  // of the locale that Node.js found.
  const tag = stated.split(/[.@]/)[0]!.replace('_', '-')
  return /^[a-z]{2,3}(-|$)/i.test(tag) ? tag : Intl.DateTimeFormat().resolvedOptions().locale
}

/** Where desktops keep what was typed as the name of the device. */
function givenName(): string | undefined {
  try {
    // The quotes are optional: both `PRETTY_HOSTNAME="Living room"` and `PRETTY_HOSTNAME=Studio`
    // match. An empty name does not, so the host name is used instead.
    return /^PRETTY_HOSTNAME="?([^"\n]+)/m.exec(readFileSync('/etc/machine-info', 'utf8'))?.[1]
  } catch {
    return undefined
  }
}

/** The system asks programs not to keep its own name for the machine, only what they make of it. */
function machineName(): string | undefined {
  try {
    const id = readFileSync('/etc/machine-id', 'utf8').trim()
    // The same machine gets the same 64 hexadecimal digits at each start. An empty file gives
    // nothing, since its hash would be equal on all machines that have one.
    return id ? createHash('sha256').update(`versaloom ${id}`).digest('hex') : undefined
  } catch {
    return undefined
  }
}
