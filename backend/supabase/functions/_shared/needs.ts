import type { SupabaseClient } from '@supabase/supabase-js'

/** What a handler gets from the server that it runs on. */
export interface Needs {
  /** The account whose valid token the request carries. */
  callerOf(request: Request): Promise<string | undefined>
  /** Calls an SQL function with the server's own rights. */
  call<Answer>(name: string, parameters?: Record<string, unknown>): Promise<Answer>
  signUpload(bucket: string, path: string): Promise<string>
  signDownload(bucket: string, path: string): Promise<string>
  removeFiles(bucket: string, paths: readonly string[]): Promise<void>
  /** Who knows it may do the housekeeping. */
  readonly housekeepingKey: string
}

const signedDownloadSeconds = 3600

/** `client` has the server's secret key, and keeps no session. */
export function createNeeds(client: SupabaseClient, housekeepingKey: string): Needs {
  const bucketOf = (name: string) => client.storage.from(name)
  return {
    housekeepingKey,
    async callerOf(request) {
      const token = bearerOf(request)
      if (!token) return undefined
      const { data } = await client.auth.getUser(token)
      return data.user?.id
    },
    async call(name, parameters) {
      const { data, error } = await client.rpc(name, parameters)
      if (error) throw error
      return data
    },
    async signUpload(bucket, path) {
      return must(await bucketOf(bucket).createSignedUploadUrl(path)).signedUrl
    },
    async signDownload(bucket, path) {
      return must(await bucketOf(bucket).createSignedUrl(path, signedDownloadSeconds)).signedUrl
    },
    async removeFiles(bucket, paths) {
      if (paths.length) must(await bucketOf(bucket).remove([...paths]))
    },
  }
}

export const bearerOf = (request: Request): string | undefined =>
  /^Bearer (.+)$/i.exec(request.headers.get('authorization') ?? '')?.[1]

function must<Data>({ data, error }: { data: Data | null; error: Error | null }): Data {
  if (error || data === null) throw error ?? new Error('The server answered nothing')
  return data
}
