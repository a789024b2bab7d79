import { createContext, type ReactNode, useContext, useMemo } from 'react';

interface CustomerContextValue {
  /** The name by which the portal's knowledge base knows the customer. */
  customerUid: string;
  /** The portal's number of each language. */
  languageMapping: Record<string, number>;
  /** For nodes too deep to open in place. */
  onOpenSubnode?: (nodeUid: number) => void;
  /** Whether the knowledge base is all that its page shows. */
  isPageRoot: boolean;
}

const portalLanguages = { 'nl-formal': 0, nl: 0, en: 1, de: 2 };

const CustomerContext = createContext<CustomerContextValue | null>(null);

interface CustomerProviderProps extends Pick<CustomerContextValue, 'customerUid' | 'onOpenSubnode'> {
  languageMapping?: Record<string, number>;
  isPageRoot?: boolean;
  children: ReactNode;
}

export const CustomerProvider = ({
  customerUid,
  onOpenSubnode,
  isPageRoot = false,
  languageMapping = portalLanguages,
  children,
}: CustomerProviderProps) => {
  const customer = useMemo(
    () => ({ customerUid, onOpenSubnode, isPageRoot, languageMapping }),
    [customerUid, onOpenSubnode, isPageRoot, languageMapping],
  );
  return <CustomerContext value={customer}>{children}</CustomerContext>;
};

export const useCustomer = () => {
  const customer = useContext(CustomerContext);
  if (!customer) throw new Error('useCustomer must be used within a CustomerProvider');
  return customer;
};
