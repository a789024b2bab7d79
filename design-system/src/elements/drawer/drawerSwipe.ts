export type DrawerOrigin = 'bottom' | 'left' | 'right';

interface Move {
  coordinate: number;
  timeStamp: number;
}

const CLOSING_SPEED = 0.25;

/** Follows a finger on a drawer and judges whether its release closes it. */
export class DrawerSwipe {
  private start?: number;
  private moves: Move[] = [];
  private content: EventTarget[] = [];

  constructor(
    private readonly origin: DrawerOrigin,
    private readonly panel: HTMLElement,
  ) {}

  private get sign() {
    return this.origin === 'left' ? -1 : 1;
  }

  private coordinateOf({ touches }: TouchEvent) {
    const touch = touches[0]!;
    return this.origin === 'bottom' ? touch.pageY : touch.pageX;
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
    this.start = this.isScrolledUnderFinger() ? undefined : this.coordinateOf(event);
    return this.start !== undefined;
  }

  /** How far the panel follows the finger towards its edge. */
  move(event: TouchEvent): number | undefined {
    if (this.start === undefined) return undefined;
    const coordinate = this.coordinateOf(event);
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
