import { effect } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import type { LostWords } from '../core/drafts.ts'
import type { LostWordsChoice } from './LostWordsDialog.tsx'

type Needs = Pick<PageNeeds, 'core' | 'connectionState' | 'messages' | 'dialogs' | 'perform' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
}

/** Another library may have taken the place of the one with the song in which somebody was writing. */
export function offerLostWords(needs: Needs): void {
  const { core, connectionState, messages, dialogs, perform, songScreen, onClose } = needs

  const offer = async ({ name, title, text }: LostWords): Promise<void> => {
    const { LostWordsDialog } = await import('./LostWordsDialog.tsx')
    const known = title ?? messages.peek()('New Song')
    const choice = await dialogs.showQueuedDialog<LostWordsChoice>((answer) => (
      <LostWordsDialog title={known} text={text} onAnswer={answer} />
    ))
    if (choice === 'keep')
      songScreen.selectSong(await core.library.createSongFromText({ title: known, text }))
    if (choice) await core.editor.forgetLostWords(name)
  }

  onClose(
    effect(() => {
      if (connectionState.value !== 'open') return
      // A core that ends at this moment leaves them to the next one.
      core.editor.takeLostWords().then(
        async (lost) => {
          for (const words of lost) await perform('offerLostWords', () => offer(words))
        },
        () => {},
      )
    }),
  )
}
