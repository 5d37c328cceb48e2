import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

const songs = {
  Arabic: ['صباح النهر', 'النهر يجري بهدوء'],
  Chinese: ['河边的早晨', '旧桥下的歌声'],
  Hebrew: ['בוקר על הנהר', 'הנהר זורם בשקט'],
  Hindi: ['नदी की सुबह', 'नदी चुपचाप बहती है'],
  Japanese: ['朝の川', '古い橋の下で歌う'],
  Korean: ['강가의 아침', '강물은 조용히 흐르고'],
  Thai: ['เช้าริมแม่น้ำ', 'สายน้ำไหลเอื่อย'],
}

const textOf = (title: string, words: string) =>
  `{title: ${title}}\n[G]${words}\n{comment: ${words}}\n{start_of_tab}\ne|--0--| ${words}\n{end_of_tab}`

/** The files of letters that the page has fetched. */
function followLetterFiles(page: Page): readonly string[] {
  const files: string[] = []
  page.on('request', (request) => {
    if (/woff2|Blank|letterSlices/.test(request.url())) files.push(request.url())
  })
  return files
}

test('letters of other alphabets come with the app, wherever a song shows them', async () => {
  const app = await App.start()
  fillLibrary(
    app.home,
    Object.values(songs).map(([title, words]) => ({ title: title!, chordproText: textOf(title!, words!) })),
  )
  const page = await app.open()
  for (const [language, [title]] of Object.entries(songs)) {
    await page.getByRole('listitem').filter({ hasText: title! }).click()
    await page.getByRole('article').getByText(title!).waitFor()
    await expect.poll(() => foreignFonts(page), language).toEqual([])
  }
  await page.getByRole('button', { name: 'Edit' }).first().click()
  await page.getByRole('textbox', { name: 'Song text' }).waitFor()
  await expect.poll(() => foreignFonts(page), 'editor').toEqual([])
})

test('an English library fetches none of them', async () => {
  const app = await App.start()
  fillLibrary(app.home, [
    { title: 'Café → “Señor” ♪ ★', chordproText: textOf('Café ♯ ♭', 'Naïve — “Übung” … ♪ ★ →') },
  ])
  const page = await app.open()
  const files = followLetterFiles(page)
  await page.reload()
  await page.getByRole('listitem').first().click()
  await page.getByRole('article').getByText('Naïve').first().waitFor()
  await page.waitForLoadState('networkidle')
  expect(files).toEqual([])
})

/** Texts with letters that a font of the machine draws, or none. */
async function foreignFonts(page: Page): Promise<readonly string[]> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('DOM.enable')
  await devTools.send('CSS.enable')
  const { root } = await devTools.send('DOM.getDocument', { depth: -1 })
  const found: string[] = []
  const visit = async (node: typeof root): Promise<void> => {
    const text = node.children?.find(({ nodeType }) => nodeType === 3)?.nodeValue ?? ''
    if (/\p{L}/u.test(text)) {
      const { fonts } = await devTools.send('CSS.getPlatformFontsForNode', { nodeId: node.nodeId })
      for (const { isCustomFont, familyName } of fonts)
        if (!isCustomFont) found.push(`${familyName}: ${text}`)
    }
    for (const child of node.children ?? []) await visit(child)
  }
  await visit(root)
  await devTools.detach()
  return found
}
