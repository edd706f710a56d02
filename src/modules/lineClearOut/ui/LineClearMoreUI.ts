/*
 * Lays out a dialog with a title, a close button and a scrolling column of advice, and the single
 * row that such a column repeats: a picture, a wrapped text and a button. Neither class has logic
 * of its own; the parts with a `var` name are there for other code to fill and to listen to.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";

/**
 * Read by place. The icon and the text are both strings, so swapping them would still pass the
 * type check.
 */
export type Advice = readonly [funcId: number, icon: string, text: string];

export class LineClearMoreItemUI extends layout(ItemRender<Advice>, { width: 555, height: 113 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 555,
    height: 113,
  },
  { type: "Image", var: "img", x: 16, y: 14, width: 86, height: 86 },
  {
    type: "Text",
    var: "des",
    text: "获取，升级经验灵宝获得更多经验加成",
    x: 120,
    width: 247,
    height: 113,
    valign: "middle",
    fontSize: 20,
    leading: 6,
    wordWrap: true,
    color: "#b8bfc9",
  },
  { ...goldButton, var: "btn", label: "前往", x: 384, y: 24, width: 150, height: 64 },
]) {}

/**
 * Rows are 113 high with gaps of 8, so three take 355 of the list's 430 and a fourth begins at
 * 363, partly visible.
 */
export class LineClearMoreUI extends layout(BaseDialog, { width: 720, height: 559 }, [
  { ...dialogFrame, x: 40, width: 640, height: 559 },
  { ...dialogClose, x: 634, y: -12 },
  {
    type: "Text",
    var: "titleTex",
    text: "经验加成",
    y: 24,
    width: 720,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#fbe6b4",
  },
  { type: "List", var: "list", x: 82, y: 100, width: 555, height: 430, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, bottom: -44, width: 400 },
]) {}
