/*
 * Declares the controller, windows, tabs and scene windows of the boss cities as plain data for
 * whatever reads a Feature. One panel module serves four window ids, told apart by the function id
 * at the end of their rows, and the first tab groups those four ids while the second holds the
 * shop. Panel imports sit inside functions, so a panel's code is loaded when its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BossCityCtl } from "./BossCityCtl";
import { INNER_CITY, LOCAL_CITY, OTHER_WORLD, OUTER_CITY } from "./places";

const ATLASES = ["common", "item", "bosscity", "zongzi", "qingyuan"].map((name) => `res/atlas/${name}.atlas`);
const SHOP_ATLASES = ["common", "item", "draw", "ride", "store"].map((name) => `res/atlas/${name}.atlas`);
/**
 * These ids appear both in the window rows and in the scene lists, and the two must agree.
 */
const [GUILD, LEFT] = [2820, 2821];
/** What stands around the world wherever bosses are fought for. */
const [BOSSES, SETTINGS, STOP] = [1278, 8003, 900918];
/**
 * Shared by scenes 53 to 55. Scene 52, that of the first city, leaves out GUILD and LEFT.
 */
const city = { windows: [GUILD, LEFT, BOSSES, SETTINGS, STOP] } as const;
const panel = () => import("./BossCityPanel");

export default {
  controllers: [() => BossCityCtl.instance],
  windows: [
    [902011, PANEL, panel, ATLASES, 1, LOCAL_CITY],
    [902012, PANEL, panel, ATLASES, 1, OUTER_CITY],
    [902013, PANEL, panel, ATLASES, 1, INNER_CITY],
    [902014, PANEL, panel, ATLASES, 1, OTHER_WORLD],
    [472, PANEL, () => import("./CityStorePanel"), SHOP_ATLASES, 1, 0],
    [2817, DIALOG, () => import("./CommonLogDialoguePanel"), ["res/atlas/common.atlas"], 0, 0],
    [2818, DIALOG, () => import("./BossCityEnergyDialog"), ATLASES, 0, 0],
    [2819, DIALOG, () => import("./BossCityRankDialog"), ATLASES, 0, 0],
    [GUILD, PANEL, () => import("./ZDBossCityRankWidget"), ATLASES, 0, 0],
    [LEFT, PANEL, () => import("./ZDBossCityTimeWidget"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: LOCAL_CITY,
      label: "古城",
      icon: "btn_gucheng",
      panels: [
        [902011, "bossCityRP1"],
        [902012, "bossCityRP2"],
        [902013, "bossCityRP3"],
        [902014, "bossCityRP4"],
      ],
    },
    { enterFuncId: LOCAL_CITY, label: "古城商店", icon: "btn_guchengshangdian", panels: [[472]], place: 1 },
  ],
  scenes: { 52: { windows: [BOSSES, SETTINGS, STOP] }, 53: city, 54: city, 55: city },
} satisfies Feature;
