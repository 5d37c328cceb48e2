import { homedir } from 'node:os'
import { join, resolve } from 'node:path'
import { parseArgs } from 'node:util'

export interface Options {
  readonly open: boolean
  readonly port: number | undefined
  readonly home: string
}

export function readOptions(args: readonly string[], environment: NodeJS.ProcessEnv): Options {
  const { 'no-open': noOpen, port } = readArguments(args)
  if (port !== undefined && !(/^\d+$/.test(port) && Number(port) < 65536))
    throw new Error(`--port takes a number up to 65535, not "${port}".`)
  return {
    open: !noOpen,
    port: port === undefined ? undefined : Number(port),
    home: resolve(environment.VERSALOOM_HOME || defaultHome(environment)),
  }
}

function readArguments(args: readonly string[]) {
  try {
    return parseArgs({
      args: [...args],
      options: { 'no-open': { type: 'boolean' }, port: { type: 'string' } },
    }).values
  } catch {
    throw new Error(
      `Not understood: ${args.join(' ')}\n` +
        'Versaloom takes --no-open, to open no window, and --port with a number.',
    )
  }
}

function defaultHome(environment: NodeJS.ProcessEnv): string {
  if (process.platform === 'win32') return join(environment.APPDATA ?? homedir(), 'Versaloom')
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support', 'Versaloom')
  return join(environment.XDG_DATA_HOME || join(homedir(), '.local', 'share'), 'versaloom')
}
