import { useGetReactieTimelineQuery } from '@/housing/client/reactieEndpoints';
import { after } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';

const iconList: Partial<Record<string, string>> = {
  'Reactie geplaatst': 'track_trace_gereageerd',
  'Reactietermijn gesloten': 'track_trace_lijst_definitief',
  'Gereed voor toewijzing': 'track_trace_in_behandeling',
  Kandidaatvoorstel: 'track_trace_verhuurproces_gestart',
  'Groepsbezichtiging gestart': 'track_trace_groepsbezichtiging',
  'Interessepeiling gestart': 'track_trace_interessepeiling_loopt',
  Aangeboden: 'track_trace_aangeboden',
  'Kandidaat geïnteresseerd': 'track_trace_individuele_bezichtiging',
  Geweigerd: 'track_trace_geweigerd',
  Geaccepteerd: 'track_trace_geaccepteerd_door_kandidaat',
  'Geaccepteerd corporatie': 'track_trace_geaccepteerd_door_corporatie',
  'Contract getekend': 'track_trace_contract_getekend',
  'Verkocht onder voorbehoud': 'track_trace_verkocht_onder_voorbehoud',
  Verkocht: 'track_trace_verkocht',
  'Groepsbezichtiging interesse': 'track_trace_nog_steeds_belangstelling',
  'Interessepeiling interesse': 'track_trace_nog_steeds_belangstelling',
};

/** A step that was done again after a correction looks and reads like the first time, unless it has its own ways. */
const getNames = (code: string) => [code, code.replace('herstel_', '')];

export const getIcon = (code: string) =>
  getNames(code)
    .map((name) => iconList[name])
    .find(Boolean);

/** The keys that may hold a text about a step, the most particular first. */
export const getStepKeys = (code: string, categorie: string, end = '') =>
  getNames(code).flatMap((name) => [`T&T-${name}_${categorie}${end}`, `T&T-${name}${end}`]);

/** The steps of the letting process, oldest first. */
export const useReactieTimeline = (reactieId: number | undefined) => {
  const { language, skip, required } = useZoekendeArguments();
  const query = useGetReactieTimelineQuery(
    { reactieId: reactieId ?? 0, language },
    { skip: skip || !reactieId, ...keepFresh, refetchOnMountOrArgChange: true },
  );
  return { ...after(reactieId ? required : [], query), data: query.currentData };
};
