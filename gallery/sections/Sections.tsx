/*
 * Shows what divides a page: tabs, titled sections, collapsible sections and panels in several
 * tones. Only the chosen tab is state of this component. The collapsible sections get no open
 * state and no handler from here, just a hint for one of them to start closed, so opening and
 * closing is left to them.
 */
import Guitar from 'lucide-react/icons/guitar'
import Music from 'lucide-react/icons/music'
import { useState } from 'react'
import { CollapsibleSection } from '../../src/ui/page/CollapsibleSection.tsx'
import { EmptyStatePanel } from '../../src/ui/page/EmptyStatePanel.tsx'
import { Panel } from '../../src/ui/page/Panel.tsx'
import { Section } from '../../src/ui/page/Section.tsx'
import { Tabs } from '../../src/ui/page/Tabs.tsx'

export function Sections() {
  // Holds the value of a tab, not its position, so the tabs can change places freely; renaming
  // 'chords' below means renaming it here too.
  const [tab, setTab] = useState('chords')
  return (
    <>
      <Tabs
        label="Panels"
        value={tab}
        onChange={setTab}
        tabs={[
          { value: 'chords', label: 'Chords', icon: Guitar, content: <Panel>A♭maj7 · D₇♯9 · G₁₃</Panel> },
          { value: 'notes', label: 'Notes', content: <Panel>Second verse quietly.</Panel> },
          {
            value: 'media',
            label: 'Media',
            content: <EmptyStatePanel icon={Music} title="No recordings yet" />,
          },
        ]}
      />
      <Section title="Instrument">
        <Panel>A panel on the page.</Panel>
      </Section>
      <CollapsibleSection title="Diagram colours" summary="Root and bass">
        What is inside keeps its state while the section is closed.
      </CollapsibleSection>
      <CollapsibleSection title="Fret range" closedAtFirst>
        Frets 1 to 5
      </CollapsibleSection>
      <Panel tone="accent">The band has 3 new songs.</Panel>
      <Panel tone="warning">This device only receives.</Panel>
      <Panel tone="danger">The last backup failed.</Panel>
    </>
  )
}
