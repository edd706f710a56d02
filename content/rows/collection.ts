/*
 * Derives the game's collection from the list of collectibles: their stars and attributes,
 * treasure boxes, items, shop prices, looks and drops from gates. Quality is the common thread, as
 * rankOf turns it into strength, copies and worth, which the other tables scale by. A second part
 * describes relics that are appraised for hours and yield points and pieces. The points then pay
 * for appraisal levels. The default export joins these rows to those made by materials.
 */
import { APPRAISAL_POINTS } from "../../src/modules/collection/appraisal";
import { kindOf, kinds } from "../../src/modules/collection/kinds";
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { type Collectible, collectibles, groupNames } from "../collectibles";
import { priceOf, shopAsks } from "../plan/economy";
import { type Material, materials, qualityOf, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [id: number, value: number];

/**
 * Ids of attributes. WORTH isn't part of GROUP_ATTRS but is added to each piece by itself.
 */
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, CRIT, TOUGH, WORTH] = [1, 2, 3, 4, 5, 7, 8, 184];

/** What a star of the plainest piece of each group gives. */
const GROUP_ATTRS: readonly (readonly Pair[])[] = [
  [
    [ATTACK, 30],
    [DEFENCE, 12],
  ],
  [
    [LIFE, 420],
    [TOUGH, 10],
  ],
  [
    [ATTACK, 30],
    [CRIT, 12],
  ],
  [
    [LIFE, 420],
    [DEFENCE, 12],
  ],
  [
    [HIT, 14],
    [PIERCE, 12],
  ],
  [
    [LIFE, 360],
    [CRIT, 12],
  ],
  [
    [ATTACK, 26],
    [HIT, 12],
  ],
  [
    [ATTACK, 26],
    [PIERCE, 12],
  ],
  [
    [LIFE, 480],
    [ATTACK, 20],
  ],
  [
    [PIERCE, 14],
    [CRIT, 14],
  ],
  [
    [DEFENCE, 16],
    [TOUGH, 14],
  ],
  [
    [ATTACK, 38],
    [LIFE, 480],
  ],
];

/** The rarer a piece, the stronger it is and the fewer copies a star takes. */
const byQuality: Readonly<Record<number, { strength: number; copies: number; worth: number }>> = {
  4: { strength: 1, copies: 3, worth: 300 },
  5: { strength: 2, copies: 2, worth: 1000 },
  6: { strength: 4.5, copies: 1, worth: 4500 },
};
/**
 * Marks the lowest quality of the pieces, which gates can drop, and is also the base from which
 * foundIn counts up.
 */
const COMMON = 4;
/**
 * A quality missing from byQuality still gets a row, with plain strength, one copy per star and no
 * worth.
 */
const rankOf = ({ id }: Collectible) => byQuality[qualityOf(id)] ?? { strength: 1, copies: 1, worth: 0 };
const STACK = 999;

const rows = collectibles.map((thing, sort) => {
  const { id, group } = thing;
  const { strength, copies, worth } = rankOf(thing);
  // Groups count from 1; an unknown one leaves just WORTH. For group 1 at quality 6 the attack is
  // 30 * 4.5 = 135 and the defence 54. The values above are even and give whole numbers, but an
  // odd one such as 13 would give 58.5, which rounding makes 59.
  const attrs = [
    ...(GROUP_ATTRS[group - 1] ?? []).map(([attrId, value]): Pair => [attrId, Math.round(value * strength)]),
    [WORTH, worth] as const,
  ];
  // The group's name goes on its first piece in the order of collectibles and the rest get an
  // empty one, so a new piece put in front takes the name over. A star is paid for with copies of
  // the piece itself, and fighting counts WORTH too.
  return {
    collectionId: id,
    group,
    groupName: collectibles.find((each) => each.group === group) === thing ? groupNames[group - 1] : "",
    items: [id, copies],
    attrs,
    fighting: scoreOf(attrs),
    sort,
    tips: qualityOf(id) === COMMON ? "闯关、鉴宝、商城可得" : "鉴宝、商城可得",
  };
});

// ---- treasure boxes

const AWARD = kinds[1];
/**
 * Kinds are compared by identity below, so kindOf has to return the very objects of kinds; copies
 * of them would match neither branch and bring no boxes.
 */
const PECULIAR = kinds[2];
const GATES = 5;
const GATES_OF_SINGLE = 12;

/** Awards fill a box every few gates; peculiar pieces bring a single rich one, which has to be claimed to count on. */
const effects: Content["function_effect"] = collectibles.flatMap((thing) => {
  const kind = kindOf(thing.group);
  const { strength } = rankOf(thing);
  // Strength 4.5 makes this 90,000 copper and 45 bound ingots.
  const plain: Pair[] = [
    [COPPER, 20_000 * strength],
    [BOUND_INGOT, 10 * strength],
  ];
  const row = { funcId: kind?.effectFuncId ?? 0, id: thing.id };
  if (kind === AWARD) {
    const words = [`每通过${GATES}关积攒1个秘宝宝箱`, "通关进度"];
    return [{ ...row, boxMode: 1, words, step: GATES, goal: GATES, awards: plain }];
  }
  // Pieces of the remaining kinds, or of none, get no box.
  if (kind !== PECULIAR) return [];
  const words = [`每通过${GATES_OF_SINGLE}关开启1次稀世宝箱`, "通关进度"];
  // Appraisal points come just from these single boxes: 60, 120 or 270 by quality.
  const awards: Pair[] = [...plain, [APPRAISAL_POINTS, 60 * strength]];
  return [{ ...row, boxMode: 2, words, step: GATES_OF_SINGLE, goal: GATES_OF_SINGLE, awards }];
});

// ---- appraisals

const STEPS = Array.from({ length: 30 }, () => 1);
/**
 * The order sets the rarity: the first relic yields pieces of quality 4, the second of 5 and the
 * third of 6. A fourth would look for quality 7, and if there were no such pieces its reward would
 * be empty.
 */
const RELICS: readonly (readonly [
  hours: number,
  points: number,
  finds: readonly (readonly [id: number, name: string, icon: Material["icon"], desc: string])[],
])[] = [
  [
    1,
    60,
    [
      [11630001, "蒙尘陶匣", "ore", "墓道里拾得的陶匣，泥封尚在。"],
      [11630002, "锈蚀铜函", "chest", "铜绿封死了函口，摇之有声。"],
    ],
  ],
  [
    3,
    200,
    [
      [11640001, "封蜡漆盒", "gift", "朱漆如新，蜡封上印着陌生的族徽。"],
      [11640002, "缠丝玉匣", "jade", "金丝缠绕的玉匣，内里透出微光。"],
    ],
  ],
  [8, 600, [[11650001, "九宫秘匣", "furnace", "九重机括环环相扣，所藏必非凡物。"]]],
];
/** What is found is as rare as what it was found in. */
const foundIn = (key: number): Pair[] =>
  collectibles.flatMap((thing) => (qualityOf(thing.id) === COMMON + key ? [[thing.id, rankOf(thing).copies]] : []));

/**
 * The last level has nothing to pay for, so its items are empty. The others ask 120 points times
 * their level, 5,400 in all from level 1 to 10.
 */
const LEVELS = 10;

/**
 * Just the first find of the first two relics carries eatenBy, with thirty steps of one each; the
 * other finds go without it.
 */
const supplies = materials([
  {
    id: APPRAISAL_POINTS,
    name: "鉴宝心得",
    icon: "book",
    desc: "每次鉴定古物都有所得，用于提升鉴宝等级。",
    ware: null,
    getWays: [500],
  },
  ...RELICS.flatMap(([, , finds], key) =>
    finds.map(([id, name, icon, desc], place) => ({
      id,
      name,
      icon,
      desc: `${desc}可放入鉴宝台鉴定。`,
      ...(place === 0 && key < 2 ? { eatenBy: { 901455: STEPS } } : {}),
    })),
  ),
]);

/**
 * These items are built by hand and don't pass through materials, which is why the default export
 * has to add them, and their prices, on its own.
 */
const pieces = collectibles.map(({ id, name, group }) => ({
  id,
  name,
  desc: `可激活藏品「${name}」，激活后可用于升星。`,
  stack: STACK,
  icon: `${id}`,
  quality: qualityOf(id),
  params: [id],
  funcId: kindOf(group)?.funcId,
  getWays: [500],
  mallId: id,
}));

/** The gates bring the common pieces of a kind that is open. */
const fromGates = collectibles.flatMap((thing) => {
  const funcId = kindOf(thing.group)?.funcId;
  const { copies } = rankOf(thing);
  // STEPS lends just its length here: a common piece asks for 3 copies, so the row holds thirty
  // times 3. A piece whose kind has no funcId is left out.
  return funcId && qualityOf(thing.id) === COMMON ? [{ funcId, itemId: thing.id, steps: STEPS.map(() => copies) }] : [];
});

/**
 * The lists named after the spread of supplies replace those inside it, so each has to repeat the
 * rows of supplies; without that the relics and points would lose their items, prices or drops.
 */
export default {
  ...opens({ 386: { more: 2, uiName: "btn_cangpin.png" }, 397: {}, 901453: {}, 901455: {}, 39610: {} }),
  ...supplies,
  item_material: [...supplies.item_material, ...pieces],
  mall: [
    ...supplies.mall,
    ...collectibles.map((thing) =>
      sold(thing.id, shopAsks.collectible[qualityOf(thing.id)] ?? priceOf(qualityOf(thing.id))),
    ),
  ],
  gate_supply: [...supplies.gate_supply, ...fromGates],
  exterior: collectibles.map(({ id, shape, name }) => ({
    id,
    name,
    quality: qualityOf(id),
    rarity: qualityOf(id),
    type: ExteriorType.Collection,
    icon: `collection_${shape}`,
    path: `skin/collection_${shape}`,
  })),
  collection_skin: rows,
  function_effect: effects,
  collection_identify: RELICS.map(([hours, points, finds], before) => ({
    key: before + 1,
    items: finds.map(([id]) => id),
    hours,
    points,
    reward: foundIn(before),
  })),
  collection_identify_level: Array.from({ length: LEVELS }, (_, before) => ({
    level: before + 1,
    items: before + 1 < LEVELS ? [[APPRAISAL_POINTS, 120 * (before + 1)] as const] : [],
  })),
  blend: [{ id: 400070, note: "获得后立即激活的外观道具", numbers: [15450005, 15550005] }],
} satisfies Content;
