import { strToU8, unzipSync, zipSync } from 'fflate'
import { expect, test } from 'vitest'
import { odtReader } from './odtReader.ts'
import { createOfficeLines } from './officeLines.ts'
import { officeText } from './officeText.ts'
import { readXml } from './readXml.ts'

const run = (text: string, font = '') =>
  `<w:r><w:rPr>${font && `<w:rFonts w:ascii="${font}"/>`}<w:sz w:val="24"/></w:rPr><w:t xml:space="preserve">${text}</w:t></w:r>`
const docx = (paragraphs: readonly string[], styles = '') =>
  zipSync({
    'word/document.xml': strToU8(
      `<?xml version="1.0"?><w:document xmlns:w="w" xmlns:mc="mc"><w:body>${paragraphs.map((inner) => `<w:p>${inner}</w:p>`).join('')}</w:body></w:document>`,
    ),
    ...(styles && { 'word/styles.xml': strToU8(`<w:styles xmlns:w="w">${styles}</w:styles>`) }),
  })
const odt = (body: string, styles = '') =>
  zipSync({
    'content.xml': strToU8(
      `<office:document-content xmlns:office="o" xmlns:text="t" xmlns:style="s" xmlns:fo="f"><office:automatic-styles>${styles}</office:automatic-styles><office:body><office:text>${body}</office:text></office:body></office:document-content>`,
    ),
  })

test('a chord stands over the letter that its font puts below it, not over the one with its number', () => {
  const lyrics = 'Will it still be little in the hills'
  // In Arial the narrow letters before "hills" leave room for 36 characters, not for 31.
  const chords = `G${' '.repeat(35)}D`
  const proportional = docx([run(chords, 'Arial'), run(lyrics, 'Arial')])
  expect(officeText('a.docx', proportional)).toBe('[G]Will it still be little in the [D]hills')

  // A row of spaces cannot end quite over a narrow letter.
  const narrow = docx([run('\u00a0   \u00a0D', 'Arial'), run('kk let', 'Arial')])
  expect(officeText('a.docx', narrow)).toBe('kk [D]let')

  const typed = docx([run(`G${' '.repeat(30)}D`, 'Courier New'), run(lyrics, 'Courier New')])
  expect(officeText('a.docx', typed)).toBe('[G]Will it still be little in the [D]hills')
})

test('the plain style of a document counts, whatever it is called, and bold letters keep the font of their line', () => {
  const standard =
    '<w:docDefaults><w:rPr><w:rFonts w:ascii="Times New Roman"/></w:rPr></w:docDefaults>' +
    '<w:style w:type="paragraph" w:default="1" w:styleId="Standard"><w:rPr><w:rFonts w:ascii="Courier New"/></w:rPr></w:style>' +
    '<w:style w:type="character" w:styleId="Bold"><w:rPr><w:b/></w:rPr></w:style>'
  const bold = `<w:r><w:rPr><w:rStyle w:val="Bold"/></w:rPr><w:t xml:space="preserve">G${' '.repeat(30)}D</w:t></w:r>`
  const lyrics = '<w:r><w:t>Will it still be little in the hills</w:t></w:r>'
  expect(officeText('a.docx', docx([bold, lyrics], standard))).toBe(
    '[G]Will it still be little in the [D]hills',
  )
})

test('a title in larger letters stands apart from the song', () => {
  const text = (size: number, words: string) =>
    `<w:r><w:rPr><w:sz w:val="${size}"/></w:rPr><w:t>${words}</w:t></w:r>`
  const song = ['Over the hill', 'the river runs', 'all day'].map((line) => text(24, line))
  const file = docx([text(40, 'Hill Song'), text(18, 'Ida Brook'), ...song])
  expect(officeText('a.docx', file)).toBe('Hill Song\nIda Brook\n\nOver the hill\nthe river runs\nall day')
})

test('a Word file gives its paragraphs, tabs and line ends, and nothing twice', () => {
  const styles =
    '<w:style w:type="paragraph" w:styleId="Chords"><w:basedOn w:val="Mono"/></w:style>' +
    '<w:style w:type="paragraph" w:styleId="Mono"><w:rPr><w:rFonts w:ascii="Consolas"/><w:sz w:val="20"/></w:rPr></w:style>'
  const mono = '<w:pPr><w:pStyle w:val="Chords"/><w:tabs><w:tab w:val="left" w:pos="9"/></w:tabs></w:pPr>'
  const plain = (text: string) => `<w:r><w:t xml:space="preserve">${text}</w:t></w:r>`
  const file = docx(
    [
      run('Rock &amp; Roll'),
      '',
      `${mono}${plain('G     C')}`,
      `${mono}${plain('Hello there')}`,
      '<w:r><w:t>one</w:t><w:br/><w:t>two</w:t></w:r><w:del><w:r><w:delText>gone</w:delText></w:r></w:del>',
      `<mc:AlternateContent><mc:Choice>${plain('box')}</mc:Choice><mc:Fallback>${plain('box')}</mc:Fallback></mc:AlternateContent>`,
      '<w:r><w:t>C</w:t><w:tab/><w:t>Am</w:t></w:r>',
    ],
    styles,
  )
  expect(officeText('a.docx', file)).toBe('Rock & Roll\n\n[G]Hello [C]there\none\ntwo\nbox\n[C]     [Am]')
})

test('an OpenDocument file gives headings, spans, spaces and empty paragraphs', () => {
  const styles =
    '<style:style style:name="P1" style:family="paragraph"><style:text-properties style:font-name="Courier New" fo:font-size="10pt"/></style:style>'
  const file = odt(
    '<text:h>Caf&#233; &amp; <text:span>Bar</text:span></text:h><text:p/>' +
      '<text:p text:style-name="P1">G<text:s text:c="5"/>C<text:s/></text:p>' +
      '<text:p text:style-name="P1">Hello <text:a><text:span>there</text:span></text:a><text:note>note<text:p>aside</text:p></text:note></text:p>' +
      '<text:p>\n  one<text:line-break/>two\n  words</text:p>',
    styles,
  )
  expect(officeText('a.odt', file)).toBe('Café & Bar\n\n[G]Hello [C]there\none\ntwo words')
})

test('the footer of a page is no line of the song, and the E of a string without notes no chord', () => {
  const strings = ['B|-1-|', 'G|-0-|', 'E|---|']
  const content = odt(strings.map((line) => `<text:p>${line}</text:p>`).join(''))
  const footer =
    '<office:styles xmlns:office="o" xmlns:text="t" xmlns:style="s"><office:master-styles><style:footer><text:p>Page 1 of 1</text:p></style:footer></office:master-styles></office:styles>'
  const file = zipSync({ ...unzipSync(content), 'styles.xml': strToU8(footer) })
  expect(officeText('a.odt', file)).toBe(strings.join('\n'))
})

test('a file that is only named like a document fails', () => {
  expect(() => officeText('a.docx', zipSync({ 'other.xml': strToU8('<a/>') }))).toThrow(
    'Not a valid DOCX file',
  )
  expect(() => officeText('a.odt', strToU8('plain text'))).toThrow('Not a valid ODT file')
})

test('each text looks at few styles, whatever number is open around it', () => {
  const looked: number[] = []
  const lines = {
    ...createOfficeLines(),
    write: (_: string, ids: readonly string[]) => looked.push(ids.length),
  }
  const body = '<text:span text:style-name="a">x'.repeat(500) + '</text:span>'.repeat(500)
  readXml(`<a xmlns:text="t"><text:p>${body}</text:p></a>`, odtReader(lines as never))
  expect(looked).toHaveLength(500)
  expect(Math.max(...looked)).toBeLessThan(50)
})
