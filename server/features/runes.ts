/*
 * Keeps which rune lies in which place for each role, and answers the requests to put runes in,
 * raise them and turn them into essence. Places and filters live in one role part; the bag holds
 * everything not worn. The working functions return a code, 0 for success, and the handlers wrap
 * it into the reply. A request that alters the places ends in one common step that tells the
 * client the new state and then the attributes, which are computed from the worn runes.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RuneRefineCfg } from "../../src/modules/config/itemTables";
import * as messages from "../../src/modules/rune/messages";
import { essenceOf, isFiltered } from "../../src/modules/rune/resolving";
import { isSlotOpen, RUNE_BAG, SLOTS, suitsSlot, unlockLayerOf } from "../../src/modules/rune/slots";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, itemsIn, spend, takeHeld, takeUnits } from "./bag";
import { isFunctionOpen } from "./functions";
import { runeFloors } from "./ladders";

const FUNCTION = 163;
const ESSENCE = 91740001;
/**
 * Stands in the same list as the real filters, so switching automatic resolving on or off is a
 * change of filters.
 */
const AUTO = 0;
const LAST_FILTER = 4;
const [SILENT, ANNOUNCED] = [0, 4];
const NOTHING_CHOSEN = 17007;
const GONE = 17004;

/**
 * A place holds only the rune's id, which includes its level; the uid it had in the bag is not
 * kept.
 */
const runes = rolePart("runes", () => ({ slots: {} as Record<number, number>, filters: [] as number[] }));

/**
 * Object keys come back as strings, so they are turned into numbers again. Whole-number keys are
 * listed in ascending order: place 1 comes before 10 even if 10 was filled first.
 */
const slotsOf = (player: Player): (readonly [slot: number, runeId: number])[] =>
  Object.entries(runes(player).slots).map(([slot, id]) => [Number(slot), id]);

const state = (player: Player): messages.Runes => [slotsOf(player), runes(player).filters];

strengthens(
  (player): AttrPair[] =>
    slotsOf(player).flatMap(([, id]) => [...(RuneRefineCfg.instance.getCfgById(id)?.attrs ?? [])]),
  "灵宝",
);
// Places that are still closed are left out.
onCard(22, (person) =>
  Array.from({ length: SLOTS }, (_, i) => i + 1).flatMap((slot) =>
    isSlotOpen(slot, runeFloors(person)) ? [[slot, runes(person).slots[slot] ?? 0] as const] : [],
  ),
);

eachPerson((person, place) => {
  // The lower the place number, the higher the level and the more slots: place 6 gives ids ending
  // in 5 and six slots, place 29 ids ending in 1 and one slot, place 30 no slot at all.
  const all = DataCfg.rows("rune_refine").filter(({ id }) => id % 10_000 === 1 + Math.floor((30 - place) / 6));
  for (let slot = 1; slot <= Math.ceil((30 - place) / 4); slot++) {
    // Built anew on every turn, so that the runes set on earlier turns count when the next one is
    // chosen.
    const held = new Map(slotsOf(person));
    const rune = all.find(({ id }) => suitsSlot(id, slot, held));
    if (rune) runes(person).slots[slot] = rune.id;
  }
});

export const wornRunes = (player: Player): number[] => slotsOf(player).map(([, id]) => id);

/** Something else takes runes out of their places. */
export function takeOutWorn(player: Player, taken: readonly number[]): void {
  // An empty list sends nothing. Otherwise every place whose rune id is listed is emptied, and
  // nothing goes back to the bag: what becomes of those runes is up to the caller.
  if (taken.length === 0) return;
  const left = slotsOf(player).filter(([, id]) => !taken.includes(id));
  runes(player).slots = Object.fromEntries(left);
  changed(player);
}

answer(messages.askRunes, (player) => player.send(messages.runes, state(player)));

/**
 * Call it after the places are written, since both messages are made from them.
 */
function changed(player: Player): void {
  player.send(messages.runesChanged, state(player));
  tellAttributes(player);
}

// The inner call runs before the reply is sent, so the client hears of the changed places first
// and of the code afterwards.
answer(messages.inlay, (player, [slot, uid]) => player.send(messages.inlaid, [inlay(player, slot, uid), slot]));

function inlay(player: Player, slot: number, uid: number): number {
  const floor = runeFloors(player);
  if (!isFunctionOpen(player, FUNCTION) || !isSlotOpen(slot, floor)) return REFUSED;
  const held = new Map(slotsOf(player));
  const fits = (id: number): boolean => floor >= unlockLayerOf(id) && suitsSlot(id, slot, held);
  // The fit is tested as part of the taking, so an unsuitable rune and an unknown uid both end in
  // GONE, before any place is touched.
  const [taken] = takeHeld(player, RUNE_BAG, [uid], ([id]) => fits(id)) ?? [];
  if (!taken) return GONE;
  // Read before it is overwritten; the rune that lay there returns to the bag at the level it had
  // reached.
  const old = runes(player).slots[slot];
  runes(player).slots[slot] = taken[0];
  if (old) give(player, [[old, 1]], SILENT);
  changed(player);
  return 0;
}

answer(messages.refine, (player, [slot]) => player.send(messages.refined, [raise(player, slot)]));

function raise(player: Player, slot: number): number {
  const id = runes(player).slots[slot] ?? 0;
  // An empty place counts as id 0. Without a row or a cost the item stays 0, which the next check
  // refuses.
  const [item = 0, count = 0] = RuneRefineCfg.instance.getCfgById(id)?.cost ?? [];
  // The next level is the next id, 71030002 after 71030001. This has to be known before paying, or
  // essence would be spent on a level that does not exist.
  if (item === 0 || !RuneRefineCfg.instance.getCfgById(id + 1)) return REFUSED;
  if (!spend(player, [[item, count]])) return TOO_FEW;
  runes(player).slots[slot] = id + 1;
  changed(player);
  return 0;
}

type Units = readonly (readonly [uid: number, count: number])[];

answer(messages.resolve, (player, [units]) => player.send(messages.resolved, [resolve(player, units)]));

function resolve(player: Player, units: Units): number {
  if (units.length === 0) return NOTHING_CHOSEN;
  // One bad unit fails the whole request: too many, a negative count or the same uid twice takes
  // nothing.
  const taken = takeUnits(player, RUNE_BAG, units);
  if (!taken) return GONE;
  const gained = taken.reduce((sum, [id, count]) => sum + essenceOf(id, count), 0);
  if (gained > 0) give(player, [[ESSENCE, gained]], ANNOUNCED);
  return 0;
}

/** What the filters choose goes whenever they change, while the automatic one is on. */
function resolveFiltered(player: Player): void {
  const { filters } = runes(player);
  if (!filters.includes(AUTO)) return;
  const chosen = itemsIn(player, RUNE_BAG).filter(([id]) => isFiltered(id, filters));
  if (chosen.length === 0) return;
  // Bag entries are id, count, uid; resolving wants uid and count, and gets whole stacks.
  resolve(
    player,
    chosen.map(([, count, uid]) => [uid, count]),
  );
}

answer(messages.setFilters, (player, [filters]) => {
  // One unknown filter rejects the whole list and keeps the old one. An empty list passes and
  // clears the filters; [2, 2, 4] is stored as [2, 4].
  const isKnown = filters.every((filter) => filter >= AUTO && filter <= LAST_FILTER);
  if (isKnown) runes(player).filters = [...new Set(filters)];
  player.send(messages.filtersSet, [isKnown ? 0 : REFUSED]);
  if (isKnown) resolveFiltered(player);
});

answer(messages.autoResolve, (player) => {
  resolveFiltered(player);
  player.send(messages.autoResolved, [0]);
});

/** He wears some, and has more of every kind, raised and plain. */
veteran((player) => {
  runes(player).slots = {
    1: 71030012,
    2: 72040009,
    3: 73050008,
    4: 74030006,
    5: 75040005,
    6: 76030003,
  };
  // Runes that stack come as 200 of the id itself. For 71030000, which does not, he gets two of
  // 71030001 and one of 71030004.
  const held = DataCfg.rows("item_rune").flatMap(({ id, stack }): [number, number][] =>
    stack > 1
      ? [[id, 200]]
      : [
          [id + 1, 2],
          [id + 4, 1],
        ],
  );
  give(player, held, SILENT);
});
