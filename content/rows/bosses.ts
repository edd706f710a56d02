/*
 * Turns five lists of bosses into monsters, looks and scene tables with their rewards. The
 * function bosses numbers each one within its map and puts the same occ on its monster row, its
 * looks and its row in a scene table, so that they refer to one another. Strength, the level of a
 * matching player, shapes the monster as well as the rewards. Some tables pair a boss with a value
 * by its place in the list, so the order of field, cross and home counts. The guided bosses are
 * built apart and reach just the monster tables.
 */
import { COFFIN_CHARM, CROSS_BOSS_TICKET, STAMINA_PILL } from "../../src/modules/bossDungeon/bossItems";
import { SHOWN } from "../../src/modules/lilian/trials";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { bossBrings } from "../plan/economy";
import { materials } from "../plan/materials";
import { powerAt, SHARED } from "../plan/strength";
import type { Content } from "../table";

/** What a boss at home leaves to its owner. */
const [COFFIN, COFFIN_MODEL] = [5101, 3010001];
/**
 * Pays for the damage rewards of cross bosses and is the price of a layer at home.
 */
const BOUND_INGOT = 90240001;
/**
 * Each id stands both in the lists of bosses and in the scene rows at the end, and has to match in
 * the two. A map may hold several levels: PLATEAU has 3 and 4.
 */
const [VALLEY, PLATEAU, RAVINE, SEA, TREASURY, REALM, DOMAIN] = [2101, 2102, 2103, 2111, 2121, 2151, 2351];
/**
 * A map of its own with the same name and res as TREASURY but another scene type, so that the
 * bosses there don't mix with those of home.
 */
const GUIDED = 2122;

/** How long one lies there counts at home, too. */
const NINE_FLOORS = 2161;

/** How their monsters tell kinds of bosses apart, and how much more those stand than somebody met alone. */
const kinds = {
  first: { bossType: 4, toughness: 0.8, note: "野外首领" },
  field: { bossType: 4, toughness: SHARED, note: "野外首领" },
  lair: { bossType: 5, toughness: SHARED, note: "圣域首领" },
  cross: { bossType: 8, toughness: SHARED, note: "跨服首领" },
  home: { bossType: 9, toughness: SHARED, note: "首领之家" },
  dream: { bossType: 13, toughness: SHARED, note: "云梦首领" },
} as const;

/** Strength is the level of a player who is a match. */
type Boss = readonly [mapId: number, level: number, name: string, model: number, strength: number, line: string];

/** Places on maps of 64 x 64 cells for those who share a layer. */
const cells = [
  [32, 28],
  [20, 36],
  [44, 36],
] as const;

/**
 * The kind brings bossType, toughness and note; the list brings the rest. Places are counted
 * within the list of one call, so two calls must not share both a map and a level, or their
 * numbers would clash. The first two calls share VALLEY, but at levels 1 and 2.
 */
const bosses = (kind: keyof typeof kinds, list: readonly Boss[]) =>
  list.map(([mapId, level, name, model, strength, line], i) => {
    // Counts the earlier bosses of the same map and level, so the order in the list gives the
    // place. The second one at home on level 2 has one before it: place 1.
    const place = list.slice(0, i).filter((other) => other[0] === mapId && other[1] === level).length;
    // Level 2 and place 1 give 21. Ten places fit into a level before the number runs into the
    // next one.
    const number = level * 10 + place;
    // Three cells are laid out, so a fourth boss on one layer would stand where the first does.
    const about = {
      ...kinds[kind],
      name,
      strength,
      isHard: true,
      isBoss: true,
      lines: [line],
      cell: cells[place] ?? cells[0],
    };
    const rows = copyMonster(mapId, number, model, about);
    // The third digit tells those of the domain from their followers.
    const occ = kind === "lair" ? 10_235_000 + number : copyMonsterId(mapId, number, true);
    // The id is set anew here and on the looks below, because a boss of the domain takes occ from
    // its own range: level 1 and place 1 give 10235011. Changing just one of the two would part a
    // monster from its looks.
    const monster = rows.monster.map((row) => ({ ...row, id: occ, coffin: kind === "lair" ? 1 : 0 }));
    const looks = rows.monster_res.map((row) => ({ ...row, id: occ }));
    return { mapId, level, occ, strength, monster, looks };
  });

/** Everybody meets the first one alone. */
const field = [
  ...bosses("first", [[VALLEY, 1, "鸣沙石狮", 5401, 18, "沙海之下，皆是吾食！"]]),
  ...bosses("field", [
    [VALLEY, 2, "赤鳞地蟒", 5402, 24, "嘶……热血的味道。"],
    [PLATEAU, 3, "夜雨盗王", 5403, 34, "此山是我开，此墓是我挖！"],
    [PLATEAU, 4, "碧血尸将", 5404, 44, "三千铁甲，听我号令！"],
    [RAVINE, 5, "噬魂灯母", 5405, 58, "灯灭之时，便是你的归处。"],
  ]),
];
/**
 * The first in this list gets era [0, 0] and any later one [1, 9]. Damage rewards start at 2%, 8%
 * and 20% of the life in the monster row, with 10, 20 and 30 ingots.
 */
const cross = bosses("cross", [
  [SEA, 1, "归墟镇海兽", 5406, 47, "江湖各路的蝼蚁，一起上吧！"],
  [SEA, 2, "幽冥大帅", 5407, 60, "两界之兵，皆为我奴！"],
]);
/**
 * The level picks the entry of layers, and one beyond the third would fall back to the first,
 * which is free. The order counts outside as well: bossPanels.ts gives the first boss of this list
 * no killAward.
 */
const home = bosses("home", [
  [TREASURY, 1, "守库陶将", 5408, 28, "库中一砖一瓦，皆有主人。"],
  [TREASURY, 1, "食金鼠王", 5409, 30, "金子！都是我的金子！"],
  [TREASURY, 1, "藏宝石狮", 5401, 33, "放下宝箱，留你全尸。"],
  [TREASURY, 2, "碧玉蛊母", 5410, 40, "我的孩儿们，正饿着呢。"],
  [TREASURY, 2, "赤鳞蛇妃", 5402, 44, "既然来了，就别走了。"],
  [TREASURY, 2, "银甲尸将", 5404, 48, "铁甲未冷，战鼓未歇！"],
  [TREASURY, 3, "噬魂灯后", 5405, 56, "看着灯火……再看一眼。"],
  [TREASURY, 3, "幽冥副帅", 5407, 60, "大帅的库房，你也敢动？"],
  [TREASURY, 3, "镇库麒麟", 5406, 64, "非礼勿取！"],
]);
/**
 * Level n asks for eraLevel (n - 1) * 100, so the fourth asks for 300 and its lock text reads 三转.
 * That text is picked from a string of four characters, which has to grow along with the levels.
 */
const lair = bosses("lair", [
  [DOMAIN, 1, "圣域守门石狮", 5401, 50, "圣域之门，只为强者开。"],
  [DOMAIN, 1, "圣域盗王", 5403, 52, "宝物归我，命也归我！"],
  [DOMAIN, 2, "圣域陶帅", 5408, 55, "列阵，迎敌！"],
  [DOMAIN, 2, "圣域蛊后", 5410, 58, "让我尝尝你的骨头。"],
  [DOMAIN, 3, "圣域灯仙", 5405, 60, "此灯照见生死。"],
  [DOMAIN, 3, "圣域尸帅", 5404, 63, "生者止步，死者归营。"],
  [DOMAIN, 4, "圣域麒麟", 5406, 66, "凡人，你已见到了尽头。"],
  [DOMAIN, 4, "圣域冥王", 5407, 70, "跪下，或者躺下。"],
]);
/**
 * The level here is also the era that the row asks for, 1 or 2.
 */
const dream = bosses("dream", [
  [REALM, 1, "云梦石狮", 5401, 44, "云起，梦沉。"],
  [REALM, 1, "云梦蛇妃", 5402, 46, "你还没醒吗？"],
  [REALM, 1, "云梦灯仙", 5405, 48, "随灯火去吧。"],
  [REALM, 2, "云梦盗王", 5403, 58, "梦里的东西，也归我！"],
  [REALM, 2, "云梦尸将", 5404, 60, "梦中亦有沙场。"],
  [REALM, 2, "云梦麒麟", 5406, 62, "醒来吧，凡人。"],
]);
/**
 * Guided bosses stay out, since they have no occ or looks of their own and belong in no table of
 * bosses; the export appends their rows separately.
 */
const all = [...field, ...cross, ...home, ...lair, ...dream];
/** Whom players meet who are led there for the first time. */
const guided = (["守库陶卒", "食金小鼠", "藏宝石犬"] as const).map((name, i) => {
  // The spread has to come first: toughness 0.5 replaces the shared value of kinds.home. Strengths
  // are 24, 25 and 26, below the 28 of the weakest boss at home.
  const about = {
    ...kinds.home,
    toughness: 0.5,
    name,
    strength: 24 + i,
    isHard: true,
    isBoss: true,
    cell: cells[i] ?? cells[0],
  };
  // Numbers 1 to 3 are given directly, without the level and place used above, and the ids stay as
  // copyMonster made them.
  return copyMonster(GUIDED, i + 1, [5408, 5409, 5401][i] ?? 5408, about);
});
/**
 * Each model used by the bosses above needs an entry here, as the exterior rows made from this
 * list lead from SHOWN + model to its still picture.
 */
const models = [5401, 5402, 5403, 5404, 5405, 5406, 5407, 5408, 5409, 5410];

/** What a layer at home asks for: a VIP level, or a price instead. */
const layers = [
  { vip: 0, price: 0, era: [0, 3], bornLev: 0, lockText: "" },
  { vip: 2, price: 50, era: [0, 3], bornLev: 0, lockText: "SVIP2开启" },
  { vip: 4, price: 100, era: [1, 4], bornLev: 100, lockText: "一转后开启" },
] as const;

/**
 * Rounds up, so 24,680 becomes 25,000 while 25,000 stays as it is. Without a monster row the life
 * counts as 0, and so does the threshold.
 */
const thousands = (value: number): number => Math.ceil(value / 1000) * 1000;

/** What the guild hears of who has fallen there. */
const HELP = 901790;
/**
 * What is passed as more is spread last and replaces the defaults, which is how home gets reviveMs
 * 0 instead of 10,000. The broadcast named by HELP has its text in chat.ts, where it goes to the
 * guild.
 */
const scene = (id: number, name: string, res: number, type: number, more: object = {}) => ({
  id,
  name,
  res,
  type,
  music: "scene_tomb",
  reviveMs: 10_000,
  canCallHelp: 1,
  helpBroadcast: HELP,
  ...more,
});

/** Where players meet over bosses. Who falls at home or in the domain reads who has struck him down. */
export default {
  scene: [
    scene(VALLEY, "鸣沙谷", 1009, 4),
    scene(PLATEAU, "夜雨原", 1008, 4),
    scene(RAVINE, "噬魂渊", 1007, 4),
    scene(SEA, "归墟海眼", 1006, 10),
    scene(TREASURY, "首领之家", 1005, 12, { reviveMs: 0, isProtected: 1 }),
    scene(GUIDED, "首领之家", 1005, 44, { reviveMs: 0 }),
    scene(REALM, "云梦秘境", 1010, 21),
    scene(DOMAIN, "圣域", 1002, 31, { isProtected: 1 }),
    { ...scene(NINE_FLOORS, "九层楼兰", 1002, 14), npcs: [[5014, [32, 30], 0]] },
  ],
  monster: [...all.flatMap(({ monster }) => monster), ...guided.flatMap(({ monster }) => monster)],
  monster_res: [...all.flatMap(({ looks }) => looks), ...guided.flatMap(({ monster_res }) => monster_res)],
  exterior: [
    ...models.map((model) => ({ id: SHOWN + model, path: `still/${model}` })),
    { id: COFFIN_MODEL, path: `partner/${COFFIN_MODEL}` },
  ],
  npc: [{ id: COFFIN, model: COFFIN_MODEL, name: "首领棺椁", scale: 1, funcId: 10, distance: 120, gatherMs: 3000 }],
  scene_multi_boss: field.map(({ mapId, level, occ, strength }, i) => ({
    mapId,
    level,
    occ,
    eraLevel: [0, 0, 100, 103, 200][i],
    needLevel: strength,
    label: `${strength}级`,
    rewards: bossBrings.field(strength),
    shownReward: bossBrings.field(strength)[0],
  })),
  scene_cross_boss: cross.map(({ mapId, level, occ, strength, monster: [fight] }, i) => ({
    mapId,
    level,
    occ,
    era: i === 0 ? [0, 0] : [1, 9],
    damageRewards: [0.02, 0.08, 0.2].map(
      (share, tier) => [thousands(share * (fight?.life ?? 0)), [[BOUND_INGOT, 10 * (tier + 1)]]] as const,
    ),
    joinRewards: bossBrings.cross(strength),
    killRewards: bossBrings.crossKill(strength),
    rankRewards: [1, 2, 3, 4, 5].map((place) => [place, bossBrings.crossRank(strength, place)] as const),
    rewards: [...bossBrings.crossRank(strength, 1), ...bossBrings.cross(strength)],
  })),
  scene_home_boss: home.map(({ mapId, level, occ, strength }) => {
    // The price is taken out so that it doesn't land in the row under its own name; it becomes
    // costItem instead. Layer 2 yields [[BOUND_INGOT, 50]], and layer 1, whose price is 0, an
    // empty list. The rest of the layer is spread as it is.
    const { price, ...layer } = layers[level - 1] ?? layers[0];
    return {
      mapId,
      level,
      occ,
      ...layer,
      costItem: price > 0 ? [[BOUND_INGOT, price]] : [],
      fight: powerAt(strength),
      rewards: bossBrings.home(strength),
      tempRewards: bossBrings.home(strength),
    };
  }),
  scene_temple_boss: lair.map(({ mapId, level, occ, strength }) => ({
    mapId,
    level,
    occ,
    eraLevel: (level - 1) * 100,
    lockText: level > 1 ? `${"零一二三"[level - 1]}转` : "",
    rewards: bossBrings.lair(strength),
  })),
  scene_copy_cloudland: dream.map(({ mapId, level, occ, strength }) => ({
    mapId,
    level,
    occ,
    era: level,
    rewards: bossBrings.dream(strength),
  })),
  ...materials([
    {
      id: CROSS_BOSS_TICKET,
      name: "越界令",
      icon: "scroll",
      desc: "使用后，跨服首领挑战次数+1。",
      leadsTo: 41,
      getWays: [500],
    },
    {
      id: COFFIN_CHARM,
      name: "开棺符",
      icon: "talisman",
      desc: "免费次数用尽后，开启首领之家的棺椁需此符一张。",
      leadsTo: 42,
      getWays: [500],
    },
    {
      id: STAMINA_PILL,
      name: "体力丹",
      icon: "pill",
      desc: "服下后恢复1点圣域体力。",
      leadsTo: 901200,
      getWays: [500],
    },
  ]),
  blend: [
    { id: 901201, note: "等级超过首领多少级后不再获得奖励", numbers: [45] },
    { id: 901202, note: "战利品背包剩余几格时提醒", numbers: [5] },
    { id: 10602, note: "有免费次数时开棺消耗的元宝", numbers: [0] },
    { id: 10603, note: "免费次数用尽后开棺消耗", numbers: [COFFIN_CHARM, 1] },
  ],
} satisfies Content;
