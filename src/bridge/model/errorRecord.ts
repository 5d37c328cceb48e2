/** An error as it crosses the bridge. The stack stays in the core's log. */
export interface ErrorRecord {
  readonly name: string
  readonly message: string
  readonly code?: string | number
}

export function toErrorRecord(error: unknown): ErrorRecord {
  if (!(error instanceof Error)) return { name: 'Error', message: String(error) }
  const { name, message, code } = error as Error & { code?: unknown }
  return { name, message, code: typeof code === 'string' || typeof code === 'number' ? code : undefined }
}

export function fromErrorRecord({ name, message, code }: ErrorRecord): Error {
  const error = new Error(message)
  error.name = name
  return code === undefined ? error : Object.assign(error, { code })
}
