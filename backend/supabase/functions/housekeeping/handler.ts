import { bearerOf, type Needs } from '../_shared/needs.ts'

/** Removes what has expired: codes, shares, accounts whose time is up, and their files. A schedule calls it. */
export async function handle(request: Request, needs: Needs): Promise<Response> {
  if (!needs.housekeepingKey || bearerOf(request) !== needs.housekeepingKey)
    return Response.json({ error: 'forbidden' }, { status: 403 })
  const files = await needs.call<{ bucket: string; path: string }[]>('files_to_remove')
  for (const [bucket, ofBucket] of Map.groupBy(files, (file) => file.bucket))
    await needs.removeFiles(
      bucket,
      ofBucket.map(({ path }) => path),
    )
  await needs.call('remove_expired')
  return Response.json({ removed_files: files.length })
}
