/*
 * Lays out the dialog for a ranking that has ended: the player's own place and reward in the upper
 * well, all places in the lower one. `nameTxt` and the two page tabs share the strip above the
 * wells, so whoever fills the dialog has to choose between them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";

/**
 * With x 44 and a width of 632, 44 remain on the right of the 720 wide dialog too, which centres
 * the wells.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 44 } as const;
const text = { type: "Text", x: 60, width: 600, align: "center" } as const;

export class EndedRankUI extends layout(BaseDialog, { width: 720, height: 1080 }, [
  { ...dialogFrame, width: 720, height: 1080 },
  { ...dialogTitle, x: 110, width: 500 },
  { ...dialogClose, x: 660, y: -12 },
  { ...text, var: "nameTxt", y: 98, fontSize: 28, bold: true, color: "#ffe9b8" },
  { ...pageTab, var: "btn1", x: 200, y: 84 },
  { ...pageTab, var: "btn2", x: 367, y: 84 },
  { ...well, y: 152, width: 632, height: 178 },
  { ...text, var: "myRankNumText", y: 166, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, var: "ownValueText", y: 208, fontSize: 22, color: "#b8bfc9" },
  { type: CustomList, var: "list_reward", y: 242, height: 100, scaleX: 0.8, scaleY: 0.8 },
  { ...well, var: "borderImg", y: 340, width: 632, height: 724 },
  { type: CustomList, var: "list", x: 59, y: 346, width: 602, height: 716 },
  { ...dialogHint, x: 160, y: 1094, width: 400 },
]) {}
