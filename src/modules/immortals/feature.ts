/*
 * Registers the immortals controller, three windows for level, looks and soul, and their common
 * tab. Tab panels and ways are derived from lines.immortals, the same entry that configures the
 * model, so both follow a change to it.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { lines } from "../growthLine/lines";
import { ATLASES, panelsOf, waysOf } from "../growthLine/screens";
import { ImmortalsCtrl } from "./ImmortalsCtrl";

export default {
  controllers: [() => ImmortalsCtrl.instance],
  windows: [
    [83, PANEL, () => import("./ImmortalShengjiPanel"), ATLASES, 1, 29],
    [120, PANEL, () => import("./ImmortalHuanhuaPanel"), ATLASES, 1, 901320],
    [121, PANEL, () => import("./ImmortalFuhunPanel"), ATLASES, 1, 901321],
  ],
  tabs: [{ enterFuncId: 901440, label: "神兵", icon: "btn_shenbing", panels: panelsOf(lines.immortals), place: 1 }],
  ways: waysOf(lines.immortals),
} satisfies Feature;
