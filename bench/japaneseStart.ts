/*
 * Compares how long the app takes to start in Japanese and in English, with a library of titles in
 * each language. Each language has its own home, filled once and then started ten times, in turn
 * with the other. The first start of each is reported apart, and the others are compared by their
 * medians.
 */
import { rmSync, writeFileSync } from 'node:fs'
import { mkdtemp } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fillLibrary } from '../tests/fixtures/fillLibrary.ts'
import { type Figure, median } from './figure.ts'
import { goFirst } from './goFirst.ts'
import { openApp } from './openApp.ts'

const starts = 9

const titles = {
  en: `Morning River|Harbour Lights|Last Train Home|Letters from the Sea|Silver Bell|The Long Way Round|Winter Sun|
    Paper Boats|Old Bridge|Evening Star|Rain on Glass|Northern Wind|A Room with a Lamp|Summer Field|Quiet Platform`,
  ja: `朝の川|港の灯り|最終電車で帰る|海からの手紙|銀色の鐘|遠回りの道|冬の太陽|紙の船|古い橋|夕暮れの星|窓ガラスの雨|北風と旅人|
    ランプのある部屋|夏の野原|静かな駅のホーム`,
} as const
type Language = keyof typeof titles

/** A musician in Osaka should not wait much longer than one in London: her letters come in slices of large fonts. */
export async function japaneseStart(): Promise<Figure[]> {
  // Has to come before the first app is started, because processes inherit their priority from the
  // one that starts them.
  goFirst()
  const folder = await mkdtemp(join(tmpdir(), 'versaloom-bench-'))
  const languages: readonly Language[] = ['en', 'ja']
  const homes = languages.map((language) => fill(join(folder, language), language))
  const times: number[][] = [[], []]
  // One start more than the constant says: the first is split off below, and nine remain for the
  // median. Taking turns lets a busy spell of the machine hit both languages.
  for (let start = 0; start <= starts; start++)
    for (const [index, home] of homes.entries()) times[index]!.push(await measure(home, languages[index]!))
  rmSync(folder, { recursive: true, maxRetries: 3 })
  const [[firstEnglish, ...english], [firstJapanese, ...japanese]] = times as [number[], number[]]
  return [
    {
      name: 'a start in Japanese takes longer by',
      value: median(japanese) - median(english),
      unit: 'ms',
      comparedTo: `one in English (${median(english).toFixed(0)} ms)`,
      limit: 300,
    },
    {
      name: 'the very first one',
      value: firstJapanese! - firstEnglish!,
      unit: 'ms',
      comparedTo: 'the same in English',
    },
  ]
}

function fill(home: string, language: Language): string {
  const songs = titles[language].split('|').map((title) => title.trim())
  // Comes before the preferences are written, because that needs the support folder to exist.
  // Every song has all the titles as its lines.
  const [id] = fillLibrary(
    home,
    songs.map((title) => ({ title, chordproText: songs.map((line) => `[G]${line}`).join('\n') })),
  )
  const preferences = { locale: language, last_song_id: id }
  writeFileSync(join(home, 'support/preferences.json'), JSON.stringify(preferences))
  return home
}

/** Until all letters are on the screen. */
async function measure(home: string, language: Language): Promise<number> {
  const { window, startedAt, close } = await openApp({
    home,
    viewport: { width: 1400, height: 900 },
    locale: language,
  })
  await window.getByRole('listitem').first().waitFor()
  await window.waitForFunction((isJapanese) => {
    // The status of the fonts is also 'loaded' before any was asked for. So a Japanese start
    // counts only when more than 100 slices are declared and at least one has arrived.
    const slices = [...document.fonts].filter(({ family }) => family.includes('Japanese'))
    const areThere = !isJapanese || (slices.length > 100 && slices.some(({ status }) => status === 'loaded'))
    return areThere && document.fonts.status === 'loaded'
  }, language === 'ja')
  const time = performance.now() - startedAt
  await close()
  return time
}
