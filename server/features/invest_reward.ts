/*
 * Sells investment plans and pays their returns once a day, a gate, a level or a weekday is
 * reached. A plan is held either because it was bought here or because its recharge was bought;
 * from that, the claimed ids and the player's progress the state of a return is worked out afresh
 * whenever it is needed. Requests tell the new state at once, while progress is first compared
 * with the last news.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import * as messages from "../../src/modules/invest_reward/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onGate, passedGates } from "./gates";
import { daysPlayed, growth, openDay } from "./player";
import { pay } from "./purse";
import { sells, timesBought } from "./recharge";
import { vipLevel } from "./vip";

const PLANS = [902141, 902142, 902143];
/** The privilege that allows the first plan; the others follow. */
const FIRST_PRIVILEGE = 10;
const WEEK = 7;

const part = rolePart("invest_reward", () => ({ plans: [] as number[], claimed: [] as number[] }));
/** The last news of each role that plays. */
const told = new WeakMap<Player, string>();

const rowsOf = (plan: number) => DataCfg.rows("invest_reward").filter((row) => row.plan === plan);
/**
 * The last row of a plan speaks for the whole plan; 0 means that it has no recharge.
 */
const rechargeOf = (plan: number): number => rowsOf(plan).at(-1)?.rechargeId ?? 0;
const isInvested = (player: Player, plan: number): boolean =>
  part(player).plans.includes(plan) || (rechargeOf(plan) > 0 && timesBought(player, rechargeOf(plan)) > 0);

/** By the kinds of conditions; servers aren't merged here. */
const reached: readonly ((player: Player) => number)[] = [
  (player) => daysPlayed(player).count,
  passedGates,
  (player) => growth(player).level,
  openDay,
  () => 0,
];
/**
 * One past the last entry of the list, here 5, so a condition added to the list moves it.
 */
const WEEKDAY = reached.length;

function isMet(player: Player, [kind = 0, value = 0]: readonly number[]): boolean {
  // A weekday must match exactly, where other conditions ask for at least the value. getDay gives
  // 0 on Sunday, which becomes 7, so the week runs from 1 to 7.
  if (kind === WEEKDAY) return (new Date(clock.now()).getDay() || WEEK) === value;
  return (reached[kind]?.(player) ?? 0) >= value;
}

function stateOf(player: Player, { id, plan, condition }: RowOf<"invest_reward">): ClaimState {
  // Comes first, because a claimed return usually still meets its condition and would look ready
  // again.
  if (part(player).claimed.includes(id)) return ClaimState.claimed;
  return isInvested(player, plan) && isMet(player, condition) ? ClaimState.ready : ClaimState.notYet;
}

const infoOf = (player: Player): messages.Investments => [
  PLANS.map((_, plan) => [plan, isInvested(player, plan) ? 1 : 0]),
  DataCfg.rows("invest_reward").map((row) => [row.id, stateOf(player, row)]),
];

function tell(player: Player): void {
  const info = infoOf(player);
  // Kept as text, since infoOf builds new arrays at each call and only their content can be
  // compared.
  told.set(player, JSON.stringify(info));
  player.send(messages.investmentsChanged, info);
}
answer(messages.askInvestments, (player) => player.send(messages.investments, infoOf(player)));
keepsTold(tell);
/** A gate or a level may be what a return waits for. */
for (const progress of [onGate, onAttributes]) {
  // Runs whenever gates or attributes report, so it stays silent unless some state differs from
  // the last news.
  progress.push((player) => {
    const isInvestor = PLANS.some((_, plan) => isInvested(player, plan));
    if (isInvestor && told.get(player) !== JSON.stringify(infoOf(player))) tell(player);
  });
}

function invest(player: Player, plan: number): number {
  const row = rowsOf(plan).at(-1);
  const [svip] = PrivilegeCfg.instance.getMinLvMaxLvByType(FIRST_PRIVILEGE + plan);
  // Plans and privileges run in step: plan 0 asks for privilege 10, plan 2 for 12. A null level
  // means that the plan isn't open to anyone.
  const mayInvest = isFunctionOpen(player, PLANS[plan] ?? 0) && svip !== null && vipLevel(player) >= svip;
  if (!row || row.price <= 0 || !mayInvest) return REFUSED;
  if (isInvested(player, plan)) return SOLD_OUT;
  // Paid last, after the refusals, so a plan that is closed or already held costs nothing.
  if (!pay(player, [[row.currency, row.price]])) return TOO_POOR;
  part(player).plans.push(plan);
  return 0;
}

answer(messages.invest, (player, [plan]) => {
  player.send(messages.invested, [invest(player, plan)]);
  tell(player);
});

/**
 * The test for index > 0 keeps a plan without a recharge, whose number is 0, from being found by
 * 0.
 */
const planBy = (index: number): number => PLANS.findIndex((_, plan) => index > 0 && rechargeOf(plan) === index);
// Plan 0 is a real plan and -1 means none, hence >= 0. A purchase needs no entry in plans, because
// isInvested counts the recharge itself; it is enough to tell the player.
sells((index) => planBy(index) >= 0, {
  refusal(player, index) {
    const plan = planBy(index);
    if (!isFunctionOpen(player, PLANS[plan] ?? 0)) return REFUSED;
    return isInvested(player, plan) ? SOLD_OUT : 0;
  },
  bought: tell,
});

function claim(player: Player, id: number): number {
  const row = DataCfg.getCfgById("invest_reward", id);
  if (!row || stateOf(player, row) !== ClaimState.ready) return REFUSED;
  if (!hasRoom(player, row.rewards)) return NO_ROOM;
  // Noted before the rewards are given, so whatever the gift sets off already finds the return
  // claimed.
  part(player).claimed.push(id);
  give(player, row.rewards, TOLD);
  return 0;
}

answer(messages.claimReturn, (player, [id]) => {
  player.send(messages.returnClaimed, [claim(player, id)]);
  tell(player);
});

veteran((player) => {
  if (player.role.account !== BACHELOR) Object.assign(part(player), { plans: [1], claimed: [201, 202] });
});
