/*
 * Lists the mission windows as rows whose dynamic imports load a window's code when the row's
 * loader is called.
 */
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas"];

export const missionWindows: readonly WindowRow[] = [
  [19, DIALOG, () => import("./MissionDialog"), ATLASES, 0, 46],
  [900901, PANEL, () => import("./MissionMaskPanel"), ATLASES, 0, 0],
];
