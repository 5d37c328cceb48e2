import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory(
  'networking',
  'sync',
  'decryptRow',
  'pull',
  'e2ee_probe',
  'library_repair',
  'device_registry',
  'attachment',
)
