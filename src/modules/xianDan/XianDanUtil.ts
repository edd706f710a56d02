import { numToUpperCase } from "../common/numbers";

/** What elixirs are called. */
export const XianDanUtil = {
  /** The kinds of pills, in the order of their tabs. */
  names: ["气血", "破军", "金刚"],
  /** The kinds of tonics, each with the word that counts it. */
  tonics: [
    ["药剂", "瓶"],
    ["血清", "瓶"],
    ["美食", "份"],
  ],
  /** "" for plain elixirs. */
  grade(itemId: number): string {
    const grade = Math.floor((itemId % 1000) / 100);
    return grade > 0 ? numToUpperCase(grade) : "";
  },
} as const;
