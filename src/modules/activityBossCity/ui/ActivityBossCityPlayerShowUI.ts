/*
 * Lays out the dialog that shows one ranked player: the figure on a picture above, and head, name,
 * title, best wave and bonus below. It puts the common dialog parts together itself instead of
 * using frame from buffParts, and gives the hint a text of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";
import { CompPlayerShow } from "../CompPlayerShow";

/**
 * Stroked, unlike the text of buffParts.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The names from conAvatar to txtFirstBuff are the same as in ActivityBossCityChallengeUI.
 * conAvatar starts at y 96 like the picture, so the figure's 430 within it is 526 in the dialog;
 * move both together.
 */
export class ActivityBossCityPlayerShowUI extends layout(BaseDialog, { width: 660, height: 830 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "排行", x: 120, width: 420 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", skin: "common/bg_paihang_cangshuge.png", x: 30, y: 96, width: 600, height: 500 },
  {
    type: "Box",
    var: "conAvatar",
    x: 0,
    y: 96,
    width: 660,
    height: 500,
    child: [{ type: CompPlayerShow, var: "compPlayer", x: 430, y: 430, scaleX: 0.8, scaleY: 0.8 }],
  },
  {
    type: "Box",
    var: "goFirstPlayer",
    x: 50,
    y: 620,
    width: 560,
    height: 180,
    child: [
      { type: CompHead, var: "compHead" },
      { ...text, var: "txtFirstName", x: 130, y: 6, width: 260, fontSize: 28, bold: true, color: "#ffffff" },
      { type: "Image", var: "imgFirstTitle", x: 360, width: 190, height: 56 },
      { ...text, text: "今日最高波数:", x: 130, y: 58 },
      { ...text, var: "txtFirstWave", x: 280, y: 58, bold: true, color: "#2be45e" },
      { ...text, text: "副本内荡魔伤害总加成", x: 130, y: 96 },
      { ...text, var: "txtFirstBuff", x: 362, y: 96, bold: true, color: "#2be45e" },
    ],
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, bottom: -44, width: 400 },
]) {}
