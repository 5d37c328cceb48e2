/*
 * Warns below one line number of directives that will be removed on saving, following the editor's
 * signal as the text changes.
 */
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './UnrecognisedDirectiveNotice.module.css'
import { useSongEditor } from './useSongEditor.ts'

/** Other programs have directives of their own: nobody shall wonder where they went. */
export function UnrecognisedDirectiveNotice() {
  const t = useMessages()
  // Only the first directive is named, the rest are counted: with three in the list, the message
  // names one and says 2 more. An empty list shows nothing.
  const [first, ...others] = useValue(useSongEditor().unrecognisedDirectives)
  if (!first) return null
  const place = { line: first.line + 1, directive: first.label }
  return (
    <p className={css.notice} role="status">
      <TriangleAlert />
      {others.length === 0
        ? t(
            'Line {line}: “{directive}” is not a directive Versaloom knows — this line is removed when the song is saved.',
            place,
          )
        : t(
            'Line {line}: “{directive}” is not a directive Versaloom knows — this line is removed when the song is saved ({count} more like it).',
            { ...place, count: others.length },
          )}
    </p>
  )
}
