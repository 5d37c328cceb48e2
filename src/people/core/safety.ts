/*
 * Blocks, unblocks and disconnects accounts, lists the blocked ones and files abuse reports.
 * Blocking and disconnecting follow one path: the server acts first, then the event is logged,
 * then the connection rows go from the local database, so a refused request leaves that database
 * as it was. An abuse report instead gathers the shared content, turns it into text and hands it
 * to `submitSupportReport`.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { SupportReport } from '../../support/core/reportRoad.ts'
import { type AbuseReport, buildAbuseReportText, reasonWords } from '../model/abuseReport.ts'
import { callFunction } from './callFunction.ts'
import { removeConnectionRows } from './connectionRows.ts'

export interface SafetyNeeds {
  readonly build: BuildFacts
  readonly db: Db
  readonly log: Pick<Log, 'logEvent'>
  readonly client: () => Promise<SupabaseClient>
  readonly submitSupportReport: (report: SupportReport) => Promise<void>
}

export interface BlockedAccount {
  readonly userId: string
  /** The name under which it was blocked; empty when there is none. */
  readonly label: string
}

const mostBlocked = 500

/** Keeps unwanted people away, and tells the makers of the app about them. */
export function createSafety(needs: SafetyNeeds) {
  const { build, db, log, client, submitSupportReport } = needs

  /** The server has done it, and the next sync brings it here: a failure now must not look like one of hers. */
  const forgetConnection = (ownerId: string, userId: string): void => {
    // By now the server call has succeeded, so an error from the local database ends here as a log
    // entry with its kind, and the caller's promise still resolves.
    try {
      removeConnectionRows(db, ownerId, userId)
    } catch (error) {
      log.logEvent('safety', 'ended connection not removed yet', undefined, {
        kind: classifyErrorKind(error),
      })
    }
  }

  /** As the recipient sees it; nothing when the share is gone. */
  const readSharedContent = async (shareId: string): Promise<string | undefined> => {
    // Without `throwOnError`, a failed query comes back with null data just as a missing row does,
    // so both give undefined.
    const { data } = await (await client())
      .from('shares')
      .select('payload_json')
      .eq('id', shareId)
      .maybeSingle<{ payload_json: unknown }>()
    return data?.payload_json ? JSON.stringify(data.payload_json, null, 2) : undefined
  }

  return {
    blockUser: async (ownerId: string, userId: string, label: string): Promise<void> => {
      // `throwOnError` turns a refused call into a rejection; without it the error would come back
      // as a value, and the next lines would log a block and remove rows.
      await (await client()).rpc('block_user', { p_target: userId, p_label: label }).throwOnError()
      log.logEvent('safety', 'blocked an account')
      forgetConnection(ownerId, userId)
    },

    unblockUser: async (userId: string): Promise<void> => {
      await (await client()).rpc('unblock_user', { p_target: userId }).throwOnError()
      log.logEvent('safety', 'unblocked an account')
    },

    disconnect: async (ownerId: string, userId: string): Promise<void> => {
      await callFunction(await client(), 'direct-connect', { action: 'disconnect', user_id: userId })
      log.logEvent('safety', 'disconnected an account')
      forgetConnection(ownerId, userId)
    },

    /** The newest first. */
    readBlockedAccounts: async (ownerId: string): Promise<readonly BlockedAccount[]> => {
      const { data } = await (await client())
        .from('user_blocks')
        .select('blocked_id, label')
        .eq('blocker_id', ownerId)
        .order('created_at', { ascending: false })
        .limit(mostBlocked)
        .overrideTypes<{ blocked_id: string; label: string | null }[], { merge: false }>()
        .throwOnError()
      // A null label and one of blanks alone both become the empty string.
      return data.map(({ blocked_id: userId, label }) => ({ userId, label: label?.trim() ?? '' }))
    },

    fileAbuseReport: async (
      reporter: { readonly id: string; readonly email?: string },
      report: AbuseReport,
      /** What is known of the content when the server does not tell. */
      preview: string | undefined,
    ): Promise<void> => {
      const { target, reason } = report
      // The server's copy is preferred but optional: without a `shareId` nothing is asked, and a
      // failure yields undefined, so `preview` steps in below and the report still goes out.
      const shared = target.shareId && (await readSharedContent(target.shareId).catch(() => undefined))
      await submitSupportReport({
        id: report.id,
        locale: 'n/a',
        category: 'abuse',
        payload: buildAbuseReportText(report, {
          reporterId: reporter.id,
          appVersion: build.version,
          platform: build.platform,
          content: shared || preview,
        }),
        reporterEmail: reporter.email,
        comment: report.description,
      })
      // Reached only once the report is submitted; the entry holds the context and the reason, not
      // the accounts or the text.
      log.logEvent('safety', 'abuse report filed', undefined, {
        context: target.context,
        reason: reasonWords[reason],
      })
    },
  }
}
