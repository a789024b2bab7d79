/*
 * Lets the user pick a rent range with a slider of two knobs, and keeps it in the store as a list
 * of two choices, lower bound first. An empty list means no limit, and the knobs then stand at
 * both ends.
 */
import { useTranslation } from 'react-i18next';
import { VoxRangeSlider } from 'vox-design-system/react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { overwriteFilterStateList, selectFilters } from '../filtersSlice';
import type { Choice, FilterConfiguration } from '../model';
import { useFilterConfiguration } from '../useFilterConfigurations';
import './widgets.css';

/**
 * Upper end of the slider when the configuration gives none.
 */
const DEFAULT_MAX = 2500;

const RentSlider = ({ configuration }: { configuration: FilterConfiguration }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => selectFilters(state).lists.huurprijs ?? []);
  const min = configuration.config?.min ?? 0;
  const max = configuration.config?.max ?? DEFAULT_MAX;
  // Position decides which bound is which; the ids are not looked at.
  const [lower, upper] = chosen;

  const save = ({ target }: Event) => {
    const { value } = target as HTMLVoxRangeSliderElement;
    // An empty string is parsed as null, where JSON.parse would throw on it; the next check then
    // drops it.
    const range: unknown = typeof value === 'string' ? JSON.parse(value || 'null') : value;
    if (!Array.isArray(range)) return;
    const rents = range.map((naam, id): Choice => ({ id, naam }));
    // The whole range is no choice.
    const isWhole = Number(range[0]) === min && Number(range[1]) === max;
    // With bounds 0 and 2500, the range 0 to 2500 is stored as an empty list, but 450 to 2500 as
    // two choices.
    dispatch(overwriteFilterStateList({ filterName: 'huurprijs', options: isWhole ? [] : rents }));
  };
  return (
    <div className="rent-filter">
      <VoxRangeSlider
        multipleKnobs
        min={min}
        max={max}
        value={JSON.stringify([Number(lower?.naam) || min, Number(upper?.naam) || max])}
        label={t('huurprijsFilterTitle')}
        onVoxChange={save}
        onVoxBlur={save}
      >
        <span slot="content-start-1">€</span>
        <span slot="content-start-2">€</span>
      </VoxRangeSlider>
    </div>
  );
};

export const HuurprijsFilter = () => {
  const configuration = useFilterConfiguration('huurprijs');
  return configuration && <RentSlider configuration={configuration} />;
};
