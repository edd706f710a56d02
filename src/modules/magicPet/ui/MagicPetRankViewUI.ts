/*
 * Lays out the advance screen. The upper half shows one appearance with arrows to its neighbours
 * and the way to the illusions; below come the stars, five skills, power and attributes, and at
 * the bottom a framed area for the blessing and the advance button. The panel fills the parts
 * through their var names. Some of them share a place and depend on the panel to show one at a
 * time.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { caption } from "../../growthLine/ui/faceParts";
import { HuoQuItemItem } from "../../main/HuoQuItemItem";
import { BlessingBar } from "../../ride/rank/BlessingBar";
import { StarRow } from "../../ride/rank/StarRow";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { MagicPetSkillItem } from "../MagicPetSkillItem";
import { frame, ground } from "./petParts";

/**
 * The five skills stand in one row, 110 apart from x 100 on.
 */
const skill = { type: MagicPetSkillItem, y: 668, scaleX: 0.76, scaleY: 0.76 } as const;
/**
 * The arrows mirror each other: the left one begins 28 from the edge, and the right one ends at
 * 636 + 56 = 692, 28 before the other edge.
 */
const arrow = { type: "Button", stateNum: 1, y: 400, width: 56, height: 84 } as const;

/**
 * useImg and switchBtn lie on the same spot, so at most one may be visible: the first for the
 * appearance in use, the second for another one already reached. The dot hhDotImg is a child of
 * illusionBtn, so its x and y count from that button and it moves along with it.
 */
export class MagicPetRankViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ...ground,
  { type: "Box", var: "rankBox", width: 720, height: 640, mouseThrough: true },
  ...frame,
  { ...arrow, var: "lastBtn", skin: "common/btn_common_zuo.png", x: 28 },
  { ...arrow, var: "nextBtn", skin: "common/btn_common_you.png", x: 636 },
  {
    type: "Button",
    var: "illusionBtn",
    skin: "magicPet/btn_lingchong_huanhua.png",
    stateNum: 1,
    x: 604,
    y: 214,
    width: 88,
    height: 88,
    child: [{ ...redDot, var: "hhDotImg", x: 66, y: -4 }],
  },
  { ...caption, text: "幻化", x: 588, y: 304, width: 120, fontSize: 20 },
  { type: "Image", var: "useImg", skin: "immortal/img_shiyongzhong.png", x: 30, y: 214, width: 130, height: 76 },
  { ...jadeButton, var: "switchBtn", label: "更换", x: 30, y: 220, width: 130, height: 58 },
  { ...namePlate, x: 195, y: 550, child: [{ ...plateText, var: "petNameTxt", width: 330 }] },
  { type: HuoQuItemItem, var: "payOffer", x: 24, y: 488, scaleX: 0.66, scaleY: 0.66, visible: false },
  { type: StarRow, var: "starRow", x: 64, y: 608 },
  {
    type: "Box",
    var: "skillBox",
    child: [
      { ...skill, x: 100 },
      { ...skill, x: 210 },
      { ...skill, x: 320 },
      { ...skill, x: 430 },
      { ...skill, x: 540 },
    ],
  },
  { type: CompPower, var: "powerNum", centerX: 0, y: 762 },
  { type: AttrLines, var: "attrLines", x: 40, y: 824 },
  { ...actionFrame, y: 944, height: 286 },
  { ...caption, var: "blessTxt", text: "祝福", x: 40, y: 960, width: 60, fontSize: 22, color: "#ffd592" },
  { type: BlessingBar, var: "blessing", x: 60, y: 992 },
  { type: GrowthStep, var: "step", x: 260, y: 1028 },
  {
    type: "CheckBox",
    var: "ziDongBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 510,
    y: 1060,
    width: 36,
    height: 36,
    label: "自动购买",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
]) {}
