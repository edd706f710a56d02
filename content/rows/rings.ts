/*
 * Builds all rows for the ring of couples: the sixty stars of the ring itself, its skills, the
 * looks it can take and the refining of those looks. Names, looks and token ids come from the
 * shared rings module, and each part is computed from a few small tables of costs and factors. The
 * same costs also go into gate_supply and eatenBy, so that supply follows a change of price. The
 * last step joins the parts with what materials returns.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { DEW } from "../../src/modules/marriage/items";
import { passiveSkills } from "../passiveSkills";
import { shopAsks } from "../plan/economy";
import { materials, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import { FIRST_STAGE, type RingLook, ringStages, rings, ringToken } from "../rings";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [id: number, value: number];

const RING = 401;
const LOOKS = 404;
const [ATTACK, LIFE, DEFENCE, CRIT, WORTH] = [1, 2, 3, 7, 184];
/**
 * A skill's id is its class times this plus its rank: the first rank of RANK_CLASS is 24210001.
 * bless and rankSkills both build it and must agree.
 */
const CLASS = 10_000;
const RANK_CLASS = 2421;
const TAUGHT_CLASS = 2425;

// ---- the ring itself

const MANUAL = 17840106;
const STARS = 60;
const OF_STAGE = 10;
/**
 * One offering uses dewOf(star) dew and adds this much blessing. Star 0 needs 100 / 10 = 10
 * offerings of one dew; star 59 needs 69 offerings of six, 414 dew, and eatenBy reckons the same
 * way.
 */
const GAIN = 10;
const stars = Array.from({ length: STARS }, (_, star) => star);
const blessingOf = (star: number): number => 100 + 10 * star;
const dewOf = (star: number): number => 1 + Math.floor(star / OF_STAGE);

/**
 * Rounds to whole numbers but never below 1, so a small factor cannot wipe out an attribute.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.max(1, Math.round(value * factor))]);

/** From the second stage on each brings a rank of the skill. The look of a stage stands a star before it. */
const bless = stars.map((star) => {
  // Only the first star of a stage has one; the others get -1. Star 0 is stage 0 and brings no
  // skill, while stars 10 to 50 bring ranks 1 to 5, for which rankSkills needs a stage name each.
  const stage = star % OF_STAGE === 0 ? star / OF_STAGE : -1;
  // Star 0 has look 0, star 9 look 1 and star 19 look 2. Star 59 comes to look 6, which the check
  // against ringStages drops to showId 0 if there are only six names.
  const look = star === 0 ? 0 : star % OF_STAGE === OF_STAGE - 1 ? (star + 1) / OF_STAGE : -1;
  return {
    star,
    expValue: blessingOf(star),
    items: [DEW, dewOf(star), GAIN],
    skill: stage > 0 ? [RANK_CLASS * CLASS + stage] : [],
    showId: look >= 0 && look < ringStages.length ? FIRST_STAGE + look : 0,
    attrs: times(
      [
        [ATTACK, 12],
        [LIFE, 160],
        [DEFENCE, 5],
      ],
      (star + 1) * (0.4 + 0.1 * dewOf(star)),
    ),
  };
});

const rankSkills = ringStages.slice(1).map((_, before) => {
  // Both the description and the attribute multiply this by 20, so they stay equal: 60 critical
  // for the first rank, 120 for the second.
  const value = 3 * (before + 1);
  return {
    id: RANK_CLASS * CLASS + before + 1,
    name: "同心",
    icon: "huxin",
    kind: 1,
    skillType: 1,
    des: `两心相印，暴击提升${20 * value}。`,
    tipAttrs: [[CRIT, 20 * value] as const],
  };
});

const taught = passiveSkills(
  RING,
  TAUGHT_CLASS,
  [MANUAL, 5],
  [
    ["执子之手", "hushen", [[LIFE, 1400, "生命"]]],
    ["与子偕老", "jinyi", [[DEFENCE, 100, "防御"]]],
    [
      "情比金坚",
      "duanyu",
      [
        [ATTACK, 170, "攻击"],
        [CRIT, 60, "暴击"],
      ],
    ],
  ],
);

// ---- its looks

const LEVEL_COSTS = [1, 1, 2, 3, 5];
/**
 * Indexed by the quality of a look without a fallback. A new quality needs an entry here, in
 * WORTHS and in the prices of shopAsks.ringLook.
 */
const STRENGTHS = { 3: 1, 4: 2, 5: 3.6, 6: 6, 7: 10 } as const;
const WORTHS = { 3: 300, 4: 900, 5: 2600, 6: 6000, 7: 12_000 } as const;

/**
 * Grows in a straight line with the level. Quality 5 at level 2 has the factor 7.2: attack 130,
 * life 1728, defence 58 and worth 5200.
 */
const attrsAt = ({ quality }: RingLook, level: number): Pair[] => [
  ...times(
    [
      [ATTACK, 18],
      [LIFE, 240],
      [DEFENCE, 8],
    ],
    STRENGTHS[quality] * level,
  ),
  [WORTH, WORTHS[quality] * level],
];

/**
 * The 0 in front adds a row for the look not yet owned, so there is one row more than there are
 * costs.
 */
const looks = rings.flatMap((ring) =>
  [0, ...LEVEL_COSTS].map((_, level) => {
    const attrs = level > 0 ? attrsAt(ring, level) : [];
    // The price of leaving this level: level 0 asks one token, level 4 asks five, and level 5
    // finds no entry and gets an empty list. A look takes 12 tokens in all.
    const cost = LEVEL_COSTS[level];
    return {
      showId: ring.id,
      modelId: ring.id,
      level,
      group: ring.quality,
      quality: ring.quality,
      attrs,
      fighting: scoreOf(attrs),
      items: cost ? [ringToken(ring), cost] : [],
    };
  }),
);

/** The same stones refine the looks of all things that are worn. */
const STONES = [11340001, 11340002, 11340003] as const;
/**
 * Stands in the order of STONES: the first stone adds attack, the second life, the third defence.
 */
const REFINED: readonly Pair[] = [
  [ATTACK, 2],
  [LIFE, 24],
  [DEFENCE, 1],
];
/** The blessing that each level takes, and the level of the ring that it needs to go on. */
const REFINES = [
  [0, 1],
  [20, 2],
  [60, 4],
  [120, 5],
] as const;

const refines = rings.flatMap(({ id: showId }) =>
  STONES.flatMap((stone, kind) =>
    REFINES.map(([blessing, ringLevel], level) => ({
      showId,
      type: kind + 1,
      level,
      blessing,
      ringLevel,
      items: [stone, 1],
      attrs: [REFINED[kind] ?? [ATTACK, 1]],
    })),
  ),
);

/**
 * Its item_material, mall and gate_supply are spread once more in the export, because the lists
 * written there replace those of the same name.
 */
const stuff = materials([
  {
    id: DEW,
    name: "同心露",
    icon: "elixir",
    desc: "七夕夜里两人同接的露水，用于为缘戒祈福。",
    eatenBy: { [RING]: stars.map((star) => (blessingOf(star) / GAIN) * dewOf(star)) },
    ware: shopAsks.lookRank,
  },
  {
    id: MANUAL,
    name: "连理诗笺",
    icon: "scroll",
    desc: "写满两个人的诗，用于领悟缘戒技能。",
    eatenBy: { [RING]: [5, 10, 15] },
  },
]);

/**
 * The token shares its id with its icon and its mall entry, and its params name the look it
 * belongs to.
 */
const tokens = rings.map((ring) => ({
  id: ringToken(ring),
  name: ring.name,
  desc: `可激活缘戒幻化「${ring.name}」，激活后用来升星。`,
  stack: 999,
  icon: `${ringToken(ring)}`,
  quality: ring.quality,
  params: [ring.id],
  getWays: [500],
  mallId: ringToken(ring),
  funcId: LOOKS,
}));

/**
 * Undefined if there are no looks, which is why gate_supply tests it. Only this look's token is
 * supplied there.
 */
const [first] = rings;

/** The ring of couples. */
export default {
  ...opens({ [RING]: {}, [LOOKS]: {} }),
  ...stuff,
  marriage_ring_bless: bless,
  marriage_ring_skin: looks,
  marriage_ring_refine: refines,
  exterior: [
    ...ringStages.map((name, stage) => ({
      id: FIRST_STAGE + stage,
      name,
      quality: 2 + stage,
      type: ExteriorType.Ring,
      path: `ring/stage_${stage + 1}`,
    })),
    ...rings.map((ring) => ({
      id: ring.id,
      name: ring.name,
      quality: ring.quality,
      rarity: ring.quality,
      type: ExteriorType.Ring,
      icon: `${ringToken(ring)}`,
      path: `ring/${ring.look}`,
    })),
  ],
  item_material: [...stuff.item_material, ...tokens],
  mall: [...stuff.mall, ...rings.map((ring) => sold(ringToken(ring), shopAsks.ringLook[ring.quality]))],
  gate_supply: [
    ...stuff.gate_supply,
    ...(first ? [{ funcId: LOOKS, itemId: ringToken(first), steps: LEVEL_COSTS }] : []),
    ...STONES.map((itemId) => ({ funcId: LOOKS, itemId, steps: Array.from({ length: 30 }, () => 5) })),
  ],
  skill: [...rankSkills, ...taught.skill],
  skill_active: taught.skill_active,
  blend: [{ id: 63008, note: "幻戒品级页签", texts: ["3#珍品", "4#极品", "5#绝品", "6#仙品", "7#绝版"] }],
} satisfies Content;
