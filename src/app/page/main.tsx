import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { FirstWindow } from './FirstWindow.tsx'
import { reportPageErrors } from './reportPageErrors.ts'

createRoot(document.getElementById('app')!, reportPageErrors()).render(
  <StrictMode>
    <FirstWindow />
  </StrictMode>,
)
