/*
 * Lays out the daily view: three tab buttons on top and three lists stacked in one area below.
 * Nothing here hides a list, so the derived class has to show one at a time. It also has to set
 * the renderer of taskList, while the other two name their cells here.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { DailyTaskGameplayItem1 } from "../DailyTaskGameplayItem1";
import { DailyTaskPreviewItem } from "../DailyTaskPreviewItem";

/**
 * Area shared by the lists. The coming list overrides x and width: three cells of 228 make 684,
 * and from 22 the last tile of 220 ends at 698, which leaves 22 on the right too.
 */
const rows = { x: 28, y: 184, width: 664, height: 956 } as const;

export class DailyTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_richang.jpg" },
  { type: "Text", var: "titleTxt", text: "日常", bold: true },
  { ...pageTab, var: "modesBtn", x: 113, y: 112, label: "玩法" },
  { ...pageTab, var: "tasksBtn", x: 284, y: 112, label: "任务" },
  { ...pageTab, var: "comingBtn", x: 455, y: 112, label: "预告" },
  { ...redDot, var: "tasksRp", x: 420, y: 104 },
  { ...redDot, var: "comingRp", x: 591, y: 104, visible: false },
  { ...rows, type: "List", var: "list", repeatX: 1, spaceY: 8, vScrollBarSkin: "", cell: DailyTaskGameplayItem1 },
  { ...rows, type: CustomList, var: "taskList" },
  {
    ...rows,
    type: "List",
    var: "comingList",
    x: 22,
    width: 684,
    repeatX: 3,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: DailyTaskPreviewItem,
  },
]) {}
