/*
 * Lays out the page of the player's own team on the shared team page. From top to bottom come the
 * target bar, three TeamMineItem columns, and a framed area with the team's two buffs, a ranking
 * entry, today's count and the start button. The columns are complete components of their own, so
 * the page addresses them as role1 to role3 and leaves their inner parts to them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame } from "../../ride/ui/pageParts";
import { TeamMineItem } from "../TeamMineItem";
import { teamPage, teamRow, teamText, tickBox } from "./teamParts";

/**
 * Size of the round buff buttons; each use adds its skin and x.
 */
const halo = { type: "Button", stateNum: 1, width: 96, height: 96 } as const;
/**
 * Text under a buff button, 40 wider than the button and so starting 20 further left: the second
 * button is at 242 and its text at 222, both centred on 290.
 */
const count = { ...teamText, y: 96, width: 136, align: "center", fontSize: 22, color: "#ffd592" } as const;

/**
 * The columns are 231 wide and adjoin without gaps at 14, 245 and 476. Children of halos and
 * fivewalkImg count x and y from their box, so moving the box moves button and text together.
 */
export class TeamMineUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...teamPage("我的队伍"),
  { ...teamRow, x: 34, y: 192, width: 652, height: 66 },
  { ...teamText, text: "队伍目标", x: 60, y: 208, fontSize: 22 },
  { ...teamText, var: "txtTarget", x: 160, y: 208, width: 300, bold: true, color: "#ffd592" },
  { ...jadeButton, var: "btnChange", label: "更改", x: 534, y: 196, width: 140, height: 58, labelSize: 24 },
  { type: "Button", var: "btnHelp", skin: "common/btn_common_wenhao.png", x: 636, y: 44, width: 56, height: 56 },
  { type: TeamMineItem, var: "role1", x: 14, y: 284 },
  { type: TeamMineItem, var: "role2", x: 245, y: 284 },
  { type: TeamMineItem, var: "role3", x: 476, y: 284 },
  { ...actionFrame, y: 752, height: 374 },
  {
    type: "Box",
    var: "halos",
    x: 70,
    y: 776,
    width: 358,
    height: 130,
    child: [
      { ...halo, var: "btnMarriageBuff", skin: "team/btn_zudui_qingyuan.png", x: 20 },
      { ...count, var: "txtMarriageBuff" },
      { ...halo, var: "btnGuildBuff", skin: "team/btn_zudui_jiazu.png", x: 242 },
      { ...count, var: "txtGuildBuff", x: 222 },
    ],
  },
  {
    type: "Box",
    var: "fivewalkImg",
    x: 514,
    y: 776,
    width: 136,
    height: 130,
    mouseEnabled: true,
    child: [
      { type: "Image", var: "topImg", skin: "team/img_zudui_tongzu.png", x: 20, width: 96, height: 96 },
      { ...teamText, text: "家族排行", y: 96, width: 136, align: "center", fontSize: 22, color: "#ffd592" },
    ],
  },
  { ...teamText, text: "今日次数", var: "countLabel", x: 250, y: 930 },
  { ...teamText, var: "txtCount", x: 364, y: 930, width: 120, bold: true },
  { ...goldButton, var: "btnBattle", label: "开始战斗", x: 250, y: 982, width: 220 },
  { ...tickBox, var: "checkMerge", label: "合并次数", x: 290, y: 1074 },
]) {}
