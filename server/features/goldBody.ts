/*
 * Keeps for each player the refinement levels of the bodies and the rise of the invincible one,
 * and turns both into attributes. The requests to refine and to rise check the tables and the
 * function first, change the stored part and then go through tellChange, which sends the new state
 * and the new attributes. Refining earlier bodies opens later ones, and enough refined bodies
 * permit a rise.
 */
import { calcAttr } from "../../src/modules/common/AttrUtil";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { GoldBodyRefineCfg } from "../../src/modules/config/GoldBodyRefineCfg";
import { BODY_NAMES, OPENS_NEXT } from "../../src/modules/goldBody/bodies";
import * as messages from "../../src/modules/goldBody/messages";
import { STAR_GLOW } from "../../src/modules/player/currencies";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { isFunctionOpen } from "./functions";
import { pay } from "./purse";

const GOLD_BODY = 901020;

/** The level of each body, and that of the invincible one. */
const bodies = rolePart("goldBody", () => ({ levels: [] as number[], rise: 0 }));

veteran((player) => Object.assign(bodies(player), { levels: [25, 12, 9, 0], rise: 1 }));

const levelOf = (player: Player, type: number): number => bodies(player).levels[type] ?? 0;
/**
 * The first body is open from the start; another opens once the one before it has reached
 * OPENS_NEXT.
 */
const isOpen = (player: Player, type: number): boolean =>
  type in BODY_NAMES && (type === 0 || levelOf(player, type - 1) >= OPENS_NEXT);

function refinedAttrs(player: Player): AttrPair[] {
  const cfg = GoldBodyRefineCfg.instance;
  return BODY_NAMES.flatMap((_, type) => {
    const level = levelOf(player, type);
    if (!isOpen(player, type)) return [];
    // Bonuses add up: with thresholds 5, 10 and 15, a body at level 12 gets the first two.
    const bonuses = [...(cfg.getLevelBuff(type) ?? [])].filter(([at]) => level >= at).flatMap(([, bonus]) => bonus);
    return [...(cfg.getCfgByTypeAndLv(type, level)?.attrs ?? []), ...bonuses];
  });
}

const attrsOf = (player: Player): AttrPair[] => [
  ...refinedAttrs(player),
  ...(DataCfg.getCfgById("acupoint_rise", bodies(player).rise)?.attrs ?? []),
];
strengthens(attrsOf);

/** Whether enough bodies are far enough for the next level of the invincible one. */
function canRise(player: Player): boolean {
  const { rise } = bodies(player);
  const row = DataCfg.getCfgById("acupoint_rise", rise);
  // Without a row for the next rise the current one is the last.
  if (!row || !DataCfg.getCfgById("acupoint_rise", rise + 1)) return false;
  return BODY_NAMES.filter((_, type) => levelOf(player, type) >= row.bodyLevel).length >= row.bodies;
}

const infoOf = (player: Player): messages.GoldBodyInfo => [
  [BODY_NAMES.map((_, type) => [type, levelOf(player, type)] as const), fightOf(refinedAttrs(player))],
  [bodies(player).rise, canRise(player)],
  calcAttr([], attrsOf(player)),
];

answer(messages.askGoldBody, (player) => player.send(messages.goldBody, infoOf(player)));

// The argument is evaluated first, so the changed state goes out before this answer.
answer(messages.refineBody, (player, [type]) => player.send(messages.bodyRefined, [refine(player, type)]));

function refine(player: Player, type: number): number {
  const level = levelOf(player, type);
  const row = GoldBodyRefineCfg.instance.getCfgByTypeAndLv(type, level);
  // With a maximum of 10, a body at 8 can still become 9, but one at 9 is refused.
  const isLast = level + 1 >= GoldBodyRefineCfg.instance.getMaxLvByType(type);
  if (!row || isLast || !isOpen(player, type) || !isFunctionOpen(player, GOLD_BODY)) return REFUSED;
  // Paying comes after the other checks, so a refused request costs nothing.
  if (!pay(player, [[STAR_GLOW, row.cost]])) return TOO_POOR;
  // Rebuilding the whole list fills missing places with 0: an empty list becomes 1, 0, 0 and so on
  // after the first refinement.
  bodies(player).levels = BODY_NAMES.map((_, i) => levelOf(player, i) + (i === type ? 1 : 0));
  tellChange(player);
  return 0;
}

answer(messages.riseBody, (player) => player.send(messages.bodyRisen, [rise(player)]));

function rise(player: Player): number {
  if (!canRise(player) || !isFunctionOpen(player, GOLD_BODY)) return REFUSED;
  bodies(player).rise++;
  tellChange(player);
  return 0;
}

function tellChange(player: Player): void {
  player.send(messages.goldBodyChanged, infoOf(player));
  tellAttributes(player);
}
