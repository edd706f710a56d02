import type { Sprite } from "../display/Sprite";
import { EventDispatcher } from "../events/EventDispatcher";
import type { PointerInfo } from "../stage/PointerInfo";
import { timer } from "../time/Timer";
import { Drag } from "./Drag";

interface Motion {
  readonly start: number;
  readonly duration: number;
  /** The position after some milliseconds. */
  readonly path: (time: number) => number;
  /** Bounces back when it leaves the range. */
  readonly thrown: boolean;
}

/** A throw loses speed in proportion to it, and a little more, so that it ends crisply. */
const FRICTION_MS = 400;
const LEAST_SPEED = 0.1;
const MOST_SPEED = 8;
const WHEEL_MS = 120;
/** A spring of this strength is back within 2 % after one unit of time. */
const SPRING = 5.8;

/**
 * Moves content along one axis: under a finger, thrown, by the wheel or by code. Raises "change" whenever the position
 * is another one; at rest it does nothing.
 */
export class Scroller extends EventDispatcher {
  /** How far the content can be pulled over its ends; 0 stops it hard. */
  elasticDistance = 50;
  /** Milliseconds in which it comes back from there. */
  elasticBackTime = 200;
  /** Follows the finger and the wheel. */
  draggable = true;
  private position = 0;
  private range = 0;
  private motion: Motion | null = null;
  /** @internal A finger is on the content. */
  _held = false;
  /** The finger has moved the content, or has stopped it: whatever lies under it isn't meant. */
  private moved = false;
  /** Where the finger would have pulled the content without any resistance. */
  private pulled = 0;
  private wheelTarget = 0;
  private wheeled = 0;

  constructor(
    /** The node on which the finger drags. */
    readonly area: Sprite,
    readonly axis: "x" | "y",
    /** Brings the range up to date before somebody reads it. */
    private readonly settle: () => void = () => {},
  ) {
    super();
    area.on("mousedown", this, this.press);
    area.on("mousewheel", this, this.wheel);
  }

  /** The scroll position in pixels; writing stops every motion and stays within the range. */
  get value(): number {
    return this.position;
  }

  set value(value: number) {
    this.settle();
    this.stop();
    this.pulled = this.inRange(value);
    this.moveTo(this.pulled);
  }

  /** The last scroll position. */
  get max(): number {
    this.settle();
    return this.range;
  }

  set max(value: number) {
    this.settle();
    this._setRange(value);
  }

  /** Moves, by itself or with a finger. */
  get busy(): boolean {
    return this.moved || this.motion !== null;
  }

  glideTo(value: number, duration: number): void {
    this.settle();
    const from = this.position;
    const way = this.inRange(value) - from;
    if (way === 0 || duration <= 0) this.value = value;
    else this.run(duration, (time) => from + way * (1 - (1 - time / duration) ** 3));
  }

  stop(): void {
    this.motion = null;
    timer.clear(this, this.step);
  }

  destroy(): void {
    this.stop();
    timer.clearOwner(this);
    this.area.off("mousedown", this, this.press);
    this.area.off("mousewheel", this, this.wheel);
    this.offAll();
  }

  /** @internal Sets the range as the owner has measured it. */
  _setRange(value: number): void {
    this.range = Math.max(0, value);
    if (!this.busy) this.moveTo(this.inRange(this.position));
  }

  /** @internal Something is out of sight now. */
  get _scrolls(): boolean {
    return this.range > 0 || this.position !== 0;
  }

  /** @internal Whether a move of the position by this much would show anything new. */
  _hasRoom(by: number): boolean {
    return by < 0 ? this.position > 0 : this.position < this.range;
  }

  /** @internal A finger takes the content; true when that stopped a motion. */
  _hold(): boolean {
    this._held = true;
    this.moved = this.motion !== null;
    this.pulled = this.fingerPlace();
    this.stop();
    return this.moved;
  }

  /** @internal The content follows the finger, slower and slower beyond its ends. */
  _pull(by: number): void {
    if (!this.moved) this.pulled = this.fingerPlace();
    this.moved = true;
    this.pulled += by;
    const edge = this.inRange(this.pulled);
    const over = this.pulled - edge;
    const most = this.elasticDistance;
    this.moveTo(most > 0 ? edge + (over * most) / (Math.abs(over) + most) : edge);
    if (most <= 0) this.pulled = edge;
  }

  /** @internal The finger is off, with a speed in pixels per millisecond. */
  _letGo(speed: number): void {
    this._held = false;
    this.moved = false;
    const edge = this.inRange(this.position);
    if (this.position !== edge) this.springTo(edge, this.position - edge, 0);
    else if (Math.abs(speed) > LEAST_SPEED) this.fling(Math.max(-MOST_SPEED, Math.min(MOST_SPEED, speed)));
  }

  private press(info: PointerInfo): void {
    if (this.draggable && this.max > 0) Drag.join(info, this);
  }

  private wheel(info: PointerInfo): void {
    if (!this.draggable || this.max === 0 || !this._hasRoom(info.delta)) return;
    if (this.axis === "y") {
      info.stopPropagation();
      this.turn(info.delta);
      return;
    }
    // The wheel moves a row of things only when nothing around it scrolls up and down.
    this.wheeled += info.delta;
    timer.callLater(this, this.turnAside, [info]);
  }

  private turnAside(info: PointerInfo): void {
    const by = this.wheeled;
    this.wheeled = 0;
    if (info.isStopped) return;
    info.stopPropagation();
    this.turn(by);
  }

  private turn(by: number): void {
    this.wheelTarget = this.inRange((this.motion ? this.wheelTarget : this.position) + by);
    this.glideTo(this.wheelTarget, WHEEL_MS);
  }

  private fling(speed: number): void {
    const from = this.position;
    const drag = Math.sign(speed) * LEAST_SPEED;
    const duration = FRICTION_MS * Math.log(1 + speed / drag);
    const path = (time: number): number =>
      from + (speed + drag) * FRICTION_MS * (1 - Math.exp(-time / FRICTION_MS)) - drag * time;
    this.run(duration, path, true);
  }

  /** Comes to rest at an end, from beyond it or with the speed of a throw. */
  private springTo(edge: number, over: number, speed: number): void {
    const duration = this.elasticBackTime * (speed === 0 ? 1 : 2);
    if (this.elasticDistance <= 0 || duration < 1) {
      this.stop();
      this.moveTo(edge);
      return;
    }
    const strength = SPRING / duration;
    const most = this.elasticDistance * strength * Math.E;
    const start = Math.max(-most, Math.min(most, speed));
    const path = (time: number): number =>
      edge + (over + (start + over * strength) * time) * Math.exp(-strength * time);
    this.run(duration, path);
  }

  private run(duration: number, path: (time: number) => number, thrown = false): void {
    this.motion = { start: timer.now, duration, path, thrown };
    if (!timer.has(this, this.step)) timer.eachFrame(this, this.step);
  }

  private step(): void {
    const motion = this.motion;
    if (!motion) return;
    const time = timer.now - motion.start;
    if (time >= motion.duration) {
      this.stop();
      this.moveTo(this.inRange(motion.path(motion.duration)));
      return;
    }
    const to = motion.path(time);
    const edge = this.inRange(to);
    if (!motion.thrown || to === edge) {
      this.moveTo(to);
      return;
    }
    this.moveTo(edge);
    this.springTo(edge, 0, to - motion.path(time - 1));
  }

  /** Where a finger would have to be to hold the content as it stands now, perhaps beyond its end. */
  private fingerPlace(): number {
    const edge = this.inRange(this.position);
    const over = this.position - edge;
    const most = this.elasticDistance;
    return Math.abs(over) < most ? edge + (over * most) / (most - Math.abs(over)) : this.position;
  }

  private inRange(value: number): number {
    return Math.max(0, Math.min(this.range, value));
  }

  private moveTo(position: number): void {
    if (this.position === position) return;
    this.position = position;
    this.event("change");
  }
}
