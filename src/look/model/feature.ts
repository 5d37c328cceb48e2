import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('chordproRenderer', 'display_layout')
