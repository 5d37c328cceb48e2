import { Component, type ReactNode, Suspense } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'

/** A screen that cannot be drawn leaves the others standing, and can be tried again. One that loads stays empty until then. The log hears of it by itself. */
export class ScreenFallback extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override render() {
    if (!this.state.failed) return <Suspense>{this.props.children}</Suspense>
    return <FailedScreen onTryAgain={() => this.setState({ failed: false })} />
  }
}

function FailedScreen({ onTryAgain }: { onTryAgain(): void }) {
  const t = useMessages()
  return (
    <EmptyStatePanel title={t('Something went wrong. Please try again.')}>
      <Button look="primary" onClick={onTryAgain}>
        {t('Try again', 'start-up')}
      </Button>
    </EmptyStatePanel>
  )
}
