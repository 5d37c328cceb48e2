/*
 * Builds a small project in a temporary folder, with the real lint rules and one file for each
 * import in question, and runs Biome over it. The files it complains about must be exactly the
 * forbidden ones, so a rule that is too lax fails the test as much as one that is too strict.
 */
import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'

/**
 * A page may take types from a core, and a core may pass on its model or the core of another part.
 * These files also serve as targets for the forbidden imports below.
 */
const allowed = {
  'src/song/core/songs.ts': "export * from '../model/song.ts'",
  'src/song/page/Song.ts': "import type { a } from '../core/songs.ts'\nexport type A = typeof a",
  'src/song/page/typeOfSong.ts': "export type { a } from '../core/songs.ts'",
  'src/app/core/core.ts': "export * from '../../song/core/songs.ts'",
  'src/platform/node/backend.ts': "export const load = () => import('../../../backend/local/server.ts')",
  'backend/local/server.ts': "export * from '../../src/song/model/song.ts'",
}

/**
 * Each file breaks one border, and its name says which. The last two import each other, and both
 * have to be refused.
 */
const forbidden = {
  'src/song/model/usesCore.ts': "export * from '../core/songs.ts'",
  'src/song/model/usesNode.ts': "export * from 'node:fs'",
  'src/song/core/usesPage.ts': "export * from '../page/Song.ts'",
  'src/song/core/usesNode.ts': "export * from 'node:fs'",
  'src/song/core/usesMachine.ts': "export * from '../../platform/node/files.ts'",
  'src/song/page/usesCore.ts': "import { a } from '../core/songs.ts'\nexport const b = a",
  'src/song/page/handsCoreOn.ts': "export { a } from '../core/songs.ts'",
  'src/song/page/loadsCore.ts': "export const load = () => import('../core/songs.ts')",
  'src/song/page/usesPlatform.ts': "import type { Db } from '../../platform/sqlite.ts'\nexport type A = Db",
  'src/song/core/usesApp.ts': "import { a } from '../../app/core/core.ts'\nexport const b = a",
  'src/song/core/handsAppOn.ts': "export { a } from '../../app/core/core.ts'",
  'src/song/core/usesBackend.ts': "export * from '../../../backend/local/server.ts'",
  'backend/local/usesCore.ts': "export * from '../../src/song/core/songs.ts'",
  'backend/supabase/usesPlatform.ts': "export * from '../../src/platform/files.ts'",
  'src/song/model/circleStart.ts': "import { b } from './circleEnd.ts'\nexport const a = () => b",
  'src/song/model/circleEnd.ts': "import { a } from './circleStart.ts'\nexport const b = () => a",
}

test('lint refuses each import that crosses a border, and no other', () => {
  const project = mkdtempSync(join(tmpdir(), 'versaloom-lint-'))
  try {
    // The paths are relative, so the test has to run from the root of the repository.
    cpSync('lint', join(project, 'lint'), { recursive: true })
    cpSync('biome.json', join(project, 'biome.json'))
    writeFileSync(join(project, '.gitignore'), 'dist/')
    const files = { 'src/song/model/song.ts': 'export const a = 1', ...allowed, ...forbidden }
    for (const [path, text] of Object.entries(files)) {
      mkdirSync(dirname(join(project, path)), { recursive: true })
      writeFileSync(join(project, path), `${text}\n`)
    }
    const biome = join(process.cwd(), 'node_modules/@biomejs/biome/bin/biome')
    const options = { cwd: project, encoding: 'utf8' } as const
    // Without a limit on diagnostics, no finding can be cut from the report.
    const { stdout } = spawnSync(
      process.execPath,
      [biome, 'lint', '--reporter=github', '--max-diagnostics=none'],
      options,
    )
    expect(stdout).not.toContain('errored')
    // The report names the file of each finding up to the next comma. The set folds several
    // findings in one file into one, and the path of the project is removed to match the keys
    // above.
    const refused = new Set(
      [...stdout.matchAll(/file=([^,]+)/g)].map((match) => match[1]!.replace(`${project}/`, '')),
    )
    expect([...refused].sort()).toEqual(Object.keys(forbidden).sort())
  } finally {
    rmSync(project, { recursive: true })
  }
})
