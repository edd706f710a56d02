/*
 * Describes a window with one large picture and five tabs below it, one for each map that can be
 * looked at.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Only `x` is left to the tabs. At 118 wide and 125 apart they leave gaps of 7, and the fifth ends
 * at 653 of 690.
 */
const tab = {
  type: "Button",
  skin: "common/btn_common_duanqianwang.png",
  y: 704,
  width: 118,
  height: 54,
  labelSize: 22,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#1c1310",
} as const;

/**
 * The text and `langCode` come after the spread, so they replace whatever `dialogHint` brings.
 */
export class SixKarmaMapPreviewUI extends layout(BaseDialog, { width: 690, height: 790 }, [
  { ...dialogFrame, width: 690, height: 790 },
  { ...dialogTitle, text: "地图预览", x: 145, width: 400 },
  { type: "Image", var: "imgBg", x: 45, y: 84, width: 600, height: 600 },
  { ...tab, var: "tab1", label: "南北交界", x: 35 },
  { ...tab, var: "tab2", label: "南派地宫", x: 160 },
  { ...tab, var: "tab3", label: "北派地宫", x: 285 },
  { ...tab, var: "tab4", label: "南岭魔窟", x: 410 },
  { ...tab, var: "tab5", label: "北绝神殿", x: 535 },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 1080002, x: 145, y: 806, width: 400 },
]) {}
