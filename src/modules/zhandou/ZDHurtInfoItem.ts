/*
 * Draws a line of the damage ranking in two ways: setData for a row of the list, showOwn for the
 * player's own standing.
 */
import { bigNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import { type RankedRow, ZDRoleInfoItemUI } from "./ui/ZDRoleInfoItemUI";

/** A player in the ranking of damage. */
export class ZDHurtInfoItem extends ZDRoleInfoItemUI {
  override setData(row: RankedRow | null): void {
    super.setData(row);
    if (!row) return;
    // Id, name and place come as one group, with the damage beside it.
    const [[id, name, place], damage] = row;
    this.nameTex.text = `${place}.${name}`;
    this.ownTex.text = bigNumToString(damage);
    // The player's own row stands out in gold.
    this.nameTex.color = this.ownTex.color = id === PlayerModel.instance.actorId ? "#ffd592" : "#ffffff";
  }

  /** The own place, also of who has none. */
  showOwn(row: RankedRow | undefined): void {
    this.nameTex.text = `我的排名：${row ? row[0][2] : "未上榜"}`;
    this.ownTex.text = row ? bigNumToString(row[1]) : "";
    this.nameTex.color = this.ownTex.color = "#ffd592";
  }
}
