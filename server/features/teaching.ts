/*
 * Teaches active skills for items and adds the attributes of taught skills to the role's strength.
 * A request is checked and paid for before teach stores the level and tells the client; teach
 * itself checks nothing, so callers must have settled the right to the skill.
 */
import { getSkillIdByPureIdAndLv } from "../../src/modules/common/itemIds";
import { SkillActiveCfg } from "../../src/modules/config/SkillActiveCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { isLinked } from "../../src/modules/magicArt/arts";
import { learnSkill, skillChange, skillLearnt } from "../../src/modules/skill/messages";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { taught, taughtSkills, tellSkills } from "./skills";

/** Gives a role a skill, or another level of it. */
export function teach(player: Player, skillClass: number, level: number): void {
  // Stored first, because the messages below are meant to reflect the new level.
  taught(player)[skillClass] = level;
  player.send(skillChange, [skillClass, level]);
  if (isLinked(skillClass)) tellSkills(player);
  tellAttributes(player);
}

strengthens((player) =>
  taughtSkills(player).flatMap((skill) => SkillCfg.instance.getCfgClsByLV(...skill)?.tipAttrs ?? []),
);

answer(learnSkill, (player, [skillClass]) => {
  // The price stands in the row of the skill's first level: class 1411 is looked up as 14110001.
  const row = SkillActiveCfg.instance.getSkillById(getSkillIdByPureIdAndLv(skillClass, 1));
  const [itemId = 0, count = 0] = row?.cost ?? [];
  // A row without a cost gives a count of 0 and is refused, so no skill is handed out free by this
  // request.
  const mayLearn = row && count > 0 && isFunctionOpen(player, row.funcId) && !(skillClass in taught(player));
  // The items are taken only when all other conditions hold.
  const isPaid = mayLearn && spend(player, [[itemId, count]]);
  if (isPaid) teach(player, skillClass, 1);
  player.send(skillLearnt, [isPaid ? 0 : REFUSED]);
});
