import { homedir } from 'node:os'
import { join } from 'node:path'

/** Where the system keeps what belongs to a program and its user. */
export function dataFolder(environment: NodeJS.ProcessEnv): string {
  if (process.platform === 'win32') return join(environment.APPDATA ?? homedir(), 'Versaloom')
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support', 'Versaloom')
  return join(environment.XDG_DATA_HOME || join(homedir(), '.local', 'share'), 'versaloom')
}
