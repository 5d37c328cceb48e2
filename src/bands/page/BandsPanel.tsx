import Users from 'lucide-react/icons/users'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'

/** The bands of a musician. */
export function BandsPanel() {
  const t = useMessages()
  return <EmptyStatePanel icon={Users} title={t('No bands')} />
}
