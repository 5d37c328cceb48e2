/*
 * Gathers the facts for a diagnostic report from the database, the log, the device and the signals
 * of the running app. `readReportFacts` looks at the signals with `peek`, so nothing stays
 * subscribed, and hands raw values to the model functions that shape them. `readIncidentFacts`
 * puts the pending incident into the form that `readReportFacts` takes as an argument. A server
 * that cannot be found does not stop the report: a short note takes the place of its address.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import type { FontChoice } from '../../fonts/model/fontFamily.ts'
import { type Incidents, uncleanSummary } from '../../log/core/incidents.ts'
import type { Log } from '../../log/core/log.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { describeDevice } from '../../log/model/describeDevice.ts'
import { logCategories } from '../../log/model/logCategories.ts'
import type { Backend } from '../../platform/backend.ts'
import type { System } from '../../platform/system.ts'
import { parsePrintExportOptions } from '../../print/model/printExportOptions.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { ownSongStyle } from '../../viewer/model/shownSongStyle.ts'
import { describeDisplayAndPrint } from '../model/describeDisplayAndPrint.ts'
import type { IncidentFacts, ReportFacts, SyncFacts } from '../model/diagnosticReport.ts'

export interface ReportFactsNeeds {
  readonly build: BuildFacts
  readonly db: Db
  readonly log: Pick<Log, 'logSettings' | 'logTail'>
  readonly system: System
  readonly backend: Backend
  /**
   * Chooses whose withheld rows are counted.
   */
  readonly signedInUserId: ReadonlySignal<string | undefined>
  /**
   * `lastSongId` in here picks the song whose style is described.
   */
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly defaultDisplayStyle: ReadonlySignal<string | null>
  /**
   * Held as text and parsed anew for each report.
   */
  readonly printExportOptions: ReadonlySignal<string>
  readonly fontChoices: ReadonlySignal<readonly FontChoice[]>
  readonly storedFonts: ReadonlySignal<readonly { readonly name: string }[]>
  readonly syncStatus: ReadonlySignal<
    Pick<SyncFacts, 'failure' | 'waiting' | 'interval'> & {
      /** Null while no sync runs. */
      readonly phase: string | null
      readonly lastSuccessAt: number | null
    }
  >
}

/** Of each row that could not be read it is known whether it is a deleted one. */
const selectUnreadable = `
  SELECT substr(meta.key, length(?1) + 1) AS name, sum(each.value = 0) AS active, sum(each.value <> 0) AS trash
  FROM app_meta AS meta, json_each(CASE WHEN json_valid(meta.value) THEN meta.value ELSE '{}' END) AS each
  WHERE substr(meta.key, 1, length(?1)) = ?1 GROUP BY meta.key`

/** What the app knows of itself at this moment. */
export async function readReportFacts(
  needs: ReportFactsNeeds,
  screen: string,
  logLength: number,
  incident: IncidentFacts | null,
): Promise<ReportFacts> {
  const { build, db, log, system, backend, signedInUserId, uiPreferences } = needs
  const { currentLogLevel, enabledAdvancedCategories } = log.logSettings()
  const readUnreadable = (): SyncFacts['unreadable'] => {
    // The query cuts this prefix off the key, so `sync_withheld:user:u1:songs` comes back as
    // `songs`. A value of {"a":0,"b":1,"c":0} counts there as active 2 and trash 1.
    const key = `sync_withheld:user:${signedInUserId.peek()}:`
    // Text that is not valid JSON is read as an empty object. That joins to no rows, so its name
    // is absent from the result rather than listed with zeros.
    const rows = db.all<{ name: string; active: number; trash: number }>(selectUnreadable, key)
    return Object.fromEntries(rows.map(({ name, active, trash }) => [name, { active, trash }]))
  }
  // Taken together before the address is awaited, so these values belong to one moment. The
  // unreadable rows, the styles and the log tail are read after that wait.
  const { phase, lastSuccessAt, failure, waiting, interval } = needs.syncStatus.peek()
  // The song's own settings and capo go to `ownSongStyle`, together with the default style and the
  // preferences.
  const song = db.get<{ displaySettings: string | null; capo: number }>(
    'SELECT display_settings AS displaySettings, capo FROM songs WHERE id = ?',
    uiPreferences.peek().lastSongId,
  )
  // Null for `disabledLogAreas` says that the level is not 'advanced'; an empty list says that it
  // is and that no category is switched off. A null `server` stands for a local backend.
  return {
    build,
    device: describeDevice(system),
    screen,
    logLevel: currentLogLevel,
    disabledLogAreas:
      currentLogLevel === 'advanced'
        ? logCategories.filter((category) => !enabledAdvancedCategories.has(category))
        : null,
    sync: {
      ...{ isSyncing: phase !== null, lastSync: lastSuccessAt, failure, waiting, interval },
      server: backend.isLocal ? null : await readAddress(backend),
      unreadable: readUnreadable(),
    },
    displayAndPrint: describeDisplayAndPrint({
      style: ownSongStyle({
        song,
        defaultDisplayStyle: needs.defaultDisplayStyle.peek(),
        preferences: uiPreferences.peek(),
      }),
      print: parsePrintExportOptions(needs.printExportOptions.peek()),
      fonts: needs.fontChoices.peek(),
      downloaded: needs.storedFonts.peek().map(({ name }) => name),
    }),
    incident,
    log: log.logTail(logLength),
  }
}

/** What waits to be reported, in the words of a report. */
export function readIncidentFacts({
  pendingIncident,
}: Pick<Incidents, 'pendingIncident'>): IncidentFacts | null {
  const incident = pendingIncident()
  if (!incident) return null
  const { summary, build, scene } = incident
  // This one summary is compared as a marker and swapped for a sentence that a reader of the
  // report understands; other summaries pass unchanged.
  const isUnclean = summary === uncleanSummary
  return { summary: isUnclean ? 'Unclean shutdown (auto-detected on next launch)' : summary, build, scene }
}

/** A server that is set up wrongly is a reason to report. */
const readAddress = async (backend: Backend): Promise<string> =>
  (await backend.find().catch(() => ({ url: '(not usable)' }))).url
