import type { AppLocale } from '../../l10n/model/locales.ts'

const folder = 'assets/help/images/'

/** Where a picture of a help page may lie, the musician's own language first. */
export function helpImageCandidates(locale: AppLocale, path: string): readonly string[] {
  if (!path.startsWith(folder)) return [path]
  const [language] = locale.split('_')
  const rest = path.slice(folder.length)
  return [...new Set([`${folder}${language}/${rest}`, `${folder}en/${rest}`, path])]
}
