import type { BaseView } from "../core/BaseView";
import type { CompData } from "../result/CommonResultDlgVO";

/** Rows of the revive dialog, from top to bottom. */
export const TOP = 1;
export const FIRST_ROW = 2;
export const BOTTOM = 4;

/** A part of the revive dialog. */
export interface ReviveComp<T> extends BaseView {
  getLayer(): number;
  setData(data: T): void;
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

export type ReviveKind = Extract<keyof CompData, `ReviveComp${string}`>;
export type ReviveViews = { readonly [K in ReviveKind]: { create(): ReviveComp<CompData[K]> } };
