/*
 * Registers the passport's controller, its three lazily imported windows and the tab that leads to
 * the panel. The tab carries the red point that the model sets.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityGalaxyPassportCtr } from "./ActivityGalaxyPassportCtr";

/**
 * Each name becomes a path: "item" gives res/atlas/item.atlas. All three windows share the list.
 */
const ATLASES = ["common", "item", "cizhou"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityGalaxyPassportCtr.instance],
  windows: [
    // The panel stands last: the function leads to it.
    [902226, DIALOG, () => import("./ActivityPassportRewardDialog"), ATLASES, 0, 0],
    [902227, DIALOG, () => import("./ActivityCizhouTributeDialog"), ATLASES, 0, 0],
    [902225, PANEL, () => import("./ActivityCizhouPassportPanel"), ATLASES, 1, 902225],
  ],
  tabs: [
    {
      enterFuncId: 86000,
      label: "宝典",
      icon: "btn_shengdianbaodian",
      panels: [[902225, "cizhouPassportRp"]],
      place: 4,
    },
  ],
} satisfies Feature;
