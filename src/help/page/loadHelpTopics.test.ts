/*
 * Holds the English help pages against the catalogue, the files on disk and the picture archive,
 * then checks the fallback to English and the search. The topics are loaded once, before the
 * tests, and shared by them. The site paths are relative, so the tests must run from the project's
 * root.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { unzipSync } from 'fflate'
import { expect, test } from 'vitest'
import { catalogue } from '../../l10n/model/catalogue/catalogue.ts'
import { countedTexts } from '../../l10n/model/catalogue/countedTexts.ts'
import { helpImageCandidates } from '../model/helpImageCandidates.ts'
import { filterHelpTopics } from '../model/helpTopic.ts'
import { loadHelpTopics } from './loadHelpTopics.ts'

const topics = await loadHelpTopics('en')
/**
 * The role behind the bar is cut off: 'Reset|tuner' counts as "Reset", the wording that a page
 * would use.
 */
const controls = new Set([...catalogue, ...Object.keys(countedTexts)].map((key) => key.split('|')[0]))
/**
 * Puts the page before each hit, as in "capo: Help", so that a failure names the page to look at.
 */
const found = (pattern: RegExp) =>
  topics.flatMap(({ id, text }) => Array.from(text.matchAll(pattern), ([, name]) => `${id}: ${name}`))
/**
 * Cuts at the first ": " only, so a name with a colon of its own stays whole.
 */
const last = (line: string) => line.slice(line.indexOf(': ') + 2)

test('help pages name controls as the app does, and lead to pages and pictures that are there', () => {
  const ids = topics.map(({ id }) => id)
  // Compares whole lists: a file without a manifest entry fails just as an entry without a file
  // does.
  expect(readdirSync('site/help/en').sort()).toEqual([...ids.map((id) => `${id}.md`), 'manifest.json'].sort())
  expect(found(/\*\*(.+?)\*\*/g).filter((name) => !controls.has(last(name)))).toEqual([])
  expect(found(/\]\(([\w-]+)\.md\)/g).filter((link) => !ids.includes(last(link)))).toEqual([])
  const pictures = unzipSync(readFileSync('site/files/help/help_images_base.zip'))
  // One of the candidate places is enough.
  const isThere = (path: string) => helpImageCandidates('en', path).some((place) => place in pictures)
  expect(found(/!\[.*?\]\((.+?)\)/g).filter((picture) => !isThere(last(picture)))).toEqual([])
})

test('a language without pages has the English ones', async () => {
  // toBe wants the very same array: the fallback must lead to the module already loaded.
  expect(await loadHelpTopics('pt_BR')).toBe(topics)
})

test('a search finds titles, what a page answers, and words that do not stand there', () => {
  const idsFor = (query: string) => filterHelpTopics(topics, query).map(({ id }) => id)
  expect(idsFor(' CAPO ')).toContain('capo')
  expect(idsFor('flashcards')).toEqual(['learn-chords'])
  expect(idsFor('airturn')).toEqual(['pedals'])
  expect(idsFor('(')).toEqual([])
  expect(idsFor('')).toHaveLength(topics.length)
})
