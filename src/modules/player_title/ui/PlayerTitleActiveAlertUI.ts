/*
 * Lays out the dialog for something got or raised. titleImg is anchored at its middle on x = 360,
 * half the width, so pictures of different sizes stay centred.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { attrTexts } from "./attrTexts";

export class PlayerTitleActiveAlertUI extends layout(BaseDialog, { width: 720, height: 620 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_huode01.png",
    sizeGrid: "242,0,86,0",
    width: 720,
    height: 620,
  },
  { type: "Image", var: "headImg", x: 160, y: 74, width: 400, height: 100 },
  { type: "Image", var: "titleImg", x: 360, y: 286, anchorX: 0.5, anchorY: 0.5 },
  ...attrTexts(120, 270, 380, 42),
  { ...dialogHint, x: 160, y: 576, width: 400 },
]) {}
