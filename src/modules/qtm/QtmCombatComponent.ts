import { CombatComponent } from "../../game/roles/CombatComponent";
import { isInRange } from "../../game/roles/targets";

const [REACH, BOSS_REACH] = [64, 128];

/** One blow. Who wins is not decided by it: the numbers do that. */
export class QtmCombatComponent extends CombatComponent {
  /** How near one must come depends on whom one fights. */
  override isValidRange(_radius = -1): boolean {
    const { target } = this;
    return target !== null && isInRange(this.owner, target, target.property.get("bossType") === 1 ? BOSS_REACH : REACH);
  }

  /** The clash is settled when the blow has landed. */
  protected override reportCast(): void {}

  protected override isShownInWindow(): boolean {
    return false;
  }
}
