/*
 * Lays out a page around a large model, with equipment slots at both sides, a name plate and power
 * below, and a frame for the suit text and the upgrade button. Two choosers occupy the same strip
 * at the top, headGroup from y 96 and tabBox from y 112, so only one of them can be shown at a
 * time. The same holds for box3Skill and box4Skill: their first three slots have identical places,
 * and the second box only adds a fourth.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { CompPower } from "../../widgets/CompPower";
import { EquipSlot } from "../EquipSlot";
import { PartnerHeadGroup } from "../PartnerHeadGroup";

/**
 * Distance between tabs, which puts them at 0, 163 and 326 within tabBox. Their red dots add 134
 * to that, giving 134, 297 and 460, so tabs and dots move together.
 */
const TAB_STEP = 163;
/**
 * Columns for slots 116 wide: the left one starts 34 from the edge, and the right one ends at 686,
 * also 34 from the edge of the 720 wide page.
 */
const [LEFT, RIGHT] = [34, 570];

/**
 * Slots carry a name instead of a var because skillItem1 to skillItem3 occur in both boxes; a
 * lookup by name has to start from the box that is meant.
 */
const slotAt = (name: number, x: number, y: number) => ({ type: EquipSlot, name: `skillItem${name}`, x, y }) as const;

/** The pages of divine equipment. Partners have heads to choose a position, pets have tabs. */
export class CompanionGodEquipUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "haloImg", x: 130, y: 230, width: 460, height: 460, alpha: 0.5 },
  { type: "Box", var: "modelBox", width: 720, height: 800, mouseEnabled: false },
  { type: "Text", var: "titleTxt", text: "神装", bold: true },
  { type: PartnerHeadGroup, var: "headGroup", x: 120, y: 96 },
  {
    type: "Box",
    var: "tabBox",
    x: 120,
    y: 112,
    child: [
      { ...pageTab, var: "btnGroup1", label: "攻击" },
      { ...pageTab, var: "btnGroup2", x: TAB_STEP, label: "防御" },
      { ...pageTab, var: "btnGroup3", x: 2 * TAB_STEP, label: "辅助" },
      { ...redDot, var: "redDotGroup1", x: 134, y: -8 },
      { ...redDot, var: "redDotGroup2", x: TAB_STEP + 134, y: -8 },
      { ...redDot, var: "redDotGroup3", x: 2 * TAB_STEP + 134, y: -8 },
    ],
  },
  { type: "Image", var: "gradeImg", x: 20, y: 216, width: 118, height: 60 },
  {
    type: "Box",
    var: "box3Skill",
    child: [slotAt(1, LEFT, 310), slotAt(2, RIGHT, 310), slotAt(3, LEFT, 490)],
  },
  {
    type: "Box",
    var: "box4Skill",
    child: [slotAt(1, LEFT, 310), slotAt(2, RIGHT, 310), slotAt(3, LEFT, 490), slotAt(4, RIGHT, 490)],
  },
  { ...namePlate, x: 195, y: 712 },
  { ...plateText, var: "nameTxt", x: 195, y: 712, width: 330 },
  { type: CompPower, var: "compPower", centerX: 0, y: 768 },
  { ...actionFrame, y: 832, height: 312 },
  {
    type: "Text",
    var: "suitTxt",
    x: 46,
    y: 846,
    width: 400,
    height: 62,
    valign: "middle",
    fontSize: 22,
    leading: 6,
    wordWrap: true,
    color: "#b8bfc9",
  },
  { ...goldButton, var: "btnOneKey", label: "一键升级", x: 470, y: 844, width: 200, height: 66 },
]) {}
