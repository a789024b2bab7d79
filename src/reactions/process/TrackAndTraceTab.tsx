/*
 * Shows how far a reaction has come, as a timeline whose steps can open a drawer with more
 * explanation. TrackAndTraceTab fetches the steps, Timeline has useSteps add the texts to them,
 * and TimelineItem draws each one. The order of the fetched steps is kept throughout, and the
 * position of a step decides whether it is folded and whether it is marked as current. The text in
 * the drawer is state of Timeline, which the items set through onShowInfo.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxItem, VoxTimelineCollapsible, VoxTimelineItem } from 'vox-design-system/react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie, ReactieTimelineStep } from '@/housing/records/reactie';
import { Answer } from '@/shell/ui/Answer';
import { Drawer } from '@/shell/ui/Drawer';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import { useOptionalText } from '@/translations/hasText';
import './process.css';
import { getIcon, getStepKeys, useReactieTimeline } from './timeline';

interface TimelineProps {
  reactie: Reactie;
  offer: Offer;
  timelineItems: ReactieTimelineStep[];
}

/** What is told of each step; one that is new to the app, and has no text yet, is left out. */
const useSteps = ({ reactie, offer, timelineItems }: TimelineProps) => {
  const optionalText = useOptionalText();
  const { categorie } = reactie.toewijzing.woning.type;
  return timelineItems.flatMap((timelineItem) => {
    const values = { timelineItem, object: { corporation: offer.corporation } };
    // Tries the keys from the most particular to the most general and takes the first that has a
    // text. For code herstel_Geweigerd and category X these are T&T-herstel_Geweigerd_X,
    // T&T-herstel_Geweigerd, T&T-Geweigerd_X and T&T-Geweigerd. The end is put after each key,
    // which is how the explanation is found.
    const write = (end?: string) =>
      getStepKeys(timelineItem.code, categorie, end)
        .map((key) => optionalText(key, values))
        .find(Boolean);
    const text = write();
    return text ? [{ ...timelineItem, text, explanation: write('explanation') }] : [];
  });
};

type Step = ReturnType<typeof useSteps>[number];

interface StepProps {
  step: Step;
  onShowInfo: (info: string) => void;
  top?: boolean;
  current?: boolean;
  bottom?: boolean;
}

const TimelineItem = ({ step, onShowInfo, ...position }: StepProps) => {
  const { code, datum, text, explanation } = step;
  const icon = getIcon(code);
  return (
    <VoxTimelineItem {...position}>
      <VoxItem activatedState={!!explanation} onVoxClick={() => explanation && onShowInfo(explanation)}>
        {icon && <VoxIcon slot="content-start" name={icon} library="norvo" size={4} />}
        <span slot="label-text">{datum && <FormattedDateTime value={datum} />}</span>
        <span slot="primary-text">{text}</span>
        {explanation && <VoxIcon slot="content-end" name="info" className="vox-color-primary" />}
      </VoxItem>
    </VoxTimelineItem>
  );
};

/**
 * How many of the latest steps stay in sight.
 */
const LAST = 3;

/** The first step and the last three; those between unfold. */
const Timeline = (props: TimelineProps) => {
  const { t } = useTranslation();
  const [info, setInfo] = useState<string>();
  const [first, ...others] = useSteps(props);
  // Also reached when there are steps but none of them has a text.
  if (!first) return null;
  // The first step is already taken off here. Of six steps, five are left: two fold and three
  // stay. With four steps or fewer this slice is empty and nothing unfolds.
  const folded = others.slice(0, -LAST);
  const last = others.slice(-LAST);
  // The date is part of the key because the same code can occur more than once in a process.
  const draw = (step: Step, position: object = {}) => (
    <TimelineItem
      key={`${step.code} ${step.datum?.getTime()}`}
      {...position}
      step={step}
      onShowInfo={setInfo}
    />
  );
  // Marks the newest step. If there is just one step, the first gets these as well, and so is top,
  // current and bottom at once.
  const end = { current: true, bottom: true };
  return (
    <>
      {/* biome-ignore lint/a11y/useSemanticElements: its items are elements of the design system */}
      <div role="list">
        {draw(first, { top: true, ...(others.length === 0 && end) })}
        {folded.length > 0 && (
          <VoxTimelineCollapsible expandLabel={t('toonMeerGebeurtenissen', { aantal: folded.length })}>
            {folded.map((step) => draw(step))}
          </VoxTimelineCollapsible>
        )}
        {last.map((step) => draw(step, step === last.at(-1) ? end : {}))}
      </div>
      <Drawer open={info !== undefined} onClose={() => setInfo(undefined)}>
        {info}
      </Drawer>
    </>
  );
};

export const TrackAndTraceTab = ({ reactie, offer }: { reactie?: Reactie; offer: Offer }) => {
  const { t } = useTranslation();
  const query = useReactieTimeline(reactie?.id);
  // Must stay above the early return, as hooks have to run in the same order on each render.
  // Without a reaction the query is skipped, and the second argument tells the registry that it
  // hasn't started.
  useRegisterRefetch(query.refetch, query.isUninitialized);
  if (!reactie) return null;
  return (
    <div className="process-tab">
      <h2 className="vox-headline-sm">{t('TrackTraceLinkText')}</h2>
      <Answer query={query}>
        {(steps) => <Timeline reactie={reactie} offer={offer} timelineItems={steps} />}
      </Answer>
    </div>
  );
};
