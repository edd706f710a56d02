/*
 * Lays out an hourly contest on one map: its scene, monsters, score awards, shop, closing mails
 * and help text. The crystal ties the parts together, being listed among the activity's awards,
 * defined as an item, mailed by rank and taken as the price in the shop. The short lists at the
 * top are expanded into rows in the export, where most ids come from a position in a list, so
 * reordering a list renumbers its rows.
 */
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { CRYSTAL, PLAYER_RANKS } from "../../src/modules/snake/rules";
import { copyMonster } from "../copyMonster";
import { itemIcon } from "../pictures/items";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { qualityOf } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * `MINE` serves as the activity's id and as the function id that the item and reminder refer to.
 * `SCENE_TYPE` has to be the same in the scene and the activity, and `RULES` joins the activity to
 * its help text.
 */
const [MINE, MAP, SCENE_TYPE, RULES] = [11901, 2433, 48, 20909];
const [NODES, STRENGTH] = [[1, 2, 3, 4], 40];

/**
 * The boss has to stay last, because `scene_copy_snake` sets `isBoss` by position and not by the
 * flag given here. The first and last entries both pass number 1 and differ in `isHard`. Strengths
 * come to 40, 44 and 50.
 */
const monsters = [
  copyMonster(MAP, 1, 3005, { name: "噬晶玉虫", strength: STRENGTH, toughness: 0.6 }),
  copyMonster(MAP, 2, 5202, { name: "守矿蛇卫", strength: STRENGTH + 4 }),
  copyMonster(MAP, 1, 5206, {
    name: "龙晶蛇母",
    strength: STRENGTH + 10,
    isBoss: true,
    isHard: true,
    scale: 1.3,
    lines: ["我的龙晶，谁也别想带走！"],
  }),
];

/** [score, what it brings] */
const awards = [
  [
    20,
    [
      [COPPER, 100_000],
      [STRENGTHENING_STONE, 20],
    ],
  ],
  [
    60,
    [
      [REFINING_STONE, 10],
      [BOUND_INGOT, 60],
    ],
  ],
  [
    150,
    [
      [CHOSEN_GEM, 2],
      [BOUND_INGOT, 100],
    ],
  ],
  [
    300,
    [
      [BURIED_CHEST, 1],
      [CHOSEN_GEM, 3],
    ],
  ],
] as const;

/** What crystals buy: [item, count, price, how many a day]. */
const wares = [
  [BURIED_CHEST, 1, 60, 2],
  [CHOSEN_GEM, 1, 20, 5],
  [REFINING_STONE, 10, 15, 5],
  [SCROLL_OF_WISDOM, 10, 12, 5],
  [STRENGTHENING_STONE, 20, 10, 5],
] as const;
/**
 * Both the shop type and the base of its row ids: the five wares get 18000 to 18004 in the order
 * of `wares`.
 */
const SHOP = 18;

/**
 * In `rank_email` one worth drives both rewards: first place has worth 5, so 10 × 5 = 50 crystals
 * and 20 × 5 = 100 ingots, while places from 11 down get 10 and 20. The blessing rows at the end
 * run from id 130014 with 10% to id 130023 with 100%.
 */
export default {
  ...opens({ [MINE]: { uiName: "btn_shekuang.png" } }),
  scene: [{ id: MAP, name: "蛇矿", res: 1018, music: "scene_tomb", type: SCENE_TYPE, reviveMs: 8000 }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap(({ monster_res }) => monster_res),
  scene_copy_snake: monsters.flatMap(({ monster }, i) =>
    monster.map(({ id = 0 }) => ({ occ: id, isBoss: i === monsters.length - 1 ? 1 : 0, nodes: NODES })),
  ),
  snake_award: awards.map(([score, award], i) => ({ id: i + 1, score, award })),
  activity_all: [
    {
      id: MINE,
      name: "蛇矿争夺",
      time: "每小时25分与55分，各10分钟",
      sceneType: SCENE_TYPE,
      picture: "shekuang",
      awards: [
        [BURIED_CHEST, 1],
        [CHOSEN_GEM, 3],
        [REFINING_STONE, 10],
        [CRYSTAL, 30],
      ] as const,
      action: 1,
      funcId: MINE,
      reminds: 1,
      remindsOf: MINE,
      ruleId: RULES,
      order: 12,
    },
  ],
  item_material: [
    {
      id: CRYSTAL,
      name: "龙晶",
      desc: "蛇矿深处凝成的晶石，可在龙晶商店兑换珍宝。",
      funcId: MINE,
      icon: itemIcon("crystal"),
      quality: qualityOf(CRYSTAL),
      stack: 9999,
      getWays: [500],
    },
  ],
  mall: wares.map(([itemId, count, price, daily], i) => ({
    id: SHOP * 1000 + i,
    itemId,
    count,
    type: SHOP,
    child: 1,
    price: [CRYSTAL, price],
    limit: [1, daily],
  })),
  rank_email: [
    [[1, 1], 5],
    [[2, 3], 3],
    [[4, 10], 2],
    [[11, 9999], 1],
  ].map(([rankRange, worth]) => ({
    rankType: PLAYER_RANKS,
    rankRange: rankRange as number[],
    rewards: [[CRYSTAL, 10 * (worth as number)] as const, [BOUND_INGOT, 20 * (worth as number)] as const],
  })),
  rule_help: [
    {
      id: RULES,
      title: "蛇矿争夺",
      text: "击败玉虫、蛇卫与蛇母可得龙晶，前六分钟蛇母会不断出现。<br/>击败其他帮会的玩家，可掠夺其一成龙晶。<br/>被击败者获得龙晶祝福，战力提升，直到击败他人。<br/>六分钟后龙晶最多者成为龙晶之主，小心其他帮会的围攻！<br/>结束时龙晶的两成归你所有，可在商店兑换。",
    },
  ],
  blend: [
    { id: 130010, note: "蛇矿鼓舞的花费：货币、数量", numbers: [1, 20] },
    { id: 130011, note: "蛇矿鼓舞的效果", texts: ["攻击增加20%"] },
    { id: 130012, note: "每次蛇矿争夺可鼓舞的次数", numbers: [1] },
    ...Array.from({ length: 10 }, (_, i) => ({
      id: 130014 + i,
      note: `龙晶祝福${i + 1}层的效果`,
      texts: [`攻击增加${10 * (i + 1)}%`],
    })),
  ],
} satisfies Content;
