/*
 * Builds a dialog that shows three pictures in a row, a list of rewards below them, and one spot
 * at the bottom for the go button, the claim button or the image of a reward already taken.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Starting at x 58, 265 and 472, the pictures leave gaps of 17 and equal margins of 58 in the 720
 * wide dialog.
 */
const step = { type: "Image", y: 116, width: 190, height: 330 } as const;
/**
 * Centred on x 360, the middle of the dialog. The closing hint overrides bold and color, which
 * works because they follow the spread.
 */
const caption = {
  type: "Text",
  fontSize: 24,
  bold: true,
  color: "#ffd592",
  x: 160,
  width: 400,
  align: "center",
} as const;
/**
 * Not hidden, so it shows together with whichever button holds it.
 */
const redDot = { type: "Image", skin: "common/icon_common_hongdian.png", x: 180, y: -6 } as const;

/**
 * goBtn and awardBtn share one place and ylqImg lies over it, so one of the three should be
 * visible at a time.
 */
export class LeftTtDialogUI extends layout(BaseDialog, { width: 720, height: 931 }, [
  { ...dialogFrame, x: 20, width: 680, height: 860 },
  { ...caption, var: "bgTex", text: "侧边栏示意图", y: 28 },
  { ...step, var: "type1", skin: "left_top/img_cbl_1.png", x: 58 },
  { ...step, var: "type2", skin: "left_top/img_cbl_2.png", x: 265 },
  { ...step, var: "type3", skin: "left_top/img_cbl_3.png", x: 472 },
  { ...caption, var: "rewardText", text: "奖励预览", y: 488 },
  { type: "List", var: "m_spAward", centerX: 0, y: 540, height: 116, spaceX: 26, cell: BaseItem },
  { type: "Image", var: "ylqImg", skin: "common/img_common_yilingqu.png", x: 295, y: 716, width: 130, height: 76 },
  { ...caption, text: "点击空白区域关闭", langCode: 1193002, bold: false, color: "#b8bfc9", y: 884 },
  { ...jadeButton, var: "goBtn", label: "前往", x: 260, y: 718, child: [redDot] },
  { ...goldButton, var: "awardBtn", label: "领取", x: 260, y: 718, child: [redDot] },
]) {}
