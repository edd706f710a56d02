import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { Tween, TweenGroup } from "../../engine/time/Tween";

const [RISES, FADES_AT] = [110, 180];
const FADED = 0.6;

export interface RisingWay<T, N extends Sprite> {
  readonly holder: Sprite;
  readonly make: () => N;
  readonly fill: (node: N, gain: T) => void;
  readonly from: readonly [x: number, y: number];
  /** The time between two gains, however many come at once; 0: its owner shows them one by one. */
  readonly everyMs: number;
  readonly ms: readonly [rise: number, fade: number];
}

/** What players gain rises over the world, one thing after the other, and fades. */
export class RisingGains<T, N extends Sprite = Sprite> {
  private queue: T[] = [];
  private readonly spare: N[] = [];
  private readonly tweens = new TweenGroup();
  private readonly rising = new Set<N>();

  constructor(private readonly way: RisingWay<T, N>) {}

  add(gains: readonly T[]): void {
    this.queue.push(...gains);
    if (this.way.everyMs > 0 && this.queue.length > 0) timer.every(this.way.everyMs, this, this.next);
  }

  next(): void {
    const gain = this.queue.shift();
    if (gain === undefined) {
      timer.clear(this, this.next);
      return;
    }
    const { holder, make, fill, from, ms } = this.way;
    const node = this.spare.pop() ?? make();
    fill(node, gain);
    node.alpha = 1;
    node.pos(...from);
    holder.addChild(node);
    this.rising.add(node);
    const [, y] = from;
    const fade = new Tween<Sprite>(node, this.tweens)
      .to({ y: y - FADES_AT, alpha: FADED }, ms[1])
      .onComplete(() => this.rest(node));
    new Tween<Sprite>(node, this.tweens)
      .to({ y: y - RISES }, ms[0])
      .onComplete(() => void fade.start())
      .start();
  }

  /** Ends all that is on its way, and what still waits. */
  stop(): void {
    timer.clear(this, this.next);
    this.queue = [];
    this.tweens.removeAll();
    for (const node of [...this.rising]) this.rest(node);
  }

  destroy(): void {
    this.stop();
    for (const node of this.spare.splice(0)) node.destroy();
  }

  private rest(node: N): void {
    this.rising.delete(node);
    node.removeSelf();
    this.spare.push(node);
  }
}
