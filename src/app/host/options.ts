/*
 * Turns the command line and the environment into checked options, or throws an error whose
 * message says what was wrong. What parseArgs cannot check, at most one link and a port in range,
 * is checked after it.
 */
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { dataFolder } from '../../platform/node/dataFolder.ts'

export interface Options {
  readonly open: boolean
  readonly port: number | undefined
  readonly home: string
  /** One of this app's own links, which the window is to open. */
  readonly link: string | undefined
}

export function readOptions(args: readonly string[], environment: NodeJS.ProcessEnv): Options {
  const { values, positionals } = readArguments(args)
  const { 'no-open': noOpen, port } = values
  const [link, ...others] = positionals
  if (others.length || (link && !/^versaloom-direct:/i.test(link))) throw notUnderstood(args)
  // Digits only, since Number would also take "" or "1e3"; 65535 passes, 65536 does not, and 0
  // does.
  if (port !== undefined && !(/^\d+$/.test(port) && Number(port) < 65536))
    throw new Error(`--port takes a number up to 65535, not "${port}".`)
  // An empty VERSALOOM_HOME counts as unset, and a relative one starts from the working directory.
  return {
    open: !noOpen,
    port: port === undefined ? undefined : Number(port),
    home: resolve(environment.VERSALOOM_HOME || dataFolder(environment)),
    link,
  }
}

function readArguments(args: readonly string[]) {
  try {
    return parseArgs({
      args: [...args],
      options: { 'no-open': { type: 'boolean' }, port: { type: 'string' } },
      allowPositionals: true,
    })
  } catch {
    // An unknown option ends here, as does --port without a value.
    throw notUnderstood(args)
  }
}

const notUnderstood = (args: readonly string[]) =>
  new Error(
    `Not understood: ${args.join(' ')}\n` +
      'Versaloom takes --no-open, to open no window, --port with a number, and a link that begins with versaloom-direct:',
  )
