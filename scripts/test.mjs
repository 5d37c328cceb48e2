// Runs every check, side by side, and closes with one line that counts them all.
import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildPage, installPackages, installSystemPackages, node, root } from './setUp.mjs'

installPackages()
const missing = installSystemPackages()
if (missing.length && process.env.CI) process.exit(1)

const reports = mkdtempSync(join(tmpdir(), 'versaloom-test-'))
const bin = (path) => join(root, 'node_modules', path)

/** Runs one tool and prints what it says only when it fails. */
function run(name, path, ...args) {
  return new Promise((resolve) => {
    const tool = spawn(node, [bin(path), ...args], { cwd: root, env: { ...process.env, FORCE_COLOR: '1' } })
    let output = ''
    for (const stream of [tool.stdout, tool.stderr]) stream.on('data', (text) => (output += text))
    tool.on('close', (code) => {
      console.log(`${code === 0 ? 'ok    ' : 'failed'} ${name}`)
      if (code !== 0) console.log(output)
      resolve({ passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 })
    })
  })
}

/** Runs the tests of one project and counts each of them. */
async function runTests(project) {
  const report = join(reports, `${project}.json`)
  const options = ['--project', project, '--reporter=default', '--reporter=json', `--outputFile=${report}`]
  const { failed } = await run(project, 'vitest/vitest.mjs', 'run', ...options)
  try {
    const counts = JSON.parse(readFileSync(report, 'utf8'))
    return { passed: counts.numPassedTests, failed: Math.max(counts.numFailedTests, failed) }
  } catch {
    return { passed: 0, failed: 1 }
  }
}

async function runJourneys() {
  buildPage()
  return runTests('journeys')
}

const counts = await Promise.all([
  runJourneys(),
  runTests('units'),
  run('format, lint and import rules', '@biomejs/biome/bin/biome', 'ci', '--diagnostic-level=warn', '.'),
  ...['model', 'core', 'page', 'node'].map((side) =>
    run(`types of ${side}`, 'typescript/bin/tsc', '-p', `tsconfig/${side}.json`),
  ),
])
rmSync(reports, { recursive: true, force: true })

const sum = (key) => counts.reduce((total, count) => total + count[key], 0)
console.log(`${sum('passed')} passed, ${sum('failed')} failed`)
process.exit(sum('failed') ? 1 : 0)
