/** What the cards of all kinds of adverts take. */
export interface AdvertCardProps {
  disabled?: boolean;
  horizontal?: boolean;
  /** The page that a press opens. */
  link?: string;
  className?: string;
}
