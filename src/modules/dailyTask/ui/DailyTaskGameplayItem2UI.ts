/*
 * Lays out the taller row for one activity: a picture on the left, name, time and state stacked
 * beside it, and three item slots with a button along the bottom.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Shared by the three slots, which differ only in name and x. They step by 66, at 338, 404 and
 * 470, so a fourth would start at 536 and run into the button at 542.
 */
const slot = { type: BaseItem, y: 122, scaleX: 0.6, scaleY: 0.6 } as const;

export class DailyTaskGameplayItem2UI extends layout(ItemRender<RowOf<"activity_all">>, { width: 664, height: 196 }, [
  {
    type: "Image",
    var: "bgSkin",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 664,
    height: 196,
  },
  { type: "Image", var: "picture", x: 14, y: 16, width: 306, height: 164 },
  { type: "Text", var: "nameTxt", x: 338, y: 20, width: 300, fontSize: 28, bold: true, color: "#ffd592" },
  { type: "Text", var: "timeTxt", x: 338, y: 58, width: 310, fontSize: 20, color: "#b8bfc9" },
  { type: "Text", var: "state", x: 338, y: 88, width: 310, fontSize: 22, bold: true, color: "#2be45c" },
  { ...slot, var: "item1", x: 338 },
  { ...slot, var: "item2", x: 404 },
  { ...slot, var: "item3", x: 470 },
  { ...goldButton, var: "goBtn", label: "前往", x: 542, y: 126, width: 108, height: 54, labelSize: 24 },
]) {}
