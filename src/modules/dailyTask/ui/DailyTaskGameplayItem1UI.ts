/*
 * Lays out the row for one mode of play: icon on the left, name above state in the middle, button
 * on the right. The names given as var are those by which a derived class reaches the parts. The
 * button is centred in height, 30 + 66 + 30 = 126, and the red dot sits on its upper right corner.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

export class DailyTaskGameplayItem1UI extends layout(ItemRender<RowOf<"daily_mode">>, { width: 664, height: 126 }, [
  {
    type: "Image",
    var: "bgSkin",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 664,
    height: 126,
  },
  { type: "Image", var: "iconImg", x: 22, y: 19, width: 88, height: 88 },
  { type: "Text", var: "tname", x: 132, y: 26, width: 330, fontSize: 28, bold: true, color: "#ffd592" },
  { type: "Text", var: "state", text: "可领取", x: 132, y: 74, width: 330, fontSize: 22, color: "#b8bfc9" },
  { ...jadeButton, var: "goBtn", label: "前往", x: 480, y: 30, width: 160, height: 66 },
  { ...redDot, var: "redpoint", x: 628, y: 20 },
]) {}
