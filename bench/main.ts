/*
 * Runs the benchmarks of this folder one after another, prints their figures and exits with 1 if
 * one is above its limit. Each benchmark is a module that exports a function with the name of its
 * file; names given as arguments narrow the choice.
 */
import { readdirSync } from 'node:fs'
import type { Figure } from './figure.ts'

const notBenchmarks = new Set([
  'main',
  'countRequests',
  'bareHttpsServer',
  'encodeRecording',
  'figure',
  'goFirst',
  'joinCore',
  'measurePauses',
  'megabytesOf',
  'openApp',
  'openSongPage',
  'recordSound',
  'scriptPerFrame',
  'sideBySide',
  'soundCard',
  'tracePage',
])
const wanted = process.argv.slice(2)
const names = readdirSync(import.meta.dirname)
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -3))
  .filter((name) => !notBenchmarks.has(name) && (!wanted.length || wanted.includes(name)))

let missed = 0
for (const name of names) {
  const benchmark = await import(`./${name}.ts`)
  const figures: Figure[] = await benchmark[name]()
  console.log(`\n${name}`)
  for (const { name, value, unit, comparedTo, limit } of figures) {
    const isMissed = limit !== undefined && value > limit
    if (isMissed) missed++
    // 123.4 is shown as 123 and 1.0834 as 1.08. The limit is checked against the value before
    // rounding.
    const rounded = value >= 100 ? value.toFixed(0) : value.toPrecision(3)
    const aim =
      limit === undefined ? '' : ` (at most ${Number(limit.toPrecision(3))}${isMissed ? ': MISSED' : ''})`
    console.log(`  ${name}: ${rounded} ${unit}, compared to ${comparedTo}${aim}`)
  }
}
// Ends the process even if a benchmark has left something open.
process.exit(missed ? 1 : 0)
