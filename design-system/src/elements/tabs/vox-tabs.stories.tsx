/*
 * Shows the tab row in the settings a page can give it: listing what does not fit in a menu,
 * scrolling, deletable tabs, inherited colours, and even widths with icons. The labels come from
 * one shared list, and the index in each `map` decides which tab starts active.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxIcon, VoxTab, VoxTabs } from '../../../react/elements';

/**
 * Each label doubles as the React key, so they must stay different. Two stories take only the
 * first two.
 */
const names = ['Actueel', 'In behandeling', 'Historisch', 'Aanbiedingen', 'Projecten', 'Woningruil'];

export const stories: Stories = {
  'Menu for what does not fit': () => (
    <VoxTabs style={{ width: '100%' }}>
      {names.map((name, index) => (
        <VoxTab key={name} active={index === 0}>
          {name}
        </VoxTab>
      ))}
    </VoxTabs>
  ),
  // The second tab starts active here, so the row does not open on its first one.
  Scrolling: () => (
    <VoxTabs overflowType="scroll" style={{ width: '100%' }}>
      {names.map((name, index) => (
        <VoxTab key={name} active={index === 1}>
          {name}
        </VoxTab>
      ))}
    </VoxTabs>
  ),
  'To be deleted': () => (
    <VoxTabs overflowType="scroll">
      {names.slice(0, 2).map((name, index) => (
        <VoxTab key={name} deletable active={index === 0}>
          {name}
        </VoxTab>
      ))}
    </VoxTabs>
  ),
  'In the colours around it': () => (
    <div style={{ padding: 8, background: 'var(--vox-color-primary)', color: 'white' }}>
      <VoxTabs overflowType="scroll" inherit>
        {names.slice(0, 2).map((name, index) => (
          <VoxTab key={name} active={index === 0}>
            {name}
          </VoxTab>
        ))}
      </VoxTabs>
    </div>
  ),
  'Evenly, with icons': () => (
    <VoxTabs overflowType="scroll" distributeEvenly stacked style={{ width: '100%' }}>
      {['Lijst', 'Kaart'].map((name, index) => (
        <VoxTab key={name} active={index === 0}>
          <VoxIcon slot="icon" name={index ? 'map' : 'list'} />
          {name}
        </VoxTab>
      ))}
    </VoxTabs>
  ),
};
