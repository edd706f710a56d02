/*
 * Lays out the dialog for changing the piece at a position: the bag's fill, links to advancing and
 * dismantling with their red dots, and the list of pieces. The list and the empty notice share one
 * area.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { plain, rowGround } from "./parts";

/**
 * A text takes no taps by default, so the links switch them on.
 */
const link = { type: "Text", y: 88, fontSize: 24, color: "#2be45c", underline: true, mouseEnabled: true } as const;

/**
 * The notice starts at y 320, inside the list's span of 146 to 744, so it should be visible only
 * while the list has no rows.
 */
export class SixSectsEquipReplaceUI extends layout(BaseDialog, { width: 670, height: 800 }, [
  { ...dialogFrame, width: 670, height: 800 },
  { ...dialogTitle, text: "装备穿戴", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...plain, text: "容量：", x: 46, y: 88, fontSize: 24 },
  { ...plain, var: "sizeTxt", text: "1/30", x: 118, y: 88, fontSize: 24, color: "#ffffff" },
  { ...link, var: "forgeWayTxt", text: "前往进阶", x: 376 },
  { ...link, var: "resolveWayTxt", text: "前往分解", x: 516 },
  { ...redDot, var: "forgeRedDot", x: 466, y: 74 },
  { ...redDot, var: "resolveRedDot", x: 606, y: 74 },
  { ...rowGround, x: 40, y: 130, width: 590, height: 630 },
  { type: "Box", var: "listBox", x: 58, y: 146, width: 554, height: 598 },
  {
    type: "Box",
    var: "emptyBox",
    y: 320,
    width: 670,
    child: [
      { type: "Image", skin: "common/img_tips_zhuangbeikong.png", x: 265, width: 140, height: 140 },
      { ...plain, text: "暂无可用装备", y: 160, width: 670, align: "center", fontSize: 26 },
    ],
  },
  { ...dialogHint, x: 135, y: 820, width: 400 },
]) {}
