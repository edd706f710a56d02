import { PlayerListItem } from "../bossHome/PlayerListItem";
import { ShengYuBossModel } from "./ShengYuBossModel";

/** A player in the holy domain; the role goes for whom the player chooses. */
export class ShengYuBossPlayerListItemItem extends PlayerListItem {
  override setSelected(value: boolean): void {
    const before = this.selected;
    super.setSelected(value);
    const id = this.data?.[0] ?? 0;
    if (value && this.selected && !before && id) ShengYuBossModel.instance.setSelectTarget(id, false);
  }
}
