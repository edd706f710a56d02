/*
 * Holds what the screens of the spirit pet have in common. A screen spreads ground first, then its
 * own stage for the pet, then frame, so that the pet stands before the background but never hides
 * the tabs.
 */
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { close, title } from "../../growthLine/ui/faceParts";

const TABS_Y = 134;
/**
 * Tabs are 150 wide and begin 156 apart, which leaves a gap of 6.
 */
const tab = { ...pageTab, y: TABS_Y, width: 150, labelSize: 24 } as const;
const dot = { ...redDot, y: TABS_Y - 8 } as const;
const [FIRST, SECOND, THIRD, FOURTH] = [92, 248, 404, 560] as const;
/**
 * Moves a dot from the left edge of its tab to the upper right corner: the first one lands at x 92
 * + 130 = 222.
 */
const CORNER = 130;

/** The bar that leads from each screen of the spirit pet to the others. */
const tabs = [
  { ...tab, var: "cultureBtn", x: FIRST, label: "培养", guideCompId: 22 },
  { ...tab, var: "advancedBtn", x: SECOND, label: "进阶", guideCompId: 24 },
  { ...tab, var: "practiceBtn", x: THIRD, label: "修炼", guideCompId: 26 },
  { ...tab, var: "methodArrayBtn", x: FOURTH, label: "法阵", guideCompId: 28 },
  { ...dot, var: "cultureRP", x: FIRST + CORNER },
  { ...dot, var: "advancedRP", x: SECOND + CORNER },
  { ...dot, var: "practiceRP", x: THIRD + CORNER },
  { ...dot, var: "methodArrayRP", x: FOURTH + CORNER },
] as const;

export const help = {
  type: "Button",
  var: "tipsBtn",
  skin: "common/btn_common_detail.png",
  stateNum: 1,
  x: 28,
  y: 139,
  width: 48,
  height: 48,
} as const;

/** The pet stands in front of this, and behind all others. */
export const ground = [
  { ...panelGround, skin: "magicPet/bg_lingchong.jpg" },
  { ...title, text: "灵宠" },
] as const;
/**
 * Has to come after the pet's stage in a layout, since later entries are drawn over earlier ones.
 */
export const frame = [close, help, ...tabs] as const;
