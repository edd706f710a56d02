/*
 * Runs a grid of effects along the diagonal of the view. The table row brings the ids and, as
 * JSON, the layout; from these one runner is made for each place in the grid, with its own start
 * time and position. A frame handler then creates the effects when they are due, moves them and
 * ends them. The group raises "complete" and destroys itself once all runners have ended or the
 * layout's time is up.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { timer } from "../../engine/time/Timer";
import { Effect2dGroup, type EffectRow } from "./Effect2dGroup";
import { type AnyEffect, ParticlePool2D } from "./ParticlePool2D";

/** Distances in pixels, times in milliseconds, the angle in radians. */
interface Layout {
  readonly hNum: number;
  readonly vNum: number;
  readonly hDistance: number;
  /**
   * Pixels per millisecond, since it is multiplied by differences of timer.now.
   */
  readonly hSpeed: number;
  readonly vAngle: number;
  readonly vDistance: number;
  readonly time: number;
  readonly hRandom: number;
}

interface Runner {
  readonly index: number;
  readonly id: number;
  readonly creatTime: number;
  readonly startX: number;
  readonly startY: number;
  effect: AnyEffect | null;
  end: boolean;
}

/** Sends column after column of effects across the screen, from the top left to the bottom right. */
export class Effect2dRectangleRun extends Effect2dGroup {
  private layout: Layout | null = null;
  private runners: Runner[] = [];
  private start = 0;
  private angle = 0;

  protected onData({ childEffIds, data }: EffectRow): void {
    const [ids] = childEffIds;
    if (!ids || childEffIds.length !== 1) return;
    const layout = JSON.parse(data) as Layout;
    this.layout = layout;
    // The slope from the top left corner of the view to the bottom right one, fixed for the whole
    // run.
    this.angle = Math.atan(CommonConfig.viewHeight / CommonConfig.viewWidth);
    this.start = timer.now;
    const stepX = Math.sin(layout.vAngle) * layout.vDistance;
    const stepY = Math.cos(layout.vAngle) * layout.vDistance;
    // Milliseconds between columns: with hDistance 200 and hSpeed 0.5 it is 400, so column 2 sets
    // off 800 after the start.
    const wait = layout.hDistance / layout.hSpeed;
    for (let column = 0; column < layout.hNum; column++) {
      for (let row = 0; row < layout.vNum; row++) {
        // One draw serves both x and y, so a runner is only pushed back, up and to the left, never
        // forward.
        const away = Math.random() * layout.hRandom;
        this.runners.push({
          index: row,
          id: ids[Math.floor(Math.random() * ids.length)] ?? 0,
          creatTime: this.start + column * wait,
          startX: row * stepX - away,
          startY: row * stepY - away,
          effect: null,
          end: false,
        });
      }
    }
    timer.eachFrame(this, this.onUpdate);
  }

  protected override onDestroy(): void {
    timer.clear(this, this.onUpdate);
  }

  private onUpdate(): void {
    const { layout } = this;
    if (!layout) return;
    const { now } = timer;
    const isOver = now - this.start >= layout.time;
    if (!isOver) for (const runner of this.runners) this.move(runner, now, layout);
    if (!isOver && this.runners.some((runner) => !runner.end)) return;
    this.event("complete");
    this.destroy();
  }

  private move(runner: Runner, now: number, { hSpeed }: Layout): void {
    if (runner.end || now < runner.creatTime) return;
    if (!runner.effect) {
      // Created when first due, not in onData, so late columns cost nothing before their time. If
      // nothing could be loaded the runner still moves on and ends, so it can't hold up the group.
      runner.effect = ParticlePool2D.instance.loadParticleByID(runner.id, true, -1, true);
      if (runner.effect) this.addChild(runner.effect);
    }
    const way = hSpeed * (now - runner.creatTime);
    const x = runner.startX + Math.cos(this.angle) * way;
    const y = runner.startY + Math.sin(this.angle) * way;
    runner.effect?.pos(x, y);
    // A runner ends only when it is beyond both the right and the bottom edge.
    if (x <= CommonConfig.viewWidth || y <= CommonConfig.viewHeight) return;
    runner.end = true;
    runner.effect?.destroy();
  }
}
