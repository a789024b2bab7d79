/*
 * Shows timelines as a page would build them: a longer one with a folded run and a divider, and
 * one with a single event. An item does not work out its own place, so each story marks the first,
 * last and current event by hand.
 */
import type { Stories } from '../../../catalogue/stories';
import {
  VoxIcon,
  VoxItem,
  VoxTimelineCollapsible,
  VoxTimelineDivider,
  VoxTimelineItem,
} from '../../../react/elements';

interface EventProps {
  date: string;
  text: string;
  icon?: string;
}

/**
 * Puts a date and a text in the named slots of an item, with a check mark unless another icon is
 * given. Within this module the name hides the browser's own Event.
 */
const Event = ({ date, text, icon = 'check' }: EventProps) => (
  <VoxItem>
    <VoxIcon slot="content-start" name={icon} />
    <span slot="label-text">{date}</span>
    <span slot="primary-text">{text}</span>
  </VoxItem>
);

/**
 * The wrappers have the role "list" because each timeline item calls itself a "listitem". The
 * number in the label of the folded run is plain text, so it has to be changed together with the
 * events inside.
 */
export const stories: Stories = {
  'A reaction and what came of it': () => (
    <div role="list" style={{ width: '100%' }}>
      <VoxTimelineItem top>
        <Event date="12 maart 2025" text="Je hebt gereageerd" icon="send" />
      </VoxTimelineItem>
      <VoxTimelineCollapsible expandLabel="Toon 2 andere gebeurtenissen">
        <VoxTimelineItem>
          <Event date="14 maart 2025" text="De reactietermijn is gesloten" />
        </VoxTimelineItem>
        <VoxTimelineItem>
          <Event date="15 maart 2025" text="Je staat op plaats 3" />
        </VoxTimelineItem>
      </VoxTimelineCollapsible>
      <VoxTimelineItem>
        <Event
          date="17 maart 2025"
          text="Je bent uitgenodigd om de woning te bekijken, samen met vier andere woningzoekenden"
        />
      </VoxTimelineItem>
      <VoxTimelineDivider />
      <VoxTimelineItem current bottom>
        <Event date="20 maart 2025" text="De woning is je aangeboden" icon="home" />
      </VoxTimelineItem>
    </div>
  ),
  'One event': () => (
    <div role="list" style={{ width: '100%' }}>
      <VoxTimelineItem top current bottom>
        <Event date="12 maart 2025" text="Je hebt gereageerd" icon="send" />
      </VoxTimelineItem>
    </div>
  ),
};
