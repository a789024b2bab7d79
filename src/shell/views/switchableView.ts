import type { ReactNode } from 'react';

/** One of the views between which a page can switch; a parameter of its address names the chosen one. */
export interface SwitchableView<Name extends string = string> {
  name: Name;
  buttonTitle: string;
  content?: ReactNode;
  /** Absent counts as enabled. */
  isEnabled?: boolean;
}

export const getEnabledViews = <View extends SwitchableView>(views: View[]) =>
  views.filter(({ isEnabled = true }) => isEnabled);

export const getEnabledViewNames = <Name extends string>(views: SwitchableView<Name>[]): Name[] =>
  getEnabledViews(views).map(({ name }) => name);

export const useMultipleViewsContent = (
  views: SwitchableView[],
  name: string | null | undefined,
): ReactNode => {
  if (!name) return null;
  const view = views.find((other) => other.name === name);
  if (!view) console.error(`Failed to find view with name '${name}'`);
  return view?.content;
};
