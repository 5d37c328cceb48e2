import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { core } from '../../bridge/page/core.ts'
import { keepScreenAwake } from '../../state/page/keepScreenAwake.ts'
import { dialogs, reportPreferencesFault } from './notices.ts'
import { prepareFirstScreen } from './prepareFirstScreen.ts'
import { showRecoveryNotice } from './RecoveryDialog.tsx'
import { Root } from './Root.tsx'
import { reloadAfterUpdate } from './reloadAfterUpdate.ts'
import { reportPageErrors } from './reportPageErrors.ts'
import { reportSlowFrames } from './reportSlowFrames.ts'
import { loadSettings } from './showSettings.ts'
import { guardSongDrafts } from './songDrafts.ts'

const start = prepareFirstScreen()
void start.then(async (problem) => {
  if (problem) return
  const { title, version } = await core.app.about()
  document.title = title
  reloadAfterUpdate(version)
  await showRecoveryNotice(dialogs)
  requestIdleCallback(() => void loadSettings().catch(() => {}))
})
guardSongDrafts()
keepScreenAwake()
reportSlowFrames()
reportPreferencesFault()

createRoot(document.getElementById('app')!, reportPageErrors()).render(
  <StrictMode>
    <Root start={start} />
  </StrictMode>,
)
