import { layout } from "../../../engine/layout/layout";
import { TaskLine } from "../../task/TaskLine";
import { AutoButton } from "../AutoButton";
import { ExpBar } from "../ExpBar";
import { MainPanel } from "../MainPanel";

export class BottomViewUI extends layout(MainPanel, { width: 720, height: 260, centerX: 0, bottom: 0 }, [
  {
    type: "Image",
    var: "barImg",
    skin: "bottom_tab/floor_common_daohanglan01.png",
    x: -130,
    y: 124,
    width: 980,
    height: 136,
    mouseEnabled: true,
  },
  { type: "Box", var: "buttonBox", y: 144, width: 720, height: 116, mouseThrough: true },
  { type: ExpBar, var: "expBar", x: 10, y: 114 },
  { type: TaskLine, var: "taskBox", x: 10, y: 26 },
  { type: AutoButton, var: "btn_qlmjAuto", x: 536, y: 38 },
  {
    type: "Text",
    var: "timeTxt",
    x: 440,
    y: 94,
    width: 270,
    align: "right",
    fontSize: 16,
    color: "#d8dde4",
    stroke: 3,
    strokeColor: "#0a1416",
    mouseEnabled: false,
  },
]) {}
