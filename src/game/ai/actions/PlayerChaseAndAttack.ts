/*
 * Each update checks cooldown, kind of selection, target and range in that order, and the first
 * check that decides ends it. A missing target is chosen again; if that fails, the role walks to
 * the last resort, a position that bossDungeonFacts may know, or gives up. The event heard between
 * entering and leaving makes the own role choose anew even while its target is still valid.
 */
import { GlobalData } from "../../../base/GlobalData";
import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import { WindowManager } from "../../../modules/core/WindowManager";
import type { Role } from "../../entity/Role";
import { GameCenter } from "../../GameCenter";
import { cellOf } from "../../map/cells";
import { FAILURE, RUNNING, type Status } from "../core/BehaviorNode";
import { ANY, FightAction, PLAYERS, TARGET_WINDOW } from "./FightAction";

const TRANSFORMED = "PLAYER_TONGLING_EndTime_UPDATE";

/** Follows a player wherever he goes: the chosen one, else the nearest enemy. */
export class PlayerChaseAndAttack extends FightAction {
  constructor(owner: Role) {
    super("PlayerChaseAndAttack", owner);
  }

  override dispose(): void {
    GlobalData.dispatcher.off(TRANSFORMED, this, this.chooseAgain);
  }

  protected override onEnter(): boolean {
    if (this.player.selectTargetType !== PLAYERS) return false;
    GlobalData.dispatcher.on(TRANSFORMED, this, this.chooseAgain);
    return true;
  }

  protected override onUpdate(): Status {
    const { fighter, mover } = this;
    if (fighter.isCooldown()) return this.because(1, RUNNING);
    if (this.player.selectTargetType !== PLAYERS) return this.because(2, FAILURE);
    // The choice is made only when the target has become invalid, so a nearer enemy doesn't draw
    // the role away from a valid one.
    if (!fighter.isValidTarget() && !this.choose()) return this.searchFarAway();
    if (fighter.isValidRange()) {
      this.strike();
      return this.because(6, RUNNING);
    }
    if (!mover.running) this.chase();
    return this.because(5, RUNNING);
  }

  protected override onExit(): void {
    this.letGo();
    this.dispose();
  }

  private choose(): boolean {
    const { selectTargetId } = this.player;
    // A definite id is looked up by itself; when it isn't found, no other player takes its place.
    const chosen = selectTargetId === ANY ? null : GameCenter.instance.getRoleTargetFromGroup(selectTargetId);
    return this.take(selectTargetId === ANY ? this.findPlayer() : chosen);
  }

  /** Boss scenes know where a player is who is out of sight. */
  private searchFarAway(): Status {
    const { selectTargetId } = this.player;
    const cell = selectTargetId === ANY ? null : bossDungeonFacts.palyerPos(selectTargetId);
    if (!cell) {
      WindowManager.instance.close(TARGET_WINDOW);
      // For ANY the selection stays on players, so the action can begin again once an enemy turns
      // up; a lost definite player is dropped for the hunt.
      if (selectTargetId !== ANY) this.player.hunt();
      return this.because(4, FAILURE);
    }
    if (!this.mover.running) this.mover.moveToCoordinate(cellOf(cell));
    return this.because(3, RUNNING);
  }

  private chooseAgain(): void {
    if (this.owner.isMaster()) this.choose();
  }
}
