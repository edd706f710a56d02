/*
 * Lays out the revelry's windows: a task list, the dice path, one field of that path, and the main
 * page. The two dialogs spread the same frame, so both have the tabs, dots and countdown that the
 * helpers for tabs expect. Parts with a var become members that the window classes fill; pathBox
 * starts empty and gets its fields at run time. The fields leave the middle of the box free, from
 * 200 to 500 across, where the dice, their count and the button stand.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { bannerFrame, pageClose, pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { ClaimList } from "../../widgets/ClaimList";

/**
 * Base of the plain texts; a colour or size given after the spread replaces the one here.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Sits at the right end of a tab 160 wide and rises 8 above its edge.
 */
const dot = { ...redDot, x: 134, y: -8 } as const;
/**
 * Has no x, because showTabs places the open tabs in the middle whenever a window opens.
 */
const tab = { ...pageTab, width: 160, y: 96 } as const;
/**
 * Its var names must match the members of Tabbed, or the dialogs can no longer be passed to
 * showTabs and tabsOf. It comes first in each dialog's list, before the parts of the page itself.
 */
const frame = [
  { ...dialogFrame, width: 700, height: 920 },
  { ...dialogTitle, text: "全民狂欢", x: 100, width: 500 },
  { ...dialogClose, x: 642, y: -12 },
  { ...tab, var: "btnLogin", label: "登录任务", child: [{ ...dot, var: "RPLogin" }] },
  { ...tab, var: "btnLottery", label: "欢乐骰子", child: [{ ...dot, var: "RPLottery" }] },
  { ...tab, var: "btnLimit", label: "限时任务", child: [{ ...dot, var: "RPLimit" }] },
  { ...text, var: "timeTex", x: 40, y: 862, width: 420, color: "#2be45c" },
  { ...dialogHint, x: 150, y: 934, width: 400 },
] as const;

/** Tasks of the revelry; its pages lie over one another. */
export class KuangHuanLoginViewUI extends layout(BaseDialog, { width: 700, height: 920 }, [
  ...frame,
  { type: ClaimList, var: "list", x: 30, y: 168, width: 640, height: 670 },
  {
    ...goldButton,
    var: "btnDay",
    label: "每日豪礼",
    x: 480,
    y: 844,
    width: 190,
    height: 62,
    child: [{ ...redDot, var: "RPDay", x: 170, y: -8 }],
  },
]) {}

/** The dice path: twelve fields around the dice. */
export class KuangHuanLotteryViewUI extends layout(BaseDialog, { width: 700, height: 920 }, [
  ...frame,
  { type: "Box", var: "pathBox", x: 50, y: 180, width: 600, height: 600 },
  { type: "Image", var: "diceImg", skin: "kuanghuan/dice_1.png", x: 290, y: 380, width: 120, height: 120 },
  { ...text, var: "diceTxt", x: 200, y: 516, width: 300, align: "center", color: "#ffd592" },
  { ...goldButton, var: "rollBtn", label: "掷骰子", x: 250, y: 570 },
]) {}

/**
 * At 140 wide it leaves 10 free to the next field, as they are set 150 apart. groundImg changes
 * its skin when the light comes or goes, while size and sizeGrid stay, so both pictures have to
 * suit the same borders of 24.
 */
export class DiceFieldUI extends layout(BaseView, { width: 140, height: 140 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_claim_row.png",
    sizeGrid: "24,24,24,24",
    width: 136,
    height: 136,
  },
  { type: BaseItem, var: "item", x: 19, y: 19 },
]) {}

/** The revelry itself, with the gift of the day. */
export class KuangHuanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  pageClose,
  { type: "Image", var: "imgBanner", skin: "kuanghuan/bg_kuanghuan.png", x: 30, y: 136, width: 660, height: 560 },
  { ...bannerFrame, height: 568 },
  { ...text, var: "activityText", x: 60, y: 640, width: 500, color: "#2be45c", stroke: 3, strokeColor: "#14100c" },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 716,
    width: 660,
    height: 380,
  },
  {
    ...text,
    text: "每日豪礼",
    x: 260,
    y: 736,
    width: 200,
    align: "center",
    fontSize: 30,
    bold: true,
    color: "#ffd592",
  },
  { type: BaseItem, var: "item1", x: 176, y: 800 },
  { type: BaseItem, var: "item2", x: 310, y: 800 },
  { type: BaseItem, var: "item3", x: 444, y: 800 },
  {
    ...goldButton,
    var: "giftBtn",
    label: "领取",
    x: 130,
    y: 960,
    child: [{ ...redDot, var: "giftRP", x: 180, y: -8 }],
  },
  { ...goldButton, var: "btnGoto", label: "立即前往", x: 390, y: 960 },
]) {}
