const [kilobyte, megabyte, gigabyte] = [2 ** 10, 2 ** 20, 2 ** 30]

/** For what is counted in whole megabytes, up to many of them: "1023 B", "12 MB", "1.5 GB". */
export function formatStorageSize(bytes: number): string {
  if (bytes >= gigabyte) return `${(bytes / gigabyte).toFixed(1)} GB`
  if (bytes >= megabyte) return `${(bytes / megabyte).toFixed(0)} MB`
  return bytes < kilobyte ? `${bytes} B` : `${(bytes / kilobyte).toFixed(0)} KB`
}
