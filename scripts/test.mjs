// Runs every check and closes with one line that counts them all.
import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildPage, installPackages, node, root } from './setUp.mjs'
import { findBrowser, installSystemPackages } from './systemPackages.mjs'

installPackages()
const missing = installSystemPackages({ forTests: true })

const reports = mkdtempSync(join(tmpdir(), 'versaloom-test-'))
const bin = (path) => join(root, 'node_modules', path)

/** Runs one tool and prints what it says only when it fails. */
function run(name, path, ...args) {
  return new Promise((resolve) => {
    const env = { CHROMIUM: findBrowser(), ...process.env, FORCE_COLOR: '1' }
    const tool = spawn(node, [bin(path), ...args], { cwd: root, env })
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
  const fault = buildPage()
  if (!fault) return runTests('journeys')
  console.log(`failed journeys\n${fault}`)
  return { passed: 0, failed: 1 }
}

const checkTypes = (name, project) => run(`types of ${name}`, 'typescript/bin/tsc', '-p', project)

const counts = [
  // Where nobody looks, a tool that is missing must not let its checks go by.
  { passed: 0, failed: process.env.CI ? missing.length : 0 },
  ...(await Promise.all([
    runTests('units'),
    runTests('backend'),
    run('format, lint and import rules', '@biomejs/biome/bin/biome', 'ci', '--diagnostic-level=warn', '.'),
    ...['model', 'core', 'page', 'node'].map((side) => checkTypes(side, `tsconfig/${side}.json`)),
    checkTypes('gallery', 'gallery/tsconfig.json'),
    checkTypes('backend', 'tsconfig/backend.json'),
  ])),
  // After all others: browsers want the machine for themselves.
  await runJourneys(),
]
rmSync(reports, { recursive: true, force: true })

const sum = (key) => counts.reduce((total, count) => total + count[key], 0)
console.log(`${sum('passed')} passed, ${sum('failed')} failed`)
process.exit(sum('failed') ? 1 : 0)
