import { AccountPage } from '../../account/page/AccountPage.tsx'
import { SyncSection } from './SyncSection.tsx'

/** Who is signed in, and how her library stands with the server. */
export const AccountTab = () => (
  <AccountPage>
    <SyncSection />
  </AccountPage>
)
