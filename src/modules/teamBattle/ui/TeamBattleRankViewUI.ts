/*
 * Lays out the ranking page: a heading strip, a scrolling list of ranks, and the player's own
 * result below. Texts with a var can be reached and changed by the class that extends this one;
 * the others stay as written here.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { pageTitle } from "../../ride/ui/pageParts";
import { TeamBattleRankItem } from "../TeamBattleRankItem";
import { teamRow, teamText } from "./teamParts";

/**
 * Shared by the three column headings, which add only their text, place and width.
 */
const head = { ...teamText, y: 134, fontSize: 24, align: "center", color: "#ffd592" } as const;

/**
 * The list ends at 190 + 850 = 1040, which leaves 16 before the player's own row at 1056. Making
 * the list taller means moving that row and its three texts too.
 */
export class TeamBattleRankViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  panelGround,
  { ...pageTitle, var: "titleTxt", text: "排行榜", langCode: 1019001 },
  { ...teamRow, x: 38, y: 124, width: 644, height: 54 },
  { ...head, text: "排名", langCode: 1019002, x: 58, width: 76 },
  { ...head, text: "玩家", langCode: 1019003, x: 154, width: 270 },
  { ...head, var: "awardTxt", text: "刷怪波数", langCode: 1019004, x: 428, width: 234 },
  {
    type: "List",
    var: "list",
    x: 38,
    y: 190,
    width: 644,
    height: 850,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: TeamBattleRankItem,
  },
  { ...teamRow, x: 38, y: 1056, width: 644, height: 62 },
  { ...teamText, var: "myRankTxt", text: "我的排名：未上榜", langCode: 1019005, x: 66, y: 1070, width: 280 },
  { ...teamText, var: "myDamageTxtTitle", text: "我的波数：", langCode: 1019006, x: 420, y: 1070, width: 130 },
  { ...teamText, var: "myDamageTxt", text: "0", x: 546, y: 1070, width: 110, bold: true, color: "#ffd592" },
]) {}
