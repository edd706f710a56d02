/*
 * Lays out the sign-in page and the two pieces that it repeats, a day's cell and a milestone's
 * slot. SignPanel extends the page, hands its list one SignDay for each day, and adds the slots to
 * the empty milestoneBox itself. Both kinds of piece carry every mark they may need, and code
 * switches these on or off by state.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import type { ClaimState } from "../../widgets/Claimable";
import { CustomList } from "../../widgets/CustomList";

const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * A dark outline that keeps the pale count readable on top of the banner picture.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/**
 * What a cell needs to draw itself. SignPanel builds these records anew at each update, and none
 * of the fields is changed afterwards.
 */
export interface SignDay {
  readonly day: number;
  readonly item: ItemRecord;
  /**
   * Decides the mask, the stamp, the dot and the background of the cell.
   */
  readonly state: ClaimState;
}

/** A month of days, and what comes along the way. */
export class SignViewNewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "tipsBg", skin: "sign/banner_qiandao.png", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  { ...text, ...onPicture, var: "countTxt", x: 54, y: 156, width: 400, fontSize: 30, bold: true, color: "#ffe9b8" },
  { type: "HTMLDivElement", var: "resetHtml", x: 54, y: 204, width: 420, height: 30 },
  { type: "HTMLDivElement", var: "cardHtml", x: 54, y: 240, width: 420, height: 34 },
  { ...jadeButton, var: "getMonthBtn", label: "激活月卡", x: 510, y: 222, width: 164, height: 62, labelSize: 24 },

  { ...well, x: 30, y: 310, width: 660, height: 176 },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 66, y: 438, width: 588, height: 12 },
  {
    type: "Image",
    var: "proAddSign",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 66,
    y: 438,
    height: 12,
  },
  { type: "Box", var: "milestoneBox", x: 30, y: 310, width: 660, height: 176 },

  { type: CustomList<SignDay>, var: "list", x: 36, y: 500, width: 648, height: 536 },
  {
    ...goldButton,
    var: "signBtn",
    label: "签到",
    x: 235,
    y: 1052,
    width: 250,
    child: [{ ...redDot, var: "imgRp", x: 235, y: -10, visible: false }],
  },
  { ...jadeButton, var: "yiqiandaoBtn", label: "今日已签到", x: 235, y: 1052, width: 250, disabled: true },
]) {}

/**
 * Five cells of 128 take 640 of the list's 648 pixels, which is why SignPanel can put five in a
 * row. The picture is 122 by 134, and what remains of the cell is the gap to its neighbours. Mask
 * and stamp come after the item so that they cover it. A month of 31 days makes seven rows, 966
 * high, while the list is 536 high.
 */
export class RewardItemUI extends layout(ItemRender<SignDay>, { width: 128, height: 138 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_claim_row.png",
    sizeGrid: "24,24,24,24",
    width: 122,
    height: 134,
  },
  { ...text, var: "dayTxt", y: 4, width: 122, height: 26, align: "center", fontSize: 18 },
  { type: BaseItem, var: "item", x: 12, y: 31 },
  { type: "Image", var: "maskImg", skin: "common/img_shelf_mask.png", width: 122, height: 134 },
  { type: "Image", var: "doneImg", skin: "common/img_common_yilingqu.png", x: 10, y: 48, width: 102, height: 60 },
  { ...redDot, var: "dotImg", x: 98, y: -2 },
]) {}

/**
 * The slot takes the mouse and its item doesn't, so a tap on the icon still reaches the click
 * handler that SignPanel puts on the slot. At 110 wide, slots spread over 612 pixels stay apart
 * for up to five milestones; with six the step is 102 and neighbours overlap. Its height equals
 * that of milestoneBox.
 */
export class SignMilestoneUI extends layout(BaseView, { width: 110, height: 176, mouseEnabled: true }, [
  {
    type: "Image",
    var: "itemSelect",
    skin: "common/img_claim_ready.png",
    sizeGrid: "24,24,24,24",
    x: 0,
    y: 8,
    width: 110,
    height: 112,
  },
  { type: BaseItem, var: "addItem", x: 5, y: 14, mouseEnabled: false },
  { type: "Image", var: "yilingqu", skin: "common/img_common_yilingqu.png", x: 4, y: 34, width: 102, height: 60 },
  { ...redDot, var: "redpoint", x: 90, y: 2 },
  { ...text, var: "day", y: 138, width: 110, align: "center", bold: true, color: "#ffd592" },
]) {}
