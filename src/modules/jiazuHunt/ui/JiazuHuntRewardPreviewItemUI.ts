/*
 * Lays out one row of the family_hunt_award table: a name, a box with a fixed caption, and the
 * items in a single line.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { ground, heading, label } from "../../jiazu/ui/guildParts";

/**
 * The item list is scaled by 0.8, so its width of 336 takes about 269 and it ends near x 484 of
 * the row's 562.
 */
export class JiazuHuntRewardPreviewItemUI extends layout(
  ItemRender<RowOf<"family_hunt_award">>,
  { width: 562, height: 128 },
  [
    { ...ground, width: 562, height: 128 },
    { ...heading, var: "txtName", x: 18, y: 14, width: 180, fontSize: 24 },
    { type: "Image", skin: "resources/icon/jiazu/1_0.png", x: 30, y: 48, width: 60, height: 56 },
    { ...label, text: "积分奖励", x: 100, y: 66, width: 100, fontSize: 20 },
    {
      type: "List",
      var: "listRewardScore",
      x: 215,
      y: 24,
      width: 336,
      height: 84,
      scaleX: 0.8,
      scaleY: 0.8,
      repeatY: 1,
      spaceX: 6,
      hScrollBarSkin: "",
      cell: BaseItem,
    },
  ],
) {}
