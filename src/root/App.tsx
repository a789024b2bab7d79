import { Provider } from 'react-redux';
import type { AppStore } from '@/app/store/store';

export const App = ({ store }: { store: AppStore }) => (
  <Provider store={store}>
    <main />
  </Provider>
);
