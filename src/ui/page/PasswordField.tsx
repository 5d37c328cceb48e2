/*
 * Wraps `TextField` with a button that switches the input between `password` and `text`; the typed
 * text is not held here, so switching changes only how it is shown.
 */
import Eye from 'lucide-react/icons/eye'
import EyeOff from 'lucide-react/icons/eye-off'
import { type ComponentProps, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from './IconButton.tsx'
import { TextField } from './TextField.tsx'

/**
 * `type` and `trailing` are left out because the component sets them itself, after the spread.
 * `autoComplete` stands before the spread, so a caller can replace it, for example with
 * `new-password`.
 */
type Props = Omit<ComponentProps<typeof TextField>, 'type' | 'trailing' | 'multiline' | 'digits' | 'unit'>

/** Hidden at first; the eye shows what was typed. */
export function PasswordField(props: Props) {
  const t = useMessages()
  const [visible, setVisible] = useState(false)
  return (
    <TextField
      autoComplete="current-password"
      spellCheck={false}
      autoCapitalize="none"
      {...props}
      type={visible ? 'text' : 'password'}
      trailing={
        <IconButton
          icon={visible ? EyeOff : Eye}
          label={visible ? t('Hide password') : t('Show password')}
          disabled={props.disabled}
          onClick={() => setVisible(!visible)}
        />
      }
    />
  )
}
