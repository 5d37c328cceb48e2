import { effect } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageFeature, PageNeeds } from '../../shell/page/pageFeature.ts'

/** Every family that a song may name can be drawn; its files are fetched when the first song shows it. */
export function createFontsFeature({ core, browser, onClose }: PageNeeds) {
  const known = new Set<string>()
  onClose(
    effect(() => {
      for (const { name: family, faces } of mirrorOf(core.fonts.fontChoices).value ?? []) {
        for (const [style, address] of Object.entries(faces)) {
          if (known.has(address)) continue
          known.add(address)
          const isBold = /bold/i.test(style)
          const isItalic = /italic/i.test(style)
          browser.addFont({ family, address, isBold, isItalic })
        }
      }
    }),
  )
  return {} satisfies PageFeature
}
