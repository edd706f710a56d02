import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { LadderCtrl } from "./LadderCtrl";
import { LADDER, LADDER_SCENE } from "./places";
import { showLadderResult } from "./showLadderResult";

const ARENA = 165;
const ATLASES = ["common", "item", "ladder", "arena", "qingyuan", "top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => LadderCtrl.instance],
  windows: [
    [902009, PANEL, () => import("./LadderFinalPanel"), ATLASES, 1, LADDER],
    [203, PANEL, () => import("./LadderPanel"), ATLASES, 1, LADDER],
    [207, DIALOG, () => import("./LadderMatchPanel"), ATLASES, 0, 0],
    [902007, DIALOG, () => import("./LadderGradeAwardAlert"), ATLASES, 0, 0],
    [902008, DIALOG, () => import("./LadderRankAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: ARENA,
      label: "天梯",
      icon: "btn_tianti",
      panels: [[203, "ladderMatchRP", "ladderJoinAwardRP"], [902009]],
    },
  ],
  scenes: { [LADDER_SCENE]: { windows: [902006], isDuel: true, settle: (ending) => void showLadderResult(ending) } },
} satisfies Feature;
