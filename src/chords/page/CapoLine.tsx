import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreferences } from '../../state/page/usePreference.ts'
import { capoLine, namePreferences } from '../model/capoKeys.ts'

type Props = {
  readonly capo: number
  /** Of a key or a chord, as it is written; absent when it is not known. */
  readonly name: string | null | undefined
}

/** Tells what is gripped and what is heard, where there is a capo. */
export function CapoLine({ capo, name }: Props) {
  const t = useMessages()
  const preferences = usePreferences(namePreferences)
  return capo > 0 ? capoLine(t, capo, name, preferences) : null
}
