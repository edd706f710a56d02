/*
 * Lays out the page of daily tasks: the merit earned so far on a banner, two tabs for tasks and
 * weekly rewards, and a single ClaimList below that serves both.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ClaimList } from "../../widgets/ClaimList";
import { heading, label, outlined } from "./guildParts";

/**
 * Base of both tabs.
 */
const tab = { ...pageTab, y: 348, width: 180 } as const;

/**
 * The red dots are neighbours of the tabs, not children: they stand at the tab's x + 162 and y -
 * 10, so a moved tab needs its dot moved by hand.
 */
export class JiazuTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "帮会供奉", bold: true },
  { type: "Image", skin: "jiazu/bg_jiazu_gongfeng.jpg", x: 30, y: 126, width: 660, height: 204 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 26,
    y: 122,
    width: 668,
    height: 212,
  },
  { ...heading, ...outlined, var: "txtMerit", x: 56, y: 160, width: 400, fontSize: 32, color: "#ffe9b8" },
  {
    ...label,
    ...outlined,
    text: "完成每日任务积攒功勋\n功勋越高，周奖励越丰厚",
    x: 56,
    y: 220,
    width: 400,
    leading: 8,
    color: "#ffffff",
  },
  { ...tab, var: "btnTasks", label: "每日任务", x: 40 },
  { ...redDot, var: "rpTasks", x: 202, y: 338 },
  { ...tab, var: "btnWeek", label: "本周奖励", x: 228 },
  { ...redDot, var: "rpWeek", x: 390, y: 338 },
  { type: ClaimList, var: "list", x: 30, y: 418, width: 660, height: 700 },
]) {}
