/*
 * Declares the controllers, windows and tabs of composing and dissolving as plain data.
 * Controllers and window modules sit behind functions, so listing them here neither creates an
 * instance nor loads a view. The window ids have to match those used when dialogs are opened, such
 * as 901006 in ResolvePanel and 901007 in resolving.ts.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ComposeCtrl } from "./ComposeCtrl";

const ATLASES = ["common", "item", "compose"].map((name) => `res/atlas/${name}.atlas`);

/**
 * `satisfies` checks the shape without widening the type of the export to Feature.
 */
export default {
  controllers: [() => ComposeCtrl.instance],
  windows: [
    [418, PANEL, () => import("./ForgePanel"), ATLASES, 1, 252],
    [41800, DIALOG, () => import("./ForgeDialog"), ATLASES, 0, 0],
    [901005, PANEL, () => import("./ComposePanel"), ATLASES, 1, 27],
    [1200, PANEL, () => import("./ResolvePanel"), ATLASES, 1, 28],
    [901006, DIALOG, () => import("./BatchResolveAlert"), ATLASES, 0, 0],
    [901007, DIALOG, () => import("./DecomposeSuccessAlert"), ATLASES, 0, 0],
    [901008, DIALOG, () => import("./ComposeEquipAlert"), ATLASES, 0, 901001],
    [259, DIALOG, () => import("./ComposeLackAlert"), ATLASES, 0, 0],
    [67, DIALOG, () => import("./ComposeSuccessAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 104,
      label: "打造",
      icon: "btn_dazao",
      panels: [[418, "forgeEquipRP", "redEquipComposeRP"]],
      place: 3,
    },
    { enterFuncId: 105, label: "合成", icon: "btn_hecheng", panels: [[901005]], place: 2 },
    { enterFuncId: 105, label: "分解", icon: "btn_fenjie", panels: [[1200, "resolveRP"]], place: 3 },
  ],
} satisfies Feature;
