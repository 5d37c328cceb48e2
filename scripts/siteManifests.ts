/*
 * Describes the files the maker's site offers, in three JSON manifests with versions, SHA-256
 * digests and sizes. The objects are built by reading the site's folders and package.json, and a
 * separate step writes them below site/. Digests are taken at the moment of the call, so the
 * manual and the picture pack have to be written before the manifests are.
 */
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const root = join(import.meta.dirname, '..')
const pathOf = (path: string) => join(root, 'site', path)

/** What the app reads first to learn what there is on the maker's site, by the path of each file. */
export function siteManifests(): Readonly<Record<string, object>> {
  const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'))
  // Sorted, because a folder listing promises no order and the manifest should not change by that
  // alone.
  const songs = readdirSync(pathOf('files/demo/songs')).sort()
  const packs = {
    manuals: listed({ en: 'user_manual_en.pdf' }),
    imagePacks: listed({ base: 'help_images_base.zip' }),
  }
  return {
    'updates/manifest.json': { schemaVersion: 1, channels: { stable: { version } } },
    'files/demo/demo_songs_manifest.json': {
      songs: songs.map((file) => ({
        file,
        sha256: digest(readFileSync(pathOf(`files/demo/songs/${file}`))),
      })),
    },
    'files/help/help_packs_manifest.json': {
      schemaVersion: 1,
      contentVersion: helpVersion(),
      ...packs,
    },
  }
}

export const writeSiteManifests = (): void => {
  for (const [path, content] of Object.entries(siteManifests()))
    writeFileSync(pathOf(path), `${JSON.stringify(content, null, 2)}\n`)
}

/** Of the words on the help pages: when they change, the manual has to be printed again. */
function helpVersion(): string {
  const pages = readdirSync(pathOf('help/en')).sort()
  // Twelve hex digits of the digest are kept, which is 48 bits. Only the contents go in, in the
  // order of the file names.
  return digest(pages.map((page) => readFileSync(pathOf(`help/en/${page}`), 'utf8')).join('\n')).slice(0, 12)
}

const digest = (content: Uint8Array | string) => createHash('sha256').update(content).digest('hex')

/**
 * A file that does not exist is left out, so a group can end up as an empty object.
 */
const listed = (files: Readonly<Record<string, string>>) =>
  Object.fromEntries(
    Object.entries(files)
      .filter(([, file]) => existsSync(pathOf(`files/help/${file}`)))
      .map(([name, file]) => {
        const content = readFileSync(pathOf(`files/help/${file}`))
        return [name, { file, sha256: digest(content), bytes: content.length }]
      }),
  )
