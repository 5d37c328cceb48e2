/*
 * Declares the two folders of downloaded help as cache.
 */
import { defineFolder } from '../../db/model/localData.ts'

defineFolder('documents', 'help_assets', 'cache')
defineFolder('documents', 'manuals', 'cache')
