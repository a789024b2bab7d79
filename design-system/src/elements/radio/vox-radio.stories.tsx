/*
 * Catalogue examples of vox-radio, alone and in a group. Sorting keeps the choice in React state:
 * its radios have no value and so do not turn each other off, which leaves the checked prop to
 * decide which one is on. The required group validates itself through its ref, so its error shows
 * before anyone has touched it.
 */
import { useState } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxRadio, VoxRadioGroup } from '../../../react/elements';

const orders = ['Nieuwste eerst', 'Huurprijs laag naar hoog', 'Oppervlakte'];

const Sorting = () => {
  const [order, setOrder] = useState(orders[0]);
  return (
    <VoxRadioGroup label="Sorteren op">
      {orders.map((text) => (
        <VoxRadio key={text} checked={text === order} onVoxChange={() => setOrder(text)}>
          {text}
        </VoxRadio>
      ))}
    </VoxRadioGroup>
  );
};

export const stories: Stories = {
  States: () => (
    <>
      <VoxRadio>Uit</VoxRadio>
      <VoxRadio checked>Aan</VoxRadio>
      <VoxRadio disabled>Niet te kiezen</VoxRadio>
      <VoxRadio disabled checked>
        Vast gekozen
      </VoxRadio>
    </>
  ),
  'Group led by the page': Sorting,
  'Required group': () => (
    <VoxRadioGroup label="Komt u naar de bezichtiging?" required ref={(group) => void group?.validate(true)}>
      <VoxRadio name="komt" value="true">
        Ja, ik kom
      </VoxRadio>
      <VoxRadio name="komt" value="false">
        Nee, ik kom niet
      </VoxRadio>
    </VoxRadioGroup>
  ),
};
