/** The columns that a change touched; the others in its payload only serve its way to the server. */
export const changedFieldsOfPayload = (payload: Readonly<Record<string, unknown>>): string[] =>
  Object.keys(payload).filter((name) => name !== 'id' && name !== 'sync_status' && name !== '__text_base')
