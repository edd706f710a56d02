/*
 * Lays out the guild invitation with a background, an icon, two lines of text and the two buttons
 * that the view reaches as btnJoin and btnClose.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, goldButton } from "../../common/ui/dialogParts";
import { FloatingTip } from "../FloatingTip";

/**
 * No vertical position is given, since rise sets bottom. The close button overhangs the corner:
 * 480 + 44 = 524, which is 16 past the width of 508, and y is -16.
 */
export class CompOnlineTipJiazuUI extends layout(FloatingTip, { width: 508, height: 114, centerX: 0 }, [
  { type: "Image", skin: "left_top/img_zjm_shangxiantishi.png", width: 508, height: 114, mouseEnabled: true },
  { type: "Image", skin: "left_top/icon_jiazu.png", x: 24, y: 20, width: 74, height: 74 },
  { type: "Text", text: "加入家族", x: 112, y: 24, fontSize: 26, bold: true, color: "#ffd592" },
  { type: "Text", text: "与同伴一起探墓寻宝", x: 112, y: 62, fontSize: 20, color: "#d8dde4" },
  { ...goldButton, var: "btnJoin", label: "加入", x: 342, y: 28, width: 130, height: 58, labelSize: 24 },
  { ...dialogClose, var: "btnClose", x: 480, y: -16, width: 44, height: 44 },
]) {}
