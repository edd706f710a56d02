import type { Feature } from "../core/Feature";
import { DIALOG, type WindowRow } from "../core/WindowConfig";
import { ENDED_WINDOWS } from "./endedRankings";
import { SoaringRankCtrl } from "./SoaringRankCtrl";

const ended = (windowId: string): WindowRow => {
  return [Number(windowId), DIALOG, () => import("./EndedRankDialog"), "res/atlas/common.atlas", 0, 0];
};

export default {
  controllers: [() => SoaringRankCtrl.instance],
  windows: Object.keys(ENDED_WINDOWS).map(ended),
} satisfies Feature;
