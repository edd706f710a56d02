/*
 * Lays out the paper's window as data. The named parts are filled or listened to by LanyuanDialog,
 * so renaming a var here breaks it there. The background is 850 high in a window of 900, which
 * leaves the hint at y 862 below it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The style that the two printed lines share, spread before their own name and place.
 */
const print = { type: "Text", color: "#4a2f16", bold: true, fontSize: 24 } as const;

export class LanyuanDialogUI extends layout(BaseDialog, { width: 720, height: 900 }, [
  { type: "Image", skin: "lanyuanhuodong/bg_lanyuan_bg.png", width: 720, height: 850, mouseEnabled: true },
  { type: "Image", var: "titleImg", x: 150, y: 96, width: 420, height: 90 },
  { ...print, var: "serTex", x: 80, y: 200, width: 150 },
  { ...print, var: "titleTex", x: 240, y: 200, width: 400, align: "right" },
  { type: "Image", var: "picImg", x: 80, y: 240, width: 560, height: 330 },
  { type: "Image", skin: "lanyuanhuodong/img_lanyuan_posun.png", x: 80, y: 532, width: 560, height: 44 },
  { type: "Image", var: "desImg", x: 80, y: 582, width: 560, height: 150 },
  {
    type: "Image",
    var: "goBtn",
    skin: "lanyuanhuodong/btn_lanyuan_qianwang.png",
    x: 252,
    y: 740,
    width: 216,
    height: 76,
  },
  { ...dialogHint, text: "点击空白处退出", x: 160, y: 862, width: 400 },
]) {}
