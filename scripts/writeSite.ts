// Writes what the maker's site serves and nobody writes by hand: with "--pictures" also those of the help pages.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { unzipSync, zipSync } from 'fflate'
import { printManual } from './printManual.ts'
import { writeSiteManifests } from './siteManifests.ts'
import { takeHelpPictures } from './takeHelpPictures.ts'

const folder = join(import.meta.dirname, '../site/files/help')
const pack = join(folder, 'help_images_base.zip')

if (process.argv.includes('--pictures')) {
  const taken = Object.entries(await takeHelpPictures())
  const files = taken.map(([name, content]) => [`assets/help/images/en/${name}.png`, content] as const)
  // The same pictures make the same file.
  writeFileSync(pack, zipSync(Object.fromEntries(files), { level: 0, mtime: '1980-01-01' }))
}
writeFileSync(join(folder, 'user_manual_en.pdf'), await printManual(unzipSync(readFileSync(pack))))
writeSiteManifests()
