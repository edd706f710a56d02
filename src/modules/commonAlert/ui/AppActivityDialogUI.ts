/*
 * Lays out the dialog for the rewards in three grades over the whole 720 by 1280 stage. The three
 * pictures stand in a row with a fixed label on each, and one list below them is shared by all
 * grades, so it has to be filled anew when another grade is shown. The time and the progress are
 * HTML elements that start empty.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

const line = { type: "HTMLDivElement", x: 145, width: 430, height: 24, mouseEnabled: false } as const;
/**
 * Anchored in the middle, so `x` and `y` name the centre, and scaling a picture leaves it in
 * place.
 */
const tier = {
  type: "Image",
  y: 500,
  width: 170,
  height: 120,
  anchorX: 0.5,
  anchorY: 0.5,
  mouseEnabled: true,
} as const;
/**
 * Not anchored, so `x` is the left edge: half the width of 170 is taken off the centre, as in 360
 * - 85 = 275.
 */
const label = {
  type: "Text",
  y: 486,
  width: 170,
  align: "center",
  fontSize: 26,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
  mouseEnabled: false,
} as const;
/**
 * The centres are 190 apart, which leaves 20 between pictures that are 170 wide.
 */
const [FIRST, SECOND, THIRD] = [170, 360, 550];

/**
 * `bgClick` comes first and so lies beneath everything else; with alpha 0 it can't be seen but
 * still takes clicks beside the panel. The red dot is a child of the button and is hidden along
 * with it.
 */
export class AppActivityDialogUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: "Image", var: "bgClick", skin: "common/img_bg.png", width: 720, height: 1280, alpha: 0, mouseEnabled: true },
  {
    type: "Image",
    skin: "zhuanduanhuodong/img_zdhd_beijing1.png",
    x: 30,
    y: 300,
    width: 660,
    height: 640,
    mouseEnabled: true,
  },
  { ...dialogTitle, text: "转端活动", x: 160, y: 320, width: 400 },
  { ...line, var: "timeTex", y: 400 },
  { ...tier, var: "img1", skin: "zhuanduanhuodong/btn_zdhd_tianshu1.png", x: FIRST },
  { ...tier, var: "img2", skin: "zhuanduanhuodong/btn_zdhd_tianshu2.png", x: SECOND },
  { ...tier, var: "img3", skin: "zhuanduanhuodong/btn_zdhd_tianshu2.png", x: THIRD },
  { ...label, text: "第一档", x: FIRST - 85 },
  { ...label, text: "第二档", x: SECOND - 85 },
  { ...label, text: "第三档", x: THIRD - 85 },
  { type: "List", var: "m_spAward", centerX: 0, y: 612, height: 100, repeatY: 1, spaceX: 12, cell: BaseItem },
  { ...line, var: "curTex", y: 766 },
  {
    ...goldButton,
    var: "goBtn",
    label: "领取",
    x: 260,
    y: 812,
    child: [{ ...redDot, var: "redImg", x: 182, y: -10 }],
  },
  { type: "Image", var: "ylqImg", skin: "common/img_common_yilingqu.png", x: 290, y: 796, width: 140, height: 104 },
  { ...dialogClose, x: 644, y: 290, mouseEnabled: true },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 1191002, x: 160, y: 966, width: 400 },
]) {}
