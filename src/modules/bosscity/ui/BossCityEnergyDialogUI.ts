/*
 * Lays out the energy dialog: two captions, each above a bar, then an explanation of how the
 * energy grows. Shared part objects are spread first and overridden after, so the order inside
 * each literal matters.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", x: 50, width: 500, fontSize: 24, color: "#b8bfc9" } as const;
const ground = { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "0,12,0,12", x: 50 } as const;
/**
 * Sits inside its ground with equal margins: x 54 and width 492 leave 4 at both ends of 50 to 550,
 * and y 147 with height 18 leaves 5 above and below.
 */
const bar = { type: "Image", skin: "common/pro_common_jindu.png", sizeGrid: "0,10,0,10", x: 54 } as const;

export class BossCityEnergyDialogUI extends layout(BaseDialog, { width: 600, height: 420 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "异域空间能量", x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  { ...text, var: "openTxt", y: 104 },
  { ...ground, y: 142, width: 500, height: 28 },
  { ...bar, var: "openBar", y: 147, width: 492, height: 18 },
  { ...text, var: "gatherTxt", y: 200 },
  { ...ground, y: 238, width: 500, height: 28 },
  { ...bar, var: "gatherBar", y: 243, width: 492, height: 18 },
  {
    ...text,
    text: "击败首领积攒开启能量，采集水晶积攒采集能量。采集能量足够时，下次开启将出现龙帝水晶。",
    y: 296,
    height: 90,
    wordWrap: true,
    leading: 8,
    fontSize: 20,
  },
  { ...dialogHint, x: 100, bottom: -44, width: 400 },
]) {}
