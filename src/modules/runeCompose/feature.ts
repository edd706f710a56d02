/*
 * Registers the controller, the windows and the tabs of the forge and the box. The window numbers
 * are those the panels use to open each other, so a change here must be made there as well.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { RuneComposeCtrl } from "./RuneComposeCtrl";

/**
 * Each name becomes a path such as res/atlas/common.atlas.
 */
const ATLASES = ["common", "item", "fuwen"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RuneComposeCtrl.instance],
  windows: [
    // A function opens the last of its windows.
    [2611, PANEL, () => import("./RuneChaiPanel"), ATLASES, 1, 901322],
    [2610, PANEL, () => import("./RuneComposePanel"), ATLASES, 1, 901322],
    [901311, PANEL, () => import("./RuneBoxPanel"), ATLASES, 1, 901311],
    [901312, DIALOG, () => import("./RuneBoxDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 163,
      label: "打造",
      icon: "btn_lingbaodazao",
      panels: [[2610, "rune_dazaoRP"], [2611]],
      place: 1,
    },
    { enterFuncId: 163, label: "宝匣", icon: "btn_lingbaoxia", panels: [[901311, "rune_baoxiaRP"]], place: 2 },
  ],
} satisfies Feature;
