import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxItem, VoxTimelineCollapsible, VoxTimelineItem } from 'vox-design-system/react';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie, ReactieTimelineStep } from '@/housing/records/reactie';
import { Answer } from '@/shell/ui/Answer';
import { Drawer } from '@/shell/ui/Drawer';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import { useHasTranslation } from '@/translations/hasText';
import './process.css';
import { getIcon, useReactieTimeline } from './timeline';

interface StepProps {
  reactie: Reactie;
  offer: Offer;
  timelineItem: ReactieTimelineStep;
  onShowInfo: (info: string) => void;
  top?: boolean;
  current?: boolean;
  bottom?: boolean;
}

const TimelineItem = ({ reactie, offer, timelineItem, onShowInfo, ...position }: StepProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const { code, datum } = timelineItem;
  const general = `T&T-${code}`;
  const own = `${general}_${reactie.toewijzing.woning.type.categorie}`;
  const explanation = [`${own}explanation`, `${general}explanation`].find((key) => hasTranslation(key));
  const icon = getIcon(code);
  return (
    <VoxTimelineItem {...position}>
      <VoxItem activatedState={!!explanation} onVoxClick={() => explanation && onShowInfo(t(explanation))}>
        {icon && <VoxIcon slot="content-start" name={icon} library="norvo" size={4} />}
        <span slot="label-text">
          <FormattedDateTime value={datum} />
        </span>
        <span slot="primary-text">
          {t(hasTranslation(own) ? own : general, {
            timelineItem,
            object: { corporation: offer.corporation },
          })}
        </span>
        {explanation && <VoxIcon slot="content-end" name="info" className="vox-color-primary" />}
      </VoxItem>
    </VoxTimelineItem>
  );
};

const LAST = 3;

type TimelineProps = Pick<StepProps, 'reactie' | 'offer'> & { timelineItems: ReactieTimelineStep[] };

/** The first step and the last three; those between unfold. */
const Timeline = ({ timelineItems, ...context }: TimelineProps) => {
  const { t } = useTranslation();
  const [info, setInfo] = useState<string>();
  const [first, ...others] = timelineItems;
  if (!first) return null;
  const folded = others.slice(0, -LAST);
  const last = others.slice(-LAST);
  const step = (item: ReactieTimelineStep, position: object = {}) => (
    <TimelineItem
      key={`${item.code} ${item.datum.getTime()}`}
      {...context}
      {...position}
      timelineItem={item}
      onShowInfo={setInfo}
    />
  );
  const end = { current: true, bottom: true };
  return (
    <>
      {step(first, { top: true, ...(others.length === 0 && end) })}
      {folded.length > 0 && (
        <VoxTimelineCollapsible expandLabel={t('toonMeerGebeurtenissen', { aantal: folded.length })}>
          {folded.map((item) => step(item))}
        </VoxTimelineCollapsible>
      )}
      {last.map((item) => step(item, item === last.at(-1) ? end : {}))}
      <Drawer open={info !== undefined} onClose={() => setInfo(undefined)}>
        {info}
      </Drawer>
    </>
  );
};

export const TrackAndTraceTab = ({ reactie, offer }: { reactie?: Reactie; offer: Offer }) => {
  const { t } = useTranslation();
  const query = useReactieTimeline(reactie?.id);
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
