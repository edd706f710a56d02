import { PANEL, type WindowRow } from "../core/WindowConfig";

const COMMON = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas"];

export const noticeWindows: readonly WindowRow[] = [
  [212, PANEL, () => import("./GainPanel"), COMMON, 0, 0],
  // The gains of hunts, and of hunts on merged servers.
  [2834, PANEL, () => import("./GainPanel"), COMMON, 0, 0],
  [770, PANEL, () => import("./GainPanel"), COMMON, 0, 0],
  [212000, PANEL, () => import("./BottomGainPanel"), COMMON, 0, 0],
];
