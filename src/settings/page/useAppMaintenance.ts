/*
 * Makes the context and the hook that share the settings actions with components.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { createSettings } from './createSettings.tsx'

export const [AppMaintenanceContext, useAppMaintenance] =
  createPart<ReturnType<typeof createSettings>>('app maintenance')
