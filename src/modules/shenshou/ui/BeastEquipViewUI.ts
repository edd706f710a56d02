/*
 * Lays out the main beast panel. The slot list stands at the left, the beast with its tip in the
 * middle and the four worn parts at the right; attributes, cost and buttons follow below. Parts of
 * the layout overlap because they serve different states of a slot, so whoever fills the view has
 * to switch their visibility. Named elements are reached through their var, which makes those
 * names part of the contract with the subclass.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CompPower } from "../../widgets/CompPower";
import { GradeItem } from "../../widgets/GradeItem";
import { BeastSlotEquipItem } from "../BeastSlotEquipItem";
import { outlined, plain, rowGround } from "./parts";

/**
 * The literal types matter: through them the names item1 to item4 built below are known to the
 * compiler, where plain numbers would lose them.
 */
const PARTS = [1, 2, 3, 4] as const;

/**
 * Common base of the awakening and bag images; mouseEnabled is set so that these images can take
 * taps like buttons.
 */
const way = { type: "Image", width: 84, height: 84, mouseEnabled: true } as const;
/**
 * The caption starts at y 66 of an 84 high image, so it runs across the lower edge, centred over
 * the full width.
 */
const word = { ...outlined, y: 66, width: 84, align: "center", fontSize: 20 } as const;
/**
 * Measured from the image's own corner, since the dot is its child and moves with it.
 */
const wayDot = { ...redDot, x: 62, y: -4 } as const;

/**
 * The part cells are spaced by 158 from y 170, so they stand at 170, 328, 486 and 644. miniWinBox
 * is anchored at its middle: x 364 is the centre of the 400 wide beastBox that starts at 164, and
 * any scaling keeps it there. emptyBox begins at y 822 like the attribute ground and replaces its
 * content while a slot is closed. openSlotBtn stands at x 260, midway between the two buttons at
 * 110 and 410 on the same line, so it isn't meant to show together with them.
 */
export class BeastEquipViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "shenshouzhuangbei/bg_sszb_tan.jpg" },
  { type: "Text", var: "titleTxt", text: "神兽", bold: true },
  {
    type: "Button",
    var: "btnHelp",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 648,
    y: 106,
    width: 48,
    height: 48,
  },

  // The slots.
  { ...outlined, text: "上阵", x: 24, y: 116, fontSize: 22, color: "#ffd592" },
  { ...outlined, var: "slotNumTxt", x: 72, y: 116, width: 44, fontSize: 22 },
  {
    type: "Button",
    var: "addSlotBtn",
    skin: "shenshouzhuangbei/btn_sszb_jia.png",
    stateNum: 1,
    x: 112,
    y: 107,
    width: 40,
    height: 40,
    child: [{ ...redDot, var: "addSlotRP", x: 22, y: -8 }],
  },
  { type: "Box", var: "listBox", x: 24, y: 156, width: 136, height: 654 },

  // The beast.
  {
    type: "Box",
    var: "beastBox",
    x: 164,
    y: 190,
    width: 400,
    height: 420,
    mouseEnabled: true,
    child: [
      { type: "Box", var: "effectBox", x: 200, y: 200 },
      { type: "Image", var: "beastImg", x: 0, y: 0, width: 400, height: 400 },
      {
        type: "Box",
        var: "summonBox",
        y: 150,
        width: 400,
        child: [
          { ...outlined, text: "点击召唤神兽", width: 400, align: "center", fontSize: 28, color: "#ffd592" },
          { ...outlined, text: "装备达到要求即可出战", y: 42, width: 400, align: "center", color: "#b8bfc9" },
        ],
      },
      { ...redDot, var: "beastRedDot", x: 300, y: 60 },
    ],
  },
  {
    type: "Box",
    var: "miniWinBox",
    x: 364,
    y: 188,
    anchorX: 0.5,
    anchorY: 0.5,
    width: 390,
    height: 116,
    child: [
      { type: "Image", skin: "shenshouzhuangbei/img_sszb_tishikuang.png", width: 390, height: 116 },
      { type: "Image", var: "tipQualityImg", x: 12, y: 12, width: 88, height: 88 },
      { type: "Image", var: "tipIconImg", x: 16, y: 15, width: 80, height: 80 },
      { type: GradeItem, var: "gradeItem", x: 4, y: 6, width: 52, height: 30 },
      {
        ...plain,
        var: "tipNameTxt",
        x: 106,
        y: 10,
        width: 272,
        align: "center",
        fontSize: 24,
        bold: true,
        color: "#3b2410",
      },
      { type: "HTMLDivElement", var: "tipHtml", x: 104, y: 42, width: 276, height: 56, mouseEnabled: false },
    ],
  },
  {
    ...way,
    var: "juexingBtn",
    skin: "shenshouzhuangbei/btn_sszb_juexing.png",
    x: 180,
    y: 640,
    child: [
      { ...word, text: "觉醒" },
      { ...wayDot, var: "juexingRedDot" },
    ],
  },
  {
    ...way,
    var: "bagBtn",
    skin: "shenshouzhuangbei/btn_sszb_beibao.png",
    x: 464,
    y: 640,
    child: [
      { ...word, text: "背包" },
      { ...wayDot, var: "bagRedDot" },
    ],
  },
  { type: CompPower, var: "compPower", centerX: 4, y: 752 },

  ...PARTS.map((part, i) => ({ type: BeastSlotEquipItem, var: `item${part}`, x: 584, y: 170 + i * 158 }) as const),

  // What the slot gives, and its next step.
  { ...rowGround, x: 24, y: 822, width: 672, height: 172 },
  { type: "Box", var: "attriBox", x: 60, y: 838, width: 620, height: 144 },
  {
    type: "Box",
    var: "emptyBox",
    y: 822,
    width: 720,
    child: [
      { ...outlined, text: "该上阵位尚未开启", y: 46, width: 720, align: "center", fontSize: 28, color: "#fff3d6" },
      { ...plain, var: "openHintTxt", y: 94, width: 720, align: "center" },
    ],
  },
  {
    type: "Box",
    var: "costBox",
    x: 400,
    y: 1002,
    width: 220,
    height: 40,
    child: [
      { type: BaseItem, var: "costItem", x: 30, scaleX: 0.4, scaleY: 0.4 },
      { type: "HTMLDivElement", var: "costHtml", x: 70, y: 6, width: 120, height: 30, mouseEnabled: false },
    ],
  },
  { ...goldButton, var: "openSlotBtn", label: "开启上阵位", x: 260, y: 1046 },
  {
    ...jadeButton,
    var: "autoEquipBtn",
    label: "一键穿戴",
    x: 110,
    y: 1046,
  },
  {
    ...goldButton,
    var: "autoUpgradeBtn",
    label: "一键强化",
    x: 410,
    y: 1046,
    child: [{ ...redDot, var: "upgradeRedDot", x: 182, y: -8 }],
  },
]) {}
