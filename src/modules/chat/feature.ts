/*
 * Registers the chat's controller and windows. Each row ties a window id to a loader, so a panel's
 * code is fetched only when the loader is called. The six channel windows share one panel class
 * and differ in id and function.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { ChatCtrl } from "./ChatCtrl";

const ATLASES = ["common", "chat", "top"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The cards also draw items, runes and partners, so they need more atlases than the other windows.
 */
const CARD_ATLASES = [...ATLASES, ...["item", "fuwen", "immortal", "partner"].map((name) => `res/atlas/${name}.atlas`)];
/** One window for each channel, with the function that leads there. Guild and marriage have windows of their own. */
const pages = (
  [
    [147, 113],
    [150, 114],
    [231, 24001],
    [276, 0],
    [2502, 0],
    [151, 0],
  ] as const
).map(([id, funcId]): WindowRow => [id, PANEL, () => import("./ChatJiuzhouPanel"), ATLASES, 1, funcId]);

/**
 * The ids must match those used elsewhere: `panelId` in the channel table, 154 in `showCard`, 214
 * for the news.
 */
export default {
  controllers: [() => ChatCtrl.instance],
  windows: [
    ...pages,
    [720, PANEL, () => import("./ChatEnemyPanel"), ATLASES, 1, 0],
    [901701, PANEL, () => import("./ChatBlackListPanel"), ATLASES, 1, 0],
    [146, DIALOG, () => import("./ChatMarkedWordsPanel"), ATLASES, 0, 0],
    [149, DIALOG, () => import("./ChatFacePanel"), ATLASES, 0, 0],
    [154, DIALOG, () => import("./OtherPlayerInfoAlert"), CARD_ATLASES, 0, 0],
    [2656, DIALOG, () => import("./OtherPlayerListAlert"), CARD_ATLASES, 0, 0],
    [901726, DIALOG, () => import("./ComparisonAlert"), ATLASES, 0, 0],
    [901702, DIALOG, () => import("./JoinBlackListHintAlert"), ATLASES, 0, 0],
    [214, PANEL, () => import("./SpecialBroadcastPanel"), ATLASES, 0, 0],
  ],
} satisfies Feature;
