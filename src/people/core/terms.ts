import type { SupabaseClient } from '@supabase/supabase-js'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'

interface Needs {
  readonly clock: Pick<Clock, 'now'>
  readonly log: Pick<Log, 'logEvent'>
  readonly store: PreferencesStore
  readonly client: () => Promise<SupabaseClient>
}

/** Raise it with the text of the terms: then everybody is asked once more. */
const currentTermsVersion = 2

const keyOf = (userId: string) => `terms_accepted_v${currentTermsVersion}_${userId}`

/** Whether an account has accepted the terms under which musicians share. The server knows it, and this device too. */
export function createTerms({ clock, log, store, client }: Needs) {
  const remember = (userId: string) => store.set(keyOf(userId), true)
  return {
    hasAcceptedTerms: async (userId: string): Promise<boolean> => {
      if (store.get(keyOf(userId)) === true) return true
      const { data } = await (await client())
        .from('profiles')
        .select('terms_version')
        .eq('id', userId)
        .maybeSingle<{ terms_version: number | null }>()
        .throwOnError()
      const isAccepted = (data?.terms_version ?? 0) >= currentTermsVersion
      if (isAccepted) await remember(userId)
      return isAccepted
    },

    acceptTerms: async (userId: string): Promise<void> => {
      const acceptance = {
        terms_version: currentTermsVersion,
        terms_accepted_at: new Date(clock.now()).toISOString(),
      }
      await (await client())
        .from('profiles')
        .update(acceptance)
        .eq('id', userId)
        .select('id')
        // A refused change touches no row and fails in no other way.
        .single()
        .throwOnError()
      await remember(userId)
      log.logEvent('safety', 'terms accepted', undefined, { version: currentTermsVersion })
    },
  }
}
