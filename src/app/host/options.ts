import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { dataFolder } from '../../platform/node/dataFolder.ts'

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
    home: resolve(environment.VERSALOOM_HOME || dataFolder(environment)),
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
