import { Component, type ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from './Dialog.tsx'

/** A dialog that cannot be drawn says so in its place; without this the whole window would be gone with it. */
export class DialogFallback extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    return this.state.failed ? <FailedDialog /> : this.props.children
  }
}

function FailedDialog() {
  const t = useMessages()
  return <Dialog title={t('Something went wrong. Please try again.')} leaveLabel={t('Close')} />
}
