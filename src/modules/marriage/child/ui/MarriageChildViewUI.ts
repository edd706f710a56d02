/*
 * Lays out the page of the children: four places in two rows, and below them a frame with the
 * skills and the shared power. The places get slotIndex 0 to 3 row by row, while their var names
 * count from 1, so item3 is slot 2.
 */
import { layout } from "../../../../engine/layout/layout";
import { panelGround } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";
import { actionFrame, pageTitle, plateText } from "../../../ride/ui/pageParts";
import { SkillIcon } from "../../../skill/SkillIcon";
import { CompPower } from "../../../widgets/CompPower";
import { MarriageChildItem } from "../MarriageChildItem";

/**
 * A place is 328 wide: the left one ends at 352, 16 before the right one, which ends at 696 and
 * leaves the same margin of 24.
 */
const [LEFT, RIGHT] = [24, 368];
const [UPPER, LOWER] = [112, 502];
/**
 * Spread first in each entry, so that a later value wins: the last caption replaces y 906 with
 * 1069.
 */
const caption = { ...plateText, y: 906, fontSize: 24, color: "#ffd592" } as const;
const skill = { type: SkillIcon, y: 956 } as const;

export class MarriageChildViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "marriageChild/bg_fuwa.jpg" },
  { ...pageTitle, text: "福娃" },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 42, width: 56, height: 56 },
  { type: MarriageChildItem, var: "item1", x: LEFT, y: UPPER, slotIndex: 0 },
  { type: MarriageChildItem, var: "item2", x: RIGHT, y: UPPER, slotIndex: 1 },
  { type: MarriageChildItem, var: "item3", x: LEFT, y: LOWER, slotIndex: 2 },
  { type: MarriageChildItem, var: "item4", x: RIGHT, y: LOWER, slotIndex: 3 },
  { ...actionFrame, y: 892, height: 236 },
  { ...caption, text: "合击", x: 40, width: 150 },
  { ...skill, var: "skillMain", x: 60 },
  { ...caption, text: "灵犀", x: 210, width: 320 },
  { ...skill, var: "skill1", x: 210 },
  { ...skill, var: "skill2", x: 322 },
  { ...skill, var: "skill3", x: 434 },
  { ...caption, text: "共享", x: 60, y: 1069, width: 108 },
  { type: CompPower, var: "compPower", x: 290, y: 1066 },
]) {}
