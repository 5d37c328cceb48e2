/*
 * Lays out text buttons and icon buttons in their looks and states, including busy and disabled.
 * Two of the icon buttons are live: one toggles its own selection, the other writes into an output
 * element whether it was pressed briefly or long. The remaining buttons have no handler.
 */
import Bell from 'lucide-react/icons/bell'
import Download from 'lucide-react/icons/download'
import ListMusic from 'lucide-react/icons/list-music'
import Pencil from 'lucide-react/icons/pencil'
import Play from 'lucide-react/icons/play'
import Timer from 'lucide-react/icons/timer'
import Trash2 from 'lucide-react/icons/trash-2'
import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { IconButton } from '../../src/ui/page/IconButton.tsx'
import { Row } from '../Row.tsx'

export function Buttons() {
  // Starts as true, so the selected look is visible without a press.
  const [pinned, setPinned] = useState(true)
  // Holds only the latest answer, so a click that followed a long press would overwrite "settings"
  // with "started". The browser test looks for the one output element of this section; a second
  // one would make its locator ambiguous.
  const [answer, setAnswer] = useState('')
  return (
    <>
      <Row>
        <Button look="primary" icon={Play}>
          Start setlist
        </Button>
        <Button>Add songs</Button>
        <Button look="quiet">Cancel</Button>
        <Button look="danger" icon={Trash2}>
          Delete
        </Button>
      </Row>
      <Row>
        <Button look="primary" busy>
          Importing
        </Button>
        <Button disabled icon={Download}>
          Download
        </Button>
        <Button look="quiet" disabled>
          Not now
        </Button>
      </Row>
      <Row>
        <IconButton icon={ListMusic} label="Setlists" selected={pinned} onClick={() => setPinned(!pinned)} />
        <IconButton icon={Pencil} label="Edit" />
        <IconButton
          icon={Timer}
          label="Metronome"
          onClick={() => setAnswer('started')}
          onLongPress={() => setAnswer('settings')}
        />
        <output>{answer}</output>
        <IconButton icon={Bell} label="Notices" look="plain" />
        <IconButton icon={Play} label="Play" look="primary" />
        <IconButton icon={Trash2} label="Delete" look="danger" />
        <IconButton icon={Download} label="Download" busy />
        <IconButton icon={Download} label="Download" disabled />
      </Row>
    </>
  )
}
