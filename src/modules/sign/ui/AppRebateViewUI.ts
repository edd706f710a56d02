/*
 * Describes two screens as data: the rebate page and a dialog with the time left. layout turns
 * each list into a base class, and the parts with a var are those that code can reach by that
 * name. Coordinates are fixed, so parts that belong together have to be moved together.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in each part, so that keys written after it win: the heading above the items asks
 * for 28 and gets it in place of 24.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The grid keeps 24 pixels at each edge unstretched, so the corners hold their shape at 660 by
 * 420.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;

export class AppRebateViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "sign/banner_qiandao.png", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  {
    ...text,
    ...onPicture,
    text: "每笔充值均有返利\n元宝与签到积分双倍收获",
    x: 54,
    y: 160,
    width: 420,
    height: 84,
    wordWrap: true,
    leading: 8,
    fontSize: 28,
    bold: true,
    color: "#ffe9b8",
  },
  { ...well, x: 30, y: 316, width: 660, height: 420 },
  { ...text, text: "当前可领取", x: 60, y: 336, fontSize: 28, bold: true, color: "#ffd592" },
  { type: BaseItem, var: "goldItem", x: 190, y: 430 },
  { type: BaseItem, var: "scoreItem", x: 430, y: 430 },
  { ...text, text: "绑定元宝", x: 160, y: 540, width: 160, align: "center" },
  { ...text, text: "签到积分", x: 400, y: 540, width: 160, align: "center" },
  {
    ...goldButton,
    var: "rewardBtn",
    label: "领取",
    x: 260,
    y: 620,
    child: [{ ...redDot, var: "rewardRP", x: 180, y: -8 }],
  },
  { ...jadeButton, var: "storeBtn", label: "积分商店", x: 260, y: 780 },
]) {}

/**
 * The hint starts at y 414, just below the frame of 400, and the close button rises 12 pixels
 * above it. The box named boxs comes empty and is left for code to fill.
 */
export class AppTipsDialogUI extends layout(BaseDialog, { width: 620, height: 400 }, [
  { ...dialogFrame, width: 620, height: 400 },
  { ...dialogTitle, x: 110, width: 400 },
  { ...dialogClose, x: 570, y: -12 },
  { type: "Box", var: "boxs", x: 40, y: 130, width: 540, height: 60 },
  { ...text, text: "剩余时间", x: 150, y: 220 },
  { ...text, var: "timeTex", x: 260, y: 220, width: 300, color: "#2be45c" },
  { ...goldButton, var: "rewardBtn", label: "领取奖励", x: 210, y: 290 },
  { ...dialogHint, x: 110, y: 414, width: 400 },
]) {}
