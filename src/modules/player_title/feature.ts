/*
 * Registers the panel of titles, its three dialogs and the tab that leads to the panel.
 * PlayerTitleCtrl opens 901308 and 901309 by number, so a change here must be made there too.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { PlayerTitleCtrl } from "./PlayerTitleCtrl";

const ATLASES = ["common", "player_title"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PlayerTitleCtrl.instance],
  windows: [
    [901307, PANEL, () => import("./PlayerTitlePanel"), ATLASES, 1, 11],
    [901308, DIALOG, () => import("./PlayerTitleActiveAlert"), ATLASES, 0, 0],
    [901309, DIALOG, () => import("./PlayerTitleChangeAlert"), ATLASES, 0, 0],
    [900825, DIALOG, () => import("./DesgnationWearAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "称号", icon: "btn_chenghao", panels: [[901307, "playerTitleRP"]], place: 5 }],
} satisfies Feature;
