export interface PublicHoliday {
  name: string;
  /** Midnight of that day. */
  date: Date;
}

/** Midnight of a day; months count from 1, and a year below 100 is meant as it stands. */
export const toDate = (year: number, month: number, day: number): Date => {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date;
};

const oncePerYear = <T>(compute: (year: number) => T) => {
  const known = new Map<number, T>();
  return (year: number): T => {
    if (!known.has(year)) known.set(year, compute(year));
    return known.get(year)!;
  };
};

const divide = (dividend: number, divisor: number) => Math.floor(dividend / divisor);

/** Oudin's form of the Gregorian rule: the Sunday after the first full moon of spring. */
export const getEasterSunday = oncePerYear((year) => {
  const golden = year % 19;
  const century = divide(year, 100);
  const epact = (century - divide(century, 4) - divide(8 * century + 13, 25) + 19 * golden + 15) % 30;
  const fullMoon = epact - divide(epact, 28) * (1 - divide(29, epact + 1) * divide(21 - golden, 11));
  const weekday = (year + divide(year, 4) + fullMoon + 2 - century + divide(century, 4)) % 7;
  const offset = fullMoon - weekday;
  const month = 3 + divide(offset + 40, 44);
  return toDate(year, month, offset + 28 - 31 * divide(month, 4));
});

/** The day before when it would fall on a Sunday. */
export const getKingsDay = (year: number): Date => {
  const day = toDate(year, 4, 27);
  return day.getDay() === 0 ? toDate(year, 4, 26) : day;
};

export const getDutchPublicHolidays = oncePerYear((year): PublicHoliday[] => {
  const easter = getEasterSunday(year);
  const afterEaster = (days: number) => toDate(year, easter.getMonth() + 1, easter.getDate() + days);
  const holidays = [
    { name: 'Nieuwjaarsdag', date: toDate(year, 1, 1) },
    { name: 'Goede vrijdag', date: afterEaster(-2) },
    { name: 'Pasen', date: easter },
    { name: 'Paas maandag', date: afterEaster(1) },
    { name: 'Koningsdag', date: getKingsDay(year) },
    { name: 'Hemelvaartsdag', date: afterEaster(39) },
    { name: 'Eerste pinksterdag', date: afterEaster(49) },
    { name: 'Tweede pinksterdag', date: afterEaster(50) },
    { name: 'Eerste kerstdag', date: toDate(year, 12, 25) },
    { name: 'Tweede kerstdag', date: toDate(year, 12, 26) },
  ];
  return year % 5 === 0 ? [...holidays, { name: 'Bevrijdingsdag', date: toDate(year, 5, 5) }] : holidays;
});
