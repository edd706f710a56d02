/*
 * Declares the tree of the sale and reward page, whose `var` names become the fields that the
 * panel fills. Several parts deliberately share a place: the unlock and daily boxes, and the pay
 * and reward buttons. The panel decides which of each pair is visible, so both start from the same
 * coordinates and the page does not jump when the halo is bought.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { SyhPrivilegeItem } from "../../shangyehua/SyhPrivilegeItem";

/**
 * The presets here build on each other, and a later property wins: `heading` takes the font size
 * 26 over the 22 of `text`. `as const` keeps values such as "Text" as literal types, which the
 * layout's typing can tell apart.
 */
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;
const text = { type: "Text", height: 32, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
const heading = { ...text, ...outlined, bold: true, fontSize: 26, color: "#ffd592" } as const;
/**
 * One row of items without x or width: the panel sets both from the number of items. The gap of 10
 * is part of its reckoning of 110 per slot, so a change here needs one there.
 */
const slots = { type: "List", y: 46, height: 104, repeatY: 1, spaceX: 10, cell: BaseItem } as const;
/**
 * Exported because the panel works out the filled part of the chest from the same size at which
 * the images are drawn.
 */
export const CHEST = 104;

/**
 * The filled chest lies exactly over the empty one, and the panel crops it from the top, so the
 * empty image shows through above the filling. The red line strikes out the old price: 30 + 130 +
 * 30 makes the 190 of its box, and y 15 is about half of the text's height of 32.
 */
export class GuanghuanPrivilegeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "guanghuan/bg_guanghuan.jpg" },
  { type: "Text", var: "titleTxt", text: "真龙光环", bold: true },
  { type: "Box", var: "modelBox", width: 720, height: 560, mouseEnabled: false },
  {
    type: "Box",
    var: "killBox",
    x: 28,
    y: 136,
    width: 220,
    height: 260,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", x: 6, y: 6, width: 208, height: 258 },
      { type: "Image", skin: "common/frame_claim_banner.png", sizeGrid: "24,24,24,24", width: 220, height: 270 },
      {
        type: "Box",
        var: "btnBossReward",
        x: 58,
        y: 18,
        width: CHEST,
        height: CHEST,
        mouseEnabled: true,
        child: [
          { type: "Image", skin: "guanghuan/img_baoxia_kong.png", width: CHEST, height: CHEST },
          { type: "Image", var: "imgFilled", skin: "guanghuan/img_baoxia_man.png", width: CHEST, height: CHEST },
          { type: "Image", var: "imgItemProgress", x: 62, y: 62, width: 46, height: 46 },
          { ...redDot, var: "rpBossReward", x: 88, y: -8 },
        ],
      },
      { ...heading, var: "txtKill", x: 10, y: 126, width: 200, align: "center" },
      { type: "HTMLDivElement", var: "txtKillDesc", x: 14, y: 166, width: 192, height: 84 },
    ],
  },
  { type: "Image", var: "imgTitle", x: 560, y: 190, anchorX: 0.5, anchorY: 0.5 },
  { ...namePlate, x: 195, y: 566, child: [{ ...plateText, var: "txtModelName", width: 330 }] },
  { ...actionFrame, y: 634, height: 488 },
  {
    type: "List",
    var: "listPriviege",
    x: 62,
    y: 656,
    width: 600,
    height: 160,
    repeatX: 1,
    spaceY: 2,
    cell: SyhPrivilegeItem,
  },
  {
    type: "Box",
    var: "boxUnlock",
    y: 820,
    width: 720,
    height: 150,
    child: [
      { ...heading, text: "开启立得", width: 720, align: "center" },
      { ...slots, var: "listUnlock" },
    ],
  },
  {
    type: "Box",
    var: "boxDaily",
    y: 820,
    width: 720,
    height: 150,
    child: [
      { ...heading, text: "每日奖励", width: 720, align: "center" },
      { ...slots, var: "listDaily" },
    ],
  },
  {
    type: "Box",
    var: "boxDiscount",
    x: 40,
    y: 984,
    width: 190,
    height: 74,
    child: [
      { ...text, var: "txtOldPrice", width: 190, align: "center" },
      { type: "Image", skin: "common/line_common_red.png", x: 30, y: 15, width: 130, height: 3 },
      { ...text, ...outlined, text: "限时优惠", y: 34, width: 190, align: "center", color: "#ffd592" },
    ],
  },
  { ...goldButton, var: "btnPay", x: 235, y: 984, width: 250 },
  {
    ...goldButton,
    var: "btnReward",
    x: 235,
    y: 984,
    width: 250,
    child: [{ ...redDot, var: "rpReward", x: 232, y: -8 }],
  },
  { type: "Image", var: "imgGot", skin: "common/img_common_yilingqu.png", x: 297, y: 974, width: 126, height: 92 },
  { ...text, var: "txtRemainedDay", x: 500, y: 1004, width: 180, align: "center", color: "#2be45c" },
  { ...text, var: "txtDiscountTime", x: 40, y: 1074, width: 640, align: "center" },
]) {}
