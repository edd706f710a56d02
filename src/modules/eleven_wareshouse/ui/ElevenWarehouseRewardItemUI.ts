/*
 * Lays out one row of the reward dialog: the level's text, its items in a single line, and on the
 * right a claim button. The state image covers the same place as the button and has no skin here,
 * so the renderer must supply one.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

export class ElevenWarehouseRewardItemUI extends layout(ItemRender<number>, { width: 592, height: 164 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 592,
    height: 164,
  },
  { type: "HTMLDivElement", var: "nameTxt", x: 18, y: 12, width: 400, height: 32, mouseEnabled: false },
  {
    type: "List",
    var: "list",
    x: 18,
    y: 54,
    width: 400,
    height: 100,
    spaceX: 10,
    repeatY: 1,
    cell: BaseItem,
  },
  { ...goldButton, var: "rewardBtn", label: "领取", x: 428, y: 66, width: 148, height: 64 },
  { type: "Image", var: "stateImg", x: 432, y: 54, width: 140, height: 80 },
]) {}
