import { layout } from "../../../engine/layout/layout";
import { TaskLine } from "../../task/TaskLine";
import { AutoButton } from "../AutoButton";
import { BarGround } from "../BarGround";
import { ChatPreview } from "../ChatPreview";
import { CompanionSkill } from "../CompanionSkill";
import { ExpBar } from "../ExpBar";
import { MainPanel } from "../MainPanel";
import { RoundButton } from "../RoundButton";
import { SmeltHint } from "../SmeltHint";
import { TimedButtons } from "../TimedButtons";

/** The bar at the bottom, above it task and challenge, and on the right what comes and goes. */
export class BottomViewUI extends layout(MainPanel, { height: 640, left: 0, right: 0, bottom: 0 }, [
  // Between what can be gathered and what scenes count at the left edge: nothing that comes up lies over it.
  { type: CompanionSkill, x: 212, y: 42, visible: false },
  {
    type: RoundButton,
    var: "nineCopyBox",
    skin: "zhujiemian/btn_zjm_baoxiang.png",
    label: "开启宝箱",
    width: 80,
    height: 80,
    right: 140,
    y: 66,
    visible: false,
  },
  { type: TimedButtons, right: 150, y: 252 },
  { type: ChatPreview, right: 6, y: 312 },
  { type: BarGround, left: 0, right: 0, y: 504, height: 136, mouseEnabled: true },
  { type: ExpBar, var: "expBar", left: 10, right: 10, y: 494 },
  {
    type: "Box",
    var: "fieldBox",
    x: 10,
    y: 406,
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
    right: 197,
    y: 442,
    visible: false,
  },
  { type: AutoButton, var: "btn_qlmjAuto", right: 10, y: 418 },
  {
    type: "Text",
    var: "timeTxt",
    right: 10,
    y: 474,
    width: 270,
    align: "right",
    fontSize: 16,
    color: "#d8dde4",
    stroke: 3,
    strokeColor: "#0a1416",
    mouseEnabled: false,
  },
  { type: "Box", var: "buttonBox", centerX: 0, y: 524, width: 720, height: 116, mouseThrough: true },
]) {}
