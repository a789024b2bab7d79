/*
 * Formats an amount in the app's language and splits the text, so that the cents can be raised or
 * left out.
 */
import { useAppSelector } from '@/app/store/hooks';

type CentsVariant = 'normal' | 'superscript' | 'none';

export const Cents = ({ cents, variant }: { cents: string; variant: CentsVariant }) => {
  if (variant === 'none') return null;
  return variant === 'superscript' ? <sup style={{ fontSize: '0.75em' }}>{cents}</sup> : cents;
};

interface CurrencyProps {
  amount?: number;
  withValuta?: boolean;
  centsVariant?: CentsVariant;
  className?: string;
}

/** Page translation would garble the amount, and a page that reads from the right turn it round. */
export const Currency = ({
  amount = 0,
  withValuta = false,
  centsVariant = 'normal',
  className,
}: CurrencyProps) => {
  const language = useAppSelector((state) => state.language.language);
  // Two fixed decimals make the last three characters the separator and the cents: 1234.5 in Dutch
  // gives "1.234,50", cut into "1.234", "," and "50". Without cents the amount is cut, not
  // rounded: 9.99 shows 9.
  const text = new Intl.NumberFormat(language, {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  }).format(amount);
  return (
    <span className={className} dir="ltr" translate="no">
      {withValuta && '€\u00a0'}
      {text.slice(0, -3)}
      {centsVariant !== 'none' && text.at(-3)}
      <Cents cents={text.slice(-2)} variant={centsVariant} />
    </span>
  );
};
