import { BossListItem } from "../bossHome/BossListItem";
import { DungeonModel } from "../dungeon/DungeonModel";
import { ShengYuBossModel } from "./ShengYuBossModel";

/** A boss of the holy domain, as a whole row of its table. A dead one can't be chosen. */
export class ShengYuBossListItemItem extends BossListItem {
  override get bossId(): number {
    return this.data !== null && typeof this.data === "object" ? this.data[3] : 0;
  }

  override setSelected(value: boolean): void {
    if (value && !DungeonModel.instance.bosses.bossIsLive(this.bossId)) return;
    super.setSelected(value);
    if (value && this.bossId) ShengYuBossModel.instance.setSelectTarget(this.bossId, true);
  }
}
