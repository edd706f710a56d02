/*
 * Describes the maps, people, bosses, rewards and rules of an event in which might is gathered,
 * won from bosses and handed to sects. The boss list is the main source: each entry goes through
 * copyMonster to become monsters, and its id, strength and might then fill the reward rows. Urns
 * and elders are matched to their own reward rows by npc id. Gates tie the maps into two branches,
 * south and north, that start from the hub.
 */
import { SHOWN } from "../../src/modules/lilian/trials";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import {
  CHEER_AREAS,
  CHEERED,
  CHEERING,
  GATE,
  GATHERED,
  GATHERING,
  HUB,
  LOCAL_MAP,
  MONSTER,
  NORTH_PALACE,
  NORTH_TEMPLE,
  P,
  SOUTH_PALACE,
  SOUTH_PIT,
  TIMED_SCENE,
} from "../../src/modules/sixkarmacopy/places";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { materials, shopTab } from "../plan/materials";
import { opens } from "../plan/opens";
import { SHARED } from "../plan/strength";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

const [BOOST_CHARM, SHARD] = [18240006, 18240007];

/** What the six paths bring. */
const sixPathsBring = {
  /** Lords of the battlefield, who can be fought as often as they rise. */
  local: (level: number): Item[] => [
    [COPPER, 1500 * level],
    [STRENGTHENING_STONE, Math.floor(level / 8)],
  ],
  // Despite its name, level receives the boss's strength. A palace boss of strength 62 and might
  // 60 brings 4 refining stones, 1 gem, 223,200 copper and 5 scrolls; one of strength 68 and might
  // 120 brings 9 stones, 3 gems, 489,600 copper and 10 scrolls.
  boss: (level: number, might: number): Item[] => [
    [REFINING_STONE, Math.floor((level * might) / 900)],
    [CHOSEN_GEM, might > 100 ? 3 : 1],
    [COPPER, 60 * level * might],
    [SCROLL_OF_WISDOM, Math.floor(might / 12)],
  ],
  /** To who has done most damage to a general. */
  first: [[BURIED_CHEST, 1]] as Item[],
  /** One of them may lie in an urn. */
  gathered: [
    [COPPER, 30_000],
    [STRENGTHENING_STONE, 5],
    [BOOST_CHARM, 1],
  ] as Item[],
  /** Each sect thanks in its own way. */
  cheer: (sect: number): Item[] => [
    [SHARD, 3],
    [BOUND_INGOT, 30],
    [[REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE][sect % 3] ?? REFINING_STONE, sect % 3 === 2 ? 20 : 6],
  ],
} as const;

/**
 * What 30 shards buy in the mall.
 */
const CHEST = 31950001;
/**
 * Elders are numbered from 6021, in the order of the sects. The gates begin at 6031, so there is
 * room for nine elders at most.
 */
const [URN, FIRST_ELDER] = [6010, 6020];

/** Kinds of bosses, by which the role goes for them by itself. */
const [TIMED, PALACE, LOCAL, GATHERING_PLACE, CHEER_PLACE] = [24, 25, 26, 27, 999];
/**
 * Set once for each map and shared by all its bosses. Might decides more than the points earned:
 * above 100 it also brings the three gems and the extra reward for most damage, so only the pit
 * and the temple give those.
 */
const kinds = {
  [LOCAL_MAP]: { bossType: LOCAL, toughness: SHARED, might: 0, note: "六道战场" },
  [SOUTH_PALACE]: { bossType: PALACE, toughness: SHARED, might: 60, note: "南派地宫" },
  [NORTH_PALACE]: { bossType: PALACE, toughness: SHARED, might: 60, note: "北派地宫" },
  [SOUTH_PIT]: { bossType: TIMED, toughness: SHARED, might: 120, note: "南岭魔窟" },
  [NORTH_TEMPLE]: { bossType: TIMED, toughness: SHARED, might: 120, note: "北绝神殿" },
} as const;

/**
 * The map must be a key of kinds, so a boss on a map without a kind doesn't compile. Strength goes
 * into both the monster itself and its rewards.
 */
type Boss = readonly [
  mapId: keyof typeof kinds,
  level: number,
  areaId: number,
  name: string,
  model: number,
  strength: number,
  cell: readonly [number, number],
  line: string,
];

/**
 * The order within a map matters, as it numbers the bosses there and their ids follow from that.
 * On the battlefield each boss has a level of its own; elsewhere all share level 1 and differ by
 * area, with 1 to 3 in the south and 4 to 6 in the north.
 */
const list: readonly Boss[] = [
  [LOCAL_MAP, 1, 1, "人道·断碑老卒", 5462, 58, [34, 28], "仗打完了吗？没人来告诉我……"],
  [LOCAL_MAP, 2, 2, "畜生道·九牙狰", 5464, 60, [34, 28], "你身上，有猎物的味道。"],
  [LOCAL_MAP, 3, 3, "饿鬼道·无厌母", 5465, 62, [34, 28], "饿……还是饿……"],
  [LOCAL_MAP, 4, 4, "修罗道·血旗鬼王", 5463, 65, [34, 28], "再战！再战！"],
  [LOCAL_MAP, 5, 5, "地狱道·焚城狱主", 5466, 68, [34, 28], "火，会替你记住名字。"],
  [LOCAL_MAP, 6, 6, "天道·摩尼天将", 5461, 70, [34, 28], "凡骨，也敢望天？"],
  [SOUTH_PALACE, 1, 1, "青鳞蟒君", 5467, 62, [14, 22], "嘶……林子是我的。"],
  [SOUTH_PALACE, 1, 2, "裂穴鼠王", 5468, 64, [50, 26], "石头底下，全是我的路！"],
  [SOUTH_PALACE, 1, 3, "金睛狰王", 5464, 66, [46, 54], "退后，或者成为晚餐。"],
  [NORTH_PALACE, 1, 4, "空腹行尸", 5469, 64, [12, 38], "给我……一口热的……"],
  [NORTH_PALACE, 1, 5, "长夜灯母", 5465, 66, [51, 38], "灯油，要用人来添。"],
  [NORTH_PALACE, 1, 6, "白骨膳司", 5462, 68, [44, 20], "席已摆好，只差主菜。"],
  [SOUTH_PIT, 1, 1, "天罗狱将", 5470, 68, [12, 24], "天罗地网，无人可逃。"],
  [SOUTH_PIT, 1, 2, "碎阳狱将", 5466, 69, [48, 52], "连太阳，我也敲得碎。"],
  [SOUTH_PIT, 1, 3, "逐日狱将", 5463, 70, [46, 18], "跑吧，我最喜欢追。"],
  [NORTH_TEMPLE, 1, 4, "帝王神将", 5471, 70, [24, 24], "跪。"],
  [NORTH_TEMPLE, 1, 5, "接引神将", 5461, 71, [42, 24], "随我来，不疼。"],
  [NORTH_TEMPLE, 1, 6, "囚月神将", 5471, 72, [33, 46], "月亮，也曾这样看着我。"],
];

const bosses = list.map(([mapId, level, areaId, name, model, strength, cell, line], i) => {
  // Might is taken out here because it belongs to the rewards; only the rest is handed on to
  // copyMonster.
  const { might, ...kind } = kinds[mapId];
  // Those who share a level are told apart by their places.
  const number = list.slice(0, i).filter((other) => other[0] === mapId).length + 1;
  // The third boss of the northern palace gets number 3, however many bosses of other maps stand
  // before it in the list.
  const rows = copyMonster(mapId, number, model, {
    ...kind,
    name,
    strength,
    isHard: true,
    isBoss: true,
    lines: [line],
    cell,
  });
  // Must be given the same map, number and hardness as the call above, or the reward row would
  // point to another monster.
  const occ = copyMonsterId(mapId, number, true);
  // The model is passed on too, since several bosses share one: 5471 serves two of the northern
  // gods, and the exterior rows are made once for each model.
  return { mapId, level, areaId, strength, might, model, occ, ...rows };
});

/** What takes might for the sects, in the order of their numbers. */
const sects = [
  ["天罗派", 4021, [18, 20]],
  ["碎阳派", 4022, [25, 17]],
  ["逐日派", 4023, [32, 22]],
  ["帝王派", 4024, [46, 22]],
  ["接引派", 4025, [52, 17]],
  ["囚月派", 4026, [60, 20]],
] as const;

/**
 * Portal holds the map a gate leads to and the cell where one arrives. Ways there and back are
 * separate gates, so a new link between maps needs two of them.
 */
const gate = (id: number, name: string, portal: readonly [number, number, number]) => ({
  id,
  name,
  portal,
  model: 4012,
  scale: 1,
  funcId: GATE,
  distance: 120,
});
/**
 * Settings common to all six maps. Without npcs the list is empty, as on the battlefield, which
 * has no gates at all.
 */
const scene = (id: number, name: string, res: number, type: number, npcs: Standing = []) => ({
  id,
  name,
  res,
  type,
  npcs,
  music: "scene_tomb",
  reviveMs: 10_000,
  isProtected: 1,
});
/**
 * Derived from the scene table, so it follows that table when its shape changes. A type may be
 * used above the line that declares it.
 */
type Standing = NonNullable<NonNullable<Content["scene"]>[number]["npcs"]>;

/**
 * Six cells for a single npc: they all stand under the id URN, so one npc row and one reward row
 * serve them all.
 */
const urns = [
  [12, 54],
  [24, 46],
  [34, 50],
  [42, 38],
  [56, 52],
  [68, 50],
] as const;

/**
 * Numbers the lines from 1 and joins them with a break tag, so rules are written without numbers
 * and can be moved freely.
 */
const rule = (id: number, title: string, lines: readonly string[]) => ({
  id,
  title,
  text: lines.map((line, i) => `${i + 1}. ${line}`).join("<br/>"),
});

/**
 * Named because the export spreads it and then sets mall again with one more row; the spread has
 * to come first, or it would undo that addition. Shards have ware set to null, and serve as the
 * price of the chest in the added row. The charm's id also appears among the urn's rewards and in
 * the cost of a boost, so those follow if it changes.
 */
const goods = materials([
  {
    id: BOOST_CHARM,
    name: "增幅令",
    icon: "token",
    desc: "六道之中为一派增幅一次，此后在该派助威可额外领取秘令碎片。聚威鼎中偶有所得。",
    leadsTo: 93200,
    getWays: [500],
  },
  {
    id: SHARD,
    name: "秘令碎片",
    icon: "rune",
    desc: "六道助威与增幅所得，可在商城换取宝箱。",
    leadsTo: 93200,
    ware: null,
    getWays: [],
  },
]);

/** Six linked maps, where players of all servers earn might and give it to one of six sects. */
export default {
  ...opens({
    93200: { place: 39, keepFolded: 1, uiName: "btn_liudao.png" },
    93210: {},
    93220: {},
    93240: {},
    93230: {},
    93250: {},
  }),
  scene: [
    scene(HUB, "南北交界", 1060, 68, [
      ...urns.map((cell) => [URN, cell, 0] as const),
      ...sects.map(([, , cell], i) => [FIRST_ELDER + i + 1, cell, 0] as const),
      [6031, [10, 34], 0],
      [6032, [70, 34], 0],
    ]),
    scene(LOCAL_MAP, "六道战场", 1061, 67),
    scene(SOUTH_PALACE, "南派地宫", 1062, 69, [
      [6033, [26, 60], 0],
      [6034, [31, 18], 0],
    ]),
    scene(NORTH_PALACE, "北派地宫", 1063, 69, [
      [6035, [31, 56], 0],
      [6036, [31, 22], 0],
    ]),
    scene(SOUTH_PIT, "南岭魔窟", 1064, 70, [[6037, [31, 16], 0]]),
    scene(NORTH_TEMPLE, "北绝神殿", 1065, 70, [[6038, [31, 16], 0]]),
  ],
  npc: [
    {
      id: URN,
      model: 4020,
      name: "聚威鼎",
      scale: 1,
      distance: 120,
      icon: URN,
      funcId: GATHERING,
      kind: GATHERING_PLACE,
      gatherMs: 3000,
    },
    ...sects.map(([name, model], i) => ({
      id: FIRST_ELDER + i + 1,
      model,
      name: `${name}·助威使`,
      icon: model,
      scale: 1,
      distance: 120,
      funcId: CHEERING,
      kind: CHEER_PLACE,
    })),
    gate(6031, "前往南派地宫", [SOUTH_PALACE, 26, 56]),
    gate(6032, "前往北派地宫", [NORTH_PALACE, 31, 52]),
    gate(6033, "返回南北交界", [HUB, 14, 36]),
    gate(6034, "前往南岭魔窟", [SOUTH_PIT, 31, 20]),
    gate(6035, "返回南北交界", [HUB, 66, 36]),
    gate(6036, "前往北绝神殿", [NORTH_TEMPLE, 31, 34]),
    gate(6037, "返回南派地宫", [SOUTH_PALACE, 31, 23]),
    gate(6038, "返回北派地宫", [NORTH_PALACE, 31, 27]),
  ],
  monster: bosses.flatMap(({ monster }) => monster),
  monster_res: bosses.flatMap(({ monster_res }) => monster_res),
  exterior: [...new Set(bosses.map(({ model }) => model))].map((model) => ({
    id: SHOWN + model,
    path: `still/${model}`,
  })),
  scene_copy_six_karma: [
    ...bosses.map(({ mapId, level, areaId, occ, strength, might }) => ({
      occ,
      objType: MONSTER,
      mapId,
      level,
      areaId,
      powerPoint: might,
      rewards: mapId === LOCAL_MAP ? sixPathsBring.local(strength) : sixPathsBring.boss(strength, might),
      firstReward: might > 100 ? sixPathsBring.first : [],
    })),
    {
      occ: URN,
      objType: GATHERED,
      mapId: HUB,
      level: 1,
      powerPoint: 30,
      rewards: sixPathsBring.gathered,
    },
    ...sects.map((_, i) => ({
      occ: FIRST_ELDER + i + 1,
      objType: CHEERED,
      mapId: HUB,
      level: 1,
      areaId: CHEER_AREAS + i + 1,
    })),
  ],
  scene_limittime: [
    { id: TIMED_SCENE, mapId: SOUTH_PIT, weekdays: [1, 2, 3, 4, 5, 6, 7], opens: [10, 0], closes: [22, 0] },
  ],
  ...goods,
  // Shards buy what ingots don't.
  mall: [
    ...goods.mall,
    { id: SHARD, itemId: CHEST, count: 1, type: 0, child: shopTab.limited, price: [SHARD, 30], limit: [1, 3] },
  ],
  blend: [
    { id: P.might, note: "六道：可储存的威势值", numbers: [1000] },
    { id: P.cheerCost, note: "六道：每次助威交付的威势值", numbers: [100] },
    { id: P.cheerRewards, note: "六道：每日有奖励的助威次数", numbers: [5] },
    { id: P.fatigue, note: "六道：每日有奖励的首领次数", numbers: [10] },
    { id: P.boostCost, note: "六道：增幅一次的消耗", numbers: [BOOST_CHARM, 1] },
    { id: P.boostReward, note: "六道：每级增幅在助威时额外给予", numbers: [SHARD, 2] },
    { id: P.cheers, note: "六道：每日助威次数", numbers: [10] },
    ...sects.map(([name], i) => ({
      id: 901211 + i,
      note: `六道：${name}的助威奖励`,
      numbers: sixPathsBring.cheer(i + 1).flat(),
      texts: [name],
    })),
  ],
  rule_help: [
    rule(20937, "南北交界", [
      "聚威鼎可采集威势值，储存至上限后再采集不再增加。",
      "将威势值交付六派的助威使，即可为该派助威并领取奖励。",
      "由两侧传送阵可前往南派地宫与北派地宫。",
    ]),
    rule(20938, "六道战场", ["六道之主各据一层，随时可前往挑战。", "六道战场不消耗BOSS疲劳，也不获得威势值。"]),
    rule(20939, "南派地宫", ["击败地宫首领获得威势值与战利品，消耗1点BOSS疲劳。", "地宫深处通往南岭魔窟。"]),
    rule(20940, "北派地宫", ["击败地宫首领获得威势值与战利品，消耗1点BOSS疲劳。", "地宫深处通往北绝神殿。"]),
    rule(20941, "神将降临", ["每日10:00至22:00，六派神将降临魔窟与神殿。", "伤害第一者另得宝箱。"]),
    rule(20947, "虚弱加成", [
      "每日20:42统计六派威势值，20:45起六派神将陷入虚弱。",
      "威势值越高的一派，其神将越虚弱；第一名的神将生命减少三成。",
    ]),
    rule(20948, "六派助威", [
      "每次助威交付100威势值，每日前5次可领取该派的助威奖励。",
      "消耗增幅令可为一派增幅，此后每次在该派助威可额外领取秘令碎片。",
      "次数与增幅每日零点重置。",
    ]),
    rule(20949, "地宫须知", ["地宫中可与其他玩家交战，同帮会玩家不可互相攻击。", "离开后10秒方可再次进入。"]),
  ],
  erorr_code: [
    { code: 11071, text: "神将尚未降临，无需前往地宫" },
    { code: 11072, text: "威势值不足" },
    { code: 11073, text: "助威奖励达到上限" },
    { code: 11074, text: "已达最高等级" },
    { code: 11075, text: "今日增幅次数已用完" },
    { code: 11076, text: "暂无奖励" },
  ],
} satisfies Content;
