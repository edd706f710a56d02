import { PlayerModel } from "../../../modules/player/PlayerModel";
import type { Role } from "../../entity/Role";
import { CombatComponent } from "../../roles/CombatComponent";
import { SkillComponent } from "../../roles/SkillComponent";
import { Action } from "./Action";

/** What a player has chosen to fight. */
export const NOTHING = 0;
export const MONSTERS = 1;
export const PLAYERS = 2;
export const NPCS = 3;
export const ANY = -1;

export const TARGET_WINDOW = 45;

/** Choosing a target, walking to it, striking it. */
export abstract class FightAction extends Action {
  protected readonly fighter = this.need(CombatComponent);
  protected readonly caster = this.need(SkillComponent);

  /** Asked anew each time: a login makes a new one. */
  protected get player(): PlayerModel {
    return PlayerModel.instance;
  }

  protected findMonster(radius: number, occ = 0, skipBossKind = -1): Role | undefined {
    const { x, y } = this.mover.transform;
    return this.center.findNearbyRole(x, y, radius, MONSTERS, occ, 0, skipBossKind);
  }

  /** However far away he is. */
  protected findPlayer(): Role | undefined {
    const { x, y } = this.mover.transform;
    return this.center.findNearbyRole(x, y, 0, PLAYERS);
  }

  /** Without a fitting role the old target is dropped. */
  protected take(role: Role | null | undefined): boolean {
    const fits = this.fighter.testTarget(role);
    this.fighter.setTarget(fits ? role : null);
    return fits;
  }

  /** Walks to the target, or strikes it from here. A walk that has begun is never aimed anew. */
  protected tryCombat(): void {
    if (this.fighter.isValidRange()) this.strike();
    else if (!this.mover.running) this.chase();
  }

  protected chase(): void {
    const place = this.fighter.target?.property.get("transform");
    if (place) this.mover.moveToAndRun(place.x, place.y);
  }

  protected strike(): void {
    this.mover.stop();
    this.fighter.combat(this.caster.selectSkill());
  }

  protected letGo(): void {
    this.mover.stop();
    this.fighter.setTarget(null);
  }
}
