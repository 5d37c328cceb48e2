/** "3.5 MiB" */
export const formatMebibytes = (bytes: number): string => `${(bytes / 1_048_576).toFixed(1)} MiB`
