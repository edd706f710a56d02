/*
 * Lays out the award dialog: a preview of boss rewards above, the gains of this visit below, then
 * the claim button and two notes. Parts with a var become fields of the class; the rest is fixed
 * decoration.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const heading = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#ffd592" } as const;
/**
 * With x 40 and a width of 581 the boxes leave 40 free on either side of the 661 wide dialog.
 */
const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 40,
  width: 581,
} as const;

/**
 * Each heading stands 38 above its box, 90 to 128 and 266 to 304, so move them in pairs. The
 * closing hint at y 816 lies below the frame's height of 800.
 */
export class BossHomeAwardAlertUI extends layout(BaseDialog, { width: 661, height: 800 }, [
  { ...dialogFrame, width: 661, height: 800 },
  { ...dialogTitle, text: "本次收益", langCode: 213002, x: 130, width: 400 },
  { ...dialogClose, x: 616, y: -12 },
  { ...heading, text: "BOSS奖励预览:", langCode: 213004, x: 48, y: 90, width: 190 },
  { ...heading, var: "txt", text: "(4层)", langCode: 213005, x: 236, y: 90, width: 120 },
  { ...ground, y: 128, height: 122 },
  { ...heading, text: "本次收益", x: 48, y: 266, width: 300 },
  { ...ground, y: 304, height: 292 },
  {
    type: "Text",
    var: "emptyTxt",
    text: "尚未获得归属奖励",
    x: 40,
    y: 432,
    width: 581,
    align: "center",
    fontSize: 22,
    color: "#8795a3",
  },
  { ...goldButton, var: "btn", label: "一键领取", langCode: 213001, x: 230, y: 626 },
  {
    type: "Text",
    text: "只有归属者可获得奖励",
    langCode: 213006,
    y: 722,
    width: 661,
    align: "center",
    fontSize: 22,
    color: "#ff3e3e",
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 213003, y: 816, x: 130, width: 400 },
]) {}
