import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { dataFolder } from '../../src/platform/node/dataFolder.ts'

/** All libraries of a user share one server, wherever they lie. */
export const serverFolder = (environment: NodeJS.ProcessEnv): string =>
  environment.VERSALOOM_SERVER_HOME || `${dataFolder(environment)}-server`

const portFile = (folder: string) => join(folder, 'port')

/** Where the server was last: links of mails and open apps name it, so the next start wants it again. */
export function readPort(folder: string): number {
  try {
    return Number(readFileSync(portFile(folder), 'utf8'))
  } catch {
    return 0
  }
}

export const writePort = (folder: string, port: number): void => writeFileSync(portFile(folder), String(port))
