/*
 * Works out the reward tiers of a player's payments, each with three days to claim. Only the
 * claims are stored; when a tier was reached is found anew from the list of payments, and its days
 * open from that time on. A payment or a claim sends the whole state again. The same list decides
 * whether the product for the first payment is still sold.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import {
  askFirstPay,
  claimFirstPay,
  type FirstPayInfo,
  type FirstPayTier,
  firstPay,
  firstPayChanged,
  firstPayClaimed,
  lookToShow,
} from "../../src/modules/firstPay/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { TOLD } from "./gains";
import { onPayment, paidSince, paymentsOf, sells } from "./recharge";

const FIRST_PRODUCT = 110;
const [FIRST_TIER, DAYS] = [1, 3];

/** What was claimed, as ten times the tier and the day. */
const part = rolePart("firstPay", () => ({ claimed: [] as number[] }));
/**
 * Tier 2 on day 3 is 23. The ids stay distinct as long as a day has one digit.
 */
const claimId = (tier: number, day: number): number => tier * 10 + day;

/** The payment that reached a tier; the first one reaches the first tier, whatever its sum. */
function reachedAt(player: Player, { id, amount }: RowOf<"first_pay">): number | null {
  // Adds up the payments in their order and answers the time of the one that brings the sum to the
  // amount; null if none does.
  let sum = 0;
  for (const [time, , yuan] of paymentsOf(player)) {
    sum += yuan;
    if (id === FIRST_TIER || sum >= amount) return time;
  }
  return null;
}

/**
 * Builds the date from its parts instead of adding 24 hours, so it rolls over the end of a month
 * and stays at midnight when the clocks change.
 */
const midnight = (time: number, later: number): number => {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + later).getTime();
};

/** The first day comes with the payment, the others with the next midnights. */
function stateOf(player: Player, tier: RowOf<"first_pay">, day: number): ClaimState {
  if (part(player).claimed.includes(claimId(tier.id, day))) return ClaimState.claimed;
  const reached = reachedAt(player, tier);
  // For day 1 this is the midnight before the payment, so it is ready at once. Paid on 3 June at
  // 23:00, day 2 opens an hour later and day 3 on 5 June.
  return reached !== null && clock.now() >= midnight(reached, day - 1) ? ClaimState.ready : ClaimState.notYet;
}

const infoOf = (player: Player): FirstPayInfo => [
  DataCfg.rows("first_pay").map(
    (tier): FirstPayTier => [tier.id, stateOf(player, tier, 1), stateOf(player, tier, 2), stateOf(player, tier, 3)],
  ),
  paidSince(player),
];
const tell = (player: Player): void => player.send(firstPayChanged, infoOf(player));

answer(askFirstPay, (player) => player.send(firstPay, infoOf(player)));
onPayment.push(tell);
keepsTold(tell);
sells((index) => index === FIRST_PRODUCT, {
  refusal: (player) => (paymentsOf(player).length > 0 ? SOLD_OUT : 0),
});

function claim(player: Player, tierId: number, day: number): number {
  const tier = DataCfg.getCfgById("first_pay", tierId);
  // The range of the day is checked before its state, as stateOf would call day 4 ready once its
  // midnight has passed.
  if (!tier || day < 1 || day > DAYS || stateOf(player, tier, day) !== ClaimState.ready) return REFUSED;
  const rewards = [tier.dayOne, tier.dayTwo, tier.dayThree][day - 1] ?? [];
  if (!hasRoom(player, rewards)) return NO_ROOM;
  // Marked once nothing can refuse the claim any more; after this stateOf answers claimed.
  part(player).claimed.push(claimId(tierId, day));
  give(player, rewards, TOLD);
  if (day === 1 && tier.showId > 0) player.send(lookToShow, [0, tier.showId]);
  return 0;
}

answer(claimFirstPay, (player, [tierId, day]) => {
  player.send(firstPayClaimed, [claim(player, tierId, day)]);
  tell(player);
});

veteran((player) => {
  // Two of three days are taken of the second tier, nothing of the last.
  if (player.role.account !== BACHELOR) part(player).claimed = [11, 12, 13, 21, 22, 31, 32, 33];
});
