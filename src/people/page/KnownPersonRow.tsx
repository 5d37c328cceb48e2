/*
 * Draws one connection as a list item and hands its account to the safety menu under the context
 * 'connection', which is what makes that menu offer "Disconnect" as well.
 */
import User from 'lucide-react/icons/user'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { accountLabel } from '../model/accountLabel.ts'
import type { Connection } from '../model/connection.ts'
import { SafetyMenu } from './SafetyMenu.tsx'

export function KnownPersonRow({ person: { userId, name, email } }: { person: Connection }) {
  const label = accountLabel(name, email)
  return (
    <li>
      <ListRow
        icon={User}
        title={name}
        detail={email?.trim()}
        trailing={<SafetyMenu target={{ context: 'connection', userId, label }} />}
      />
    </li>
  )
}
