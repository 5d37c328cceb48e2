import { readFileSync } from 'node:fs'

const features = readFileSync('src/app/model/features.ts', 'utf8').matchAll(
  /'..\/..\/(\w+)\/model\/feature.ts'/g,
)

const ground = ['platform', 'l10n', 'log', 'bridge', 'ui', 'state', 'db', 'site', 'shell']

/**
 * The folders of `src`, each after those that it may import. What two of them need belongs to the earlier one, or into
 * a folder before both.
 */
export const folderOrder = [
  ...new Set([...ground, ...Array.from(features, ([, folder]) => folder!), 'settings', 'app']),
]

/** The page learns from it what the core offers; nothing of the app is loaded. */
export const mayLookUp = 'src/bridge/page/core.ts'
