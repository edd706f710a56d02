/*
 * Supplies the clan's demons to subdue and the guarded treasure boxes to snatch, with their
 * tickets, rewards and rankings. Monsters are built once in looks, and the demon and box tables
 * refer to them by recomputing their ids from the same map and slot. Rewards come from clanBrings,
 * scaled by the number of the demon, box or ranking tier. Both rankings pay the same amounts for
 * the same places.
 */
import { DEMON_RANK, DEMON_TICKET, SNATCH_RANK, SNATCH_TICKET } from "../../src/modules/jiumen_zhenyao/demons";
import { CHALLENGE_MAP } from "../../src/modules/jiumentidu/governors";
import { BOUND_INGOT, CLAN_CONTRIBUTION, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import type { Content } from "../table";

/**
 * As a return type this keeps each entry a pair; without it the literals would widen to plain
 * number arrays.
 */
type Item = readonly [itemId: number, count: number];

/** What the clan's demons and treasures bring. */
const clanBrings = {
  // Counted from 1, as are demon and box, whereas place counts from 0. A blow at the third demon
  // brings 30,000 copper, but the contribution stays at 5 for every kind.
  blow: (kind: number): Item[] => [[COPPER, 10_000 * kind], [CLAN_CONTRIBUTION, 5]], // biome-ignore format: one line
  demon: (kind: number): Item[] => [[STRENGTHENING_STONE, 10 * kind], [BOUND_INGOT, 20 * kind], [CLAN_CONTRIBUTION, 20 * kind]], // biome-ignore format: one line
  box: (tier: number): Item[] => [[REFINING_STONE, 6 * tier], [CHOSEN_GEM, tier], [BURIED_CHEST, tier], [COPPER, 40_000 * tier]], // biome-ignore format: one line
  place: (tier: number): Item[] => [[BOUND_INGOT, Math.max(50, 600 - 50 * tier)], [BURIED_CHEST, Math.max(1, 6 - tier)]], // biome-ignore format: one line
} as const;

/**
 * The order gives the kind, the monster slot and the size of the reward, so the first demon pays
 * least.
 */
const demons = [["赤眼凶煞", 5207], ["九尾妖狐", 5402], ["千面鬼母", 5405]] as const; // biome-ignore format: one line
const guards = [
  { name: "木匣", guard: "守宝石兵", model: 5408, quality: 2, minutes: 30 },
  { name: "银匣", guard: "守宝铜将", model: 5407, quality: 3, minutes: 60 },
  { name: "金匣", guard: "守宝火麟", model: 5406, quality: 4, minutes: 120 },
] as const;
/** Behind the boss of the meeting. */
const [FIRST_DEMON, FIRST_GUARD] = [11, 21];
/**
 * Demons take slots 11 to 13 and guards 21 to 23 of the same map. The offsets used here have to
 * match those in ninedoor_demon and ninedoor_box. More than ten demons would run into the guards'
 * slots.
 */
const looks = [
  ...demons.map(([name, model], i) => copyMonster(CHALLENGE_MAP, FIRST_DEMON + i, model, { name, isBoss: true })),
  ...guards.map(({ guard: name, model }, i) =>
    copyMonster(CHALLENGE_MAP, FIRST_GUARD + i, model, { name, isBoss: true }),
  ),
];

/**
 * First and last place, both included, without gaps between the tiers. The index goes to
 * clanBrings.place: places 4 to 10 have index 3 and get 450 ingots and 3 chests, and the last tier
 * gets 350 and 1. The list is used once for each ranking, giving twelve mail rows.
 */
const tiers = [[1, 1], [2, 2], [3, 3], [4, 10], [11, 20], [21, 50]] as const; // biome-ignore format: one line
const eaten = materials([
  {
    id: DEMON_TICKET,
    name: "镇妖符",
    icon: "talisman",
    ware: null,
    getWays: [500],
    desc: "九门镇妖所用的符箓，可召唤妖物。每10分钟自然获得1张，至多50张。",
  },
  {
    id: SNATCH_TICKET,
    name: "夺宝令",
    icon: "token",
    ware: null,
    getWays: [500],
    desc: "九门夺宝所用的令牌，可攻击守宝之灵。每10分钟自然获得1枚，至多50枚。",
  },
]);

/** Members of a clan subdue demons, and snatch treasures from what guards them. */
export default {
  ...eaten,
  monster: looks.flatMap(({ monster }) => monster),
  monster_res: looks.flatMap(({ monster_res }) => monster_res),
  ninedoor_demon: demons.map(([name], i) => ({
    kind: i + 1,
    name,
    monster: copyMonsterId(CHALLENGE_MAP, FIRST_DEMON + i, true),
    reward: clanBrings.demon(i + 1),
    blow: clanBrings.blow(i + 1),
  })),
  ninedoor_box: guards.map(({ name, quality, minutes }, i) => ({
    id: i + 1,
    name,
    monster: copyMonsterId(CHALLENGE_MAP, FIRST_GUARD + i, true),
    life: 3000 * (i + 1),
    damages: [[[1000]]],
    ticket: SNATCH_TICKET,
    boxRes: 30010 + i,
    assistLimit: 3 + i,
    quality,
    openAward: clanBrings.box(i + 1),
    digMs: minutes * 60_000,
  })),
  rank_type: [
    { id: DEMON_RANK, name: "九门镇妖" },
    { id: SNATCH_RANK, name: "九门夺宝" },
  ],
  rank_email: [DEMON_RANK, SNATCH_RANK].flatMap((rankType) =>
    tiers.map((rankRange, i) => ({ rankType, rankRange, rankCondition: 1, rewards: clanBrings.place(i) })),
  ),
  erorr_code: [{ code: 50244, text: "宝匣已满，请先开启" }],
} satisfies Content;
