/*
 * Serves uploads, downloads, removals and signed addresses by joining two stores: a database row
 * holds a file's name, type and version, and the file store holds the content under that version.
 * Content is written before its row and removed after the row has changed, so a row does not point
 * at content that is still to come. `handle` works with the caller's rights; `handleSigned` checks
 * a token instead and then works as 'server'. Both turn known faults into answers through
 * `answer`.
 */
import { randomUUID } from 'node:crypto'
import type { Caller, Database, Sql } from '../database.ts'
import { isAllowed } from '../isAllowed.ts'
import { createFileStore } from './fileStore.ts'
import { readContent } from './readContent.ts'
import { createSignedAddresses } from './signedAddresses.ts'
import { faultOfStorage, notFound, StorageFault } from './storageFault.ts'

interface Needs {
  readonly database: Database
  readonly folder: string
  readonly secret: string
  readonly fileSizeLimit: number
}

interface StoredFile {
  readonly name: string
  /** Names the content. An overwritten file has a new one. */
  readonly version: string
  readonly metadata: { readonly mimetype: string }
}

// In seconds, as on the hosted server.
const uploadAddressLifetime = 7200

/** Files in buckets. Rows of `storage.objects` say who may do what with them. */
export async function createStorage({ database, folder, secret, fileSizeLimit }: Needs) {
  const store = createFileStore(folder)
  const addresses = createSignedAddresses(secret)
  // Must finish before any request is handled: an upload under way has content without a row, and
  // would lose it here.
  await removeForgotten()

  /** A server that ends between writing a file and its row leaves one that nobody can reach. */
  async function removeForgotten(): Promise<void> {
    const known = await database.transact('server', (sql) =>
      sql<{ version: string }>('select version from storage.objects'),
    )
    const versions = new Set(known.map(({ version }) => version))
    await store.remove((await store.list()).filter((name) => !versions.has(name)))
  }

  const find = async (caller: Caller | 'server', bucket: string, name: string): Promise<StoredFile> => {
    const [file] = await database.transact(caller, (sql) =>
      sql<StoredFile>('select * from storage.objects where bucket_id = $1 and name = $2', [bucket, name]),
    )
    // No row comes back for a missing file, nor for one that the caller may not see, so both get
    // the same answer.
    if (!file) throw notFound()
    return file
  }

  const download = async (file: StoredFile): Promise<Response> => {
    const content = await store.read(file.version)
    return new Response(content, {
      headers: {
        'content-type': file.metadata.mimetype,
        'content-length': String(content.length),
        'cache-control': 'no-cache',
        etag: `"${file.version}"`,
      },
    })
  }

  const upload = async (
    caller: Caller | 'server',
    request: Request,
    bucket: string,
    name: string,
    overwrites: boolean,
  ): Promise<Response> => {
    const { content, type } = await readContent(request)
    // The smaller limit wins: with 1000 for the server and none for the bucket, it is 1000. An
    // unknown bucket fails here, before anything is written.
    const limit = Math.min(fileSizeLimit, await limitOf(bucket))
    if (content.length > limit)
      throw new StorageFault(413, 'Payload too large', 'The object exceeded the maximum allowed size')
    // A new version for each upload leaves the old content untouched until the new row is in
    // place.
    const version = randomUUID()
    const metadata = { mimetype: type, size: content.length, contentLength: content.length }
    await store.write(version, content)
    try {
      const [id, replaced] = await database.transact(caller, async (sql) => {
        // Read before the write below, which replaces the version in the row; afterwards nobody
        // could tell which old content to remove.
        const [old] = await sql<StoredFile>(
          'select version from storage.objects where bucket_id = $1 and name = $2',
          [bucket, name],
        )
        const id = await writeRow(sql, {
          bucket,
          name,
          version,
          metadata,
          overwrites,
          owner: ownerOf(caller),
        })
        return [id, old?.version]
      })
      // Waits for the transaction to end: had it failed, the old row would still need this
      // content.
      if (replaced) await store.remove([replaced])
      return Response.json({ Id: id, Key: `${bucket}/${name}` })
    } catch (error) {
      // The row was refused, for instance by a policy or as a duplicate, so its content must not
      // stay behind.
      await store.remove([version])
      throw error
    }
  }

  const limitOf = async (bucket: string): Promise<number> => {
    const [found] = await database.transact('server', (sql) =>
      sql<{ file_size_limit: number | null }>('select file_size_limit from storage.buckets where id = $1', [
        bucket,
      ]),
    )
    if (!found) throw new StorageFault(404, 'Bucket not found', 'Bucket not found')
    // No limit of its own leaves the server's limit to decide.
    return found.file_size_limit ?? Number.POSITIVE_INFINITY
  }

  const remove = async (caller: Caller, bucket: string, names: readonly string[]): Promise<Response> => {
    const removed = await database.transact(caller, async (sql) => {
      // The last argument keeps the setting to this transaction.
      await sql("select set_config('storage.allow_delete_query', 'true', true)")
      return await sql<StoredFile>(
        `delete from storage.objects
        where bucket_id = $1 and name in (select jsonb_array_elements_text($2::jsonb)) returning *`,
        [bucket, names],
      )
    })
    // Only rows that were really deleted lose their content. Names that are unknown or not
    // permitted are missing from `removed`, and from the answer.
    await store.remove(removed.map(({ version }) => version))
    return Response.json(removed)
  }

  const answer = async (work: () => Promise<Response>): Promise<Response> => {
    try {
      return await work()
    } catch (error) {
      const fault = faultOfStorage(error)
      // Faults without a known code go on to whoever called, rather than being passed off as the
      // client's mistake.
      if (!fault) throw error
      return Response.json(fault.body, { status: 400 })
    }
  }

  return {
    handle: (request: Request, path: string, caller: Caller): Promise<Response> =>
      answer(async () => {
        const { method } = request
        // "object/upload/sign/shares/share/0" gives the file "shares/share/0", the bucket "shares"
        // and the name "share/0".
        const signed = /^object\/(upload\/)?sign\/(([^/]+)\/(.+))$/.exec(path)
        if (signed && method === 'POST') {
          const [, isUpload, file = '', bucket = '', name = ''] = signed
          const sent = JSON.parse((await request.text()) || '{}') as { expiresIn?: number }
          if (isUpload) {
            const overwrites = request.headers.get('x-upsert') === 'true'
            // Permission is settled now, with the caller's rights, because the later PUT runs as
            // 'server'. The row is built as an upload would build it, including whether it may
            // overwrite.
            const writes = (sql: Sql) => writeRow(sql, { bucket, name, overwrites }).then(() => true)
            if (!(await isAllowed(database, caller, writes)))
              throw new StorageFault(403, 'Unauthorized', 'new row violates row-level security policy')
            const token = addresses.sign('upload', file, uploadAddressLifetime, overwrites)
            return Response.json({ url: `/object/upload/sign/${file}?token=${token}`, token })
          }
          // Throws unless the caller can see the file, so nobody signs an address for what is
          // hidden from them.
          await find(caller, bucket, name)
          // Without `expiresIn` the token lasts 0 seconds and counts as expired at once.
          const token = addresses.sign('download', file, sent.expiresIn ?? 0)
          return Response.json({ signedURL: `/object/sign/${file}?token=${token}` })
        }
        const [, bucket = '', name = ''] = /^object\/(?:authenticated\/)?([^/]+)(?:\/(.+))?$/.exec(path) ?? []
        if (method === 'DELETE') {
          // One file is named in the path, several in the body. Despite their name, `prefixes` are
          // compared with whole names.
          const { prefixes } = name
            ? { prefixes: [name] }
            : ((await request.json()) as { prefixes: string[] })
          return await remove(caller, bucket, prefixes)
        }
        if (!name) throw new StorageFault(404, 'not_found', `Route ${method}:/${path} not found`)
        if (method === 'GET' || method === 'HEAD') return await download(await find(caller, bucket, name))
        return await upload(caller, request, bucket, name, request.headers.get('x-upsert') === 'true')
      }),

    /** These addresses need no key and no account: returns nothing for all others. */
    handleSigned: (request: Request, path: string, token: string | null): Promise<Response> | undefined => {
      const [, isUpload, file = '', bucket = '', name = ''] =
        /^object\/(upload\/)?sign\/(([^/]+)\/(.+))$/.exec(path) ?? []
      // Other methods fall through, such as the POST that asks for a signature on the same path;
      // `handle` answers that.
      if (!file || request.method !== (isUpload ? 'PUT' : 'GET')) return undefined
      return answer(async () => {
        const { overwrites } = addresses.read(isUpload ? 'upload' : 'download', file, token)
        // The token carries the permission to overwrite, so a header sent with the PUT cannot
        // change it. Such a file has no owner.
        if (isUpload) return await upload('server', request, bucket, name, overwrites)
        return await download(await find('server', bucket, name))
      })
    },
  }
}

interface Row {
  readonly bucket: string
  readonly name: string
  readonly overwrites: boolean
  readonly version?: string
  readonly metadata?: object
  readonly owner?: string | null
}

/**
 * `version`, `metadata` and `owner` can be left out when only the permission is in question.
 * Without `overwrites`, a taken name raises a unique violation, which becomes 409.
 */
async function writeRow(sql: Sql, row: Row): Promise<string> {
  const { bucket, name, overwrites, version = '1', metadata = {}, owner = null } = row
  // Made here, since the insert returns nothing.
  const id = randomUUID()
  // Nothing is asked back: whoever may only send must not need the right to read.
  await sql(
    `insert into storage.objects (id, bucket_id, name, version, metadata, owner, owner_id)
    values ($1, $2, $3, $4, $5, $6::uuid, $6::text)
    ${overwrites ? 'on conflict (bucket_id, name) do update set version = excluded.version, metadata = excluded.metadata, updated_at = now()' : ''}`,
    [id, bucket, name, version, metadata, owner],
  )
  return id
}

const ownerOf = (caller: Caller | 'server') =>
  caller === 'server' || !caller.claims?.sub ? null : String(caller.claims.sub)
