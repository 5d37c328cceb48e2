/**
 * Writes a byte count as short text; 1536 bytes round to "2 KB".
 */
const [kilobyte, megabyte] = [1024, 1024 * 1024]

/** "1023 B", "2 KB", "1.5 MB". */
export function byteSize(bytes: number): string {
  if (bytes < kilobyte) return `${bytes} B`
  return bytes < megabyte ? `${Math.round(bytes / kilobyte)} KB` : `${(bytes / megabyte).toFixed(1)} MB`
}
