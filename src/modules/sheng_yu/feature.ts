/*
 * Registers the controller and the two main screen panels of the holy domain, after the main
 * feature. Scenes 12 and 44 name the spoils panel, and scene 31 names the stamina panel as well.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { ShenYuBossCtrl } from "./ShenYuBossCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas"];
const [SPOILS, STAMINA] = [901207, 901208];

/** The holy domain. */
export default {
  after: [main],
  controllers: [() => ShenYuBossCtrl.instance],
  windows: [
    [SPOILS, PANEL, () => import("./ShengYuBossLeftPanel"), ATLASES, 0, 0],
    [STAMINA, PANEL, () => import("./ShengYuBossInformationView"), ATLASES, 0, 0],
  ],
  scenes: {
    12: { windows: [SPOILS] },
    31: { windows: [SPOILS, STAMINA] },
    44: { windows: [SPOILS] },
  },
} satisfies Feature;
