import type { Effect2D } from "../../base/animation/Effect2D";
import { Tween } from "../../engine/time/Tween";
import type { Missile } from "../../modules/mini_game_unit2/facts";

const DEGREES = 180 / Math.PI;

interface Point {
  readonly x: number;
  readonly y: number;
}

/** A shot on its way. Its places have a y that runs up. */
export class Bullet {
  targetID = 0;
  /** The end of its flight, from when on it is tested; 0 before. */
  endCheckStart = 0;
  readonly tween: Tween<Bullet>;
  private readonly place = { x: 0, y: 0 };
  private shown: Point;
  private before: Point;

  constructor(
    private readonly sprite: Effect2D,
    readonly missile: Missile,
    readonly attackerId: number,
    readonly skillID: number,
    readonly skillSN: number,
    readonly startTime: number,
    start: Point,
  ) {
    this.place.x = start.x;
    this.place.y = start.y;
    this.shown = this.before = { ...this.place };
    this.tween = new Tween<Bullet>(this);
    this.show();
  }

  get id(): number {
    return this.sprite.guid;
  }

  get width(): number {
    return this.missile.width;
  }

  get height(): number {
    return this.missile.height;
  }

  get x(): number {
    return this.place.x;
  }

  set x(value: number) {
    this.place.x = value;
  }

  get y(): number {
    return this.place.y;
  }

  set y(value: number) {
    this.place.y = value;
  }

  get alpha(): number {
    return this.sprite.alpha;
  }

  set alpha(value: number) {
    this.sprite.alpha = value;
  }

  /** Where it was a step ago. */
  get previous(): Point {
    return this.before;
  }

  /** Whether it can touch somebody now. */
  get isTested(): boolean {
    const { hit_check } = this.missile;
    return hit_check > 1 || (hit_check === 1 && this.endCheckStart > 0);
  }

  isOver(now: number): boolean {
    const { live_time } = this.missile;
    return live_time > 0 && now - this.startTime > live_time;
  }

  /** Puts the picture where the bullet has come to. */
  show(): void {
    this.before = this.shown;
    this.shown = { ...this.place };
    this.sprite.pos(this.x, -this.y);
    const { missile, before } = this;
    if (missile.rotate_type === 1 && (before.x !== this.x || before.y !== this.y)) this.setBulletRotate(before, this);
  }

  setBulletRotate(from: Point, to: Point): void {
    this.sprite.rotation = Math.atan2(from.y - to.y, to.x - from.x) * DEGREES;
  }
}
