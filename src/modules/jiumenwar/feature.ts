import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import jiumentidu from "../jiumentidu/feature";
import { JiuMenWarCtrl } from "./JiuMenWarCtrl";

const ATLASES = ["common", "ride"].map((name) => `res/atlas/${name}.atlas`);
const [LEAGUE, GOVERNOR] = [901952, 384];

export default {
  controllers: [() => JiuMenWarCtrl.instance],
  /** Its tab stands behind those of the contest. */
  after: [jiumentidu],
  windows: [
    [1227, PANEL, () => import("./JiuMenWarRank"), ATLASES, 1, LEAGUE],
    // The last window of a function is the one that it leads to.
    [1228, PANEL, () => import("./JiuMenWarRank"), ATLASES, 1, LEAGUE],
    [901944, DIALOG, () => import("./JiuMenWarGroupAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: GOVERNOR, label: "联赛", icon: "btn_liansai", panels: [[1228], [1227]] }],
} satisfies Feature;
