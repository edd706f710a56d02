/*
 * Lays out the dialog of the crystal blessing: a picture with three texts below it, for the level,
 * its effect and a longer description. The code that extends the class reaches the parts by their
 * var names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The side margins are equal, 40 + 594 + 40 = 674, so centred text stands in the middle of the
 * dialog.
 */
const text = { type: "Text", x: 40, width: 594, align: "center", valign: "middle" } as const;

export class SnakeHopeDialogUI extends layout(BaseDialog, { width: 674, height: 519 }, [
  { ...dialogFrame, width: 674, height: 519 },
  { ...dialogTitle, text: "龙晶祝福", langCode: 932001, x: 137, width: 400 },
  { ...dialogClose, x: 627, y: -12 },
  {
    type: "Image",
    var: "bgImg",
    skin: "shekuangzhengduo/img_shekuang_zhufu.png",
    x: 267,
    y: 96,
    width: 140,
    height: 140,
  },
  { ...text, var: "lvTex", text: "龙晶祝福3层", y: 250, height: 40, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, var: "attTex", y: 296, height: 36, fontSize: 26, color: "#ffffff" },
  { ...text, var: "decTex", y: 346, height: 130, wordWrap: true, leading: 8, fontSize: 26, color: "#b8bfc9" },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 932005, x: 137, y: 535, width: 400 },
]) {}
