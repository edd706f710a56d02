/*
 * Draws a row of the openers' list: head, name, the ingots shown as an item, and a mark for the
 * luckiest. layout builds the base class from the description, and the names given as var become
 * the fields that setData fills.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { BaseItem } from "../item/BaseItem";
import { BOUND_INGOT } from "../player/currencies";
import { CompHead } from "../widgets/CompHead";
import type { Opener } from "./messages";

const [WIDTH, HEIGHT] = [480, 104];

/** Who has opened a packet, and what he got. */
export class RedBagOpenerItem extends layout(
  ItemRender<readonly [opener: Opener, isLuckiest: boolean]>,
  { width: WIDTH, height: HEIGHT },
  [
    { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
    { type: CompHead, var: "head", x: 14, y: 10, scaleX: 0.82, scaleY: 0.82 },
    {
      type: "Text",
      var: "nameTxt",
      x: 116,
      width: 200,
      height: HEIGHT,
      valign: "middle",
      fontSize: 24,
      color: "#fff3d6",
    },
    { type: BaseItem, var: "item", x: 382, y: 10, scaleX: 0.84, scaleY: 0.84 },
    { type: "Image", var: "luckImg", skin: "hongbao/img_lt_shouqizj.png", x: 286, y: 24, width: 90, height: 56 },
  ],
) {
  override setData(row: readonly [opener: Opener, isLuckiest: boolean] | null): void {
    super.setData(row);
    // Without a row there is nothing to take apart, and the destructuring below would throw.
    if (!row) return;
    const [[[name, occ, icon, frame, vip, vip2], , ingots], isLuckiest] = row;
    this.nameTxt.text = name;
    this.head.setHeadIcon(icon, occ);
    this.head.setHeadBg(frame);
    // Takes vip2 before vip, the reverse of their order in the role.
    this.head.setVip(vip2, vip);
    this.item.dataSource = [BOUND_INGOT, ingots, 0, null];
    // Set both ways, so a render that gets another row drops an old mark.
    this.luckImg.visible = isLuckiest;
  }
}
