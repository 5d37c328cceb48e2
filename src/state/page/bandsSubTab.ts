import { computed, effect, signal } from '@preact/signals-core'
import { uiPreferences } from './preferences.ts'

/** The open page of the bands area. */
export const bandsSubTab = signal<'bands' | 'people'>('bands')

const bandsFeatureEnabled = computed(() => uiPreferences.value.bandsFeatureEnabled)

effect(() => {
  bandsSubTab.value = bandsFeatureEnabled.value ? 'bands' : 'people'
})
