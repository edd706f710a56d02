/*
 * A player buys a pack for ingots, claims the pack, and days later claims its price back. What he
 * has bought is kept per grade in a role part, and both claim states are worked out from that
 * record and the clock when they are needed. Buying creates the record; the claims then set its
 * two flags in turn, pack before price. The client learns the states through tell or by asking.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { INGOT } from "../../src/modules/player/currencies";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import * as messages from "../../src/modules/zero_buy/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_INGOTS, NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pay } from "./purse";

const FUNCTION = 902117;
/**
 * Counted from midnight, not from the hour of purchase: what is bought on Monday at 15:00 gives
 * its price back from Thursday 0:00 on.
 */
const BACK_AFTER = 3 * 86_400_000;

interface Bought {
  /** Midnight before the purchase. */
  readonly day: number;
  /**
   * Both flags start as false and are only ever set to true, so each gift goes out once.
   */
  hasPack: boolean;
  hasPrice: boolean;
}
/**
 * Keyed by the grade, which is the id of a zero_buy row. A record is never removed here, so a
 * grade can be bought once.
 */
const bought = rolePart("zero_buy", (): Record<number, Bought> => ({}));

function packState(player: Player, grade: number): ClaimState {
  const part = bought(player)[grade];
  return part ? (part.hasPack ? ClaimState.claimed : ClaimState.ready) : ClaimState.notYet;
}

function priceState(player: Player, grade: number): ClaimState {
  const part = bought(player)[grade];
  if (!part || clock.now() < part.day + BACK_AFTER) return ClaimState.notYet;
  return part.hasPrice ? ClaimState.claimed : ClaimState.ready;
}

function infoOf(player: Player): messages.ZeroBuyInfo {
  const grades = DataCfg.rows("zero_buy").map(({ id }) => id);
  // Both state functions have the same signature, so one helper lists either of them for all
  // grades.
  const states = (stateOf: typeof packState) => grades.map((grade) => [grade, stateOf(player, grade)] as const);
  return [isFunctionOpen(player, FUNCTION) ? 1 : 0, states(packState), states(priceState)];
}
const tell = (player: Player): void => player.send(messages.zeroBuyChanged, infoOf(player));
answer(messages.askZeroBuy, (player) => player.send(messages.zeroBuy, infoOf(player)));
keepsTold(tell);

function buy(player: Player, grade: number): number {
  const row = DataCfg.getCfgById("zero_buy", grade);
  if (!row || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (bought(player)[grade]) return SOLD_OUT;
  // The payment comes before the record: without enough ingots nothing is noted and the grade can
  // still be bought.
  if (!pay(player, [[INGOT, row.price]])) return NO_INGOTS;
  bought(player)[grade] = { day: days().begin, hasPack: false, hasPrice: false };
  return 0;
}

/** First the pack, later its price. */
function claim(player: Player, grade: number): number {
  const row = DataCfg.getCfgById("zero_buy", grade);
  // Whether the function is still open isn't asked here, so what was bought can be claimed after
  // it closes.
  const part = bought(player)[grade];
  if (!row || !part) return REFUSED;
  if (!part.hasPack) {
    // Room is checked before the flag is set, so a full bag leaves the pack to be claimed later.
    if (!hasRoom(player, row.rewards)) return NO_ROOM;
    part.hasPack = true;
    give(player, row.rewards, TOLD);
    return 0;
  }
  // Reached only once the pack is claimed. The same request therefore brings the pack first and
  // the price on a later call, if the days have passed.
  if (priceState(player, grade) !== ClaimState.ready) return REFUSED;
  part.hasPrice = true;
  give(player, [[INGOT, row.price]], TOLD);
  return 0;
}

answer(messages.buyZero, (player, [grade]) => player.send(messages.zeroBought, [buy(player, grade)]));
answer(messages.claimZeroBuy, (player, [grade]) => player.send(messages.zeroBuyClaimed, [claim(player, grade)]));
