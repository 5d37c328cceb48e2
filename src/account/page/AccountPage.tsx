import type { ReactNode } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import css from './AccountPage.module.css'
import { SignedInAccount } from './SignedInAccount.tsx'
import { SignInForm } from './SignInForm.tsx'

/**
 * An account keeps the library on more devices than this one. Without one, everything else works. What is given
 * belongs to whoever is signed in.
 */
export function AccountPage({ children }: { children?: ReactNode }) {
  const state = useValue(useCore().account.state)
  if (!state) return null
  return (
    <div className={css.page}>
      {state.user ? (
        <SignedInAccount state={state} user={state.user}>
          {children}
        </SignedInAccount>
      ) : (
        <SignInForm isLocal={state.isLocal} lastEmail={state.endedEmail ?? ''} />
      )}
    </div>
  )
}
