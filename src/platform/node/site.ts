import { fileURLToPath } from 'node:url'
import type { Site } from '../site.ts'
import { openFolder } from './files.ts'

/** `VERSALOOM_SITE` names the address, as "https://versaloom.example". */
export const createNodeSite = ({ VERSALOOM_SITE }: NodeJS.ProcessEnv): Site => ({
  address: VERSALOOM_SITE?.replace(/\/+$/, '') || undefined,
  folder: openFolder(fileURLToPath(new URL('../../../site', import.meta.url))),
})
