import { DefaultPage, type DefaultPageProps } from './DefaultPage';

/** The root page of a footer tab: its title stands on the left. */
export const MainPage = ({ appbarProps, ...page }: Omit<DefaultPageProps, 'neutralPage'>) => (
  <DefaultPage {...page} appbarProps={{ ...appbarProps, titlePosition: 'left' }} />
);
