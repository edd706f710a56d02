/*
 * Adds the halos of a team to the fight by registering one function for attack and one for life.
 * Each looks up the person's team when it is called, so joining or leaving counts at once. Without
 * a team the share is 0.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { FamilyLevelConfig } from "../../src/modules/config/familyTables";
import type { Player } from "../game/Player";
import { boosts, lifeBoosts } from "../scene/boosts";
import { type Guild, guildOf } from "./guilds";
import { partnerOf } from "./marriage";
import { type Team, teamOf } from "./teamBattle";

const [COUPLE, ATTACK_SHARE, LIFE_SHARE] = [88012, 16, 19];
const [TWO, THREE] = [2, 3];

type Pairs = readonly (readonly [attrId: number, value: number])[];

/** A couple gives to its team. */
function ofCouple({ members }: Team): Pairs {
  if (!members.some((member) => members.includes(partnerOf(member) as Player))) return [];
  const numbers = BlendCfg.instance.getIntParam(COUPLE) ?? [];
  // The numbers are id and value in turn: [16, 5, 19, 7] becomes [16, 5] and [19, 7].
  return numbers.flatMap((id, i) => (i % 2 === 0 ? [[id, numbers[i + 1] ?? 0] as const] : []));
}

/** So do members of one guild, the more of them the more. */
function ofGuild({ members }: Team): Pairs {
  const counts = new Map<Guild, number>();
  for (const member of members) {
    const guild = guildOf(member);
    if (guild) counts.set(guild, (counts.get(guild) ?? 0) + 1);
  }
  // Only the guild with the most members counts; the empty default covers a team without guilds.
  const [[guild, count] = []] = [...counts].sort(([, a], [, b]) => b - a);
  if (!guild || !count || count < TWO) return [];
  const row = FamilyLevelConfig.instance.getConfigByLevel(guild.level);
  return (count >= THREE ? row?.threeHaloAttr : row?.twoHaloAttr) ?? [];
}

const shareOf =
  (attrId: number) =>
  (person: Player): number => {
    const team = teamOf(person);
    const halos = team ? [...ofCouple(team), ...ofGuild(team)] : [];
    // Couple and guild add up when both give the same attribute.
    return halos.reduce((sum, [id, value]) => (id === attrId ? sum + value : sum), 0);
  };
boosts.push(shareOf(ATTACK_SHARE));
lifeBoosts.push(shareOf(LIFE_SHARE));
