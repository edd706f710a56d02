import type { PointLike } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import type { Component } from "../../engine/ui/Component";
import { Image } from "../../engine/ui/Image";

const MS_A_PIXEL = 6;
/** By pool: from peg to peg. */
const WAYS: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [
    [321, 131],
    [271, 189],
    [261, 250],
    [276, 316],
    [221, 379],
    [170, 439],
  ],
  [
    [321, 131],
    [314, 193],
    [321, 248],
    [274, 317],
    [259, 379],
    [274, 435],
  ],
  [
    [321, 131],
    [314, 193],
    [321, 248],
    [309, 319],
    [322, 378],
    [307, 438],
  ],
  [
    [365, 132],
    [374, 187],
    [362, 251],
    [378, 316],
    [360, 374],
    [378, 437],
  ],
  [
    [365, 132],
    [413, 190],
    [422, 250],
    [414, 318],
    [427, 378],
    [419, 439],
  ],
  [
    [365, 132],
    [412, 189],
    [426, 247],
    [410, 316],
    [461, 377],
    [515, 436],
  ],
];
const START = [342, 100] as const;
const SIZE = 36;
/** On each peg the ball gives way a little, flattened by the blow. */
const [BOUNCE_MS, BOUNCE, FLATTENED] = [90, 5, 0.25];

/** A ball that hops from peg to peg into a pool. */
class Ball extends Image {
  private hop = 0;
  private began = 0;

  constructor(
    private readonly way: readonly (readonly [x: number, y: number])[],
    private readonly landed: () => void,
  ) {
    super();
    this.skin = "yvpanzhenxiu/img_yqzx_baozhu.png";
    this.size(SIZE, SIZE);
    this.pos(START[0], START[1]);
    this.began = timer.now;
    timer.eachFrame(this, this.fall);
  }

  protected override onDestroy(): void {
    timer.clear(this, this.fall);
    super.onDestroy();
  }

  /** Each hop is a curve that rises a little before it falls. */
  private fall(): void {
    const [from, to] = [this.way[this.hop], this.way[this.hop + 1]];
    if (!from || !to) {
      this.destroy();
      this.landed();
      return;
    }
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const passed = timer.now - this.began - length * MS_A_PIXEL;
    const t = Math.min(1, 1 + passed / (length * MS_A_PIXEL));
    const peak = [(from[0] + to[0]) / 2, Math.min(from[1], to[1]) - length / 4] as const;
    const at = (axis: 0 | 1): number => (1 - t) ** 2 * from[axis] + 2 * (1 - t) * t * peak[axis] + t ** 2 * to[axis];
    this.pos(at(0), at(1));
    if (t < 1) return;
    const isLast = this.hop === this.way.length - 2;
    if (!isLast && passed < BOUNCE_MS) {
      const blow = Math.sin((Math.PI * passed) / BOUNCE_MS);
      this.x += Math.sign(to[0] - from[0]) * BOUNCE * blow;
      this.scaleY = 1 - FLATTENED * blow;
      return;
    }
    this.scaleY = 1;
    this.hop++;
    this.began = timer.now;
  }
}

/** Drops a ball into each of the pools, all at once. Whoever takes the balls away ends the show early. */
export function dropBalls(
  balls: Component,
  pools: readonly number[],
  landingOf: (pool: number) => PointLike,
  done: () => void,
): void {
  let falling = pools.length;
  const landed = (): void => {
    if (--falling === 0) done();
  };
  for (const pool of pools) {
    const { x, y } = landingOf(pool);
    balls.addChild(new Ball([START, ...(WAYS[pool - 1] ?? []), [x, y]], landed));
  }
}
