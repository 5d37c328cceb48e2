/*
 * Starts the page: it opens the connection to the core, builds the window on top of it and renders
 * at once, while the first screen is still being prepared. The outcome reaches the rendered tree
 * through one signal. What needs a running core, such as following it to another address or
 * telling of a recovery, begins only when that preparation has found no problem.
 */
import '../model/features.ts'

import { signal } from '@preact/signals-core'
import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { openConnection } from '../../bridge/page/connection.ts'
import { createConnectToCore } from '../../bridge/page/connectToCore.ts'
import { createRemoteCore } from '../../bridge/page/core.ts'
import { openBrowser } from '../../shell/page/browser.ts'
import { greetNewcomer } from '../../tour/page/greetNewcomer.ts'
import { followLetters } from '../../ui/page/followLetters.ts'
import type { StartProblem } from '../core/startProblem.ts'
import { followCore } from './followCore.ts'
import { prepareFirstScreen } from './prepareFirstScreen.ts'
import { RootApp } from './RootApp.tsx'
import { reportPageErrors } from './reportPageErrors.ts'
import { takeScreenFromAddress } from './screenOfTab.ts'
import { showRecoveryNotices } from './showRecoveryNotices.tsx'
import { startFrameTimingsWatch } from './startFrameTimingsWatch.ts'
import { createWindow } from './window.ts'

followLetters(navigator.language)
const browser = openBrowser()
// Puts a screen carried in the address into session storage, which has to happen before
// prepareFirstScreen, since restoring the last screen reads it there.
takeScreenFromAddress()
const { connect, movedTo } = createConnectToCore()
const connection = openConnection({ connect, isInFront: browser.isInFront })
const core = createRemoteCore(connection)
const errorReports = reportPageErrors(core.app)
const appWindow = createWindow({ core, connectionState: connection.state, browser })

/**
 * Undefined while the preparation runs, null once it ended without a problem, otherwise the reason
 * why the core could not start.
 */
const startProblem = signal<StartProblem | null | undefined>(undefined)
void prepareFirstScreen(appWindow).then(async (problem) => {
  startProblem.value = problem
  if (problem) return
  const { title } = await core.app.about()
  document.title = title
  followCore(appWindow, movedTo)
  appWindow.lights.followSetlist()
  showRecoveryNotices(appWindow)
  greetNewcomer(appWindow).catch(() => {})
  requestIdleCallback(() => {
    appWindow.editor.loadEditor()
    void appWindow.loadSettings().catch(() => {})
  })
})
startFrameTimingsWatch(core.app)
// An address with a new ticket, typed where the page is open already.
addEventListener('hashchange', () => location.reload())

createRoot(document.getElementById('app')!, errorReports).render(
  <StrictMode>
    <RootApp appWindow={appWindow} startProblem={startProblem} />
  </StrictMode>,
)
