/*
 * Lays out a dialog that sells a pack: a grid of rewards five to a row, a buy button, and beside
 * the button the old price with the saving. It holds positions and default texts but no behaviour,
 * so the code that uses it fills the nodes through their `var` names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The default texts must agree: 784 less 136 is the 648 on the button. `lineSpr` has neither skin
 * nor size, so it shows nothing until something is drawn into it. Title and hint are centred by
 * hand, 138 + 400 / 2 = 338 being half of 677.
 */
export class PackRechargeAlertUI extends layout(BaseDialog, { width: 677, height: 687 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "打包购买", langCode: 750001, x: 138, width: 400 },
  { ...dialogClose, x: 631, y: -12 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 38,
    y: 84,
    width: 601,
    height: 400,
  },
  {
    type: "Text",
    text: "奖励统计",
    langCode: 750002,
    y: 92,
    width: 677,
    align: "center",
    fontSize: 24,
    color: "#ffd592",
  },
  {
    type: "List",
    var: "list",
    x: 59,
    y: 129,
    width: 554,
    height: 347,
    repeatX: 5,
    spaceX: 13,
    spaceY: 13,
    vScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...goldButton, var: "buyBtn", label: "648元打包", langCode: 750004, x: 238, y: 532 },
  {
    type: "Box",
    var: "tipBox",
    x: 452,
    y: 549,
    child: [
      { type: "Text", var: "priceTxt", text: "原价784元", langCode: 750005, fontSize: 20, color: "#fffbcd" },
      { type: "Text", var: "discountTxt", text: "(省136元)", langCode: 750006, fontSize: 20, color: "#2be45c" },
      { type: "Sprite", var: "lineSpr", x: -2, y: 14 },
    ],
  },
  { type: "Text", var: "vipTex", y: 612, width: 677, align: "center", fontSize: 24 },
  { ...dialogHint, langCode: 750003, text: "点击空白区域关闭", x: 138, bottom: -44, width: 400 },
]) {}
