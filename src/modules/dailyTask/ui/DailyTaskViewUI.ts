import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { DailyTaskGameplayItem1 } from "../DailyTaskGameplayItem1";

export class DailyTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_richang.jpg" },
  { type: "Text", var: "titleTxt", text: "日常", bold: true },
  {
    type: "List",
    var: "list",
    x: 28,
    y: 120,
    width: 664,
    height: 1020,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: DailyTaskGameplayItem1,
  },
]) {}
