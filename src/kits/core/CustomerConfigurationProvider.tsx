/*
 * Writes the customer and the base addresses to the kits' store, and holds the children back until
 * the addresses are there. On the first pass nothing is shown; the layout effects then fill the
 * store, and the selector brings the next render with the children.
 */
import { type ReactNode, useLayoutEffect } from 'react';
import { type Customer, setCustomer } from './customer';
import {
  type CustomerConfigurationState,
  configure,
  selectConfigurationState,
} from './customerConfiguration';
import { useKitDispatch, useKitSelector } from './kitStore';

/** Tells the kits where they are shown, before the children's first requests. */
export const useCustomerContext = ({ viewport, language, customer }: Customer) => {
  const dispatch = useKitDispatch();
  useLayoutEffect(() => {
    dispatch(setCustomer({ viewport, language, customer }));
  }, [dispatch, viewport, language, customer]);
};

export interface CustomerConfigurationProps extends Customer {
  config: CustomerConfigurationState;
  children?: ReactNode;
}

export const CustomerConfigurationProvider = ({
  config: { contentBaseUrl, processBaseUrl },
  children,
  ...customer
}: CustomerConfigurationProps) => {
  const dispatch = useKitDispatch();
  // Counts keys, not values: once configure has run both keys exist, even if their addresses are
  // undefined.
  const isConfigured = Object.keys(useKitSelector(selectConfigurationState)).length > 0;
  useCustomerContext(customer);
  // Depends on the two addresses rather than on config, so a new object with equal contents
  // dispatches nothing.
  useLayoutEffect(() => {
    dispatch(configure({ contentBaseUrl, processBaseUrl }));
  }, [dispatch, contentBaseUrl, processBaseUrl]);
  return isConfigured && children;
};
