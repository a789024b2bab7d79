import { useCallback } from 'react';
import { useAppSelector } from '@/app/store/hooks';

export const formatEuro = (amount: number, language: string, showSign = true) => {
  const text = new Intl.NumberFormat(language, {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  }).format(amount);
  return showSign ? `€ ${text}` : text;
};

/** Formats in the app's language; an amount that is absent or 0 has no text. */
export const useFormatEuro = () => {
  const language = useAppSelector((state) => state.language.language);
  return useCallback(
    (amount?: number | null, showSign = true) => (amount ? formatEuro(amount, language, showSign) : ''),
    [language],
  );
};

type FormatEuro = ReturnType<typeof useFormatEuro>;

/** "€ 650,00 - 900,00", or the one end that is known. */
export const formatEuroRange = (euro: FormatEuro, from?: number | null, to?: number | null) =>
  from && to ? `${euro(from)} - ${euro(to, false)}` : euro(from || to);
