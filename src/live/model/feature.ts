/*
 * Defines a log category as a side effect of being imported.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('band', 'band_live')
