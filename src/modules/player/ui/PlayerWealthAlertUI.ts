/*
 * Lays out the dialog that shows a total worth above a box for its parts. The score fills exactly
 * the 240 between the two icons.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * `score` is drawn from a picture font, so it can show just the characters in `sheet`. `itemPanel`
 * is 568 wide, the width of a PlayerWealthItemUI row.
 */
export class PlayerWealthAlertUI extends layout(BaseDialog, { width: 608, height: 754 }, [
  { ...dialogFrame, width: 608, height: 754 },
  { ...dialogTitle, x: 104, width: 400, text: "身价", langCode: 798001 },
  { type: "Image", skin: "common/img_common_shenjia_heidi.png", x: 54, y: 86, width: 500, height: 76 },
  { type: "Image", skin: "common/icon_common_shenjia.png", x: 120, y: 92, width: 64, height: 64 },
  { type: "Image", skin: "common/icon_common_shenjia.png", x: 424, y: 92, width: 64, height: 64 },
  {
    type: "FontClip",
    var: "score",
    skin: "common/num_common_18.png",
    sheet: ".:%x1234567890百千万亿兆",
    x: 184,
    y: 102,
    width: 240,
    align: "center",
  },
  { type: "Box", var: "itemPanel", x: 20, y: 180, width: 568, height: 545 },
  { ...dialogHint, langCode: 798002, x: 104, y: 774, width: 400 },
]) {}
