/*
 * Registers the gauntlet with the game: its controller, windows, tab, way in and entry. Each
 * window's code is imported when its loader is called. The window numbers must match those that
 * GlovesCtrl and the views open.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { firstPayFacts } from "../firstPay/facts";
import { GlovesCtrl } from "./GlovesCtrl";

const ATLASES = ["common", "item", "guixi"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => GlovesCtrl.instance],
  windows: [
    [901016, PANEL, () => import("./GlovesPanel"), ATLASES, 1, 241],
    [3861, PANEL, () => import("./GlovesPanel"), ATLASES, 1, 0],
    [387, DIALOG, () => import("./GlovesBuyAlert"), ATLASES, 0, 0],
    [703, DIALOG, () => import("./GlovesStoneBuyAlert"), ATLASES, 0, 0],
    [389, DIALOG, () => import("./GlovesTipsAlert"), ATLASES, 0, 0],
    [38900, DIALOG, () => import("./GlovesDragonAlert"), [...ATLASES, "res/atlas/immortal.atlas"], 0, 0],
  ],
  tabs: [{ enterFuncId: 241, label: "神戒", icon: "btn_shenjie", panels: [[901016, "glovesRP"]] }],
  ways: {
    // Goes through enter, because the right window depends on the purchase state.
    241: () => {
      GlovesCtrl.instance.enter();
      return 0;
    },
  },
  entries: { 241: { isOver: () => firstPayFacts.giveState() === 0 } },
} satisfies Feature;
