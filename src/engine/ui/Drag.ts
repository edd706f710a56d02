import { Sprite } from "../display/Sprite";
import type { PointerInfo } from "../stage/PointerInfo";
import { Stage } from "../stage/Stage";
import type { Scroller } from "./Scroller";

/** A press that moves less than this, in both directions, is a tap. */
const SLOP = 5;
/** The speed of a throw is that of the finger's last moments. */
const SPEED_MS = 100;
const REST_MS = 50;

/** One press on content that scrolls: finds out which of the scrollers under the finger it moves. */
export class Drag {
  private static readonly running = new Map<number, Drag>();

  /** Every scroller under a press comes here, the innermost first. */
  static join(info: PointerInfo, scroller: Scroller): void {
    const drag = Drag.of(info);
    if (drag.claimed || scroller._held) return;
    drag.scrollers.push(scroller);
    if (!scroller._hold()) return;
    // The finger stopped the content; it did not mean what happened to be under it.
    Stage.instance.pointers.cancelClick(info.touchId);
  }

  /** A control that moves with the finger itself keeps the content around it still. */
  static claim(info: PointerInfo): void {
    Drag.of(info).claimed = true;
  }

  private static of(info: PointerInfo): Drag {
    const same = Drag.running.get(info.touchId);
    if (same?.pressed === info) return same;
    // Somebody may have kept the release of an earlier finger from the stage.
    for (const old of Drag.running.values()) if (old === same || !old.isDown) old.end(0);
    return new Drag(info);
  }

  private readonly scrollers: Scroller[] = [];
  private claimed = false;
  private taken: Scroller | null = null;
  /** Up to where the content has followed the finger. */
  private followed = 0;
  /** Where the finger was lately, for its speed. */
  private readonly track: { time: number; at: number }[] = [];

  private constructor(private readonly pressed: PointerInfo) {
    Drag.running.set(pressed.touchId, this);
    Stage.instance.on("mousemove", this, this.move);
    Stage.instance.on("mouseup", this, this.release);
  }

  private get isDown(): boolean {
    return Stage.instance.pointers.isPressed(this.pressed.touchId);
  }

  private move(info: PointerInfo): void {
    if (info.touchId !== this.pressed.touchId || this.claimed) return;
    if (!this.isDown) {
      this.end(0);
      return;
    }
    const across = info.stageX - this.pressed.stageX;
    const down = info.stageY - this.pressed.stageY;
    const axis = Math.abs(across) > Math.abs(down) ? "x" : "y";
    if (!this.taken && Math.abs(axis === "x" ? across : down) >= SLOP) this.take(axis, axis === "x" ? across : down);
    const scroller = this.taken;
    if (!scroller) return;
    const at = onArea(scroller, info);
    scroller._pull(this.followed - at);
    this.followed = at;
    this.track.push({ time: info.time, at });
  }

  /** The innermost scroller of the axis that has something to show there; at its end, the one around it. */
  private take(axis: "x" | "y", way: number): void {
    const able = this.scrollers.filter((scroller) => scroller.axis === axis && !scroller.area.destroyed);
    this.taken = able.find((scroller) => scroller._hasRoom(-way)) ?? able[0] ?? null;
    if (!this.taken) return;
    Stage.instance.pointers.cancelClick(this.pressed.touchId);
    for (const scroller of this.scrollers) if (scroller !== this.taken) scroller._letGo(0);
    const at = onArea(this.taken, this.pressed);
    this.followed = at + Math.sign(way) * SLOP;
    this.track.push({ time: this.pressed.time, at });
  }

  private release(info: PointerInfo): void {
    if (info.touchId === this.pressed.touchId) this.end(this.speed(info.time));
  }

  private speed(now: number): number {
    const last = this.track.at(-1);
    if (!last || now - last.time > REST_MS) return 0;
    // On a busy page the finger is seen more seldom than that.
    const first = this.track.findLast(({ time }) => last.time - time >= SPEED_MS) ?? this.track[0] ?? last;
    return last.time > first.time ? (first.at - last.at) / (last.time - first.time) : 0;
  }

  private end(speed: number): void {
    Drag.running.delete(this.pressed.touchId);
    Stage.instance.off("mousemove", this, this.move);
    Stage.instance.off("mouseup", this, this.release);
    if (this.taken) this.taken._letGo(speed);
    else for (const scroller of this.scrollers) scroller._letGo(0);
  }
}

/** The finger on the axis of the content, measured from outside: the content itself is moving. */
function onArea({ area, axis }: Scroller, { stageX, stageY }: PointerInfo): number {
  const around = area.parent;
  const point = around instanceof Sprite ? around.globalToLocal({ x: stageX, y: stageY }) : { x: stageX, y: stageY };
  return axis === "x" ? point.x / (area.scaleX || 1) : point.y / (area.scaleY || 1);
}
