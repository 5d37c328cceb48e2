import { folderBeforeRestore } from '../../db/model/folderBeforeRestore.ts'
import { defineFolder } from '../../db/model/localData.ts'
import { safetyFolder } from '../../db/model/safetyFolder.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('backupRestore', 'backup', 'restore', 'auto_restore', 'auto_backup')

// The library from before a restore, with its sheets and its audio.
defineFolder('documents', folderBeforeRestore, 'content')
defineFolder('support', folderBeforeRestore, 'content')
defineFolder('support', safetyFolder, 'content')
