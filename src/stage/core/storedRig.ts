/*
 * Reads the stored fixtures, scenes and chases as live lists, and offers the changes a musician
 * can make to them. Plain columns are written directly, while channels, levels and steps are kept
 * as JSON text in one column each. That text is changed through `changeText`, which reads, changes
 * and writes it within one transaction. Every write goes through the synced row functions, which
 * get the whole of `needs`. Text that cannot be read is shown as such in the lists.
 */
import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { dmxChases } from '../../db/model/tables/dmxChases.ts'
import { dmxFixtures } from '../../db/model/tables/dmxFixtures.ts'
import { dmxScenes } from '../../db/model/tables/dmxScenes.ts'
import type { Log } from '../../log/core/log.ts'
import { findFreeAddress } from '../model/dmxAddress.ts'
import type { RigChase, RigFixture, RigScene } from '../model/lightsMessages.ts'
import {
  arrangeSteps,
  changeChannel,
  changeLevels,
  changeStep,
  dropChannels,
  type FixtureChannel,
  readChannels,
  readLevels,
  readSteps,
} from '../model/storedLights.ts'
import { uniqueName } from '../model/uniqueName.ts'

export interface RigNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
}

export interface Fixture extends RigFixture {
  readonly name: string
  readonly manufacturer: string
  readonly model: string
  readonly notes: string
  /** Null when another build has written what this one cannot read. */
  readonly channels: readonly FixtureChannel[] | null
}

export interface Scene extends RigScene {
  readonly name: string
  readonly description: string
  /**
   * False when the stored text could not be read. `levels` is empty then, and only this tells it
   * from a scene that really has none.
   */
  readonly isReadable: boolean
}

export interface Chase extends RigChase {
  readonly id: string
  readonly name: string
  /**
   * As with a scene: empty `steps` alone do not say whether the text was readable.
   */
  readonly isReadable: boolean
}

/**
 * The keys are also the kinds that `deleteLight` and `restoreLight` accept, so a table added here
 * can be deleted from and restored by them.
 */
const tables = { fixture: dmxFixtures, scene: dmxScenes, chase: dmxChases }
export type LightKind = keyof typeof tables

/**
 * Deleted rows stay out of the lists, and so out of the search for free addresses and names, which
 * works on these lists.
 */
const alive = 'WHERE deleted_at IS NULL ORDER BY sort_order, name'

/**
 * The fields are picked one by one, so other columns of the row do not get into a `Fixture`.
 * Missing texts become empty ones.
 */
const readFixtures = (db: Db): readonly Fixture[] =>
  readRows(db, dmxFixtures, alive).map(({ channelMapJson, manufacturer, model, notes, ...row }) => ({
    ...{ id: row.id, name: row.name, universe: row.universe },
    ...{ baseAddress: row.baseAddress, channelCount: row.channelCount },
    ...{ manufacturer: manufacturer ?? '', model: model ?? '', notes: notes ?? '' },
    channels: readChannels(channelMapJson),
  }))

const readScenes = (db: Db): readonly Scene[] =>
  readRows(db, dmxScenes, alive).map(({ id, name, description, fadeInMs, valuesJson }) => {
    const levels = readLevels(valuesJson)
    return {
      id,
      name,
      description: description ?? '',
      fadeInMs,
      levels: levels ?? {},
      isReadable: levels !== null,
    }
  })

const readChases = (db: Db): readonly Chase[] =>
  readRows(db, dmxChases, alive).map(({ id, name, stepTimeMs, loop, stepsJson }) => {
    const steps = readSteps(stepsJson)
    return { id, name, stepTimeMs, loop, steps: steps ?? [], isReadable: steps !== null }
  })

/** The fixtures, scenes and chases that a musician has made. */
export function createStoredRig(needs: RigNeeds) {
  const { db, random, log } = needs
  const fixtures = db.live(['dmx_fixtures'], () => readFixtures(db))
  const scenes = db.live(['dmx_scenes'], () => readScenes(db))
  const chases = db.live(['dmx_chases'], () => readChases(db))

  /** Reads again what stands there now: two quick moves of faders must not lose one. */
  const changeText = (
    read: () => string | undefined,
    change: (text: string) => string | null,
    write: (text: string) => void,
  ): void =>
    db.transaction(() => {
      const text = read()
      // Null means leave it alone: either there is no such row, or `change` has refused the text.
      // A text that comes back the same is not written either, which spares a synced change that
      // changes nothing.
      const next = text === undefined ? null : change(text)
      if (next === null) log.logBasic('dmx', 'left as it is')
      else if (next !== text) write(next)
    })
  const changeSteps = (id: string, change: (text: string) => string | null): void =>
    changeText(
      () => readRow(db, dmxChases, 'WHERE id = ?', id)?.stepsJson,
      change,
      (stepsJson) => updateSyncedRow(needs, dmxChases, id, { stepsJson }),
    )
  // Shared by everything that edits a fixture's channels, as `changeSteps` is for the steps of a
  // chase.
  const changeMap = (id: string, change: (text: string) => string | null): void =>
    changeText(
      () => readRow(db, dmxFixtures, 'WHERE id = ?', id)?.channelMapJson,
      change,
      (channelMapJson) => updateSyncedRow(needs, dmxFixtures, id, { channelMapJson }),
    )
  const names = (all: readonly { readonly name: string }[]) => all.map(({ name }) => name)

  return {
    fixtures,
    scenes,
    chases,

    /** Returns its id, or null when both universes are full. */
    addFixture: (name: string): string | null => {
      const channelCount = 3
      // Looked for before anything is written, so nothing is stored when there is no room.
      const place = findFreeAddress(channelCount, fixtures.peek())
      if (!place) return null
      const id = random.uuid()
      const free = uniqueName(name, names(fixtures.peek()))
      // The row counts three channels from the start, while the list that describes them is still
      // empty.
      insertSyncedRow(needs, dmxFixtures, { id, name: free, ...place, channelCount, channelMapJson: '[]' })
      return id
    },
    /** Begins with the levels that the channels are to start with: a lamp with a dimmer would stay dark otherwise. */
    addScene: (name: string): string => {
      const id = random.uuid()
      // Passes one text from fixture to fixture, each adding its own levels. Channels at offsets 0
      // and 1 with default levels 255 and 0 hand over { 0: 255, 1: 0 }. A fixture whose channels
      // cannot be read adds no levels, and a refused change keeps the text gathered so far.
      const levels = fixtures.peek().reduce((text, fixture) => {
        const started = Object.fromEntries(
          fixture.channels?.map(({ offset, defaultLevel }) => [offset, defaultLevel]) ?? [],
        )
        return changeLevels(text, fixture.id, started) ?? text
      }, '{}')
      insertSyncedRow(needs, dmxScenes, {
        id,
        name: uniqueName(name, names(scenes.peek())),
        valuesJson: levels,
      })
      return id
    },
    addChase: (name: string): string => {
      const id = random.uuid()
      const free = uniqueName(name, names(chases.peek()))
      // Begins without steps; the first `changeStep` appends one.
      insertSyncedRow(needs, dmxChases, { id, name: free, stepTimeMs: 500, stepsJson: '[]' })
      return id
    },
    deleteLight: (kind: LightKind, id: string): void => void deleteSyncedRow(needs, tables[kind], id),
    // Clears the mark that `alive` filters by, and changes nothing else in the row.
    restoreLight: (kind: LightKind, id: string): void =>
      void updateSyncedRow(needs, tables[kind], id, { deletedAt: null }),

    // Channels and their count are left out of the type, because they have methods of their own: a
    // smaller count also has to drop channels.
    changeFixture: (id: string, changes: Partial<Omit<Fixture, 'id' | 'channels' | 'channelCount'>>): void =>
      void updateSyncedRow(needs, dmxFixtures, id, changes),
    changeChannelCount: (id: string, channelCount: number): void =>
      db.transaction(() => {
        // Read before the update, which would otherwise hide the old count. A missing row counts
        // as 0, so nothing is dropped for it.
        const before = readRow(db, dmxFixtures, 'WHERE id = ?', id)?.channelCount ?? 0
        updateSyncedRow(needs, dmxFixtures, id, { channelCount })
        // Going from 5 channels to 3 passes 3 and 5 on, the new count and the old one. A larger
        // count leaves the descriptions as they are. Count and channels change in one transaction,
        // so neither is stored without the other.
        if (channelCount < before) changeMap(id, (text) => dropChannels(text, channelCount, before))
      }),
    changeChannel: (id: string, offset: number, changes: Partial<Omit<FixtureChannel, 'offset'>>): void =>
      changeMap(id, (text) => changeChannel(text, offset, changes)),
    /** Returns false when both universes are full: the fixture stays where it is. */
    moveToFreeAddress: (id: string): boolean => {
      // An id that is not in the list finds no place either, and also gives false.
      const fixture = fixtures.peek().find((fixture) => fixture.id === id)
      // Without the fixture itself, so the addresses it has now count as free.
      const others = fixtures.peek().filter((other) => other.id !== id)
      const place = fixture && findFreeAddress(fixture.channelCount, others)
      if (place) updateSyncedRow(needs, dmxFixtures, id, place)
      return place !== undefined
    },

    changeScene: (id: string, changes: Partial<Pick<Scene, 'name' | 'description' | 'fadeInMs'>>): void =>
      void updateSyncedRow(needs, dmxScenes, id, changes),
    // Hands over the levels of one fixture only; `changeLevels` works them into the text of the
    // whole scene, as it stands in the database at that moment.
    changeLevels: (id: string, fixtureId: string, levels: Readonly<Record<string, number>>): void =>
      changeText(
        () => readRow(db, dmxScenes, 'WHERE id = ?', id)?.valuesJson,
        (text) => changeLevels(text, fixtureId, levels),
        (valuesJson) => updateSyncedRow(needs, dmxScenes, id, { valuesJson }),
      ),

    // Steps cannot be passed here, as they are stored as text and go through `changeSteps`.
    changeChase: (id: string, changes: Partial<Pick<Chase, 'name' | 'stepTimeMs' | 'loop'>>): void =>
      void updateSyncedRow(needs, dmxChases, id, changes),
    /** At the end when there is no such step yet. */
    changeStep: (id: string, place: number, changes: Parameters<typeof changeStep>[2]): void =>
      changeSteps(id, (text) => changeStep(text, place, changes)),
    // The order is applied to the steps stored now, which may be others than those last shown. If
    // `arrangeSteps` returns null, the chase stays as it is and only the log tells.
    arrangeSteps: (id: string, order: readonly number[]): void =>
      changeSteps(id, (text) => arrangeSteps(text, order)),
  }
}
