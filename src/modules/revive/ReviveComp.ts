import type { ResultComp } from "../result/ComponentManager";

/** Rows of the revive dialog, from top to bottom. */
export const TOP = 1;
export const FIRST_ROW = 2;
export const BOTTOM = 4;

/** A part of the revive dialog. */
export interface ReviveComp<T> extends ResultComp<T> {
  getLayer(): number;
}

declare module "../result/CommonResultDlgVO" {
  interface CompData {
    /** How long the role waits, in ms. */
    ReviveCompTime: number;
    /** Who killed the player, and what else there is to say. */
    ReviveCompTarget: readonly [killerKind: number, killerName: string, line?: string, gap?: number];
    /** What a call for help tells the guild. */
    ReviveCompHelp: readonly [
      broadcastId: number,
      mapId: number,
      mapLevel: number,
      killerId: number,
      killerKind: number,
      killerName: string,
      killerX: number,
      killerY: number,
    ];
    ReviveCompRevive: readonly [cost: number, isInvincible: number];
    /** Rules, as HTML. */
    ReviveCompDes: string;
  }
}
