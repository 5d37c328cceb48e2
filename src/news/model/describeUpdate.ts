/*
 * Turns each kind of update outcome into one translated sentence for the screen.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { distributionChannel } from '../../log/model/buildFacts.ts'
import { closedServiceTexts } from '../../log/model/closedServiceTexts.ts'
import type { UpdateOutcome } from './updateCheck.ts'

/** What a look for a newer version has brought. */
export function describeUpdate(t: Messages, outcome: UpdateOutcome): string {
  switch (outcome.kind) {
    // A store build is pointed to the store, in line with resolveUpdateTarget, which sends it to
    // the store page.
    case 'available':
      return distributionChannel === 'store'
        ? t('Version {version} is available in the store.', { version: outcome.version })
        : t('Version {version} is available', { version: outcome.version })
    case 'upToDate':
      return t('You are up to date.')
    case 'unavailable':
      return t('No release available in this channel yet.')
    case 'closed':
      return closedServiceTexts.updateCheck(t)
    case 'unreachable':
      // The inner sentence is translated by itself and then fills {error}; createUpdateCheck logs
      // the cause.
      return t('Update check failed: {error}', { error: t('Could not reach update server.') })
  }
}
