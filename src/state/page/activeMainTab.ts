/*
 * Holds the open main area in one signal that its importers share.
 */
import { signal } from '@preact/signals-core'
import type { TabType } from '../model/tabType.ts'

export const activeMainTab = signal<TabType>('songs')
