/*
 * Pairs the context that provides the song import with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongImport } from './createSongImport.tsx'

export const [ImporterContext, useImporter] = createPart<SongImport>('importer')
