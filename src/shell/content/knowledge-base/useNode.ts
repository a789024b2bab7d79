import { type SkipToken, skipToken } from '@reduxjs/toolkit/query';
import { selectLanguage } from '@/kits/core/customer';
import { useKitSelector } from '@/kits/core/kitStore';
import { useCustomer } from './CustomerProvider';
import { useGetNodesQuery } from './knowledgeBaseApi';

/** A node of the knowledge base in the user's language, as far as the portal has it. */
export const useNode = (nodeUid: number | SkipToken) => {
  const { customerUid, languageMapping } = useCustomer();
  const language = languageMapping[useKitSelector(selectLanguage) ?? 'nl'];
  const { currentData, isFetching, isError } = useGetNodesQuery(
    nodeUid === skipToken ? skipToken : { nodeUids: [nodeUid], customerUid, language },
  );
  return { node: currentData?.[0], isLoading: isFetching && !currentData, isError };
};
