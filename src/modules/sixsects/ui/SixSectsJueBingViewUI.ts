/*
 * Lays out the main gear view of the sects: tabs on top, the chosen sect with its six positions
 * and two skills in the middle, and a lower part that depends on whether the sect is open. A
 * closed sect shows what it offers and the price of unlocking; an open one shows power, attributes
 * and the cost of the next level. The named parts are fields that the view's code fills and
 * switches.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CompPower } from "../../widgets/CompPower";
import { SixSectsCardItem } from "../SixSectsCardItem";
import { SixSectsJueBingEquipItem } from "../SixSectsJueBingEquipItem";
import { helpButton, outlined, plain, rowGround } from "./parts";

/** Three positions on each side of the founder. */
const cells = [
  [1, 44, 314],
  [2, 576, 314],
  [3, 44, 462],
  [4, 576, 462],
  [5, 44, 610],
  [6, 576, 610],
] as const;

/**
 * The box itself takes the taps, so the whole skill, icon and name included, works as one button.
 * Each use adds its own x and children.
 */
const skillBox = { type: "Box", y: 616, width: 120, height: 124, mouseEnabled: true } as const;
/**
 * The name starts just under the frame, which ends at y 88.
 */
const skillName = { ...outlined, y: 90, width: 120, align: "center", fontSize: 20, color: "#ffe08a" } as const;
/**
 * Right-aligned to end at x 94, so that a longer level grows to the left and stays inside the
 * frame.
 */
const skillLevel = { ...outlined, x: 22, y: 64, width: 72, align: "right", fontSize: 20 } as const;
/**
 * Used unchanged in both skill boxes, so a change here shows in both.
 */
const skillFrame = { type: "Image", skin: "common/frame_common_skill.png", x: 16, width: 88, height: 88 } as const;
/**
 * The icon leaves 5 pixels of the frame free on every side: 21 - 16 = 5, and 16 + 88 - (21 + 78) =
 * 5. It has to follow the frame among the children to be drawn over it.
 */
const skillIcon = { type: "Image", x: 21, y: 5, width: 78, height: 78 } as const;

/**
 * The y is left to each use: an offer stands 32 below its kind, at 72 under 40 and at 176 under
 * 144.
 */
const offer = { ...outlined, x: 330, width: 300, fontSize: 26 } as const;
const offerKind = { ...plain, x: 330, width: 300 } as const;

/**
 * The boxes for a closed and an open sect overlap in the lower part, so only one may be visible at
 * a time. The back arrow is the forward one mirrored by a negative scale, which makes it extend
 * left from its x: it covers 162 to 214 and the other 506 to 558, an equal distance from the
 * middle at 360.
 */
export class SixSectsJueBingViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, var: "imgSelectBg", skin: "liuzhuanyangcheng/bg_lzyc_jieyinpai.jpg" },
  { type: "Text", var: "titleTxt", text: "六派绝兵", bold: true },
  { ...helpButton, x: 656, y: 232 },

  { type: "Box", var: "tabList", x: 42, y: 112, width: 636, height: 116 },
  { type: "Image", var: "imgSelectIcon", x: 208, y: 236, width: 64, height: 64 },
  { type: "Image", var: "imgSelectSect", x: 272, y: 232, width: 230, height: 72 },
  {
    type: "Button",
    var: "prevBtn",
    skin: "liuzhuanyangcheng/btn_lzyc_jiantou.png",
    stateNum: 1,
    x: 214,
    y: 452,
    width: 52,
    height: 52,
    scaleX: -1,
  },
  {
    type: "Button",
    var: "nextBtn",
    skin: "liuzhuanyangcheng/btn_lzyc_jiantou.png",
    stateNum: 1,
    x: 506,
    y: 452,
    width: 52,
    height: 52,
  },
  ...cells.map(([position, x, y]) => ({ type: SixSectsJueBingEquipItem, var: `item${position}`, x, y }) as const),

  {
    ...skillBox,
    var: "boxJi",
    x: 194,
    child: [
      skillFrame,
      { ...skillIcon, var: "imgJiIcon" },
      { ...skillLevel, var: "txtJiLv", text: "1级" },
      { ...skillName, var: "txtJiName", text: "六道魂技" },
      { ...redDot, var: "imgJiRp", x: 88, y: -6 },
    ],
  },
  {
    ...skillBox,
    var: "boxLi",
    x: 406,
    child: [
      skillFrame,
      { ...skillIcon, var: "imgLiIcon" },
      { ...skillLevel, var: "txtLiLv", text: "1级" },
      { ...skillName, var: "txtLiName", text: "六道之力" },
      { ...redDot, var: "imgLiRp", x: 88, y: -6 },
    ],
  },

  // What a closed sect offers.
  {
    type: "Box",
    var: "lockBox",
    y: 770,
    width: 720,
    height: 360,
    child: [
      { ...rowGround, x: 40, width: 640, height: 250 },
      { type: SixSectsCardItem, var: "lockCardItem", x: 70, y: 38 },
      { type: "Image", var: "imgtLockWeapon", x: 230, y: 28, width: 88, height: 88 },
      { ...offerKind, text: "镇派绝兵", y: 40 },
      { ...offer, var: "txttLockWeapon", y: 72 },
      { type: "Image", var: "imgtLockSkill", x: 232, y: 134, width: 84, height: 84 },
      { ...offerKind, text: "六道之力", y: 144 },
      { ...offer, var: "txtLockSkill", y: 176 },
      { type: BaseItem, var: "unlockItem", x: 272, y: 266, scaleX: 0.4, scaleY: 0.4 },
      { type: "HTMLDivElement", var: "unlockTxt", x: 318, y: 272, width: 200, height: 30, mouseEnabled: false },
      { ...goldButton, var: "btnUnlock", label: "解锁门派", x: 260, y: 312 },
    ],
  },

  {
    type: "Box",
    var: "unlockBox",
    y: 750,
    width: 720,
    height: 380,
    child: [
      { type: CompPower, var: "compPower", centerX: 4, y: 6 },
      { ...rowGround, x: 40, y: 72, width: 640, height: 168 },
      { type: "Box", var: "attriList", x: 60, y: 84, width: 604, height: 144 },
      {
        type: "Box",
        var: "costBox",
        x: 410,
        y: 248,
        width: 220,
        height: 40,
        child: [
          { type: BaseItem, var: "upgradeCostItem", x: 30, scaleX: 0.4, scaleY: 0.4 },
          { type: "HTMLDivElement", var: "upgradeCostTxt", x: 76, y: 6, width: 140, height: 30, mouseEnabled: false },
        ],
      },
      { ...jadeButton, var: "btnEquip", label: "一键穿戴", x: 110, y: 296 },
      { ...goldButton, var: "btnUpgrade", label: "提升部位", x: 410, y: 296 },
    ],
  },
]) {}
