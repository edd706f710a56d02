/*
 * Raises arts for currency, one level at a time or all in turn, and turns known arts into
 * attributes. Both messages go through raise, which checks, takes the payment, stores the level
 * and tells the client. Levels are written to the trained part but read through artsOf. Science
 * arts strengthen the player directly, while linked ones count only in the skill power that is
 * installed here for the skills module.
 */
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { SkillTrainCfg } from "../../src/modules/config/SkillTrainCfg";
import { artCap, highestArt } from "../../src/modules/magicArt/artCap";
import { isKnowledge, isLinked, isScience } from "../../src/modules/magicArt/arts";
import * as messages from "../../src/modules/magicArt/messages";
import { SKILL_CURRENCY } from "../../src/modules/player/currencies";
import { skillChange } from "../../src/modules/skill/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens } from "./attributes";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { pay } from "./purse";
import { artsOf, skillPower, skillsOf, taught, trained } from "./skills";

const SECRET_ARTS = 15;
/**
 * Rows of training costs are keyed by art times this plus level, so art 1010 at level 3 is
 * 10100003.
 */
const CLASS = 10_000;
const SHORT = 12803;
const HIGHEST = 19001;

const notice = rolePart("artsNotice", () => ({ isSeen: false }));

veteran((player) => {
  Object.assign(trained(player), { 1010: 20, 1020: 14, 1030: 9, 1040: 6 });
  for (const art of [1011, 1012, 1021]) taught(player)[art] = 1;
});

/** What an art gives for being known; the attributes of linked ones count with all skills that were taught. */
const scienceAttrs = (player: Player): AttrPair[] =>
  artsOf(player).flatMap(([art, level]) =>
    isScience(art) ? (SkillCfg.instance.getCfgClsByLV(art, level)?.tipAttrs ?? []) : [],
  );
strengthens(scienceAttrs);

// Linked arts are looked up among all skills, science ones among the arts only.
skillPower.of = (player) =>
  fightOf([
    ...scienceAttrs(player),
    ...skillsOf(player).flatMap(([art, level]) =>
      isLinked(art) ? (SkillCfg.instance.getCfgClsByLV(art, level)?.tipAttrs ?? []) : [],
    ),
  ]);

onEntry((player) => {
  // Only who has seen the notice before is told so on entry.
  if (notice(player).isSeen) player.send(messages.noticeKnown, [0]);
});
answer(messages.noticeSeen, (player) => {
  notice(player).isSeen = true;
  player.send(messages.noticeKnown, [0]);
});

/** Raises an art by a level, if the player can pay it. */
function raise(player: Player, art: number): number {
  // An art the player does not have counts as level 0 and is refused below.
  const [, level = 0] = artsOf(player).find(([known]) => known === art) ?? [];
  if (!isKnowledge(art) || level === 0 || !isFunctionOpen(player, SECRET_ARTS)) return REFUSED;
  // At the cap of his rebirth a player is refused, unless the level is also the highest there is,
  // which has a code of its own.
  if (level >= artCap(growth(player).rebirth)) return level >= highestArt() ? HIGHEST : REFUSED;
  // The price belongs to the level he has now, not to the one he gets.
  const cost = SkillTrainCfg.instance.getKnowledgeCfgById(art * CLASS + level)?.cost ?? 0;
  // Payment is the last check, so a refusal costs nothing and a level is stored only once it is
  // paid.
  if (!pay(player, [[SKILL_CURRENCY, cost]])) return SHORT;
  trained(player)[art] = level + 1;
  player.send(skillChange, [art, level + 1]);
  return 0;
}

answer(messages.raiseArt, (player, [art]) => player.send(messages.artRaised, [raise(player, art)]));

/** The lowest art first, again and again. */
answer(messages.raiseAllArts, (player) => {
  let [raised, code] = [0, 0];
  while (code === 0) {
    // Read again in each round, since the raise before may have changed which art is lowest or
    // brought one to its cap.
    const levels = artsOf(player).filter(([art, level]) => isKnowledge(art) && level < artCap(growth(player).rebirth));
    const [lowest] = levels.sort((a, b) => a[1] - b[1]);
    // Every art is at its cap; `code` stays 0, so this ends as a success if anything was raised.
    if (!lowest) break;
    // The loop ends because each round either raises a level towards the cap or returns a code
    // other than 0.
    code = raise(player, lowest[0]);
    if (code === 0) raised++;
  }
  // After at least one raise the code of the last try is told: 0 if the caps were reached, SHORT
  // if the currency ran out. If nothing was raised it is TOO_POOR, whatever ended the loop.
  player.send(messages.allArtsRaised, [raised > 0 ? code : TOO_POOR]);
});
