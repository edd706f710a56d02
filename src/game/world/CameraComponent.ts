import { Sprite } from "../../engine/display/Sprite";
import { Camera } from "../../engine/scene/Camera";
import { Easing, Tween } from "../../engine/time/Tween";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import type { Cell } from "../map/cells";
import { ViewBounds } from "../map/ViewBounds";
import type { LocomotorComponent } from "../roles/LocomotorComponent";

const GLIDE_MS = 500;

/** Looks at the role that it follows, as far as the map allows. */
export class CameraComponent extends EntityComponent {
  /** All that stands in the world. */
  readonly sprite = new Sprite();
  readonly view = new ViewBounds();
  private readonly camera: Camera;
  protected followed: LocomotorComponent | null = null;
  /** 1 while the camera is where it was, 0 when it has come to the role. */
  lag = 0;
  private lagX = 0;
  private lagY = 0;
  private shakeEnd = 0;
  private shakePeriod = 1;
  private strength = 0;
  private readonly glide = new Tween(this as { lag: number }).easing(Easing.Quadratic.Out);

  constructor(owner: Entity, viewWidth: number, viewHeight: number) {
    super(owner);
    this.sprite.name = "world";
    this.sprite.mouseThrough = true;
    this.camera = new Camera(viewWidth, viewHeight);
    this.camera.attach(this.sprite);
    this.view.viewport = { width: viewWidth, height: viewHeight };
  }

  override setup(): void {
    this.owner.on("follow", this, this.follow);
    this.owner.on("shakeCamera", this, this.shakeCamera);
    this.owner.on("stageResize", this, this.resize);
  }

  /** Lets another layer move with the world. */
  attach(layer: Sprite): void {
    this.camera.attach(layer);
  }

  override update(): void {
    const place = this.followed?.transform;
    if (place) {
      const [x, y] = [this.acrossFor(place.x), this.upFor(place.y)];
      this.view.updateOffset(x + this.lagX * this.lag, y + this.lagY * this.lag);
    }
    const { offsetX, offsetY, zoom } = this.view;
    const left = this.shakeEnd - performance.now();
    const shake = left > 0 ? Math.sin((left / this.shakePeriod) * Math.PI * 2) * this.strength : 0;
    this.camera.lookAt(offsetX, -offsetY + shake, zoom);
  }

  /** Where across the world to look, to see somebody there. */
  protected acrossFor(x: number): number {
    return x;
  }

  protected upFor(y: number): number {
    return y;
  }

  /** Where a point of the world is on the screen; its y runs up. */
  getUIPos({ x, y }: Cell, out: Cell = { x: 0, y: 0 }): Cell {
    const place = this.camera.toStage(x, -y);
    out.x = place.x;
    out.y = place.y;
    return out;
  }

  /** Where a point of the screen is in the world; its y runs down. */
  toWorld(x: number, y: number): Cell {
    return this.camera.toWorld(x, y);
  }

  protected follow(role: LocomotorComponent | null, glides = false, from: Cell | null = null): void {
    this.followed = role;
    this.glide.stop();
    this.lag = 0;
    if (!role || (!glides && !from)) return;
    const [x, y] = [this.acrossFor(role.transform.x), this.upFor(role.transform.y)];
    this.lagX = (from ? from.x : this.view.offsetX) - x;
    this.lagY = (from ? from.y : this.view.offsetY) - y;
    this.lag = 1;
    this.glide.to({ lag: 0 }, GLIDE_MS).start();
  }

  private shakeCamera(_on: boolean, strength: number, [length = 0, period = 60]: readonly number[]): void {
    this.shakeEnd = performance.now() + length;
    this.shakePeriod = period || 60;
    this.strength = strength || 4;
  }

  private resize(width: number, height: number): void {
    this.camera.width = width;
    this.camera.height = height;
    this.view.viewport = { width, height };
  }
}
