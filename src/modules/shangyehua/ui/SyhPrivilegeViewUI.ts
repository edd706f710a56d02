/*
 * Lays out the page of the protagonist's privileges. Three picture tabs at the top choose a tier,
 * a model with its name stands in the middle, and a frame below holds the list of benefits, five
 * item slots and the button or mark for the tier's state. The parts have fixed places but no
 * behaviour; what depends on the tier or on the player's record has to be set from outside through
 * the named parts.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { SyhPrivilegeItem } from "../SyhPrivilegeItem";

/**
 * The tabs stand at x 39, 257 and 475. With a width of 206 that leaves gaps of 12 between them and
 * a margin of 39 at both ends of the 720 page, so a new width needs new x values too.
 */
const [TAB_WIDTH, TAB_HEIGHT, TABS_Y] = [206, 78, 128];
const tab = { type: "Image", y: TABS_Y, width: TAB_WIDTH, height: TAB_HEIGHT, mouseEnabled: true } as const;
/**
 * Lies inside a tab and sticks out by 4 on every side: 206 + 8 gives 214 and 78 + 8 gives 86. It
 * isn't hidden here, so the selected tab has to be told apart by setting the three visibilities.
 */
const selection = {
  type: "Image",
  skin: "shangyehua/frame_syh_xuanzhong.png",
  sizeGrid: "20,20,20,20",
  x: -4,
  y: -4,
  width: TAB_WIDTH + 8,
  height: TAB_HEIGHT + 8,
} as const;
/**
 * Relative to its tab: x is 206 - 18 = 188, so the dot sits over the upper right corner.
 */
const dot = { ...redDot, x: TAB_WIDTH - 18, y: -8 } as const;
/**
 * Gives no x, and neither do the five items that use it. They share one place until code spreads
 * them out for the number of rewards.
 */
const slot = { type: BaseItem, y: 896 } as const;
/**
 * From x 40 with a width of 640, so centred text stands in the middle of the page, at 360.
 */
const note = { type: "Text", height: 32, width: 640, x: 40, align: "center", valign: "middle", fontSize: 22 } as const;

/**
 * goumai_btn, lingqu_btn and yilingqu_img share one place around x 360 and none starts hidden, so
 * one of them at a time should be made visible.
 */
export class SyhPrivilegeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "shangyehua/bg_syh_tequan.jpg" },
  { type: "Text", var: "titleTxt", text: "主角特权", bold: true },
  { type: "Box", var: "modelBox", width: 720, height: 640, mouseEnabled: false },
  {
    ...tab,
    var: "ZI_IMG",
    skin: "zhujueguanghuan/img_zjtq_zi.png",
    x: 39,
    child: [
      { ...selection, var: "ZI_SELECT_NODE" },
      { ...dot, var: "ZI_REDPOING" },
    ],
  },
  {
    ...tab,
    var: "HONG_IMG",
    skin: "zhujueguanghuan/img_zjtq_hong.png",
    x: 257,
    child: [
      { ...selection, var: "HONG_SELECT_NODE" },
      { ...dot, var: "HONG_REDPOINT" },
    ],
  },
  {
    ...tab,
    var: "JIN_IMG",
    skin: "zhujueguanghuan/img_zjtq_jin.png",
    x: 475,
    child: [
      { ...selection, var: "JIN_SELECT_NODE" },
      { ...dot, var: "JIN_REDPOINT" },
    ],
  },
  {
    type: "Box",
    var: "boxPop",
    x: 24,
    y: 232,
    width: 236,
    height: 118,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", x: 6, y: 6, width: 224, height: 106 },
      {
        type: "Image",
        skin: "common/frame_claim_banner.png",
        sizeGrid: "24,24,24,24",
        width: 236,
        height: 118,
      },
      {
        type: "Text",
        var: "POP_TXT",
        x: 18,
        y: 14,
        width: 200,
        height: 90,
        align: "center",
        valign: "middle",
        wordWrap: true,
        leading: 8,
        fontSize: 20,
        color: "#fff3d6",
        stroke: 3,
        strokeColor: "#14100c",
      },
    ],
  },
  { type: "Image", var: "qualityBG", x: 150, y: 640, width: 420, height: 56, alpha: 0.8 },
  { ...namePlate, x: 195, y: 643, child: [{ ...plateText, var: "name_txt", width: 330 }] },
  { type: "Image", var: "level_img", x: 118, y: 634, width: 70, height: 70 },
  { ...actionFrame, y: 712, height: 408 },
  { type: "List", var: "list", x: 98, y: 736, width: 525, height: 120, repeatX: 1, spaceY: 2, cell: SyhPrivilegeItem },
  { ...note, var: "decTex", y: 860, color: "#ffd592" },
  { ...slot, var: "ITEM1" },
  { ...slot, var: "ITEM2" },
  { ...slot, var: "ITEM3" },
  { ...slot, var: "ITEM4" },
  { ...slot, var: "ITEM5" },
  { ...goldButton, var: "goumai_btn", x: 235, y: 1002, width: 250, label: "购买" },
  {
    ...goldButton,
    var: "lingqu_btn",
    x: 235,
    y: 1002,
    width: 250,
    label: "领取",
    child: [{ ...redDot, var: "claimDot", x: 232, y: -8 }],
  },
  {
    type: "Image",
    var: "yilingqu_img",
    skin: "common/img_common_yilingqu.png",
    x: 297,
    y: 994,
    width: 126,
    height: 92,
  },
  { ...note, var: "DESC_TXT", y: 1080, color: "#b8bfc9" },
]) {}
