/*
 * Shows the tools for the open song as single buttons, or folds them into one menu when the caller
 * says that room is short and there are at least two. Tools marked `onlyInMenu` appear in the menu
 * alone. The menu button takes over the tour anchors of all its tools, so a tour still finds a
 * place to point at.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import Ellipsis from 'lucide-react/icons/ellipsis'
import { type ComponentProps, useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import type { SongTool } from '../../shell/page/pageFeature.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { useSongTools } from './useSongTools.ts'

/** What features offer to do with the open song: buttons, or one menu where these would leave no room. */
export function SongToolButtons({ isNarrow }: { isNarrow: boolean }) {
  const t = useMessages()
  const tools = useValue(useSongTools().songTools)
  // A menu with one entry would cost a press for nothing.
  if (!isNarrow || tools.length < 2)
    return tools
      .filter(({ onlyInMenu }) => !onlyInMenu)
      .map((tool) => <SongToolButton key={tool.label(t)} tool={tool} />)
  return (
    <Menu
      trigger={
        <IconButton
          icon={Ellipsis}
          label={t('More actions for this song')}
          {...tourAnchor(...tools.flatMap(({ anchor }) => anchor ?? []))}
        />
      }
    >
      {tools.map(({ icon, label, shortcut, isEnabled, run }) => (
        <MenuItem
          key={label(t)}
          icon={icon}
          shortcut={shortcut}
          disabled={isEnabled?.peek() === false}
          onSelect={run}
        >
          {label(t)}
        </MenuItem>
      ))}
    </Menu>
  )
}

/**
 * Each button subscribes to the signals of its own tool, so a change there draws this button again
 * and not the whole row. The menu above only peeks at `isEnabled` when it is drawn.
 */
function SongToolButton({ tool }: { tool: SongTool }) {
  const { icon, label, shortcut, isOn, isEnabled, anchor, run } = tool
  // `useValue` needs a signal on each render, so a tool without `isEnabled` gets one that is true.
  // The memo keeps it from being made again each time.
  const disabled = !useValue(useMemo(() => isEnabled ?? signal(true), [isEnabled]))
  const button = {
    icon,
    label: label(useMessages()),
    shortcut,
    disabled,
    onClick: run,
    ...(anchor && tourAnchor(anchor)),
  }
  return isOn ? <ToggleButton {...button} isOn={isOn} /> : <IconButton {...button} />
}

/**
 * Reading `isOn` is a hook call and may not depend on a condition, so tools that can be switched
 * on have a component of their own.
 */
type ToggleProps = ComponentProps<typeof IconButton> & { readonly isOn: ReadonlySignal<boolean> }

const ToggleButton = ({ isOn, ...button }: ToggleProps) => (
  <IconButton {...button} selected={useValue(isOn)} />
)
