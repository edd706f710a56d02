/*
 * Lays out the page for raising a partner: the model in the middle, position skills on the left,
 * partner skills and round buttons on the right, and level, progress, costs and action buttons at
 * the bottom. Several parts share a place, because the page serves different states. commonAd and
 * talentOffer both stand at 18, 680; costGroupObj, emptyTxt and fullImg overlap in the band from y
 * 930 to 1050. Code that drives the page therefore has to set the visibility of the whole group
 * whenever the state changes.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { SkillIcon } from "../../skill/SkillIcon";
import { TalentComp } from "../../talent/TalentComp";
import { CompActivityAlert } from "../../widgets/CompActivityAlert";
import { CompPower } from "../../widgets/CompPower";
import { CostSlot } from "../../widgets/CostSlot";
import { PartnerHeadGroup } from "../PartnerHeadGroup";
import { outlined, pageTitle, roundButton, roundLabel, speech } from "./pageParts";

/**
 * Columns for the skill icons: position skills use LEFT, partner skills RIGHT.
 */
const [LEFT, RIGHT] = [24, 604];
/**
 * The scale shrinks only what is drawn at the icon's place; x and y remain in page units.
 */
const skill = { type: SkillIcon, scaleX: 0.82, scaleY: 0.82 } as const;
/**
 * A label starts 4 left of its icon and, by the y values below, 96 under the icon's top: 262 gives
 * 358, and 394 gives 490.
 */
const skillLabel = { ...roundLabel, x: LEFT - 4 } as const;
/**
 * Width of the bar at full progress. With x 70 it is centred: 70 + 580 + 70 = 720. The ground is
 * 10 wider and starts at -5, so it shows a rim of 5 at both ends.
 */
const BAR = 580;

/**
 * progressLight is anchored at its centre, so its x is the point it marks: 290 is the middle of
 * the bar. The cost slots count from 1 in var and from 0 in name, so cost1 is costGroup0.
 * txt_cbTime is a sibling of btn_chongbang, not a child, and hiding the button leaves the text as
 * it is. btnSpe and btnActive occupy one place between btnUpLevel and btnQuickUpLevel, so they are
 * alternatives to each other.
 */
export class PartnerUpLevelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "modelBox", width: 720, height: 800, mouseEnabled: false },
  pageTitle,
  { type: PartnerHeadGroup, var: "headGroup", x: 120, y: 96 },
  { ...skill, var: "positionSkill1", x: LEFT, y: 262 },
  { ...skillLabel, var: "skillTxt1", y: 358 },
  { ...skill, var: "positionSkill2", x: LEFT, y: 394 },
  { ...skillLabel, var: "skillTxt2", y: 490 },
  { ...skill, var: "skill1", x: RIGHT, y: 262 },
  { ...skill, var: "skill2", x: RIGHT, y: 364 },
  { ...skill, var: "skill3", x: RIGHT, y: 466 },
  { ...roundButton, var: "btnBattle", skin: "partner/btn_partner_shangzhen.png", x: 610, y: 590 },
  { ...roundLabel, text: "上阵", x: 600, y: 664 },
  { ...redDot, var: "battleReddot", x: 666, y: 584 },
  { ...roundButton, var: "btnFriendship", skin: "partner/btn_partner_qingyi.png", x: 610, y: 700 },
  { ...roundLabel, var: "friendshipTxt", text: "情谊", x: 600, y: 774 },
  { ...roundButton, var: "btn_chongbang", skin: "partner/btn_partner_chongbang.png", x: 34, y: 590, visible: false },
  { ...roundLabel, var: "txt_cbTime", x: 24, y: 664 },
  { type: CommonAdWidget, var: "commonAd", x: 18, y: 680 },
  { type: TalentComp, var: "talentOffer", x: 18, y: 680 },
  speech,
  { type: CompActivityAlert, var: "panelAlert", x: 130, y: 574 },
  { ...namePlate, var: "nameImg", x: 195, y: 712 },
  { ...plateText, var: "nameTxt", x: 195, y: 712, width: 330 },
  { type: CompPower, var: "compPower", centerX: 0, y: 770 },
  { ...actionFrame, y: 836, height: 300 },
  { ...outlined, type: "Text", var: "levelTxt", y: 850, width: 720, align: "center", fontSize: 26, color: "#ffd592" },
  {
    type: "Box",
    var: "progressObj",
    x: 70,
    y: 888,
    width: BAR,
    height: 30,
    child: [
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "10,14,10,14",
        x: -5,
        width: BAR + 10,
        height: 30,
      },
      {
        type: "Image",
        var: "progressImg",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "8,12,8,12",
        y: 5,
        width: BAR,
        height: 20,
      },
      {
        type: "Image",
        var: "progressLight",
        skin: "partner/img_partner_jinduguang.png",
        y: 15,
        width: 60,
        height: 60,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      {
        ...outlined,
        type: "Text",
        var: "expTxt",
        width: BAR,
        height: 30,
        align: "center",
        valign: "middle",
        fontSize: 22,
        color: "#ffffff",
      },
      { type: "Box", var: "critImg1", x: 150, y: 0 },
      { type: "Box", var: "critImg2", x: 330, y: 0 },
    ],
  },
  {
    type: "Box",
    var: "costGroupObj",
    y: 930,
    width: 720,
    height: 120,
    child: [
      { type: CostSlot, var: "cost1", name: "costGroup0", scaleX: 0.86, scaleY: 0.86 },
      { type: CostSlot, var: "cost2", name: "costGroup1", scaleX: 0.86, scaleY: 0.86 },
    ],
  },
  { ...outlined, type: "Text", var: "emptyTxt", y: 960, width: 720, align: "center", fontSize: 26, color: "#b8bfc9" },
  {
    type: "Image",
    var: "fullImg",
    skin: "common/img_common_yimanji.png",
    x: 280,
    y: 950,
    width: 160,
    height: 92,
    visible: false,
  },
  { ...jadeButton, var: "btnUpLevel", x: 130, y: 1050, label: "升级" },
  { ...goldButton, var: "btnQuickUpLevel", x: 390, y: 1050, label: "一键升级" },
  { ...goldButton, var: "btnSpe", x: 260, y: 1050, label: "突破" },
  { ...goldButton, var: "btnActive", x: 260, y: 1050, label: "激活" },
]) {}
