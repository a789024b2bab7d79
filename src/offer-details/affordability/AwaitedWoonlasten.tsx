import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxSkeletonText } from 'vox-design-system/react';
import type { Woonlasten } from '@/housing/client/woningEndpoints';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { useWoonlasten } from './useAffordability';

interface AwaitedWoonlastenProps {
  offerId: number;
  /** The key of what to say when they can't be had. */
  errorText: string;
  /** How many lines are to come. */
  lines?: number;
  children: (woonlasten: Woonlasten) => ReactNode;
}

/** What the back end expects living in a dwelling to cost. */
export const AwaitedWoonlasten = ({ offerId, errorText, lines, children }: AwaitedWoonlastenProps) => {
  const { t } = useTranslation();
  const { data, isFetching, refetch } = useWoonlasten(offerId);
  if (data) return children(data);
  if (isFetching) return <VoxSkeletonText lines={lines} />;
  return <ErrorComponent moreInfo={t(errorText)} retryFunction={refetch} />;
};
