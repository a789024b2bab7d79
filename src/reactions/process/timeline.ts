import { useGetReactieTimelineQuery } from '@/housing/client/reactieEndpoints';
import { after } from '@/housing/hooks/after';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { statusEvents } from '@/housing/records/toewijzingStatus';

const iconList: Partial<Record<string, string>> = {
  ...Object.fromEntries(statusEvents.map(({ code, icon }) => [code, icon])),
  'Reactie geplaatst': 'track_trace_gereageerd',
  'Reactietermijn gesloten': 'track_trace_lijst_definitief',
  'Groepsbezichtiging interesse': 'track_trace_nog_steeds_belangstelling',
  'Interessepeiling interesse': 'track_trace_nog_steeds_belangstelling',
};

/** A step that was done again after a correction looks like the first time. */
export const getIcon = (code: string) => iconList[code] ?? iconList[code.replace('herstel_', '')] ?? null;

/** The steps of the letting process, oldest first. */
export const useReactieTimeline = (reactieId: number | undefined) => {
  const { language, skip, required } = useZoekendeArguments();
  const query = useGetReactieTimelineQuery(
    { reactieId: reactieId ?? 0, language },
    { skip: skip || !reactieId },
  );
  return { ...after(reactieId ? required : [], query), data: query.currentData };
};
