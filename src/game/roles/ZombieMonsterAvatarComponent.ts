/*
 * Gives a monster of the zombie game its clothes, size and facing, and enters its avatar in the
 * physics world after the base setup.
 */
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import type { Role } from "../entity/Role";
import { MonsterAvatarComponent } from "./MonsterAvatarComponent";

/** A zombie: a monster that bullets can hit. */
export class ZombieMonsterAvatarComponent extends MonsterAvatarComponent {
  constructor(owner: Role, layer: number) {
    super(owner, layer, true);
  }

  override setup(): void {
    super.setup();
    this.avatar.addToPhyWorld();
  }

  protected override dress(): void {
    this.avatar.clothes = this.getProp("exterior")?.[0] ?? 0;
    // A unit without facts, or with a unitScale of 0, keeps the scale 1.
    this.avatar.setScale(zombieFacts.monster(this.getOcc())?.unitScale || 1);
    this.avatar.direction = this.getProp("direction") ?? 0;
  }

  protected override get liesFlat(): boolean {
    return false;
  }
}
