import type { Content } from "../table";

const LEVELS = 300;
const SPEED = 171;

/** A level takes more than the one before, and from the hour on when gates take longer, more yet. */
const expOf = (level: number): number => {
  const late = Math.max(0, level - 23);
  return Math.round((40 + 20 * level ** 1.9 * (1 + 0.36 * late ** 0.58)) / 10) * 10;
};

export default {
  human: Array.from({ length: LEVELS }, (_, before) => {
    const level = before + 1;
    const attack = 20 + 6 * before;
    const life = 500 + 90 * before;
    const defence = 8 + 3 * before;
    return {
      aiId: 1,
      level,
      exp: expOf(level),
      attrs: [
        [1, attack],
        [2, life],
        [3, defence],
        [SPEED, 300],
      ],
    };
  }),
} satisfies Content;
