/*
 * Catalogue examples for the radio panel: plain, as a pill, recoloured through custom properties
 * on a dark bar, and spread over the full width with icons.
 */
import type { CSSProperties } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxIcon, VoxRadioPanel, VoxRadioPanelItem } from '../../../react/elements';

/**
 * The keys are the texts and the values the icon names. Most examples use just the keys.
 */
const views = { Lijst: 'view_list', "Foto's": 'photo_library', Kaart: 'map' };

/**
 * React elements are mere descriptions, so the same list can be handed to several panels.
 */
const items = Object.keys(views).map((view) => (
  <VoxRadioPanelItem key={view}>
    <span slot="primary-text">{view}</span>
  </VoxRadioPanelItem>
));

export const stories: Stories = {
  // The index counts from 0, so this starts at the second segment.
  Default: () => <VoxRadioPanel activeItem={1}>{items}</VoxRadioPanel>,
  Pill: () => <VoxRadioPanel pill>{items}</VoxRadioPanel>,
  'In an app bar': () => (
    <div style={{ width: '100%', padding: 12, background: 'var(--vox-color-primary)', textAlign: 'center' }}>
      <VoxRadioPanel
        pill
        activeItem={2}
        style={
          {
            '--vox-radio-panel-background': 'var(--vox-color-primary-dark)',
            '--vox-radio-panel-color': 'var(--vox-color-primary-dark-foreground)',
          } as CSSProperties
        }
      >
        {items}
      </VoxRadioPanel>
    </div>
  ),
  'Evenly distributed, with icons': () => (
    <VoxRadioPanel distributeEvenly style={{ width: '100%' }}>
      {Object.entries(views).map(([view, icon]) => (
        <VoxRadioPanelItem key={view}>
          <VoxIcon slot="icon" name={icon} size={5} />
          <span slot="primary-text">{view}</span>
        </VoxRadioPanelItem>
      ))}
    </VoxRadioPanel>
  ),
};
