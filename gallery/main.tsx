/*
 * Loads the fonts first, then draws the gallery into the root element.
 */
import { createRoot } from 'react-dom/client'
import { loadFonts } from '../src/ui/page/loadFonts.ts'
import { Gallery } from './Gallery.tsx'

await loadFonts()
createRoot(document.getElementById('root')!).render(<Gallery />)
