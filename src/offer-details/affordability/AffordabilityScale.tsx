/*
 * Draws a half ring of five coloured segments with a needle that turns to the score, and below it
 * the explanation that belongs to that score. The segments are computed as SVG paths from angles,
 * while the needle is a second SVG rotated by a style. An effect watches the explanation and sets
 * isLoaded shortly after it comes into view, which makes the needle visible and lets it swing from
 * its resting place.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsInView } from '@/app/hooks/useIsInView';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import './affordability.css';

/**
 * Runs from the left end to the right. Each colour is also the React key of its segment, so no two
 * may be equal.
 */
const colours = ['#00A652', '#96BC33', '#FFD528', '#FAA61E', '#EF4024'];
const WIDTH = 169;
const HEIGHT = 85;
/**
 * In degrees: five segments of 36 fill the half circle of 180, so another number of colours needs
 * another angle.
 */
const SEGMENT = 36;
const START_DELAY = 500;

/**
 * Counts degrees from the left end over the top. SVG's y axis points down, hence the subtraction
 * from HEIGHT. With radius 84.5, 0 degrees gives "0.00 85.00", 90 gives "84.50 0.50" and 180 gives
 * "169.00 85.00".
 */
const pointAt = (radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  const x = WIDTH / 2 - radius * Math.cos(angle);
  return `${x.toFixed(2)} ${(HEIGHT - radius * Math.sin(angle)).toFixed(2)}`;
};

/** A part of the ring, from the left end on. */
const segmentPath = (index: number) => {
  const [outer, inner] = [WIDTH / 2, 50];
  const [from, to] = [index * SEGMENT, (index + 1) * SEGMENT];
  // Follows the outer arc clockwise, steps inward and returns anticlockwise along the inner arc,
  // which is why the sweep flags are 1 and then 0.
  return `M${pointAt(outer, from)}A${outer} ${outer} 0 0 1 ${pointAt(outer, to)}L${pointAt(inner, to)}A${inner} ${inner} 0 0 0 ${pointAt(inner, from)}Z`;
};

/** How well the costs can be borne: 1 is easy, 5 is too much. The needle moves once it can be seen. */
export const AffordabilityScale = ({ affordabilityScore: score }: { affordabilityScore: number }) => {
  const { t } = useTranslation();
  const explanation = useRef<HTMLDivElement>(null);
  const isInView = useIsInView(explanation);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    // Once shown, the needle stays, even when the explanation scrolls out of view.
    if (!isInView || isLoaded) return;
    const timer = setTimeout(() => setLoaded(true), START_DELAY);
    // Leaving the view within the delay cancels the timer, so the wait starts afresh on return.
    return () => clearTimeout(timer);
  }, [isInView, isLoaded]);

  // The needle rests, unseen, at -93 degrees, just past the left end. A score of 3 points straight
  // up, 1 gives -78 degrees and 5 gives 78. A higher score also gets a longer second duration: 4
  // turns to 39 degrees with 2 seconds.
  return (
    <div className="affordability-scale">
      <h3 className="vox-headline-sm">{t('BetaalbaarheidInleiding')}</h3>
      <div className="affordability-scale__gauge">
        <svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} aria-hidden="true">
          {colours.map((colour, index) => (
            <path key={colour} d={segmentPath(index)} fill={colour} stroke="#fff" />
          ))}
        </svg>
        <svg
          viewBox="0 0 10 62"
          aria-hidden="true"
          className="affordability-scale__needle"
          style={{
            opacity: isLoaded ? 1 : 0,
            transform: `rotate(${isLoaded ? 39 * (score - 3) : -93}deg)`,
            transitionDuration: `0.5s, ${score / 2}s`,
          }}
        >
          <path d="M5 0 9.6 57a4.6 4.6 0 1 1-9.2 0z" />
        </svg>
      </div>
      <div className="affordability-scale__ends vox-caption">
        <span>{t('WoonlastenBetaalbaar')}</span>
        <span>{t('WoonlastenTeDuur')}</span>
      </div>
      <div ref={explanation}>
        <HtmlTranslation code={`VabiWoonlastenBetaalbaarheidUitlegScore${score}`} />
      </div>
    </div>
  );
};
