/*
 * Two events of the week are set up here, with tiers read from the pay_tier table: one measures
 * what was spent from Saturday on, the other counts the days on which the player came. payEvent
 * gets the tiers and a test of whether a tier is earned, and keeps the claims. Each event has a
 * tell function that sends its activity state together with its tiers; it also answers the
 * client's request and is handed to tellsWithActivities.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/weekConsume/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { days, weekPart, weeks } from "../game/periods";
import { answer } from "../game/requests";
import { runningActivities } from "./functions";
import { payEvent } from "./payEvents";
import { tellsWithActivities } from "./schedule";
import { spentSince } from "./spending";

const [SPENDING, COMING] = [209, 211];
/** The weekend begins with the sixth day of the week. */
const SATURDAY = 5;

const tiersOf = (event: string): readonly RowOf<"pay_tier">[] =>
  DataCfg.rows("pay_tier").filter((tier) => tier.event === event);

/**
 * Counting in calendar days, not in milliseconds, keeps the result at local midnight even if the
 * clocks change during the week. Monday the 30th plus 5 gives day 35, which Date carries over into
 * the next month.
 */
function saturdayAfter(monday: number): number {
  const date = new Date(monday);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + SATURDAY).getTime();
}
/**
 * An activity that isn't running for the player reads as closed with an end of 0, and a state
 * other than 1 counts as closed too.
 */
const stateOf = (player: Player, funcId: number): readonly [isOpen: 0 | 1, end: number] => {
  const [, , , state = 0, end = 0] = runningActivities.get(funcId)?.(player) ?? [];
  return [state === 1 ? 1 : 0, end];
};

// ---- ingots spent

const spending = payEvent({
  name: "weekendSpend",
  funcId: SPENDING,
  period: weeks(),
  title: "消费赠礼",
  hears: "spending",
  tiers: () => tiersOf("weekendSpend"),
  earned: (player, { need }, { begin, end }) => (spentSince(player, saturdayAfter(begin), end) >= need ? 1 : 0),
  tell: tellSpending,
});
function tellSpending(player: Player): void {
  const spent = spentSince(player, saturdayAfter(weeks().begin));
  const tiers = spending.states(player).map(([id, state]) => [id, state, spent] as const);
  player.send(messages.spendGift, [...stateOf(player, SPENDING), tiers]);
}
answer(messages.askSpendGift, tellSpending);
answer(messages.claimSpendGift, (player, [id]) => player.send(messages.spendGiftClaimed, [spending.claim(player, id)]));
tellsWithActivities(SPENDING, tellSpending);

// ---- days come

const come = weekPart("weekend", () => ({ days: [] as string[] }));
function daysCome(player: Player): number {
  const part = come(player);
  const isOn = stateOf(player, COMING)[0] === 1;
  // A day is noted once by its name, so a second login on it adds nothing. Days noted earlier
  // still count when the activity is closed.
  if (isOn && player.session && !part.days.includes(days().name)) part.days.push(days().name);
  return part.days.length;
}
const coming = payEvent({
  name: "weekendLogin",
  funcId: COMING,
  period: weeks(),
  title: "登录豪礼",
  hears: "payments",
  tiers: () => tiersOf("weekendLogin"),
  earned: (player, tier) => (daysCome(player) >= tier.days ? 1 : 0),
  tell: tellComing,
});
function tellComing(player: Player): void {
  player.send(messages.loginGift, [...stateOf(player, COMING), coming.states(player)]);
}
answer(messages.askLoginGift, tellComing);
answer(messages.claimLoginGift, (player, [id]) => player.send(messages.loginGiftClaimed, [coming.claim(player, id)]));
tellsWithActivities(COMING, tellComing);
// daysCome sends nothing; it is registered for its side effect of noting the day.
keepsTold(daysCome);
