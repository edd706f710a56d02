/*
 * Keeps the level of each amulet a player has, raises it for pieces, and derives everything else
 * from the table rows of those levels. The values of these rows add up to a sum that decides a
 * common rise, which adds damage on top of the amulets' own attributes. Neither the sum nor the
 * rise is stored, so both follow a change of levels at once.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { TalismanCfg } from "../../src/modules/config/TalismanCfg";
import * as messages from "../../src/modules/talisman/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { isFunctionOpen } from "./functions";

const AMULETS = 901021;
const ART_DAMAGE = 61;

/**
 * By amulet id. An id that is missing counts as level 0 when it is refined.
 */
const collection = rolePart("amulets", () => ({ levels: {} as Record<number, number> }));

/** Some at the top, some that can rise, some that he lacks. */
veteran((player) => {
  const ids = DataCfg.rows("amulet_refine").flatMap(({ id, level }) => (level === 0 ? [id] : []));
  // Of every four amulets the first is at level 10, the next at 6, the third at 3, and the fourth
  // is lacking.
  for (const [i, id] of ids.entries()) if (i % 4 !== 3) collection(player).levels[id] = [10, 6, 3][i % 4] ?? 1;
  give(
    player,
    ids.slice(1, 6).map((id) => [id, 12] as const),
    0,
  );
});

/**
 * Keys of an object are text, so the id is turned back into a number. A level without a row is
 * dropped.
 */
const rowsOf = (player: Player): RowOf<"amulet_refine">[] =>
  Object.entries(collection(player).levels).flatMap(
    ([id, level]) => TalismanCfg.instance.getCfgByIdLevel(Number(id), level) ?? [],
  );

/** The level that the cultivation of all amulets together has reached. */
function riseOf(player: Player): RowOf<"amulet_rise"> | undefined {
  const sum = rowsOf(player).reduce((total, { value }) => total + value, 0);
  // Relies on rows sorted by rising need. With needs of 0 and 9, a sum of 5 finds the first row
  // and 9 the second; below the first need there is none.
  return DataCfg.rows("amulet_rise").findLast(({ need }) => need <= sum);
}

strengthens((player): AttrPair[] => [
  ...rowsOf(player).flatMap(({ attrs, riseAttrs }) => [...attrs, ...riseAttrs]),
  [ART_DAMAGE, riseOf(player)?.damage ?? 0],
]);

answer(messages.askAmulets, (player) => {
  const list = Object.entries(collection(player).levels).map(([id, level]): messages.Amulet => [Number(id), level]);
  player.send(messages.amulets, [list, riseOf(player)?.level ?? 0]);
});

answer(messages.refineAmulet, (player, [id]) => {
  // Has to be read before refining, which changes the levels in place; the difference tells
  // whether the common level has risen.
  const before = riseOf(player)?.level ?? 0;
  const code = refine(player, id);
  const now = riseOf(player)?.level ?? 0;
  if (code === 0) {
    player.send(messages.amuletChanged, [id, collection(player).levels[id] ?? 0, now]);
    tellAttributes(player);
  }
  player.send(messages.amuletRefined, [code, now > before ? 1 : 0]);
});

function refine(player: Player, id: number): number {
  const { levels } = collection(player);
  const level = levels[id] ?? 0;
  const row = TalismanCfg.instance.getCfgByIdLevel(id, level);
  if (!row || !isFunctionOpen(player, AMULETS)) return REFUSED;
  const needed = row.cost[1] ?? 0;
  // A row without a count in its cost is the last one: the amulet can't go higher.
  if (needed === 0) return NOT_READY;
  // With 2 needed and 1 in the bag, 1 own piece and 1 substitute are spent; with 2 or more in the
  // bag, no substitute is touched.
  const own = Math.min(needed, countOf(player, id));
  const costs = [
    [id, own],
    [row.substitute, needed - own],
  ] as const;
  // Both parts are spent in one call, so a lack of substitutes doesn't cost him his own pieces.
  // Parts of 0 are left out.
  if (
    !spend(
      player,
      costs.filter(([, count]) => count > 0),
    )
  )
    return TOO_FEW;
  levels[id] = level + 1;
  return 0;
}
