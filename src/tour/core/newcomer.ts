import type { Db } from '../../db/core/db.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'

interface Needs {
  readonly db: Pick<Db, 'get'>
  readonly store: Pick<PreferencesStore, 'get'>
}

/** Whoever has used the app has left one of these behind. */
const traces = ['last_song_id', 'active_main_tab', 'sidebar_width', 'theme_mode', 'autosave_mode']

export const createNewcomer = ({ db, store }: Needs) => ({
  /** Nobody has used the app on this device yet, and there are no songs. */
  isNewcomer: (): boolean =>
    traces.every((key) => store.get(key) === undefined) &&
    store.get('onboarding_done') !== true &&
    !db.get('SELECT 1 FROM songs WHERE deleted_at IS NULL LIMIT 1'),
})
