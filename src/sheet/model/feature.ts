import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('songlist', 'sheet_viewer')
