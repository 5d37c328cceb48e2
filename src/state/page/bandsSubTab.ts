/*
 * Keeps one shared signal for the open page and resets it whenever the bands feature is switched.
 */
import { computed, effect, signal } from '@preact/signals-core'
import { uiPreferences } from './preferences.ts'

type BandsSubTab = 'bands' | 'people'

/** The open page of the bands area. */
export const bandsSubTab = signal<BandsSubTab>('bands')

/**
 * Narrowed to the flag, so that changes to other preferences do not rerun the effect and undo a
 * page chosen since.
 */
const bandsFeatureEnabled = computed(() => uiPreferences.value.bandsFeatureEnabled)

effect(() => {
  bandsSubTab.value = bandsFeatureEnabled.value ? 'bands' : 'people'
})
