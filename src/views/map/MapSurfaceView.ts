import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import { type Camera, drag, flightTime, lookAt, type Point, showAround } from "#views/map/camera";

/** Pixels that a finger moves during a tap. */
const TREMBLE = 8;
/** Milliseconds for which a map goes on gliding, and of the movement before that, which gives the speed. */
const GLIDE = 700;
const MEMORY = 80;

/** Pixels for one press of an arrow key. */
const STEP = 120;
const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: STEP, y: 0 },
  ArrowRight: { x: -STEP, y: 0 },
  ArrowUp: { x: 0, y: STEP },
  ArrowDown: { x: 0, y: -STEP },
};
const KEY_ZOOMS: Record<string, number> = { "+": 1.3, "=": 1.3, "-": 1 / 1.3 };

/** The start of a gesture: the middle of the fingers, their distance, and the map's place. */
interface Grip extends Point {
  spread: number;
  camera: Camera;
}

/** A window on the map, which can be moved and zoomed by fingers, the wheel and keys. */
export class MapSurfaceView extends View {
  private camera: Camera = { x: 0, y: 0, zoom: 1 };
  private readonly fingers = new Map<number, Point>();
  private grip: Grip | undefined;
  /** The window's corner on the page at the start of a gesture. */
  private corner: Point = { x: 0, y: 0 };
  /** The latest places of a single finger. */
  private trail: (Point & { time: number })[] = [];
  private hasMoved = false;
  private willMove = false;
  private endFlight = () => {};
  /** The middle of the window. */
  private middle: Point = { x: 0, y: 0 };

  /** `map`: a single element. */
  constructor(private readonly map: Content) {
    super("mapViewPort");
    const { element } = this;
    element.tabIndex = 0;
    element.setAttribute("role", "group");
    element.setAttribute("aria-label", "Map");
    element.addEventListener("pointerdown", event => this.onDown(event));
    element.addEventListener("pointermove", event => this.onMove(event));
    element.addEventListener("pointerup", event => this.onUp(event));
    element.addEventListener("pointercancel", event => this.onUp(event));
    element.addEventListener("wheel", event => this.onWheel(event), { passive: false });
    element.addEventListener("keydown", event => this.onKey(event));
    element.addEventListener("focusin", event => this.onFocus(event));
    element.addEventListener("click", event => this.onClick(event), true);
    this.listenToPage(window, "resize", () => this.keepMiddle());
  }

  protected override content() {
    return this.map;
  }

  showSpot(spot: Point): void {
    this.place(showAround(spot, this.getMiddle()));
  }

  /**
   * Moves the map until the spot is under a point of the window. `arrived` runs at the end, unless the player
   * touches the map.
   */
  flyTo(spot: Point, at: Point, arrived?: () => void): void {
    const target = lookAt(spot, at);
    this.fly(target, flightTime(this.camera, target), arrived);
  }

  protected override onDOM(): void {
    this.middle = this.getMiddle();
  }

  /** Keeps what is in the middle there when the phone is turned. */
  private keepMiddle(): void {
    const before = this.middle;
    this.middle = this.getMiddle();
    this.place(drag(this.camera, before, this.middle));
  }

  private getMiddle(): Point {
    const { clientWidth, clientHeight } = this.element;
    return { x: clientWidth / 2, y: clientHeight / 2 };
  }

  private getArea(): HTMLElement {
    return this.element.firstElementChild as HTMLElement;
  }

  private place(camera: Camera): void {
    this.camera = camera;
    const { x, y, zoom } = camera;
    this.getArea().style.transform = `translate3d(${x}px, ${y}px, 0) scale(${zoom})`;
  }

  private fly(camera: Camera, milliseconds: number, arrived?: () => void): void {
    this.stop();
    const area = this.getArea();
    area.style.transition = `transform ${milliseconds}ms cubic-bezier(0.2, 0.6, 0.2, 1)`;
    this.place(camera);
    const endTimer = this.later(milliseconds, () => {
      this.endFlight();
      arrived?.();
    });
    this.endFlight = () => {
      endTimer();
      area.style.transition = "";
      this.endFlight = () => {};
    };
  }

  /** Ends the animation at its present place. */
  private stop(): void {
    const { a, e, f } = new DOMMatrix(getComputedStyle(this.getArea()).transform);
    this.endFlight();
    this.place({ x: e, y: f, zoom: a });
  }

  /** Moves the map with the next frame: several moves can come within one. */
  private schedule(camera: Camera): void {
    this.camera = camera;
    if (this.willMove) return;
    this.willMove = true;
    requestAnimationFrame(() => {
      this.willMove = false;
      if (!this.isClosed) this.place(this.camera);
    });
  }

  private onDown(event: PointerEvent): void {
    if (this.fingers.size === 0) {
      this.hasMoved = false;
      this.corner = this.element.getBoundingClientRect();
      this.stop();
    }
    this.fingers.set(event.pointerId, this.pointOf(event));
    this.takeHold();
  }

  private onMove(event: PointerEvent): void {
    if (!this.fingers.has(event.pointerId) || !this.grip) return;
    this.fingers.set(event.pointerId, this.pointOf(event));
    const { grip } = this;
    const now = this.measure();
    if (Math.hypot(now.x - grip.x, now.y - grip.y) > TREMBLE || this.fingers.size > 1) {
      if (!this.hasMoved) this.element.setPointerCapture(event.pointerId);
      this.hasMoved = true;
    }
    this.trail.push({ x: now.x, y: now.y, time: event.timeStamp });
    this.schedule(drag(grip.camera, grip, now, now.spread / grip.spread));
  }

  private onUp(event: PointerEvent): void {
    if (!this.fingers.delete(event.pointerId)) return;
    if (this.fingers.size > 0) this.takeHold();
    else this.glide(event.timeStamp);
  }

  /**
   * Drops a click at the end of a gesture: the player has moved the map, and did not mean what lay under the
   * finger. A key means what it is on.
   */
  private onClick(event: MouseEvent): void {
    if (this.hasMoved && event.detail > 0) event.stopPropagation();
  }

  private takeHold(): void {
    this.grip = { ...this.measure(), camera: this.camera };
    this.trail = [];
  }

  /** The middle of the fingers, and their distance. */
  private measure(): Point & { spread: number } {
    const [one, other] = [...this.fingers.values()];
    if (!one) return { x: 0, y: 0, spread: 1 };
    if (!other) return { ...one, spread: 1 };
    return {
      x: (one.x + other.x) / 2,
      y: (one.y + other.y) / 2,
      spread: Math.max(1, Math.hypot(one.x - other.x, one.y - other.y)),
    };
  }

  /** Lets a map that was pushed go on for a while. */
  private glide(now: number): void {
    const recent = this.trail.filter(({ time }) => now - time < MEMORY);
    const [first, last] = [recent[0], recent.at(-1)];
    if (!first || !last || last.time === first.time) return;
    const reach = GLIDE / 4 / (last.time - first.time);
    const push = { x: (last.x - first.x) * reach, y: (last.y - first.y) * reach };
    if (Math.hypot(push.x, push.y) > TREMBLE)
      this.fly(drag(this.camera, { x: 0, y: 0 }, push), GLIDE);
  }

  private onWheel(event: WheelEvent): void {
    event.preventDefault();
    this.corner = this.element.getBoundingClientRect();
    const point = this.pointOf(event);
    // A touchpad's pinch comes as a wheel with the control key, in small steps.
    const strength = event.ctrlKey ? 0.01 : 0.0015;
    this.schedule(drag(this.camera, point, point, Math.exp(-event.deltaY * strength)));
  }

  private onKey(event: KeyboardEvent): void {
    const middle = this.getMiddle();
    const arrow = ARROWS[event.key];
    const scale = KEY_ZOOMS[event.key];
    if (arrow) this.fly(drag(this.camera, { x: 0, y: 0 }, arrow), 250);
    else if (scale) this.fly(drag(this.camera, middle, middle, scale), 250);
    else return;
    event.preventDefault();
  }

  /** Brings what gets the focus into sight, for keyboards. */
  private onFocus({ target }: FocusEvent): void {
    if (target === this.element || !(target as HTMLElement).matches(":focus-visible")) return;
    const { left, top, width, height } = (target as HTMLElement).getBoundingClientRect();
    const frame = this.element.getBoundingClientRect();
    const from = { x: left + width / 2 - frame.left, y: top + height / 2 - frame.top };
    this.fly(drag(this.camera, from, this.getMiddle()), 250);
  }

  private pointOf({ clientX, clientY }: MouseEvent): Point {
    return { x: clientX - this.corner.x, y: clientY - this.corner.y };
  }
}
