/*
 * Importing this module registers the font folder, its survival of a reset and a log category.
 */
import { defineFolder, keepOnReset } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineFolder('support', 'downloaded_fonts', 'cache')
keepOnReset('downloaded_fonts')
defineLogCategory('general', 'fonts', 'font_browser_download')
