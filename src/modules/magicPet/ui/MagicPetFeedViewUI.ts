/*
 * Lays out the feeding screen: the pet's stage at the back, four skills down the right side, and
 * below them the level, the food, the attributes and the button. Order in the list is depth, so
 * what comes later covers what came before.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { caption } from "../../growthLine/ui/faceParts";
import { AttrLines } from "../../widgets/AttrLines";
import { GrowthStep } from "../../widgets/GrowthStep";
import { MagicPetSkillItem } from "../MagicPetSkillItem";
import { frame, ground } from "./petParts";

/**
 * The four skills differ only in y, 106 apart from 222 on.
 */
const skill = { type: MagicPetSkillItem, x: 604, scaleX: 0.82, scaleY: 0.82 } as const;

/**
 * The box con lies between the two 144 wide pictures, 9 in from their left edge, so the second one
 * frames whatever is put in it. The count comes after both and stays readable.
 */
export class MagicPetFeedViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ...ground,
  { type: "Box", var: "feedBox", width: 720, height: 700, mouseThrough: true },
  ...frame,
  {
    type: "Box",
    var: "skillBox",
    child: [
      { ...skill, y: 222 },
      { ...skill, y: 328 },
      { ...skill, y: 434 },
      { ...skill, y: 540 },
    ],
  },
  { ...caption, var: "lvTxt", y: 608, fontSize: 32 },
  { type: "Image", skin: "magicPet/img_lingquan_di.png", x: 288, y: 662, width: 144, height: 144 },
  { type: "Box", var: "con", x: 297, y: 671, width: 125, height: 125 },
  { type: "Image", skin: "magicPet/img_lingquan_kuang.png", x: 288, y: 662, width: 144, height: 144 },
  { ...caption, var: "feedNumTxt", y: 720, fontSize: 24, color: "#ffffff" },
  { ...caption, var: "hintTxt", y: 820, fontSize: 22, color: "#b8bfc9" },
  { type: AttrLines, var: "attrLines", x: 40, y: 862 },
  { type: GrowthStep, var: "step", x: 260, y: 980 },
]) {}
