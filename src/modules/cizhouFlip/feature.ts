/*
 * Registers the flip game's controller, window and tab; the tab finds its panel through the id
 * 902604, which must match the window entry, and the panel's code is imported on demand.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ActivityGameFlipCtl } from "./ActivityGameFlipCtl";

const ATLASES = ["common", "item", "cizhouFlip"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityGameFlipCtl.instance],
  windows: [[902604, PANEL, () => import("./ActivityMiniGameFlipItemPanel"), ATLASES, 1, 86001]],
  tabs: [
    {
      enterFuncId: 86000,
      label: "玩法",
      icon: "btn_shengdianwanfa",
      place: 7,
      panels: [[902604, "rpActivityGameFlip"]],
    },
  ],
} satisfies Feature;
