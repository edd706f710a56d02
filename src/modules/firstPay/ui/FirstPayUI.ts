/*
 * Lays out the dialog from top to bottom: the picture with two captions, four tabs, three day
 * columns of two items, then the progress line, the buttons and the countdown. Tabs and columns
 * are generated from number tuples, and as const keeps names such as select_0 as literal types
 * instead of plain strings. The buttons sureBtn and btnGoPay take the same place, so the panel has
 * to choose between them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in an entry, so that its own colour, size or alignment wins.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * An outline for moneyTxt and infotext, which lie over the lower part of the picture and need to
 * stand out from it.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * Dots start hidden, and refresh in the panel turns on those whose gift is ready.
 */
const dot = { type: "Image", skin: "common/icon_common_hongdian.png", visible: false } as const;
/**
 * The step runs from left edge to left edge, so 160 less the width of 152 leaves a gap of 8. The
 * fourth tab ends at 30 + 3 × 160 + 152 = 662, which leaves the same margin of 30 on the right.
 */
const TAB = { width: 152, height: 60, step: 160 } as const;
/**
 * Columns of 204 at steps of 213 leave gaps of 9. Rewards are numbered across the columns: day 2
 * with place 1 gives 2 × 2 - 1 + 1, so reward_4, which is the order in which showRewards lists its
 * slots. A change to one must be made in the other.
 */
const DAY = { width: 204, height: 176, step: 213 } as const;
/**
 * Items are scaled down so that two fit in a day column: the first stands 11 in from its left edge
 * and the second 95 further.
 */
const SLOT = 0.86;

/** The gifts of the first payment: a picture of the best, a tab for each sum, and three days. */
export class FirstPayUI extends layout(BaseDialog, { width: 692, height: 1010 }, [
  { ...dialogFrame, width: 692, height: 1010 },
  { type: "Image", var: "bg", skin: "shangyehua/bg_syh_bg.png", x: 16, y: 16, width: 660, height: 420 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 12,
    y: 12,
    width: 668,
    height: 428,
  },
  { type: "Image", var: "bgClick", skin: "common/btn_tongyong_guanbi.png", x: 640, y: -10, width: 56, height: 56 },
  { ...text, ...onPicture, var: "moneyTxt", x: 40, y: 338, width: 420, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, ...onPicture, var: "infotext", x: 40, y: 382, width: 620, color: "#ffffff" },
  ...([0, 1, 2, 3] as const).flatMap(
    (tier) =>
      [
        {
          type: "Image",
          var: `select_${tier}`,
          skin: "shangyehua/btn_syh_yeqian0.png",
          x: 30 + tier * TAB.step,
          y: 456,
          width: TAB.width,
          height: TAB.height,
          mouseEnabled: true,
        },
        {
          type: "Image",
          var: `select_teximg_${tier}`,
          skin: "shangyehua/btn_syh_shouchong0.png",
          x: 30 + tier * TAB.step,
          y: 456,
          width: TAB.width,
          height: TAB.height,
        },
        { ...dot, var: `red_${tier}`, x: 30 + tier * TAB.step + TAB.width - 18, y: 448 },
      ] as const,
  ),
  ...([1, 2, 3] as const).flatMap(
    (day) =>
      [
        {
          type: "Image",
          skin: "common/img_common_tongyonghd.png",
          sizeGrid: "24,24,24,24",
          x: 30 + (day - 1) * DAY.step,
          y: 536,
          width: DAY.width,
          height: DAY.height,
        },
        {
          ...text,
          text: `第${["一", "二", "三"][day - 1]}天`,
          x: 30 + (day - 1) * DAY.step,
          y: 548,
          width: DAY.width,
          align: "center",
          color: "#ffd592",
        },
        ...([0, 1] as const).map(
          (place) =>
            ({
              type: BaseItem,
              var: `reward_${(2 * day - 1 + place) as 1 | 2 | 3 | 4 | 5 | 6}`,
              x: 41 + (day - 1) * DAY.step + place * 95,
              y: 598,
              scaleX: SLOT,
              scaleY: SLOT,
            }) as const,
        ),
        {
          type: "Image",
          var: `receivedImg_${day}`,
          skin: "common/img_common_yilingqu.png",
          x: 69 + (day - 1) * DAY.step,
          y: 592,
          width: 126,
          height: 92,
          visible: false,
        },
      ] as const,
  ),
  {
    type: "Box",
    var: "leichong",
    x: 196,
    y: 736,
    width: 300,
    height: 34,
    child: [
      { ...text, text: "累计充值", fontSize: 26 },
      { ...text, var: "lj_recharge", x: 118, fontSize: 26 },
      { ...text, var: "price_dw", text: "元", x: 200, fontSize: 26 },
    ],
  },
  { ...goldButton, var: "sureBtn", x: 221, y: 790, width: 250, height: 84, labelSize: 32 },
  { ...dot, var: "recvRP", x: 452, y: 784 },
  { ...jadeButton, var: "btnGoPay", label: "前往充值", x: 221, y: 790, width: 250, height: 84, labelSize: 32 },
  { type: "HTMLDivElement", var: "txtTTIOs", x: 240, y: 812, width: 220, height: 44, mouseEnabled: false },
  { ...text, var: "djstime", x: 40, y: 890, width: 612, align: "center", color: "#2be45c" },
  { ...text, var: "chargeTxt", x: 40, y: 946, width: 612, align: "center", fontSize: 20 },
]) {}
