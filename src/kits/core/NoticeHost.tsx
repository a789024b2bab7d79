import { SnackbarProvider } from 'notistack';
import type { ReactNode } from 'react';
import { VoxIcon } from 'vox-design-system/react';

const icon = (name: string) => <VoxIcon name={name} class="vox-margin-right-1" />;

const icons = {
  default: icon('info'),
  error: icon('error'),
  info: icon('info'),
  success: icon('done'),
  warning: icon('warning'),
};

/** Shows the kits' short notices on a page without a host of its own. */
export const NoticeHost = ({ children }: { children: ReactNode }) => (
  <SnackbarProvider classes={{ root: 'vox-body' }} domRoot={document.body} iconVariant={icons}>
    {children}
  </SnackbarProvider>
);
