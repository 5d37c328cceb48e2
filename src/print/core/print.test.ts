import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import {
  copyPrintExportOptions,
  defaultPrintOptions,
  encodePrintExportOptions,
  parsePrintExportOptions,
} from '../model/printOptions.ts'

const encoded = (changes: Parameters<typeof copyPrintExportOptions>[1]) =>
  encodePrintExportOptions(copyPrintExportOptions(defaultPrintOptions, changes))

test('a saved layout is written over under its name, whatever the case, and each kind has its own', async () => {
  const { core } = openTestWindow()
  const layouts = mirrorOf(core.print.printLayouts)
  layouts.subscribe(() => {})
  await core.print.savePrintLayout('song', 'gig', encoded({ columnCount: 2 }))
  await core.print.savePrintLayout('setlist', 'Gig', encoded({}))
  expect(await core.print.savePrintLayout('song', `  Gig${' '.repeat(40)}`, encoded({ scale: 0.8 }))).toBe(
    'Gig',
  )
  expect(await core.print.savePrintLayout('song', 'x'.repeat(40), encoded({}))).toHaveLength(30)
  expect(await core.print.savePrintLayout('song', '  ', encoded({}))).toBe('')
  expect(layouts.value?.map(({ kind, name }) => `${kind} ${name}`)).toEqual([
    'song Gig',
    'setlist Gig',
    `song ${'x'.repeat(30)}`,
  ])
  const { scale, columnCount } = parsePrintExportOptions(layouts.value![0]!.options)
  expect([scale, columnCount]).toEqual([0.8, 1])
  await core.print.deletePrintLayout(layouts.value![0]!.id)
  expect(layouts.value).toHaveLength(2)
})

test('the printed song is the one on the screen: in its key', async () => {
  const { openNewSong, songScreen, printing, core } = openTestWindow()
  await openNewSong('{key: G}\n[G]Amber [C]road')
  await songScreen.transposeSongBy(2)
  const { pages } = await core.print.previewSong(printing.songToPrint.value!, encoded({}))
  const texts = pages[0]!.marks.flatMap((mark) => (mark.kind === 'run' ? mark.text : []))
  expect(texts).toEqual(['Amber Road', 'Key: A', 'A', 'Amber', 'D', 'road'])
})
