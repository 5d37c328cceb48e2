/*
 * Gives components a context and a hook to reach `Maintenance`.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Maintenance } from './createMaintenance.tsx'

export const [MaintenanceContext, useMaintenance] = createPart<Maintenance>('maintenance')
