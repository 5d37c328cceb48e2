/*
 * Gives the build a virtual module whose default export lists name, version, licence and licence
 * text of the app's own font and of the installed packages that are neither for development nor
 * optional. The list is read when the module is loaded.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin } from 'vite'

const name = 'virtual:package-licences'

/** The licences of everything that ships with the app, as a module: they go wherever the app goes. */
export const packageLicences = (): Plugin => ({
  name: 'package-licences',
  // The leading \0 is Rollup's convention for virtual modules: other plugins leave such an id
  // alone.
  resolveId: (id) => (id === name ? `\0${name}` : undefined),
  load: (id) => (id === `\0${name}` ? `export default ${JSON.stringify(readLicences())}` : undefined),
})

function readLicences() {
  const root = join(import.meta.dirname, '..')
  const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'))
  const ownFont = {
    name: 'Accidentals',
    version: '',
    license: 'Bitstream Vera',
    text: readFileSync(join(root, 'src/ui/page/fonts/LICENSE.txt'), 'utf8').trim(),
  }
  // The empty key in the lock file is the project itself. A nested folder such as
  // node_modules/a/node_modules/b gives the name b.
  const ofPackages = Object.entries<{ version: string; license?: string; dev?: boolean; optional?: boolean }>(
    packages,
  )
    .filter(([folder, { dev, optional }]) => folder && !dev && !optional)
    .map(([folder, { version, license = '' }]) => ({
      name: folder.slice(folder.lastIndexOf('node_modules/') + 'node_modules/'.length),
      version,
      license,
      text: readdirSync(join(root, folder))
        .filter((file) => /^licen[cs]e/i.test(file))
        .map((file) => readFileSync(join(root, folder, file), 'utf8').trim())
        .join('\n\n'),
    }))
  return [ownFont, ...ofPackages]
}
