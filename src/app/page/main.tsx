import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { core } from '../../bridge/page/core.ts'
import { followLanguage } from '../../l10n/page/followLanguage.ts'
import { loadFonts } from '../../ui/page/loadFonts.ts'
import { followKeyboard } from './followKeyboard.ts'
import { restorePlace } from './place.ts'
import { Root } from './Root.tsx'
import { reportPageErrors } from './reportPageErrors.ts'

// What shows first must not change its language, its letters or its place a moment later.
const ready = Promise.all([followLanguage(), loadFonts(), restorePlace()])
const problem = core.app.startProblem().then((problem) => problem ?? ready.then(() => null))
followKeyboard()

createRoot(document.getElementById('app')!, reportPageErrors()).render(
  <StrictMode>
    <Root start={problem} />
  </StrictMode>,
)
