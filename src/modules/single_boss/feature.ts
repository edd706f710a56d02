import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { SingleBossCtrl } from "./SingleBossCtrl";

const ATLASES = ["common", "item", "singleboss"].map((name) => `res/atlas/${name}.atlas`);
const BOSSES = 61;

export default {
  controllers: [() => SingleBossCtrl.instance],
  windows: [
    [901201, PANEL, () => import("./SingleBossPanel"), ATLASES, 1, 1],
    [901202, PANEL, () => import("../zongzi/JuQingBossPanel"), ATLASES, 1, 901202],
  ],
  tabs: [
    { enterFuncId: BOSSES, label: "野外首领", icon: "btn_yewaishouling", panels: [[901201, "singleBossRP"]] },
    { enterFuncId: BOSSES, label: "剧情粽子", icon: "btn_juqingzongzi", panels: [[901202]], place: 2 },
  ],
  scenes: { 3: { won: CommonResultUtil.getResultJuqingZongzi } },
} satisfies Feature;
