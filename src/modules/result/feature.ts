import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas", "res/atlas/left_top.atlas"];
const VICTORY = ["res/atlas/immortal.atlas", "res/atlas/jiesuan.atlas"];

export default {
  windows: [
    [2836, DIALOG, () => import("./CommonResultDlg"), [...ATLASES, ...VICTORY], 0, 0],
    [2837, DIALOG, () => import("./CommonResultLoseDlg"), ATLASES, 0, 0],
  ],
} satisfies Feature;
