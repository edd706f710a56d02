/*
 * Computes the tables of a realm with five elements and of what is grown from its rewards: pieces,
 * seals, array places and beasts. An element's number, counted from 1, runs through nearly all of
 * it: it picks the lord, token and favoured attribute, and becomes part of most ids. Ids are
 * worked out by small functions that several tables share, which is what keeps a floor and its
 * monster, or a beast and its skill, together. Constants are computed from top to bottom as the
 * module loads, so a list has to stand above those that read it.
 */
import { calcAttr } from "../../src/modules/common/AttrUtil";
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import {
  BEAST_SHARD,
  CULTIVATION_FUNC,
  ELEMENTS,
  feederOf,
  GUILD_RANK,
  GUILD_REWARDS,
  nameOf,
  PLACE_DUST,
  PLAYER_RANK,
  PLAYER_REWARDS,
  REALM_SCENE,
  SEAL_DUST,
} from "../../src/modules/fivewalk/realm";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { FIVE_ELEMENTS } from "../../src/modules/teamBattle/targets";
import { attributeNames } from "../attributes";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { itemIcon } from "../pictures/items";
import { starBadge } from "../pictures/shenshou";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];
type Item = readonly [itemId: number, count: number];

/**
 * Attribute ids, which attributeNames is also indexed by when a text is spelled out.
 */
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Counts from 1, as floors, levels and elements do: upTo(3) is 1, 2, 3, and upTo(0) is empty.
 */
const upTo = (last: number): number[] => Array.from({ length: last }, (_, i) => i + 1);
/**
 * Makes a new list and rounds each value by itself, so scaling twice can differ from scaling once
 * by the product. A value of 5 at factor 0.5 becomes 3.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.round(value * factor)]);

/** The lord of each element, its token, its seal, and what it strengthens. */
const elements = [
  { lord: ["青藤木蟒", 5402, "根脉之下，皆是我的猎场。"], token: "震木令", icon: "emerald", best: [DODGE, 4] },
  { lord: ["赤焰火麟", 5406, "靠近者，化为飞灰。"], token: "离火令", icon: "ruby", best: [CRIT, 4] },
  { lord: ["坤土陶君", 5408, "厚土不言，万物归尘。"], token: "坤土令", icon: "topaz", best: [TOUGH, 4] },
  { lord: ["乾金甲将", 5407, "金铁之声，便是丧钟。"], token: "乾金令", icon: "crystal", best: [PIERCE, 5] },
  { lord: ["坎水鬼母", 5405, "水底很凉，来陪我吧。"], token: "坎水令", icon: "sapphire", best: [HIT, 4] },
] as const;
/**
 * Elements count from 1 and the array from 0. A number outside the list falls back to the first
 * element instead of failing.
 */
const of = (element: number): (typeof elements)[number] => elements[element - 1] ?? elements[0];

// ---- the realm

const FLOORS = 30;
/**
 * The first two are bases to which the element is added: the token of element 3 is npc 5023 with
 * model 4023.
 */
const [TOKEN, TOKEN_MODEL, GATHERING] = [5020, 4020, 15];
/** A lord that is met behind those of the elements before it. */
const placeOf = (element: number, floor: number): number => (element - 1) * FLOORS + floor;
/**
 * In realm 3 the floors go through elements 3, 4, 5, 1, 2 and then begin again. On any one floor
 * the five realms have five different elements, so no two realms share a monster.
 */
const floors = ELEMENTS.flatMap((realm) =>
  upTo(FLOORS).map((floor) => {
    // Each realm begins with its own lord, the others follow in turn.
    const element = ((realm + floor - 2) % ELEMENTS.length) + 1;
    // The id depends on element and floor, not on the realm. Floor 4 of realm 3 belongs to element
    // 1 and so leads to place 4.
    return { realm, floor, element, monster: copyMonsterId(FIVE_ELEMENTS, placeOf(element, floor), true) };
  }),
);
/**
 * Makes one lord for each element and floor, 150 in all, with the same placeOf as the floors use.
 * If the two computed places differently, floors would point at the wrong monsters.
 */
const lords = ELEMENTS.flatMap((element) =>
  upTo(FLOORS).map((floor) => {
    const [name, model, line] = of(element).lord;
    // Grows from 62 on the first floor to 108 on the last, while toughness below climbs from 1.2
    // to 7.
    const strength = 60 + Math.round(1.6 * floor);
    const kind = { name, strength, isBoss: true, isHard: true, toughness: 1 + 0.2 * floor, lines: [line] };
    return copyMonster(FIVE_ELEMENTS, placeOf(element, floor), model, kind);
  }),
);

/** Where the nodes of its map lie, east first, and where two tokens stand at each. */
const altars = [[50, 34], [32, 52], [14, 34], [32, 16]] as const; // biome-ignore format: one line
const tokens = altars.flatMap(([x, y]) => [
  [x - 2, y - 2],
  [x + 2, y + 2],
]);

/** What the realm brings: with a run that has come so far, with what is achieved, and by places. */
const realmBrings = {
  // Quality goes up every ten floors: 3 up to floor 10, 4 up to floor 20, then 5. Floor 30 brings
  // 7 pieces of quality 5, 60 of each dust and 240,000 copper. Floors have to start at 1, as floor
  // 0 would give quality 2, which no piece has.
  run: (element: number, floor: number): Item[] => [
    [pieceId(3 + Math.floor((floor - 1) / 10), 0, element), 1 + Math.floor(floor / 5)],
    [SEAL_DUST, 2 * floor],
    [PLACE_DUST, 2 * floor],
    [COPPER, 8000 * floor],
  ],
  // Steps run from 1 to 4; the fourth brings 40 of each dust and 120 bound ingots.
  target: (step: number): Item[] => [
    [SEAL_DUST, 10 * step],
    [PLACE_DUST, 10 * step],
    [BOUND_INGOT, 30 * step],
  ],
  /** The first zone earns most. */
  rank: (zone: number, tier: number): Item[] => [
    [BEAST_SHARD, Math.max(2, 24 - 3 * zone - 2 * tier)],
    [BURIED_CHEST, Math.max(1, 7 - zone - Math.floor(tier / 2))],
    [BOUND_INGOT, Math.max(50, 900 - 100 * zone - 60 * tier)],
  ],
  // Zone and tier both count from 0. The best place gets 14 shards, 40 stones and 900,000 copper;
  // zone 3 with tier 5, the last there is, gets 3, 8 and 100,000. The lower bounds keep counts
  // positive if zones or tiers are added.
  guild: (zone: number, tier: number): Item[] => [
    [BEAST_SHARD, Math.max(1, 14 - 2 * zone - tier)],
    [REFINING_STONE, Math.max(5, 40 - 4 * zone - 4 * tier)],
    [COPPER, 100_000 * Math.max(1, 9 - zone - tier)],
  ],
} as const;

/**
 * Added to the base numbers of the reward rankings, so each base needs three free numbers behind
 * it.
 */
const ZONES = [0, 1, 2, 3];
/** Places by themselves, and what lies behind them. */
const tiers = (alone: number, named: number, behind: readonly (readonly [last: number, condition: number])[]) => {
  // Each of these places is a range of its own, from [1, 1] onwards.
  const singles = upTo(alone).map((place) => ({ rankRange: [place, place], rankCondition: named }));
  // A range begins right behind the one before it, or behind the single places. With 10 alone and
  // ends at 50 and 9999 this gives 11 to 50 and 51 to 9999. The ends must rise, or ranges would
  // overlap.
  const ranges = behind.map(([last, rankCondition], i) => ({
    rankRange: [(behind[i - 1]?.[0] ?? alone) + 1, last],
    rankCondition,
  }));
  // The order matters: callers take the index in this list as the tier that sets the rewards.
  return [...singles, ...ranges];
};
/**
 * Each zone has 12 rows for players and 6 for guilds. Places 11 to 50 are tier 10 and the rest
 * tier 11, where the lower bounds in the rewards take hold: in zone 3 shards would come to -7 and
 * are held at 2.
 */
const ranked = ZONES.flatMap((zone) => [
  ...tiers(10, 420, [[50, 200], [9999, 50]]).map((tier, i) => ({ ...tier, rankType: PLAYER_REWARDS + zone, rewards: realmBrings.rank(zone, i) })), // biome-ignore format: a ranking a line
  ...tiers(5, 600, [[20, 200]]).map((tier, i) => ({ ...tier, rankType: GUILD_REWARDS + zone, rewards: realmBrings.guild(zone, i) })), // biome-ignore format: a ranking a line
]);

/**
 * The position in this list becomes the id and also chooses the reward step. A target put in the
 * middle would renumber those behind it, so new ones belong at the end.
 */
const targets = [
  ...[1, 10, 30, 100].map((need) => ({ group: 1, nodes: [1, 1, need], desc: `累计探索灵境${need}次` })),
  ...[5, 10, 20, 30].map((need) => ({ group: 2, nodes: [1, 2, need], desc: `单次通关灵境${need}层` })),
  ...ELEMENTS.flatMap((element) => [
    { group: 2 + element, nodes: [2, element, 20], desc: `击败${of(element).lord[0]}20次` },
    { group: 2 + element, nodes: [3, element, 10], desc: `采集${of(element).token}10枚` },
  ]),
];

// ---- what lies in arrays

const grades = [
  { quality: 3, name: "灵", strength: 1 },
  { quality: 4, name: "玄", strength: 2.2 },
  { quality: 5, name: "圣", strength: 4.4 },
  { quality: 6, name: "帝", strength: 8 },
] as const;
/**
 * A star takes up one digit of a piece's id, and its place in this list tells when a piece rises
 * to the next quality.
 */
const STARS = [0, 1, 2];
/** 611, quality, star; then the element */
function pieceId(quality: number, star: number, element: number): number {
  // Quality 4, star 2, element 3 gives 61,142,003. The resolve rows read the star back out of the
  // thousands digit, so this layout can't change without them. Being a function declaration, it
  // can be used by code further up.
  return 61_100_000 + quality * 10_000 + star * 1000 + element;
}
/**
 * Makes 60 pieces. Two stars multiply strength by 1.6, and each grade is more than 1.6 times the
 * one before, so a piece that rises in quality never gets weaker: quality 4 with two stars stands
 * at 3.52, quality 5 without stars at 4.4. Keep that gap when changing the numbers.
 */
const pieces = grades.flatMap(({ quality, name: grade, strength }) =>
  STARS.flatMap((star) =>
    ELEMENTS.map((element) => ({
      id: pieceId(quality, star, element),
      name: `${grade}${nameOf(element)}珠`,
      desc: `凝有${nameOf(element)}行之气的灵珠，可置于五行法阵之中。`,
      icon: itemIcon(of(element).icon),
      stack: 1,
      quality,
      badges: star > 0 ? `${starBadge(star).id}|0` : "",
      attrs: times([[ATTACK, 30], [LIFE, 460], [DEFENCE, 12], of(element).best], strength * (1 + 0.3 * star)), // biome-ignore format: one line
      getWays: [500],
    })),
  ),
);

/** Three of a kind make a better one, whatever their elements; one turns into another element. */
const recipes = grades.flatMap(({ quality }, grade) =>
  STARS.flatMap((star) =>
    ELEMENTS.flatMap((element) => {
      // With the last star a piece has nowhere to go but the next quality, where it starts again
      // without stars.
      const isLast = star === STARS.length - 1;
      const from = pieceId(quality, star, element);
      // For the best quality with the last star this id belongs to no piece; the recipe that would
      // use it is left out below.
      const made = isLast ? pieceId(quality + 1, 0, element) : pieceId(quality, star + 1, element);
      // Here grade is the index from 0, not the quality. A piece of quality 4 with two stars costs
      // 5 * 2 * 3 = 30, for rising and turning alike.
      const dust: Item = [PLACE_DUST, 5 * (grade + 1) * (star + 1)];
      const own = { subClass: [`${element}`, nameOf(element)], extras: [dust] };
      // Ids are made of quality, star and element: 170,301 is the rise of the plainest piece of
      // element 1. An element must stay below 10 to keep them unique.
      const rises = {
        id: 170_000 + quality * 100 + star * 10 + element,
        itemId: made,
        topClass: isLast ? ["53", "五行升品"] : ["52", "五行升星"],
        materials: [[from, 3]] as const,
      };
      // Quality and star stay the same, so the material carries the id of the piece that is made.
      // The base of its own keeps these ids apart from those of the rises.
      const turns = {
        id: 180_000 + quality * 100 + star * 10 + element,
        itemId: from,
        topClass: ["54", "五行转换"],
        materials: [[from, 1]] as const,
      };
      // The five best pieces can only be turned, which leaves 55 rises and 60 turns.
      const isTop = isLast && grade === grades.length - 1;
      // The name is that of the piece made, found by id, so pieces must be complete before this
      // runs.
      return (isTop ? [turns] : [rises, turns]).map((recipe) => ({
        ...own,
        ...recipe,
        name: pieces.find(({ id }) => id === recipe.itemId)?.name ?? "",
      }));
    }),
  ),
);

// ---- seals and arrays

const [TIERS, LEVELS] = [5, 8];
/** The last tier is a single level: the seal is whole. */
const SEAL_LEVELS = (TIERS - 1) * LEVELS + 1;
/**
 * In the order of the elements, as are the array names below; seal 1 reads the first.
 */
const sealNames = ["青龙木印", "朱雀火印", "麒麟土印", "白虎金印", "玄武水印"];
/**
 * The price for leaving a level, from 8 at level 1 to 70 at level 32. The last level, 33, has an
 * empty cost since nothing follows it.
 */
const sealCost = (level: number): number => 6 + 2 * level;
/**
 * Values grow in step with the level: at 33 attack is 297 and life 4620.
 */
const sealAttrs = (element: number, level: number): Pair[] =>
  times([[ATTACK, 9], [LIFE, 140], [DEFENCE, 4], of(element).best], level); // biome-ignore format: one line

const placeNames = ["阵眼", "阵枢·一", "阵枢·二", "阵枢·三", "阵枢·四"];
const arrayNames = ["青木长生阵", "离火焚天阵", "厚土镇岳阵", "锐金裂空阵", "玄水无尽阵"];
const PLACE_LEVELS = 40;
/**
 * The index counts from 0, so level 1 costs 3 and level 40 costs 42. Callers pass level - 1.
 */
const placeCost = (index: number): number => 3 + index;

// ---- spirit beasts

const BEAST_LEVELS = 5;
/**
 * Group and sort are added, giving 38,053 for the third beast of group 5 and 38,553 for its form
 * in the world. Sorts have to stay below 10.
 */
const FIRST_BEAST = 38_000;
/** What roles ride in the world; windows show the beast by itself. */
const WORLD = 500;
/**
 * The outer order is that of the elements. The place within a group becomes the sort, so moving a
 * beast changes its id, price, strength and quality.
 */
const beasts = [
  [["青角灵鹿", "wood_deer"], ["苍林猛虎", "wood_tiger"], ["碧木麒麟", "wood_qilin"]],
  [["赤焰灵虎", "fire_tiger"], ["离火天鹿", "fire_deer"]],
  [["厚土山君", "earth_tiger"]],
  [["金鬃神驹", "metal_raven"], ["太白金虎", "metal_tiger"]],
  [["沧澜水麟", "water_qilin"], ["寒潭灵鹿", "water_deer"], ["玄水夜驹", "water_raven"]],
] as const; // biome-ignore format: an element a line
const skins = ELEMENTS.flatMap((group) =>
  (beasts[group - 1] ?? []).map(([name, shape], i) => {
    // Counts from 1. Each further sort doubles the price in shards, 20, 40, 80, while attributes
    // grow only by their single amount.
    const sort = i + 1;
    const attrs = times([[ATTACK, 60], [LIFE, 900], [DEFENCE, 26], of(group).best], sort); // biome-ignore format: one line
    return { group, sort, name, shape, attrs, id: FIRST_BEAST + 10 * group + sort, cost: 10 * 2 ** sort };
  }),
);
/**
 * Both the beast's level rows and the skill rows take their id from here, which ties them
 * together. Group 5, sort 3 gives 47,530,001.
 */
const beastSkill = (group: number, sort: number): number => (4700 + 10 * group + sort) * 10_000 + 1;
/**
 * Used for texts that players read, so the numbers shown come from the same attributes that the
 * rows carry.
 */
const spelled = (attrs: readonly Pair[]): string =>
  attrs.map(([id, value]) => `${attributeNames[id]}+${value}`).join("，");

/**
 * The cost lists use the same functions as the level tables, so both change together. Since these
 * rows include item_material, the export spreads them first and then sets that key again with the
 * pieces added; the other way round the pieces would be lost.
 */
const eaten = materials([
  {
    id: SEAL_DUST,
    name: "灵印尘",
    icon: "topaz",
    desc: "灵境之主身上剥落的微尘，可提升五行灵印。",
    eatenBy: { [CULTIVATION_FUNC]: upTo(SEAL_LEVELS - 1).map(sealCost) },
  },
  {
    id: PLACE_DUST,
    name: "阵枢砂",
    icon: "amethyst",
    desc: "祭坛上的细砂，可提升五行法阵的阵位，也可炼化灵珠。",
    eatenBy: { [CULTIVATION_FUNC]: upTo(PLACE_LEVELS).map((level) => placeCost(level - 1)) },
  },
  {
    id: BEAST_SHARD,
    name: "灵兽残魄",
    icon: "soulSeal",
    leadsTo: CULTIVATION_FUNC,
    ware: null,
    getWays: [500],
    desc: "散落在灵境与九门盛会中的残魄，可唤醒五行灵兽。",
  },
]);

/** The realm of the five elements, and all that is grown with what it brings. */
export default {
  ...opens({ 92000: { more: 2, uiName: "btn_wuxing.png" }, 92004: {}, 901950: {} }),
  ...eaten,
  item_material: [...eaten.item_material, ...pieces],
  compose: recipes,
  resolve: pieces.map(({ id, quality }) => ({
    id,
    topClass: ["4", "五行灵珠"],
    subClass: [`${quality}`, `${grades.find((grade) => grade.quality === quality)?.name}品灵珠`],
    rewards: [[PLACE_DUST, 4 * 3 ** (quality - 3) * ((Math.floor(id / 1000) % 10) + 1)] as const],
  })),
  scene: [{ id: FIVE_ELEMENTS, name: "五绝灵境", res: 1072, type: REALM_SCENE, music: "scene_tomb" }],
  team_target: [{ sceneID: FIVE_ELEMENTS, level: 1, name: "五绝灵境", sceneTypeEx: REALM_SCENE }],
  npc: ELEMENTS.map((element) => ({
    id: TOKEN + element,
    model: TOKEN_MODEL + element,
    name: of(element).token,
    scale: 1,
    element,
    funcId: GATHERING,
    gatherMs: 2000,
  })),
  monster: lords.flatMap(({ monster }) => monster),
  monster_res: lords.flatMap((rows) => rows.monster_res),
  five_elements_boss: ELEMENTS.flatMap((bossElements) =>
    upTo(FLOORS).map((floor) => ({
      monster: copyMonsterId(FIVE_ELEMENTS, placeOf(bossElements, floor), true),
      bossElements,
    })),
  ),
  scene_copy_five_elements: ELEMENTS.map((realm) => ({
    realm,
    tipsAward: [[pieceId(5, 0, realm), 1], [SEAL_DUST, 1], [PLACE_DUST, 1], [CHOSEN_GEM, 1]].slice(0, 3) as unknown as Item[], // biome-ignore format: one line
  })),
  scene_copy_five_elements_level: floors.map(({ realm, floor, monster }) => ({
    realm,
    floor,
    monster,
    package: realmBrings.run(realm, floor),
  })),
  five_elements_target: targets.map((target, i) => ({
    id: i + 1,
    ...target,
    rewards: realmBrings.target((i % 4) + 1),
  })),
  five_elements_rank_level: ELEMENTS.flatMap((seal) =>
    upTo(SEAL_LEVELS).map((level) => ({
      seal,
      level,
      tier: Math.ceil(level / LEVELS),
      name: sealNames[seal - 1] ?? "",
      basicAttr: sealAttrs(seal, level),
      cost: level < SEAL_LEVELS ? [[SEAL_DUST, sealCost(level)] as const] : [],
    })),
  ),
  five_elements_position_count: ELEMENTS.flatMap((element) =>
    placeNames.map((positionName, i) => {
      // The first place gives nothing yet, and its text says when the bonus starts. With all five
      // filled the factor is 4: 120 attack, 2000 life and four times the element's own attribute.
      const skillAttr = i > 0 ? times([[ATTACK, 30], [LIFE, 500], of(element).best], i) : []; // biome-ignore format: one line
      return {
        element,
        count: i + 1,
        positionName,
        eyeQuality: [3, 0],
        need: [feederOf(element)],
        skillName: arrayNames[element - 1] ?? "",
        skillAttr,
        skillText: i > 0 ? `${i + 1}个阵位全部镶嵌时：${spelled(skillAttr)}` : "镶嵌2个阵位后激活",
      };
    }),
  ),
  five_elements_position_level: ELEMENTS.flatMap((element) =>
    upTo(PLACE_LEVELS).map((level) => ({
      element,
      index: level - 1,
      cost: [[PLACE_DUST, placeCost(level - 1)] as const],
      attr: times([[ATTACK, 6], [LIFE, 90], [DEFENCE, 3]], level), // biome-ignore format: one line
    })),
  ),
  five_elements_skin: skins.flatMap(({ group, sort, id, attrs, cost }) =>
    [0, ...upTo(BEAST_LEVELS)].map((level) => {
      // Level 0 has a row too, for a beast without any attributes yet; it still carries the price.
      const attr = level > 0 ? times(attrs, level) : [];
      // The price depends on the sort alone and is the same at each level, while attributes grow
      // with the level.
      return {
        group,
        sort,
        level,
        skinId: id,
        items: [[BEAST_SHARD, cost] as const],
        attr,
        fighting: scoreOf(attr),
        skillIDList: beastSkill(group, sort),
      };
    }),
  ),
  exterior: skins.flatMap(({ id, name, shape, sort }) => {
    // Shared by both forms of a beast, so name, quality and type can't drift apart. Sorts 1 to 3
    // get qualities 4 to 6.
    const own = { name, quality: 3 + sort, type: ExteriorType.Ride };
    return [
      { ...own, id, path: `skin/mount_element_${shape}`, deviationY: -46, icon: `element_${shape}` },
      { ...own, id: id + WORLD, path: `vehicle/skin_element_${shape}`, icon: `element_${shape}` },
    ];
  }),
  skill: skins.map(({ group, sort, name, attrs }) => {
    // Half of what one level of the beast gives, rounded: a first beast shows 30 attack. The
    // description is spelled from this very list, so text and numbers agree.
    const tipAttrs = calcAttr([], times(attrs, 0.5));
    return {
      id: beastSkill(group, sort),
      name: `${name}之佑`,
      icon: `wuxing_${group}`,
      kind: 1,
      skillType: 1,
      tipAttrs,
      des: `灵兽的庇佑，随灵兽等阶增强。每阶${spelled(tipAttrs)}。`,
    };
  }),
  effect: [
    { id: 62001, desc: "受到的伤害提升50%", effectType: 2 },
    { id: 62002, desc: "造成的伤害提升50%", effectType: 1 },
  ],
  rank_type: [
    ...[PLAYER_RANK, ...ZONES.map((zone) => PLAYER_REWARDS + zone)].map((id) => ({ id, name: "五绝灵境" })),
    ...[GUILD_RANK, ...ZONES.map((zone) => GUILD_REWARDS + zone)].map((id) => ({ id, name: "五绝灵境帮会" })),
  ],
  rank_email: ranked,
  blend: [
    { id: 280001, note: "五行灵境每日轮换的顺序", numbers: [...ELEMENTS] },
    { id: 280002, note: "多少秒内击败灵境之主可跳层", numbers: [30] },
    { id: 280005, note: "灵境每日次数", numbers: [2] },
    { id: 280006, note: "五行令的位置", numbers: tokens.flat() },
    { id: 280007, note: "虚弱状态的效果", numbers: [62001] },
    { id: 280008, note: "狂暴状态的效果", numbers: [62002] },
    { id: 280011, note: "每个五行令位置所属的区域", numbers: [2, 2, 3, 3, 4, 4, 5, 5] },
  ],
  erorr_code: [{ code: 50199, text: "请先解除灵印的封印" }],
  rule_help: [
    {
      id: 280014,
      title: "五绝灵境",
      text: "1. 每日可探索2次，每天凌晨5点重置；每日轮换一行，奖励该行灵珠。<br/>2. 灵境中央有灵境之主，东南西北四方会出现五行令。<br/>3. 拾取与灵境之主同行的令，其陷入虚弱；拾取被其克制之行的令，其陷入狂暴；其余无效。<br/>4. 30秒内击败灵境之主可多跳一层。<br/>5. 本周累计层数计入个人、帮会与战区排行，周日晚23:59发放奖励。",
    },
    {
      id: 280016,
      title: "五行灵印",
      text: "1. 首次需解除封印。<br/>2. 消耗灵印尘提升当前灵印，每升一重便轮到下一行的灵印。<br/>3. 灵印每升一重，同行法阵解锁一个阵位。",
    },
    {
      id: 280017,
      title: "五行法阵",
      text: "1. 阵眼可放入本行灵珠，阵枢可放入生本行之灵珠（水生木、木生火、火生土、土生金、金生水）。<br/>2. 消耗阵枢砂，可同时提升等级最低的阵位，更换灵珠后等级保留。<br/>3. 阵位全部镶嵌，法阵另有加成。",
    },
    {
      id: 280018,
      title: "五行灵兽",
      text: "1. 消耗灵兽残魄可唤醒灵兽并提升其等阶。<br/>2. 选择幻化后，灵兽将作为座驾出现在世界中。",
    },
  ],
} satisfies Content;
