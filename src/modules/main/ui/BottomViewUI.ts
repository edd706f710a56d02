import { layout } from "../../../engine/layout/layout";
import { TaskLine } from "../../task/TaskLine";
import { AutoButton } from "../AutoButton";
import { ChatPreview } from "../ChatPreview";
import { CompanionSkill } from "../CompanionSkill";
import { ExpBar } from "../ExpBar";
import { MainPanel } from "../MainPanel";
import { RoundButton } from "../RoundButton";
import { SmeltHint } from "../SmeltHint";
import { TimedButtons } from "../TimedButtons";

/** The bar at the bottom, above it task and challenge, and on the right what comes and goes. */
export class BottomViewUI extends layout(MainPanel, { width: 720, height: 560, centerX: 0, bottom: 0 }, [
  { type: CompanionSkill, x: 606, y: 10, visible: false },
  {
    type: RoundButton,
    var: "nineCopyBox",
    skin: "zhujiemian/btn_zjm_baoxiang.png",
    label: "开启宝箱",
    width: 80,
    height: 80,
    x: 540,
    y: 66,
    visible: false,
  },
  { type: TimedButtons, x: 662, y: 172 },
  { type: ChatPreview, x: 328, y: 232 },
  {
    type: "Image",
    var: "barImg",
    skin: "bottom_tab/floor_common_daohanglan01.png",
    x: -130,
    y: 424,
    width: 980,
    height: 136,
    mouseEnabled: true,
  },
  { type: ExpBar, var: "expBar", x: 10, y: 414 },
  {
    type: "Box",
    var: "fieldBox",
    x: 10,
    y: 326,
    width: 420,
    height: 78,
    child: [{ type: TaskLine, var: "taskBox" }],
  },
  {
    type: SmeltHint,
    var: "oneKeyBtn",
    skin: "zhujiemian/btn_zjm_ronglian.png",
    label: "熔炼",
    width: 80,
    height: 80,
    x: 483,
    y: 362,
    visible: false,
  },
  { type: AutoButton, var: "btn_qlmjAuto", x: 536, y: 338 },
  {
    type: "Text",
    var: "timeTxt",
    x: 440,
    y: 394,
    width: 270,
    align: "right",
    fontSize: 16,
    color: "#d8dde4",
    stroke: 3,
    strokeColor: "#0a1416",
    mouseEnabled: false,
  },
  { type: "Box", var: "buttonBox", y: 444, width: 720, height: 116, mouseThrough: true },
]) {}
