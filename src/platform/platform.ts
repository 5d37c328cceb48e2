import type { Archives } from './archives.ts'
import type { Backend } from './backend.ts'
import type { Clock } from './clock.ts'
import type { Files } from './files.ts'
import type { Network } from './network.ts'
import type { Peers } from './peers.ts'
import type { Player } from './player.ts'
import type { Random } from './random.ts'
import type { Secrets } from './secrets.ts'
import type { Services } from './services.ts'
import type { Site } from './site.ts'
import type { Sqlite } from './sqlite.ts'
import type { System } from './system.ts'
import type { Threads } from './threads.ts'
import type { UserFolders } from './userFolders.ts'
import type { Web } from './web.ts'
import type { Workers } from './workers.ts'

/** Everything that the core may ask of the machine. */
export interface Platform {
  readonly archives: Archives
  readonly backend: Backend
  readonly clock: Clock
  readonly files: Files
  /** The absolute path of a file that came with a package, such as a font. */
  readonly locatePackageFile: (path: string) => string
  /** The absolute path of the instruments' sounds, where the system has them. */
  readonly locateSoundBank: () => string | undefined
  readonly network: Network
  readonly peers: Peers
  readonly player: Player
  readonly random: Random
  readonly secrets: Secrets
  readonly site: Site
  readonly services: Services
  readonly sqlite: Sqlite
  readonly system: System
  readonly threads: Threads
  readonly userFolders: UserFolders
  readonly web: Web
  readonly workers: Workers
}
