import { effect } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import type { LostWords } from '../core/drafts.ts'
import type { LostWordsChoice } from './LostWordsDialog.tsx'

type AskNeeds = Pick<PageNeeds, 'core' | 'messages' | 'dialogs'> & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
}
type Needs = AskNeeds & Pick<PageNeeds, 'connectionState' | 'perform' | 'onClose'>

/** Offers words that no song waits for as a new one. Returns whether the musician has decided. */
export async function askAboutLostWords(
  { core, messages, dialogs, songScreen }: AskNeeds,
  { title, text }: Pick<LostWords, 'title' | 'text'>,
): Promise<boolean> {
  const { LostWordsDialog } = await import('./LostWordsDialog.tsx')
  const known = title || messages.peek()('New Song')
  const choice = await dialogs.showQueuedDialog<LostWordsChoice>((answer) => (
    <LostWordsDialog title={known} text={text} onAnswer={answer} />
  ))
  if (choice === 'keep') songScreen.selectSong(await core.library.createSongFromText({ title: known, text }))
  return choice !== undefined
}

/** Another library may have taken the place of the one with the song in which somebody was writing. */
export function offerLostWords(needs: Needs): void {
  const { core, connectionState, perform, onClose } = needs

  const offer = async (words: LostWords): Promise<void> => {
    if (await askAboutLostWords(needs, words)) await core.editor.forgetLostWords(words.name)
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
