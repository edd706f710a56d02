import { BOUND_INGOT, CLAN_CONTRIBUTION, COPPER, INGOT, LADDER_HONOUR } from "../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, STRENGTHENING_STONE } from "./plan/economy";

type Item = readonly [itemId: number, count: number];

export const clanItems = { wheelToken: 18641804, copyTime: 18641805, speedUpCard: 18641806 } as const;

/** What the nine-door clan gives its members. */
export const clanBrings = {
  /** The cells of its wheel, with their weights. */
  wheel: [
    [[COPPER, 50_000], 200],
    [[LADDER_HONOUR, 20], 180],
    [[STRENGTHENING_STONE, 10], 170],
    [[CLAN_CONTRIBUTION, 30], 150],
    [[REFINING_STONE, 5], 110],
    [[BOUND_INGOT, 50], 80],
    [[CHOSEN_GEM, 2], 50],
    [[LADDER_HONOUR, 100], 36],
    [[INGOT, 50], 12],
    [[BURIED_CHEST, 1], 6],
  ] as readonly (readonly [Item, weight: number])[],
  blessing: [BURIED_CHEST, 2] as Item,
  /** A treasure box, from plain to precious. */
  box: (quality: number): Item[] => [
    [CLAN_CONTRIBUTION, 10 + 10 * quality],
    [COPPER, 30_000 * quality],
    [REFINING_STONE, 2 * quality],
    quality >= 3 ? [CHOSEN_GEM, quality - 2] : [clanItems.speedUpCard, 1],
  ],
  /** For the damage of a day at its boss, step by step. */
  damage: (clanLevel: number, step: number): Item[] => [
    [LADDER_HONOUR, 10 * step + 2 * clanLevel],
    [CLAN_CONTRIBUTION, 10 * step],
    step % 2 === 0 ? [clanItems.copyTime, 1] : [clanItems.wheelToken, 1],
    [COPPER, 20_000 * step],
  ],
  /** What the next level of a skill costs in contributions. */
  skillCosts: (level: number): number => 20 + 15 * level,
} as const;
