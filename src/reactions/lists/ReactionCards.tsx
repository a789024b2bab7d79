/*
 * Draws one list item per reaction, in the order given. Every card has a boundary of its own,
 * named after the reaction, and an empty array leaves an empty list.
 */
import { VoxDivider } from 'vox-design-system/react';
import { ReactionCard } from '@/housing/reaction/ReactionCard';
import type { Reactie } from '@/housing/records/reactie';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import './lists.css';

export const ReactionCards = ({ reacties }: { reacties: Reactie[] }) => (
  <ul className="reactions-list">
    {reacties.map((reactie) => (
      <li key={reactie.id}>
        <PartBoundary name={`reaction ${reactie.id}`}>
          <VoxDivider className="vox-margin-0" />
          <ReactionCard reactie={reactie} />
        </PartBoundary>
      </li>
    ))}
  </ul>
);
