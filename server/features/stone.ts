/*
 * Sets gems into the pits of worn equipment, raises them and raises the master that rewards their
 * levels. Single requests and the one-key request end in the same two functions, inlay and raise,
 * which check, take gems from the bag, write the pit and then call tell. tell sends the gem state,
 * the worn parts concerned and the attributes, so it must come after the change. The place of a
 * gem is a single number: part 3, pit 2 is 32.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ItemStoneCfg } from "../../src/modules/config/itemTables";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import { StoneCfg } from "../../src/modules/config/StoneCfg";
import {
  canRaise,
  EXCLUSIVE_PIT,
  EXCLUSIVE_PIT_RIGHT,
  findAction,
  GEM_BAG,
  GEMS_TO_RAISE,
  type GemBag,
  INLAY,
  NOTHING,
  PITS,
  RAISE,
  REPLACE,
  typeOfPit,
} from "../../src/modules/stone/gemActions";
import * as messages from "../../src/modules/stone/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, raisedByMasters, strengthens, tellAttributes } from "./attributes";
import { bagRights, countOf, give, itemsIn, spend } from "./bag";
import { partGrowth, tellWorn, worn } from "./equipment";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const GEMS = 18;
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const SHARES = 45;
const SILENT = 0;

/** Gems by part × 10 + pit, and the level of their master. */
const inlaid = rolePart("stone", () => ({ gems: {} as Record<number, number>, master: 0 }));

const gemIn = (player: Player, part: number, pit: number): number => inlaid(player).gems[part * 10 + pit] ?? 0;
const gemsOf = (player: Player, part: number): number[] => PITS.map((pit) => gemIn(player, part, pit));
const levelOf = (gemId: number): number => StoneCfg.instance.getCfgById(gemId)?.level ?? 0;
/**
 * Counts gems in all parts, also where nothing is worn, whereas allAttrs leaves those parts out.
 */
const sumOf = (player: Player): number => Object.values(inlaid(player).gems).reduce((sum, id) => sum + levelOf(id), 0);
const attrsOf = (player: Player, part: number): AttrPair[] =>
  gemsOf(player, part).flatMap((id) => ItemStoneCfg.instance.getItemCfgById(id)?.attrs ?? []);

/** Gems count while something is worn around them. */
const allAttrs = (player: Player): AttrPair[] =>
  raisedByMasters(
    PARTS.filter((part) => worn(player)[part]).flatMap((part) => attrsOf(player, part)),
    StoneCfg.instance.getUpStoneByLev(inlaid(player).master)?.attrs ?? [],
    SHARES,
  );

strengthens(allAttrs, "装备");
// The gem of the first entry in PITS is left out of the list and that of the exclusive pit put at
// its end; the attributes still cover all of PITS.
partGrowth.push((player, part) => ({
  gems: [...gemsOf(player, part).slice(1), gemIn(player, part, EXCLUSIVE_PIT)],
  attrs: attrsOf(player, part),
}));

function canMasterRise(player: Player): boolean {
  const { master } = inlaid(player);
  const row = StoneCfg.instance.getUpStoneByLev(master);
  // The row of the present level holds the sum needed to leave it, and at maxLv the master stops.
  return !!row && master < StoneCfg.instance.maxLv && sumOf(player) >= row.sum;
}

const infoOf = (player: Player): messages.StoneInfo => [
  Object.entries(inlaid(player).gems).map(([place, id]) => [Number(place), id]),
  [inlaid(player).master, canMasterRise(player), fightOf(allAttrs(player), growth(player).level), sumOf(player)],
];

function tell(player: Player, parts: readonly number[]): void {
  player.send(messages.changed, infoOf(player));
  if (parts.length > 0) tellWorn(player, parts);
  tellAttributes(player);
}

/**
 * Without a privilege row the level asked for is infinite, so the pit stays shut for everybody.
 */
const isExclusiveOpen = (player: Player): boolean =>
  bagRights.vipLevel(player) >=
  (PrivilegeCfg.instance.getOpenFuncByType(EXCLUSIVE_PIT_RIGHT) ?? Number.POSITIVE_INFINITY);

const bagOf = (player: Player): GemBag => ({
  count: (gemId) => countOf(player, gemId),
  best: (type) =>
    itemsIn(player, GEM_BAG)
      .map(([id]) => id)
      .filter((id) => StoneCfg.instance.getCfgById(id)?.type === type)
      .reduce((best, id) => (levelOf(id) > levelOf(best) ? id : best), 0),
});

/**
 * Also keeps unknown pit numbers out: pit 12 of part 1 would otherwise be written to place 22,
 * which is pit 2 of part 2.
 */
const mayWork = (player: Player, part: number, pit: number): boolean =>
  isFunctionOpen(player, GEMS) && !!worn(player)[part] && PITS.some((known) => known === pit);

function inlay(player: Player, part: number, pit: number, gemId: number): number {
  const isFit = StoneCfg.instance.getCfgById(gemId)?.type === typeOfPit(pit);
  const isOpen = pit !== EXCLUSIVE_PIT || isExclusiveOpen(player);
  if (!mayWork(player, part, pit) || !isFit || !isOpen) return REFUSED;
  // Paid only after all checks, so a refused request costs no gem.
  if (!spend(player, [[gemId, 1]])) return TOO_FEW;
  const old = gemIn(player, part, pit);
  inlaid(player).gems[part * 10 + pit] = gemId;
  // The new gem has left its place to the old one.
  if (old > 0) give(player, [[old, 1]], SILENT);
  tell(player, [part]);
  return 0;
}

function raise(player: Player, part: number, pit: number): number {
  const gemId = gemIn(player, part, pit);
  const next = StoneCfg.instance.nextOf(gemId);
  if (!mayWork(player, part, pit) || !next) return REFUSED;
  // The bag pays GEMS_TO_RAISE gems of the same id. The gem in the pit isn't given back; the next
  // one takes its place.
  if (!canRaise(gemId, bagOf(player)) || !spend(player, [[gemId, GEMS_TO_RAISE]])) return TOO_FEW;
  inlaid(player).gems[part * 10 + pit] = next.id;
  tell(player, [part]);
  return 0;
}

answer(messages.askInfo, (player) => player.send(messages.info, infoOf(player)));

answer(messages.inlay, (player, [part, pit, gemId]) => {
  player.send(messages.inlaid, [inlay(player, part, pit, gemId)]);
});

answer(messages.raise, (player, [part, pit]) => player.send(messages.raised, [raise(player, part, pit)]));

/** How the answer numbers what was done. */
const ANSWERS: Readonly<Record<number, number>> = { [INLAY]: 0, [REPLACE]: 1, [RAISE]: 2 };

answer(messages.oneKey, (player, [part]) => {
  // findAction sees the pits of one part, the bag and whether the exclusive pit is open, and picks
  // a single step. INLAY and REPLACE both go through inlay, which hands back an old gem if there
  // is one; raise needs no gemId, as it reads the pit itself.
  const { action, pit, gemId } = findAction((at) => gemIn(player, part, at), bagOf(player), isExclusiveOpen(player));
  const code =
    action === NOTHING ? TOO_FEW : action === RAISE ? raise(player, part, pit) : inlay(player, part, pit, gemId);
  player.send(messages.oneKeyDone, [code, ANSWERS[action] ?? 0, pit]);
});

answer(messages.raiseMaster, (player) => {
  const isReady = canMasterRise(player) && isFunctionOpen(player, GEMS);
  if (isReady) {
    inlaid(player).master++;
    // No part is named, since a master's rise changes no gem; the state and the attributes are
    // sent all the same.
    tell(player, []);
  }
  player.send(messages.masterRaised, [isReady ? 0 : NOT_READY]);
});

/** Full pits, empty ones, and gems that can be replaced or raised. */
veteran((player) => {
  const gem = (type: number, level: number): number =>
    DataCfg.rows("stone").find((row) => row.type === type && row.level === level)?.id ?? 0;
  const levels = [
    [5, 5, 4, 5],
    [4, 4, 4, 4],
    [5, 3, 5, 2],
    [3, 3, 3, 3],
    [4, 2, 0, 1],
    [3, 0, 0, 0],
  ];
  // Rows are parts 1 to 6 and columns pits 1 to 4, with the gem type equal to the pit. In the
  // fifth row [4, 2, 0, 1] the last entry puts a gem of type 4 and level 1 at place 54, and the 0
  // leaves pit 3 empty.
  for (const [i, pits] of levels.entries()) {
    for (const [pit, level] of pits.entries())
      if (level > 0) inlaid(player).gems[(i + 1) * 10 + pit + 1] = gem(pit + 1, level);
  }
  for (const [part, level] of [
    [1, 4],
    [2, 2],
  ] as const)
    inlaid(player).gems[part * 10 + EXCLUSIVE_PIT] = gem(5, level);
  inlaid(player).master = 2;
});
