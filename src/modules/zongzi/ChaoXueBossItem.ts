/*
 * Adds to the framed boss the number of its layer and the lock text, and opens the cell once the
 * player's bornLev reaches the row's eraLevel.
 */
import type { RowOf } from "../../../content/table";
import { PlayerModel } from "../player/PlayerModel";
import { LairCell } from "./LairCell";

/** A layer of the holy domain. */
export class ChaoXueBossItem extends LairCell {
  override setData(row: RowOf<"scene_temple_boss"> | null): void {
    super.setData(row);
    if (!row) return;
    this.setOpen(PlayerModel.instance.bornLev >= row.eraLevel);
    this.zhuanjie_num.text = `${row.lockText}解锁`;
    this.csTxt.text = `第${row.level}层`;
  }
}
