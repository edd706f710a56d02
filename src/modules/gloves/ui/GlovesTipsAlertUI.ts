/*
 * Lays out the gauntlet's explanation dialog, with title, picture, power display and an HTML text
 * that its subclass fills.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

/**
 * The parts stack without touching: the picture ends at 236, the power starts at 246, and the text
 * runs from 320 to 520 of 560.
 */
export class GlovesTipsAlertUI extends layout(BaseDialog, { width: 640, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "鬼玺神戒", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "guixi/img_guixi_guixi.png", x: 170, y: 90, width: 300, height: 146 },
  { type: CompPower, var: "compPower", centerX: 0, y: 246 },
  { type: "HTMLDivElement", var: "descTxt", x: 60, y: 320, width: 520, height: 200, mouseEnabled: false },
  { ...dialogHint, x: 120, bottom: -44, width: 400 },
]) {}
