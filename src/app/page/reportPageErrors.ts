import type { RootOptions } from 'react-dom/client'
import type { RemoteCore } from '../../bridge/page/core.ts'

/** Sends every error that nobody caught to the core's log. What it returns does the same for errors in screens. */
export function reportPageErrors(log: RemoteCore['app']): RootOptions {
  const report = (source: 'platform' | 'framework', thrown: unknown, context?: string) => {
    const { name, message, stack } = thrown instanceof Error ? thrown : new Error(String(thrown))
    console.error(thrown)
    // With the core away there is nowhere to report to.
    log.reportError({ source, name, message, stack, context }).catch(() => {})
  }
  addEventListener('error', (event) => report('platform', event.error ?? event.message))
  addEventListener('unhandledrejection', (event) => report('platform', event.reason))
  return {
    onUncaughtError: (error, { componentStack }) => report('framework', error, innermost(componentStack)),
    onCaughtError: (error, { componentStack }) => report('framework', error, innermost(componentStack)),
  }
}

const innermost = (componentStack: string | undefined) => /at (\w+)/.exec(componentStack ?? '')?.[1]
