import type { Account } from '../../account/core/account.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { type CheckServiceGate, ServiceClosedError } from '../../news/model/serviceGate.ts'

export interface SupportReport {
  /** Whoever sends it again names the same one: then it is stored once. */
  readonly id: string
  readonly category: string
  readonly payload: string
  /** A language tag, or "n/a" for a text that no language has shaped. */
  readonly locale: string
  readonly comment?: string
  readonly reporterEmail?: string | undefined
  /** Nobody was asked. */
  readonly isAutomatic?: boolean
  readonly attachments?: UploadedAttachments
}

export interface UploadedAttachments {
  /** Where those lie that have arrived. */
  readonly paths: readonly string[]
  readonly failed: number
  /** What kept the first of the others. */
  readonly failure: string | undefined
}

interface Attachment {
  readonly report: string
  /** In the report; another try keeps it. */
  readonly number: number
  readonly name: string
  readonly type: string
  readonly bytes: Uint8Array
}

export interface ReportRoadNeeds {
  readonly account: Pick<Account, 'ensureBackendClient'>
  readonly build: BuildFacts
  readonly checkServiceGate: CheckServiceGate
}

const longestPayload = 120_000

/** The one way on which reports reach the makers of the app. What it promises rejects when nothing has arrived. */
export function createReportRoad({ account, build, checkServiceGate }: ReportRoadNeeds) {
  const open = async () => {
    if (!checkServiceGate('supportUpload').isAllowed) throw new ServiceClosedError('supportUpload')
    const client = await account.ensureBackendClient()
    const { data } = await client.auth.getSession()
    return { client, userId: data.session?.user.id ?? null }
  }

  return {
    submitSupportReport: async (report: SupportReport): Promise<void> => {
      const { client, userId } = await open()
      const { paths, failed, failure } = report.attachments ?? { paths: [], failed: 0 }
      const { error } = await client.from('support_reports').insert({
        id: report.id,
        user_id: userId,
        app_version: build.version,
        platform: build.platform,
        locale: report.locale,
        category: report.category,
        payload: storable(report.payload).slice(-longestPayload).toWellFormed(),
        client_meta: {
          auto_submitted: report.isAutomatic ?? false,
          ...(paths.length + failed > 0 && {
            attachments_attempted: paths.length + failed,
            attachments_failed: failed,
            attachments_error: failure,
          }),
        },
        ...(paths.length > 0 && { attachment_paths: paths }),
        reporter_email: report.reporterEmail?.trim() || null,
        comment: storable(report.comment?.trim() ?? '').toWellFormed() || null,
      })
      // The answer to an earlier try was lost.
      const isThereAlready = error?.code === '23505'
      if (error && !isThereAlready) throw error
    },

    /** Returns where it lies now. */
    uploadAttachment: async ({ report, number, name, type, bytes }: Attachment): Promise<string> => {
      const { client, userId } = await open()
      const path = `${userId ?? 'anon'}/${report}_${number}_${sanitizeAttachmentFileName(name)}`
      const { error } = await client.storage
        .from('support-attachments')
        .upload(path, bytes, { contentType: type, cacheControl: '3600', upsert: false })
      const isThereAlready = (error as { statusCode?: string } | null)?.statusCode === '409'
      if (error && !isThereAlready) throw error
      return path
    },
  }
}

/** The database takes every character but this one. */
const storable = (text: string): string => text.replaceAll('\0', '')

/** "../../My Screenshot (1).png" becomes "My_Screenshot__1_.png". */
export const sanitizeAttachmentFileName = (name: string): string =>
  name
    .split(/[/\\]/)
    .at(-1)!
    .replace(/[^A-Za-z0-9._-]/g, '_')
    .slice(-80) || 'file'
