import type { OkInfo } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import type { OddsGroup } from "./odds";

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

/** Several packs that are bought at once. */
export interface CommonPackRechargeVO {
  readonly packRecharge: number;
  /** 0 for none. */
  readonly svipLimit: number;
  readonly buyLabel: string;
  readonly originPrice: string;
  readonly discountPrice: string;
}

/** A grade of the rewards for who plays in the app; the progress is HTML. */
export interface AppTier {
  readonly items: Items;
  readonly progress: string;
  readonly isReached: boolean;
  readonly isClaimed: boolean;
}

/** One way to draw again: what it is called, what it costs, and how it is done. */
export interface DrawAgain {
  readonly label: string;
  readonly cost: Prize;
  readonly draw: () => void;
}

/** The dialogs that any feature may open, by their windows, and what each one takes. */
export interface AlertParams {
  /** How much more the next SVIP level gives of a privilege, and one more for today where it is sold. */
  59: number;
  /** What several draws at once have brought, with the ways to draw again. */
  315: readonly [items: Items, again?: readonly DrawAgain[]];
  /** The fights of the past, the newest first. */
  550: readonly [title: string, rows: readonly BattleLogRow[]];
  /** What can be won, with names. Style 0 has the usual frame, any other a red one. */
  551: readonly [items: Items, title?: string, style?: number];
  553: CommonRewardChooseVO;
  1024: readonly [items: Items, title?: string, style?: number];
  3862: CommonPackRechargeVO;
  /** What equipment in the furnace has brought; closes by itself. */
  900807: Items;
  /** Rewards for who plays in the app, in three grades. */
  900811: { readonly time: string; readonly tiers: readonly AppTier[]; readonly claim?: (tier: number) => void };
  /** Where to get the app, and what it brings. */
  900812: Items;
  /** Where players find help outside the game. */
  900813: null;
  /** What has been won, on a band in the middle of the screen, with a button when there is something to go on with. */
  900815: readonly [items: Items, button?: OkInfo];
  /** The same at the bottom of the screen, below what has brought it. */
  900816: readonly [items: Items];
  /** Asks for a line of text; without a limit of letters it may be as long as the player likes. */
  900817: readonly [title: string, prompt: string, entered: (text: string) => void, limit?: number];
  /** Says in HTML what a sweep costs and brings before it is made. */
  900818: readonly [title: string, top: string, description: string, bottom: string, items: Items, button: OkInfo];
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
  /** What a draw can bring, and how likely: `oddsOf` knows it from a table. */
  902209: readonly OddsGroup[];
}

export function openAlert<Id extends keyof AlertParams>(windowId: Id, param: AlertParams[Id]): void {
  WindowManager.instance.openDialog(windowId, param);
}
