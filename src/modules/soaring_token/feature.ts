/*
 * Registers the five windows of the soaring pass and the tab that leads to them. Only the panel
 * 902323 hangs on the tab, with two red points beside it; the dialogs have to be opened by their
 * ids.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

/**
 * Shared by all five windows, so an atlas dropped here is missing from each of them.
 */
const ATLASES = ["common", "item", "ride", "marriageToken"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [
    [902323, PANEL, () => import("./SoaringTokenReward"), ATLASES, 1, 902323],
    [902324, DIALOG, () => import("./SoaringTokenTask"), ATLASES, 0, 0],
    [574, DIALOG, () => import("./SoaringTokenActive"), ATLASES, 0, 0],
    [902325, DIALOG, () => import("./SoaringTokenBuy"), ATLASES, 0, 0],
    [902326, DIALOG, () => import("./SoaringTokenPreview"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 42200,
      label: "飞升战令",
      icon: "btn_feishengzhanling",
      panels: [[902323, "soaringTokenRewardRP", "soaringTokenTaskRP"]],
      place: 5,
    },
  ],
} satisfies Feature;
