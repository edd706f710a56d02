import { askSkills, skills } from "../../src/modules/skill/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { growth } from "./player";

const NORMAL_ATTACK = 9001;
/** A role learns these by itself: [class, from this level]. */
const LEARNT = [
  [1010, 3],
  [1020, 8],
] as const;
const LEVELS_PER_STEP = 5;

/** What features have taught: levels by class. */
export const taught = rolePart("skills", (): Record<number, number> => ({}));

export const taughtSkills = (player: Player): (readonly [skillClass: number, level: number])[] =>
  Object.entries(taught(player)).map(([skillClass, level]) => [Number(skillClass), level]);

/** What a role knows; its own skills grow with it. */
export function skillsOf(player: Player): (readonly [skillClass: number, level: number])[] {
  const { level } = growth(player);
  const learnt = LEARNT.filter(([, from]) => level >= from);
  return [
    [NORMAL_ATTACK, 1],
    ...learnt.map(([id, from]) => [id, Math.min(20, 1 + Math.floor((level - from) / LEVELS_PER_STEP))] as const),
    ...taughtSkills(player),
  ];
}

export const tellSkills = (player: Player): void => player.send(skills, [skillsOf(player), [], 0]);

answer(askSkills, tellSkills);
