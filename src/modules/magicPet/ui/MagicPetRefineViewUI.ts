/*
 * Lays out the refining screen: four roots in two columns around the pet, each with a name, a
 * level and a red dot, then the details of the selected root and the button that refines it. The
 * digit in type0Btn, type0Txt and redDotImg_0 is the kind of root in the server's record, so the
 * three must keep the same numbering.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { caption, link } from "../../growthLine/ui/faceParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { frame, ground } from "./petParts";

/**
 * The columns are symmetric: the right one ends at 528 + 146 = 674, which leaves 46 as on the
 * left.
 */
const [LEFT, RIGHT] = [46, 528] as const;
const [UPPER, LOWER] = [218, 438] as const;
/**
 * The selection mark is 170 wide, so centred on a root it shows 12 on each side. It has no place
 * of its own in the layout and comes before the roots, which therefore cover its middle.
 */
const root = { type: "Button", stateNum: 1, width: 146, height: 146 } as const;
const name = { ...caption, width: 146, fontSize: 24 } as const;
const level = { ...caption, width: 146, fontSize: 22, color: "#ffffff" } as const;
/**
 * Offsets from the upper left corner of a root. For the lower right one they put the name at y 438
 * + 142 = 580, the level at 610 and the dot at 640, 444.
 */
const [NAME, LEVEL, DOT_X, DOT_Y] = [142, 172, 112, 6] as const;

/** The roots stand around the pet that they belong to. */
export class MagicPetRefineViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ...ground,
  { type: "Box", var: "refineBox", width: 720, height: 700, mouseThrough: true },
  ...frame,
  { type: "Image", var: "selectedImg", skin: "immortal/img_fuhun_xuanzhong.png", width: 170, height: 170 },
  { ...root, var: "type0Btn", skin: "magicPet/btn_xiulian_0.png", x: LEFT, y: UPPER },
  { ...root, var: "type1Btn", skin: "magicPet/btn_xiulian_1.png", x: RIGHT, y: UPPER },
  { ...root, var: "type2Btn", skin: "magicPet/btn_xiulian_2.png", x: LEFT, y: LOWER },
  { ...root, var: "type3Btn", skin: "magicPet/btn_xiulian_3.png", x: RIGHT, y: LOWER },
  { ...name, text: "悟性", x: LEFT, y: UPPER + NAME },
  { ...name, text: "潜能", x: RIGHT, y: UPPER + NAME },
  { ...name, text: "根骨", x: LEFT, y: LOWER + NAME },
  { ...name, text: "灵体", x: RIGHT, y: LOWER + NAME },
  { ...level, var: "type0Txt", x: LEFT, y: UPPER + LEVEL },
  { ...level, var: "type1Txt", x: RIGHT, y: UPPER + LEVEL },
  { ...level, var: "type2Txt", x: LEFT, y: LOWER + LEVEL },
  { ...level, var: "type3Txt", x: RIGHT, y: LOWER + LEVEL },
  { ...redDot, var: "redDotImg_0", x: LEFT + DOT_X, y: UPPER + DOT_Y },
  { ...redDot, var: "redDotImg_1", x: RIGHT + DOT_X, y: UPPER + DOT_Y },
  { ...redDot, var: "redDotImg_2", x: LEFT + DOT_X, y: LOWER + DOT_Y },
  { ...redDot, var: "redDotImg_3", x: RIGHT + DOT_X, y: LOWER + DOT_Y },
  { ...caption, var: "refineTxt", y: 664, fontSize: 30 },
  { type: CompPower, var: "powerNum", centerX: 0, y: 728 },
  { ...link, var: "sumAttrBtn", x: 596, y: 728 },
  { type: AttrLines, var: "attrLines", x: 40, y: 790 },
  { type: GrowthStep, var: "step", x: 260, y: 920 },
  { ...caption, var: "refineConTxt", y: 1050, fontSize: 24, color: "#ff7462" },
]) {}
