/*
 * Importing it registers a support folder as a cache, and names for logging.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'

export const drawnPagesFolder = 'drawn_sheets'

defineFolder('support', drawnPagesFolder, 'cache')
defineLogCategory('songlist', 'sheet_viewer', 'sheet_annot')
