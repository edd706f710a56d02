/*
 * Registers the gift window, its controller and its tab as plain data. The view comes through a
 * dynamic import, so its code loads only when that function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { LiBaoCtrl } from "./LiBaoCtrl";

const ATLASES = ["common", "item", "libao"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => LiBaoCtrl.instance],
  windows: [[902301, PANEL, () => import("./SyhDailyWeekGiftView"), ATLASES, 1, 902301]],
  tabs: [
    {
      enterFuncId: 902301,
      label: "日常礼包",
      icon: "btn_richanglibao",
      place: 1,
      panels: [[902301, "libaoDayRp", "libaoWeekRp"]],
    },
  ],
} satisfies Feature;
