/** Local time for names of files: 20260305T090407. */
export function compactTimestamp(milliseconds: number): string {
  // The Date getters give local time, and getMonth counts from 0, so March yields 2 and becomes
  // 03.
  const time = new Date(milliseconds)
  const pad = (value: number) => String(value).padStart(2, '0')
  const day = `${time.getFullYear()}${pad(time.getMonth() + 1)}${pad(time.getDate())}`
  return `${day}T${pad(time.getHours())}${pad(time.getMinutes())}${pad(time.getSeconds())}`
}
