import type { GuildPlace } from "../../src/modules/fivewalk/messages";
import type { Player } from "../game/Player";
import { type Guild, guilds } from "./guilds";
import { placesOf, type Standing } from "./standings";

export type GuildStanding = readonly [guild: Guild, value: number, place: number];

/** The guilds of these servers by what each is worth, the best first. */
export function rankGuilds(
  rankType: number,
  serverIds: readonly number[],
  worthOf: (guild: Guild) => number,
): GuildStanding[] {
  const all = guilds.everywhere().filter(({ serverId }) => serverIds.includes(serverId));
  return placesOf(
    rankType,
    all.map((guild) => [guild, worthOf(guild)] as const),
  );
}

export function guildPlace([{ id, name, flag }, value, place]: GuildStanding): GuildPlace {
  return [id, name, value, 0, place, 0, ...flag];
}

/** What a guild has won is shared by those who have helped. */
export const sharers =
  (hasHelped: (member: Player) => boolean) =>
  ([guild, value, place]: GuildStanding): Standing[] =>
    guilds
      .membersOf(guild)
      .filter(hasHelped)
      .map((person) => ({ person, value, place }));
