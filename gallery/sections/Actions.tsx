/*
 * Shows action bars, fitted labels, a toolbar, banners, action cards and a copyable code with
 * fixed sample data. The component holds no state and its handlers do nothing, so a press changes
 * nothing here. What varies is the room: the action bar and the labels are drawn once in each of
 * three widths, which come from the style sheet.
 */
import CloudOff from 'lucide-react/icons/cloud-off'
import Pencil from 'lucide-react/icons/pencil'
import Printer from 'lucide-react/icons/printer'
import Share2 from 'lucide-react/icons/share-2'
import Trash2 from 'lucide-react/icons/trash-2'
import Wrench from 'lucide-react/icons/wrench'
import { ActionCard } from '../../src/ui/page/ActionCard.tsx'
import { AdaptiveActionBar } from '../../src/ui/page/AdaptiveActionBar.tsx'
import { Banner } from '../../src/ui/page/Banner.tsx'
import { Button } from '../../src/ui/page/Button.tsx'
import { CopyableTextBlock } from '../../src/ui/page/CopyableTextBlock.tsx'
import { FittedLabelText } from '../../src/ui/page/FittedLabelText.tsx'
import { Toolbar } from '../../src/ui/page/Toolbar.tsx'
import css from './Actions.module.css'

/**
 * The same four actions go to the bar at each width, so differences between the bars come from the
 * width alone. Delete is disabled, to show that state beside the enabled ones.
 */
const actions = [
  { icon: Pencil, label: 'Edit', onPress() {} },
  { icon: Printer, label: 'Print', onPress() {} },
  { icon: Share2, label: 'Share', onPress() {} },
  { icon: Trash2, label: 'Delete', onPress() {}, disabled: true },
]

/**
 * The width names double as keys and as class names, so each needs a class in the style sheet. The
 * first label has three wordings, from long to short; the second has a single long word and two
 * lines, so there is no shorter text to fall back on.
 */
export function Actions() {
  return (
    <>
      {['wide', 'middle', 'narrow'].map((width) => (
        <div key={width} className={css[width]}>
          <AdaptiveActionBar actions={actions} />
        </div>
      ))}
      {['wide', 'middle', 'narrow'].map((width) => (
        <div key={width} className={css[width]}>
          <FittedLabelText wordings={['Automatic scrolling speed', 'Scrolling speed', 'Speed']} />
          <FittedLabelText lines={2} wordings={['Bildlaufgeschwindigkeitsregler']} />
        </div>
      ))}
      <Toolbar start="Sunday service">
        <Button>Add songs</Button>
        <Button look="primary">Start</Button>
      </Toolbar>
      <Banner tone="warning" icon={CloudOff} actions={<Button look="quiet">Retry</Button>}>
        Offline since 18:40. Changes stay on this device.
      </Banner>
      <Banner tone="accent" busy>
        Sending 12 songs to the band
      </Banner>
      <ActionCard
        icon={Wrench}
        title="Repair library"
        description="Looks for songs that lost their setlist, and mends the search."
        buttonLabel="Repair"
        onPress={() => {}}
      />
      <ActionCard
        destructive
        title="Delete all recordings"
        description="The songs stay."
        buttonLabel="Delete"
        onPress={() => {}}
      />
      <CopyableTextBlock text="7QK2-MM4P-9XZ1" copyLabel="Copy code" />
    </>
  )
}
