/*
 * Lays a list of one column over the whole view and, in the same space, a box to be shown when
 * there are no rows. The list is tied to all four edges and follows the view's size, while the box
 * keeps its size and stays near the middle.
 */
import { layout } from "../../../engine/layout/layout";
import { View } from "../../../engine/ui/Box";

export class ClaimListUI extends layout(View, { width: 660, height: 800 }, [
  { type: "List", var: "list", left: 0, right: 0, top: 0, bottom: 0, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
  {
    type: "Box",
    var: "emptyBox",
    centerX: 0,
    centerY: -20,
    width: 400,
    height: 190,
    visible: false,
    child: [
      { type: "Image", skin: "common/icon_claim_empty.png", x: 130, width: 140, height: 140, alpha: 0.7 },
      {
        type: "Text",
        var: "emptyTxt",
        text: "暂无可领取的奖励",
        y: 152,
        width: 400,
        align: "center",
        fontSize: 26,
        color: "#b8bfc9",
      },
    ],
  },
]) {}
