/*
 * Registers the wave challenge with the core: its controller, its windows, three tabs, a way to a
 * privilege and its scene. Tabs name their windows by id and their red points by the keys declared
 * in events.ts, so an id changed here has to change there and at every call that opens it. A
 * window's module is imported when its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { SUPREME, WAVES, WAVES_SCENE } from "./places";

/**
 * "top" becomes "res/atlas/top.atlas".
 */
const atlases = (...names: readonly string[]): string[] => names.map((name) => `res/atlas/${name}.atlas`);
const ATLASES = atlases("common", "item", "pomoshilian", "top", "player", "left_top");
/**
 * For the strip of CityWaveInfo, which draws with other pictures than the rest.
 */
const STRIP = atlases("common", "teamacient", "ride", "lilian");
/**
 * Shared by the three tabs, so they open under the same condition.
 */
const CITIES = 90010;
const SUPREME_WINDOW = 351;
/**
 * The same numbers as the two windows' ids, but used as the last entry of their rows, where others
 * have WAVES or 0.
 */
const [RANK, TASKS] = [902021, 902022];

/**
 * The check by satisfies finds a wrong row here and still keeps the exact types of the literals.
 */
export default {
  controllers: [() => ActivityBossCityCtl.instance],
  windows: [
    [2710112, PANEL, () => import("./ActivityBossCityChallenge"), ATLASES, 1, WAVES],
    [27101121, PANEL, () => import("./ActivityBossCityChallenge"), ATLASES, 1, 0],
    [902021, PANEL, () => import("./ActivityBossCityRank"), ATLASES, 1, RANK],
    [902022, PANEL, () => import("./ActivityBossCityMap"), ATLASES, 1, TASKS],
    [2710116, DIALOG, () => import("./ActivityBossCityBuffFightDlg"), ATLASES, 0, 0],
    [2710117, DIALOG, () => import("./ActivityBossCityBuffFightSelectDlg"), ATLASES, 0, 0],
    [2710118, DIALOG, () => import("./ActivityBossCityBuffPay"), ATLASES, 0, 0],
    [2710119, DIALOG, () => import("./ActivityBossCityBuffSkin"), ATLASES, 0, 0],
    [2710120, DIALOG, () => import("./ActivityBossCityBuffCity"), ATLASES, 0, 0],
    [2710121, PANEL, () => import("./ZDActivityBossCityInfo"), ATLASES, 0, 0],
    [2710122, PANEL, () => import("./CityWaveInfo"), STRIP, 0, 0],
    [2710123, DIALOG, () => import("./ActivityBossCityChange"), ATLASES, 0, 0],
    [2710124, DIALOG, () => import("./ActivityBossCityPlayerShow"), ATLASES, 0, 0],
    [2710125, DIALOG, () => import("../commonAlert/CommonSaodangAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: CITIES,
      label: "破魔试炼",
      icon: "btn_pomoshilian",
      panels: [[2710112, "rpActivityBCSaodang", "rpActivityBCFight"]],
      place: 2,
    },
    { enterFuncId: CITIES, label: "试炼排行", icon: "btn_shilianpaihang", panels: [[902021]], place: 3 },
    {
      enterFuncId: CITIES,
      label: "试炼任务",
      icon: "btn_shilianrenwu",
      panels: [[902022, "rpActivityBCTask", "rpActivityBCReward"]],
      place: 4,
    },
  ],
  ways: {
    // Keyed by the privilege's id, not by the window's: 218 leads to window 351.
    [SUPREME]: () => {
      WindowManager.instance.openDialog(SUPREME_WINDOW);
      return 0;
    },
  },
  // The server's own word opens the result.
  scenes: { [WAVES_SCENE]: { settle: () => {} } },
} satisfies Feature;
