/*
 * Registers the log category under which deleted sticky notes are reported.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('songlist', 'sticky_note')
