/*
 * Draws one row of a damage ranking: place and name on the left, the damage on the right. setData
 * gets a pair of rank and damage record, and marks the player's own row with a backdrop and a
 * golden colour by comparing ids.
 */
import { layout } from "../../engine/layout/layout";
import { bigNumToString } from "../common/numbers";
import { ItemRender } from "../core/ItemRender";
import type { Damage } from "../dungeon/messages";
import { PlayerModel } from "../player/PlayerModel";

const text = {
  type: "Text",
  y: 2,
  height: 30,
  valign: "middle",
  fontSize: 20,
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

export type Ranked = readonly [rank: number, damage: Damage];

/** A player in the ranking of damage. */
export class ZDRankRewardItem extends layout(ItemRender<Ranked>, { width: 316, height: 35 }, [
  {
    type: "Image",
    var: "imgMe",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "10,24,10,24",
    width: 316,
    height: 34,
  },
  { ...text, var: "txtName", x: 6, width: 200 },
  { ...text, var: "txtDamage", x: 200, width: 110, align: "right" },
]) {
  override setData(data: Ranked | null): void {
    super.setData(data);
    // For null, nothing below runs, so this method sets neither texts nor colours then.
    if (!data) return;
    const [rank, [id, name, damage]] = data;
    const isMe = id === PlayerModel.instance.actorId;
    this.imgMe.visible = isMe;
    this.txtName.text = `${rank}.${name}`;
    this.txtDamage.text = bigNumToString(damage);
    // Both colours are set each time, so a row used again for another player loses the golden
    // tint.
    this.txtName.color = this.txtDamage.color = isMe ? "#ffd592" : "#ffffff";
  }
}
