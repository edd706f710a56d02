/*
 * Sells the recharge offers that tickets can pay for, and counts the days on which bound tickets
 * were spent. `buy` checks the offer, takes the tickets and only then books the purchase through
 * `paid`.
 */
import { RechargeCfg } from "../../src/modules/config/RechargeCfg";
import { exchange, exchanged } from "../../src/modules/recharge/messages";
import { BOUND_TICKET, FOR_TICKETS, TICKET } from "../../src/modules/recharge/tickets";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { amountOf, earn, pay } from "./purse";
import { paid, refusalOf } from "./recharge";

const SILENT = 1;

/** The days on which tickets were spent that logging in had brought. */
const spent = rolePart("tickets", () => ({ days: 0, latest: "" }));
export const ticketDays = (player: Player): number => spent(player).days;

/** Tickets pay as money does, and count as it does. */
function buy(player: Player, index: number): number {
  // An index that tickets can't buy, or that has no row, ends up with price 0 and is refused
  // below.
  const { price = 0 } = (FOR_TICKETS.includes(index) && RechargeCfg.instance.getRecharCfgByIndex(index)) || {};
  const refusal = refusalOf(player, index);
  if (price <= 0 || refusal !== 0) return refusal || REFUSED;
  // Bound tickets go first: at a price of 100, who has 30 of them pays 30 bound and 70 others.
  const bound = Math.min(price, amountOf(player, BOUND_TICKET));
  const costs = [
    [BOUND_TICKET, bound],
    [TICKET, price - bound],
  ] as const;
  if (
    !pay(
      player,
      costs.filter(([, count]) => count > 0),
    )
  )
    return TOO_FEW;
  const part = spent(player);
  // A day counts once, however often he buys, and not at all if no bound ticket was used.
  if (bound > 0 && part.latest !== days().name) Object.assign(part, { days: part.days + 1, latest: days().name });
  paid(player, index);
  return 0;
}

answer(exchange, (player, [index]) => player.send(exchanged, [buy(player, index)]));

veteran((player) => {
  // Fills up to 300 of each kind: who has 120 gets 180.
  for (const id of [TICKET, BOUND_TICKET]) earn(player, [[id, 300 - amountOf(player, id)]], SILENT);
});
