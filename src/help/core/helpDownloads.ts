import { signal } from '@preact/signals-core'
import type { Platform } from '../../platform/platform.ts'
import type { MakerSite } from '../../site/core/makerSite.ts'
import { type HelpPacks, type PackedFile, parseHelpPacks } from '../model/helpPacks.ts'

export interface HelpDownloadNeeds extends Pick<Platform, 'files'> {
  readonly makerSite: MakerSite
}

type OnProgress = (fraction: number) => void

export type HelpDownloads = ReturnType<typeof createHelpDownloads>

/** What is too large to come with the app in every language. */
export function createHelpDownloads({ files, makerSite }: HelpDownloadNeeds) {
  let known: HelpPacks | undefined
  return {
    /** Asked for once, when somebody first needs it. */
    readHelpPacks: async (): Promise<HelpPacks> => {
      if (known) return known
      const path = '/files/help/help_packs_manifest.json'
      const content = await makerSite.readFile(path, { milliseconds: 10_000 })
      if (!content) throw new Error(`The site has no ${path}`)
      known = parseHelpPacks(new TextDecoder().decode(content))
      return known
    },

    /** Into the user's documents. */
    download: ({ file, ...expected }: PackedFile, target: string, onProgress: OnProgress): Promise<void> =>
      makerSite.download({
        ...expected,
        path: `/files/help/${file}`,
        folder: files.documents,
        target,
        onProgress,
      }),
  }
}

/** Runs one at a time: whoever asks meanwhile waits for the same. Its progress is nothing while it rests. */
export function withProgress<Result>(work: (onProgress: OnProgress) => Promise<Result>) {
  const progress = signal<number | null>(null)
  let running: Promise<Result> | undefined
  const run = (): Promise<Result> => {
    running ??= work((fraction) => {
      progress.value = fraction
    }).finally(() => {
      running = undefined
      progress.value = null
    })
    return running
  }
  return { progress, run }
}
