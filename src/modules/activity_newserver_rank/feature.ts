/*
 * Registers the ranking window and its tab under one number, 902410, which serves as entry, window
 * and panel. The panel's red points are gathered from the sprint pages.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { sprintPages } from "../sprint_rank/types";

const ENTRY = 902410;
const ATLASES = ["common", "item", "sprint_rank", "kaifuchongbang"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [[ENTRY, PANEL, () => import("./ActivityNewServerRank"), ATLASES, 1, ENTRY]],
  tabs: [
    {
      enterFuncId: ENTRY,
      label: "冲榜",
      icon: "btn_kaifubang",
      place: -1,
      panels: [[ENTRY, ...sprintPages.map(([, , , redPoint]) => redPoint)]],
    },
  ],
} satisfies Feature;
