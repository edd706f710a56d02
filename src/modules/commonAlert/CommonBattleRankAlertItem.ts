import { bigNumToString } from "../common/numbers";
import type { BattleRankRow } from "./openAlert";
import { CommonBattleRankAlertItemUI } from "./ui/CommonBattleRankAlertItemUI";

/** What one player has done in a fight; the first is its hero. */
export class CommonBattleRankAlertItem extends CommonBattleRankAlertItemUI {
  override setData(row: BattleRankRow | null): void {
    super.setData(row);
    if (!row) return;
    this.iconImg.visible = row.rank === 1;
    this.txtRank.text = `${row.rank}`;
    this.txtName.text = row.name;
    this.txtDamage.text = bigNumToString(row.damage);
  }
}
