/*
 * Registers the party with the program: its controller, its windows, the way in, and what its
 * scene opens and shows at the end. Each view is loaded through import() rather than with this
 * module.
 */
import { formatItemData } from "../common/items";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PARTY_SCENE } from "./countdowns";
import { KunLunCtrl } from "./KunLunCtrl";

const ATLASES = ["common", "common_sg", "item", "kunlun", "jiazupaidui"].map((name) => `res/atlas/${name}.atlas`);
const [PARTY, MAP] = [144, 2251];
/**
 * Shared by the window table and the scene, which must agree.
 */
const [TIMES, GAINS, CATCH, RESULT] = [901820, 901821, 901822, 901823];

/**
 * Windows 238 and 239 are opened by number from KunLunBuffPanel and KunLunCtrl, so a change here
 * must be made there too. The scene opens the newer catching widget, not 219.
 */
export default {
  controllers: [() => KunLunCtrl.instance],
  windows: [
    [TIMES, PANEL, () => import("./KunLunBuffPanel"), ATLASES, 0, 0],
    [GAINS, PANEL, () => import("./KunLunGainPanel"), ATLASES, 0, 0],
    [CATCH, PANEL, () => import("./JiuMenPaiDuiWidget"), ATLASES, 0, 0],
    [219, PANEL, () => import("./KunLunGameView"), ATLASES, 0, 0],
    [RESULT, DIALOG, () => import("./KunLunResultAlert"), [...ATLASES, "res/atlas/jiesuan.atlas"], 0, 0],
    [901824, DIALOG, () => import("./KunLunTipAlert"), ATLASES, 0, 0],
    [238, DIALOG, () => import("./KunLunTipAlert"), ATLASES, 0, 0],
    [239, DIALOG, () => import("./KunLunDropsAlert"), ATLASES, 0, 0],
  ],
  ways: {
    // Returns 0 at once, without waiting for the request to enter the scene.
    [PARTY]: () => {
      void DungeonCtrl.instance.reqEnterScene(MAP);
      return 0;
    },
  },
  scenes: {
    [PARTY_SCENE]: {
      windows: [TIMES, GAINS, CATCH],
      begin: () => {},
      // Takes just the second value of the settlement, the rewards, and formats them the way
      // KunLunCtrl formats drops.
      settle: ([, rewards]) => WindowManager.instance.openDialog(RESULT, formatItemData(rewards)),
    },
  },
} satisfies Feature;
