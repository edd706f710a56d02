/*
 * Generates all tables of the spirit companion from the `spirits` list and a few compact ones:
 * awakening tasks, ranks, skins with stars, refining, talents, god souls, artefacts with their
 * trials, and the circle of four. Small id functions such as `tokenOf`, `artOf` and `trialMap` are
 * the joints: the table that defines a thing and those that refer to it call the same function, so
 * change an id scheme only there. `eaten` describes what these systems consume, and its numbers
 * have to be kept in step with the costs by hand.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { attributeNames, gaining } from "../attributes";
import { copyMonster } from "../copyMonster";
import { shopAsks } from "../plan/economy";
import { type Material, materials, sold } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import { artefactOf, rankSpirits, type Spirit, spirits, TRANSFORMATION } from "../spirits";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the spirit of an artefact gives whoever has stood up to it; `essence` is what feeds artefacts. */
const artefactSpiritBrings = (tier: number, essence: number): Item[] => [
  [essence, 4 + 2 * tier],
  [BOUND_INGOT, 10 * tier],
  [COPPER, 40_000 * tier],
];

/** The spirit companion: what wakes it, its ranks and looks, what they learn, and the artefacts. */

type Pair = readonly [id: number, value: number];

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, CRIT, TOUGH, WORTH] = [1, 2, 3, 4, 5, 7, 8, 184];
/**
 * Skill ids are class × 10000 + level or rank, so this factor separates one skill from the next.
 * `tokenOf` uses it to place the quality digit, and `psychic_refine` to make a type from a
 * spirit's id.
 */
const CLASS = 10_000;
const [PASSIVE, ACTIVE] = [1, 2];
const upTo = (last: number): number[] => Array.from({ length: last }, (_, i) => i + 1);
/**
 * Has one entry more than `last`: `from0(30)` runs from 0 to 30 and gives 31 rows.
 */
const from0 = (last: number): number[] => [0, ...upTo(last)];
/**
 * Scales every value, rounds it and keeps it at 1 or more, so a small share never vanishes: 8 ×
 * 1.8 = 14.4 becomes 14. Ids are left as they are.
 */
const times = (attrs: readonly Pair[], factor: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.max(1, Math.round(value * factor))]);

/** A skill that only makes strong. */
const passive = (id: number, name: string, icon: string, tipAttrs: readonly Pair[]) => ({
  id,
  name,
  icon,
  kind: PASSIVE,
  skillType: PASSIVE,
  ...gaining(tipAttrs),
});

// ---- what wakes it

/** A task that counts days. */
const DAYS = 206;
const tasks: readonly (readonly [describe: string, award: Pair])[] = [
  ["初入古墓，魂灯微明", [BOUND_INGOT, 50]],
  ["以血为契，唤其真名", [COPPER, 100_000]],
  ["灵犀相通，共历生死", [BOUND_INGOT, 100]],
  ["魂灯大盛，通灵觉醒", [BOUND_INGOT, 200]],
];

// ---- what it becomes in a fight

const BURSTS = [7, 8];

// ---- ranks

const [JADE, STONE, SOUL, ORIGIN, ESSENCE] = [16740001, 16740011, 16740021, 16750022, 16750031];
const RANK_STARS = 30;
const STARS_OF_RANK = 10;
const GAIN = 10;
/**
 * Jade used per press, one more with each full rank: star 0 takes 1, star 25 takes 3 and star 30
 * takes 4.
 */
const pressOf = (star: number): number => 1 + Math.floor(star / STARS_OF_RANK);
/**
 * Presses needed for a star. At star 25 these are 6 + 12 = 18, which at 3 jade each makes 54 jade
 * and a blessing of 54 × 10 = 540. The jade entry in `eaten` uses the same product, but stops at
 * star 29 because nothing follows the last star.
 */
const pressesOf = (star: number): number => 6 + Math.floor(star / 2);
const ranked: readonly Pair[] = [
  [ATTACK, 26],
  [LIFE, 340],
  [PIERCE, 10],
];
/**
 * Handed out in order at full ranks: star 10 brings the first and star 20 the second. At star 0
 * the slice is (-1, 0) and at star 30 it is (2, 3), both empty, so those rows carry no skill.
 */
const rankSkills = [
  passive(25100001, "灵契", "lingshi", [[ATTACK, 420]]),
  passive(25110001, "魂佑", "hushen", [[LIFE, 6800]]),
];
/** A look stands a star before its rank: reaching that star still shows the one before it. */
const rankLookAt = (star: number): number =>
  (star === 0 ? rankSpirits[0].id : (star + 1) % STARS_OF_RANK === 0 && rankSpirits[(star + 1) / STARS_OF_RANK]?.id) ||
  0;

// ---- looks

const STARS = 10;
/** What each star takes of the spirit's item; none for the one that is won by awakening. */
const COSTS = [1, 1, 2, 2, 3, 0, 4, 5, 6, 8];
/**
 * Finds the awakening star by the single 0 in `COSTS`, here star 5, where fragments are asked for
 * instead of tokens. Keep exactly one 0: without it the result is -1 and no star awakens, and a
 * second one would be a star that costs nothing. Star 10 lies past the end of `COSTS` and so has
 * no items either.
 */
const AWAKENING = COSTS.indexOf(0);
/**
 * Id, name, icon, quality and count. The awakening asks by quality and count, not by id: 4 of
 * quality 3 and 2 of quality 4.
 */
const FRAGMENTS = [
  [16430091, "灵兽残魂", "crystal", 3, 4],
  [16440092, "神灵残魄", "bloodstone", 4, 2],
] as const;
/**
 * Factor by a spirit's quality, used for skins, god souls, origin skills and artefacts alike. A
 * new quality needs an entry here and in `WORTHS`.
 */
const STRENGTHS = { 4: 1, 5: 1.8, 6: 3 } as const;
const WORTHS = { 4: 1200, 5: 4500, 6: 9000 } as const;
const given: readonly Pair[] = [
  [ATTACK, 70],
  [LIFE, 900],
  [DEFENCE, 30],
];
/** The star that unlocks what a spirit can do. */
const ART_FROM = 3;
/** The mightiest shows itself only to who has come far. */
const isLate = ({ quality }: Spirit): boolean => quality === 6;
const LATE = [[[1, 60]]];

/**
 * Quality 5 and an id ending in 2 give 16450002. Only the last digit of the id survives, so two
 * spirits of the same quality must not end alike.
 */
const tokenOf = ({ id, quality }: Spirit): number => 16_400_000 + quality * CLASS + (id % 10);
/**
 * The last digit picks the class, whatever the quality, so it has to differ between all spirits.
 * It must not be 0 either, since that id belongs to the transformation skill itself.
 */
const artOf = ({ id }: Spirit): number => (TRANSFORMATION.skill + (id % 10)) * CLASS + 1;
/**
 * `WORTH` is added after scaling, so it keeps the value from `WORTHS`. Quality 5 gives 126 attack,
 * 1620 life, 54 defence and a worth of 4500. The star plays no part, so every star row of a skin
 * carries the same attributes.
 */
const attrsOf = ({ quality }: Spirit): Pair[] => [...times(given, STRENGTHS[quality]), [WORTH, WORTHS[quality]]];

// ---- refining

const REFINES: readonly (readonly [name: string, icon: "ruby" | "emerald" | "sapphire", attr: Pair])[] = [
  ["淬灵石·锋", "ruby", [ATTACK, 6]],
  ["淬灵石·魄", "emerald", [LIFE, 70]],
  ["淬灵石·御", "sapphire", [DEFENCE, 3]],
];
/** How far each level goes, and the star that a skin needs for it. */
const CAPS = [
  [20, 1],
  [50, 3],
  [100, 5],
] as const;

// ---- talents

/** Row, column, the slot that has to be learnt before, and how far the talent goes. */
const TREE: readonly (readonly [
  row: number,
  column: number,
  before: number,
  levels: number,
  name: string,
  icon: string,
  attrs: readonly Pair[],
])[] = [
  [0, 1, 0, 3, "通灵", "heti", [[ATTACK, 120]]],
  [1, 1, 1, 5, "灵力", "lingshi", [[LIFE, 1400]]],
  [2, 0, 2, 4, "裂魂", "jianqi", [[PIERCE, 70]]],
  [2, 2, 2, 4, "护魂", "hushen", [[DEFENCE, 80]]],
  [3, 0, 3, 5, "追魂", "jiyu", [[CRIT, 70]]],
  [3, 2, 4, 5, "镇魂", "jinyi", [[TOUGH, 70]]],
  [4, 1, 2, 3, "万灵归一", "wanjun", [[ATTACK, 300]]],
];
const TALENT_CLASS = 2520;
/**
 * `place` counts from 0 while `slotId` is `place + 1`: the fifth talent at level 5 is 25240005.
 * The classes run from 2520 to 2526; an eleventh talent would reach 2530, where the origin skills
 * begin.
 */
const talentSkill = (place: number, level: number): number => (TALENT_CLASS + place) * CLASS + level;

// ---- god souls

const SOUL_LEVELS = 10;
/**
 * The position is the slot, and slot 0 is the origin, which has its own price and skills. The
 * other eight share one material, so a new origin must not be put anywhere but first.
 */
const SOULS: readonly (readonly [name: string, attr: Pair])[] = [
  ["灵魄本源", [ATTACK, 80]],
  ["天魄", [ATTACK, 24]],
  ["地魄", [LIFE, 320]],
  ["玄魄", [DEFENCE, 12]],
  ["锐魄", [PIERCE, 12]],
  ["明魄", [HIT, 12]],
  ["炎魄", [CRIT, 12]],
  ["岳魄", [TOUGH, 12]],
  ["命魄", [LIFE, 320]],
];
/**
 * These counts are mirrored in `eaten`: eight slots of ten levels make the 80 steps of 4, and the
 * origin's ten levels the 10 steps of 3. Change both together.
 */
const needsOf = (slot: number) =>
  slot === 0 ? { needCount: 3, costItemId: ORIGIN } : { needCount: 4, costItemId: SOUL };
/**
 * Levels of slot 0 at which the origin skill gains a rank; the position gives the rank, so level 7
 * brings rank 3.
 */
const ORIGIN_SKILLS = [1, 4, 7];
const SOUL_CLASS = 2530;
const originSkill = ({ id }: Spirit, rank: number): number => (SOUL_CLASS + (id % 10)) * CLASS + rank;
const ofOrigin: readonly Pair[] = [
  [ATTACK, 160],
  [LIFE, 2000],
];

// ---- artefacts and their trials

const ARTEFACT_LEVELS = 10;
const artefactAttrs: readonly Pair[] = [
  [ATTACK, 90],
  [LIFE, 1200],
  [DEFENCE, 8],
  [PIERCE, 8],
];
const TRIAL_TYPE = 59;
/** Every trial has a map of its own; they look alike. */
const FIRST_TRIAL = 2701;
/**
 * Each spirit owns a block of ten maps: the first starts at 2701, and the second spirit's third
 * tier is 2701 + 10 + 2 = 2713. Reordering `spirits` moves their maps, and more tiers widen the
 * blocks by themselves.
 */
const trialMap = (place: number, tier: number): number => FIRST_TRIAL + place * ARTEFACT_LEVELS + tier - 1;
/** For whom the first trial is a match, and what each tier adds. */
const [TRIAL_FROM, PER_TIER] = [50, 2.5];
const tiers = upTo(ARTEFACT_LEVELS);

const trials = spirits.flatMap((spirit, place) =>
  tiers.map((tier) => {
    // The list is treated as a ring. Adding its length before the remainder keeps the index from
    // going negative, so the first spirit's neighbour at -1 is the last one.
    const neighbour = (by: number): number => spirits[(place + by + spirits.length) % spirits.length]?.id ?? 0;
    // Only even tiers name the two neighbours; odd tiers leave both fields at 0.
    const minds = tier % 2 === 0;
    return {
      psyhic: spirit.id,
      level: tier,
      mapId: trialMap(place, tier),
      name: spirit.name,
      condition: tier,
      award: artefactSpiritBrings(tier, ESSENCE),
      psychic: minds ? neighbour(-1) : 0,
      psychicRes: minds ? neighbour(1) : 0,
    };
  }),
);
/**
 * One guardian for each trial, put on its map through the same `trialMap` call and therefore
 * always number 1 there. Strength rises from 52.5 at tier 1 to 75 at tier 10.
 */
const guardians = spirits.flatMap((spirit, place) =>
  tiers.map((tier) =>
    copyMonster(trialMap(place, tier), 1, spirit.id, {
      name: `${spirit.artefact}·器灵`,
      strength: TRIAL_FROM + PER_TIER * tier,
      isBoss: true,
      toughness: 0.7,
      lines: ["凡人，你配得上它吗？"],
    }),
  ),
);

// ---- the circle of four

const CIRCLE = 1;
/**
 * Star needed for each level of the circle, whose attributes are multiplied by that level: level 4
 * needs star 5 and gives 800 attack. Its members are the first four of `spirits`, so the order of
 * that list matters here too.
 */
const CIRCLE_STARS = [1, 2, 3, 5, 7, 9];
const circle: readonly Pair[] = [
  [ATTACK, 200],
  [LIFE, 2600],
  [DEFENCE, 90],
  [PIERCE, 80],
];

// ---- what it eats

const eaten: readonly Material[] = [
  {
    id: JADE,
    name: "通灵玉",
    icon: "jade",
    desc: "墓中温养千年的古玉，可与灵兽通心，用于通灵进阶。",
    eatenBy: { 316: from0(RANK_STARS - 1).map((star) => pressOf(star) * pressesOf(star)) },
  },
  ...REFINES.map(
    ([name, icon, [attrId]], kind): Material => ({
      id: STONE + kind,
      name,
      icon,
      desc: `融入灵体之中，永久提升${attributeNames[attrId]}。`,
      eatenBy: { 317: Array.from({ length: 40 }, () => 5) },
      ware: shopAsks.lookRefining,
    }),
  ),
  ...FRAGMENTS.map(
    ([id, name, icon, , count]): Material => ({
      id,
      name,
      icon,
      desc: "灵兽消散时遗落的魂魄，通灵觉醒时放入，可助其脱胎换骨。",
      eatenBy: { 317: Array.from({ length: 10 }, () => count) },
    }),
  ),
  {
    id: SOUL,
    name: "灵魄碎晶",
    icon: "amethyst",
    desc: "散落的灵魄凝成碎晶，可点亮灵魄星位。",
    eatenBy: { 3182: Array.from({ length: 80 }, () => 4) },
  },
  {
    id: ORIGIN,
    name: "本源魄珠",
    icon: "pearl",
    desc: "灵魄本源所化的宝珠，可提升灵魄本源。",
    eatenBy: { 3182: Array.from({ length: SOUL_LEVELS }, () => 3) },
  },
  {
    id: ESSENCE,
    name: "器灵精髓",
    icon: "coreRune",
    desc: "神器之灵散逸的精髓，与器灵切磋可得，用于提升神器。",
    eatenBy: { 3183: Array.from({ length: 2 * ARTEFACT_LEVELS }, () => 5) },
  },
];
/**
 * Brings whole tables of its own. The export spreads it before `item_material`, `mall` and
 * `gate_supply`, which then repeat its rows and add the spirits' tokens; spread after them, it
 * would replace them and the tokens would be lost.
 */
const supplies = materials(eaten);

/**
 * Looks and artefacts end up together in `exterior`, so their ids must not overlap.
 */
const looks = [...spirits, ...rankSpirits].map(({ id, name, quality }) => ({
  id,
  name,
  quality,
  path: `psychic/${id}`,
}));
const artefacts = spirits.map((spirit) => {
  const id = artefactOf(spirit);
  return { id, name: spirit.artefact, quality: spirit.quality, path: `skin/artefact_${id}` };
});

/**
 * The first spirit is special: its token is the gift of function 314, and `gate_supply` hands out
 * the tokens for its stars by `COSTS`. In `psychic_talent` the level asked of the earlier talent
 * follows the own level but stops at 3, because the first slot goes no further; a talent with
 * nothing before it asks for 0.
 */
export default {
  ...opens({
    314: { more: 2, uiName: "btn_tongling.png", gift: spirits.slice(0, 1).map((first) => [tokenOf(first), 1]) },
    315: {},
    316: {},
    317: {},
    16888: {},
    3181: {},
    3182: {},
    3183: {},
  }),
  psychic_task: tasks.map(([describe, award], i) => ({
    id: i + 1,
    describe,
    type: DAYS,
    condition: [1],
    award: [award],
  })),
  psychic_rank: from0(RANK_STARS).map((star) => ({
    star,
    blessing: pressOf(star) * pressesOf(star) * GAIN,
    items: [JADE, pressOf(star), GAIN],
    skill: star % STARS_OF_RANK === 0 ? rankSkills.slice(star / 10 - 1, star / 10).map(({ id }) => id) : [],
    showId: rankLookAt(star),
    attrs: times(ranked, (star + 1) * (1 + star / 40)),
  })),
  psychic_skin: spirits.flatMap((spirit) =>
    from0(STARS).map((star) => ({
      group: spirit.group,
      showId: spirit.id,
      star,
      quality: spirit.quality,
      modelId: spirit.id,
      items: COSTS[star] ? [tokenOf(spirit), COSTS[star]] : [],
      awake: star === AWAKENING ? FRAGMENTS.map(([, , , quality, count]) => [quality, count] as const) : [],
      rewards: star === AWAKENING ? [[BOUND_INGOT, 300] as const, [ESSENCE, 10] as const] : [],
      condtion: isLate(spirit) ? LATE : [],
      fighting: scoreOf(attrsOf(spirit)),
      attrs: attrsOf(spirit),
      skillIDList: [artOf(spirit), ART_FROM],
    })),
  ),
  psychic_refine: spirits.flatMap(({ id }) =>
    REFINES.flatMap(([, , attr], kind) =>
      CAPS.map(([blessing, humanLevel], before) => ({
        type: id * CLASS + kind + 1,
        level: before + 1,
        blessing,
        humanLevel,
        items: [STONE + kind, 1],
        attrs: [attr],
      })),
    ),
  ),
  psychic_talent: TREE.flatMap(([row, column, reqId, levels], place) =>
    upTo(levels).map((level) => ({
      slotId: place + 1,
      level,
      groupType: 1,
      row,
      column,
      reqId,
      reqLevel: reqId > 0 ? Math.min(level, 3) : 0,
      skill: [talentSkill(place, level)],
      costPoint: level,
      type: 1 + (place % 2),
    })),
  ),
  psychic_god_soul: spirits.flatMap(({ id, group, quality }) =>
    SOULS.map(([name, attr], slot) => ({
      crestId: id,
      slot,
      groupType: group,
      name,
      level: SOUL_LEVELS,
      ...needsOf(slot),
      attrs: times([attr], STRENGTHS[quality]),
    })),
  ),
  psychic_god_soul_skill: spirits.flatMap((spirit) =>
    ORIGIN_SKILLS.map((level, i) => ({ crestId: spirit.id, slot: 0, level, skill: [originSkill(spirit, i + 1)] })),
  ),
  psychic_artifact: spirits.map((spirit) => {
    // Computed once so that `fighting` is scored from exactly the attributes in the row. A quality
    // 6 artefact has 90 × 3 = 270 attack.
    const attrs = times(artefactAttrs, STRENGTHS[spirit.quality]);
    return {
      showId: artefactOf(spirit),
      psyhic: spirit.id,
      levelLimit: ARTEFACT_LEVELS,
      items: [ESSENCE, 5],
      attrs,
      fighting: scoreOf(attrs),
      pos: [370, 416, 0.92],
    };
  }),
  scene_psychic_artifact: trials,
  psychic_formation: CIRCLE_STARS.map((needStar, before) => ({
    id: CIRCLE,
    level: before + 1,
    needStar,
    occ: spirits.slice(0, 4).map(({ id }) => id),
    attrs: times(circle, before + 1),
  })),
  scene: trials.map(({ mapId, name }) => ({
    id: mapId,
    name: `${name}·切磋`,
    res: 1006,
    type: TRIAL_TYPE,
    music: "scene_tomb",
  })),
  monster: guardians.flatMap(({ monster }) => monster),
  monster_res: guardians.flatMap((rows) => rows.monster_res),
  exterior: [...looks, ...artefacts].map((look) => ({
    ...look,
    rarity: look.quality,
    type: ExteriorType.Psychic,
    icon: `${look.id}`,
  })),
  skill: [
    {
      id: TRANSFORMATION.skill * CLASS + 1,
      name: "通灵变身",
      icon: "tongling",
      kind: ACTIVE,
      skillType: 1,
      skillCondition: [1],
      cd: 1000,
      damage: 500,
      spread: 260,
      des: `与灵兽合而为一，化身出世，震退四周之敌。化身期间攻击提升${TRANSFORMATION.share}%。`,
    },
    ...spirits.map((spirit) => {
      // `share` is used both as the row's damage and in its description, so the text cannot drift
      // from the number. The skin rows refer to this skill by the same `artOf` id.
      const [name, icon, story, share] = spirit.art;
      return {
        id: artOf(spirit),
        name,
        icon,
        kind: PASSIVE,
        skillType: PASSIVE,
        damage: share,
        des: `${story}化身${spirit.name}期间，攻击额外提升<span style='color:#2be45c'>${share}%</span>。`,
      };
    }),
    ...rankSkills,
    ...TREE.flatMap(([, , , levels, name, icon, attrs], place) =>
      upTo(levels).map((level) => passive(talentSkill(place, level), name, icon, times(attrs, level))),
    ),
    ...spirits.flatMap((spirit) =>
      ORIGIN_SKILLS.map((_, i) => {
        // Rank and quality multiply: rank 3 of a quality 5 spirit has the factor 3 × 1.8 = 5.4,
        // hence 864 attack and 10800 life.
        const attrs = times(ofOrigin, (i + 1) * STRENGTHS[spirit.quality]);
        return passive(originSkill(spirit, i + 1), `${spirit.name}·本源`, spirit.art[1], attrs);
      }),
    ),
  ],
  skill_effect: [
    {
      id: TRANSFORMATION.skill * CLASS,
      action: 1,
      effects: BURSTS,
      lifeKind: 1,
      shakeChance: 100,
      shakeStrength: 8,
      shake_data: [400, 75],
    },
  ],
  ...supplies,
  item_material: [
    ...supplies.item_material,
    ...spirits.map((spirit) => ({
      id: tokenOf(spirit),
      name: spirit.token,
      icon: `${spirit.id}`,
      quality: spirit.quality,
      stack: 999,
      desc: `可唤醒「${spirit.name}」，唤醒后用来升星。`,
      params: [spirit.id],
      getWays: [500],
      mallId: tokenOf(spirit),
      funcId: 317,
    })),
  ],
  mall: [...supplies.mall, ...spirits.map((spirit) => sold(tokenOf(spirit), shopAsks.spirit[spirit.quality]))],
  // Gates bring the first spirit's stars.
  gate_supply: [
    ...supplies.gate_supply,
    ...spirits.slice(0, 1).map((first) => ({ funcId: 317, itemId: tokenOf(first), steps: COSTS })),
  ],
  blend: [
    { id: 63009, note: "通灵幻化页签", texts: ["1#灵兽", "2#神灵"] },
    { id: 901602, note: "重置通灵天赋的花费", numbers: [BOUND_INGOT, 200] },
  ],
} satisfies Content;
