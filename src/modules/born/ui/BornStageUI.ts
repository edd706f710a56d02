/*
 * Lays out two names with an arrow between them, then the power and the attributes that BornStage
 * fills in.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";

/**
 * Shared by both names. The first ends at 40 + 270 = 310 and the second starts at 380, leaving 15
 * on either side of the arrow.
 */
const stage = {
  type: "Text",
  y: 116,
  width: 270,
  align: "center",
  fontSize: 32,
  bold: true,
  color: "#fff3d6",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * Properties written after a spread win, which is how the later name gets its own colour.
 */
export class BornStageUI extends layout(BaseDialog, { width: 690, height: 420 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 145, width: 400 },
  { ...dialogClose, x: 644, y: -12 },
  { ...stage, var: "beforeTxt", x: 40 },
  { type: "Image", skin: "common/icon_zongzi_jiantougreen.png", x: 325, y: 118, width: 40, height: 38 },
  { ...stage, var: "afterTxt", x: 380, color: "#ffd592" },
  { type: CompPower, var: "compPower", centerX: 0, y: 168 },
  { type: AttrLines, var: "attrs", x: 25, y: 240 },
  { ...dialogHint, x: 145, bottom: -44, width: 400 },
]) {}
