/*
 * Lays out a dialog about one item: picture, name and two rich-text lines at the top, then a
 * description, the ways to get the item and a box for a larger picture of it. It is a layout
 * without behaviour. Several nodes have no height or `y` here, because their place depends on
 * content that is known only when the dialog is filled.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { TITLE_COLOUR } from "../../itemTip/ui/tipNodes";

/**
 * Shared by the two lines beside the item; each adds its own `var` and `y`. The `as const` keeps
 * `type` a literal, which a spread into the layout would otherwise widen to string.
 */
const line = { type: "HTMLDivElement", x: 156, width: 420, height: 32, mouseEnabled: false } as const;

/**
 * `descPanel` has no height, and `getSourceImg`, `sourceList`, `modelShowBox` and `clickTxt` have
 * no `y`: the code that fills the dialog has to stack them below each other.
 */
export class PropAlertUI extends layout(BaseDialog, { width: 606, height: 600 }, [
  {
    type: "Image",
    var: "bgImage",
    skin: "common/img_common_tips02.png",
    sizeGrid: "90,50,50,50",
    width: 606,
    height: 600,
    mouseEnabled: true,
  },
  { type: "Image", var: "headImg", x: 7, y: 7, width: 592, height: 150 },
  { type: BaseItem, var: "item", x: 36, y: 36 },
  { type: "Text", var: "nameTxt", x: 156, y: 34, fontSize: 30, bold: true, stroke: 3, strokeColor: "#0a1416" },
  { ...line, var: "numTxt", y: 76 },
  { ...line, var: "levelTxt", y: 110 },
  {
    type: "Panel",
    var: "descPanel",
    x: 36,
    y: 174,
    width: 534,
    vScrollBarSkin: "",
    child: [{ type: "HTMLDivElement", var: "descTxt", width: 534, mouseEnabled: false }],
  },
  {
    type: "Image",
    var: "getSourceImg",
    skin: "common/img_tips_biaoti.png",
    x: 10,
    width: 585,
    height: 44,
    child: [
      {
        type: "Text",
        var: "getSourceTxt",
        text: "获取途径",
        x: 26,
        height: 44,
        valign: "middle",
        fontSize: 26,
        color: TITLE_COLOUR,
      },
    ],
  },
  { type: "List", var: "sourceList", x: 36, width: 534, height: 116, repeatX: 4, spaceX: 7 },
  {
    type: "Box",
    var: "modelShowBox",
    x: 53,
    width: 500,
    height: 460,
    mouseEnabled: false,
    child: [
      { type: "Image", skin: "tips/bj_tips_beijing.png", width: 500, height: 436 },
      { type: "Image", var: "modelShowImg", centerX: 0, centerY: -43, visible: false },
    ],
  },
  { ...dialogHint, var: "clickTxt", text: "点击空白处关闭", x: 103, width: 400, fontSize: 22 },
]) {}
