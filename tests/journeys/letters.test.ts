/*
 * Checks that the bundled fonts draw foreign scripts in the chart and in the editor, and that a
 * library loads no font files it has no use for. The first test asks the browser, through its
 * DevTools protocol, which fonts really drew a text, because computed styles would name just the
 * wish. The second one records requests during a reload and looks at their addresses.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'

/** A title, words, and the font that draws both in a chart. */
const songs = [
  ['صباح النهر', 'النهر يجري بهدوء', 'Noto Sans Arabic'],
  ['河边的早晨', '旧桥下的歌声', 'Noto Sans SC'],
  ['בוקר על הנהר', 'הנהר זורם בשקט', 'Noto Sans Hebrew'],
  ['नदी की सुबह', 'नदी चुपचाप बहती है', 'Noto Sans'],
  ['朝の川', '古い橋の下で歌う', 'BIZ UDPGothic'],
  ['강가의 아침', '강물은 조용히 흐르고', 'NanumGothic'],
  ['เช้าริมแม่น้ำ', 'สายน้ำไหลเอื่อย', 'Noto Sans Thai'],
] as const

/**
 * Puts the same words into a lyric line, a comment and a tab, as these may be styled with
 * different fonts.
 */
const textOf = (title: string, words: string) =>
  `{title: ${title}}\n[G]${words}\n{comment: ${words}}\n{start_of_tab}\ne|--0--| ${words}\n{end_of_tab}`

test('letters of other alphabets come with the app, wherever a song shows them', async () => {
  const app = await App.start()
  fillLibrary(
    app.home,
    songs.map(([title, words]) => ({ title, chordproText: textOf(title, words) })),
  )
  const page = await app.open()
  for (const [title, words, font] of songs) {
    await page.getByRole('listitem').filter({ hasText: title }).click()
    await page.getByRole('article').getByText(title).waitFor()
    // Fonts arrive after the text is in place, so the question is repeated until no text is left
    // over.
    await expect.poll(() => textsInOtherFonts(page, 'article', font), { message: words }).toEqual([])
  }
  await page.getByRole('button', { name: 'Edit ChordPro' }).click()
  await page.getByRole('textbox', { name: 'Song text' }).waitFor()
  // The last song of the loop is still open, hence the Thai font alone is asked for.
  await expect.poll(() => textsInOtherFonts(page, '.cm-content', 'Noto Sans Thai')).toEqual([])
})

test.each([
  ['English', 'Café → “Señor” ♪ ★', 'Naïve — “Übung” … ♭ ♯', /woff2|Blank|letterSlices/],
  ['Japanese', '朝の川', '古い橋の下で歌う', /nanum|thai|arabic/],
])('a library in %s fetches no letters that it does not have', async (_, title, words, others) => {
  const app = await App.start()
  fillLibrary(app.home, [{ title, chordproText: textOf(title, words) }])
  const page = await app.open()
  const files: string[] = []
  // Listening starts before the reload, so the list holds the requests of one whole page load.
  page.on('request', (request) => files.push(request.url()))
  await page.reload()
  await page.getByRole('listitem').first().click()
  await page.getByRole('article').getByText(words).first().waitFor()
  await page.waitForLoadState('networkidle')
  expect(files.filter((file) => others.test(file))).toEqual([])
  // Without this, a list that stayed empty would pass the check above.
  expect(files.some((file) => file.includes('NotoSans'))).toBe(true)
})

/** The texts with foreign letters that this font has no part in: others draw them, or nothing but boxes. */
async function textsInOtherFonts(page: Page, place: string, font: string): Promise<readonly string[]> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('DOM.enable')
  await devTools.send('CSS.enable')
  const { root } = await devTools.send('DOM.getDocument', { depth: 0 })
  const { nodeIds } = await devTools.send('DOM.querySelectorAll', {
    nodeId: root.nodeId,
    selector: `${place} *`,
  })
  const found: string[] = []
  for (const nodeId of nodeIds) {
    const { node } = await devTools.send('DOM.describeNode', { nodeId, depth: 1 })
    const text = node.children?.find(({ nodeType }) => nodeType === 3)?.nodeValue ?? ''
    // Arrows, dashes and notes from U+2000 to U+2fff are taken out first. “Café → ♪” then has
    // nothing from U+0590 upwards and is skipped, while “朝の川” stays and is checked.
    if (!/[\u0590-\uffff]/.test(text.replace(/[\u2000-\u2fff]/g, ''))) continue
    const { fonts } = await devTools.send('CSS.getPlatformFontsForNode', { nodeId })
    // One matching font is enough, and the name may go on after the match.
    if (!fonts.some(({ familyName }) => familyName.startsWith(font))) found.push(text)
  }
  await devTools.detach()
  return found
}
