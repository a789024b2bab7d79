import { useRefetch } from '@/app/refetch/refetchRegistry';
import { ErrorComponent } from './ErrorComponent';

/** In place of a view that failed to load; trying again loads all of the page anew. */
export const LoadingError = () => {
  const { refetchAll } = useRefetch();
  return (
    <ErrorComponent
      className="error-block--fill"
      retryFunction={() => {
        refetchAll().catch(console.error);
      }}
    />
  );
};
