/*
 * Waits for the fonts and then renders the songs into the root element.
 */
import '../../src/app/model/features.ts'

import { createRoot } from 'react-dom/client'
import { loadFonts } from '../../src/ui/page/loadFonts.ts'
import { SongGallery } from './SongGallery.tsx'

await loadFonts()
createRoot(document.getElementById('root')!).render(<SongGallery />)
