/*
 * A hunt trades keys for draws from a pool, and this keeps each player's luck, finds and free draw
 * by hunt type. draw() first settles who pays: a treat of another feature, the free draw of the
 * day or keys, bought if the player allows it. Only then does it pick prizes, hand them out, note
 * them and tell the listeners. The state goes to the player before the answer to a successful
 * draw.
 */
import type { RowOf } from "../../content/table";
import { TreasureCfg } from "../../src/modules/config/TreasureCfg";
import { type Hunt as HuntKind, hunts, huntTypes } from "../../src/modules/treasure/hunts";
import * as messages from "../../src/modules/treasure/messages";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, spend, stow } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { pickWith, winsOf, won } from "./lottery";
import { buy } from "./store";

type Item = readonly [itemId: number, count: number];

const OWN_FINDS = 20;
const [FOUND, SILENT] = [37, 0];

interface Hunt {
  luck: number;
  /**
   * Set once the first gift has been given; draws of a grade without such a gift leave it false.
   */
  isBegun: boolean;
  /** The day of the last free draw. */
  freeOn: string;
  finds: Item[];
}

const kept = rolePart("hunts", (): Record<number, Hunt> => ({}));
/**
 * The entry is made and stored at first use, so callers can change what they get in place.
 */
const huntOf = (player: Player, type: number): Hunt =>
  (kept(player)[type] ??= { luck: 0, isBegun: false, freeOn: "", finds: [] });

const hunted = deed("hunt");
const today = (): string => new Date(clock.now()).toDateString();
const isFree = (player: Player, type: number): boolean =>
  hunts[type]?.isFreeDaily === true && huntOf(player, type).freeOn !== today();

/** Hears how often a player has drawn in a hunt. */
export const onHunt: ((player: Player, type: number, draws: number) => void)[] = [];

/** Features that pay for a single draw; one that has done so answers true. */
export const treats: ((player: Player, type: number) => boolean)[] = [];

function tell(player: Player, type: number): void {
  const { luck, isBegun } = huntOf(player, type);
  // Hour 24 of today is the next local midnight, when the free draw comes back. Hunts without one
  // send 0.
  const nextFree = hunts[type]?.isFreeDaily ? new Date(clock.now()).setHours(24, 0, 0, 0) : 0;
  player.send(messages.huntState, [type, luck, isFree(player, type) ? 1 : 0, isBegun ? 1 : 0, nextFree]);
}

keepsTold((player) => {
  for (const type of huntTypes) tell(player, type);
});
answer(messages.askHunt, (player, [type]) => {
  if (hunts[type]) tell(player, type);
});
answer(messages.askFinds, (player, [type]) => {
  if (!hunts[type]) return;
  const own = huntOf(player, type).finds.map(([id, count]) => [player.role.name, id, count] as const);
  const ofAll = winsOf(player, `hunt${type}`, TreasureCfg.instance.getBestIdByType(type));
  player.send(messages.finds, [type, ofAll, own]);
});

answer(messages.hunt, (player, [type, grade, buys]) => {
  const kind = hunts[type];
  const [code, items] = kind ? draw(player, kind, type, grade, buys === 1) : ([REFUSED, []] as const);
  if (code === 0) tell(player, type);
  player.send(messages.hunted, [type, code, items.map(([id]) => id)]);
});

function draw(
  player: Player,
  { funcId, draws, coupon, bag }: HuntKind,
  type: number,
  grade: number,
  buys: boolean,
): [code: number, items: readonly Item[]] {
  const table = TreasureCfg.instance;
  const count = draws[grade];
  const [key, price] = table.getItemConditionByGrad(type, grade);
  const pool = table.getPool(type);
  // An unknown grade has no count and ends here, before a treat or the free draw could be used up.
  if (!count || !key || pool.length === 0 || !isFunctionOpen(player, funcId)) return [REFUSED, []];
  const own = huntOf(player, type);
  // Treats are asked before the free draw, which therefore stays unused when one pays. The asking
  // stops at the first that answers true, so no second one pays as well.
  const isTreat = grade === 0 && treats.some((pays) => pays(player, type));
  if (grade === 0 && !isTreat && isFree(player, type)) own.freeOn = today();
  else if (!isTreat) {
    // With a price of 10 and 4 keys in the bag, 6 are bought. The full price is then taken from
    // old and new keys together.
    const missing = price - countOf(player, key);
    if (missing > 0) {
      const code = buys ? buy(player, key, missing, SILENT) : TOO_POOR;
      if (code !== 0) return [code, []];
    }
    if (!spend(player, [[key, price]])) return [TOO_POOR, []];
  }
  const best = table.getBestIdByType(type);
  const isBest = ({ itemId }: RowOf<"treasure_pool">): boolean => best.includes(itemId);
  const [rows, luck] = pickWith(pool, count, own.luck, {
    full: table.getMaxBlessingByType(type) || Number.POSITIVE_INFINITY,
    isBest,
  });
  own.luck = luck;
  const items = rows.map(({ itemId, count: each }): Item => [itemId, each]);
  const [firstId, firstCount = 1] = table.getfirstRewardByGrad(type, grade);
  if (!own.isBegun && firstId) {
    // The gift replaces the first prize instead of being added, so the number of items stays that
    // of the draws.
    items[0] = [firstId, firstCount];
    own.isBegun = true;
  }
  if (bag) stow(player, bag, summed(items));
  else give(player, summed(items), FOUND);
  // One coupon for each draw, whoever paid for it.
  if (coupon > 0) give(player, [[coupon, count]], SILENT);
  // The newest stand at the end, so after fifty draws only the last twenty of them are left.
  own.finds = [...own.finds, ...items].slice(-OWN_FINDS);
  won(player, `hunt${type}`, best, items);
  hunted(player, count);
  // Listeners are called last, when the prizes are given and the luck is already written.
  for (const hear of onHunt) hear(player, type, count);
  return [0, items];
}

/** He has keys for sixty draws of most hunts, and is near the luck. */
veteran((player) => {
  for (const type of [0, 3, 4]) {
    const [key] = TreasureCfg.instance.getItemConditionByGrad(type, 0);
    if (key) give(player, [[key, 60]], SILENT);
  }
  hunted(player, 36);
  for (const type of huntTypes) {
    // A bar of 15 starts at 10, since 10.5 is rounded down.
    huntOf(player, type).luck = Math.floor(0.7 * TreasureCfg.instance.getMaxBlessingByType(type));
  }
});
