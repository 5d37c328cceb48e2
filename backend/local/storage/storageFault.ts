/** Answers with status 400 whatever happened: the client finds the real one in the text, as on the hosted server. */
export class StorageFault extends Error {
  readonly body: { statusCode: string; error: string; message: string }

  constructor(status: number, error: string, message: string) {
    super(message)
    this.body = { statusCode: String(status), error, message }
  }
}

export const notFound = () => new StorageFault(404, 'not_found', 'Object not found')

/** Returns nothing for what has no words of its own. */
export function faultOfStorage(error: unknown): StorageFault | undefined {
  if (error instanceof StorageFault) return error
  const { code, message } = error as { code?: string; message: string }
  if (code === '42501') return new StorageFault(403, 'Unauthorized', message)
  if (code === '23505') return new StorageFault(409, 'Duplicate', 'The resource already exists')
  if (code === '23503') return new StorageFault(404, 'Bucket not found', 'Bucket not found')
  return undefined
}
