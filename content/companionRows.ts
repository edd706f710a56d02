/*
 * Turns a list of companions into rows for many tables: stars, levels, equipment, talents, looks,
 * skills, items, shop and gate supplies. Partners and pets go through the same function and differ
 * by the settings passed in, above all by their kind. Ids are computed, not stored, so rows that
 * point at each other meet only because both sides use the same formula. Attributes come from the
 * strengths of a type, scaled by quality, level, star or rank. The skills that don't depend on
 * those settings are built once, when the module loads.
 */
import { BOUND_INGOT } from "../src/modules/player/currencies";
import { gaining } from "./attributes";
import { type Companion, tokenOf } from "./companions";
import { type Material, materials, sold } from "./plan/materials";
import type { FunctionId } from "./plan/openings";
import { scoreOf } from "./score";
import type { Content } from "./table";

type Pair = readonly [id: number, value: number];

/**
 * Ids of attributes. The first six have names in attributeNames; 184 has none there, so it must
 * stay out of what goes to gaining.
 */
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, CRIT, WORTH] = [1, 2, 3, 4, 5, 7, 184];
const TYPES = [1, 2, 3] as const;
const TYPE_NAMES = ["攻击", "防御", "辅助"];
/**
 * A skill's id is its class times this, plus its level or rank: class 2122 at level 1 is 21220001.
 */
const CLASS = 10_000;
const PASSIVE = 1;
const ACTIVE = 2;

/** What each type is good at. */
const STRENGTHS: readonly (readonly Pair[])[] = [
  [
    [ATTACK, 30],
    [PIERCE, 9],
  ],
  [
    [LIFE, 380],
    [DEFENCE, 14],
  ],
  [
    [LIFE, 220],
    [HIT, 8],
    [CRIT, 8],
  ],
];
const strengthOf = (type: number): readonly Pair[] => STRENGTHS[type - 1] ?? [];
/**
 * Rounds, but never below 1, so a small factor can't make an attribute vanish: 9 times 0.4 is 3.6
 * and becomes 4.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.max(1, Math.round(value * factor))]);
const upTo = (last: number): number[] => Array.from({ length: last }, (_, i) => i + 1);

// ---- members

const QUALITY: Readonly<Record<number, number>> = { 3: 1, 4: 1.6, 5: 2.6, 6: 4 };
/**
 * The price of a single token in bound ingots. All stars together take 16 tokens, so a member of
 * quality 3 costs 960 and one of quality 6 costs 9600.
 */
const PRICES: Readonly<Record<number, number>> = { 3: 60, 4: 120, 5: 280, 6: 600 };
const WORTHS: Readonly<Record<number, number>> = { 3: 300, 4: 900, 5: 2600, 6: 6000 };
/**
 * Keep COSTS as long as this: a star without an entry there counts as 0 and would ask for
 * awakening.
 */
export const STARS = 7;
/** How many of its items each star takes; none for the star that is gained by awakening. */
const COSTS = [1, 1, 2, 0, 3, 4, 5];
const AWAKENING: readonly Pair[] = [[4, 2]];
/**
 * Only partners have these rewards: star 2 brings 80 bound ingots and 20 of the food, star 5
 * brings 200 and 50.
 */
const STORY_STARS = [2, 5];
/**
 * The place in this list picks the skill: the first is the member's own, the next two are those in
 * SHARED, in their order.
 */
const SKILL_STARS = [1, 3, 5];

/** What all of a type learn at their third and fifth star. */
const SHARED = [
  [
    ["并肩", "duanyu"],
    ["生死相托", "jianqi"],
  ],
  [
    ["同袍", "jinyi"],
    ["以身为盾", "hushen"],
  ],
  [
    ["知音", "yufeng"],
    ["福祸与共", "lingshi"],
  ],
] as const;
/**
 * Types count from 1 and places from 0, so the classes run from 2121 to 2126 without a gap.
 */
const sharedClass = (type: number, place: number): number => 2120 + place * 3 + type;

/** The two skills of a position; their ranks rise every ten levels. */
interface Drill {
  readonly names: readonly [link: string, passive: string];
  /**
   * The classes after this one, up to firstClass + 6, are taken: three types for the link, then
   * three for the passive.
   */
  readonly firstClass: number;
}

interface Growth {
  readonly members: readonly Companion[];
  /**
   * Goes into the ids of tokens, and 61 also switches on what only pets have: attributes that grow
   * with each star and a reward for awakening.
   */
  readonly kind: 51 | 61;
  readonly title: string;
  readonly type: 7 | 8;
  /**
   * The last two digits of a member's id are added to this. Partners and pets both end in 01 to
   * 06, so their ranges must not overlap.
   */
  readonly firstClass: number;
  readonly drill: Drill;
  readonly tables: {
    readonly stars: "partner_star" | "pet_star";
    readonly levels: "partner_level" | "pet_position_level";
    readonly equips: "partner_equip" | "pet_equip";
    readonly talents: "partner_talent" | "pet_talent";
  };
  /** What feeds the positions, and what takes them over every tenth level. */
  readonly food: readonly [food: Food, breakthrough: Food];
  /** The pieces of divine equipment with what raises them. */
  readonly equipment: readonly (readonly [name: string, item: string, icon: Material["icon"]])[];
  readonly firstEquipItem: number;
  /**
   * The first of three items in a row, one for the talents of each type.
   */
  readonly firstPoint: number;
  readonly functions: { readonly levels: FunctionId; readonly stars: FunctionId; readonly equips: FunctionId };
}
type Food = Pick<Material, "id" | "name" | "icon" | "desc">;

/**
 * The last level is itself a tenth one, with rank 4; drills makes ranks up to 4 to match.
 */
export const LEVELS = 30;
const BREAKTHROUGH = 10;
const EQUIP_STARS = 10;
const FOURTH_FROM = 6;
const GAIN = 10;
const FROM_SHOP = { getWays: [500] };

const pictureOf = (id: number, cut: "head" | "half"): string => `resources/icon/companion/${id}_${cut}.png`;
const isBreak = (level: number): boolean => level % BREAKTHROUGH === 0;
const expOf = (level: number): number => 20 + 10 * level;
/**
 * Levels 1 to 9 take one food at a time, 11 to 19 two, 21 to 29 three, though each feeding gives
 * the same experience.
 */
const foodOf = (level: number): number => 1 + Math.floor(level / BREAKTHROUGH);

/** All rows that partners and pets have in common. */
export function companionRows({ members, kind, title, functions, tables, food, drill, equipment, ...own }: Growth) {
  const tokens = members.map((member) => ({ member, id: tokenOf(kind, member) }));
  const skillClass = ({ id }: Companion): number => own.firstClass + (id % 100);
  const starsOf = upTo(STARS);
  // For quality 5 and type 1 this gives attack 78, piercing 23 and a worth of 2600. The worth is
  // added after the scaling because it already depends on quality.
  const attrsAt = ({ type, quality }: Companion): Pair[] => [
    ...times(strengthOf(type), QUALITY[quality] ?? 1),
    [WORTH, WORTHS[quality] ?? 0],
  ];
  /** A star brings the member's own skill, then those of its type. */
  const skillAt = (member: Companion, star: number): number => {
    const place = SKILL_STARS.indexOf(star);
    // A star without a skill gives 0, which the star rows turn into an empty list. For type 2,
    // star 3 gives 21220001 and star 5 gives 21250001.
    return place < 0 ? 0 : (place === 0 ? skillClass(member) : sharedClass(member.type, place - 1)) * CLASS + 1;
  };
  const levels = TYPES.flatMap((groupType) =>
    upTo(LEVELS).map((level) => {
      // Level 30 is a tenth level too, but nothing comes after it, so it must not ask for
      // breakthrough items.
      const isLast = level === LEVELS;
      // Rises on the tenth level itself: 9 still has rank 1, 10 has rank 2. The skill ids below
      // must be among those that drills makes.
      const rank = 1 + Math.floor(level / BREAKTHROUGH);
      return {
        groupType,
        level,
        items: isBreak(level) ? [] : [food[0].id, foodOf(level), GAIN],
        speItems: isBreak(level) && !isLast ? [[food[1].id, 2 * (level / BREAKTHROUGH)] as const] : [],
        nextNeedExp: isBreak(level) ? 1 : expOf(level),
        attrs: times(strengthOf(groupType), level * 0.5),
        skills: [0, 1].flatMap((place) => [(drill.firstClass + place * 3 + groupType) * CLASS + rank, rank]),
      };
    }),
  );
  // What gates have to supply, level by level with one entry for each type. Level 1 needs 30
  // experience, so 3 foods; level 11 needs 130, so 13 feedings of 2, which is 26. Tenth levels are
  // 0, as breakthrough items take their place.
  const feeding = upTo(LEVELS - 1).flatMap((level) =>
    TYPES.map(() => (isBreak(level) ? 0 : Math.ceil(expOf(level) / GAIN) * foodOf(level))),
  );
  const equips = members.flatMap((member) =>
    equipment.slice(0, member.quality >= FOURTH_FROM ? 4 : 3).map(([equipName], i) => {
      const attrs = times(strengthOf(member.type), 0.4 * (QUALITY[member.quality] ?? 1));
      return {
        occ: member.id,
        slot: i + 1,
        star: EQUIP_STARS,
        needCount: 5 + 5 * i,
        costItemId: own.firstEquipItem + i,
        equipName,
        attrs,
        actAttrs: attrs,
        fighting: scoreOf(attrs),
      };
    }),
  );
  // These amounts must follow the tables above: 2 and 4 for the breakthroughs at levels 10 and 20,
  // and 5 for the first slot as in its needCount. Otherwise gates bring too much or too little.
  const eaten: Material[] = [
    { ...food[0], eatenBy: { [functions.levels]: feeding }, ware: { price: [BOUND_INGOT, 2] } },
    { ...food[1], eatenBy: { [functions.levels]: [1, 2].flatMap((rank) => TYPES.map(() => 2 * rank)) } },
    ...equipment.map(([, name, icon], i) => ({
      id: own.firstEquipItem + i,
      name,
      icon,
      desc: `打磨${title}的${equipment[i]?.[0] ?? ""}，积少成多便可升星。`,
      // Gates bring what the first slot takes; the shop has the rest.
      ...(i === 0 ? { eatenBy: { [functions.equips]: upTo(EQUIP_STARS * 2).map(() => 5) } } : FROM_SHOP),
      leadsTo: functions.equips,
    })),
  ];
  const stuff = materials(eaten);
  const token = tokens.map(({ member, id }) => ({
    id,
    name: member.name,
    desc: `可激活${title}「${member.name}」，激活后用来升星。`,
    stack: 999,
    icon: `${id}`,
    quality: member.quality,
    params: [member.id, scoreOf(attrsAt(member))],
    getWays: [500],
    mallId: id,
    funcId: functions.stars,
  }));
  // Keeps a token only if no earlier one has its type, so the order of the members decides whom
  // the gates bring: 4101, 4103 and 4105 among the partners.
  const starter = tokens.filter(
    ({ member: { type } }, i) => tokens.findIndex(({ member }) => member.type === type) === i,
  );
  return {
    [tables.stars]: members.flatMap((member) =>
      starsOf.map((star) => {
        const count = COSTS[star - 1] ?? 0;
        const base = attrsAt(member);
        // A pet's attributes are multiplied by its star, worth included: attack 30 becomes 210 at
        // star 7. A partner's row has the same attributes at every star.
        const attrs = kind === 61 ? times(base, star) : base;
        const skill = skillAt(member, star);
        return {
          occ: member.id,
          star,
          fighting: scoreOf(attrs),
          attrs,
          actItem: count > 0 ? [tokenOf(kind, member), count] : [],
          awake: count > 0 ? [] : AWAKENING,
          skill: skill === 0 ? [] : kind === 61 ? [skill] : [skill, star],
          ...(kind === 61
            ? { award: count > 0 ? [] : [[BOUND_INGOT, 200] as const] }
            : {
                storyAward: STORY_STARS.includes(star)
                  ? [[BOUND_INGOT, 40 * star] as const, [food[0].id, 10 * star] as const]
                  : [],
              }),
        };
      }),
    ),
    [tables.levels]: levels,
    [tables.equips]: equips,
    [tables.talents]: talents(own.firstPoint),
    exterior: members.flatMap((member) => {
      const { id, look, name, quality } = member;
      const row = { name, quality, rarity: quality, type: own.type };
      return [
        { ...row, id, path: `companion/${look}` },
        { ...row, id: inWorld(member), path: `${kind === 61 ? "pet" : "fellow"}/${look}` },
      ];
    }),
    skill: [
      ...members.map((member) => {
        const [name, icon, des] = member.skill;
        return {
          id: skillClass(member) * CLASS + 1,
          name,
          icon,
          des,
          kind: ACTIVE,
          skillType: PASSIVE,
          tipAttrs: times(strengthOf(member.type), 2),
        };
      }),
      ...drills(drill),
    ],
    item_material: [...stuff.item_material, ...token],
    mall: [
      ...stuff.mall,
      ...tokens.map(({ id, member: { quality } }) =>
        sold(id, { price: [BOUND_INGOT, PRICES[quality] ?? 600], daily: quality > 4 ? 3 : 10 }),
      ),
    ],
    gate_supply: [
      ...stuff.gate_supply,
      // Gates bring the first of each type, and a star for it now and then.
      ...starter.map(({ id }) => ({ funcId: functions.stars, itemId: id, steps: COSTS })),
    ],
  } as const;
}

/** Windows show them as they are painted, the world as they walk there. */
export const inWorld = ({ id }: Companion): number => id + 50;

/** How the rows of members begin; partners and pets add what only they have. */
export const memberOf = ({ id, name, quality, type }: Companion) => ({
  occ: id,
  name,
  quality,
  groupType: type,
  showId: id,
  head: pictureOf(id, "head"),
  headHalf: pictureOf(id, "half"),
});

/**
 * Makes 24 rows: two skills, three types, four ranks. The second skill is twice as strong, so at
 * rank 4 it gives type 1 an attack of 240.
 */
function drills({ names, firstClass }: Drill) {
  return names.flatMap((name, place) =>
    TYPES.flatMap((type) =>
      upTo(1 + LEVELS / BREAKTHROUGH).map((rank) => ({
        ...passive(
          (firstClass + place * 3 + type) * CLASS + rank,
          `${TYPE_NAMES[type - 1]}·${name}`,
          place === 0 ? "heti" : "cangfeng",
        ),
        ...gaining(times(strengthOf(type), rank * (1 + place))),
      })),
    ),
  );
}

// ---- what partners and pets learn alike

const passive = (id: number, name: string, icon: string) => ({ id, name, icon, kind: PASSIVE, skillType: PASSIVE });

/**
 * One line for each type, and each name stands at the place of its node in TREE. Both need eight
 * entries: a ninth would get the skill class of the next type's first talent.
 */
const TALENTS = [
  ["锐意", "破甲", "连环", "追命", "穿云", "断岳", "惊雷", "无双"],
  ["坚忍", "铁骨", "铜皮", "磐石", "不动", "镇岳", "玄甲", "长城"],
  ["明心", "回春", "洞察", "灵犀", "清音", "甘霖", "天机", "造化"],
] as const;
const TALENT_ICONS = ["duanyu", "jianqi", "jiyu", "hupo", "yufeng", "longlin", "lingshi", "heti"];
const TALENT_LEVELS = 3;
/**
 * The fourth talent of type 2 has place 3, so its class is 2160 + 8 + 3 = 2171 and its first level
 * is 21710001.
 */
const talentSkill = (type: number, place: number, level: number): number =>
  (2160 + (type - 1) * 8 + place) * CLASS + level;

/** Row, column and which of them has to be learnt before, from 1. */
const TREE = [
  [0, 1, 0],
  [0, 2, 1],
  [1, 1, 1],
  [2, 0, 3],
  [2, 2, 3],
  [3, 0, 4],
  [3, 2, 5],
  [4, 1, 6],
] as const;

/**
 * Nodes are numbered within their type, such as 201 to 208. A node's level asks for the same level
 * of the one before it, but at most 2, so level 3 is open once that one has 2. Each level costs as
 * many points as its number, 6 for a whole talent.
 */
function talents(firstPoint: number) {
  return TYPES.flatMap((groupType) =>
    TREE.flatMap(([row, column, before], place) =>
      upTo(TALENT_LEVELS).map((level) => ({
        slotId: groupType * 100 + place + 1,
        level,
        groupType,
        row,
        column,
        reqId: before > 0 ? groupType * 100 + before : 0,
        reqLevel: before > 0 ? Math.min(level, 2) : 0,
        costItemId: [firstPoint + groupType - 1, level],
        skill: [talentSkill(groupType, place, level)],
        type: 1 + (place % 2),
      })),
    ),
  );
}

/** Skills that both learn: those of their types and those of the talent trees. */
export const commonSkills = [
  ...SHARED.flatMap((skills, i) =>
    skills.map(([name, icon], place) => ({
      ...passive(sharedClass(i + 1, place) * CLASS + 1, name, icon),
      ...gaining(times(strengthOf(i + 1), 2 + place * 3)),
    })),
  ),
  ...TALENTS.flatMap((names, i) =>
    names.flatMap((name, place) =>
      upTo(TALENT_LEVELS).map((level) => ({
        ...passive(talentSkill(i + 1, place, level), name, TALENT_ICONS[place] ?? ""),
        ...gaining(times(strengthOf(i + 1), level * (1 + place * 0.5))),
      })),
    ),
  ),
] satisfies Content["skill"];
