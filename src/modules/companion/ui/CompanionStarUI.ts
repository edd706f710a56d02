/*
 * Lays out a page around a large model: skills with their star labels down the left, five stars
 * and two round buttons down the right, and name, power, cost and action button at the bottom.
 * headGroup and tabBox overlap at the top, so the code using the page has to show one and hide the
 * other. compPower, compSHenjia, goTip and fullImg are given an x but no y here, so their height
 * must be set elsewhere. fullImg starts hidden and lies across the cost area, whose x range is 46
 * to 446.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { SkillIcon } from "../../skill/SkillIcon";
import { CommonShareBtn } from "../../widgets/CommonShareBtn";
import { CompPower } from "../../widgets/CompPower";
import { CompShenJia } from "../../widgets/CompShenJia";
import { PartnerHeadGroup } from "../PartnerHeadGroup";
import { pageTitle, roundButton, roundLabel, speech } from "./pageParts";

/**
 * Shared by the four skills, which add only var and y.
 */
const skill = { type: SkillIcon, x: 24, scaleX: 0.82, scaleY: 0.82 } as const;
/**
 * x has to follow the spread to take effect. The y of a label is that of its skill plus 90.
 */
const skillStar = { ...roundLabel, x: 20 } as const;
/**
 * The stars stand 48 apart from y 250, leaving 2 between images 46 high; the last ends at 488,
 * just above btnShare at 500.
 */
const star = { type: "Image", x: 648, width: 46, height: 46 } as const;

/**
 * Tabs stand at 0, 163 and 326, and their red dots 134 further right.
 */
const TAB_STEP = 163;
/**
 * Top of the first skill; the other skills and all four labels are reckoned from it, so the column
 * moves as one.
 */
const SKILLS = 262;
/**
 * Skills stand at 262, 376, 490 and 604. With labels 90 below, this step leaves 24 from the top of
 * a label to the next icon.
 */
const SKILL_STEP = 114;

/** The star pages of partners and pets. Partners have heads to choose a position, pets have tabs. */
export class CompanionStarUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "haloImg", x: 130, y: 230, width: 460, height: 460, alpha: 0.5 },
  { type: "Box", var: "modelBox", width: 720, height: 800, mouseEnabled: false },
  pageTitle,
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
  { ...speech, x: 116, y: 250 },
  { type: "Image", var: "gradeImg", x: 20, y: 196, width: 118, height: 60 },
  { ...skill, var: "skill1", y: SKILLS },
  { ...skillStar, var: "skillStar1", y: SKILLS + 90 },
  { ...skill, var: "skill2", y: SKILLS + SKILL_STEP },
  { ...skillStar, var: "skillStar2", y: SKILLS + SKILL_STEP + 90 },
  { ...skill, var: "skill3", y: SKILLS + 2 * SKILL_STEP },
  { ...skillStar, var: "skillStar3", y: SKILLS + 2 * SKILL_STEP + 90 },
  { ...skill, var: "skill4", y: SKILLS + 3 * SKILL_STEP },
  { ...skillStar, var: "skillStar4", y: SKILLS + 3 * SKILL_STEP + 90 },
  { ...star, var: "star1", y: 250 },
  { ...star, var: "star2", y: 298 },
  { ...star, var: "star3", y: 346 },
  { ...star, var: "star4", y: 394 },
  { ...star, var: "star5", y: 442 },
  { type: CommonShareBtn, var: "btnShare", x: 630, y: 500 },
  { ...roundButton, var: "btnInfo", skin: "partner/btn_partner_dangan.png", x: 624, y: 580 },
  { ...roundLabel, var: "infoTxt", text: "档案", x: 614, y: 654 },
  { ...namePlate, var: "nameImg", x: 195, y: 712 },
  { ...plateText, var: "nameTxt", x: 195, y: 712, width: 330 },
  { type: CompPower, var: "compPower", x: 166 },
  { type: CompShenJia, var: "compSHenjia", x: 424 },
  { ...actionFrame, var: "frameImg" },
  {
    type: "Box",
    var: "goTip",
    x: 46,
    width: 400,
    height: 62,
    child: [
      { type: "Image", var: "costImg", width: 62, height: 62, mouseEnabled: true },
      { type: "HTMLDivElement", var: "goTxt", x: 74, y: 4, width: 330, height: 56, mouseEnabled: false },
    ],
  },
  {
    type: "Image",
    var: "fullImg",
    skin: "common/img_common_yimanji.png",
    x: 300,
    width: 120,
    height: 69,
    visible: false,
  },
  { ...goldButton, var: "btnActive", x: 470, width: 200, height: 66 },
]) {}
