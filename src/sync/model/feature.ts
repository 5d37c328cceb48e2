/*
 * Registers the names logged under `networking` when imported, and exports nothing.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory(
  'networking',
  'sync',
  'sync_engine',
  'decryptRow',
  'pull',
  'e2ee_probe',
  'library_repair',
  'device_registry',
  'attachment',
)
