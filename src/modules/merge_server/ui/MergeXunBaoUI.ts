/*
 * Lays out the hunt and the wheel of merged servers, with their cells and the dialog for the wish.
 * The layouts give places and looks, and panel code fills the nodes that have a var. Two things
 * are left to that code: progressLucky has no width here and has to get one, up to the 460 of its
 * track, and wheelBox is empty, with FIELDS and placeOfField telling how many fields go into it
 * and where.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import { CarouselList } from "../../widgets/CarouselList";
import { CustomList } from "../../widgets/CustomList";
import { PageStrip } from "../../widgets/PageStrip";
import { Ticker } from "../../widgets/Ticker";

/**
 * Ground for the log and for the wish list. The size grid keeps 24 pixels at each edge
 * unstretched, so the corners look alike at 660 by 112 and at 600 by 150.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 32, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * First node of both full-screen views. With the mouse enabled it catches clicks between the
 * controls, which would otherwise go through to what lies behind.
 */
const ground = {
  type: "Image",
  skin: "common/bg_common_beijing.png",
  width: 720,
  height: 1280,
  mouseEnabled: true,
} as const;
/**
 * Plus sign of a slot to choose for. In the hunt and the wheel an item stands at the very same
 * place, as addBtn0 and item0 do at 310, 440. Those items have the mouse disabled, so a click on a
 * chosen one still reaches the button and the choice can be changed.
 */
const add = { type: "Image", skin: "merge_server/img_jiahao.png", width: 99, height: 99 } as const;

/**
 * Takes an ItemRecord, the same type that both carousels of the hunt hold.
 */
export class PrizeCellUI extends layout(ItemRender<ItemRecord>, { width: 99, height: 99 }, [
  { type: BaseItem, var: "item" },
]) {}

/** The hunt of merged servers: prizes that the player chooses, luck, and draws. */
export class MergeXunBaoViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ground,
  { type: "Text", var: "titleTxt", bold: true },
  { type: PageStrip, var: "strip", x: 30, y: 128, width: 660 },
  { type: "Image", skin: "merge_server/bg_hefuxunbao.png", x: 30, y: 200, width: 660, height: 640 },
  { ...text, ...onPicture, var: "txtCd", x: 54, y: 212, width: 400, color: "#2be45c" },
  { type: "Image", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 210, width: 44, height: 44 },
  { ...jadeButton, var: "prewBtn", label: "奖励预览", x: 470, y: 208, width: 150, height: 52, labelSize: 22 },
  { type: CarouselList<ItemRecord>, var: "top_list", x: 76, y: 280 },
  { ...text, ...onPicture, text: "特奖", x: 310, y: 404, width: 99, align: "center", bold: true, color: "#ffd592" },
  { ...text, ...onPicture, text: "大奖", x: 130, y: 470, width: 99, align: "center", bold: true, color: "#ffd592" },
  { ...text, ...onPicture, text: "大奖", x: 490, y: 470, width: 99, align: "center", bold: true, color: "#ffd592" },
  { ...add, var: "addBtn0", x: 310, y: 440 },
  { ...add, var: "addBtn1", x: 130, y: 506 },
  { ...add, var: "addBtn2", x: 490, y: 506 },
  { type: BaseItem, var: "item0", x: 310, y: 440, mouseEnabled: false },
  { type: BaseItem, var: "item1", x: 130, y: 506, mouseEnabled: false },
  { type: BaseItem, var: "item2", x: 490, y: 506, mouseEnabled: false },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 130, y: 636, width: 460, height: 26 },
  {
    type: "Image",
    var: "progressLucky",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 130,
    y: 636,
    height: 26,
  },
  {
    ...text,
    ...onPicture,
    var: "txtLucky",
    x: 130,
    y: 633,
    width: 460,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
  },
  { type: CarouselList<ItemRecord>, var: "bottom_list", x: 76, y: 700 },
  { ...well, x: 30, y: 852, width: 660, height: 112 },
  { type: Ticker, var: "logTicker", x: 48, y: 862, width: 624, height: 92 },
  { type: BaseItem, var: "costItem0", x: 120, y: 982, scaleX: 0.4, scaleY: 0.4 },
  { ...text, var: "costTxt0", x: 168, y: 986, width: 150 },
  { type: BaseItem, var: "costItem1", x: 430, y: 982, scaleX: 0.4, scaleY: 0.4 },
  { ...text, var: "costTxt1", x: 478, y: 986, width: 150 },
  { ...jadeButton, var: "goBtn0", label: "寻宝1次", x: 90, y: 1036, width: 240 },
  { ...goldButton, var: "goBtn1", label: "寻宝10次", x: 390, y: 1036, width: 240 },
]) {}

/**
 * CELL is the step from one field to the next: 150 for the field and 26 for the gap. Three columns
 * thus take 2 * 176 + 150 = 502, the size of wheelBox. MIDDLE is where a cell of 176 centred in
 * the 720 wide view begins, (720 - 176) / 2 = 272; the further 38 centre a picture of 99 in it.
 */
const [CELL, MIDDLE] = [176, 272];
/** Around the middle, from the top left corner. */
const around = [
  [0, 0],
  [1, 0],
  [2, 0],
  [2, 1],
  [2, 2],
  [1, 2],
  [0, 2],
  [0, 1],
] as const;
/**
 * Taken from the table, so the count follows when places are added or removed; it is 8 now.
 */
export const FIELDS = around.length;

/**
 * Its width of 150 is part of the sum behind CELL, so another size needs another step and another
 * wheelBox.
 */
export class WheelFieldUI extends layout(BaseView, { width: 150, height: 150 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_claim_row.png",
    sizeGrid: "24,24,24,24",
    width: 150,
    height: 150,
  },
  { type: BaseItem, var: "item", x: 26, y: 26 },
]) {}
/**
 * Gives the top left corner of a field within wheelBox. Numbers run clockwise: 0 to 2 along the
 * top, 3 at the right, 4 to 6 back along the bottom, 7 at the left. Field 5 is column 1, row 2,
 * and so stands at 176, 352.
 */
export const placeOfField = (field: number): readonly [x: number, y: number] => {
  // A number outside 0 to 7 has no entry and gets the place of field 0, so it lands on the top
  // left field instead of throwing.
  const [column, row] = around[field] ?? around[0];
  return [column * CELL, row * CELL];
};

/** A wheel of eight fields, one of them with what the player wishes for. */
export class MergeTurnViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ground,
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "merge_server/banner_zhuanpan.png", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  {
    ...text,
    ...onPicture,
    text: "选定心愿大奖\n幸运转盘等你来转",
    x: 54,
    y: 156,
    width: 400,
    height: 84,
    wordWrap: true,
    leading: 8,
    fontSize: 28,
    bold: true,
    color: "#ffe9b8",
  },
  { ...text, ...onPicture, var: "txtCd", x: 54, y: 250, width: 400, color: "#2be45c" },
  { type: "Box", var: "wheelBox", x: 109, y: 340, width: 502, height: 502 },
  { ...text, text: "心愿大奖", x: 286, y: 510, width: 150, align: "center", color: "#ffd592", bold: true },
  { ...add, var: "wishBtn", x: MIDDLE + 38, y: 548 },
  { type: BaseItem, var: "wishItem", x: MIDDLE + 38, y: 548, mouseEnabled: false },
  { ...text, var: "costTxt0", x: 90, y: 910, width: 240, align: "center" },
  { ...text, var: "costTxt1", x: 390, y: 910, width: 240, align: "center" },
  { ...jadeButton, var: "goBtn0", label: "转1次", x: 90, y: 950, width: 240 },
  { ...goldButton, var: "goBtn1", label: "转10次", x: 390, y: 950, width: 240 },
]) {}

/**
 * The item ignores the mouse, which leaves the click to the cell. The tick reaches from 66 to 106
 * and so covers the lower right corner of the item.
 */
export class WishCellUI extends layout(
  ItemRender<readonly [itemId: number, count: number]>,
  { width: 110, height: 110 },
  [
    { type: BaseItem, var: "item", x: 5, y: 5, mouseEnabled: false },
    { type: "Image", var: "select", skin: "common/icon_gou.png", x: 66, y: 66, width: 40, height: 40 },
  ],
) {}

/**
 * selBgImg and selitem share one place, so a shown item covers the plus sign. The list is as high
 * as one wish cell, and its width of 560 has room for five of them at 110 each, with 10 left for
 * gaps.
 */
export class MergeTurnWishAlertUI extends layout(BaseDialog, { width: 660, height: 620 }, [
  { ...dialogFrame, width: 660, height: 620 },
  { ...dialogTitle, text: "大奖选择", langCode: 688001, x: 130, width: 400 },
  { ...dialogClose, x: 606, y: -12 },
  { ...add, var: "selBgImg", x: 280, y: 130 },
  { type: BaseItem, var: "selitem", x: 280, y: 130 },
  { ...text, text: "心愿道具", langCode: 688003, x: 230, y: 240, width: 200, align: "center", color: "#ffd592" },
  { ...well, x: 30, y: 300, width: 600, height: 150 },
  { type: CustomList<readonly [itemId: number, count: number]>, var: "_list", x: 50, y: 320, width: 560, height: 110 },
  { ...text, text: "请在下面列表中选择一个心愿道具", langCode: 688004, x: 130, y: 462, width: 400, align: "center" },
  { ...goldButton, var: "okBtn", label: "确认", langCode: 688002, x: 230, y: 516 },
  { ...dialogHint, x: 130, y: 634, width: 400 },
]) {}
