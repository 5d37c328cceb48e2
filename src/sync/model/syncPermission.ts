/** What wants to sync by itself while the musician has chosen to decide herself; "other" also stands for several. */
export type SyncRequestKind = 'localChanges' | 'backOnline' | 'start' | 'unlocked' | 'action' | 'other'

export type SyncPermissionChoice = 'syncNow' | 'notNow' | 'neverAsk' | 'openSettings'
