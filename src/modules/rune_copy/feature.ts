/*
 * Registers the rune tower with the game: its controller, its three windows and the result screen
 * of its scene. Windows are imported through functions, so their code loads on demand.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { RuneCopyCtrl } from "./RuneCopyCtrl";
import { RuneCopyModel } from "./RuneCopyModel";

/**
 * Each name becomes a path, such as res/atlas/common.atlas.
 */
const ATLASES = ["common", "item", "ride", "lilian", "top", "big_tower", "rune_copy"].map(
  (name) => `res/atlas/${name}.atlas`,
);

export default {
  controllers: [() => RuneCopyCtrl.instance],
  windows: [
    [139, PANEL, () => import("./RuneCopyPanel"), ATLASES, 1, 21],
    [140, DIALOG, () => import("./RuneDial"), ATLASES, 0, 0],
    [14000, DIALOG, () => import("./UpEffectDialog"), ATLASES, 0, 0],
  ],
  scenes: {
    13: {
      // The result is read when the fight ends, not at registration.
      won: (ending) => CommonResultUtil.getResultTower(RuneCopyModel.instance.getResultInfo(), ending),
    } as SceneKind,
  },
} satisfies Feature;
