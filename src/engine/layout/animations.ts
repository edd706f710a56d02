/*
 * Plays timelines over the nodes of a layout view. `addAnimations` pairs each target number with a
 * built node and puts a `LayoutAnimation` on the view under the timeline's name. `play` notes the
 * start time and has the timer call `advance`, which turns elapsed time into a frame for `show`;
 * that writes the value from `valueAt` into each node. The frame comes from the clock, not from
 * counting calls, so a slow moment skips ahead.
 */
import { Easing } from "@tweenjs/tween.js";
import type { Sprite } from "../display/Sprite";
import { EventDispatcher } from "../events/EventDispatcher";
import { timer } from "../time/Timer";

export interface KeyFrame {
  readonly index: number;
  readonly value: number | string | boolean;
  /** Glides to the next key frame instead of jumping there. */
  readonly tween?: boolean;
  readonly tweenMethod?: string;
}

export interface AnimationData {
  readonly name: string;
  readonly id?: number;
  readonly frameRate: number;
  /** 1 plays on its own and for ever. */
  readonly action?: number;
  readonly nodes: readonly {
    /** The `compId` of the node that moves. */
    readonly target: number;
    readonly keyframes: Readonly<Record<string, readonly KeyFrame[]>>;
  }[];
}

interface Track {
  readonly target: Sprite;
  readonly property: string;
  readonly frames: readonly KeyFrame[];
}

const easings: Readonly<Record<string, (share: number) => number>> = {
  linearNone: Easing.Linear.None,
  linearIn: Easing.Linear.None,
  linearOut: Easing.Linear.None,
  quadIn: Easing.Quadratic.In,
  quadOut: Easing.Quadratic.Out,
  quadInOut: Easing.Quadratic.InOut,
  sineIn: Easing.Sinusoidal.In,
  sineOut: Easing.Sinusoidal.Out,
  backOut: Easing.Back.Out,
  bounceOut: Easing.Bounce.Out,
  elasticOut: Easing.Elastic.Out,
};

/** A timeline of a layout: moves properties of its nodes from key frame to key frame. Raises "complete" at its end. */
export class LayoutAnimation extends EventDispatcher {
  readonly length: number;
  private started = 0;
  private loop = false;

  constructor(
    private readonly view: Sprite,
    private readonly frameRate: number,
    private readonly tracks: readonly Track[],
  ) {
    super();
    // Takes the last key of each track, so keys must be in ascending order: tracks ending at 10
    // and 24 give 24. Without keys it is 0.
    this.length = Math.max(0, ...tracks.map((track) => track.frames.at(-1)?.index ?? 0));
  }

  play(loop = false): void {
    this.loop = loop;
    this.started = timer.now;
    this.show(0);
    timer.eachFrame(this, this.advance);
    this.view.once("undisplay", this, this.stop);
  }

  /**
   * Leaves the nodes where they stand and raises no "complete".
   */
  stop(): void {
    timer.clear(this, this.advance);
  }

  /** Puts all nodes where they stand at a frame, which may lie between two. */
  show(frame: number): void {
    for (const { target, property, frames } of this.tracks) {
      if (target.destroyed) continue;
      (target as unknown as Record<string, unknown>)[property] = valueAt(frames, frame);
    }
  }

  private advance(): void {
    const frame = ((timer.now - this.started) * this.frameRate) / 1000;
    if (frame < this.length || this.loop) {
      // With a length of 24, frame 30 shows frame 6. The check for 0 avoids a remainder of NaN.
      this.show(this.loop && this.length > 0 ? frame % this.length : frame);
      return;
    }
    // Stops before the event, so that a listener may call `play` again without its new run being
    // cleared here.
    this.stop();
    this.show(this.length);
    this.event("complete");
  }
}

/** Gives a view one field for each animation of its layout. */
export function addAnimations(view: Sprite, list: readonly AnimationData[], nodes: ReadonlyMap<number, Sprite>): void {
  for (const data of list) {
    const tracks = data.nodes.flatMap(({ target, keyframes }) => {
      const node = nodes.get(target);
      if (!node) console.error("animation:", data.name, "moves a node that is not there:", target);
      // A missing node costs only its own tracks; the others still play.
      return node ? Object.entries(keyframes).map(([property, frames]) => ({ target: node, property, frames })) : [];
    });
    const animation = new LayoutAnimation(view, data.frameRate, tracks);
    (view as unknown as Record<string, unknown>)[data.name] = animation;
    // Each "display" starts the loop again from frame 0.
    if (data.action === 1) view.on("display", animation, animation.play, [true]);
  }
}

/**
 * Before the first key its value holds, after the last key the last one. Between a tweened 10 at
 * frame 0 and 30 at frame 10, linear easing gives 20 at frame 5. Strings and booleans can't glide,
 * so they jump.
 */
function valueAt(frames: readonly KeyFrame[], frame: number): KeyFrame["value"] | undefined {
  const next = frames.findIndex((key) => key.index > frame);
  const from = frames[next < 0 ? frames.length - 1 : Math.max(0, next - 1)];
  const to = frames[next];
  if (!from || !to || !from.tween || frame < from.index) return from?.value;
  if (typeof from.value !== "number" || typeof to.value !== "number") return from.value;
  const ease = easings[from.tweenMethod ?? "linearNone"] ?? Easing.Linear.None;
  return from.value + (to.value - from.value) * ease((frame - from.index) / (to.index - from.index));
}
