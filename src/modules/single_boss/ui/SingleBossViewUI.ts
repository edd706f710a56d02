/*
 * Lays out the window of the personal bosses: ground, title, tabs, a framed list in one column,
 * and below it the notes and the sweep button. Children are drawn in this order, so the ground has
 * to stay first. A row of 174 and a gap of 8 make 182, so 862 holds four whole rows and part of a
 * fifth.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { SingleBossItem } from "../SingleBossItem";
import { copiesClose, copiesFrame, copiesGround, copiesNote } from "./bossCopyParts";
import { bossTabs } from "./bossTabs";

export class SingleBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  copiesGround,
  { type: "Text", var: "titleTxt", text: "BOSS", bold: true },
  copiesClose,
  bossTabs,
  { ...copiesFrame, y: 192, height: 890 },
  { type: "List", var: "list", x: 48, y: 206, width: 624, height: 862, repeatX: 1, spaceY: 8, cell: SingleBossItem },
  { ...copiesNote, text: "每日凌晨5点重置次数", langCode: 918002, x: 40, y: 1094, width: 220 },
  {
    ...copiesNote,
    var: "vipTxt",
    text: "SVIP2可一键扫荡",
    langCode: 918003,
    x: 300,
    y: 1094,
    width: 200,
    color: "#ffd592",
  },
  {
    ...goldButton,
    var: "sweepBtn",
    label: "激活VIP",
    langCode: 918001,
    x: 510,
    y: 1086,
    width: 172,
    height: 50,
    labelSize: 24,
  },
]) {}
