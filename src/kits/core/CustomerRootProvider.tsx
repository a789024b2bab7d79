import { lazy, type ReactNode, Suspense } from 'react';
import { Provider } from 'react-redux';
import { untilLoaded } from 'vox-design-system';
import { type CustomerAuthProps, CustomerAuthProvider } from './CustomerAuthProvider';
import { CustomerConfigurationProvider } from './CustomerConfigurationProvider';
import type { Customer } from './customer';
import type { CustomerConfigurationState } from './customerConfiguration';
import { KitContext, kitStore } from './kitStore';

const NoticeHost = lazy(async () => ({
  default: (await untilLoaded(() => import('./NoticeHost'))).NoticeHost,
}));

interface Props extends Customer {
  auth: Omit<CustomerAuthProps, 'children'>;
  config: CustomerConfigurationState;
  /** For a page that has a host for short notices itself. */
  skipSnackbarProvider?: boolean;
  children?: ReactNode;
}

/** The ground on which the account kits stand: their store, the customer and the user's tokens. */
export const CustomerRootProvider = ({
  auth,
  config,
  skipSnackbarProvider,
  children,
  ...customer
}: Props) => (
  <Provider store={kitStore} context={KitContext}>
    <CustomerConfigurationProvider config={config} {...customer}>
      <CustomerAuthProvider {...auth}>
        {skipSnackbarProvider ? (
          children
        ) : (
          <Suspense>
            <NoticeHost>{children}</NoticeHost>
          </Suspense>
        )}
      </CustomerAuthProvider>
    </CustomerConfigurationProvider>
  </Provider>
);
