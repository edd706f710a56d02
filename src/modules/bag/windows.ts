import { PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas"];

export const bagWindows: readonly WindowRow[] = [[900801, PANEL, () => import("./BagPanel"), ATLASES, 1, 105]];
