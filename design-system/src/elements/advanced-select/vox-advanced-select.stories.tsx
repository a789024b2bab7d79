/*
 * Shows the advanced select with one choice, with several, as a filter and in its various states.
 * One list of options, built once from `places`, serves every select here. The ids in `value`
 * refer to the `itemId` of those options, which is how a story starts with something chosen.
 */
import type { ReactNode } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxAdvancedSelect, VoxAdvancedSelectItem, VoxIcon } from '../../../react/elements';

/**
 * Id, name and size of each place. `as const` keeps each row a tuple, so taking it apart below
 * gives three strings.
 */
const places = [
  ['bruggen', 'Bruggen', '12 wijken'],
  ['lindeveld', 'Lindeveld', '4 wijken'],
  ['molenwijk', 'Molenwijk', '3 wijken'],
  ['waterrijk', 'Waterrijk aan de Dommel', '9 wijken'],
] as const;

/**
 * React elements are only descriptions, so the same array can be rendered in many selects, each of
 * which gets its own DOM elements. The size stands in `secondary-text`, which an item leaves out
 * while its text type is "single".
 */
const options = places.map(([id, name, size]) => (
  <VoxAdvancedSelectItem key={id} itemId={id}>
    <VoxIcon slot="content-start" name="location-dot" library="fa-solid" size={4} />
    <span slot="primary-text">{name}</span>
    <span slot="secondary-text">{size}</span>
  </VoxAdvancedSelectItem>
));

/**
 * Stacks selects with 16px between them, and lets them grow no wider than 400px.
 */
const Column = ({ children }: { children: ReactNode }) => (
  <div style={{ display: 'grid', gap: 16, width: '100%', maxWidth: 400 }}>{children}</div>
);

export const stories: Stories = {
  'One choice': () => (
    <Column>
      <VoxAdvancedSelect label="Woonplaats" placeholder="Kies een woonplaats" showSelected="check-start">
        {options}
      </VoxAdvancedSelect>
      <VoxAdvancedSelect label="Woonplaats" value={['lindeveld']} showSelected="check-end" fullWidth>
        {options}
      </VoxAdvancedSelect>
    </Column>
  ),
  'Several choices': () => (
    <Column>
      <VoxAdvancedSelect
        label="Woonplaatsen"
        multiple
        searchable
        clearable
        fullWidth
        showItemCount="auto"
        textType="multiline"
        value={['bruggen', 'waterrijk', 'lindeveld']}
      >
        {options}
        <span slot="list-footer">U kunt er zoveel kiezen als u wilt.</span>
      </VoxAdvancedSelect>
    </Column>
  ),
  // The same filter without a choice and with two, so that the looks can be compared. The name
  // stands in a slot instead of in `label`.
  Filters: () => (
    <>
      <VoxAdvancedSelect filterMode huggedWidth multiple clearable showSelected="check-start">
        <span slot="filter-name">Woonplaats</span>
        {options}
      </VoxAdvancedSelect>
      <VoxAdvancedSelect
        filterMode
        huggedWidth
        highlightActive
        multiple
        clearable
        showSelected="check-start"
        textType="multiline-horizontal"
        value={['bruggen', 'waterrijk']}
      >
        <span slot="filter-name">Woonplaats</span>
        {options}
      </VoxAdvancedSelect>
    </>
  ),
  // The required select is validated from its `ref`, so that its error shows without anyone
  // touching it. React calls a ref with null when the element goes, hence the `?.`; `void` drops
  // the result, as a ref callback should return nothing but a cleanup function.
  States: () => (
    <Column>
      <VoxAdvancedSelect
        label="Verplicht"
        required
        placeholder="Kies een woonplaats"
        ref={(select) => void select?.validate(true)}
      >
        {options}
      </VoxAdvancedSelect>
      <VoxAdvancedSelect label="Uitgeschakeld" disabled clearable value={['bruggen']}>
        {options}
      </VoxAdvancedSelect>
      <VoxAdvancedSelect label="Alleen lezen" readonly value={['bruggen']}>
        {options}
      </VoxAdvancedSelect>
      <VoxAdvancedSelect label="Direct bewaren" instantSave value={['bruggen']}>
        {options}
      </VoxAdvancedSelect>
      {['sm', 'md', 'lg'].map((size) => (
        <VoxAdvancedSelect key={size} size={size} label={`Maat ${size}`} placeholder="Kies een woonplaats">
          {options}
        </VoxAdvancedSelect>
      ))}
    </Column>
  ),
};
