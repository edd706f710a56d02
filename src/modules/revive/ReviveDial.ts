/*
 * Draws a countdown on parts that its owner supplies: a ring cut by a mask, a pointer on its edge
 * and a number of seconds. Each tick works out the time left from the server clock and the time of
 * death, so a dial started late shows the right state at once. When time is up it stops itself and
 * calls the owner back.
 */
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import type { FontClip } from "../../engine/text/FontClip";
import { timer } from "../../engine/time/Timer";
import type { Image } from "../../engine/ui/Image";
import { PlayerModel } from "../player/PlayerModel";

const RADIUS = 68;
const POINT_RADIUS = 70;
/**
 * Angles count clockwise from the right, so -90 is the top of the ring.
 */
const TOP = -90;

interface Parts {
  readonly lightCircle: Image;
  readonly pointImg: Image;
  readonly numClip: FontClip;
}

/** Runs the ring that shrinks until the role rises by itself. */
export class ReviveDial {
  private readonly mask = new Sprite();
  private time = 0;

  constructor(
    private readonly parts: Parts,
    private readonly centre: readonly [x: number, y: number],
    private readonly interval: number,
    private readonly over: () => void,
  ) {}

  start(reviveTime: number): void {
    this.time = reviveTime;
    this.parts.lightCircle.mask = this.mask;
    timer.every(this.interval, this, this.tick);
    // Draws at once instead of leaving the old picture for a whole interval.
    this.tick();
  }

  stop(): void {
    timer.clear(this, this.tick);
  }

  private tick(): void {
    // With a wait of 5000 and 2000 passed, 3000 is left: the ring has turned 0.4 * 360 = 144
    // degrees and the number is 3.
    const remaining = this.time + PlayerModel.instance.playerDeadTime - GlobalData.serverTime;
    if (remaining <= 0) {
      // Stops first, so that over runs once per start.
      this.stop();
      this.over();
      return;
    }
    const { lightCircle, pointImg, numClip } = this.parts;
    // A server clock slightly behind the time of death would give a negative angle, hence the
    // lower bound.
    const turned = Math.min(360, Math.max(0, (1 - remaining / this.time) * 360));
    const { graphics } = this.mask;
    graphics.clear();
    // The pie covers what is left, so the ring vanishes clockwise from the top.
    graphics.drawPie(lightCircle.width / 2, lightCircle.height / 2, RADIUS, TOP + turned, TOP + 360, "#ffffff");
    const [x, y] = this.centre;
    const angle = (turned * Math.PI) / 180;
    // y grows downwards: 0 degrees puts the pointer above the centre, 90 to its right.
    pointImg.pos(x + POINT_RADIUS * Math.sin(angle), y - POINT_RADIUS * Math.cos(angle));
    numClip.value = Math.ceil(remaining / 1000);
  }
}
