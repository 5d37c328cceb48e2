import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { core } from '../../bridge/page/core.ts'
import { followLanguage } from '../../l10n/page/followLanguage.ts'
import { keepScreenAwake } from '../../state/page/keepScreenAwake.ts'
import { loadFonts } from '../../ui/page/loadFonts.ts'
import { dialogs, reportPreferencesFault } from './notices.ts'
import { restorePlace } from './place.ts'
import { showRecoveryNotice } from './RecoveryDialog.tsx'
import { Root } from './Root.tsx'
import { reportPageErrors } from './reportPageErrors.ts'
import { reportSlowFrames } from './reportSlowFrames.ts'

// What shows first must not change its language, its letters or its place a moment later.
const ready = Promise.all([followLanguage(), loadFonts(), restorePlace()])
const start = core.app.startProblem().then((problem) => problem ?? ready.then(() => null))
void start.then((problem) => (problem ? undefined : showRecoveryNotice(dialogs)))
keepScreenAwake()
reportSlowFrames()
reportPreferencesFault()

createRoot(document.getElementById('app')!, reportPageErrors()).render(
  <StrictMode>
    <Root start={start} />
  </StrictMode>,
)
