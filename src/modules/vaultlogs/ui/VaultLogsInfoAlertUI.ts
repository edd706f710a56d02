/*
 * Lays out a dialog for one entry: picture and description on top, then a progress bar, rewards, a
 * time line and a button. The texts share one base style, and the dialog's code fills them through
 * their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Centered by default; txt_miaoshu overrides align and width because it is a wrapped paragraph.
 */
const text = { type: "Text", width: 600, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The bar lies 4 inside its background on every side: 130 + 4 = 134 and 400 - 8 = 392, so 392 is
 * the width of full progress. The image imgGot starts hidden and covers the button's place, so one
 * should give way to the other.
 */
export class VaultLogsInfoAlertUI extends layout(BaseDialog, { width: 660, height: 800 }, [
  { ...dialogFrame, width: 660, height: 800 },
  { ...dialogTitle, x: 100, width: 460 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", var: "img_content", x: 30, y: 96, width: 600, height: 260 },
  { ...text, var: "txt_miaoshu", x: 46, y: 376, width: 568, height: 116, align: "left", wordWrap: true, leading: 8 },
  {
    type: "Image",
    var: "prg_bg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "0,12,0,12",
    x: 130,
    y: 504,
    width: 400,
    height: 28,
  },
  {
    type: "Image",
    var: "prg_bar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    x: 134,
    y: 508,
    width: 392,
    height: 20,
  },
  { ...text, var: "lb_jinduprg", x: 30, y: 508, fontSize: 20, color: "#ffffff" },
  { ...text, var: "lb_chprewardtitle", text: "奖励", x: 30, y: 546, color: "#ffd592" },
  { type: "List", var: "list_reward", x: 30, y: 580, width: 600, height: 104, repeatY: 1, spaceX: 10, cell: BaseItem },
  { ...text, var: "cdTxt", x: 30, y: 690, fontSize: 22, color: "#ffffff" },
  { ...goldButton, var: "btn", x: 230, y: 704 },
  {
    type: "Image",
    var: "imgGot",
    skin: "common/img_common_yilingqu.png",
    x: 270,
    y: 690,
    width: 120,
    height: 90,
    visible: false,
  },
  { ...dialogHint, x: 130, y: 816, width: 400 },
]) {}
