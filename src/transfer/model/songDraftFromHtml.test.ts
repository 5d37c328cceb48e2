/*
 * Builds web pages around one short chord sheet and checks that the importer finds it again, with
 * its title and artist. `read` wraps a body and a head into a page at a fixed address; the cases
 * vary the markup, the names and what stands around the song. The last two tests call the helpers
 * that tell HTML from plain text and decode the bytes of a response.
 */
import { expect, test } from 'vitest'
import { decodeResponseText } from './decodeResponseText.ts'
import { songDraftFromHtml } from './songDraftFromHtml.ts'
import { looksLikeHtml } from './textPreview.ts'

/**
 * D and C both stand at column 9, behind "Hello the" and "sing anot", which is where `song` has
 * them. Changing a space here moves the chords there.
 */
const sheet = 'G        D\nHello there, old friend\nEm       C\nsing another song again'
const song = '[G]Hello the[D]re, old friend\n[Em]sing anot[C]her song again'
const read = (body: string, head = '<title>Amber Road</title>') =>
  songDraftFromHtml(`<!doctype html><head>${head}</head><body>${body}</body>`, 'https://x.example/1')

test('the song is the part of the page with its chords, without menus, scripts and adverts', () => {
  // `slice(1)` drops the first G because the bold one replaces it, so the columns stay. The menu
  // has the lines A, B and C, which could pass for chords.
  const pre = `<nav>Home<br>Top 100<br>A<br>B<br>C</nav><pre>Advert</pre><pre><b>G</b>${sheet.slice(1)}<script>var A</script></pre>`
  expect(read(pre)).toMatchObject({ title: 'Amber Road', body: song, sourceUrl: 'https://x.example/1' })

  // HTML folds plain spaces into one. With a no-break space for every second one, the columns
  // outlast that.
  const lines = sheet.replaceAll('\n', '<br>').replaceAll('  ', ' &nbsp;')
  const divs = `<div id="page"><div>Menu<br>A<br>B<br>C<br>D</div><div><div class="song">${lines}<br></div></div><div>Buy</div></div>`
  expect(read(divs)).toMatchObject({ body: song })
})

const verse = sheet.replaceAll('  ', ' &nbsp;').split('\n')
/**
 * Has no chords, yet must be kept where it stands among verses that have them.
 */
const plainVerse = `And when the morning comes\nwe walk again${' and again'.repeat(9)}`

// An advert between the lines is dropped, but an empty block holding a `<br>` becomes the blank
// line between verses.
test.each([
  [
    'lines that end with a tag, and an advert between',
    `Menu<div><div>Buy<br>strings</div>\n${verse.join('<br>\n')}\n<div>Buy picks</div></div>`,
    song,
  ],
  [
    'lines that keep their spaces',
    `<div style="white-space: pre-wrap">${sheet.replaceAll('\n', '<br>')}</div>`,
    song,
  ],
  [
    'verses in a <pre> of their own, the last one without chords',
    `<pre>${sheet}</pre><pre>${sheet}</pre><pre>${plainVerse}</pre><p>All rights<br>reserved</p>`,
    `${song}\n\n${song}\n\n${plainVerse}`,
  ],
  [
    'verses in paragraphs, and a refrain in another block',
    `<div><h1>Amber Road</h1><p><a href="/">Print</a><br>it</p><p>${verse.join('<br>')}</p><p>${plainVerse.replace('\n', '<br>')}</p><blockquote>${verse.join('<br>')}</blockquote></div>`,
    `${song}\n\n${plainVerse}\n\n${song}`,
  ],
  [
    'each line in a block',
    `<ul><li>A<li>B</ul><div>${['Amber Road', '', ...verse, '', ...verse].map((line) => `<div>${line || '<br>'}</div>`).join('\n')}</div>`,
    `${song}\n\n${song}`,
  ],
  [
    'what the site says below the song',
    `<tt>${verse.join('<br>')}<br><br>${'These chords are for your own use. '.repeat(4)}</tt>`,
    song,
  ],
])('a song is read from %s', (_, page, body) => {
  expect(read(page)).toMatchObject({ title: 'Amber Road', body })
})

// "Sit by Me" has a "by" that names nobody, and "Written by Bea" names no artist. The X in the
// last title is the site: the host x.example has it as a part, so it is cut off and does not
// become the artist.
test.each([
  [
    'Amber Road lyrics and chords | Ada',
    'Amber Road lyrics and chords *\nRecorded by Ada\nWritten by Bea\n\n',
    'Amber Road',
    'Ada',
  ],
  ['Sit by Me chords | Tabs', 'Sit by Me\nAs recorded by Ada\n\n', 'Sit by Me', 'Ada'],
  ['Amber Road Chords - X', '', 'Amber Road', ''],
])('the title %j and what stands above the song name it', (pageTitle, above, title, artist) => {
  // The last line sings the title, and must stay in the body although the same words above the
  // song are taken as its name.
  const page = `<pre>${above}${sheet}\n\nG  D\nAmber Road</pre>`
  const found = read(page, `<title>${pageTitle}</title>`)
  expect(found).toMatchObject({ title, artist, body: `${song}\n\n[G]Amb[D]er Road` })
})

test.each(['<p>Only words, and quite a lot of them, on this page.</p>', '<pre>G\nToo short</pre>'])(
  '%s gives no song',
  (page) => {
    expect(read(page)).toBeUndefined()
  },
)

// `og:title` goes before `<title>`. In "The Lanterns - Morning - Song" the sheet says none of the
// names, so the first is the artist and the rest stays together as the title. The author of the
// page is the artist only when nothing else names one.
test.each([
  ['<meta property="og:title" content="Amber Road by Ada | Tabs"><title>x</title>', 'Amber Road', 'Ada'],
  ['<title>The Lanterns - Morning - Song</title>', 'Morning - Song', 'The Lanterns'],
  ['<title> Morning Song </title><meta name="author" content="Bea">', 'Morning Song', 'Bea'],
])('%s names the song', (head, title, artist) => {
  expect(read(`<pre>${sheet}</pre>`, head)).toMatchObject({ title, artist })
})

// The name is then looked for in the page itself: nothing stands above the first sheet, so its
// title stays empty.
test('a page without a title may have a song with one', () => {
  expect(read(`<pre>${sheet}</pre>`, '')).toMatchObject({ title: '', body: song })
  const named = `<a href="/">Home</a><div>Amber Road</div><div>Recorded by Ada</div><pre>${sheet}</pre>`
  expect(read(named, '')).toMatchObject({ title: 'Amber Road', artist: 'Ada', body: song })
})

// A walk that calls itself for each level could run out of stack at a depth of 20,000.
test.each(['div', 'span'])('whatever depth of %ss a page has, its song comes', (tag) => {
  const deep = `<${tag}>`.repeat(20_000) + `</${tag}>`.repeat(20_000)
  expect(read(`${deep}<pre>${sheet}</pre>`)).toMatchObject({ body: song })
})

test('a page is told from a text with a few signs', () => {
  expect(looksLikeHtml('<b>C</b>')).toBe(false)
  expect(looksLikeHtml('<p class="x">C</p><br>')).toBe(true)
})

// Bytes that are valid UTF-8 win over a header that says iso-8859-1. The iso-2022-jp bytes are all
// below 0x80 and would pass as UTF-8 too, so there the header must count. A lone 0xe9 is no UTF-8
// and is read as "é", even when the charset is unknown.
test.each([
  ['Café', 'text/html', [...new TextEncoder().encode('Café')]],
  ['Café', 'text/html; charset=iso-8859-1', [...new TextEncoder().encode('Café')]],
  ['Café', 'text/html', [0x43, 0x61, 0x66, 0xe9]],
  ['Дом', 'text/html; charset=windows-1251', [0xc4, 0xee, 0xec]],
  [
    '<meta charset="koi8-r">дом',
    'text/html',
    [...'<meta charset="koi8-r">'].map((c) => c.charCodeAt(0)).concat(0xc4, 0xcf, 0xcd),
  ],
  ['歌', 'text/html; charset=Shift_JIS', [0x89, 0xcc]],
  ['歌', 'text/html; charset="iso-2022-jp"', [0x1b, 0x24, 0x42, 0x32, 0x4e, 0x1b, 0x28, 0x42]],
  ['Café', 'text/html; charset=nobody-knows', [0x43, 0x61, 0x66, 0xe9]],
])('%s, sent as %s', (text, type, bytes) => {
  expect(decodeResponseText(Uint8Array.from(bytes), type)).toBe(text)
})
