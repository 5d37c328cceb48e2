import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('backupRestore', 'backup', 'restore', 'auto_restore', 'auto_backup')
