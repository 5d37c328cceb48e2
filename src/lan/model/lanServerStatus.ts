/** Whether other devices can fetch files from this one. */
export type LanServerStatus =
  { readonly state: 'idle' | 'starting' | 'failed' } | { readonly state: 'serving'; readonly port: number }
