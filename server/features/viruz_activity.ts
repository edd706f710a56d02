/*
 * Keeps tickets for a player until the day has changed and then mails them back with interest. No
 * timer does this: the store is settled whenever the player is told its state or deposits
 * something. A deposit takes tickets from the bag, notes them by item together with the day, and
 * answers with what is held and what still fits.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import * as messages from "../../src/modules/viruz_activity/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { answer } from "../game/requests";
import { countOf, spend } from "./bag";
import { sendMail } from "./mail";

/** How much the store takes in a day, and what it takes. */
const PRINCIPAL = 902329;
/**
 * For each ticket held ten of this item are added, so 100 tickets bring 1000.
 */
const [BOUND_INGOT, INTEREST] = [90240001, 10];

const store = rolePart("channelStore", () => ({ day: "", tickets: {} as Record<number, number> }));
const heldBy = (player: Player): number => Object.values(store(player).tickets).reduce((sum, count) => sum + count, 0);

/** What has lain there for a night comes back with its interest. */
function settle(player: Player): void {
  const { day, tickets } = store(player);
  const held = heldBy(player);
  if (held === 0 || day === days().name) return;
  // New values replace the old ones, so `tickets` above still has what was held. The store is
  // empty before the mail goes out, and settling again finds nothing to return.
  Object.assign(store(player), { day: "", tickets: {} });
  const back = Object.entries(tickets).map(([item, count]) => [Number(item), count] as const);
  sendMail(player, "本金返还", "您存入的本金已连本带利返还。", [...back, [BOUND_INGOT, INTEREST * held]]);
}

function tell(player: Player): void {
  settle(player);
  const [most = 0] = BlendCfg.instance.getIntParam(PRINCIPAL) ?? [];
  const held = heldBy(player);
  player.send(messages.deposited, [held, most - held]);
}
keepsTold(tell);

answer(messages.deposit, (player, [amount]) => {
  // Yesterday's tickets must go back first. Otherwise the new day would be written over theirs,
  // and they would lie there for another night and take up room.
  settle(player);
  // The first number is the most the store holds, the others are the items it accepts.
  const [most = 0, ...items] = BlendCfg.instance.getIntParam(PRINCIPAL) ?? [];
  let open = amount;
  const tickets = items.flatMap((item): [number, number][] => {
    // Items are taken in the order of the table until the amount is met: for 70, with 50 of the
    // first and 40 of the second, it plans 50 and 20.
    const count = Math.min(open, countOf(player, item));
    open -= count;
    return count > 0 ? [[item, count]] : [];
  });
  // `open` is 0 only if the bag covers the whole amount, so nothing is stored in part. The check
  // for a positive amount is needed as well, since a negative one also brings `open` to 0.
  const fits = amount > 0 && open === 0 && heldBy(player) + amount <= most;
  if (fits && spend(player, tickets)) {
    const kept = store(player);
    kept.day = days().name;
    for (const [item, count] of tickets) kept.tickets[item] = (kept.tickets[item] ?? 0) + count;
  }
  // There is no code for a refusal: the player sees it by the numbers that stay the same.
  tell(player);
});
