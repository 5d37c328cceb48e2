import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { SafetyTarget } from '../model/abuseReport.ts'
import { usePeople } from './usePeople.ts'

type Props = {
  /** Another account; without one only the own entries show. */
  target?: SafetyTarget | undefined
  /** What the musician sees of a share, for a report about it. */
  preview?: string
  /** Entries of the row that the menu belongs to. */
  children?: ReactNode
}

/** What can be done with a row that stands for another account, down to keeping that one away. */
export function SafetyMenu({ target, preview, children }: Props) {
  const t = useMessages()
  return (
    <Menu trigger={<IconButton icon={EllipsisVertical} label={t('More actions')} />}>
      {children}
      {target &&
        (children ? (
          <MenuGroup>{<Entries {...{ target, preview }} />}</MenuGroup>
        ) : (
          <Entries {...{ target, preview }} />
        ))}
    </Menu>
  )
}

function Entries({ target, preview }: { target: SafetyTarget; preview: string | undefined }) {
  const t = useMessages()
  const { block, disconnect, report } = usePeople()
  const isConnection = target.context === 'connection'
  const blockLabel = {
    connection: t('Disconnect and block'),
    share: t('Decline and block'),
    band_member: t('Block'),
  }[target.context]
  return (
    <>
      <MenuItem onSelect={() => report(target, preview)}>{t('Report…')}</MenuItem>
      {isConnection && (
        <MenuItem destructive onSelect={() => disconnect(target)}>
          {t('Disconnect')}
        </MenuItem>
      )}
      <MenuItem destructive onSelect={() => block(target)}>
        {blockLabel}
      </MenuItem>
    </>
  )
}
