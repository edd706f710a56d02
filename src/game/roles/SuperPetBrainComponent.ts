/*
 * Switches a spirit animal between resting and walking. A rest ends in MOVE, either at once or
 * after the standing action has played; a walk heads for the next path node, and "moveOver" brings
 * the rest back. The "status" property can set the state from outside, and "spawnpoint" keeps the
 * node from which the next leg is looked up.
 */
import { RUN, STAND } from "../avatar/AvatarConst";
import { RoleComponent } from "../entity/RoleComponent";
import { MapUtils } from "../map/MapUtils";
import { LocomotorComponent } from "./LocomotorComponent";
import { IDLE, MOVE, NO_STATUS } from "./status";

const NOWHERE = -1;

/** Lets a spirit animal stroll from place to place. */
export class SuperPetBrainComponent extends RoleComponent {
  private state: number = NO_STATUS;
  /**
   * Looked up at construction, so the locomotor must be added to the role before this component;
   * without it walk does nothing.
   */
  private readonly mover = this.owner.getComponent(LocomotorComponent);

  override setup(): void {
    this.updateStatus();
    this.property.on("status", this, this.updateStatus);
  }

  override teardown(): void {
    this.property.off("status", this, this.updateStatus);
    this.goToState(NO_STATUS);
  }

  private updateStatus(): void {
    this.goToState(this.getProp("status") ?? NO_STATUS);
  }

  goToState(next: number): void {
    if (this.state === next) {
      // MOVE on top of MOVE picks a further node; any other repeated state is ignored.
      if (next === MOVE) this.walk();
      return;
    }
    this.owner.off("moveOver", this, this.resetState);
    this.state = next;
    if (next === IDLE) this.rest(Math.random() >= 0.5);
    else if (next === MOVE) this.beginWalk();
  }

  resetState(): void {
    this.goToState(IDLE);
  }

  private rest(pauses: boolean): void {
    const walk = (): void => {
      // The state may have changed while the action played, for instance by teardown, and then no
      // walk may begin.
      if (this.state === IDLE) this.goToState(MOVE);
    };
    const avatar = this.getProp("avatar");
    if (avatar && pauses) avatar.getActionTween(STAND).onComplete(walk).start();
    else walk();
  }

  private beginWalk(): void {
    this.getProp("avatar")?.playAction(RUN);
    this.owner.on("moveOver", this, this.resetState);
    this.walk();
  }

  private walk(): void {
    const { mover } = this;
    if (!mover) return;
    const known = this.getProp("spawnpoint") ?? NOWHERE;
    const node = known === NOWHERE ? MapUtils.nearbyPathNode(mover.currentCell(), false)[0] : known;
    const next = MapUtils.findNextPathNode(node);
    if (!next) {
      // Where no way leads on it always pauses: it would ask again without end.
      this.owner.off("moveOver", this, this.resetState);
      this.state = IDLE;
      this.rest(true);
      return;
    }
    // Stored on departure, not on arrival.
    this.property.set("spawnpoint", next[0]);
    mover.moveToCoordinate(next[1]);
  }
}
