import { knowledgeArts, scienceArts } from "../../src/modules/magicArt/arts";
import { askSkills, skills } from "../../src/modules/skill/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { growth } from "./player";

const NORMAL_ATTACK = 9001;

type Skill = readonly [skillClass: number, level: number];

/** What features have taught: levels by class. */
export const taught = rolePart("skills", (): Record<number, number> => ({}));

export const taughtSkills = (player: Player): Skill[] =>
  Object.entries(taught(player)).map(([skillClass, level]) => [Number(skillClass), level]);

/** How far the role's own arts are trained. */
export const trained = rolePart("arts", (): Record<number, number> => ({}));

/** The arts that come by themselves with the role's level. */
export function artsOf(player: Player): Skill[] {
  const { level } = growth(player);
  return [...knowledgeArts, ...scienceArts]
    .filter(([, from]) => level >= from)
    .map(([art]) => [art, trained(player)[art] ?? 1]);
}

/** What a role knows. */
export const skillsOf = (player: Player): Skill[] => [[NORMAL_ATTACK, 1], ...artsOf(player), ...taughtSkills(player)];

/** Features that know how strong some of the skills make the role. */
export const skillPower = { of: (_player: Player): number => 0 };

export const tellSkills = (player: Player): void => player.send(skills, [skillsOf(player), [], skillPower.of(player)]);

answer(askSkills, tellSkills);
