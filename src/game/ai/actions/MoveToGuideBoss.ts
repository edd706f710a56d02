/*
 * Plays the boss's entrance as a row of steps, one after the other: show the boss, push the role
 * off, turn it back, walk it to its old cell, wait for the walk to end. The steps hand each other
 * the boss, the deadline and the cell, so their order matters. The view goes to the boss first and
 * returns to the role with the push.
 */
import { timer } from "../../../engine/time/Timer";
import { WindowManager } from "../../../modules/core/WindowManager";
import type { Role } from "../../entity/Role";
import { GameCenter, GUIDE_BOSS } from "../../GameCenter";
import type { Cell } from "../../map/cells";
import { AvatarComponent } from "../../roles/AvatarComponent";
import { CombatComponent } from "../../roles/CombatComponent";
import { LocomotorComponent } from "../../roles/LocomotorComponent";
import { SHOW_STATUS } from "../../roles/status";
import { RUNNING, type Status, SUCCESS } from "../core/BehaviorNode";
import { Action } from "./Action";

const BOSS_COMES_WINDOW = 74;
const SHOW_MS = 100;
const PUSH = 300;
const OPAQUE = 0.9;
const KEEPS_OFF = 150;

/** The boss comes into view with a show. */
export function revealBoss(boss: Role): void {
  boss.property.set("status", SHOW_STATUS);
  boss.publish("visible", true);
}

/** The first boss makes an entrance: it appears, pushes the role away, and the role walks back to fight it. */
export class MoveToGuideBoss extends Action {
  /** Where the role stood before the push. */
  private static readonly cell: Cell = { x: 0, y: 0 };

  private readonly body = this.need(AvatarComponent);
  private readonly fighter = this.need(CombatComponent);
  private step = 0;
  private boss: Role | null = null;
  private deadline = 0;
  /**
   * A step answers true when it is done and false to be called again on the next update. At most
   * one step is finished per update, and passing the last one gives SUCCESS.
   */
  private readonly steps = [
    () => this.appear(),
    () => this.push(),
    () => this.turn(),
    () => this.goBack(),
    () => !this.mover.running,
  ];

  constructor(owner: Role) {
    super("MoveToBoss", owner);
  }

  protected override onEnter(): boolean {
    // Starts the show from the beginning when the action is entered again.
    this.step = 0;
    WindowManager.instance.open(BOSS_COMES_WINDOW);
    return true;
  }

  protected override onUpdate(): Status {
    if (this.steps[this.step]?.()) this.step++;
    return this.step === this.steps.length ? SUCCESS : RUNNING;
  }

  protected override onExit(): void {
    this.deadline = 0;
    this.boss = null;
    this.mover.stop();
  }

  private appear(): boolean {
    const boss = GameCenter.instance.getRoleByOcc(GUIDE_BOSS);
    // Waits here, update after update, until the boss is in the scene.
    if (!boss) return false;
    this.boss = boss;
    this.deadline = timer.now + SHOW_MS;
    revealBoss(boss);
    this.lookAt(boss, false);
    return true;
  }

  private push(): boolean {
    // Leaves the boss 100 ms in view before the push.
    if (timer.now < this.deadline) return false;
    // Must be noted before berepel() moves the role, because goBack() walks to this cell.
    this.mover.currentCell(MoveToGuideBoss.cell);
    const boss = this.boss?.property.get("avatar");
    if (boss) this.mover.berepel(boss.directionD8, PUSH);
    this.lookAt(this.owner, true);
    return true;
  }

  private turn(): boolean {
    // Turning has to wait until the push is over.
    if (this.body.berepelFlag) return false;
    const place = this.boss?.property.get("transform");
    if (place) this.mover.directionTo(place.x, place.y);
    this.mover.reqMove();
    return true;
  }

  private goBack(): boolean {
    // Goes on only above 0.9, so an alpha of 0.9 still waits; a missing boss or avatar counts as 0
    // and waits too.
    if ((this.boss?.property.get("avatar")?.alpha ?? 0) <= OPAQUE) return false;
    this.lookAt(this.owner, true);
    this.fighter.setTarget(this.boss);
    this.mover.moveToCoordinate(MoveToGuideBoss.cell, true, KEEPS_OFF);
    return true;
  }

  private lookAt(role: Role, glides: boolean): void {
    GameCenter.instance.world.publish("follow", role.getComponentByCls(LocomotorComponent), glides);
  }
}
