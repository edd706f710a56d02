import { getSkillIdByPureIdAndLv } from "../../src/modules/common/itemIds";
import { SkillActiveCfg } from "../../src/modules/config/SkillActiveCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { askSkills, learnSkill, skillChange, skillLearnt, skills } from "../../src/modules/skill/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const NORMAL_ATTACK = 9001;
/** A role learns these by itself: [class, from this level]. */
const LEARNT = [
  [1010, 3],
  [1020, 8],
] as const;
const LEVELS_PER_STEP = 5;
const REFUSED = 10001;

/** What features have taught: levels by class. */
const taught = rolePart("skills", (): Record<number, number> => ({}));

const taughtOf = (player: Player): (readonly [skillClass: number, level: number])[] =>
  Object.entries(taught(player)).map(([skillClass, level]) => [Number(skillClass), level]);

/** What a role knows; its own skills grow with it. */
export function skillsOf(player: Player): (readonly [skillClass: number, level: number])[] {
  const { level } = growth(player);
  const learnt = LEARNT.filter(([, from]) => level >= from);
  return [
    [NORMAL_ATTACK, 1],
    ...learnt.map(([id, from]) => [id, Math.min(20, 1 + Math.floor((level - from) / LEVELS_PER_STEP))] as const),
    ...taughtOf(player),
  ];
}

export const tellSkills = (player: Player): void => player.send(skills, [skillsOf(player), [], 0]);

/** Gives a skill, or another level of it. */
export function teach(player: Player, skillClass: number, level: number): void {
  taught(player)[skillClass] = level;
  player.send(skillChange, [skillClass, level]);
  tellAttributes(player);
}

strengthens((player) =>
  taughtOf(player).flatMap(([skillClass, level]) => SkillCfg.instance.getCfgClsByLV(skillClass, level)?.tipAttrs ?? []),
);

answer(askSkills, tellSkills);

answer(learnSkill, (player, [skillClass]) => {
  const row = SkillActiveCfg.instance.getSkillById(getSkillIdByPureIdAndLv(skillClass, 1));
  const [itemId = 0, count = 0] = row?.cost ?? [];
  const mayLearn = row && count > 0 && isFunctionOpen(player, row.funcId) && !(skillClass in taught(player));
  const isPaid = mayLearn && spend(player, [[itemId, count]]);
  if (isPaid) teach(player, skillClass, 1);
  player.send(skillLearnt, [isPaid ? 0 : REFUSED]);
});
