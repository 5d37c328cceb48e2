/*
 * Starts a private PulseAudio server with a null sink and points this process at it through
 * `PULSE_SERVER`, which child processes started later inherit. The caller has to call `close`,
 * which undoes the setting, ends the server and deletes its folder, in this order.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { goFirst } from './goFirst.ts'

/** A sound card of PulseAudio that nobody hears. All that is started from here on sounds there. */
export async function openSoundCard() {
  goFirst()
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-sound-'))
  const socket = join(folder, 'socket')
  const modules = [
    'module-null-sink sink_name=stage rate=48000 channels=2',
    `module-native-protocol-unix socket=${socket} auth-anonymous=1`,
  ]
  const server = spawn(
    'pulseaudio',
    [
      '-n',
      '--daemonize=no',
      '--exit-idle-time=-1',
      '--log-level=error',
      ...modules.flatMap((name) => ['-L', name]),
    ],
    {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, XDG_RUNTIME_DIR: folder, HOME: folder },
    },
  )
  // The socket file shows that the server listens. After 201 waits of 50 ms, about ten seconds, it
  // gives up.
  for (let tries = 0; !existsSync(socket); tries++) {
    if (tries > 200) throw new Error('PulseAudio did not start')
    await setTimeout(50)
  }
  process.env.PULSE_SERVER = `unix:${socket}`
  return {
    close: async (): Promise<void> => {
      delete process.env.PULSE_SERVER
      server.kill()
      // The folder is the server's home, so it goes only after the process has ended.
      await once(server, 'exit')
      rmSync(folder, { recursive: true, force: true })
    },
  }
}
