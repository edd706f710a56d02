import type { OkInfo } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";

type Items = readonly ItemRecord[];

/** One fight of the past. The text is HTML: names of players must pass `escapeHtml` first. */
export interface BattleLogRow {
  readonly isWon: boolean;
  readonly time: string;
  readonly html: string;
}

/** What one player has done in a fight. */
export interface BattleRankRow {
  readonly rank: number;
  readonly name: string;
  readonly damage: number;
}

export interface BattleRankVO {
  readonly descTxt: string;
  readonly rankArr: readonly BattleRankRow[];
  /** Runs however the dialog closes. */
  readonly closeCallBack?: () => void;
  /** Seconds until it closes by itself; 0 for never. */
  readonly closeSec?: number;
  /** The picture of the title, if not the usual one. */
  readonly titleImg?: string;
}

export type Prize = readonly [itemId: number, count: number, ...rest: readonly number[]];
type PrizeFilter = (prizes: readonly Prize[]) => readonly Prize[];

export interface CommonRewardChooseVO {
  readonly chooseArr: readonly Prize[];
  /** How many the player picks; one without a word. */
  readonly chooseLimitCount?: number;
  readonly title?: string;
  readonly descTop?: string;
  readonly descBottom?: string;
  /** Stands where nothing is left to choose. */
  readonly descEmpty?: string;
  /** Keeps the prizes that the player doesn't have yet; he decides whether it runs. */
  readonly filterActiveFunc?: PrizeFilter;
  /** Keeps the prizes that can still be drawn. */
  readonly filterTurnGetFunc?: PrizeFilter;
  /** How often the player has got a prize. */
  readonly gettedCountFunc?: (prize: Prize) => number;
  readonly chooseFunc?: (chosen: readonly Prize[]) => void;
}

/** What a grade of the ladder brings each day. */
export interface HonorRow {
  readonly icon: string;
  readonly grade: string;
  readonly score: number;
  readonly honor: number;
}

/** The dialogs that any feature may open, by their windows, and what each one takes. */
export interface AlertParams {
  /** The fights of the past, the newest first. */
  550: readonly [title: string, rows: readonly BattleLogRow[]];
  /** What can be won, with names. Style 0 has the usual frame, any other a red one. */
  551: readonly [items: Items, title?: string, style?: number];
  553: CommonRewardChooseVO;
  1024: readonly [items: Items, title?: string, style?: number];
  /** What equipment in the furnace has brought; closes by itself. */
  900807: Items;
  /** What has been won, on a band in the middle of the screen, with a button when there is something to go on with. */
  900815: readonly [items: Items, button?: OkInfo];
  /** The same at the bottom of the screen, below what has brought it. */
  900816: readonly [items: Items];
  /** What lay in a box. */
  900819: readonly [items: Items, title?: string];
  /** What all grades bring each day, and the player's own among them. */
  900820: readonly [rows: readonly HonorRow[], own?: number];
  /** What has been gained. Gift packs show what is inside, unless they are kept. */
  900827: readonly [items: Items, title?: string, keepsPacks?: boolean];
  /** What has come of something that was taken apart. */
  900828: Items;
  /** How a fight has ended, and who has done how much in it. */
  900829: BattleRankVO;
  /** What today has brought so far. */
  900830: readonly [items: Items, title?: string];
}

export function openAlert<Id extends keyof AlertParams>(windowId: Id, param: AlertParams[Id]): void {
  WindowManager.instance.openDialog(windowId, param);
}
