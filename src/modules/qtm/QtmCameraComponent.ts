import { Easing, Tween } from "../../engine/time/Tween";
import type { Cell } from "../../game/map/cells";
import type { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { CameraComponent } from "../../game/world/CameraComponent";

/** How far from the middle of the view the hero may walk. */
const BESIDE = 300;
/** How far below the middle he stands: all that he looks for is further up. */
const BELOW = 200;

/** The player may look around; as soon as the hero walks the view comes back to him. */
export class QtmCameraComponent extends CameraComponent {
  private hero: LocomotorComponent | null = null;
  /** Across the level; there he begins. */
  private middle = 0;
  private readonly start = { x: 0, y: 0 };
  private readonly spot = { x: 0, y: 0 };
  private readonly glideTo = new Tween(this.spot).easing(Easing.Quadratic.Out);

  override setup(): void {
    super.setup();
    this.owner.on("startDrag", this, this.startDrag);
    this.owner.on("moveDrag", this, this.moveDrag);
    this.owner.on("move", this, this.move);
  }

  override update(): void {
    if (!this.followed && this.hero?.running) this.follow(this.hero, true);
    super.update();
  }

  protected override follow(role: LocomotorComponent | null, glides = false, from: Cell | null = null): void {
    this.glideTo.stop();
    if (role && !this.hero) this.middle = role.transform.x;
    if (role) this.hero = role;
    super.follow(role, glides, from);
  }

  override destory(): void {
    this.glideTo.stop();
    this.hero = null;
  }

  /** All who stand beside each other stay in view, as long as the hero does. */
  protected override acrossFor(x: number): number {
    return Math.max(x - BESIDE, Math.min(x + BESIDE, this.middle));
  }

  protected override upFor(y: number): number {
    return y + BELOW;
  }

  private startDrag(): void {
    this.glideTo.stop();
    this.start.x = this.view.offsetX;
    this.start.y = this.view.offsetY;
  }

  /** The ground goes with the finger. */
  private moveDrag({ x, y }: Readonly<Cell>): void {
    this.followed = null;
    this.view.updateOffset(this.start.x - x, this.start.y + y);
  }

  /** Shows a place for a moment; without one the view stays where it is. */
  private move(place: Readonly<Cell> | null = null, ms = 0): void {
    this.glideTo.stop();
    if (!place) return;
    this.followed = null;
    this.spot.x = this.view.offsetX;
    this.spot.y = this.view.offsetY;
    this.glideTo
      .to({ x: this.acrossFor(place.x), y: place.y }, ms)
      .onUpdate(() => this.view.updateOffset(this.spot.x, this.spot.y))
      .start();
  }
}
