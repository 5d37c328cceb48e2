/*
 * Shows a dialog with the source of a song on one side and the song that came of it on the other.
 * All of its data lives in the signals of the form it is given: the components subscribe with
 * useValue, and what the musician does goes back as calls on the form, which then changes the
 * signals. Submitting fetches or converts and so moves the state from busy to a preview, a problem
 * or back to empty. Only a preview can be added, and its new id is handed to onAnswer. The form is
 * closed when the dialog goes away.
 */
import Globe from 'lucide-react/icons/globe'
import TextSelect from 'lucide-react/icons/text-select'
import { type Ref, useEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import type { TextProblem } from '../model/textPreview.ts'
import type { TextImportForm } from './createTextImportForm.ts'
import { PastedTextField } from './PastedTextField.tsx'
import css from './TextImportDialog.module.css'

/**
 * The titles are functions of t, so they are translated when the banner is drawn and not when the
 * module loads. The Record type demands an entry for each kind of problem, so a new kind does not
 * compile until it has a title here.
 */
const problemTitles: Readonly<Record<TextProblem['problem'], (t: Messages) => string>> = {
  invalidUrl: (t) =>
    t('That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.'),
  network: (t) => t('Could not load that page. Check your connection and the URL, then try again.'),
  noText: (t) => t('Paste or drop some song text first.'),
  noTitle: (t) => t('Chords were found, but the song title could not be determined.'),
  noSong: (t) =>
    t(
      'No song could be read from that page. It may need JavaScript to display its content, block automated access, or simply not be a chord page.',
    ),
}

type Props = {
  form: TextImportForm
  /** Called with the id of the new song. */
  onAnswer(songId: string): void
}

/** Brings a song in from a web page or a pasted text, and lets its musician look at it first. */
export function TextImportDialog({ form, onAnswer }: Props) {
  const t = useMessages()
  const source = useValue(form.source)
  const state = useValue(form.state)
  const isAcknowledged = useValue(form.isAcknowledged)
  const isAdding = useValue(form.isAdding)
  // Both texts are read on each render, whichever source is chosen, because hooks must not depend
  // on a condition.
  const [address, pastedText] = [useValue(form.urlText), useValue(form.pastedText)]
  // One ref serves both sources: whichever of the two fields is drawn receives it, so the dialog
  // can put the focus there when it opens.
  const field = useRef<HTMLInputElement>(null)
  // The effect does nothing but return close as its cleanup. When the dialog goes, close stops a
  // conversion that is still waiting for its pause and makes the form ignore an answer that is
  // still under way.
  useEffect(() => form.close, [form])
  const isWeb = source === 'web'
  // Marks the acknowledgement as wanted once there is something to work on. Blanks alone do not
  // count: "  " is trimmed to nothing, and the attribute is then left out altogether.
  const hasEntry = (isWeb ? address : pastedText).trim() !== ''
  // A preview outlives a change of source, so this can be true while the field beside it is empty.
  // A new submit replaces the preview with busy, and the button for adding is disabled again.
  const hasSong = state.kind === 'preview'
  const add = async () => {
    // No id comes back when there is no preview, when an earlier press is still being stored or
    // when storing gave none. onAnswer is not called then, and the song stays in the form for
    // another try.
    const id = await form.add()
    if (id !== undefined) onAnswer(id)
  }

  return (
    <Dialog
      title={t('Import songs', 'general')}
      size="window"
      dismissible="escape"
      initialFocus={field}
      onSubmit={() => void form.submit()}
      leaveLabel={t('Cancel')}
      actions={
        <>
          <Button
            type="submit"
            look={hasSong ? 'plain' : 'primary'}
            disabled={!isAcknowledged || state.kind === 'busy'}
          >
            {isWeb ? t('Fetch') : t('Convert')}
          </Button>
          <Button look="primary" disabled={!hasSong || isAdding} onClick={() => void add()}>
            {t('Add to library')}
          </Button>
        </>
      }
    >
      <div className={css.sides}>
        <div className={css.side}>
          <SegmentedChoice
            label={t('Import songs', 'sources')}
            options={[
              { value: 'web', label: t('From web'), icon: Globe },
              { value: 'text', label: t('From text'), icon: TextSelect },
            ]}
            value={source}
            onChange={form.chooseSource}
          />
          {isWeb ? <AddressField ref={field} form={form} /> : <PastedTextField ref={field} form={form} />}
          <div className={css.acknowledgement} data-wanted={(hasEntry && !isAcknowledged) || undefined}>
            <CheckboxRow
              label={
                <small>
                  {t(
                    'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.',
                  )}
                </small>
              }
              checked={isAcknowledged}
              onChange={form.acknowledge}
            />
          </div>
          {state.kind === 'problem' && (
            <Banner tone="danger">
              {problemTitles[state.problem](t)}
              {state.detail && <p>{state.detail}</p>}
            </Banner>
          )}
        </div>
        <SongPreview form={form} />
      </div>
    </Dialog>
  )
}

function AddressField({ form, ref }: { form: TextImportForm; ref: Ref<HTMLInputElement> }) {
  const t = useMessages()
  return (
    <TextField
      ref={ref}
      label={t('Song page URL')}
      placeholder={t('https://…')}
      type="url"
      value={useValue(form.urlText)}
      onChange={(text) => {
        // Typing only stores the address. Unlike a pasted text, it starts no timer, so nothing is
        // fetched until the dialog is submitted.
        form.urlText.value = text
      }}
    />
  )
}

/** On a phone it stands below what it was made of. */
const showSong = (song: HTMLElement | null) => song?.scrollIntoView({ block: 'start' })

/** What will be in the library. It can be changed before. */
function SongPreview({ form }: { form: TextImportForm }) {
  const t = useMessages()
  const state = useValue(form.state)
  // Empty, busy and problem all end here. A problem shows the plain hint on this side, since its
  // banner stands below the source.
  if (state.kind !== 'preview')
    return (
      <div className={css.empty}>
        {state.kind === 'busy' ? (
          <Banner tone="plain" busy>
            {t('Fetching song page…')}
          </Banner>
        ) : (
          t('Fetch a link or paste text to see a preview here.')
        )}
      </div>
    )
  // The fields are drawn from the state and write back to it, so a change in one can show in
  // another: a new title also rewrites the song text, and a title directive typed into the text
  // fills the title field.
  const { title, artist, album, text, alreadyInLibrary } = state.song
  // showSong is declared outside the component and so stays the same function between renders. It
  // scrolls when the preview appears, and not again with each letter typed into its fields.
  return (
    <div ref={showSong} className={css.side}>
      {alreadyInLibrary && (
        <Banner tone="warning">{t('A song with this title and artist is already in your library.')}</Banner>
      )}
      <TextField
        label={t('Title', 'field')}
        value={title}
        onChange={(value) => form.changeFact('title', value)}
      />
      <TextField
        label={t('Artist', 'field')}
        value={artist}
        onChange={(value) => form.changeFact('artist', value)}
      />
      <TextField label={t('Album')} value={album} onChange={(value) => form.changeFact('album', value)} />
      <div className={css.text}>
        <TextField label={t('Song text')} multiline value={text} onChange={form.changeText} />
      </div>
    </div>
  )
}
