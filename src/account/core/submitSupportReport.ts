import type { SupabaseClient } from '@supabase/supabase-js'

export interface SupportReport {
  /** Whoever sends it again names the same one: then it is stored once. */
  readonly id: string
  readonly userId: string | undefined
  readonly appVersion: string
  readonly platform: string
  readonly locale: string
  readonly category: string
  readonly payload: string
  readonly reporterEmail?: string | undefined
  readonly comment?: string
}

const longestPayload = 120_000

/** Hands a report to the makers of the app. Rejects when it did not arrive. */
export async function submitSupportReport(client: SupabaseClient, report: SupportReport): Promise<void> {
  const { error } = await client.from('support_reports').insert({
    id: report.id,
    user_id: report.userId ?? null,
    app_version: report.appVersion,
    platform: report.platform,
    locale: report.locale,
    category: report.category,
    payload: report.payload.slice(-longestPayload),
    client_meta: { auto_submitted: false },
    reporter_email: report.reporterEmail || null,
    comment: report.comment || null,
  })
  const isThereAlready = error?.code === '23505'
  if (error && !isThereAlready) throw error
}
