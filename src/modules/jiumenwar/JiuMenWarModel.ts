/*
 * Keeps the latest league reply in the form the windows draw. Groups and rankings share the one
 * groupData field, so a new reply replaces the former whatever its kind, and readers must check
 * type first.
 */
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { GROUPS, type Look, type league } from "./messages";

export interface LeaguePlace {
  readonly rank: number;
  readonly name: string;
  readonly score: number;
}
export interface LeagueGroup {
  readonly grade: number;
  readonly names: readonly string[];
  readonly isOwn: boolean;
}

type Data =
  | {
      readonly type: 0 | 1;
      readonly rank: readonly { readonly rank: readonly LeaguePlace[] }[];
      readonly avatar: Look | null;
    }
  | { readonly type: 2; readonly rank: readonly LeagueGroup[]; readonly avatar: null };

const IN_A_GROUP = 4;

/** The league as it was asked for last. */
export class JiuMenWarModel {
  static get instance(): JiuMenWarModel {
    return ModulesUtil.getInstance(JiuMenWarModel);
  }

  groupData: Data | null = null;
  myRank = 0;

  take([kind, rows, avatar, ownRank]: Replied<typeof league>): void {
    this.myRank = ownRank;
    if (kind === GROUPS) {
      // A group's number comes from its row, and the player's from his rank, four to a group: rank
      // 5 gives ceil(5 / 4) = 2, the second row. Rank 0 gives 0 and matches no row.
      const rank = rows.map(([name, , others], i) => ({
        grade: i + 1,
        names: [name, ...others],
        isOwn: Math.ceil(ownRank / IN_A_GROUP) === i + 1,
      }));
      this.groupData = { type: 2, rank, avatar: null };
      return;
    }
    const places = rows.map(([name, score], i) => ({ rank: i + 1, name, score }));
    // With no places the outer list is empty too, so readers must allow for a missing first entry.
    this.groupData = { type: kind === 0 ? 0 : 1, rank: places.length > 0 ? [{ rank: places }] : [], avatar };
  }
}
