/*
 * Describes the sprint panel as one list of parts from top to bottom: the picture with the model
 * and the rewards of three grades, then the ways to grow beside the player's own rank and power,
 * then the task with its rewards and button. Shared styles are spread into a part first and
 * overridden by what follows, so the order within an entry matters. The grades are computed
 * beforehand and their slots get a var when they are spread into the list.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * The grid keeps borders of 24 unstretched, so one image serves boxes 188 and 270 high.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * A dark outline that keeps texts readable on the picture; those on the wells go without.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
const heading = { ...text, fontSize: 26, bold: true, color: "#ffd592" } as const;

/**
 * Three steps fill the picture: a fourth grade would start at 606, and the picture ends at 616.
 */
const [GRADES_X, GRADES_Y, GRADE_STEP] = [378, 150, 152];
const slot = { type: BaseItem, scaleX: 0.86, scaleY: 0.86 } as const;
/**
 * Gives the heading and the three slots of one grade, in this order. The list below picks them by
 * index, so a further part belongs at the end. Places count from 0: 0, 1 and 2 start at y 150, 302
 * and 454, with their slots 34 lower.
 */
const grade = (place: number, label: string) => {
  const y = GRADES_Y + place * GRADE_STEP;
  return [
    { ...heading, ...onPicture, text: label, x: GRADES_X, y, width: 290, fontSize: 22 },
    { ...slot, x: GRADES_X, y: y + 34 },
    { ...slot, x: GRADES_X + 100, y: y + 34 },
    { ...slot, x: GRADES_X + 200, y: y + 34 },
  ] as const;
};
const [first, second, third] = [grade(0, "第1名"), grade(1, "第2-3名"), grade(2, "第4-10名")];
/**
 * Shares the line of the heading, aligned to the right: it ends at 378 + 76 + 226 = 680, inside
 * the picture, which ends at 690. Its y is left to each use.
 */
const condition = { ...text, ...onPicture, x: GRADES_X + 76, width: 226, align: "right", fontSize: 18 } as const;

/** What a sprint brings, where the player stands in it, and its task. */
export class SprintPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "sprint_rank/bg_chongbang.png", x: 30, y: 136, width: 660, height: 480 },
  { ...bannerFrame, height: 488 },
  { type: "Box", var: "modelBox", child: [{ type: "Image", var: "modelImg", x: 60, y: 220, width: 280, height: 340 }] },
  { ...heading, ...onPicture, text: "榜首", x: 54, y: 150, fontSize: 24 },
  { ...heading, ...onPicture, var: "oneNameText", x: 112, y: 150, width: 240, fontSize: 24, color: "#ffffff" },
  { ...text, ...onPicture, var: "activityText1", text: "活动倒计时：", x: 54, y: 184, width: 250, fontSize: 20 },
  { ...text, ...onPicture, var: "activityText", x: 166, y: 184, width: 180, fontSize: 20, color: "#2be45c" },
  first[0],
  { ...condition, var: "onefightingText", y: GRADES_Y },
  { ...first[1], var: "oneReward1" },
  { ...first[2], var: "oneReward2" },
  { ...first[3], var: "oneReward3" },
  second[0],
  { ...condition, var: "twoFightingText", y: GRADES_Y + GRADE_STEP },
  { ...second[1], var: "twoReward1" },
  { ...second[2], var: "twoReward2" },
  { ...second[3], var: "twoReward3" },
  third[0],
  { ...condition, var: "fourFightingText", y: GRADES_Y + 2 * GRADE_STEP },
  { ...third[1], var: "fourReward1" },
  { ...third[2], var: "fourReward2" },
  { ...third[3], var: "fourReward3" },

  { ...well, x: 30, y: 632, width: 660, height: 188 },
  { type: "Box", var: "getWayBox", x: 40, y: 632, width: 320, height: 188 },
  { ...heading, text: "提升途径", x: 54, y: 642 },
  { ...text, text: "我的排名", x: 386, y: 650 },
  { ...heading, var: "rankingText", x: 490, y: 650, width: 180 },
  { ...text, var: "fightingText1", text: "我的战力", x: 386, y: 690 },
  { ...heading, var: "fightingText", x: 490, y: 690, width: 180, color: "#ffffff" },
  { ...jadeButton, var: "rankBtn", label: "查看排行", x: 384, y: 736, width: 286, height: 68 },

  { ...well, x: 30, y: 832, width: 660, height: 270 },
  { ...heading, text: "冲榜任务", x: 54, y: 846 },
  { type: "HTMLDivElement", var: "MissionStatementText", x: 54, y: 892, width: 480, height: 34 },
  { ...text, var: "scheduleText", x: 500, y: 888, width: 170, align: "right" },
  { type: BaseItem, var: "rushReward1", x: 54, y: 952 },
  { type: BaseItem, var: "rushReward2", x: 163, y: 952 },
  { type: BaseItem, var: "rushReward3", x: 272, y: 952 },
  { ...goldButton, var: "sureBtn", x: 470, y: 968 },
  { type: "Image", var: "receivedImg", skin: "common/img_common_yilingqu.png", x: 500, y: 960, width: 136, height: 80 },
  { type: "Image", var: "overImg", skin: "common/img_common_yijieshu.png", x: 500, y: 960, width: 136, height: 80 },
]) {}
