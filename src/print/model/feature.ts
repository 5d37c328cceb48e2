import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('pdfExport', 'pdf_export', 'help_pdf')
