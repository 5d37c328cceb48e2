import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('networking', 'info', 'update_check', 'update')
