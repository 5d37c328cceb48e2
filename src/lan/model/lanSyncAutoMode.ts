/** Whether files that another device has are copied by themselves, offered, or fetched by hand only. */
export const lanSyncAutoModes = ['always', 'ask', 'never'] as const
