import { homedir } from 'node:os'
import { join, resolve } from 'node:path'
import { parseArgs } from 'node:util'

export interface Options {
  readonly open: boolean
  readonly port: number | undefined
  readonly home: string
}

export function readOptions(args: readonly string[], environment: NodeJS.ProcessEnv): Options {
  const { values } = parseArgs({
    args: [...args],
    options: { 'no-open': { type: 'boolean' }, port: { type: 'string' } },
  })
  const port = values.port === undefined ? undefined : Number(values.port)
  if (port !== undefined && !(Number.isInteger(port) && port >= 0 && port < 65536))
    throw new Error(`--port takes a number up to 65535, not "${values.port}"`)
  return {
    open: !values['no-open'],
    port,
    home: resolve(environment.VERSALOOM_HOME || defaultHome(environment)),
  }
}

function defaultHome(environment: NodeJS.ProcessEnv): string {
  if (process.platform === 'win32') return join(environment.APPDATA ?? homedir(), 'Versaloom')
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support', 'Versaloom')
  return join(environment.XDG_DATA_HOME || join(homedir(), '.local', 'share'), 'versaloom')
}
