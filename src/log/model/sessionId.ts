/** Names a run by its start, so that names stand in the order of time: "20260101T200000000_00ff". */
export function sessionId(time: number, [high = 0, low = 0]: Uint8Array): string {
  const digits = new Date(time).toISOString().replace(/[-:.Z]/g, '')
  return `${digits}_${(high * 256 + low).toString(16).padStart(4, '0')}`
}

/** When the run began, in milliseconds since 1970. */
export function timeOfSession(id: string): number | undefined {
  const parts = /^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)(\d{3})/.exec(id)?.slice(1).map(Number)
  if (!parts) return undefined
  const [year, month, ...rest] = parts as [number, number, number, number, number, number, number]
  return Date.UTC(year, month - 1, ...rest)
}
