/*
 * Lays out the plate's page, the small parts set into it and the dialog of its task rewards. Each
 * class extends what layout() makes of a base class, a size and a list of children, and a child
 * with a var is reached under that name, as BaoPanTaskAlert does with list. Common looks are
 * spread in first, so a property written after the spread overrides it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { ClaimList } from "../../widgets/ClaimList";
import { Ticker } from "../../widgets/Ticker";

/**
 * Without "as const" the type and align would widen to plain strings when spread, and the literal
 * "Text" would be lost to the type checker.
 */
const text = {
  type: "Text",
  align: "center",
  fontSize: 20,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
/**
 * The buttons above end at 896 + 66 = 962, so the row of costs starts 4 below them.
 */
const cost = { type: "Image", y: 966, width: 36, height: 36 } as const;
/**
 * Aligned left so that the amount begins beside its icon whatever its length: cost0 ends at 160 +
 * 36 = 196 and its text starts at 202, cost1 ends at 476 and its text starts at 482.
 */
const costText = { ...text, y: 970, width: 140, align: "left", fontSize: 22, bold: true } as const;
/**
 * The row ends at 1008 + 40 = 1048, just above the ticker at 1050. With a width of 110, the tabs
 * at 40 and 156 stay 6 apart.
 */
const small = { ...pageTab, y: 1008, width: 110, height: 40, labelSize: 20 } as const;

/**
 * Both arrows keep 8 from their edge of the 196 wide box: the left one starts at 8, the right one
 * ends at 152 + 36 = 188.
 */
const arrow = { type: "Image", y: 68, width: 36, height: 48, mouseEnabled: true } as const;

/** Where the balls fall, in the coordinates of their ways. */
export const PLATE_Y = 170;
/**
 * Counted from PLATE_Y, so on the page this is 170 + 550 = 720. The last pegs in the ways lie at y
 * 435 to 439, above the pools, and a pool 130 high ends at 680, inside the boxes of 700.
 */
export const POOLS_Y = 550;

/** One of the pools at the foot of the plate. */
export class PlatePoolUI extends layout(ItemRender<number>, { width: 106, height: 130 }, [
  { type: BaseItem, var: "item", x: 3 },
  { ...text, var: "remain", y: 106, width: 106 },
]) {}

/** The great prizes of a plate, one after the other. */
export class BaoPanBigRewardUI extends layout(BaseView, { width: 196, height: 186 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 196, height: 186 },
  { ...text, text: "本期大奖", y: 12, width: 196, bold: true, color: "#ffd592" },
  { type: BaseItem, var: "item", x: 48, y: 42 },
  { ...text, text: "灵珠宝盘", y: 152, width: 196 },
  { ...arrow, var: "leftBtn", skin: "common/btn_common_zuo.png", x: 8 },
  { ...arrow, var: "rightBtn", skin: "common/btn_common_you.png", x: 152 },
  { ...dialogClose, x: 168, y: -10, width: 40, height: 40, mouseEnabled: true },
]) {}

/**
 * The plate's page. plateBox and ballsBox share place and size, so a point in one is the same
 * point in the other; move them together. ballsBox ignores the mouse, or it would lie in the way
 * of presses on the plate. The progress fill sits 4 inside its frame on each side (512 - 8 = 504,
 * 30 - 8 = 22). The reward box starts hidden and without a position, so it must be placed when it
 * is shown.
 */
export class BaoPanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "baopan/bg_baopan.png" },
  { ...pageTitle, var: "titleTxt" },
  { type: "Button", var: "btnRuler", skin: "common/btn_common_wenhao.png", x: 640, y: 108, width: 56, height: 56 },
  {
    type: "CheckBox",
    var: "selectjump",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 36,
    y: 120,
    width: 32,
    height: 32,
    label: "跳过动画",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  { type: "Image", skin: "baopan/img_baopan_pan.png", x: 30, y: PLATE_Y + 70, width: 660, height: 460 },
  { type: "Box", var: "plateBox", y: PLATE_Y, width: 720, height: 700 },
  { type: "Box", var: "ballsBox", y: PLATE_Y, width: 720, height: 700, mouseEnabled: false },
  { type: BaoPanBigRewardUI, var: "bigreward", x: 16, y: 170 },
  {
    ...jadeButton,
    var: "btnReward",
    label: "灵力奖励",
    x: 560,
    y: 184,
    width: 140,
    height: 52,
    labelSize: 22,
    child: [{ ...redDot, var: "taskDot", x: 122, y: -8 }],
  },
  { type: "Image", skin: "treasure/pro_xingyun_bg.png", x: 104, y: 860, width: 512, height: 30 },
  { type: "Image", var: "imgProgress", skin: "treasure/pro_xingyun.png", x: 108, y: 864, width: 504, height: 22 },
  { ...text, var: "labProgress", x: 104, y: 864, width: 512 },
  { ...text, var: "times", x: 200, y: 126, width: 350, color: "#ffd592" },
  {
    ...goldButton,
    var: "btnWish1",
    label: "探宝1次",
    x: 120,
    y: 896,
    height: 66,
    child: [{ ...redDot, var: "oneDot", x: 180, y: -8 }],
  },
  {
    ...goldButton,
    var: "btnWish10",
    label: "探宝10次",
    x: 400,
    y: 896,
    height: 66,
    child: [{ ...redDot, var: "tenDot", x: 180, y: -8 }],
  },
  { ...cost, var: "cost0", x: 160 },
  { ...costText, var: "labHasCount", x: 202 },
  { ...cost, var: "cost1", x: 440 },
  { ...costText, var: "labHasCount0", x: 482 },
  { ...actionFrame, y: 1042, height: 94 },
  { ...small, var: "allBtn", label: "全服", x: 40 },
  { ...small, var: "ownBtn", label: "我的", x: 156 },
  { type: Ticker, var: "ticker", x: 40, y: 1050, width: 640, height: 78, align: "center" },
  // What lies in a pool, above it.
  {
    type: "Box",
    var: "reward",
    width: 340,
    height: 250,
    visible: false,
    child: [
      { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 340, height: 250 },
      {
        type: "List",
        var: "poolList",
        x: 14,
        y: 16,
        width: 316,
        height: 220,
        repeatX: 3,
        spaceX: 6,
        spaceY: 12,
        cell: BaseItem,
      },
    ],
  },
]) {}

/**
 * The title is centred by (680 - 400) / 2 = 140, and the list leaves 30 on either side. The hint
 * at y 780 lies 20 below the frame's end at 760, outside the window.
 */
export class BaoPanTaskAlertUI extends layout(BaseDialog, { width: 680, height: 760 }, [
  { ...dialogFrame, width: 680, height: 760 },
  { ...dialogTitle, text: "灵力奖励", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: ClaimList, var: "list", x: 30, y: 92, width: 620, height: 630 },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 780, width: 400 },
]) {}
