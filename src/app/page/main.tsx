import '../model/features.ts'

import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { core } from '../../bridge/page/core.ts'
import { keepScreenAwake } from '../../viewer/page/keepScreenAwake.ts'
import { dialogs, reportPreferencesFault } from './notices.ts'
import { prepareFirstScreen } from './prepareFirstScreen.ts'
import { showDatabaseRecoveryNotice } from './RecoveryDialog.tsx'
import { RootApp } from './RootApp.tsx'
import { reloadAfterUpdate } from './reloadAfterUpdate.ts'
import { reportPageErrors } from './reportPageErrors.ts'
import { loadSettings } from './showSettings.ts'
import { guardSongDrafts } from './songDrafts.ts'
import { startFrameTimingsWatch } from './startFrameTimingsWatch.ts'

const start = prepareFirstScreen()
void start.then(async (problem) => {
  if (problem) return
  const { title, version } = await core.app.about()
  document.title = title
  reloadAfterUpdate(version)
  await showDatabaseRecoveryNotice(dialogs)
  requestIdleCallback(() => void loadSettings().catch(() => {}))
})
guardSongDrafts()
keepScreenAwake()
startFrameTimingsWatch()
reportPreferencesFault()

createRoot(document.getElementById('app')!, reportPageErrors()).render(
  <StrictMode>
    <RootApp start={start} />
  </StrictMode>,
)
