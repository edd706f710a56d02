import { COFFIN_CHARM, STAMINA_PILL } from "../../src/modules/bossDungeon/bossItems";
import { CHARM, DEW, KNOT, PETAL } from "../../src/modules/marriage/items";
import { BOUND_INGOT, COPPER, EXPERIENCE, LADDER_HONOUR } from "../../src/modules/player/currencies";
import { RUNE_SHARD } from "./runes";

type Item = readonly [itemId: number, count: number];

const STRENGTHENING_STONE = 10120001;
const CHOSEN_GEM = 31850001;
const COPPER_BAG = 20130001;
/** Titles that whoever passes chapters gets, and can raise with more of the same. */
const CHAPTER_TITLES = [101, 102, 105];
/** What a title is bought and raised with. */
export const titleItem = (titleId: number): number => 14_840_000 + titleId;
const SCROLL_OF_WISDOM = 20230001;
const REFINING_STONE = 10240001;

/** What a gate brings everybody who passes it. A piece of equipment comes on top. */
export const gateBrings = (gate: number): Item[] => [
  [EXPERIENCE, Math.round(30 + 14 * gate ** 1.9)],
  [COPPER, 800 + 200 * gate],
  [STRENGTHENING_STONE, 1 + Math.floor(gate / 10)],
];
export const fifthGateBrings = (gate: number): Item[] => [[BOUND_INGOT, 20 + 2 * gate]];
export const chapterBrings = (chapter: number): Item[] => [
  [BOUND_INGOT, 50 * chapter],
  [CHOSEN_GEM, 1],
  [titleItem(CHAPTER_TITLES[chapter % CHAPTER_TITLES.length] ?? 101), 1],
];

/**
 * What the open systems eat comes from gates too. A system that opens brings the price of its first steps; then the
 * systems take turns: a few with each gate, the longest without first, with the price of a step for every so many gates.
 */
export const supply = { firstSteps: 3, systemsPerGate: 6, gatesPerStep: 3 } as const;
/** However many systems are open, this share of those that wait has its turn with each gate. */
export const supplyShare = 1 / 6;

/** What a task of the story brings, by its place in the story. */
export const taskBrings = (place: number): Item[] => [
  [EXPERIENCE, 40 + 30 * place ** 2],
  [COPPER, 1000 + 500 * place],
  [STRENGTHENING_STONE, 2 + place],
  ...(place % 3 === 2 ? [[BOUND_INGOT, 10 + 5 * place] as const] : []),
];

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

/** What a role earns in an hour on the field without a hand being lifted, by the gate that waits for it. */
export const idleIncomeAt = (gate: number): { readonly exp: number; readonly copper: number } => ({
  exp: 600 + 60 * Math.round(gate ** 1.5),
  copper: 6000 + 600 * gate,
});

const GOLD_TICKET = 20730005;
const ESSENCE_TICKET = 20730006;
const BLOOD_TICKET = 20730011;
const BURIED_CHEST = 31950001;
const [BOOST_CHARM, SECRET_SHARD] = [18240006, 18240007];
const RUNE = 71030001;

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

/** What each floor of a ladder brings, and what waits on some of them. */
export const towerBrings = {
  floor: (floor: number): Item[] => [
    [COPPER, 2000 + 500 * floor],
    [STRENGTHENING_STONE, 3 + Math.floor(floor / 5)],
    [EXPERIENCE, Math.round(100 + 10 * floor ** 1.8)],
  ],
  fifth: (floor: number): Item[] => [[[GOLD_TICKET, ESSENCE_TICKET, BLOOD_TICKET][(floor / 5) % 3] ?? GOLD_TICKET, 1]],
  tenth: (floor: number): Item[] => [[floor % 20 === 0 ? BURIED_CHEST : CHOSEN_GEM, Math.ceil(floor / 20)]],
} as const;

export const runeTowerBrings = {
  floor: (floor: number): Item[] => [
    [SCROLL_OF_WISDOM, 2 + Math.floor(floor / 6)],
    [COPPER, 3000 + 600 * floor],
    [RUNE_SHARD, 1 + Math.floor(floor / 5)],
  ],
  /** The daily award of who has come to this floor. */
  day: (floor: number): Item[] => [
    [BOUND_INGOT, 20 + floor],
    [SCROLL_OF_WISDOM, 2 + Math.floor(floor / 10)],
  ],
  /** The eight prizes of a round of the dial, clockwise. */
  dial: (round: number): Item[] => [
    [RUNE, 1],
    [COPPER, 50_000 * round],
    [SCROLL_OF_WISDOM, 10 * round],
    [BOUND_INGOT, 100 * round],
    [RUNE_SHARD, 5 * round],
    [STRENGTHENING_STONE, 30 * round],
    [REFINING_STONE, 5 * round],
    [CHOSEN_GEM, round],
  ],
} as const;

export const partnerTrialBrings = {
  level: (level: number): Item[] => [
    [BOUND_INGOT, 5 + level],
    [COPPER, 3000 + 500 * level],
  ],
  group: (group: number): Item[] => [
    [BOUND_INGOT, 200 * group],
    [REFINING_STONE, 10 * group],
    [CHOSEN_GEM, group],
  ],
} as const;

export const demonsBring = {
  stage: (stage: number): Item[] => [
    [COPPER, 100_000 * stage],
    [REFINING_STONE, 2 + stage],
  ],
  award: (stage: number): Item[] => [
    [BOUND_INGOT, 100 * stage],
    [BURIED_CHEST, stage],
  ],
} as const;

/** What bosses leave that one meets alone, by the level of those whom they are a match for. */
export const soloBossBrings = {
  personal: (level: number): Item[] => [
    [CHOSEN_GEM, 1 + Math.floor(level / 30)],
    [STRENGTHENING_STONE, 2 + Math.floor(level / 4)],
    [COPPER, 2000 * level],
    level < 50 ? [BOUND_INGOT, level] : [STAMINA_PILL, 1],
  ],
  story: (level: number): Item[] => [
    [SCROLL_OF_WISDOM, Math.floor(level / 5)],
    [REFINING_STONE, Math.floor(level / 10)],
    [COPPER, 2500 * level],
  ],
} as const;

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

/** What the spirit of an artefact gives whoever has stood up to it; `essence` is what feeds artefacts. */
export const artefactSpiritBrings = (tier: number, essence: number): Item[] => [
  [essence, 4 + 2 * tier],
  [BOUND_INGOT, 10 * tier],
  [COPPER, 40_000 * tier],
];

/** What each boss of the sky eye leaves, by difficulty. */
export const skyEyeBrings = (difficulty: number): Item[] => [
  [REFINING_STONE, 2 * difficulty],
  [CHOSEN_GEM, difficulty],
  [STRENGTHENING_STONE, 10 * difficulty],
  [COPPER, 50_000 * difficulty],
  [BOUND_INGOT, 30 * difficulty],
];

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

/** What a rank brings: once for reaching it, and every day to who holds it. Ranks are counted from 1. */
export const rankBrings = {
  reached: (rank: number): Item =>
    [
      [BURIED_CHEST, Math.ceil(rank / 4)] as const,
      [keepsakes[Math.floor(rank / 4) % keepsakes.length] ?? keepsakes[0], 5] as const,
      [CHOSEN_GEM, Math.ceil(rank / 4)] as const,
      [BOUND_INGOT, 50 * rank] as const,
    ][(rank - 1) % 4] ?? [BOUND_INGOT, 50 * rank],
  day: (rank: number): Item[] => [
    [COPPER, 20_000 + 10_000 * rank],
    [BOUND_INGOT, 10 + 5 * rank],
  ],
} as const;

/** What cultivation brings: with every level, and each day for the points of that day. */
export const cultivationBrings = {
  level: (level: number): Item[] => [
    [BOUND_INGOT, 30 + 10 * level],
    level % 3 === 0 ? [keepsakes[(level / 3) % keepsakes.length] ?? keepsakes[0], 2] : [REFINING_STONE, 2 + level],
  ],
  day: (era: number, step: number): Item[] => [
    [step % 2 === 0 ? BOUND_INGOT : COPPER, (step % 2 === 0 ? 15 : 20_000) * step * (era + 1)],
    // Another elixir for each step, better ones for who has been reborn.
    [FIRST_ELIXIR + step + 100 * Math.min(2, era), 2],
  ],
} as const;

/** What the first kill of a boss is worth: to a player, to his whole server, and to who was the first there. */
export const firstKillBrings = {
  own: (level: number): Item[] => [
    [BOUND_INGOT, 3 * level],
    [CHOSEN_GEM, 1],
  ],
  server: (level: number): Item[] => [
    [BOUND_INGOT, level],
    [REFINING_STONE, Math.floor(level / 10)],
    [COPPER, 2000 * level],
  ],
  killer: (level: number): Item[] => [[BURIED_CHEST, 1 + Math.floor(level / 40)]],
} as const;

/** What the bronze tree bears when it reaches a level. */
export const treeBrings = (level: number): Item[] => [
  [BOUND_INGOT, 50 * level],
  level % 3 === 0 ? [BURIED_CHEST, level / 3] : [CHOSEN_GEM, level],
];

/** What the tower of teams brings: with each floor, for the goals of a week, and to those who lead. */
export const teamTombBrings = {
  floor: (floor: number): Item[] => [
    [COPPER, 4000 + 1000 * floor],
    [REFINING_STONE, 1 + Math.floor(floor / 6)],
  ],
  goal: (step: number): Item[] => [
    [BOUND_INGOT, 60 * step],
    [CHOSEN_GEM, step],
  ],
  rank: (tier: number): Item[] => [[BURIED_CHEST, Math.max(1, 6 - tier)]],
  shown: [
    [BURIED_CHEST, 1],
    [CHOSEN_GEM, 1],
    [REFINING_STONE, 1],
    [COPPER, 5000],
  ] as const,
} as const;

/** What the bronze mirror gives to those who come out of it. */
export const mirrorBrings = {
  /** In all, for having come so far. */
  wave: (wave: number, iron: number): Item[] => [
    [iron, wave],
    [COPPER, 30_000 * wave],
    [REFINING_STONE, wave],
    ...(wave >= 5 ? ([[CHOSEN_GEM, Math.floor(wave / 5)]] as const) : []),
  ],
  /** Of a zone that the player has backed. */
  backed: [
    [BOUND_INGOT, 50],
    [COPPER, 50_000],
  ] as Item[],
  rank: (tier: number): Item[] => [
    [BURIED_CHEST, Math.max(1, 6 - tier)],
    [BOUND_INGOT, 600 - 100 * tier],
  ],
  top: [
    [BURIED_CHEST, 1],
    [CHOSEN_GEM, 2],
    [BOUND_INGOT, 300],
  ] as const,
} as const;

/** What the last blow at a boss brings that belongs to somebody else. */
export const lastHitBrings = (level: number): Item[] => [
  [COPPER, 1000 * level],
  [BOUND_INGOT, level],
];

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

/** What couples get for a task of the day, and for each step of what they do together all their life. */
export const coupleTaskBrings = (place: number): Item[] => [[KNOT, 2 + place], place % 2 === 0 ? [PETAL, 2] : [DEW, 5]];
export const forLifeBrings = (step: number): Item[] => [
  [PETAL, 10 * step],
  [DEW, 30 * step],
  [KNOT, 20 * step],
];

/** What couples win together: in a fight with others, from the boxes along their wins, as the best of a week. */
export const sparringBrings = {
  fight: [
    [KNOT, 3],
    [COPPER, 20_000],
  ] as Item[],
  box: (step: number): Item[] => [
    [PETAL, 2 * step],
    [DEW, 10 * step],
    [BOUND_INGOT, 40 * step],
  ],
  rank: (tier: number): Item[] => [
    [CHARM, Math.max(1, 5 - tier)],
    [KNOT, 100 - 20 * tier],
  ],
} as const;

/** What is left of a boss of a couple's trial when the share of its life is taken; the tier counts these shares. */
export const coupleTrialBrings = (level: number, tier: number): Item[] => [
  [DEW, (4 + 2 * level) * tier],
  [KNOT, (1 + level) * tier],
];

/** What the levels of the couples' pass bring: to everybody, and to who has activated it. */
export const couplePassBrings = {
  normal: (level: number): Item =>
    level % 10 === 0
      ? [CHARM, 1]
      : ([[PETAL, 2] as const, [DEW, 10] as const, [KNOT, 5] as const][level % 3] ?? [DEW, 10]),
  extra: (level: number): Item =>
    level % 10 === 0
      ? [CHARM, 2]
      : level % 5 === 0
        ? [PETAL, 15]
        : ([[DEW, 30] as const, [PETAL, 5] as const, [BOUND_INGOT, 60] as const][level % 3] ?? [DEW, 30]),
} as const;

/** What the six paths bring. */
export const sixPathsBring = {
  /** Lords of the battlefield, who can be fought as often as they rise. */
  local: (level: number): Item[] => [
    [COPPER, 1500 * level],
    [STRENGTHENING_STONE, Math.floor(level / 8)],
  ],
  boss: (level: number, might: number): Item[] => [
    [REFINING_STONE, Math.floor((level * might) / 900)],
    [CHOSEN_GEM, might > 100 ? 3 : 1],
    [COPPER, 60 * level * might],
    [SCROLL_OF_WISDOM, Math.floor(might / 12)],
  ],
  /** To who has done most damage to a general. */
  first: [[BURIED_CHEST, 1]] as Item[],
  /** One of them may lie in an urn. */
  gathered: [
    [COPPER, 30_000],
    [STRENGTHENING_STONE, 5],
    [BOOST_CHARM, 1],
  ] as Item[],
  /** Each sect thanks in its own way. */
  cheer: (sect: number): Item[] => [
    [SECRET_SHARD, 3],
    [BOUND_INGOT, 30],
    [[REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE][sect % 3] ?? REFINING_STONE, sect % 3 === 2 ? 20 : 6],
  ],
} as const;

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
