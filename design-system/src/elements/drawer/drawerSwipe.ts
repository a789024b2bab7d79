export type DrawerOrigin = 'bottom' | 'left' | 'right';

interface Move {
  coordinate: number;
  timeStamp: number;
}

const CLOSING_SPEED = 0.25;
/** Where a finger is going shows after this many pixels. */
const AIMING_DISTANCE = 8;

/** Follows a finger on a drawer and judges whether its release closes it. */
export class DrawerSwipe {
  private start?: number;
  /** Where the finger set out on the other axis, until it is clear that it isn't going that way. */
  private startAcross?: number;
  private moves: Move[] = [];
  private content: EventTarget[] = [];

  constructor(
    private readonly origin: DrawerOrigin,
    private readonly panel: HTMLElement,
  ) {}

  private get sign() {
    return this.origin === 'left' ? -1 : 1;
  }

  /** Along the way of the drawer, and across it. */
  private coordinatesOf({ touches }: TouchEvent): [along: number, across: number] {
    const { pageX, pageY } = touches[0]!;
    return this.origin === 'bottom' ? [pageY, pageX] : [pageX, pageY];
  }

  /** Whoever sets out across the way of the drawer scrolls its content, wherever the finger drifts then. */
  private aim(along: number, across: number) {
    if (this.start === undefined || this.startAcross === undefined) return;
    const distance = Math.abs(along - this.start);
    const distanceAcross = Math.abs(across - this.startAcross);
    if (Math.max(distance, distanceAcross) < AIMING_DISTANCE) return;
    this.startAcross = undefined;
    if (distanceAcross > distance) this.start = undefined;
  }

  /** Scrolling back to the top of the content is not a swipe. */
  private isScrolledUnderFinger() {
    return (
      this.origin === 'bottom' &&
      this.content.some((target) => target instanceof Element && target.scrollTop > 0)
    );
  }

  begin(event: TouchEvent): boolean {
    this.moves = [];
    const path = event.composedPath();
    this.content = path.slice(0, path.indexOf(this.panel));
    [this.start, this.startAcross] = this.isScrolledUnderFinger() ? [] : this.coordinatesOf(event);
    return this.start !== undefined;
  }

  /** How far the panel follows the finger towards its edge. */
  move(event: TouchEvent): number | undefined {
    const [coordinate, across] = this.coordinatesOf(event);
    this.aim(coordinate, across);
    if (this.start === undefined) return undefined;
    this.moves.push({ coordinate, timeStamp: event.timeStamp });
    return this.sign * Math.max(0, this.sign * (coordinate - this.start));
  }

  private speedAt(timeStamp: number) {
    const last = this.moves.at(-1);
    if (!last || this.moves.length < 2 || timeStamp - last.timeStamp > 200) return 0;
    const age = ({ timeStamp: time }: Move) => last.timeStamp - time;
    const reference = this.moves.find((move) => age(move) >= 100 && age(move) <= 200) ?? this.moves[0]!;
    return (this.sign * (last.coordinate - reference.coordinate)) / (age(reference) || 1);
  }

  /** Whether the drawer closes. */
  end(timeStamp: number): boolean {
    const last = this.moves.at(-1);
    if (this.start === undefined || !last) return false;
    const distance = this.sign * (last.coordinate - this.start);
    const size = this.origin === 'bottom' ? this.panel.offsetHeight : this.panel.offsetWidth;
    const closes =
      !this.isScrolledUnderFinger() && (distance > size / 2 || this.speedAt(timeStamp) > CLOSING_SPEED);
    this.start = undefined;
    this.moves = [];
    return closes;
  }
}
