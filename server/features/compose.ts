/*
 * Turns materials into new items when a client asks for a recipe by its id. A request first passes
 * the checks on function, rebirth and count, and then goes one of three ways: a worn tool is
 * replaced where it is, stacked goods are spent by number, and gear is taken piece by piece by
 * uid. Whichever way it goes, a code comes back, 0 for success, and is sent with the recipe's item
 * id.
 */
import { getItemTypeById, getPartById } from "../../src/modules/common/itemIds";
import { getBagIdById } from "../../src/modules/common/items";
import * as messages from "../../src/modules/compose/messages";
import { isFit, isSpiritTool, plainestFirst, topClassOf } from "../../src/modules/compose/recipes";
import { ComposeCfg, type ComposeRow } from "../../src/modules/config/ComposeCfg";
import type { ItemRecord } from "../../src/modules/player/messages";
import type { Player } from "../game/Player";
import { NO_ROOM, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, itemsIn, spend, takeHeld } from "./bag";
import { rollDetail } from "./bestAttributes";
import { wear, worn } from "./equipment";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

/** What opens the classes of recipes; all others belong to the forge. */
const OPENED_BY: Readonly<Record<number, number>> = { 1: 901001, 4: 27 };
/**
 * Stands in for each class that has no entry in OPENED_BY.
 */
const FORGE = 252;
/** Classes whose windows show themselves what was made. */
const SHOWN = [1, 52, 53, 54];
const [SILENT, ANNOUNCED] = [0, 4];
/** Equipment, elements and the gear of beasts don't lie in stacks. */
const GEAR = [5, 6, 8];
const MOST_AT_ONCE = 9999;

const CANNOT = 17001;
const GONE = 17004;

type Amounts = readonly (readonly [itemId: number, count: number])[];

const times = (items: Amounts, count: number) => items.map(([id, each]) => [id, each * count] as const);
const holds = (player: Player, costs: Amounts): boolean => costs.every(([id, count]) => countOf(player, id) >= count);

/** Answers with the code for the client. */
function make(player: Player, row: ComposeRow, uids: readonly number[], count: number): number {
  const isOpen = isFunctionOpen(player, OPENED_BY[topClassOf(row)] ?? FORGE);
  const [main] = row.materials;
  if (!isOpen || !main || row.rebirth > growth(player).rebirth || count < 1 || count > MOST_AT_ONCE) return CANNOT;
  if (isSpiritTool(row)) return count === 1 ? raiseTool(player, row) : CANNOT;
  const extras = times(row.extras, count);
  if (!GEAR.includes(getItemTypeById(main[0]))) {
    if (!hasRoom(player, [[row.itemId, count]])) return NO_ROOM;
    if (!spend(player, [...times(row.materials, count), ...extras])) return TOO_FEW;
  } else {
    // The extras are only counted here and spent after the gear is taken, so a shortage is refused
    // while the bag is still whole.
    if (!holds(player, extras)) return TOO_FEW;
    const bagId = getBagIdById(main[0]);
    // Serves both the choice made here and takeHeld, so uids sent by the client meet the same
    // rule.
    const isFitting = ([id]: ItemRecord): boolean => isFit(row, id);
    const needed = main[1] * count;
    const chosen =
      uids.length > 0
        ? [...new Set(uids)]
        : plainestFirst(itemsIn(player, bagId).filter(isFitting))
            .slice(0, needed)
            .map(([, , uid]) => uid);
    // Doubled uids are refused even if enough remain: with 2 needed, [7, 7, 8] leaves two
    // different ones, but two are fewer than the three sent.
    if (chosen.length !== needed || chosen.length < uids.length) return CANNOT;
    if (!takeHeld(player, bagId, chosen, isFitting)) return GONE;
    spend(player, extras);
  }
  give(player, [[row.itemId, count]], SHOWN.includes(topClassOf(row)) ? SILENT : ANNOUNCED);
  return 0;
}

/** The worn tool itself turns into the next one. */
function raiseTool(player: Player, row: ComposeRow): number {
  const part = getPartById(row.itemId);
  const old = worn(player)[part];
  if (!old || old[0] !== row.materials[0]?.[0]) return CANNOT;
  if (!spend(player, row.extras)) return TOO_FEW;
  // The old uid stays with the tool while its detail is rolled anew. The old tool is the material,
  // so only the extras were spent.
  wear(player, [[part, [row.itemId, 1, old[2], rollDetail(row.itemId, player.role.sex)]]]);
  return 0;
}

answer(messages.compose, (player, [composeId, uids, count]) => {
  const row = ComposeCfg.instance.getComposeCfgById(composeId);
  player.send(messages.composed, [row ? make(player, row, uids, count) : CANNOT, row?.itemId ?? 0]);
});

/** One tool can rise, the other one is the last of its chain. */
veteran((player) => {
  for (const [part, id] of [
    [9, 50752092],
    [10, 50952102],
  ] as const) {
    // An empty place stays empty, as there is no uid to carry over.
    const uid = worn(player)[part]?.[2];
    if (uid) worn(player)[part] = [id, 1, uid, rollDetail(id, player.role.sex)];
  }
  // Three stages of six parts make 18 pieces, from 50131011 (stage 1, part 1) to 50331061 (stage
  // 3, part 6).
  const spare = [1, 2, 3].flatMap((stage) =>
    [1, 2, 3, 4, 5, 6].map((part) => [50_031_001 + stage * 100_000 + part * 10, 1] as const),
  );
  give(player, [...spare, [11030101, 600]], SILENT);
});
