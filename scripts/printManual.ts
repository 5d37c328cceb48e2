/*
 * Turns the English help pages into one PDF with a cover, contents and a chapter for each topic.
 * The book is printed twice in the same browser page: the first print shows where the chapters
 * begin, and the second carries those numbers in its contents. Styles, fonts and pictures are all
 * put into the HTML itself, so the page has nothing to fetch for them.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import Markdown from 'react-markdown'
import remarkGfm from 'remark-gfm'
import { helpImageCandidates } from '../src/help/model/helpImageCandidates.ts'
import { openPdfium, pdfiumFile } from '../src/sheet/core/pdfium.ts'
import { launchBrowser } from '../tests/launchBrowser.ts'
import { readPdfText } from '../tests/readPdfText.ts'

interface Topic {
  readonly id: string
  readonly title: string
}

const root = join(import.meta.dirname, '..')
const read = (path: string): string => readFileSync(join(root, path), 'utf8')
/**
 * The order of the manifest is the order of the contents and the chapters.
 */
const { topics } = JSON.parse(read('site/help/en/manifest.json')) as { topics: readonly Topic[] }

/** PNG files by their places among those of the help. */
type Pictures = Readonly<Record<string, Uint8Array>>

/** The help pages as a book. */
export async function printManual(pictures: Pictures): Promise<Uint8Array> {
  const browser = await launchBrowser()
  try {
    const page = await browser.newPage()
    // Waits for the fonts before it prints, because other letter widths would move the page
    // breaks.
    const print = async (pageOf: (topic: Topic) => number): Promise<Uint8Array> => {
      await page.setContent(writeBook(pictures, pageOf))
      await page.evaluate(() => document.fonts.ready)
      return page.pdf({
        preferCSSPageSize: true,
        printBackground: true,
        outline: true,
        tagged: true,
        displayHeaderFooter: true,
        headerTemplate: '<i></i>',
        footerTemplate:
          '<p style="width: 100%; margin: 0; font: 8px sans-serif; text-align: center"><i class="pageNumber"></i></p>',
      })
    }
    // Only a printed book tells on which pages its chapters begin.
    const pdfium = await openPdfium(readFileSync(join(root, 'node_modules', pdfiumFile)))
    // The first print shows 0 for every chapter. White space is made uniform, since a title that
    // wraps in the PDF would not match otherwise.
    const pages = readPdfText(pdfium, await print(() => 0)).map((text) => text.replace(/\s+/g, ' '))
    // A chapter is found by the last page whose text begins with its title. Index 4 becomes page
    // 5, and a title that isn't found becomes 0.
    return await print(({ title }) => pages.findLastIndex((text) => text.startsWith(title)) + 1)
  } finally {
    // Also runs when a print fails, so no browser stays behind.
    await browser.close()
  }
}

function writeBook(pictures: Pictures, pageOf: (topic: Topic) => number): string {
  // Pages that were files of their own are now sections of one: `songs.md` becomes `#songs`, the
  // id of its section. A picture is the first candidate for which there is a file; without one it
  // gets no address.
  const urlTransform = (url: string, key: string): string | undefined => {
    if (key !== 'src') return url.replace(/^([\w-]+)\.md$/, '#$1')
    const place = helpImageCandidates('en', url).find((candidate) => candidate in pictures)
    return place && `data:image/png;base64,${pictures[place]!.toBase64()}`
  }
  const contents = topics.map(
    (topic) => `<a href="#${topic.id}"><span>${topic.title}</span><span>${pageOf(topic)}</span></a>`,
  )
  const chapters = topics.map(({ id, title }) => {
    const text = createElement(
      Markdown,
      { remarkPlugins: [remarkGfm], urlTransform },
      read(`site/help/en/${id}.md`),
    )
    return `<section id="${id}"><h1>${title}</h1>${renderToStaticMarkup(text)}</section>`
  })
  return `<!doctype html>
    <html lang="en">
      <title>Versaloom: User guide</title>
      <style>${fontFaces()}${read('scripts/manual.css')}</style>
      <div class="cover">${read('src/app/page/public/icon.svg')}<h1>Versaloom</h1><p>User guide</p></div>
      <nav><h2>Contents</h2>${contents.join('')}</nav>
      ${chapters.join('')}
    </html>`
}

const faces = [
  ['Source Sans 3', 400, 'normal', 'source-sans-3/400Regular/SourceSans3_400Regular'],
  ['Source Sans 3', 400, 'italic', 'source-sans-3/400Regular_Italic/SourceSans3_400Regular_Italic'],
  ['Source Sans 3', 600, 'normal', 'source-sans-3/600SemiBold/SourceSans3_600SemiBold'],
  ['Merriweather', 700, 'normal', 'merriweather/700Bold/Merriweather_700Bold'],
  ['Source Code Pro', 400, 'normal', 'source-code-pro/400Regular/SourceCodePro_400Regular'],
] as const

const fontFaces = (): string =>
  faces
    .map(([family, weight, style, file]) => {
      // Each font goes into the style sheet as base64.
      const font = readFileSync(join(root, `node_modules/@expo-google-fonts/${file}.ttf`)).toString('base64')
      return `@font-face { font-family: '${family}'; font-weight: ${weight}; font-style: ${style}; src: url(data:font/ttf;base64,${font}) }`
    })
    .join('\n')
