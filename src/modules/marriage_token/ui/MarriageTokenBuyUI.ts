/*
 * Lays out the dialog for buying levels: a counter between two step buttons, the rewards those
 * levels bring, the cost and the button.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { plateText } from "../../ride/ui/pageParts";

const line = { ...plateText, x: 60, width: 520, height: 40, fontSize: 24 } as const;
/**
 * The buttons are 64 high from 138 and the counter plate 56 high from 142, so both have their
 * middle at 170. Across, 160 to 224, 236 to 404 and 416 to 480 leave gaps of 12 and stay centred
 * on 320; moving one part means moving the others.
 */
const step = { type: "Button", stateNum: 1, y: 138, width: 64, height: 64 } as const;

export class MarriageTokenBuyUI extends layout(BaseDialog, { width: 640, height: 700 }, [
  { ...dialogFrame, width: 640, height: 700 },
  { ...dialogTitle, text: "购买等级", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...line, var: "txtLevel", y: 86, color: "#ffd592" },
  { ...step, var: "btnLess", skin: "marriageToken/btn_jian.png", x: 160 },
  { type: "Image", skin: "common/img_common_heidi.png", x: 236, y: 142, width: 168, height: 56 },
  { ...line, var: "txtCount", x: 236, y: 142, width: 168, height: 56, fontSize: 34 },
  { ...step, var: "btnMore", skin: "marriageToken/btn_jia.png", x: 416 },
  { ...line, text: "升级可领", y: 216, fontSize: 22, color: "#b8bfc9" },
  { type: "Box", var: "boxList", x: 52, y: 266, width: 536, height: 212 },
  { type: "Image", var: "iconCost", x: 240, y: 508, width: 44, height: 44 },
  { ...line, var: "txtCost", x: 290, y: 510, width: 200, align: "left", fontSize: 28 },
  { ...goldButton, var: "btnBuy", x: 220, y: 582, label: "购买" },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 722, width: 400 },
]) {}
