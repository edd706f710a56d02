import type { RowOf } from "../../../content/table";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { GUILD_RANKS } from "./places";

export type GuildSlot<T> = readonly [rank: number, guild: T | null, reward: RowOf<"rank_email">];

/** Each place goes to the first guild left that has enough points for it; who misses it waits for a later one. */
export function guildSlots<T>(guilds: readonly T[], pointsOf: (guild: T) => number): GuildSlot<T>[] {
  const waiting = [...guilds];
  return RankEmailCfg.instance.getRankCfgByType(GUILD_RANKS).flatMap((reward) => {
    const [first = 0, last = first] = reward.rankRange;
    return Array.from({ length: last - first + 1 }, (_, i): GuildSlot<T> => {
      const [next] = waiting;
      const holds = next !== undefined && pointsOf(next) >= reward.rankCondition;
      if (holds) waiting.shift();
      return [first + i, holds ? next : null, reward];
    });
  });
}
