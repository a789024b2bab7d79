/** Where content stands that was moved and zoomed: first scaled by `k`, then moved. */
export interface Transform {
  x: number;
  y: number;
  k: number;
}

interface Point {
  x: number;
  y: number;
}

export const identity: Transform = { x: 0, y: 0, k: 1 };
const MIN_ZOOM = 0.5;
export const MAX_ZOOM = 7;

/** Zooms by a factor around a point, which stays where it is. */
export const zoomAround = ({ x, y, k }: Transform, factor: number, point: Point): Transform => {
  const next = Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, k * factor));
  const change = next / k;
  return { x: point.x - (point.x - x) * change, y: point.y - (point.y - y) * change, k: next };
};

const middleOf = (points: Point[]): Point => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

const spreadOf = ([a, b]: Point[]) => (a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0);

/** Follows one finger, or two that also pinch. */
export const followPoints = (transform: Transform, before: Point[], after: Point[]): Transform => {
  const from = middleOf(before);
  const to = middleOf(after);
  const moved = { ...transform, x: transform.x + to.x - from.x, y: transform.y + to.y - from.y };
  const spread = spreadOf(before);
  return spread ? zoomAround(moved, spreadOf(after) / spread, to) : moved;
};
