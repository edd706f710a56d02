/*
 * Registers the windows of the couples' pass, their atlases and the tab that leads to the main
 * panel. The window modules are imported inside functions, so their code is loaded when a window
 * is first asked for.
 */
import { toTab } from "../bottomTab/toTab";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

const ATLASES = ["common", "item", "ride", "marriageToken"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The key under ways repeats the last number of the panel's entry, and its tab opens the same
 * panel id; these have to change together.
 */
export default {
  windows: [
    [901712, PANEL, () => import("./MarriageTokenReward"), ATLASES, 1, 901754],
    [711, DIALOG, () => import("./MarriageTokenTask"), ATLASES, 0, 0],
    [712, DIALOG, () => import("./MarriageTokenActive"), ATLASES, 0, 0],
    [713, DIALOG, () => import("./MarriageTokenBuy"), ATLASES, 0, 0],
    [714, DIALOG, () => import("./MarriageTokenPreview"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 399,
      label: "金令",
      icon: "btn_jinling",
      panels: [[901712, "marriageTokenRewardRP", "marriageTokenTaskRP"]],
    },
  ],
  ways: { 901754: toTab(901712) },
} satisfies Feature;
