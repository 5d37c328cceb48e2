/*
 * Hands the font faces that the core lists to the browser, and adds the font shelf and a settings
 * page to the app. An effect reads the mirrored list, so it runs again when the list changes, and
 * its disposer goes to onClose.
 */
import { effect } from '@preact/signals-core'
import Type from 'lucide-react/icons/type'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { createFontShelf } from './createFontShelf.tsx'
import { FontShelfContext } from './useFontShelf.ts'

const FontsPage = lazyScreen(async () => (await import('./FontsPage.tsx')).FontsPage)

/** Every family that a song may name can be drawn; its files are fetched when the first song shows it. */
export function createFontsFeature(needs: PageNeeds) {
  const { core, browser, onClose } = needs
  // Addresses that the browser has already. The effect walks the whole list on every run, and this
  // keeps a face from being added twice.
  const known = new Set<string>()
  onClose(
    effect(() => {
      for (const { name: family, faces } of mirrorOf(core.fonts.fontChoices).value ?? []) {
        for (const [style, address] of Object.entries(faces)) {
          if (known.has(address)) continue
          known.add(address)
          // Weight and slant are read from the name of the style: "BoldItalic" sets both,
          // "Regular" neither.
          const isBold = /bold/i.test(style)
          const isItalic = /italic/i.test(style)
          browser.addFont({ family, address, isBold, isItalic })
        }
      }
    }),
  )
  return {
    parts: [part(FontShelfContext, createFontShelf(needs))],
    settingsPages: [{ name: 'fonts', icon: Type, label: (t) => t('Fonts', 'font browser'), Page: FontsPage }],
  } satisfies PageFeature
}
