import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('general', 'fonts', 'font_browser_download')
