/**
 * The sections of the preferences from top to bottom, by the names of their pages. A page that stands in no tab here is
 * a tab of its own.
 */
export const settingsTabs: Readonly<Record<'general' | 'maintenance', readonly string[]>> = {
  general: [
    'appearance',
    'editing',
    'theater',
    'transfer',
    'chords',
    'songSheet',
    'fonts',
    'features',
    'help',
  ],
  maintenance: ['backup', 'devices', 'wlanSync', 'layouts', 'logs', 'updates', 'cleanUp'],
}
