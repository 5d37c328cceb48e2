import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('pdfExport', 'pdf_export', 'help_pdf')
defineFolder('documents', 'downloaded_fonts', 'cache')
