/*
 * Flies one shot of a volley up the river. The constructor picks its direction in the fan and puts
 * its picture on the foreground layer; move then carries it on until its range is used up and it
 * marks itself as gone. The owner has to call destroy, which gives the picture back to the pool.
 */
import type { Effect2D } from "../../base/animation/Effect2D";
import { GameCenter } from "../../game/GameCenter";
import { LayerComponent } from "../../game/world/LayerComponent";
import { ParticlePool2D } from "../effect2d/ParticlePool2D";
import type { Area } from "./areas";
import type { BulletInfo } from "./BulletInfo";

const [UPWARDS, FAN] = [-90, 6];
/** Where the pictures of a kind of shots lie; the direction follows. */
export const shotPath = (res: string): string => `resources/effect/shooting_game/bullet/${res}/std/std_`;

/** A shot up the river. Its area is all that it has passed on its last step. */
export class ShootingBullet {
  isGone = false;
  readonly hit = new Set<number>();
  private readonly picture: Effect2D;
  private readonly area = { x: 0, y: 0, width: 0, height: 0 };
  private readonly across: number;
  private flown = 0;

  constructor(
    readonly slot: BulletInfo,
    private readonly place: { x: number; y: number },
    index: number,
    total: number,
    private readonly moreRange: number,
  ) {
    // Spreads a volley evenly around straight up: one shot gets 0 degrees, two get -3 and 3, three
    // get -6, 0 and 6.
    const angle = (index - (total - 1) / 2) * FAN;
    // Pixels sideways for each pixel upwards, so all shots of a volley climb equally fast.
    this.across = Math.tan((angle * Math.PI) / 180);
    this.picture = ParticlePool2D.instance.loadParticle(shotPath(slot.kind.res), true);
    this.picture.rotation = UPWARDS + angle;
    GameCenter.instance.world.getComponent(LayerComponent)?.foregroundLayer.addChild(this.picture);
    // A step of 0 places picture and area before the first frame.
    this.moveBy(0);
  }

  get boundingArea(): Area {
    return this.area;
  }

  move(seconds: number): void {
    const step = this.slot.kind.speed * seconds;
    this.flown += step;
    this.moveBy(step);
    // Counts the climb alone, not the sideways way.
    if (this.flown > this.slot.kind.range + this.moreRange) this.isGone = true;
  }

  private moveBy(step: number): void {
    const [width, height] = this.slot.kind.size;
    this.place.x += this.across * step;
    this.place.y -= step;
    this.picture.pos(this.place.x, this.place.y);
    // Stretched down by the step, the area reaches back to the last place, so a fast shot can't
    // jump over a thin target between two frames.
    Object.assign(this.area, {
      x: this.place.x - width / 2,
      y: this.place.y - height / 2,
      width,
      height: height + step,
    });
  }

  destroy(): void {
    ParticlePool2D.instance.removeByEffGUID(this.picture.guid);
  }
}
