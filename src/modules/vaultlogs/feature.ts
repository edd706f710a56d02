/*
 * Declares what the tomb adds to the game: its controller, its windows, the bubble of its pass and
 * the scenes of three adventures. Windows are imported when their loader is called, and the
 * controller is reached through a function, so loading this description creates neither.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { vaultlogsFacts } from "./facts";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const ATLASES = ["common", "item", "lanyuan", "top"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Scenes made here differ just in the name handed on with the ending of a won fight.
 */
const adventure = (name: string): SceneKind => ({ won: (ending) => CommonResultUtil.getResultQiWen(ending, name) });

/**
 * The window ids recur as constants in the panels and the controller and must be changed together
 * with them.
 */
export default {
  controllers: [() => VaultlogsCtrl.instance],
  windows: [
    [1280, PANEL, () => import("./VaultLogsPanel"), ATLASES, 1, 0],
    [1281, PANEL, () => import("./VaultLogsJuancePanel"), ATLASES, 1, 18200],
    [901112, PANEL, () => import("./VaultLogsMapPanel"), ATLASES, 1, 0],
    [1284, DIALOG, () => import("./VaultLogsInfoAlert"), ATLASES, 0, 0],
    [1285, DIALOG, () => import("./VaultLogsMapDialog"), ATLASES, 0, 0],
    [1286, DIALOG, () => import("./VaultLogsMapRewardAlert"), ATLASES, 0, 0],
    [1287, DIALOG, () => import("./VaultLogsMysteries"), ATLASES, 0, 0],
    [901114, DIALOG, () => import("./VaultLogsHelpsDialog"), ATLASES, 0, 0],
    [901113, DIALOG, () => import("./VaultLogsMysAlert"), ATLASES, 0, 0],
  ],
  entries: {
    // The pass of the tomb tells of itself until it has been opened, and of rewards always.
    42200: {
      bubble: {
        events: ["PASSCHECK_EVENT_ALLSTATE", "VAULTLOGS_EVENT_UPDATE", "VAULTLOGS_EVENT_GET"],
        // Gives null without news, or when news that is no reward has been seen.
        text: () => {
          const news = vaultlogsFacts.pass();
          return news && (news.isReward || !news.isSeen) ? news.text : null;
        },
      },
    },
  },
  scenes: { 18: adventure("夜行盗首"), 19: adventure("青鳞蛇窟"), 20: adventure("散宝地宫") },
} satisfies Feature;
