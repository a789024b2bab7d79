/*
 * An icon button that leaves the current page or closes something, with a translated label to
 * match its icon. Without a handler it goes back in the history.
 */
import { useTranslation } from 'react-i18next';
import { goBack } from '@/app/navigation/historyRef';
import { IconButton, type IconButtonProps } from './IconButton';

export type GoBackButtonIconName = 'arrow_back' | 'close';

/**
 * Narrows an unknown value, such as one from configuration, to a name that the button accepts.
 */
export const isGoBackButtonIconName = (value: unknown): value is GoBackButtonIconName =>
  value === 'arrow_back' || value === 'close';

interface GoBackButtonProps extends Pick<IconButtonProps, 'className' | 'color' | 'style'> {
  iconName?: GoBackButtonIconName;
  /** In place of going back a page. */
  onVoxClick?: () => void;
}

export const GoBackButton = ({
  iconName = 'arrow_back',
  onVoxClick = goBack,
  ...button
}: GoBackButtonProps) => {
  const { t } = useTranslation();
  const label = t(iconName === 'close' ? 'general.close' : 'general.back');
  // The arrow function drops the click event, so neither `goBack` nor a handler from outside
  // receives it as an argument.
  return <IconButton name={iconName} label={label} onVoxClick={() => onVoxClick()} {...button} />;
};
