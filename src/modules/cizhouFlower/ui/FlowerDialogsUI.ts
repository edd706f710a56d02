/*
 * Lays out the flower dialogs and the rows of their lists as data, without behaviour. Each dialog
 * spreads the shared frame first and adds its own parts after it, while the row classes are typed
 * by the data they show. Sizes are tied together across entries: rows are as wide as the lists
 * they are meant for, and column headers repeat the positions inside a row. Moving one part
 * therefore often means moving its partner.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CompHead } from "../../widgets/CompHead";
import { DropList } from "../../widgets/DropList";
import { RecordLines } from "../../widgets/RecordLines";
import type { FoundPlayer, Helper } from "../messages";

/** What a range of places brings the receiver, and what his helper. */
export type FlowerReward = readonly [places: readonly number[], own: Rewards, helper: Rewards];
/**
 * Pairs of item and count: [[5, 2]] is two of item 5.
 */
type Rewards = readonly (readonly [itemId: number, count: number])[];

/**
 * The title and hint in the frame assume this width: 120 + 400 + 120 = 640 centres them. Another
 * width needs those numbers changed as well.
 */
const WIDTH = 640;
/**
 * The height must be the one the dialog gives to layout, since it sizes the background and places
 * the hint 20 below the lower edge, at y 640 for a height of 620. The constant assertion keeps the
 * result a tuple of literals, so the exact entries survive being spread into a layout.
 */
const frame = (height: number, title: string) =>
  [
    { ...dialogFrame, width: WIDTH, height },
    { ...dialogTitle, text: title, x: 120, width: 400 },
    { ...dialogClose, x: WIDTH - 46, y: -12 },
    { ...dialogHint, text: "点击空白区域关闭", x: 120, y: height + 20, width: 400 },
  ] as const;
/**
 * Keys written after the spread replace these, as the name in the send dialog does with size 28
 * and white.
 */
const text = { type: "Text", fontSize: 24, color: "#fbe6b4" } as const;
/**
 * Background for a text input, which is a separate entry. In the send dialog both have the same
 * box; in the search dialog the input starts 12 further right, at 252 against 240.
 */
const well = { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12" } as const;
/**
 * With the number field of 130 in the middle, the row in the send dialog runs from 70 to 506 + 64
 * = 570 with gaps of 10, leaving 70 on both sides.
 */
const step = { ...jadeButton, width: 64, height: 56, labelSize: 24 } as const;

/**
 * The number field lets digits through and nothing else, so no sign or decimal point can be typed.
 * That rule concerns characters and not the amount: the layout sets neither a largest value nor a
 * starting one. The field and its background share position and size, so move them together.
 */
export class FlowerSendUI extends layout(BaseActivityDialog, { width: WIDTH, height: 620 }, [
  ...frame(620, "赠送鲜花"),
  { type: CompHead, var: "head", x: 50, y: 106 },
  { ...text, var: "nameTxt", x: 190, y: 104, width: 400, fontSize: 28, bold: true, color: "#ffffff" },
  { ...text, var: "levelTxt", x: 190, y: 144, width: 200 },
  { ...text, var: "fightTxt", x: 390, y: 144, width: 220 },
  { ...text, var: "guildTxt", x: 190, y: 180, width: 200 },
  { ...text, var: "loverTxt", x: 390, y: 180, width: 220 },
  { type: BaseItem, var: "item", x: 270, y: 250 },
  { ...text, var: "heldTxt", x: 120, y: 358, width: 400, align: "center", color: "#2be45c" },
  { ...step, var: "subTenBtn", label: "-10", x: 70, y: 410 },
  { ...step, var: "subBtn", label: "-", x: 144, y: 410 },
  { ...well, x: 218, y: 410, width: 130, height: 56 },
  {
    type: "TextInput",
    var: "numInput",
    x: 218,
    y: 410,
    width: 130,
    height: 56,
    fontSize: 28,
    align: "center",
    valign: "middle",
    color: "#ffffff",
    restrict: "0-9",
  },
  { ...step, var: "addBtn", label: "+", x: 358, y: 410 },
  { ...step, var: "addTenBtn", label: "+10", x: 432, y: 410 },
  { ...step, var: "maxBtn", label: "最大", x: 506, y: 410 },
  { ...goldButton, var: "sendBtn", label: "赠送", x: 220, y: 504 },
]) {}

/**
 * As wide as the list in the search dialog. At 74 high plus the list's spacing of 8, a row takes
 * 82, so five whole rows fit into 470.
 */
export class FlowerFoundUI extends layout(ItemRender<FoundPlayer>, { width: 560, height: 74 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 560, height: 74 },
  { ...text, var: "nameTxt", x: 30, y: 24, width: 280, bold: true, color: "#ffffff" },
  { ...jadeButton, var: "sendBtn", x: 384, y: 10, width: 160, height: 54, labelSize: 24 },
]) {}

/**
 * The hint text lies inside the area of the list, which spans y 190 to 660, and the layout itself
 * does not switch between them. The list names no cell here, unlike the reward lists below, so the
 * row class has to be set by the code that uses the dialog.
 */
export class FlowerSearchUI extends layout(BaseDialog, { width: WIDTH, height: 700 }, [
  ...frame(700, "寻找玩家"),
  { type: "List", var: "list", x: 40, y: 190, width: 560, height: 470, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
  {
    ...text,
    var: "emptyTxt",
    text: "输入名字，寻找想赠花的人",
    x: 40,
    y: 400,
    width: 560,
    align: "center",
    color: "#b8bfc9",
  },
  { ...well, x: 240, y: 106, width: 220, height: 56 },
  {
    type: "TextInput",
    var: "nameInput",
    x: 252,
    y: 106,
    width: 200,
    height: 56,
    fontSize: 24,
    valign: "middle",
    color: "#ffffff",
    maxChars: 6,
    prompt: "玩家名字",
    promptColor: "#8795a3",
  },
  { ...goldButton, var: "searchBtn", label: "搜索", x: 476, y: 104, width: 124, height: 60, labelSize: 26 },
  { type: DropList, var: "serverList", x: 40, y: 106 },
]) {}

/**
 * Counts rows from 0, giving y 100, 186, 272 and 358. The x of 170 centres a width of 300 in 640.
 */
const call = (i: number) => ({ ...jadeButton, x: 170, y: 100 + i * 86, width: 300 }) as const;

/**
 * A fifth button would start at 100 + 4 * 86 = 444, close to the lower edge at 480, so adding one
 * means raising both heights.
 */
export class FlowerCallUI extends layout(BaseDialog, { width: WIDTH, height: 480 }, [
  ...frame(480, "号召赠送"),
  { ...call(0), var: "worldBtn", label: "发送到世界频道" },
  { ...call(1), var: "ownBtn", label: "发送到本服频道" },
  { ...call(2), var: "guildBtn", label: "发送到家族频道" },
  { ...call(3), var: "loverBtn", label: "发送到情缘频道" },
]) {}

/**
 * One set of lines serves both tabs, so changing the tab means filling it anew. The text for no
 * records lies within the same area, y 100 to 590, above the tabs at 610.
 */
export class FlowerRecordsUI extends layout(BaseDialog, { width: WIDTH, height: 700 }, [
  ...frame(700, "赠送记录"),
  { type: RecordLines, var: "lines", x: 40, y: 100, width: 560, height: 490 },
  { ...text, var: "emptyTxt", text: "暂无赠送记录", x: 40, y: 320, width: 560, align: "center", color: "#b8bfc9" },
  { ...pageTab, var: "sentBtn", label: "赠送记录", x: 152, y: 610 },
  { ...pageTab, var: "receivedBtn", label: "获赠记录", x: 330, y: 610 },
]) {}

/**
 * The scale of 0.8 makes a width of 300 appear as 240. In a reward row the first list thus ends at
 * 82 + 240 = 322, 10 before the second at 332, although the unscaled widths would overlap.
 */
const rewards = {
  type: "List",
  y: 8,
  height: 96,
  scaleX: 0.8,
  scaleY: 0.8,
  spaceX: 4,
  repeatY: 1,
  hScrollBarSkin: "",
  cell: BaseItem,
} as const;

/**
 * The rank image and the rank text cover the same spot, so the code that fills the row decides
 * which of them shows. The background and rank images have no skin here and need one from that
 * code as well.
 */
export class FlowerRewardUI extends layout(ItemRender<FlowerReward>, { width: 580, height: 100 }, [
  { type: "Image", var: "groundImg", sizeGrid: "30,30,30,30", width: 580, height: 100 },
  { type: "Image", var: "rankImg", x: 14, y: 26, width: 48, height: 48 },
  { ...text, var: "rankTxt", x: 4, y: 38, width: 76, align: "center", bold: true, color: "#ffd592" },
  { ...rewards, var: "ownList", x: 82, width: 300 },
  { ...rewards, var: "helperList", x: 332, width: 300 },
]) {}

/**
 * The headers stand where the row's columns do, shifted by the list's x of 30: 4 + 30 = 34, 82 +
 * 30 = 112 and 332 + 30 = 362. Moving the list or a column means moving its header.
 */
export class FlowerRewardsUI extends layout(BaseDialog, { width: WIDTH, height: 620 }, [
  ...frame(620, "排名奖励"),
  { ...text, text: "排名", x: 34, y: 96, width: 76, align: "center" },
  { ...text, text: "收花奖励", x: 112, y: 96, width: 240, align: "center" },
  { ...text, text: "首位助力奖励", x: 362, y: 96, width: 240, align: "center" },
  { type: "List", var: "list", x: 30, y: 136, width: 580, height: 450, repeatX: 1, spaceY: 8, vScrollBarSkin: "" },
]) {}

/**
 * The data may be null, so the code that fills a row has to cope with one that has no helper.
 */
export class FlowerHelperUI extends layout(ItemRender<Helper | null>, { width: 560, height: 64 }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "30,30,30,30", width: 560, height: 64 },
  { type: "Image", var: "rankImg", x: 18, y: 8, width: 48, height: 48 },
  { ...text, var: "rankTxt", x: 12, y: 20, width: 60, align: "center", bold: true, color: "#ffd592" },
  { ...text, var: "nameTxt", x: 90, y: 20, width: 220, bold: true, color: "#ffffff" },
  { ...text, var: "scoreTxt", x: 310, y: 20, width: 236, align: "right" },
]) {}

/**
 * The player's own place and score are outside the list, which ends at 96 + 570 = 666, so they
 * stay put while it scrolls.
 */
export class FlowerHelpersUI extends layout(BaseDialog, { width: WIDTH, height: 760 }, [
  ...frame(760, "助力榜"),
  { type: "List", var: "list", x: 40, y: 96, width: 560, height: 570, repeatX: 1, spaceY: 5, vScrollBarSkin: "" },
  { ...text, var: "ownRankTxt", x: 50, y: 690, width: 270, bold: true, color: "#ffd592" },
  { ...text, var: "ownScoreTxt", x: 320, y: 690, width: 270, align: "right" },
]) {}
