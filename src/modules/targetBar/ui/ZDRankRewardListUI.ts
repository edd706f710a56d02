/*
 * Lays out a ranking of damage: rows on the left, the reward for the first place on the right, and
 * the player's own rank and damage in a line below. ZDSixKarmaBossRankComp extends it and fills
 * the list, the reward and the two value texts by their var names. The list is 108 high and a row
 * 35, so three rows, 105 in all, fit and a fourth would not.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { ZDRankRewardItem } from "../ZDRankRewardItem";

const text = { type: "Text", height: 30, valign: "middle", fontSize: 20, color: "#ffffff" } as const;
const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;

/** Who has done most damage to a boss, and what the first one gets for it. */
export class ZDRankRewardListUI extends layout(BaseView, { width: 490, height: 160, mouseThrough: true }, [
  {
    type: "Box",
    var: "goContent",
    width: 490,
    height: 160,
    mouseThrough: true,
    child: [
      {
        type: "Image",
        var: "bgImg",
        skin: "common/img_common_heidi.png",
        sizeGrid: "10,10,10,10",
        width: 490,
        height: 160,
      },
      {
        ...text,
        ...outlined,
        var: "txtLblReward",
        text: "伤害第一奖励",
        langCode: 1170001,
        x: 346,
        y: 6,
        width: 140,
        align: "center",
        color: "#ffd592",
      },
      { type: BaseItem, var: "itemReward", x: 370, y: 42 },
      { type: "List", var: "list", x: 12, y: 6, width: 324, height: 108, repeatX: 1, cell: ZDRankRewardItem },
      { ...text, ...outlined, var: "txtLabelMyRank", text: "我的排名:", langCode: 1170004, x: 18, y: 122, width: 90 },
      { ...text, ...outlined, var: "txtValueMyRank", x: 112, y: 122, width: 80, color: "#ffd592" },
      { ...text, ...outlined, var: "txtMyDamage", langCode: 1170003, x: 200, y: 122, width: 122, align: "right" },
    ],
  },
]) {}
