/*
 * Opens each kind of dialog, a menu and snack bars from a row of buttons. Most dialogs are
 * requested through one shared store, which DialogHost receives, while the one with the long text
 * is drawn in place and governed by local state. Messages take the same kind of path through a
 * second store to SnackBarHost. Deleting ties the two together: the answer of the confirm dialog
 * decides whether a message with an undo action follows.
 */
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { showChooseOneDialog } from '../../src/ui/page/ChooseOneDialog.tsx'
import { showConfirmDialog } from '../../src/ui/page/ConfirmDialog.tsx'
import { Dialog } from '../../src/ui/page/Dialog.tsx'
import { DialogHost } from '../../src/ui/page/DialogHost.tsx'
import { createDialogs } from '../../src/ui/page/dialogs.ts'
import { IconButton } from '../../src/ui/page/IconButton.tsx'
import { Menu } from '../../src/ui/page/Menu.tsx'
import { MenuItem } from '../../src/ui/page/MenuItem.tsx'
import { SnackBarHost } from '../../src/ui/page/SnackBarHost.tsx'
import { showSongChooser } from '../../src/ui/page/SongChooser.tsx'
import { createSnackBars } from '../../src/ui/page/snackBars.ts'
import { showTypeToConfirmDialog } from '../../src/ui/page/TypeToConfirmDialog.tsx'
import { Row } from '../Row.tsx'

/**
 * Created outside the component, so that the helpers below and the host use the same store and a
 * new render does not replace it.
 */
const dialogs = createDialogs()
const snackBars = createSnackBars({ log: (area, message) => console.info(area, message) })

/**
 * Every third song, beginning with the first, has null for an artist; the others share twenty
 * names. Index 4 gives "Song 5" by "Artist 4", index 3 gives "Song 4" without one.
 */
const songs = Array.from({ length: 500 }, (_, index) => ({
  id: String(index),
  title: `Song ${index + 1}`,
  artist: index % 3 === 0 ? null : `Artist ${index % 20}`,
}))

/**
 * Used from the row of buttons and also from within the long dialog, where it shows one dialog on
 * top of another.
 */
const chooseOwner = () =>
  showChooseOneDialog(dialogs, {
    title: 'New owner',
    description: 'The band needs an owner when you leave.',
    options: [
      { id: 'anna', label: 'Anna' },
      { id: 'ben', label: 'Ben' },
    ],
    selected: 'anna',
    confirmLabel: 'Leave band',
  })

/**
 * The name in confirmName has to match the one quoted in the explanation, or the reader would be
 * told to type the wrong text.
 */
const deleteBand = () =>
  showTypeToConfirmDialog(dialogs, {
    title: 'Delete band for good',
    explanation: 'All setlists of the band are lost. Type “The Larks” to confirm.',
    confirmName: 'The Larks',
    fieldLabel: 'Name of the band',
    confirmLabel: 'Delete for good',
  })

/**
 * Throws while React draws it, not when the button is clicked, so the error arises inside the
 * dialog host's tree and not in the click handler.
 */
const Broken = () => {
  throw new Error('This dialog cannot be drawn')
}

export function Dialogs() {
  const [open, setOpen] = useState(false)
  // Serves both the button and the menu item, so the two ways end in the same question.
  const remove = async () => {
    const confirmed = await showConfirmDialog(dialogs, {
      title: 'Delete “Danny Boy”?',
      message: 'The song goes to the trash, where you can find it for 30 days.',
      confirmLabel: 'Delete',
      destructive: true,
    })
    // Without a yes, neither the message nor its undo appears.
    if (!confirmed) return
    const undo = {
      label: 'Undo',
      // Only shows another message, since no song was really deleted.
      run: () => snackBars.showAppSnackBar({ area: 'gallery', message: 'It is back.' }),
    }
    snackBars.showAppSnackBar({
      area: 'gallery',
      message: '“Danny Boy” deleted',
      milliseconds: 10_000,
      action: undo,
    })
  }
  // Dismissing and submitting both end here, so Continue and Cancel have the same effect on the
  // sample.
  const close = () => setOpen(false)
  return (
    <SnackBarHost snackBars={snackBars}>
      <DialogHost dialogs={dialogs}>
        <Row>
          <Button onClick={remove}>Delete song</Button>
          <Menu trigger={<IconButton icon={EllipsisVertical} label="More actions" />}>
            <MenuItem onSelect={remove}>Delete from a menu</MenuItem>
          </Menu>
          <Button onClick={() => setOpen(true)}>Long text</Button>
          <Button onClick={chooseOwner}>Choose one</Button>
          <Button onClick={deleteBand}>Type to confirm</Button>
          <Button onClick={() => dialogs.show(() => <Broken />)}>Broken</Button>
          <Button onClick={() => showSongChooser(dialogs, { title: 'Play next', songs })}>
            Choose a song
          </Button>
          <Button
            onClick={() => {
              // Both messages are sent within one click, so the second arrives before the first
              // has had any time on the screen.
              for (const message of ['First message', 'Second message']) {
                snackBars.showAppSnackBar({ area: 'gallery', message })
              }
            }}
          >
            Two messages
          </Button>
        </Row>
        <Dialog
          title="What a long text does"
          open={open}
          onDismiss={close}
          onSubmit={close}
          leaveLabel="Cancel"
          actions={
            <Button look="primary" type="submit">
              Continue
            </Button>
          }
        >
          <input aria-label="First field" placeholder="First field" />
          <Button onClick={chooseOwner}>Another dialog</Button>
          {Array.from({ length: 12 }, (_, line) => (
            <p key={String(line)}>
              Verse {line + 1}: the text scrolls between the title and the buttons, which stay where they are.
            </p>
          ))}
          <input aria-label="Last field" placeholder="Last field" />
        </Dialog>
      </DialogHost>
    </SnackBarHost>
  )
}
