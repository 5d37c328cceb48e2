import { noticeSeverities, type ShownNotice } from './appNotice.ts'

const weightOf = ({ severity }: ShownNotice) => noticeSeverities.indexOf(severity)

/** Those that she has not dismissed: the most severe ones first, and of these the newest. */
export const openNotices = (notices: readonly ShownNotice[]): readonly ShownNotice[] =>
  notices
    .filter(({ isOpen }) => isOpen)
    .sort((one, other) => weightOf(other) - weightOf(one) || other.validFrom - one.validFrom)

/** The warning that stands over the screens: of equally severe ones the first that the makers name. */
export const pressingNotice = (notices: readonly ShownNotice[]): ShownNotice | undefined =>
  notices
    .filter((notice) => notice.isOpen && weightOf(notice) >= noticeSeverities.indexOf('warning'))
    .sort((one, other) => weightOf(other) - weightOf(one))[0]
