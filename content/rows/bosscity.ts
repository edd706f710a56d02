/*
 * Builds the rows for four cities of bosses out of a few short lists. A list's place in lords is
 * also its city's place in cities, and from that number follow the map, the kind of boss, the
 * rewards and the points. Each lord becomes a unit for scene_copy_jingjue together with its
 * monster rows, and the crystals join the same table behind them. The default export spreads these
 * pieces over the tables, where shared ids such as ACTIVITY_POINTS and GUILD_RANKS tie an item to
 * its prices and a ranking to its rewards.
 */
import {
  ACTIVITY_POINTS,
  BOSS,
  CRYSTAL,
  CRYSTALS,
  cities,
  DRAGON_CRYSTALS,
  GUILD_RANKS,
  INNER_CITY,
  LOCAL_CITY,
  OTHER_WORLD,
  OUTER_CITY,
  P,
} from "../../src/modules/bosscity/places";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { itemIcon } from "../pictures/items";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import { SHARED } from "../plan/strength";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What its bosses and crystals bring, by the level of those whom they are a match for. */
const bossBrings = (level: number, city: number): Item[] => [
  [STRENGTHENING_STONE, Math.floor(level / 6) + 2 * city],
  [COPPER, 1800 * level * (1 + city)],
  ...(city > 0
    ? ([
        [REFINING_STONE, 2 * city + Math.floor(level / 15)],
        [CHOSEN_GEM, city],
      ] as const)
    : []),
];
/**
 * Crystals whose third value is false (6101 and 6102) share this one list, whatever their city;
 * the points they give do grow with the city.
 */
const crystalBrings: Item[] = [
  [SCROLL_OF_WISDOM, 4],
  [REFINING_STONE, 2],
];
/**
 * For the crystals marked as the dragon's, 6112 and 6113; those also get costType 3 instead of 0.
 */
const dragonCrystalBrings: Item[] = [
  [BURIED_CHEST, 1],
  [BOUND_INGOT, 60],
];

/** The first kind of bosses here; that of crystals. */
const [FIRST_KIND, CRYSTAL_KIND] = [20, 12];
/**
 * Serves both as the type of the wares and as the base of their ids: 21 * 1000 + i + 1 gives 21001
 * to 21005. A ware put in the middle of the list therefore shifts the ids of those after it, while
 * one added at the end leaves them alone.
 */
const SHOP = 21;
/**
 * First half of a ware's limit; the second half is the number from wares, so the chest has [1, 3].
 */
const DAILY = 1;

/**
 * The strength goes both to copyMonster and to bossBrings, so raising it makes a boss harder and
 * its rewards richer at once. The name matters too, since its first two characters decide who
 * counts as a guard.
 */
type Lord = readonly [name: string, model: number, strength: number, cell: readonly [number, number], line: string];
/** By city: in the first each has a level of its own, elsewhere they share the map. */
const lords: readonly (readonly Lord[])[] = [
  [
    ["守陵石卫", 5462, 48, [34, 28], "擅入者，止步。"],
    ["沙海蟒君", 5467, 50, [34, 28], "嘶……沙下有路，也有我。"],
    ["枯骨祭司", 5465, 53, [34, 28], "献上你的影子。"],
    ["流沙鼠王", 5468, 56, [34, 28], "这城，早被我们挖空了！"],
    ["断戟将军", 5463, 60, [34, 28], "城在，我在。"],
    ["精绝狰王", 5464, 64, [34, 28], "女王的猎犬，从不失手。"],
  ],
  [
    ["外城蟒君", 5467, 54, [14, 22], "嘶……又来一个。"],
    ["掘城鼠王", 5468, 56, [50, 26], "墙后面，还是我的路！"],
    ["镇门狰王", 5464, 58, [46, 54], "门后，是女王的花园。"],
    ["守门石奴", 5462, 55, [31, 30], "……"],
  ],
  [
    ["内城行尸", 5469, 58, [12, 38], "饿了……一千年。"],
    ["长明灯母", 5465, 60, [51, 38], "灯不灭，女王不眠。"],
    ["白骨司膳", 5462, 62, [44, 20], "今晚的主菜，到了。"],
    ["守门骨奴", 5469, 59, [31, 34], "……"],
  ],
  [
    ["裂空狱将", 5470, 64, [12, 24], "此地，不在人间。"],
    ["噬日狱将", 5466, 67, [48, 52], "连光，我也吞得下。"],
    ["精绝女王", 5471, 70, [46, 18], "跪下，做我的影子。"],
  ],
];

/**
 * The outer index i is the city, from 0 to 3. The result is one flat list in the order of the
 * cities, and each entry carries both the unit and the monster rows, which the export picks apart.
 */
const bosses = lords.flatMap((list, i) => {
  // A list without a city would get map 0 and function 0 instead of failing, so lords and cities
  // must keep the same order and length.
  const { mapId = 0, funcId = 0 } = cities[i] ?? {};
  return list.map(([name, model, strength, cell, line], place) => {
    const kind = { name, strength, cell, isHard: true, isBoss: true, toughness: SHARED, lines: [line] };
    // Kinds run from 20 in the first city to 23 in the last. The number place + 1 starts again in
    // each city, and the unit below asks for its occ with the same map and number.
    const rows = copyMonster(mapId, place + 1, model, { ...kind, bossType: FIRST_KIND + i, note: "精绝古城" });
    // Guards of gates are met, but not hunted.
    const isGuard = name.startsWith("守门");
    // For the boss of strength 58 in city 1, the reward is 9 + 2 = 11 strengthening stones, 1800 *
    // 58 * 2 = 208800 copper, 2 + 3 = 5 refining stones and 1 gem. City 0 gives no guild or
    // activity points, as both are multiplied by i. Orders reach 6 at most, so the crystals, which
    // start at 8, stay behind the bosses.
    const unit = {
      occ: copyMonsterId(mapId, place + 1, true),
      objType: BOSS,
      mapId,
      order: place + 1,
      areaId: place + 1,
      level: funcId === LOCAL_CITY ? place + 1 : 1,
      tipsAward: bossBrings(strength, i),
      familyPoint: i * 10,
      activityPoint: i * 8,
    };
    // A guard differs from the others in its looks alone: kind becomes 0 on a copy of the row. Its
    // monster rows and its unit, rewards included, are built like any other's.
    const looks = rows.monster_res.map((row) => (isGuard ? { ...row, kind: 0 } : row));
    return { unit, monster: rows.monster, monster_res: looks };
  });
});

/** [npc, city, is it one of the dragon's, where they stand] */
const crystals = [
  [6101, 1, false, [[26, 56] as const, [31, 20] as const, [31, 23] as const]],
  [6102, 2, false, [[31, 52] as const, [31, 24] as const, [31, 27] as const]],
  [6112, 2, true, [[44, 24] as const]],
  [6113, 3, true, [[31, 18] as const, [31, 20] as const, [14, 24] as const]],
] as const;

/**
 * Numbers the lines from 1 and joins them with breaks, so the texts must come without numbers. The
 * id is taken from the city at the same index.
 */
const rule = (i: number, title: string, lines: readonly string[]) => ({
  id: cities[i]?.rule ?? 0,
  title,
  text: lines.map((line, n) => `${n + 1}. ${line}`).join("<br/>"),
});

/**
 * Pairs of a range of ranks and the rankCondition for it. Rewards fall with the place in this
 * list: the first tier brings 5 chests, 500 ingots and 400 points, the fourth 2, 200 and 160. A
 * sixth tier would come down to nothing, so a longer list needs other formulas.
 */
const tiers = [
  [[1, 1], 600],
  [[2, 2], 400],
  [[3, 3], 200],
  [[4, 6], 0],
] as const;

/** What activity in the cities buys. */
const wares = [
  [REFINING_STONE, 12, 50],
  [STRENGTHENING_STONE, 4, 100],
  [SCROLL_OF_WISDOM, 8, 50],
  [CHOSEN_GEM, 60, 10],
  [BURIED_CHEST, 150, 3],
] as const;

/** Four cities of bosses, for which players and their guilds compete. */
export default {
  ...opens({
    [LOCAL_CITY]: { place: 41, keepFolded: 1, uiName: "btn_gucheng.png" },
    [OUTER_CITY]: {},
    [INNER_CITY]: {},
    [OTHER_WORLD]: {},
  }),
  scene: cities.map(({ mapId, sceneType }, i) => ({
    id: mapId,
    name: ["精绝古道", "精绝外城", "精绝内城", "异域空间"][i] ?? "",
    res: 1061 + i,
    type: sceneType,
    music: "scene_tomb",
    reviveMs: 10_000,
    isProtected: 1,
    npcs: crystals.flatMap(([id, city, , cells]) => (city === i ? cells.map((cell) => [id, cell, 0] as const) : [])),
  })),
  npc: crystals.map(([id, , isDragons]) => ({
    id,
    name: isDragons ? "龙帝水晶" : "精绝水晶",
    model: isDragons ? 4032 : 4031,
    scale: 1,
    distance: 120,
    icon: id,
    funcId: isDragons ? DRAGON_CRYSTALS : CRYSTALS,
    kind: CRYSTAL_KIND,
    gatherMs: 4000,
  })),
  monster: bosses.flatMap(({ monster }) => monster),
  monster_res: bosses.flatMap((rows) => rows.monster_res),
  scene_copy_jingjue: [
    ...bosses.map(({ unit }) => unit),
    ...crystals.map(([occ, city, isDragons], i) => ({
      occ,
      objType: CRYSTAL,
      mapId: cities[city]?.mapId ?? 0,
      level: 1,
      order: 8 + i,
      tipsAward: isDragons ? dragonCrystalBrings : crystalBrings,
      familyPoint: 6 * city,
      activityPoint: 5 * city,
      costType: isDragons ? 3 : 0,
    })),
  ],
  item_material: [
    {
      id: ACTIVITY_POINTS,
      name: "古城活跃度",
      icon: itemIcon("medal"),
      quality: 4,
      funcId: LOCAL_CITY,
      desc: "在精绝古城中击败首领、采集水晶所得，可在古城商店兑换。",
    },
  ],
  mall: wares.map(([itemId, price, daily], i) => ({
    id: SHOP * 1000 + i + 1,
    itemId,
    count: 1,
    type: SHOP,
    child: 1,
    price: [ACTIVITY_POINTS, price],
    limit: [DAILY, daily],
  })),
  rank_type: [{ id: GUILD_RANKS, name: "古城帮会" }],
  rank_email: tiers.map(([rankRange, rankCondition], i) => ({
    rankType: GUILD_RANKS,
    rankRange,
    rankCondition,
    rewards: [
      [BURIED_CHEST, 5 - i],
      [BOUND_INGOT, 500 - 100 * i],
      [ACTIVITY_POINTS, 400 - 80 * i],
    ],
  })),
  blend: [
    { id: P.openings, note: "异域空间：开启时刻", numbers: Array.from({ length: 12 }, (_, i) => [2 * i, 0]).flat() },
    { id: P.openEnergy, note: "异域空间：一次开启所需的能量", numbers: [20] },
    { id: P.gatherEnergy, note: "异域空间：龙帝水晶所需的采集能量", numbers: [10] },
    { id: P.openMs, note: "异域空间：开启时长（毫秒）", numbers: [3_600_000] },
    { id: P.scoreHours, note: "古城：计分时段", numbers: [24, 0, 0, 0] },
    { id: P.allowances, note: "古城：每日有奖励的击杀、水晶与龙帝水晶", numbers: [10, 5, 3] },
    { id: P.bigReward, note: "精绝内城：大奖", numbers: [BURIED_CHEST, 1] },
  ],
  rule_help: [
    rule(0, "精绝古道", ["六位首领各据一层，随时可前往挑战。", "古道不消耗粽子疲劳，也不获得积分与活跃度。"]),
    rule(1, "精绝外城", [
      "每日前10次击败首领、前5次采集水晶可获得奖励、帮会积分与活跃度。",
      "离开后10秒方可再次进入。",
    ]),
    rule(2, "精绝内城", ["各服玩家同场竞技，内城中另有龙帝水晶，每日可采集3次。", "活跃度可在古城商店兑换。"]),
    rule(3, "异域空间", ["每两小时开启一次，持续一小时。", "古城中采集的能量足够时，空间中将出现龙帝水晶。"]),
  ],
  erorr_code: [
    { code: 11082, text: "异域空间尚未开启" },
    { code: 11084, text: "本次开启没有龙帝水晶" },
  ],
} satisfies Content;
