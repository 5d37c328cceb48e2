/*
 * Plays a band of four musicians on five devices from a list of numbered steps, then brings all to
 * rest and judges what they hold. `take` moves the clocks and turns a step into one event; events
 * that concern songs go on to `act`, which notes the words it has written. `exchangeAll` has to
 * come before `judge`, since devices may rightly differ while something is still on its way. Steps
 * choose by remainder, so any number that is not negative picks a valid device, song or role.
 */
import { signal } from '@preact/signals-core'
import { createBandRights } from '../../src/bands/core/bandRights.ts'
import { createBandSongChoice } from '../../src/bands/core/bandSongChoice.ts'
import { saveSongText } from '../../src/editor/core/saveSongText.ts'
import { oweSongs } from '../../src/song/core/owedBandSongs.ts'
import { findShownSong } from '../../src/song/core/shownSongs.ts'
import { createDevice } from '../syncSimulation/device.ts'
import { ProcessEnded } from '../syncSimulation/machine.ts'
import type { Step } from '../syncSimulation/play.ts'
import { createServerInMaps } from '../syncSimulation/serverInMaps.ts'
import { createWitness } from '../syncSimulation/witness.ts'
import { bandId, createBandInMaps, type Role } from './bandInMaps.ts'
import { type BandMember, createBandMember } from './bandMember.ts'
import { plainBandKeyring } from './plainBandKeyring.ts'

const losses = ['nothing', 'nothing', 'nothing', 'nothing', 'answer', 'request'] as const

/** The first one owns the band, on two devices. */
const musicians = ['ann', 'ann', 'ben', 'cat', 'dan'] as const
const rolesToGive: readonly (Role | undefined)[] = ['admin', 'member', 'viewer', undefined, 'admin']

/**
 * Repeated names are weights: of 55 entries 24 are `exchanges`, so a random step is one in about
 * 44 percent of cases. `rests` does nothing but let time pass.
 */
export const bandEvents = [
  'rests',
  ...Array<'exchanges'>(24).fill('exchanges'),
  ...Array<'syncs'>(8).fill('syncs'),
  ...Array<'addsWord'>(12).fill('addsWord'),
  'writesSong',
  'writesSong',
  'transposes',
  'unshares',
  'sharesAgain',
  'losesKey',
  'findsKey',
  'changesRole',
  'changesRole',
  'ends',
] as const

interface Word {
  readonly word: string
  readonly userId: string
  /** How often roles had changed by then. */
  readonly era: number
}

const start = Date.UTC(2025, 0, 1)

/** A band works on its songs. Tells what happens, and what is wrong in the end. */
export async function playBand(clocks: readonly number[], steps: readonly Step[]) {
  let now = start
  const story: string[] = []
  const words: Word[] = []
  // The era in which a musician lost her role, for those who are out of the band now.
  const removedIn = new Map<string, number>()
  let era = 0
  const band = createBandInMaps(
    () => now,
    new Map<string, Role>([
      ['ann', 'owner'],
      ['ben', 'admin'],
      ['cat', 'member'],
      ['dan', 'viewer'],
    ]),
  )
  const witness = createWitness()
  // Both devices of `ann` get the same account: the map keeps one server for each user id.
  const accounts = new Map(musicians.map((userId) => [userId, createServerInMaps(() => now, userId, 7)]))
  const members = musicians.map((userId, index) => {
    const letter = 'abcde'[index]!
    const tell = (text: string) => story.push(`${letter.toUpperCase()} ${text}`)
    // A clock of 2 starts the device two hours ahead of the server. Without an entry it starts on
    // time.
    const device = createDevice({
      letter,
      series: '0000',
      server: accounts.get(userId)!.server,
      witness,
      userId,
      start: start + (clocks[index] ?? 0) * 3_600_000,
      tell,
    })
    return createBandMember(device, band, tell)
  })
  // Server and devices move on together, so a clock that is wrong stays wrong by the same amount.
  const pass = (milliseconds: number) => {
    now += milliseconds
    for (const { device } of members) device.advance(milliseconds)
  }

  const act = (member: BandMember, name: string, { which, number }: Step): string | undefined => {
    const { device } = member
    const { needs, features } = device.core()
    const { userId, disk } = device
    // The order by id makes `which` pick the same song whenever the same play is repeated.
    const shown = disk
      .all('SELECT id FROM songs WHERE deleted_at IS NULL UNION SELECT id FROM shared_songs ORDER BY id')
      .flatMap(({ id }) => findShownSong(needs, String(id)) ?? [])
    // Without songs the remainder is NaN, and `song` is undefined.
    const song = shown[which % shown.length]
    // With four words noted, device c writes `wc5`. The count keeps noted words apart, so each can
    // be looked for by itself.
    const word = `w${device.letter}${words.length + 1}`
    const choice = createBandSongChoice(
      { ...needs, keepConflictCopy: features.library.keepConflictCopy, tell: () => {} },
      createBandRights({ ...needs, receivesOnly: signal(false) }),
    )
    if (name === 'writesSong' || (name === 'addsWord' && !song)) {
      if (!band.roles.has(userId)) return undefined
      const id = features.library.createSongFromText({ title: `Title ${word}`, text: word })
      needs.db.transaction(() => oweSongs(needs, bandId, [id]))
      words.push({ word, userId, era })
      return `shares the new song ${id} with the word ${word}`
    }
    if (!song) return undefined
    if (name === 'addsWord') {
      // The word becomes a line of its own. With 3 lines and the number 7 it goes to index 3,
      // behind the last line.
      const lines = (song.chordproText ?? '').split('\n')
      const text = lines.toSpliced(number % (lines.length + 1), 0, word).join('\n')
      const { outcome } = saveSongText(needs, song.id, { text, baseText: song.chordproText ?? '' })
      // Only a saved word is noted; `judge` would otherwise miss a word that was never kept.
      if (outcome !== 'saved') return undefined
      words.push({ word, userId, era })
      return `writes the word ${word} into ${song.id}`
    }
    if (name === 'transposes') {
      features.songs.setSongTransposeSteps(song.id, 1 + (number % 5))
      return `transposes ${song.id}`
    }
    const managed = choice.findBandLinks([song.id])
    if (name === 'unshares' && managed.length) {
      // Kept for `sharesAgain`. A device remembers just the latest song that it took out.
      taken.set(member, choice.unshareSong(bandId, song.id))
      return `takes ${song.id} out of the band`
    }
    if (name === 'sharesAgain' && taken.has(member) && band.roles.get(userId) !== 'member') {
      const unshared = taken.get(member)!
      taken.delete(member)
      try {
        choice.shareSongAgain(unshared)
      } catch {
        return undefined
      }
      return `brings ${unshared.songId} back into the band`
    }
    return undefined
  }
  const taken = new Map<BandMember, ReturnType<ReturnType<typeof createBandSongChoice>['unshareSong']>>()

  const take = async (step: Step) => {
    const { device: place, event, which, number } = step
    const member = members[place % members.length]!
    const { device } = member
    const name = bandEvents[event]!
    // A step takes one second, or, if `which` is divisible by 4, `number` minutes more: up to half
    // an hour in random plays.
    pass(1000 + (which % 4 ? 0 : number * 60_000))
    if (name === 'exchanges') return member.exchange(which % 8, losses[number % losses.length])
    if (name === 'syncs') return device.sync(which % 12, losses[number % losses.length])
    if (name === 'ends') return device.core().process.end(which)
    if (name === 'losesKey' || name === 'findsKey') {
      story.push(`${device.letter.toUpperCase()} ${name === 'findsKey' ? 'has' : 'lacks'} the band's key`)
      return member.setKey(name === 'findsKey')
    }
    if (name === 'changesRole') {
      const userId = (['ben', 'cat', 'dan'] as const)[which % 3]!
      const role = rolesToGive[number % rolesToGive.length]
      era++
      if (role) band.roles.set(userId, role)
      else band.roles.delete(userId)
      // A second removal keeps the first era. Whoever is removed in era 3 and again in era 5 must
      // not read words from era 3 on; a new role clears the entry.
      if (role) removedIn.delete(userId)
      else if (!removedIn.has(userId)) removedIn.set(userId, era)
      return story.push(`${userId} is ${role ?? 'no member any more'}`)
    }
    try {
      const done = act(member, name, step)
      if (done) story.push(`${device.letter.toUpperCase()} ${done}`)
    } catch (error) {
      // The process may end in the middle of an event. The play goes on, and the event is not
      // told.
      if (!(error instanceof ProcessEnded)) throw error
    }
    return device.settle(number % 2 ? undefined : 1)
  }

  for (const step of steps) await take(step)
  story.push('Now all tell each other everything.')
  const faults = await exchangeAll(members, pass)
  faults.push(...(await judge()))
  // Errors that a core logged in a cycle count as faults too, except for being offline.
  const logged = members.flatMap(({ device }) =>
    device.core().logged.filter((line) => /^cycle: (?!SyncServerError: offline)/.test(line)),
  )
  for (const { device } of members) device.close()
  return {
    story: [...story, ...faults, ...new Set(logged)].map(shorten),
    faults: [...faults, ...logged].map(shorten),
  }

  async function judge(): Promise<string[]> {
    const found: string[] = []
    // Deleted songs are read as well, so a word that survives only in one of them is not lost.
    const textsOf = ({ device }: BandMember) =>
      device.disk
        .all('SELECT chordpro_text AS text FROM songs UNION ALL SELECT chordpro_text FROM shared_songs')
        .map(({ text }) => String(text ?? ''))
    const texts = members.map(textsOf)
    // Whole lines are compared, so that `wa1` is not found in `wa10`.
    const holds = (all: readonly string[], word: string) =>
      all.some((text) => text.split('\n').includes(word))
    const inBand = new Map(
      await Promise.all(
        band.copies().map(async (copy) => {
          const json = await plainBandKeyring.decryptColumnValue(String(copy.payload))
          return [copy, String(JSON.parse(json!).chordpro_text)] as const
        }),
      ),
    )
    // With a song that is taken out of the band after its musician has left goes what was written into it last.
    const left = [...inBand]
      .filter(([copy]) => copy.deleted_at !== null && !band.roles.has(String(copy.owner_id)))
      .map(([, text]) => text)
    // One device that still has the word is enough, whoever wrote it and in whichever song.
    for (const { word, userId } of words)
      if (!texts.some((all) => holds(all, word)) && !holds(left, word))
        found.push(`the word ${word} of ${userId} is gone`)
    for (const [copy, text] of inBand) {
      if (copy.deleted_at !== null) continue
      for (const { device } of members) {
        const song = findShownSong(device.core().needs, String(copy.song_id))
        // What a viewer changes in a song of her own, no band hears.
        const isOwn = song?.isCopy === false && band.roles.get(device.userId) === 'viewer'
        if (band.roles.has(device.userId) && !isOwn && song?.chordproText !== text)
          found.push(
            `${device.letter.toUpperCase()} reads ${JSON.stringify(song?.chordproText)} in ${copy.song_id}, the band has ${JSON.stringify(text)}`,
          )
      }
    }
    for (const [index, { device }] of members.entries()) {
      const removed = removedIn.get(device.userId)
      if (removed === undefined) continue
      // `era` grows before the removal is noted, so with a removal in era 3, words of era 2 may
      // stay and those of era 3 may not.
      for (const { word, userId, era } of words)
        if (userId !== device.userId && era >= removed && holds(texts[index]!, word))
          found.push(`${device.userId} reads ${word}, which was written after she was removed`)
      if (device.disk.all('SELECT id FROM shared_songs').length)
        found.push(`${device.userId} still has songs of the band`)
    }
    return found
  }
}

async function exchangeAll(
  members: readonly BandMember[],
  pass: (milliseconds: number) => void,
): Promise<string[]> {
  // Keys come back and halted runs are finished first, so that the rounds below begin without
  // leftovers.
  for (const member of members) {
    const { device } = member
    member.setKey(true)
    device.core().process.end(Number.POSITIVE_INFINITY)
    await device.settle()
    if (device.isSyncing()) await device.sync(1000)
    if (member.isExchanging()) await member.exchange(1000)
  }
  // `still` counts quiet rounds in a row, and a single write sets it back to 0. After two of them
  // two days pass, and two more must stay quiet, so rest takes at least four rounds. Twenty rounds
  // without that are a fault.
  for (let round = 0, still = 0; round < 20; round++) {
    let writes = 0
    for (const member of members) {
      pass(1000)
      writes += await member.device.sync(1000)
      writes += await member.exchange(1000)
    }
    still = writes ? 0 : still + 1
    // Some wait for another device of theirs, which may never come.
    if (still === 2) pass(2 * 86_400_000)
    if (still === 4) return []
  }
  return ['it never rests']
}

/** "a12" is the twelfth thing that the device A has made. */
const shorten = (line: string) => line.replace(/\b([a-e])000[\da-f]{4}-0000-4000-8000-0*(\d+)/g, '$1$2')
