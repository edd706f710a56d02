/*
 * Adapts the figures of the level: those who fight never report that they lie flat, and those that
 * count are turned as the level's table says.
 */
import { MonsterAvatarComponent } from "../../game/roles/MonsterAvatarComponent";
import { NpcAvatarComponent } from "../../game/roles/NpcAvatarComponent";
import { QtmSceneCfg } from "../config/QtmSceneCfg";

/** Somebody who fights. */
export class QtmMonsterAvatarComponent extends MonsterAvatarComponent {
  protected override get liesFlat(): boolean {
    return false;
  }
}

/** Something that counts. */
export class QtmNpcAvatarComponent extends NpcAvatarComponent {
  protected override dress(): void {
    super.dress();
    // Set after the base class has dressed the figure. A direction of 0, or a missing row, leaves
    // the figure as it was.
    const direction = QtmSceneCfg.instance.getMonster(this.owner.id)?.direction ?? 0;
    if (direction > 0) this.avatar.directionD8 = direction;
  }
}
