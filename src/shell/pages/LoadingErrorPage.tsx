import { isGone } from '@/app/request/isAnswer';
import { ErrorComponent } from '../frame/ErrorComponent';
import { ErrorPage } from '../frame/ErrorPage';
import { GoBackButton } from '../ui/GoBackButton';
import { Paper } from '../ui/Paper';
import { DefaultPage } from './DefaultPage';

interface LoadingErrorPageProps {
  /** Why the subject of the page did not come. */
  error: unknown;
  onRetry: () => void;
}

/** In place of a page whose subject can't be loaded. Unless the server says that it is gone, it may come yet. */
export const LoadingErrorPage = ({ error, onRetry }: LoadingErrorPageProps) =>
  isGone(error) ? (
    <ErrorPage />
  ) : (
    <DefaultPage appbarProps={{ contentLeft: <GoBackButton /> }}>
      <Paper>
        <ErrorComponent className="error-block--fill" retryFunction={onRetry} />
      </Paper>
    </DefaultPage>
  );
