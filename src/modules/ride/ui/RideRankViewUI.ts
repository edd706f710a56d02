/*
 * Lays out the page for raising ranks: skills, side buttons and offers stand around a large
 * figure, with the name and power below it. The framed area at the bottom holds the rank, the
 * stars, the blessing bar and the cost. `goFull` lies over the same place as `conUpGrade` and
 * starts hidden, so code that shows one has to mind the other.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { HuoQuItemItem } from "../../main/HuoQuItemItem";
import { SkillIcon } from "../../skill/SkillIcon";
import { CompActivityAlert } from "../../widgets/CompActivityAlert";
import { CompPower } from "../../widgets/CompPower";
import { CommonAdWidget } from "../CommonAdWidget";
import { BlessingBar } from "../rank/BlessingBar";
import { CompZhishen } from "../rank/CompZhishen";
import { RankCost } from "../rank/RankCost";
import { StarRow } from "../rank/StarRow";
import { actionFrame, namePlate, pageTitle, plateText } from "./pageParts";

/**
 * The left column shares this edge: three skills, the ad and the offer.
 */
const LEFT = 24;
const RIGHT = 588;
/**
 * The buttons start hidden, so each has to be shown by code. They are 88 high and placed 104
 * apart, which leaves 16 between them.
 */
const way = { type: "Button", width: 88, height: 88, x: 598, visible: false } as const;

/**
 * The blessing bar is 602 wide, so x 59 centres it on the page: 59 + 602 + 59 = 720. Entries
 * spread from `pageParts` come first in each object, so values written after them win.
 */
export class RideRankViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "conAvatar", width: 720, height: 640, mouseEnabled: false },
  { ...pageTitle, var: "titleName" },
  { type: SkillIcon, var: "skill1", x: LEFT, y: 130 },
  { type: SkillIcon, var: "skill2", x: LEFT, y: 264 },
  { type: SkillIcon, var: "skill3", x: LEFT, y: 398 },
  { type: SkillIcon, var: "skillShen", x: RIGHT, y: 130 },
  { ...way, var: "btnJiban", skin: "ride/btn_zuoqi_taozhuang.png", y: 270 },
  { ...way, var: "btnRank", skin: "ride/btn_zuoqi_paihang.png", y: 374 },
  { ...way, var: "btn_chongbang", skin: "ride/btn_zuoqi_chongbang.png", y: 478 },
  { type: CommonAdWidget, var: "commonAd", x: LEFT, y: 534 },
  { type: HuoQuItemItem, var: "payOffer", x: LEFT, y: 612, visible: false },
  { type: CompActivityAlert, var: "rankingGap", x: 130, y: 516 },
  { type: CompZhishen, var: "compZhishen", x: 520, y: 560, visible: false },
  {
    ...namePlate,
    x: 195,
    y: 660,
    child: [{ ...plateText, var: "txtRideName", width: 330 }],
  },
  { type: CompPower, var: "compPower", x: 320, y: 722 },
  { ...actionFrame, y: 796, height: 330 },
  { ...plateText, var: "txtRankLv", x: 40, y: 804, width: 220, align: "left", fontSize: 24, color: "#ffd592" },
  {
    type: "CheckBox",
    var: "btnNotShowRp",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 528,
    y: 814,
    width: 30,
    height: 30,
    label: "红点提示",
    labelSize: 20,
    labelColors: "#b8bfc9",
  },
  { type: StarRow, var: "starRow", x: 64, y: 850 },
  { type: BlessingBar, var: "blessing", x: 59, y: 914 },
  { type: RankCost, var: "conUpGrade", x: 40, y: 956 },
  {
    type: "Image",
    var: "goFull",
    skin: "common/img_common_yimanji.png",
    x: 270,
    y: 976,
    width: 180,
    height: 104,
    visible: false,
  },
]) {}
