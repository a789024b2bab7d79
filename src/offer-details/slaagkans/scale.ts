import { differenceInMonths, startOfToday, subDays } from 'date-fns';

export const avg = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Two lettings are as wide as two pixels, more ever less. */
const getTickWidth = (lettings: number) => {
  if (lettings <= 2) return lettings;
  return lettings <= 4 ? 3 : 4;
};

/** Where waiting times stand on a scale of whole years, in percent. */
export const getSlaagkansScale = (waitingMonths: number[], registeredDays: number) => {
  const today = startOfToday();
  const ownMonths = differenceInMonths(today, subDays(today, registeredDays));
  const longest = Math.max(ownMonths, ...waitingMonths);
  const rest = longest % 12;
  // Leaves some room behind the last one.
  const years = Math.ceil(longest / 12) + (rest === 0 || rest > 9 ? 1 : 0);
  const toPercent = (months: number) => Math.trunc((months / (12 * years)) * 100);

  const lettings = new Map<number, number>();
  for (const months of waitingMonths) lettings.set(months, (lettings.get(months) ?? 0) + 1);
  return {
    years,
    own: toPercent(ownMonths),
    average: toPercent(avg(waitingMonths)),
    ticks: [...lettings].map(([months, count]) => ({
      months,
      position: toPercent(months),
      width: getTickWidth(count),
    })),
  };
};
