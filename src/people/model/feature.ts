/*
 * Importing this calls `defineLogCategory` once, with `networking` and four further names.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('networking', 'direct_connect', 'share_receive', 'share_send', 'safety')
