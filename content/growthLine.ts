import type { GrowthLine } from "../src/modules/growthLine/lines";
import { BOUND_INGOT } from "../src/modules/player/currencies";
import { shopAsks } from "./plan/economy";
import { type Material, materials, sold } from "./plan/materials";
import { plan } from "./plan/openings";
import type { Content } from "./table";

type Pairs = readonly (readonly [id: number, value: number])[];

export const ATTACK = 1;
export const LIFE = 2;
export const DEFENCE = 3;
export const PIERCE = 4;
export const CRITICAL = 7;
export const TOUGHNESS = 8;

interface Growth {
  readonly line: GrowthLine;
  /** What levels and souls eat. */
  readonly feed: Material;
  readonly soul: Material;
  /** What each level gives. */
  readonly attrs: Pairs;
  /** The class of the first skill; the others follow. Each level of a skill gives its attribute once more. */
  readonly firstClass: number;
  readonly skills: readonly (readonly [name: string, icon: string, attrId: number, value: number, attribute: string])[];
  /** Two each of the qualities 3, 4 and 5, with the items that activate them. */
  readonly looks: readonly (readonly [name: string, item: string])[];
  readonly firstLook: number;
  readonly firstItem: number;
  /** The folder of the models that the world shows. */
  readonly folder: string;
  /** The kind of the appearances. */
  readonly type: number;
}

const LEVELS = 40;
const SOUL_LEVELS = 20;
const CLASS = 10_000;
const PASSIVE = 1;
const SOULS: readonly Pairs[] = [[[ATTACK, 16]], [[LIFE, 210]], [[DEFENCE, 9]], [[PIERCE, 7]]];
const LOOK: Pairs = [
  [ATTACK, 30],
  [LIFE, 400],
  [DEFENCE, 16],
];
const QUALITIES = [3, 3, 4, 4, 5, 5];
/** How many items each star costs, the activation first. */
const STARS = [1, 1, 2, 3, 5];
/** At which levels each skill is learnt and raised. */
const LESSONS = [
  [1, 14, 30],
  [5, 18, 33],
  [10, 24, 36],
  [20, 28, 40],
];
/** Looks for both sexes leave room for an appearance each. */
const ROOM_FOR_SEXES = 10;
/** Windows show the thing itself, not in a hand or on a back. */
const STILL = 600_000;
const STACK = 9999;
const WAYS = [1, 500];

const times = (attrs: Pairs, factor: number): [number, number][] =>
  attrs.map(([id, value]) => [id, Math.round(value * factor)]);
const upTo = (last: number): number[] => Array.from({ length: last + 1 }, (_, i) => i);

const feedOf = (level: number): number => 2 + Math.floor(level / 4) * 2;
const soulStoneOf = (level: number): number => 1 + Math.floor(level / 3);

function lessonAt(level: number, firstClass: number): number[] {
  const place = LESSONS.findIndex((levels) => levels.includes(level));
  const rank = (LESSONS[place]?.indexOf(level) ?? -1) + 1;
  return rank > 0 ? [(firstClass + place) * CLASS + rank, rank] : [];
}

/** The level at which a function opens. */
const openingOf = (funcId: number): number =>
  plan.find(([, , ...functions]) => functions.some(([id]) => id === funcId))?.[0][1] ?? 0;

/** All rows of a growth line: its levels with four skills, six looks of five stars each, four souls. */
export function growthLine({ line, feed, soul, attrs, firstClass, skills, looks, ...growth }: Growth) {
  const { name, isForSexes } = line;
  const soulsFrom = openingOf(line.souls.funcId);
  const { item_material, mall } = materials([feed, soul]);
  const shown = looks.map(([look, item], i) => {
    const quality = QUALITIES[i] ?? 3;
    const id = growth.firstLook + i * (isForSexes ? ROOM_FOR_SEXES : 1);
    const itemId = growth.firstItem + quality * 10_000 + i;
    return { id, look, item, itemId, quality, price: shopAsks.growthLooks[i] ?? 0 };
  });
  const levels = upTo(LEVELS);
  const soulLevels = upTo(SOUL_LEVELS);
  return {
    line_level: levels.map((level) => ({
      line: name,
      level,
      cost: [feed.id, feedOf(level)],
      skill: lessonAt(level, firstClass),
      attrs: times(attrs, level * (1 + level / 80)),
    })),
    line_look: shown.flatMap(({ id, itemId, item, quality }) =>
      upTo(STARS.length).map((level) => ({
        line: name,
        id,
        level,
        cost: [itemId, STARS[level] ?? 0],
        wayText: `${item}#商城`,
        quality,
        attrs: times(LOOK, level * (quality - 2) ** 1.4),
        modelId: isForSexes ? 0 : STILL + id,
      })),
    ),
    line_soul: SOULS.flatMap((gain, type) =>
      soulLevels.map((level) => ({
        line: name,
        type,
        level,
        cost: [soul.id, soulStoneOf(level)],
        needLevel: soulsFrom + level,
        attrs: times(gain, level),
      })),
    ),
    exterior: shown.flatMap(({ id, look, quality }) => {
      const row = { name: look, icon: `${id}`, quality, type: growth.type };
      const worn = (appearance: number) => ({ ...row, id: appearance, path: `${growth.folder}/${appearance}` });
      return isForSexes
        ? [1, 2].map((sex) => ({ ...worn(id + sex), deviationY: 200 }))
        : [worn(id), { ...row, id: STILL + id, path: `still/${id}` }];
    }),
    skill: skills.flatMap(([skill, icon, attrId, value, attribute], i) =>
      (LESSONS[i] ?? []).map((_, before) => ({
        id: (firstClass + i) * CLASS + before + 1,
        name: skill,
        icon,
        des: `${attribute}提升${value * (before + 1)}。`,
        kind: PASSIVE,
        skillType: PASSIVE,
        tipAttrs: [[attrId, value * (before + 1)] as const],
      })),
    ),
    item_material: [
      ...item_material,
      ...shown.map(({ itemId, id, look, item, quality }) => ({
        id: itemId,
        name: item,
        icon: `${id}`,
        desc: `激活或升阶「${look}」。`,
        quality,
        stack: STACK,
        getWays: WAYS,
        mallId: itemId,
        funcId: line.looks.funcId,
        params: [id],
      })),
    ],
    mall: [...mall, ...shown.map(({ itemId, price }) => sold(itemId, { price: [BOUND_INGOT, price], isLook: true }))],
    gate_supply: [
      { funcId: line.levels.funcId, itemId: feed.id, steps: levels.map(feedOf) },
      // A star for the first look now and then.
      { funcId: line.looks.funcId, itemId: shown[0]?.itemId, steps: STARS },
      {
        funcId: line.souls.funcId,
        itemId: soul.id,
        steps: soulLevels.flatMap((level) => SOULS.map(() => soulStoneOf(level))),
      },
    ],
  } satisfies Content;
}
