import { spawn } from 'node:child_process'

/** Runs a script and kills it some time after its first word. Returns what it had written until then. */
export function runAndKill(script: string, args: readonly string[], longestLife: number): Promise<string> {
  const child = spawn(process.execPath, [script, ...args], { stdio: ['ignore', 'pipe', 'inherit'] })
  let output = ''
  child.stdout.on('data', (data) => {
    if (!output) setTimeout(() => child.kill('SIGKILL'), Math.random() * longestLife)
    output += data
  })
  return new Promise((resolve, reject) =>
    child.on('close', (code, signal) => {
      if (signal !== 'SIGKILL') reject(new Error(`${script} ended by itself with ${code}`))
      resolve(output)
    }),
  )
}
