/*
 * Nests what the matching kits need: the kits' store on its own context, then the configuration,
 * then the tokens. `config` is split on the way: four fields go to the matching section, the rest
 * to the customer context.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { useCustomerContext } from '../core/CustomerConfigurationProvider';
import type { Customer } from '../core/customer';
import { KitContext, kitStore, useKitDispatch } from '../core/kitStore';
import { type MatchingAuthProps, MatchingAuthProvider } from './MatchingAuthProvider';
import { configure, type MatchingConfigurationState } from './matchingConfiguration';

interface ConfigurationProps extends MatchingConfigurationState, Customer {
  children?: ReactNode;
}

const MatchingConfigurationProvider = ({
  portalUrl,
  qabUrl,
  zoekendeId,
  enableSwitchUser,
  children,
  ...customer
}: ConfigurationProps) => {
  const dispatch = useKitDispatch();
  useCustomerContext(customer);
  // A layout effect, because those of the whole tree run before its passive effects: a query that
  // a child starts in `useEffect` finds the addresses in place. The fields are listed singly, so a
  // new `config` object with equal values dispatches nothing.
  useLayoutEffect(() => {
    dispatch(configure({ portalUrl, qabUrl, zoekendeId, enableSwitchUser }));
  }, [dispatch, portalUrl, qabUrl, zoekendeId, enableSwitchUser]);
  return children;
};

interface Props {
  auth: Omit<MatchingAuthProps, 'children'>;
  config: Omit<ConfigurationProps, 'children'>;
  children?: ReactNode;
}

/** Gives the kits the home seeker's account at the housing back end. */
export const MatchingRootProvider = ({ auth, config, children }: Props) => (
  <Provider store={kitStore} context={KitContext}>
    <MatchingConfigurationProvider {...config}>
      <MatchingAuthProvider {...auth}>{children}</MatchingAuthProvider>
    </MatchingConfigurationProvider>
  </Provider>
);
