/*
 * Registers the video controller, its two windows and their tab. The tab leads to the weekly page
 * 902332 and carries both red dots; the daily page 28163 is opened from there.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { VoideCtrl } from "./VoideCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => VoideCtrl.instance],
  windows: [
    [28163, PANEL, () => import("./VoidePlayView"), ATLASES, 1, 0],
    [902332, PANEL, () => import("./VoideListView"), ATLASES, 1, 7710],
  ],
  tabs: [
    {
      enterFuncId: 902340,
      label: "观影有礼",
      icon: "btn_guanyingyouli",
      place: 7,
      panels: [[902332, "voideRp", "voideListRp"]],
    },
  ],
} satisfies Feature;
