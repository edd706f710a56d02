/*
 * Produces the rows of six systems of looks: ranks climbed star by star, skins raised by stars,
 * and stones that refine a skin. What differs between them is held in systems, whose entries are
 * crossed with the stars, the skins of their kind or the refining levels. Ids are calculated from
 * positions by small functions, called both where a row is made and where it is referred to, so
 * the two stay in step. At the end materials, skin items and advancers are merged into common item
 * and shop tables.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { systems as appearanceSystems } from "../../src/modules/ride/systems";
import { itemIcon } from "../pictures/items";
import { shopAsks } from "../plan/economy";
import { type Material, materials, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import { RANK_LOOKS, SKIN_ICONS, type SkinKind, type SkinLook, skins } from "../skins";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];

interface System {
  readonly kind: SkinKind;
  /**
   * Keys the rows of ranks as well as those of skins, though the rank materials are eaten under
   * rankFunc.
   */
  readonly skinFunc: number;
  readonly rankFunc: number;
  readonly exterior: number;
  /** The digits of its skins' items. */
  readonly itemType: number;
  /** Where the models of the world lie; they fit only one sex, or both. */
  readonly folder: string;
  /**
   * When true, a skin gets a second world row, 50 above its id, and paths ending in _male and
   * _female.
   */
  readonly hasSexes: boolean;
  /** What one star of its plainest skin gives. */
  readonly attrs: readonly Pair[];
  readonly material: readonly [name: string, icon: Parameters<typeof itemIcon>[0], desc: string];
  /** What its ranks teach, and the names of their looks. */
  readonly skill: readonly [name: string, icon: string];
  /**
   * The index plus 1 is the rank, used in the look's id and picture; quality rises with it from 2
   * to 7.
   */
  readonly ranks: readonly string[];
}

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, CRIT, TOUGH, WORTH] = [1, 2, 3, 4, 5, 7, 8, 184];

/**
 * The position here goes into the ids of materials, rank looks and rank skills. The weapon, at
 * index 1, has material 11140002, and for rank 3 look 41013 and skill 14200003. A new system
 * belongs at the end, since in between it would renumber those after it.
 */
const systems: readonly System[] = [
  {
    kind: "mount",
    skinFunc: 13,
    rankFunc: 45,
    exterior: ExteriorType.Ride,
    itemType: 54,
    folder: "vehicle",
    hasSexes: false,
    attrs: [
      [LIFE, 260],
      [DEFENCE, 8],
    ],
    material: ["御兽草", "herb", "座驾爱吃的灵草，用于座驾进阶。"],
    skill: ["追风", "zuoqi"],
    ranks: ["山野驽马", "铁蹄骏马", "碧鬃灵驹", "金角天马", "紫晶灵鹿", "赤焰龙驹"],
  },
  {
    kind: "weapon",
    skinFunc: 30,
    rankFunc: 901402,
    exterior: ExteriorType.Weapon,
    itemType: 55,
    folder: "weapon",
    hasSexes: true,
    attrs: [
      [ATTACK, 26],
      [PIERCE, 8],
    ],
    material: ["淬兵玉", "jade", "磨砺兵刃的古玉，用于神武进阶。"],
    skill: ["剑鸣", "jianqi"],
    ranks: ["青铜古剑", "百炼钢剑", "碧玉灵剑", "鎏金王剑", "紫电神剑", "赤霄圣剑"],
  },
  {
    kind: "outfit",
    skinFunc: 175,
    rankFunc: 174,
    exterior: ExteriorType.Outfit,
    itemType: 59,
    folder: "role",
    hasSexes: true,
    attrs: [
      [LIFE, 180],
      [DEFENCE, 14],
    ],
    material: ["云锦丝", "cloak", "织女遗落的丝线，用于时装进阶。"],
    skill: ["锦护", "hushen"],
    ranks: ["粗布短褐", "青灰长衫", "碧罗锦袍", "鎏金华服", "紫绶仙衣", "赤霞天衣"],
  },
  {
    kind: "back",
    skinFunc: 33,
    rankFunc: 32,
    exterior: ExteriorType.Back,
    itemType: 56,
    folder: "bag",
    hasSexes: true,
    attrs: [
      [ATTACK, 14],
      [LIFE, 160],
    ],
    material: ["灵羽", "feather", "神鸟褪下的羽毛，用于背饰进阶。"],
    skill: ["乘风", "yuyi"],
    ranks: ["青铜之翼", "寒铁之翼", "碧玉之翼", "流金之翼", "紫辉之翼", "炽天之翼"],
  },
  {
    kind: "skyeye",
    skinFunc: 178,
    rankFunc: 177,
    exterior: ExteriorType.SkyEye,
    itemType: 58,
    folder: "skyeye",
    hasSexes: false,
    attrs: [
      [ATTACK, 10],
      [HIT, 10],
      [CRIT, 10],
    ],
    material: ["明瞳砂", "crystal", "能照见幽冥的晶砂，用于天眼进阶。"],
    skill: ["洞幽", "lingshi"],
    ranks: ["青铜之瞳", "霜蓝之瞳", "碧玉之瞳", "鎏金之瞳", "紫极之瞳", "赤阳之瞳"],
  },
  {
    kind: "tattoo",
    skinFunc: 321,
    rankFunc: 901409,
    exterior: ExteriorType.Wenshen,
    itemType: 57,
    folder: "tattoo",
    hasSexes: false,
    attrs: [
      [ATTACK, 12],
      [DEFENCE, 10],
      [TOUGH, 8],
    ],
    material: ["刺青墨", "potion", "以朱砂和兽血调成的墨，用于纹身进阶。"],
    skill: ["纹灵", "longlin"],
    ranks: ["褐土纹轮", "霜蓝纹轮", "碧玉纹轮", "流金纹轮", "紫晶纹轮", "赤焰纹轮"],
  },
];

const NAMES: Readonly<Record<SkinKind, string>> = {
  mount: "座驾",
  weapon: "神武",
  outfit: "时装",
  back: "背饰",
  skyeye: "天眼",
  tattoo: "纹身",
};

/** The quality of the first ranks' looks; each rank is one better. */
const LOWEST = 2;
/**
 * Rounds to whole values but never below 1, so a small factor can't erase an attribute.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.max(1, Math.round(value * factor))]);

// ---- ranks

const RANK_STARS = 60;
/**
 * Stars in a rank, and at the same time the step between two systems in the ids of looks and
 * skills. The eleventh look of a system would fall on the first of the next.
 */
const STARS = 10;
const GAIN = 10;
const FIRST_RANK_LOOK = 41_000;
const blessingOf = (star: number): number => 100 + 10 * star;
/**
 * A whole number as long as blessingOf gives multiples of GAIN: star 25 needs 350 blessing, so 35
 * uses at 3 items each, or 105 items.
 */
const usesOf = (star: number): number => blessingOf(star) / GAIN;
const countOf = (star: number): number => 1 + Math.floor(star / STARS);
const stars = Array.from({ length: RANK_STARS }, (_, star) => star);
const materialOf = (place: number): number => 11_140_001 + place;
const rankLook = (place: number, rank: number): number => FIRST_RANK_LOOK + place * STARS + rank;
const rankSkill = (place: number, rank: number): number => (1410 + place * STARS) * 10_000 + rank;

/** A look stands a star before its rank: reaching that star still shows the one before it. */
const rankRows = systems.flatMap(({ skinFunc, attrs }, place) =>
  stars.map((star) => {
    // Star 0 gives look 1, star 9 look 2, star 19 look 3, and stars between them 0. Star 59 comes
    // to 7, and showId turns whatever lies above RANK_LOOKS into 0.
    const rank = star === 0 ? 1 : star % STARS === STARS - 1 ? (star + 1) / STARS + 1 : 0;
    // Attributes grow by star and by rank together: star 9 multiplies by 10 * 0.5 = 5, star 10 by
    // 11 * 0.6 = 6.6.
    return {
      system: skinFunc,
      star,
      blessing: blessingOf(star),
      items: [materialOf(place), countOf(star), GAIN],
      skill: star > 0 && star % STARS === 0 ? [rankSkill(place, star / STARS)] : [],
      showId: rank > 0 && rank <= RANK_LOOKS ? rankLook(place, rank) : 0,
      attrs: times(attrs, (star + 1) * (0.4 + 0.1 * countOf(star))),
    };
  }),
);

/**
 * Stars 10 to 50 name the skills of ranks 1 to 5, so RANK_LOOKS - 1 must reach at least 5 for
 * those ids to exist.
 */
const rankSkills = systems.flatMap(({ kind, skill: [name, icon], attrs }, place) =>
  Array.from({ length: RANK_LOOKS - 1 }, (_, before) => {
    const tipAttrs = times(attrs, 3 * (before + 1));
    return {
      id: rankSkill(place, before + 1),
      name,
      icon,
      des: `${NAMES[kind]}的阶级带来的力量，随阶级增强。`,
      kind: 1,
      skillType: 1,
      tipAttrs,
    };
  }),
);

// ---- skins

const SKIN_STARS = 5;
/**
 * FEMALE and STILL are the distances from a skin's id to its female row and its window row, so
 * other skin ids must keep clear of those numbers.
 */
const FEMALE = 50;
const STILL = 500;
const STRENGTHS = { 3: 1, 4: 2.2, 5: 4.5 } as const;
const WORTHS = { 3: 200, 4: 900, 5: 4000 } as const;
const ADVANCER_QUALITY = 5;
const LEVEL = 1;

/**
 * Here place is the skin's index within its kind, not that of the system. A weapon of group 4 at
 * index 2 becomes 15540003. Because group alone is read from the skin, gift can build an id
 * without looking a skin up, which holds while the first skin of each kind has group 3.
 */
const itemOf = ({ itemType }: System, { group }: Pick<SkinLook, "group">, place: number): number =>
  10_000_000 + itemType * 100_000 + group * 10_000 + place + 1;

const each = <T>(make: (system: System, skin: SkinLook, place: number) => T): T[] =>
  systems.flatMap((system) => skins[system.kind].map((skin, place) => make(system, skin, place)));

/** Clothes, sky eyes and tattoos show in windows as they do in the world. */
const stillOf = ({ kind }: System, { id }: SkinLook): number =>
  kind === "outfit" || kind === "tattoo" ? id : id + STILL;

const skinRows = each((system, skin, place) => {
  const { id, group, suit, tips, fromLevel } = skin;
  const attrs = [...times(system.attrs, STRENGTHS[group]), [WORTH, WORTHS[group]] as const];
  // Six rows, levels 0 to 5, with the same attributes in each. The item count is held at 1 for
  // level 0 and otherwise equals the level; a fromLevel of 0 leaves the condition empty.
  return Array.from({ length: SKIN_STARS + 1 }, (_, level) => ({
    system: system.skinFunc,
    showId: id,
    level,
    group,
    quality: group,
    sort: place,
    items: [itemOf(system, skin, place), Math.max(1, level)],
    condtion: fromLevel > 0 ? [[[LEVEL, fromLevel]]] : [],
    modelId: stillOf(system, skin),
    fighting: scoreOf(attrs),
    attrs,
    suitType: suit,
    tips,
  }));
}).flat();

/** The hooves of mounts reach below the point that they stand on. */
const raised = (kind: SkinKind) => (kind === "mount" ? { deviationY: -46 } : {});

const exteriors = each((system, skin) => {
  const { id, shape, name, group: quality } = skin;
  const { kind, folder, hasSexes, exterior: type } = system;
  const own = { name, quality, type, rarity: quality };
  const path = `${folder}/skin_${shape}`;
  const icon = `${kind}_${shape}`;
  const still = stillOf(system, skin);
  // Windows show it whole: in the world a mount's head and body are pictures of their own.
  const showID = still === id ? 0 : still;
  // One to three rows for a skin: a tattoo gets one, a mount a world row and a window row, an
  // outfit a male and a female one, and a weapon all three.
  return [
    { ...own, id, icon, path: hasSexes ? `${path}_male` : path, femaleRes: hasSexes ? id + FEMALE : 0, showID },
    ...(hasSexes ? [{ ...own, id: id + FEMALE, icon: `${icon}_female`, path: `${path}_female`, showID }] : []),
    ...(showID > 0 ? [{ ...own, id: showID, icon, path: `skin/${icon}`, ...raised(kind) }] : []),
  ];
}).flat();

const rankExteriors = systems.flatMap(({ kind, exterior, ranks }, place) =>
  ranks.map((name, i) => ({
    id: rankLook(place, i + 1),
    name,
    quality: LOWEST + i,
    type: exterior,
    path: `skin/rank_${kind}_${i + 1}`,
    ...raised(kind),
  })),
);

const skinItems = each((system, skin, place) => {
  const id = itemOf(system, skin, place);
  // params leads from the item to its skin. funcId is undefined when no system has the same
  // skinFuncID, and mallId is the id that skinWares passes to sold.
  return {
    id,
    name: skin.name,
    desc: `可激活${NAMES[system.kind]}外观「${skin.name}」，激活后可用于升星。`,
    stack: 999,
    icon: `${SKIN_ICONS + skin.id}`,
    quality: skin.group,
    params: [skin.id],
    funcId: Object.values(appearanceSystems).find(({ skinFuncID }) => skinFuncID === system.skinFunc)?.enterFuncID,
    getWays: [500],
    mallId: id,
  };
});

const skinWares = each((system, skin, place) => sold(itemOf(system, skin, place), shopAsks.look[skin.group]));

// ---- refining

const REFINES: readonly (readonly [
  name: string,
  icon: Parameters<typeof itemIcon>[0],
  attr: Pair,
  attribute: string,
])[] = [
  ["炼形石·锋", "ruby", [ATTACK, 2], "攻击"],
  ["炼形石·魄", "emerald", [LIFE, 24], "生命"],
  ["炼形石·御", "sapphire", [DEFENCE, 1], "防御"],
];
/** How far each level goes, and the star that a skin needs for it. */
const CAPS = [
  [20, 1],
  [50, 3],
  [100, 5],
] as const;
const REFINE_STEPS = Array.from({ length: 40 }, () => 5);
const refineItem = (kind: number): number => 11_340_001 + kind;

/**
 * The type joins skin and stone: skin 32005 with the second stone gives 320050002. The gain is the
 * same at each level; what changes is how far it goes and the star needed.
 */
const refineRows = each((_system, { id }) =>
  REFINES.flatMap(([, , attr], kind) =>
    CAPS.map(([blessing, humanLevel], before) => ({
      type: id * 10_000 + kind + 1,
      level: before + 1,
      blessing,
      items: [refineItem(kind), 1],
      humanLevel,
      attrs: [attr],
    })),
  ),
).flat();

const eaten: readonly Material[] = [
  ...systems.map(({ rankFunc, material: [name, icon, desc] }, place) => ({
    id: materialOf(place),
    name,
    icon,
    desc,
    eatenBy: { [rankFunc]: stars.map((star) => usesOf(star) * countOf(star)) },
    ware: shopAsks.lookRank,
  })),
  ...REFINES.map(([name, icon, , attribute], kind) => ({
    id: refineItem(kind),
    name,
    icon,
    desc: `注入外观之中，永久提升${attribute}。`,
    eatenBy: Object.fromEntries(systems.map(({ skinFunc }) => [skinFunc, REFINE_STEPS])),
    ware: shopAsks.lookRefining,
  })),
];

/** Fill the present star of a system at once. */
const advancers = Object.values(appearanceSystems).map(({ name, advancer: id }) => ({
  id,
  name: `${name}直升丹`,
  desc: `使用后立即充满当前祝福，${name}直升1星。`,
  stack: 99,
  icon: itemIcon("pill"),
  quality: ADVANCER_QUALITY,
  getWays: [500],
  mallId: id,
}));

/** Each system opens with its plainest skin. */
const gift = (kind: SkinKind): { gift: readonly Pair[] } => ({
  gift: systems.flatMap((system) => (system.kind === kind ? [[itemOf(system, { group: 3 }, 0), 1] as const] : [])),
});

/**
 * Held in a constant because the export spreads it and then writes item_material and mall again.
 * Those later keys replace the spread ones, so its rows have to be copied into both.
 */
const supplies = materials(eaten);

/**
 * The keys include the skinFunc and rankFunc of each system, and one more per system carries its
 * gift, so a new system needs three entries here.
 */
export default {
  ...opens({
    106: gift("mount"),
    100: {},
    45: {},
    12: {},
    13: {},
    901440: gift("weapon"),
    901402: {},
    30: {},
    181: { ...gift("outfit"), more: 2, uiName: "btn_shizhuang.png" },
    174: {},
    175: {},
    124: gift("back"),
    32: {},
    33: {},
    182: gift("skyeye"),
    177: {},
    178: {},
    323: gift("tattoo"),
    901409: {},
    321: {},
  }),
  ...supplies,
  item_material: [...supplies.item_material, ...skinItems, ...advancers],
  mall: [...supplies.mall, ...skinWares, ...advancers.map(({ id }) => sold(id, shopAsks.lookAdvancer))],
  skill: rankSkills,
  exterior: [...exteriors, ...rankExteriors],
  appearance_rank: rankRows,
  appearance_skin: skinRows,
  appearance_refine: refineRows,
  blend: [{ id: 901401, note: "外观品级页签", texts: ["3#珍品", "4#极品", "5#绝品"] }],
} satisfies Content;
