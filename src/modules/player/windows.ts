/*
 * Describes the role panel and the wealth dialog, whose code is loaded on demand; importing this
 * module also adds the panel's tab row.
 */
import { tabRows } from "../bottomTab/tabRows";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const COMMON = "res/atlas/common.atlas";

tabRows.push([[[7]], ["角色"], [[[]]], ["btn_juese"], 101, 1]);

export const playerWindows: readonly WindowRow[] = [
  [7, PANEL, () => import("./PlayerPanel"), [COMMON, "res/atlas/item.atlas", "res/atlas/player.atlas"], 1, 101],
  [900810, DIALOG, () => import("./PlayerWealthAlert"), COMMON, 0, 0],
];
