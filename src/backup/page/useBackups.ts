/*
 * Carries the backup actions from the feature to its screens.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Backups } from './createBackups.tsx'

export const [BackupsContext, useBackups] = createPart<Backups>('backups')
