/*
 * Compares the manifests stored under site with freshly made ones; as both are compared as values,
 * the layout of the JSON does not matter.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { siteManifests } from '../scripts/siteManifests.ts'

test('the site tells the truth about its files, and its manual has the words of the help pages', () => {
  for (const [path, manifest] of Object.entries(siteManifests()))
    expect(JSON.parse(readFileSync(`site/${path}`, 'utf8')), 'Run "npm run site".').toEqual(manifest)
})
