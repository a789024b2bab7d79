/** What the cards of all kinds of adverts take. */
export interface AdvertCardProps {
  disabled?: boolean;
  horizontal?: boolean;
  onClick?: () => void;
  className?: string;
}
