import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { BossReviveManager } from "./BossReviveManager";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas"];

export default {
  controllers: [() => BossReviveManager.instance],
  windows: [
    [212, PANEL, () => import("./GainPanel"), ATLASES, 0, 0],
    // The gains of hunts, and of hunts on merged servers.
    [2834, PANEL, () => import("./GainPanel"), ATLASES, 0, 0],
    [770, PANEL, () => import("./GainPanel"), ATLASES, 0, 0],
    [212000, PANEL, () => import("./BottomGainPanel"), ATLASES, 0, 0],
  ],
  // Offers wait until the player has seen what he has gained.
  windowRules: { 212: { rank: 9 }, 2834: { rank: 9 }, 770: { rank: 9 } },
} satisfies Feature;
