/*
 * Strengthens the parts of the body that carry equipment, and raises two masters whose rise
 * depends on the levels of those parts. A request looks up its cost, pays from the bag and only
 * then writes to the levels kept with the role; after that the new state, the changed worn pieces
 * and the attributes are told. The same stored levels feed the attribute sum, the growth of worn
 * pieces and the mark for deeds, so nothing derived is stored beside them.
 */
import { IntensiveCfg } from "../../src/modules/config/IntensiveCfg";
import * as messages from "../../src/modules/intensive/messages";
import { COPPER } from "../../src/modules/player/currencies";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightOf, raisedByMasters, strengthens, tellAttributes } from "./attributes";
import { countOf, spend } from "./bag";
import { deed, mark } from "./deeds";
import { partGrowth, tellWorn, worn } from "./equipment";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const STRENGTHENING = 17;
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const SHARES = 37;

/** The levels of the parts of the body, and of the two masters. */
const strengthened = rolePart("intensive", () => ({ levels: {} as Record<number, number>, masters: [0, 0] }));

/**
 * A part that was never raised has no entry and reads as level 0, so the record needs no filling
 * in advance.
 */
const levelOf = (player: Player, part: number): number => strengthened(player).levels[part] ?? 0;
const sumOf = (player: Player): number => PARTS.reduce((sum, part) => sum + levelOf(player, part), 0);
mark("strengthening", sumOf);
const raisedParts = deed("strengthen");

const attrsOf = (player: Player, part: number): readonly AttrPair[] =>
  IntensiveCfg.instance.getCfgByPart(part, levelOf(player, part))?.attrs ?? [];

/** A level counts while something is worn there. */
const allAttrs = (player: Player): AttrPair[] =>
  raisedByMasters(
    PARTS.filter((part) => worn(player)[part]).flatMap((part) => attrsOf(player, part)),
    strengthened(player).masters.flatMap((level) => IntensiveCfg.instance.getCfgBy_DASHI_Lev(level)?.attrs ?? []),
    SHARES,
  );

strengthens(allAttrs, "装备");
// The level is reported whether or not something is worn there; only allAttrs filters by what is
// worn.
partGrowth.push((player, part) => ({ strengthened: levelOf(player, part), attrs: attrsOf(player, part) }));

/**
 * The row of the present level says what the next rise asks for, so a master at 4 is measured by
 * row 4. Without a row for level + 1 he has reached the end and can't rise.
 */
function canRise(player: Player, master: number): boolean {
  const level = strengthened(player).masters[master] ?? 0;
  const row = IntensiveCfg.instance.getCfgBy_DASHI_Lev(level);
  if (!row || !IntensiveCfg.instance.getCfgBy_DASHI_Lev(level + 1)) return false;
  if (master === 0) return sumOf(player) >= row.sum;
  // The second master counts parts, not levels: one very high part can't make up for a low one.
  // Parts with nothing worn count too, as they do in the sum.
  return PARTS.filter((part) => levelOf(player, part) >= row.partLevel).length >= messages.EVEN_PARTS;
}

function infoOf(player: Player): messages.IntensiveInfo {
  const [master1 = 0, master2 = 0] = strengthened(player).masters;
  return [
    PARTS.map((part) => [part, levelOf(player, part)]),
    master1,
    canRise(player, 0),
    master2,
    canRise(player, 1),
    fightOf(allAttrs(player), growth(player).level),
  ];
}

/**
 * Call this after the levels are written, since it reads them anew. A master's rise passes an
 * empty list and so skips the news of worn pieces.
 */
function tell(player: Player, parts: readonly number[]): void {
  player.send(messages.changed, infoOf(player));
  if (parts.length > 0) tellWorn(player, parts);
  tellAttributes(player);
}

/** The stones and the copper that the next level of a part takes; null at the last one. */
function costOf(part: number, level: number): readonly [itemId: number, stones: number, copper: number] | null {
  // The row of the level already reached holds the price of the next one. Only the first pair of
  // stones in it is used, and a row without stones ends the climb.
  const row = IntensiveCfg.instance.getCfgByPart(part, level);
  const [stones] = row?.stones ?? [];
  return row && stones ? [...stones, row.copper] : null;
}

answer(messages.askInfo, (player) => player.send(messages.info, infoOf(player)));

answer(messages.raise, (player, [part]) => player.send(messages.raised, [raise(player, part)]));

function raise(player: Player, part: number): number {
  const cost = costOf(part, levelOf(player, part));
  if (!cost || !worn(player)[part] || !isFunctionOpen(player, STRENGTHENING)) return REFUSED;
  const [itemId, stones, copper] = cost;
  if (
    !spend(player, [
      [itemId, stones],
      [COPPER, copper],
    ])
  )
    return TOO_FEW;
  // Written only after spend has succeeded, so a lack of stones or copper leaves the level as it
  // was.
  strengthened(player).levels[part] = levelOf(player, part) + 1;
  raisedParts(player);
  tell(player, [part]);
  return 0;
}

answer(messages.raiseAll, (player) => player.send(messages.allRaised, raiseAll(player)));

/** Raises the least strengthened part again and again, as long as stones and copper last. */
function raiseAll(player: Player): readonly [code: number, parts: readonly number[]] {
  if (!isFunctionOpen(player, STRENGTHENING)) return [REFUSED, []];
  // A working copy of the worn parts. The loop plans on it, and the role's own levels stay
  // untouched until the whole series is paid.
  const levels = new Map(PARTS.filter((part) => worn(player)[part]).map((part) => [part, levelOf(player, part)]));
  const spent = new Map<number, number>();
  const raised = new Set<number>();
  for (;;) {
    // The strict comparison keeps the first of equals: with levels 2, 1, 1 the second part rises,
    // then the third, then the first. With nothing worn the seed remains, and its cost is looked
    // up like any other.
    const [part, level] = [...levels].reduce((a, b) => (b[1] < a[1] ? b : a), [0, Number.POSITIVE_INFINITY]);
    const cost = costOf(part, level);
    if (!cost) break;
    const [itemId, stones, copper] = cost;
    const sums = [
      [itemId, (spent.get(itemId) ?? 0) + stones],
      [COPPER, (spent.get(COPPER) ?? 0) + copper],
    ] as const;
    // Sums are compared, not single prices, because nothing leaves the bag during the loop: after
    // a step of 2 stones, one of 3 asks for 5. The first step that is too dear ends the series,
    // even if another part would be cheaper.
    if (sums.some(([id, sum]) => countOf(player, id) < sum)) break;
    for (const [id, sum] of sums) spent.set(id, sum);
    levels.set(part as (typeof PARTS)[number], level + 1);
    raised.add(part);
  }
  if (raised.size === 0 || !spend(player, [...spent])) return [TOO_FEW, []];
  for (const part of raised) strengthened(player).levels[part] = levels.get(part as (typeof PARTS)[number]) ?? 0;
  // Counts parts, not levels: two parts raised by three levels each are given as 2.
  raisedParts(player, raised.size);
  tell(player, [...raised]);
  return [0, [...raised]];
}

answer(messages.raiseMaster, (player, [master]) => {
  // The number comes with the request, so it is held to 0 or 1 before it serves as an index. A
  // master's rise costs nothing but its condition.
  const isReady = (master === 0 || master === 1) && canRise(player, master) && isFunctionOpen(player, STRENGTHENING);
  if (isReady) {
    const { masters } = strengthened(player);
    masters[master] = (masters[master] ?? 0) + 1;
    tell(player, []);
  }
  player.send(messages.masterRaised, [isReady ? 0 : NOT_READY]);
});

/** From nothing to everything, with the first master ready to rise. */
veteran((player) => {
  for (const [i, level] of [40, 36, 33, 30, 28, 25, 22, 18, 12, 0].entries())
    strengthened(player).levels[i + 1] = level;
  strengthened(player).masters = [4, 4];
});
