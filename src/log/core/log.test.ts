/*
 * Tests the log as a whole, with a clock moved by hand and with arrays standing in for the printer
 * and the session log. They cover which lines the level lets through, what is redacted, how the
 * ring makes room, how repeats are counted and how stored settings are loaded.
 */
import { expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createLog } from './log.ts'
import { createLogRing } from './logRing.ts'
import { loadDebugLogSettings, setLogCategoryEnabled } from './logSettings.ts'

function openLog() {
  // Months count from 0 here, so 2 is March.
  const clock = createHandClock(Date.UTC(2025, 2, 14, 9, 26, 53, 589))
  const printed: string[] = []
  const session: string[] = []
  const log = createLog({ clock, print: (line) => printed.push(line) })
  log.connectSessionLog({
    append: (line) => session.push(line),
    clearAll: async () => void session.splice(0),
  })
  return { log, clock, printed, session }
}

test('the level and the categories decide which lines are kept', () => {
  const { log } = openLog()
  const kept = () => {
    const areas = ['sync', 'midi', 'auth', 'lifecycle'].filter((area) => {
      log.logEvent(area, 'tried')
      return log.logTail(9999).includes(`[${area}] tried`)
    })
    // Empties the ring, so that lines from the last level aren't found again. No await is needed:
    // the ring is cleared before the method's first await.
    log.clearDiagnosticsLogs()
    return areas.join()
  }
  expect(kept()).toBe('auth,lifecycle')
  log.changeLogSettings({ currentLogLevel: 'basic' })
  expect(kept()).toBe('sync,midi,auth,lifecycle')
  log.changeLogSettings({ currentLogLevel: 'advanced', enabledAdvancedCategories: new Set(['networking']) })
  // `midi` drops out and `sync` stays, because only the `networking` category is on; the essential
  // areas don't depend on it.
  expect(kept()).toBe('sync,auth,lifecycle')
})

test('a line reads the same everywhere and holds no address and nothing typed', () => {
  const { log, session } = openLog()
  log.logEventUngated('sync', 'pull failed', 'timeout', { table: 'songs', attempt: 2 })
  log.logEventUngated('auth', 'for Ann@Example.org and ann@example.org, not ann@host')
  log.logEventUngated('ui', 'field TextEditingValue(text: ┤my\nsecret├, selection: 3)')
  log.logEventUngated('chordpro_parser', 'noise')
  expect(session[0]).toBe(
    '2025-03-14T09:26:53.589Z [sync] pull failed | error: timeout | {table: songs, attempt: 2}',
  )
  // The two addresses differ only in case and must get the same mark, so that a reader can still
  // tell that they are one person.
  const [, first, second] = /for (<email:[0-9a-f]{8}>) and (<email:[0-9a-f]{8}>), not ann@host/.exec(
    session[1]!,
  )!
  expect(first).toBe(second)
  expect(session[2]).toContain('(text: ┤<redacted>├, selection: 3)')
  // Four lines were logged, but the `chordpro_parser` one stays in memory only.
  expect(session).toHaveLength(3)
  expect(log.logTail(9999)).toContain('noise')

  // An object that contains itself can't be written out, and logging it must still not throw.
  const circle: Record<string, unknown> = {}
  circle.self = circle
  log.logEventUngated('sync', 'odd', undefined, circle)
  expect(session[3]).toMatch(/odd \| \[unreadable\]$/)
})

test('a noisy area pushes out its own lines, and the ring stays small', () => {
  const ring = createLogRing()
  ring.append('auth', 'signed in')
  // With `signed in` that makes 1002 lines, two too many. `dmx` holds the majority, so frames 0
  // and 1 go and the older `auth` line stays.
  for (let index = 0; index < 1001; index++) ring.append('dmx', `frame ${index}`)
  expect(ring.tail(99_999).split('\n')).toHaveLength(1000)
  expect(ring.tail(99_999)).toMatch(/^signed in\nframe 2\n/)
  // With its line break this counts as exactly 80,000 characters, so it just fits once all else is
  // dropped.
  ring.append('dmx', 'x'.repeat(79_999))
  expect(ring.tail(99_999)).toHaveLength(79_999)
  expect(ring.tail(3)).toBe('…(truncated)\nxxx')
  // One character more is over the limit even alone, so the ring ends up empty.
  ring.append('dmx', 'x'.repeat(80_000))
  expect(ring.tail(9)).toBe('(no in-memory log lines)')
})

test('a repeated event is written three times, then counted', () => {
  const { log, clock, printed } = openLog()
  log.changeLogSettings({ currentLogLevel: 'basic' })
  const repeat = (times: number) => {
    for (let index = 0; index < times; index++)
      log.logBasic('sync', 'tick', { name: 'a b', token: 'ok', count: 3 })
  }
  repeat(5)
  // Longer than the 2000 milliseconds that hold a run together, so the next tick first sums up the
  // two that were held back.
  clock.advance(3000)
  repeat(1)
  expect(printed.slice(2)).toEqual([
    '[AppDebug][BASIC][sync] tick name=[redacted] token=ok count=3',
    '[AppDebug][BASIC][sync] tick - suppressed same_line_for_n_more=2',
    '[AppDebug][BASIC][sync] tick name=[redacted] token=ok count=3',
  ])
  // The new run now counts four, one beyond the three written. The `auth` event ends it, as it
  // comes from another area.
  repeat(3)
  log.logEssential('auth', 'other')
  expect(printed.slice(-2)).toEqual([
    '[AppDebug][BASIC][sync] tick - suppressed same_line_for_n_more=1',
    '[AppDebug][ESS][auth] other',
  ])
})

test('the stored settings hold from the start, with the late categories switched on once', async () => {
  const { log } = openLog()
  const preferences = openPreferencesStore(createMemoryFolder(), () => {})
  await preferences.set('sync_debug_log_level', 'advanced')
  // The spaces are trimmed and the unknown name is dropped.
  await preferences.set('sync_debug_log_advanced_categories', ' general , midi,unknown')
  loadDebugLogSettings(preferences, log)
  expect(log.logSettings().currentLogLevel).toBe('advanced')
  expect([...log.logSettings().enabledAdvancedCategories]).toEqual(['general', 'midi', 'media', 'wlanSync'])

  // Once switched off, `media` must stay off at the next load, though it is a late category.
  await setLogCategoryEnabled(preferences, log, 'media', false)
  loadDebugLogSettings(preferences, log)
  expect([...log.logSettings().enabledAdvancedCategories]).toEqual(['general', 'midi', 'wlanSync'])
})
