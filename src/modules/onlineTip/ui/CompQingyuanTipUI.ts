/*
 * Lays out a card with two faces over one background, boxOnline with btnChat and tipSwitch, and
 * boxOpen with btnOpenQingyuan. It starts on the online face, with the other box and button
 * invisible, until the view switches them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose } from "../../common/ui/dialogParts";
import { CompHead } from "../../widgets/CompHead";
import { FloatingTip } from "../FloatingTip";

/**
 * Both buttons take their place from here, so only one may be visible at a time. The const
 * assertion keeps type the literal "Button" when this is spread below, where it would otherwise
 * widen to string.
 */
const button = {
  type: "Button",
  skin: "common/btn_common_huang.png",
  stateNum: 1,
  labelSize: 22,
  labelColors: "#382b25",
  x: 366,
  y: 86,
  width: 118,
  height: 46,
} as const;

/**
 * The buttons end at 86 + 46 = 132 and the checkbox at 102 + 32 = 134, so both fit the height of
 * 150 but would overrun the 114 of the other tips. They stand outside the boxes, so hiding a box
 * doesn't hide them.
 */
export class CompQingyuanTipUI extends layout(FloatingTip, { width: 508, height: 150, centerX: 0 }, [
  { type: "Image", skin: "left_top/img_zjm_shangxiantishi.png", width: 508, height: 150, mouseEnabled: true },
  {
    type: "Box",
    var: "boxOnline",
    width: 508,
    height: 114,
    child: [
      { type: CompHead, var: "compHead", x: 22, y: 26, scaleX: 0.75, scaleY: 0.75 },
      { type: "Text", var: "txtName", x: 126, y: 22, fontSize: 26, bold: true, color: "#ffd592" },
      { type: "Text", text: "你的情缘上线了", x: 126, y: 60, fontSize: 22, color: "#fff3d6" },
    ],
  },
  {
    type: "Box",
    var: "boxOpen",
    width: 508,
    height: 114,
    visible: false,
    child: [
      { type: "Text", var: "txtOpen", text: "情缘提醒", x: 40, y: 22, fontSize: 26, bold: true, color: "#ffd592" },
      { type: "Text", var: "txtFuncOpen", text: "缘分已至，快去看看吧~", x: 40, y: 60, fontSize: 22, color: "#fff3d6" },
    ],
  },
  { ...button, var: "btnChat", label: "打招呼" },
  { ...button, var: "btnOpenQingyuan", label: "前往", visible: false },
  {
    type: "CheckBox",
    var: "tipSwitch",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 126,
    y: 102,
    width: 32,
    height: 32,
    label: "本次登录不再提示",
    labelSize: 20,
    labelColors: "#d8dde4",
  },
  { ...dialogClose, var: "btnClose", x: 480, y: -16, width: 44, height: 44 },
]) {}
