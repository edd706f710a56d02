import { COFFIN_CHARM } from "../../src/modules/bossDungeon/bossItems";
import { BOUND_INGOT, COPPER, LADDER_HONOUR } from "../../src/modules/player/currencies";

type Item = readonly [itemId: number, count: number];

export const STRENGTHENING_STONE = 10120001;
export const CHOSEN_GEM = 31850001;
const COPPER_BAG = 20130001;

/** What a title is bought and raised with. */
export const titleItem = (titleId: number): number => 14_840_000 + titleId;

export const SCROLL_OF_WISDOM = 20230001;
export const REFINING_STONE = 10240001;

/**
 * What the open systems eat comes from gates too. A system that opens brings the price of its first steps; then the
 * systems take turns: a few with each gate, the longest without first, with the price of a step for every so many gates.
 */
export const supply = { firstSteps: 3, systemsPerGate: 6, gatesPerStep: 3 } as const;

/** However many systems are open, this share of those that wait has its turn with each gate. */
export const supplyShare = 1 / 6;

/** What a trial pays at a player's level: copper for a rat, inner breath for a gate, star glow for a blood soul. */
export const trialPays = {
  rat: (level: number): number => 150 + 15 * level,
  gate: (level: number): number => 50 + 10 * level,
  soul: (level: number): number => 100 + 10 * level,
} as const;

/** What each trial brings besides. */
const trialBonuses: Readonly<Record<number, number>> = {
  2051: STRENGTHENING_STONE,
  2061: SCROLL_OF_WISDOM,
  2391: REFINING_STONE,
};

export const trialBonus = (mapId: number): number => trialBonuses[mapId] ?? STRENGTHENING_STONE;

/** So many of it. */
export const trialBonusAt = (level: number): number => Math.ceil(level / 10);

/** What comes with the announcement of a system that opens at a level or gate. */
export const giftAt = (level: number): Item[] => [
  [COPPER, 1000 * level],
  [BOUND_INGOT, 10 + level],
];

interface Price {
  readonly price: readonly [currency: number, amount: number];
  /** So many a day. */
  readonly daily?: number;
  /** It wakes a look, and stands among its like in the shop. */
  readonly isLook?: boolean;
}

/** What the shop asks for a material, by its quality. Good ones are few, so that ingots don't buy everything at once. */
const prices: Readonly<Record<number, Price>> = {
  1: { price: [COPPER, 200] },
  2: { price: [COPPER, 500] },
  3: { price: [BOUND_INGOT, 5] },
  4: { price: [BOUND_INGOT, 10] },
  5: { price: [BOUND_INGOT, 25], daily: 50 },
  6: { price: [BOUND_INGOT, 60], daily: 20 },
};

export const priceOf = (quality: number): Price => prices[quality] ?? { price: [BOUND_INGOT, 150], daily: 5 };

const forIngots = (amount: number, daily?: number): Price => ({
  price: [BOUND_INGOT, amount],
  ...(daily === undefined ? {} : { daily }),
});

const forLook = (amount: number, daily?: number): Price => ({ ...forIngots(amount, daily), isLook: true });

/** What the shop asks for things with a price of their own. */
export const shopAsks = {
  gem: forIngots(30),
  rebirthPill: forIngots(80, 5),
  /** An item that wakes a look, by the look's rank. */
  look: { 3: forLook(60, 10), 4: forLook(180, 10), 5: forLook(480, 3) },
  lookRank: forIngots(2),
  lookRefining: forIngots(4),
  /** Fills a whole star. */
  lookAdvancer: forIngots(120, 1),
  /** Items that wake the looks of a growth line, in their order; ingots. */
  growthLooks: [60, 60, 160, 160, 360, 360],
  /** An item that wakes a spirit, by its quality. */
  spirit: { 4: forLook(180, 10), 5: forLook(480, 3), 6: forLook(980, 1) },
  /** A piece of the collection, by its quality. */
  collectible: { 4: forIngots(40, 0), 5: forIngots(120, 5), 6: forIngots(500, 1) } as Readonly<Record<number, Price>>,
  secretArtNotes: forIngots(10),
  /** Brings a child of a couple, by its quality; the best can't be bought. */
  child: { 3: forLook(60, 10), 4: forLook(150, 10), 5: forLook(400, 3), 6: forLook(900, 1) },
  childPetal: forIngots(4),
  childCharm: forIngots(180, 2),
  /** Wakes a look of a couple's ring, by its quality. */
  ringLook: {
    3: forLook(60, 10),
    4: forLook(150, 10),
    5: forLook(400, 3),
    6: forLook(900, 1),
    7: forLook(1800, 1),
  },
} as const;

export const GOLD_TICKET = 20730005;
export const ESSENCE_TICKET = 20730006;
export const BLOOD_TICKET = 20730011;
export const BURIED_CHEST = 31950001;
export const RUNE = 71030001;

const PAY_MATERIALS = [STRENGTHENING_STONE, REFINING_STONE, SCROLL_OF_WISDOM, CHOSEN_GEM, BURIED_CHEST] as const;

/** How many of each a yuan is worth. */
const PER_YUAN = [2, 0.5, 1, 0.1, 0.05] as const;

/** What comes on top for a payment worth so many yuan; the turn chooses the materials. */
export function payBrings(yuan: number, turn = 0): Item[] {
  const some = (step: number): Item => {
    const kind = (turn + step) % PAY_MATERIALS.length;
    return [PAY_MATERIALS[kind] ?? STRENGTHENING_STONE, Math.max(1, Math.round(yuan * (PER_YUAN[kind] ?? 1)))];
  };
  return [[BOUND_INGOT, Math.max(5, Math.round(yuan * 3))], [COPPER, Math.round(3000 * yuan)], some(0), some(2)];
}

/** What a paid VIP level brings each day. */
export const dayOfVip = (level: number): Item[] => [
  [BOUND_INGOT, 20 + 10 * level],
  [COPPER, 20_000 * level],
  [STRENGTHENING_STONE, 4 * level],
  ...(level >= 5 ? [[CHOSEN_GEM, Math.floor(level / 4)] as const] : []),
];

/** What may lie in the coffins that fall from the sky, by the level of who opens them. */
export const treasureBrings = {
  partner: (level: number): Item[] => [
    [BOUND_INGOT, 10 + Math.floor(level / 5)],
    [SCROLL_OF_WISDOM, 2 + Math.floor(level / 15)],
    [COPPER, 1500 * level],
    [CHOSEN_GEM, 1],
  ],
  pet: (level: number): Item[] => [
    [REFINING_STONE, 1 + Math.floor(level / 15)],
    [STRENGTHENING_STONE, 3 + Math.floor(level / 6)],
    [COPPER, 2000 * level],
    [COPPER_BAG, 1],
  ],
} as const;

/** What bosses leave, by the level of those whom they are a match for. */
export const bossBrings = {
  /** To everybody who has helped. */
  field: (level: number): Item[] => [
    [COPPER, 3000 * level],
    [STRENGTHENING_STONE, 4 + Math.floor(level / 4)],
    [REFINING_STONE, 1 + Math.floor(level / 12)],
    [COFFIN_CHARM, 1],
  ],
  cross: (level: number): Item[] => [
    [COPPER, 5000 * level],
    [REFINING_STONE, 2 + Math.floor(level / 10)],
  ],
  crossKill: (level: number): Item[] => [[BOUND_INGOT, 2 * level]],
  /** By place in the ranking of damage, the best first. */
  crossRank: (level: number, place: number): Item[] => [
    [BOUND_INGOT, Math.round((4 * level) / place)],
    [CHOSEN_GEM, Math.max(1, 4 - place)],
  ],
  /** To its owner, into the coffin. */
  home: (level: number): Item[] => [
    [CHOSEN_GEM, 1 + Math.floor(level / 30)],
    [REFINING_STONE, 3 + Math.floor(level / 8)],
    [COPPER_BAG, Math.floor(level / 10)],
  ],
  /** To its owner. */
  lair: (level: number): Item[] => [
    [BURIED_CHEST, 1],
    [CHOSEN_GEM, 1 + Math.floor(level / 20)],
    [REFINING_STONE, Math.floor(level / 5)],
  ],
  dream: (level: number): Item[] => [
    [SCROLL_OF_WISDOM, Math.floor(level / 4)],
    [REFINING_STONE, Math.floor(level / 8)],
  ],
} as const;

/** What the estate pays: for its daily tasks, its grades of activity, and whatever turns up there. */
export const estateBrings = {
  task: (place: number): Item[] => [[place % 2 === 0 ? COPPER : BOUND_INGOT, place % 2 === 0 ? 30_000 : 15]],
  activity: (grade: number): Item[] => [
    [BOUND_INGOT, 15 * grade],
    [COPPER, 20_000 * grade],
  ],
  /** By the level of its feng shui. */
  event: (fengShui: number): Item[] => [
    [COPPER, 10_000 + 4000 * fengShui],
    [REFINING_STONE, 1 + Math.floor(fengShui / 3)],
  ],
} as const;

/** The plainest of the first kind. Kinds count on by 1, grades by 100. */
export const FIRST_ELIXIR = 13740031;

/** A keepsake of each secretary; twenty win her heart. */
export const keepsakes = [14540001, 14540002, 14540003] as const;

/** What the best of all servers win in the ranking of a festival. */
export const festivalBrings = {
  rank: (tier: number): Item[] => [
    [BURIED_CHEST, Math.max(1, 6 - tier)],
    [CHOSEN_GEM, Math.max(1, 5 - tier)],
    [BOUND_INGOT, 1000 - 200 * tier],
  ],
} as const;

/** What guilds ask of their members; founding and renaming cost ingots. */
export const guildAsks = {
  founding: 500,
  /** One more hunt. */
  hunt: 30,
  renaming: 200,
  /** Experience that lifts a guild to its next level. */
  level: (level: number): number => 600 * level ** 2,
} as const;

/** What members get for what they do for their guild. */
export const guildBrings = {
  donation: (id: number): Item[] => [
    [STRENGTHENING_STONE, [1, 3, 2, 30][id - 1] ?? 1],
    [SCROLL_OF_WISDOM, [1, 2, 1, 10][id - 1] ?? 1],
  ],
  task: (place: number): Item[] => [[STRENGTHENING_STONE, 4 + place]],
  week: (step: number): Item[] => [
    [BOUND_INGOT, 60 * step],
    [CHOSEN_GEM, step],
    [COPPER_BAG, 2 * step],
  ],
  level: (level: number): Item[] => [
    [BOUND_INGOT, 40 * level],
    [CHOSEN_GEM, Math.ceil(level / 3)],
  ],
  donations: (step: number): Item[] => [
    [BOUND_INGOT, 20 * step],
    [REFINING_STONE, 3 * step],
  ],
} as const;

/** What the arena pays by its bands of ranks, the first for the best: for duels, every evening, and for new best ranks. */
export function arenaBrings(band: number) {
  const bonuses = [10, 8, 6, 4, 3, 2, 1, 0.5, 0.2, 0.1, 0.05, 0.01];
  return {
    win: [
      [LADDER_HONOUR, 36 - 2 * band],
      [COPPER, 80_000 - 5000 * band],
    ] as const,
    lose: [
      [LADDER_HONOUR, 18 - band],
      [COPPER, 40_000 - 2500 * band],
    ] as const,
    day: [
      [LADDER_HONOUR, 330 - 25 * band],
      [COPPER, 650_000 - 50_000 * band],
    ] as const,
    bonus: bonuses[band - 1] ?? 0,
  };
}

/** What the honour of duels buys: the item, its price, and how many a day. */
export const honourBuys = [
  [BURIED_CHEST, 240, 2],
  [CHOSEN_GEM, 120, 5],
  [REFINING_STONE, 20, 20],
  [SCROLL_OF_WISDOM, 12, 20],
  [STRENGTHENING_STONE, 6, 50],
] as const;

/** What the hunt of a guild brings each hunter, by its level or step. */
export const huntBrings = {
  run: (level: number): Item[] => [
    [COPPER, 20_000 * level],
    [STRENGTHENING_STONE, 6 + 2 * level],
    [SCROLL_OF_WISDOM, 2 + level],
  ],
  box: (level: number): Item[] => [
    [BOUND_INGOT, 15 + 5 * level],
    [REFINING_STONE, 2 + level],
  ],
  times: (step: number): Item[] => [
    [BOUND_INGOT, 10 * step],
    [COPPER_BAG, step],
  ],
  hit: (step: number): Item[] => [
    [BOUND_INGOT, 20 * step],
    [CHOSEN_GEM, step],
  ],
} as const;

/** What the league of guilds brings each member who fights, and each member of a guild that comes far. */
export const leagueBrings = {
  match: [
    [BOUND_INGOT, 60],
    [COPPER_BAG, 3],
    [STRENGTHENING_STONE, 20],
  ] satisfies Item[],
  place: (rank: number): Item[] => [
    [BOUND_INGOT, Math.round(800 / rank)],
    [CHOSEN_GEM, Math.round(16 / rank)],
    [REFINING_STONE, Math.round(80 / rank)],
  ],
} as const;

/** What the first pass of a level of a mini-game brings. No bags: they would open over the result. */
export function miniGameBrings(level: number): Item[] {
  return [
    [COPPER, 5000 * level],
    [STRENGTHENING_STONE, 5 + 5 * level],
    [BOUND_INGOT, 10 * level],
  ];
}
