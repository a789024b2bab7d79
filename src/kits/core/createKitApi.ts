import { buildCreateApi, coreModule, reactHooksModule } from '@reduxjs/toolkit/query/react';
import { useKitDispatch, useKitSelector, useKitStore } from './kitStore';

/** As the toolkit's `createApi`, with hooks that use the kits' store. */
export const createKitApi = buildCreateApi(
  coreModule(),
  reactHooksModule({
    hooks: { useDispatch: useKitDispatch, useSelector: useKitSelector, useStore: useKitStore },
  }),
);
