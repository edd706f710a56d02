import type { PointLike, Sprite } from "../display/Sprite";

/** Looks at a place of the world: shifts all that belongs to it by the same whole pixels. */
export class Camera {
  private readonly views: Sprite[] = [];
  private _x = 0;
  private _y = 0;
  private zoom = 1;

  constructor(
    /** What the camera sees, in pixels of the stage. */
    public width: number,
    public height: number,
  ) {}

  /** The place in the middle of the picture. */
  get x(): number {
    return this._x;
  }

  get y(): number {
    return this._y;
  }

  /** Lets a view follow the camera from now on. */
  attach(...views: Sprite[]): void {
    for (const view of views) view._drawApart();
    this.views.push(...views);
    this.apply();
  }

  lookAt(x: number, y: number, zoom = 1): void {
    if (this._x === x && this._y === y && this.zoom === zoom) return;
    this._x = x;
    this._y = y;
    this.zoom = zoom;
    this.apply();
  }

  toWorld(stageX: number, stageY: number): PointLike {
    return { x: (stageX - this.offsetX) / this.zoom, y: (stageY - this.offsetY) / this.zoom };
  }

  toStage(worldX: number, worldY: number): PointLike {
    return { x: worldX * this.zoom + this.offsetX, y: worldY * this.zoom + this.offsetY };
  }

  private get offsetX(): number {
    return Math.round(this.width / 2 - this._x * this.zoom);
  }

  private get offsetY(): number {
    return Math.round(this.height / 2 - this._y * this.zoom);
  }

  private apply(): void {
    for (const view of this.views) {
      view.pos(this.offsetX, this.offsetY);
      view.scale(this.zoom, this.zoom);
    }
  }
}
