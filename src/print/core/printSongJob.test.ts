/*
 * Runs the song job on Node with real font files and checks what becomes of letters and fonts:
 * that many scripts reach the PDF, that lines written from the right are ordered properly, and
 * that missing letters and families are reported. The tests share one helper that supplies a fixed
 * song and default options, and they vary only text, form, style or covering fonts.
 */
import { expect, test } from 'vitest'
import { readPdfText } from '../../../tests/readPdfText.ts'
import { coveringFamilies, locateFamily, shippedFamilies } from '../../fonts/core/shippedFonts.ts'
import type { FontFamily } from '../../fonts/model/fontFamily.ts'
import { nodeJobMachine } from '../../platform/node/jobMachine.ts'
import { locatePackageFile } from '../../platform/node/packageFiles.ts'
import { openPdfium, pdfiumFile } from '../../sheet/core/pdfium.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { defaultPrintOptions } from '../model/printExportOptions.ts'
import { noVoicings } from '../model/songToPrint.ts'
import { run } from './printSongJob.ts'

/**
 * The covering fonts can be replaced to test what happens without the shipped ones; the families
 * proper are the same in all tests.
 */
const print = (
  text: string,
  as: 'pages' | 'pdf',
  style = defaultSongDisplayStyle,
  covering: readonly FontFamily[] = coveringFamilies.map((family) => locateFamily(family, locatePackageFile)),
) =>
  run(
    {
      song: {
        text,
        title: 'Amber Road',
        artist: '',
        key: null,
        originalKey: null,
        style,
        voicings: noVoicings,
      },
      options: defaultPrintOptions,
      settings: {
        preferences: defaultUiPreferences(),
        customTunings: [],
        locale: 'en',
      },
      fonts: {
        families: shippedFamilies.map((family) => locateFamily(family, locatePackageFile)),
        covering,
      },
      now: 0,
      as,
    },
    nodeJobMachine,
  )

test('whatever language a song is in, its letters arrive in the document', async () => {
  const lines = [
    'Cliché, żółć, ß',
    'さくら 野山も',
    '한국어 노래',
    '简体中文歌曲',
    'Русская Україна їжак',
    'नदी के पार',
    'กลางแสงดาว',
    'B♭ F♯ ½ → 🎸',
  ]
  const { pdf, missingLetters } = await print(lines.join('\n'), 'pdf')
  expect(missingLetters).toBe('')
  // Only the first page is read, so all the lines have to fit on it.
  const [page] = readPdfText(await openPdfium(nodeJobMachine.readFile(locatePackageFile(pdfiumFile))), pdf!)
  for (const line of lines) expect(page!.replaceAll('\r\n', '\n')).toContain(line)
})

test('Arabic and Hebrew words stand in their order, joined, with brackets that open to the right side', async () => {
  const { pages } = await print('يا نهر (الحب) 12\nשלום (עולם)', 'pages')
  // The first run is left out, so that the two baselines that remain are those of the Arabic and
  // the Hebrew line.
  const runs = pages[0]!.marks.filter((mark) => mark.kind === 'run').slice(1)
  const line = (baseline: number) => runs.filter((run) => run.baseline === baseline)
  const [arabic, hebrew] = [...new Set(runs.map(({ baseline }) => baseline))].map(line)
  // Runs are taken in the order of the marks and not sorted by position, so this also checks that
  // they are laid down from left to right.
  const fromLeft = (line: typeof runs) => line.map(({ text }) => text.trim())
  // What comes last stands at the left, and numbers are read from the left.
  expect(fromLeft(arabic!)).toEqual(['12', ')', 'الحب', '(', 'يا نهر'])
  // The line begins with this word, so it has to be in the last run, at the far right.
  expect(fromLeft(hebrew!).at(-1)).toMatch(/^שלום/)
  // Brackets count as read from the right like the words around them; only the number does not.
  for (const run of [...arabic!, ...hebrew!]) expect(run.readsFromRight).toBe(run.text.trim() !== '12')
})

test('a downloaded font fills in what the others lack, and a damaged one nothing', async () => {
  // Gives the missing letters if there are any, or else the face that the Hindi word was set in.
  const lettersOf = async (...downloaded: string[]) => {
    const covering = downloaded.map((path): FontFamily => {
      // Named by its path, so that the face of a run tells which file it came from.
      return { name: path, isMonospace: false, files: { regular: locatePackageFile(path) } }
    })
    const { pages, missingLetters } = await print('Fine कमल', 'pages', defaultSongDisplayStyle, covering)
    const runs = pages[0]!.marks.filter((mark) => mark.kind === 'run')
    return missingLetters || runs.find(({ text }) => text === 'कमल')!.face
  }
  const devanagari = '@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf'
  // A JSON file takes the part of the damaged font: the job has to finish, with the whole word
  // reported as missing. In the next line the same file comes first and must not keep the good
  // font after it from being used.
  expect(await lettersOf('@expo-google-fonts/lato/package.json')).toBe('कमल')
  expect(await lettersOf('@expo-google-fonts/lato/package.json', devanagari)).toContain(devanagari)
})

test('letters that no font has are named', async () => {
  const { missingLetters } = await print('Fine \u{12000}', 'pages')
  // The letters of "Fine" are found, so just the one sign is listed.
  expect(missingLetters).toBe('\u{12000}')
})

test('a song names the fonts that it misses, if any of its words stand in them', async () => {
  // Verse and chorus ask for different families, so each text below shows which of them is looked
  // at.
  const verse = copySongDisplayStyle(defaultSongDisplayStyle, {
    verseStyle: { ...defaultSongDisplayStyle.verseStyle, fontFamily: 'Amiri' },
    chorusStyle: { ...defaultSongDisplayStyle.chorusStyle, fontFamily: 'Times New Roman' },
  })
  // No words stand in the chorus, so its family plays no part. With chorus words instead, the list
  // is expected to be empty: Amiri is then unused, and Times New Roman is not counted as missing.
  expect((await print('{sov}\nWords\n{eov}', 'pages', verse)).missingFamilies).toEqual(['Amiri'])
  expect((await print('{soc}\nWords\n{eoc}', 'pages', verse)).missingFamilies).toEqual([])
})
