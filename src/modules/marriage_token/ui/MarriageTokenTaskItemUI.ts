/*
 * Lays out one task row: award on the left, three lines of HTML text in the middle, button or
 * state picture on the right. The mask comes last and so covers all of it, the red dot included.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { plateText } from "../../ride/ui/pageParts";

const [WIDTH, HEIGHT] = [662, 158];
/**
 * The texts end at 140 + 320 = 460, short of the button at 482.
 */
const html = { type: "HTMLDivElement", x: 140, width: 320, mouseEnabled: false } as const;

/**
 * The mask picture takes the mouse over the full row, which keeps taps on a locked task from
 * reaching the button. Label and state picture are defaults that the row's data replaces.
 */
export class MarriageTokenTaskItemUI extends layout(ItemRender<RowOf<"pass_task">>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "marriageToken/img_renwu.png", width: WIDTH, height: HEIGHT },
  { type: BaseItem, var: "reward", x: 24, y: 29 },
  { ...html, var: "htmlTitle", y: 26, height: 34 },
  { ...html, var: "htmlDesc", y: 66, height: 30 },
  { ...html, var: "htmlProgress", y: 102, height: 30 },
  { ...goldButton, var: "btn_go", x: 482, y: 44, width: 160, height: 68, label: "领取" },
  {
    type: "Image",
    var: "imgComplete",
    skin: "common/img_common_yiwancheng.png",
    x: 494,
    y: 36,
    width: 140,
    height: 86,
  },
  { ...redDot, var: "rpImg", x: 626, y: 36 },
  {
    type: "Box",
    var: "maskBox",
    width: WIDTH,
    height: HEIGHT,
    child: [
      {
        type: "Image",
        var: "maskImg",
        skin: "marriageToken/img_zhezhao.png",
        width: WIDTH,
        height: HEIGHT,
        mouseEnabled: true,
      },
      { type: "Image", skin: "marriageToken/img_suo.png", x: 299, y: 16, width: 64, height: 64 },
      { ...plateText, var: "maskTxt", text: "激活情缘金令后开启", y: 88, width: WIDTH, height: 40, fontSize: 24 },
    ],
  },
]) {}
