/*
 * Describes the league to the core as data: its controller, windows, guild tab and scene. Window
 * modules are imported through functions, so they load when such a function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { LEAGUE, LEAGUE_SCENE } from "./params";

const ATLASES = ["common", "item", "jiazu", "jiazuliansai"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Both ids are used twice and must stay the same: VIEW as a window and as the panel of the tab,
 * IN_SCENE as a window and in the list for LEAGUE_SCENE.
 */
const [VIEW, IN_SCENE] = [901810, 2724];

export default {
  controllers: [() => JiazuGameCtrl.instance],
  windows: [
    [VIEW, PANEL, () => import("./JiazuGameView"), ATLASES, 1, LEAGUE],
    [2717, DIALOG, () => import("./JiazuGameAwardDialog"), ATLASES, 0, 0],
    [2718, DIALOG, () => import("./JiazuGameDataDialog"), ATLASES, 0, 0],
    [2719, DIALOG, () => import("./JiazuGameGuessDialog"), ATLASES, 0, 0],
    [2720, DIALOG, () => import("./JiazuGameRankDialog"), ATLASES, 0, 0],
    [2721, DIALOG, () => import("./JiazuGameShowDialog"), ATLASES, 0, 0],
    [IN_SCENE, PANEL, () => import("./JiazuGameAtkView"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 119,
      label: "联赛",
      icon: "btn_jiazu_liansai",
      panels: [[VIEW, "jiazuGameRp", "jiazuGameGuessRp"]],
      place: 1,
    },
  ],
  scenes: {
    [LEAGUE_SCENE]: { windows: [IN_SCENE] },
  },
} satisfies Feature;
