/*
 * Holds the imports within src to the order of its folders, by comparing their positions in
 * folderOrder. Paths are relative to the working directory, so the tests have to run from the root
 * of the repository.
 */
import { globSync, readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'
import { folderOrder, mayLookUp } from './folderOrder.ts'

const files = globSync('src/**/*.{ts,tsx,css}')
const folderOf = (file: string) => file.split('/')[1]!
const levelOf = (file: string) => folderOrder.indexOf(folderOf(file))

/**
 * Finds relative paths in single quotes, also in import(). In src/ui/page/A.tsx, '../model/b.ts'
 * becomes src/ui/model/b.ts.
 */
const importsOf = (file: string) =>
  Array.from(readFileSync(file, 'utf8').matchAll(/\b(?:from|import)\s*\(?\s*'(\.[^']+)'/g), ([, path]) =>
    join(dirname(file), path!),
  )

test('every folder has its place in the order', () => {
  expect(readdirSync('src').filter((folder) => !folderOrder.includes(folder))).toEqual([])
})

test('no file imports from a folder above its own', () => {
  const upwards = files.flatMap((file) =>
    importsOf(file)
      .filter((imported) => levelOf(imported) > levelOf(file))
      .map((imported) => `${file} imports ${imported}`),
  )
  // One upward import is allowed, and it is also expected: the test fails if it disappears.
  expect(upwards).toEqual([expect.stringMatching(`^${mayLookUp} imports src/app/core/core.ts`)])
})

test('what a feature declares is loaded', () => {
  const list = 'src/app/model/features.ts'
  const declaring = files.filter((file) => file.endsWith('/model/feature.ts'))
  // Equal both ways: a declared feature that is not imported fails, and so does any other relative
  // import in the list.
  expect(importsOf(list).sort()).toEqual(declaring.sort())
})
