/*
 * Gives each notice severity its icon and tone, from `plain` for `info` to `danger` for
 * `critical`. The `Record` makes the compiler ask for an entry when a severity is added.
 */
import type { LucideIcon } from 'lucide-react'
import CircleAlert from 'lucide-react/icons/circle-alert'
import Info from 'lucide-react/icons/info'
import Megaphone from 'lucide-react/icons/megaphone'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import type { NoticeSeverity } from '../model/appNotice.ts'

export const severityLooks: Readonly<
  Record<
    NoticeSeverity,
    { readonly icon: LucideIcon; readonly tone: 'plain' | 'accent' | 'warning' | 'danger' }
  >
> = {
  info: { icon: Info, tone: 'plain' },
  notice: { icon: Megaphone, tone: 'accent' },
  warning: { icon: TriangleAlert, tone: 'warning' },
  critical: { icon: CircleAlert, tone: 'danger' },
}
