/*
 * Registers the gift controller, a window for each entry of types, the show dialog and the tab
 * that gathers the panels. Windows and tab panels are derived from the same list, so a new type
 * appears in both.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { SvipGiftCtrl } from "./SvipGiftCtrl";
import { types } from "./types";

const ATLASES = ["common", "item", "shangyehua", "vip", "sviplibao"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Loaded on demand; the panel windows share this one module and tell themselves apart by panelId.
 */
const view = () => import("./SvipGiftPanel");

/**
 * Window 902140 has to keep the number that SvipGiftPanel opens, and it expects a type as its
 * parameter.
 */
export default {
  controllers: [() => SvipGiftCtrl.instance],
  windows: [
    ...types.map(({ panelId, funcId }) => [panelId, PANEL, view, ATLASES, 1, funcId] as const),
    [902140, DIALOG, () => import("./SvipShowTip"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 902150,
      label: "SVIP礼包",
      icon: "btn_sviplibao",
      place: 5,
      panels: types.map(({ panelId }) => [panelId] as const),
    },
  ],
} satisfies Feature;
