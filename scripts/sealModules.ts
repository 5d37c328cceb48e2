import { createHash } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin } from 'vite'

/**
 * Names in the page the checksum of every module. A window loads some of them late, and by then another program may
 * stand at the address of a core that has ended.
 */
export const sealModules = (): Plugin => ({
  name: 'seal-modules',
  writeBundle: ({ dir }, bundle) => {
    const checksumOf = (file: string) =>
      `sha384-${createHash('sha384')
        .update(readFileSync(join(dir!, file)))
        .digest('base64')}`
    const modules = Object.values(bundle).filter(({ type }) => type === 'chunk')
    const integrity = Object.fromEntries(
      modules.map(({ fileName }) => [`/${fileName}`, checksumOf(fileName)]),
    )
    const page = join(dir!, 'index.html')
    const map = `<script type="importmap">${JSON.stringify({ integrity })}</script>`
    writeFileSync(
      page,
      readFileSync(page, 'utf8')
        // Before anything that loads a module.
        .replace('<head>', () => `<head>\n    ${map}`)
        // Browsers fetch the first one before they have read the map, and once more when its checksum is missing here.
        .replace(
          /(?<=<script type="module" )(?=.*?src="(.*?)")/g,
          (_, file) => `integrity="${integrity[file]}" `,
        ),
    )
  },
})
