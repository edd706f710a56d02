/*
 * Lays out the dialog for replacing a worn piece: title and close button, a line with the capacity
 * and two links, and a framed list beneath. The rows go into listBox, and emptyBox holds the
 * picture and text for an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { plain, rowGround } from "./parts";

const link = { type: "Text", y: 88, fontSize: 24, color: "#2be45c", underline: true, mouseEnabled: true } as const;

/**
 * listBox is 588 wide, the width of a BeastEquipReplaceItemUI row, and lies 10 inside the ground
 * at either side. emptyBox covers the same area, so the two are alternatives.
 */
export class BeastEquipReplaceUI extends layout(BaseDialog, { width: 660, height: 900 }, [
  { ...dialogFrame, width: 660, height: 900 },
  { ...dialogTitle, text: "装备替换", langCode: 187001, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...plain, text: "容量：", langCode: 187002, x: 40, y: 88, fontSize: 24 },
  { ...plain, var: "sizeTxt", text: "1/30", x: 112, y: 88, fontSize: 24, color: "#ffffff" },
  { ...link, var: "forgeWayTxt", text: "前往合成", langCode: 187003, x: 376 },
  { ...link, var: "resolveWayTxt", text: "前往分解", langCode: 187004, x: 516 },
  { ...redDot, var: "forgeRedDot", x: 466, y: 74 },
  { ...redDot, var: "resolveRedDot", x: 606, y: 74 },
  { ...rowGround, x: 26, y: 130, width: 608, height: 730 },
  { type: "Box", var: "listBox", x: 36, y: 142, width: 588, height: 706 },
  {
    type: "Box",
    var: "emptyBox",
    y: 360,
    width: 660,
    child: [
      { type: "Image", skin: "common/img_tips_zhuangbeikong.png", x: 260, width: 140, height: 140 },
      { ...plain, text: "暂无可用装备", langCode: 187005, y: 160, width: 660, align: "center", fontSize: 26 },
    ],
  },
  { ...dialogHint, x: 130, y: 920, width: 400 },
]) {}
