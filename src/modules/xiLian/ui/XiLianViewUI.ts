/*
 * Lays out the 720 by 1280 refining view from top to bottom: equipment parts, master progress,
 * power, five attribute rows, then the costs and the roll button, with the material chooser on
 * top. It holds positions and starting states but no behaviour; code reaches the children through
 * their var names. The chooser, the chosen material and its take-off button start hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import {
  masterBar,
  masterDot,
  masterGround,
  masterSign,
  masterTitle,
  masterTrack,
  masterValue,
} from "../../stone/ui/masterParts";
import { CompPower } from "../../widgets/CompPower";
import { CostSlot } from "../../widgets/CostSlot";
import { EquipParts } from "../../widgets/EquipParts";
import { XiLianSlotView } from "../XiLianSlotView";
import { XiLianMatItemUI } from "./XiLianMatItemUI";

/**
 * With a row width of 430, x 145 leaves 145 on each side of the 720 wide view. The five rows are
 * 58 apart and 52 high, so 6 is left between neighbours.
 */
const slot = { type: XiLianSlotView, x: 145 } as const;
/**
 * Entries spread this first and then override what differs, such as the width of 720 for the hint
 * about locks; a key written before the spread would be lost to it.
 */
const caption = { type: "Text", width: 140, align: "center", fontSize: 20, color: "#b8bfc9" } as const;

/**
 * Later children are drawn over earlier ones, so the order matters. matItem2 sits at the same x
 * 228, y 784 as addMatBtn and covers it once shown, takeOffBtn follows so that it stays on top of
 * the item's corner, and selectMatBox comes last to lie over the cost area and the roll button.
 */
export class XiLianViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "xiLian/bg_xilian.jpg" },
  { type: "Text", var: "titleTxt", text: "洗炼", bold: true },
  { type: EquipParts, var: "parts", y: 136 },
  {
    ...masterGround,
    var: "masterBg",
    x: 204,
    y: 146,
    child: [
      { ...masterSign, skin: "xiLian/icon_dashi.png" },
      { ...masterTitle, var: "masterTxt" },
      masterTrack,
      { ...masterBar, var: "progressBar" },
      { ...masterValue, var: "masterNumTxt" },
      { ...masterDot, var: "redImg" },
    ],
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 346 },
  { ...slot, var: "slot_0", y: 410 },
  { ...slot, var: "slot_1", y: 468 },
  { ...slot, var: "slot_2", y: 526 },
  { ...slot, var: "slot_3", y: 584 },
  { ...slot, var: "slot_4", y: 642 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 734,
    width: 672,
    height: 390,
  },
  { ...caption, text: "洗炼石", x: 52, y: 752 },
  { type: CostSlot, var: "stoneItem", x: 72, y: 784 },
  { ...caption, text: "高级材料", x: 208, y: 752 },
  {
    type: "Image",
    var: "addMatBtn",
    skin: "item/img_fenjie_daojuk.png",
    x: 228,
    y: 784,
    width: 100,
    height: 100,
    mouseEnabled: true,
    child: [{ type: "Image", skin: "common/icon_zb_jiahao.png", x: 28, y: 28, width: 44, height: 44 }],
  },
  { type: BaseItem, var: "matItem2", x: 228, y: 784, visible: false },
  { ...dialogClose, var: "takeOffBtn", x: 306, y: 768, width: 40, height: 40, mouseEnabled: true, visible: false },
  { type: "HTMLDivElement", var: "goldTxt", x: 378, y: 778, width: 290, height: 90 },
  {
    type: "CheckBox",
    var: "useGoldBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 378,
    y: 872,
    width: 40,
    height: 40,
    label: "使用绑钻",
    labelSize: 24,
    labelColors: "#ffd592",
  },
  {
    ...caption,
    text: "锁定的属性会保留，锁定越多，消耗越多",
    y: 956,
    width: 720,
  },
  { ...goldButton, var: "xiLianBtn", x: 250, y: 1010, width: 220, label: "洗炼" },
  {
    type: "Button",
    var: "helpBtn",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 624,
    y: 1024,
    width: 48,
    height: 48,
  },
  {
    type: "Box",
    var: "selectMatBox",
    x: 96,
    y: 740,
    width: 528,
    height: 350,
    visible: false,
    child: [
      {
        type: "Image",
        skin: "common/tips_common_bg.png",
        sizeGrid: "85,50,53,50",
        width: 528,
        height: 350,
        mouseEnabled: true,
      },
      { ...caption, text: "选择材料", y: 26, width: 528, fontSize: 28, bold: true, color: "#fff3d6" },
      { type: XiLianMatItemUI, var: "matSelectItem1", x: 34, y: 104 },
      { type: XiLianMatItemUI, var: "matSelectItem2", x: 34, y: 216 },
      { ...dialogClose, var: "closeBoxBtn", x: 490, y: -14, mouseEnabled: true },
    ],
  },
]) {}
